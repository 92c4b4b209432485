import { withDefaults } from "platform-client";
import { Dimensions, Platform, type TextStyle } from "react-native";

const SEMIBOLD = "Montserrat-SemiBold";
const BOLD = "Montserrat-Bold";
const REGULAR = "Montserrat-Regular";
const MEDIUM = "Montserrat-Medium";

/** A browser's window stands for the phone's screen. */
const screen = Platform.OS === "web" ? "window" : "screen";

/**
 * Typefaces and text sizes of the kit's screens. What is named after one place begins with a typeface of the
 * first four and keeps it when a host assigns that one.
 */
export const FontConstants = {
  FONT_SEMIBOLD: SEMIBOLD,
  DEFAULT_FONT_SEMI_BOLD: SEMIBOLD,
  ...withDefaults({
    FONT_BOLD: BOLD,
    FONT_REGULAR: REGULAR,
    FONT_MEDIUM: MEDIUM,
  }),
  FONT_TITLE_MODIFIER_FLOW: REGULAR,
  HOME_HEADER_TITLE_FONT: MEDIUM,
  ...withDefaults({
    /** The kit does not read it. */
    HEADER_FONT_SIZE: 22,
    /** Titles of the sections of the home. */
    IS_LISTVIEW_FONT_BOLD: false,
    IS_LISTVIEW_ITEM_DESCRIPTION_FONT_BOLD: true,
    COINS_INDICATIONS_FONT: REGULAR,
    /** Of the lower row of the home's store cards; their small texts take 0.7 times this. */
    STORE_ITEM_HEADER_FONT_SIZE: 12,
    STORE_ITEM_HEADER_FONT_TRANSFORM: "none" as TextStyle["textTransform"],
    SETTINGS_ITEM_FONT: MEDIUM,
    ADVANCED_PROFILE_TITLE_FONT_SIZE: 18,
    SUMMARY_PRODUCT_TITLE_FONT: REGULAR,
    QUANTITY_SELECTOR_FONT: MEDIUM,
    ITEM_DESC_MENU_FONT: BOLD,
    STORE_TITLE: BOLD,
    BLOCK_STORE_TITLE: BOLD,
  }),

  /** Takes the size that a text has on a screen 375 wide, and gives its size on this one. */
  scaleFont: (size: number) => (Dimensions.get(screen).width * size) / 375,
};
