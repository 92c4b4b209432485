import { translate } from "framework";

/** A title of the menu as it is shown: one that begins with "@" is, as a whole, a translation key. */
export const menuTitle = (title?: string | null): string =>
  (title?.startsWith("@") ? translate(title) : title) ?? "";
