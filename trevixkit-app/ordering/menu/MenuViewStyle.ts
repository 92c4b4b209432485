/*
 * Stacks the menu as a column: a page that fills its parent and clips whatever overflows, a
 * coloured strip for the bar, and a pager with the remaining height.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

export class MenuViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  barPlace: ViewStyle = { backgroundColor: ColorConstants.MENU_CATEGORIES_BG };
  pages: ViewStyle = { flex: 1 };
  /** As high as the pager, however long its list. */
  category: ViewStyle = { ...StyleSheet.absoluteFill };
}
