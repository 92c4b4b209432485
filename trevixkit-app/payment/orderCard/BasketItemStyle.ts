/*
 * Sets the looks of an order card for both versions. The first class is complete; the second
 * starts from its values and changes the corners, the head, the number and the foot. OrderCard
 * reads the same field names from either, so a field renamed here must be renamed there.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { readable } from "../../Common/Helpers/contrast";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

export class BasketItemStyle extends ContentViewStyle {
  /**
   * Without overflow the square corners of the coloured bar would stick out of the rounded card.
   */
  card: ViewStyle = { borderRadius: 14, overflow: "hidden", backgroundColor: ColorConstants.BG_BASKET_ITEM };
  framed: ViewStyle = { marginHorizontal: 15, marginVertical: 8, boxShadow: "0 1px 4px rgba(0, 0, 0, 0.15)" };
  joined: ViewStyle = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };
  /**
   * Takes the free width of a row and so pushes the price or the number to the right edge.
   */
  wide = { flex: 1 };

  bar: ViewStyle = {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    paddingHorizontal: 18,
    paddingVertical: 8,
    backgroundColor: readable(ColorConstants.BASKETITEM_STATUSBAR_COLOR, "white"),
  };
  /**
   * The bar above gives readable the same white, so the two have to change together.
   */
  barText: TextStyle = kitText("BOLD", 13, "white");

  head: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 18,
    paddingTop: 16,
  };
  store: TextStyle = kitText("BOLD", 16);
  date: TextStyle = kitText("REGULAR", 13);
  patch: ViewStyle = {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: ColorConstants.BG_ORDER_NUMBER,
  };
  number: TextStyle = kitText("BOLD", 18, ColorConstants.BASKET_ITEM_ORDER_NUMBER_COLOR);

  lines: ViewStyle = { gap: 3, paddingHorizontal: 18, paddingVertical: 8 };
  row: ViewStyle = { flexDirection: "row", gap: 10 };
  /**
   * With the gap of 3 between rows, a product stands 3 + 5 = 8 below the row above it, an option
   * only 3.
   */
  line: TextStyle = { ...kitText("MEDIUM", 14), marginTop: 5 };
  option: TextStyle = kitText("REGULAR", 12);

  foot: ViewStyle = { gap: 12, paddingHorizontal: 18, paddingTop: 4, paddingBottom: 16 };
  total: ViewStyle = {
    flexShrink: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 10,
  };
  totalText: TextStyle = kitText("BOLD", 15);
  paid: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 4 };
  paidText: TextStyle = kitText(
    "MEDIUM",
    12,
    readable(ColorConstants.SUCCESS, ColorConstants.BG_BASKET_ITEM),
  );
  /** Wider only for a word that would not fit. */
  button: ViewStyle = { width: "auto", minWidth: "45%", alignSelf: "flex-end", paddingHorizontal: 10 };
  buttonText: TextStyle = { fontSize: 13 };
}

/**
 * The base fields are set first, so this.card, this.head, this.patch and this.foot still hold the
 * base values when they are spread here. Keys after the spread win.
 */
export class BasketItemV2Style extends BasketItemStyle {
  card: ViewStyle = { ...this.card, borderRadius: RoundedConstants.BORDER_RADIUS };
  head: ViewStyle = { ...this.head, paddingBottom: 14, backgroundColor: ColorConstants.BASKETITEM_V2_BG_TOP };
  store: TextStyle = kitText("REGULAR", 16, ColorConstants.BASKETITEM_V2_TOP_TEXT);
  date: TextStyle = kitText("REGULAR", 11, ColorConstants.BASKETITEM_V2_TOP_TEXT);
  patch: ViewStyle = { ...this.patch, backgroundColor: ColorConstants.BASKETITEM_V2_BG_ORDER_NUMBER };
  number: TextStyle = kitText("BOLD", 18, ColorConstants.BASKETITEM_V2_ORDER_NUMBER);
  /**
   * Total and button go to opposite ends of the row; a total without a button stays at the left.
   */
  foot: ViewStyle = {
    ...this.foot,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  };
}
