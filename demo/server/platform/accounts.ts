import { randomUUID } from "node:crypto";
import { demoAccounts } from "../../data/accounts";
import { newParkState } from "../park/parkState";
import { type Account, type Language, languageFrom, type World } from "../world";
import { type AccessState, newAccessState } from "./accessState";
import { movePoints, newLoyaltyState, recordPurchase } from "./loyaltyState";
import { newOrderingState } from "./orderingState";
import { join } from "./questionnaires";

export interface NewAccount {
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  language: Language;
  access?: Partial<AccessState>;
  /** Further fields of the profile. */
  user?: Record<string, unknown>;
}

/** An account that is there from the start, with a past. */
export interface DemoAccount extends NewAccount {
  /** What the member spent, in euros, by days ago. */
  purchases?: Record<number, number>;
  /** The member has joined the first programme, and that membership ends in so many days. */
  membershipDaysLeft?: number;
}

const welcomePoints = 50;

/** The platform's cards carry thirteen digits, the member's number at the end. */
const cardCode = (id: number) => `29${String(id).padStart(11, "0")}`;

export function addAccount(world: World, fresh: NewAccount, since = new Date()): Account {
  const id = Math.max(1000, ...world.accounts.map((account) => account.id)) + 1;
  const { email, firstName, lastName, language } = fresh;
  const account: Account = {
    id,
    email,
    password: fresh.password,
    user: {
      id,
      firstName,
      lastName,
      email,
      language: languageFrom(language),
      loyaltyCard: { code: cardCode(id), points: 0 },
      isTwoFactorEnabled: false,
      isAdvanced: false,
      advancedProfile: { FavoriteStores: [] },
      acceptPushNotifications: true,
      ...fresh.user,
    },
    access: { ...newAccessState(), ...fresh.access },
    loyalty: newLoyaltyState(),
    ordering: newOrderingState(),
    park: newParkState(),
  };
  world.accounts.push(account);
  movePoints(account, welcomePoints, "history.welcome", undefined, since);
  return account;
}

export const accountByEmail = (world: World, email: unknown) =>
  world.accounts.find((account) => account.email.toLowerCase() === String(email).trim().toLowerCase());

const daysAgo = (days: number) => new Date(Date.now() - days * 24 * 60 * 60 * 1000);

/** The first of these is the one to sign in with; the others show what can stand in the way. */
export function addDemoAccounts(world: World) {
  for (const { purchases = {}, membershipDaysLeft, ...fresh } of demoAccounts) {
    const account = addAccount(world, fresh, daysAgo(100));
    if (membershipDaysLeft) join(account, 1, randomUUID().toUpperCase(), {}, membershipDaysLeft);
    const oldestFirst = Object.entries(purchases).reverse();
    for (const [days, euros] of oldestFirst) recordPurchase(account, euros, daysAgo(Number(days)));
  }
}
