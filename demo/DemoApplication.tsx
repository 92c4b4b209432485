import {
  Application,
  AuthManager,
  HttpManager,
  LanguageManager,
  Managers,
  ModuleManager,
  NavigationManager,
  PopUpManager,
  StorageManager,
  ToastManager,
  type TranslationTable,
} from "framework";
import { TranslationManagerTrevix } from "platform-client";
import { Translations } from "../src/Common/translations";
import { platformUrl, tenantId } from "./gallery/platform";
import settings from "./settings.json";

const TIME_OUT = 32_000;

/** The framework's managers over the demo back end, for the apps that only the demo build has. */
export class DemoApplication extends Application {
  /** The platform's texts. Fetched before the start, since a build keeps what roots share in its first file. */
  static platformTexts: TranslationTable = {};

  /** Texts that neither the park's app nor the platform has. */
  texts(): TranslationTable {
    return {};
  }

  initialisation() {
    const storage = new StorageManager();
    const { EXPO_PUBLIC_CLIENT_ID: clientId, EXPO_PUBLIC_CLIENT_SECRET: secret } = settings;
    const auth = new AuthManager(`${platformUrl}/app/Connect/Token`, clientId, secret, storage, tenantId);
    const http = new HttpManager(platformUrl, () => this.token(), auth, TIME_OUT);
    http.addCustomHeader("tenant-id", tenantId);
    this.register(Managers.STORAGE_MANAGER, storage);
    this.register(Managers.AUTH_MANAGER, auth);
    this.register(Managers.HTTP_MANAGER, http);
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE", "nl-BE", "en-GB"]));
    const table = { ...Translations, ...DemoApplication.platformTexts, ...this.texts() };
    this.register(Managers.TRANSLATION_MANAGER, new TranslationManagerTrevix(table));
    this.register(Managers.NAVIGATION_MANAGER, new NavigationManager());
    this.register(Managers.POPUP_MANAGER, new PopUpManager());
    this.register(Managers.TOAST_MANAGER, new ToastManager());
    this.register(Managers.MODULE_MANAGER, new ModuleManager());
  }

  private async token() {
    const token = await this.resolve(Managers.AUTH_MANAGER).getTokenFromDisk();
    return token ? `Bearer ${token.access_token}` : "";
  }
}
