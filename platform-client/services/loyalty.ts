import type { ErrorCallback, SuccessCallback } from "framework";
import { ApiEndpoints } from "../ApiEndpoints";
import { get } from "../Call";
import { operation, PlatformOperation } from "../PlatformOperation";
import { service, type Unused } from "../PlatformService";
import type {
  Booster,
  Coupon,
  MessageCampaign,
  NewsItem,
  Reward,
  SavingCard,
  Voucher,
} from "../records/loyalty";

export class NewsService extends service({
  Gets: (_params?: Unused) => get<NewsItem[]>(ApiEndpoints.GET_L_NEWS),
  GetsAnonymous: (language: string) => get<NewsItem[]>(ApiEndpoints.GET_L_NEWS_ANONYMOUS, language),
}) {}
export class NewsOperation extends operation(NewsService) {}

export class BoosterService extends service({
  Gets: (_params?: Unused) => get<Booster[]>(ApiEndpoints.GET_L_BOOSTER),
  GetsAnonymous: (language: string) => get<Booster[]>(ApiEndpoints.GET_L_BOOSTER_ANONYMOUS, language),
}) {}
export class BoosterOperation extends operation(BoosterService) {}

export class CouponService extends service({
  Get: (id: number) => get<Coupon>(ApiEndpoints.GET_L_COUPON, id),
  Gets: (_params?: Unused) => get<Coupon[]>(ApiEndpoints.GET_L_COUPONS),
  GetsAnonymous: (language: string) => get<Coupon[]>(ApiEndpoints.GET_L_COUPONS_ANONYMOUS, language),
}) {}
export class CouponOperation extends operation(CouponService) {}

export class RewardService extends service({
  Gets: (_params?: Unused) => get<Reward[]>(ApiEndpoints.GET_L_REWARD),
  GetsAnonymous: (language: string) => get<Reward[]>(ApiEndpoints.GET_L_REWARD_ANONYMOUS, language),
}) {}
export class RewardOperation extends operation(RewardService) {}

export class VoucherService extends service({
  Get: (id: number) => get<Voucher>(ApiEndpoints.GET_L_VOUCHER, id),
  Gets: (_params?: Unused) => get<Voucher[]>(ApiEndpoints.GET_L_VOUCHER),
}) {}
export class VoucherOperation extends operation(VoucherService) {}

export class SavingCardService extends service({
  Get: (id: number) => get<SavingCard>(ApiEndpoints.GET_L_SAVINGCARD, id),
  Gets: (_params?: Unused) => get<SavingCard[]>(ApiEndpoints.GET_L_SAVINGCARDS),
  GetsAnonymous: (language: string) => get<SavingCard[]>(ApiEndpoints.GET_L_SAVINGCARDS_ANONYMOUS, language),
}) {}
export class SavingCardOperation extends operation(SavingCardService) {}

export class MessageCampaignService extends service({
  Gets: (_params?: Unused) => get<MessageCampaign[]>(ApiEndpoints.GET_TX_MESSAGE_CAMPAIGNS),
}) {}
export class MessageCampaignOperation extends PlatformOperation<MessageCampaignService> {
  constructor() {
    super(new MessageCampaignService());
  }

  /** Unlike the other lists, this one takes no parameters: the callbacks come first. */
  Gets(onError?: ErrorCallback | null, onSuccess?: SuccessCallback<MessageCampaign[]>) {
    return this._service.Gets({}, onSuccess, onError);
  }
}
