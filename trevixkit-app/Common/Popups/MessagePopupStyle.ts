/*
 * Holds the layout and text styles of the message popup, with colours and fonts taken from the
 * shared constants.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Registries/ColorConstants";
import { FontConstants } from "../Registries/FontConstants";

export class MessagePopupStyle extends ContentViewStyle {
  /**
   * `flexGrow` lets short content spread over the whole sheet, while longer content can still
   * outgrow it and scroll.
   */
  container: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 25,
  };
  title: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 22,
    textAlign: "center",
  };
  description: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_MEDIUM,
    fontSize: 18,
    textAlign: "center",
  };
}
