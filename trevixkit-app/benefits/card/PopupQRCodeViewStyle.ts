/*
 * Styles the loyalty card layout that has a help section. The text styles build on one another, so
 * text must stay above bold, and bold above the styles that spread it. Names read by the shared
 * popup must match those of the other layout.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { kitText } from "../../Common/Registries/kitText";

export class PopupQRCodeViewStyle extends ContentViewStyle {
  sheet: ViewStyle = { borderTopLeftRadius: 40, borderTopRightRadius: 40 };
  column: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "space-evenly",
    gap: 12,
    paddingTop: 16,
    paddingBottom: 8,
  };
  block: ViewStyle = { width: "85%", alignItems: "center", gap: 6 };
  /**
   * Added on top of the block style; its lower border parts the code and help from what follows.
   */
  help: ViewStyle = { paddingBottom: 14, borderBottomWidth: 1, borderColor: "#E1E1E1" };
  waiting: ViewStyle = { justifyContent: "center" };
  button: ViewStyle = { marginTop: 8 };
  text: TextStyle = {
    ...kitText("REGULAR", 14),
    textAlign: "center",
  };
  bold: TextStyle = { ...this.text, fontFamily: FontConstants.FONT_BOLD, fontSize: 16 };
  number: TextStyle = { ...this.bold, marginTop: 8, fontSize: 20 };
  temporaryNumber: TextStyle = { ...this.bold, marginTop: 16, marginBottom: 6 };
  /**
   * Digits of equal width keep the time steady while it runs down.
   */
  timer: TextStyle = {
    ...this.bold,
    marginTop: 4,
    color: ColorConstants.COLOR_APP,
    fontSize: 26,
    fontVariant: ["tabular-nums"],
  };
  small: TextStyle = { ...this.text, width: 125, fontSize: 12 };
}
