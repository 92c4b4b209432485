/*
 * Lays out a product page with a square picture, a dark text band, a header pinned to the top and
 * an area for the choices. The window width is read once per instance, so the picture does not
 * follow a later change of window size.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, Platform, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { tileRows } from "./tiles/ModifierItemViewStyle";

/**
 * Room kept free at the top on iOS; elsewhere it is 0. The close button therefore sits at 50 + 10
 * = 60 on iOS and at 10 on other platforms.
 */
const STATUS_BAR = Platform.OS === "ios" ? 50 : 0;

export class FlowViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  picture: ViewStyle = {
    height: Dimensions.get("window").width,
    justifyContent: "flex-end",
    backgroundColor: ColorConstants.FLOW_IMAGE_BG,
  };
  close: ViewStyle = { position: "absolute", top: STATUS_BAR + 10, right: 16 };
  band: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
    paddingLeft: 20,
    paddingRight: 10,
  };
  bandGround: ViewStyle = { backgroundColor: "rgba(0, 0, 0, 0.6)" };
  bandTexts: ViewStyle = { flex: 1, alignItems: "flex-start", paddingVertical: 12 };
  description: TextStyle = kitText("MEDIUM", 14, ColorConstants.FLOW_HEADER_DESCRIPTION_COLOR);
  readMore: TextStyle = { marginTop: 4, textDecorationLine: "underline" };
  info: ViewStyle = { marginVertical: 4 };
  stickyHeader: ViewStyle = {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingTop: STATUS_BAR,
    paddingHorizontal: 18,
    backgroundColor: ColorConstants.COLOR_APP,
  };
  /**
   * Clips the picture to the rounded corners.
   */
  thumbnail: ViewStyle = { width: 38, height: 38, overflow: "hidden", borderRadius: 8 };
  stickyTitle: TextStyle = {
    flex: 1,
    ...kitText("BOLD", 16, ColorConstants.FLOW_HEADER_TITLE_COLOR),
  };
  questions: ViewStyle = { paddingBottom: 30 };
  /**
   * The spread comes first so that "stretch" wins over an alignment in the shared rows.
   */
  choices: ViewStyle = { ...tileRows, alignItems: "stretch", marginTop: 20 };
}
