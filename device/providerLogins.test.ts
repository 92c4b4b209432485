// The phones' forms, over libraries that write down what they are asked.
const asked: string[] = [];
let mayTrack = true;
/**
 * The name goes into `asked` when the stub is called, not when it is built, so the list shows the
 * order of the calls.
 */
const ask =
  <Answer>(name: string, answer: Answer) =>
  async () => {
    asked.push(name);
    return answer;
  };

jest.doMock("./nativeKeys", () => ({ nativeKeys: { facebook: true } }));
// Wrapped in a function so that `mayTrack` is read at each call. Passed on directly, its first
// value, true, would stay the answer after the test has changed it.
jest.doMock("./trackingPermission", () => ({
  requestTracking: () => ask("consent", mayTrack)(),
}));
jest.doMock("react-native-fbsdk-next", () => ({
  LoginManager: {
    logOut: ask("sign-out", undefined),
    logInWithPermissions: ask("Facebook", { isCancelled: false }),
  },
  Settings: { setAdvertiserTrackingEnabled: ask("full token", true) },
}));
jest.doMock("@react-native-google-signin/google-signin", () => ({
  GoogleSignin: {
    configure() {},
    hasPlayServices: async () => true,
    signOut: ask("sign-out", null),
    signIn: ask("Google", { type: "success", data: {} }),
  },
}));

/**
 * Loaded by `require` after the stubs are set: `doMock` is not hoisted, so an import at the top
 * would get the real libraries.
 */
const { logInWithFacebook } = require("./facebookLogin.ts") as typeof import("./facebookLogin");
const { configureGoogleLogin, logInWithGoogle } =
  require("./googleLogin.ts") as typeof import("./googleLogin");

beforeEach(() => asked.splice(0));

test("Facebook opens only to who lets it follow them, and forgets who signed in before", async () => {
  expect(await logInWithFacebook(["email"])).toBe("finished");
  mayTrack = false;
  await expect(logInWithFacebook(["email"])).rejects.toThrow();
  // The first four come from the login that was allowed; the last "consent" is the refused one,
  // which ends there.
  expect(asked).toEqual(["consent", "full token", "sign-out", "Facebook", "consent"]);
});

test("Google forgets the account before it asks for one", async () => {
  configureGoogleLogin("client");
  await logInWithGoogle();
  expect(asked).toEqual(["sign-out", "Google"]);
});
