/*
 * Carries out the presses on a store's card: the map, the heart, a new order and the way back to
 * an open basket. The two ways to order share isLoading: while it is true, both return at once, so
 * a second tap starts nothing. Reopening a basket waits for the platform several times, and the
 * card may be gone by then, so isMounted is checked before the state, the store or the page
 * changes.
 */
import { Application, type ContentView, ContentViewModel, type Position } from "framework";
import {
  type Basket,
  ErrorManagementHelper,
  ManagersConstants,
  OrderSources,
  type OrderTypes,
  type Store,
} from "platform-client";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { takesOrders } from "../../ordering/beginOrder";
import { MenuPageHelper } from "../../ordering/MenuPageHelper";
import { showOrderingOnboarding } from "../../ordering/onboarding/showOrderingOnboarding";
import { PopupInfoView } from "../../ordering/popups/PopupInfoView";
import { orderFromHome } from "./orderFromHome";

export interface StoreHeaderItemProps {
  store: Store;
  /** The member's current one, of whatever store. */
  basket?: Basket;
  userPosition?: Position;
  /** The card's place in its row. */
  index: number;
}

export interface StoreHeaderItemState {
  isLoading: boolean;
  /**
   * Starts from the store's own flag and afterwards changes with the answer to a press on the
   * heart.
   */
  isFavorite: boolean;
}

export class StoreHeaderItemViewModel extends ContentViewModel<StoreHeaderItemProps, StoreHeaderItemState> {
  constructor(view: ContentView<StoreHeaderItemProps, StoreHeaderItemState>) {
    super(view);
    this.initialState({ isLoading: false, isFavorite: Boolean(this.props().store.isFavorite) });
  }

  handleOnClick = () => FunctionConstants.NAVIGATE_TO_MAP({ store: this.props().store });

  onPressHeart = async () => {
    const profile = Application.current.resolve(KitManagers.ADVANCEPROFILE_MANAGER);
    const isFavorite = await profile.toggleFavoriteStore(this.props().store.id);
    // Undefined means there is no new value: the heart stays as it is and no message appears.
    if (isFavorite !== undefined) this.handleUpdateFavStoreSucces(isFavorite);
  };

  handleUpdateFavStoreSucces(isFavorite: boolean) {
    // Only the state needs the card to be there. The stores are fetched again in either case, and
    // the success message waits for their callback.
    if (this.isMounted) this.setField({ isFavorite });
    Application.current
      .resolve(ManagersConstants.MANAGERS_MO)
      .getFreshStores(() =>
        ErrorManagementHelper.getErrorWithKey("update.favstore.success", ColorConstants.SUCCESS),
      );
  }

  onPressOrderType = (orderType: OrderTypes) => {
    if (this.state().isLoading) return;
    showOrderingOnboarding(this, orderType);
    // orderFromHome gets a setter for isLoading, through which it can show and lift the veil
    // during its own steps.
    orderFromHome(this, this.props().store, orderType, (isLoading) => this.setField({ isLoading }));
  };

  onPressExistingOrder = async () => {
    const { basket } = this.props();
    if (!basket || this.state().isLoading) return;
    this.setField({ isLoading: true });
    // The product manager has told of a menu that it could not load.
    const isReady = await this.resume(basket).catch(() => false);
    if (!this.isMounted) return;
    // Lifted before the result is looked at, so a failed attempt leaves the card usable too.
    this.setField({ isLoading: false });
    if (!isReady) return;
    MenuPageHelper.setCurrentPage(0);
    this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "summary");
  };

  /** The summary needs the basket as the platform has it, its store, and that store's menu. */
  private async resume({ orderType }: Basket) {
    const { store } = this.props();
    const baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
    const products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
    // Comes before the menu, because the source and the order type passed to getProductsV2 are
    // read from the manager and not from the basket in the props.
    await baskets.retrieveCurrentBasket();
    // A refusal ends here, before a menu is loaded or the store is changed.
    if (!(await takesOrders(this, store.id, orderType, OrderSources.APP))) return false;
    products._shouldGetFreshMenu = true;
    const menu = await products.getProductsV2(
      store.id,
      baskets.getOrderSource(),
      baskets.getOrderType(),
      false,
    );
    if (!this.isMounted) return false;
    // The store is set once its menu has arrived. Without a menu the previous store stays, and a
    // popup tells the member.
    if (menu) baskets.setStore(store);
    else this.tellUnavailable();
    // False keeps onPressExistingOrder from opening a summary that has no menu.
    return Boolean(menu);
  }

  private tellUnavailable() {
    this.showPopUp(
      <PopupGenericView height={45}>
        <PopupInfoView
          title={this.translate("store.unavailable.title")}
          message={this.translate("store.unavailable.desc")}
        />
      </PopupGenericView>,
    );
  }
}
