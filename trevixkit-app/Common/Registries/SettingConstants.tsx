import {
  CategoryTypes,
  DeliveryTypes,
  ExtendedTextTypes,
  GDPRType,
  ModuleTypes,
  MoreTypes,
  OrderTypes,
  PaymentSources,
  PopupProductTabs,
  ProductTypes,
  SettingTypes,
  SocialNetworkType,
  type SwitchTypes,
  withDefaults,
} from "platform-client";
import type { ReactNode } from "react";
import { ActivityIndicator, Dimensions, type TextStyle, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import type { ImageValue } from "../Pictures/ImageHelper";
import { ModulesConstants } from "./ModulesConstants";
import { TrevixKitVersionType } from "./TrevixKitVersionType";

/** A page of the register form in steps: the next fields of the form, or the consents. */
interface RegisterPage {
  title: string;
  numberitem?: number;
  module?: string;
}

/** A step of the explanation shown before the first order of a type. */
export interface OrderingOnboardingStep {
  /** Key of its text. */
  key: string;
  logo: ImageValue;
}

type FormField = ExtendedTextTypes | SwitchTypes;

const { VERSION_ONE } = TrevixKitVersionType;
const loading = <ActivityIndicator animating size="large" color="#999999" />;
const homeOrder = [CategoryTypes.REWARDS, CategoryTypes.COUPONS, CategoryTypes.BOOSTERS, CategoryTypes.NEWS];
const pagesBeforeRegister: string[] = [];
const thirdOfWindow = Dimensions.get("window").width / 3;

const settings = {
  ...withDefaults({
    // Variants of screens
    VERSION: VERSION_ONE,
    BENEFITS_VERSION: VERSION_ONE,
    BENEFITS_COINS_VERSION: VERSION_ONE,
    BENEFITS_HEADER_VERSION: VERSION_ONE,
    LIST_VERSION: VERSION_ONE,
    /** Categories without an entry take `LIST_VERSION`. */
    LIST_VERSION_PER_CATEGORY_TYPE_HOMEPAGE: new Map<CategoryTypes, TrevixKitVersionType>(),
    LIST_VERSION_PER_CATEGORY_TYPE_BENEFITS_PAGE: new Map<CategoryTypes, TrevixKitVersionType>(),
    /** With the first variant the home shows only the first news item. */
    NEWS_VERSION: VERSION_ONE,
    /** Order cards of the order history. */
    BASKET_ITEM_VERSION: VERSION_ONE,
    /** Order cards of the second payment result page. */
    BASKET_ITEM_VIEW_VERSION: VERSION_ONE,
    /** Also decides where guests go who skip the second welcome carousel. */
    LOGIN_VERSION: VERSION_ONE,
    HOME_QR_VERSION: VERSION_ONE,
    POPUP_QR_VERSION: VERSION_ONE,
    PAYMENT_RESULT_VERSION: VERSION_ONE,
    SUMMARY_POINTS_VERSION: VERSION_ONE,
    VERSION_TRANSFER_CARD: VERSION_ONE,

    // What screens show, in this order
    DISPLAY_HOME_ORDER: homeOrder,
    /** Kit tabs, and ids of the host's modules that `MODULE_CUSTOM` describes. */
    DISPLAY_TABBAR_ORDER: [
      ModuleTypes.HOME,
      ModuleTypes.BENEFITS,
      ModuleTypes.STORES,
      ModuleTypes.NEWS,
      ModuleTypes.SETTINGS,
    ] as number[],
    DISPLAY_MORE_ORDER: [
      MoreTypes.MYPROFILE,
      MoreTypes.CHANGEPASSWORD,
      MoreTypes.ADVANCEDPROFILE,
      MoreTypes.SETTINGS,
      MoreTypes.QRCODE,
      MoreTypes.POINTSHISTORY,
      MoreTypes.FAQ,
      MoreTypes.TERMS,
      MoreTypes.PRIVACY,
      MoreTypes.LOGOUT,
    ],
    /** For guests. */
    DISPLAY_MORE_ORDER_WHEN_DISABLED: [
      MoreTypes.SETTINGS,
      MoreTypes.FAQ,
      MoreTypes.TERMS,
      MoreTypes.PRIVACY,
      MoreTypes.LOGOUTGUEST,
    ],
    DISPLAY_SETTINGS_ORDER: [SettingTypes.LANGUAGE, SettingTypes.NOTIFICATION, SettingTypes.DOUBLEAUTH],
    DISPLAY_ORDERTYPE_ORDER: [
      OrderTypes.TAKEAWAY,
      OrderTypes.ONSITE,
      OrderTypes.DRIVE,
      OrderTypes.CURBSIDE,
      OrderTypes.DELIVERY,
    ],
    /** Android leaves Apple out. */
    SOCIAL_NETWORK_ORDER: [SocialNetworkType.FACEBOOK, SocialNetworkType.APPLE, SocialNetworkType.GOOGLE],
    DISPLAY_LOGIN_ORDER: [ExtendedTextTypes.EMAIL, ExtendedTextTypes.PASSWORD],
    DISPLAY_REGISTER_ORDER: [
      ExtendedTextTypes.FIRSTNAME,
      ExtendedTextTypes.LASTTNAME,
      ExtendedTextTypes.EMAIL,
      ExtendedTextTypes.PASSWORD,
      ExtendedTextTypes.CONFIRMPASSWORD,
    ] as FormField[],
    DISPLAY_PAGE_REGISTER_ORDER: [
      { title: "register.v2.title.page1", numberitem: 2 },
      { title: "register.v2.title.page2", numberitem: 1 },
      { title: "register.v2.title.page3", numberitem: 2 },
      { title: "register.v2.title.gdpr", module: "gdpr" },
    ] as RegisterPage[],
    /** For former members who register again. */
    DISPLAY_OLD_USER_REGISTER_ORDER: [
      ExtendedTextTypes.EMAIL,
      ExtendedTextTypes.PASSWORD,
      ExtendedTextTypes.CONFIRMPASSWORD,
    ],
    DISPLAY_FORGOT_EMAIL_ORDER: [
      ExtendedTextTypes.FIRSTNAME,
      ExtendedTextTypes.LASTTNAME,
      ExtendedTextTypes.PHONENUMBER,
    ],
    DISPLAY_PROFILE_ORDER_PARTONE: [ExtendedTextTypes.LASTTNAME, ExtendedTextTypes.FIRSTNAME],
    DISPLAY_PROFILE_ORDER_PARTTWO: [ExtendedTextTypes.EMAIL],
    DISPLAY_PASSWORD_ORDER: [
      ExtendedTextTypes.PASSWORD,
      ExtendedTextTypes.NEWPASSWORD,
      ExtendedTextTypes.CONFIRMNEWPASSWORD,
    ],
    /** Only its length is read: the consent page keeps an error mark for each entry. */
    DISPLAY_GDPR_ORDER: [GDPRType.CORE, GDPRType.LOYALTY, GDPRType.CC, undefined, GDPRType.MARKETING],
    /** With the description among them, product pages shorten it and link to its tab. */
    POPUPPRODUCT_TABS: [PopupProductTabs.INGREDIENTS, PopupProductTabs.ALLERGENS, PopupProductTabs.NUTRI],
    DISPLAY_LOYALTY_SUMMARY: [ProductTypes.REWARD, ProductTypes.COUPON],

    // Reminders and two-factor sign-in
    DISPLAY_B_ADVANCED_PROFILE_POPUP_REMEMBER: true,
    /** Launches from one reminder to the next. */
    NUMBER_ADVANCED_PROFILE_POPUP_REMEMBER: 3,
    /** Draws the closing buttons of three popups reversed: advanced profile, reward tags, tracking cookies. */
    ADVANCED_PROFILE_POPUP_REMEMBER_ISREVERSE: false,
    DOUBLE_AUTHENTIFICATION_ACTIVATED: false,
    DISPLAY_2FA_POPUP_REMEMBER: false,
    /** Launches from one reminder to the next. */
    NUMBER_DOUBLE_AUTHENTIFICATION_POPUP_REMEMBER: 2,

    // Sign-in, registration and onboarding
    /** "short" gives square buttons without text. */
    SOCIAL_NETWORK_DISPLAY: "long" as "long" | "short",
    /** Else a new user goes to the home. */
    DISPLAY_ADVANCED_PROFILE_AFTER_REGISTER: false,
    DISPLAY_MEMBERSHIP_AFTER_REGISTER: false,
    /** Consents of which one at least must be given. */
    MINIMAL_OPTIN_MANDATORY_LIST: [] as GDPRType[],
    /** Users confirm their e-mail address before they get in. */
    EMAIL_VALIDATION: false,
    HAS_MEMBER_GET_MEMBER: false,
    /** The labels of the boxes that must all be ticked. */
    PRIVACY_CHECKBOX_LIST: [
      <TranslationView key="terms">login.popup.termsandcondition</TranslationView>,
    ] as ReactNode[],
    USE_FORGOT_EMAIL: false,
    ONBOARDING_TRACKING_COOKIE_PAGE_AVAILABLE: false,
    /** Starts Facebook's own tracking once the user accepts it. */
    USE_FACEBOOK_EVENTS: false,
    /** Pages of the onboarding module. */
    PATH_AFTER_LANGUAGE_CHOICE: "home",
    PATH_AFTER_COOKIES_TRACKING: "home",
    /** 2 gives the second welcome page. */
    WELCOME_STYLE: 1,
    ONBOARDING_FULL_SCREEN: true,
    /** When false, the login and register pages have the background picture too. */
    ONBOARDING_FULL_SCREEN_ONLY_WELCOME: true,
    DISPLAY_IMAGE_SELECT_LANGUAGE_BG: true,

    // Home and benefits
    /** Any other value draws the members' header with `CONNECTED_HEADER_RENDER`. */
    HOME_STYLE: "lite",
    /** Priority news stand between the categories of the home. */
    NEWS_IS_PRIORITY: false,
    NEWS_IS_PRIORITY_USE_DESCRIPTION: true,
    /** The module and its page that open the link of a priority news. */
    MODULE_PRIORITY: ModulesConstants.MODULE_WEB,
    MODULE_PRIORITY_PAGE: "web",
    /** The lock that guests see on every benefit. */
    SHOW_LOCK: true,
    USE_QR_CODE: true,
    DISPLAY_PERSONAL_COUPONS: true,
    /** The categories with a description above their list. */
    LIST_SHOW_BENEFITS_DESCRIPTION: new Map<CategoryTypes, boolean>(),
    SHOW_BENEFITS_SHARE_POINTS: false,
    SHOW_BENEFITS_HISTORY: false,
    CAN_SCAN_MEMBER_ID: false,
    /** Members choose a tag, and see only the rewards that carry it. */
    SHOULD_ENABLE_TAG: false,
    SHOULD_ENABLE_POPUP_REWARD_TAG: false,
    POPUP_COINS_SOUND_ENABLED: false,
    VOTE_FOR_APP_ENABLED: false,
    VOTE_FOR_APP_URL_IOS: "",
    VOTE_FOR_APP_URL_ANDROID: "",
    SHOW_QR_IF_NOT_LOGGED_IN: true,
    QR_IN_HEADER: false,
    QR_IN_BENEFITS: false,
    /** A code that expires, in place of the card's number. */
    TEMPORARY_QRCODE: false,
    /** The way from the QR code to typing a receipt's code. */
    SHOW_CLAIM_TICKET: true,
    /** Receipt codes are four groups of four. */
    USE_TREVIXNUMBER_4X4: true,
    SHOW_INBOX: false,

    // Stores, ordering, basket and payment
    /** Shown disabled instead of left out. */
    DISPLAY_UNAVAILABLE_ORDER_TYPE: true,
    STORE_FAVORITE_FROM_DETAILS: true,
    SHOW_STORE_PHONE_NUMBER: true,
    SHOW_STORE_BOOKING: true,
    MAP_CLUSTER_RADIUS: 40,
    DISPLAY_ORDER_NUMBER_BY_DEFAULT_IN_ORDER_STATUS: true,
    SHOW_ORDERING_ONBOARDING: false,
    ORDERING_ONBOARDING_STEP_BY_ORDERTYPE: new Map<OrderTypes, OrderingOnboardingStep[]>(),
    /** Else the way back to an open basket leads to the menu. */
    OPEN_ORDER_REDIRECT_TO_SUMMARY: true,
    CHOOSE_RESTAURANT_SWITCH_BETWEEN_TWO_PAGES: false,
    /** The menu lists a coupon under "2000000" and its id. */
    COUPON_ID_2000000_BEFORE: true,
    DISPLAY_COUPON_IF_IN_BASKET: true,
    MENU_USE_MULTIPLE_COUPONS: true,
    MENU_USE_MULTIPLE_REWARD: true,
    /** The up-sell chosen beforehand, counted from the end of the list; -1 for none. */
    SLIDER_TO_LAST_UPSELL_ITEM: -1,
    /** Up-sells from the dearest to the cheapest, and the choice above counted from the start. */
    FLOW_SLIDER_INVERTED: false,
    FLOW_DESCRIPTION_DISPLAYED: true,
    /** One allergen a row instead of three. */
    ALLERGEN_LIST: false,
    /** One product a row instead of two. */
    VERTICAL_LAYOUT_MENU: false,
    HAS_PROMOCODE: false,
    HAS_FLOW_CHECK_SUMMARY_BEFORE_PAYMENT: false,
    /** The price of a basket line: with what it contains, counted alone, or its own. */
    SUMMARY_PRODUCT_PRICE_TYPE_SHOWN: "all" as "all" | "solo" | "mainItemOnly",
    CAN_CHECKIN_VIA_HOME: true,

    // Profile, settings and account
    DISPLAY_ADVANCED_PROFILE_IN_PROFILE: true,
    /** The age of members, in years. */
    ADVANCED_PROFILE_BIRTHDATE_MAX: 110,
    ADVANCED_PROFILE_BIRTHDATE_MIN: 14,
    /** Also once the profile is complete. */
    ADVANCED_PROFILE_CAN_EDIT_DATE: true,
    ADVANCED_PROFILE_NAVIGATION: "BUTTON" as "BUTTON" | "BAR",
    MEMBERSHIP_SHOW_INPUT_LABELS: true,
    DELETE_ACCOUNT_LOST_FEATURES: [
      "delete.account.redeem.points",
      "delete.account.access.reward",
      "delete.account.access.coupons",
      "delete.account.access.boosters",
      "delete.account.use.cc",
    ],
    /** Each must be ticked before the account can go. */
    DELETE_ACCOUNT_LOST_DATA: [
      "delete.account.lost.loyalty",
      "delete.account.lost.purchase",
      "delete.account.lost.personaldata",
    ],
    CONTACT_PAGE_URL: "https://example.com/contact",
    /** A picture before each row of the settings, or an arrow after it. */
    SETTING_ITEM_TYPE: "logo" as "logo" | "arrow",

    // Patterns of the routes on which these tabs are the current one
    PATH_STORES: ["stores"],
    PATH_NEWS: ["news"],
    PATH_SETTINGS: ["settings"],

    USE_VIBRATION: false,
    USE_SHADOW_EVERYWHERE_IN_SETTINGS: false,
    LOADING: loading,

    // Layout
    HOME_CUSTOM_BORDER: false,
    HOME_BORDER_RADIUS: 0,
    COIN_TO_TOP: false,
    LENGTH_CATEGORY: thirdOfWindow,
    LENGTH_SLIDER_CATEGORY: thirdOfWindow,
    HEADER_HOME_COINS_HAS_BG: false,
    SHOW_HOME_HEADER_DESC: false,
    DISPLAY_COINS_IN_HEADER_LEFT: false,
    USE_OLD_COINS_INDICATION_IN_DETAILS: false,
    QUIT_BUTTON_IN_NEW_AT_BOTTOM: false,
    QUIT_BUTTON_IN_NEW_UNDER_TEXT: false,
    HISTORY_ITEM_SPLIT: false,
    HEADER_HAS_PADDING_TOP: false,
    SETTINGS_ITEM_SPLIT: false,
    /** The icon and the label of an order type on a store card. */
    STORE_ORDER_TYPE_DISPOSITION: "column" as ViewStyle["flexDirection"],
    CR_CO_TITLE_STYLE: "left" as TextStyle["textAlign"],
    CHOOSE_RESTAURANT_ITEM_SPLIT: false,
    SHOW_IMAGE_HEADER_CATEGORIES: true,
    CHANGE_TEXT_COLOR_HEADER_CATEGORIES: false,
    QUANTITY_SELECTOR_RADIUS: 5,
    QUANTITY_SELECTOR_STYLE: {} as ViewStyle,
    BASKET_ITEM_SPLITTED: false,
    BUTTON_SUMMARY_IMAGE_REVERSED: false,
    /** The last up-sell is drawn in full size, each one before it a sixth smaller. */
    BIGGER_UPSELL: false,

    // For hosts; the kit does not read these
    DEEPLINKING_PAYMENT_URL: "whitelabel://app",
    CONTINENT_EUROPE: true,
    LOGOUT_PATH: "main",
    USE_CC_WEBVIEW: false,
    IS_ORDERING_WEB: false,
    ORDERING_WEB_URL: "",
    MEMBERSHIP_TYPE: "readonly",
    USE_LOG_FIREBASE: false,
    USE_PAYMENT_V2: true,
    BYPASS_CHECKIN: false,
    SELECT_MAX_UPSELL: true,
    LIST_DESC_CENTERED: false,
    DISPLAY_BIG_PICTURE_FLOW: true,
    FLOW_USE_SLIDER: true,
    COUPON_PERSONAL_VERTICAL: false,
    DISPLAY_DELIVERY_ORDER: [DeliveryTypes.DELIVEROO, DeliveryTypes.UBEREATS, DeliveryTypes.TAKEAWAY],
    PAYMENT_SOURCES: [PaymentSources.Cash, PaymentSources.PSP],
  }),

  // These begin with the value of another setting and have no default of their own name.
  /** The tabs of the benefits page. */
  DISPLAY_BENEFITS_ORDER: homeOrder,
  LOADING_HEADER: loading,
  /** Names of pages shown, in this order, before a registration is sent. */
  DISPLAY_PAGES_BEFORE_REGISTER: pagesBeforeRegister,
  DEFAULT_DISPLAY_PAGES_BEFORE_REGISTER_FOR_SOCIAL_NETWORK: pagesBeforeRegister,
};

type OwnSettings = typeof settings;

/** The popups are added to the same record by a file of their own, which extends this interface. */
export interface KitSettings extends OwnSettings {}

/**
 * What a host app may change in the kit. It does so before the kit's screens are built: these read a setting
 * when they are built or drawn.
 */
export const SettingConstants = settings as KitSettings;
