/*
 * Checks the indent and the amounts of optionRows on one nested menu.
 */
import type { BaseProduct } from "platform-client";
import { optionRows } from "./optionRows";

const line = (title: string, quantity: number, price: number | undefined, ...productLink: BaseProduct[]) =>
  ({ posId: title, title, quantity, price, productLink }) as BaseProduct;

// Ketchup lies at depth 3, hence six spaces, and 3 times 50 cents gives 1.50. An undefined price
// multiplies to NaN, which counts as no amount; toEqual ignores a key that is undefined.
test("groups to choose from only indent, and an amount shows where there is one", () => {
  const menu = line(
    "menu",
    2,
    1390,
    line("side?", 1, 0, line("Fries", 1, 0, line("sauce?", 3, 0, line("Ketchup", 3, 50)))),
    line("Made of", 1, undefined, line("@bun", 1, 120)),
  );
  expect(optionRows(menu, (posId) => posId.endsWith("?"))).toEqual([
    { label: "  Fries" },
    { label: "      3x Ketchup", amount: "€ 1.50" },
    { label: "Made of" },
    { label: "  @bun", amount: "€ 1.20" },
  ]);
});
