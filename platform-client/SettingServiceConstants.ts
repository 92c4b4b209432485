import { GDPRVersion, LegalType } from "./enums";
import { withDefaults } from "./withDefaults";

export const SettingServiceConstants = {
  ...withDefaults({
    /** A line added to the basket joins an equal one that is there already. */
    GROUP_PRODUCT_ITEMS: true,
    /** Which of its two store lists the platform is asked for. Read when the managers are built. */
    PROJECT_TYPE: "loyalty" as "loyalty" | "c&c",
    /** The legal texts of each page, in the order of its tabs. */
    TERMS_ORDER: [
      LegalType.CORE_TERMSCONDITIONS,
      LegalType.CC_TERMSCONDITIONS,
      LegalType.LOYALTY_TERMSCONDITIONS,
      LegalType.TRACKING_TERMSCONDITIONS,
    ],
    PRIVACY_ORDER: [
      LegalType.CORE_PRIVACYPOLICY,
      LegalType.CC_PRIVACYPOLICY,
      LegalType.LOYALTY_PRIVACYPOLICY,
    ],
    SALES_ORDER: [LegalType.CORE_SALES, LegalType.CC_SALES, LegalType.LOYALTY_SALES],
    /** What the platform is asked for when a legal text is wanted. */
    TEXT_TERMS: LegalType.CORE_TERMSCONDITIONS,
    TEXT_PRIVACY: LegalType.CORE_PRIVACYPOLICY,
    TEXT_SALES: LegalType.CORE_SALES,
    TEXT_CC_TERMS: LegalType.CC_TERMSCONDITIONS,
    TEXT_CC_PRIVACY: LegalType.CC_PRIVACYPOLICY,
    TEXT_CC_SALES: LegalType.CC_SALES,
    TEXT_LOYALTY_TERMS: LegalType.LOYALTY_TERMSCONDITIONS,
    TEXT_LOYALTY_PRIVACY: LegalType.LOYALTY_PRIVACYPOLICY,
    TEXT_LOYALTY_SALES: LegalType.LOYALTY_SALES,
    TEXT_TRACKING_TERMS: LegalType.TRACKING_TERMSCONDITIONS,
    GOOGLE_API_KEY: "",
  }),
  /** The consent scheme. Its two names differ in their spelling. */
  GDPR_VERSON: GDPRVersion.ONE as GDPRVersion,
  DEFAULT_GDPR_VERSION: GDPRVersion.ONE as GDPRVersion,
};
