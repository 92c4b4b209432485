import {
  Application,
  type ContentViewModel,
  type ErrorCallback,
  type HttpFailure,
  Managers,
} from "framework";
import { ErrorManagementHelper, ErrorTrevixType, firstError, LoginOperation } from "platform-client";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";

export interface Credentials {
  email: string;
  password: string;
}

/** The password grant; `code` is the second factor. Exactly one of the callbacks runs. */
export function signInWithPassword(
  { email, password, code = "" }: Credentials & { code?: string },
  onSuccess: () => void,
  onFailure: ErrorCallback,
) {
  const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  new LoginOperation().login(email, password, code, language, onSuccess, onFailure);
}

export const showLoginFailed = () =>
  ErrorManagementHelper.getErrorWithKey("onboarding.login.failed", "#cc0000", "notificationError");

/** The password was right, but its owner has not opened the link in the e-mail yet. */
export const isUnconfirmed = (failure?: HttpFailure) =>
  firstError(failure)?.key === ErrorTrevixType.UnauthorizedClient;

/** The password was right, and the platform has sent a code. */
export function asksSecondFactor(failure?: HttpFailure) {
  const error = firstError(failure);
  const message = String(error?.errors?.[0]?.message);
  return error?.key === ErrorTrevixType.LoginError && message.includes("two_factor");
}

/** The page for the code takes the place of this one. `register`: the account is a new one. */
export function openSecondFactor(
  page: Pick<ContentViewModel, "navigateToModulePage">,
  { email, password }: Credentials,
  register: boolean,
) {
  const parameters = { isComingFromDesactivate: false, email, password, register };
  page.navigateToModulePage(ModulesConstants.MODULE_2FA, "entercode", false, parameters);
}
