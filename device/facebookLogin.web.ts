/*
 * Plays the sign-in from the bench's one answer: cancelling is an outcome, a failure rejects, and
 * an account supplies both token and profile.
 */
import { benchAnswer } from "./bench";
import { benchAccount } from "./bench/benchAccount";
import type * as phone from "./facebookLogin";

export const logInWithFacebook: typeof phone.logInWithFacebook = async () => {
  if ((benchAnswer("facebook") ?? "cancelled") === "cancelled") return "cancelled";
  benchAccount("facebook"); // fails when the sign-in does
  return "finished";
};

/**
 * Without an account in the answer this rejects, where the phone's form can give undefined.
 */
export const readFacebookToken: typeof phone.readFacebookToken = async () =>
  `facebook-${benchAccount("facebook").id}`;

export const readFacebookAccount: typeof phone.readFacebookAccount = async () => benchAccount("facebook");

export const startFacebookTracking: typeof phone.startFacebookTracking = async () => {};
