/*
 * Drives a pager whose page 0 lists the order types and page 1 the delivery providers; the state's
 * ordertype tells which one is in front. A tap on delivery turns the page, while a tap on another
 * type hands the store to beginOrder, whose callbacks write isLoading and open the menu. The store
 * is read from the basket manager once, in the constructor, whereas the open order is looked up
 * again on each call.
 */
import { openLink } from "device/links";
import { Application, ContentViewModel } from "framework";
import { ManagersConstants, OrderTypes, type StoreDelivery } from "platform-client";
import { createRef } from "react";
import type { ScrollView } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Pager } from "../../Common/Widgets/Pager";
import { offers } from "../../stores/storeFacts";
import { beginOrder } from "../beginOrder";
import { MenuPageHelper } from "../MenuPageHelper";
import { showOrderingOnboarding } from "../onboarding/showOrderingOnboarding";
import { changeRestaurantPopup } from "../popups/PopupChangeView";
import { isOpenOrder } from "../restaurantBasket";
import type { ChooseOrderTypeState, ChooseOrderTypeView } from "./ChooseOrderTypeView";

interface ChooseOrderTypeParameters {
  /** A coupon that is brought along, and the order types in which it holds: all, unless some are named. */
  couponId?: number;
  category?: string;
  orderTypeIds?: OrderTypes[];
  /** Delivery opens the page on its providers. */
  order?: OrderTypes;
}

/** The page is seen before it turns by itself. */
const BEFORE_TURNING = 200;

export class ChooseOrderTypeViewModel extends ContentViewModel<object, ChooseOrderTypeState> {
  readonly pager = createRef<Pager>();
  readonly scroller = createRef<ScrollView>();
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly given = this.parameters<ChooseOrderTypeParameters>() ?? {};
  /**
   * Kept so that unmounting can cancel a turn still waiting to happen.
   */
  private turning?: ReturnType<typeof setTimeout>;

  constructor(view: ChooseOrderTypeView) {
    super(view);
    this.initialState({ store: this._basketManager.getStore(), isLoading: false });
  }

  componentDidMount() {
    // Opened by a link, the page has no store.
    if (!this.state().store) {
      this.navigate("chooserestaurant", false);
    } else if (this.given.order === OrderTypes.DELIVERY) {
      // Takes the same path as a tap, so the onboarding call and the isLoading check apply here
      // too.
      this.turning = setTimeout(() => this.handleOnOrderTypeClick(OrderTypes.DELIVERY), BEFORE_TURNING);
    }
  }

  componentWillUnmount() {
    clearTimeout(this.turning);
  }

  getOpenOrder() {
    const basket = this._basketManager.getBasket();
    return isOpenOrder(basket) ? basket : undefined;
  }

  /**
   * Keeps the order of DISPLAY_ORDERTYPE_ORDER. A store that offers ONSITE and TAKEAWAY, with
   * orderTypeIds [TAKEAWAY], leaves only TAKEAWAY; an empty list restricts nothing.
   */
  selectAvailableOrderTypes() {
    const { orderTypeIds } = this.given;
    return SettingConstants.DISPLAY_ORDERTYPE_ORDER.filter(
      (type) => offers(this.state().store, type) && (!orderTypeIds?.length || orderTypeIds.includes(type)),
    );
  }

  /**
   * Taps are ignored while isLoading is set, be it by beginOrder's onWait or by a change of
   * restaurant.
   */
  handleOnOrderTypeClick(orderType: OrderTypes) {
    const { store, isLoading } = this.state();
    if (!store || isLoading) return;
    showOrderingOnboarding(this, orderType);
    if (orderType === OrderTypes.DELIVERY) return this.turnTo(orderType);
    const { couponId = 0, category = "" } = this.given;
    return beginOrder(this, {
      store,
      orderType,
      source: this._basketManager.getOrderSource(),
      onWait: (isLoading) => this.setField({ isLoading }),
      open: () => {
        MenuPageHelper.init();
        this.navigate("menu", true, { couponId, category });
      },
    });
  }

  /**
   * A provider without a url is neither tracked nor opened. The click is tracked before the link
   * opens, so it counts even when opening fails, which is merely logged.
   */
  handleOnDeliveryClick(delivery: StoreDelivery) {
    if (!delivery.url) return;
    Application.current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER).ClickDelivery(delivery);
    openLink(delivery.url).catch(console.warn);
  }

  /**
   * From the providers, back turns to the order types and answers true; otherwise the base class
   * decides.
   */
  navigateToPrevious() {
    if (!this.state().ordertype) return super.navigateToPrevious();
    this.turnTo(undefined);
    return true;
  }

  showPopUpChangeRestaurant = () => {
    if (this.getOpenOrder()) this.showPopUp(changeRestaurantPopup(() => this.handleChangeRestaurant()));
    else this.handleChangeRestaurant();
  };

  /** The next page asks the platform for the open order: that must be empty by then. */
  private async handleChangeRestaurant() {
    this.setField({ isLoading: true });
    // The reset runs only if there is an open order. When it reports failure the page stays and
    // the loading state is lifted.
    const isEmpty = !this.getOpenOrder() || (await this._basketManager.resetBasket());
    // The page may have been left during the wait, and must then neither navigate nor set state.
    if (!this.isMounted) return;
    if (isEmpty) this.navigate("chooserestaurant");
    else this.setField({ isLoading: false });
  }

  /**
   * State and pager have to move together, because navigateToPrevious trusts ordertype to know
   * which page is in front.
   */
  private turnTo(ordertype?: OrderTypes.DELIVERY) {
    this.setField({ ordertype });
    this.pager.current?.goTo(ordertype ? 1 : 0);
    // Delivery is the last tile, and its providers stand at the top.
    this.scroller.current?.scrollTo({ y: 0 });
  }
}
