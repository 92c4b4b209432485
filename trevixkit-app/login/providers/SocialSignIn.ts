import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { Application, type HttpFailure } from "framework";
import { firstError, SocialNetworkType, UserOperation } from "platform-client";
import { Platform } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { RegisterManager } from "../../register/RegisterManager";
import { askFacebookEmail, showEmailTaken, showFacebookCancelled } from "../facebook/facebookPopups";
import { LibraryManager } from "./LibraryManager";
import { hasAccount, openIdRequest, type ProviderUser, signIn, signUp } from "./providerUser";

const { FACEBOOK, APPLE, GOOGLE } = SocialNetworkType;

/** The spinners of the providers' buttons. */
export interface SocialState {
  isAppleLoading: boolean;
  isFacebookLoading: boolean;
  isGoogleLoading: boolean;
}

export const noneLoading: SocialState = {
  isAppleLoading: false,
  isFacebookLoading: false,
  isGoogleLoading: false,
};

interface SocialPage {
  isMounted: boolean;
  state(): SocialState;
  setField(fields: Partial<SocialState>): void;
  handleSuccessAuthentification(type: SocialNetworkType): unknown;
  /** The spinners are off by then. */
  handleFailureAuthentification(failure?: HttpFailure): void;
}

/** In what the pages with providers differ. */
interface Ways {
  /** The one that other pages share. Else the page has one to itself. */
  manager?: RegisterManager;
  /** In place of a sign-up at once. */
  onNewUser?: (user: ProviderUser) => void;
  /** Tells of a cancelled Facebook dialog, and asks for an address that Facebook keeps to itself. */
  hasFacebookPopups?: boolean;
  isAppleEmailText?: boolean;
  leavesGoogleOut?: boolean;
}

/** An account that the visitor has chosen. To the manager it is a page: it goes when nobody awaits it any more. */
class Choice {
  isLast = true;

  constructor(private readonly page: SocialPage) {}

  get isMounted() {
    return this.isLast && this.page.isMounted;
  }
}

/** From a provider's answer to the platform's token. The page that made one last hears the providers. */
export class SocialSignIn {
  private readonly manager: RegisterManager;
  private choice?: Choice;

  constructor(
    private readonly page: SocialPage,
    private readonly ways: Ways = {},
  ) {
    this.manager = ways.manager ?? new RegisterManager();
    this.manager.handleSuccessAuthentification = (type) => page.handleSuccessAuthentification(type);
    this.manager.handleFailureAuthentification = (...failed) => this.fail(...failed);
    this.listen();
  }

  /** Not `appInfo`, for which a browser is Android too: there Apple's road can be walked. */
  getSocialNetworks() {
    return SettingConstants.SOCIAL_NETWORK_ORDER.filter(
      (type) => type !== APPLE || Platform.OS !== "android",
    );
  }

  isLoadingSocialNetwork(type: SocialNetworkType) {
    const { isAppleLoading, isFacebookLoading, isGoogleLoading } = this.page.state();
    if (type === APPLE) return isAppleLoading;
    return type === FACEBOOK ? isFacebookLoading : type === GOOGLE && isGoogleLoading;
  }

  async onLoginWithFacebookSuccess(result: FacebookAccount) {
    this.show({ isFacebookLoading: true });
    const facebook = Application.current.resolve(LibraryManager.FACEBOOK_LOGIN_MANAGER);
    await facebook.getAccessTokenData().then(
      (token) => this.admit({ type: "facebook", result, token }),
      () => this.fail(),
    );
  }

  onLoginWithAppleSuccess(result: AppleAccount) {
    this.show({ isAppleLoading: true });
    return this.admit({ type: "apple", result });
  }

  onLoginWithGoogleSuccess(result: GoogleAccount) {
    return this.admit({ type: "google", result });
  }

  onLoginWithFacebookCancelled() {
    showFacebookCancelled(this.page);
  }

  makeAccount(user: ProviderUser) {
    this.choose();
    signUp(this.manager, user);
  }

  stopSpinners = () => this.show(noneLoading);

  handleNoEmailFromFacebook(account: FacebookAccount, token: string) {
    askFacebookEmail(
      this.page,
      (email) => this.onSubmitNoEmailFacebookRegister(account, token, email),
      this.stopSpinners,
    );
  }

  async onSubmitNoEmailFacebookRegister(account: FacebookAccount, token: string, email: string) {
    this.show({ isFacebookLoading: true });
    const isTaken = await new UserOperation().isEmailExists(email);
    if (!this.page.isMounted) return;
    const askAgain = () => this.handleNoEmailFromFacebook(account, token);
    if (isTaken) showEmailTaken(this.page, askAgain, this.stopSpinners);
    else this.manager.handleFacebookUserNotExists(account, token, "", email);
  }

  private listen() {
    const { current } = Application;
    const offered = SettingConstants.SOCIAL_NETWORK_ORDER;
    if (offered.includes(FACEBOOK)) {
      const facebook = current.resolve(LibraryManager.FACEBOOK_LOGIN_MANAGER);
      facebook.onLoginInfoResponse = (account) => this.onLoginWithFacebookSuccess(account);
      facebook.onLoginError = facebook.onLoginInfoError = () => this.fail();
      if (this.ways.hasFacebookPopups) facebook.onLoginCancelled = () => this.onLoginWithFacebookCancelled();
    }
    if (offered.includes(APPLE)) {
      const apple = current.resolve(LibraryManager.APPLE_LOGIN_MANAGER);
      apple.onLoginSuccess = (account) => this.onLoginWithAppleSuccess(account);
    }
    if (offered.includes(GOOGLE) && !this.ways.leavesGoogleOut) {
      const google = current.resolve(LibraryManager.GOOGLE_LOGIN_MANAGER);
      google.onLoginSuccess = (account) => this.onLoginWithGoogleSuccess(account);
    }
  }

  /** A visitor who has gone on without an account is not asked about one. */
  private async admit(user: ProviderUser) {
    const choice = this.choose();
    const isKnown = await hasAccount(openIdRequest(user, this.ways.isAppleEmailText));
    if (!choice.isMounted) return;
    if (isKnown) signIn(this.manager, user);
    else if (this.ways.onNewUser) this.ways.onNewUser(user);
    else this.makeAccount(user);
  }

  /** Nobody awaits the account that was chosen before this one. */
  private choose() {
    if (this.choice) this.choice.isLast = false;
    const choice = new Choice(this.page);
    this.choice = choice;
    this.manager.page = choice;
    return choice;
  }

  private fail(failure?: HttpFailure, account?: FacebookAccount, token?: string) {
    if (!this.page.isMounted) return;
    const lacksEmail = firstError(failure)?.key === "FacebookNoEmail";
    if (lacksEmail && account && token && this.ways.hasFacebookPopups) {
      this.handleNoEmailFromFacebook(account, token);
      return;
    }
    this.stopSpinners();
    this.page.handleFailureAuthentification(failure);
  }

  /** A provider may answer when the page has gone. */
  private show(spinners: Partial<SocialState>) {
    if (this.page.isMounted) this.page.setField(spinners);
  }
}
