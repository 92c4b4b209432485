/*
 * Runs the three login managers against prepared answers and notes which page's handlers hear
 * them. The handlers are replaced after the sign-ins have started but before the answers arrive,
 * which shows when each manager reads its hooks.
 */
import type { BenchAnswers } from "device/bench";
import { AppleLoginManager } from "./AppleLoginManager";
import { FacebookLoginManager } from "./FacebookLoginManager";
import { GoogleLoginManager } from "./GoogleLoginManager";

const facebook = { id: "f1", first_name: "Jan", last_name: "Peeters" };
const apple = { user: "a1", identityToken: "token" };
const google = {
  user: { id: "g1", email: "jan@example.be", givenName: "Jan", familyName: "Peeters" },
  idToken: "token",
};

/**
 * A timer fires after the promise callbacks that are already queued, and those that they queue in
 * turn.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/** Signs in with all three, while a new page puts its handlers in place; gives what each page heard. */
async function signIn(answers: BenchAnswers) {
  localStorage.setItem("bench", JSON.stringify(answers));
  const heard: unknown[][] = [];
  const managers = {
    facebook: new FacebookLoginManager(),
    apple: new AppleLoginManager(),
    google: new GoogleLoginManager("client"),
  };
  // Each handler notes its page, its own name and the answer. Errors become a fixed text, so that
  // the tests don't depend on their messages.
  const install = (page: string) => {
    const hear =
      (name: string) =>
      (answer?: unknown): void =>
        void heard.push([page, name, answer instanceof Error ? "an error" : answer]);
    managers.facebook.onLoginInfoResponse = hear("Facebook account");
    managers.facebook.onLoginCancelled = hear("Facebook cancelled");
    managers.facebook.onLoginError = hear("Facebook failed");
    managers.apple.onLoginSuccess = hear("Apple account");
    managers.apple.onLoginFailed = hear("Apple failed");
    managers.google.onLoginSuccess = hear("Google account");
    managers.google.onLoginFailed = hear("Google failed");
  };
  install("old page");
  managers.facebook.attemptFacebookLogin(["email", "public_profile"]);
  managers.apple.attemptAppleLogin();
  managers.google.attemptGoogleLogin();
  // Must follow the three attempts without an `await` between. Apple's manager has already passed
  // its hooks to `then`, so the old page hears it; the other two look theirs up when the answer
  // comes.
  install("new page");
  await settle();
  // Sorted by page and name, so the order in which the providers answer doesn't matter.
  return heard.sort();
}

beforeEach(() => {
  process.env.EXPO_PUBLIC_DEMO = "1";
  jest.spyOn(console, "log").mockImplementation();
});

test("an account reaches the page built last, from Apple the page that asked", async () => {
  expect(await signIn({ facebook, apple, google })).toEqual([
    ["new page", "Facebook account", facebook],
    ["new page", "Google account", google],
    ["old page", "Apple account", apple],
  ]);
});

// Only Facebook has a hook for cancelling; with Apple and Google it arrives as a failure.
test("a cancelled sign-in gives no account", async () => {
  expect(await signIn({ facebook: "cancelled", apple: "cancelled", google: "cancelled" })).toEqual([
    ["new page", "Facebook cancelled", undefined],
    ["new page", "Google failed", "an error"],
    ["old page", "Apple failed", "an error"],
  ]);
});
