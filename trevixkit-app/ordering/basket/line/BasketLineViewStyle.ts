/*
 * Lays out a basket line as stacked rows, in which the flexible part on the left pushes the price,
 * amount or quantity to the right edge.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { FontConstants } from "../../../Common/Registries/FontConstants";
import { kitText } from "../../../Common/Registries/kitText";
import { summaryCard } from "../summaryCard";

export class BasketLineViewStyle extends ContentViewStyle {
  line: ViewStyle = { gap: 2, paddingHorizontal: 12, paddingTop: 14, paddingBottom: 6 };
  /**
   * Used when each line has a card of its own. Vertical margins do not collapse in this layout, so
   * two neighbouring cards stand 10 apart.
   */
  card: ViewStyle = { ...summaryCard(), marginVertical: 5 };
  /**
   * The colour is black with an alpha of 1A, about a tenth, so the card's ground shows through.
   */
  rule: ViewStyle = { borderBottomWidth: 1, borderBottomColor: "#0000001A" };
  top: ViewStyle = { flexDirection: "row", gap: 12, marginBottom: 2 };
  name: TextStyle = {
    flex: 1,
    color: ColorConstants.BASKET_ITEM_SUMMARY_TITLE,
    fontFamily: FontConstants.SUMMARY_PRODUCT_TITLE_FONT,
    fontSize: 17,
  };
  price: TextStyle = kitText("BOLD", 17, ColorConstants.BASKET_LINE_ITEM_SUMMARY_PRICE);
  option: ViewStyle = { flexDirection: "row", gap: 12 };
  optionText: TextStyle = kitText("REGULAR", 13);
  optionLabel: TextStyle = { flex: 1 };
  bottom: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 4 };
  /**
   * Wraps, so that long translations put the second control on a new row instead of squeezing the
   * quantity selector.
   */
  controls: ViewStyle = { flex: 1, flexDirection: "row", flexWrap: "wrap", columnGap: 8 };
  /**
   * The minimum height keeps the area to press at 44, although the icon is 14 high.
   */
  control: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 4, minHeight: 44 };
  controlText: TextStyle = kitText("SEMIBOLD", 12, ColorConstants.BASKET_LINE_ITEM_SUMMARY_BUTTON_TEXT);
}
