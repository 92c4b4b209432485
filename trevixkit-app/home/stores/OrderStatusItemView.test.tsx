/*
 * Checks what an order's row shows and what a press on it does: the store it sets and the page it
 * opens. The helper press renders the row with one known store, id 4, and a basket manager reduced
 * to two methods, then clicks and returns the spies. Navigation is mocked on the prototype, so no
 * page really opens, and afterEach restores it.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { Application, ContentViewModel, Managers, TranslationManager } from "framework";
import { type Basket, BasketStatus, ManagersConstants, type Store } from "platform-client";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { OrderStatusItemView } from "./OrderStatusItemView";

const { TOPAY, PAID, PREPARING, PREAPRINGNOTPAID, CANCELED, INBASKET } = BasketStatus;
const { VERSION_ONE, VERSION_TWO } = TrevixKitVersionType;
const store = { id: 4 } as Store;

function press(order: Partial<Basket>, current: object = {}) {
  const setStore = jest.fn();
  const navigate = jest.spyOn(ContentViewModel.prototype, "navigateToModulePage").mockImplementation();
  const app = new Application({});
  app.register(Managers.TRANSLATION_MANAGER, new TranslationManager({}));
  app.register(ManagersConstants.BASKET_MANAGER, { getBasket: () => current, setStore } as never);
  // The order is spread last, so a case can replace the known store's id, as the one with storeId
  // 9 does.
  const basket = { storeId: store.id, ...order } as Basket;
  render(<OrderStatusItemView basket={basket} stores={[store]} />);
  fireEvent.click(screen.getByRole("button"));
  return { basket, setStore, navigate };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  [TOPAY, VERSION_ONE, "toPaid", "waitingOrder", ["page"]],
  [PAID, VERSION_ONE, "paid", "result", ["page", "basket"]],
  [PREPARING, VERSION_ONE, "preparing", "ordernumber", ["basket"]],
  [PREPARING, VERSION_TWO, "preparing", "result", ["basket"]],
  [PREAPRINGNOTPAID, VERSION_TWO, "preparingnotpaid", "ordernumber", ["basket"]],
])("an order of status %i under %s reads %s and leads to %s", (status, version, text, page, given) => {
  // restoreAllMocks does not reset this setting. The later tests use statuses whose outcome does
  // not depend on it.
  SettingConstants.PAYMENT_RESULT_VERSION = version;
  const { basket, setStore, navigate } = press({ status, orderNumber: "012" });
  expect(screen.getByRole("button").textContent).toContain(`012[home.header.orderitem.status.${text}.title]`);
  expect(setStore.mock.calls).toEqual([[store]]);
  // Builds the expected parameters from their names: ["page", "basket"] becomes { page: "home",
  // basket }.
  const parameters = Object.fromEntries(given.map((name) => [name, name === "page" ? "home" : basket]));
  expect(navigate.mock.calls).toEqual([[ModulesConstants.MODULE_PAYMENT, page, true, parameters]]);
});

test.each([
  ["of an unknown store", { status: PAID, storeId: 9 }],
  ["that was cancelled", { status: CANCELED }],
])("an order %s leads nowhere", (_, order) => {
  expect(press(order).navigate).not.toHaveBeenCalled();
});

test("the products waiting for another store stay with that one", () => {
  // The open basket belongs to store 9 and the order to store 4: the store must stay, yet the page
  // still opens.
  const { setStore, navigate } = press({ status: PAID }, { status: INBASKET, storeId: 9, products: [{}] });
  expect(setStore).not.toHaveBeenCalled();
  expect(navigate).toHaveBeenCalledTimes(1);
});
