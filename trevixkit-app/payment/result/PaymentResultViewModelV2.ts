/*
 * Holds the state of the second result page: the order, its store, and how far the accordion is
 * open. The order comes from the page's parameters and stays in the state, from where the arrival
 * page receives it too. Texts and pictures are chosen by status and order type through the shared
 * helpers.
 */
import { ContentViewModel } from "framework";
import type { BasketStatus, OrderTypes } from "platform-client";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { readStoreOf, updateCurrentBasket } from "../placedOrder";
import type { PaymentResultParameters } from "./PaymentResultViewModel";
import type { PaymentResultStateV2, PaymentResultViewV2 } from "./PaymentResultViewV2";
import { ARRIVAL_PAGES, descriptionKey, isInKitchen, titleKey } from "./resultTexts";

export class PaymentResultViewModelV2 extends ContentViewModel<object, PaymentResultStateV2> {
  constructor(view: PaymentResultViewV2) {
    super(view);
    const basket = this.parameters<PaymentResultParameters>()?.basket;
    if (basket) updateCurrentBasket(basket);
    this.initialState({ basket, sections: [], isActive: false });
  }

  /** A link names no order, so there is nothing to call paid. */
  componentDidMount() {
    const { basket } = this.state();
    // The store may come after the page has been left, hence the check. An undefined store is set
    // as well, and the header then keeps its text for an unknown store.
    if (basket) readStoreOf(basket, (store) => this.isMounted && this.setField({ store }));
    else this.navigateToModule(ModulesConstants.MODULE_HOME, false);
  }

  getAnimation(status: BasketStatus) {
    return isInKitchen(status)
      ? ImageConstants.PAYMENT_RESULT_V2_PREPARING
      : ImageConstants.PAYMENT_RESULT_V2_PAID;
  }

  getTitle(status: BasketStatus) {
    return titleKey(status);
  }

  getDescription(status: BasketStatus, orderType: OrderTypes) {
    return descriptionKey(status, orderType);
  }

  /**
   * An order type without an entry in ARRIVAL_PAGES leads nowhere. DRIVE, for one, opens
   * "scancard" with the order.
   */
  getNavigation(orderType: OrderTypes) {
    const page = ARRIVAL_PAGES[orderType];
    if (page) this.navigate(page, true, { basket: this.state().basket });
  }

  goHome() {
    this.navigateToModule(ModulesConstants.MODULE_HOME);
  }

  handleAccordion(sections: number[]) {
    this.setField({ sections });
  }

  /**
   * Runs after opening and closing alike. With sections [0] isActive becomes true; after closing,
   * sections is already [] and isActive becomes false only here.
   */
  handleAnimationEnd() {
    if (this.isMounted) this.setField({ isActive: this.state().sections.length > 0 });
  }
}
