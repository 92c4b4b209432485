import type { ErrorCallback, HttpFailure, SuccessCallback } from "framework";
import { ErrorTrevixType, firstError, hasNoAnswer } from "platform-client";
import { hearOut } from "../Common/Helpers/hearOut";

/** The answer when the park's outside member system knows the address, and the visitor was not asked yet. */
export const KNOWN_ADDRESS = "mailExistInPalvern";

/** By an address or a provider's id: whom this visitor has registered, or may have, since no answer came. */
const registered = new Set<string>();

/**
 * An address may be taken by the very account that the visitor has just made: its sign-in has failed then, or the
 * answer was lost. The sign-in that follows shows.
 */
export const registerOnce = (
  page: object,
  who: string,
  send: (onError: ErrorCallback, onSuccess: SuccessCallback<unknown>) => Promise<unknown>,
  onFailure: (failure?: HttpFailure) => void,
  onAnswer: (answer: unknown) => void,
) =>
  hearOut(
    page,
    "register",
    send,
    (failure) => {
      const isTaken = firstError(failure)?.key === ErrorTrevixType.LoginError;
      if (hasNoAnswer(failure)) registered.add(who);
      else if (isTaken && registered.has(who)) return onAnswer(undefined);
      onFailure(failure);
    },
    (answer) => {
      if (answer !== KNOWN_ADDRESS) registered.add(who);
      onAnswer(answer);
    },
  );
