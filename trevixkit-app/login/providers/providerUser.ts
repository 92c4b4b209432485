import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { type OpenIdExistRequest, UserOperation } from "platform-client";
import type { RegisterManager } from "../../register/RegisterManager";

/** Whom a provider has vouched for. Pages hand it to each other as their parameters. */
export type ProviderUser =
  | { type: "facebook"; result: FacebookAccount; token: string }
  | { type: "apple"; result: AppleAccount }
  | { type: "google"; result: GoogleAccount };

export type Provider = ProviderUser["type"];

/** With `isAppleEmailText` an address that Apple keeps to itself goes out as the word "null". */
export function openIdRequest({ type, result }: ProviderUser, isAppleEmailText = false): OpenIdExistRequest {
  if (type === "facebook") return { providerKey: result.id, loginProvider: "Facebook", email: result.email };
  if (type === "google") {
    return { providerKey: result.user.id, loginProvider: "Google", email: result.user.email };
  }
  const email = result.email ?? null;
  return {
    providerKey: result.user,
    loginProvider: "Apple",
    email: isAppleEmailText ? String(email) : email,
  };
}

/** The platform says yes with 1, "1" or true. A check that fails counts as no. */
export async function hasAccount(request: OpenIdExistRequest) {
  return Number(await new UserOperation().itOpenIdExist(request)) === 1;
}

export function signIn(manager: RegisterManager, user: ProviderUser) {
  if (user.type === "facebook") manager.handleFacebookUserExists(user.token);
  else if (user.type === "apple") manager.handleAppleUserExists(user.result);
  else manager.handleGoogleUserExists(user.result.idToken ?? "");
}

/** Makes the account, then signs in. */
export function signUp(manager: RegisterManager, user: ProviderUser, cardCode?: string) {
  if (user.type === "facebook") manager.handleFacebookUserNotExists(user.result, user.token, cardCode);
  else if (user.type === "apple") manager.handleAppleUserNotExists(user.result, cardCode);
  else manager.handleGoogleUserNotExists(user.result, cardCode);
}
