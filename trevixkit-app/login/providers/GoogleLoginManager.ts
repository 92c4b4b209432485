import { configureGoogleLogin, type GoogleAccount, logInWithGoogle } from "device/googleLogin";

/** Signs in with Google. The page built last puts its own handlers in place of the hooks. */
export class GoogleLoginManager {
  /** What fails in here, also later on, ends in `onLoginFailed`. */
  onLoginSuccess = (_account: GoogleAccount): unknown => undefined;

  onLoginFailed = (_error: unknown): void => {};

  constructor(webClientId: string) {
    configureGoogleLogin(webClientId);
  }

  async attemptGoogleLogin(): Promise<void> {
    try {
      const account = await logInWithGoogle();
      await this.onLoginSuccess(account);
    } catch (error) {
      this.onLoginFailed(error);
    }
  }
}
