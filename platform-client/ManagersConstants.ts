import type { DataManager, Key } from "framework";
import type { AppManager } from "./managers/AppManager";
import type { BasketManager } from "./managers/BasketManager";
import type { ConnectManager } from "./managers/ConnectManager";
import type { EventsTrackingManager } from "./managers/EventsTrackingManager";
import type { LoyaltyManager } from "./managers/LoyaltyManager";
import type { MobileOrderingManager } from "./managers/MobileOrderingManager";
import type { ProductManager } from "./managers/ProductManager";
import type { ProfileManager } from "./managers/ProfileManager";
import type { ServerTranslation } from "./records/content";
import { withDefaults } from "./withDefaults";

/**
 * Container keys of the platform's managers, and storage keys of the cached lists. The latter reach the
 * phone's storage: their values never change from one version to the next.
 */
export const ManagersConstants = withDefaults({
  MANAGERS_LOYALTY: "TREVIX_KIT_MANAGERS_LOYALTY" as Key<LoyaltyManager>,
  MANAGERS_MO: "TREVIX_KIT_MANAGERS_MO" as Key<MobileOrderingManager>,
  APP_MANAGER: "TREVIX_KIT_APP_MANAGER" as Key<AppManager>,
  CONNECT_MANAGER: "TREVIX_KIT_CONNECT_MANAGER" as Key<ConnectManager>,
  PROFILE_MANAGER: "TREVIX_KIT_PROFILE_MANAGER" as Key<ProfileManager>,
  PRODUCT_MANAGER: "TREVIX_KIT_PRODUCT_MANAGER" as Key<ProductManager>,
  BASKET_MANAGER: "TREVIX_KIT_BASKET_MANAGER" as Key<BasketManager>,
  EVENT_TRACKING_MANAGER: "TREVIX_KIT_EVENT_TRACKING_MANAGER" as Key<EventsTrackingManager>,
  DATA_TRANSLATION_TREVIX_MANAGER: "TREVIX_DATA_TRANSLATION_TREVIX_MANAGER" as Key<
    DataManager<ServerTranslation[]>
  >,

  // The app kit registers these, and knows their types.
  NOTIFICATION_MANAGER: "TREVIX_KIT_NOTIFICATION_MANAGER" as Key<unknown>,
  PUSH_MANAGER: "TREVIX_KIT_PUSH_MANAGER" as Key<unknown>,
  REGISTER_MANAGER: "TREVIX_KIT_REGISTER_MANAGER" as Key<unknown>,
  GDPR_MANAGER: "TREVIX_KIT_GDPR_MANAGER" as Key<unknown>,
  ADVANCEPROFILE_MANAGER: "TREVIX_KIT_ADVANCEPROFILE_MANAGER" as Key<unknown>,

  // Reserved: nothing is registered under them.
  DELIVERY_MANAGER: "TREVIX_KIT_DELIVERY_MANAGER" as Key<unknown>,
  EVENT_MANAGER: "TREVIX_KIT_EVENT_MANAGER" as Key<unknown>,
  BANNER_MANAGER: "TREVIX_KIT_BANNER_MANAGER" as Key<unknown>,
  POPUP_HELPER: "TREVIX_KIT_POPUP_HELPER" as Key<unknown>,

  DATA_REWARDS: "TREVIX_KIT_DATA_REWARDS",
  DATA_NEWS: "TREVIX_KIT_DATA_NEWS",
  DATA_COUPONS: "TREVIX_KIT_DATA_COUPONS",
  DATA_BOOSTERS: "TREVIX_KIT_DATA_BOOSTERS",
  DATA_SAVING_CARDS: "TREVIX_KIT_DATA_SAVING_CARDS",
  DATA_MESSAGE_CAMPAIGN: "TREVIX_KIT_DATA_MESSAGE_CAMPAIGN",
  DATA_VOUCHERS: "TREVIX_KIT_DATA_VOUCHERS",
  DATA_REWARDS_ANONYMOUS: "TREVIX_KIT_DATA_REWARDS_ANONYMOUS",
  DATA_NEWS_ANONYMOUS: "TREVIX_KIT_DATA_NEWS_ANONYMOUS",
  DATA_COUPONS_ANONYMOUS: "TREVIX_KIT_DATA_COUPONS_ANONYMOUS",
  DATA_BOOSTERS_ANONYMOUS: "TREVIX_KIT_DATA_BOOSTERS_ANONYMOUS",
  DATA_SAVING_CARDS_ANONYMOUS: "TREVIX_KIT_DATA_SAVING_CARDS_ANONYMOUS",
  DATA_STORES: "TREVIX_KIT_DATA_STORES_V3",
  DATA_STORES_ANONYMOUS: "TREVIX_KIT_DATA_STORES_ANONYMOUS",
  DATA_BASKETS: "TREVIX_KIT_DATA_BASKETS",
  DATA_ADDRESS: "TREVIX_KIT_DATA_ADDRESS",
  DATA_FAQ: "TREVIX_KIT_DATA_FAQ",
  DATA_PRIVACY: "TREVIX_KIT_DATA_PRIVACY",
  DATA_LEGAL: "TREVIX_KIT_DATA_LEGAL",
  DATA_SALES: "TREVIX_KIT_DATA_SALES",
  DATA_LOYALTY_PRIVACY: "TREVIX_KIT_DATA_LOYALTY_PRIVACY",
  DATA_LOYALTY_LEGAL: "TREVIX_KIT_DATA_LOYALTY_LEGAL",
  DATA_LOYALTY_SALES: "TREVIX_KIT_DATA_LOYALTY_SALES",
  DATA_CC_PRIVACY: "TREVIX_KIT_DATA_CC_PRIVACY",
  DATA_CC_LEGAL: "TREVIX_KIT_DATA_CC_LEGAL",
  DATA_CC_SALES: "TREVIX_KIT_DATA_CC_SALES",
  DATA_TRACKING_LEGAL: "TREVIX_KIT_DATA_TRACKING_LEGAL",
});
