import {
  Application,
  type ContentViewModel,
  type ErrorCallback,
  type HttpFailure,
  Managers,
} from "framework";
import { ErrorManagementHelper, ErrorTrevixType, firstError, LoginOperation } from "platform-client";
import { oneAtATime } from "../Common/Helpers/hearOut";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";

export interface Credentials {
  email: string;
  password: string;
}

type Page = Pick<ContentViewModel, "isMounted">;
type Grant = (operation: LoginOperation, language: string, accept: () => void, refuse: ErrorCallback) => void;

/** The password grant; `code` is the second factor. */
export const signInWithPassword = (
  page: Page,
  { email, password, code = "" }: Credentials & { code?: string },
  onSuccess: () => void,
  onFailure: ErrorCallback,
) =>
  ask(page, onSuccess, onFailure, (operation, language, ...callbacks) =>
    operation.login(email, password, code, language, ...callbacks),
  );

/** For a member who is signed in, and stays so whatever comes of it. */
export const confirmPassword = (
  page: Page,
  { email, password }: Credentials,
  onSuccess: () => void,
  onFailure: ErrorCallback,
) => {
  // Only a right password leads to the question for a code, which is for a new sign-in.
  const refuse: ErrorCallback = (failure) => (asksSecondFactor(failure) ? onSuccess() : onFailure(failure));
  ask(page, onSuccess, refuse, (operation, language, ...callbacks) =>
    operation.confirmPassword(email, password, language, ...callbacks),
  );
};

/** One of the callbacks runs, unless the visitor has left the page. */
function ask(page: Page, onSuccess: () => void, onFailure: ErrorCallback, send: Grant) {
  const { language } = Application.current.resolve(Managers.LANGUAGE_MANAGER);
  oneAtATime(
    page,
    "sign in",
    (release) =>
      new Promise<void>((end) => {
        const answered = () => {
          release();
          end();
        };
        const accept = () => {
          answered();
          onSuccess();
        };
        const refuse: ErrorCallback = (failure) => {
          answered();
          onFailure(failure);
        };
        send(new LoginOperation(() => page.isMounted), language, accept, refuse);
      }),
  );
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
