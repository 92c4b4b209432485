import { protectedStore } from "device/protectedStore";
import { AuthManager } from "./AuthManager";
import { StorageManager } from "./StorageManager";

const first = { access_token: "first", refresh_token: "f" };
const second = { access_token: "second", refresh_token: "s" };

let auth: AuthManager;
/** Answers the refresh now under way. */
let grant: (token: object) => void;

beforeEach(() => {
  localStorage.clear();
  auth = new AuthManager("https://park.example/token", "app", "secret", new StorageManager());
  globalThis.fetch = jest.fn(
    () =>
      new Promise((resolve) => {
        grant = (token) => resolve({ json: async () => token } as Response);
      }),
  );
});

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
  expect(auth.isSignedOut).toBe(false);
  await read;
  expect(auth.isSignedOut).toBe(isOut);
});

test("signing out forgets the token and how it was got, at once", async () => {
  await auth.setToken(first);
  await auth.storage.store("CONNECTION_METHOD", "apple");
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
    refresh.catch(() => {});
    await later();
    await change();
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
    auth.clearToken();
    expect(await read).toBeUndefined();
    expect(auth.token).toBeUndefined();
  });

  test("a refusal just before the sign-in, or while the new token is being stored", async () => {
    await auth.setToken(first);
    const before = auth.handleUnauthorized();
    const signingIn = auth.setToken(second);
    const during = auth.handleUnauthorized();
    await expect(during).rejects.toThrow();
    await expect(before).rejects.toThrow();
    await signingIn;
    expect(fetch).not.toHaveBeenCalled();
  });
});

test("a guest's requests ask the protected store once, and a sign-in is seen at once", async () => {
  const read = jest.spyOn(protectedStore, "read");
  read.mockClear();
  await auth.getTokenFromDisk();
  await auth.getTokenFromDisk();
  expect(read).toHaveBeenCalledTimes(1);
  auth.setToken(first);
  expect(await auth.getTokenFromDisk()).toEqual(first);
});
