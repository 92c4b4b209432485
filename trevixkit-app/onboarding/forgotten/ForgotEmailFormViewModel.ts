import { type ForgottenEmailRequest, type PlatformReply, refusalText, UserOperation } from "platform-client";
import { type FormErrors, FormViewModel } from "../../Common/Forms/FormViewModel";
import { hearOut } from "../../Common/Helpers/hearOut";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { fillsWindow } from "../../Common/Widgets/fillsWindow";
import { showOutcome } from "../../settings/forgotPassword/ForgotPasswordFormViewModel";
import type { ForgotEmailFormView } from "./ForgotEmailFormView";

export interface ForgotEmailFormProps {
  handleIsOldUser: (oldEmail: string, names: ForgottenEmailRequest) => void;
}

export interface ForgotEmailFormState extends FormErrors, ForgottenEmailRequest {
  /** Asked for, never sent. */
  phonenumber: string;
  isButtonLoading: boolean;
  isScrollDisabled: boolean;
}

export class ForgotEmailFormViewModel extends FormViewModel<ForgotEmailFormProps, ForgotEmailFormState> {
  constructor(view: ForgotEmailFormView) {
    super(view);
    this.initialState({
      firstname: "",
      lastname: "",
      phonenumber: "",
      isButtonLoading: false,
      isScrollDisabled: false,
    });
  }

  onLayoutChange(height: number) {
    if (fillsWindow(height)) this.setField({ isScrollDisabled: true });
  }

  handleForgetEmail() {
    if (!this.verifyKinds(SettingConstants.DISPLAY_FORGOT_EMAIL_ORDER)) return;
    const { firstname, lastname } = this.state();
    const names = { firstname, lastname };
    this.setField({ isButtonLoading: true });
    hearOut<PlatformReply<string | null>>(
      this,
      "find address",
      (onError, onSuccess) => new UserOperation().forgotEmail(names, onError, onSuccess),
      (failure) => this.end(refusalText(failure, "onboarding.forgotemail.failure"), "failure"),
      ({ data: oldEmail }) => {
        if (oldEmail) this.props().handleIsOldUser(oldEmail, names);
        else this.end("onboarding.forgotpassword.success", "success");
      },
    );
  }

  protected values() {
    return this.state();
  }

  private end(key: string, kind: "success" | "failure") {
    showOutcome(key, kind);
    this.setField({ isButtonLoading: false });
  }
}
