/*
 * Checks how a line is put into a basket, which basket is picked as the current or the last one,
 * and what lines cost. The first part is a table of cases: each row gives the lines held, the line
 * added, the options and the content expected, since putLine changes the basket in place and
 * returns nothing. The price checks run one nested menu through a small fake menu, so the ways of
 * counting can be compared on the same lines.
 */
import { findCurrentBasket, findLastBasket, putLine } from "./basketLines";
import { amountOfLine, countItems, priceInMenu, priceOfLines } from "./basketPrices";
import { BasketStatus, OrderTypes, ProductTypes } from "./enums";
import type { MenuReader } from "./managers/MenuReader";
import type { BaseProduct, Basket } from "./records/ordering";

/**
 * With id 0 a line can't be found by id, only as the same object or by equal choices. The flat
 * price of 500 differs from every menu price below, which shows whose price was taken.
 */
const line = (posId: string, quantity = 1, from: Partial<BaseProduct> = {}) =>
  ({
    id: 0,
    posId,
    quantity,
    price: 500,
    type: ProductTypes.DEFAULT,
    productLink: [],
    ...from,
  }) as BaseProduct;
const basketOf = (...products: BaseProduct[]) => ({ products, totalAmount: 0 }) as unknown as Basket;
const contentOf = ({ products }: Basket) => products.map(({ posId, quantity }) => `${quantity} ${posId}`);

describe("a line put into the basket", () => {
  const menuWith = (drink: string, quantity = 1) => ({
    productLink: [line("drinks", 1, { productLink: [line(drink, quantity)] })],
  });
  // Both burgers hold the same two ids, so only the paths, such as /without/onions against
  // /without/cheese, tell them apart.
  const swapping = (without: string, extra: string) => ({
    productLink: [
      line("without", 1, { productLink: [line(without)] }),
      line("extras", 1, { productLink: [line(extra)] }),
    ],
  });
  // The same object sits in the basket and is passed in. Were equality tried before identity, the
  // three beers would be taken out instead and 2 would remain, not 5.
  const beer = line("beer");
  // Two rows share this object. That works because the added line joins the three beers there,
  // which raises their quantity and leaves this one untouched.
  const edited = line("beer", 1, { id: 7 });

  test.each<[string, BaseProduct[], BaseProduct, Partial<Parameters<typeof putLine>[3]>, string[]]>([
    ["joins an equal one", [line("beer", 3), line("cola")], line("beer"), {}, ["5 beer", "1 cola"]],
    [
      "stays apart where lines do not join",
      [line("beer")],
      line("beer"),
      { joins: false },
      ["1 beer", "2 beer"],
    ],
    [
      "joins one with the same choices",
      [line("menu", 1, menuWith("cola"))],
      line("menu", 1, menuWith("cola")),
      {},
      ["3 menu"],
    ],
    [
      "stays apart from one with other choices",
      [line("menu", 1, menuWith("cola")), line("menu", 1, menuWith("beer", 2))],
      line("menu", 1, menuWith("beer")),
      {},
      ["1 menu", "1 menu", "2 menu"],
    ],
    [
      "stays apart from one with the same items in other groups",
      [line("burger", 1, swapping("onions", "cheese"))],
      line("burger", 1, swapping("cheese", "onions")),
      {},
      ["1 burger", "2 burger"],
    ],
    [
      "never joins a coupon",
      [line("free beer", 1, { type: ProductTypes.COUPON })],
      line("free beer", 1, { type: ProductTypes.COUPON }),
      {},
      ["1 free beer", "2 free beer"],
    ],
    [
      "replaces an equal one, at the end",
      [line("beer", 3), line("cola")],
      line("beer"),
      { replaces: true },
      ["1 cola", "2 beer"],
    ],
    [
      "replaces the one named, in its place",
      [line("beer", 3), line("cola", 1, { id: 7 }), line("tea")],
      line("juice"),
      { replaces: true, lineId: 7 },
      ["3 beer", "2 juice", "1 tea"],
    ],
    // The customer has changed a cola into a beer, and the basket holds three beers already.
    ["replaces itself, and no equal one", [line("beer", 3), beer], beer, { replaces: true }, ["5 beer"]],
    [
      "replaces itself by its id, and no equal one",
      [line("beer", 3), edited],
      edited,
      { replaces: true, lineId: 7 },
      ["5 beer"],
    ],
    [
      "replaces nothing once the one named is gone",
      [line("beer", 3)],
      edited,
      { replaces: true, lineId: 7 },
      ["5 beer"],
    ],
  ])("%s", (_name, products, added, how, content) => {
    // A fresh array is made here, so the splices in putLine don't reach the rows of the table. The
    // quantity put is 2 in each row, whatever the added line says: 3 beers become 5 by joining,
    // while a line of its own shows 2.
    const basket = basketOf(...products);
    putLine(basket, added, 2, { joins: true, ...how });
    expect(contentOf(basket)).toEqual(content);
  });
});

test("the basket to go on with, and the one to tell of", () => {
  const { INBASKET, PREPARING, PREPARED, PICKEDUP, TOPAY, PREAPRINGNOTPAID } = BasketStatus;
  // The order is deliberately not by date, and some dates have seven decimals, which must still be
  // read: a date that fails counts as the oldest.
  const baskets = [
    [PICKEDUP, "2026-03-09T10:00:00", OrderTypes.ONSITE],
    [PREPARING, "2026-03-08T10:00:00.1234567", OrderTypes.TAKEAWAY],
    [INBASKET, "2026-03-01T10:00:00.1234567", OrderTypes.TAKEAWAY],
    [PREPARED, "2026-03-02T10:00:00", OrderTypes.DELIVERY_IN_APP],
    [PREAPRINGNOTPAID, "2026-03-08T09:00:00", OrderTypes.ONSITE],
    [TOPAY, "2026-02-28T10:00:00", OrderTypes.ONSITE],
    [INBASKET, null, OrderTypes.ONSITE],
  ].map(([status, creationDate, orderType]) => ({ status, creationDate, orderType }) as Basket);
  // From the newest down, the picked up, the takeaway and the unpaid one in preparation are passed
  // over; the prepared one counts because it is delivered in the app. The last basket is already
  // the second newest, as any order in preparation will do there.
  expect(findCurrentBasket(baskets)).toBe(baskets[3]);
  expect(findLastBasket(baskets)).toBe(baskets[1]);
  // Both remaining baskets qualify, and the one without a date loses as the oldest.
  expect(findCurrentBasket(baskets.slice(5))).toBe(baskets[5]);
  expect(findCurrentBasket(baskets.slice(0, 2))).toBeUndefined();
});

test("what a menu with choices costs, with the store's menu and without", () => {
  const items: Record<string, number> = { menu: 1000, fries: 300, cola: 250 };
  const overrides: Record<string, number> = {
    "fries in sides": 50,
    "menu in REWARD_gift": 0,
    "cola in COUPON_deal": 200,
  };
  // An id outside the table of items that is no reward or coupon is looked up as a group, and any
  // but "sides" throws. The override of 0 must survive as a price, hence ?? and not ||.
  const known = {
    isRewardItem: (id) => id === "gift",
    isCouponItem: (id) => id === "deal",
    isAModifier: (id) => id === "sides",
    isAItem: (id) => id in items,
    getItem: (id) => ({ id }) as never,
    getModifierGroupById: (id) => {
      if (id !== "sides") throw new Error("No ModifierGroup");
      return { id } as never;
    },
    getPriceOverride: ({ id }: { id: string }, group) => overrides[`${id} in ${group?.id}`] ?? items[id],
  } as Partial<MenuReader> as MenuReader;

  const chosen = [line("sides", 2, { productLink: [line("fries", 2), line("cola")] })];
  const menu = line("menu", 3, { productLink: chosen });
  // The quantities 3 of the menu and 2 of the group don't count here: an item with choices is
  // priced once, and cola has no override in "sides".
  expect(priceInMenu(known, [menu])).toBe(1000 + 2 * 50 + 250);
  expect(priceInMenu(known, [line("cola", 3)])).toBe(750);
  expect(priceInMenu(known, [line("cola", 3)], undefined, true)).toBe(250);
  // The menu is free inside the reward, but its sides still cost 2 * 50 + 250.
  expect(priceInMenu(known, [line("gift", 1, { productLink: [menu] })])).toBe(350);
  expect(priceInMenu(known, [line("deal", 1, { productLink: [line("cola", 2)] })])).toBe(400);
  // The menu no longer has this group: the first line's own price counts for its list alone.
  expect(priceInMenu(known, [line("menu", 1, { productLink: [line("gone", 1, { price: 70 })] })])).toBe(1070);
  // The depth decides what is a group. At 0 "sides" costs nothing and its content 2 * 500 + 500;
  // starting at 1, the menu adds 3 * 500 to that same 1500, without multiplying it.
  expect(priceOfLines(chosen, 0)).toBe(1500);
  expect(priceOfLines([menu], 1)).toBe(3000);
  // Here the menu's quantity does multiply its choices, giving 6000, while that of the group is
  // still ignored.
  expect(amountOfLine(known, menu)).toBe(3 * (500 + 2 * 500 + 500));
  expect(amountOfLine(known, line("deal", 1, { price: -300 }))).toBe(-300);
  // Choices are counted only below an item with more than one entry. This menu has the single
  // group "sides", so it gives 3, and the colas 4.
  expect(countItems(known, [menu, line("cola", 4)])).toBe(7);
});
