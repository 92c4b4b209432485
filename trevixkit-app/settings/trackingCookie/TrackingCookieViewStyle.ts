/*
 * Holds the looks for an introduction and a tinted panel of rows, in which a small box stands
 * beside a title and a description. The texts start from `kitText` and add a line height of their
 * own.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";

export class TrackingCookieViewStyle extends ContentViewStyle {
  body: ViewStyle = { gap: 20, paddingHorizontal: 20, paddingBottom: 50 };
  introduction: TextStyle = { ...kitText("REGULAR", 16), lineHeight: 22 };
  rules: ViewStyle = {
    gap: 20,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ColorConstants.BG_COLOR_COOKIE_TRACKING,
  };
  row: ViewStyle = { flexDirection: "row", gap: 12 };
  /**
   * Border and padding count within the 22, so 22 - 2 × 1 - 2 × 3 leaves a square of 14 for
   * `mark`, which fills it by `flex: 1`.
   */
  box: ViewStyle = {
    width: 22,
    height: 22,
    padding: 3,
    borderWidth: 1,
    borderColor: ColorConstants.COLOR_APP,
  };
  mark: ViewStyle = { flex: 1, backgroundColor: ColorConstants.COLOR_APP };
  texts: ViewStyle = { flex: 1 };
  title: TextStyle = { ...kitText("BOLD", 16), lineHeight: 22 };
  description: TextStyle = { ...kitText("REGULAR", 14), lineHeight: 20 };
}
