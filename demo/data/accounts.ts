import type { DemoAccount } from "../server/platform/accounts";

const password = "Savanne-2024";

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
];

/** Members of the park's former card system who have no account yet. */
export const formerMembers = [
  { firstName: "Arthur", lastName: "Dubois", email: "arthur.dubois@wildmere.example" },
  { firstName: "Fien", lastName: "Maes", email: "fien.maes@wildmere.example" },
];
