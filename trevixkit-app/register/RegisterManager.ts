import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { type ErrorCallback, type HttpFailure, Manager, type SuccessCallback } from "framework";
import { LoginOperation, RegisterOperation, SocialNetworkType } from "platform-client";
import { registerOnce } from "./registerOnce";
import {
  appleRegistration,
  facebookRegistration,
  googleRegistration,
  type SocialRegistrationExtras,
} from "./socialRegistration";

/**
 * Signs in with the account of a social network, after a sign-up where the platform does not know it yet.
 * The page built last puts its own handlers in place of the hooks.
 */
export class RegisterManager extends Manager {
  /** The page that asks. Once the visitor has left it, a late answer signs nobody in, and tells no other page. */
  page = { isMounted: true };

  private readonly _registerOperation = new RegisterOperation();

  handleSuccessAuthentification = (_network: SocialNetworkType): void => {};

  /** The account and its token come with a failed Facebook sign-up only: it may lack the e-mail address. */
  handleFailureAuthentification = (
    _failure?: HttpFailure,
    _account?: FacebookAccount,
    _token?: string,
  ): void => {};

  handleFacebookUserNotExists(account: FacebookAccount, token: string, cardCode?: string, email?: string) {
    const request = facebookRegistration(account, token, { ...this.extras(), cardCode, email });
    this.register(
      account.id,
      (onError, onSuccess) => this._registerOperation.registerWithFacebook(request, onSuccess, onError),
      (failure) => this.handleFailureAuthentification(failure, account, token),
      () => this.handleFacebookUserExists(token),
    );
  }

  handleFacebookUserExists(token: string) {
    this.newLogin().loginWithFacebook(
      token,
      () => this.handleSuccessAuthentification(SocialNetworkType.FACEBOOK),
      (failure) => this.handleFailureAuthentification(failure),
    );
  }

  handleAppleUserNotExists(account: AppleAccount, cardCode?: string) {
    const request = appleRegistration(account, { ...this.extras(), cardCode });
    this.register(
      account.user,
      (onError, onSuccess) => this._registerOperation.registerWithApple(request, onSuccess, onError),
      this.handleFailureAuthentification,
      () => this.handleAppleUserExists(account),
    );
  }

  handleAppleUserExists({ identityToken }: AppleAccount) {
    this.newLogin().loginWithApple(
      identityToken ?? "",
      () => this.handleSuccessAuthentification(SocialNetworkType.APPLE),
      (failure) => this.handleFailureAuthentification(failure),
    );
  }

  handleGoogleUserNotExists(account: GoogleAccount, cardCode?: string) {
    const request = googleRegistration(account, { ...this.extras(), cardCode });
    this.register(
      account.user.id,
      (onError, onSuccess) => this._registerOperation.registerWithGoogle(request, onSuccess, onError),
      this.handleFailureAuthentification,
      () => this.handleGoogleUserExists(account.idToken ?? ""),
    );
  }

  handleGoogleUserExists(token: string) {
    this.newLogin().loginWithGoogle(
      token,
      () => this.handleSuccessAuthentification(SocialNetworkType.GOOGLE),
      this.handleFailureAuthentification,
    );
  }

  /** What every sign-up carries beside the account. */
  protected extras(): SocialRegistrationExtras {
    return {};
  }

  /** A new one each time: it signs in for the page that asks now, whichever asks next. */
  private newLogin() {
    const { page } = this;
    return new LoginOperation(() => page.isMounted);
  }

  private register(
    who: string,
    send: (onError: ErrorCallback, onSuccess: SuccessCallback<unknown>) => Promise<unknown>,
    onFailure: (failure?: HttpFailure) => void,
    onSuccess: () => void,
  ) {
    const { page } = this;
    registerOnce(
      page,
      who,
      send,
      (failure) => page.isMounted && onFailure(failure),
      () => page.isMounted && onSuccess(),
    );
  }
}
