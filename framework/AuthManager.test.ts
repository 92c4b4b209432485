/*
 * Plays sign-ins, sign-outs and refreshes against each other to see which token survives. The
 * token and storage managers are the real ones; only the network is replaced, by a promise that
 * stays open until the test settles it through `grant`. A typical test signs in, starts a refresh,
 * waits with `later` until the request is out, changes something and then grants. `held` finally
 * compares the token in memory with the one in storage.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { protectedStore } from "device/protectedStore";
import { AuthManager } from "./AuthManager";
import { httpClient } from "./httpClient";
import { StorageManager } from "./StorageManager";

const first = { access_token: "first", refresh_token: "f" };
const second = { access_token: "second", refresh_token: "s" };

let auth: AuthManager;
let refreshes: jest.Mock;
/** Answers the refresh now under way; without a status the connection is lost. */
let grant: (token: object | string, status?: number) => void;

beforeEach(() => {
  localStorage.clear();
  auth = new AuthManager("https://park.example/token", "app", "secret", new StorageManager());
  refreshes = jest.fn(
    () =>
      new Promise((resolve, reject) => {
        // Set only when a request goes out, which is after the refresh has read the connection
        // method: a test must wait with `later` before it calls `grant`.
        grant = (token, status = 200) =>
          status ? resolve({ status, text: JSON.stringify(token) }) : reject(new Error("No connection"));
      }),
  );
  httpClient.exchange = refreshes;
});

/**
 * A timer fires after the promise callbacks already queued, so steps that wait on nothing slower
 * are done by then.
 */
const later = () => new Promise((resolve) => setTimeout(resolve));
const held = async () => [auth.token, await auth.storage.fetch("TOKEN")];

test("a stored answer without access token counts as none", async () => {
  await auth.storage.store("TOKEN", { refresh_token: "f" });
  expect(await auth.getTokenFromDisk()).toBeUndefined();
});

test.each([
  ["nobody", undefined, true],
  ["a member", first, false],
])("with %s stored, nobody counts as signed out before the storage has answered", async (_, token, isOut) => {
  await auth.storage.store("TOKEN", token);
  const read = auth.getTokenFromDisk();
  // The read has not been awaited: even with nothing stored, the answer is still unknown here,
  // which is not the same as signed out.
  expect(auth.isSignedOut).toBe(false);
  await read;
  expect(auth.isSignedOut).toBe(isOut);
});

test("signing out forgets the token and how it was got, at once", async () => {
  await auth.setToken(first);
  await auth.storage.store("CONNECTION_METHOD", "apple");
  // Not awaited on purpose: the token must be gone from memory before the storage has removed
  // anything.
  const removal = auth.clearToken();
  expect(await auth.getTokenFromDisk()).toBeUndefined();
  await removal;
  expect(localStorage).toHaveLength(0);
});

describe("what began before another sign-in or sign-out changes nothing", () => {
  const signOut = () => auth.clearToken();
  const signIn = () => auth.setToken(second);

  test.each([
    ["sign-out", signOut, undefined],
    ["sign-in", signIn, second],
  ])("a refresh, after a %s", async (_, change, expected) => {
    await auth.setToken(first);
    const refresh = auth.handleUnauthorized();
    // The refresh may fail while the test awaits something else; without a handler that would
    // count as an unhandled rejection.
    refresh.catch(() => {});
    await later();
    await change();
    // The refresh began in session 1 and the change has opened session 2, so this answer is thrown
    // away before it is held or written.
    grant({ access_token: "late" });
    await expect(refresh).rejects.toThrow();
    await later();
    expect(await held()).toEqual([expected, expected]);
  });

  test.each([
    ["sign-out", signOut, undefined],
    ["sign-in", signIn, second],
  ])("the write of a refreshed token, at a %s", async (_, change, expected) => {
    await auth.setToken(first);
    const refresh = auth.handleUnauthorized();
    await later();
    // Slows down one write, that of the refreshed token. Set up any earlier, it would be used up
    // by the sign-in above. The refresh does not wait for its write, so the change starts while
    // that is still under way and must have the last word.
    jest.spyOn(protectedStore, "write").mockImplementationOnce(async (key, value) => {
      await later();
      localStorage.setItem(key, value);
    });
    grant({ access_token: "late" });
    await refresh;
    await change();
    expect(await held()).toEqual([expected, expected]);
  });

  test("a read of the stored token, at a sign-out", async () => {
    await auth.storage.store("TOKEN", first);
    const read = auth.getTokenFromDisk();
    // Moves the session from 0 to 1 while the read is out, so the token it finds is not taken up.
    auth.clearToken();
    expect(await read).toBeUndefined();
    expect(auth.token).toBeUndefined();
  });

  test("a refusal just before the sign-in, or while the new token is being stored", async () => {
    await auth.setToken(first);
    const before = auth.handleUnauthorized();
    const signingIn = auth.setToken(second);
    // The session is already 2, but the token in memory is still that of session 1 until the new
    // one is stored: refreshing it would serve the wrong user. `before` fails later, once it has
    // read the connection method.
    const during = auth.handleUnauthorized();
    await expect(during).rejects.toThrow();
    await expect(before).rejects.toThrow();
    await signingIn;
    expect(refreshes).not.toHaveBeenCalled();
  });
});

test("a guest's requests ask the protected store once, and a sign-in is seen at once", async () => {
  const read = jest.spyOn(protectedStore, "read");
  read.mockClear();
  await auth.getTokenFromDisk();
  await auth.getTokenFromDisk();
  expect(read).toHaveBeenCalledTimes(1);
  // Makes the manager forget that it knew of nobody, so the next read goes to the storage again
  // instead of answering `undefined`.
  auth.setToken(first);
  expect(await auth.getTokenFromDisk()).toEqual(first);
});

test("requests refused together wait for one refresh, a late one takes its token", async () => {
  await auth.setToken(first);
  const { token } = auth;
  const refused = [auth.handleUnauthorized(), auth.handleUnauthorized(), auth.handleUnauthorized()];
  await later();
  grant(second);
  expect(await Promise.all(refused)).toEqual(["second", "second", "second"]);
  // The token sent with this request is no longer the one held, so the held one is handed out
  // without a second refresh.
  expect(await auth.handleUnauthorized(auth.session, token)).toBe("second");
  expect(refreshes).toHaveBeenCalledTimes(1);
  expect(await held()).toEqual([second, second]);
});

// Status 0 makes `grant` reject, so the failure carries no status. Only 400 and 401 count as the
// platform's word that the session is over.
test.each([
  ["a refusal", 400, true],
  ["a refusal", 401, true],
  ["a server in trouble", 503, false],
  ["a lost connection", 0, false],
])("%s (%s) at the refresh ends the session: %s", async (_, status, ends) => {
  const ended = jest.fn();
  auth.handleSessionEnded = ended;
  await auth.setToken(first);
  const refresh = auth.handleUnauthorized();
  refresh.catch(() => {});
  await later();
  grant({ Errors: [] }, status);
  await expect(refresh).rejects.toThrow();
  expect(ended).toHaveBeenCalledTimes(ends ? 1 : 0);
  expect(auth.isSignedOut).toBe(ends);
  expect(await held()).toEqual(ends ? [undefined, undefined] : [first, first]);
});

test("a read of the token that fails signs nobody out: the next one finds it", async () => {
  await auth.storage.store("TOKEN", first);
  jest.spyOn(console, "warn").mockImplementationOnce(() => {});
  jest.spyOn(protectedStore, "read").mockRejectedValueOnce("locked");
  expect(await auth.getTokenFromDisk()).toBeUndefined();
  // A failed read leaves it open whether somebody is signed in, and that is why the next call
  // reads again.
  expect(auth.isSignedOut).toBe(false);
  expect(await auth.getTokenFromDisk()).toEqual(first);
});

test("a refresh that cannot learn how the member signed in is not sent, and the next one is", async () => {
  await auth.setToken(first);
  await auth.storage.store("CONNECTION_METHOD", "google");
  jest.spyOn(console, "warn").mockImplementationOnce(() => {});
  // Fails the read of the connection method; the token itself goes through `protectedStore`.
  jest.spyOn(AsyncStorage, "getItem").mockRejectedValueOnce("locked");
  const unsent = auth.handleUnauthorized();
  unsent.catch(() => {});
  await later();
  expect(refreshes).not.toHaveBeenCalled();
  await expect(unsent).rejects.toBe("locked");
  expect(await held()).toEqual([first, first]);

  // The failed attempt has cleared the refresh under way, so this call starts its own instead of
  // receiving the old failure.
  const refresh = auth.handleUnauthorized();
  await later();
  grant({ access_token: "new" });
  await refresh;
  expect(refreshes.mock.calls[0][0].body).toContain("client_id=google");
  // The answer brought no refresh token, so "f" is carried over beside the new access token.
  const renewed = { ...first, access_token: "new" };
  expect(await held()).toEqual([renewed, renewed]);
});

test("a member's new token leaves their session as it is", async () => {
  await auth.setToken(first);
  const { session } = auth;
  await auth.renewToken(second);
  // An unchanged number means that requests begun before the renewal still count.
  expect(auth.session).toBe(session);
  expect(await held()).toEqual([second, second]);
});
