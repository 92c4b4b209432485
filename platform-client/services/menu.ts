import { ApiEndpoints } from "../ApiEndpoints";
import { get } from "../Call";
import { operation } from "../PlatformOperation";
import { service } from "../PlatformService";
import type { MenuRequest, MenuResponse } from "../records/menu";

const above0 = (id?: number | null) => (id && id > 0 ? id : undefined);

/** Month, day and year, as the platform reads them. */
const dateText = (date: Date) => [date.getMonth() + 1, date.getDate(), date.getFullYear()].join("/");

export class MenuService extends service(
  {
    Get: (request: MenuRequest) =>
      get<MenuResponse>(ApiEndpoints.GET_MO_PRODUCT_MENU).query({
        orderSourceId: above0(request.orderSourceId),
        orderTypeId: above0(request.orderTypeId),
        storeId: above0(request.storeId),
        brandId: above0(request.brandId),
        languageCode: request.language || undefined,
        deliveryProviderId: above0(request.deliveryProviderId),
        orderDate: request.orderDate && dateText(request.orderDate),
      }),
  },
  { needsData: true },
) {}
export class MenuOperation extends operation(MenuService) {}
