/*
 * Styles for a past order's card of fixed height. Heading and foot take what they need, and the
 * product rows get the rest, cut off where it ends.
 */
import { ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

export class BasketItemHomeViewStyle extends ContentViewStyle {
  card: ViewStyle = {
    width: ResponsiveHelper.getWidth(70),
    height: 150,
    gap: 4,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.BG_BASKET_ITEM,
  };
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 6 };
  wide: TextStyle = { flex: 1 };
  text: TextStyle = { ...kitText("REGULAR", 12), lineHeight: 14 };
  store: TextStyle = kitText("BOLD", 14);
  numberTile: ViewStyle = {
    minWidth: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 4,
    borderRadius: 6,
    backgroundColor: "white",
  };
  number: TextStyle = kitText("BOLD", 15, "#FF8732");
  /**
   * With a heading of 32, 150 less 20 of padding, 8 of gaps and 64 for heading and foot leaves 58
   * here; rows beyond that are clipped.
   */
  products: ViewStyle = { flex: 1, overflow: "hidden" };
  /**
   * Lies over the lowest rows, so it needs the card's own background to hide them.
   */
  more: TextStyle = {
    ...kitText("MEDIUM", 12, ColorConstants.BASKET_ITEM_MORE),
    position: "absolute",
    bottom: 0,
    width: "100%",
    lineHeight: 16,
    backgroundColor: ColorConstants.BG_BASKET_ITEM,
  };
  /**
   * The least height keeps the foot equally high on cards without a button.
   */
  foot: ViewStyle = { minHeight: 32, justifyContent: "space-between" };
  /**
   * The total keeps its full width; the button beside it gives way.
   */
  total: TextStyle = { ...kitText("BOLD", 12), flexShrink: 0 };
  button: ViewStyle = { flexShrink: 1, minHeight: 32, paddingHorizontal: 6, paddingVertical: 2 };
  buttonTitle: TextStyle = { flexShrink: 1, fontSize: 12, lineHeight: 13 };
}
