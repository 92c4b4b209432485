import { Gradient } from "device/gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

/** The park's two colours of the day, from the upper left corner to the lower right one. */
export function ParkGradient({ style, children }: { style?: StyleProp<ViewStyle>; children?: ReactNode }) {
  const { GRADIANT_START_COLOR, GRADIANT_END_COLOR } = AppStyleManager.current;
  return (
    <Gradient colors={[GRADIANT_START_COLOR, GRADIANT_END_COLOR]} to="bottom right" style={style}>
      {children}
    </Gradient>
  );
}
