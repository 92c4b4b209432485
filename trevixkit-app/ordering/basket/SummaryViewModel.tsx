/*
 * Turns presses on the basket page into basket changes, menu visits and the steps before payment.
 * Changes to the basket run inside behindVeil and go through the basket manager, while editing a
 * line hands over to the flow page. Loyalty consent is read at construction and again when
 * followLoyaltyConsent reports, from mount until unmount. A promo code takes the longest path: the
 * code is given, the menu is loaded again, and the coupon found there is added or opened.
 */
import { Application } from "framework";
import {
  type BaseProduct,
  BaseProductHelper,
  findLine,
  ManagersConstants,
  ProductTypes,
} from "platform-client";
import { askLoyaltyConsent, followLoyaltyConsent, hasLoyaltyConsent } from "../../benefits/loyaltyConsent";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { MessagePopup } from "../../Common/Popups/MessagePopup";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { MenuPageHelper } from "../MenuPageHelper";
import { categoryList, isCouponPage, isRewardPage } from "../menu/categoryList";
import { CouponSelectionStore } from "../product/CouponSelectionStore";
import type { FlowParameters } from "../product/flowParameters";
import { CheckoutViewModel } from "./CheckoutViewModel";
import type { SummaryState, SummaryView } from "./SummaryView";

const { REWARD, COUPON, PROMOCODE } = ProductTypes;

/**
 * These are keys of texts, not the texts. A type without an entry gets an empty string from
 * getTranslations.
 */
const ROW_TEXTS: Partial<Record<ProductTypes, string>> = {
  [REWARD]: "summary.add.reward",
  [COUPON]: "summary.add.coupon",
  [PROMOCODE]: "summary.add.promocode",
};

export class SummaryViewModel extends CheckoutViewModel<SummaryState> {
  private readonly _productManager = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  private readonly _eventsManager = Application.current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER);
  /**
   * Set at mount and called at unmount. It is undefined until then, hence the optional call.
   */
  private stopFollowing?: () => void;

  constructor(view: SummaryView) {
    super(view);
    this.initialState({
      basket: this._basketManager.getBasket(),
      isLoading: false,
      isLoyalty: hasLoyaltyConsent(),
    });
  }

  componentDidMount() {
    super.componentDidMount();
    this.stopFollowing = followLoyaltyConsent(() => this.setIsLoyalty());
  }

  componentWillUnmount() {
    this.stopFollowing?.();
  }

  /**
   * Reads the consent afresh instead of taking a value from the caller, so a withdrawal shows as
   * well as a grant.
   */
  setIsLoyalty() {
    this.setField({ isLoyalty: hasLoyaltyConsent() });
  }

  /**
   * The outcome is not awaited here: the state changes through the callback registered at mount.
   */
  handleClickLoyalty() {
    if (!this.state().isLoyalty) askLoyaltyConsent();
  }

  handleStore() {
    this.navigate("chooseordertype");
  }

  isALoyaltyItem({ type }: BaseProduct) {
    return type === REWARD || type === COUPON;
  }

  /**
   * The lower limit is kept in BasketLineView, which sets minusDisable at a quantity of 1 or less.
   * A line of 3 is sent on as 2.
   */
  minusQuantity(line: BaseProduct) {
    return this.setQuantity(line, line.quantity - 1);
  }

  plusQuantity(line: BaseProduct) {
    return this.setQuantity(line, line.quantity + 1);
  }

  /**
   * Gives no haptic, because BasketLineViewModel has already given it on the press, before the
   * removal starts.
   */
  removeItem(line: BaseProduct) {
    return this.behindVeil(() => this._basketManager.removeProduct(line, "save"));
  }

  removeBasket() {
    return this.behindVeil(async () => {
      await this.beginAgainOn("menu");
      HapticFeedbackHelper.hapticFeedback("notificationError");
    });
  }

  /** A fee, a promo code, or a product that has left the menu has nothing to edit. */
  editItem(shown: BaseProduct) {
    return this.behindVeil(async () => {
      // Only a line that the platform has saved has a number by which it can be replaced.
      await this._basketManager.atRest();
      // The wait may have replaced the line that was on screen, so the current one is looked up
      // again. It may be gone, or the page may have been left meanwhile; in either case nothing
      // opens.
      const line = findLine(this._basketManager.getBasket().products, shown);
      if (line && this.isMounted) this.edit(line);
    });
  }

  /**
   * The extra parameters are spread last so that they override the defaults. A reward relies on
   * this: its bp becomes the product inside it, productLink[0], instead of the reward line.
   */
  private edit(line: BaseProduct) {
    const { type, posId, productLink } = line;
    const edit = (what: FlowParameters) => this.openFlow({ bp: line, isFromEdit: true, ...what });
    if (type === COUPON) edit({ couponItemId: posId });
    else if (type === REWARD) edit({ rewardItemId: posId, bp: productLink[0] });
    else if (this._productManager.isAItem(posId)) {
      edit({ menucategory: this._productManager.getItem(posId), simpleItem: true });
    }
  }

  offersRow(type: ProductTypes) {
    const basket = this._basketManager;
    if (type === REWARD) return !basket.isThereAReward(SettingConstants.MENU_USE_MULTIPLE_REWARD);
    if (type === COUPON) return !basket.isThereACoupon(SettingConstants.MENU_USE_MULTIPLE_COUPONS);
    return type === PROMOCODE && SettingConstants.HAS_PROMOCODE;
  }

  getTranslations(type: ProductTypes) {
    const key = ROW_TEXTS[type];
    return (key && this.translate(key)) ?? "";
  }

  getCategories() {
    return categoryList(this._productManager);
  }

  /**
   * A reward needs consent, a coupon does not. Without it the press asks for consent and stays on
   * this page; nothing continues to the menu afterwards, so the row has to be pressed again.
   */
  handleClickReward() {
    if (this.state().isLoyalty) this.openMenuOn(this.getCategories().findIndex(isRewardPage));
    else this.handleClickLoyalty();
  }

  handleClickCoupon() {
    this.openMenuOn(this.getCategories().findIndex(isCouponPage));
  }

  getPromoCodeCode() {
    return this._basketManager.getCurrentPromoCode()?.code ?? "";
  }

  /**
   * An empty code ends before the veil is raised. After that the order matters, because the
   * returned coupon id can be looked up only once the menu has been loaded again. No id, or a
   * failed reload, ends the path without a new line.
   */
  async addPromoCode(code?: string) {
    if (!code) return;
    await this.behindVeil(async () => {
      const couponId = await this._basketManager.addPromoCode(code);
      if (couponId && (await this.reloadMenu())) await this.handleOnPressCouponItem(couponId);
    });
  }

  async handleOnPressCouponItem(id: string | number) {
    CouponSelectionStore.reset();
    if (!this._productManager.isCouponItem(id)) return;
    const coupon = this._productManager.getMenuCouponItem(id);
    HapticFeedbackHelper.hapticFeedback("impactMedium");
    // A coupon with required or free entities still needs choices, so it goes to the flow and is
    // not added here. One without them is added at once with quantity 1, at its own price or at 0
    // if it has none.
    if (coupon.requiredEntities?.length || coupon.freeEntities?.length) {
      if (this.isMounted) this.openFlow({ menucategory: coupon, couponItemId: coupon.id });
      return;
    }
    const line = BaseProductHelper.changeMenuCouponItemIntoToBaseProduct(
      coupon,
      coupon.priceInfo?.price ?? 0,
    );
    await this._basketManager.addProduct(line, 1, "save");
  }

  /** At every depth: inside a coupon or a reward the items lie a level further down. */
  isBasketContainingAlcohol() {
    const ids = this._basketManager.getIds(this._basketManager.getBasket().products, []);
    return this._productManager.getItems(ids).some(({ containsAlcohol }) => containsAlcohol);
  }

  /**
   * Takes one step per call: the alcohol popup if it applies and has not been accepted, else the
   * further summary page if that is switched on, else the checkout itself.
   */
  async navigateToPaymentsMethod() {
    if (!this._productManager.hasAccepetedPopup() && this.isBasketContainingAlcohol()) {
      this.showPopUp(
        <PopupGenericView height="35">
          <MessagePopup
            title="popup.alcohol.accepted.title"
            description="popup.alcohol.accepted.description"
            buttonText="popup.alcohol.accepted.ok"
            onClick={() => this.handleAccepetedAlcohol()}
          />
        </PopupGenericView>,
      );
    } else if (SettingConstants.HAS_FLOW_CHECK_SUMMARY_BEFORE_PAYMENT) {
      this.navigate("summaryBeforePayment");
    } else {
      await this.checkOut();
    }
  }

  /**
   * The flag is set before the second pass, so that it skips the popup and takes the next step.
   * The popup may be answered after the page has gone, hence the check.
   */
  handleAccepetedAlcohol() {
    this._productManager.setAcceptedPopup(true);
    if (this.isMounted) this.navigateToPaymentsMethod();
  }

  protected onCheckout() {
    this._eventsManager.BeginCheckout();
  }

  /**
   * Takes the new total, not a difference. The haptic waits for the update, so a rejected one
   * gives none.
   */
  private setQuantity(line: BaseProduct, quantity: number) {
    return this.behindVeil(async () => {
      await this._basketManager.updateQuantity(quantity, line, "save");
      HapticFeedbackHelper.hapticFeedback("selection");
    });
  }

  /** The coupon of a promo code is in the menu only after the code was given. A failure has shown its alert. */
  private reloadMenu() {
    const basket = this._basketManager;
    // Has to be set before the request below. A rejected request becomes undefined, which
    // addPromoCode reads as the sign to stop.
    this._productManager._shouldGetFreshMenu = true;
    return this._productManager
      .getProductsV2(basket.getStore()?.id ?? 0, basket.getOrderSource(), basket.getOrderType())
      .catch(() => undefined);
  }

  /** A menu without that page opens on its first. */
  private openMenuOn(page: number) {
    // A page that findIndex did not find arrives as -1 and becomes 0; 3 stays 3. The page is set
    // before navigating, so that it is in place when the menu opens.
    MenuPageHelper.setCurrentPage(Math.max(page, 0));
    this.navigate("menu");
  }

  private openFlow(parameters: FlowParameters) {
    this.navigate("flow", true, parameters);
  }
}
