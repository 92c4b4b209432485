import { resolve } from "node:path";
import { demoAccounts } from "../data/accounts";
import { waitingOrders } from "../data/pastOrders";
import { restaurantMenu } from "../data/restaurantMenu";
import { createServer } from "./app";

// ServerOptions tells what these do.
const { HOST, ORIGIN, PORT, SITE, TOKEN_LIFE } = process.env;

createServer({
  port: Number(PORT || 8090),
  host: HOST,
  origin: ORIGIN,
  site: SITE && resolve(SITE),
  tokenLife: TOKEN_LIFE ? Number(TOKEN_LIFE) : undefined,
}).then(
  ({ origin, world }) => {
    const member = demoAccounts[0];
    console.log(`Wildmere is open at ${origin}`);
    console.log(`Sign in with ${member?.email} and the password ${member?.password}`);
    console.log(`With orders that wait for their check-in: ${waitingOrders.email}`);
    console.log(`Promo code of the restaurants: ${restaurantMenu.coupons.flatMap(({ code }) => code ?? [])}`);
    console.log(`A friend's card, to send points to: ${world.accounts[1]?.user.loyaltyCard.code}`);
    console.log(`E-mails that the park would send: ${origin}/demo/mails`);
  },
  (error: Error) => {
    console.error(`The park stays closed: ${error.message}`);
    process.exit(1);
  },
);
