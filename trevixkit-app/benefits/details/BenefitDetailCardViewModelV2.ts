/*
 * Adapts the card's answers to a page where guests can look around, vouchers can be played and
 * benefits can be taken to an order. It overrides single methods of the base class, so the shared
 * card parts call the new answers without knowing of them. The voucher game belongs to the card's
 * view model, and its isUsed() drives both the picture and the title of the button, which
 * therefore change together once the game is played.
 */
import { GuestHelper, OrderSources, VoucherType } from "platform-client";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { VoucherGame } from "../scratch/VoucherGame";
import { type BenefitCardProps, BenefitDetailCardViewModel } from "./BenefitDetailCardViewModel";
import { BoosterTypeConstants } from "./BoosterTypeConstants";
import { type Benefit, TAB_OF } from "./cards";
import type { OpenedBenefitParameters } from "./OpenedBenefit";

export interface BenefitCardPropsV2 extends BenefitCardProps {
  /** All cards of the page. */
  cards: Benefit[];
  /** Gives the page another list. */
  notifyParent: (opened: OpenedBenefitParameters) => void;
}

export class BenefitDetailCardViewModelV2 extends BenefitDetailCardViewModel<BenefitCardPropsV2> {
  readonly game = new VoucherGame(this);

  displayQrCode() {
    return super.displayQrCode() && !GuestHelper.getGuest();
  }

  /** Even a guest may invite a friend. */
  shouldShowButton() {
    // The base answer is false for a guest, because a guest counts as locked. The invitation is
    // let through beside it, and title() has a text for it in any case.
    const { category, object } = this.props();
    const invites = object.boosterTypeId === BoosterTypeConstants.BOOSTER_TYPE_MEMBER_GET_MEMBER;
    return super.shouldShowButton() || (category === "boosters" && invites);
  }

  /** It can be spent in an order. A coupon with an empty list of sources counts at all of them. */
  displayButtonRedirect() {
    const { category, object } = this.props();
    if (category !== "coupons") return category === "rewards";
    // An empty list gives true, a list without the app's source gives false, and so does a missing
    // list, because its length is undefined and not 0.
    const sources = object.orderSourceIds;
    return sources?.length === 0 || Boolean(sources?.includes(OrderSources.APP));
  }

  handleRedirectToClickAndCollect() {
    const { category, object } = this.props();
    this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "chooserestaurant", false, {
      couponId: object.id,
      category,
      storesCoupon: object.storeIds,
      orderTypeCoupon: object.orderTypeIds,
    });
    this.closePopUp();
  }

  onPressItem() {
    // Taken from the current props: if a won coupon has turned the page's list into coupons,
    // closing leads to the coupons tab and not back to the vouchers.
    const { category } = this.props();
    const tab = { page: TAB_OF[category] };
    if (category === "vouchers")
      this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "benefits", true, tab);
    else this.navigateToPrevious(1, tab);
  }

  onPressLogin() {
    this.showPopUp(SettingConstants.getPopupLogin(true));
  }

  /** Key of the title of a voucher's button. */
  getTextButton() {
    const { object, isLoyalty } = this.props();
    if (!isLoyalty || !this.game.isUsed()) return "coupons.from.scratchgame";
    return object.prizeTypeId === VoucherType.URL ? "voucher.to.url" : "voucher.to.coupons";
  }

  getImage() {
    const { category, object, isLoyalty } = this.props();
    // Without loyalty consent the real picture shows, as CardBody then offers no game to uncover
    // it.
    const isCovered = category === "vouchers" && isLoyalty && !this.game.isUsed();
    return isCovered ? ImageConstants.SCRATCH_COVER : object.image;
  }

  protected sharedCode(code: string) {
    return code;
  }
}
