import { type Booster, CategoryTypes, type Coupon, GuestHelper, type Voucher } from "platform-client";
import type { OpenedBenefitParameters } from "./OpenedBenefit";

export type BenefitCategory = OpenedBenefitParameters["category"];

/** A card reads of its record what the category has. */
export type Benefit = Coupon & Partial<Booster & Voucher>;

export interface Cards {
  category: BenefitCategory;
  data: Benefit[];
  /** Of the card that shows first. */
  index: number;
}

/** The tab of the benefits page that lists a category. */
export const TAB_OF: Record<BenefitCategory, CategoryTypes> = {
  rewards: CategoryTypes.REWARDS,
  coupons: CategoryTypes.COUPONS,
  boosters: CategoryTypes.BOOSTERS,
  vouchers: CategoryTypes.VOUCHERS,
};

/** Asking for the code of such a benefit activates it. */
export const hasCode = (category: BenefitCategory) => category === "rewards" || category === "coupons";

/** Unlike a tile, a card counts a price without `isUnlocked` as within reach. */
export const isLocked = ({ isUnlocked }: Benefit) => Boolean(GuestHelper.getGuest()) || !(isUnlocked ?? true);

export const placeById = (cards: Benefit[], chosen?: Benefit) =>
  cards.findIndex(({ id }) => id === chosen?.id);

/** The games of one voucher share an id. */
export const placeOfRecord = (cards: Benefit[], chosen?: Benefit) =>
  chosen && cards.includes(chosen) ? cards.indexOf(chosen) : placeById(cards, chosen);

/**
 * The cards for what a page was opened with; none when it has nothing to show, as after a link. A reward or coupon
 * that is not among the cards has no stand-in: the first card would be activated, which nobody chose.
 */
export function cardsOf(
  parameters: Partial<OpenedBenefitParameters> | undefined,
  isDisplayable: (item: Benefit) => boolean,
  placeOf: typeof placeById,
): Cards | undefined {
  const { category, data: list, index } = parameters ?? {};
  if (!category || !Array.isArray(list)) return undefined;
  const data = list.filter(isDisplayable);
  const place = placeOf(data, list[index ?? 0]);
  if (!data.length || (place < 0 && hasCode(category))) return undefined;
  return { category, data, index: Math.max(place, 0) };
}
