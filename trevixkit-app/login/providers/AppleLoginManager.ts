import { type AppleAccount, logInWithApple } from "device/appleLogin";
import { Manager } from "framework";

/** Signs in with Apple. The answer goes to the handlers that a page had put in place when it was asked for. */
export class AppleLoginManager extends Manager {
  /** What fails in here, also later on, ends in `onLoginFailed`. */
  onLoginSuccess = (_account: AppleAccount): unknown => undefined;

  onLoginFailed = (_error: unknown): void => {};

  attemptAppleLogin(): void {
    logInWithApple().then(this.onLoginSuccess).catch(this.onLoginFailed);
  }
}
