/*
 * Supplies the styles of the popup's form and of its page of thanks. Both build on a shared base
 * with one text colour, a regular and a bold font and the outline of the button. The page classes
 * spread the base's protected styles into their own and add size and alignment.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { codeField } from "../../Common/Scanner/ManualCodeEntryViewStyle";

class SendPointsPageStyle extends ContentViewStyle {
  protected text: TextStyle = {
    color: ColorConstants.COLOR_TEXT_SEND_POINTS,
    fontFamily: FontConstants.FONT_REGULAR,
  };
  /**
   * Field initialisers run from top to bottom, and a base class's before its subclass's: text must
   * stay above bold, and both are ready when the page classes spread them.
   */
  protected bold: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_BOLD };
  /** The kit's button is as red as the sheet. */
  button: ViewStyle = { borderWidth: 1, borderColor: ColorConstants.COLOR_TEXT_SEND_POINTS };
}

export class SendPointsFormStyle extends SendPointsPageStyle {
  head: ViewStyle = { alignItems: "center", gap: 14 };
  title: TextStyle = { ...this.bold, fontSize: 26, textAlign: "center" };
  block: ViewStyle = { gap: 5 };
  label: TextStyle = { ...this.bold, fontSize: 15 };
  note: TextStyle = { ...this.text, fontSize: 13 };
  error: TextStyle = { ...this.bold, fontSize: 13 };
  field = codeField(22);
  fieldEnd: ViewStyle = { position: "absolute", top: 7.5, right: 8 };
  message: TextStyle = {
    height: 125,
    paddingHorizontal: 14,
    paddingVertical: 12,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 16,
    textAlign: "left",
    textAlignVertical: "top",
  };
  buttonText: TextStyle = { color: "white" };
  close: ViewStyle = { alignSelf: "center" };
}

export class SendPointsSuccessStyle extends SendPointsPageStyle {
  thanks: ViewStyle = { alignItems: "center", gap: 24, paddingTop: 60 };
  title: TextStyle = { ...this.bold, fontSize: 35, textAlign: "center" };
  description: TextStyle = { ...this.text, fontSize: 16, lineHeight: 26, textAlign: "center" };
}
