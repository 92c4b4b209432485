/*
 * Renders both cards and compares the texts they show, in order. The translation is replaced, so
 * that generic.order.number appears as <number> and no language matters. Empty texts are dropped,
 * so a row without a price adds only its label.
 */
import { render, screen } from "@testing-library/react";
import { Application, Managers } from "framework";
import { type Basket, BasketStatus, ProductTypes } from "platform-client";
import { BasketItem } from "./BasketItem";
import { BasketItemV2 } from "./BasketItemV2";

const { PAID, PREPARING, PREPARED, TOPAY, PREAPRINGNOTPAID, CANCELED } = BasketStatus;

/** The texts of a card without a store, the fixed ones by the last word of their key. */
function textsOf(Card: typeof BasketItem, basket: object, isCheckin = false) {
  const translator = new Application({}).resolve(Managers.TRANSLATION_MANAGER);
  // Has to be in place before render, as the cards translate while they are drawn.
  translator.translate = (key) => `<${key.split(".").at(-1)}>`;
  // The case's own fields come last and win: a totalAmount of 0 replaces 1250.
  render(
    <Card basket={{ orderNumber: "042", totalAmount: 1250, ...basket } as Basket} isCheckin={isCheckin} />,
  );
  const texts = [...screen.getByRole("article").querySelectorAll("[dir]")];
  return texts.map(({ textContent }) => textContent).filter(Boolean);
}

test.each<[object, string]>([
  [{ status: PAID, totalAmount: 0 }, "<unknown>|<total>0.00€|<free>|<checkin>"],
  [{ status: TOPAY }, "<unknown>|<total>12.50€|<checkin>"],
  [{ status: PREPARING }, "<preparing>|<number> 042|<unknown>|<total>12.50€|<paid>"],
  [{ status: PREAPRINGNOTPAID }, "<preparing>|<number> 042|<unknown>|<total>12.50€"],
  [
    { status: PREPARED, creationDate: "2026-02-28T23:30:00.0000000" },
    "<unknown>|01/03/2026|042|<total>12.50€|<orderagain>",
  ],
  [{ status: CANCELED }, "<unknown>|<total>12.50€"],
])("an order with %j shows %s", (basket, expected) => {
  expect(textsOf(BasketItemV2, basket).join("|")).toBe(expected);
});

// PREPARING counts as paid and still shows neither mark nor bar here; PREPARED keeps its number
// but loses its button.
test.each([
  [PREPARING, ["<total>12.50€"]],
  [PREPARED, ["042", "<total>12.50€"]],
])("as part of the check-in, status %i leaves only %j", (status, expected) => {
  expect(textsOf(BasketItem, { status }, true)).toEqual(expected);
});

const line = (title: string | null, quantity: number, price: number | null, ...productLink: object[]) => ({
  type: ProductTypes.DEFAULT,
  title,
  quantity,
  price,
  productLink,
});
/**
 * Its title is not among the expected texts, but it adds a level of indent: Salt lies two groups
 * down, at depth 3, hence its six spaces.
 */
const group = (...items: object[]) => line("A group", 1, 0, ...items);

/**
 * One Burger costs 450 + 50 - 20 = 480; the null price of Salt adds nothing, and the quantity of 2
 * does not multiply.
 */
const products = [
  line("Burger", 2, 450, group(line("Fries", 1, 50, group(line("Salt", 3, null))), line("No bun", 1, -20))),
  { ...line("Coupon", 1, 0, line("Waffle", 1, 200)), type: ProductTypes.COUPON },
  { ...line("@fees.service", 1, 30), type: ProductTypes.FEES, quantity: null, productLink: undefined },
];

test.each([
  ["first", BasketItem, "  No bun|1x Coupon|€2.00|Waffle|€ 2.00"],
  ["second", BasketItemV2, "  No bun|€ -0.20|1x Coupon|€0.00"],
])("the %s card prices one unit with its options, and reads a coupon its own way", (_name, Card, middle) => {
  // The slice drops the unknown store and the total; without a status there is no mark or button
  // after them.
  expect(textsOf(Card, { products }).slice(1, -1).join("|")).toBe(
    `2x Burger|€4.80|  Fries|€ 0.50|      3x Salt|${middle}|1x <service>|€0.30`,
  );
});
