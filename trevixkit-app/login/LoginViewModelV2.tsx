/*
 * Handles the outcome of a password sign-in for the second login page. A success ends the sign-in
 * without a step of its own for leaving the page. A failure is sorted by the key of its first
 * error, which leads to a popup, the email verification, the second factor or a general message.
 */
import type { HttpFailure } from "framework";
import { ErrorManagementHelper, ErrorTrevixType, firstError, type SocialNetworkType } from "platform-client";
import { MessagePopup } from "../Common/Popups/MessagePopup";
import { PopupGenericView } from "../Common/Popups/PopupGenericView";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { endSignIn } from "./endSignIn";
import { emptyLoginForm, type LoginFormState, LoginFormViewModel } from "./LoginFormViewModel";
import type { LoginViewV2 } from "./LoginViewV2";
import { asksSecondFactor, openSecondFactor, showLoginFailed } from "./passwordSignIn";

export class LoginViewModelV2 extends LoginFormViewModel<LoginFormState> {
  constructor(view: LoginViewV2) {
    super(view);
    this.initialState(emptyLoginForm());
  }

  handleSuccessAuthentification(type: SocialNetworkType) {
    return endSignIn(this, type, { sendsDevice: true });
  }

  handleFailureAuthentification(failure?: HttpFailure) {
    // The order of the tests matters: the second factor is tried before LoginError, so a failure
    // that asks for one opens that page even if its key is LoginError. A missing failure has no
    // key to match and ends in the plain message.
    const key = firstError(failure)?.key;
    if (key === ErrorTrevixType.ForgotPasswordEmailSentForUsersMigration) this.tellOfResetLink();
    else if (key === ErrorTrevixType.UnauthorizedClient) {
      if (SettingConstants.EMAIL_VALIDATION) this.openEmailVerification();
    } else if (SettingConstants.DOUBLE_AUTHENTIFICATION_ACTIVATED && asksSecondFactor(failure)) {
      openSecondFactor(this, this.state().login, false);
    } else if (key === ErrorTrevixType.LoginError || !failure) showLoginFailed();
    else ErrorManagementHelper.getTrevixError(failure);
  }

  private tellOfResetLink() {
    this.showPopUp(
      <PopupGenericView height={30}>
        <MessagePopup
          title="popup.login.title.attention"
          description="popup.login.description.resetLink"
          buttonText="popup.login.validation.buttontext"
          onClick={() => {}}
          notDisplayCrossButton
        />
      </PopupGenericView>,
    );
  }
}
