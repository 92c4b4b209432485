import { appInfo } from "device/appInfo";
import { Application, type ContentViewModel, Managers } from "framework";
import { ManagersConstants, SocialNetworkHelper, SocialNetworkType, UserOperation } from "platform-client";
import { secondScheme } from "../Common/Gdpr/secondScheme";
import { DeviceHelper } from "../Common/Helpers/DeviceHelper";
import { FunctionConstants } from "../Common/Registries/FunctionConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";

type Page = Pick<ContentViewModel, "isMounted" | "navigateToModule">;

/** In what the pages differ. */
interface SignInEnd {
  /** The platform learns which phone the member uses. */
  sendsDevice?: boolean;
  /** The app's language becomes the member's. Else the app takes the member's. */
  sendsLanguage?: boolean;
  /** The next page opens only when the member's consents are known. */
  awaitsConnect?: boolean;
  /** In place of the home with no way back. */
  leave?: () => unknown;
}

/** What follows every grant. Its token is stored by now; whoever has left the page meanwhile stays where they are. */
export async function endSignIn(page: Page, type: SocialNetworkType, end: SignInEnd = {}) {
  const { current } = Application;
  const isSameSession = current.resolve(Managers.AUTH_MANAGER).noteSession();
  const { language } = current.resolve(Managers.LANGUAGE_MANAGER);
  forgetFormerMember();
  SocialNetworkHelper.setLogged(type);
  const user = new UserOperation();
  if (end.sendsDevice) {
    const { os: platform, osVersion: versionPlatform } = appInfo;
    user.sendDeviceInfo({ platform, versionPlatform, versionApp: DeviceHelper.getOnlyAppVersion() });
  }
  if (end.sendsLanguage) await user.changeLanguage(language);
  // Who has left the page meanwhile may have signed out.
  if (isSameSession()) {
    const connected = current.resolve(ManagersConstants.CONNECT_MANAGER).afterConnect(language);
    if (end.awaitsConnect) await connected;
  }
  if (!page.isMounted) return;
  if (end.leave) await end.leave();
  else openHome(page);
}

/** With no way back to the pages of the sign-in. */
export const openHome = (page: Pick<Page, "navigateToModule">) =>
  page.navigateToModule(ModulesConstants.MODULE_HOME, true, {}, true);

/** Not every member signs out: a token may have run out, or a link has led to the login page. */
export function forgetFormerMember() {
  Application.current.resolve(ManagersConstants.PROFILE_MANAGER).cleanProfile();
  SocialNetworkHelper.setLogged(SocialNetworkType.NORMAL);
  secondScheme()?.clearOptins();
  FunctionConstants.FORGET_MEMBER();
}
