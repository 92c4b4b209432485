import { Manager } from "./Manager";

/** Text by key, then by language code. A key may lack some languages. */
export type TranslationTable = Readonly<Record<string, Readonly<Record<string, string | undefined>>>>;

/** What the app asks for its texts. The empty text is an answer too: the key lacks this language. */
export interface Translator {
  translate(key: string, language: string): string;
  translateUpperCase(key: string, language: string): string;
}

export class TranslationManager extends Manager implements Translator {
  constructor(readonly _translations: TranslationTable) {
    super();
  }

  translate(key: string, language: string) {
    const texts = Object.hasOwn(this._translations, key) ? this._translations[key] : undefined;
    const text = texts && Object.hasOwn(texts, language) ? texts[language] : undefined;
    return !texts || text === "" ? `[${key}]` : (text ?? "");
  }

  translateUpperCase(key: string, language: string) {
    return this.translate(key, language).toUpperCase() || key;
  }
}
