/*
 * Describes the calls on a basket, from reading and saving it to checking in and paying, and wraps
 * them in an operation. Entries made with onService carry a second name for the service side, such
 * as validateBasket for isValideBasket.
 */
import type { Parameter } from "framework";
import { ApiEndpoints } from "../ApiEndpoints";
import { get, post } from "../Call";
import { operation } from "../PlatformOperation";
import { onService, service, type Unused } from "../PlatformService";
import type { Basket, OrderTypeChange } from "../records/ordering";
import { MockBasketService } from "./MockBasketService";

/**
 * Shared by Post and Save, so a change here alters both.
 */
const save = (_params: Unused, basket: Basket) => post<Basket>(ApiEndpoints.POST_MO_BASKET).body(basket);

export class BasketService extends service({
  Gets: (_params?: Unused) => get<Basket[]>(ApiEndpoints.GET_MO_BASKETS),
  Get: (basketId: number) => get<Basket>(ApiEndpoints.GET_MO_BASKETS, basketId),
  // Starts from the plain GET of the basket and adds one query value per parameter; an empty list
  // sends the same request as Get.
  GetWithParams: (basketId: number, parameters: Parameter[]) =>
    parameters.reduce(
      (call, { key, value }) => call.query({ [key]: value }),
      get<Basket>(ApiEndpoints.GET_MO_BASKETS, basketId),
    ),
  Post: save,
  Save: save,
  /** Gives 1 when the basket can be ordered as it is. */
  isValideBasket: onService("validateBasket", (basketId: number) =>
    get<unknown>(ApiEndpoints.GET_MO_VALIDATEBASKET, basketId),
  ),
  checkIn: (basketId: number, name: string) =>
    post<unknown>(ApiEndpoints.POST_MO_CHECKIN).body({ basketId, name }),
  // Same address as checkIn, but the body has no name.
  checkInForTicket: (basketId: number) => post<unknown>(ApiEndpoints.POST_MO_CHECKIN).body({ basketId }),
  freeBasket: (basketId: number) =>
    post(ApiEndpoints.POST_MO_FREEBASKET).body({ basketId }).gives(0).quietly(),
  cashBasket: (basketId: number) => post(ApiEndpoints.POST_MO_CASH).body({ basketId }).gives(0),
  GetCrossSellOfBasket: (basketId: number) => get<unknown>(ApiEndpoints.GET_MO_CROSSSELL, basketId),
  Duplicate: onService("duplicate", (basketId: number) =>
    get<Basket>(ApiEndpoints.GET_MO_DUPLICATE, basketId),
  ),
  ChangeOrderType: onService("changeOrderType", (change: OrderTypeChange) =>
    post(ApiEndpoints.POST_MO_CHANGEORDERTYPE).body(change).gives(0),
  ),
}) {}

export class BasketOperation extends operation(BasketService) {
  /**
   * Set after the base constructor has finished, so that constructor cannot read it. Instances
   * hold their own mock but share its sample baskets.
   */
  protected readonly _mockService = new MockBasketService();
}
