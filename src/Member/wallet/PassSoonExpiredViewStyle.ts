/*
 * Holds the layout of the expiry notice: a centred column over a faint animal in the corner.
 */
import { ContentViewStyle } from "framework";
import type { ImageStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { titleText } from "../../Common/parkText";

export class PassSoonExpiredViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  /**
   * Its negative offsets push it past the left and bottom edges, where the page's hidden overflow
   * cuts it off. Being absolute, it takes no room from the column.
   */
  animal: ImageStyle = {
    position: "absolute",
    left: -20,
    bottom: -10,
    width: 240,
    height: 240,
    opacity: 0.12,
  };
  content: ViewStyle = { flex: 1, justifyContent: "center", gap: 24, paddingHorizontal: 30 };
  warning: ImageStyle = { alignSelf: "center", width: 96, height: 96 };
  text = titleText(18, { lineHeight: 26, textAlign: "center" });
}
