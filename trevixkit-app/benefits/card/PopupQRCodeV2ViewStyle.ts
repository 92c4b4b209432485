/*
 * Styles the loyalty card layout on a coloured sheet. Fields initialise from top to bottom and
 * many spread an earlier one, so their order matters. The shared popup reads several of them by
 * name, and those have to exist in the other layout's style class too.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

export class PopupQRCodeV2ViewStyle extends ContentViewStyle {
  sheet: ViewStyle = {
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: ColorConstants.BG_COLOR_POPUP_QR_V2,
  };
  /**
   * Growing to the full height lets short content spread out evenly, while longer content still
   * scrolls.
   */
  column: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    paddingBottom: 10,
  };
  block: ViewStyle = { width: "85%", alignItems: "center", gap: 6, paddingTop: 16 };
  /**
   * The later gap replaces the block's 6 with 10.
   */
  code: ViewStyle = { ...this.block, gap: 10, paddingBottom: 16, borderBottomWidth: 1, borderColor: "white" };
  manualEntry: ViewStyle = { height: 150, justifyContent: "center", gap: 14 };
  waiting: ViewStyle = { justifyContent: "center" };
  text: TextStyle = {
    ...kitText("REGULAR", 14, ColorConstants.TEXT_POPUP_QR_COLOR),
    textAlign: "center",
  };
  bold: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_BOLD, fontSize: 16 };
  /**
   * Built in three steps: text is 14 regular, bold makes it 16 in the bold font, and this one
   * raises only the size to 32.
   */
  title: TextStyle = { ...this.bold, fontSize: 32 };
  description: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_MEDIUM, fontSize: 16 };
  small: TextStyle = { ...this.text, maxWidth: 150, fontSize: 11 };
  temporaryHeader: TextStyle = { ...this.text, marginTop: 14, marginBottom: 4, fontSize: 12 };
  /**
   * Tabular digits share one width, so the time does not shift as it counts down.
   */
  timer: TextStyle = { ...this.bold, marginTop: 2, fontSize: 20, fontVariant: ["tabular-nums"] };
  button: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingHorizontal: 20,
    paddingVertical: 14,
    borderRadius: 6,
    backgroundColor: ColorConstants.ENTER_MANUALLY,
  };
  /**
   * Shrinking lets a long translation wrap and not push the arrow out of the button.
   */
  buttonTitle: TextStyle = { ...this.bold, flexShrink: 1, color: "white", fontSize: 14 };
  keyboard: ViewStyle = { width: 24, height: 20 };
  arrow: ViewStyle = { width: 5, height: 11 };
}
