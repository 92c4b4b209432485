import { root } from "./current";
import { Managers } from "./Managers";

/** A text in the app's language, also for code without a view model. Empty when the key lacks this language. */
export function translate(key: string) {
  const { language } = root.current.resolve(Managers.LANGUAGE_MANAGER);
  return root.current.resolve(Managers.TRANSLATION_MANAGER).translate(key, language);
}
