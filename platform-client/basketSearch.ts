import { isBeingFilled, isCopy, isSameOrder } from "./basketLines";
import type { Basket } from "./records/ordering";
import type { BasketOperation } from "./services/basket";

/** How a basket is found on the platform when no answer has told of it. */

const nothing = () => {};

/** The first save gives a basket its id. Where that answer was lost, only the content tells which it is. */
export async function readBack(operation: BasketOperation, edited: Basket, isLost: boolean) {
  if (edited.id > 0) return operation.Get(edited.id, nothing);
  const baskets = isLost ? await operation.Gets({}, nothing) : undefined;
  return baskets?.find((basket) => isSameOrder(basket, edited));
}

/** The order that was made of a past one, and still takes products. */
export async function findCopy(operation: BasketOperation, pastId: number) {
  const baskets = (await operation.Gets({}, nothing)) ?? [];
  const past = baskets.find(({ id }) => id === pastId);
  return past && baskets.find((basket) => isBeingFilled(basket) && isCopy(basket, past));
}
