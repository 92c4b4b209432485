/*
 * Lays out the history page, with the balance hanging over the header's edge.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

export class HistoryViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  /** Straddles the header's lower edge. */
  balance: ViewStyle = { position: "absolute", bottom: -35, alignSelf: "center" };
  /**
   * The top padding clears the 35 points by which the balance hangs below the header.
   */
  list: ViewStyle = { flexGrow: 1, paddingHorizontal: 20, paddingTop: 50, paddingBottom: 120 };
}
