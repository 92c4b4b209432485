import { type CategoryTypes, RedirectionStoreType, type User, withDefaults } from "platform-client";
import type { ReactElement } from "react";
import { type DimensionValue, StyleSheet, View, type ViewStyle } from "react-native";
import { Drawing } from "../Pictures/Drawing";
import { Views } from "./Views";

const styles = StyleSheet.create({
  cluster: {
    width: 50,
    height: 50,
    paddingTop: 8,
    alignItems: "center",
    borderWidth: 2,
    borderColor: "white",
    borderRadius: 25,
    backgroundColor: "#333333",
  },
  clusterIcon: { width: 16, height: 16 },
});

/** How kit screens are drawn, and some of what they offer. */
export const RenderConstants = {
  ...withDefaults({
    // Home and benefits
    /** The members' header of the first home; a `HOME_STYLE` of "lite" has its own. */
    CONNECTED_HEADER_RENDER: (user: User): ReactElement => <Views.HomeHeaderConnectedView user={user} />,
    /** A block of its own for the rewards of the second home, shown when there are any. */
    SHOW_BG_REWARD_HOME: true,
    /** Sections of the second home that stand on `HOME_CATEGORY_BG_COLOR`. */
    HOME_CATEGORY_WITH_BG_COLOR: [] as CategoryTypes[],
    BANNER_MARGIN_TOP: 0,
    /** The picture fills the whole header of the home. */
    BANNER_FULL_HEIGHT: false,
    SHOW_BUTTON_TO_MAP_IN_HEADER: false,
    /** One store card as long as nothing says which store is meant: no position, favourite or basket. */
    SHOW_ONLY_ONE_ITEM_IN_HEADER_IF_NO_LOC: false,
    SIZE_QR_CODE: 56,
    SHOW_COINS_REWARD: true,
    SHOW_COINS_REWARD_IN_PIC: false,
    SHOW_DESC_COUPON: true,
    /** Else they appear as the page is scrolled. */
    ALWAYS_SHOW_POINTS_IN_BENEFITS_HEADER: false,
    /** Categories without benefits keep their tab. */
    SHOW_LOYALTY_IF_EMPTY: false,

    // News
    /** Takes the place of the inbox button. */
    RIGTH_ITEM_BANNER_NEWS: undefined as ReactElement | undefined,
    USE_EXTENDED_NEWS: true,

    // Stores and map
    ACTIVE_CLUSTERING: false,
    /** The number of its stores is written over the lower part. */
    CLUSTER_PIN: (
      <View style={styles.cluster}>
        <View style={styles.clusterIcon}>
          <Drawing of="Store" fill="white" />
        </View>
      </View>
    ) as ReactElement,
    SHOW_MAP_BG_IN_STORE_HEADER: false,
    /** Also the order types that the store does not offer. */
    SHOW_DISABLED_ORDER_TYPE_IN_HEADER: true,
    /** The first word of a store's name as title, the whole name under it. */
    USE_MAX_WIDTH_STORE_HEADER: false,
    HOME_HEART_STYLE: { width: 17, height: 15 } as ViewStyle,
    USE_BUTTON_LOCATION_DETAILS: false,
    /** In this order, each where the store has it. */
    REDIRECTION_FROM_STORE_LIST: [
      RedirectionStoreType.CC,
      RedirectionStoreType.MAP,
      RedirectionStoreType.URL,
      RedirectionStoreType.PHONE,
    ],
    HOURS_DISPLAY: ["store", "drive", "delivery"],

    // Ordering and payment
    /** The raised tab: only its icon, without a ring around it. */
    USE_TAMSROW_ICON_ORDER_MENU: false,
    SIZE_HEADER_MENU_CC: 40,
    /** Width of a product's card in its cell. */
    SIZE_PRODUCT_CC_IN_PERCENT: "85%" as DimensionValue,
    SHOW_CATEGORY_PRICE: true,
    UNDERTEXT_INGREDIENT: (<View />) as ReactElement,
    MODIFIER_SUBTITLE_POSITION: "below" as "up" | "below" | undefined,
    FORCE_LITTLE_PRODUCT_ITEM: false,
    USE_THICK_SELETED_PRODUCT: false,
    /** One page more before the choices of a product that has up-sells. */
    NO_MODIFIERS_FIRST_PAGE: false,
    HIDE_BUTTON_VHANGE_ORDER_CHECKIN: false,

    // Sign-in, settings and shared widgets
    USE_GRADIENT_BUTTON: false,
    SHADOWS_ON_BUTTON: false,
    OR_SEPARATION_POSITION: "center" as "center" | "up",
    /** Labels joined to one bar, or each standing alone. */
    SWITCH_STYLE: "COLLAPSE" as "COLLAPSE" | "SPACE",
    USE_MAIN_IMAGE_LOGIN: false,
    DISPLAY_SOCIAL_LOGIN_IN_ROW: false,
    SHOW_PIC_ADVANCED_PROFILE: false,
    CONTACT_PAGE_IS_WEBVIEW: false,

    // For hosts; the kit does not read these
    COINS_ABOVE_TITLE_IN_DETAILS: false,
    REDIRECT_IF_GUEST_IN_DETAILS_VIEW: false,
    SHOW_REWARD_BORDER: false,
    LOW_OPACITY_IF_BENEFIT_LOCKED: false,
    SHOW_DETAILS_ITEM_POSID: true,
    SHOW_IMAGE_ORDER_NUMBER: true,
    SHOW_DESC_ORDER_NUMBER: false,
    USE_SAFE_AREA_ONBOARDING: false,
    NUMBER_COL_CC: 2,
    FLOW_USE_SUBTITLE: false,
    SLIDER_USE_BULLET_INDICATION: true,
    SMALL_PIC_ITEM_DETAILS: false,
  }),

  REWARD_BORDER: (): ReactElement => RenderConstants.DEFAULT_REWARD_BORDER(),
  DEFAULT_REWARD_BORDER: (): ReactElement => <View />,
  getRewardBorder: (): ReactElement => RenderConstants.REWARD_BORDER(),
  setRewardBorder(border: () => ReactElement) {
    RenderConstants.REWARD_BORDER = () => border();
  },
};
