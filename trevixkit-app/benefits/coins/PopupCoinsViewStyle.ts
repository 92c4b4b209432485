/*
 * Styles the coins popup, whose three parts share the height 3:2:1, so that 600 points split into
 * 300, 200 and 100.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

export class PopupCoinsViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: "white" };
  above: ViewStyle = { flex: 3 };
  earned: ViewStyle = { flex: 2, justifyContent: "center", paddingHorizontal: 20 };
  below: ViewStyle = { flex: 1, alignItems: "center" };
  /**
   * Must stay above `coins` and `closeText`: fields are set in order, and both copy this one.
   */
  message: TextStyle = {
    ...kitText("BOLD", 20),
    textAlign: "center",
  };
  coins: TextStyle = { ...this.message, fontSize: 90 };
  close: ViewStyle = { paddingHorizontal: 40, paddingVertical: 16 };
  closeText: TextStyle = { ...this.message, color: ColorConstants.COLOR_BUTTON, fontSize: 18 };
}
