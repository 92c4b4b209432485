import { withDefaults } from "platform-client";

export const FeaturesConstants = withDefaults({
  /** Coupons in the benefit lists show their validity and an activation button. */
  ACTIVATE_LOYALTY_FROM_LIST: false,
  /** For hosts; the kit does not read it. */
  ACTIVATE_COUPON_VIA_BUTTON: false,
  /** At the start, members whose membership needs attention are told so. */
  POPUP_MEMBERSHIP_REMINDER: false,
});
