/*
 * Holds the layout of the benefits page, from its background to the tags above a list.
 */
import { ContentViewStyle } from "framework";
import { StyleSheet, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

export class BenefitsViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  /** As high as the pager, however long its list is. */
  category: ViewStyle = { ...StyleSheet.absoluteFill, overflow: "hidden" };
  tags: ViewStyle = { alignItems: "center", paddingHorizontal: 20, paddingTop: 15, paddingBottom: 5 };
  /**
   * Lets touches through to the list beneath, which a faded button would otherwise still catch.
   */
  untouchable: ViewStyle = { pointerEvents: "none" };
}
