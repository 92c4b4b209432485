/*
 * Asks the platform about stores and keeps the delivery addresses of members. Stores come from two
 * sets of endpoints, one for ordering and one for loyalty, and both services use the same names
 * for the list, the anonymous list and the question whether a store takes orders. Each service is
 * a table of calls that build a request, and operation derives a second class from it. The address
 * calls are wrapped by errorFirst or successFirst, which differs from call to call.
 */
import type { ErrorCallback, SuccessCallback } from "framework";
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post, put, remove } from "../Call";
import type { ClosingTypes, OrderSources, OrderTypes } from "../enums";
import { operation } from "../PlatformOperation";
import { errorFirst, onService, refused, service, successFirst, type Unused } from "../PlatformService";
import type { MemberAddress, Store } from "../records/ordering";

/** The stores as the ordering part of the platform knows them. */
export class StoreServiceOrdering extends service({
  Get: ({ storeId, language }: { storeId: number; language: string }) =>
    get<Store>(ApiEndpoints.GET_MO_STORE_BY_ID, storeId, language),
  Gets: (_params?: Unused) => get<Store[]>(ApiEndpoints.GET_MO_STORES),
  GetsAnonymous: ({ language }: { language: string }) =>
    get<Store[]>(ApiEndpoints.GET_MO_STORE_BY_ID, language),
  IsClickAndCollectEnable: onService("isClickAndCollectEnabled", (storeId: number, isKiosk?: boolean) =>
    get<boolean>(ApiEndpoints.GET_TX_STORES_ISCCENABLE).query({ storeId, isKiosk: isKiosk ?? false }),
  ),
  // The answer is one of ClosingTypes and not a boolean, so a caller has to compare it. The store
  // goes beside the endpoint, the order type and the source go in the query.
  canOrderFromStore: (storeId: number, orderType: OrderTypes, source: OrderSources) =>
    get<ClosingTypes>(ApiEndpoints.GET_MO_STORES_CANORDERFROMSTORE, storeId)
      .query({ orderType, source })
      .quietly(),
}) {}
export class StoreOperation extends operation(StoreServiceOrdering) {}

/** The stores as the loyalty part of the platform knows them. */
export class StoreServiceApp extends service({
  Gets: (_params?: Unused) => get<Store[]>(ApiEndpoints.GET_TX_APP_STORES),
  GetsAnonymous: ({ language }: { language: string }) =>
    get<Store[]>(ApiEndpoints.GET_TX_APP_ANONYMOUS_STORES, language),
  canOrderFromStore: (storeId: number, orderType: OrderTypes, source: OrderSources) =>
    get<ClosingTypes>(ApiEndpoints.GET_TX_APP_STORES_CANORDERFROMSTORE, storeId)
      .query({ orderType, source })
      .quietly(),
}) {
  /**
   * A single store can be asked for through StoreServiceOrdering; here the name Get exists on the
   * instance but holds refused instead of a request.
   */
  Get = refused;
}
export class StoreOperationApp extends operation(StoreServiceApp) {}

/** Where members want orders delivered. */
export class AddressService extends service({
  Gets: errorFirst((_params?: Unused) => get<MemberAddress[]>(ApiEndpoints.GET_TX_ADDRESS)),
  Post: errorFirst((_params: Unused, address: MemberAddress) =>
    post<MemberAddress>(ApiEndpoints.POST_TX_ADDRESS).body(address),
  ),
  Put: successFirst((address: MemberAddress) => put(ApiEndpoints.PUT_TX_ADDRESS).body(address).gives(0)),
  Delete: errorFirst(({ id }: MemberAddress) =>
    remove(ApiEndpoints.DELETE_TX_ADDRESS, id).only200().gives(id),
  ),
  GetNearestAvailableStores: errorFirst((addressId: number) =>
    get<unknown>(ApiEndpoints.GET_MO_STORES, "GetNearestAvailableStore").query({
      addressId,
      deliveryProviderId: 8,
    }),
  ),
  GetDeliveryInformation: errorFirst((second: number, first: number) =>
    get<unknown>(ApiEndpoints.GET_MO_STORES, "GetDeliveryInformation", second, first),
  ),
}) {}
/**
 * GetDeliveryInformation(3, 7) on this class calls the service with 7 and 3, which puts 7 before 3
 * after the endpoint. The callbacks keep their order, the one for errors first.
 */
export class AddressOperation extends operation(AddressService) {
  /** The service takes the two values the other way round. */
  GetDeliveryInformation = (
    first: number,
    second: number,
    onError?: ErrorCallback | null,
    onSuccess?: SuccessCallback<unknown> | null,
  ) => new AddressService().GetDeliveryInformation(second, first, onError, onSuccess);
}
