/*
 * Takes a payment from the basket total to the result page. Pressing pay creates a transaction,
 * opens its hosted page and then keeps asking for the outcome until one arrives or this page is
 * left. The isPaying flag replaces the pay button meanwhile, and leaving the page aborts the wait
 * through one shared signal.
 */
import { openLink } from "device/links";
import { Application, ContentView, ContentViewModel, ContentViewStyle } from "framework";
import {
  BasketStatus,
  ErrorManagementHelper,
  ManagersConstants,
  PriceCalculatorHelper,
} from "platform-client";
import { TranslationView } from "velmora-ui";
import { Choice, Labelled, Page } from "../gallery/Page";

const SECOND = 1000;

interface PaymentSelectState {
  isPaying: boolean;
}

/** Sends the member to the hosted payment page, and waits for what comes of it. */
export class PaymentSelectPage extends ContentView<object, PaymentSelectState, PaymentSelectViewModel> {
  constructor(props: object) {
    super(props);
    this.bind(new PaymentSelectViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { binding } = this;
    return (
      <Page title="kit.payment">
        <Labelled text="kit.payment.total" value={binding.total()} />
        {this.state.isPaying ? (
          <TranslationView>kit.payment.waiting</TranslationView>
        ) : (
          <Choice text="kit.payment.pay" onPress={() => binding.pay()} />
        )}
        <Choice text="back" onPress={() => binding.navigateToPrevious()} />
      </Page>
    );
  }
}

class PaymentSelectViewModel extends ContentViewModel<object, PaymentSelectState> {
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  /**
   * One controller for the life of the page: once aborted it stays so, which suits a view model
   * that is not mounted again.
   */
  private readonly stay = new AbortController();

  constructor(view: PaymentSelectPage) {
    super(view);
    this.initialState({ isPaying: false });
  }

  componentWillUnmount() {
    this.stay.abort();
  }

  total() {
    return `€ ${PriceCalculatorHelper.transformToLocalPrice(this._basketManager.getBasket().totalAmount)}`;
  }

  async pay() {
    // Set before the first await, so that the button gives way to the waiting text while the
    // payment runs.
    this.setField({ isPaying: true });
    const order = this._basketManager.getBasket();
    // A thrown error becomes undefined and so ends in the generic message, just like a transaction
    // without an address.
    const status = await this.payOnHostedPage().catch(() => undefined);
    if (status === "successful") {
      // Stands in when the last basket cannot be found: the order as it was before paying, marked
      // as paid.
      const paid = { ...order, status: BasketStatus.PAID };
      const basket = (await this._basketManager.retrieveLastBasket(order.id)) ?? paid;
      // In this page's place, so that the way back does not ask for the money again.
      if (this.isMounted) this.navigate("result", false, { basket });
      return;
    }
    if (!this.isMounted) return;
    this.setField({ isPaying: false });
    // Only "rejected" is reported as a refusal; any other outcome short of "successful" gets the
    // generic error. The button is back by then, so the member can try again.
    ErrorManagementHelper.getErrorWithKey(status === "rejected" ? "kit.payment.refused" : "generic.error");
  }

  private async payOnHostedPage() {
    const transaction = await this._basketManager.pay({ method: "APP" }, false);
    // The transaction has to be stored before the member is sent away, and without an address or a
    // successful store no page is opened.
    if (!transaction?.paymentUrl || !(await this._basketManager.setCurrentTransaction(transaction))) return;
    if (!this.isMounted) return;
    await openLink(transaction.paymentUrl);
    // An empty answer means asking again after one second, while a status ends the loop. Leaving
    // the page ends it as well, and the result is then undefined.
    while (this.isMounted) {
      const status = await this._basketManager.waitForPayment(this.stay.signal);
      if (status) return status;
      // The line was lost, and with it only the answer: the member may have paid.
      await new Promise((resolve) => setTimeout(resolve, SECOND));
    }
  }
}
