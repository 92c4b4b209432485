import { MoreTypes, SettingTypes, SocialNetworkType } from "platform-client";
import { type ComponentType, cloneElement, isValidElement } from "react";
import { View } from "react-native";
import type { SvgProps } from "react-native-svg";
import {
  ColorConstants,
  ImageConstants,
  ModulesConstants,
  RenderConstants,
  RoundedConstants,
  SettingConstants,
} from "trevixkit-app";
import {
  AnimalsDrawing,
  ArrowDrawing,
  BackArrowDrawing,
  HomeDrawing,
  MapDrawing,
  MemberDrawing,
  RegisterBackground,
  ShopDrawing,
} from "../assets/drawings";
import { AppConstants } from "./AppConstants";
import { AppStyleManager } from "./AppStyleManager";

/** The tabs whose icon takes the park's colour when they are selected. */
const colouredTabs: [number, ComponentType<SvgProps>][] = [
  [ModulesConstants.MODULE_HOME, HomeDrawing],
  [AppConstants.Shop, ShopDrawing],
  [AppConstants.Map, MapDrawing],
  [AppConstants.Animals, AnimalsDrawing],
];

/** The ways to be served keep the kit's drawings, and only change their colour. */
const orderTypePictures = [
  "DINEIN_IMAGE",
  "DINEIN_REVERSE_IMAGE",
  "TAKEOUT_IMAGE",
  "TAKEOUT_REVERSE_IMAGE",
  "DRIVE_IMAGE",
  "DRIVE_REVERSE_IMAGE",
  "CURBSIDE_IMAGE",
  "CURBSIDE_REVERSE_IMAGE",
  "DELIVERY_IMAGE",
  "DELIVERY_REVERSE_IMAGE",
  "TABLESERVICE_IMAGE",
  "TBLESERVICE_REVERSE_IMAGE",
] as const;

/** Fills the selected tabs' icons with the park's colour of the day. */
export function colourTabs(color: string) {
  ColorConstants.COLOR_TABBAR_TEXT_SELECTED = color;
  for (const [id, Drawing] of colouredTabs) {
    const tab = ModulesConstants.MODULE_CUSTOM.get(id);
    if (tab) tab.imageSelected = <Drawing fill={color} />;
  }
}

/** Makes the kit's screens look and behave like the park. Once, before the kit starts. */
export function AppTheme() {
  const { PRIMARY_COLOR, BASIC_BG_COLOR, COLOR_31, COLOR_PRIMARY_YELLOW, COLOR_SECONDAY_YELLOW } =
    AppStyleManager.current;

  Object.assign(ImageConstants, {
    REGISTER_BACKGROUND_IMAGE: <RegisterBackground width="100%" height="100%" />,
    MAIN_IMAGE_LOGIN: <View />,
    LOGO_APP_LOGIN: <View />,
    ARROW_BACK_IMAGE: (
      <View style={{ height: 25, justifyContent: "center" }}>
        <BackArrowDrawing fill={PRIMARY_COLOR} />
      </View>
    ),
    ARROW_BACK_FLOW: <BackArrowDrawing fill="white" />,
    ARROW_NEXT_FLOW: <ArrowDrawing fill="white" />,
  } satisfies Partial<typeof ImageConstants>);
  for (const name of orderTypePictures) {
    const picture = ImageConstants[name];
    if (isValidElement<SvgProps>(picture))
      ImageConstants[name] = cloneElement(picture, { fill: COLOR_PRIMARY_YELLOW });
  }

  Object.assign(ColorConstants, {
    BG_MORE: BASIC_BG_COLOR,
    BG_MORE_ITEM: "white",
    BOTTOM_TOAST_BG_ONBOARDING_COLOR: BASIC_BG_COLOR,
    BACKGROUND_APP_COLOR: BASIC_BG_COLOR,
    BACKGROUND_REGISTER_COLOR: BASIC_BG_COLOR,
    BG_OR_SEPARATION: "transparent",
    OR_LINE: COLOR_31,
    COLOR_BUTTON_GRADIENT_END: COLOR_SECONDAY_YELLOW,
    COLOR_BUTTON_GRADIENT_START: COLOR_PRIMARY_YELLOW,
    SECOND_COLOR_TEXT: COLOR_PRIMARY_YELLOW,
    COLOR_BUTTON: COLOR_PRIMARY_YELLOW,
    COLOR_BUTTON_BORDER: COLOR_PRIMARY_YELLOW,
    COLOR_TEXT_SKIP: COLOR_PRIMARY_YELLOW,
    COLOR_APP: COLOR_PRIMARY_YELLOW,
    COLOR_HEADER_TEXT: COLOR_31,
    COLOR_TEXT: COLOR_31,
    CHECKBOX_COLOR: COLOR_PRIMARY_YELLOW,
    SETTINGS_HEADER_COLOR: "white",
    COLOR_SLIDER: COLOR_PRIMARY_YELLOW,
    COLOR_PROGRESS_ROUND: COLOR_PRIMARY_YELLOW,
    BG_BASKET_ITEM_SUMMARY: COLOR_SECONDAY_YELLOW,
    BASKET_ITEM_SUMMARY_TITLE: COLOR_31,
    BASKET_LINE_ITEM_SUMMARY_BUTTON_TEXT: COLOR_31,
    BASKET_LINE_ITEM_SUMMARY_PRICE: COLOR_PRIMARY_YELLOW,
    ORDERTYPE_ITEM_SUMMARY_STORE_COLOR: COLOR_PRIMARY_YELLOW,
    SUMMARY_BACK_TEXT: COLOR_PRIMARY_YELLOW,
    BG_BLOCK_ORDER_CHOOSE_RESTAURANT: COLOR_PRIMARY_YELLOW,
    BG_CHOOSE_RESTAURANT: BASIC_BG_COLOR,
    HEADERMENU_BG: COLOR_31,
    COLOR_EDIT: COLOR_PRIMARY_YELLOW,
    HEADERMENU_SLIDER: COLOR_PRIMARY_YELLOW,
    ORDERTYPE_MENU_BG: "white",
    MENUREWARD_HEADER_BG: COLOR_SECONDAY_YELLOW,
    MENUREWARD_HEADER_TITLE: COLOR_31,
    OUT_OF_STOCK_BG: COLOR_31,
    FLOW_IMAGE_BG: "white",
    FLOW_TITLE_COLOR: COLOR_31,
    FLOW_PRODUCT_TITLE_COLOR: COLOR_31,
    FLOW_PRODUCT_PRICE_COLOR: COLOR_PRIMARY_YELLOW,
    FLOW_PRODUCT_BORDER_COLOR: COLOR_31,
    BUTTON_FLOW_TEXT: "white",
    QUANTITY_SELECTOR: COLOR_31,
    BASKET_ITEM_SUMMARY_PRICE: COLOR_31,
    BG_BASKET_ITEM_SUMMARY_COUNT: COLOR_31,
    BG_CHOOSE_ORDER_TYPE: COLOR_31,
    BLOCK_STORE_BG: "white",
    BLOCK_STORE_ITEM_TITLE: COLOR_31,
    ORDERTYPE_TITLE: COLOR_31,
    DELIVERYTYPE_TITLE: COLOR_31,
    BG_BASKET_ITEM: "white",
    BG_ORDER_NUMBER: BASIC_BG_COLOR,
    BASKET_ITEM_ORDER_NUMBER_COLOR: COLOR_PRIMARY_YELLOW,
    COLOR_SWITCH: COLOR_PRIMARY_YELLOW,
    COLOR_BORDER_SWITCH: COLOR_PRIMARY_YELLOW,
    BG_ADVANCEDPROFILE: BASIC_BG_COLOR,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE: COLOR_PRIMARY_YELLOW,
    COLOR_PROGRESS_BAR_ADVANCED_PROFILE_BG: "white",
    COLOR_USERMETADATAS_UNITS_BORDER: COLOR_PRIMARY_YELLOW,
    COLOR_BUTTON_SEEALL: COLOR_31,
  } satisfies Partial<typeof ColorConstants>);

  const { SETTINGS, MYPROFILE, CHANGEPASSWORD, PRIVACY, TERMS, LOGOUT } = MoreTypes;
  const { APPLE, FACEBOOK, GOOGLE } = SocialNetworkType;
  Object.assign(SettingConstants, {
    DISPLAY_MORE_ORDER: [SETTINGS, MYPROFILE, CHANGEPASSWORD, PRIVACY, TERMS, LOGOUT],
    DISPLAY_MORE_ORDER_WHEN_DISABLED: [SETTINGS, PRIVACY, TERMS],
    DISPLAY_SETTINGS_ORDER: [SettingTypes.LANGUAGE],
    SOCIAL_NETWORK_ORDER: [APPLE, FACEBOOK, GOOGLE],
    DISPLAY_TABBAR_ORDER: [
      ModulesConstants.MODULE_HOME,
      AppConstants.Shop,
      AppConstants.Member,
      AppConstants.Map,
      AppConstants.Animals,
    ],
    SETTING_ITEM_TYPE: "arrow",
    ONBOARDING_FULL_SCREEN_ONLY_WELCOME: false,
    DISPLAY_ADVANCED_PROFILE_IN_PROFILE: false,
  } satisfies Partial<typeof SettingConstants>);

  const tab = (id: number, Drawing: ComponentType<SvgProps>, name: string) =>
    ModulesConstants.MODULE_CUSTOM.set(id, {
      imageSelected: <Drawing />,
      imageNotSelected: <Drawing />,
      translation: `menu.${name}`,
      path: name.toLowerCase(),
    });
  tab(ModulesConstants.MODULE_HOME, HomeDrawing, "Home");
  tab(AppConstants.Shop, ShopDrawing, "Shop");
  tab(AppConstants.Member, MemberDrawing, "Member");
  tab(AppConstants.Map, MapDrawing, "Map");
  tab(AppConstants.Animals, AnimalsDrawing, "Animals");
  colourTabs(PRIMARY_COLOR);

  Object.assign(RenderConstants, {
    USE_GRADIENT_BUTTON: true,
    OR_SEPARATION_POSITION: "up",
    SHADOWS_ON_BUTTON: true,
  } satisfies Partial<typeof RenderConstants>);

  Object.assign(RoundedConstants, {
    BORDER_RADIUS: 40,
    ROUNDED_INPUT: true,
    ROUNDED_INPUT_TEXT: true,
    ROUNDED_INPUT_SOCIAL_LOGIN: true,
  } satisfies Partial<typeof RoundedConstants>);
}
