import { type ReactNode, useContext } from "react";
import { Dimensions, Platform, View } from "react-native";
import {
  initialWindowMetrics,
  SafeAreaInsetsContext,
  SafeAreaProvider,
} from "react-native-safe-area-context";
import { isDarkColor, StatusBarOver } from "./statusBar";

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

interface ClearOfBarsProps {
  /** Of the room that is left free at that edge; without a colour none is. */
  top?: string;
  bottom?: string;
  children: ReactNode;
}

/**
 * Keeps its content from under Android's bars, which lie over the app, and tells it that nothing covers it there.
 * The measures for iOS have room for the bars already.
 */
export function ClearOfBars({ top, bottom, children }: ClearOfBarsProps): ReactNode {
  const insets = useContext(SafeAreaInsetsContext);
  if (Platform.OS !== "android" || !insets) return children;
  const left = { ...insets, top: top ? 0 : insets.top, bottom: bottom ? 0 : insets.bottom };
  return (
    <>
      {top !== undefined && <StatusBarOver isDark={isDarkColor(top)} />}
      <View style={{ height: insets.top - left.top, backgroundColor: top }} />
      <View style={{ flex: 1 }}>
        <SafeAreaInsetsContext value={left}>{children}</SafeAreaInsetsContext>
      </View>
      <View style={{ height: insets.bottom - left.bottom, backgroundColor: bottom }} />
    </>
  );
}

export function WithInsets({ children }: { children: (insets: Insets | null) => ReactNode }): ReactNode {
  return <SafeAreaInsetsContext.Consumer>{children}</SafeAreaInsetsContext.Consumer>;
}
