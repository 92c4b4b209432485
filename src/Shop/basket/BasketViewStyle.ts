/*
 * Holds the look of the basket page: the product rows, the white foot and the overlay for waiting.
 * The fields are set once, when an instance is built, while the room under the foot is worked out
 * at each call of footRoom.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { TabbarHelper } from "trevixkit-app";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText, titleText } from "../../Common/parkText";
import { screenEdges } from "../../Common/systemBars";

export class BasketViewStyle extends ContentViewStyle {
  /**
   * Stays above the fields that read it, since fields are initialised in the order they are
   * declared.
   */
  private readonly park = AppStyleManager.current;

  page: ViewStyle = { flex: 1, backgroundColor: this.park.BASIC_BG_COLOR };
  list: ViewStyle = { gap: 12, padding: 16 };
  date = plainText(14, { textAlign: "center" });

  line: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    padding: 14,
    borderRadius: 20,
    backgroundColor: "white",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.1)",
  };
  words: ViewStyle = { flex: 1, alignItems: "flex-start", gap: 4 };
  title = plainText(15);
  price = plainText(15, { color: this.park.PRIMARY_COLOR, fontWeight: "700" });
  remove: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 4, paddingVertical: 4 };
  removeText = plainText(12, { color: "#6B6558" });

  foot: ViewStyle = {
    gap: 12,
    padding: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: "white",
    boxShadow: "0 -2px 8px rgba(0, 0, 0, 0.08)",
  };
  terms = plainText(13);
  link: TextStyle = { color: this.park.PRIMARY_COLOR, fontWeight: "600", textDecorationLine: "underline" };
  smallPrint = plainText(10, { marginTop: 4, color: "#6B6558" });
  payment: ViewStyle = {
    minHeight: 32,
    paddingHorizontal: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  };
  paymentText = titleText(16, { flex: 1, color: "white" });
  total = plainText(16, { color: "white", fontWeight: "700" });

  /**
   * The 99 added to the colour is its alpha, 153 of 255 or 60 percent, so the basket shows
   * through. This needs COLOR_31 to be a hex colour of six digits.
   */
  overlay: ViewStyle = { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: `${this.park.COLOR_31}99` };

  /** Under "/payment" the tabs show, and their raised disc would lie on the button. */
  footRoom(): ViewStyle {
    // Overrides the foot's bottom padding of 16, as it comes later in the style array. Without
    // tabs, a screen edge of 34 gives 16 + 34 = 50; with them it is 46, whatever the edge.
    return { paddingBottom: TabbarHelper.isSet() ? 46 : 16 + screenEdges.bottom };
  }
}
