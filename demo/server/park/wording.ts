import type { Language, Texts } from "../world";

/** French sets a blank before "!" and its like, at which no line may break. */
const french = (text: string) => text.replace(/ (?=[!?:;»€])/g, "\u00a0").replace(/« /g, "«\u00a0");

export const written = (texts: Texts, language: Language) =>
  language === "fr-BE" ? french(texts[language]) : texts[language];

/** A text as the app reads it: one field a language, their names beginning alike. */
export const inFields = <Name extends string>(name: Name, texts?: Texts) =>
  ({
    [`${name}FR`]: texts ? written(texts, "fr-BE") : null,
    [`${name}NL`]: texts?.["nl-BE"] ?? null,
    [`${name}EN`]: texts?.["en-GB"] ?? null,
  }) as Record<`${Name}${"FR" | "NL" | "EN"}`, string | null>;

export const localizedText = (texts: Texts) => inFields("Text", texts);
