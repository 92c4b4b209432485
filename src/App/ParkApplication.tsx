/*
 * Starts the app: it fills the container with managers, sets up sign-in, push, modules and theme,
 * and then starts the kit. The order matters, because later steps resolve what earlier ones
 * registered. The choice of language runs beside all this, as it waits for storage. Until it is
 * done the application draws nothing, and a forced update then brings up the shell.
 */
import { PushHub } from "device/push";
import {
  Application,
  type Key,
  keepsServerCopy,
  LanguageManager,
  Managers,
  ModuleManager,
  NavigationManager,
  PopUpManager,
} from "framework";
import {
  EnvHelper,
  LanguageType,
  ManagersConstants,
  ProductManager,
  SocialNetworkHelper,
  StorageConstants,
  TranslationManagerTrevix,
} from "platform-client";
import { LogBox, Platform } from "react-native";
import {
  FunctionConstants,
  ModulesConstants,
  OrderingOnboardingHelper,
  Startup,
  startProviders,
  TabbarHelper,
} from "trevixkit-app";
import { UiManagers } from "velmora-ui";
import { AppConfig, ParkSettings } from "../Common/AppConfig";
import { AppConstants } from "../Common/AppConstants";
import { AppStyleManager } from "../Common/AppStyleManager";
import { AppTheme } from "../Common/AppTheme";
import { DeviceLanguageHelper } from "../Common/DeviceLanguageHelper";
import { forgetParkLists } from "../Common/parkLists";
import { keysOfMember } from "../Common/StorageKeys";
import { Translations } from "../Common/translations";
import { auth, contentBackend, platformBackend, storage } from "../Services/backends";
import { AppShellView } from "./AppShellView";
import { LinkPaymentProvider } from "./LinkPaymentProvider";

/**
 * Both the push hub and the kit's start get this name, together with the same connection setting,
 * so the two must change together.
 */
const HUB_NAME = "prod";

/** Route names by module id. Ids left out are modules that the park does not offer. */
const modules: [number, string][] = [
  [ModulesConstants.MODULE_HOME, "home"],
  [ModulesConstants.MODULE_ONBOARDING, "onboarding"],
  [ModulesConstants.MODULE_WEB, "web"],
  [ModulesConstants.MODULE_NEWS, "news"],
  [ModulesConstants.MODULE_STORES, "stores"],
  [ModulesConstants.MODULE_BENEFITS, "benefits"],
  [ModulesConstants.MODULE_SETTINGS, "settings"],
  [ModulesConstants.MODULE_ADVANCED_PROFILE, "advanced"],
  [ModulesConstants.MODULE_REORDER, "reorder"],
  [ModulesConstants.MODULE_ORDERS, "ordering"],
  [ModulesConstants.MODULE_INBOX, "inbox"],
  [AppConstants.Shop, "shop"],
  [AppConstants.Member, "member"],
  [AppConstants.Map, "map"],
  [AppConstants.Animals, "animals"],
];

/**
 * Handed to `TabbarHelper` with `false` at the end of the start. The tab bar asks the same helper
 * whether to draw itself.
 */
const pathsWithoutTabs = [
  "stores/stores",
  "member/mainLogin",
  "member/login",
  "member/register",
  "member/forgotpassword",
  "member/linkMyPass",
  "shop/basket",
  "shop/products",
];

/** The park's app: registers every manager, in an order in which each finds those it looks for. */
export class ParkApplication extends Application {
  /** Until then the splash stays: a first page in French would turn Dutch under the visitor's eyes. */
  private knowsLanguage?: boolean;

  /**
   * `startFramework` must come first, since the lines below resolve the HTTP, language and style
   * managers. The theme must be set before `startKit`, so that the kit starts with the park's
   * constants in place.
   */
  initialisation() {
    // Hides the log notices that React Native lays over the app in development. The console still
    // receives them.
    LogBox.ignoreAllLogs();
    this.startFramework();
    this.startSignIn();
    this.register(Managers.POPUP_MANAGER, new PopUpManager());
    const { notificationHubProd } = AppConfig;
    const hub = new PushHub(notificationHubProd, HUB_NAME, ParkSettings.pushSenderId);
    this.register(ManagersConstants.NOTIFICATION_MANAGER, hub);
    const moduleManager = new ModuleManager();
    // These names appear in the routes, and the tab bar looks for them there: `AppConstants.Map`
    // is registered as "map", which the bar turns into position 3. Renaming one means changing
    // that table and `parkModules` too.
    for (const [id, name] of modules) moduleManager.registerModule(id, name);
    this.register(Managers.MODULE_MANAGER, moduleManager);
    // Silent until a request brings a callback of its own.
    this.resolve(Managers.HTTP_MANAGER).handleSomethingWentWrong = this.handleSomethingWentWrong;
    this.resolve(Managers.LANGUAGE_MANAGER).checkLanguage();
    // Not awaited: the managers and the kit start while storage is being read, and `knowsLanguage`
    // holds back the first page meanwhile.
    this.restoreLanguage();
    SocialNetworkHelper.init();
    this.register("PSP" as Key<LinkPaymentProvider>, new LinkPaymentProvider());
    OrderingOnboardingHelper.init();
    // Reads its colours through `AppStyleManager.current`, which resolves the style manager
    // registered in `startFramework`.
    AppTheme();
    keepsServerCopy(forgetParkLists);
    this.startKit();
  }

  private startFramework() {
    this.register(Managers.STORAGE_MANAGER, storage);
    this.register(Managers.AUTH_MANAGER, auth);
    this.register(Managers.HTTP_MANAGER, platformBackend);
    this.register(AppConstants.HTTP_MANAGER_WMR, contentBackend);
    // `restoreLanguage` checks its candidates against the manager's accepted languages, so a new
    // language must be added here before it can be chosen.
    const languages: string[] = [LanguageType.FRBE, LanguageType.NLBE, LanguageType.ENGB];
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager(LanguageType.FRBE, languages));
    this.register(Managers.TRANSLATION_MANAGER, new TranslationManagerTrevix(Translations));
    this.register(UiManagers.STYLE_MANAGER, new AppStyleManager());
    this.register(Managers.NAVIGATION_MANAGER, new NavigationManager());
    this.register(AppConstants.PRODUCT_MANAGER, new ProductManager());
  }

  private startSignIn() {
    const { googleClientIdIos, googleClientIdWeb } = ParkSettings;
    startProviders(Platform.OS === "ios" ? googleClientIdIos : googleClientIdWeb);
    // The kit gets this as a plain function. It overwrites each of the member's keys with null and
    // leaves the other stored values, such as the language, alone.
    FunctionConstants.FORGET_MEMBER = () => {
      for (const key of keysOfMember) storage.store(key, null);
    };
  }

  /** The kit's first part runs before the call returns; the two lines after it rely on that. */
  private startKit() {
    const { baseUrl, notificationHubProd, tenantId } = AppConfig;
    // A later failure of this promise is only logged, and the lines below do not wait for it.
    Startup.init({
      url: baseUrl,
      codepushversion: 2,
      nbPageOnboarding: 2,
      isMobileOrderingActive: true,
      senderId: "",
      hubname: HUB_NAME,
      connectionstring: notificationHubProd,
      tenantId,
    }).catch(console.error);
    EnvHelper.init(baseUrl, true, false);
    for (const path of pathsWithoutTabs) TabbarHelper.set(path, false);
  }

  /** The visitor's choice, else the phone's language, else French: a code the app does not speak is none. */
  private async restoreLanguage() {
    // The stored code is tried first. With nothing stored and a phone set to a language outside
    // the list, neither candidate passes, `find` gives `undefined`, and the default is taken.
    const languages = this.resolve(Managers.LANGUAGE_MANAGER);
    const stored = await storage.fetch<string>(StorageConstants.CURRENT_LANGUAGE_KEY);
    const accepted = [stored, DeviceLanguageHelper.getLanguage()].find(
      (code) => code && languages.acceptedLanguages.includes(code),
    );
    languages.setLanguage(accepted ?? DeviceLanguageHelper.DEFAULT_LANGUAGE);
    // Set after the language, so that the first drawing of the shell already finds the right one.
    // It is a plain field, not state, so without the `forceUpdate` below nothing would be drawn
    // again.
    this.knowsLanguage = true;
    this.forceUpdate();
  }

  /**
   * The HTTP manager gets this method unbound, so `this` in its body would not be the application.
   */
  handleSomethingWentWrong() {}

  renderApplication() {
    return this.knowsLanguage ? <AppShellView /> : null;
  }
}
