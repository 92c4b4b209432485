// Whatever the line does, a send that changes an account counts once, ends in a true message, and concerns nobody else.
import type { APIRequestContext } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { answerBriefly, fillMembership, openAsNewMember, prepareDeletion } from "./steps/account";
import { openTab, shopper } from "./steps/loyalty";
import { doubleTap } from "./steps/shopping";
import { fill, registerForm, signIn, tick } from "./steps/signIn";
import {
  button,
  expectAlert,
  hold,
  loseAnswer,
  type Member,
  newMember,
  openHome,
  openKit,
  openLink,
  press,
  pressBack,
  stored,
  watchTraffic,
} from "./visit";

/**
 * One send, as the tests below replay it: open the form, press the control, look for the success
 * text. `open` has to leave the form complete, since nothing is filled in again after a refusal.
 */
interface Send {
  /** To a form that can be sent. */
  open: (page: Page, request: APIRequestContext) => Promise<unknown>;
  control: string;
  /**
   * The path is looked for inside the URL's pathname, so a part of it is enough.
   */
  call: [method: string, path: string];
  success: string;
  /** The alert after a refusal without a reason. Some say nothing, or say it under a field. */
  refused?: string;
}

const GRANT = "Connect/Token";
const GENERAL = "Une erreur est survenue";
const LOGIN_FAILED = "La connexion a échoué";

/**
 * Builds an `open` for a form reached without signing in. The values come from a function and not
 * from a ready object, so a member they need is created when a test runs, anew for each test.
 */
const asGuest =
  (form: string, values: (request: APIRequestContext) => Promise<object>): Send["open"] =>
  async (page, request) => {
    await openHome(page);
    await openLink(page, `member/${form}`);
    await fill(page, await values(request));
  };

/**
 * Passes the new member on to `prepare`, as some forms ask for that member's current password.
 */
const asMember =
  (path: string, prepare: (page: Page, member: Member) => Promise<unknown>): Send["open"] =>
  async (page, request) =>
    prepare(page, await openAsNewMember(page, request, path));

const openBenefits = async (page: Page, request: APIRequestContext, version: string, purchases: number[]) => {
  const { token } = await shopper(request, ...purchases);
  await openKit(page, { allBenefits: "yes", version }, token);
  // The name proves that the member is signed in and shown before the link is followed.
  await expect(page.getByText("Alex Martin")).toBeVisible();
  await openLink(page, "benefits");
};

/** The kit takes a member from its onboarding straight to the home. */
async function openLogin(page: Page) {
  // In the park the login form opens by its link at once; in the kit the first member has to sign
  // out before the login is reached.
  if (!page.url().includes("/kit")) return openLink(page, "member/login");
  await openLink(page, "settings");
  await press(page, "Se déconnecter");
  await openLink(page, "onboarding/login");
}

/** In words, or by a balance, which a popup may cover. */
const told = (page: Page, success: string) =>
  page
    .getByText(success)
    .or(page.getByRole("button", { name: success, includeHidden: true }))
    .first();

/** Each counts once in a park. The third one is for the checks of the memberships. */
const cardCodes = ["ABC12", "LYNX7"];

const sends: Record<string, Send> = {
  "a sign-in": {
    open: asGuest("login", async (request) => {
      const { email, password } = await newMember(request);
      return { "E-mail": email, "Mot de passe": password };
    }),
    control: "Se connecter",
    call: ["POST", GRANT],
    success: "Bienvenue Alex !",
    refused: LOGIN_FAILED,
  },
  "a registration": {
    open: async (page, request) => {
      await asGuest("register", async () => registerForm())(page, request);
      await tick(page, /J'accepte/);
    },
    control: "S’inscrire",
    call: ["POST", E.POST_TX_REGISTER],
    success: "Bienvenue Camille !",
    refused: GENERAL,
  },
  "a forgotten password": {
    open: asGuest("forgotpassword", async (request) => ({ "E-mail": (await newMember(request)).email })),
    control: "Envoyer le lien",
    call: ["POST", E.POST_TX_USER_FORGETPASSWORD],
    success: "Nous vous avons envoyé un lien",
    refused: "Nous n’avons pas pu envoyer le lien",
  },
  "a profile": {
    open: asMember("settings/profil", (page) => fill(page, { Prénom: "Zoé" })),
    control: "Enregistrer",
    call: ["PUT", E.PUT_TX_USER],
    success: "Votre profil est à jour",
    refused: GENERAL,
  },
  "a new password": {
    open: asMember("settings/password", (page, { password }) =>
      fill(page, {
        "Mot de passe": password,
        "Nouveau mot de passe": "Manchot-2026",
        "Répéter le mot de passe": "Manchot-2026",
      }),
    ),
    control: "Enregistrer",
    call: ["POST", E.POST_TX_USER_CHANGEPASSWORD],
    success: "Votre mot de passe a été changé",
    refused: "n’a pas été changé",
  },
  "a confirmed password": {
    open: asMember("settings/confirmpassword", (page, { password }) =>
      fill(page, { "Mot de passe": password }),
    ),
    control: "Confirmer",
    call: ["POST", GRANT],
    success: "Cochez chaque point pour confirmer",
    refused: GENERAL,
  },
  "a deletion": {
    open: asMember("settings/confirmpassword", prepareDeletion),
    control: "Supprimer mon compte",
    call: ["DELETE", E.DELETE_TX_USER],
    success: "Votre compte a été supprimé",
  },
  "a questionnaire": {
    open: asMember("advanced/main", answerBriefly),
    control: "Envoyer",
    call: ["PUT", E.PUT_L_ADVANCED_PROFILE],
    success: "Vos réponses sont enregistrées.",
    refused: GENERAL,
  },
  "a membership's form": {
    open: asMember("settings/membershipform", fillMembership),
    control: "Confirmer",
    call: ["POST", E.GET_TX_MEMBERSHIP_CONSUMPTION],
    success: "Votre demande est enregistrée.",
    refused: GENERAL,
  },
  "a membership's code": {
    open: asMember("settings/membershipcards", async (page) => {
      await press(page, "Ajouter une carte");
      // Codes are taken from the end of the list, LYNX7 first and ABC12 next: one for each of the
      // two tests made from this entry. A further test of it would need a further code.
      await fill(page, { "Code de la carte": cardCodes.pop() ?? "" });
    }),
    control: "Confirmer",
    call: ["POST", E.GET_TX_MEMBERSHIP_CONSUMPTION],
    success: "Valable jusqu’au",
  },
  "a gift of points": {
    open: async (page, request) => {
      const friend = await shopper(request);
      // The giver has a purchase of 50 behind her and gives 12 points; the friend is created
      // without a purchase and lends the card code.
      await openBenefits(page, request, "V1", [50]);
      await press(page, "Offrir des points");
      await fill(page, { "Nombre de points": "12", "Carte du destinataire": friend.code });
    },
    control: "Envoyer",
    call: ["POST", E.POST_L_MANUAL_EARNED_POINTS],
    success: "Merci !",
    refused: GENERAL,
  },
  "a claimed badge": {
    open: async (page, request) => {
      await openBenefits(page, request, "V2", [1, 1, 1]);
      await openTab(page, "badges");
    },
    control: "claim",
    call: ["POST", E.GET_L_SAVINGCARDCONSUMPTION],
    success: "128 points",
  },
};

// Two tests are made from each entry. The names end up in the titles and serve as keys for the
// lost answers further down, so renaming one here means renaming it there.
for (const [name, { open, control, call, success, refused }] of Object.entries(sends)) {
  const [method, path] = call;
  const at = (url: URL) => url.pathname.includes(path);

  test(`${name}: a refusal leaves the form as it was, and two taps in one step send once`, async ({
    page,
    request,
  }) => {
    await open(page, request);
    for (const status of [400, 404]) {
      // The wait starts before the press, so a quick answer is not missed, and it ends before the
      // checks; otherwise the button could be seen enabled from before the send. The route serves
      // one request, so the second status needs a route of its own and the send after the loop
      // goes through.
      const answered = page.waitForResponse((answer) => answer.status() === status);
      await page.route(at, (route) => route.fulfill({ status }), { times: 1 });
      await press(page, control);
      await answered;
      if (refused) await expectAlert(page, refused);
      await expect(button(page, control)).toBeEnabled();
    }
    const slow = await hold(page, path, method);
    await doubleTap(page, control);
    await slow.reached();
    slow.release();
    await expect(told(page, success)).toBeVisible();
    // Counted once the success is on screen: a request from the second tap would have reached the
    // hold by then.
    expect(slow.sent).toHaveLength(1);
  });

  test(`${name}: an answer that comes once another member has signed in is nobody's`, async ({
    page,
    request,
  }) => {
    // A different first name tells the two members apart on screen.
    const other = await newMember(request, { firstName: "Sam" });
    await open(page, request);
    const settled = watchTraffic(page);
    const slow = await hold(page, path, method, 1);
    await press(page, control);
    await slow.reached();
    await pressBack(page);
    await openLogin(page);
    // For a sign-in this sends to the same path as the held request, so the hold must let it by.
    await signIn(page, other);
    await expect(page.getByText("Sam").first()).toBeVisible();
    const token = await stored(page, "TOKEN");
    // By now the second member is signed in, so the answer belongs to a session that is over. It
    // must neither show a message nor replace the stored token; for a sign-in, a late grant would
    // otherwise put the first member's token under Sam's screen.
    slow.release();
    await settled();
    await expect(page.getByText("Sam").first()).toBeVisible();
    await expect(page.getByRole("alertdialog").or(told(page, success))).toHaveCount(0);
    expect(await stored(page, "TOKEN")).toBe(token);
  });
}

/** What a lost answer says. Without a text the app finds out that the send has counted. */
const lostAnswers: Record<string, string | undefined> = {
  "a sign-in": LOGIN_FAILED,
  "a registration": GENERAL,
  "a forgotten password": GENERAL,
  "a profile": GENERAL,
  "a new password": GENERAL,
  "a confirmed password": GENERAL,
  "a deletion": undefined,
  "a questionnaire": GENERAL,
  "a membership's form": GENERAL,
  "a gift of points": undefined,
  "a claimed badge": undefined,
};

for (const [name, message] of Object.entries(lostAnswers)) {
  test(`${name} that has counted, though no answer has said so, does not fail the next time`, async ({
    page,
    request,
  }) => {
    const { open, control, call, success } = sends[name];
    await open(page, request);
    // The send counts on the platform, but the app gets a 504 in place of the answer.
    await loseAnswer(page, call[1], 504);
    await press(page, control);
    if (message) {
      await expectAlert(page, message);
      // The form is sent again as it stands, although the platform has already counted the first
      // send. A registration, for example, meets an account that exists by now and must still end
      // in the welcome for Camille.
      await press(page, control);
    }
    await expect(told(page, success)).toBeVisible();
  });
}
