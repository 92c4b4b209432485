export { ApiEndpoints } from "./ApiEndpoints";
export {
  BasketHubSettings,
  useSignalRContext,
  useSignalRDeliveryContext,
  withSignalR,
} from "./basketHub";
export type { PlatformReply } from "./Call";
export type { EventTriggerType as EventTrigger } from "./enums";
export * from "./enums";
export { ModuleTypes as ModulesTypes } from "./enums";
export { BannerHelper } from "./helpers/BannerHelper";
export { BaseProductHelper } from "./helpers/BaseProductHelper";
export { BasketMapper } from "./helpers/BasketMapper";
export { CategoryTypeHelper, CategoryTypeHelper as CategoryTypeHelpers } from "./helpers/CategoryTypeHelper";
export { ClosingTypeHelper } from "./helpers/ClosingTypeHelper";
export { DateHelper } from "./helpers/DateHelper";
export { EnvHelper } from "./helpers/EnvHelper";
export {
  type ErrorEnvelope,
  type ErrorItem,
  ErrorManagementHelper,
  firstError,
  type HapticType,
} from "./helpers/ErrorManagementHelper";
export { GuestHelper } from "./helpers/GuestHelper";
export { LanguageHelper } from "./helpers/LanguageHelper";
export { OpeningHoursHelper } from "./helpers/OpeningHoursHelper";
export { PaymentSourcesHelper } from "./helpers/PaymentSourcesHelper";
export { PointsHelpers } from "./helpers/PointsHelpers";
export { PriceCalculatorHelper } from "./helpers/PriceCalculatorHelper";
export { type FieldCallback, type FieldOutcome, ProfileHelper } from "./helpers/ProfileHelper";
export { ResponsiveHelper } from "./helpers/ResponsiveHelper";
export { SocialNetworkHelper } from "./helpers/SocialNetworkHelper";
export { UtilHelper } from "./helpers/UtilHelper";
export { ManagersConstants } from "./ManagersConstants";
export { AppManager } from "./managers/AppManager";
export { BannerManager } from "./managers/BannerManager";
export { BasketManager } from "./managers/BasketManager";
export { ConnectManager } from "./managers/ConnectManager";
export { DeliveryManager } from "./managers/DeliveryManager";
export { EventsTrackingManager, IEventsTracker } from "./managers/EventsTrackingManager";
export { LoyaltyManager } from "./managers/LoyaltyManager";
export { MobileOrderingManager } from "./managers/MobileOrderingManager";
export { ProductManager } from "./managers/ProductManager";
export { ProfileManager } from "./managers/ProfileManager";
export { TranslationManagerTrevix } from "./managers/TranslationManagerTrevix";
export { Notifier } from "./Notifier";
export type * from "./records/account";
export type { LoyaltyCard as LoyaltyCardObject } from "./records/account";
export type * from "./records/content";
export type * from "./records/forms";
export type * from "./records/loyalty";
export type { MenuEntityReference as MenuEntity } from "./records/menu";
export * from "./records/menu";
export type * from "./records/ordering";
export {
  SettingServiceConstants,
  SettingServiceConstants as SettingConstants,
} from "./SettingServiceConstants";
export { StartupServices } from "./StartupServices";
export { StorageConstants } from "./StorageConstants";
export { GoogleMapOperation } from "./services/addressLookup";
export * from "./services/app";
export * from "./services/basket";
export * from "./services/catalogue";
export * from "./services/consumptions";
export * from "./services/content";
export * from "./services/login";
export * from "./services/loyalty";
export * from "./services/memberships";
export * from "./services/payment";
export * from "./services/profile";
export * from "./services/registration";
export * from "./services/stores";
export { StoreOperation as StoreOperationOrdering } from "./services/stores";
export * from "./services/user";
export { TrevixEndpoints } from "./TrevixEndpoints";
export { withDefaults } from "./withDefaults";
