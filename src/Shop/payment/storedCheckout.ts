// The newest checkout is kept across starts: the phone may end the app while the buyer is in the browser.
import { Application, Managers } from "framework";
import { StorageKeys } from "../../Common/StorageKeys";

/** One visit to the hosted payment page. Of a checkout stored by its id alone, nothing else is known. */
export interface Checkout {
  id: string;
  paymentUrl?: string;
  /** What the page charges for. */
  basket?: { id: number; total: number };
}

const { CURRENT_HOSTED_CHECKOUT_ID, CURRENT_HOSTED_CHECKOUT_BASKET } = StorageKeys;

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export async function fetchCheckout(): Promise<Checkout | undefined> {
  const [id, details] = await Promise.all([
    storage().fetch<string>(CURRENT_HOSTED_CHECKOUT_ID),
    storage().fetch<Checkout>(CURRENT_HOSTED_CHECKOUT_BASKET),
  ]);
  if (!id) return undefined;
  return details?.id === id ? details : { id };
}

/** Without a checkout, none is stored any more. */
export async function storeCheckout(checkout?: Checkout) {
  const details = checkout && { id: checkout.id, paymentUrl: checkout.paymentUrl, basket: checkout.basket };
  await Promise.all([
    storage().store(CURRENT_HOSTED_CHECKOUT_BASKET, details),
    storage().store(CURRENT_HOSTED_CHECKOUT_ID, checkout?.id),
  ]);
}
