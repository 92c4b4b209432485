import { translate } from "framework";
import { ProductManager } from "platform-client";

/** A title of the menu as it is shown: one that begins with "@" is, as a whole, a translation key. */
export const menuTitle = (title?: string | null): string =>
  (title?.startsWith("@") ? translate(title) : title) ?? "";

/** What was chosen in a group of a menu: in one of ingredients to leave out, "without" it. */
export function optionName(name: string, groupId: string) {
  if (!ProductManager.isRemoval(groupId)) return name;
  return (translate("basketitem.option.without") || "{0}").replace("{0}", name);
}
