import { GoogleSignin } from "@react-native-google-signin/google-signin";

export interface GoogleAccount {
  user: { id: string; email: string; givenName: string | null; familyName: string | null };
  idToken: string | null;
}

export function configureGoogleLogin(webClientId: string): void {
  GoogleSignin.configure({ webClientId });
}

/** Fails also when the visitor cancels, or on a phone without the Google services. */
export async function logInWithGoogle(): Promise<GoogleAccount> {
  await GoogleSignin.hasPlayServices();
  const answer = await GoogleSignin.signIn();
  if (answer.type !== "success") throw new Error("The google sign-in was cancelled");
  return answer.data;
}
