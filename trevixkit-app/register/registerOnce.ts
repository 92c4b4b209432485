import type { ErrorCallback, HttpFailure, SuccessCallback } from "framework";
import { ErrorTrevixType, firstError, hasNoAnswer } from "platform-client";
import { hearOut } from "../Common/Helpers/hearOut";

/** The answer when the park's outside member system knows the address, and the visitor was not asked yet. */
export const KNOWN_ADDRESS = "mailExistInPalvern";

/**
 * Those that this visitor has sent, by an address or a provider's id, unless they were refused. Each has made an
 * account, or may have: its answer is still to come, or was lost.
 */
const registrations = new Set<{ who: string }>();

/**
 * An address may be taken by the very account that the visitor has just made: its sign-in has failed then, or the
 * answer was lost or has not come before the visitor left the page and tried again. The sign-in that follows shows.
 */
export function registerOnce(
  page: object,
  who: string,
  send: (onError: ErrorCallback, onSuccess: SuccessCallback<unknown>) => Promise<unknown>,
  onFailure: (failure?: HttpFailure) => void,
  onAnswer: (answer: unknown) => void,
) {
  const registration = { who };
  return hearOut(
    page,
    "register",
    (onError, onSuccess) => {
      registrations.add(registration);
      return send(onError, onSuccess);
    },
    (failure) => {
      if (!hasNoAnswer(failure)) registrations.delete(registration);
      const isTaken = firstError(failure)?.key === ErrorTrevixType.LoginError;
      const isOwn = [...registrations].some((other) => other.who === who);
      if (isTaken && isOwn) onAnswer(undefined);
      else onFailure(failure);
    },
    (answer) => {
      if (answer === KNOWN_ADDRESS) registrations.delete(registration);
      onAnswer(answer);
    },
  );
}
