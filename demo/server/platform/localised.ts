import { type Language, languages, type Texts } from "../world";

const isTexts = (value: object): value is Texts => languages.every((language) => language in value);

/**
 * Data holds its texts in all languages and this server's pictures and pages as bare paths. They leave in
 * the reader's language and as full addresses.
 */
export function localised(value: unknown, language: Language, origin: string): unknown {
  const inside = (part: unknown) => localised(part, language, origin);
  if (typeof value === "string") {
    return /^\/(img|pages)\//.test(value) ? origin + value.replace(":language", language) : value;
  }
  if (Array.isArray(value)) return value.map(inside);
  if (typeof value !== "object" || value === null) return value;
  if (isTexts(value)) return value[language];
  return Object.fromEntries(Object.entries(value).map(([name, part]) => [name, inside(part)]));
}
