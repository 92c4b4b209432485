/*
 * Makes sign-in codes and new passwords, stores them in the account and records the mail that
 * carries them in `world.mails`, in which confirmation addresses are recorded too.
 */
import { randomInt } from "node:crypto";
import { subjects } from "../../data/mails";
import type { Account, World } from "../world";

/** No e-mail leaves this machine: GET /demo/mails shows what would have been sent. */
const send = (world: World, { email, user }: Account, about: keyof typeof subjects, text: string) =>
  world.mails.push({ to: email, subject: subjects[about][user.language], text });

export function sendCode(world: World, account: Account) {
  // The upper bound is exclusive, so the code always has six digits, 100000 to 999999.
  account.access.code = String(randomInt(100000, 1000000));
  send(world, account, "code", account.access.code);
}

export function sendNewPassword(world: World, account: Account) {
  // Replaces the old password at once.
  account.password = `Wildmere-${randomInt(1000, 10000)}`;
  send(world, account, "password", account.password);
}

export const sendConfirmation = (world: World, account: Account) =>
  send(world, account, "confirmation", `${world.origin}/demo/confirm/${account.id}`);
