import { Application } from "framework";
import { type Basket, ManagersConstants, OrderSources, OrderTypes, type Store } from "platform-client";
import { AppConstants } from "../Common/AppConstants";

/** The platform's store through which the shop sells, once the category page has found it. */
let ticketStore: Store | undefined;
/** All that is known of it when the app has started anew in the middle of a payment. */
let storeOfCheckout: number | undefined;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/**
 * Makes the app's one basket the shop's. A page that is reached by going back does so again: the basket may have
 * been paid since, or have gone to a restaurant.
 */
export function enterStore(store = ticketStore) {
  ticketStore = store;
  const id = store?.id ?? storeOfCheckout;
  baskets().keepOnlyBasketOf(id === undefined ? [] : [id]);
  if (store) baskets().setStore(store);
}

/** After a purchase. A meal stays: the buyer may have gone on to a restaurant while the bank took its time. */
export function dropTicketBasket() {
  const store = baskets().getStore();
  const isMeal = store && store.id !== ticketStore?.id && store.id === baskets().getBasket().storeId;
  if (!isMeal) baskets().resetCurrentTransaction();
}

/** The app was ended during the payment, and knows the basket by its id alone. True when its lines are back. */
export async function loadBasketOfCheckout() {
  const { id, products } = baskets().getBasket();
  if (id === 0 || products.length > 0 || !(await baskets().GetWithParams([]))) return false;
  storeOfCheckout = baskets().getBasket().storeId;
  return true;
}

/** Fetches what is sold for a day. A failure is shown and thrown. */
export function loadMenu(storeId: number | undefined, day: Date) {
  const products = Application.current.resolve(AppConstants.PRODUCT_MANAGER);
  products._shouldGetFreshMenu = true;
  return products.getProductsV2(storeId, OrderSources.APP, OrderTypes.ONSITE, false, 0, day);
}

export const countArticles = ({ products }: Basket) =>
  products.reduce((count, { quantity }) => count + (quantity ?? 0), 0);
