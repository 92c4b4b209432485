/*
 * Answers three questions about a store: what it sells, whether it takes orders at a given moment,
 * and how it reads to the app. An id becomes store data through findStore, which the other
 * functions then take as their input. menuOf cuts the shared restaurant menu down to one store,
 * while closingType weighs order types, a temporary closure and the opening hours. storeAnswer
 * brings these facts together for one member and runs closingType once per order type the store
 * offers.
 */
import { ClosingTypes, OrderTypes } from "../../../platform-client/enums";
import type { Store } from "../../../platform-client/records/ordering";
import { restaurantMenu } from "../../data/restaurantMenu";
import { shopMenu } from "../../data/shopMenu";
import { type OpeningHour, type StoreData, stores } from "../../data/stores";
import { pictures } from "../../data/texts";
import type { Account } from "../world";
import { Refusal } from "./calls";
import type { InAllLanguages } from "./menuAnswer";
import { type Coupon, indexed, type Menu, productsIn, type Reward } from "./menuCatalogue";

/**
 * Both menus are indexed once, at load. The ticket menu is handed out as it is, and a restaurant's
 * menu is a shallow copy sharing the same entries, so a caller that alters one alters it for every
 * store.
 */
const ticketShop = indexed(shopMenu);
const restaurants = indexed(restaurantMenu);

/**
 * The id may come as text: "3" finds store 3. A missing id becomes NaN, which equals nothing, so
 * it is refused like an unknown one.
 */
export function findStore(id: unknown): StoreData {
  const store = stores.find((one) => one.id === Number(id));
  if (!store) throw new Refusal("StoreUnknown", `No store ${id}`);
  return store;
}

/**
 * Position decides, not a flag: putting another store first in the list would make that one sell
 * the tickets.
 */
export const isTicketShop = (id: number) => id === stores[0]?.id;

/** What a store sells: tickets in the first one, the sections it serves of the restaurants' menu in the others. */
export function menuOf(store: StoreData): Menu {
  if (isTicketShop(store.id)) return ticketShop;
  // A store without a serves list gets no sections at all, yet the side products below still count
  // as served.
  const sections = restaurants.sections.filter(({ id }) => store.serves?.includes(id));
  const served = [...productsIn(sections), ...restaurants.sideProducts].map(({ id }) => id);
  // A choice stands for all its products, any other id for itself.
  const productsOf = (id: string) => restaurants.choices.find((choice) => choice.id === id)?.products ?? id;
  // One unserved product is enough to drop an offer: if it requires A or a choice of B and C, the
  // store must serve A, B and C. What the offer gives for free is not looked at.
  const isServed = ({ required }: Coupon | Reward) =>
    !required || required.from.flatMap(productsOf).every((id) => served.includes(id));
  // No list of stores, or an empty one, means that the coupon holds everywhere.
  const isTaken = ({ storeIds = [] }: Coupon) => storeIds.length === 0 || storeIds.includes(store.id);
  // The entries stay those of all restaurants, so a product can be looked up here even if this
  // store does not serve it.
  return {
    ...restaurants,
    sections,
    coupons: restaurants.coupons.filter((coupon) => isServed(coupon) && isTaken(coupon)),
    rewards: restaurants.rewards.filter(isServed),
  };
}

/**
 * Times are four digits without a colon: "0930" gives 9 * 60 + 30 = 570. With a colon the second
 * part would be NaN.
 */
const minutes = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(2));
const dayLength = 24 * 60;

/**
 * Days run from 1 (Monday) to 7, so the 0 that getDay gives for Sunday becomes 7. Hours are read
 * in the server's own time zone.
 */
function isOpenAt(hours: OpeningHour[], moment: Date) {
  const today = moment.getDay() || 7;
  const now = moment.getHours() * 60 + moment.getMinutes();
  return hours.some(({ day, opening, closing }) => {
    if (!opening || !closing) return false;
    const from = minutes(opening);
    // Closing earlier than opening means after midnight. Friday 1800 to 0200 runs from 1080 to 120
    // + 1440 = 1560; on Saturday at 01:00, daysAgo is 1 and since is 60 + 1440 = 1500, so it is
    // open. At 02:00 since reaches 1560 and it is closed.
    const until = minutes(closing) + (minutes(closing) < from ? dayLength : 0);
    const daysAgo = (today - day + 7) % 7;
    const since = now + daysAgo * dayLength;
    return from <= since && since < until;
  });
}

/** Half an hour before it closes, a store takes no more orders. */
const lastOrders = 30 * 60 * 1000;

export function closingType(store: StoreData, orderType: number, now: Date) {
  if (!store.orderTypes.includes(orderType)) return ClosingTypes.CLOSED;
  if (store.temporarilyClosed) return ClosingTypes.TEMPORARYCLOSED;
  // Drive and delivery fall back on the store's general hours only when they have none of their
  // own. An empty list is kept and means closed.
  const hours =
    { [OrderTypes.DRIVE]: store.driveHours, [OrderTypes.DELIVERY]: store.deliveryHours }[orderType] ??
    store.hours;
  if (!isOpenAt(hours, now)) return ClosingTypes.CLOSED;
  // With closing at 2200, 21:29 still looks ahead to 21:59 and is open; 21:30 looks ahead to
  // 22:00, which is already outside, and is almost closed.
  return isOpenAt(hours, new Date(now.getTime() + lastOrders))
    ? ClosingTypes.OPEN
    : ClosingTypes.ALMOSTCLOSED;
}

/**
 * The profile is stored as the app sent it, so its shape is checked here; anything but a list
 * counts as no favourites.
 */
function favouritesOf(account: Account | undefined): unknown[] {
  const profile = account?.user.advancedProfile as { FavoriteStores?: unknown } | undefined;
  return Array.isArray(profile?.FavoriteStores) ? profile.FavoriteStores : [];
}

/** Where a table or a delivery is ordered. */
const pageOf = ({ id }: StoreData) => `/pages/stores/${id}/:language`;

/** A store as the app reads it, with the favourites of the member who asks. */
export function storeAnswer(
  store: StoreData,
  account: Account | undefined,
  now: Date,
): InAllLanguages<Store> {
  // Favourites are compared as text, since the profile may hold ids as numbers or as strings.
  // Hours, services and deliveries that a store lacks become empty lists.
  return {
    id: store.id,
    title: store.title,
    description: store.description,
    street: "Allée des Grues",
    streetNumber: String(store.id),
    zipCode: "7940",
    city: "Wildmere",
    country: "BE",
    lattitude: store.position.Lat,
    longitude: store.position.Long,
    phone: store.phone,
    url: store.takesBookings ? pageOf(store) : "",
    isClickAndCollectEnabled: store.serves !== undefined,
    isFavorite: favouritesOf(account).some((id) => String(id) === String(store.id)),
    storeOpeningHours: store.hours,
    driveOpeningHours: store.driveHours ?? [],
    deliveryOpeningHours: store.deliveryHours ?? [],
    properties: (store.services ?? []).map(({ title, picture }) => ({
      title,
      image: pictures(picture).image,
    })),
    orderTypes: store.orderTypes.map((id) => ({ id })),
    closingByOrderType: Object.fromEntries(
      store.orderTypes.map((type) => [type, closingType(store, type, now)]),
    ),
    deliveries: (store.deliveries ?? []).map(({ name, picture }) => ({
      url: pageOf(store),
      provider: { name, image: pictures(picture).image },
    })),
  };
}
