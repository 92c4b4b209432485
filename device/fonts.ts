import { loadAsync } from "expo-font";

/** A font file of the app, as `require` gives it. */
export type FontFile = number | string;

/** Makes each font usable under its name. */
export function loadFonts(fonts: Record<string, FontFile>): Promise<void> {
  return loadAsync(fonts);
}
