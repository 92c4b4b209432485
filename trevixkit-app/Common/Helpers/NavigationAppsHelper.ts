/*
 * Builds the link that opens a route-guidance app with the way to a place, and remembers which of
 * these apps the phone has. init asks the phone about each app, using getLink with a sample place,
 * and the answers land in static flags. getAvailableApp reads the flags at each call, so it lists
 * nothing before init has run and been answered. getShadow shares none of this state.
 */
import { canOpenLink } from "device/links";
import type { Position } from "framework";
import { Platform, type ViewStyle } from "react-native";
import { SettingConstants } from "../Registries/SettingConstants";

const apps = { WAZE: "WAZE", MAPS: "MAPS", PLAN: "PLAN" } as const;

export type NavigationApp = keyof typeof apps;

/** The route-guidance apps of the phone. */
export class NavigationAppsHelper {
  static readonly enum = apps;

  /** Any place will do to ask whether an app is there. */
  static readonly basicCoordinate: Position = { latitude: 50.872483, longitude: 4.225324 };

  /**
   * Takes latitude and longitude apart; the other patterns take the pair in {1}.
   */
  static readonly urlWaze = "waze://?ll={1},{2}&navigate=yes";
  static readonly urlPlan = "maps://maps.apple.com/?daddr={1}";
  static readonly urlMapsAndroid =
    "https://www.google.com/maps/dir/?api=1&destination={1}&travelmode=driving";
  static readonly urlMaps = "comgooglemaps://?daddr={1}&directionsmode=driving&x-source=Corvelle";

  static haveWaze = false;
  static havePlan = false;
  static haveMaps = false;

  /** The phone answers a little later; until then an app counts as missing. */
  static init() {
    // A failed question counts as a no, so one app's error does not touch the others.
    const isThere = (app: NavigationApp) =>
      canOpenLink(NavigationAppsHelper.getLink(app, NavigationAppsHelper.basicCoordinate)).catch(() => false);
    isThere("PLAN").then((answer) => {
      NavigationAppsHelper.havePlan = answer;
    });
    isThere("MAPS").then((answer) => {
      NavigationAppsHelper.haveMaps = answer;
    });
    isThere("WAZE").then((answer) => {
      NavigationAppsHelper.haveWaze = answer;
    });
  }

  /**
   * The order is fixed, whichever app answered first.
   */
  static getAvailableApp(): NavigationApp[] {
    const { haveMaps, havePlan, haveWaze } = NavigationAppsHelper;
    const found = { MAPS: haveMaps, PLAN: havePlan, WAZE: haveWaze };
    return (["MAPS", "PLAN", "WAZE"] as const).filter((app) => found[app]);
  }

  /** Opens the app with the way to this place. */
  static getLink(app: NavigationApp, { latitude, longitude }: Position) {
    const { urlWaze, urlPlan, urlMaps, urlMapsAndroid } = NavigationAppsHelper;
    const place = `${latitude},${longitude}`;
    const links = {
      WAZE: urlWaze.replace("{1}", `${latitude}`).replace("{2}", `${longitude}`),
      PLAN: urlPlan.replace("{1}", place),
      MAPS: (Platform.OS === "ios" ? urlMaps : urlMapsAndroid).replace("{1}", place),
    };
    // Leaves the signs that structure a link, such as ":", "?", "&" and ",", as they are:
    // 50.5,-4.25 comes out unchanged.
    return encodeURI(links[app]);
  }

  /** The shadow of cards in settings and lists. */
  static getShadow(): ViewStyle | undefined {
    if (!SettingConstants.USE_SHADOW_EVERYWHERE_IN_SETTINGS) return undefined;
    // Android draws shadows from elevation, iOS from the shadow properties below.
    if (Platform.OS !== "ios") return { elevation: 2 };
    return {
      shadowColor: "#000",
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.8,
      shadowRadius: 1,
    };
  }
}
