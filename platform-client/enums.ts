// The vocabulary of the platform. Names and values are those it uses, odd spellings and gaps included.

/** How an order is served. */
export enum OrderTypes {
  ONSITE = 1,
  TAKEAWAY = 2,
  DRIVE = 3,
  CURBSIDE = 4,
  DELIVERY = 5,
  TABLESERVICE = 6,
  DELIVERY_IN_APP = 7,
}

/** Where a basket stands. The platform has no 8. */
export enum BasketStatus {
  NEW = 0,
  INBASKET = 1,
  PAID = 2,
  PREPARING = 3,
  PREPARED = 4,
  CANCELED = 5,
  REFUNDED = 6,
  PICKEDUP = 7,
  TOPAY = 9,
  PREAPRINGNOTPAID = 10,
  ONTHEWAY = 11,
}

/** What a basket line is. */
export enum ProductTypes {
  DEFAULT = 0,
  REWARD = 1,
  COUPON = 2,
  PROMOCODE = 5,
  FEES = 6,
}

/** The channel through which an order comes. */
export enum OrderSources {
  APP = 1,
  KIOSK = 2,
  DELIVERY = 3,
  TILL = 4,
  DRIVE = 5,
}

/** How a basket is paid. */
export enum PaymentSources {
  PSP = 1,
  Cash = 2,
  Pinpad = 3,
}

/** Whether a store takes orders of one order type now. */
export enum ClosingTypes {
  CLOSED = 0,
  OPEN = 1,
  TEMPORARYCLOSED = 2,
  ALMOSTCLOSED = 3,
}

/** What a reference in a menu points to. */
export enum MenuTypeEnum {
  CATEGORY = 1,
  ITEM = 2,
  MODIFIER_GROUP = 3,
  CROSS_SELL = 4,
  UP_SELL = 5,
  COUPON = 6,
  REWARD = 7,
}

/** What an additional information of a menu item tells. */
export enum MenuAdditionalInfoValueTypeEnum {
  ALLERGEN = 1,
  TRACES = 2,
  NUTRIONAL_INFO = 3,
}

/** Picks the button of a booster. */
export enum BoosterType {
  ADVANCEDPROFILE = 1,
  BIRTHDAY = 5,
  CUSTOM = 3,
  MEMBER_GET_MEMBER = 4,
}

/** Whether a booster's button opens a web address or a page of the app. */
export enum BoosterActionType {
  EXTERNALURL = 1,
  INTERNALURL = 2,
}

/** What a scratch game wins. */
export enum VoucherType {
  COUPON = 4,
  URL = 5,
}

/** Whether an activated coupon gives a code to show, or a translation key. */
export enum CouponConsumptionsType {
  DEFAULT = 1,
  CLICKANDCOLLECT = 2,
}

/** Whether the platform still accepts this version of the app. */
export enum AppValidityStatus {
  UPDATED = 0,
  NEWVERSIONAVAILABLE = 1,
  NEWMANDATORYVERSIONAVAILABLE = 2,
}

/** The module that a consent belongs to. */
export enum GDPRModules {
  Loyalty = 1,
  CC = 2,
  DELIVERY = 3,
  CORE = 4,
}

/** The platform's modules. */
export enum TrevixModules {
  LOYALTY = 1,
  CC = 2,
  DELIVERY = 3,
  CORE = 4,
}

/** Groups of consents. */
export enum GDPRType {
  CORE = 0,
  LOYALTY = 1,
  CC = 2,
  TRACKING = 3,
  MARKETING = 4,
  NEWSLETTER = 5,
}

/** Kinds of benefits. Translation keys are built from the names. */
export enum CategoryTypes {
  REWARDS = 0,
  COUPONS = 1,
  BOOSTERS = 2,
  NEWS = 3,
  STORES = 4,
  BADGES = 5,
  ENHANCEMENT = 6,
  BASKETS = 7,
  VOUCHERS = 8,
}

/** Entries of the tab bar. */
export enum ModuleTypes {
  HOME = 0,
  BENEFITS = 1,
  STORES = 2,
  NEWS = 3,
  SETTINGS = 4,
  ORDERS = 5,
  REORDER = 6,
  Payments = 7,
}

/** Entries of the "more" list of the settings. */
export enum MoreTypes {
  MYPROFILE = 0,
  CHANGEPASSWORD = 1,
  ADVANCEDPROFILE = 2,
  SETTINGS = 3,
  POINTSHISTORY = 4,
  FAQ = 5,
  NEWS = 6,
  NEWSPRIORITY = 7,
  STORES = 8,
  TERMS = 9,
  PRIVACY = 10,
  LOGOUT = 11,
  LOGOUTGUEST = 12,
  MEMBERSHIPCARD = 13,
  TRACKINGCOOKIE = 14,
  MEMBERSHIPFORM = 15,
  QRCODE = 16,
  ENTERMANUALLY = 17,
  CONTACT = 18,
}

/** Entries of the settings list. */
export enum SettingTypes {
  LANGUAGE = 0,
  NOTIFICATION = 1,
  TRANSFERCARD = 2,
  OPTIN = 3,
  DOUBLEAUTH = 4,
}

/** Tabs of the product information. */
export enum PopupProductTabs {
  INGREDIENTS = 0,
  NUTRI = 1,
  DESCRIPTION = 2,
  ALLERGENS = 3,
  TRACES = 4,
}

/** How the user signed in; NORMAL is e-mail and password. */
export enum SocialNetworkType {
  FACEBOOK = 0,
  APPLE = 1,
  GOOGLE = 2,
  NORMAL = 3,
}

/** Buttons of a store in the store list. */
export enum RedirectionStoreType {
  CC = 0,
  URL = 1,
  MAP = 2,
  PHONE = 3,
}

/** Events told to the trackers. */
export enum EventsTrackingType {
  REGISTER = 0,
  ADVANCEDPROFILE_COMPLETED = 1,
  ADD_TO_CART = 2,
  REORDER = 3,
  BEGING_CHECKOUT = 4,
  PURCHASE = 5,
  CHECKIN = 6,
  CLICK_DELIVERY = 7,
  ADD_PAYMENT = 8,
}

export enum EventTriggerType {
  NONE = 0,
  WARNING = 1,
  INPUT = 2,
}

export enum FloatingActionButtonType {
  QrCode = 1,
  PromoCode = 2,
  Deals = 3,
}

export enum MarketingActionTypes {
  CodeByEmail = 1,
}

/** Delivery providers. */
export enum DeliveryTypes {
  DELIVEROO = 1,
  UBEREATS = 2,
  JUSTEAT = 3,
  CLICKCOLLECT = 4,
  TAKEAWAY = 5,
}

/** Language codes, in translations and in the paths of requests. */
export enum LanguageType {
  FRFR = "fr-FR",
  FRBE = "fr-BE",
  NLBE = "nl-BE",
  ENGB = "en-GB",
  DEDE = "de-DE",
  ITIT = "it-IT",
  ESES = "es-ES",
}

/** Legal texts: the type asked from the platform, and the event that tells its arrival. */
export enum LegalType {
  CORE_TERMSCONDITIONS = "terms",
  CORE_PRIVACYPOLICY = "privacy",
  CORE_SALES = "sales",
  LOYALTY_TERMSCONDITIONS = "loyalty_terms",
  LOYALTY_PRIVACYPOLICY = "loyalty_privacy",
  LOYALTY_SALES = "loyalty_sales",
  CC_TERMSCONDITIONS = "cc_terms",
  CC_PRIVACYPOLICY = "cc_privacy",
  CC_SALES = "cc_sales",
  TRACKING_TERMSCONDITIONS = "tracking_terms",
}

/** What a push notification asks for. The platform sends these numbers as texts. */
export enum ActionTypes {
  SIMPLEMESSAGE = "0",
  OPENBOOSTER = "1",
  OPENCOUPON = "2",
  OPENREWARD = "3",
  OPENVOUCHER = "4",
  OPENNEWS = "5",
  RECIEVEDPOINTS = "6",
  IDSCANNED = "7",
  COUPONSCANNED = "8",
  REWARDSCANNED = "9",
  COUPONCANCELLED = "10",
  REWARDCANCELLED = "11",
  OPENSAVINGCARDS = "12",
  STAMPSUPDATED = "13",
  UNKNOWN = "99",
}

/** Error keys that lead the sign-in pages somewhere else than to an alert. */
export enum ErrorTrevixType {
  ForgotPasswordEmailSentForUsersMigration = "ForgotPasswordEmailSentForUsersMigration",
  LoginError = "LoginError",
  UnauthorizedClient = "UnauthorizedClient",
}

/** Kinds of form fields. */
export enum ExtendedTextTypes {
  FIRSTNAME = "firstname",
  LASTTNAME = "lastname",
  EMAIL = "email",
  CONFTIRMEMAIL = "confirmemail",
  CONFIRMNEWPASSWORD = "confirmnewpassword",
  NEWPASSWORD = "newpassword",
  PASSWORD = "password",
  PHONENUMBER = "phonenumber",
  PHONENUMBER_VERIFICATION = "phonenumber_verification",
  CONFIRMPASSWORD = "confirmpassword",
  CODE = "codeETT",
  FRIENDLOYALTYCODE = "friendLoyaltyCode",
}

/** Kinds of yes/no questions in the registration form. */
export enum SwitchTypes {
  CODE = "codeST",
}

/** The platform's environment, as its address tells it. */
export enum EnvTypes {
  DEV = "-dev",
  STAGING = "-staging",
  PROD = "",
}

/** Where a delivery stands. */
export enum DeliveryStatus {
  PENDING = "PENDING",
  PICKING = "PICKING",
  ALMOST_PICKING = "ALMOST_PICKING",
  WAITING_AT_PICKUP = "WAITING_AT_PICKUP",
  DELIVERING = "DELIVERING",
  ALMOST_DELIVERING = "ALMOST_DELIVERING",
  WAITING_AT_DROPOFF = "WAITING_AT_DROPOFF",
  DELIVERED = "DELIVERED",
  CANCELLED = "CANCELLED",
  START_PREPARATION = "START_PREPARATION",
}

/** Names of the payment sources. */
export enum PaymentSourceConstants {
  CASH = "CASH",
  PSP = "PSP",
  PINPAD = "PINPAD",
  FREE = "FREE",
}

/** The consent scheme that an app runs. */
export enum GDPRVersion {
  ONE = 1,
  TWO = 2,
}
