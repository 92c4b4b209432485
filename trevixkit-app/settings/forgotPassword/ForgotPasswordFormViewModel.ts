import { showAlert } from "device/alert";
import { ErrorManagementHelper, refusalText, UserOperation } from "platform-client";
import { type FormErrors, FormViewModel } from "../../Common/Forms/FormViewModel";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { fillsWindow } from "../../Common/Widgets/fillsWindow";
import type { ForgotPasswordFormView } from "./ForgotPasswordFormView";

export interface ForgotPasswordState extends FormErrors {
  email: string;
  isButtonDisabled: boolean;
  isButtonLoading: boolean;
  isScrollDisabled: boolean;
}

/** An alert, or in the onboarding module a toast of that colour. */
export function showOutcome(key: string, kind: "success" | "failure") {
  if (kind === "success") ErrorManagementHelper.getErrorWithKey(key, "#4BB543", "notificationSuccess");
  else ErrorManagementHelper.getErrorWithKey(key, "#cc0000", "notificationError");
}

export class ForgotPasswordFormViewModel extends FormViewModel<object, ForgotPasswordState> {
  constructor(view: ForgotPasswordFormView) {
    super(view);
    this.initialState({ email: "", isButtonDisabled: true, isButtonLoading: false, isScrollDisabled: false });
  }

  onLayoutChange(height: number) {
    if (fillsWindow(height)) this.setField({ isScrollDisabled: true });
  }

  handleChangeText(text: string, name: string) {
    super.handleChangeText(text, name);
    this.setField({ isButtonDisabled: !this.verifyAll(["email"], false) });
  }

  handleResetPassword() {
    const { email, isButtonDisabled } = this.state();
    if (isButtonDisabled) return;
    this.setField({ isButtonLoading: true });
    hearOut(
      this,
      "ask for password",
      (onError, onSuccess) => new UserOperation().forgotPassword(email, onError, onSuccess),
      (failure) => this.displayPopup(refusalText(failure, "onboarding.forgotpassword.failure"), "failure"),
      () => {
        this.setField({ isButtonLoading: false });
        showAlert(this.translate("onboarding.forgotpassword.success"));
      },
    );
  }

  displayPopup(key: string, kind: "success" | "failure") {
    showOutcome(key, kind);
    this.setField({ isButtonLoading: false });
  }

  handleForgotEmail() {
    this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, "forgotemail");
  }

  protected values() {
    return this.state();
  }
}
