// What many checks do: press, follow links, sign in, and tell the back end how to behave.
import { randomUUID } from "node:crypto";
import { type APIRequestContext, expect, type Locator, type Page, type Request } from "@playwright/test";
import { demoAccounts } from "../demo/data/accounts";
import demoSettings from "../demo/settings.json";
import type { Bench } from "../device/bench";
import { ApiEndpoints } from "../platform-client/ApiEndpoints";

type Scope = Page | Locator;

export const button = (scope: Scope, name: string) => scope.getByRole("button", { name, exact: true });
export const heading = (scope: Scope, name: string) => scope.getByRole("heading", { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole("textbox", { name, exact: true });
export const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
export const box = (page: Page, name: string | RegExp) => page.getByRole("checkbox", { name });
export const radio = (page: Page, name: string) => page.getByRole("radio", { name });
export const dialog = (page: Page) => page.getByRole("dialog");
export const press = (scope: Scope, name: string) => button(scope, name).click();

/** For what slides in: until it rests, the press could end beside it. */
export async function pressAtRest(control: Locator) {
  await expect(control.locator("..")).toHaveCSS("transform", /^(none|matrix\(1, 0, 0, 1, 0, 0\))$/);
  await control.click();
}

/** The path behind the language code, such as "member/login". */
export const expectRoute = (page: Page, route: string) =>
  expect.poll(() => page.evaluate(() => window.bench?.route.split("/").slice(2).join("/"))).toBe(route);

/** Exactly one alert, with this text. It is closed. */
export async function expectAlert(page: Page, text: string) {
  const alert = page.getByRole("alertdialog");
  await expect(alert).toContainText(text);
  await alert.getByRole("button").click();
  await expect(alert).toHaveCount(0);
}

export const openLink = (page: Page, path: string) =>
  page.evaluate((url) => window.bench?.openLink(url), `wildmere://${path}`);

/** Not while a sheet is still leaving, which would take the press. */
export async function pressBack(page: Page) {
  await expect(page.locator("[role=dialog][inert]")).toHaveCount(0);
  await page.evaluate(() => window.bench?.pressBack());
}

/** The app returns to the foreground. */
export const comeBack = (page: Page) => page.evaluate(() => window.bench?.setAppState("active"));

export const deliverPush = (page: Page, payload: Parameters<Bench["deliverPush"]>[0]) =>
  page.evaluate((sent) => window.bench?.deliverPush(sent), payload);

export const setLanguage = (page: Page, language: string) =>
  page.evaluate((code) => window.bench?.setLanguage(code), language);

/** The scanner that is open reads this code. */
export const scan = (page: Page, text: string) => page.evaluate((code) => window.bench?.scan(code), text);

/** The addresses that the app has handed to the phone, the newest last. */
export const opened = (page: Page) => page.evaluate(() => window.bench?.opened ?? []);

export const setFault = (request: APIRequestContext, fault: object) =>
  request.post("/demo/faults", { data: fault });

export const refuse = (request: APIRequestContext, path: string, fault: object = {}) =>
  setFault(request, { path: `/platform/${path}`, mode: "refuse", ...fault });

/** The platform gives this answer in place of its own, at an address that ends in `path` or goes on below it. */
export const answerWith = (page: Page, path: string, data: unknown) =>
  page.route(
    (url) => `${url.pathname}/`.includes(`/${path}/`),
    (route) => route.fulfill({ json: { data } }),
  );

/** The till reads a code: a benefit's is spent, a loyalty card's earns a point for each euro of `amount`. */
export const atTheTill = async (request: APIRequestContext, data: { code: string; amount?: number }) =>
  expect(await request.post("/demo/till", { data })).toBeOK();

/** What the page asks from now on at addresses that hold `path`. The list grows. */
export function watchRequests(page: Page, path: string) {
  const sent: Request[] = [];
  page.on("request", (request) => request.url().includes(path) && sent.push(request));
  return sent;
}

export const bodies = (sent: Request[]) => sent.map((request) => request.postDataJSON());

export const bodiesBy = (sent: Request[], method: string) =>
  bodies(sent.filter((request) => request.method() === method));

/**
 * Gives a function that waits until the platform has answered everything, also what its answers led to, but for as
 * many requests as a check holds back.
 */
export function watchTraffic(page: Page) {
  const open = new Set<Request>();
  page.on("request", (request) => request.url().includes("/platform/") && open.add(request));
  page.on("requestfinished", (request) => open.delete(request));
  page.on("requestfailed", (request) => open.delete(request));
  const drawn = () =>
    page.evaluate(() => new Promise((done) => requestAnimationFrame(() => setTimeout(done))));
  return (held = 0) =>
    expect
      .poll(async () => {
        if (open.size === held) await drawn();
        return open.size;
      })
      .toBe(held);
}

/**
 * A slow server that races no clock: requests to addresses that hold `path` wait until `release`, so that a check
 * can look at the page, or press again, for as long as it needs. Those that come after `atMost` of them pass.
 */
export async function hold(page: Page, path: string, method?: string, atMost = Number.POSITIVE_INFINITY) {
  const sent: Request[] = [];
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(
    (url) => url.href.includes(path),
    async (route) => {
      if (sent.length < atMost && (!method || route.request().method() === method)) {
        sent.push(route.request());
        await released;
      }
      await route.fallback();
    },
  );
  return { sent, release, reached: () => expect.poll(() => sent.length).toBeGreaterThan(0) };
}

/**
 * The platform does once what it is asked at addresses that hold `path`, and its answer never arrives: the line breaks
 * or, with a status, a gateway has given up waiting.
 */
export const loseAnswer = (page: Page, path: string, gatewayStatus?: number) =>
  page.route(
    (url) => url.href.includes(path),
    async (route) => {
      await route.fetch();
      if (gatewayStatus) await route.fulfill({ status: gatewayStatus, body: "<html>Gateway Timeout</html>" });
      else await route.abort();
    },
    { times: 1 },
  );

export interface Member {
  email: string;
  password: string;
}

export const firstMember: Member = demoAccounts[0];

/** One of the demo's own, by what stands before the "@" of its address. */
export const account = (name: string): Member =>
  demoAccounts.filter(({ email }) => email.startsWith(`${name}@`))[0];

/** What the platform wants with every call. */
export const platformHeaders = { "tenant-id": demoSettings.EXPO_PUBLIC_TENANT_ID };

/** With a member's token record. */
export const headersOf = (token: string) => ({
  ...platformHeaders,
  authorization: `Bearer ${JSON.parse(token).access_token}`,
});

export const newAddress = () => `${randomUUID().slice(0, 8)}@wildmere.example`;

export const password = "Girafe-2025";

/** The checks of one worker share a back end: one that changes an account registers its own. */
export async function newMember(request: APIRequestContext, person: object = {}): Promise<Member> {
  const data = {
    email: newAddress(),
    firstName: "Alex",
    lastName: "Martin",
    language: "fr-BE",
    password,
    confirmPassword: password,
    isMailConfirmed: false,
    acceptPushNotifications: true,
    ...person,
  };
  const path = `/platform/${ApiEndpoints.POST_TX_REGISTER}`;
  await expect(await request.post(path, { data, headers: platformHeaders })).toBeOK();
  return data;
}

/** The token record of a sign-in, as the app stores it. */
export async function tokenOf(request: APIRequestContext, { email, password }: Member) {
  const form = {
    grant_type: "password",
    client_id: demoSettings.EXPO_PUBLIC_CLIENT_ID,
    client_secret: demoSettings.EXPO_PUBLIC_CLIENT_SECRET,
    scope: "ordering_api app_api identity_api payment_api offline_access openid",
    username: email,
    password,
  };
  const answer = await request.post("/platform/app/Connect/Token", { form, headers: platformHeaders });
  await expect(answer).toBeOK();
  return answer.text();
}

/** Writes into the phone's storage before the app starts, once: what the app makes of it survives a restart. */
export async function store(page: Page, entries: Record<string, string>) {
  await page.goto("/demo/mails");
  await page.evaluate((all) => {
    for (const [key, value] of Object.entries(all)) localStorage.setItem(key, value);
  }, entries);
}

export const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key);

/** Opens the park's home as a visitor who has no account. */
export async function openHome(page: Page) {
  await page.goto("/");
  await press(page, "Passer");
  await expectRoute(page, "home/main");
}

export async function openHomeOfMember(page: Page, request: APIRequestContext, member = firstMember) {
  await store(page, { TOKEN: await tokenOf(request, member) });
  await page.goto("/");
  await expectRoute(page, "home/main");
}

/** Opens the kit's host with these of its choices (`demo/kit/choices.ts`), and with a member's token if given. */
export async function openKit(page: Page, choices: Record<string, string> = {}, token?: string) {
  await store(page, { "kit-host": JSON.stringify(choices), ...(token && { TOKEN: token }) });
  await page.goto("/kit");
  await expectRoute(page, "host/main");
}
