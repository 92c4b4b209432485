/** @jest-environment node */
import { ApiEndpoints as E } from "../../platform-client/ApiEndpoints";
import { demoAccounts } from "../data/accounts";
import { createServer, type ServerOptions } from "./app";
import { client } from "./platform/client";

/**
 * createServer is async, so the type is what its promise resolves to.
 */
type Server = Awaited<ReturnType<typeof createServer>>;
const servers: Server[] = [];
/**
 * Taken by position, so the order in demoAccounts matters: the first signs in with its password
 * alone, and each of the next three is refused for a reason of its own.
 */
const [lena, unconfirmed, twoFactor, migrated] = demoAccounts;

async function start(options?: ServerOptions) {
  const server = await createServer(options);
  servers.push(server);
  return server;
}

// splice(0) hands over the whole list and leaves it empty, so the next test starts with none and
// no server is closed twice.
afterEach(() => Promise.all(servers.splice(0).map((server) => server.close())));

type Verb = "GET" | "POST" | "PUT" | "DELETE";

/**
 * Speaks JSON to any address of the server, so the path has to carry its own /platform or /demo.
 * Without a token or a body the matching header stays out as well. The tenant goes along each
 * time, because calls under /platform are refused without it.
 */
async function send(server: Server, verb: Verb, path: string, token?: string, body?: unknown) {
  const response = await fetch(`${server.origin}${path}`, {
    method: verb,
    headers: {
      "tenant-id": client.tenant,
      ...(token && { authorization: `Bearer ${token}` }),
      ...(body !== undefined && { "content-type": "application/json" }),
    },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const reply = await response.json();
  return { status: response.status, data: reply.data, key: reply.Errors?.[0].key, reply };
}

/**
 * Posts the form as it stands: names and values are joined without any encoding, so a caller must
 * first encode whatever could hold an ampersand, a plus or a percent sign.
 */
async function grant(server: Server, form: Record<string, string>) {
  const response = await fetch(`${server.origin}/platform/app/Connect/Token`, {
    method: "POST",
    headers: { "content-type": "application/x-www-form-urlencoded", "tenant-id": client.tenant },
    body: Object.entries(form)
      .map(([name, value]) => `${name}=${value}`)
      .join("&"),
  });
  return { status: response.status, ...(await response.json()) };
}

/**
 * A plus becomes %2B and then %252B. Reading the form takes off one layer and leaves %2B, so the
 * server still has a second layer to undo.
 */
const twice = (text: string) => encodeURIComponent(encodeURIComponent(text));

/**
 * Encodes the username and password here because grant does not. The code field is added only when
 * a code is given.
 */
const passwordGrant = (username: string, password: string, code = "") => ({
  grant_type: "password",
  username: twice(username),
  password: twice(password),
  client_id: "app",
  client_secret: client.secret,
  scope: "app_api",
  ...(code && { code }),
});

async function signIn(server: Server, { email, password } = lena) {
  return (await grant(server, passwordGrant(email, password))).access_token as string;
}

test("every address of the table has an answer", async () => {
  const server = await start();
  // Tries up to twenty requests, four verbs with five endings each, and stops at the first reply
  // that does not say UnknownAddress. A refusal counts as an answer too: these requests carry no
  // tenant, so being turned away for that already shows that the route exists.
  const answers = async (path: string) => {
    for (const method of ["GET", "POST", "PUT", "DELETE"] as const) {
      for (const suffix of ["", "/1", "/1/2", "/ActivateById/1", "/Claim"]) {
        const response = await fetch(`${server.origin}/platform/${path}${suffix}`, { method });
        if (!(await response.text()).includes("UnknownAddress")) return true;
      }
    }
    return false;
  };
  const silent: string[] = [];
  for (const [name, path] of Object.entries(E)) if (!(await answers(path))) silent.push(name);
  expect(silent).toEqual([]);
});

test("a name with a plus and a password with a percent sign get in, encoded twice", async () => {
  const server = await start();
  // The password holds signs that mean something in a form: & ends a field, % starts an escape and
  // + reads as a space.
  const person = {
    email: "jan+zoo@wildmere.example",
    password: "100% Zèbre+&=",
    firstName: "Jan",
    lastName: "Smit",
  };
  await send(server, "POST", `/platform/${E.POST_TX_REGISTER}`, undefined, {
    ...person,
    confirmPassword: person.password,
    isMailConfirmed: false,
    acceptPushNotifications: true,
    language: "nl-BE",
  });

  // signIn wants the shape of a demo account, which lena fills up; person is spread last, so its
  // e-mail and password win.
  const token = await signIn(server, { ...lena, ...person });

  const { data } = await send(server, "GET", `/platform/${E.GET_TX_USER}`, token);
  expect(data).toMatchObject({ firstName: "Jan", email: person.email, language: "nl-BE" });
});

// A wrong password and an account with two factors share the key LoginError, so the last column
// asks for two_factor in the message to tell them apart.
test.each([
  ["a wrong password", passwordGrant(lena.email, "wrong"), "LoginError", ""],
  [
    "an address not confirmed",
    passwordGrant(unconfirmed.email, unconfirmed.password),
    "UnauthorizedClient",
    "",
  ],
  ["two factors", passwordGrant(twoFactor.email, twoFactor.password), "LoginError", "two_factor"],
  [
    "an account from the old system",
    passwordGrant(migrated.email, migrated.password),
    "ForgotPasswordEmailSentForUsersMigration",
    "",
  ],
  [
    "an unknown refresh token",
    { grant_type: "refresh_token", client_id: "app", client_secret: client.secret, refresh_token: "x" },
    "invalid_grant",
    "",
  ],
])("a grant refused for %s names the reason", async (_reason, form, key, message) => {
  const { status, Errors, access_token } = await grant(await start(), form);
  expect({ status, key: Errors[0].key, access_token }).toEqual({ status: 400, key, access_token: undefined });
  expect(Errors[0].errors[0].message).toContain(message);
});

test("the code from the e-mail opens an account with two factors, once", async () => {
  const server = await start();
  await send(server, "POST", `/platform/${E.POST_TX_USER_SENDTWOFACTORCODE}`, undefined, {
    email: twoFactor.email,
  });
  // The newest mail is the last one, and its whole text is used as the code.
  const mails = await (await fetch(`${server.origin}/demo/mails`)).json();
  const form = passwordGrant(twoFactor.email, twoFactor.password, mails.at(-1).text);

  expect((await grant(server, form)).access_token).toBeDefined();
  expect((await grant(server, form)).Errors[0].key).toBe("LoginError");
});

test("an expired token is told by 401, and a refresh token serves once", async () => {
  // With a life of 0 the access token has expired by the time it is used, while the refresh token
  // from the same grant still works.
  const server = await start({ tokenLife: 0 });
  const { access_token, refresh_token } = await grant(server, passwordGrant(lena.email, lena.password));
  expect((await send(server, "GET", `/platform/${E.GET_TX_USER}`, access_token)).status).toBe(401);

  // Without a longer life the renewed token would expire at once too, and the 200 below could not
  // be reached.
  await send(server, "POST", "/demo/token-life", undefined, { ms: 60_000 });
  const refresh = {
    grant_type: "refresh_token",
    client_id: "app",
    client_secret: client.secret,
    refresh_token,
  };
  const renewed = await grant(server, refresh);
  expect((await send(server, "GET", `/platform/${E.GET_TX_USER}`, renewed.access_token)).status).toBe(200);
  expect((await grant(server, refresh)).status).toBe(400);
});

test("a Google account is unknown, signs up, and then signs in with its token", async () => {
  const server = await start();
  const exists = () =>
    send(server, "POST", `/platform/${E.POST_TX_USER_OPENIDEXIST}`, undefined, {
      providerKey: "g-7",
      loginProvider: "Google",
      email: "mia@wildmere.example",
    });
  const form = {
    grant_type: "googleAuth",
    client_id: "google",
    client_secret: client.secret,
    scope: "app_api",
    token: "t-7",
  };
  expect((await exists()).data).toBe(false);
  expect((await grant(server, form)).status).toBe(400);

  // The id has to equal the providerKey that exists asks for, and the token the one in the form;
  // the two checks below depend on one each.
  await send(server, "POST", `/platform/${E.POST_TX_REGISTER_GOOGLE}`, undefined, {
    id: "g-7",
    token: "t-7",
    email: "mia@wildmere.example",
    givenName: "Mia",
    familyName: "Jacobs",
    language: "en-GB",
  });

  expect((await exists()).data).toBe(true);
  expect((await grant(server, form)).access_token).toBeDefined();
});

test("a member looks at rewards for free, and pays when the till reads the code", async () => {
  const server = await start();
  const token = await signIn(server);
  const get = async (path: string) => (await send(server, "GET", `/platform/${path}`, token)).data;
  const before = (await get(E.GET_TX_USER)).loyaltyCard.points;
  const rewards = await get(E.GET_L_REWARD);
  // Counts on the order of the demo rewards: the first lies within the member's points, the last
  // beyond them. The next line checks this, so changed data fails there and not further down.
  const [reward, dear] = [rewards[0], rewards.at(-1)];
  expect([reward.isUnlocked, dear.isUnlocked]).toEqual([true, false]);

  const code = await get(`${E.GET_L_REWARDCONSUMPTION}/ActivateById/${reward.id}`);
  // Asking again gives the same code and still costs nothing; the points leave the card only when
  // the till reads the code.
  expect(await get(`${E.GET_L_REWARDCONSUMPTION}/ActivateById/${reward.id}`)).toBe(code);
  expect((await get(E.GET_TX_USER)).loyaltyCard.points).toBe(before);
  const refused = await send(
    server,
    "GET",
    `/platform/${E.GET_L_REWARDCONSUMPTION}/ActivateById/${dear.id}`,
    token,
  );
  expect(refused).toMatchObject({ status: 400, key: "NotEnoughPoints" });

  await send(server, "POST", "/demo/till", undefined, { code });

  const history = await get(E.GET_L_HISTORY);
  expect(history[0]).toMatchObject({
    title: "history.reward",
    subtitle: reward.title,
    points: -reward.points,
  });
  expect((await get(E.GET_TX_USER)).loyaltyCard.points).toBe(before - reward.points);
  // The points of all entries add up to the balance, so a movement that reaches the card but not
  // the history, or the reverse, fails here.
  expect(history.reduce((sum: number, { points }: { points: number }) => sum + points, 0)).toBe(
    before - reward.points,
  );
  expect((await send(server, "POST", "/demo/till", undefined, { code })).status).toBe(400);
});

test("a temporary card is new at each call, and earns points for a minute", async () => {
  const server = await start();
  const token = await signIn(server);
  const card = async () =>
    (await send(server, "GET", `/platform/${E.GET_L_TEMPORARYLOYALTYCARD}`, token)).data;
  const till = (code: string) => send(server, "POST", "/demo/till", undefined, { code, amount: 10 });
  const [first, second] = [await card(), await card()];
  expect(second.code).not.toBe(first.code);
  expect((await till(first.code)).status).toBe(200);

  // The server runs in this process, so the mocked clock holds for it too. expiryDate comes
  // without a zone; the Z has it read as UTC, and 1000 ms more lands just past the end.
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.parse(`${second.expiryDate}Z`) + 1000);
  const late = await till(second.code);
  // Restored before the check, so that a failure there cannot leave the clock standing still for
  // later tests.
  clock.mockRestore();
  expect(late.key).toBe("LoyaltyCardUnknown");
});

test("a scratched prize becomes a coupon, and a full card can be claimed once", async () => {
  const server = await start();
  const token = await signIn(server);
  const coupons = async () =>
    (await send(server, "GET", `/platform/${E.GET_L_COUPONS}`, token)).data.map(
      ({ id }: { id: number }) => id,
    );

  // The constants hold only a path, so one with GET in its name serves for a PUT here.
  const voucher = (await send(server, "PUT", `/platform/${E.GET_L_VOUCHERCONSUMPTION}/301`, token)).data;
  const [game] = voucher.voucherConsumptions;
  expect(game).toMatchObject({ isUsed: true, hasWon: true });
  expect(await coupons()).toContain(Number(game.prizeData));

  const claim = () =>
    send(server, "POST", `/platform/${E.GET_L_SAVINGCARDCONSUMPTION}/Claim`, token, { id: 402 });
  expect((await claim()).data).toEqual({ points: 75, couponId: 0 });
  expect((await claim()).key).toBe("CardNotFull");
});

test("lists come in the member's language, and in the path's for a visitor", async () => {
  const server = await start();
  const token = await signIn(server);
  const title = async (path: string, who?: string) =>
    (await send(server, "GET", `/platform/${path}`, who)).data[0].title;

  await send(server, "PUT", `/platform/${E.POST_TX_USER_CHANGELANGUAGE}/nl-BE`, token);

  expect(await title(E.GET_L_REWARD, token)).toBe("Een warme drank");
  expect(await title(`${E.GET_L_REWARD_ANONYMOUS}/en-GB`)).toBe("A hot drink");
});

test("an old copy of the profile brings no spent points back, and a taken address is refused", async () => {
  const server = await start();
  const token = await signIn(server);
  const path = `/platform/${E.GET_TX_USER}`;
  const { data: user } = await send(server, "GET", path, token);
  // Mixes what must be kept, a new first name and a field the profile did not have, with a balance
  // that must be ignored: 9999 points go out, and the old number has to come back.
  const change = {
    ...user,
    firstName: "Leen",
    loyaltyCard: { ...user.loyaltyCard, points: 9999 },
    hobby: "owls",
  };
  await send(server, "PUT", path, token, change);
  expect((await send(server, "GET", path, token)).data).toEqual({
    ...user,
    firstName: "Leen",
    hobby: "owls",
  });

  const taken = await send(server, "PUT", path, token, { ...user, email: twoFactor.email });
  expect(taken).toMatchObject({ status: 400, key: "EmailAlreadyUsed" });
});

test("faults strike the closest path until they are taken back", async () => {
  const server = await start();
  const fault = (body: object) => send(server, "POST", "/demo/faults", undefined, body);
  const faqs = `/platform/${E.GET_TX_FAQS}/fr-BE`;
  // Returns the raw reply, since send would trip over HTML, and gives up after two seconds, so
  // that a silent server cannot hold up the test.
  const read = (path: string) =>
    fetch(`${server.origin}${path}`, {
      headers: { "tenant-id": client.tenant },
      signal: AbortSignal.timeout(2000),
    });

  await fault({ path: "*", mode: "nonsense" });
  // Both faults now cover the faqs. This one wins over * because its path is closer, though it is
  // only the beginning of the address asked for.
  await fault({ path: "/platform/app/api/tx/faqs", mode: "refuse", status: 409, key: "Closed" });
  expect(await send(server, "GET", faqs)).toMatchObject({ status: 409, key: "Closed" });
  expect(await (await read(`/platform/${E.GET_TX_TRANSLATIONS}`)).text()).toContain("<html>");

  await fault({ path: "/platform/app/api/tx/faqs", mode: "silent", ms: 10 });
  await expect(read(faqs)).rejects.toThrow();

  // Taking back * lifts the fault on the faqs as well, not just the general one.
  await fault({ path: "*", mode: "none" });
  expect((await send(server, "GET", faqs)).status).toBe(200);

  const seen = await (await read("/demo/requests")).json();
  // The fault call made between these two requests does not show up in the list. Status 0 marks
  // the request that got no answer.
  expect(seen.slice(-2)).toMatchObject([
    { method: "GET", path: faqs, status: 0 },
    { method: "GET", path: faqs, status: 200 },
  ]);
});

test("an unknown address fails loudly, so that no page waits for ever", async () => {
  const server = await start();
  const answer = await send(server, "GET", "/platform/app/api/tx/nowhere");
  expect(answer).toMatchObject({ status: 500, key: "UnknownAddress" });
});
