/*
 * Describes the read calls for products, store brands and the ways to pay, with an operation
 * around each service. Most take a store id, placed in the path or in the query depending on the
 * call.
 */
import { ApiEndpoints } from "../ApiEndpoints";
import { get } from "../Call";
import { operation } from "../PlatformOperation";
import { onService, refused, service, type Unused } from "../PlatformService";

// No page reads these records yet: nothing is known of their fields.

interface ProductsOfStore {
  storeId: number;
  isKiosk?: boolean;
  hasRewards?: boolean;
  hasCoupons?: boolean;
}

/**
 * A flag left out becomes false, so the query carries the three of them: hasRewards alone gives
 * isKiosk=false&hasRewards=true&hasCoupons=false.
 */
const flags = ({ isKiosk = false, hasRewards = false, hasCoupons = false }: ProductsOfStore) => ({
  isKiosk,
  hasRewards,
  hasCoupons,
});

export class ProductService extends service({
  Gets: (params: ProductsOfStore) =>
    get<unknown[]>(ApiEndpoints.GET_MO_PRODUCT, params.storeId).query(flags(params)),
  GetsAnonymous: onService("GetsProductsAnonymous", (params: ProductsOfStore & { language: string }) =>
    get<unknown[]>(ApiEndpoints.GET_MO_PRODUCT_ANONYMOUS, params.storeId, params.language).query(
      flags(params),
    ),
  ),
}) {}
export class ProductOperation extends operation(ProductService) {}

export class StoreBrandService extends service({
  Gets: (storeId: number) => get<unknown[]>(ApiEndpoints.GET_MO_STORE_BRAND, storeId),
}) {
  /**
   * Brands can be read through Gets alone; these two names share one refusal.
   */
  Get = refused;
  GetsAnonymous = refused;
}
export class StoreBrandOperation extends operation(StoreBrandService) {}

export class PaymentMethodService extends service({
  // Sends the store as ?storeId=3 and gives the whole body, whereas GetsV2 puts it in the path and
  // gives the data.
  Gets: (storeId: number) =>
    get<unknown[]>(ApiEndpoints.GET_MO_PAYMENTMETHODS).query({ storeId }).givesBody(),
  GetsV2: (storeId: number) => get<unknown[]>(ApiEndpoints.GET_MO_PAYMENTMETHODS, storeId),
}) {}
export class PaymentMethodOperation extends operation(PaymentMethodService) {}

export class PaymentSourceService extends service({
  // The call gives the whole body, while completesWith picks the data inside it.
  Gets: (_params?: Unused) =>
    get<unknown[]>(ApiEndpoints.GET_MO_PAYMENTSOURCE)
      .givesBody()
      .completesWith((response) => response.data.data),
}) {}
export class PaymentSourceOperation extends operation(PaymentSourceService) {}
