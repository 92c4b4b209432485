/*
 * Sorts stores for the header by a rank made of three weighted facts, with distance or title to
 * settle ties.
 */
import type { Position } from "framework";
import type { Basket, Store } from "platform-client";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { isOpenNow } from "../../stores/storeFacts";
import { storeIdOfOpen } from "./homeOrders";

/** The likeliest first: that of the open basket, favourites, open ones; among equals the nearer, or by name. */
export function headerStores(stores: Store[], basket?: Basket, position?: Position, now = new Date()) {
  const { metresTo } = StoreDistanceHelper;
  // Each weight exceeds the sum of those below it: an open favourite reaches 3 and still stands
  // behind the basket's store with 4, and a closed favourite with 2 precedes an open store with 1.
  const rank = ({ id, isFavorite, storeOpeningHours }: Store) =>
    (id === storeIdOfOpen(basket) ? 4 : 0) +
    (isFavorite ? 2 : 0) +
    (isOpenNow(storeOpeningHours, now) ? 1 : 0);
  const amongEquals = (a: Store, b: Store) => {
    if (position) return metresTo(a, position) - metresTo(b, position);
    return a.title && b.title ? a.title.localeCompare(b.title) : 0;
  };
  // The first map makes a new array, so the caller's list keeps its order, and each rank is worked
  // out once instead of at every comparison.
  return stores
    .map((store) => ({ store, rank: rank(store) }))
    .sort((a, b) => b.rank - a.rank || amongEquals(a.store, b.store))
    .map(({ store }) => store);
}
