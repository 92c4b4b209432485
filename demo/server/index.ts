/*
 * Starts the demo server from environment variables and prints what a person needs to try it:
 * address, sign-in, codes and the list of mails. With LIVE_APP set, these lines wait until the
 * bundler answers there.
 */
import { resolve } from "node:path";
import { setTimeout } from "node:timers/promises";
import { demoAccounts } from "../data/accounts";
import { waitingOrders } from "../data/pastOrders";
import { restaurantMenu } from "../data/restaurantMenu";
import { createServer } from "./app";

// ServerOptions tells what these do. LIVE_APP is where the bundler serves the app, with live reload; empty for a phone.
const { HOST, LIVE_APP, ORIGIN, PORT, SITE, TOKEN_LIFE } = process.env;

/** The bundler takes its time to begin. */
async function untilItAnswers(address: string) {
  // A refused connection and an error status both lead to another try half a second later, with no
  // limit to the tries.
  while (!(await fetch(address).catch(() => undefined))?.ok) await setTimeout(500);
}

// An unset TOKEN_LIFE stays undefined, because Number would make it NaN, which the server's `??`
// doesn't replace.
createServer({
  port: Number(PORT || 8090),
  host: HOST,
  origin: ORIGIN,
  site: SITE && resolve(SITE),
  tokenLife: TOKEN_LIFE ? Number(TOKEN_LIFE) : undefined,
}).then(
  async ({ origin, world }) => {
    const member = demoAccounts[0];
    if (LIVE_APP) await untilItAnswers(LIVE_APP);
    if (LIVE_APP !== "") console.log(`Wildmere is open at ${LIVE_APP ?? origin}`);
    console.log(`Sign in with ${member?.email} and the password ${member?.password}`);
    console.log(`With orders that wait for their check-in: ${waitingOrders.email}`);
    console.log(`Promo code of the restaurants: ${restaurantMenu.coupons.flatMap(({ code }) => code ?? [])}`);
    console.log(`A friend's card, to send points to: ${world.accounts[1]?.user.loyaltyCard.code}`);
    console.log(`E-mails that the park would send: ${origin}/demo/mails`);
  },
  (error: Error) => {
    // Only a failed start lands here, such as a port that is taken.
    console.error(`The park stays closed: ${error.message}`);
    process.exit(1);
  },
);
