/*
 * Decides whether the home may remind a member of an unfinished advanced profile or of two-factor
 * sign-in. Each reminder first rules out the settings and members it does not concern, then leaves
 * the rest to `remind`. That compares a stored counter with a threshold and shows the popup if the
 * place is free. The promise tells the caller whether it did.
 */
import { Application, type ContentViewModel, Managers } from "framework";
import { StorageConstants, type User } from "platform-client";
import type { ReactElement } from "react";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";

/**
 * Just the members used here, so tests or other pages can pass any object that has them.
 */
type Home = Pick<ContentViewModel, "isMounted" | "showPopUp" | "closePopUp" | "navigateToModulePage">;

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

/**
 * There is room for one popup. What the home asks unbidden never pushes another away: that may be the consents,
 * or the notification that started the app.
 */
export const mayInterrupt = (home: Home) =>
  home.isMounted && !Application.current.resolve(Managers.POPUP_MANAGER).isShowing;

/** Each start of the app raises the counter. Answers whether the popup was shown. */
async function remind(home: Home, counter: string, launches: number, popup: () => ReactElement) {
  const count = (await storage().fetch<number>(counter)) ?? 0;
  // The place is checked after the await, since the home may have closed meanwhile. With
  // `launches` at 5, a count of 4 stops here and 5 goes on. If another popup is showing, the
  // counter keeps its value and the next call can try again.
  if (count < launches || !mayInterrupt(home)) return false;
  storage().store(counter, 0);
  home.showPopUp(popup());
  return true;
}

export async function remindOfAdvancedProfile(home: Home, user: User) {
  if (!SettingConstants.DISPLAY_B_ADVANCED_PROFILE_POPUP_REMEMBER || user.isAdvanced) return false;
  // Only a stored false silences the reminder; a member who has never chosen still gets it.
  if ((await storage().fetch(StorageConstants.ADVANCED_PROFILE_REMEMBER_DISPLAY_KEY)) === false) return false;
  return remind(
    home,
    StorageConstants.ADVANCED_PROFILE_REMEMBER_NUMBER_DISPLAY_VALUE,
    SettingConstants.NUMBER_ADVANCED_PROFILE_POPUP_REMEMBER,
    SettingConstants.getPopupAdvancedProfile,
  );
}

export async function remindOfTwoFactor(home: Home, user: User) {
  const { DISPLAY_2FA_POPUP_REMEMBER, DOUBLE_AUTHENTIFICATION_ACTIVATED } = SettingConstants;
  if (!DISPLAY_2FA_POPUP_REMEMBER || !DOUBLE_AUTHENTIFICATION_ACTIVATED || user.isTwoFactorEnabled)
    return false;
  const accept = () =>
    home.navigateToModulePage(ModulesConstants.MODULE_2FA, "entercode", true, {
      isComingFromDesactivate: false,
    });
  // The popup is passed as a function, so it is built only when it will be shown.
  return remind(
    home,
    StorageConstants.DOUBLE_AUTHENTIFICATION_NUMBER_DISPLAY_VALUE,
    SettingConstants.NUMBER_DOUBLE_AUTHENTIFICATION_POPUP_REMEMBER,
    () => SettingConstants.getPopup2FA(accept, () => home.closePopUp()),
  );
}
