import type { BenchAnswers } from "device/bench";
import type { PushPayload } from "device/push";
import { ActionTypes } from "platform-client";

/** Modules and pages to which no screen of the park leads. */
export const links = ["benefits", "news", "stores", "ordering", "reorder", "advanced/main", "settings/faq"];

/** The ids are those of the first member's benefits. */
export const pushes: Record<string, PushPayload> = {
  Message: { actionType: ActionTypes.SIMPLEMESSAGE, title: "Wildmere", message: "Le parc ferme à 18 h." },
  Booster: { actionType: ActionTypes.OPENBOOSTER, actionId: "205" },
  Coupon: { actionType: ActionTypes.OPENCOUPON, actionId: "121" },
  Reward: { actionType: ActionTypes.OPENREWARD, actionId: "101" },
  Voucher: { actionType: ActionTypes.OPENVOUCHER, actionId: "301" },
  News: { actionType: ActionTypes.OPENNEWS, actionId: "501" },
  Coins: { actionType: ActionTypes.RECIEVEDPOINTS, points: 50 },
  "Card scanned": { actionType: ActionTypes.IDSCANNED },
  "Coupon scanned": { actionType: ActionTypes.COUPONSCANNED },
  "Reward scanned": { actionType: ActionTypes.REWARDSCANNED },
};

/** Accounts that show what they are for in the kit alone, under these of its settings. */
export const kitAccounts: Record<string, string> = {
  "twofactor@wildmere.example": "“Two-factor sign-in”, V2",
  "unconfirmed@wildmere.example": "“Address to be confirmed”",
  "migrated@wildmere.example": "V2",
  "olduser@wildmere.example": "second “Consent scheme”",
  "changed@wildmere.example": "second “Consent scheme”, V2",
};

export const languages = { Français: "fr-BE", Nederlands: "nl-BE", English: "en-GB" };

const name = { givenName: "Sam", familyName: "Janssens" };

/** What each provider answers when it lets somebody in. */
export const providerAccounts = {
  apple: { user: "apple-sam", email: "sam@apple.example", fullName: name, identityToken: "apple-sam" },
  facebook: { id: "facebook-sam", first_name: "Sam", last_name: "Janssens", email: "sam@facebook.example" },
  google: { user: { id: "google-sam", email: "sam@google.example", ...name }, idToken: "google-sam" },
} satisfies BenchAnswers;
