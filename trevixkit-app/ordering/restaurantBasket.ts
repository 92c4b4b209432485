// The app has one basket. A host's own shop fills it too, through a store that is no restaurant, and may be waiting
// for its payment: what lies in it then is never emptied, shown or added to here. It is left for a fresh one.
import { Application } from "framework";
import { type Basket, isBeingFilled, ManagersConstants, type Store } from "platform-client";

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/** Holds products, and has not been ordered yet. */
export const isOpenOrder = (basket: Basket) => isBeingFilled(basket) && basket.products?.length > 0;

/** The shop was the last to choose a store. */
export const isLeftByShop = () => baskets().getStore()?.isClickAndCollectEnabled === false;

/** A basket from the platform names its store by the id alone. Without the list of stores the answer is no. */
async function isRestaurant(storeId: number) {
  const lists = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  const stores = await new Promise<Store[]>((resolve) => lists.getStores(resolve, () => resolve([])));
  return stores.some(({ id, isClickAndCollectEnabled }) => id === storeId && isClickAndCollectEnabled);
}

/** Whether an order at this store has to empty the basket first. The shop's stays as it is. */
export const isOpenMeal = async (basket: Basket, store: Store) =>
  isOpenOrder(basket) && (basket.storeId === store.id || (await isRestaurant(basket.storeId)));

/**
 * After the question that comes before an order at this store. Else the platform would offer the old one again. False
 * when the platform has not emptied it.
 */
export async function emptyOrderFor(store: Store) {
  const basket = baskets().getBasket();
  const isInTheWay = (await isOpenMeal(basket, store)) && basket === baskets().getBasket();
  return !isInTheWay || baskets().resetBasket();
}

/**
 * Makes the store the basket's. Only its own basket goes on, and only until it is ordered. One that has no store yet
 * goes too: after a restart it may carry the id under which tickets are being paid.
 */
export function moveToStore(store: Store) {
  const basket = baskets().getBasket();
  if (basket.storeId !== store.id || !isBeingFilled(basket)) baskets().resetCurrentTransaction();
  baskets().setStore(store);
}

/**
 * Asks the platform for the open order. That hears of a chosen restaurant only with the first product, and gives
 * the newest basket of any kind, while the menu behind this page counts on the choice: it is kept.
 */
export async function retrieveOrder() {
  const before = await baskets().retrieveCurrentBasket();
  const [found, chosen] = [baskets().getBasket(), baskets().getStore()];
  if (!before || !chosen || isLeftByShop()) return;
  if (found !== before && !(await isRestaurant(found.storeId))) {
    if (found !== baskets().getBasket()) return;
    if (isOpenOrder(before) && before.storeId === chosen.id) return baskets().setCurrentBasket(before);
    baskets().resetCurrentTransaction();
  } else if (isOpenOrder(found) || !isBeingFilled(found)) return;
  baskets().setStore(chosen);
  baskets().setOrderType(before.orderType);
}
