import { BasketStatus, OrderTypes } from "platform-client";

const { PAID, TOPAY, PREPARING, PREAPRINGNOTPAID } = BasketStatus;
const { ONSITE, TAKEAWAY, DRIVE, CURBSIDE, TABLESERVICE } = OrderTypes;

export const isInKitchen = (status: BasketStatus) => status === PREPARING || status === PREAPRINGNOTPAID;

export const titleKey = (status: BasketStatus) =>
  isInKitchen(status)
    ? "paymentresult.v2.middleblock.preparing.title"
    : "paymentresult.v2.middleblock.paid.title";

export function descriptionKey(status: BasketStatus, orderType: OrderTypes) {
  if (isInKitchen(status)) return `paymentresult.v2.middleblock.preparing.description.${orderType}`;
  if (status === PAID || status === TOPAY)
    return `paymentresult.v2.middleblock.paid.description.${orderType}`;
  return `paymentresult.v2.middleblock.description.${orderType}`;
}

/** The number is called at the counter. Other orders are brought. */
export const showsOrderNumber = (status: BasketStatus, orderType: OrderTypes) =>
  status === PREPARING && (orderType === ONSITE || orderType === TAKEAWAY);

/** The host's page on which a member says that they are there. Nobody comes for a delivery. */
export const ARRIVAL_PAGES: Partial<Record<OrderTypes, string>> = {
  [ONSITE]: "manualenter",
  [TAKEAWAY]: "manualenter",
  [DRIVE]: "scancard",
  [CURBSIDE]: "scancard",
  [TABLESERVICE]: "scancard",
};
