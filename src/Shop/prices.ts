// The shop's prices are whole euros, where the restaurants' are cents. Each place writes them in its own way.
import type { MenuItem } from "platform-client";

export const priceOf = ({ priceInfo }: Pick<MenuItem, "priceInfo">) => priceInfo?.price ?? 0;

/** "35,00€": a product's row and popup. */
export const productPrice = (item: Pick<MenuItem, "priceInfo">) => `${priceOf(item)},00€`;

/** "35,00 €": the basket and its bar. */
export const amount = (euros?: number | null) => `${euros ?? 0},00 €`;

/** "€ 35,00": the bar, once a product's popup has closed. */
export const amountAfterPopUp = (euros?: number | null) => `€ ${euros ?? 0},00`;

/** "€7.50": the offer, whose card makes a comma of the point. */
export const offerPrice = (item: Pick<MenuItem, "priceInfo">) => `€${priceOf(item).toFixed(2)}`;
