/*
 * Turns the typed form into a registration request, sends it and asks the visitor about an address
 * that is already known. The view model calls the three steps in that order, and a yes to the
 * question starts again from the first with the address confirmed.
 */
import { Application, type HttpFailure, Managers } from "framework";
import { RegisterOperation, type RegisterRequest } from "platform-client";
import { PopupGenericView } from "../Common/Popups/PopupGenericView";
import { TwoButtonPopup } from "../Common/Popups/TwoButtonPopup";
import { registerOnce } from "./registerOnce";

export interface RegisterForm {
  firstname: string;
  lastname: string;
  email: string;
  password: string;
  confirmpassword: string;
  /** Of a loyalty card that the new member brings along. */
  code?: string;
  /**
   * Not read by registerRequest from the form; the caller passes it in the extras when its box is
   * ticked.
   */
  friendLoyaltyCode?: string;
  confirmemail?: string;
}

/** The popup has slid away by then. */
const BEFORE_RETRY = 500;

/**
 * An empty card code leaves the loyalty card out altogether. The extras are spread last, so they
 * would win over a field of the same name.
 */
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

/**
 * The address is what registerOnce knows earlier attempts by. Mind the order of the callbacks: it
 * hands over the error first, while the operation takes success first.
 */
export const sendRegistration = (
  page: object,
  request: RegisterRequest,
  onFailure: (failure?: HttpFailure) => void,
  onAnswer: (answer: unknown) => void,
) =>
  registerOnce(
    page,
    request.email,
    (onError, onSuccess) => new RegisterOperation().register(request, onSuccess, onError),
    onFailure,
    onAnswer,
  );

/** Whether the known address is the visitor's own. */
export function askAboutKnownAddress(registerConfirmed: () => void) {
  // Just the right button has a handler here, and it waits 500 milliseconds before registering
  // again.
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
