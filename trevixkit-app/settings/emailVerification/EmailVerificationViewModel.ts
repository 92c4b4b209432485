/*
 * Sends the confirmation e-mail again and checks whether the address has been confirmed. The check
 * takes one of two ways: with credentials from a refused sign-in it signs in afresh, and without
 * them it asks the platform about the member already signed in. Both ways end in the same two
 * handlers, one that completes the sign-in and goes to the home module, and one that shows why the
 * member has to stay.
 */
import { ContentViewModel, type HttpFailure } from "framework";
import { ErrorManagementHelper, refusalText, SocialNetworkType, UserOperation } from "platform-client";
import { currentUser } from "../../Common/Helpers/currentUser";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { endSignIn } from "../../login/endSignIn";
import { type Credentials, signInWithPassword } from "../../login/passwordSignIn";
import { signOut } from "../signOut";
import type { EmailVerificationView } from "./EmailVerificationView";

export interface EmailVerificationProps {
  /** After a registration, or after a login. */
  type: "validation" | "verification";
}

/** The credentials are those of the refused sign-in. Without them the member is signed in already. */
export interface EmailVerificationState extends Partial<Credentials> {
  /**
   * Kept apart from the flag below, since sending and checking are shown in different places.
   */
  isLoadingSend: boolean;
  isLoadingVerified: boolean;
}

export class EmailVerificationViewModel extends ContentViewModel<
  EmailVerificationProps,
  EmailVerificationState
> {
  private readonly operation = new UserOperation();

  constructor(view: EmailVerificationView) {
    super(view);
    // The page can be opened without parameters; the empty object then leaves both credentials
    // undefined.
    const { email, password } = this.takeParameters<Partial<Credentials>>() ?? {};
    this.initialState({ email, password, isLoadingSend: false, isLoadingVerified: false });
  }

  async sendVerificationEmail() {
    this.setField({ isLoadingSend: true });
    // The e-mail of the refused sign-in comes first, and the current user is looked up only when
    // there is none. With neither, no request is made.
    const email = this.state().email ?? (await currentUser())?.email;
    await hearOut(
      this,
      "send e-mail",
      async (onError, onSuccess) => email && this.operation.sendVerificationEmail(email, onError, onSuccess),
      (failure) => ErrorManagementHelper.getTrevixError(failure),
      () =>
        ErrorManagementHelper.getErrorWithKey(
          `confirm.${this.props().type}.sent.success`,
          ColorConstants.SUCCESS,
        ),
    );
    // Reached after success and failure alike. The member may have left the page during the wait.
    if (this.isMounted) this.setField({ isLoadingSend: false });
  }

  /** The platform takes the sign-in once the address is confirmed. */
  checkEmailVerified() {
    const { email, password } = this.state();
    this.setField({ isLoadingVerified: true });
    const enter = () => this.handleSuccessAuthentification();
    const stay = (failure?: HttpFailure) => this.handleFailureAuthentification(failure);
    // Both parts are needed to sign in; an e-mail alone takes the other way.
    if (email && password) {
      signInWithPassword(this, { email, password }, enter, stay);
      return;
    }
    // Only an answer of exactly `true` lets the member in. Any other answer calls `stay` without a
    // failure, unlike a request that failed.
    hearOut<boolean>(
      this,
      "check address",
      (onError, onSuccess) => this.operation.checkEmailVerified(onError, onSuccess),
      stay,
      (isVerified) => (isVerified === true ? enter() : stay()),
    );
  }

  handleSuccessAuthentification() {
    const leave = () => this.navigateToModule(ModulesConstants.MODULE_HOME);
    // Going to the home module is handed over as `leave`, so `endSignIn` decides when it happens.
    // The overlay's flag is not cleared here.
    endSignIn(this, SocialNetworkType.NORMAL, { sendsLanguage: true, leave });
  }

  handleFailureAuthentification(failure?: HttpFailure) {
    // Only the flag depends on the page still being there; the message is shown either way. For
    // the type "verification" its key is `confirm.verification.verified.failure`.
    if (this.isMounted) this.setField({ isLoadingVerified: false });
    ErrorManagementHelper.getErrorWithKey(
      refusalText(failure, `confirm.${this.props().type}.verified.failure`),
      ColorConstants.ERROR,
    );
  }

  closeWindow() {
    signOut(this);
  }
}
