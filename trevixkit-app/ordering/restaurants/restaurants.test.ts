/*
 * Checks a store's state against its hours, the order of the list with a coupon or a position, and
 * the short list. Times are passed in as now, so no result depends on the clock.
 */
import { ClosingTypes, OrderTypes, type Store } from "platform-client";
import { bestClosingType, isServing } from "./closingState";
import { firstOpenStores, markAndSort } from "./storeLists";

const { OPEN, CLOSED, ALMOSTCLOSED, TEMPORARYCLOSED } = ClosingTypes;
const { ONSITE, TAKEAWAY, DRIVE } = OrderTypes;

const monday = (time: string) => new Date(`2026-03-02T${time}`);
const storeOpeningHours = [{ day: 1, opening: "1100", closing: "2200" }];
const driveOpeningHours = [{ day: 1, opening: "0700", closing: "1000" }];

// Without states the best is CLOSED, and isServing returns before it reads them. The drive's hours
// count only if the counter is CLOSED: with ONSITE closed and TAKEAWAY absent the counter is
// undefined, so the store's hours from 11:00 apply and 08:00 is too early.
test.each<[string, object | null, string, ClosingTypes, boolean]>([
  ["nothing is said", null, "12:00", CLOSED, false],
  ["one type is open", { [ONSITE]: TEMPORARYCLOSED, [TAKEAWAY]: OPEN }, "12:00", OPEN, true],
  ["the last half hour runs", { [ONSITE]: OPEN }, "21:45", OPEN, true],
  ["the hours are over", { [ONSITE]: OPEN }, "22:00", OPEN, false],
  ["it closes soon", { [ONSITE]: TEMPORARYCLOSED, [TAKEAWAY]: ALMOSTCLOSED }, "12:00", ALMOSTCLOSED, false],
  ["it pauses", { [ONSITE]: CLOSED, [TAKEAWAY]: TEMPORARYCLOSED }, "12:00", TEMPORARYCLOSED, false],
  ["the drive alone is open", { [DRIVE]: OPEN, [TAKEAWAY]: CLOSED }, "08:00", OPEN, true],
  ["there is a drive and no take-out", { [DRIVE]: OPEN, [ONSITE]: CLOSED }, "08:00", OPEN, false],
  ["the room pauses", { [DRIVE]: OPEN, [ONSITE]: TEMPORARYCLOSED, [TAKEAWAY]: CLOSED }, "08:00", OPEN, false],
])("the state of a store's row when %s", (_name, closingByOrderType, time, shown, serves) => {
  const store = { closingByOrderType, storeOpeningHours, driveOpeningHours } as Store;
  expect([bestClosingType(store), isServing(store, monday(time))]).toEqual([shown, serves]);
});

const titles = (stores: Store[]) =>
  stores.map(({ title, disable }) => (disable ? `(${title})` : title)).join(" ");

/** From south to north. */
const fourStores = () =>
  ["D", "B", "C", "A"].map(
    (title, id) => ({ id, title, lattitude: 50 + id, longitude: 4, storeOpeningHours }) as Store,
  );

test.each([
  [undefined, undefined, "A B C D"],
  [[], { latitude: 50, longitude: 4 }, "D B C A"],
  [[0, 2], undefined, "C D (A) (B)"],
  [[2, 3], { latitude: 50, longitude: 4 }, "C A (D) (B)"],
])("with a coupon for %j, seen from %j, the stores stand as %s", (couponStores, position, expected) => {
  const shared = fourStores();
  // Disables all four first, as none has the id 99, so the next call must also clear marks that an
  // earlier coupon left on the shared records.
  markAndSort(shared, [99]);
  expect(titles(markAndSort(shared, couponStores, position))).toBe(expected);
  expect(shared.map(({ id }) => id)).toEqual([0, 1, 2, 3]);
});

// Shut has no hours and drops out; the other four are open at noon, and A is cut as the fourth.
test("the short list holds the first three that are open", () => {
  const stores = [{ title: "Shut" } as Store, ...fourStores()];
  expect(titles(firstOpenStores(stores, monday("12:00")))).toBe("D B C");
});
