/*
 * Declares the loyalty lists as fields over the base class, which does the caching, storing and
 * notifying. Most lists have a source for members and one for guests; vouchers and message
 * campaigns have the members' source alone. Pages read through the exposed get functions, while a
 * sign-in refreshes everything at once. The event name given to a list is what pages use to wait
 * for it.
 */
import type { ErrorCallback, SuccessCallback } from "framework";
import { ManagersConstants } from "../ManagersConstants";
import type { Unused } from "../PlatformService";
import type { MessageCampaign, Voucher } from "../records/loyalty";
import {
  BoosterOperation,
  CouponOperation,
  MessageCampaignOperation,
  NewsOperation,
  RewardOperation,
  SavingCardOperation,
  VoucherOperation,
} from "../services/loyalty";
import { ListsManager } from "./ListsManager";

/**
 * Each name needs a twin in ManagersConstants that ends in _ANONYMOUS, because publicList derives
 * the guests' key from it.
 */
type PublicKey = "DATA_REWARDS" | "DATA_NEWS" | "DATA_COUPONS" | "DATA_BOOSTERS" | "DATA_SAVING_CARDS";

/**
 * The shape an operation class must have to be passed to publicList. The error callback comes
 * before the success callback, so a caller without error handling passes undefined in its place.
 */
interface PublicOperation<T> {
  Gets(params: Unused, onError?: ErrorCallback, onSuccess?: SuccessCallback<T>): Promise<unknown>;
  GetsAnonymous(language: string, onError?: ErrorCallback, onSuccess?: SuccessCallback<T>): Promise<unknown>;
}

/** What the loyalty programme offers. Only members get vouchers and messages. */
export class LoyaltyManager extends ListsManager {
  private readonly rewards = this.publicList("rewards", "DATA_REWARDS", RewardOperation);
  private readonly news = this.publicList("news", "DATA_NEWS", NewsOperation);
  private readonly coupons = this.publicList("coupons", "DATA_COUPONS", CouponOperation);
  /**
   * Refreshes after 5 seconds where the other lists here use 60.
   */
  private readonly vouchers = this.list<Voucher[]>("vouchers", 5, {
    member: {
      key: ManagersConstants.DATA_VOUCHERS,
      read: (onSuccess) => new VoucherOperation().Gets({}, undefined, onSuccess),
    },
  });
  private readonly boosters = this.publicList("boosters", "DATA_BOOSTERS", BoosterOperation);
  /**
   * The event is "savingCard", without an s, unlike the field. A page that waits for "savingCards"
   * would match no list, and whenLoaded would then read at once instead of waiting.
   */
  private readonly savingCards = this.publicList("savingCard", "DATA_SAVING_CARDS", SavingCardOperation);
  private readonly messageCampaigns = this.list<MessageCampaign[]>("messageCampaign", 60, {
    member: {
      key: ManagersConstants.DATA_MESSAGE_CAMPAIGN,
      read: (onSuccess) => new MessageCampaignOperation().Gets(undefined, onSuccess),
    },
  });

  /**
   * These fields must stay below the lists, as initializers run from top to bottom. The functions
   * are taken off their list, so get and getFresh must not rely on the object they are called on.
   */
  getRewards = this.rewards.get;
  getNews = this.news.get;
  getCoupons = this.coupons.get;
  getFreshCoupons = this.coupons.getFresh;
  getVouchers = this.vouchers.get;
  getFreshVouchers = this.vouchers.getFresh;
  getBoosters = this.boosters.get;
  getSavingCards = this.savingCards.get;
  getFreshSavingCards = this.savingCards.getFresh;
  getMessageCampaigns = this.messageCampaigns.get;

  /**
   * Starts the refreshes without waiting for them; the isLoading getters and the events tell when
   * each has ended. The guest flag must be right beforehand, since it decides which source is
   * read. At a sign-in, ConnectManager therefore clears it first.
   */
  getFreshData() {
    this.rewards.refresh();
    this.news.refresh();
    this.coupons.refresh();
    this.vouchers.refresh();
    this.boosters.refresh();
    this.savingCards.refresh();
    this.messageCampaigns.refresh();
  }

  get isLoadingReward() {
    return this.rewards.isLoading;
  }

  get isLoadingNews() {
    return this.news.isLoading;
  }

  get isLoadingCoupons() {
    return this.coupons.isLoading;
  }

  get isLoadingVouchers() {
    return this.vouchers.isLoading;
  }

  get isLoadingBoosters() {
    return this.boosters.isLoading;
  }

  get isLoadingSavingCard() {
    return this.savingCards.isLoading;
  }

  get isLoadingMessageCampaign() {
    return this.messageCampaigns.isLoading;
  }

  /** Guests get such a list in the language of the moment; it is stored beside the members' one. */
  private publicList<T>(event: string, key: PublicKey, Operation: new () => PublicOperation<T>) {
    // Members and guests have separate storage keys, so neither overwrites the other's list:
    // DATA_NEWS leads to the constants DATA_NEWS and DATA_NEWS_ANONYMOUS. The "as const" keeps the
    // derived name a literal type, which lets the compiler check that the constant exists.
    return this.list<T>(event, 60, {
      member: {
        key: ManagersConstants[key],
        read: (onSuccess) => new Operation().Gets({}, undefined, onSuccess),
      },
      guest: {
        key: ManagersConstants[`${key}_ANONYMOUS` as const],
        // Being a function, this picks up the language at each request, so a refresh after a
        // change of language asks for the new one.
        read: (onSuccess) =>
          new Operation().GetsAnonymous(this._languageManager.language, undefined, onSuccess),
      },
    });
  }
}
