/*
 * In a browser, configuring does nothing, and a sign-in answers with what `benchAccount` gives for
 * "google".
 */
import { benchAccount } from "./bench/benchAccount";
import type * as phone from "./googleLogin";

export const configureGoogleLogin: typeof phone.configureGoogleLogin = () => {};

export const logInWithGoogle: typeof phone.logInWithGoogle = async () => benchAccount("google");
