/** @jest-environment node */
import { createServer, type IncomingHttpHeaders } from "node:http";
import type { AddressInfo } from "node:net";
import { JSDOM } from "jsdom";
import { AuthManager } from "./AuthManager";
import { formPost } from "./formPost";
import { HttpManager } from "./HttpManager";
import type { HttpFailure } from "./httpClient";
import { StorageManager } from "./StorageManager";

// Jest lifts these mocks above the imports, so a factory has to fetch or build what it needs
// inside itself.
jest.mock("@react-native-async-storage/async-storage", () =>
  jest.requireActual("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("device/protectedStore", () => {
  const values = new Map<string, string>();
  return {
    protectedStore: {
      read: async (key: string) => values.get(key) ?? null,
      write: async (key: string, value: string) => void values.set(key, value),
      remove: async (key: string) => void values.delete(key),
    },
  };
});

interface Received {
  line: string;
  headers: IncomingHttpHeaders;
  body: string;
}
/** With `text` in place of `data` the body is no JSON. */
type Answer = { status: number; data?: unknown; text?: string };

let received: Received[] = [];
/** What the server answers; nothing cuts the connection. */
let answer: (request: Received) => Answer | undefined | Promise<Answer | undefined>;

/**
 * The body is read to its end before the request is recorded, so `received` holds whole requests
 * in order of arrival.
 */
const server = createServer(async (request, response) => {
  let body = "";
  for await (const piece of request) body += piece;
  const seen = { line: `${request.method} ${request.url}`, headers: request.headers, body };
  received.push(seen);
  const result = await answer(seen);
  // No answer stands for a lost connection: the socket is closed without a status.
  if (!result) return request.socket.destroy();
  response.writeHead(result.status, { "Content-Type": "application/json" });
  // An empty `text` is still sent as it is, because `??` passes over only null and undefined. With
  // neither field the body is empty.
  response.end(result.text ?? JSON.stringify(result.data));
});

let address: string;
let auth: AuthManager;
let http: HttpManager;
const notFound = jest.fn();
const unauthorized = jest.fn();
const wentWrong = jest.fn();
const noToken = jest.fn();
/**
 * The order is not found, unauthorized, went wrong; the triples in the tables below follow it.
 * `noToken` is counted apart.
 */
const hookCalls = () => [notFound, unauthorized, wentWrong].map((hook) => hook.mock.calls.length);

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so the address, and the managers that need it, can
  // only be made after this.
  await new Promise<void>((listening) => server.listen(0, "127.0.0.1", listening));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // Node has no `XMLHttpRequest` of its own. This one comes from a page at the server's address,
  // which keeps the requests within one origin.
  globalThis.XMLHttpRequest = new JSDOM("", { url: address }).window.XMLHttpRequest;
  auth = new AuthManager(`${address}/token`, "app", "s&cret", new StorageManager(), "park");
  const bearer = async () => {
    const token = await auth.getTokenFromDisk();
    return token && `Bearer ${token.access_token}`;
  };
  http = new HttpManager(`${address}/api/`, bearer, auth);
});

afterAll(() => server.close());

// One `http` and one `auth` serve the whole run, so the hooks are put back before each test: one
// test replaces a hook with its own. The mocks are cleared after the token, so that nothing
// reported while clearing it is counted.
beforeEach(async () => {
  await auth.clearToken();
  jest.clearAllMocks();
  received = [];
  Object.assign(http, { handleNotFound: notFound, handleUnauthorized: unauthorized });
  Object.assign(http, { handleSomethingWentWrong: wentWrong });
  auth.handleNoTokenFound = noToken;
});

// The second value given for a header replaces the first. Parameters go into the address
// unencoded, as "b=x=y" shows.
test("a request carries address, parameters, headers and JSON body", async () => {
  answer = () => ({ status: 201, data: { data: 7 } });
  http.addCustomHeader("tenant-id", "old");
  http.addCustomHeader("tenant-id", "park");
  const parameters = [
    { key: "a", value: 1 },
    { key: "b", value: "x=y" },
  ];

  // A body of `false` must still be sent, and the string "12" must arrive with its quotes, as
  // JSON.
  expect(await http.put("users/me", parameters, false)).toMatchObject({ status: 201, data: { data: 7 } });
  await http.post("text", [], "12");
  await http.get("users");

  expect(received.map(({ line, body }) => [line, body])).toEqual([
    ["PUT /api/users/me?a=1&b=x=y", "false"],
    ["POST /api/text", '"12"'],
    ["GET /api/users", ""],
  ]);
  expect(received[0].headers).toMatchObject({
    authorization: "",
    "tenant-id": "park",
    "content-type": "application/json",
  });
});

test.each([
  ["404", { status: 404 }, [1, 0, 0]],
  ["500", { status: 500, data: { Errors: [{ key: "Full" }] } }, [0, 0, 1]],
  ["a lost connection", undefined, [0, 0, 1]],
])("%s reaches one hook and gives nothing", async (_, result, calls) => {
  answer = () => result;
  expect(await http.get("zoo")).toBeUndefined();
  expect(hookCalls()).toEqual(calls);
});

// The server labels both as JSON though neither can be parsed, so the failure has to carry the raw
// text.
test.each([
  ["a page of a proxy", "<h1>Bad gateway</h1>"],
  ["an empty body", ""],
])("%s is handed on as text, with its status", async (_, text) => {
  answer = () => ({ status: 502, text });
  await http.get("zoo");
  expect(wentWrong.mock.calls[0][0].response).toEqual({ status: 502, data: text });
});

test("a failure tells its answer, but neither token nor body", async () => {
  answer = () => ({ status: 400, data: { Errors: [{ key: "UnauthorizedClient" }] } });
  await auth.setToken({ access_token: "t0ken" });
  await http.post("register", [], { password: "pa55" });
  const refused = await formPost(address, { password: "pa55" }).catch((failure: HttpFailure) => failure);

  // Both ways of sending are held to this: the answer's errors can be read from the failure, while
  // its JSON form, as a log might write it, shows nothing of what was sent.
  for (const failure of [wentWrong.mock.calls[0][0], refused]) {
    expect(failure.response).toEqual({ status: 400, data: { Errors: [{ key: "UnauthorizedClient" }] } });
    expect(JSON.stringify(failure)).not.toMatch(/t0ken|pa55/);
  }
});

// The first answer waits until the second request has arrived, so both are under way when the hook
// is replaced. If the hook were looked up only on failure, the first call's failure would be
// reported as "second heard first".
test("overlapping calls each report to the callback they were made with", async () => {
  let free = () => {};
  const first = new Promise<void>((resolve) => {
    free = resolve;
  });
  answer = async ({ line }) => {
    if (line.endsWith("first")) await first;
    else free();
    return { status: 500 };
  };
  const heard: string[] = [];
  const call = (path: string) => {
    http.handleSomethingWentWrong = ({ config }) =>
      heard.push(`${path} heard ${config.url?.split("/").pop()}`);
    return http.get(path);
  };
  await Promise.all([call("first"), call("second")]);
  expect(heard).toEqual(["second heard second", "first heard first"]);
});

test.each([
  ["404", { status: 404 }],
  ["401", { status: 401 }],
  ["a lost connection", undefined],
])("a quiet request keeps %s from the hooks", async (_, result) => {
  answer = () => result;
  const failed = jest.fn();
  expect(await http.quiet("post", "status", [], {}, failed)).toBeUndefined();
  expect(failed).toHaveBeenCalledTimes(1);
  // For a lost connection both sides are undefined: the failure then has no response.
  expect(failed.mock.calls[0][0].response?.status).toBe(result?.status);
  expect(hookCalls()).toEqual([0, 0, 0]);
});

// `http` was made without a time-out, yet its request must end after the 50 ms given to another
// manager, long before the answer at 500 ms.
test("the last time-out given holds for all managers", async () => {
  new HttpManager(address, async () => "", auth, 50);
  answer = () => new Promise((resolve) => setTimeout(() => resolve({ status: 200 }), 500));
  await http.get("slow");
  new HttpManager(address, async () => "", auth);
  expect(wentWrong.mock.calls[0][0].message).toMatch("50ms");
});

// Only a literal `true` counts; the empty object is truthy and still means not connected.
test.each([
  [true, "connected"],
  [false, "not connected"],
  [{}, "not connected"],
])("a ping answered %j means %s", async (data, expected) => {
  answer = () => ({ status: 200, data });
  const heard: string[] = [];
  await http.isConnected(
    undefined,
    () => heard.push("connected"),
    () => heard.push("not connected"),
  );
  expect(heard).toEqual([expected]);
  // A request that the check before has given up may arrive in this one.
  expect(received.map(({ line }) => line)).toContain("GET /api/Ping");
});

describe("a request answered 401", () => {
  // The characters "+", "&" and "%" would change a form's meaning unless encoded, so the token
  // tests the encoding as well.
  const old = { access_token: "old", refresh_token: "r+e&f%" };
  /** The server takes the token "new" only, which the refresh grants. */
  const expired =
    (replay: Answer, grant: Answer = { status: 200, data: { access_token: "new" } }) =>
    ({ line, headers }: Received) => {
      if (line === "POST /token") return grant;
      return headers.authorization === "Bearer new" ? replay : { status: 401 };
    };

  test("is sent once more with a refreshed token and the same body", async () => {
    answer = expired({ status: 200, data: "done" });
    await auth.setToken(old);
    // A remembered sign-in method becomes the client id of the refresh, here "google" in place of
    // "app".
    await auth.storage.store(auth.storage.PREFERENCES.CONNECTION_METHOD, "google");

    expect(await http.post("order", [], { name: "Zoë" })).toMatchObject({ status: 200, data: "done" });

    expect(received.map(({ line, body }) => [line, body])).toEqual([
      ["POST /api/order", '{"name":"Zoë"}'],
      [
        "POST /token",
        "grant_type=refresh_token&client_id=google&client_secret=s%26cret&refresh_token=r%2Be%26f%25",
      ],
      ["POST /api/order", '{"name":"Zoë"}'],
    ]);
    expect(received[1].headers).toMatchObject({
      "content-type": "application/x-www-form-urlencoded",
      "tenant-id": "park",
    });
    // The grant brings no refresh token, so the old one has to be kept, both in memory and in the
    // storage.
    const renewed = { ...old, access_token: "new" };
    expect(auth.token).toEqual(renewed);
    expect(await auth.storage.fetch("TOKEN")).toEqual(renewed);
  });

  const refused = { status: 400, data: { Errors: [] } };
  // The columns are the requests sent, the hook calls and the calls of `noToken`. Three requests
  // are the original, the refresh and the repeat; a second 401 must not start another refresh. A
  // refused refresh ends after two, as there is nothing to repeat with.
  test.each([
    ["refused again", expired({ status: 401 }), 3, [0, 1, 0], 0],
    ["then failing", expired({ status: 500 }), 3, [0, 0, 1], 0],
    ["then answered 204", expired({ status: 204 }), 3, [0, 0, 0], 1],
    ["with a refused refresh", expired({ status: 200 }, refused), 2, [0, 1, 0], 1],
  ])("%s gives nothing", async (_, answers, requests, calls, withoutToken) => {
    answer = answers;
    await auth.setToken(old);
    expect(await http.get("me")).toBeUndefined();
    expect(received).toHaveLength(requests);
    // No sign-in method is stored in this test, so the refresh goes out under the client id given
    // to `AuthManager`.
    expect(received[1].body).toContain("client_id=app");
    expect(hookCalls()).toEqual(calls);
    expect(noToken).toHaveBeenCalledTimes(withoutToken);
  });

  test("without a token refreshes nothing", async () => {
    answer = () => ({ status: 401 });
    await http.get("me");
    expect(received).toHaveLength(1);
    expect(hookCalls()).toEqual([0, 1, 0]);
    expect(noToken).toHaveBeenCalledTimes(1);
  });

  // The member changes while the request is under way, so the 401 concerns a token that is no
  // longer held. Refreshing with the new member's token would repeat the old member's order under
  // the wrong name; a single request shows that neither happens.
  test("is not sent again in the name of the next member", async () => {
    answer = async () => {
      await auth.clearToken();
      await auth.setToken({ access_token: "next member", refresh_token: "theirs" });
      return { status: 401 };
    };
    await auth.setToken(old);
    await http.post("order", [], {});
    expect(received).toHaveLength(1);
    expect(hookCalls()).toEqual([0, 1, 0]);
  });

  // `formPost` is called directly, past `HttpManager`: it sends only the headers it is given, so
  // the stored token is not added, and its 401 rejects at once without a refresh. A space is
  // encoded as "%20".
  test("is just refused when it is a form", async () => {
    answer = () => ({ status: 401 });
    await auth.setToken(old);
    const failure = await formPost(address, { user: "a b" }, { "tenant-id": "park" }).catch((error) => error);
    expect(failure.response.status).toBe(401);
    expect(received).toHaveLength(1);
    expect(received[0].body).toBe("user=a%20b");
    expect(received[0].headers).not.toHaveProperty("authorization");
  });
});
