import { cloneElement, isValidElement } from "react";
import { ColorConstants, ImageConstants } from "trevixkit-app";
import { AppStyleManager } from "./AppStyleManager";

/** The kit's greens are too pale to read on sand. */
const GREEN = "#3C7D14";
const KIT_ORANGE = "#FF8732";

/** The kit's icons keep their shapes, and only change their orange. */
function colourIcons(color: string) {
  for (const [name, picture] of Object.entries(ImageConstants)) {
    if (name.startsWith("DEFAULT_") || !isValidElement<object>(picture)) continue;
    const orange = Object.entries(picture.props).filter(([, value]) => value === KIT_ORANGE);
    const colours = Object.fromEntries(orange.map(([prop]) => [prop, color]));
    if (orange.length > 0) Object.assign(ImageConstants, { [name]: cloneElement(picture, colours) });
  }
}

/** Puts the park's colours in place of the kit's reds, oranges and greys. Red stays for errors and for deleting. */
export function colourKit() {
  const {
    BASIC_BG_COLOR: sand,
    COLOR_31: dark,
    COLOR_PRIMARY_YELLOW: gold,
    COLOR_SECONDAY_YELLOW: lightGold,
  } = AppStyleManager.current;
  colourIcons(gold);
  Object.assign(ColorConstants, {
    // Every page
    BACKGROUND_APP_COLOR: sand,
    CHECKBOX_COLOR: gold,
    COLOR_APP: gold,
    COLOR_BORDER_SWITCH: gold,
    COLOR_BUTTON: gold,
    COLOR_BUTTON_BORDER: gold,
    COLOR_BUTTON_GRADIENT_END: lightGold,
    COLOR_BUTTON_GRADIENT_START: gold,
    COLOR_BUTTON_SEEALL: dark,
    COLOR_EDIT: gold,
    COLOR_HEADER_TEXT: dark,
    COLOR_SWITCH: gold,
    COLOR_TEXT: dark,
    SECOND_COLOR_TEXT: gold,
    SETTINGS_HEADER_COLOR: "white",

    // Sign-in, settings and questionnaires
    BACKGROUND_REGISTER_COLOR: sand,
    BG_ADVANCEDPROFILE: sand,
    BG_MORE: sand,
    BG_MORE_ITEM: "white",
    BG_OR_SEPARATION: "transparent",
    BOTTOM_TOAST_BG_ONBOARDING_COLOR: sand,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE: gold,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE_BG: "white",
    COLOR_TEXT_SKIP: gold,
    COLOR_USERMETADATAS_UNITS_BORDER: gold,
    OR_LINE: dark,
    PICTURE_REQUEST_BG: dark,

    // Benefits
    ACTIVE_STEP_COLOR: gold,
    BG_COLOR_DETAILS_BENEFITS: sand,
    COLOR_POSITIV_POINTS: GREEN,
    COLOR_PROGRESS_ROUND: gold,
    COLOR_SLIDER: gold,

    // Basket and orders
    BASKET_ITEM_ORDER_NUMBER_COLOR: gold,
    BASKET_ITEM_SUMMARY_PRICE: dark,
    BASKET_ITEM_SUMMARY_TITLE: dark,
    BASKET_LINE_ITEM_SUMMARY_BUTTON_TEXT: dark,
    BASKET_LINE_ITEM_SUMMARY_PRICE: gold,
    BG_BASKET_ITEM: "white",
    BG_BASKET_ITEM_SUMMARY: lightGold,
    BG_BASKET_ITEM_SUMMARY_COUNT: dark,
    BG_ORDER_NUMBER: sand,
    BG_SUMMARY: sand,
    COINS_AMOUNT: dark,
    ORDERTYPE_ITEM_SUMMARY_STORE_COLOR: gold,
    ORDER_HISTORY_BG: dark,
    SUMMARY_BACK_TEXT: gold,

    // Restaurants
    BG_BLOCK_ORDER_CHOOSE_RESTAURANT: gold,
    BG_CHOOSE_ORDER_TYPE: dark,
    BG_CHOOSE_RESTAURANT: sand,
    BLOCK_STORE_BG: "white",
    BLOCK_STORE_ITEM_TITLE: dark,
    COLOR_OPEN: GREEN,
    DELIVERYTYPE_TITLE: dark,
    ORDERTYPE_TITLE: dark,

    // Menu and products
    BUTTON_FLOW_TEXT: "white",
    FLOW_IMAGE_BG: "white",
    FLOW_PRODUCT_BORDER_COLOR: dark,
    FLOW_PRODUCT_PRICE_COLOR: gold,
    FLOW_PRODUCT_TITLE_COLOR: dark,
    FLOW_TITLE_COLOR: dark,
    HEADERMENU_BG: dark,
    HEADERMENU_SLIDER: gold,
    MENUREWARD_HEADER_BG: lightGold,
    MENUREWARD_HEADER_TITLE: dark,
    ORDERTYPE_MENU_BG: "white",
    OUT_OF_STOCK_BG: dark,
    QUANTITY_SELECTOR: dark,
  } satisfies Partial<typeof ColorConstants>);
}
