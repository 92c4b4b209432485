/*
 * Gives the spacing and text styles by which the panels of both register pages line up, whichever
 * page draws them.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { FontConstants } from "../Common/Registries/FontConstants";

/** Of both register pages. */
export class RegisterViewStyle extends ContentViewStyle {
  title: ViewStyle = { marginTop: 20, marginBottom: 5, paddingHorizontal: 20 };
  panel: ViewStyle = { paddingHorizontal: 20 };
  consents: ViewStyle = { marginTop: 15 };
  /**
   * Space above a part that is not a plain form field, such as the switch or a box.
   */
  block: ViewStyle = { marginTop: 20 };
  boxText: TextStyle = {
    color: ColorConstants.COLOR_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
  };
  /** With room for its shadow. */
  button: ViewStyle = { marginTop: 25, marginBottom: 8 };
}
