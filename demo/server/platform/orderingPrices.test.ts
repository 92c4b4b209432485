/** @jest-environment node */
import { restaurantMenu } from "../../data/restaurantMenu";
import { indexed } from "./menuCatalogue";
import { readLines } from "./orderingBaskets";
import { totalPrice } from "./orderingPrices";

/**
 * Reads the real demo menu, so a changed price there changes the totals expected below.
 */
const menu = indexed(restaurantMenu);

/**
 * Builds a line as the app sends it. The price of 1 must have no effect, since readLines does not
 * take it over.
 */
const line = (posId: string, quantity = 1, ...productLink: object[]) => ({
  posId,
  quantity,
  price: 1,
  productLink,
});

// The 3 on "extras" is ignored, as it is a choice: two burgers bring four bacon and two cheddar,
// 1980 + 600 + 240 = 2820. In the last row 250 - 300 stops at 0.
test.each([
  ["a product by its quantity", [line("coffee", 3)], 3 * 280],
  [
    "what is chosen with every piece",
    [line("veggie-burger", 2, line("extras", 3, line("bacon", 2), line("cheddar")))],
    2 * (990 + 2 * 150 + 120),
  ],
  [
    "the price inside a menu, and the choices of a choice",
    [
      line(
        "savanna-burger-feast",
        1,
        line("menu-side", 1, line("fries", 1, line("sauce", 1, line("ketchup")))),
        line("menu-drink", 1, line("apple-juice")),
      ),
    ],
    1790 + 0 + 60 + 50,
  ],
  [
    "a coupon with the product it makes free",
    [
      line(
        "2000000123",
        1,
        line("explorer-box"),
        line("waffle", 1, line("topping", 1, line("whipped-cream"))),
      ),
    ],
    990 + 0 + 90,
  ],
  ["a discount", [line("water", 2), line("2000000900")], 2 * 250 - 300],
  ["no less than nothing", [line("water"), line("2000000900")], 0],
])("a basket costs %s", (_what, lines, total) => {
  expect(totalPrice(menu, readLines(menu, lines))).toBe(total);
});
