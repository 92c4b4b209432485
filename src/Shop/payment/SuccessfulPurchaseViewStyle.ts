/*
 * Measures of the page after a purchase. The animation's side is worked out once, when the style
 * object is made: a window 700 high gives 250, one of 500 stops at 120, and one of 800 at 314.
 */
import { ContentViewStyle } from "framework";
import { Dimensions, type ImageStyle, type ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText } from "../../Common/parkText";
import { screenEdges } from "../../Common/systemBars";

export class SuccessfulPurchaseViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  /**
   * Its right 60 points lie beyond the page's edge, where the page's hidden overflow cuts them
   * off.
   */
  elephant: ImageStyle = {
    position: "absolute",
    right: -60,
    bottom: 0,
    width: 420,
    height: 420,
    opacity: 0.05,
  };
  content: ViewStyle = {
    flexGrow: 1,
    justifyContent: "center",
    gap: 14,
    paddingTop: screenEdges.top,
    paddingBottom: 50,
    paddingHorizontal: 30,
  };
  animation: ViewStyle = { alignSelf: "center" };
  /** On a low screen it gives way to the buttons. */
  animationSide = Math.min(314, Math.max(120, Dimensions.get("window").height - 450));
  text = plainText(14, { textAlign: "center" });
}
