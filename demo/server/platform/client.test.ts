/** @jest-environment node */
import { get } from "node:http";
import { ApiEndpoints as E } from "../../../platform-client/ApiEndpoints";
import { demoAccounts } from "../../data/accounts";
import { createServer } from "../app";
import { client } from "./client";

let server: Awaited<ReturnType<typeof createServer>>;
// Each test gets a new server whose first account is signed in already: the token is put straight
// into the world, valid for a minute, so most rows need no grant. The web identity is there for
// the rows that use byWeb.
beforeEach(async () => {
  server = await createServer();
  const [account] = server.world.accounts;
  account.access.identities.web = { id: "w-1", token: "w-1" };
  server.world.tokens.set("lena", { account, expires: Date.now() + 60_000 });
});
afterEach(() => server.close());

type Fields = Record<string, string | undefined>;
/**
 * The round trip through JSON drops keys whose value is undefined, so a row can take a header or
 * form field away by setting it to undefined. Passed on directly, it would be sent as the text
 * "undefined".
 */
const given = (fields: Fields) => JSON.parse(JSON.stringify(fields)) as Record<string, string>;

/**
 * A path without a leading slash is taken to lie under /platform/. The changes come last and so
 * override the usual headers. For a form the content type is left out, because fetch sets it
 * itself.
 */
async function send(method: string, path: string, body?: unknown, changes: Fields = {}) {
  const isForm = body instanceof URLSearchParams;
  const response = await fetch(`${server.origin}${path.startsWith("/") ? "" : "/platform/"}${path}`, {
    method,
    headers: given({
      "tenant-id": client.tenant,
      authorization: "Bearer lena",
      "content-type": isForm ? undefined : "application/json",
      ...changes,
    }),
    body: isForm ? body : JSON.stringify(body),
  });
  const reply = await response.json();
  // Folds the reply into one text that the table can compare, such as "400 TenantUnknown".
  return { ...reply, outcome: reply.Errors ? `${response.status} ${reply.Errors[0].key}` : "served" };
}

/** As another machine of the network. */
function sendFromPhone(path: string) {
  // The property set on the socket hides the real remote address, while the local one stays as it
  // is, so the two differ as they would for another machine. It works only for connections opened
  // after this line.
  server.app.server.on("connection", (socket) => {
    Object.defineProperty(socket, "remoteAddress", { value: "192.168.1.20" });
  });
  return send("GET", path);
}

/** `fetch` knows a server by its address alone. */
const openAs = (host: string) =>
  new Promise<{ outcome: string }>((resolve) => {
    // Only the status is kept, so the row that uses this expects a bare 403 without a key.
    get(server.origin, { headers: { host } }, ({ statusCode }) => resolve({ outcome: `${statusCode}` }));
  });

const post = (path: string, body: unknown) => send("POST", path, body);
const profile = (headers: Fields) => send("GET", E.GET_TX_USER, undefined, headers);

const [{ email, password }] = demoAccounts;
const token = (form: Fields) =>
  post("app/Connect/Token", new URLSearchParams(given({ client_secret: client.secret, ...form })));
const signIn = (form: Fields = {}) =>
  token({ grant_type: "password", username: email, password, client_id: "app", scope: "app_api", ...form });
const byWeb = { grant_type: "webIdentifierAuth", client_id: "web", identifier: "w-1" };
/**
 * Makes a full grant first and then offers its refresh token under client_id, which lets a row
 * name one client for the grant and another for the refresh.
 */
const refresh = async (grant: Fields, client_id: string) =>
  token({ grant_type: "refresh_token", client_id, refresh_token: (await signIn(grant)).refresh_token });

/**
 * A complete registration that would be served; a row changes one field to get its refusal.
 */
const register = (changes: Fields) =>
  post(E.POST_TX_REGISTER, {
    isMailConfirmed: false,
    firstName: "Jan",
    lastName: "Smit",
    email: "jan@wildmere.example",
    password: "Girafe-2025",
    confirmPassword: "Girafe-2025",
    language: "nl-BE",
    acceptPushNotifications: true,
    ...changes,
  });

/**
 * Further arguments are lines themselves and become the choices within this one, to any depth.
 */
const line = (posId: string, ...productLink: object[]) => ({ posId, quantity: 1, productLink });
/**
 * Validation refuses a restaurant that takes no orders, so the default must be one that does
 * whenever the tests run.
 */
const ALWAYS_OPEN = 4;
const save = (products: object[], basket: object = {}) =>
  post(E.POST_MO_BASKET, { id: 0, storeId: ALWAYS_OPEN, orderType: 2, products, ...basket });
/**
 * Saves first and validates by the id that comes back, so the basket must be one that saving
 * accepts. An unknown product is refused on saving already, a missing choice only here.
 */
const validate = async (products: object[], basket?: object) =>
  send("GET", `${E.GET_MO_VALIDATEBASKET}/${(await save(products, basket)).data.id}`);
const discount = line("2000000900");
/**
 * The code has to be given before the basket is saved, or the discount line is refused with
 * PromoCodeNotGiven.
 */
const withCode = async (products: object[]) => {
  await post(E.POST_MO_PROMOCODE, { code: "SAVANE" });
  return save(products);
};
/**
 * Every choice but the dessert's own is made, so a refusal can only come from inside the dessert.
 */
const box = (dessert: object) =>
  line(
    "explorer-box",
    line("explorer-main", line("fries")),
    line("menu-drink", line("water")),
    line("menu-dessert", dessert),
  );
const tickets = { storeId: 1, orderType: 1 };

const MISSING = "400 MemberMissing";

// The third column holds functions and not promises, so that each request starts inside its test,
// after beforeEach has made the server. In the row for another site, %64 is an encoded d: the
// address still reaches the /demo/ route, and the check must hold for that spelling too.
test.each<[string, string, () => Promise<{ outcome: string }>]>([
  ["no tenant", "400 TenantUnknown", () => profile({ "tenant-id": undefined })],
  ["another tenant", "400 TenantUnknown", () => profile({ "tenant-id": "1" })],
  ["a bare token", "401 NotABearerToken", () => profile({ authorization: "lena" })],
  ["a guest", "served", () => send("GET", E.GET_TX_TRANSLATIONS, undefined, { authorization: "" })],
  ["a grant without the secret", "400 invalid_client", () => signIn({ client_secret: undefined })],
  ["a grant without a scope", "400 invalid_scope", () => signIn({ scope: undefined })],
  ["a refresh by the same client", "served", () => refresh({}, "app")],
  ["a refresh by another client", "400 invalid_client", () => refresh({}, "google")],
  ["a refresh as Google after the web's grant", "served", () => refresh(byWeb, "google")],
  ["a refresh as the app after the web's grant", "400 invalid_client", () => refresh(byWeb, "app")],

  [
    "a new password misspelt",
    MISSING,
    () => post(E.POST_TX_USER_CHANGEPASSWORD, { OldPassword: password, password }),
  ],
  ["a whole registration", "served", () => register({})],
  ["an empty registration", MISSING, () => post(E.POST_TX_REGISTER, {})],
  ["a confirmation that differs", "400 PasswordsDiffer", () => register({ confirmPassword: "Girafe" })],
  ["no provider's key", MISSING, () => post(E.POST_TX_USER_OPENIDEXIST, { loginProvider: "Apple" })],
  ["a forgotten password misspelt", MISSING, () => post(E.POST_TX_USER_FORGETPASSWORD, { email })],
  ["notifications off", "served", () => send("PUT", `${E.PUT_TX_NOTIFICATIONS}/false`, false)],
  ["the switch without its body", MISSING, () => send("PUT", `${E.PUT_TX_NOTIFICATIONS}/false`)],
  ["no language", "400 LanguageUnknown", () => send("PUT", `${E.POST_TX_USER_CHANGELANGUAGE}/undefined`)],
  ["tracking choices as a bare list", MISSING, () => post(E.POST_TX_TRACKING_COOKIE_VALUE, [])],
  [
    "no tracking choices",
    "served",
    () => post(E.POST_TX_TRACKING_COOKIE_VALUE, { trackingCookieValues: [] }),
  ],

  ["a ticket in a restaurant", "400 ProductUnknown", () => save([line("day-adult")])],
  ["an unknown option", "400 ProductUnknown", () => save([line("fries", line("sauce", line("caviar")))])],
  ["an unknown order type", "400 OrderTypeUnknown", () => save([], { orderType: 0 })],
  ["a discount without its code", "400 PromoCodeNotGiven", () => save([discount])],
  ["a discount twice", "400 PromoCodeTwice", () => withCode([discount, discount])],
  [
    "every choice made",
    "served",
    () => validate([box(line("small-ice-cream", line("flavour", line("vanilla"))))]),
  ],
  ["a choice missing", "400 ChoiceMissing", () => validate([line("waffle")])],
  ["a nested choice missing", "400 ChoiceMissing", () => validate([box(line("small-ice-cream"))])],
  ["a reward without its drink", "400 ChoiceMissing", () => validate([line("101")])],
  ["a closed restaurant", "400 StoreTakesNoOrders", () => validate([line("water")], { storeId: 7 })],
  ["tickets without their day", "400 VisitDayMissing", () => validate([line("day-adult")], tickets)],
  [
    "tickets for a day",
    "served",
    () => validate([line("day-adult")], { ...tickets, remark: "2031-07-14T00:00:00.000Z" }),
  ],
  [
    "no payment method",
    MISSING,
    async () => post(E.POST_MO_PAYMENT, { basketId: (await save([line("water")])).data.id }),
  ],

  ["a page of the demo", "served", () => send("GET", "/demo/requests", undefined, { origin: server.origin })],
  [
    "another site",
    "403 ForeignOrigin",
    () => send("GET", "/%64emo/requests", undefined, { origin: "http://elsewhere.example" }),
  ],
  ["the app under another name", "403", () => openAs("elsewhere.example")],
  ["another machine", "403 ForeignMachine", () => sendFromPhone("/demo/requests")],
  ["a phone that runs the app", "served", () => sendFromPhone(E.GET_TX_TRANSLATIONS)],
  ["a sandboxed page", "403 ForeignOrigin", () => send("POST", "/demo/faults", {}, { origin: "null" })],
])("%s: %s", async (_request, outcome, ask) => {
  expect((await ask()).outcome).toBe(outcome);
});
