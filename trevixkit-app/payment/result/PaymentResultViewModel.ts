/*
 * Decides what the page after a payment says and where it leads. The basket handed over at opening
 * takes precedence; without one, the current basket of the basket manager is fetched once the page
 * is mounted, and the title is worked out again from it. The store is looked up last, because its
 * id comes from that basket, and the order type can be changed only once the store is known.
 */
import { Application, ContentViewModel } from "framework";
import { type Basket, ManagersConstants, type OrderTypes, type Store } from "platform-client";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { orderTypeChangePopup } from "../../ordering/orderType/OrderTypeChangePopup";
import { readStoreOf, updateCurrentBasket } from "../placedOrder";
import type { PaymentResultState, PaymentResultView } from "./PaymentResultView";

export interface PaymentResultParameters {
  /** Where the member comes from; "payment" when absent. */
  page?: string;
  basket?: Basket;
}

export class PaymentResultViewModel extends ContentViewModel<object, PaymentResultState> {
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly _eventsManager = Application.current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER);
  private readonly opened = this.parameters<PaymentResultParameters>() ?? {};
  private store?: Store;
  private isLeaving = false;

  /**
   * Field initialisers run right after super(), so the parameters and the basket manager are ready
   * when the title is worked out here.
   */
  constructor(view: PaymentResultView) {
    super(view);
    if (this.opened.basket) updateCurrentBasket(this.opened.basket);
    this.initialState({ title: this.getTitle() });
  }

  /**
   * The page may be left during the wait, hence the check before the state is set.
   */
  async componentDidMount() {
    if (!this.opened.basket) {
      await this._basketManager.retrieveCurrentBasket();
      if (this.isMounted) this.setField({ title: this.getTitle() });
    }
    // The store stays out of the state because nothing drawn depends on it. It remains undefined
    // when no store has the basket's id.
    readStoreOf(this.getBasket(), (store) => {
      this.store = store;
    });
  }

  getBasket() {
    return this.opened.basket ?? this._basketManager.getBasket();
  }

  /** Two taps would put the check-in into the history twice, and the back button would lead to the first. */
  checkIn() {
    if (this.isLeaving) return;
    this.isLeaving = true;
    const basket = this.getBasket();
    this._eventsManager.CheckIn(basket);
    this.navigate("validation", true, { basket });
  }

  notCheckIn() {
    this.navigateToModule(ModulesConstants.MODULE_HOME);
  }

  /**
   * The popup needs a store, so a tap does nothing until one has been found.
   */
  handleChangeOrderType() {
    const { store } = this;
    if (!store) return;
    this.showPopUp(
      orderTypeChangePopup({
        store,
        currentOrderType: this.getBasket().orderType,
        handleChangeOrderType: (orderType) => this.changeOrderType(orderType),
      }),
    );
  }

  /**
   * The current basket is updated only when the manager's answer is truthy. The empty setField
   * names no new value: the order type is read from the basket, not from the state.
   */
  async changeOrderType(orderType: OrderTypes) {
    const basket = this.getBasket();
    if (await this._basketManager.setOrderTypeAfterPayment(orderType, basket)) updateCurrentBasket(basket);
    if (this.isMounted) this.setField({});
  }

  /**
   * A total of 0 wins over the page. With a total of 12, an absent page gives the success title,
   * and "home" gives the one for an order already paid.
   */
  private getTitle() {
    const { page = "payment" } = this.opened;
    if (this.getBasket().totalAmount === 0) return "paymentresult.topblock.result.success.title.free";
    return page === "payment"
      ? "paymentresult.topblock.result.success.title"
      : "paymentresult.topblock.result.alreadypaid.title";
  }
}
