/*
 * Gathers what an app may import from the kit under a single entry point. The first two imports
 * bring in no names: they are here for what their modules do when loaded, so they must stay
 * although nothing refers to them. Modules are evaluated in the order written, which puts those
 * two ahead of the re-exported ones, apart from any they import themselves. Most names are passed
 * straight on from their own modules, while the views are taken from the Views registry, which is
 * exported whole as well.
 */
import "./Common/Registries/PopupSettings";
import "./Common/Registries/viewLoaders";
import { Views } from "./Common/Registries/Views";

export { BoosterTypeConstants } from "./benefits/details/BoosterTypeConstants";
export { NewsContext, NewsContextProvider } from "./Common/Contexts/NewsContext";
export {
  StyleContext,
  StyleContextProvider,
  withStyleContext,
} from "./Common/Contexts/StyleContext";
export { contrast, readable } from "./Common/Helpers/contrast";
export { DeviceHelper } from "./Common/Helpers/DeviceHelper";
export { HapticFeedbackHelper } from "./Common/Helpers/HapticFeedbackHelper";
export { hearOut } from "./Common/Helpers/hearOut";
export { ModuleHelper } from "./Common/Helpers/ModuleHelper";
export { PlainViewModel } from "./Common/Helpers/PlainViewModel";
export { ImageHelper } from "./Common/Pictures/ImageHelper";
export { POPUP_TITLE, PopupContext, type PopupMembers, withPopupContext } from "./Common/Popups/PopupContext";
export { PopupGenericView } from "./Common/Popups/PopupGenericView";
export { AnimationConstants } from "./Common/Registries/AnimationConstants";
export { BackConstants } from "./Common/Registries/BackConstants";
export { ButtonConstants } from "./Common/Registries/ButtonConstants";
export { ColorConstants } from "./Common/Registries/ColorConstants";
export { FeaturesConstants } from "./Common/Registries/FeaturesConstants";
export { FontConstants } from "./Common/Registries/FontConstants";
export { FunctionConstants } from "./Common/Registries/FunctionConstants";
export { ImageConstants } from "./Common/Registries/ImageConstants";
export { loadKitViews } from "./Common/Registries/kitCode";
export { type CustomModuleEntry, ModulesConstants } from "./Common/Registries/ModulesConstants";
export { DrawingColors } from "./Common/Registries/palette";
export { RenderConstants } from "./Common/Registries/RenderConstants";
export { RoundedConstants } from "./Common/Registries/RoundedConstants";
export { type KitSettings, SettingConstants } from "./Common/Registries/SettingConstants";
export { SizeConstants } from "./Common/Registries/SizeConstants";
export { TrevixKitVersionType } from "./Common/Registries/TrevixKitVersionType";
export { Startup, type StartupOptions } from "./Common/Startup";
export { TabbarHelper } from "./Common/Tabbar/TabbarHelper";
export { TabbarItemCustomView } from "./Common/Tabbar/TabbarItemCustomView";
export { TabbarView } from "./Common/Tabbar/TabbarView";
export { CheckInProgressBar } from "./Common/Widgets/CheckInProgressBar";
export { Pager } from "./Common/Widgets/Pager";
export { ShadowView } from "./Common/Widgets/ShadowView";
export { Shimmer } from "./Common/Widgets/Shimmer";
export { WaitingView } from "./Common/Widgets/WaitingView";
export { AppleLoginManager } from "./login/providers/AppleLoginManager";
export { FacebookLoginManager } from "./login/providers/FacebookLoginManager";
export { GoogleLoginManager } from "./login/providers/GoogleLoginManager";
export { LibraryManager } from "./login/providers/LibraryManager";
export { startProviders } from "./login/providers/startProviders";
export { OnboardingLanguageHelper } from "./onboarding/language/OnboardingLanguageHelper";
export { type OnboardingPage, OnboardingPageConstants } from "./onboarding/OnboardingPageConstants";
export { OnboardingPages } from "./onboarding/OnboardingPages";
export { PageBeforeRegisterType } from "./onboarding/PageBeforeRegisterType";
export { OrderingOnboardingHelper } from "./ordering/OrderingOnboardingHelper";
export { LocationConstants } from "./stores/LocationConstants";

/** Shells, pages and popups: their code is fetched when the first is drawn, or by `loadKitViews`. */
export { Views };
/**
 * Each name is read from Views once, while this module loads, and keeps the value found then. An
 * entry of Views that is replaced later is therefore seen through `Views.LoginView` but not
 * through the `LoginView` exported here. The names must match the keys of Views exactly, so
 * renaming a view there means renaming it in this list too, and a new view gets its own named
 * export only when it is added here.
 */
export const {
  CardCarousel,
  LoginView,
  MainOnboardingView,
  OnboardingForgotPasswordView,
  PopupConnectV2View,
  QRCodeView,
  RegisterView,
  ShellAdvancedProfileView,
  ShellBenefitsView,
  ShellHomeView,
  ShellNewsView,
  ShellOnboardingView,
  ShellOrderingView,
  ShellReorderView,
  ShellSettingsView,
  ShellStoreView,
  ShellTwoFactorAuthView,
  ShellWebView,
} = Views;
