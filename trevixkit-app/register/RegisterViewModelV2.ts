/*
 * Runs registration over configured pages, the last of which holds the consents. Going forward is
 * refused while the current page shows an error; the final click checks everything, then either
 * sends the form through the inherited submit or completes a sign-up begun with Google, Facebook
 * or Apple. Both ways end in handleSuccessAuthentification. The provider's data arrives in the
 * opening parameters and is carried through legal texts, since it decides which of the two ways is
 * taken.
 */
import type { HttpFailure } from "framework";
import { type SocialNetworkType, SwitchTypes } from "platform-client";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { endSignIn, openHome } from "../login/endSignIn";
import { asksSecondFactor, type Credentials, openSecondFactor } from "../login/passwordSignIn";
import { type ProviderUser, signUp } from "../login/providers/providerUser";
import { ConsentedSignUp, trackRegistration } from "./ConsentedSignUp";
import { emptyForm, nameOf, RegisterViewModel } from "./RegisterViewModel";
import { entriesByPage } from "./registerPages";

/** Whom the second connect popup has sent. Neither `google` nor `fbToken` means Apple. */
interface SocialParameters {
  user?: ProviderUser["result"];
  google?: boolean;
  fbToken?: string;
}

export class RegisterViewModelV2 extends RegisterViewModel {
  readonly pages = SettingConstants.DISPLAY_PAGE_REGISTER_ORDER;
  readonly entries = entriesByPage(this.pages, SettingConstants.DISPLAY_REGISTER_ORDER);
  /** Back from a legal text, or sent by a provider, the visitor sees the consents alone. */
  readonly firstPanel = this.opening.page === "register" ? this.pages.length - 1 : 0;
  /**
   * The same object as `opening`, read for its provider fields.
   */
  private readonly social = this.opening as SocialParameters;
  /**
   * Takes a function and not the list, because loading replaces the list in the state.
   */
  private readonly signUps = new ConsentedSignUp(() => this.state().optins);

  /**
   * Does not turn the page as the base class does: the pager already starts at firstPanel.
   */
  async componentDidMount() {
    await this.loadOptins();
  }

  /** Only an error in sight holds the visitor back: one on another page could not be mended. */
  handleChangePage(back: boolean) {
    // With three pages, back from 0 gives -1 and leaves registration, while forward from 2 gives 3
    // and does nothing.
    const { page } = this.state();
    const target = back ? page - 1 : page + 1;
    if (target < 0) this.navigateToPrevious();
    else if (target < this.pages.length && !this.showsError(page)) {
      this.turnTo(target, true);
      // A page with a module shows the consents, so a failed load is tried again on arrival there.
      if (this.pages[target].module && this.lacksOptins()) this.reloadOptins();
    }
  }

  /**
   * The card code is left out, so it cannot disable the button; an error it shows still stops
   * handleChangePage.
   */
  handleDisable(page: number) {
    const fields = this.entries[page].filter((entry) => entry !== SwitchTypes.CODE);
    return !this.verifyAll(fields.map(nameOf), false);
  }

  /**
   * Goes by the number of entries: a page with exactly two gets the box. Changing `numberitem` in
   * the settings can therefore move, repeat or remove it.
   */
  hasReferral(page: number) {
    return SettingConstants.HAS_MEMBER_GET_MEMBER && this.entries[page].length === 2;
  }

  /**
   * Lacking consents stop both ways. A provider's user then decides: with `google` set it is
   * Google, with a token Facebook, with neither Apple. Without a user the typed form is completed.
   */
  handleClick() {
    const { user: result, google, fbToken: token } = this.social;
    const type = google ? "google" : token ? "facebook" : "apple";
    if (this.lacksOptins()) this.reloadOptins();
    else if (result) this.completeSignUp({ type, result, token } as ProviderUser);
    else this.completeForm();
  }

  /**
   * Sets all marks anew by position. A mandatory and an optional consent, both unticked, give
   * [true, false] and the answer false.
   */
  handleVerificationCheck() {
    const lacking = this.state().optins.map(({ isMandatory, isChecked }) => isMandatory && !isChecked);
    this.setField({ shouldShowErrorCheck: lacking });
    return !lacking.includes(true);
  }

  handleSuccessAuthentification(type: SocialNetworkType) {
    const leave = () =>
      SettingConstants.DISPLAY_ADVANCED_PROFILE_AFTER_REGISTER
        ? this.navigate("advancedprofile", true, {}, true)
        : openHome(this);
    return endSignIn(this, type, { awaitsConnect: true, leave });
  }

  handleSuccessLogin(type: SocialNetworkType) {
    return this.handleSuccessAuthentification(type);
  }

  /**
   * The base constructor calls this before the fields of this class exist, so it has to read
   * `opening`; `social` would still be undefined.
   */
  protected firstValues() {
    return { ...emptyForm, confirmemail: "", ...this.opening.register };
  }

  protected keptOverLegalText() {
    const { user, google, fbToken } = this.social;
    return { user, google, fbToken };
  }

  /** The consents are fetched again before the next page opens. */
  protected keepOptins() {}

  /**
   * Reached after the registration was answered, so the tracking does not depend on how the
   * sign-in ends.
   */
  protected signIn(credentials: Credentials) {
    trackRegistration("Email");
    super.signIn(credentials);
  }

  /**
   * A request for a second factor is no error: loading ends and its page opens with the form's
   * credentials.
   */
  protected handleFailedLogin(failure: HttpFailure) {
    if (!asksSecondFactor(failure)) return super.handleFailedLogin(failure);
    this.setField({ isLoading: false });
    openSecondFactor(this, this.state().register, true);
  }

  /**
   * Looks at errors already shown and checks nothing itself. The friend's code is no entry of the
   * page, so its name is added where its box is drawn.
   */
  private showsError(page: number) {
    const names = [
      ...this.entries[page].map(nameOf),
      ...(this.hasReferral(page) ? ["friendLoyaltyCode"] : []),
    ];
    return names.some((name) => this.handleShowError(name));
  }

  private completeForm() {
    const isFilled = this.verifyForm();
    // Kept apart from the condition below, so that the consents are marked even when the form has
    // errors too.
    const isAgreed = this.handleVerificationCheck();
    if (isFilled && isAgreed) this.submit();
    // verifyForm must have run by now, as this finds the first page with a visible error. Errors
    // on pages 1 and 2 turn to 1. If just the consents are lacking, the visitor stays on them.
    const faulty = this.pages.findIndex((_, page) => this.showsError(page));
    if (!isFilled && faulty >= 0) this.turnTo(faulty, true);
  }

  /**
   * The sign-up reports back through these handlers, so they are set before it starts.
   */
  private completeSignUp(user: ProviderUser) {
    this.setField({ isLoading: true });
    this.signUps.page = this;
    this.signUps.handleSuccessAuthentification = (type) => this.handleSuccessAuthentification(type);
    this.signUps.handleFailureAuthentification = this.fail;
    signUp(this.signUps, user);
  }
}
