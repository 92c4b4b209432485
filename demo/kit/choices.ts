/*
 * Turns named options into changes of the kit's shared registries. Each setting maps its options
 * to functions, and the groups are flattened into one ordered list that supplies the defaults, the
 * stored choices and the work at start. Choosing an option only records it in local storage;
 * applyChoices runs the functions once at the next start. Order matters, because later settings
 * read or overwrite what earlier ones wrote, with the version first of all.
 */
import {
  CategoryTypes,
  GDPRVersion,
  ModuleTypes,
  MoreTypes,
  OrderTypes,
  PopupProductTabs,
  ProductTypes,
  SettingServiceConstants,
  SettingTypes,
  SwitchTypes,
} from "platform-client";
import {
  ColorConstants,
  FeaturesConstants,
  FunctionConstants,
  ImageConstants,
  PageBeforeRegisterType,
  RenderConstants,
  SettingConstants,
  TrevixKitVersionType,
} from "trevixkit-app";

/** What each option changes. The first one is the kit's own default. */
export type Options = Record<string, () => void>;

const { VERSION_ONE, VERSION_TWO, VERSION_THREE } = TrevixKitVersionType;

/**
 * Leaves the registries alone. It backs the first option of each setting, so choosing the default
 * changes nothing.
 */
const keepDefaults = () => {};

/**
 * Writes into the existing object instead of replacing it, so code that already holds the registry
 * sees the new values. Keys not named keep theirs.
 */
function set<Registry extends object>(registry: Registry, values: Partial<Registry>) {
  Object.assign(registry, values);
}

/** For what is off unless a host turns it on. */
const optional = (turnOn: () => void): Options => ({ no: keepDefaults, yes: turnOn });

/** For settings that are off unless a host turns them on. */
const toggle = (...settings: (keyof typeof SettingConstants)[]) =>
  optional(() => set(SettingConstants, Object.fromEntries(settings.map((setting) => [setting, true]))));

/**
 * The keys are what gets stored, so renaming "first" or "second" would leave earlier choices
 * without a match.
 */
const twoStyles = (setSecond: () => void): Options => ({ first: keepDefaults, second: setSecond });

/** Only the items of the benefit lists have a third variant. */
const setVersion = (version: TrevixKitVersionType, listVersion = version) =>
  set(SettingConstants, {
    VERSION: version,
    BENEFITS_VERSION: version,
    BENEFITS_COINS_VERSION: version,
    BENEFITS_HEADER_VERSION: version,
    LIST_VERSION: listVersion,
    NEWS_VERSION: version,
    BASKET_ITEM_VERSION: version,
    BASKET_ITEM_VIEW_VERSION: version,
    LOGIN_VERSION: version,
    HOME_QR_VERSION: version,
    POPUP_QR_VERSION: version,
    PAYMENT_RESULT_VERSION: version,
    SUMMARY_POINTS_VERSION: version,
    VERSION_TRANSFER_CARD: version,
  });

/**
 * Appends to what is there, so several settings can add blocks. With ordering and allHomeBlocks
 * both on, the stores and baskets come first, then the vouchers and enhancement. A second run
 * would add the blocks twice.
 */
function showOnHome(...categories: CategoryTypes[]) {
  SettingConstants.DISPLAY_HOME_ORDER = [...SettingConstants.DISPLAY_HOME_ORDER, ...categories];
}

/**
 * Has to stay the first group, since settings in home and benefits overwrite or read the versions
 * set here.
 */
const general = {
  version: {
    V1: keepDefaults,
    V2: () => setVersion(VERSION_TWO),
    // Everything moves to version two except LIST_VERSION, which gets version three.
    V3: () => setVersion(VERSION_TWO, VERSION_THREE),
  },
  scheme: twoStyles(() => set(SettingServiceConstants, { GDPR_VERSON: GDPRVersion.TWO })),
  ordering: optional(() => {
    // The name "ordering" and its value "yes" are also read by the modules list and at startup, so
    // a rename must be made there too.
    const { HOME, BENEFITS, ORDERS, NEWS, SETTINGS } = ModuleTypes;
    // Replaces the whole tab list, which puts the orders in the middle of five tabs, whereas the
    // home blocks below are added to the existing ones.
    SettingConstants.DISPLAY_TABBAR_ORDER = [HOME, BENEFITS, ORDERS, NEWS, SETTINGS];
    showOnHome(CategoryTypes.STORES, CategoryTypes.BASKETS);
  }),
};

/**
 * The three onboardingPages options do nothing here, as the application translates their names
 * into a page count when it starts.
 */
const firstStart = {
  // An option of the start, not a setting.
  onboardingPages: { three: keepDefaults, one: keepDefaults, none: keepDefaults },
  trackingPopup: toggle("ONBOARDING_TRACKING_COOKIE_PAGE_AVAILABLE"),
  welcome: twoStyles(() => set(SettingConstants, { WELCOME_STYLE: 2 })),
  socialButtons: {
    long: keepDefaults,
    short: () => set(SettingConstants, { SOCIAL_NETWORK_DISPLAY: "short" }),
  },
  forgotEmail: toggle("USE_FORGOT_EMAIL"),
  transferCards: optional(() => {
    SettingConstants.DISPLAY_PAGES_BEFORE_REGISTER = [PageBeforeRegisterType.TRANSFERCARDS];
  }),
  signInStyle: twoStyles(() => {
    set(SettingConstants, {
      ONBOARDING_FULL_SCREEN: false,
      ONBOARDING_FULL_SCREEN_ONLY_WELCOME: false,
      DISPLAY_IMAGE_SELECT_LANGUAGE_BG: false,
    });
    set(RenderConstants, { USE_MAIN_IMAGE_LOGIN: true, DISPLAY_SOCIAL_LOGIN_IN_ROW: true });
  }),
  registerForm: {
    short: keepDefaults,
    long: () => {
      SettingConstants.HAS_MEMBER_GET_MEMBER = true;
      // Copies the list and adds the code at the end, so the fields already shown keep their
      // order.
      SettingConstants.DISPLAY_REGISTER_ORDER = [
        ...SettingConstants.DISPLAY_REGISTER_ORDER,
        SwitchTypes.CODE,
      ];
      // Places count from 0, so place 2 is the third page; it becomes a copy with three items. The
      // other pages pass through, and a shorter list stays unchanged.
      SettingConstants.DISPLAY_PAGE_REGISTER_ORDER = SettingConstants.DISPLAY_PAGE_REGISTER_ORDER.map(
        (page, place) => (place === 2 ? { ...page, numberitem: 3 } : page),
      );
    },
  },
  emailValidation: toggle("EMAIL_VALIDATION"),
  questionsAfterRegister: toggle("DISPLAY_ADVANCED_PROFILE_AFTER_REGISTER"),
  membershipAfterRegister: optional(() => {
    SettingConstants.DISPLAY_MEMBERSHIP_AFTER_REGISTER = true;
    // The membershipReminder setting installs an equal function, so having both on gives the same
    // result in either order.
    FunctionConstants.SHOW_MEMBERSHIPS_ONBOARDING = () => true;
  }),
};

const home = {
  homeStyle: twoStyles(() => {
    set(SettingConstants, {
      HOME_STYLE: "full",
      HOME_CUSTOM_BORDER: true,
      DISPLAY_COINS_IN_HEADER_LEFT: true,
      QR_IN_HEADER: true,
      SHOW_HOME_HEADER_DESC: true,
      QUIT_BUTTON_IN_NEW_AT_BOTTOM: true,
    });
    set(RenderConstants, {
      SHOW_BG_REWARD_HOME: false,
      BANNER_FULL_HEIGHT: true,
      SHOW_BUTTON_TO_MAP_IN_HEADER: true,
      USE_MAX_WIDTH_STORE_HEADER: true,
      SHOW_DISABLED_ORDER_TYPE_IN_HEADER: false,
    });
  }),
  homeDetails: twoStyles(() => {
    // Puts the home code back to version one even when V2 or V3 was chosen, which works only
    // because the version is applied earlier.
    set(SettingConstants, {
      HOME_QR_VERSION: VERSION_ONE,
      STORE_ORDER_TYPE_DISPOSITION: "row",
      DISPLAY_ORDER_NUMBER_BY_DEFAULT_IN_ORDER_STATUS: false,
      QUIT_BUTTON_IN_NEW_UNDER_TEXT: true,
    });
    RenderConstants.SHOW_MAP_BG_IN_STORE_HEADER = true;
  }),
  allHomeBlocks: optional(() => showOnHome(CategoryTypes.VOUCHERS, CategoryTypes.ENHANCEMENT)),
  singleHeaderTab: optional(() => set(RenderConstants, { SHOW_ONLY_ONE_ITEM_IN_HEADER_IF_NO_LOC: true })),
  priorityNews: {
    ...toggle("NEWS_IS_PRIORITY"),
    // Goes beyond "yes" by also turning the description off. The spread comes first so that "no"
    // remains the default.
    picture: () => set(SettingConstants, { NEWS_IS_PRIORITY: true, NEWS_IS_PRIORITY_USE_DESCRIPTION: false }),
  },
  inbox: toggle("SHOW_INBOX"),
  rewardTagPopup: toggle("SHOULD_ENABLE_TAG", "SHOULD_ENABLE_POPUP_REWARD_TAG"),
};

/**
 * For what the kit shows by itself, "yes" stands first and does nothing, and "no" switches it off.
 * The order of the keys therefore marks the default.
 */
const card = {
  guestCode: { yes: keepDefaults, no: () => set(SettingConstants, { SHOW_QR_IF_NOT_LOGGED_IN: false }) },
  temporaryCode: toggle("TEMPORARY_QRCODE"),
  claimTicket: { yes: keepDefaults, no: () => set(SettingConstants, { SHOW_CLAIM_TICKET: false }) },
  receipt: { groups: keepDefaults, free: () => set(SettingConstants, { USE_TREVIXNUMBER_4X4: false }) },
  coinsSound: toggle("POPUP_COINS_SOUND_ENABLED"),
  vote: optional(() =>
    set(SettingConstants, {
      VOTE_FOR_APP_ENABLED: true,
      VOTE_FOR_APP_URL_IOS: "https://store.example/ios/wildmere",
      VOTE_FOR_APP_URL_ANDROID: "https://store.example/android/wildmere",
    }),
  ),
};

const benefits = {
  // Only the first page lists vouchers, and only the second details play them.
  firstBenefitsPage: optional(() =>
    set(SettingConstants, { BENEFITS_VERSION: VERSION_ONE, BENEFITS_HEADER_VERSION: VERSION_ONE }),
  ),
  allBenefits: optional(() => {
    const { REWARDS, COUPONS, BOOSTERS, VOUCHERS, ENHANCEMENT } = CategoryTypes;
    // Depends on the version as it stands now, so firstBenefitsPage has to come before this
    // setting. With V2 alone the list is rewards, coupons and enhancement; with firstBenefitsPage
    // also on, the version is one again and it is rewards, coupons, boosters and vouchers.
    const more = SettingConstants.BENEFITS_VERSION === VERSION_TWO ? [ENHANCEMENT] : [BOOSTERS, VOUCHERS];
    const shown = [REWARDS, COUPONS, ...more];
    // The description map is built from the same list as the display order, so each category shown
    // has its entry.
    set(SettingConstants, {
      DISPLAY_BENEFITS_ORDER: shown,
      LIST_SHOW_BENEFITS_DESCRIPTION: new Map(shown.map((category) => [category, true])),
      SHOULD_ENABLE_TAG: true,
      SHOW_BENEFITS_SHARE_POINTS: true,
      SHOW_BENEFITS_HISTORY: true,
      CAN_SCAN_MEMBER_ID: true,
      QR_IN_BENEFITS: true,
    });
  }),
  benefitsStyle: twoStyles(() => {
    FeaturesConstants.ACTIVATE_LOYALTY_FROM_LIST = true;
    set(SettingConstants, {
      COIN_TO_TOP: true,
      DISPLAY_PERSONAL_COUPONS: false,
      HISTORY_ITEM_SPLIT: true,
      SHOW_LOCK: false,
      USE_OLD_COINS_INDICATION_IN_DETAILS: true,
      USE_QR_CODE: false,
    });
    set(RenderConstants, {
      ALWAYS_SHOW_POINTS_IN_BENEFITS_HEADER: true,
      SHOW_COINS_REWARD: false,
      SHOW_COINS_REWARD_IN_PIC: true,
      SHOW_DESC_COUPON: false,
      SHOW_LOYALTY_IF_EMPTY: true,
    });
  }),
};

const restaurants = {
  clusters: optional(() => set(RenderConstants, { ACTIVE_CLUSTERING: true })),
  storeButtons: optional(() => set(RenderConstants, { USE_BUTTON_LOCATION_DETAILS: true })),
  restaurantPages: toggle("CHOOSE_RESTAURANT_SWITCH_BETWEEN_TWO_PAGES"),
  splitStores: toggle("CHOOSE_RESTAURANT_ITEM_SPLIT"),
  orderingSteps: optional(() => {
    SettingConstants.SHOW_ORDERING_ONBOARDING = true;
    // Changes the existing map for takeaway only; other order types keep the steps they have.
    SettingConstants.ORDERING_ONBOARDING_STEP_BY_ORDERTYPE.set(OrderTypes.TAKEAWAY, [
      { key: "kit.step.choose", logo: ImageConstants.DINEIN_IMAGE },
      { key: "kit.step.checkIn", logo: ImageConstants.LOCATION_IMAGE },
      { key: "kit.step.collect", logo: ImageConstants.TAKEOUT_IMAGE },
    ]);
  }),
};

const order = {
  oneColumnMenu: toggle("VERTICAL_LAYOUT_MENU"),
  productPage: twoStyles(() => {
    set(SettingConstants, {
      POPUPPRODUCT_TABS: [PopupProductTabs.DESCRIPTION, PopupProductTabs.ALLERGENS],
      ALLERGEN_LIST: true,
      BIGGER_UPSELL: true,
    });
    set(RenderConstants, { NO_MODIFIERS_FIRST_PAGE: true, USE_THICK_SELETED_PRODUCT: true });
    ColorConstants.MINUS_PLUS_COLOR = "white";
  }),
  promoCode: optional(() => {
    SettingConstants.HAS_PROMOCODE = true;
    // Adds the promo code after the existing summary lines, and so must run once for each start.
    SettingConstants.DISPLAY_LOYALTY_SUMMARY = [
      ...SettingConstants.DISPLAY_LOYALTY_SUMMARY,
      ProductTypes.PROMOCODE,
    ];
  }),
  splitLines: toggle("BASKET_ITEM_SPLITTED"),
  lastSummary: toggle("HAS_FLOW_CHECK_SUMMARY_BEFORE_PAYMENT"),
};

const account = {
  allSettings: optional(() => {
    // A numeric enum also holds its names as values at run time: one with A = 0 and B = 1 yields
    // "A", "B", 0, 1. The filter leaves 0 and 1, the members themselves, in the order of their
    // numbers.
    const everyValue = (values: object) => Object.values(values).filter((value) => typeof value === "number");
    SettingConstants.DISPLAY_MORE_ORDER = everyValue(MoreTypes);
    SettingConstants.DISPLAY_SETTINGS_ORDER = everyValue(SettingTypes);
  }),
  splitSettings: toggle("SETTINGS_ITEM_SPLIT"),
  settingsStyle: twoStyles(() => {
    set(SettingConstants, {
      USE_SHADOW_EVERYWHERE_IN_SETTINGS: true,
      ADVANCED_PROFILE_CAN_EDIT_DATE: false,
      ADVANCED_PROFILE_POPUP_REMEMBER_ISREVERSE: true,
      MEMBERSHIP_SHOW_INPUT_LABELS: false,
    });
    RenderConstants.SHOW_PIC_ADVANCED_PROFILE = true;
  }),
  contactPage: optional(() => {
    RenderConstants.CONTACT_PAGE_IS_WEBVIEW = true;
    // Built from the address the page runs on, so it holds on whichever host serves the demo.
    SettingConstants.CONTACT_PAGE_URL = `${location.origin}/pages/fr/contact`;
  }),
  twoFactor: toggle("DOUBLE_AUTHENTIFICATION_ACTIVATED", "DISPLAY_2FA_POPUP_REMEMBER"),
  questionBar: optional(() => set(SettingConstants, { ADVANCED_PROFILE_NAVIGATION: "BAR" })),
  membershipReminder: optional(() => {
    FeaturesConstants.POPUP_MEMBERSHIP_REMINDER = true;
    FunctionConstants.SHOW_MEMBERSHIPS_ONBOARDING = () => true;
  }),
};

/** What can be set on the host's page. They are applied in this order: some build on the version. */
export const choiceGroups: Record<string, Record<string, Options>> = {
  general,
  firstStart,
  home,
  card,
  benefits,
  restaurants,
  order,
  account,
};

/**
 * The group names are dropped here, so a setting's name must be unique across all groups; two
 * alike would share one stored choice.
 */
const choices = Object.values(choiceGroups).flatMap((group) => Object.entries(group));

/**
 * Relies on keys keeping the order they were written in. An option named like a whole number would
 * move to the front and become the default.
 */
export const defaultOf = (options: Options) => Object.keys(options)[0];

const STORE = "kit-host";

/** What was chosen, by the names above. It holds from the next start. */
export const chosen: Record<string, string> = {
  ...Object.fromEntries(choices.map(([name, options]) => [name, defaultOf(options)])),
  ...JSON.parse(localStorage.getItem(STORE) ?? "{}"),
};

/**
 * Changes the shared object at once but leaves the registries as they are. The whole object is
 * stored, defaults included, so after a first choice a changed default no longer reaches this
 * browser.
 */
export function choose(name: string, option: string) {
  chosen[name] = option;
  localStorage.setItem(STORE, JSON.stringify(chosen));
}

/**
 * Meant to run once for each start and before any page is drawn: some options append to lists, and
 * running them again would repeat their entries.
 */
export function applyChoices() {
  // The kit's own is white, like the tabs of its second benefits page.
  ColorConstants.COLOR_SLIDER = ColorConstants.ACTIVE_STEP_COLOR;
  // The kit leaves the head of the second order card white on white, for its host to colour.
  set(ColorConstants, { BASKETITEM_V2_BG_TOP: "#502314", BASKETITEM_V2_ORDER_NUMBER: "#502314" });
  // The kit fills the bar in red, also on its red waiting page.
  ColorConstants.COLOR_PROGRESS_BAR = ColorConstants.BG_BASKET_ITEM_SUMMARY;
  // The kit leaves the ground of its floating pill to the host, and writes on it in white.
  ColorConstants.QR_V2_BG = ColorConstants.COLOR_APP;
  // The kit writes yellow on the cream card of the current order.
  ColorConstants.ORDER_ITEM_STATUS_TITLE = ColorConstants.COLOR_TEXT;
  // The kit writes dark on the dark card that offers the second factor.
  ColorConstants.FONT_DOUBLE_AUTHENTIFICATION_ALERT_COLOR = "white";
  // The kit sets the word "or" on a white patch, also on its grey sign-in pages.
  ColorConstants.BACKGROUND_REGISTER_COLOR = ColorConstants.BG_OR_SEPARATION;
  // Goes through the settings in the order of the groups. A stored option that no longer exists
  // finds no function and is skipped, which leaves the kit's default in place; a stored name
  // without a setting is never looked up.
  for (const [name, options] of choices) options[chosen[name]]?.();
}
