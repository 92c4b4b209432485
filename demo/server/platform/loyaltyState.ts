import { savingCards, vouchers } from "../../data/loyalty";
import type { Account } from "../world";

/** One line of the points history. `title` is a translation key; `date` is UTC without a zone. */
export interface Movement {
  title: string;
  subtitle?: string;
  date: string;
  points: number;
}

export interface Game {
  id: number;
  isUsed: boolean;
  hasWon: boolean;
  prizeData: string;
}

export interface MembershipConsumption {
  membershipConsumption: {
    id: number;
    uuid: string;
    warningDate: string;
    membership: { id: number; title: unknown; endDate: string };
  };
  json: Record<string, unknown>;
}

/** What this part of the back end keeps for one member. */
export interface LoyaltyState {
  /** Newest first. */
  history: Movement[];
  /** Codes shown to the member and not yet read by a till. */
  codes: Map<string, { kind: "reward" | "coupon"; id: number }>;
  /** Codes that stand in for the member's card, each with the moment at which it runs out. */
  temporaryCards: Map<string, number>;
  usedCoupons: Set<number>;
  wonCoupons: Set<number>;
  /** Scratch games by voucher. */
  games: Map<number, Game[]>;
  /** Dates of the stamps, by saving card. */
  stamps: Map<number, string[]>;
  memberships: MembershipConsumption[];
}

export const newLoyaltyState = (): LoyaltyState => ({
  history: [],
  codes: new Map(),
  temporaryCards: new Map(),
  usedCoupons: new Set(),
  wonCoupons: new Set(),
  games: new Map(
    vouchers.map(({ id, games }) => [
      id,
      games.map((game, place) => ({ id: id * 10 + place, isUsed: false, ...game })),
    ]),
  ),
  stamps: new Map(),
  memberships: [],
});

export const utc = (date = new Date()) => date.toISOString().slice(0, 19);

/** Every change of a balance goes through here, so that the history always adds up to it. */
export function movePoints(
  account: Account,
  points: number,
  title: string,
  subtitle?: string,
  date = new Date(),
) {
  account.user.loyaltyCard.points += points;
  account.loyalty.history.unshift({ title, subtitle, date: utc(date), points });
}

/** One euro is one point, and a stamp on every saving card. */
export function recordPurchase(account: Account, euros: number, date = new Date()) {
  movePoints(account, Math.floor(euros), "history.purchase", undefined, date);
  const { stamps } = account.loyalty;
  for (const { id } of savingCards) stamps.set(id, [...(stamps.get(id) ?? []), utc(date)]);
}
