/*
 * Builds the record of pictures, login sizes and one header height that kit pages read by name.
 * Small typed helpers check each group of entries, and spreads then merge the groups into
 * `ImageConstants`. Several names share one element, so replacing one entry in the record leaves
 * its siblings as they were. The elements are made once, when the module loads, and the palette
 * colours in them are fixed from then on. `HeaderCheck` and `PaidCheck` differ: they are
 * components, and read `ColorConstants` at each render, so a colour that a host sets after loading
 * still reaches them.
 */
import type { PictureResource } from "device/picture";
import { withDefaults } from "platform-client";
import type { ReactElement } from "react";
import { View } from "react-native";
import { readable } from "../Helpers/contrast";
import {
  CheckinWaitingAnimation,
  OrderHistoryEmptyAnimation,
  OrderNumberAnimation,
  OrderPaidAnimation,
  OrderPreparingAnimation,
  PaymentSuccessAnimation,
} from "../Pictures/animations";
import { Drawing } from "../Pictures/Drawing";
import { Illustration } from "../Pictures/Illustration";
import type { ImageValue, Length } from "../Pictures/ImageHelper";
import { ColorConstants } from "./ColorConstants";
import { AMBER, COIN, INK, ORANGE, SAND, WHITE } from "./palette";

/**
 * For the eye pictures and for `ARROW_DOWN` and `ARROW_UP`. The FAQ arrows use the same chevrons
 * but pass no fill, so a change here does not reach them.
 */
const GREY = "#8C8C8C";
/**
 * Colours the selected tabs, the selected heart, the active marker and the disc of the QR code.
 * `ERROR_IMAGE` and `DELETE_PROFILE` have reds of their own and do not follow it.
 */
const RED = "#E21324";
/**
 * Two more hex digits give the colour an alpha: "#E21324" becomes "#E2132433", and hex 33 is 51 of
 * 255, or 20 %. This works only while `RED` is written with six digits; a colour name or a
 * three-digit form would make an invalid string.
 */
const BLUSH = `${RED}33`;

/** Pieces of the icons' grid: around a pin, around a small arrow or cross, around one that points sideways. */
const PIN = "3 1 18 22";
/**
 * Read as x, y, width and height, it spans 5 to 19 both ways. The middle is 5 + 14 / 2 = 12, that
 * of a 24 by 24 grid, so the glyph grows in its box without moving off centre. Keep that middle
 * when changing the numbers.
 */
const ARROW = "5 5 14 14";
/**
 * Narrower than `ARROW` but on the same middle: 7 + 10 / 2 = 12 across and 5 + 14 / 2 = 12 down.
 * The box is 10 by 14, so a chevron pointing sideways has less empty ground to its left and right.
 */
const SIDE_ARROW = "7 5 10 14";
/** So much ground around it that the icon takes 45 % of its box. */
const SMALL = "-12.5 -12.5 49 49";

/**
 * Returns its argument untouched; the work is done by the types. `Name` is inferred from the keys,
 * so a misspelt name is still an error where it is read, while each value gets the wide type
 * `ImageValue`. An entry that starts as a drawing can therefore be replaced by a required file,
 * and one may start as undefined.
 */
const pictures = <Name extends string>(images: Record<Name, ImageValue>) => images;
/** Also placed without the image switch, so a host may only put other elements here. */
const elements = <Name extends string>(images: Record<Name, ReactElement>) => images;
/**
 * These entries are typed as picture resources and not as elements, so a drawing does not belong
 * here. An entry is listed even when its value is undefined: that makes the name known to the
 * types and leaves a place for a host to fill.
 */
const backgrounds = <Name extends string>(images: Record<Name, PictureResource | undefined>) => images;
/**
 * Gives each entry the type `Length`. Written in a bare object, "100%" would widen to string, and
 * the entry would lose the check on what a host puts there.
 */
const sizes = <Name extends string>(lengths: Record<Name, Length>) => lengths;

/** Takes the colour when it is drawn: a host with a white header has a dark text there. */
const HeaderCheck = () => <Drawing of="Check" fill={ColorConstants.COLOR_HEADER_TEXT} />;

/** Has the colour of the word beside it. */
const PaidCheck = () => (
  <Drawing of="CircleCheck" fill={readable(ColorConstants.SUCCESS, ColorConstants.BG_BASKET_ITEM)} />
);

/**
 * Stands under four names: `LOGO_APP`, `LOGO_APP_LOGIN`, `MAIN_IMAGE_LOGIN` and
 * `LOGO_STORE_ITEM_HEADER`. A host that wants its own logo everywhere has to set all four. Sharing
 * is possible because React elements are immutable and can be drawn in several places at once.
 */
const logo = <Drawing of="PawPrint" fill={ORANGE} tint={ORANGE} />;
/**
 * Shared by the unselected home tab and `ONBOARDING_MAIN_VER2_IMAGE`, so a change to this drawing
 * shows in both places.
 */
const home = <Drawing of="House" />;
/** Also stands on the dark disc of the raised tab. */
const orders = <Drawing of="ShoppingBag" fill={ORANGE} />;
/**
 * Also the default logo of rewards, coupons and promo codes in the summary, which are three
 * entries of their own beside `COINS_IMAGE`.
 */
const coins = <Drawing of="CircleStar" fill={COIN} tint={AMBER} />;
/**
 * Serves on-site orders, table service and delivery, each with its plain and its reverse entry.
 * The reverse entries hold the very same element, so by default the picture does not change
 * between the two states.
 */
const dineIn = <Drawing of="Utensils" fill={ORANGE} />;
/**
 * Serves takeaway and curbside, again for both the plain and the reverse entries.
 */
const takeOut = <Drawing of="ShoppingBasket" fill={ORANGE} />;
/**
 * Used for `DRIVE_IMAGE` and its reverse entry only.
 */
const drive = <Drawing of="Car" fill={ORANGE} />;
/**
 * The crop trims the wide card closely and keeps the middle of the grid: 1 + 22 / 2 = 12 and 3 +
 * 18 / 2 = 12. The result is 22 by 18, so it is not square like the uncropped drawings.
 */
const advancedProfile = <Drawing of="IdCard" fill={ORANGE} weight={1.75} crop="1 3 22 18" />;
/**
 * White, so `SCAN_CARD_MANUALLY` and `ORDER_HISTORY_ITEM` both need a coloured or dark ground
 * behind it to be seen.
 */
const receipt = <Drawing of="ReceiptText" fill={WHITE} />;
/**
 * The path has to be a literal, because the bundler collects assets by reading `require` calls at
 * build time. Three banner entries share this one resource.
 */
const banner: PictureResource = require("../Assets/default_banner_benefits.png");

/**
 * Kept in a constant because each drawing is needed twice: under its live name and under a default
 * whose words stand in another order, as in `HOME_SELECTED_IMAGE` and
 * `DEFAULT_SELECTED_HOME_IMAGE`. Replacing the live entry in `ImageConstants` does not touch this
 * object or the default. A new tab needs its two entries here and two defaults at the end of the
 * record. The orders tab has the same element in both states, and the sliders and repeat icons
 * take no blush when selected.
 */
const tabs = pictures({
  HOME_NOTSELECTED_IMAGE: home,
  BENEFITS_NOTSELECTED_IMAGE: <Drawing of="Gift" />,
  STORES_NOTSELECTED_IMAGE: <Drawing of="Store" />,
  NEWS_NOTSELECTED_IMAGE: <Drawing of="Newspaper" />,
  SETTINGS_NOTSELECTED_IMAGE: <Drawing of="SlidersHorizontal" />,
  ORDERS_NOTSELECTED_IMAGE: orders,
  REORDER_NOTSELECTED_IMAGE: <Drawing of="Repeat" />,
  HOME_SELECTED_IMAGE: <Drawing of="House" fill={RED} tint={BLUSH} />,
  BENEFITS_SELECTED_IMAGE: <Drawing of="Gift" fill={RED} tint={BLUSH} />,
  STORES_SELECTED_IMAGE: <Drawing of="Store" fill={RED} tint={BLUSH} />,
  NEWS_SELECTED_IMAGE: <Drawing of="Newspaper" fill={RED} tint={BLUSH} />,
  SETTINGS_SELECTED_IMAGE: <Drawing of="SlidersHorizontal" fill={RED} />,
  ORDERS_SELECTED_IMAGE: orders,
  REORDER_SELECTED_IMAGE: <Drawing of="Repeat" fill={RED} />,
});

/**
 * Held apart for the same reason as the tabs: its default is listed by hand, under
 * `DEFAULT_PAYMENT_RESULT_V2_NOT_PAID`, with this same animation. Its companion
 * `PAYMENT_RESULT_V2_PREPARING` goes through `withDefaults` instead.
 */
const paidOrder = pictures({ PAYMENT_RESULT_V2_PAID: OrderPaidAnimation });

/**
 * Every picture that kit pages take from the kit itself. The drawings are made once and fill whatever box
 * a page puts around them.
 */
export const ImageConstants = {
  ...withDefaults(
    pictures({
      MINUS: <Drawing of="Minus" />,
      PLUS: <Drawing of="Plus" />,
      DELETE: <Drawing of="Trash2" />,
      INFO: <Drawing of="Info" />,
      CLOSE_IMAGE: <Drawing of="X" fill={WHITE} crop={ARROW} />,
      CLOSE_REVERSE_IMAGE: <Drawing of="X" crop={ARROW} />,
      CHECK_IMAGE: <Drawing of="Check" />,
      WHITECHECK_IMAGE: <HeaderCheck />,
      ARROW_BACK_IMAGE: <Drawing of="ArrowLeft" fill={ORANGE} />,
      ARROW_BACK_BLACK_IMAGE: <Drawing of="ArrowLeft" />,
      ARROW_DOWN: <Drawing of="ChevronDown" fill={GREY} crop={ARROW} />,
      ARROW_UP: <Drawing of="ChevronUp" fill={GREY} crop={ARROW} />,
      ARROW_MORE_IMAGE: <Drawing of="ChevronRight" crop={SIDE_ARROW} />,
      SEARCH_IMAGE: <Drawing of="Search" />,
      SEARCH_CLOSE_IMAGE: <Drawing of="CircleX" />,
      EYE_OPEN: <Drawing of="Eye" fill={GREY} />,
      EYE_CLOSE: <Drawing of="EyeOff" fill={GREY} />,
      CAMERA: <Drawing of="Camera" fill={WHITE} />,
      HEARTH_SELECTED: <Drawing of="Heart" fill={RED} tint={RED} />,
      HEARTH_NOT_SELECTED: <Drawing of="Heart" />,
      LOCK_IMAGE: <Drawing of="Lock" />,
      LIST_IMAGE: <Drawing of="List" />,
      MORE_FAQ_IMAGE: <Drawing of="ChevronDown" crop={ARROW} />,
      CLOSE_FAQ_IMAGE: <Drawing of="ChevronUp" crop={ARROW} />,
      ERROR_IMAGE: <Drawing of="CircleAlert" fill="#C42D2D" />,

      LOGO_APP: logo,
      LOGO_APP_LOGIN: logo,
      MAIN_IMAGE_LOGIN: logo,
      LOGO_STORE_ITEM_HEADER: logo,
      HEADER_BORDER_IMAGE: <View />,
      BG_IMAGE: <Drawing of="Trees" tint={INK} />,
      BANNER: banner,
      BANNER_NOT_CONNECTED: banner,
      BANNER_BENEFITS: banner,
      REGISTER_BACKGROUND_IMAGE: <Illustration of="hills" />,
      ONBOARDING_IMAGE: (
        <View style={{ width: 260, height: 220 }}>
          <Illustration of="park" />
        </View>
      ),
      ONBOARDING_MAIN_V2_IMAGE: <Illustration of="skyline" />,
      ONBOARDING_MAIN_VER2_IMAGE: home,
      TRANSFERCARD_IMAGE: require("../Assets/default_transfercards.png"),
      ORDERING_ONBOARDING_IMAGE: require("../Assets/default_clickandcollect_onboarding.png"),

      FACEBOOK_IMAGE: <Illustration of="facebook" />,
      GOOGLE_IMAGE: <Illustration of="google" />,
      APPLE_IMAGE: <Illustration of="apple" />,
      SN_NORMAL_IMAGE: <Drawing of="Mail" />,

      PROFILE_IMAGE: <Drawing of="UserRound" />,
      SETTINGS_IMAGE: <Drawing of="Settings" />,
      FAQ_IMAGE: <Drawing of="CircleQuestionMark" />,
      TERMS_IMAGE: <Drawing of="ScrollText" />,
      LOGOUT_IMAGE: <Drawing of="LogOut" />,
      DELETE_PROFILE: <Drawing of="UserRoundX" fill="#D41C3A" />,

      COINS_IMAGE: coins,
      REWARD: <Drawing of="Trophy" tint={AMBER} />,
      QRCODE_IMAGE: <Drawing of="QrCode" fill={WHITE} disc={RED} />,
      QRCODE_IMAGE_WO_BG: <Drawing of="QrCode" fill={WHITE} />,
      LOCKED_QR: <Illustration of="lockedCode" />,
      PATTERN_REWARD_BG: require("../Assets/default_pattern.png"),
      REVERSE_DEALS: <Drawing of="TicketPercent" fill={WHITE} />,
      FLOATING_DEALS: <Drawing of="TicketPercent" fill={WHITE} disc={ORANGE} />,
      SEND_POINT_LOGO: <Illustration of="sentPoints" />,
      SCAN_CARD_MANUALLY: receipt,
      ENTER_MANUALLY_CODE: <Drawing of="TextCursorInput" />,
      ENTER_MANUALLY_NAME: <Drawing of="UserRoundPen" />,
      VOTEFORAPP_YES: <Drawing of="ThumbsUp" tint={AMBER} weight={1.5} />,
      VOTEFORAPP_NO: <Drawing of="ThumbsDown" tint={SAND} weight={1.5} />,
      SCRATCH_STAR: <Drawing of="Star" fill={COIN} tint={AMBER} />,
      SCRATCH_LOGO_TOP: require("../Assets/scrachLogoTop.png"),
      SCRATCH_COVER: require("../Assets/scratchgame_cover.png"),
      MEMBERSHIP_LOGO: <Illustration of="membership" />,
      MEMBERSHIP_LOGO_IN_CARD: <Illustration of="emblem" />,

      LOCATION_IMAGE: <Drawing of="LocateFixed" />,
      MARKER_NONACTIVE_IMAGE: <Drawing of="MapPin" fill={WHITE} tint={INK} weight={1.5} crop={PIN} />,
      MARKER_ACTIVE_IMAGE: <Drawing of="MapPin" fill={WHITE} tint={RED} weight={1.5} crop={PIN} />,
      MARKER_HOME_HEADER: <Drawing of="MapPin" fill={WHITE} crop={PIN} />,
      PHONE_IMAGE: <Drawing of="Phone" />,
      DIRECTIONS_IMAGE: <Drawing of="Navigation" crop={SMALL} />,
      WAZE_IMAGE: require("../Assets/default_waze.png"),
      GOOGLEMAPS_IMAGE: require("../Assets/default_googlemaps.png"),
      PLANS_IMAGE: <Illustration of="plans" />,
      STORE_LOCATOR_SEARCH_IMAGE: <Drawing of="Store" />,
      MAP_IMAGE: <Drawing of="MapIcon" />,
      URL_IMAGE: <Drawing of="CalendarCheck" />,
      ORDERS_IMAGE_MAP: orders,
      TICKET_IMAGE: <Illustration of="receipt" />,
      CHOOSE_RESTAURANT_BG: <Illustration of="streets" />,
      CHOOSE_RESTAURANT_ITEM_ARROW: undefined,

      DINEIN_IMAGE: dineIn,
      TAKEOUT_IMAGE: takeOut,
      DRIVE_IMAGE: drive,
      CURBSIDE_IMAGE: takeOut,
      DELIVERY_IMAGE: dineIn,
      TABLESERVICE_IMAGE: dineIn,
      DRIVE_REVERSE_IMAGE: drive,
      CURBSIDE_REVERSE_IMAGE: takeOut,
      DELIVERY_REVERSE_IMAGE: dineIn,
      TBLESERVICE_REVERSE_IMAGE: dineIn,
      DINEIN_REVERSE_IMAGE: dineIn,
      TAKEOUT_REVERSE_IMAGE: takeOut,

      BASKETITEM_PAID_IMAGE: <PaidCheck />,
      BASKETITEM_PAID_ORDER: undefined,
      BASKETITEM_PREPARING_ORDER: undefined,
      ORDER_HISTORY_NO_ELEMENT: OrderHistoryEmptyAnimation,
      ORDER_HISTORY_ITEM: receipt,
      SUMMARY_ITEM_LOGO: (
        <View style={{ width: 48, height: 48 }}>
          <Drawing of="PackageOpen" />
        </View>
      ),
      SUMMARY_REWARD_LOGO: coins,
      SUMMARY_COUPON_LOGO: coins,
      SUMMARY_PROMOCODE_LOGO: coins,
      DELETE_BASKETLINE: <Drawing of="Trash2" />,
      EDIT_BASKETLINE: <Drawing of="SquarePen" />,
      ARROW_BACK_FLOW: <Drawing of="ArrowLeft" fill={WHITE} />,
      ARROW_NEXT_FLOW: <Drawing of="ArrowRight" fill={WHITE} />,
      PRODUCT_ITEM_BG: undefined,
      CHECKIN_WAITING: CheckinWaitingAnimation,
      PAYMENT_SUCCESS: PaymentSuccessAnimation,
      ORDER_NUMBER: OrderNumberAnimation,
      BG_ORDER_NUMBER: undefined,
      BG_WAITING_ORDER: undefined,
      PAYMENT_RESULT_V2_PREPARING: OrderPreparingAnimation,

      ARROW_ADVANCED_PROFILE: <Drawing of="ArrowRight" />,
      ARROW_ADVANCED_PROFILE_WHITE: <Drawing of="ArrowRight" fill={WHITE} />,
      ADVANCED_PROFILE: advancedProfile,
      PIC_ADVANCED_PROFILE: advancedProfile,
      PROFILE_DOUBLE_AUTH: <Drawing of="ShieldCheck" fill={ORANGE} weight={1.5} />,
      DOUBLE_AUTH: <Illustration of="twoFactor" />,
      CONFIRM_VALIDATION_EMAIL: <Illustration of="emailValidation" />,
      CONFIRM_VERIFICATION_EMAIL: <Illustration of="emailVerification" />,
    }),
  ),
  ...withDefaults(
    elements({
      INBOX_ICON: <Drawing of="Inbox" fill={WHITE} />,
      HISTORY_IMAGE: <Drawing of="History" />,
      ADD_POINTS_RIGHT: <Drawing of="ChevronRight" fill={WHITE} crop={SIDE_ARROW} />,
      ADD_POINTS_KEYBOARD: <Drawing of="Keyboard" fill={WHITE} />,
      SHARE_POINTS: <Drawing of="HandCoins" fill={WHITE} />,
    }),
  ),
  ...withDefaults(
    backgrounds({
      BG_CHOOSE_RESTAURANT: undefined,
      BG_CHOOSE_ORDER_TYPE: undefined,
      BG_CHOOSE_RESTO: undefined,
      BG_EMAIL_VALIDATION: undefined,
    }),
  ),
  ...withDefaults(
    sizes({
      LOGO_APP_LOGIN_WIDTH: "100%",
      LOGO_APP_LOGIN_HEIGTH: "100%",
      MAIN_IMAGE_LOGIN_WIDTH: "100%",
      MAIN_IMAGE_LOGIN_HEIGTH: "100%",
    }),
  ),
  /** Of the headers of the kit home, in points. */
  ...withDefaults({ BANNER_HEIGHT: 450 }),

  // The defaults of these have names of their own.
  ...tabs,
  DEFAULT_NOTSELECTED_HOME_IMAGE: tabs.HOME_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_BENEFITS_IMAGE: tabs.BENEFITS_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_STORES_IMAGE: tabs.STORES_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_NEWS_IMAGE: tabs.NEWS_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_SETTINGS_IMAGE: tabs.SETTINGS_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_ORDERS_IMAGE: tabs.ORDERS_NOTSELECTED_IMAGE,
  DEFAULT_NOTSELECTED_REORDER_IMAGE: tabs.REORDER_NOTSELECTED_IMAGE,
  DEFAULT_SELECTED_HOME_IMAGE: tabs.HOME_SELECTED_IMAGE,
  DEFAULT_SELECTED_BENEFITS_IMAGE: tabs.BENEFITS_SELECTED_IMAGE,
  DEFAULT_SELECTED_STORES_IMAGE: tabs.STORES_SELECTED_IMAGE,
  DEFAULT_SELECTED_NEWS_IMAGE: tabs.NEWS_SELECTED_IMAGE,
  DEFAULT_SELECTED_SETTINGS_IMAGE: tabs.SETTINGS_SELECTED_IMAGE,
  DEFAULT_SELECTED_ORDERS_IMAGE: tabs.ORDERS_SELECTED_IMAGE,
  DEFAULT_SELECTED_REORDER_IMAGE: tabs.REORDER_SELECTED_IMAGE,
  ...paidOrder,
  DEFAULT_PAYMENT_RESULT_V2_NOT_PAID: paidOrder.PAYMENT_RESULT_V2_PAID,
};
