import { GestureRoot } from "device/gestures";
import { KeyboardRoot } from "device/keyboard";
import { PushHub } from "device/push";
import { SafeAreaRoot } from "device/safeArea";
import {
  Application,
  type Key,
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
import { LogBox, Platform, StyleSheet } from "react-native";
import {
  AppleLoginManager,
  FacebookLoginManager,
  FunctionConstants,
  GoogleLoginManager,
  LibraryManager,
  ModulesConstants,
  OrderingOnboardingHelper,
  Startup,
  TabbarHelper,
} from "trevixkit-app";
import { UiManagers } from "velmora-ui";
import { AppConfig, ParkSettings } from "../Common/AppConfig";
import { AppConstants } from "../Common/AppConstants";
import { AppStyleManager } from "../Common/AppStyleManager";
import { AppTheme } from "../Common/AppTheme";
import { DeviceLanguageHelper } from "../Common/DeviceLanguageHelper";
import { loadParkFonts } from "../Common/parkFonts";
import { Translations } from "../Common/translations";
import { auth, contentBackend, platformBackend, storage } from "../Services/backends";
import { AppShellView } from "./AppShellView";
import { LinkPaymentProvider } from "./LinkPaymentProvider";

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
  initialisation() {
    LogBox.ignoreAllLogs();
    loadParkFonts();
    this.startFramework();
    this.startSignIn();
    this.register(Managers.POPUP_MANAGER, new PopUpManager());
    const { notificationHubProd } = AppConfig;
    const hub = new PushHub(notificationHubProd, HUB_NAME, ParkSettings.pushSenderId);
    this.register(ManagersConstants.NOTIFICATION_MANAGER, hub);
    const moduleManager = new ModuleManager();
    for (const [id, name] of modules) moduleManager.registerModule(id, name);
    this.register(Managers.MODULE_MANAGER, moduleManager);
    // Silent until a request brings a callback of its own.
    this.resolve(Managers.HTTP_MANAGER).handleSomethingWentWrong = this.handleSomethingWentWrong;
    this.resolve(Managers.LANGUAGE_MANAGER).checkLanguage();
    this.restoreLanguage();
    SocialNetworkHelper.init();
    this.register("PSP" as Key<LinkPaymentProvider>, new LinkPaymentProvider());
    OrderingOnboardingHelper.init();
    AppTheme();
    this.startKit();
  }

  private startFramework() {
    this.register(Managers.STORAGE_MANAGER, storage);
    this.register(Managers.AUTH_MANAGER, auth);
    this.register(Managers.HTTP_MANAGER, platformBackend);
    this.register(AppConstants.HTTP_MANAGER_WMR, contentBackend);
    const languages: string[] = [LanguageType.FRBE, LanguageType.NLBE, LanguageType.ENGB];
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager(LanguageType.FRBE, languages));
    this.register(Managers.TRANSLATION_MANAGER, new TranslationManagerTrevix(Translations));
    this.register(UiManagers.STYLE_MANAGER, new AppStyleManager());
    this.register(Managers.NAVIGATION_MANAGER, new NavigationManager());
    this.register(AppConstants.PRODUCT_MANAGER, new ProductManager());
  }

  private startSignIn() {
    const facebook = new FacebookLoginManager();
    this.register(LibraryManager.FACEBOOK_LOGIN_MANAGER, facebook);
    FunctionConstants.CLICK_FACEBOOK = () => facebook.attemptFacebookLogin(["email", "public_profile"]);
    const apple = new AppleLoginManager();
    this.register(LibraryManager.APPLE_LOGIN_MANAGER, apple);
    FunctionConstants.CLICK_APPLE = () => apple.attemptAppleLogin();
    const { googleClientIdIos, googleClientIdAndroid } = ParkSettings;
    const google = new GoogleLoginManager(Platform.OS === "ios" ? googleClientIdIos : googleClientIdAndroid);
    google.onLoginFailed = (failure) => console.log("google, error", failure);
    this.register(LibraryManager.GOOGLE_LOGIN_MANAGER, google);
    FunctionConstants.CLICK_GOOGLE = () => google.attemptGoogleLogin();
  }

  /** The kit's first part runs before the call returns; the two lines after it rely on that. */
  private startKit() {
    const { baseUrl, notificationHubProd, tenantId } = AppConfig;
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
    const languages = this.resolve(Managers.LANGUAGE_MANAGER);
    const stored = await storage.fetch<string>(StorageConstants.CURRENT_LANGUAGE_KEY);
    const accepted = [stored, DeviceLanguageHelper.getLanguage()].find(
      (code) => code && languages.acceptedLanguages.includes(code),
    );
    languages.setLanguage(accepted ?? DeviceLanguageHelper.DEFAULT_LANGUAGE);
  }

  handleSomethingWentWrong() {}

  renderApplication() {
    return (
      <GestureRoot style={styles.full}>
        <SafeAreaRoot>
          <KeyboardRoot>
            <AppShellView />
          </KeyboardRoot>
        </SafeAreaRoot>
      </GestureRoot>
    );
  }
}

const styles = StyleSheet.create({ full: { width: "100%", height: "100%" } });
