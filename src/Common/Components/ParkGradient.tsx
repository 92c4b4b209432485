import { Gradient } from "device/gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { AppStyleManager } from "../AppStyleManager";

interface ParkGradientProps {
  /** Under a title on a dark picture: there every theme gives way to the park's gold. */
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The park's two colours of the day, from the upper left corner to the lower right one. */
export function ParkGradient({ isOnDark, style, children }: ParkGradientProps) {
  const park = AppStyleManager.current;
  const colors = isOnDark
    ? ([park.COLOR_PRIMARY_YELLOW, park.COLOR_SECONDAY_YELLOW] as const)
    : ([park.GRADIANT_START_COLOR, park.GRADIANT_END_COLOR] as const);
  return (
    <Gradient colors={colors} to="bottom right" style={style}>
      {children}
    </Gradient>
  );
}
