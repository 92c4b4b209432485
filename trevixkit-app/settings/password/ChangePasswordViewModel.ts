import { showAlert } from "device/alert";
import { ErrorManagementHelper, refusalText, UserOperation } from "platform-client";
import type { FormErrors } from "../../Common/Forms/FormViewModel";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { AccountFormViewModel } from "../AccountFormViewModel";
import type { ChangePasswordView } from "./ChangePasswordView";

export interface ChangePasswordState extends FormErrors {
  password: string;
  newpassword: string;
  confirmnewpassword: string;
  isLoading: boolean;
}

export class ChangePasswordViewModel extends AccountFormViewModel<ChangePasswordState> {
  constructor(view: ChangePasswordView) {
    super(view);
    this.initialState({ password: "", newpassword: "", confirmnewpassword: "", isLoading: false });
  }

  handleForgotPassword() {
    this.navigate("forgotpassword");
  }

  /** The member stays signed in, and on the page. */
  async handleClick() {
    const { password: oldPassword, newpassword: newPassword } = this.state();
    if (!this.verifyKinds(SettingConstants.DISPLAY_PASSWORD_ORDER)) return;
    this.setField({ isLoading: true });
    await hearOut(
      this,
      (onError, onSuccess) =>
        new UserOperation().changePassword({ oldPassword, newPassword }, onError, onSuccess),
      (failure) =>
        ErrorManagementHelper.getErrorWithKey(
          refusalText(failure, "password.error.update"),
          ColorConstants.ERROR,
          "notificationError",
        ),
      () => showAlert(this.translate("password.success.update")),
    );
    if (this.isMounted) this.setField({ isLoading: false });
  }

  protected values() {
    return this.state();
  }
}
