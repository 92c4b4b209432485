import { Application, ContentViewModel, type HttpFailure, Managers } from "framework";
import {
  ErrorManagementHelper,
  GuestHelper,
  hasNoAnswer,
  ignore,
  ManagersConstants,
  SocialNetworkType,
  StorageConstants,
  type User,
  UserOperation,
} from "platform-client";
import { currentUser } from "../Common/Helpers/currentUser";
import { hearOut } from "../Common/Helpers/hearOut";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { endSignIn } from "../login/endSignIn";
import { signInWithPassword } from "../login/passwordSignIn";
import type { TwoFactorEnterCodeView } from "./TwoFactorEnterCodeView";

interface TwoFactorParameters {
  isComingFromDesactivate?: boolean;
  /** Of a sign-in that is under way. */
  email?: string;
  password?: string;
  /** That sign-in follows a registration. */
  register?: boolean;
}

export interface TwoFactorState {
  /** The member whose second factor is switched; nobody during a sign-in. */
  user?: User;
  inputValue: string;
  isError: boolean;
  isDefaultLoading: boolean;
}

/** Milliseconds that the refreshed data get before the home shows them. */
const BEFORE_HOME = 3000;

export class TwoFactorEnterCodeViewModel extends ContentViewModel<object, TwoFactorState> {
  private readonly operation = new UserOperation();
  /** Read once: the page is opened again without them when the app takes the member's language. */
  private readonly given = this.parameters<TwoFactorParameters>() ?? {};
  private homeTimer?: ReturnType<typeof setTimeout>;

  constructor(view: TwoFactorEnterCodeView) {
    super(view);
    // Whoever is still cached during a sign-in is not the one who is signing in.
    const isSwitching = !this.given.email && !GuestHelper.getGuest();
    this.initialState({ inputValue: "", isError: false, isDefaultLoading: isSwitching });
  }

  /** During a sign-in the platform has sent its code already. */
  async componentDidMount() {
    if (!this.state().isDefaultLoading) return;
    const user = await currentUser();
    if (!this.isMounted) return;
    this.setField({ user, isDefaultLoading: false });
    if (user) this.sendTwoFactor(user.email, false);
  }

  componentWillUnmount() {
    clearTimeout(this.homeTimer);
  }

  address() {
    return this.state().user?.email ?? this.given.email;
  }

  handleConfirm(code: string) {
    const { user } = this.state();
    const { email, password = "", isComingFromDesactivate } = this.given;
    if (user) this.switchTwoFactor(!user.isTwoFactorEnabled, code);
    else if (email && !isComingFromDesactivate) this.signIn(email, password, code);
  }

  resend() {
    const address = this.address();
    if (address) this.sendTwoFactor(address);
  }

  sendTwoFactor(address: string, isConfirmed = true) {
    return hearOut(
      this,
      "send code",
      (onError, onSuccess) => this.operation.SendTwoFactorCode(address, onError, onSuccess),
      (failure) => ErrorManagementHelper.getTrevixError(failure),
      () => isConfirmed && ErrorManagementHelper.getErrorWithKey("2fa.toast.code", ColorConstants.SUCCESS),
    );
  }

  /** A code that may have counted stays in the field. */
  handleFailure(failure?: HttpFailure) {
    const isError = !hasNoAnswer(failure);
    if (!isError) ErrorManagementHelper.getTrevixError(failure);
    if (this.isMounted)
      this.setField({ isError, isDefaultLoading: false, ...(isError && { inputValue: "" }) });
  }

  async handleEnableTwoFactorSuccess() {
    const connection = Application.current.resolve(ManagersConstants.CONNECT_MANAGER);
    await connection.afterConnect().catch(() => {});
    if (!this.isMounted) return;
    this.homeTimer = setTimeout(() => this.navigateToModule(ModulesConstants.MODULE_HOME), BEFORE_HOME);
  }

  handleSuccessAuthentification() {
    const asksQuestions = this.given.register && SettingConstants.DISPLAY_ADVANCED_PROFILE_AFTER_REGISTER;
    const openQuestions = () =>
      this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, "advancedprofile", true, {}, true);
    endSignIn(this, SocialNetworkType.NORMAL, {
      awaitsConnect: true,
      leave: asksQuestions ? openQuestions : undefined,
    });
  }

  private signIn(email: string, password: string, code: string) {
    this.setField({ isDefaultLoading: true });
    signInWithPassword(
      this,
      { email, password, code },
      () => this.handleSuccessAuthentification(),
      (failure) => this.handleFailure(failure),
    );
  }

  private switchTwoFactor(enable: boolean, code: string) {
    this.setField({ isDefaultLoading: true });
    hearOut(
      this,
      "switch second factor",
      (onError, onSuccess) => this.operation.EnableTwoFactor(enable, code, onError, onSuccess),
      (failure) => this.handleFailedSwitch(enable, failure),
      () => this.handleEnableTwoFactorSuccess(),
    );
    if (enable) return;
    // The reminder to switch it on begins to count the starts anew.
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    storage.store(StorageConstants.DOUBLE_AUTHENTIFICATION_NUMBER_DISPLAY_VALUE, 0);
  }

  /** A code counts once, and may have, this time or before, though no answer has said so. */
  private async handleFailedSwitch(enable: boolean, failure?: HttpFailure) {
    const profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
    const user = await profiles.getFreshProfile(undefined, ignore);
    if (user?.isTwoFactorEnabled === enable) this.handleEnableTwoFactorSuccess();
    else this.handleFailure(failure);
  }
}
