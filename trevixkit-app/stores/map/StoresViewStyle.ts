/*
 * Styles of the stores page, where the header line and the search row float over the map and must
 * not block it.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";

export class StoresViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  /** Nothing inside it rises above what is drawn after it. */
  layer: ViewStyle = { flex: 1, zIndex: 0, overflow: "hidden" };
  /**
   * Lets presses through to the map below.
   */
  border: ViewStyle = { position: "absolute", top: 0, left: 0, right: 0, pointerEvents: "none" };
  /**
   * Only the children take presses; the gaps between them reach the map. The side margins add up
   * to the 40 that the drop-down's width leaves free.
   */
  search: ViewStyle = { position: "absolute", top: 20, left: 20, right: 20, pointerEvents: "box-none" };
}
