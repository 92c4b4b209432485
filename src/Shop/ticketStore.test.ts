/*
 * Runs the shop's basket rules with real managers against a simulated platform. `openShop` builds
 * a shop around one basket of the platform, `restart` adds the basket that the phone had kept, and
 * the tests compare the basket in use, the one kept and the requests sent. `ticketStore` holds the
 * store in module state, which outlasts a test, so the first test has to run before another one
 * enters a store.
 */
import { Application, Managers, TranslationManager } from "framework";
import {
  ApiEndpoints,
  type BaseProduct,
  type Basket,
  BasketManager,
  BasketStatus,
  ManagersConstants,
  ProductManager,
  ProfileManager,
  type Store,
} from "platform-client";
import { startPlatform } from "../../platform-client/testPlatform";
import { AppConstants } from "../Common/AppConstants";
import { fetchOpenBasket, forgetOpenBasket, keepOpenBasket } from "./openBasket";
import { keepCheckouts } from "./payment/keptCheckouts";
import { enterStore, giveBasketUp, loadMenu, reopenBasket } from "./ticketStore";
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
  // No store is known yet, so the list of permitted stores is empty and basket 9 of store 2 has to
  // go.
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, products: [] });

  fill(1);
  // Store 1 owns this basket, so it stays. The store is remembered for the later call without an
  // argument.
  enterStore({ id: 1 } as Store);
  expect(baskets.getBasket()).toMatchObject({ id: 9, storeId: 1, products: [{}] });

  // As a products page does that is reached by going back from a restaurant.
  fill(2);
  enterStore();
  expect(baskets.getBasket()).toMatchObject({ id: 0, storeId: 1, products: [] });
});

const today = new Date();
/**
 * Local midnight, `days` from today. The constructor carries over month ends: -1 on the 1st gives
 * the last day of the month before.
 */
const day = (days: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
const ticket = { id: 1, posId: "adult", title: "Entrée adulte", quantity: 1 };
const filled = {
  id: 5,
  storeId: 1,
  status: BasketStatus.INBASKET,
  products: [ticket],
  remark: remarkOf(today),
} as Basket;

/** The shop, whose platform has this basket and takes whatever it is sent. `onSave` runs before it answers that. */
function openShop(basket: object, menuItems = ["adult"], onSave = () => {}) {
  // The storage outlasts a test, and a basket kept by the previous one would be taken up here.
  localStorage.clear();
  const { application, requests } = startPlatform(({ path, method, body = "" }) => {
    const menu = { items: menuItems.map((id) => ({ id })) };
    // Called before the answer is built, so a test can change the basket while its save is under
    // way.
    if (method === "POST") onSave();
    // A new basket comes back as number 6. One that has an id keeps it, since the spread follows
    // the 6. A GET receives the same basket whatever id it asks for.
    const saved = method === "POST" ? { id: 6, ...withoutId(JSON.parse(body)) } : basket;
    return { status: 200, body: { data: path.startsWith(ApiEndpoints.GET_MO_PRODUCT_MENU) ? menu : saved } };
  });
  const texts = { card: { "fr-BE": "entrée" } };
  application.register(Managers.TRANSLATION_MANAGER, new TranslationManager(texts));
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  application.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
  // `ticketStore` reads the menu from this manager, which holds none until `loadMenu` is called.
  application.register(AppConstants.PRODUCT_MANAGER, new ProductManager());
  const baskets = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, baskets);
  // Comes last because it resolves the basket manager and hooks the keeping of tickets onto it.
  enterStore({ id: 1 } as Store);
  return { baskets, requests };
}

/** One that has no id yet gets it from the platform. */
const withoutId = ({ id, ...others }: Basket) => (id > 0 ? { id, ...others } : others);

describe("after a restart", () => {
  /** The phone was filling basket 5 when the app ended. The account has a newer one on another phone. */
  async function restart(basket: object, menuItems?: string[]) {
    const shop = openShop(basket, menuItems);
    // Has to follow `openShop`, which clears the storage.
    await keepOpenBasket(filled);
    return shop;
  }

  test("the phone asks for its own basket alone, unless another has been begun meanwhile", async () => {
    const { baskets, requests } = await restart(filled);
    const late = reopenBasket();
    // The lookup is still pending. A product in the basket makes it give way before it sends a
    // request.
    const begun = Object.assign(baskets.getBasket(), { products: [{} as BaseProduct] });
    await late;
    expect(baskets.getBasket()).toBe(begun);

    await baskets.resetCurrentTransaction();
    enterStore();
    await reopenBasket();
    // No menu is held here, so whether the tickets are still sold is not checked.
    expect(baskets.getBasket()).toMatchObject({ id: 5, products: [{}] });
    expect(requests.map(({ path }) => path)).toEqual([`${ApiEndpoints.GET_MO_BASKETS}/5`]);
  });

  test.each([
    ["is as it was left is taken up", {}, ["adult"], [5, 5]],
    ["was ordered is left alone, for good", { status: BasketStatus.PAID }, ["adult"], [0, undefined]],
    ["is for a day that is over, too", { remark: remarkOf(day(-1)) }, ["adult"], [0, undefined]],
    ["holds what is not sold any more, too", {}, ["child"], [0, undefined]],
  ])("a basket that %s", async (_case, change, menuItems, expected) => {
    const { baskets } = await restart({ ...filled, ...change }, menuItems);
    // The last case needs this: without a menu, `isStillSold` skips the check of the products and
    // basket 5 would be taken up.
    await loadMenu(1, today);
    await reopenBasket();
    // The id in use, then the id kept. A refused basket is forgotten as well, hence `undefined`.
    expect([baskets.getBasket().id, (await fetchOpenBasket())?.id]).toEqual(expected);
  });
});

test("a ticket is kept whose save is answered in the restaurants, and a meal is no ticket", async () => {
  const onSave = jest.fn();
  const { baskets } = openShop({}, ["adult"], onSave);
  const add = () =>
    baskets.add("post", () => baskets.getBasket().products.push({ ...ticket } as BaseProduct));
  // During the first save alone, the visitor moves to store 2. The answer still carries store 1,
  // so basket 6 is kept.
  onSave.mockImplementationOnce(() => {
    baskets.resetCurrentTransaction();
    baskets.setStore({ id: 2 } as Store);
  });
  expect(await add()).toBe(true);
  expect((await fetchOpenBasket())?.id).toBe(6);

  // This basket belongs to store 2. Its save succeeds under number 7, while the phone goes on
  // keeping 6.
  baskets.getBasket().id = 7;
  expect(await add()).toBe(true);
  expect([baskets.getBasket().id, (await fetchOpenBasket())?.id]).toEqual([7, 6]);
});

test.each([
  ["is emptied", undefined, 1],
  ["is left as it is while its payment page may be open", 59, 0],
  ["is emptied once that page has expired", 61, 1],
])("another day is picked: the basket %s", async (_case, minutes, saves) => {
  const { baskets, requests } = openShop(filled);
  baskets.setCurrentBasket(filled);
  await keepOpenBasket(filled);
  const basket = { id: 5, total: 31, hasPasses: false };
  // Minutes become milliseconds. The ages of 59 and 61 lie on either side of the limit for a
  // payment page.
  if (minutes) await keepCheckouts([{ id: "psp", basket, openedAt: Date.now() - minutes * 60_000 }]);
  expect(await giveBasketUp()).toBe(true);
  expect(baskets.getBasket()).toMatchObject({ id: 0, storeId: 1, products: [] });
  expect(await fetchOpenBasket()).toBeUndefined();
  // Emptying takes one save on the platform. A basket that may still be paid is replaced on the
  // phone alone, without a save.
  expect(requests.filter(({ method }) => method === "POST")).toHaveLength(saves);
});

test("an old payment does not forget the basket that the phone fills since", async () => {
  await keepOpenBasket(filled);
  // Basket 5 is the one kept, so forgetting 4 must change nothing.
  await forgetOpenBasket(4);
  expect((await fetchOpenBasket())?.id).toBe(5);
});
