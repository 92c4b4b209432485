/*
 * Checks where coupons and rewards land among a menu's categories, reading the resulting ids as
 * one string. The members of each case are spread over a small menu of two categories and may
 * replace its `menus`.
 */
import { type MenuResponse, ProductManager } from "platform-client";
import { startPlatform } from "../../../platform-client/testPlatform";
import { categoryList } from "./categoryList";

const coupon = (orderIndex: number, coupons = [{}]) => ({ id: "coupons", orderIndex, coupons });
const reward = (orderIndex: number, rewards = [{}]) => ({ id: "rewards", orderIndex, rewards });

// With both at place 1, A B first becomes A coupons B; the rewards then go in at 1 and push the
// coupons on.
test.each([
  [
    "with equal places the rewards come first",
    { coupon: coupon(1), reward: reward(1) },
    "A rewards coupons B",
  ],
  ["a place past the end is the last", { coupon: coupon(9) }, "A B coupons"],
  ["an empty group has no tab", { coupon: coupon(0, []), reward: reward(0, []) }, "A B"],
  ["an answer without a menu has none at all", { menus: [], coupon: coupon(0) }, ""],
])("%s", (_name, members, expected) => {
  startPlatform(() => undefined);
  const products = new ProductManager();
  // "gone" has no category and `categories` is out of order, so "A B" also shows that
  // `categoryIds` sets the order.
  const menu = {
    menus: [{ id: "m", categoryIds: ["A", "gone", "B"] }],
    categories: [{ id: "B" }, { id: "A" }],
  };
  products.setMenuResponse({ ...menu, ...members } as unknown as MenuResponse);
  expect(
    categoryList(products)
      .map(({ id }) => id)
      .join(" "),
  ).toBe(expected);
});
