/*
 * Gives the bench's account; without one the promise rejects.
 */
import type * as phone from "./appleLogin";
import { benchAccount } from "./bench/benchAccount";

export const logInWithApple: typeof phone.logInWithApple = async () => benchAccount("apple");
