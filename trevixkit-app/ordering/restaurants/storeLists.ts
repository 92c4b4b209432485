import type { Position } from "framework";
import type { OrderTypes, Store } from "platform-client";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { anyContains, isOpenNow, offers } from "../../stores/storeFacts";

/**
 * Marks the stores in which a coupon does not hold, on the records that other pages share, and gives the list
 * with those last. Within each half the nearest come first, or without a position the first by name.
 */
export function markAndSort(stores: Store[], couponStores?: number[] | null, position?: Position) {
  for (const store of stores)
    store.disable = Boolean(couponStores?.length) && !couponStores?.includes(store.id);
  const { metresTo } = StoreDistanceHelper;
  return [...stores].sort((a, b) => {
    if (a.disable !== b.disable) return a.disable ? 1 : -1;
    if (position) return metresTo(a, position) - metresTo(b, position);
    return a.title && b.title ? a.title.localeCompare(b.title) : 0;
  });
}

export const firstOpenStores = (stores: Store[], now = new Date()) =>
  stores.filter(({ storeOpeningHours }) => isOpenNow(storeOpeningHours, now)).slice(0, 3);

export const searchStores = (stores: Store[], text: string, orderType?: OrderTypes) =>
  stores.filter(
    (store) =>
      (!orderType || offers(store, orderType)) && anyContains([store.title, store.city, store.zipCode], text),
  );
