/*
 * Holds the style manager's key; the cast ties its type to the string.
 */
import type { Key } from "framework";
import type { StyleManager } from "./StyleManager";

export const UiManagers = {
  STYLE_MANAGER: "STYLE_MANAGER" as Key<StyleManager>,
};
