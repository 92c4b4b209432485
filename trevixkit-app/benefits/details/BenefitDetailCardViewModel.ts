/*
 * Decides what a benefit card shows and what its buttons do, from the benefit, its category, the
 * loyalty consent and the code that the page passes down as props. It keeps no state of its own:
 * when the page passes a new code or consent, the next render simply gets other answers. The lock
 * comes first in most of them, since it turns the code into a decoy, the bottom text into the
 * missing coins, and hides the booster's button. A subclass can change single answers, such as
 * sharedCode(), and the other methods pick them up.
 */
import { shareText } from "device/share";
import { Application, ContentViewModel } from "framework";
import { BoosterActionType, ManagersConstants, PointsHelpers } from "platform-client";
import { fillText } from "../../Common/Helpers/fillText";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { askLoyaltyConsent } from "../loyaltyConsent";
import type { BenefitCode } from "./BenefitCodes";
import { BoosterTypeConstants as kinds } from "./BoosterTypeConstants";
import { type Benefit, type BenefitCategory, hasCode, isLocked } from "./cards";
import { openOutside } from "./openOutside";

export interface BenefitCardProps {
  object: Benefit;
  category: BenefitCategory;
  isLoyalty: boolean;
  /** None until it has come. */
  code?: BenefitCode;
}

/** Drawn under the lock, where a real code could be read. */
const DECOY = "Hey!";

/**
 * Typed as a Record, so a new category does not compile until it has an invitation here.
 */
const INVITATIONS: Record<BenefitCategory, string> = {
  rewards: "details.locked.earnrewards",
  coupons: "details.locked.usecoupons",
  boosters: "details.locked.useboosters",
  vouchers: "details.locked.earnrewards",
};

export class BenefitDetailCardViewModel<
  Props extends BenefitCardProps = BenefitCardProps,
> extends ContentViewModel<Props> {
  isLock() {
    return isLocked(this.props().object);
  }

  displayPoints() {
    return typeof this.props().object.points === "number";
  }

  displayQrCode() {
    return hasCode(this.props().category);
  }

  /**
   * A locked card never loads: the page asks for no code while the benefit is locked, and waiting
   * for one would not end.
   */
  isLoadingUUID() {
    return !this.isLock() && !this.props().code;
  }

  uuid() {
    return this.isLock() && hasCode(this.props().category) ? DECOY : (this.props().code?.uuid ?? "");
  }

  /** The coins still missing, or the code in letters, for a till that cannot read it. */
  getBottomText() {
    if (this.displayPoints() && this.isLock()) {
      // If 120 coins are missing, the text is filled with 120. With 0, a negative number or
      // something that is no number, the comparison fails and the text stays empty.
      const missing = PointsHelpers.getReste(this.props().object.points ?? 0);
      // The balance may be newer than the list that tells of the lock.
      return Number(missing) > 0 ? fillText(this.translate("details.locked.description"), missing) : "";
    }
    return SettingConstants.USE_QR_CODE ? this.uuid() : "";
  }

  /** The coupon counts in some stores only. */
  showBottomText() {
    const { category, object } = this.props();
    return category === "coupons" && Boolean(object.storeIds?.length);
  }

  handleBottomTextPressed() {
    FunctionConstants.CLICK_STORE_COUPONS(this.props().object.storeIds ?? []);
  }

  nonLoyaltyButtonText() {
    return this.translate(INVITATIONS[this.props().category]);
  }

  handleShowOptins() {
    askLoyaltyConsent();
  }

  /**
   * The title decides too: a custom booster without a button title gets no button, just like a
   * birthday.
   */
  shouldShowButton() {
    return this.props().category === "boosters" && !this.isLock() && Boolean(this.title());
  }

  /** Of the booster's button. A birthday has nothing to press. */
  title() {
    const { boosterTypeId, buttonTitle } = this.props().object;
    // The kinds are read at each call and not copied, so numbers that a host has set are
    // respected. navigation() tests the same kinds and must stay in step, or a button would show
    // that does nothing.
    switch (boosterTypeId) {
      case kinds.BOOSTER_TYPE_ADVANCED_PROFILE:
        return this.translate("generic.booster.goto.advanced.profile");
      case kinds.BOOSTER_TYPE_MEMBER_GET_MEMBER:
        return this.translate("generic.booster.memberGetMember");
      case kinds.BOOSTER_TYPE_CUSTOM:
        return buttonTitle;
      default:
        return undefined;
    }
  }

  /** What the booster's button does. */
  navigation() {
    const { boosterTypeId, buttonActionTypeId, buttonUrl } = this.props().object;
    if (boosterTypeId === kinds.BOOSTER_TYPE_ADVANCED_PROFILE) {
      this.navigateToModulePage(ModulesConstants.MODULE_ADVANCED_PROFILE, "main", true, {
        isFromBooster: true,
      });
    } else if (boosterTypeId === kinds.BOOSTER_TYPE_MEMBER_GET_MEMBER) {
      this.UseShare();
    } else if (boosterTypeId === kinds.BOOSTER_TYPE_CUSTOM && buttonUrl) {
      // The action types exclude each other, so at most one of these two lines acts. With another
      // type the press has no effect.
      if (buttonActionTypeId === BoosterActionType.EXTERNALURL) openOutside(buttonUrl);
      if (buttonActionTypeId === BoosterActionType.INTERNALURL) this.navigate(buttonUrl);
    }
  }

  UseShare() {
    // A user without a loyalty card still shares the invitation, only without a code.
    const code = Application.current.resolve(ManagersConstants.PROFILE_MANAGER)._user?.loyaltyCard?.code;
    const invitation = this.translate("generic.booster.share.memberGetMember");
    shareText(code ? `${invitation} ${this.sharedCode(code)}` : invitation).catch(console.warn);
  }

  /** Closes the details. */
  onPressItem() {
    this.navigateToPrevious();
  }

  /**
   * With the code 123 the shared text ends in "(123)". A subclass can write it differently.
   */
  protected sharedCode(code: string) {
    return `(${code})`;
  }
}
