/*
 * Turns an order's status into the texts, the picture and the press action of its row. The title,
 * the description and the picture all come from one entry of LOOKS, looked up by the status in the
 * current props, so they agree with one another. A press first goes through setStore, and an order
 * whose store is not in the list stops there.
 */
import { Application } from "framework";
import { type Basket, BasketStatus, ManagersConstants, type Store } from "platform-client";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { isOpenOrder } from "../../ordering/restaurantBasket";

export interface OrderStatusItemProps {
  basket: Basket;
  stores: Store[];
}

const { TOPAY, PAID, PREAPRINGNOTPAID, PREPARING } = BasketStatus;

/**
 * The picture is a key of ImageConstants, not the image itself: getImage looks it up when the row
 * is drawn.
 */
type Look = [name: string, picture: "BASKETITEM_PAID_ORDER" | "BASKETITEM_PREPARING_ORDER"];

/**
 * A status without an entry gets UNKNOWN for both texts and no picture.
 */
const LOOKS = new Map<BasketStatus, Look>([
  [TOPAY, ["toPaid", "BASKETITEM_PAID_ORDER"]],
  [PAID, ["paid", "BASKETITEM_PAID_ORDER"]],
  [PREAPRINGNOTPAID, ["preparingnotpaid", "BASKETITEM_PREPARING_ORDER"]],
  [PREPARING, ["preparing", "BASKETITEM_PREPARING_ORDER"]],
]);

const UNKNOWN = "home.header.orderitem.status.unknown";

export class OrderStatusItemViewModel extends PlainViewModel<OrderStatusItemProps> {
  getTitle() {
    const look = this.look();
    return look ? `home.header.orderitem.status.${look[0]}.title` : UNKNOWN;
  }

  getDesc() {
    const look = this.look();
    return look ? `home.header.orderitem.status.${look[0]}.description` : UNKNOWN;
  }

  getImage() {
    const look = this.look();
    // Undefined for a status without a look; the logo when the look's own image is not set.
    return look && (ImageConstants[look[1]] || ImageConstants.LOGO_APP);
  }

  /** False when the order's store is not known. */
  setStore() {
    const { basket, stores } = this.props();
    const store = stores.find(({ id }) => id === basket.storeId);
    const baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
    // An older basket may still be open: its products must not move to this store.
    const current = baskets.getBasket();
    // With an open basket at store 9, an order of store 4 leaves the current store alone. The
    // method still returns true, so the order's page opens.
    if (store && (!isOpenOrder(current) || current.storeId === store.id)) baskets.setStore(store);
    return store !== undefined;
  }

  onPressOrderItem = () => {
    if (!this.setStore()) return;
    const { basket } = this.props();
    const open = (page: string, parameters: object) =>
      this.navigateToModulePage(ModulesConstants.MODULE_PAYMENT, page, true, parameters);
    const hasNumberPage = SettingConstants.PAYMENT_RESULT_VERSION === TrevixKitVersionType.VERSION_ONE;
    // The statuses exclude one another, so a press opens one page at most. PREPARING depends on
    // the version, while PREAPRINGNOTPAID leads to the number page under both. A status not listed
    // here opens nothing.
    if (basket.status === TOPAY) open("waitingOrder", { page: "home" });
    if (basket.status === PAID) open("result", { page: "home", basket });
    if (basket.status === PREPARING) open(hasNumberPage ? "ordernumber" : "result", { basket });
    if (basket.status === PREAPRINGNOTPAID) open("ordernumber", { basket });
  };

  private look() {
    return LOOKS.get(this.props().basket.status);
  }
}
