import type { ReactNode } from "react";
import { processColor, StatusBar } from "react-native";

export function isDarkColor(color: string): boolean {
  const [red, green, blue] = [16, 8, 0].map((shift) => (Number(processColor(color)) >> shift) & 0xff);
  return 0.299 * red + 0.587 * green + 0.114 * blue < 140;
}

/** Tells what lies under the system's clock and icons, which take the opposite colour. The last one mounted holds. */
export function StatusBarOver({ isDark }: { isDark: boolean }): ReactNode {
  return <StatusBar barStyle={isDark ? "light-content" : "dark-content"} />;
}
