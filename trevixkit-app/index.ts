import "./Common/PopupSettings";
import "./Common/viewLoaders";
import { Views } from "./Common/Views";

export { AnimationConstants } from "./Common/AnimationConstants";
export { BackConstants } from "./Common/BackConstants";
export { ButtonConstants } from "./Common/ButtonConstants";
export { ColorConstants } from "./Common/ColorConstants";
export { DeviceHelper } from "./Common/DeviceHelper";
export { FeaturesConstants } from "./Common/FeaturesConstants";
export { FontConstants } from "./Common/FontConstants";
export { FunctionConstants } from "./Common/FunctionConstants";
export { HapticFeedbackHelper } from "./Common/HapticFeedbackHelper";
export { ImageConstants } from "./Common/ImageConstants";
export { ImageHelper, type ImageValue } from "./Common/ImageHelper";
export { KitManagers } from "./Common/KitManagers";
export { loadKitFonts } from "./Common/kitFonts";
export { ModuleHelper } from "./Common/ModuleHelper";
export { type CustomModuleEntry, ModulesConstants } from "./Common/ModulesConstants";
export { NewsContext, NewsContextProvider } from "./Common/NewsContext";
export { PlaceholderView } from "./Common/PlaceholderView";
export { PlainViewModel } from "./Common/PlainViewModel";
export { POPUP_TITLE, PopupContext, type PopupMembers, withPopupContext } from "./Common/PopupContext";
export { PopupGenericView } from "./Common/PopupGenericView";
export { RenderConstants } from "./Common/RenderConstants";
export { RoundedConstants } from "./Common/RoundedConstants";
export { type KitSettings, SettingConstants } from "./Common/SettingConstants";
export { SizeConstants } from "./Common/SizeConstants";
export { Startup, type StartupOptions } from "./Common/Startup";
export {
  StyleContext,
  StyleContextProvider,
  type StyleMembers,
  withStyleContext,
} from "./Common/StyleContext";
export { TabbarHelper } from "./Common/TabbarHelper";
export { TabbarItemCustomView } from "./Common/TabbarItemCustomView";
export { TabbarView } from "./Common/TabbarView";
export { TrevixKitVersionType } from "./Common/TrevixKitVersionType";
export { CheckInProgressBar } from "./Common/Widgets/CheckInProgressBar";
export { ShadowView } from "./Common/Widgets/ShadowView";
export { AppleLoginManager } from "./login/AppleLoginManager";
export { FacebookLoginManager } from "./login/FacebookLoginManager";
export { GoogleLoginManager } from "./login/GoogleLoginManager";
export { LibraryManager } from "./login/LibraryManager";
export { type OnboardingPage, OnboardingPageConstants } from "./onboarding/OnboardingPageConstants";
export { OnboardingPages } from "./onboarding/OnboardingPages";
export { PageBeforeRegisterType } from "./onboarding/PageBeforeRegisterType";
export { OrderingOnboardingHelper } from "./ordering/OrderingOnboardingHelper";
export { LocationConstants } from "./stores/LocationConstants";

/** Shells, pages and popups: each is fetched when it is first drawn. */
export { Views };
export const {
  PopupConnectV2View,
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
