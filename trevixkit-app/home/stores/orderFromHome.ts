import { EnvHelper, GuestHelper, type OrderTypes, type Store } from "platform-client";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { type OrderStart, orderFrom, type Page } from "../../ordering/beginOrder";
import { offers } from "../../stores/storeFacts";

/** The home shows its stores to guests too, and in an app that takes no orders. */
export async function orderFromHome(
  page: Page,
  store: Store,
  order: OrderTypes,
  onWait: OrderStart["onWait"],
) {
  if (!offers(store, order)) return;
  if (!EnvHelper.isClickCollect()) FunctionConstants.NAVIGATE_TO_MAP({ store });
  else if (GuestHelper.getGuest()) page.showPopUp(SettingConstants.getPopupLogin());
  else await orderFrom(page, store, order, onWait);
}
