import { ClosingTypes, OrderTypes } from "../enums";
import type { Store } from "../records/ordering";

/** In this order: the first one that the store serves and tells about counts for the whole store. */
const DECIDING = [OrderTypes.ONSITE, OrderTypes.TAKEAWAY, OrderTypes.DRIVE];

export class ClosingTypeHelper {
  static getClosingType(store: Partial<Pick<Store, "orderTypes" | "closingByOrderType">>): ClosingTypes {
    const orderTypes = store.orderTypes ?? [];
    const closing = store.closingByOrderType ?? {};
    const deciding = DECIDING.find(
      (type) => Object.hasOwn(closing, type) && orderTypes.some(({ id }) => id === type),
    );
    return deciding ? closing[deciding] : ClosingTypes.CLOSED;
  }
}
