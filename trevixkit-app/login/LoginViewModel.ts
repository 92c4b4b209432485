/*
 * Decides what follows a sign-in on the login page, whether it came from the password form or from
 * a provider. A success goes through endSignIn, which is given leave as the way off the page; a
 * failure opens the email verification or shows a message. The state joins the form's, the
 * providers' and the page's own focus and scroll fields.
 */
import type { HttpFailure } from "framework";
import { ErrorManagementHelper, type SocialNetworkType, UserOperation } from "platform-client";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { fillsWindow } from "../Common/Widgets/fillsWindow";
import { endSignIn, openHome } from "./endSignIn";
import { emptyLoginForm, type LoginFormState, LoginFormViewModel } from "./LoginFormViewModel";
import type { LoginView } from "./LoginView";
import { isUnconfirmed, showLoginFailed } from "./passwordSignIn";
import { noneLoading, SocialSignIn, type SocialState } from "./providers/SocialSignIn";

export interface LoginState extends LoginFormState, SocialState {
  isScrollDisable: boolean;
  currentInputIndexFocused: number;
}

export class LoginViewModel extends LoginFormViewModel<LoginState> {
  /** Whom the platform does not know yet is signed up without a question. */
  readonly social: SocialSignIn = new SocialSignIn(this, { hasFacebookPopups: true, isAppleEmailText: true });

  constructor(view: LoginView) {
    super(view);
    // The social field is created as soon as super returns, hence before this state is set, so
    // building it can't rely on the state.
    this.initialState({
      ...emptyLoginForm(),
      ...noneLoading,
      isScrollDisable: false,
      currentInputIndexFocused: 0,
    });
  }

  handleOnSubmitInput(currentInputIndexFocused: number) {
    this.setField({ currentInputIndexFocused });
  }

  onLayoutChange(height: number) {
    if (fillsWindow(height)) this.setField({ isScrollDisable: true });
  }

  handleSuccessAuthentification(type: SocialNetworkType) {
    return endSignIn(this, type, { sendsDevice: true, sendsLanguage: true, leave: () => this.leave() });
  }

  handleFailureAuthentification(failure?: HttpFailure) {
    if (SettingConstants.EMAIL_VALIDATION && isUnconfirmed(failure)) this.openEmailVerification();
    else showLoginFailed();
  }

  private async leave() {
    // With EMAIL_VALIDATION off this is true at once and no request is made.
    const isVerified =
      !SettingConstants.EMAIL_VALIDATION ||
      (await new UserOperation().checkEmailVerified(ErrorManagementHelper.getTrevixError));
    // The page may have been left while the check was awaited.
    if (!this.isMounted) return;
    // Only an exact false asks for verification; any other answer opens the home.
    if (isVerified === false) this.navigate("emailverification");
    else openHome(this);
  }
}
