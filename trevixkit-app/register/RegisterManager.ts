import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { type HttpFailure, Manager } from "framework";
import { LoginOperation, RegisterOperation, SocialNetworkType } from "platform-client";
import { appleRegistration, facebookRegistration, googleRegistration } from "./socialRegistration";

/**
 * Signs in with the account of a social network, after a sign-up where the platform does not know it yet.
 * The page built last puts its own handlers in place of the two hooks.
 */
export class RegisterManager extends Manager {
  private readonly _loginOperation = new LoginOperation();
  private readonly _registerOperation = new RegisterOperation();

  handleSuccessAuthentification = (_network: SocialNetworkType): void => {};

  /** The account and its token come with a failed Facebook sign-up only: it may lack the e-mail address. */
  handleFailureAuthentification = (
    _failure: HttpFailure,
    _account?: FacebookAccount,
    _token?: string,
  ): void => {};

  handleFacebookUserNotExists(account: FacebookAccount, token: string, cardCode?: string, email?: string) {
    this._registerOperation.registerWithFacebook(
      facebookRegistration(account, token, { cardCode, email }),
      () => this.handleFacebookUserExists(token),
      (failure) => this.handleFailureAuthentification(failure, account, token),
    );
  }

  handleFacebookUserExists(token: string) {
    this._loginOperation.loginWithFacebook(
      token,
      () => this.handleSuccessAuthentification(SocialNetworkType.FACEBOOK),
      (failure) => this.handleFailureAuthentification(failure),
    );
  }

  handleAppleUserNotExists(account: AppleAccount, cardCode?: string) {
    this._registerOperation.registerWithApple(
      appleRegistration(account, { cardCode }),
      () => this.handleAppleUserExists(account),
      this.handleFailureAuthentification,
    );
  }

  handleAppleUserExists({ identityToken }: AppleAccount) {
    this._loginOperation.loginWithApple(
      identityToken ?? "",
      () => this.handleSuccessAuthentification(SocialNetworkType.APPLE),
      (failure) => this.handleFailureAuthentification(failure),
    );
  }

  handleGoogleUserNotExists(account: GoogleAccount, cardCode?: string) {
    this._registerOperation.registerWithGoogle(
      googleRegistration(account, { cardCode }),
      () => this.handleGoogleUserExists(account.idToken ?? ""),
      this.handleFailureAuthentification,
    );
  }

  handleGoogleUserExists(token: string) {
    this._loginOperation.loginWithGoogle(
      token,
      () => this.handleSuccessAuthentification(SocialNetworkType.GOOGLE),
      this.handleFailureAuthentification,
    );
  }
}
