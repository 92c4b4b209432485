/*
 * Tests how `ProductManager` loads, keeps and replaces the menu of a store, and what its lookups
 * answer. `start` sets up a platform whose answers come from a reply function, then registers a
 * fresh product manager and basket manager, because a load resolves the latter. Several load tests
 * compare the requests that went out, which shows when the held menu was used instead. The lookup
 * table puts the same hand-made menu in place with `setMenuResponse`, so it does without a load.
 * Guest flag, local storage and the error callback are shared by the tests and are reset before
 * each.
 */
import { Application, Managers } from "framework";
import { MenuAdditionalInfoValueTypeEnum, MenuTypeEnum, OrderSources, OrderTypes } from "../enums";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { GuestHelper } from "../helpers/GuestHelper";
import { ManagersConstants } from "../ManagersConstants";
import { type MenuResponse, ModifierActionType } from "../records/menu";
import { type Answer, startPlatform } from "../testPlatform";
import { BasketManager } from "./BasketManager";
import { ProductManager } from "./ProductManager";

const { CATEGORY, ITEM, MODIFIER_GROUP, CROSS_SELL, REWARD } = MenuTypeEnum;
const refer = (type: MenuTypeEnum, ...ids: string[]) => ids.map((id) => ({ id, type }));
const item = (id: string, price: number, entities: object[] = []) => ({ id, priceInfo: { price }, entities });

/**
 * The id `gone` is referred to in several places and defined nowhere, which exercises missing
 * entries. `12` is made of digits, so it can also be asked for as a number, and 290 and 210 share
 * a whole euro, which tests that ties keep their order.
 */
const menu = {
  menus: [{ id: "lunch", categoryIds: ["drinks", "gone", "12"] }],
  categories: [
    {
      id: "drinks",
      entities: [...refer(ITEM, "gone", "beer", "cola", "tea", "juice"), ...refer(CATEGORY, "12")],
    },
    { id: "12", entities: refer(ITEM, "gone") },
    { id: "all", entities: refer(CATEGORY, "drinks", "12") },
    { id: "empty", entities: [] },
  ],
  items: [
    item("beer", 290, [...refer(MODIFIER_GROUP, "made of", "glass"), ...refer(CROSS_SELL, "snacks")]),
    item("cola", 210),
    {
      ...item("tea", 100),
      priceInfo: { price: 100, overrides: [{ modifierGroupId: "REWARD_5", price: 0 }] },
    },
    item("juice", 350),
  ],
  modifierGroups: [
    { id: "made of", action: ModifierActionType.DEFAULT, entities: refer(ITEM, "tea") },
    { id: "glass", action: ModifierActionType.ADD, entities: refer(ITEM, "cola", "gone", "tea") },
  ],
  crossSellGroups: [{ id: "snacks", entities: refer(ITEM, "juice") }],
  additionalInfo: [
    { id: "nuts", title: "Nuts", picture: { image: "nuts.png" } },
    { id: "milk", title: "Milk" },
  ],
  coupon: {
    id: "coupons",
    coupons: [
      {
        id: "2000000123",
        requiredEntities: [...refer(ITEM, "tea"), ...refer(MODIFIER_GROUP, "glass")],
        freeEntities: refer(ITEM, "cola"),
      },
    ],
  },
  reward: { id: "rewards", rewards: [{ id: "5", requiredEntities: refer(ITEM, "beer") }] },
} as unknown as MenuResponse;

const showError = jest.fn();
const answer = (): Answer => ({ status: 200, body: { data: menu } });

function start(reply: () => Answer | undefined = answer) {
  const { application, requests } = startPlatform(reply);
  // The constructor resolves the storage and language managers from `Application.current`, so the
  // platform has to be started before this.
  const manager = new ProductManager();
  application.register(ManagersConstants.PRODUCT_MANAGER, manager);
  const basketManager = new BasketManager();
  application.register(ManagersConstants.BASKET_MANAGER, basketManager);
  const load = (storeId: number) => manager.getProductsV2(storeId, OrderSources.APP, OrderTypes.TAKEAWAY);
  return { manager, basketManager, requests, load };
}

beforeEach(() => {
  localStorage.clear();
  GuestHelper.setGuest(false);
  // The mock lives for the whole file; without clearing it the calls of earlier tests would count
  // in later ones.
  showError.mockClear();
  ErrorManagementHelper.getTrevixError = showError;
  jest.spyOn(console, "warn").mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

test("the menu of a store is asked for once, and again when it may have changed", async () => {
  const { manager, basketManager, requests, load } = start();
  expect([await load(-1), await load(0)]).toEqual([undefined, undefined]);
  expect(await load(7)).toEqual(menu);
  expect(await load(7)).toBe(manager.getMenuResponse());
  expect(requests).toHaveLength(1);

  manager._shouldGetFreshMenu = true;
  basketManager.setDeliveryProviderId(8);
  // Months count from 0, so 11 is December and the date goes out as 12/25/2026. The brand 3 is not
  // in the expected request, as only a kiosk passes it on.
  await manager.getProductsV2(7, OrderSources.APP, OrderTypes.TAKEAWAY, false, 3, new Date(2026, 11, 25));
  // Asks without the date and still adds no request: a held menu is matched on store and language,
  // not on date or delivery provider, and the load before has cleared the flag.
  await load(7);
  expect(requests.map(({ path }) => path.split("?")[1])).toEqual([
    "orderSourceId=1&orderTypeId=2&storeId=7&languageCode=fr-BE",
    "orderSourceId=1&orderTypeId=2&storeId=7&languageCode=fr-BE&deliveryProviderId=8&orderDate=12/25/2026",
  ]);
});

test("a menu in another language than the app's is asked for again", async () => {
  const { load, requests } = start();
  await load(7);
  Application.current.resolve(Managers.LANGUAGE_MANAGER).setLanguage("nl-BE");
  await load(7);
  // The second load noted its language with the menu, so this one is served from memory: three
  // loads, two requests.
  await load(7);
  expect(requests.map(({ path }) => path.split("languageCode=")[1])).toEqual(["fr-BE", "nl-BE"]);
});

test("guests get no menu, and members a fresh one after that", async () => {
  const { load, requests } = start();
  await load(7);
  GuestHelper.setGuest(true);
  expect(await load(7)).toBeUndefined();
  GuestHelper.setGuest(false);
  // Coming back from guest counts as a change, so a held menu of the same store is not reused. The
  // guest's own call sent nothing, hence two requests for three loads.
  expect(await load(7)).toEqual(menu);
  expect(requests).toHaveLength(2);
});

test("a load that is refused is shown and thrown, one that brings nothing is not", async () => {
  let reply: Answer = { status: 500 };
  const { manager, load } = start(() => reply);
  // Placing a menu by hand notes neither store nor language, so the load below still goes to the
  // platform.
  manager.setMenuResponse(menu);
  const refused = expect.objectContaining({ response: { status: 500, data: "" } });
  await expect(load(7)).rejects.toEqual(refused);
  expect(showError.mock.calls).toEqual([[refused]]);
  manager._shouldGetFreshMenu = true;
  // The loop assigns the outer `reply`, which the platform reads at each request. The flag set
  // above lasts for both rounds, since only a load that brings a menu clears it.
  for (reply of [{ status: 200, body: {} }, { status: 404 }]) expect(await load(7)).toBeUndefined();
  expect(showError).toHaveBeenCalledTimes(1);
  expect(manager.getMenuResponse()).toBe(menu);
});

test("a menu that arrives after a sign-out is nobody's", async () => {
  const { manager, load } = start(() => {
    // Runs while the request is under way, after `load` has noted the session and before it checks
    // it.
    Application.current.resolve(Managers.AUTH_MANAGER).clearToken();
    return answer();
  });
  expect(await load(7)).toBeUndefined();
  expect(manager.getMenuResponse()).toBeUndefined();
});

test("a kiosk asks only when told to, and takes the store along", async () => {
  const { manager, basketManager, requests } = start(() => ({ status: 200, body: { data: { id: 7 } } }));
  const load = () => manager.getProductsV2(7, OrderSources.KIOSK, OrderTypes.ONSITE, true, 3);
  // Without the flag a kiosk gets what is held, here nothing, and no request goes out.
  expect(await load()).toBeUndefined();
  manager._shouldGetFreshMenu = true;
  expect(await load()).toEqual({ id: 7 });
  expect(requests.map(({ path }) => path)).toEqual([
    "ordering/api/store-by-id/7/fr-BE",
    "ordering/api/product-menu?orderSourceId=2&orderTypeId=1&storeId=7&brandId=3&languageCode=fr-BE",
  ]);
  expect(basketManager.getStore()).toEqual({ id: 7 });
});

test("who has accepted the alcohol notice is of age after a restart", async () => {
  start().manager.setAcceptedPopup(true);
  // `setAcceptedPopup` stores without returning a promise, so the test pauses to let the write
  // end. The second pause does the same for the read that the constructor starts.
  await new Promise((resolve) => setTimeout(resolve, 5));
  const { manager } = start();
  await new Promise((resolve) => setTimeout(resolve, 5));
  // Only the notice was accepted, yet both answers are true: the stored notice sets them together
  // at the start.
  expect([manager.isAbove18(), manager.hasAccepetedPopup()]).toEqual([true, true]);
});

const ids = (entries: { id?: string }[]) => entries.map(({ id }) => id).join(" ");
const beer = menu.items[0];

// Each row holds a name, a question and the expected answer; an `Error` in last place means that
// the question must throw with that message.
test.each<[string, (manager: ProductManager) => unknown, unknown]>([
  ["the categories of a menu", (m) => ids(m.getCategoriesByMenuId(m.getFirstMenu().id)), "drinks 12"],
  ["a category, by a number", (m) => m.getCategoryById(12).id, "12"],
  ["a category that is missing", (m) => m.getCategoryById("gone"), new Error("No Category with the id gone")],
  ["categories first", (m) => ids(m.getItemsByCategoryId("drinks")), "12 beer cola tea juice"],
  ["items first", (m) => ids(m.getAllCategoriesByCategoryId("drinks")), "beer cola tea juice 12"],
  ["by whole euros", (m) => ids(m.getItemsByCategoryIdSortedByPrice("drinks")), "12 tea beer cola juice"],
  ["the size that opens first", (m) => m.getFirstItemByCategoryId("drinks").id, "cola"],
  ["the item of a card", (m) => m.getItemOfACategoryByIndex("drinks", 0).id, "beer"],
  ["the item of an item's card", (m) => m.getItemOfACategoryByIndex("cola", 0).id, "cola"],
  ["the category of a card", (m) => m.getItemOfACategoryByIndex("all", 1).id, "12"],
  [
    "a card without items",
    (m) => m.getItemOfACategoryByIndex("12", 0),
    new Error(" No valid item in this category"),
  ],
  [
    "an empty category",
    (m) => m.getFirstItemByCategoryId("empty"),
    new Error("No FirstItem for the category id empty"),
  ],
  ["the category of an item", (m) => m.getParentCategoryByMenuItemId("tea").id, "drinks"],
  ["choices of an item", (m) => ids(m.getModifiersGroupsOfItem(beer)), "glass"],
  ["ingredients are no choice", (m) => [m.howManyModifiers(beer), m.isAModifier("made of")], [2, false]],
  ["ingredients", (m) => m.findIngredientsInModifierList(["glass", "made of"])?.id, "made of"],
  ["the items of a group", (m) => ids(m.getItemsByModifierGroupsId("glass")), "cola tea"],
  ["cross-sell items", (m) => ids(m.getItemsByCrossSellGroupId("snacks")), "juice"],
  ["what a coupon asks for", (m) => ids(m.getRequireItemsFromCoupon(2000000123)), "glass"],
  ["what a coupon gives", (m) => m.getFirstFreeItemFromCoupon("2000000123")?.id, "cola"],
  ["what a reward asks for", (m) => ids(m.getRequireItemFromReward(5)), "beer"],
  ["a reward that is missing", (m) => m.getMenuRewardItem(6), new Error("No MenuRewardItem")],
  ["a price inside a reward", (m) => m.getPriceOverride(m.getItem("tea"), { id: "REWARD_5" }), 0],
  ["a price outside", (m) => m.getPriceOverrideById(m.getItem("tea"), ""), 100],
  ["no heading", (m) => m.getEntityGroup(), { title: "" }],
  [
    "an entity hidden in another one",
    (m) =>
      [CATEGORY, REWARD].map((type) =>
        m.isVisible({ visibilityOverride: refer(REWARD, "5") }, { id: "5", type }),
      ),
    [true, false],
  ],
  [
    "allergens with their values",
    (m) => {
      const { ALLERGEN, TRACES } = MenuAdditionalInfoValueTypeEnum;
      // `milk` is in the menu but told as a trace, so asking for allergens must leave it out.
      const additionalInfoValue = [
        { id: "milk", value: "", additionalInfoType: TRACES },
        { id: "nuts", value: "2 g", additionalInfoType: ALLERGEN },
      ];
      // The items of the fixture have no `additionalInfoValue`, which this lookup needs, so it is
      // added to a copy.
      return m.getAdditionalInfosWitVhalue({ ...beer, additionalInfoValue }, ALLERGEN);
    },
    [{ id: "nuts", title: "nuts", image: "nuts.png", value: "2 g" }],
  ],
])("menu: %s", (_name, read, expected) => {
  const { manager } = start();
  manager.setMenuResponse(menu);
  if (expected instanceof Error) expect(() => read(manager)).toThrow(expected);
  else expect(read(manager)).toEqual(expected);
});

test("without a menu there is nothing to find", () => {
  const { manager } = start();
  // Questions that can be answered with false, `undefined` or an empty list do not throw, while
  // `getFirstMenu` has to have a menu.
  expect([manager.isAItem("beer"), manager.getCouponItems(), manager.getReward()]).toEqual([
    false,
    [],
    undefined,
  ]);
  expect(() => manager.getFirstMenu()).toThrow("No Menu");
});
