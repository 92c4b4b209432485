import { showAlert } from "device/alert";
import type { AppState } from "device/appState";
import { isOnline } from "device/network";
import { readPosition } from "device/position";
import { Application, ContentViewModel, type Position } from "framework";
import {
  type Basket,
  BasketStatus,
  GuestHelper,
  ManagersConstants,
  newestFirst,
  type OrderTypes,
  type Store,
} from "platform-client";
import { createRef } from "react";
import { Keyboard } from "react-native";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Pager } from "../../Common/Widgets/Pager";
import { loadMenuOf, orderAgain } from "../../reorder/pastOrders";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { isOpenOrder, retrieveOrder } from "../restaurantBasket";
import type { ChooseRestaurantState, ChooseRestaurantView } from "./ChooseRestaurantView";
import { markAndSort } from "./storeLists";

export interface ChooseRestaurantParameters {
  /** A coupon that is brought along, with the stores and order types in which it holds: all, unless some are named. */
  couponId?: number;
  category?: string;
  storesCoupon?: number[];
  orderTypeCoupon?: OrderTypes[];
  /** Opens the list of all stores, filtered by it. */
  orderType?: OrderTypes;
}

export class ChooseRestaurantViewModel extends ContentViewModel<object, ChooseRestaurantState> {
  readonly pager = createRef<Pager>();
  private readonly _orderingManager = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly given = this.parameters<ChooseRestaurantParameters>() ?? {};
  private hasLoaded = false;
  private _alreadyNavigated = false;

  constructor(view: ChooseRestaurantView) {
    super(view);
    const { couponId = 0, category = "", orderTypeCoupon, orderType } = this.given;
    this.initialState({
      page: 0,
      stores: [],
      baskets: GuestHelper.getGuest() ? [] : undefined,
      orderTypesIds: orderTypeCoupon,
      couponId,
      category,
      showAllStores: Boolean(orderType),
      isLoading: false,
      isRefreshingOrder: false,
    });
  }

  componentDidMount() {
    this.load();
  }

  /** A guest may sign in without leaving the page. */
  componentDidUpdate() {
    this.load();
  }

  /** A restaurant may have opened since. Without a network the visitor keeps the list, and knows why. */
  async onBackground(state: AppState) {
    if (state !== "active" || !this.hasLoaded || !(await isOnline())) return;
    this._orderingManager.renewStores((stores) => this.handleStores(stores));
  }

  isWaiting() {
    const isBusy =
      this._basketManager.isLoading || this._orderingManager.isLoadingStores || this.state().isLoading;
    return isBusy && !GuestHelper.getGuest();
  }

  /** For the bar: not an order that is placed already, nor the ticket shop's. */
  getOpenOrder() {
    const { basket } = this.state();
    return basket && isOpenOrder(basket) && this.storeOf(basket)?.isClickAndCollectEnabled
      ? basket
      : undefined;
  }

  changePage(page: number, animated = true) {
    Keyboard.dismiss();
    this.setField({ page });
    this.pager.current?.goTo(page, animated);
  }

  refreshBaskets = () => {
    this.setField({ isRefreshingOrder: true }, () => this.readBaskets());
  };

  navigateToSummary = () =>
    this.behindVeil(async () => {
      const isReady = await this.setStore().catch(() => false);
      if (isReady && this.isMounted)
        this.navigate(SettingConstants.OPEN_ORDER_REDIRECT_TO_SUMMARY ? "summary" : "menu");
    });

  orderAgain = (past: Basket) => this.behindVeil(() => orderAgain(this, past, () => this.setStore()));

  private load() {
    if (this.hasLoaded || GuestHelper.getGuest()) return;
    this.hasLoaded = true;
    const lists = this._orderingManager;
    readPosition().then(
      (position) => this.handlePosition(position),
      () => {},
    );
    lists.getFreshData([]);
    lists.whenLoaded("stores", () => {
      // The veil goes, also when no list follows.
      this.show({});
      lists.getStores(
        (stores) => this.handleStores(stores),
        () => this.show({ hasNoStores: this.state().stores.length === 0 }),
      );
    });
    retrieveOrder().then(() => this.followBasket());
    this.readBaskets();
    this.show({});
  }

  private readBaskets() {
    const lists = this._orderingManager;
    // A pull that fails brings no list, and its indicator must end all the same.
    if (this.state().isRefreshingOrder) lists.getFreshData(["stores", "address"]);
    lists.whenLoaded("baskets", () => {
      this.show({ isRefreshingOrder: false });
      lists.getBaskets(
        (baskets) => this.show({ baskets: newestFirst(baskets), hasNoHistory: false }),
        () => this.show({ hasNoHistory: !this.state().baskets }),
      );
    });
  }

  private handleStores(stores: Store[]) {
    if (!this.isMounted) return;
    const sorted = markAndSort(stores, this.given.storesCoupon, this.state().userPosition);
    this.setField({ stores: sorted, hasNoStores: false }, () => this.followBasket());
  }

  private handlePosition(userPosition: Position) {
    // After the drawing, so that a list delivered at this very moment is the one that is sorted.
    this.show({ userPosition }, () =>
      this.show({ stores: StoreDistanceHelper.sortStoresLatLng(userPosition, [...this.state().stores]) }),
    );
  }

  /** An order that waits for its check-in comes before a new one. */
  private followBasket() {
    if (!this.isMounted || this._basketManager.isLoading) return;
    const basket = this._basketManager.getBasket();
    const store = this.storeOf(basket);
    this.setField({ basket });
    if (store && basket.products?.length) this._basketManager.setStore(store);
    if (basket.status === BasketStatus.TOPAY && basket.orderNumber)
      this.openPayment("ordernumber", { basket });
    else if (store && basket.status === BasketStatus.TOPAY)
      this.openPayment("waitingOrder", { page: "home" });
    else if (store && basket.status === BasketStatus.PAID)
      this.openPayment("result", { page: "home", basket });
  }

  private openPayment(page: string, parameters: object) {
    if (this._alreadyNavigated) return;
    this._alreadyNavigated = true;
    this.navigateToModulePage(ModulesConstants.MODULE_PAYMENT, page, true, parameters);
  }

  /** Readies the store of the current basket, with a fresh menu. A failed request is thrown. */
  private async setStore() {
    const basket = this._basketManager.getBasket();
    const store = this.storeOf(basket);
    if (!store) return false;
    if ((await loadMenuOf(store, basket)) || store.id <= 0) return true;
    if (this.isMounted) {
      showAlert(this.translate("store.unavailable.title"), this.translate("store.unavailable.desc"), [
        {
          text: this.translate("store.unavailable.back"),
          style: "cancel",
          onPress: () => this.navigate("home"),
        },
      ]);
    }
    return false;
  }

  private storeOf({ storeId }: Basket) {
    return this.state().stores.find(({ id }) => id === storeId);
  }

  private async behindVeil(errand: () => Promise<void>) {
    if (this.state().isLoading) return;
    this.show({ isLoading: true });
    await errand();
    this.show({ isLoading: false, basket: this._basketManager.getBasket() });
  }

  private show(fields: Partial<ChooseRestaurantState>, onShown?: () => void) {
    if (this.isMounted) this.setField(fields, onShown);
  }
}
