import {
  Application,
  Manager,
  Managers,
  TranslationManager,
  type TranslationTable,
  type Translator,
} from "framework";
import type { ServerTranslation } from "../records/content";
import { StorageConstants } from "../StorageConstants";

/** Texts by key; of two entries with the same key, the first one counts. */
type Entries = Map<string, ServerTranslation>;

/**
 * The app's texts: those that the platform sent at this start, else those of the start before, else the
 * app's own. A key after an "@" comes from the platform, and the app's own texts do not know it.
 */
export class TranslationManagerTrevix extends Manager implements Translator {
  private service: Entries = new Map();
  private persistance: Entries = new Map();
  private readonly own: TranslationManager;
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);

  constructor(table: TranslationTable) {
    super();
    this.own = new TranslationManager(table);
  }

  translate(key: string, language: string) {
    // Keys come out of the platform's records too, where they may be missing.
    if (typeof key !== "string") return `[${key}]`;
    const isPlatformKey = key.startsWith("@");
    const name = isPlatformKey ? key.slice(1) : key;
    try {
      const text = find(this.service, name, language) || find(this.persistance, name, language);
      if (text) return text;
    } catch {
      // The platform has sent the key without its texts.
      return `[${name}]`;
    }
    return isPlatformKey ? name : this.own.translate(name, language);
  }

  translateUpperCase(key: string, language: string) {
    return this.translate(key, language).toUpperCase() || key;
  }

  /** Takes what has just come from the platform, and keeps it for the next start. */
  setServiceTranslations(translations: ServerTranslation[]) {
    this.service = byKey(translations);
    this._storageManager.store(StorageConstants.CURRENT_TRANSLATIONS_KEY, translations);
  }

  setPersistanceTranslations(translations: ServerTranslation[]) {
    this.persistance = byKey(translations);
  }
}

const byKey = (translations: ServerTranslation[]): Entries =>
  new Map(translations.map((entry) => [entry.key, entry] as const).reverse());

function find(entries: Entries, key: string, language: string) {
  const text = entries.get(key)?.translationValues.find(({ languageKey }) => languageKey === language)?.value;
  return typeof text === "string" ? text : undefined;
}
