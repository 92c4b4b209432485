/*
 * Lets the user change the restaurant or the order type on the last summary, and starts the
 * checkout. Either change opens a popup first, and the popup's callback does the work. Changes and
 * checkout all run through `behindVeil`, so they cannot overlap.
 */
import { ErrorManagementHelper, type OrderTypes } from "platform-client";
import { orderTypeChangePopup } from "../orderType/OrderTypeChangePopup";
import { changeRestaurantPopup } from "../popups/PopupChangeView";
import { CheckoutViewModel } from "./CheckoutViewModel";
import type { SummaryBeforePaymentView } from "./SummaryBeforePaymentView";

export class SummaryBeforePaymentViewModel extends CheckoutViewModel {
  constructor(view: SummaryBeforePaymentView) {
    super(view);
    this.initialState({ basket: this._basketManager.getBasket(), isLoading: false });
  }

  getStore() {
    return this._basketManager.getStore();
  }

  handleStore() {
    this.showPopUp(changeRestaurantPopup(() => this.handleChangeRestaurant()));
  }

  handleChangeRestaurant() {
    // If emptying the basket fails, `beginAgainOn` opens nothing and the user stays here with the
    // order.
    return this.behindVeil(() => this.beginAgainOn("chooserestaurant"));
  }

  handleOrderType() {
    this.showPopUp(
      orderTypeChangePopup({
        store: this.getStore(),
        currentOrderType: this.state().basket.orderType,
        handleChangeOrderType: (orderType) => this.handleChangeOrderType(orderType),
      }),
    );
  }

  handleChangeOrderType(orderType: OrderTypes) {
    // Even when the call fails, the veil's end reads the basket again, so the page shows what the
    // manager then holds.
    return this.behindVeil(() => this._basketManager.setOrderTypeAfterSummary(orderType));
  }

  navigateToPaymentsMethod() {
    return this.checkOut();
  }

  /**
   * The inherited hook does nothing; without this message the veil would lift and leave the
   * refusal unexplained.
   */
  protected onNotValid() {
    ErrorManagementHelper.getErrorWithKey("basket.not.valid");
  }
}
