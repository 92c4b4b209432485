import { Application, Managers } from "framework";
import type { LocalizedText, Name, OpeningHour } from "./records";

const MOST_LETTERS_OF_A_ROW = 20;

/** The language of the park's content for a language code of the app. */
export function contentLanguage(code = Application.current.resolve(Managers.LANGUAGE_MANAGER).language) {
  if (code.includes("nl")) return "NL";
  return code.includes("en") ? "EN" : "FR";
}

/** An address in the visitor's language; the French one where there is no other. */
export function localizedAddress(addresses: Record<"FR" | "NL" | "EN", string | null | undefined>) {
  return addresses[contentLanguage()] || addresses.FR;
}

interface Texts {
  Name?: Name;
  Description?: LocalizedText;
  ReferredLetter?: LocalizedText;
  OpeningHours?: OpeningHour[] | null;
}

/**
 * Sets what is shown of each record in the language of the moment: when the records arrive, and again when
 * they are read from the storage, since the language may have changed. Only restaurants have notes beside
 * their hours.
 */
export function setTexts<Item extends Texts>(items: Item[], hasNotes = false): Item[] {
  const language = contentLanguage();
  const setText = (text?: LocalizedText | null) => {
    if (text) text.Text = text[`Text${language}`];
  };
  for (const { Name, Description, ReferredLetter, OpeningHours } of items) {
    for (const text of [Name, Description, ReferredLetter]) setText(text);
    if (Name) Name.TextCrop = crop(Name.Text ?? "");
    if (hasNotes) for (const { Info } of OpeningHours ?? []) setText(Info);
  }
  return items;
}

const crop = (text: string) =>
  text.length >= MOST_LETTERS_OF_A_ROW ? `${text.slice(0, MOST_LETTERS_OF_A_ROW)}...` : text;
