import * as Brightness from "expo-brightness";

/** From 0 to 1. */
export function readBrightness(): Promise<number> {
  return Brightness.getBrightnessAsync();
}

/** On Android only the app's own window changes, on iOS the whole screen. */
export function setBrightness(level: number): Promise<void> {
  return Brightness.setBrightnessAsync(level);
}
