/*
 * Holds a table of route patterns, each with whether the tab bar may show there, and tests the
 * current route against it. `init` fills the table at startup, `set` lets a host add to it or
 * change it, and `isSet` is asked at each drawing of the bar. All of it is static, so the whole
 * app shares one table.
 */
import { Application, Managers } from "framework";
import { TabbarPathConstants as Paths } from "./TabbarPathConstants";

/** Decides on which pages the tab bar shows. */
export class TabbarHelper {
  private static hasSpecial = false;
  /** Patterns, each searched anywhere in the route: "password" also covers "forgotpassword". */
  private static shown?: Map<string, boolean>;

  /** `hasSpecial`: the ordering tab is the raised one. */
  static init(hasSpecial = false) {
    TabbarHelper.hasSpecial = hasSpecial;
    // A fresh map each time: calling init again drops what a host has set. Should two of the paths
    // be equal, the later entry holds.
    TabbarHelper.shown = new Map([
      [Paths.DETAILS_PATH, Paths.DISPLAY_DETAILS],
      [Paths.HISTORIC_PATH, Paths.DISPLAY_HISTORIC],
      [Paths.MORE_PATH, Paths.DISPLAY_MORE],
      [Paths.LANGUAGE_PATH, Paths.DISPLAY_LANGUAGE],
      [Paths.FAQ_PATH, Paths.DISPLAY_FAQ],
      [Paths.PRIVACY_PATH, Paths.DISPLAY_PRIVACY],
      [Paths.TERMS_PATH, Paths.DISPLAY_TERMS],
      [Paths.ONBOARDING_PATH, Paths.DISPLAY_ONBOARDING],
      [Paths.MANUALLY_PATH, Paths.DISPLAY_MANUALLY],
      [Paths.ADVANCED_PATH, Paths.DISPLAY_ADVANCED],
      [Paths.UPDATEPROFILE_PATH, Paths.DISPLAY_PROFILE],
      [Paths.PASSWORD_PATH, Paths.DISPLAY_PASSWORD],
      [Paths.OPTIN_PATH, Paths.DISPLAY_OPTIN],
      [Paths.ORDERING_SUMMARY_PATH, Paths.DISPLAY_ORDERING_SUMMARY],
      [Paths.ORDERING_CROSS_PATH, Paths.DISPLAY_ORDERING_CROSS],
      [Paths.SELECT_PAYMENT_METHOD_PATH, Paths.DISPLAY_SELECT_PAYMENT_METHOD],
      [Paths.PAYMENT_RESULT_PATH, Paths.DISPLAY_PAYMENT_RESULT],
      [Paths.VALIDATION_PATH, Paths.DISPLAY_VALIDATION],
      [Paths.ORDERNUMBER_PATH, Paths.DISPLAY_ORDERNUMBER],
      [Paths.ORDERING_FLOW_PATH, Paths.DISPLAY_ORDERING_FLOW],
      [Paths.WAITING_ORDER_PATH, Paths.DISPLAY_WAITING_ORDER],
      [Paths.SCAN_CARD_MANUALLY_PATH, Paths.DISPLAY_SCAN_CARD_MANUALLY],
      [Paths.MANUAL_ENTER_QRCODE_PATH, Paths.DISPLAY_MANUAL_ENTER_QRCODE_PATH],
      [Paths.DA_ENTER_CODE_PATH, Paths.DA_ENTER_CODE],
    ]);
  }

  static getSpecial() {
    return TabbarHelper.hasSpecial;
  }

  /**
   * Hides the bar unless `show` is given. A path that is already in the table gets the new value;
   * before init the call is lost with a warning.
   */
  static set(path: string, show = false) {
    if (TabbarHelper.shown) TabbarHelper.shown.set(path, show);
    else console.warn("Set need to be done after Startup");
  }

  /** Whether the tab bar shows on the current page. One pattern that hides it is enough. */
  static isSet() {
    const { route } = Application.current.resolve(Managers.NAVIGATION_MANAGER);
    // A pattern that shows is not even tested, so it cannot outweigh one that hides. With "member"
    // true and "member/login" false, "/member/main" passes and "/member/login" does not. Without a
    // table the list is empty, and `every` gives true. Paths are read as regular expressions, so
    // special characters in them need escaping.
    return [...(TabbarHelper.shown ?? [])].every(([path, show]) => show || !new RegExp(path).test(route));
  }
}
