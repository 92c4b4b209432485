import { Application, Managers } from "framework";

/** The text of a key, for what is drawn without a view model. */
export function translated(key: string): string {
  const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  return Application.current.resolve(Managers.TRANSLATION_MANAGER).translate(key, language) ?? "";
}

/** A title of the menu as it is shown: one that begins with "@" is, as a whole, a translation key. */
export const menuTitle = (title?: string | null): string =>
  title?.startsWith("@") ? translated(title) : (title ?? "");
