import { BasketStatus, OrderSources, OrderTypes, PaymentSources, ProductTypes } from "./enums";
import { readDate } from "./helpers/DateHelper";
import type { BaseProduct, Basket } from "./records/ordering";

/** What a basket holds, and which of the member's baskets is the one to go on with. */

/** A basket before its first save. On the framework's web branch it is a till's. */
export const emptyBasket = (today: Date, isTill: boolean): Basket => ({
  id: 0,
  creationDate: today.toDateString(),
  orderType: OrderTypes.ONSITE,
  storeId: -1,
  points: 0,
  products: [],
  totalAmount: 0,
  totalPayment: 0,
  status: BasketStatus.INBASKET,
  orderSourceId: isTill ? OrderSources.KIOSK : OrderSources.APP,
  paymentSourceId: isTill ? PaymentSources.Pinpad : PaymentSources.PSP,
});

/** The platform may leave out a list that is empty. */
const wholeLines = (lines?: BaseProduct[]): BaseProduct[] =>
  (lines ?? []).map((line) => ({ ...line, productLink: wholeLines(line.productLink) }));

/** A copy of a basket from the platform, with a list of lines at every depth. */
export const wholeBasket = (basket: Basket): Basket => ({ ...basket, products: wholeLines(basket.products) });

const { NEW, INBASKET, PAID, PREPARING, PREPARED, TOPAY, PREAPRINGNOTPAID, ONTHEWAY } = BasketStatus;

/** Whether an order still takes products. */
export const isBeingFilled = ({ status }: Basket) => status === NEW || status === INBASKET;

/** A basket without a date counts as the oldest. */
const createdAt = ({ creationDate }: Basket) => readDate(creationDate ?? "").getTime() || 0;

export const newestFirst = (baskets: Basket[]) => [...baskets].sort((a, b) => createdAt(b) - createdAt(a));

/** The one that the member is filling or paying, or that is on its way to them. */
export const findCurrentBasket = (baskets: Basket[]) =>
  newestFirst(baskets).find(
    ({ status, orderType }) =>
      [INBASKET, PAID, TOPAY].includes(status) ||
      (orderType === OrderTypes.DELIVERY_IN_APP && [PREPARED, PREPARING, ONTHEWAY].includes(status)),
  );

/** The one that the member may still want to hear of. */
export const findLastBasket = (baskets: Basket[]) =>
  newestFirst(baskets).find(({ status }) =>
    [INBASKET, PAID, PREPARING, TOPAY, PREAPRINGNOTPAID, ONTHEWAY].includes(status),
  );

/** Every id of the lines as often as it is had, each line before the lines below it. */
export const idsOfLines = (lines: BaseProduct[]): string[] =>
  lines.flatMap(({ posId, quantity, productLink }) => [
    ...Array<string>(Math.max(0, quantity)).fill(posId),
    ...idsOfLines(productLink),
  ]);

/** Each id with those above it: "no onions, extra cheese" is not "no cheese, extra onions". */
const pathsOf = (lines: BaseProduct[], above: string): string[] =>
  lines.flatMap(({ posId, quantity, productLink }) => {
    const path = `${above}/${posId}`;
    return [...Array<string>(Math.max(0, quantity)).fill(path), ...pathsOf(productLink, path)];
  });

const signature = ({ posId, productLink }: BaseProduct) =>
  JSON.stringify([posId, ...pathsOf(productLink, "").sort()]);

/** The same product with the same choices, however often. */
export const isSameProduct = (one: BaseProduct, other: BaseProduct) => signature(one) === signature(other);

/** The platform adds its fees, and may join or part equal lines. */
const contentOf = ({ products }: Pick<Basket, "products">) =>
  wholeLines(products)
    .filter(({ type }) => type !== ProductTypes.FEES)
    .flatMap((line) => Array<string>(Math.max(0, line.quantity)).fill(signature(line)))
    .sort();

const orderOf = (basket: Basket) =>
  JSON.stringify([basket.storeId, basket.orderType, basket.status, basket.remark ?? "", contentOf(basket)]);

/** The same products at the same store, served the same way, and as far on their way. */
export const isSameOrder = (one: Basket, other: Basket) => orderOf(one) === orderOf(other);

const dishesOf = ({ products }: Basket) =>
  contentOf({ products: wholeLines(products).filter(({ type }) => type === ProductTypes.DEFAULT) });

/** The same dishes, served the same way. Coupons and rewards were spent with the order that was copied. */
export const isCopy = (basket: Basket, past: Basket) =>
  basket.storeId === past.storeId &&
  basket.orderType === past.orderType &&
  JSON.stringify(dishesOf(basket)) === JSON.stringify(dishesOf(past));

/** The line itself, which every answer brings as another object with the same id. Else the first one like it. */
export const findLine = (lines: BaseProduct[], wanted: BaseProduct) =>
  lines.find((line) => line === wanted || (line.id > 0 && line.id === wanted.id)) ??
  lines.find((line) => isSameProduct(line, wanted));

interface Putting {
  /** An item raises the quantity of a line like it, if there is one. */
  joins: boolean;
  /** The line takes another one's place: with an id that of this line alone, else its own, or that of one like it. */
  replaces?: boolean;
  lineId?: number;
}

/** The total grows by the new line alone: the platform's answer to the save corrects it. */
export function putLine(
  basket: Basket,
  line: BaseProduct,
  quantity: number,
  { joins, replaces, lineId }: Putting,
) {
  const { products } = basket;
  const named = replaces && lineId ? products.find(({ id }) => id === lineId) : undefined;
  const replaced = replaces && !lineId ? findLine(products, line) : named;
  const place = named ? products.indexOf(named) : products.length;
  if (replaced) products.splice(products.indexOf(replaced), 1);

  const isItem = line.type === ProductTypes.DEFAULT;
  const alike = joins && isItem ? products.find((one) => isSameProduct(one, line)) : undefined;
  if (alike) {
    alike.quantity += quantity;
  } else {
    line.quantity = quantity;
    products.splice(place, 0, line);
  }
  basket.totalAmount += line.price * line.quantity;
}

export function changeQuantity(basket: Basket, line: BaseProduct, quantity: number) {
  basket.totalAmount += (quantity - line.quantity) * line.price;
  line.quantity = quantity;
}

export function removeLine(basket: Basket, line: BaseProduct) {
  basket.products.splice(basket.products.lastIndexOf(line), 1);
  basket.totalAmount = basket.products.length > 0 ? basket.totalAmount - line.price * line.quantity : 0;
}
