/*
 * Checks which card a page opens on, for lists with hidden items and repeated ids, and when there
 * are no cards at all.
 */
import { isShown } from "../lists";
import { type Benefit, type BenefitCategory, cardsOf, placeById, placeOfRecord } from "./cards";

/**
 * Without the hidden items, the cards are id 2 at place 0 and the two records of id 3 at places 1
 * and 2. These two are separate objects, so a search by record can tell them apart.
 */
const data = [
  { id: 1, display: false },
  { id: 2 },
  { id: 3 },
  { id: 3 },
  { id: 3, display: false },
] as Benefit[];

// The index counts in the full list, the expected start among the cards: index 3 is the second
// visible record of id 3, found at 2 by record but at 1 by id.
test.each<[string, BenefitCategory, number | undefined, typeof placeById, number | undefined]>([
  ["behind a hidden item", "rewards", 1, placeOfRecord, 0],
  ["the filler opens what it copies", "rewards", 4, placeOfRecord, 1],
  ["by id: a voucher's first game", "vouchers", 3, placeById, 1],
  ["by record: the chosen game", "vouchers", 3, placeOfRecord, 2],
  ["a hidden booster: the first card", "boosters", undefined, placeById, 0],
  ["a hidden reward: no card", "rewards", 0, placeById, undefined],
  ["a coupon that is not in the list: no card", "coupons", -1, placeOfRecord, undefined],
])("the start card, %s", (_, category, index, placeOf, start) => {
  expect(cardsOf({ category, data, index }, isShown, placeOf)?.index).toBe(start);
});

test("an empty list has no cards", () => {
  expect(cardsOf({ category: "boosters", data: [], index: 0 }, isShown, placeById)).toBeUndefined();
});
