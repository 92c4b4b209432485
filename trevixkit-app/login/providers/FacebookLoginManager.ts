import {
  type FacebookAccount,
  logInWithFacebook,
  readFacebookAccount,
  readFacebookToken,
} from "device/facebookLogin";
import { Manager } from "framework";

/**
 * Signs in with Facebook. The page built last puts its own handlers in place of the hooks, and hears the
 * answer also when another page has asked.
 */
export class FacebookLoginManager extends Manager {
  onLoginError = (error: unknown): void => console.log("An error occurred while logging in: ", error);

  onLoginCancelled = (): void => console.log("Login was cancelled");

  onLoginFinished = (): void => {
    console.log("Login successful");
    const fail = (error: unknown) => this.onLoginInfoError(error);
    this.getAccessTokenData().then(
      (token) =>
        this.getUserInfoFromToken(
          token,
          "first_name,last_name,email",
          (account) => this.onLoginInfoResponse(account),
          fail,
        ),
      fail,
    );
  };

  onLoginInfoResponse = (_account: FacebookAccount): void => {};

  onLoginInfoError = (error: unknown): void => console.log(error);

  attemptFacebookLogin(permissions: string[]): void {
    logInWithFacebook(permissions).then(
      (outcome) => (outcome === "cancelled" ? this.onLoginCancelled() : this.onLoginFinished()),
      (error) => this.onLoginError(error),
    );
  }

  /** The token of whoever signed in last. */
  async getAccessTokenData(): Promise<string> {
    return (await readFacebookToken()) ?? "";
  }

  /** The fields are one text, their names separated by commas. */
  getUserInfoFromToken(
    token: string,
    fields: string,
    onSuccess: (account: FacebookAccount) => void,
    onError: (error: unknown) => void,
  ): void {
    readFacebookAccount(token, fields).then(onSuccess, onError);
  }
}
