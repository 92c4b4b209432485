// Checkouts are kept across starts: the phone may end the app while the buyer is in the browser. They outlive a
// sign-out too, until their buyer signs in again.
import { Application, Managers } from "framework";
import { StorageKeys } from "../../Common/StorageKeys";

/** One visit to the hosted payment page. Of a checkout kept by its id alone, nothing else is known. */
export interface Checkout {
  id: string;
  /** What the page charges for. */
  basket?: { id: number; total: number; hasPasses: boolean; articles?: string };
  /**
   * What tells the buyer: the address, and the code of the loyalty card. Either may change during the payment. Absent
   * from a checkout kept by its id alone, which a sign-out clears.
   */
  buyer?: string[];
  /** When its page was opened. */
  openedAt?: number;
  /** When it made way for a newer one. Its page may still be open, or its bank may still confirm. */
  replacedAt?: number;
}

/** The payment page may have expired by then. */
const PAGE_LIFE = 60 * 60 * 1000;

const { CURRENT_HOSTED_CHECKOUT_ID, CURRENT_HOSTED_CHECKOUT_BASKET } = StorageKeys;

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

/** Those of every member who has paid on this phone. The newest comes last. */
export async function fetchCheckouts(): Promise<Checkout[]> {
  const [id, details] = await Promise.all([
    storage().fetch<string>(CURRENT_HOSTED_CHECKOUT_ID),
    storage().fetch<Checkout[]>(CURRENT_HOSTED_CHECKOUT_BASKET),
  ]);
  const checkouts = Array.isArray(details) ? details : [];
  return !id || checkouts.some((checkout) => checkout.id === id) ? checkouts : [...checkouts, { id }];
}

/** Its payment page may still be open. */
export const isPageAlive = ({ openedAt = 0 }: Checkout) => Date.now() - openedAt < PAGE_LIFE;

export const isBeingPaid = async (basketId: number) =>
  (await fetchCheckouts()).some((checkout) => checkout.basket?.id === basketId && isPageAlive(checkout));

/** Of the signed-in member, if they have a checkout under way: after a restart the platform need not be asked. */
export async function fetchCurrentBuyer() {
  const id = await storage().fetch<string>(CURRENT_HOSTED_CHECKOUT_ID);
  return (await fetchCheckouts()).find((checkout) => checkout.id === id)?.buyer;
}

/** `currentId` is the one for which the signed-in member was sent to the payment page last. */
export async function keepCheckouts(checkouts: Checkout[], currentId?: string) {
  const details = checkouts.map(({ id, basket, buyer, openedAt, replacedAt }): Checkout => {
    return { id, basket, buyer, openedAt, replacedAt };
  });
  await Promise.all([
    storage().store(CURRENT_HOSTED_CHECKOUT_ID, currentId),
    storage().store(CURRENT_HOSTED_CHECKOUT_BASKET, details.length > 0 ? details : null),
  ]);
}
