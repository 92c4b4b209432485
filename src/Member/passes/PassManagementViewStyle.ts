/*
 * Gives the styles of a page of passes as plain fields, filled once when the object is built. The
 * badge styles are parts to be combined: one shape without side or colour, and separate entries
 * that add these.
 */
import { ContentViewStyle } from "framework";
import type { ImageStyle, TextStyle, ViewStyle } from "react-native";
import { AppStyleManager } from "../../Common/AppStyleManager";
import { plainText, titleText } from "../../Common/parkText";

export class PassManagementViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: AppStyleManager.current.BASIC_BG_COLOR };
  list: ViewStyle = { gap: 18, padding: 20, paddingBottom: 70 };
  introduction = plainText(14, { textAlign: "center" });
  section: TextStyle = { marginTop: 6, fontSize: 19 };

  box: ViewStyle = { borderRadius: 20, backgroundColor: "white", boxShadow: "0 2px 6px rgba(0, 0, 0, 0.1)" };
  /**
   * Its radius repeats the 20 of the box, and what overflows is cut, so the corners stay round
   * whatever fills it.
   */
  picture: ViewStyle = {
    height: 150,
    padding: 10,
    justifyContent: "space-between",
    borderRadius: 20,
    overflow: "hidden",
    backgroundColor: "#F1ECDF",
  };
  badge: ViewStyle = {
    maxWidth: "100%",
    paddingVertical: 5,
    paddingHorizontal: 10,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 14,
  };
  kind: ViewStyle = { alignSelf: "flex-start" };
  notLinked: ViewStyle = { alignSelf: "flex-end", backgroundColor: "#E74C3C" };
  linked: ViewStyle = { alignSelf: "flex-end", backgroundColor: "#1E8449" };
  /**
   * The text may shrink within the badge's row, so a long one stays inside the maximum width.
   */
  badgeText = plainText(12, { flexShrink: 1, color: "white", fontWeight: "600" });

  toLink: ViewStyle = { gap: 12, padding: 16 };
  passName = titleText(18, { textAlign: "center" });

  holder: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 12, padding: 14 };
  /**
   * The radius is half of 64, which makes the photo a circle.
   */
  photo: ImageStyle = { width: 64, height: 64, borderRadius: 32 };
  holderLines: ViewStyle = { flex: 1 };
  holderName = titleText(19);
  small = plainText(12, { color: "#6B6558" });
}
