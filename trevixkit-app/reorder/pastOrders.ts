import { Application } from "framework";
import { type Basket, BasketStatus, isCopy, ManagersConstants, type Store } from "platform-client";
import { oneOnAllPages } from "../Common/Helpers/hearOut";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { type Page, takesOrders } from "../ordering/beginOrder";
import { isOpenOrder } from "../ordering/restaurantBasket";

const { PAID, PREPARING, PREPARED, PICKEDUP, TOPAY, PREAPRINGNOTPAID } = BasketStatus;

export const isListed = ({ status }: Basket) =>
  [PAID, PREPARING, PREPARED, PICKEDUP, TOPAY, PREAPRINGNOTPAID].includes(status);

/** Makes the store the basket's and fetches its menu anew. A failure is shown, and thrown. */
export function loadMenuOf(store: Store, { orderSourceId, orderType }: Basket) {
  const products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  Application.current.resolve(ManagersConstants.BASKET_MANAGER).setStore(store);
  products._shouldGetFreshMenu = true;
  return products.getProductsV2(store.id, orderSourceId, orderType, false);
}

/** Unless its store takes no such order now. */
export async function orderAgain(page: Page, past: Basket, takeStore: () => Promise<boolean>) {
  const isOpen = await takesOrders(page, past.storeId, past.orderType, past.orderSourceId);
  if (isOpen && page.isMounted) await copyOrder(page, past, takeStore);
}

/**
 * A copy of the order becomes the basket. Its summary opens once `takeStore` has readied the store. Who goes back
 * meanwhile and presses again gets the same copy.
 */
export async function copyOrder(page: Page, past: Basket, takeStore: () => Promise<boolean>) {
  const { current } = Application;
  const isReady = await oneOnAllPages(`order ${past.id} again`, async () => {
    const baskets = current.resolve(ManagersConstants.BASKET_MANAGER);
    const basket = baskets.getBasket();
    // The last press may have made the copy, and lost the menu after it.
    const isCopied = (isOpenOrder(basket) && isCopy(basket, past)) || (await baskets.reorderBasket(past.id));
    // The request for the menu tells its failure itself.
    if (!isCopied || !(await takeStore().catch(() => false))) return false;
    current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER).ReOrder();
    return true;
  });
  if (isReady && page.isMounted) page.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "summary");
}
