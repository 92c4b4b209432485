/*
 * Holds the actions behind both connect popups. The shared base closes the popup, opens onboarding
 * pages and ends a sign-in; the subclasses differ in what a provider's button leads to. The first
 * sends the guest to the welcome page, while the second signs in on the spot and sends new users
 * on to the registration with what the provider told of them.
 */
import { type ContentView, ContentViewModel } from "framework";
import type { SocialNetworkType } from "platform-client";
import type { PopupMembers } from "../../Common/Popups/PopupContext";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { endSignIn } from "../endSignIn";
import { showLoginFailed } from "../passwordSignIn";
import type { ProviderUser } from "../providers/providerUser";
import { noneLoading, SocialSignIn, type SocialState } from "../providers/SocialSignIn";

export interface PopupConnectProps extends PopupMembers {
  /** Unless false the popup has a cross. */
  canClose?: boolean;
  closeFunc?: () => void;
}

abstract class ConnectViewModel extends ContentViewModel<PopupConnectProps, SocialState> {
  // biome-ignore lint/suspicious/noExplicitAny: either popup, with its own view model
  constructor(view: ContentView<PopupConnectProps, SocialState, any>) {
    super(view);
    this.initialState(noneLoading);
  }

  close() {
    // The popup goes first, then the caller's optional closeFunc. Leaving for an onboarding page
    // doesn't pass through here, so closeFunc isn't called then.
    this.props().closePopup();
    this.props().closeFunc?.();
  }

  handleSuccessAuthentification(type: SocialNetworkType) {
    return endSignIn(this, type);
  }

  handleFailureAuthentification() {
    showLoginFailed();
  }

  onPressLogin() {
    this.openOnboarding("login", {});
  }

  onPressSignUp() {
    this.openOnboarding("register", {});
  }

  protected openOnboarding(page: string, parameters?: object) {
    this.closePopUp();
    this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, page, true, parameters);
  }
}

export class PopupConnectViewModel extends ConnectViewModel {
  readonly social: SocialSignIn = new SocialSignIn(this, { leavesGoogleOut: true });

  /** A provider's button: the sign-in itself starts on the welcome page. */
  onPressTP() {
    this.openOnboarding("main");
  }
}

export class PopupConnectV2ViewModel extends ConnectViewModel {
  readonly social: SocialSignIn = new SocialSignIn(this, { onNewUser: (user) => this.askConsents(user) });

  handleSuccessAuthentification(type: SocialNetworkType) {
    // Closes the popup before the shared ending of the sign-in starts.
    this.closePopUp();
    return super.handleSuccessAuthentification(type);
  }

  /** The last page of the paged registration completes the sign-up. */
  private askConsents(user: ProviderUser) {
    // Spreading false adds no key, so a Facebook user brings fbToken, a Google user brings google,
    // and one of another type brings neither.
    this.openOnboarding("register", {
      user: user.result,
      ...(user.type === "facebook" && { fbToken: user.token }),
      ...(user.type === "google" && { google: true }),
      page: "register",
    });
  }
}
