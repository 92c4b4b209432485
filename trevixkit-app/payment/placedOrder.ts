import { Application, type ContentViewModel } from "framework";
import { type Basket, BasketStatus, ManagersConstants, type Store } from "platform-client";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../Common/Registries/TrevixKitVersionType";

const { TOPAY, PREPARING, PREAPRINGNOTPAID } = BasketStatus;

const baskets = () => Application.current.resolve(ManagersConstants.BASKET_MANAGER);

/** What comes next for it: the counter, the check-in, or the number under which the kitchen calls it. */
export function openPlacedOrder(page: Pick<ContentViewModel, "navigateToModulePage">, basket: Basket) {
  const open = (name: string, parameters: object) =>
    page.navigateToModulePage(ModulesConstants.MODULE_PAYMENT, name, true, parameters);
  const hasNumberPage = SettingConstants.PAYMENT_RESULT_VERSION === TrevixKitVersionType.VERSION_ONE;
  if (basket.status === TOPAY) open("waitingOrder", { page: "home" });
  else if (basket.status === PREAPRINGNOTPAID || (basket.status === PREPARING && hasNumberPage))
    open("ordernumber", { basket });
  else open("result", { page: "home", basket });
}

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
