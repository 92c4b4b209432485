/*
 * Runs the change of password: checks the fields, sends the old and the new password and reports
 * the result. The field values live in the state, which `values` hands to the form. A request
 * without an answer leaves its new password in `unanswered`; when a later try with the same one is
 * refused, a sign-in with it finds out whether the change had gone through.
 */
import { showAlert } from "device/alert";
import type { HttpFailure } from "framework";
import { ErrorManagementHelper, hasNoAnswer, refusalText, UserOperation } from "platform-client";
import type { FormErrors } from "../../Common/Forms/FormViewModel";
import { currentUser } from "../../Common/Helpers/currentUser";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { confirmPassword } from "../../login/passwordSignIn";
import { AccountFormViewModel } from "../AccountFormViewModel";
import type { ChangePasswordView } from "./ChangePasswordView";

export interface ChangePasswordState extends FormErrors {
  password: string;
  newpassword: string;
  confirmnewpassword: string;
  isLoading: boolean;
}

export class ChangePasswordViewModel extends AccountFormViewModel<ChangePasswordState> {
  /** Sent, and never answered: it may be the password by now. */
  private unanswered?: string;

  constructor(view: ChangePasswordView) {
    super(view);
    this.initialState({ password: "", newpassword: "", confirmnewpassword: "", isLoading: false });
  }

  handleForgotPassword() {
    this.navigate("forgotpassword");
  }

  /** The member stays signed in, and on the page. */
  async handleClick() {
    // Read once before the request, so `handleFailure` gets the password that was sent, even if
    // the field changes meanwhile.
    const { password: oldPassword, newpassword: newPassword } = this.state();
    if (!this.verifyKinds(SettingConstants.DISPLAY_PASSWORD_ORDER)) return;
    this.setField({ isLoading: true });
    await hearOut(
      this,
      "change password",
      (onError, onSuccess) =>
        new UserOperation().changePassword({ oldPassword, newPassword }, onError, onSuccess),
      (failure) => this.handleFailure(newPassword, failure),
      () => this.handleChanged(),
    );
    if (this.isMounted) this.setField({ isLoading: false });
  }

  protected values() {
    return this.state();
  }

  private handleChanged() {
    showAlert(this.translate("password.success.update"));
  }

  /** Once a lost answer has changed it, the platform refuses the old password. */
  private async handleFailure(password: string, failure?: HttpFailure) {
    const refuse = () =>
      ErrorManagementHelper.getErrorWithKey(
        refusalText(failure, "password.error.update"),
        ColorConstants.ERROR,
        "notificationError",
      );
    // Example: a first try gets no answer and its password is kept. A second try with the same
    // password is refused by the platform, and this is true; with a different new password it is
    // false, and the refusal is shown directly.
    const mayHold = this.unanswered === password && !hasNoAnswer(failure);
    if (hasNoAnswer(failure)) this.unanswered = password;
    const user = mayHold ? await currentUser() : undefined;
    // The check needs an address, so without a user the refusal stands.
    if (user) confirmPassword(this, { email: user.email, password }, () => this.handleChanged(), refuse);
    else refuse();
  }
}
