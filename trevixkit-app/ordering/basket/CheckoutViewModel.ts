import { Application, ContentViewModel, type HttpFailure, Managers } from "framework";
import {
  type Basket,
  ErrorManagementHelper,
  GuestHelper,
  hasNoAnswer,
  isBeingFilled,
  ManagersConstants,
  withFailure,
} from "platform-client";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { oneAtATime } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { openPlacedOrder } from "../../payment/placedOrder";
import { beginOrder, takesOrders } from "../beginOrder";
import { storeClosedPopup } from "../popups/PopupStoreClosedView";
import { showRefusal } from "./orderMessages";

export interface CheckoutState {
  /** The basket manager's own record, which every answered save replaces. */
  basket: Basket;
  isLoading: boolean;
}

/** What both summaries do between their pay button and the payment module. */
export class CheckoutViewModel<State extends CheckoutState = CheckoutState> extends ContentViewModel<
  object,
  State
> {
  protected readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);

  componentDidMount() {
    // Also whose session the platform has ended on this very page. The restaurants offer the sign-in.
    if (GuestHelper.getGuest()) this.navigate("chooserestaurant", false);
    // What was chosen just before may still be on its way.
    this._basketManager.atRest().then(() => this.showBasket());
  }

  back() {
    this.navigate("menu");
  }

  /** Whether the store takes the order now. If not, a popup tells why. */
  async checkOrderType() {
    const basket = this._basketManager;
    const store = basket.getStore();
    if (store) return takesOrders(this, store.id, basket.getOrderType(), basket.getOrderSource());
    this.showPopUp(storeClosedPopup());
    return false;
  }

  /** The platform has answered that the basket cannot be ordered, and has not said why. */
  protected onNotValid() {}

  /** The basket has passed all checks and goes to be paid. */
  protected onCheckout() {}

  /** Who leaves the page meanwhile has changed their mind: no further step is taken. */
  protected checkOut() {
    return this.behindVeil(async () => {
      const shownTotal = this.state().basket.totalAmount;
      // The back button leads here from the result, and the platform would refuse the order a second time.
      if (this.isPlaced()) return this.openResult();
      if (!(await this.checkOrderType()) || !this.isMounted) return;
      const { answer: isValid, failure } = await withFailure((onError) =>
        this._basketManager.validate(onError).catch(() => false),
      );
      // The member may have changed or placed the order on another phone. That may also be why it is refused.
      const isRead = !hasNoAnswer(failure) && (await this._basketManager.GetWithParams([]));
      if (!this.isMounted) return;
      if (this.isPlaced()) return this.openResult();
      if (failure) return this.tellRefusal(failure);
      if (!isValid) return this.onNotValid();
      if (!isRead) return;
      const { totalAmount } = this._basketManager.getBasket();
      if (totalAmount !== shownTotal) return;
      if (totalAmount === 0) return this.orderForFree();
      HapticFeedbackHelper.hapticFeedback("notificationSuccess");
      this.onCheckout();
      this.navigateToModule(ModulesConstants.MODULE_PAYMENT);
    });
  }

  /** One step at a time: the veil takes every touch, but not a keyboard's keys. */
  protected behindVeil(step: () => Promise<unknown>) {
    return oneAtATime(this, "step", async () => {
      this.setField({ isLoading: true } as Partial<State>);
      try {
        await step();
      } finally {
        this.showBasket({ isLoading: false });
      }
    });
  }

  private showBasket(fields: Partial<CheckoutState> = {}) {
    const basket = this._basketManager.getBasket();
    if (this.isMounted) this.setField({ basket, ...fields } as Partial<State>);
  }

  /** Empties the basket first, or the next page would offer it again. An order already placed is left alone. */
  protected async beginAgainOn(page: string) {
    const basket = this._basketManager;
    if (!this.isPlaced() && !(await basket.resetBasket())) return;
    if (!this.isMounted) return;
    const store = basket.getStore();
    const open = () => this.navigate(page);
    if (store) await beginOrder(this, { store, orderType: basket.getOrderType(), open });
    else open();
  }

  private tellRefusal(failure: HttpFailure) {
    HapticFeedbackHelper.hapticFeedback("notificationError");
    showRefusal(this, failure, "OUTOFSTOCKWITHPRODUCTS", "popup.genericmessage.outofstock");
  }

  private isPlaced() {
    return !isBeingFilled(this._basketManager.getBasket());
  }

  private async orderForFree() {
    // Where nobody can check it in, the kitchen would never start, and the points be gone.
    const modules = Application.current.resolve(Managers.MODULE_MANAGER);
    if (!modules.resolveModuleById(ModulesConstants.MODULE_PAYMENT)) return this.openResult();
    const isAccepted = await this._basketManager.freeBasket();
    HapticFeedbackHelper.hapticFeedback(isAccepted ? "notificationSuccess" : "notificationError");
    if (!isAccepted) ErrorManagementHelper.getErrorWithKey("error.basket.free");
    else if (this.isMounted) this.openResult();
  }

  private openResult() {
    openPlacedOrder(this, this._basketManager.getBasket());
  }
}
