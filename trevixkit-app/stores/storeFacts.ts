import { OpeningHoursHelper, type OrderTypes, type Store, type StoreOpeningHour } from "platform-client";

/** By the hours alone, up to the closing time: the last half hour counts. */
export const isOpenNow = (hours?: StoreOpeningHour[] | null, now = new Date()) =>
  OpeningHoursHelper.isStoreOpen(hours, now) || OpeningHoursHelper.isAlmostClosed(hours, now);

export const offers = (store: Store | undefined, orderType: OrderTypes) =>
  store?.orderTypes?.some(({ id }) => id === orderType) ?? false;

type Field = string | number | null | undefined;

const present = (fields: Field[]) => fields.filter((field) => field || field === 0).map(String);

/** A line of an address, of what the store tells. */
export const addressLine = (fields: Field[], separator = " ") => present(fields).join(separator);

/** Whatever the case; no character of the text has a special meaning. */
export const anyContains = (fields: Field[], text: string) =>
  present(fields).some((field) => field.toLowerCase().includes(text.toLowerCase()));

/** The stores with the text in their name or address, in the order given. */
export const matchingStores = (stores: Store[], text: string) =>
  stores.filter(({ title, street, streetNumber, city, zipCode, country }) =>
    anyContains([title, street, streetNumber, city, zipCode, country], text),
  );
