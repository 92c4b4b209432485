import { Application } from "framework";
import {
  type Basket,
  BasketManager,
  BasketOperation,
  ManagersConstants,
  OrderSources,
  OrderTypes,
  readDate,
  type Store,
} from "platform-client";
import { AppConstants } from "../Common/AppConstants";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { ignore } from "../Common/ignore";

/** The platform's store through which the shop sells, once the category page has found it. */
let ticketStore: Store | undefined;
/** All that is known of it when the app has started anew in the middle of a payment. */
let storeOfCheckout: number | undefined;
/** The day of the menu that is held. */
let menuDay: Date | undefined;
/** The look for the basket that was left open. */
let search: Promise<void> | undefined;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);
const menu = () => Application.current.resolve(AppConstants.PRODUCT_MANAGER);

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

/** For a page that sells: an order that is paid takes nothing more, also when its check-in is still to come. */
export function sellFrom(store = ticketStore) {
  baskets().leavePlacedOrder();
  enterStore(store);
}

/** The phone may have ended the app since the basket was filled: the platform still has it. */
export function findOpenBasket(store: Store) {
  const fresh = baskets().getBasket();
  const isUntouched = () =>
    fresh === baskets().getBasket() &&
    fresh.storeId === store.id &&
    fresh.id === 0 &&
    fresh.products.length === 0;
  const find = async () => {
    if (!isUntouched()) return;
    const all = (await new BasketOperation().Gets({}, ignore)) ?? [];
    const [newest] = all
      .filter(({ storeId, products }) => storeId === store.id && products?.length > 0)
      .filter(BasketManager.isBeingFilled)
      .sort((one, other) => readDate(other.creationDate).getTime() - readDate(one.creationDate).getTime());
    if (!newest || !isUntouched()) return;
    baskets().setCurrentBasket(newest);
    baskets().setStore(store);
  };
  search = find();
  return search;
}

/** The basket that an addition goes to. On a slow line the one that was left open may still be on its way. */
export async function basketToFill() {
  await search;
  return baskets().getBasket();
}

/** The app was ended during the payment, and knows the basket by its id alone. True when its lines are back. */
export async function loadBasketOfCheckout() {
  const { id, products } = baskets().getBasket();
  if (id === 0 || products.length > 0 || !(await baskets().GetWithParams([]))) return false;
  storeOfCheckout = baskets().getBasket().storeId;
  return true;
}

/** Fetches what is sold for a day. A failure is shown and thrown. */
export async function loadMenu(storeId: number | undefined, day: Date) {
  menu()._shouldGetFreshMenu = true;
  if (await menu().getProductsV2(storeId, OrderSources.APP, OrderTypes.ONSITE, false, 0, day)) menuDay = day;
}

export const isMenuOf = (day: Date) =>
  menuDay !== undefined &&
  menu().getMenuResponse() !== undefined &&
  DateFormatHelper.areSameDates(menuDay, day);

export const countArticles = ({ products }: Basket) =>
  products.reduce((count, { quantity }) => count + (quantity ?? 0), 0);
