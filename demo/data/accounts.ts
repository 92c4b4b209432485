/*
 * Supplies the demo's sign-in accounts as plain data: one shared password, and one entry for each
 * situation that a tester may want to meet. Most of what sets an entry apart sits in its optional
 * fields, such as access, user, purchases or membershipDaysLeft. Former members stand in a list of
 * their own, without a password or a language, since they have no account to sign in to.
 */
import type { DemoAccount } from "../server/platform/accounts";

/**
 * Shared by the entries below, so a change here changes the sign-in of the whole list at once.
 */
const password = "Savanne-2024";

/**
 * The part of an address before the @ often tells the case: "expiring" has 12 membership days
 * left, "twofactor" has isTwoFactorEnabled set. Give a new case an address of its own, as the
 * address tells two entries apart. In the "changed" entry the numbers are ids that also occur
 * among the optins in consents.ts: 1 and 4 are given, 2 is listed as changed. An entry without
 * optional fields, such as "hungry", is a plain member.
 */
export const demoAccounts: DemoAccount[] = [
  {
    email: "lena@wildmere.example",
    password,
    firstName: "Lena",
    lastName: "Peeters",
    language: "fr-BE",
    purchases: { 9: 84, 37: 112, 80: 94 },
  },
  {
    email: "unconfirmed@wildmere.example",
    password,
    firstName: "Noor",
    lastName: "Claes",
    language: "nl-BE",
    access: { status: "unconfirmed" },
  },
  {
    email: "twofactor@wildmere.example",
    password,
    firstName: "Hugo",
    lastName: "Lambert",
    language: "fr-BE",
    user: { isTwoFactorEnabled: true },
  },
  {
    email: "migrated@wildmere.example",
    password,
    firstName: "Emma",
    lastName: "Wood",
    language: "en-GB",
    access: { status: "migrated" },
  },
  {
    email: "olduser@wildmere.example",
    password,
    firstName: "Jules",
    lastName: "Renard",
    language: "fr-BE",
    access: { isOldUser: true },
  },
  {
    email: "changed@wildmere.example",
    password,
    firstName: "Alice",
    lastName: "Moreau",
    language: "fr-BE",
    access: { optins: { 1: true, 4: true }, changedOptins: [2] },
  },
  {
    email: "expiring@wildmere.example",
    password,
    firstName: "Victor",
    lastName: "Simon",
    language: "fr-BE",
    membershipDaysLeft: 12,
  },
  { email: "hungry@wildmere.example", password, firstName: "Mila", lastName: "Janssens", language: "fr-BE" },
];

/** Members of the park's former card system who have no account yet. */
export const formerMembers = [
  { firstName: "Arthur", lastName: "Dubois", email: "arthur.dubois@wildmere.example" },
  { firstName: "Fien", lastName: "Maes", email: "fien.maes@wildmere.example" },
];
