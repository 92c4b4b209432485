// The ticket basket that this phone fills: another phone of the same account has its own. The platform has the content,
// and what is kept here finds it again when the phone has ended the app.
import { Application, Managers } from "framework";
import type { Basket } from "platform-client";
import { StorageKeys } from "../Common/StorageKeys";
import { dayOfBasket, dayText } from "./visitDate";

interface OpenBasket {
  id: number;
  /** "2026-07-14", when it holds something for a day. */
  day?: string;
}

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export const fetchOpenBasket = () => storage().fetch<OpenBasket>(StorageKeys.OPEN_TICKET_BASKET);

/** An empty one is none. */
export function keepOpenBasket(basket: Basket) {
  const day = dayOfBasket(basket);
  const open: OpenBasket = { id: basket.id, day: day && dayText(day) };
  return storage().store(StorageKeys.OPEN_TICKET_BASKET, basket.products.length > 0 ? open : null);
}

/** It was paid, its payment refused, or another has taken its place. The phone may fill that by now. */
export async function forgetOpenBasket(id: number) {
  if ((await fetchOpenBasket())?.id === id) await storage().store(StorageKeys.OPEN_TICKET_BASKET, null);
}
