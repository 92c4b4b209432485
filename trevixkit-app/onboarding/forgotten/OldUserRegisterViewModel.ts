import type { HttpFailure } from "framework";
import { ErrorManagementHelper, SocialNetworkType } from "platform-client";
import { type FormErrors, FormViewModel } from "../../Common/Forms/FormViewModel";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { endSignIn } from "../../login/endSignIn";
import { signInWithPassword } from "../../login/passwordSignIn";
import { type RegisterForm, registerRequest, sendRegistration } from "../../register/emailRegistration";
import type { OldUserRegisterView } from "./OldUserRegisterView";

/** The names as searched, and the address that the platform has under them. */
export interface OldUser {
  firstname: string;
  lastname: string;
  oldEmail: string;
}

export interface OldUserRegisterState extends FormErrors {
  register: RegisterForm;
  isLoading: boolean;
}

export class OldUserRegisterViewModel extends FormViewModel<OldUser, OldUserRegisterState> {
  constructor(view: OldUserRegisterView) {
    super(view);
    const { firstname, lastname } = this.props();
    const register = { firstname, lastname, email: "", password: "", confirmpassword: "" };
    this.initialState({ register, isLoading: false });
  }

  handleClick() {
    if (this.verifyKinds(SettingConstants.DISPLAY_OLD_USER_REGISTER_ORDER)) this.registerOldUser();
  }

  registerOldUser() {
    const request = registerRequest(this.state().register, true, { oldEmail: this.props().oldEmail });
    this.setField({ isLoading: true });
    sendRegistration(this, request, this.fail, () =>
      signInWithPassword(this, request, () => endSignIn(this, SocialNetworkType.NORMAL), this.fail),
    );
  }

  protected values() {
    return this.state().register;
  }

  /** The address goes out as typed. */
  protected tidy(text: string) {
    return text;
  }

  private fail = (failure?: HttpFailure) => {
    this.setField({ isLoading: false });
    ErrorManagementHelper.getTrevixError(failure);
  };
}
