/*
 * Checks the order of the header's stores and the split of orders into current and past. The clock
 * is passed in, so opening hours give the same result on any day; four small stores cover closed,
 * near, far and favourite.
 */
import { type Basket, BasketStatus, type Store } from "platform-client";
import { headerStores } from "./headerStores";
import { sortOrders } from "./homeOrders";

const { INBASKET, PREPARED, PREPARING, TOPAY, CANCELED } = BasketStatus;

/**
 * Months count from 0, so this is 2 June 2025, a Monday, which matches day 1 in the opening hours.
 */
const mondayNoon = new Date(2025, 5, 2, 12);
const until = (closing: string) => [{ day: 1, opening: "0900", closing }];
/**
 * At noon "Shut" has been closed for an hour and "Near" has 15 minutes left. Its coordinates are
 * strings, so both forms are covered.
 */
const stores = [
  { id: 1, title: "Shut", lattitude: 50, longitude: 4, storeOpeningHours: until("1100") },
  { id: 2, title: "Near", lattitude: "50.1", longitude: "4", storeOpeningHours: until("1215") },
  { id: 3, title: "Far", lattitude: 51, longitude: 4, storeOpeningHours: until("1800") },
  { id: 4, title: "Dear", lattitude: 52, longitude: 4, isFavorite: true },
] as Store[];
const basket = (status: BasketStatus, products: object[]) => ({ storeId: 1, status, products }) as Basket;

test.each([
  ["by name without a position", undefined, undefined, "Dear Far Near Shut"],
  ["by distance with one", undefined, { latitude: 50, longitude: 4 }, "Dear Near Far Shut"],
  ["after that of the open basket", basket(INBASKET, [{}]), undefined, "Shut Dear Far Near"],
  ["whatever an empty basket says", basket(INBASKET, []), undefined, "Dear Far Near Shut"],
])("favourites, then open stores, %s", (_case, current, position, titles) => {
  // Frozen, so that sorting the caller's array in place would throw here.
  const ordered = headerStores(Object.freeze([...stores]) as Store[], current, position, mondayNoon);
  expect(ordered.map(({ title }) => title).join(" ")).toBe(titles);
});

test("the newest order that is not over is the current one; the past ones stand newest first", () => {
  // The days run from 1 to 4, so the cancelled order is the newest. It must neither become the
  // current one nor stand among the past ones.
  const orders = [PREPARED, PREPARING, TOPAY, CANCELED].map(
    (status, day) => ({ status, creationDate: `2025-06-0${day + 1}T10:00:00.1234567` }) as Basket,
  );
  const sorted = sortOrders(orders);
  expect(sorted.basket?.status).toBe(TOPAY);
  expect(sorted.baskets.map(({ status }) => status)).toEqual([PREPARING, PREPARED]);
});
