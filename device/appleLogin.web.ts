import type * as phone from "./appleLogin";
import { benchAccount } from "./benchAccount";

export const logInWithApple: typeof phone.logInWithApple = async () => benchAccount("apple");
