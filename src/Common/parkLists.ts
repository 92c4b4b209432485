import { Application, Managers } from "framework";
import { setTexts } from "../Services/contentLanguage";
import type { MapPlace, Name } from "../Services/records";
import { StorageKeys } from "./StorageKeys";

const BETWEEN_LOOKS = 1000;

const storedAnswers = [
  "ANIMALS",
  "RESTOS",
  "ANIMATIONS",
  "SHOPS",
  "INTEREST_POINTS",
  "HOME_NEWS",
  "HOME_RESORTS",
  "USER",
  "SUBSCRIPTIONS",
  "TICKETS",
] as const;

/**
 * A list that the home keeps for the other pages, in the language of the moment. On a first visit a page may
 * be open before the home has its answers: so it looks again, as long as somebody wants the list.
 */
export async function readList<Item extends MapPlace & { Name?: Name }>(
  key: string,
  isWanted: () => boolean,
): Promise<Item[] | undefined> {
  while (isWanted()) {
    const list = await Application.current.resolve(Managers.STORAGE_MANAGER).fetch<Item[]>(key);
    if (list) return isWanted() ? setTexts(list, key === StorageKeys.RESTOS) : undefined;
    await new Promise((resolve) => setTimeout(resolve, BETWEEN_LOOKS));
  }
}

/** All that the home stores of the two backends' answers, and asks for again at each visit. */
export function forgetParkLists() {
  const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
  for (const key of storedAnswers) storage.store(StorageKeys[key], null);
}

/**
 * The records whose name contains the text, in small letters or capitals. A quotation mark stands for the
 * beginning or the end of a name.
 */
export function searchByName<Item extends { Name?: Name }>(items: Item[], text: string): Item[] {
  const wanted = text.toLowerCase();
  return items.filter(({ Name }) => Name?.Text && JSON.stringify(Name.Text).toLowerCase().includes(wanted));
}
