/*
 * Lays out the news popup so that picture and card together fill at least the screen, with the
 * card drawn over the lower part of the picture. Three styles place the close button, each with
 * the same shadow.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { kitText } from "../Common/Registries/kitText";

/** So far the text's card lies over the picture. */
const OVERLAP = 75;

/** The button is white, and so may be what lies under it. */
const raised: ViewStyle = {
  boxShadow: [{ offsetX: 0, offsetY: 1, blurRadius: 6, color: "rgba(0, 0, 0, 0.25)" }],
};

export class PopupNewsViewStyle extends ContentViewStyle {
  picture: ViewStyle = { height: ResponsiveHelper.getHeight(45), borderRadius: 10, overflow: "hidden" };
  /**
   * The card is made higher by the same `OVERLAP` that pulls it up, so the two cancel out: with
   * 360 for the picture and 440 from `getHeight(55)`, it starts at 285, is at least 515 high and
   * ends at 800 or below.
   */
  card: ViewStyle = {
    minHeight: ResponsiveHelper.getHeight(55) + OVERLAP,
    marginTop: -OVERLAP,
    padding: 30,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: ColorConstants.BG_COLOR_NEWS_POPUP,
  };
  /**
   * Room for the floating button: its distance from the bottom edge plus 60.
   */
  roomForClose: ViewStyle = { paddingBottom: ResponsiveHelper.getHeight(7) + 60 };
  title: TextStyle = {
    marginBottom: 16,
    ...kitText("BOLD", 22, ColorConstants.NEWS_POPUP_TEXT),
  };
  description: TextStyle = {
    ...kitText("REGULAR", 16, ColorConstants.NEWS_POPUP_TEXT),
    lineHeight: 26,
  };
  /**
   * Copies `description`, so that field must stay above this one: class fields are set in the
   * order in which they are written.
   */
  link: TextStyle = { ...this.description, color: ColorConstants.URL_NEWS_COLOR };
  closeOnTop: ViewStyle = {
    ...raised,
    position: "absolute",
    top: 50,
    right: 20,
  };
  closeUnderText: ViewStyle = { ...raised, alignSelf: "center", marginTop: 20 };
  closeAtBottom: ViewStyle = {
    ...raised,
    position: "absolute",
    alignSelf: "center",
    bottom: ResponsiveHelper.getHeight(7),
  };
}
