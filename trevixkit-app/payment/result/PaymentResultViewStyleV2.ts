/*
 * Lays out the second result page. The accordion's header and the order below it are styled apart
 * but share colour and corner size, so that they can look like one card when open.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";

/**
 * Used for the header and for the order's lower corners, which have to match when the two are
 * joined.
 */
const CORNER = 16;

export class PaymentResultViewStyleV2 extends ContentViewStyle {
  content: ViewStyle = { flexGrow: 1, gap: 16, paddingHorizontal: 20, paddingTop: 60, paddingBottom: 34 };
  title: TextStyle = { ...kitText("BOLD", 26, ColorConstants.PAYMENT_RESULT_TEXT), textAlign: "center" };
  description: TextStyle = {
    ...kitText("MEDIUM", 16, ColorConstants.PAYMENT_RESULT_TEXT),
    textAlign: "center",
  };
  label: TextStyle = { ...kitText("BOLD", 15, ColorConstants.PAYMENT_RESULT_TEXT), marginVertical: 8 };
  /**
   * Rounded on all four corners while closed. The style for the joined state comes later in the
   * style array, and its zeros replace the lower two.
   */
  header: ViewStyle = { borderRadius: CORNER, backgroundColor: ColorConstants.BG_BASKET_ITEM };
  /** Header and order then read as one block. */
  joined: ViewStyle = { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, paddingBottom: 0 };
  unknownStore: TextStyle = { ...kitText("BOLD", 15), padding: 20 };
  /**
   * Only the lower corners are rounded, as the header sits on top. Without the hidden overflow,
   * the card's own background would cover them.
   */
  order: ViewStyle = {
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: ColorConstants.BG_BASKET_ITEM,
    overflow: "hidden",
  };
  /**
   * Centring itself keeps the box as wide as its number and padding, instead of stretching across
   * the page.
   */
  numberBox: ViewStyle = {
    alignSelf: "center",
    paddingHorizontal: 40,
    paddingVertical: 12,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: "white",
  };
  number: TextStyle = kitText("BOLD", 56, "black");
  /**
   * Takes the height left over and puts the buttons at its end, so a short page still has them at
   * the bottom.
   */
  bottom: ViewStyle = { flexGrow: 1, justifyContent: "flex-end", gap: 15 };
  black: TextStyle = { color: "black" };
  bordered: ViewStyle = { borderColor: "white", borderWidth: 1 };
  note: TextStyle = { ...kitText("REGULAR", 13, ColorConstants.PAYMENT_RESULT_TEXT), textAlign: "center" };
}
