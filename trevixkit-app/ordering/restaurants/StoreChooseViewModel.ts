/*
 * Derives the store lists for the view and carries out its presses: beginning an order, switching
 * between the short and the full form, and changing the filter. The filter matters twice, as it
 * narrows the full list and also decides which page follows a chosen store.
 */
import { ContentViewModel } from "framework";
import { GuestHelper, type Store } from "platform-client";
import { createRef } from "react";
import { Keyboard, type TextInput } from "react-native";
import { beginOrder } from "../beginOrder";
import { orderTypeChangePopup } from "../orderType/OrderTypeChangePopup";
import type { ChooseRestaurantParameters } from "./ChooseRestaurantViewModel";
import type { StoreChooseProps, StoreChooseState, StoreChooseView } from "./StoreChooseView";
import { firstOpenStores, searchStores } from "./storeLists";

export class StoreChooseViewModel extends ContentViewModel<StoreChooseProps, StoreChooseState> {
  readonly field = createRef<TextInput>();

  constructor(view: StoreChooseView) {
    super(view);
    const filterType = this.parameters<ChooseRestaurantParameters>()?.orderType;
    this.initialState({ showAllStore: Boolean(filterType), searchTxt: "", filterType });
  }

  getClosestOpenStores() {
    return firstOpenStores(this.props().stores);
  }

  /**
   * A guest gets an empty list, whatever the stores say.
   */
  getFavoriteStores() {
    return GuestHelper.getGuest() ? [] : this.props().stores.filter(({ isFavorite }) => isFavorite);
  }

  getAllStore() {
    return searchStores(this.props().stores, this.state().searchTxt, this.state().filterType);
  }

  /**
   * With a filter the order type is already known, so it goes into the order and the menu opens.
   * Without one, the order-type page comes first and receives the coupon's data.
   */
  handleClickOnStore = (store: Store) => {
    const { couponId, category, orderTypesIds: orderTypeIds, notifyLoading } = this.props();
    const { filterType } = this.state();
    const open = () => {
      if (filterType) this.navigate("menu");
      else this.navigate("chooseordertype", false, { couponId, category, orderTypeIds });
    };
    return beginOrder(this, { store, orderType: filterType, onWait: notifyLoading, open });
  };

  /**
   * The early return also stops the loop that focusing the field would start. Focus is set in the
   * callback, once the new form is drawn.
   */
  handleShowAllStore(showAllStore: boolean) {
    if (showAllStore === this.state().showAllStore) return;
    this.props().handleShowAllStore(showAllStore);
    if (showAllStore) {
      this.setField({ showAllStore }, () => this.field.current?.focus());
    } else {
      Keyboard.dismiss();
      this.setField({ showAllStore, searchTxt: "", filterType: undefined });
    }
  }

  onPressChangeFilter = () => {
    Keyboard.dismiss();
    this.showPopUp(
      orderTypeChangePopup({ handleChangeOrderType: (filterType) => this.setField({ filterType }) }),
    );
  };
}
