/**
 * Looks a language code up in a table and gives the translation key of its long or short name.
 * Codes must match exactly; others give the key "no.translation".
 */
const UNKNOWN = "no.translation";

/**
 * Spanish has no long name, so "es-ES" gives "language.es" as the short one and "no.translation"
 * as the long one.
 */
const names: Record<string, { full?: string; short: string }> = {
  "fr-BE": { full: "language.french", short: "language.fr" },
  "fr-FR": { full: "language.french", short: "language.fr" },
  "de-DE": { full: "language.german", short: "language.de" },
  "it-IT": { full: "language.italian", short: "language.it" },
  "nl-BE": { full: "language.dutch", short: "language.nl" },
  "en-GB": { full: "language.english", short: "language.en" },
  "at-AT": { full: "language.austrian", short: "language.at" },
  "es-ES": { short: "language.es" },
};
/**
 * Asks for own entries only, so that a code such as "constructor" does not find what every object
 * inherits.
 */
const nameOf = (code: string) => (Object.hasOwn(names, code) ? names[code] : undefined);

/** Translation keys of the languages' names. */
export class LanguageHelper {
  static getLanguage(code: string) {
    return nameOf(code)?.full ?? UNKNOWN;
  }

  static getShortLanguage(code: string) {
    return nameOf(code)?.short ?? UNKNOWN;
  }
}
