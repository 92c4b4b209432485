import { isBeingFilled, isCopy, isSameOrder } from "./basketLines";
import { ignore } from "./Call";
import { firstError, hasNoAnswer } from "./helpers/ErrorManagementHelper";
import type { Basket } from "./records/ordering";
import type { BasketOperation } from "./services/basket";
import { withFailure } from "./withFailure";

/** What the platform has made of a basket, also when no answer has told of it. */

/** Both send the same request. */
export type SaveMode = "post" | "save";

/** Whether the platform has taken this basket as it is, and what it holds now, as far as that can be known. */
export async function saveEdited(
  operation: BasketOperation,
  mode: SaveMode,
  edited: Basket,
  isMemberHere: () => boolean,
) {
  const send = () =>
    withFailure((onError) => operation[mode === "post" ? "Post" : "Save"]({}, edited, onError));
  let { answer: saved, failure } = await send();
  // One that the platform has thrown away goes there once more, as a new one.
  if (isMemberHere() && edited.id > 0 && firstError(failure)?.key === "BasketUnknown") {
    edited.id = 0;
    ({ answer: saved, failure } = await send());
  }
  if (saved || !isMemberHere()) return { isSaved: saved !== undefined, known: saved };
  // No answer is no refusal: the platform's own copy tells whether it has the edit.
  const isLost = hasNoAnswer(failure);
  const known = await readBack(operation, edited, isLost);
  return { isSaved: isLost && known !== undefined && isSameOrder(known, edited), known, failure };
}

/** The first save gives a basket its id. Where that answer was lost, only the content tells which it is. */
async function readBack(operation: BasketOperation, edited: Basket, isLost: boolean) {
  if (edited.id > 0) return operation.Get(edited.id, ignore);
  const baskets = isLost ? await operation.Gets({}, ignore) : undefined;
  return baskets?.find((basket) => isSameOrder(basket, edited));
}

/** The order that was made of a past one, and still takes products. */
export async function findCopy(operation: BasketOperation, pastId: number) {
  const baskets = (await operation.Gets({}, ignore)) ?? [];
  const past = baskets.find(({ id }) => id === pastId);
  return past && baskets.find((basket) => isBeingFilled(basket) && isCopy(basket, past));
}
