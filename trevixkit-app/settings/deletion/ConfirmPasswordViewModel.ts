import type { HttpFailure } from "framework";
import { ErrorManagementHelper, ErrorTrevixType, type FieldOutcome, firstError } from "platform-client";
import type { FormErrors } from "../../Common/Forms/FormViewModel";
import { currentUser } from "../../Common/Helpers/currentUser";
import { confirmPassword, showLoginFailed } from "../../login/passwordSignIn";
import { AccountFormViewModel } from "../AccountFormViewModel";
import type { ConfirmPasswordView } from "./ConfirmPasswordView";
import type { DeletionParameters } from "./DeleteAccountViewModel";

export interface ConfirmPasswordState extends FormErrors {
  password: string;
  isLoading: boolean;
}

export class ConfirmPasswordViewModel extends AccountFormViewModel<ConfirmPasswordState> {
  constructor(view: ConfirmPasswordView) {
    super(view);
    this.initialState({ password: "", isLoading: false });
  }

  /** The proof is a new sign-in, whose token takes the place of the one held. */
  async handleClick() {
    const { password } = this.state();
    if (!this.handleVerification(password, "password")) return;
    this.setField({ isLoading: true });
    const user = await currentUser();
    if (!this.isMounted) return;
    if (!user) return this.handleFailure();
    confirmPassword(
      this,
      { email: user.email, password },
      () => this.handleSuccess(),
      (failure) => this.handleFailure(failure),
    );
  }

  protected values() {
    return this.state();
  }

  /** The platform alone knows which passwords it has taken in the past. */
  protected check(_name: string, value?: string): FieldOutcome {
    return value ? "correct" : "empty";
  }

  private handleSuccess() {
    this.setField({ isLoading: false });
    this.navigate("deleteaccount", true, { isPasswordConfirmed: true } satisfies DeletionParameters);
  }

  private handleFailure(failure?: HttpFailure) {
    this.setField({ isLoading: false });
    // The text of this key speaks of a registration: of an address that is taken.
    if (firstError(failure)?.key === ErrorTrevixType.LoginError) showLoginFailed();
    else ErrorManagementHelper.getTrevixError(failure);
  }
}
