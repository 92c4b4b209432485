import type {
  BoosterActionType,
  BoosterType,
  CouponConsumptionsType,
  OrderSources,
  OrderTypes,
  VoucherType,
} from "../enums";

/** What rewards, coupons, boosters and vouchers have in common. */
interface Benefit {
  id: number;
  /** After a leading "@" stands a translation key. */
  title: string;
  description: string;
  thumbnail: string;
  image: string;
  /** The price in coins. An item that has one is locked until `isUnlocked` says otherwise. */
  points?: number;
  isUnlocked?: boolean;
  tags?: string[];
  /** Set by lists that fill their last row with an item nobody sees. */
  display?: boolean;
}

export type Reward = Benefit;

export interface Coupon extends Benefit {
  endDate?: string;
  storeIds?: number[];
  orderTypeIds?: OrderTypes[];
  orderSourceIds?: OrderSources[];
  /** A coupon for this member alone. */
  isMarketingAutomation?: boolean;
}

export interface Booster extends Benefit {
  isCompleted?: boolean;
  boosterTypeId: BoosterType;
  buttonTitle?: string;
  buttonActionTypeId?: BoosterActionType;
  buttonUrl?: string;
}

/** A scratch game. It can be played once for each of its consumptions. */
export interface Voucher extends Benefit {
  prizeTypeId: VoucherType;
  voucherConsumptions: VoucherConsumption[];
}

export interface VoucherConsumption {
  isUsed: boolean;
  hasWon: boolean;
  /** The id of the coupon won, or the web address. */
  prizeData?: string;
}

/** A badge that collects stamps. */
export interface SavingCard {
  id: number;
  title: string;
  description: string;
  image: string;
  stamps: unknown[];
  stampsQuantities: number;
}

export interface NewsItem {
  id: number;
  title: string;
  description: string;
  thumbnail: string;
  image: string;
  url?: string;
  priority: number;
  /** Not a flag: above 0 it gives the place among the sections of the home. */
  isPriority: number;
  startDate: string;
  /** Lists leave out a news item that has this switched off. */
  display?: boolean;
}

export interface MessageCampaign {
  id: number;
}

export interface CouponConsumption {
  type: CouponConsumptionsType;
  /** The code to show, or a translation key, as `type` says. */
  value: string;
}

export interface SavingCardClaim {
  points?: number;
  couponId?: number;
}

/** Stands in for the loyalty card for a short while. Dates are UTC. */
export interface TemporaryLoyaltyCard {
  code: string;
  creationDate: string;
  expiryDate: string;
}

/** Points for another member. */
export interface PointsTransfer {
  /** The receiver's loyalty card. */
  code: string;
  message: string;
  points: number;
}

export interface PointsHistoryEntry {
  /** A translation key. */
  title: string;
  subtitle?: string;
  /** UTC, without saying so. */
  date: string;
  points: number;
}
