import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";

/** For views that only fill their place. */
export class FlexPageStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1 };
}
