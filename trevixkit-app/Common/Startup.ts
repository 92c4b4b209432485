import { onAppState } from "device/appState";
import { whenIdle } from "device/idle";
import { PushHub, type PushPayload } from "device/push";
import { Application, DataManager, Managers } from "framework";
import {
  BasketManager,
  EnvHelper,
  ErrorManagementHelper,
  EventsTrackingManager,
  GDPRVersion,
  ManagersConstants,
  ProductManager,
  ResponsiveHelper,
  type ServerTranslation,
  SettingServiceConstants,
  StartupServices,
  StorageConstants,
  type TranslationManagerTrevix,
  TranslationNonContentOperation,
  TrevixEndpoints,
} from "platform-client";
import type { OnboardingPage } from "../onboarding/OnboardingPageConstants";
import { OnboardingPages } from "../onboarding/OnboardingPages";
import { RegisterManager } from "../register/RegisterManager";
import { followEndedSession } from "../settings/signOut";
import { AdvanceProfileManager } from "../stores/AdvanceProfileManager";
import { GDPRManagerV1 } from "./Gdpr/GDPRManagerV1";
import { GDPRManagerV2 } from "./Gdpr/GDPRManagerV2";
import { DeviceHelper } from "./Helpers/DeviceHelper";
import { NavigationAppsHelper } from "./Helpers/NavigationAppsHelper";
import { PushManager } from "./PushManager";
import { ColorConstants } from "./Registries/ColorConstants";
import { KitManagers } from "./Registries/KitManagers";
import { TabbarHelper } from "./Tabbar/TabbarHelper";

/** Holds a secret, the key of the notification hub: never print it. */
export interface StartupOptions {
  /** Base address of the platform. */
  url: string;
  tenantId?: string;
  /** Counts the updates that came over the air; shown with the version. */
  codepushversion?: number;
  nbPageOnboarding?: number;
  /** Places without a page of their own get the default one. */
  pages?: OnboardingPage[];
  isMobileOrderingActive?: boolean;
  /** Notifications need these three. The empty text is a value like any other. */
  connectionstring?: string;
  hubname?: string;
  senderId?: string;
  /** Takes each notification, in place of the kit's own actions. */
  callbackNotification?: (payload: PushPayload) => void;
}

/** Switches the kit on. */
export class Startup {
  static isNotifActivated = false;
  private static url = "";

  static getUrlConstants() {
    return Startup.url;
  }

  static getAppUrlConstants() {
    return Startup.url + TrevixEndpoints.TREVIX_APP_WITHOUT_API;
  }

  static setUrlConstants(url: string) {
    Startup.url = url;
  }

  /**
   * The host calls it once, after its own managers and settings, and does not wait: it goes on at once with
   * what is there after the first phase, and only hears of a failure. The second phase follows when the first
   * screen has been built.
   */
  static async init(options: StartupOptions): Promise<void> {
    await Startup.startManagers(options);
    await Startup.startServices(options);
  }

  /** Nothing in here may be waited for. Each manager finds those that it looks for. */
  private static startManagers(options: StartupOptions): Promise<void> {
    const { url, tenantId = "", codepushversion, nbPageOnboarding = 0, pages } = options;
    const { isMobileOrderingActive = false } = options;
    const { current } = Application;
    current.resolve(Managers.AUTH_MANAGER).handleSessionEnded = followEndedSession;
    NavigationAppsHelper.init();
    TabbarHelper.init(isMobileOrderingActive);
    EnvHelper.init(url, true, isMobileOrderingActive);
    ResponsiveHelper.init();
    ErrorManagementHelper.successColor = () => ColorConstants.SUCCESS;
    DeviceHelper.init(codepushversion);
    OnboardingPages.init(nbPageOnboarding, pages);
    const { GDPR_VERSON } = SettingServiceConstants;
    if (GDPR_VERSON === GDPRVersion.ONE)
      current.registerLazily(KitManagers.GDPR_MANAGER, () => new GDPRManagerV1());
    if (GDPR_VERSON === GDPRVersion.TWO) current.register(KitManagers.GDPR_MANAGER, new GDPRManagerV2());
    current.registerLazily(KitManagers.REGISTER_MANAGER, () => new RegisterManager());
    current.registerLazily(KitManagers.ADVANCEPROFILE_MANAGER, () => new AdvanceProfileManager());
    SettingServiceConstants.PROJECT_TYPE = isMobileOrderingActive ? "c&c" : "loyalty";
    Startup.countLaunch(StorageConstants.ADVANCED_PROFILE_REMEMBER_NUMBER_DISPLAY_VALUE);
    Startup.countLaunch(StorageConstants.DOUBLE_AUTHENTIFICATION_NUMBER_DISPLAY_VALUE);
    if (isMobileOrderingActive) {
      current.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
      current.registerLazily(ManagersConstants.BASKET_MANAGER, () => new BasketManager());
    }
    return StartupServices.init(url, tenantId);
  }

  /** For every home: the first one to show does what the notification that started the app asks for. */
  static followLaunchNotification() {
    if (!Startup.isNotifActivated) return;
    const actions = Application.current.resolve(KitManagers.PUSH_MANAGER);
    const launch = actions.getNotification();
    if (launch) actions.whatToDo(launch);
  }

  private static async startServices(options: StartupOptions) {
    Startup.startNotifications(options);
    await Startup.startTranslations();
    Application.current.register(ManagersConstants.EVENT_TRACKING_MANAGER, new EventsTrackingManager([]));
    Startup.url = options.url;
  }

  private static startNotifications(options: StartupOptions) {
    const { connectionstring, hubname, senderId, callbackNotification } = options;
    Startup.isNotifActivated = false;
    if (connectionstring == null || hubname == null || senderId == null) {
      console.warn("Startup is not configure for Notifications.");
      return;
    }
    const { current } = Application;
    const actions = new PushManager();
    current.register(KitManagers.PUSH_MANAGER, actions);
    const hub = new PushHub(connectionstring, hubname, senderId, callbackNotification ?? actions.whatToDo);
    current.register(KitManagers.NOTIFICATION_MANAGER, hub);
    Startup.isNotifActivated = true;
  }

  /**
   * Does not wait for the platform: until it answers, the texts of the start before hold. A request that has failed
   * is sent again when the app returns to the front, and at each page that opens.
   */
  private static async startTranslations() {
    const { current } = Application;
    const key = ManagersConstants.DATA_TRANSLATION_TREVIX_MANAGER;
    const storage = current.resolve(Managers.STORAGE_MANAGER);
    const texts = current.resolve(Managers.TRANSLATION_MANAGER) as TranslationManagerTrevix;
    const translations = new DataManager<ServerTranslation[]>(
      async (onAnswer) => onAnswer(await new TranslationNonContentOperation().Gets({})),
      storage,
      key,
    );
    current.register(key, translations);
    const show = (fresh: ServerTranslation[]) => {
      texts.setServiceTranslations(fresh);
      // What is on screen was drawn with the texts of before.
      current.forceUpdate();
    };
    let hasFailed = false;
    const ask = () => {
      hasFailed = false;
      translations.getFreshData(show, true, () => {
        hasFailed = true;
      });
    };
    // The answer is long: reading and storing it would hold up the first screen.
    whenIdle(ask);
    onAppState((state) => state === "active" && hasFailed && ask());
    current.resolve(Managers.NAVIGATION_MANAGER).history.subscribe(() => hasFailed && ask());
    const stored = await storage.fetch<ServerTranslation[]>(StorageConstants.CURRENT_TRANSLATIONS_KEY);
    if (stored) texts.setPersistanceTranslations(stored);
  }

  /** The reminders of the home show every few launches. Showing one sets its counter to 0. */
  private static async countLaunch(counter: string) {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    const launches = ((await storage.fetch<number>(counter)) ?? 0) + 1;
    if (launches < 10) storage.store(counter, launches);
  }
}
