import { Application } from "framework";
import { type Basket, ManagersConstants, type Store } from "platform-client";

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/**
 * The current basket hears what has become of its order. One that was begun since is left alone: the back button
 * leads to the pages of a placed order too.
 */
export function updateCurrentBasket(order: Basket) {
  if (order.id === baskets().getBasket().id) baskets().setCurrentBasket(order);
}

/** The restaurant of an order is the one that was chosen last, or else one of the platform's list. */
export function readStoreOf({ storeId }: Basket, onStore: (store?: Store) => void) {
  const chosen = baskets().getStore();
  if (chosen?.id === storeId) return onStore(chosen);
  const lists = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  lists.getStores((stores) => onStore(stores.find(({ id }) => id === storeId)));
}
