import { ClosingTypes, OrderTypes, type Store } from "platform-client";
import { isOpenNow } from "../../stores/storeFacts";

const { OPEN, ALMOSTCLOSED, TEMPORARYCLOSED, CLOSED } = ClosingTypes;

/** The best that the platform says of any of the store's order types. */
export function bestClosingType({ closingByOrderType }: Store) {
  const states = Object.values(closingByOrderType ?? {});
  return [OPEN, ALMOSTCLOSED, TEMPORARYCLOSED].find((state) => states.includes(state)) ?? CLOSED;
}

export function closingTypeKey(closingType?: ClosingTypes) {
  if (closingType === OPEN) return "generic.open";
  if (closingType === ALMOSTCLOSED) return "generic.almostclosed";
  return closingType === TEMPORARYCLOSED ? "generic.temporaryclosed" : "generic.close";
}

/** The platform and the hours agree. Where the counter is closed and the drive is not, the drive's hours count. */
export function isServing(store: Store, now = new Date()) {
  if (bestClosingType(store) !== OPEN) return false;
  const states = store.closingByOrderType;
  const onSite = states[OrderTypes.ONSITE] ?? CLOSED;
  const counter = onSite === CLOSED ? states[OrderTypes.TAKEAWAY] : onSite;
  const isDriveOnly = states[OrderTypes.DRIVE] === OPEN && counter === CLOSED;
  return isOpenNow(isDriveOnly ? store.driveOpeningHours : store.storeOpeningHours, now);
}
