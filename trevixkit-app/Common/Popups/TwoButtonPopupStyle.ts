import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

export class TwoButtonPopupStyle extends ContentViewStyle {
  container: ViewStyle = {
    flexGrow: 1,
    gap: 8,
    paddingVertical: 12,
    justifyContent: "space-evenly",
    paddingHorizontal: 10,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
  };
  // Each takes the room it needs first, and on a small phone long texts scroll.
  band: ViewStyle = { flexGrow: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 10 };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 26,
    textAlign: "center",
  };
  description: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 20,
    textAlign: "center",
  };
  actions: ViewStyle = { flexGrow: 1.3, alignItems: "center", justifyContent: "space-evenly" };
  /** Buttons that do not fit side by side stand one above the other, the second one first. */
  row: ViewStyle = {
    width: "100%",
    flexDirection: "row",
    flexWrap: "wrap-reverse",
    justifyContent: "space-evenly",
  };
  column: ViewStyle = { width: "80%", alignItems: "center" };
  button: ViewStyle = { marginBottom: 15 };
  link: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    textAlign: "center",
    textDecorationLine: "underline",
  };
}
