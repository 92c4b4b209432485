import { Application, type ContentViewModel, Managers } from "framework";
import {
  ClosingTypes,
  ManagersConstants,
  OrderSources,
  OrderTypes,
  type Store,
  StoreOperation,
} from "platform-client";
import { oneAtATime } from "../Common/Helpers/hearOut";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { offers } from "../stores/storeFacts";
import { MenuPageHelper } from "./MenuPageHelper";
import { changeOrderTypePopup, changeRestaurantPopup } from "./popups/PopupChangeView";
import { storeClosedPopup } from "./popups/PopupStoreClosedView";
import { emptyOrderFor, isOpenMeal, moveToStore } from "./restaurantBasket";

/** The view model of whatever was pressed. */
export type Page = Pick<ContentViewModel, "isMounted" | "showPopUp" | "navigateToModulePage">;

export interface OrderStart {
  store: Store;
  /** Absent when it is chosen later. Delivery is ordered on its provider's page: it never becomes the basket's. */
  orderType?: OrderTypes;
  /** When given, the platform is first asked whether the store takes such an order now. */
  source?: OrderSources;
  /** For the page's veil. */
  onWait?: (isWaiting: boolean) => void;
  /** Leads on, unless the page was left meanwhile. */
  open: () => void;
}

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/**
 * Makes a store, and a way to be served, the basket's. The products of another store or another way are lost,
 * so the user is asked first. An order that is past the basket is left alone.
 */
export const beginOrder = (page: Page, start: OrderStart) =>
  oneAtATime(page, "begin order", () => askAndBegin(page, start));

async function askAndBegin(page: Page, start: OrderStart) {
  const { store } = start;
  const orderType = start.orderType === OrderTypes.DELIVERY ? undefined : start.orderType;
  const basket = baskets().getBasket();
  const change = () => takeStore(page, { ...start, orderType }, true);
  if (await isOpenMeal(basket, store)) {
    if (!page.isMounted) return;
    if (basket.storeId !== store.id) return page.showPopUp(changeRestaurantPopup(change));
    if (orderType && orderType !== basket.orderType) return page.showPopUp(changeOrderTypePopup(change));
  }
  await takeStore(page, { ...start, orderType }, false);
}

async function takeStore(
  page: Page,
  { store, orderType, source, onWait, open }: OrderStart,
  empties: boolean,
) {
  onWait?.(true);
  try {
    if (orderType && source && !(await takesOrders(page, store.id, orderType, source))) return;
    if (empties && page.isMounted && !(await emptyOrderFor(store))) return;
    if (!page.isMounted) return;
    moveToStore(store);
    if (orderType) baskets().setOrderType(orderType);
    // The request for the menu names both.
    Application.current.resolve(ManagersConstants.PRODUCT_MANAGER)._shouldGetFreshMenu = true;
  } finally {
    if (page.isMounted) onWait?.(false);
  }
  if (page.isMounted) open();
}

/** Asks the platform. Any answer but "open", and none at all, is told in a popup, unless it has ended the session. */
export async function takesOrders(page: Page, storeId: number, orderType: OrderTypes, source: OrderSources) {
  const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
  const closingType = await new StoreOperation().canOrderFromStore(storeId, orderType, source);
  if (closingType === ClosingTypes.OPEN) return true;
  if (page.isMounted && isSameSession()) page.showPopUp(storeClosedPopup(closingType));
  return false;
}

/** A press on an order type of a store's card: to its menu, or to its delivery providers. */
export async function orderFrom(page: Page, store: Store, order: OrderTypes, onWait?: OrderStart["onWait"]) {
  if (!offers(store, order)) return;
  const open = () => {
    baskets().setOrderSource(OrderSources.APP);
    MenuPageHelper.init();
    const name = order === OrderTypes.DELIVERY ? "chooseordertype" : "menu";
    page.navigateToModulePage(ModulesConstants.MODULE_ORDERS, name, true, { store, order });
  };
  await beginOrder(page, { store, orderType: order, source: OrderSources.APP, onWait, open });
}
