import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from "react-native-fbsdk-next";
import { nativeKeys } from "./nativeKeys";
import { requestTracking } from "./trackingPermission";

export interface FacebookAccount {
  id: string;
  first_name: string;
  last_name: string;
  /** Absent when the visitor does not share it. */
  email?: string;
}

/** Fails also on an iPhone whose owner lets nobody follow them: the token that it then gets reads no account. */
export async function logInWithFacebook(permissions: string[]): Promise<"finished" | "cancelled"> {
  if (!nativeKeys.facebook) throw new Error("This build has no settings for the Facebook sign-in");
  if (!(await requestTracking())) throw new Error("Facebook may not follow the visitor");
  // Before iOS 17 the library does not ask the phone.
  await Settings.setAdvertiserTrackingEnabled(true);
  // It refuses another person than the one whose token it holds.
  LoginManager.logOut();
  const { isCancelled } = await LoginManager.logInWithPermissions(permissions);
  return isCancelled ? "cancelled" : "finished";
}

/** The token of the visitor who last signed in. */
export async function readFacebookToken(): Promise<string | undefined> {
  if (!nativeKeys.facebook) return undefined;
  return (await AccessToken.getCurrentAccessToken())?.accessToken;
}

/** The fields are one text, their names separated by commas. */
export function readFacebookAccount(token: string, fields: string): Promise<FacebookAccount> {
  return new Promise((resolve, reject) => {
    const request = new GraphRequest(
      "/me",
      {
        httpMethod: "GET",
        version: "v2.5",
        parameters: { fields: { string: fields }, access_token: { string: token } },
      },
      (error, account) => (error ? reject(error) : resolve(account as unknown as FacebookAccount)),
    );
    new GraphRequestManager().addRequest(request).start();
  });
}

/** Lets Facebook follow the visitor who agreed to it. */
export async function startFacebookTracking(): Promise<void> {
  if (!nativeKeys.facebook) return;
  Settings.initializeSDK();
  await Settings.setAdvertiserTrackingEnabled(true);
}
