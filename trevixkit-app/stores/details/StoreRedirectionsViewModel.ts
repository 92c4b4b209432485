/*
 * Decides which actions a store offers and carries them out. `getActions` filters the configured
 * list and keeps its order; `onPress` then either begins an order or opens a link for the map, the
 * page or a call.
 */
import { canOpenLink, openLink } from "device/links";
import { EnvHelper, RedirectionStoreType, type Store } from "platform-client";
import { Platform } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { beginOrder } from "../../ordering/beginOrder";
import { callLink, mapLink } from "./storeLinks";

const { CC, MAP, URL, PHONE } = RedirectionStoreType;

export class StoreRedirectionsViewModel extends PlainViewModel<{ store: Store }> {
  /**
   * Follows `onWait`: while an order is being prepared, further presses do nothing.
   */
  private isOrdering = false;

  getActions() {
    const { store } = this.props();
    return RenderConstants.REDIRECTION_FROM_STORE_LIST.filter((action) => {
      if (action === CC) return EnvHelper.isClickCollect() && store.isClickAndCollectEnabled;
      if (action === URL) return store.url && SettingConstants.SHOW_STORE_BOOKING;
      // Actions other than the three tested here, such as `MAP`, pass unconditionally. An empty
      // phone number hides the call just as a missing one does.
      return action !== PHONE || (store.phone && SettingConstants.SHOW_STORE_PHONE_NUMBER);
    });
  }

  onPress(action: RedirectionStoreType) {
    const { store } = this.props();
    if (action === CC) this.order(store);
    else if (action === MAP) open(mapLink(store, Platform.OS));
    else if (action === URL) open(store.url);
    else if (action === PHONE) open(callLink(store, Platform.OS));
  }

  private order(store: Store) {
    if (this.isOrdering) return;
    beginOrder(this, {
      store,
      onWait: (isWaiting) => {
        this.isOrdering = isWaiting;
      },
      // The store travels with the navigation, so the page "chooseordertype" gets it as a
      // parameter.
      open: () =>
        this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "chooseordertype", true, { store }),
    });
  }
}

/** Nothing happens on a phone that has no app for it. */
async function open(link?: string) {
  // `onPress` does not wait for the result, so a failure is caught here; otherwise it would end as
  // an unhandled rejection.
  try {
    if (link && (await canOpenLink(link))) await openLink(link);
  } catch (failure) {
    console.warn(failure);
  }
}
