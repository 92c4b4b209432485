/*
 * Runs the onboarding module: registers its pages and decides on mounting where the user goes.
 * Someone with a stored token goes straight home, where a reminder may tell of an ending
 * membership; anyone else gets a language, or the page to choose one. Routes meant for members
 * skip all of this. Mounting also installs two methods as the app's error handlers, which show a
 * failure as a toast. `tellHost` lets the host act once the token has been looked up.
 */
import { Application, ContentShellViewModel, type ContentView, type HttpFailure, Managers } from "framework";
import {
  ErrorManagementHelper,
  firstError,
  GuestHelper,
  type HapticType,
  MembershipConsumptionOperation,
  StorageConstants,
  UserOperation,
} from "platform-client";
import { OnboardingAdvancedProfileView } from "../advanced/OnboardingAdvancedProfileView";
import type { StyleMembers } from "../Common/Contexts/StyleContext";
import { HapticFeedbackHelper } from "../Common/Helpers/HapticFeedbackHelper";
import { PopupGenericView } from "../Common/Popups/PopupGenericView";
import { TwoButtonPopup } from "../Common/Popups/TwoButtonPopup";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { FeaturesConstants } from "../Common/Registries/FeaturesConstants";
import { FunctionConstants } from "../Common/Registries/FunctionConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { VersionHelper } from "../Common/Registries/VersionHelper";
import { EmailVerificationView } from "../settings/emailVerification/EmailVerificationView";
import { MembershipSignUpView } from "../settings/membership/MembershipSignUpView";
import { TrackingCookieSettingsView } from "../settings/trackingCookie/TrackingCookieSettingsView";
import { ForgotEmailView } from "./forgotten/ForgotEmailView";
import { OnboardingForgotPasswordView } from "./forgotten/OnboardingForgotPasswordView";
import { OnboardingLanguageHelper } from "./language/OnboardingLanguageHelper";
import { SelectLanguageView } from "./language/SelectLanguageView";
import { showToast } from "./toast/showToast";
import { MainOnboardingView } from "./welcome/MainOnboardingView";
import { MainOnboardingViewV2 } from "./welcome/MainOnboardingViewV2";

export interface OnboardingShellState {
  /**
   * Set only when a token was found on the disk, just before the member goes home.
   */
  hasToken: boolean;
}

/** Entered by these, the module leaves a member on the page. */
const PAGES_OF_MEMBERS = /transfercards|advancedprofile|membership/;

/**
 * The timer lets the calling code finish first, so the host's function does not run in the middle
 * of it.
 */
const tellHost = () => setTimeout(() => FunctionConstants.BEHAVIOUR_AFTER_GET_TOKEN(), 1);

export class ShellOnboardingViewModel extends ContentShellViewModel<StyleMembers, OnboardingShellState> {
  constructor(view: ContentView<StyleMembers, OnboardingShellState, ShellOnboardingViewModel>) {
    super(view);
    this.initialState({ hasToken: false });
    // The names fixed below do not include `home`; the pages from `getOnboardingList` bring names
    // of their own.
    this.registerEntryPoint("home");
    for (const [page, name] of VersionHelper.getOnboardingList()) this.register(page, name);
    this.register(
      SettingConstants.WELCOME_STYLE === 2 ? <MainOnboardingViewV2 /> : <MainOnboardingView />,
      "main",
    );
    this.register(<OnboardingForgotPasswordView />, "forgotpassword");
    this.register(<ForgotEmailView />, "forgotemail");
    this.register(<SelectLanguageView />, "selectlanguage");
    this.register(<TrackingCookieSettingsView />, "trackingCookie");
    this.register(<OnboardingAdvancedProfileView />, "advancedprofile");
    this.register(<MembershipSignUpView />, "membership");
    // One view serves both email pages; its `type` tells them apart.
    this.register(<EmailVerificationView type="validation" />, "emailvalidation");
    this.register(<EmailVerificationView type="verification" />, "emailverification");
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_ONBOARDING;
  }

  async componentDidMount() {
    // The pattern is not anchored, so one of its three names anywhere in the route is enough. Such
    // a route also leaves the error handlers as they were.
    if (PAGES_OF_MEMBERS.test(this.route())) return;
    // For the whole app, and until it ends.
    ErrorManagementHelper.getErrorWithKey = this.showGenericError;
    ErrorManagementHelper.getTrevixError = this.showGenericError2;
    this.props().changeSafeAreaColor("white");
    const token = await Application.current.resolve(Managers.AUTH_MANAGER).getTokenFromDisk();
    // Going home waits in the callback until the new state is set.
    if (token) this.setField({ hasToken: true }, () => this.takeMemberHome());
    else this.setDefaultLanguage();
    tellHost();
  }

  /**
   * A stored choice wins, then the phone's language if the app accepts it. With nothing stored, a
   * phone set to `nl` and only `fr` and `en` accepted, neither is found and the user is sent to
   * the language page.
   */
  async setDefaultLanguage() {
    const { current } = Application;
    const languages = current.resolve(Managers.LANGUAGE_MANAGER);
    const storage = current.resolve(Managers.STORAGE_MANAGER);
    const stored = await storage.fetch<string>(StorageConstants.CURRENT_LANGUAGE_KEY);
    const ofPhone = languages.acceptedLanguages.find(
      (code) => code === OnboardingLanguageHelper.getLanguage(),
    );
    const language = stored || ofPhone;
    if (language) languages.setLanguage(language);
    else this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, "selectlanguage");
  }

  /**
   * An arrow function, like the handler below: both are handed to `ErrorManagementHelper` and
   * still need this object's `translate` when they are called from there.
   */
  showGenericError = (key: string, color?: string, haptic?: HapticType) => {
    console.log("[Error] ", key);
    if (haptic) HapticFeedbackHelper.hapticFeedback(haptic);
    showToast(this.translate(key), color ?? ColorConstants.COLOR_APP);
  };

  /** `raw` shows the server's own text in place of the translated key. */
  showGenericError2 = (failure?: HttpFailure, raw = false) => {
    // Never the whole failure: its request holds the token, or a password.
    console.log("[Error] ", JSON.stringify(failure?.response?.data ?? failure?.message));
    const error = firstError(failure);
    // With `raw` the server's message is read, otherwise the key to translate. If the chosen one
    // is missing, empty or not a string, the generic error takes its place.
    const text = raw ? error?.errors?.[0]?.message : error?.key;
    if (!text || typeof text !== "string") showToast(this.translate("generic.error"), "red");
    else showToast(raw ? text : this.translate(text), "red");
  };

  /**
   * Each step can end the check early. A guest, or a reminder that is switched off, costs no
   * request, and the validity is asked for only if the host's function agrees for this user. A
   * failing validity check is logged here without a toast.
   */
  async checkMembershipValidity() {
    if (GuestHelper.getGuest() || !FeaturesConstants.POPUP_MEMBERSHIP_REMINDER) return;
    const user = await new UserOperation().Get(undefined, ErrorManagementHelper.getTrevixError);
    if (!user || !FunctionConstants.SHOW_MEMBERSHIPS_ONBOARDING(user)) return;
    const ending = await new MembershipConsumptionOperation().checkValidity(({ message }) =>
      console.log(message),
    );
    if (ending?.length) this.displayPopUpToMembership();
  }

  displayPopUpToMembership() {
    // Opens the membership form in the settings module, with `isAlmostExpired` to tell it why the
    // member comes.
    const renew = () =>
      this.navigateToModulePage(ModulesConstants.MODULE_SETTINGS, "membershipform", false, {
        isAlmostExpired: true,
      });
    this.showPopUp(
      <PopupGenericView height={50}>
        <TwoButtonPopup
          title="membership.warning.title"
          description="membership.warning.desc"
          titleButtonLeft="membership.warning.dismiss"
          titleButtonRight="membership.warning.renew"
          onPressRightButton={renew}
        />
      </PopupGenericView>,
    );
  }

  private takeMemberHome() {
    // Not awaited: the way home does not wait for these requests, so the reminder may appear when
    // the home is already open.
    this.checkMembershipValidity();
    this.navigateToModule(ModulesConstants.MODULE_HOME);
    GuestHelper.setGuest(false);
    // The host's function runs from a timer, so `setGuest(false)` has been called by then.
    tellHost();
  }
}
