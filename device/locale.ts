import { getLocales } from "expo-localization";

/** The language the phone is set to, such as "nl-BE". */
export function deviceLocale(): string | undefined {
  return getLocales()[0]?.languageTag;
}
