import * as Apple from "expo-apple-authentication";

export interface AppleAccount {
  /** Stays the same at every sign-in. */
  user: string;
  /** Told at the first sign-in only, like the name. */
  email?: string | null;
  fullName?: { givenName?: string | null; familyName?: string | null } | null;
  identityToken: string | null;
}

/** Fails also when the visitor cancels. */
export function logInWithApple(): Promise<AppleAccount> {
  return Apple.signInAsync({
    requestedScopes: [Apple.AppleAuthenticationScope.EMAIL, Apple.AppleAuthenticationScope.FULL_NAME],
  });
}
