import { showAlert } from "device/alert";
import { Application } from "framework";
import {
  type BaseProduct,
  idsOfType,
  ManagersConstants,
  type MenuCoupon,
  type MenuReward,
  MenuTypeEnum,
} from "platform-client";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { noteAsker, oneAtATime } from "../../Common/Helpers/hearOut";
import { ageQuestion } from "./ageQuestion";
import { couponLine, missingChoices, rewardLine, tellRewardAdded } from "./benefitSides";
import { CouponSelectionStore } from "./CouponSelectionStore";
import { FlowModel } from "./FlowModel";
import { couponSubject } from "./flowStart";

/** What Next does with the product that has been chosen: turn a page, or put it into the basket. */
export class FlowViewModel extends FlowModel {
  private readonly basket = Application.current.resolve(ManagersConstants.BASKET_MANAGER);

  handleGoNext() {
    return oneAtATime(this, "go on", () => this.goNext());
  }

  private async goNext() {
    const { page, productLink, isLoading } = this.state();
    if (isLoading || !productLink) return;
    if (!this.isLastPage()) this.turnTo(page + 1);
    else if (this.holdsAlcohol(productLink) && !this.products.isAbove18()) this.showAlcohol();
    else if (this.coupon) await this.handleCouponFlow(this.coupon, productLink);
    else if (this.reward) await this.handleRewardFlow(this.reward, productLink);
    else await this.handleItemFlow(productLink);
  }

  /** An item that chose itself has passed no tile, and so no question. */
  private holdsAlcohol({ productLink }: BaseProduct) {
    const inside = this.products.getItems(this.basket.getIds(productLink, []));
    return [this.getItem(), ...inside].some((item) => item?.containsAlcohol);
  }

  showAlcohol() {
    this.showPopUp(ageQuestion(40, () => this.handleAccepetedAlcohol()));
  }

  handleAccepetedAlcohol() {
    this.products.setIsAbove(true);
    if (this.isMounted) this.handleGoNext();
  }

  isFromCrossSell() {
    return this.opened.isFromCrossSell === true;
  }

  private async handleItemFlow(product: BaseProduct) {
    const menuItem = this.getItem();
    const offersMore =
      idsOfType(menuItem?.entities, MenuTypeEnum.CROSS_SELL).length > 0 &&
      (this.hasSeveralPages() || !this.isFromCrossSell());
    const line = { ...product, linkedTo: this.opened.linkedTo ?? product.linkedTo };
    if (!(await this.add(line, this.state().quantity, line)) || !this.isMounted) return;
    if (offersMore) this.leaveFor("crosssell", { menuItem });
    else this.openMenu();
  }

  async handleRewardFlow(reward: MenuReward, product: BaseProduct) {
    // The basket reads the member's points anew with every save.
    if (!(await this.add(rewardLine(reward, [product]), 1, product))) return;
    tellRewardAdded();
    this.leaveBenefit();
  }

  /** One pass: the last one adds the coupon with the choices of all. */
  async handleCouponFlow(coupon: MenuCoupon, product: BaseProduct) {
    const required = CouponSelectionStore.getRequireItems();
    const free = CouponSelectionStore.getFreeItems();
    const { isRequiredFirst } = this.state();
    if (isRequiredFirst) CouponSelectionStore.setRequireItem(product);
    else CouponSelectionStore.setFreeItem(product);

    const missing = missingChoices(this.products, coupon);
    if (missing.required + missing.free > 0) this.reset(coupon);
    else if (await this.add(couponLine(coupon, [...required, ...free]), 1, product)) this.leaveBenefit();
    // The page still holds this choice, and the next press brings it again.
    else (isRequiredFirst ? required : free).pop();
  }

  reset(coupon: MenuCoupon) {
    this.startAnew(couponSubject(this.products, coupon, this.opened.bp), () => this.scroller.toChoices());
  }

  /** Tells one pass of a coupon from the next: which side it is, and how many choices that still wants. */
  getPassTitle() {
    if (!this.coupon) return undefined;
    const { isRequiredFirst } = this.state();
    const { required, free } = missingChoices(this.products, this.coupon);
    const title = this.translate(isRequiredFirst ? "flow.coupon.title.required" : "flow.coupon.title.free");
    return title.replace("{0}", String(Math.max(1, isRequiredFirst ? required : free)));
  }

  /** The menu offers other coupons and rewards now. */
  private leaveBenefit() {
    this.products._shouldGetFreshMenu = true;
    if (this.isMounted) this.openMenu();
  }

  /** After a success the veil stays until the page is left. */
  private async add(line: BaseProduct, quantity: number, product: BaseProduct) {
    HapticFeedbackHelper.hapticFeedback("impactMedium");
    this.setField({ isLoading: true });
    const isAskerHere = noteAsker();
    const isSaved = await this.basket.addProduct(
      line,
      quantity,
      "save",
      Boolean(this.opened.bp),
      this.editedId(),
    );
    if (isSaved) {
      Application.current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER).AddToCart(product);
    } else {
      if (this.isMounted) this.setField({ isLoading: false });
      if (isAskerHere()) showAlert(undefined, "Could not add the product to the basket.");
    }
    return isSaved;
  }

  /** Of the basket's line that the new one replaces. A reward is edited through the line inside it. */
  private editedId() {
    const { bp } = this.opened;
    if (!bp || !this.reward) return bp?.id;
    const holdsEdited = ({ productLink }: BaseProduct) => productLink.some(({ id }) => id === bp.id);
    return this.basket.getBasket().products.find(holdsEdited)?.id;
  }
}
