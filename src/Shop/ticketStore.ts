import { Application } from "framework";
import {
  type Basket,
  BasketOperation,
  ignore,
  isBeingFilled,
  ManagersConstants,
  OrderSources,
  OrderTypes,
  type Store,
} from "platform-client";
import { AppConstants } from "../Common/AppConstants";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { fetchOpenBasket, forgetOpenBasket, keepOpenBasket } from "./openBasket";
import { isBeingPaid } from "./payment/keptCheckouts";
import { dayOfBasket, isForPastDay } from "./visitDate";

/** The platform's store through which the shop sells, once the category page has found it. */
let ticketStore: Store | undefined;
/** All that is known of it when a basket page is the first that the shop shows. */
let storeOfBasket: number | undefined;
/** The day of the menu that is held. */
let menuDay: Date | undefined;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);
const menu = () => Application.current.resolve(AppConstants.PRODUCT_MANAGER);
const idOfStore = () => ticketStore?.id ?? storeOfBasket;

/**
 * Makes the app's one basket the shop's. A page that is reached by going back does so again: the basket may have
 * been paid since, or have gone to a restaurant.
 */
export function enterStore(store = ticketStore) {
  ticketStore = store;
  baskets().onSaved = keepTickets;
  const id = idOfStore();
  baskets().keepOnlyBasketOf(id === undefined ? [] : [id]);
  if (store) baskets().setStore(store);
}

/** For a page that sells: an order that is paid takes nothing more, also when its check-in is still to come. */
export function sellFrom(store = ticketStore) {
  baskets().leavePlacedOrder();
  enterStore(store);
}

/**
 * The phone may have ended the app since it filled a basket, or the visitor been to a restaurant. It takes up that
 * basket alone, else the one that is waiting for its payment.
 */
export const reopenBasket = (paidId?: number) => baskets().inTurn(() => reopen(paidId));

async function reopen(paidId?: number) {
  const fresh = baskets().getBasket();
  const isUntouched = () =>
    fresh === baskets().getBasket() &&
    fresh.storeId === (ticketStore?.id ?? -1) &&
    fresh.products.length === 0;
  const id = (await fetchOpenBasket())?.id ?? paidId;
  if (!id || id === fresh.id || !isUntouched()) return;
  const found = await new BasketOperation().Get(id, ignore);
  if (!found || !isUntouched()) return;
  if (id !== paidId && !isStillSold(found)) return forgetOpenBasket(id);
  baskets().setCurrentBasket(found);
  storeOfBasket = found.storeId;
  if (ticketStore?.id === found.storeId) baskets().setStore(ticketStore);
}

function isStillSold(basket: Basket) {
  const isOnMenu = !menu().getMenuResponse() || basket.products.every(({ posId }) => menu().isAItem(posId));
  return isBeingFilled(basket) && !isForPastDay(basket) && isOnMenu;
}

/** The visitor may have gone to a restaurant before the platform has answered. A meal is no basket of this shop. */
async function keepTickets(basket: Basket) {
  if (basket.storeId === idOfStore()) await keepOpenBasket(basket);
}

/**
 * Before an addition for this day, in its turn. On a slow line the basket that was left open may still be on its way.
 * One that is being paid keeps its own day, and makes way.
 */
export async function prepareBasket(day: Date, isGivenUp: () => boolean) {
  await reopen();
  if (isGivenUp()) return;
  baskets().leavePlacedOrder();
  const basket = baskets().getBasket();
  const held = dayOfBasket(basket);
  const isOfDay = !held || DateFormatHelper.areSameDates(held, day);
  if (!isOfDay && (await isBeingPaid(basket.id))) baskets().beginOrderLike(basket);
}

/**
 * Another day needs an empty basket. The page on which this one is being paid may still be open. False when the
 * platform has kept the basket, and with it its day.
 */
export async function giveBasketUp() {
  // What is still on its way is for the old day.
  if (!(await baskets().atRest())) return false;
  const basket = baskets().getBasket();
  if (!(await isBeingPaid(basket.id))) return baskets().resetBasket(true);
  baskets().beginOrderLike(basket);
  await forgetOpenBasket(basket.id);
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
