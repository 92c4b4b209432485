import { showAlert } from "device/alert";
import { type HttpFailure, translate } from "framework";

/** The body of a refused request. Some replies write the list's name with a small letter. */
export interface ErrorEnvelope {
  Errors?: ErrorItem[];
  errors?: ErrorItem[];
}

export interface ErrorItem {
  /** The code of the error, and the translation key of its text. */
  key?: string;
  errors?: { message?: string; exception?: { message?: string; Message?: { error?: string } } }[];
}

export type HapticType = "notificationSuccess" | "notificationError";

const ERROR_TITLE = "Error";
const CONFIRMATION_COLOR = "#4BB543";

const shownMessages = new Set<string>();

/** Several requests that fail together say the same thing: one alert says it for all. */
function alertOnce(title: string | undefined, message: string) {
  if (shownMessages.has(message)) return;
  shownMessages.add(message);
  const free = () => shownMessages.delete(message);
  showAlert(title, message, [{ text: "OK", onPress: free }], { onDismiss: free });
}

const textOf = (key: string) => translate(key) || `[${key}]`;

function isConfirmation(color = "", haptic?: HapticType) {
  const confirmations = [CONFIRMATION_COLOR, ErrorManagementHelper.successColor()];
  return (
    haptic === "notificationSuccess" ||
    confirmations.some((confirmation) => confirmation.toLowerCase() === color.toLowerCase())
  );
}

/**
 * Tells the user how a call ended. The onboarding puts toasts in place of both alerts while it is open: so
 * look them up here at each call, and use no `this` in them.
 */
export class ErrorManagementHelper {
  /** The colour in which the app kit shows a success. The kit sets it. */
  static successColor = () => "#54B015";

  /** The usual error callback. `raw` shows the server's own text in place of the translated key. */
  static getTrevixError = (failure?: HttpFailure, raw = false) => {
    const error = firstError(failure);
    const text = raw ? error?.errors?.[0]?.message : error?.key;
    if (raw && isText(text)) alertOnce(ERROR_TITLE, text);
    else alertOnce(ERROR_TITLE, textOf(isText(text) ? text : "generic.error"));
  };

  /** Shows a message of the app. The colour and the haptic kind tell a confirmation from an error. */
  static getErrorWithKey = (key: string, color?: string, haptic?: HapticType) => {
    alertOnce(isConfirmation(color, haptic) ? undefined : ERROR_TITLE, textOf(key));
  };
}

function errorsOf(failure?: HttpFailure) {
  const body = failure?.response?.data as ErrorEnvelope | null | undefined;
  return body?.Errors ?? body?.errors;
}

/** What the server said first, if it answered in its own form: anything may stand in the body. */
export const firstError = (failure?: HttpFailure): ErrorItem | undefined => errorsOf(failure)?.[0];

/**
 * Without an answer nobody knows what the platform has done: the request may have arrived all the same. A gateway that
 * has given up waiting and the sign-in page of a Wi-Fi speak in the platform's place, and know no more.
 */
export function hasNoAnswer(failure?: HttpFailure) {
  if (!failure) return false;
  const status = failure.response?.status ?? 0;
  return !(status >= 400 && status < 500) && !Array.isArray(errorsOf(failure));
}

/** The key of a text that is true only once the platform has refused; else that of the general error. */
export const refusalText = (failure: HttpFailure | undefined, key: string) =>
  hasNoAnswer(failure) ? "generic.error" : key;

const isText = (text: unknown): text is string => typeof text === "string" && text !== "";
