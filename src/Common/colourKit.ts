import { ColorConstants, DrawingColors } from "trevixkit-app";
import { AppStyleManager } from "./AppStyleManager";

/** The kit's greens and reds are too pale to read on sand. */
const GREEN = "#35720F";
const RED = "#B52525";

/**
 * Puts the park's colours of the day in place of the kit's reds, oranges and greys. Red stays for errors and for
 * deleting.
 */
export function colourKit() {
  const park = AppStyleManager.current;
  const {
    BASIC_BG_COLOR: sand,
    BASIC_FONT_COLOR: black,
    COLOR_31: dark,
    COLOR_SECONDAY_YELLOW: gold,
    PRIMARY_COLOR: main,
    GRADIANT_START_COLOR: gradientStart,
    GRADIANT_END_COLOR: gradientEnd,
  } = park;
  /** Light enough for dark texts. */
  const light = park.onDark(gradientEnd);
  // Coins, stars and the sun stay golden in every theme.
  Object.assign(DrawingColors, { ORANGE: main, COIN: "#8C6510", AMBER: gold });
  Object.assign(ColorConstants, {
    // Every page
    BACKGROUND_APP_COLOR: sand,
    CHECKBOX_COLOR: main,
    COLOR_APP: main,
    COLOR_BORDER_SWITCH: main,
    COLOR_BUTTON: main,
    COLOR_BUTTON_BORDER: main,
    COLOR_BUTTON_GRADIENT_END: gradientEnd,
    COLOR_BUTTON_GRADIENT_START: gradientStart,
    /** The discount on a membership card, whose ground is `COLOR_APP`. */
    COLOR_BUTTON_SEEALL: "white",
    COLOR_DESCRIPTION_TEXT: dark,
    COLOR_EDIT: main,
    COLOR_ERROR_MESSAGE_INPUT: RED,
    COLOR_HEADER_TEXT: dark,
    COLOR_SWITCH: main,
    COLOR_TEXT: dark,
    /** The title of an empty field is drawn faintly. */
    COLOR_TITLE_INPUT: black,
    SECOND_COLOR_TEXT: main,
    SETTINGS_HEADER_COLOR: "white",

    // Sign-in, settings and questionnaires
    BACKGROUND_REGISTER_COLOR: sand,
    BG_ADVANCEDPROFILE: sand,
    BG_MORE: sand,
    BG_MORE_ITEM: "white",
    BG_OR_SEPARATION: "transparent",
    BOTTOM_TOAST_BG_ONBOARDING_COLOR: sand,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE: main,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE_BG: "white",
    COLOR_TEXT_SKIP: main,
    COLOR_USERMETADATAS_UNITS_BORDER: main,
    DELETE_PROFILE_COLOR_TEXT: RED,
    OR_LINE: dark,
    PICTURE_REQUEST_BG: dark,

    // Benefits
    ACTIVE_STEP_COLOR: main,
    BG_COLOR_DETAILS_BENEFITS: sand,
    COLOR_POSITIV_POINTS: GREEN,
    COLOR_PROGRESS_ROUND: main,
    COLOR_SLIDER: main,

    // Basket and orders
    BASKET_ITEM_ORDER_NUMBER_COLOR: main,
    BASKET_ITEM_SUMMARY_COUNT: dark,
    BASKET_ITEM_SUMMARY_PRICE: dark,
    BASKET_ITEM_SUMMARY_TITLE: dark,
    BASKET_LINE_ITEM_SUMMARY_BUTTON_TEXT: dark,
    BASKET_LINE_ITEM_SUMMARY_PRICE: main,
    BG_BASKET_ITEM: "white",
    BG_BASKET_ITEM_SUMMARY: light,
    BG_BASKET_ITEM_SUMMARY_COUNT: "white",
    BG_ORDER_NUMBER: sand,
    BG_SUMMARY: sand,
    COINS_AMOUNT: dark,
    ORDERTYPE_ITEM_SUMMARY_STORE_COLOR: main,
    ORDER_HISTORY_BG: dark,
    SUMMARY_BACK_TEXT: main,

    // Restaurants
    BG_BLOCK_ORDER_CHOOSE_RESTAURANT: main,
    BG_CHOOSE_ORDER_TYPE: sand,
    BG_CHOOSE_RESTAURANT: sand,
    BLOCK_STORE_BG: "white",
    BLOCK_STORE_ITEM_TITLE: dark,
    COLOR_OPEN: GREEN,
    DELIVERYTYPE_TITLE: dark,
    ORDERTYPE_TITLE: dark,

    // Menu and products
    FLOW_IMAGE_BG: "white",
    FLOW_PRODUCT_BORDER_COLOR: dark,
    FLOW_PRODUCT_PRICE_COLOR: main,
    FLOW_PRODUCT_TITLE_COLOR: dark,
    FLOW_TITLE_COLOR: dark,
    HEADERMENU_BG: dark,
    HEADERMENU_SLIDER: main,
    MENUREWARD_HEADER_BG: light,
    MENUREWARD_HEADER_TITLE: dark,
    ORDERTYPE_MENU_BG: "white",
    OUT_OF_STOCK_BG: dark,
    QUANTITY_SELECTOR: dark,
  } satisfies Partial<typeof ColorConstants>);
}
