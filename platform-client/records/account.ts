import type { GDPRModules } from "../enums";

export interface LoyaltyCard {
  code: string;
  points: number;
}

/** The signed-in user. The profile page sends the whole record back, fields unknown here included. */
export interface User {
  firstName: string;
  lastName: string;
  email: string;
  /** Only in the copy that the profile page edits. */
  password?: string;
  language?: string;
  loyaltyCard?: LoyaltyCard;
  isTwoFactorEnabled?: boolean;
  /** The advanced profile has been filled in. */
  isAdvanced?: boolean;
  /** Answers by the name of the question. */
  advancedProfile?: AdvancedProfileAnswers;
  acceptPushNotifications?: boolean;
  [field: string]: unknown;
}

export interface AdvancedProfileAnswers {
  /** Ids of stores, as texts. */
  FavoriteStores?: string[];
  [question: string]: unknown;
}

export interface DeviceInfo {
  platform: "iOS" | "Android";
  versionPlatform: string;
  versionApp: string;
}

export interface OpenIdExistRequest {
  /** The user's id at the provider. */
  providerKey: string;
  loginProvider: "Facebook" | "Apple" | "Google";
  email?: string | null;
}

export interface PasswordChange {
  oldPassword: string;
  newPassword: string;
}

export interface ForgottenEmailRequest {
  firstname: string;
  lastname: string;
}

export interface RegisterRequest {
  /** True once the user has confirmed an e-mail that an outside member system knows already. */
  isMailConfirmed: boolean;
  firstName: string;
  lastName: string;
  email: string;
  password: string;
  confirmPassword: string;
  loyaltyCard?: LoyaltyCard;
  language: string;
  acceptPushNotifications: boolean;
  friendLoyaltyCode?: string;
  optins?: Optin[];
  oldEmail?: string;
}

interface SocialRegistration {
  email?: string | null;
  language: string;
  loyaltyCard?: LoyaltyCard;
  optins?: Optin[];
}

export interface FacebookRegisterRequest extends SocialRegistration {
  accessToken: string;
  facebookId: string;
  firstName: string;
  lastName: string;
}

export interface AppleRegisterRequest extends SocialRegistration {
  /** The identity token. */
  jwtRaw: string | null;
  userId: string;
  firstName: string | null;
  lastName: string | null;
}

export interface GoogleRegisterRequest extends SocialRegistration {
  id: string;
  /** The ID token. */
  token?: string;
  givenName?: string;
  familyName?: string;
}

export type SocialRegisterRequest = FacebookRegisterRequest | AppleRegisterRequest | GoogleRegisterRequest;

/** A consent of the second scheme. */
export interface Optin {
  id: number;
  moduleId: GDPRModules;
  translationKey?: string | null;
  legalTextIds?: number[] | null;
  isChecked: boolean;
  isMandatory: boolean;
  hasChanged: boolean;
}

export interface Optins {
  optins: Optin[];
  isOldUser?: boolean;
}

interface TranslatedText {
  translationValues: { language: { key: string }; value: string }[];
}

export interface TrackingCookieType {
  id: number;
  name: string;
  title: TranslatedText;
  description: TranslatedText;
}

/** Whether the user accepts one type of tracking cookies. The platform keeps the choices under a guid. */
export interface TrackingCookieValue {
  trackingCookieTypeId: number;
  accepted: boolean;
  guid?: string;
  trackingCookieType?: TrackingCookieType;
}
