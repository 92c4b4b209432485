import { Application, Managers, TranslationManager } from "framework";
import {
  ApiEndpoints,
  type BaseProduct,
  type Basket,
  BasketManager,
  BasketStatus,
  ManagersConstants,
  ProductManager,
  type Store,
} from "platform-client";
import { startPlatform } from "../../platform-client/testPlatform";
import { AppConstants } from "../Common/AppConstants";
import { fetchOpenBasket, storeOpenBasket } from "./openBasket";
import { enterStore, loadMenu, reopenBasket } from "./ticketStore";
import { remarkOf } from "./visitDate";

test("the shop keeps its own basket, and takes a fresh one in place of a restaurant's", () => {
  const application = new Application({});
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  const fill = (storeId: number) =>
    Object.assign(baskets.getBasket(), { id: 9, storeId, products: [{} as BaseProduct] });

  // As the basket page does that a link opens before the shop has been seen.
  fill(2);
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, products: [] });

  fill(1);
  enterStore({ id: 1 } as Store);
  expect(baskets.getBasket()).toMatchObject({ id: 9, storeId: 1, products: [{}] });

  // As a products page does that is reached by going back from a restaurant.
  fill(2);
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, storeId: 1, products: [] });
});

describe("after a restart", () => {
  const today = new Date();
  const day = (days: number) =>
    remarkOf(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days));
  const ticket = { id: 1, posId: "adult", title: "Entrée adulte", quantity: 1 };
  const filled = { id: 5, storeId: 1, status: BasketStatus.INBASKET, products: [ticket], remark: day(0) };

  /** The phone was filling basket 5 when the app ended. The account has a newer one on another phone. */
  async function restart(basket: object, menuItems = ["adult"]) {
    localStorage.clear();
    const { application, requests } = startPlatform(({ path }) => ({
      status: 200,
      body: { data: path.includes("Menu") ? { items: menuItems.map((id) => ({ id })) } : basket },
    }));
    const texts = { card: { "fr-BE": "entrée" } };
    application.register(Managers.TRANSLATION_MANAGER, new TranslationManager(texts));
    application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
    application.register(AppConstants.PRODUCT_MANAGER, new ProductManager());
    const baskets = new BasketManager();
    application.register(ManagersConstants.BASKET_MANAGER, baskets);
    await storeOpenBasket(filled as Basket);
    enterStore({ id: 1 } as Store);
    return { baskets, requests };
  }

  test("the phone asks for its own basket alone, unless another has been begun meanwhile", async () => {
    const { baskets, requests } = await restart(filled);
    const late = reopenBasket();
    const begun = Object.assign(baskets.getBasket(), { products: [{} as BaseProduct] });
    await late;
    expect(baskets.getBasket()).toBe(begun);

    await baskets.resetCurrentTransaction();
    enterStore();
    await reopenBasket();
    expect(baskets.getBasket()).toMatchObject({ id: 5, products: [{}] });
    expect(requests.map(({ path }) => path)).toEqual([`${ApiEndpoints.GET_MO_BASKETS}/5`]);
  });

  test.each([
    ["was ordered", { ...filled, status: BasketStatus.PAID }, ["adult"]],
    ["is for a day that is over", { ...filled, remark: day(-1) }, ["adult"]],
    ["holds what is not sold any more", filled, ["child"]],
  ])("a basket that %s is left alone, for good", async (_case, basket, menuItems) => {
    const { baskets } = await restart(basket, menuItems);
    await loadMenu(1, today);
    await reopenBasket();
    expect([baskets.getBasket().id, await fetchOpenBasket()]).toEqual([0, undefined]);
  });
});
