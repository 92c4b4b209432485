import type { View } from "react-native";

/**
 * Hands the keyboard to a view that has come to lie over the app. What it returns hands it back. Phones do
 * both by themselves.
 */
export function takeFocus(_view: View | null): () => void {
  return () => {};
}
