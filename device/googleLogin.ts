import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { Platform } from "react-native";
import { nativeKeys } from "./nativeKeys";

export interface GoogleAccount {
  user: { id: string; email: string; givenName: string | null; familyName: string | null };
  idToken: string | null;
}

let isConfigured = false;

/** Without a client id, and on iOS without its URL scheme, every sign-in fails. */
export function configureGoogleLogin(clientId: string): void {
  const isIos = Platform.OS === "ios";
  isConfigured = Boolean(clientId && (!isIos || nativeKeys.googleOnIos));
  if (isConfigured)
    GoogleSignin.configure({ webClientId: clientId, ...(isIos && { iosClientId: clientId }) });
}

/** Fails also when the visitor cancels, or on a phone without the Google services. */
export async function logInWithGoogle(): Promise<GoogleAccount> {
  if (!isConfigured) throw new Error("This build has no settings for the google sign-in");
  await GoogleSignin.hasPlayServices();
  // Android would take the account of the last sign-in again, without asking.
  await GoogleSignin.signOut();
  const answer = await GoogleSignin.signIn();
  if (answer.type !== "success") throw new Error("The google sign-in was cancelled");
  return answer.data;
}
