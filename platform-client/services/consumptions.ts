/*
 * Describes the calls that use up or collect loyalty benefits: rewards, coupons, vouchers, saving
 * cards and points. Verb and address are chosen separately, so constants starting with GET also
 * serve post and put here. Since some reads activate what they read, do not send them to preload a
 * page or repeat them without thought.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put } from "../Call";
import { operation } from "../PlatformOperation";
import { refused, service, type Unused } from "../PlatformService";
import type {
  CouponConsumption,
  PointsTransfer,
  SavingCardClaim,
  TemporaryLoyaltyCard,
  Voucher,
} from "../records/loyalty";

// Reading a consumption of a reward or a coupon activates it.

export class RewardConsumptionService extends service(
  {
    /** The code to show at the till. */
    Get: (rewardId: number) => get<string>(ApiEndpoints.GET_L_REWARDCONSUMPTION, "ActivateById", rewardId),
  },
  { needsData: true },
) {}
export class RewardConsumptionOperation extends operation(RewardConsumptionService) {}

export class CouponConsumptionService extends service(
  {
    Get: (couponId: number | string) =>
      get<CouponConsumption>(ApiEndpoints.GET_L_COUPONCONSUMPTION, couponId),
  },
  { needsData: true },
) {}
export class CouponConsumptionOperation extends operation(CouponConsumptionService) {}

/**
 * One address serves the three entries: GET without an id lists, GET with an id reads one voucher,
 * and PUT with an id plays it.
 */
export class VoucherConsumptionService extends service(
  {
    Get: (id: number) => get(ApiEndpoints.GET_L_VOUCHERCONSUMPTION, id),
    Gets: (_params?: Unused) => get(ApiEndpoints.GET_L_VOUCHERCONSUMPTION),
    /** Plays the scratch game; its first consumption tells what was won. */
    Use: (voucherId: number) => put<Voucher>(ApiEndpoints.GET_L_VOUCHERCONSUMPTION, voucherId),
  },
  { needsData: true },
) {}
export class VoucherConsumptionOperation extends operation(VoucherConsumptionService) {}

export class TemporaryLoyaltyCardService extends service(
  { Get: (_params?: Unused) => get<TemporaryLoyaltyCard>(ApiEndpoints.GET_L_TEMPORARYLOYALTYCARD) },
  { needsData: true },
) {}
export class TemporaryLoyaltyCardOperation extends operation(TemporaryLoyaltyCardService) {}

/**
 * The part after the shared address selects the action, as in ActivateById/5 or
 * ConfirmSavingCardConsumptions/5.
 */
export class SavingCardConsumptionService extends service(
  {
    /** The platform wants a GET here, without the body. */
    Post: (savingCardId: number, _body?: unknown) =>
      get(ApiEndpoints.GET_L_SAVINGCARDCONSUMPTION, "ActivateById", savingCardId),
    // The id travels in the body as {"id":5}, not in the path.
    Claim: (savingCardId: number) =>
      post<SavingCardClaim>(ApiEndpoints.GET_L_SAVINGCARDCONSUMPTION, "Claim").body({ id: savingCardId }),
    // A GET that confirms something; callers receive 0 in place of the answer.
    ConfirmSavingCardConsumptions: (id: number) =>
      get(ApiEndpoints.GET_L_SAVINGCARDCONSUMPTION, "ConfirmSavingCardConsumptions", id).gives(0),
  },
  { needsData: true },
) {}
export class SavingCardConsumptionOperation extends operation(SavingCardConsumptionService) {}

export class ManualEarnedPointsService extends service(
  {
    // The transfer is sent as given, so an empty message still appears in the body.
    Post: (_params: Unused, transfer: PointsTransfer) =>
      post(ApiEndpoints.POST_L_MANUAL_EARNED_POINTS).body(transfer),
  },
  { needsData: true },
) {
  /**
   * Instance fields win over inherited methods of the same name, so these refusals hold even if
   * the base class has its own.
   */
  Get = refused;
  GetsAnonymous = refused;
}
export class ManualEarnedPointsOperation extends operation(ManualEarnedPointsService) {
  /**
   * Repeated on the operation, so that Get is refused at this level too.
   */
  Get = refused;
}
