/*
 * Checks labels, prices and opacities of the rows made from one sample order.
 */
import type { BaseProduct } from "platform-client";
import { orderRows } from "./orderRows";

const line = (title: string | null, quantity: number | null, price: number, ...productLink: BaseProduct[]) =>
  ({ title, quantity, price, productLink }) as BaseProduct;
const group = (...options: BaseProduct[]) => line("Group", 1, 0, ...options);

test("an order fades away: options under their product, a faint second product, no third", () => {
  const fries = line("Fries", 1, 150, group(line("Mayo", 3, 0)));
  const products = [
    line("Menu", 2, 500, group(fries, line("Cola", 2, 100))),
    line(null, null, 90),
    line("Pie", 1, 1),
  ];
  // Menu: 500 + 350 gives €8.50. Its options start from 1 - 0.4 = 0.6; the group takes 0.1, Fries
  // another 0.1, leaving 0.4. Pie, third, would be at -0.6 and is dropped.
  const rows = orderRows(products, (lines) => (lines.length ? 350 : 0));
  expect(
    rows.map(({ label, price, opacity }) => [label.replace(/\s/g, " "), price, Number(opacity.toFixed(1))]),
  ).toEqual([
    ["2x Menu ", "€8.50", 1],
    ["  Fries ", "€ 1.50", 0.4],
    ["      3x Mayo ", "", 0.2],
    ["  2x Cola ", "€ 2.00", 0.3],
    ["1x  ", "€0.90", 0.2],
  ]);
});
