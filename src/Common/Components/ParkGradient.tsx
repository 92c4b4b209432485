import { Gradient } from "device/gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

interface ParkGradientProps {
  /** Under a title on a dark picture. */
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The park's two colours of the day, from corner to corner. */
export function ParkGradient({ isOnDark, style, children }: ParkGradientProps) {
  const park = AppStyleManager.current;
  const { GRADIANT_START_COLOR: start, GRADIANT_END_COLOR: end } = park;
  return (
    <Gradient
      colors={isOnDark ? [park.onDark(start), park.onDark(end)] : [start, end]}
      to="bottom right"
      style={style}
    >
      {children}
    </Gradient>
  );
}
