/*
 * Turns a category into a translation key or an icon by way of one table. The table may lack a
 * category, so each method has its own fallback and gives an answer even then.
 */
import { CategoryTypes } from "../enums";
import { BenefitIconConstants } from "./BenefitIconConstants";

type Icon = "BOOSTER" | "COUPON" | "REWARD" | "NEWS" | "ENHANCEMENT";

/**
 * Vouchers borrow the icon of the boosters. A category left out here gets the text "no
 * translations" and the reward's icons.
 */
const looks: { [Category in CategoryTypes]?: { label: string; icon: Icon } } = {
  [CategoryTypes.BOOSTERS]: { label: "generic.my.boosters", icon: "BOOSTER" },
  [CategoryTypes.VOUCHERS]: { label: "generic.my.vouchers", icon: "BOOSTER" },
  [CategoryTypes.COUPONS]: { label: "generic.my.coupons", icon: "COUPON" },
  [CategoryTypes.REWARDS]: { label: "generic.my.rewards", icon: "REWARD" },
  [CategoryTypes.NEWS]: { label: "generic.my.news", icon: "NEWS" },
  [CategoryTypes.ENHANCEMENT]: { label: "generic.my.enhancement", icon: "ENHANCEMENT" },
};

/** How the kinds of benefits are shown: the translation key of their name, and their icons. */
export class CategoryTypeHelper {
  static changeCategoryTypeToTranslation(category: CategoryTypes) {
    return looks[category]?.label ?? "no translations";
  }

  static getImagesSelected(category: CategoryTypes) {
    return BenefitIconConstants[looks[category]?.icon ?? "REWARD"];
  }

  static getImagesNotSelected(category: CategoryTypes) {
    // COUPONS has the icon COUPON and so gives COUPON_NOT_SELECTED; a category without an entry
    // gives REWARD_NOT_SELECTED.
    return BenefitIconConstants[`${looks[category]?.icon ?? "REWARD"}_NOT_SELECTED`];
  }
}
