import { BasketStatus } from "../../../platform-client/enums";
import { orderingMessages } from "../../data/orderingMessages";
import type { Account } from "../world";
import { type Fields, Refusal } from "./calls";
import type { Menu } from "./menuCatalogue";
import { piecesOf } from "./orderingPrices";
import { type ChosenLine, type Order, sentFields } from "./orderingState";
import { findStore, menuOf } from "./orderingStores";
import { needsList, orderTypeFrom } from "./requestForms";

/** Says no with a text that the member can read. */
export function refuseOrder(account: Account, key: keyof typeof orderingMessages, missing = ""): never {
  throw new Refusal(key, orderingMessages[key][account.user.language].replace("{0}", missing));
}

export const findOrder = (account: Account, id: unknown): Order =>
  account.ordering.orders.find((one) => one.id === Number(id)) ?? refuseOrder(account, "BasketUnknown");

let lastId = 5000;
/** Every order, line and address has a number of its own. */
export const newId = () => ++lastId;

export const newOrder = (from: Partial<Order> = {}): Order => ({
  id: newId(),
  created: new Date(),
  storeId: 0,
  orderType: 1,
  lines: [],
  sent: {},
  status: BasketStatus.INBASKET,
  ...from,
});

/** Takes a basket over from the app. Only the choices count: ids, prices and status are this server's to give. */
export function saveBasket(account: Account, body: Fields): Order {
  needsList(body, "products", "posId", "quantity");
  const orderType = orderTypeFrom(body.orderType);
  const order = Number(body.id) > 0 ? findOrder(account, body.id) : newOrder();
  if (order.status !== BasketStatus.INBASKET) refuseOrder(account, "OrderClosed");
  const store = findStore(body.storeId);
  const menu = menuOf(store);

  const lines = readLines(menu, body.products);
  // The app takes a promo code back by emptying this field.
  const wanted = body.promoCode === "" ? lines.filter((line) => !promoCodeOf(menu, line)) : lines;
  checkPoints(account, menu, wanted);
  checkCoupons(account, menu, wanted);

  order.storeId = store.id;
  order.orderType = orderType;
  order.lines = wanted;
  order.sent = Object.fromEntries(
    sentFields.filter((name) => name in body).map((name) => [name, body[name]]),
  );
  if (!account.ordering.orders.includes(order)) account.ordering.orders.unshift(order);
  return order;
}

const mostOfOne = 999;

/** What is had no times is left out. */
export function readLines(menu: Menu, lines: unknown): ChosenLine[] {
  if (!Array.isArray(lines)) return [];
  return lines.flatMap((line: Fields) => {
    const posId = String(line.posId);
    const kind = menu.entries.get(posId)?.kind;
    if (!kind) throw new Refusal("ProductUnknown", `The menu has no ${posId}`);
    const quantity = Math.min(mostOfOne, Math.max(0, Math.trunc(Number(line.quantity)) || 0));
    if (quantity === 0 && kind !== "choice") return [];
    return {
      id: Number(line.id) || newId(),
      posId,
      // Each coupon and each reward is spent once.
      quantity: kind === "coupon" || kind === "reward" ? 1 : quantity,
      remark: textOrNull(line.remark),
      linkedTo: textOrNull(line.linkedTo),
      productLink: readLines(menu, line.productLink),
    };
  });
}

const textOrNull = (value: unknown) => (typeof value === "string" ? value : null);

/** Refuses more rewards than the member has points for. */
export function checkPoints(account: Account, menu: Menu, lines: ChosenLine[]) {
  const rewards = piecesOf(menu, lines).map(({ entry }) => (entry.kind === "reward" ? entry.points : 0));
  const needed = rewards.reduce((sum, points) => sum + points, 0);
  if (needed > account.user.loyaltyCard.points) throw new Refusal("NotEnoughPoints");
}

/** The coupon of a promo code is for whoever has given the code. That and the member's own coupons count once. */
function checkCoupons(account: Account, menu: Menu, lines: ChosenLine[]) {
  const coupons = piecesOf(menu, lines).flatMap(({ entry }) => (entry.kind === "coupon" ? entry : []));
  const codes = coupons.flatMap(({ code }) => code ?? []);
  if (codes.some((code) => !account.ordering.promoCodes.includes(code)))
    refuseOrder(account, "PromoCodeNotGiven");
  if (hasOneTwice(codes)) refuseOrder(account, "PromoCodeTwice");
  if (hasOneTwice(coupons.flatMap(({ loyaltyCoupon }) => loyaltyCoupon ?? [])))
    refuseOrder(account, "CouponTwice");
}

const hasOneTwice = (list: unknown[]) => new Set(list).size < list.length;

export function promoCodeOf(menu: Menu, line: ChosenLine) {
  const entry = menu.entries.get(line.posId);
  return entry?.kind === "coupon" ? entry.code : undefined;
}

/** The same products in a new basket. Coupons and rewards were spent with the old one. */
export function duplicate(account: Account, { storeId, orderType, lines, sent }: Order): Order {
  const menu = menuOf(findStore(storeId));
  const products = lines.filter((line) => menu.entries.get(line.posId)?.kind === "product");
  const order = newOrder({ storeId, orderType, sent, lines: products.map(renumbered) });
  account.ordering.orders.unshift(order);
  return order;
}

const renumbered = (line: ChosenLine): ChosenLine => ({
  ...line,
  id: newId(),
  productLink: line.productLink.map(renumbered),
});
