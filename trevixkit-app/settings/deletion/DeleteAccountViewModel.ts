/*
 * Deletes the account and settles whether it is really gone when the answer gets lost. On
 * mounting, a member without proof of the password is sent to enter it, unless signed in through a
 * social network. A successful deletion shows a message and signs out; a failure goes through
 * `handleErrorDelete`, which may still find that the deletion succeeded.
 */
import { Application, ContentViewModel, type HttpFailure, Managers } from "framework";
import {
  ErrorManagementHelper,
  hasNoAnswer,
  ignore,
  ManagersConstants,
  SocialNetworkHelper,
  UserOperation,
} from "platform-client";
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
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  /** An answer was lost: the account may be gone all the same. */
  private isUnsure = false;

  constructor(view: DeleteAccountView) {
    super(view);
    this.initialState({ indexCheckedBox: [], isLoading: false });
  }

  componentDidMount() {
    // Only the boolean `true`, as ConfirmPasswordViewModel passes it, counts as proof. Missing
    // parameters give undefined, and so no proof.
    const isConfirmed = this.parameters<DeletionParameters>()?.isPasswordConfirmed === true;
    if (!isConfirmed && !SocialNetworkHelper.isLoggedWithSocialNewtork())
      this.navigate("confirmpassword", false);
  }

  getCheckBoxData() {
    return SettingConstants.DELETE_ACCOUNT_LOST_DATA.map((key) => this.translate(key));
  }

  onCheckBoxPress(indexCheckedBox: number[]) {
    // The list received replaces the one held; nothing is merged.
    this.setField({ indexCheckedBox });
  }

  onPressDeleteAccount() {
    // Stays set after a success, which ends in a sign-out. Only `handleErrorDelete` clears it.
    this.setField({ isLoading: true });
    return hearOut(
      this,
      "delete account",
      (onError, onSuccess) => new UserOperation().DeleteProfile(onError, onSuccess),
      (failure) => this.handleErrorDelete(failure),
      () => this.handleSuccessDelete(),
    );
  }

  /** An account that is gone shows by its session, which the platform no longer renews. */
  async handleErrorDelete(failure?: HttpFailure) {
    // The profile is fetched for its effect on the session, and must be awaited because
    // `isSignedOut` is read right after it.
    if (hasNoAnswer(failure)) {
      this.isUnsure = true;
      await this.profiles.getFreshProfile(undefined, ignore);
    }
    // `isUnsure` outlasts the attempt that set it. If the first answer is lost and a second press
    // is refused, a session that has ended by then still counts as a successful deletion.
    if (this.isUnsure && this.auth.isSignedOut) return this.handleSuccessDelete();
    if (this.isMounted) this.setField({ isLoading: false });
    // A failure that was answered while the session still stands shows no message from here.
    if (hasNoAnswer(failure) || this.auth.isSignedOut) ErrorManagementHelper.getTrevixError(failure);
  }

  handleSuccessDelete() {
    ErrorManagementHelper.getErrorWithKey("delete.account.succes", ColorConstants.SUCCESS);
    signOut(this, ModulesConstants.MODULE_ONBOARDING);
  }
}
