import { Gradient } from "device/gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { readable } from "trevixkit-app";
import { AppStyleManager } from "../AppStyleManager";

interface ParkGradientProps {
  /** Under a title on a dark picture: there every theme gives way to the park's gold. */
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The park's two colours of the day, from corner to corner. White texts lie on it: a pale colour is drawn deeper. */
export function ParkGradient({ isOnDark, style, children }: ParkGradientProps) {
  const park = AppStyleManager.current;
  const colors = isOnDark
    ? ([park.COLOR_PRIMARY_YELLOW, park.COLOR_SECONDAY_YELLOW] as const)
    : ([readable(park.GRADIANT_START_COLOR, "white"), readable(park.GRADIANT_END_COLOR, "white")] as const);
  return (
    <Gradient colors={colors} to="bottom right" style={style}>
      {children}
    </Gradient>
  );
}
