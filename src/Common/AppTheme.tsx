/*
 * Gives the kit its park look by writing into the constant objects that the kit shares with the
 * app. `AppTheme` does the whole of it: pictures, menus, tabs, buttons and inputs. `colourTabs`
 * does the part that depends on the colour of the day, and can be called again with another
 * colour. It works on the tab entries that `AppTheme` has put in the kit's map, so these must
 * exist first.
 */
import { MoreTypes, SettingTypes, SocialNetworkType } from "platform-client";
import type { ComponentType } from "react";
import { View } from "react-native";
import type { SvgProps } from "react-native-svg";
import {
  AnimationConstants,
  ColorConstants,
  ImageConstants,
  ModulesConstants,
  RenderConstants,
  RoundedConstants,
  SettingConstants,
} from "trevixkit-app";
import { scratchCoverPicture } from "../assets";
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
import { colourKit } from "./colourKit";

/** The tabs whose icon takes the park's colour when they are selected. */
const colouredTabs: [number, ComponentType<SvgProps>][] = [
  [ModulesConstants.MODULE_HOME, HomeDrawing],
  [AppConstants.Shop, ShopDrawing],
  [AppConstants.Map, MapDrawing],
  [AppConstants.Animals, AnimalsDrawing],
];

/** Fills the selected tabs' icons with the park's colour of the day. */
export function colourTabs(color: string) {
  // The kit's constant for the selected text and the icons below take the same colour, so that
  // label and icon match.
  ColorConstants.COLOR_TABBAR_TEXT_SELECTED = color;
  for (const [id, Drawing] of colouredTabs) {
    const tab = ModulesConstants.MODULE_CUSTOM.get(id);
    // Changes the existing entry in place: its unselected icon, text and path stay. The member tab
    // is not in the list, so its drawing keeps its own colours. An id without an entry is skipped.
    if (tab) tab.imageSelected = <Drawing fill={color} />;
  }
}

/** Of the kit's headers. It takes its colour when it is drawn. */
const BackArrow = () => (
  <View style={{ height: 25, justifyContent: "center" }}>
    <BackArrowDrawing fill={AppStyleManager.current.PRIMARY_COLOR} />
  </View>
);

/** Makes the kit's screens look and behave like the park. Once, before the kit starts. */
export function AppTheme() {
  // Overwrites the named constants and leaves the others as the kit set them. `satisfies` makes a
  // misspelt name a compile error, which `Object.assign` alone would let through. `BackArrow` is a
  // component so that it can read a changed colour later, while the two flow arrows are fixed to
  // white.
  Object.assign(ImageConstants, {
    REGISTER_BACKGROUND_IMAGE: <RegisterBackground width="100%" height="100%" />,
    MAIN_IMAGE_LOGIN: <View />,
    LOGO_APP_LOGIN: <View />,
    ARROW_BACK_IMAGE: <BackArrow />,
    ARROW_BACK_FLOW: <BackArrowDrawing fill="white" />,
    ARROW_NEXT_FLOW: <ArrowDrawing fill="white" />,
    SCRATCH_COVER: scratchCoverPicture,
  } satisfies Partial<typeof ImageConstants>);
  // A function, so the animation's data is imported when it is called and not at the start.
  AnimationConstants.LOTTIE_COINS = async () => (await import("../assets/coin-rain.json")).default;
  colourKit();

  const { SETTINGS, MYPROFILE, CHANGEPASSWORD, PRIVACY, TERMS, LOGOUT } = MoreTypes;
  const { APPLE, FACEBOOK, GOOGLE } = SocialNetworkType;
  // The index in `DISPLAY_TABBAR_ORDER` is also the stripe's position in the tab bar: the member
  // is at 2, the map at 3. A changed order needs the same change in the bar's route table.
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

  // One name yields both the text key and the path: "Shop" gives "menu.Shop" and "shop". An entry
  // already held under the id is replaced.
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
  // Must follow the five calls above. Before them it would miss entries, and the later calls would
  // put back icons without the park's colour.
  colourTabs(AppStyleManager.current.PRIMARY_COLOR);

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
