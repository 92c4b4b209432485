import { ApiEndpoints } from "../ApiEndpoints";
import { get, post } from "../Call";
import { operation } from "../PlatformOperation";
import { refused, service, type Unused } from "../PlatformService";
import type { PaymentRequest, PaymentTransaction } from "../records/ordering";

export class PaymentService extends service({
  Post: (_params: Unused, request: PaymentRequest) =>
    post<PaymentTransaction>(ApiEndpoints.POST_MO_PAYMENT).body(request).givesDataOrBody(),
  PostWithoutPSP: (_params: Unused, request: PaymentRequest) =>
    post(ApiEndpoints.POST_MO_PAYMENT_WITHOUT_PSP).body(request).givesBody<unknown>(),
  /** The status is the whole body: "init" while the buyer has not paid yet. */
  GetStatus: (transactionId: PaymentTransaction["transactionId"]) =>
    get(ApiEndpoints.GET_MO_PAYMENT_STATUS, transactionId).quietly().givesBody<string>(),
  GetPublicKeyByStoreId: (storeId: number) => get<string>(ApiEndpoints.POST_MO_PAYMENT).query({ storeId }),
}) {}
export class PaymentOperation extends operation(PaymentService) {}

export class PromoCodeService extends service({
  /** Gives the id of the menu's coupon that the code unlocks. */
  Post: (_params: Unused, promoCode: { code: string }) =>
    post<string>(ApiEndpoints.POST_MO_PROMOCODE).body(promoCode),
}) {}
export class PromoCodeOperation extends operation(PromoCodeService) {
  Get = refused;
}
