import { Application } from "framework";
import { type Basket, ManagersConstants } from "platform-client";

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/**
 * The current basket hears what has become of its order. One that was begun since is left alone: the back button
 * leads to the pages of a placed order too.
 */
export function updateCurrentBasket(order: Basket) {
  if (order.id === baskets().getBasket().id) baskets().setCurrentBasket(order);
}

/** Known unless the one that was chosen last is another. */
export function storeOf({ storeId }: Basket) {
  const store = baskets().getStore();
  return store?.id === storeId ? store : undefined;
}
