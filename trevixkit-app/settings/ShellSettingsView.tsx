/*
 * Gathers the settings pages into one module and gives each a name to navigate by. The view model
 * registers them all in its constructor, then calls `initialisation`, and once mounted sets the
 * colour of the safe area. The shell is exported inside a style context, which supplies the
 * function for that colour as a prop. Pages reach one another by the registered names, so a
 * renamed page must be renamed wherever `navigate` is called with it.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { SettingServiceConstants } from "platform-client";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { Views } from "../Common/Registries/Views";
import { ContactView } from "./contact/ContactView";
import { ConfirmPasswordView } from "./deletion/ConfirmPasswordView";
import { DeleteAccountView } from "./deletion/DeleteAccountView";
import { FaqView } from "./faq/FaqView";
import { ForgotPasswordView } from "./forgotPassword/ForgotPasswordView";
import { LanguageView } from "./language/LanguageView";
import { LegalTextView } from "./legal/LegalTextView";
import { SettingsView } from "./list/SettingsView";
import { MembershipCardsView } from "./membership/cards/MembershipCardsView";
import { MembershipDetailsView } from "./membership/MembershipDetailsView";
import { MoreView } from "./more/MoreView";
import { OptinView } from "./optin/OptinView";
import { ChangePasswordView } from "./password/ChangePasswordView";
import { ProfileView } from "./profile/ProfileView";
import { TrackingCookieSettingsView } from "./trackingCookie/TrackingCookieSettingsView";

class SettingsShell extends ContentShellView<StyleMembers, object, ShellSettingsViewModel, ShellViewStyle> {
  constructor(props: StyleMembers) {
    super(props);
    this.bind(new ShellSettingsViewModel(this), new ShellViewStyle(this));
  }
}

/**
 * SettingsShell has to be declared above this line, because a class cannot be used before its
 * declaration has run. The view model below may come later, as it is needed only when a shell is
 * built.
 */
export const ShellSettingsView = withStyleContext(SettingsShell);

class ShellSettingsViewModel extends ContentShellViewModel<StyleMembers> {
  constructor(view: SettingsShell) {
    super(view);
    const { TEXT_TERMS, TEXT_PRIVACY, TEXT_SALES } = SettingServiceConstants;
    // Links and other modules rely on these names: "settings" is the more menu, and "more" the settings list.
    this.registerEntryPoint("settings");
    this.register(<MoreView />, "settings");
    // This page is taken from the Views registry and not imported from a settings folder like its
    // neighbours.
    this.register(<Views.HistoryView isPopup={false} />, "historic");
    this.register(<SettingsView />, "more");
    this.register(<LanguageView />, "language");
    this.register(<OptinView />, "optin");
    this.register(<FaqView />, "faq");
    this.register(<ProfileView />, "profil");
    // The deletion page and the password page work as a pair: DeleteAccountViewModel navigates to
    // "confirmpassword", and ConfirmPasswordViewModel comes back to "deleteaccount" with the proof
    // in its parameters.
    this.register(<DeleteAccountView />, "deleteaccount");
    this.register(<ConfirmPasswordView />, "confirmpassword");
    this.register(<ChangePasswordView />, "password");
    // ConfirmPasswordView opens this page by name for a member who has forgotten the password.
    this.register(<ForgotPasswordView />, "forgotpassword");
    this.register(<MembershipCardsView />, "membershipcards");
    this.register(<MembershipDetailsView />, "membershipform");
    // One view serves the three legal texts; the category and the type tell them apart, and each
    // has a name of its own.
    this.register(<LegalTextView category="terms" type={TEXT_TERMS} />, "terms");
    this.register(<LegalTextView category="privacy" type={TEXT_PRIVACY} />, "privacy");
    this.register(<LegalTextView category="sales" type={TEXT_SALES} />, "sales");
    this.register(<TrackingCookieSettingsView />, "trackingCookie");
    this.register(<ContactView />, "contact");
    this.initialisation();
  }

  componentDidMount() {
    // `changeSafeAreaColor` is one of the StyleMembers, so this depends on the shell being
    // rendered through `withStyleContext`.
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_SETTINGS;
  }
}
