/*
 * Lays out the result page so that its content fills at least the screen and scrolls when it is
 * taller.
 */
import { ContentViewStyle } from "framework";
import { Platform, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

export class PaymentResultViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  background: ViewStyle = StyleSheet.absoluteFill;
  content: ViewStyle = { flexGrow: 1, gap: 28, paddingHorizontal: 20, paddingBottom: 34 };
  /**
   * This block and atTheBottom both grow by 1, so they share the spare height equally: of 200 free
   * points each gets 100.
   */
  result: ViewStyle = {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    paddingTop: Platform.OS === "ios" ? 60 : 24,
  };
  title: TextStyle = { ...kitText("BOLD", 24), textAlign: "center" };
  block: ViewStyle = { gap: 12 };
  atTheBottom: ViewStyle = { flexGrow: 1, justifyContent: "flex-end" };
  label: TextStyle = kitText("BOLD", 16);
  note: TextStyle = { ...kitText("REGULAR", 13), textAlign: "center" };
  /**
   * The last two digits of the colour are its opacity: hex 26 is 38 of 255, about 15 percent
   * black.
   */
  button: ViewStyle = { boxShadow: [{ offsetX: 0, offsetY: 2, blurRadius: 6, color: "#00000026" }] };
}
