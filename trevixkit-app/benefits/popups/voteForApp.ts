import { Application, Managers } from "framework";

/** Storage keys: the user has given an opinion of the app; how often there was an occasion to ask for one. */
export const VOTED_FOR_APP = "VOTED_FOR_APP";
const VOTED_FOR_APP_RETRY = "VOTED_FOR_APP_RETRY";

/** Counts an occasion. The first one is taken, and then every other, until the user has voted. */
export async function isVoteDue() {
  const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
  if (await storage.fetch(VOTED_FOR_APP)) return false;
  const occasions = (await storage.fetch<number>(VOTED_FOR_APP_RETRY)) ?? 0;
  storage.store(VOTED_FOR_APP_RETRY, occasions + 1);
  return occasions % 2 === 0;
}
