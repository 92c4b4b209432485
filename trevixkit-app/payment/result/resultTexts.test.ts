/*
 * Checks which text keys, and whether an order number, go with a status and an order type.
 */
import { BasketStatus, OrderTypes } from "platform-client";
import { descriptionKey, showsOrderNumber, titleKey } from "./resultTexts";

const { PAID, TOPAY, PREPARING, PREAPRINGNOTPAID, CANCELED } = BasketStatus;
const { ONSITE, TAKEAWAY, DRIVE } = OrderTypes;

// PREAPRINGNOTPAID shares the kitchen's texts but shows no number. DRIVE shows none even while
// PREPARING. CANCELED has the title of a paid order, yet a description key of its own, without
// "paid" in it.
test.each([
  [PAID, TAKEAWAY, "paid.title", "paid.description.2", false],
  [TOPAY, ONSITE, "paid.title", "paid.description.1", false],
  [PREPARING, TAKEAWAY, "preparing.title", "preparing.description.2", true],
  [PREPARING, DRIVE, "preparing.title", "preparing.description.3", false],
  [PREAPRINGNOTPAID, ONSITE, "preparing.title", "preparing.description.1", false],
  [CANCELED, ONSITE, "paid.title", "description.1", false],
])("status %i, served as %i", (status, orderType, title, description, hasNumber) => {
  expect(titleKey(status)).toBe(`paymentresult.v2.middleblock.${title}`);
  expect(descriptionKey(status, orderType)).toBe(`paymentresult.v2.middleblock.${description}`);
  expect(showsOrderNumber(status, orderType)).toBe(hasNumber);
});
