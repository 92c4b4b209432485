/*
 * Offers one padded, centred button shape with three kinds of corners.
 */
import { ContentViewStyle } from "framework";
import type { ViewStyle } from "react-native";

const shape: ViewStyle = {
  paddingVertical: 8,
  paddingHorizontal: 25,
  alignItems: "center",
  justifyContent: "center",
};

export class ButtonViewStyle extends ContentViewStyle {
  noBorderRadius = shape;
  borderRadiusLittle: ViewStyle = { ...shape, borderRadius: 4 };
  /**
   * Far more than half a button's usual height, so the ends become round.
   */
  borderRadius: ViewStyle = { ...shape, borderRadius: 100 };
}
