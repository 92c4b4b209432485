import { AuthManager, Managers } from "framework";
import { PlatformAddress } from "../PlatformAddress";
import { type Answer, startPlatform } from "../testPlatform";
import { LoginOperation } from "./login";

const TOKEN = { access_token: "a", refresh_token: "r", expires_in: 3600 };
const CLIENT =
  "client_secret=a%26b&scope=ordering_api%20app_api%20identity_api%20payment_api%20offline_access%20openid";

function start(answer: Answer | undefined) {
  const { application, requests } = startPlatform(() => answer);
  PlatformAddress.setUrlConstants("https://platform.test");
  PlatformAddress.setTenantId("wildmere");
  const storage = application.resolve(Managers.STORAGE_MANAGER);
  const auth = new AuthManager("", "app", "a&b", storage);
  application.register(Managers.AUTH_MANAGER, auth);
  return { requests, auth, storage };
}

type Login = (operation: LoginOperation, onSuccess: () => void, onError: () => void) => void;

/** The methods end before the answer comes: only the callbacks tell. */
const outcome = (login: Login) =>
  new Promise<unknown[]>((resolve) => {
    const tell =
      (name: string) =>
      (...args: unknown[]) =>
        resolve([name, ...args]);
    login(new LoginOperation(), tell("success"), tell("error"));
  });

const withPassword: Login = (operation, s, e) =>
  operation.login("jan+zoo@example.be", "é 1", "", "fr-BE", s, e);

beforeEach(() => localStorage.clear());

test.each<[string, Login, string, string | undefined]>([
  [
    "password",
    withPassword,
    `grant_type=password&username=jan%252Bzoo%2540example.be&password=%25C3%25A9%25201&client_id=app&${CLIENT}&language=fr-BE`,
    undefined,
  ],
  [
    "password with a two-factor code",
    (operation, s, e) => operation.login("jan", "p", "123456", "nl-BE", s, e),
    `grant_type=password&username=jan&password=p&client_id=app&${CLIENT}&code=123456&language=nl-BE`,
    undefined,
  ],
  [
    "kiosk",
    (operation, s, e) => operation.loginWithKiosk("jan@example.be", "p", s, e),
    "grant_type=password&username=jan%40example.be&password=p&client_id=kiosk&client_secret=a%26b&scope=ordering_api%20kiosk_api%20app_api%20identity_api%20payment_api%20openid",
    undefined,
  ],
  [
    "Facebook",
    (operation, s, e) => operation.loginWithFacebook("t/1=", s, e),
    `grant_type=facebookAuth&client_id=facebook&${CLIENT}&token=t%2F1%3D`,
    "facebook",
  ],
  [
    "Apple",
    (operation, s, e) => operation.loginWithApple("t", s, e),
    `grant_type=appleAuth&client_id=apple&${CLIENT}&token=t`,
    "apple",
  ],
  [
    "Google",
    (operation, s, e) => operation.loginWithGoogle("t", s, e),
    `grant_type=googleAuth&client_id=google&${CLIENT}&token=t`,
    "google",
  ],
  [
    "web identifier",
    (operation, s, e) => operation.loginWithWeb("i", s, e),
    `grant_type=webIdentifierAuth&client_id=web&${CLIENT}&identifier=i`,
    "google",
  ],
])("the %s grant", async (_name, login, form, connectionMethod) => {
  const { requests, auth, storage } = start({ status: 200, body: TOKEN });
  await storage.store("CONNECTION_METHOD", "that of the sign-in before");
  expect(await outcome(login)).toEqual(["success"]);
  expect(requests).toHaveLength(1);
  const [{ method, path, body, headers }] = requests;
  expect([method, path, body]).toEqual(["POST", "app/Connect/Token", form]);
  expect(headers["Content-Type"]).toBe("application/x-www-form-urlencoded");
  expect(headers["tenant-id"]).toBe("wildmere");
  expect(headers.Authorization).toBeUndefined();
  expect(auth.token).toEqual(TOKEN);
  expect(await storage.fetch("CONNECTION_METHOD")).toBe(connectionMethod);
});

const refusal = { Errors: [{ key: "UnauthorizedClient" }] };

test.each<[string, Answer | undefined, unknown]>([
  [
    "400",
    { status: 400, body: refusal },
    expect.objectContaining({ response: { status: 400, data: refusal } }),
  ],
  [
    "401",
    { status: 401, body: refusal },
    expect.objectContaining({ response: { status: 401, data: refusal } }),
  ],
  ["no answer", undefined, expect.objectContaining({ response: undefined })],
  ["an answer without a token", { status: 200, body: { note: 1 } }, { note: 1 }],
])("a grant that ends with %s leaves the user as they were", async (_case, answer, failure) => {
  const log = jest.spyOn(console, "log").mockImplementation();
  const { requests, auth } = start(answer);
  auth.token = TOKEN;
  expect(await outcome(withPassword)).toEqual(["error", failure]);
  expect(requests).toHaveLength(1);
  expect(auth.token).toBe(TOKEN);
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/jan|a%26b|password/);
  log.mockRestore();
});

const NEXT = { access_token: "n" };

test.each<[string, (auth: AuthManager) => void, boolean, object | undefined]>([
  ["after another user has signed in", (auth) => void auth.setToken(NEXT), true, NEXT],
  ["when the visitor has left the page", () => {}, false, undefined],
])("a grant that comes %s signs nobody in", async (_case, change, isAwaited, token) => {
  const { auth } = start({ status: 200, body: TOKEN });
  const heard = jest.fn();
  const operation = new LoginOperation(() => isAwaited);
  const answered = operation.genericLogin({}, heard, heard);
  change(auth);
  await answered;
  expect(heard).not.toHaveBeenCalled();
  expect(auth.token).toEqual(token);
});
