/*
 * Adds to the checkout styles what the basket page needs for its title row, its shared card of
 * lines and its foot.
 */
import type { ViewStyle } from "react-native";
import { CheckoutViewStyle } from "./CheckoutViewStyle";
import { summaryCard } from "./summaryCard";

export class SummaryViewStyle extends CheckoutViewStyle {
  titleRow: ViewStyle = { flexDirection: "row", alignItems: "center", justifyContent: "space-between" };
  /**
   * Padding of 12 on both sides of 48 leaves 24 for the icon, while the whole square takes the
   * press.
   */
  bin: ViewStyle = { width: 48, height: 48, padding: 12 };
  card: ViewStyle = summaryCard();
  atTheBottom: ViewStyle = { marginTop: "auto" };
}
