import {
  Application,
  AuthManager,
  ContentViewRoute,
  HttpManager,
  LanguageManager,
  Managers,
  ModuleManager,
  NavigationManager,
  PopUpManager,
  Redirect,
  StorageManager,
  ToastManager,
} from "framework";
import { TranslationManagerTrevix } from "platform-client";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { loadKitFonts } from "trevixkit-app";
import { Switch } from "wouter";
import { Translations } from "../../src/Common/translations";
import { serverTranslations } from "../data/translations";
import { KitShell } from "./KitShell";
import { Modules } from "./modules";
import { PlatformShell } from "./PlatformShell";
import { platformUrl, tenantId } from "./platform";
import { popupTexts } from "./popups/texts";
import { texts } from "./texts";
import { WalkShell } from "./WalkShell";
import { WidgetsShell } from "./WidgetsShell";
import { kitWidgetTexts } from "./widgets/texts";

const table = { ...Translations, ...serverTranslations, ...popupTexts, ...kitWidgetTexts, ...texts };

/** Parts of the framework and the kit that no screen of the park shows, to look at and to check. */
export default class GalleryApplication extends Application {
  initialisation() {
    const storage = new StorageManager();
    const auth = new AuthManager(`${platformUrl}/app/Connect/Token`, "app", "demo", storage, tenantId);
    this.register(Managers.STORAGE_MANAGER, storage);
    this.register(Managers.AUTH_MANAGER, auth);
    this.register(Managers.HTTP_MANAGER, new HttpManager(platformUrl, () => this.token(), auth));
    this.resolve(Managers.HTTP_MANAGER).addCustomHeader("tenant-id", tenantId);
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE", "nl-BE", "en-GB"]));
    this.register(Managers.TRANSLATION_MANAGER, new TranslationManagerTrevix(table));
    this.register(Managers.NAVIGATION_MANAGER, new NavigationManager());
    this.register(Managers.POPUP_MANAGER, new PopUpManager());
    this.register(Managers.TOAST_MANAGER, new ToastManager());
    this.register(Managers.MODULE_MANAGER, new ModuleManager());
    this.registerModule(Modules.WALK, "walk");
    this.registerModule(Modules.WIDGETS, "widgets");
    this.registerModule(Modules.PLATFORM, "platform");
    this.registerModule(Modules.KIT, "kit");
    loadKitFonts();
  }

  private async token() {
    const token = await this.resolve(Managers.AUTH_MANAGER).getTokenFromDisk();
    return token ? `Bearer ${token.access_token}` : "";
  }

  renderApplication() {
    return (
      <SafeAreaProvider>
        <Switch>
          <ContentViewRoute path="/:language/walk/*?">{() => <WalkShell />}</ContentViewRoute>
          <ContentViewRoute path="/:language/widgets/*?">{() => <WidgetsShell />}</ContentViewRoute>
          <ContentViewRoute path="/:language/platform/*?">{() => <PlatformShell />}</ContentViewRoute>
          <ContentViewRoute path="/:language/kit/*?">{() => <KitShell />}</ContentViewRoute>
          <ContentViewRoute path="/:language/*?">
            {() => <Redirect to={(language) => `/${language}/walk`} />}
          </ContentViewRoute>
        </Switch>
      </SafeAreaProvider>
    );
  }
}
