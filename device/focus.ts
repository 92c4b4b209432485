import type { View } from "react-native";

/**
 * Hands the keyboard to a view that has come to lie over the app. The Tab key stays inside, until what
 * this returns hands the keyboard back. Phones do all that by themselves.
 */
export function takeFocus(_view: View | null): () => void {
  return () => {};
}

/** No key presses the control that has the keyboard any more. */
export function dropFocus(): void {}
