import { Application, type ContentView, ContentViewModel } from "framework";
import { GuestHelper, type SocialNetworkType } from "platform-client";
import { secondScheme } from "../../Common/Gdpr/secondScheme";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { KitManagers } from "../../Common/Registries/KitManagers";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { endSignIn } from "../../login/endSignIn";
import { showLoginFailed } from "../../login/passwordSignIn";
import type { ProviderUser } from "../../login/providers/providerUser";
import { noneLoading, SocialSignIn, type SocialState } from "../../login/providers/SocialSignIn";
import { PrivacyConsentPopup } from "./PrivacyConsentPopup";
import type { ConsentSubject } from "./PrivacyConsentPopupViewModel";

export class MainOnboardingViewModel extends ContentViewModel<object, SocialState> {
  readonly social: SocialSignIn = new SocialSignIn(this, {
    manager: Application.current.resolve(KitManagers.REGISTER_MANAGER),
    hasFacebookPopups: true,
    onNewUser: (user) => (secondScheme() ? this.goOn(user) : this.askConsent(user)),
  });

  constructor(view: ContentView<object, SocialState, MainOnboardingViewModel>) {
    super(view);
    this.initialState(noneLoading);
  }

  /** Back from a legal text the question is asked again. */
  componentDidMount() {
    const back = this.parameters<ConsentSubject & { fromPopUpPrivacy?: boolean }>();
    if (!back?.fromPopUpPrivacy) return;
    // The history keeps this record: a later return to the page is none from a legal text.
    back.fromPopUpPrivacy = false;
    const { type, result, token, response } = back;
    this.askAgain({ type, result: response ?? result, token } as ProviderUser);
  }

  /** A page of this module by its name, or a module by its id, which a guest enters. */
  handleNavigate(target: string | number) {
    if (typeof target === "string") return this.navigate(target);
    GuestHelper.setGuest(true);
    this.navigateToModule(target);
  }

  handleSuccessAuthentification(type: SocialNetworkType) {
    return endSignIn(this, type, { sendsDevice: true });
  }

  handleFailureAuthentification() {
    showLoginFailed();
  }

  protected askAgain(user: ProviderUser) {
    if (user.type !== "google") this.askConsent(user);
  }

  protected askConsent(user: ProviderUser) {
    const subject: ConsentSubject = user.type === "apple" ? { type: user.type, response: user.result } : user;
    this.showPopUp(
      <PopupGenericView height={50}>
        <PrivacyConsentPopup
          {...subject}
          hasPageAfterLog={SettingConstants.DISPLAY_PAGES_BEFORE_REGISTER.length > 0}
          callBackYes={() => this.goOn(user)}
          callBackNo={this.social.stopSpinners}
        />
      </PopupGenericView>,
    );
  }

  private goOn(user: ProviderUser) {
    const [pageBefore] = SettingConstants.DISPLAY_PAGES_BEFORE_REGISTER;
    if (pageBefore) this.navigate(pageBefore, true, user);
    else this.social.makeAccount(user);
  }
}

export class MainOnboardingViewModelV2 extends MainOnboardingViewModel {
  /** Whichever the provider. */
  protected askAgain(user: ProviderUser) {
    this.askConsent(user);
  }
}
