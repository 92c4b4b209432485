/*
 * Adds the labels, the restaurant card and the spacing of the last summary to the shared styles.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { kitText } from "../../Common/Registries/kitText";
import { CheckoutViewStyle } from "./CheckoutViewStyle";
import { summaryCard } from "./summaryCard";

export class SummaryBeforePaymentViewStyle extends CheckoutViewStyle {
  label: TextStyle = { ...kitText("SEMIBOLD", 15), marginTop: 12 };
  card: ViewStyle = summaryCard();
  unknown: TextStyle = { ...kitText("BOLD", 15), padding: 20 };
  aboveButton: ViewStyle = { paddingBottom: 16 };
  /**
   * Equals the side padding of the scrolled content, so the pay button lines up with it.
   */
  margins: ViewStyle = { paddingHorizontal: 16 };
}
