/*
 * Tests sign-ups with a social network against a simulated platform that answers by path. Each
 * test starts a sign-up on a manager, waits for its success or failure hook, and compares what was
 * heard, and in some cases what was sent. The later tests use one manager for several attempts,
 * because what counts there is whether an earlier attempt was the visitor's own.
 */
import { ApiEndpoints, SocialNetworkType } from "platform-client";
import { type Answer, startPlatform } from "../../platform-client/testPlatform";
import { RegisterManager } from "./RegisterManager";

const facebook = { id: "f1", first_name: "Jan", last_name: "Peeters" };
const apple = { user: "a1", identityToken: "apple-token" };
/**
 * Has no token and no family name, so the request must go out without the latter.
 */
const google = {
  user: { id: "g1", email: "jan@example.be", givenName: "Jan", familyName: null },
  idToken: null,
};
const refusal = { Error: [{ Key: "FacebookNoEmail" }] };

/** Runs one sign-in, and gives what it sent and what the page's hooks heard. */
async function signIn(start: (manager: RegisterManager) => void, answers: Partial<Record<string, Answer>>) {
  // Paths without an answer of their own succeed: one ending in "Token" grants an access token,
  // the others report "done". A test names only the answers it wants to differ.
  const { requests } = startPlatform(({ path }) => {
    if (path in answers) return answers[path];
    return { status: 200, body: path.endsWith("Token") ? { access_token: "t" } : { data: "done" } };
  });
  const manager = new RegisterManager();
  // Both hooks are in place before the sign-in starts, and the first one called settles the
  // promise. The rest parameter keeps the account and token that a failed Facebook sign-up adds.
  const heard = await new Promise((resolve) => {
    manager.handleSuccessAuthentification = (network) => resolve(network);
    manager.handleFailureAuthentification = (failure, ...rest) => resolve([failure?.response?.data, ...rest]);
    start(manager);
  });
  // Token requests are form-encoded and are reduced to their token. Others become a pair of path
  // and parsed JSON, so they must have a body.
  const sent = requests.map(({ path, body = "" }) =>
    path.endsWith("Token") ? (new URLSearchParams(body).get("token") ?? "") : [path, JSON.parse(body)],
  );
  return { heard, sent };
}

// The requests are listed in order: the sign-up, then the token of the sign-in. An empty card
// code, as in the Facebook row, sends no loyaltyCard, while "1234" in the Apple row becomes a card
// with 0 points.
test.each<[string, (manager: RegisterManager) => void, SocialNetworkType, unknown[]]>([
  [
    "Facebook with an address typed by hand",
    (manager) => manager.handleFacebookUserNotExists(facebook, "fb-token", "", "jan@example.be"),
    SocialNetworkType.FACEBOOK,
    [
      [
        ApiEndpoints.POST_TX_REGISTER_FACEBOOK,
        {
          accessToken: "fb-token",
          email: "jan@example.be",
          facebookId: "f1",
          firstName: "Jan",
          lastName: "Peeters",
          language: "fr-BE",
        },
      ],
      "fb-token",
    ],
  ],
  [
    "Apple, which tells neither name nor address, with a loyalty card",
    (manager) => manager.handleAppleUserNotExists(apple, "1234"),
    SocialNetworkType.APPLE,
    [
      [
        ApiEndpoints.POST_TX_REGISTER_APPLE,
        {
          email: null,
          firstName: "",
          lastName: "",
          jwtRaw: "apple-token",
          userId: "a1",
          language: "fr-BE",
          loyaltyCard: { code: "1234", points: 0 },
        },
      ],
      "apple-token",
    ],
  ],
  [
    "Google without a token",
    (manager) => manager.handleGoogleUserNotExists(google),
    SocialNetworkType.GOOGLE,
    [
      [
        ApiEndpoints.POST_TX_REGISTER_GOOGLE,
        { email: "jan@example.be", givenName: "Jan", id: "g1", language: "fr-BE" },
      ],
      "",
    ],
  ],
])("a sign-up by %s ends in a sign-in", async (_name, start, network, requests) => {
  expect(await signIn(start, {})).toEqual({ heard: network, sent: requests });
});

test("a refused Facebook sign-up hands back what the next attempt needs, and signs nobody in", async () => {
  const { heard, sent } = await signIn(
    (manager) => manager.handleFacebookUserNotExists(facebook, "fb-token"),
    { [ApiEndpoints.POST_TX_REGISTER_FACEBOOK]: { status: 400, body: refusal } },
  );
  expect(heard).toEqual([refusal, facebook, "fb-token"]);
  // The one request is the sign-up itself; a sign-in would have added a second.
  expect(sent).toHaveLength(1);
});

test("a refused sign-in after the sign-up is a failure", async () => {
  const { heard } = await signIn((manager) => manager.handleGoogleUserNotExists(google), {
    "/app/Connect/Token": { status: 400, body: refusal },
  });
  // The list holds the failure alone: account and token are handed back when the sign-up is
  // refused, not when the sign-in is.
  expect(heard).toEqual([refusal]);
});

describe("an account that is taken", () => {
  const taken = { status: 400, body: { Errors: [{ key: "LoginError" }] } };
  const made = { status: 200, body: { data: "done" } };
  const token = { status: 200, body: { access_token: "t" } };

  /** Signs up with Apple from a new page, and gives the network that has signed in, or the status of the failure. */
  const signUp = (manager: RegisterManager, user: string) =>
    new Promise((resolve) => {
      // Each attempt gets a page object of its own, as if the visitor had opened the page again,
      // while the manager stays the same.
      manager.page = { isMounted: true };
      manager.handleSuccessAuthentification = resolve;
      manager.handleFailureAuthentification = (failure) => resolve(failure?.response?.status);
      manager.handleAppleUserNotExists({ ...apple, user });
    });

  test("by the visitor's own sign-up, whose sign-in had failed, is signed in; another's is refused each time", async () => {
    // Both lists are used up from the front. The first attempt takes made and the 504. The second
    // takes taken, yet goes on to the token and signs in. The last two take taken each and end
    // with its 400, without asking for a grant.
    const registrations = [made, taken, taken, taken];
    const grants = [{ status: 504 }, token];
    startPlatform(({ path }) => (path.endsWith("Token") ? grants : registrations).shift());
    const manager = new RegisterManager();
    expect(await signUp(manager, "own")).toBe(504);
    expect(await signUp(manager, "own")).toBe(SocialNetworkType.APPLE);
    expect(await signUp(manager, "another's")).toBe(400);
    expect(await signUp(manager, "another's")).toBe(400);
  });

  test("by a sign-up whose answer is still to come is signed in", async () => {
    // The first answer never comes, so the account is found taken while the first sign-up is still
    // open.
    const registrations = [new Promise<Answer>(() => {}), taken];
    startPlatform(({ path }) => (path.endsWith("Token") ? token : registrations.shift()));
    const manager = new RegisterManager();
    // Not awaited, since its promise would never settle. The next call replaces its hooks and its
    // page on the same manager.
    signUp(manager, "slow");
    expect(await signUp(manager, "slow")).toBe(SocialNetworkType.APPLE);
  });
});
