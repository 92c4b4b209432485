import { showAlert } from "device/alert";
import { Application, ContentViewModel, Managers } from "framework";
import { type BaseProduct, ManagersConstants, refusalText, withFailure } from "platform-client";
import { AppConstants } from "../../Common/AppConstants";
import { closeSheet } from "../../Common/showSheet";
import { hostedPayments } from "../payment/HostedPayments";
import { amount } from "../prices";
import { enterStore, reopenBasket } from "../ticketStore";
import { dayLabel, dayOfBasket, isForPastDay } from "../visitDate";
import type { BasketView } from "./BasketView";
import { CityPopUp } from "./CityPopUp";
import { showTerms } from "./showTerms";

export interface BasketState {
  /** The manager's own lines. It finds each again by its id, or by what it is, when an answer has replaced it. */
  products: BaseProduct[];
  total: string;
  /** A payment is being started or waited for. */
  isLoading: boolean;
  /** A change or the validation of the basket is on its way. */
  isLoadingBasket: boolean;
  showDate: boolean;
  visitDateAsString: string;
}

export class BasketViewModel extends ContentViewModel<object, BasketState> {
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly baskets = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  /** A change or the validation waits for the platform. The state tells it only after the next drawing. */
  private isBusy = false;
  private stopListening?: () => void;
  private readonly addressForm = <CityPopUp navigateToPaymentFunction={() => this.navigateToPayment()} />;

  constructor(view: BasketView) {
    super(view);
    this.initialState({
      products: [],
      total: "€ -",
      isLoading: false,
      isLoadingBasket: false,
      showDate: false,
      visitDateAsString: "",
    });
  }

  async componentDidMount() {
    this.stopListening = hostedPayments.onIdle(() => this.endLoading());
    enterStore();
    this.updateBasket();
    await this.auth.getTokenFromDisk();
    if (this.auth.isSignedOut) return this.isMounted && this.offerSignIn();
    await reopenBasket(await hostedPayments.resume());
    if (this.isMounted) this.updateBasket();
  }

  /** The platform may end the session while the buyer is on the payment page. */
  componentDidUpdate() {
    if (this.auth.isSignedOut) this.offerSignIn();
  }

  componentWillUnmount() {
    this.stopListening?.();
    // A link or a push has changed the page: the form would pay for whatever the basket holds by then.
    closeSheet(this.addressForm);
  }

  updateBasket() {
    const basket = this.baskets.getBasket();
    const day = dayOfBasket(basket);
    this.setField({
      products: basket.products,
      total: amount(basket.totalAmount),
      showDate: day !== undefined,
      visitDateAsString: day ? dayLabel(day) : "",
    });
  }

  deleteItem(line: BaseProduct) {
    return this.change(() => this.baskets.removeProduct(line, "post"));
  }

  addProductsQuantity(line: BaseProduct) {
    return this.change(() => this.baskets.updateQuantity(line.quantity + 1, line, "post"));
  }

  removeProductsQuantity(line: BaseProduct) {
    if (line.quantity <= 1) return this.deleteItem(line);
    return this.change(() => this.baskets.updateQuantity(line.quantity - 1, line, "post"));
  }

  openTerms() {
    showTerms(() => this.isMounted);
  }

  navigateToAddressForm() {
    const { total } = this.state();
    return this.behindOverlay(async () => {
      const { id } = this.baskets.getBasket();
      const isOver = isForPastDay(this.baskets.getBasket());
      const { answer: isValid, failure } = await withFailure(
        async (onError) => !isOver && this.baskets.validate(onError).catch(() => false),
      );
      // An order whose check-in arrived, though its answer did not, is no valid basket any more.
      const isPaid = !isValid && (await hostedPayments.repeatCheckIn(id));
      const isAsShown = isValid && (await this.costs(total));
      if (isPaid || !this.isMounted || this.auth.isSignedOut) return;
      if (!isValid) showAlert(this.translate(refusalText(failure, "invalidBasket")));
      else if (isAsShown) this.showPopUp(this.addressForm);
    });
  }

  navigateToPayment() {
    // The address step may have been left open overnight.
    if (isForPastDay(this.baskets.getBasket())) return showAlert(this.translate("invalidBasket"));
    this.setField({ isLoading: true });
    hostedPayments.pay();
  }

  endLoading() {
    this.setField({ isLoading: false });
  }

  /** The platform may ask another sum by now. The page then shows it, and the buyer decides again. */
  private async costs(total: string) {
    const isRead = await this.baskets.GetWithParams([]);
    if (this.isMounted) this.updateBasket();
    return isRead && amount(this.baskets.getBasket().totalAmount) === total;
  }

  /** The shop's first page does. */
  private offerSignIn() {
    this.navigateToModule(AppConstants.Shop, false);
  }

  /** Whatever the platform makes of it, the page shows the basket as it is then. */
  private async change(save: () => Promise<unknown>) {
    if (this.isBusy) return;
    await this.behindOverlay(save);
    // Whose session has ended meanwhile is on the way to the sign-in.
    if (!this.isMounted || this.auth.isSignedOut) return;
    this.updateBasket();
    if (this.baskets.getBasket().products.length === 0) this.navigateToPrevious();
  }

  /** One step at a time. It may have to wait for an earlier change of the basket. */
  private async behindOverlay(step: () => Promise<unknown>) {
    if (this.isBusy) return;
    this.isBusy = true;
    this.setField({ isLoadingBasket: true });
    try {
      await step();
    } finally {
      this.isBusy = false;
      if (this.isMounted) this.setField({ isLoadingBasket: false });
    }
  }
}
