import { type Basket, BasketStatus, newestFirst } from "platform-client";

const { INBASKET, PAID, TOPAY, PREPARING, PREAPRINGNOTPAID, PREPARED, PICKEDUP } = BasketStatus;

/** Ordered, and not ready yet. */
export const UNDER_WAY = [PAID, TOPAY, PREPARING, PREAPRINGNOTPAID];
const PAST = [PAID, PREPARING, PREPARED, PICKEDUP, PREAPRINGNOTPAID];

/** The order that the header tells of, and those of the block, the newest first. */
export function sortOrders(all: Basket[]) {
  const orders = newestFirst(all);
  return {
    basket: orders.find(({ status }) => status === INBASKET || UNDER_WAY.includes(status)),
    baskets: orders.filter(({ status }) => PAST.includes(status)),
  };
}

/** The store in which the member is filling this basket, if it holds anything. */
export const storeIdOfOpen = (basket?: Basket) =>
  basket?.status === INBASKET && basket.products?.length ? basket.storeId : undefined;
