import { Application, type ContentView, ContentViewModel, type HttpFailure } from "framework";
import {
  type Basket,
  BasketOperation,
  BasketStatus,
  ErrorManagementHelper,
  ignore,
  ManagersConstants,
  withFailure,
} from "platform-client";
import { createRef } from "react";
import type { CheckInProgressBar } from "../../Common/Widgets/CheckInProgressBar";
import { showOrderMessage, showRefusal } from "../../ordering/basket/orderMessages";

/** The points of the bar. */
const SENT = 1;
const RELOADED = 2;
export const PROGRESS = { inputRange: [0, SENT, RELOADED], outputRange: ["0%", "75%", "100%"] };

const { PREPARING, PREAPRINGNOTPAID, PREPARED, ONTHEWAY, PICKEDUP } = BasketStatus;
const CHECKED_IN = [PREPARING, PREAPRINGNOTPAID, PREPARED, ONTHEWAY, PICKEDUP];

/** How long the message of a failure stands over this page. */
const RETURN_AFTER = 1500;

interface PaymentValidationParameters {
  /** The current basket when absent. */
  basket?: Basket;
  name?: string;
}

/** Checks an order in, and goes on when the bar is full. */
export class PaymentValidationViewModel extends ContentViewModel {
  readonly bar = createRef<CheckInProgressBar>();
  protected readonly nextPage: string = "ordernumber";

  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly opened = this.parameters<PaymentValidationParameters>() ?? {};
  private readonly order = this.opened.basket ?? this._basketManager.getBasket();
  /** If not, a new order was begun since, which goes on. */
  private readonly isCurrent = this.order.id === this._basketManager.getBasket().id;
  private pendingReturn?: ReturnType<typeof setTimeout>;

  constructor(view: ContentView) {
    super(view);
    this.initialState({});
  }

  componentDidMount() {
    this.checkIn();
  }

  componentWillUnmount() {
    clearTimeout(this.pendingReturn);
  }

  async checkIn() {
    this.bar.current?.startAnimation(SENT);
    const { answer: isCheckedIn, failure } = await withFailure((onError) =>
      this._basketManager.checkIn(this.opened.name, onError, this.order.id),
    );
    if (isCheckedIn || (await this.hasBegun())) {
      if (this.isMounted) this.reloadBasket();
      return;
    }
    // Also for whoever has left: they must not wait for a meal that nobody cooks.
    this.tellFailure(failure);
    if (this.isMounted) this.pendingReturn = setTimeout(() => this.navigateToPrevious(), RETURN_AFTER);
  }

  reloadBasket() {
    if (this.isCurrent) this._basketManager.retrieveCurrentBasket();
    this.bar.current?.startAnimation(RELOADED);
  }

  /** The first run reports too, also when the second cuts it short. */
  onFinishAnimation = (target: number) => {
    if (target === RELOADED) this.goOn();
  };

  /** There is no failure to read after the answer 404, or an answer without data. */
  protected tellFailure(failure?: HttpFailure) {
    ErrorManagementHelper.getTrevixError(failure);
  }

  /** The kitchen may be at work though no answer has said so, this time or the time before. */
  private async hasBegun() {
    const order = await new BasketOperation().Get(this.order.id, ignore);
    return order !== undefined && CHECKED_IN.includes(order.status);
  }

  private async goOn() {
    const basket = (await this._basketManager.retrieveLastBasket(this.order.id)) ?? this.order;
    if (!this.isMounted) return;
    if (this.isCurrent) this._basketManager.beginOrderLike(this.order);
    // In this page's place: coming back to it would check the order in once more.
    this.navigate(this.nextPage, false, { basket });
  }
}

export class PaymentValidationV2ViewModel extends PaymentValidationViewModel {
  protected readonly nextPage = "result";

  protected tellFailure(failure?: HttpFailure) {
    if (failure) {
      const title = "popup.genericmessage.outofstockduringcheckin";
      showRefusal(this, failure, "OUTOFSTOCKWITHPRODUCTSONCHECKIN", title);
    } else {
      showOrderMessage(this, "popup.error.validate.title", this.translate("popup.error.validate.message"));
    }
  }
}
