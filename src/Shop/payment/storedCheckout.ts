// Checkouts are kept across starts: the phone may end the app while the buyer is in the browser.
import { Application, Managers } from "framework";
import { StorageKeys } from "../../Common/StorageKeys";

/** One visit to the hosted payment page. Of a checkout stored by its id alone, nothing else is known. */
export interface Checkout {
  id: string;
  paymentUrl?: string;
  /** What the page charges for. */
  basket?: { id: number; total: number };
  /** When it made way for a newer one. Its page may still be open, or its bank may still confirm. */
  replacedAt?: number;
}

const { CURRENT_HOSTED_CHECKOUT_ID, CURRENT_HOSTED_CHECKOUT_BASKET } = StorageKeys;

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

/** The newest comes last. */
export async function fetchCheckouts(): Promise<Checkout[]> {
  const [id, details] = await Promise.all([
    storage().fetch<string>(CURRENT_HOSTED_CHECKOUT_ID),
    storage().fetch<Checkout[]>(CURRENT_HOSTED_CHECKOUT_BASKET),
  ]);
  if (!id) return [];
  return Array.isArray(details) && details.some((checkout) => checkout.id === id) ? details : [{ id }];
}

export async function storeCheckouts(checkouts: Checkout[]) {
  const details = checkouts.map(({ id, paymentUrl, basket, replacedAt }) => ({
    id,
    paymentUrl,
    basket,
    replacedAt,
  }));
  await Promise.all([
    storage().store(CURRENT_HOSTED_CHECKOUT_BASKET, details.length > 0 ? details : null),
    storage().store(CURRENT_HOSTED_CHECKOUT_ID, details.at(-1)?.id),
  ]);
}
