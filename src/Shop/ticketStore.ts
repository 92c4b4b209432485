import { Application } from "framework";
import { type Basket, ManagersConstants, OrderSources, OrderTypes, type Store } from "platform-client";
import { AppConstants } from "../Common/AppConstants";

/** The platform's store through which the shop sells, once the category page has found it. */
let ticketStore: Store | undefined;

/**
 * Makes the app's one basket the shop's. A page that is reached by going back does so again: the basket may have
 * been paid since, or have gone to a restaurant.
 */
export function enterStore(store = ticketStore) {
  if (!store) return;
  ticketStore = store;
  const baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  baskets.keepOnlyBasketOf([store.id]);
  baskets.setStore(store);
}

/** Fetches what is sold for a day. A failure is shown and thrown. */
export function loadMenu(storeId: number | undefined, day: Date) {
  const products = Application.current.resolve(AppConstants.PRODUCT_MANAGER);
  products._shouldGetFreshMenu = true;
  return products.getProductsV2(storeId, OrderSources.APP, OrderTypes.ONSITE, false, 0, day);
}

export const countArticles = ({ products }: Basket) =>
  products.reduce((count, { quantity }) => count + quantity, 0);
