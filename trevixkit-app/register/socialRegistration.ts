import type { AppleAccount } from "device/appleLogin";
import type { FacebookAccount } from "device/facebookLogin";
import type { GoogleAccount } from "device/googleLogin";
import { Application, Managers } from "framework";
import type {
  AppleRegisterRequest,
  FacebookRegisterRequest,
  GoogleRegisterRequest,
  Optin,
} from "platform-client";

/** What a sign-up page adds to the account of a social network. */
export interface SocialRegistrationExtras {
  /** Code of a loyalty card that the new member brings along. */
  cardCode?: string;
  /** The consents of the second scheme. */
  optins?: Optin[];
}

/** Values without content are left out of the request, unless they are null. */
const shared = ({ cardCode, optins }: SocialRegistrationExtras) => ({
  language: Application.current.resolve(Managers.LANGUAGE_MANAGER).language,
  loyaltyCard: cardCode ? { code: cardCode, points: 0 } : undefined,
  optins,
});

/** The e-mail address is the one that the visitor typed, where Facebook told none. */
export const facebookRegistration = (
  account: FacebookAccount,
  accessToken: string,
  { email, ...extras }: SocialRegistrationExtras & { email?: string } = {},
): FacebookRegisterRequest => ({
  ...shared(extras),
  accessToken,
  email: email || account.email,
  facebookId: account.id,
  firstName: account.first_name,
  lastName: account.last_name,
});

/** Apple tells address and name only when somebody signs in to this app for the first time. */
export function appleRegistration(
  { email, fullName, identityToken, user }: AppleAccount,
  extras: SocialRegistrationExtras = {},
): AppleRegisterRequest {
  return {
    ...shared(extras),
    email: email ?? null,
    firstName: fullName ? (fullName.givenName ?? null) : "",
    lastName: fullName ? (fullName.familyName ?? null) : "",
    jwtRaw: identityToken,
    userId: user,
  };
}

export const googleRegistration = (
  { user, idToken }: GoogleAccount,
  extras: SocialRegistrationExtras = {},
): GoogleRegisterRequest => ({
  ...shared(extras),
  email: user.email,
  familyName: user.familyName ?? undefined,
  givenName: user.givenName ?? undefined,
  id: user.id,
  token: idToken ?? undefined,
});
