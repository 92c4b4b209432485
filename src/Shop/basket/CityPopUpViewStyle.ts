import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";

export class CityPopUpViewStyle extends ContentViewStyle {
  /** A field's title rises into the gap above it. */
  fields: ViewStyle = { gap: 28, marginVertical: 8 };
}
