import { Application, type HttpFailure, Managers } from "framework";
import {
  ErrorTrevixType,
  firstError,
  hasNoAnswer,
  RegisterOperation,
  type RegisterRequest,
} from "platform-client";
import { hearOut } from "../Common/Helpers/hearOut";
import { PopupGenericView } from "../Common/Popups/PopupGenericView";
import { TwoButtonPopup } from "../Common/Popups/TwoButtonPopup";

export interface RegisterForm {
  firstname: string;
  lastname: string;
  email: string;
  password: string;
  confirmpassword: string;
  /** Of a loyalty card that the new member brings along. */
  code?: string;
  friendLoyaltyCode?: string;
  confirmemail?: string;
}

/** The answer when the park's outside member system knows the address, and the visitor was not asked yet. */
export const KNOWN_ADDRESS = "mailExistInPalvern";

/** The popup has slid away by then. */
const BEFORE_RETRY = 500;

export const registerRequest = (
  form: RegisterForm,
  isMailConfirmed: boolean,
  extras: Pick<RegisterRequest, "friendLoyaltyCode" | "optins" | "oldEmail">,
): RegisterRequest => ({
  isMailConfirmed,
  firstName: form.firstname,
  lastName: form.lastname,
  email: form.email,
  password: form.password,
  confirmPassword: form.confirmpassword,
  loyaltyCard: form.code ? { code: form.code, points: 0 } : undefined,
  language: Application.current.resolve(Managers.LANGUAGE_MANAGER).language,
  acceptPushNotifications: true,
  ...extras,
});

/** By the page: the address that it has registered, or may have, since no answer came. */
const registered = new WeakMap<object, string>();

/**
 * An address may be taken by the very account that this page has made: its sign-in has failed then, or the answer was
 * lost. The sign-in that follows shows.
 */
export const sendRegistration = (
  page: object,
  request: RegisterRequest,
  onFailure: (failure?: HttpFailure) => void,
  onAnswer: (answer: unknown) => void,
) =>
  hearOut(
    page,
    "register",
    (onError, onSuccess) => new RegisterOperation().register(request, onSuccess, onError),
    (failure) => {
      const isTaken = firstError(failure)?.key === ErrorTrevixType.LoginError;
      if (hasNoAnswer(failure)) registered.set(page, request.email);
      else if (isTaken && registered.get(page) === request.email) return onAnswer(undefined);
      onFailure(failure);
    },
    (answer) => {
      if (answer !== KNOWN_ADDRESS) registered.set(page, request.email);
      onAnswer(answer);
    },
  );

/** Whether the known address is the visitor's own. */
export function askAboutKnownAddress(registerConfirmed: () => void) {
  Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(
    <PopupGenericView height={40} minHeight={370}>
      <TwoButtonPopup
        title="register.popup.emailexistin.title"
        description="register.popup.emailexistin.description"
        titleButtonLeft="register.popup.emailexistin.leftbutton"
        titleButtonRight="register.popup.emailexistin.rightbutton"
        onPressRightButton={() => setTimeout(registerConfirmed, BEFORE_RETRY)}
      />
    </PopupGenericView>,
  );
}
