import type { ReactNode } from "react";
import { Dimensions } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from "react-native-safe-area-context";

/** What the system covers of the window's upper and lower edge. */
export interface Insets {
  top: number;
  bottom: number;
}

/** As they were when the app started, for styles that are made once. */
export const initialInsets: Insets | undefined = initialWindowMetrics?.insets;

export function SafeAreaRoot({ children }: { children: ReactNode }): ReactNode {
  // Without these a phone draws nothing until it has measured its edges.
  const metrics = initialWindowMetrics ?? {
    frame: { x: 0, y: 0, ...Dimensions.get("window") },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };
  return <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>;
}

export function WithInsets({ children }: { children: (insets: Insets | null) => ReactNode }): ReactNode {
  return <SafeAreaInsetsContext.Consumer>{children}</SafeAreaInsetsContext.Consumer>;
}
