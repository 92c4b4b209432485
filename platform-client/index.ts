// By name where it can be: `export *` runs a file with this one, a named export only when it is first used.
export { ApiEndpoints } from "./ApiEndpoints";
export {
  BasketHubSettings,
  useSignalRContext,
  useSignalRDeliveryContext,
  withSignalR,
} from "./basketHub";
export { findLine, isBeingFilled, isCopy, newestFirst } from "./basketLines";
export { ignore, type PlatformReply } from "./Call";
export type { EventTriggerType as EventTrigger } from "./enums";
export * from "./enums";
export { ModuleTypes as ModulesTypes } from "./enums";
export { BannerHelper } from "./helpers/BannerHelper";
export { BaseProductHelper } from "./helpers/BaseProductHelper";
export { BasketMapper } from "./helpers/BasketMapper";
export { CategoryTypeHelper, CategoryTypeHelper as CategoryTypeHelpers } from "./helpers/CategoryTypeHelper";
export { ClosingTypeHelper } from "./helpers/ClosingTypeHelper";
export { DateHelper, readDate } from "./helpers/DateHelper";
export { EnvHelper } from "./helpers/EnvHelper";
export {
  type ErrorEnvelope,
  ErrorManagementHelper,
  firstError,
  type HapticType,
  hasNoAnswer,
  refusalText,
} from "./helpers/ErrorManagementHelper";
export { type FieldError, type FieldName, type FieldOutcome, fieldNamed } from "./helpers/formFields";
export { GuestHelper } from "./helpers/GuestHelper";
export { LanguageHelper } from "./helpers/LanguageHelper";
export { OpeningHoursHelper } from "./helpers/OpeningHoursHelper";
export { PaymentSourcesHelper } from "./helpers/PaymentSourcesHelper";
export { PointsHelpers } from "./helpers/PointsHelpers";
export { PriceCalculatorHelper } from "./helpers/PriceCalculatorHelper";
export { ProfileHelper } from "./helpers/ProfileHelper";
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
export {
  FeedbackOperation,
  FeedbackService,
  HistoryOperation,
  HistoryService,
  NotificationOperation,
  NotificationService,
  TicketOperation,
  TicketService,
  TrackingCookieOperation,
  TrackingCookieService,
  ValidatorOperation,
  ValidatorService,
  ValidityOperation,
  ValidityService,
} from "./services/app";
export { BasketOperation, BasketService } from "./services/basket";
export {
  PaymentMethodOperation,
  PaymentMethodService,
  PaymentSourceOperation,
  PaymentSourceService,
  ProductOperation,
  ProductService,
  StoreBrandOperation,
  StoreBrandService,
} from "./services/catalogue";
export {
  CouponConsumptionOperation,
  CouponConsumptionService,
  ManualEarnedPointsOperation,
  ManualEarnedPointsService,
  RewardConsumptionOperation,
  RewardConsumptionService,
  SavingCardConsumptionOperation,
  SavingCardConsumptionService,
  TemporaryLoyaltyCardOperation,
  TemporaryLoyaltyCardService,
  VoucherConsumptionOperation,
  VoucherConsumptionService,
} from "./services/consumptions";
export {
  BannerOperation,
  BannerService,
  FAQOperation,
  FAQService,
  LegalTextOperation,
  LegalTextService,
  TranslationNonContentOperation,
  TranslationNonContentService,
} from "./services/content";
export { LoginOperation, LoginService } from "./services/login";
export {
  BoosterOperation,
  BoosterService,
  CouponOperation,
  CouponService,
  MessageCampaignOperation,
  MessageCampaignService,
  NewsOperation,
  NewsService,
  RewardOperation,
  RewardService,
  SavingCardOperation,
  SavingCardService,
  VoucherOperation,
  VoucherService,
} from "./services/loyalty";
export {
  MembershipConsumptionOperation,
  MembershipConsumptionService,
  MembershipOperation,
  MembershipService,
} from "./services/memberships";
export { PaymentOperation, PaymentService, PromoCodeOperation, PromoCodeService } from "./services/payment";
export {
  AdvancedProfileOperation,
  AdvancedProfileService,
  ImpersonationOperation,
  ImpersonationService,
} from "./services/profile";
export { OptinOperation, OptinService, RegisterOperation, RegisterService } from "./services/registration";
export {
  AddressOperation,
  AddressService,
  StoreOperation,
  StoreOperation as StoreOperationOrdering,
  StoreOperationApp,
  StoreServiceApp,
  StoreServiceOrdering,
} from "./services/stores";
export { UserOperation, UserService } from "./services/user";
export { TrevixEndpoints } from "./TrevixEndpoints";
export { Turns } from "./Turns";
export { withDefaults } from "./withDefaults";
export { withFailure } from "./withFailure";
