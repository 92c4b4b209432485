/*
 * Styles a full page with a spaced column of content and a faint picture behind it.
 */
import { ContentViewStyle } from "framework";
import type { ImageStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText } from "../../Common/parkText";

export class SuccessfulLinkingViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  /**
   * The negative offsets push it 20 over the right edge and 10 over the bottom; the page cuts that
   * off, so 200 by 210 remains.
   */
  animal: ImageStyle = {
    position: "absolute",
    right: -20,
    bottom: -10,
    width: 220,
    height: 220,
    opacity: 0.08,
  };
  content: ViewStyle = { gap: 16, padding: 24, paddingBottom: 60 };
  text = plainText(14, { textAlign: "center" });
}
