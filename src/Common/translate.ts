import { Application, Managers } from "framework";

/** A text in the app's language, for components without a view model, which has this too. */
export function translate(key: string) {
  const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  return Application.current.resolve(Managers.TRANSLATION_MANAGER).translate(key, language);
}
