import { ContentViewModel } from "framework";
import { ErrorManagementHelper, SocialNetworkHelper, UserOperation } from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { signOut } from "../signOut";
import type { DeleteAccountView } from "./DeleteAccountView";

/** A link cannot bring this: its parameters are a list of pairs. */
export interface DeletionParameters {
  isPasswordConfirmed?: boolean;
}

export interface DeleteAccountState {
  indexCheckedBox: number[];
  isLoading: boolean;
}

export class DeleteAccountViewModel extends ContentViewModel<object, DeleteAccountState> {
  constructor(view: DeleteAccountView) {
    super(view);
    this.initialState({ indexCheckedBox: [], isLoading: false });
  }

  componentDidMount() {
    const isConfirmed = this.parameters<DeletionParameters>()?.isPasswordConfirmed === true;
    if (!isConfirmed && !SocialNetworkHelper.isLoggedWithSocialNewtork())
      this.navigate("confirmpassword", false);
  }

  getCheckBoxData() {
    return SettingConstants.DELETE_ACCOUNT_LOST_DATA.map((key) => this.translate(key));
  }

  onCheckBoxPress(indexCheckedBox: number[]) {
    this.setField({ indexCheckedBox });
  }

  onPressDeleteAccount() {
    this.setField({ isLoading: true });
    return hearOut(
      (onError, onSuccess) => new UserOperation().DeleteProfile(onError, onSuccess),
      () => this.handleErrorDelete(),
      () => this.handleSuccessDelete(),
    );
  }

  handleErrorDelete() {
    if (this.isMounted) this.setField({ isLoading: false });
  }

  handleSuccessDelete() {
    ErrorManagementHelper.getErrorWithKey("delete.account.succes", ColorConstants.SUCCESS);
    signOut(this, ModulesConstants.MODULE_ONBOARDING);
  }
}
