/*
 * These tests follow people from the first start through the carousel, sign-in and registration to
 * the home page. Small helpers open a page of the module with the kit's choices, and the profile
 * is asked from the platform with the stored token, so a finished test proves an account and not
 * just a screen. Sign-ups through providers need their answer prepared before the button is
 * pressed. Several tests refuse, hold or lose an answer and then repeat the step, checking that
 * the requests and the consents in them are neither doubled nor sent too early.
 */
import { formerMembers } from "../demo/data/accounts";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { registerInPages } from "./steps/account";
import { doubleTap } from "./steps/shopping";
import { answer, fill, follow, registerForm, signIn, stranger, tick } from "./steps/signIn";
import {
  account,
  bodies,
  button,
  expectRoute,
  field,
  firstMember,
  headersOf,
  heading,
  hold,
  loseAnswer,
  newAddress,
  newMember,
  openKit,
  openLink,
  password,
  press,
  pressBack,
  scan,
  setFault,
  stored,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

/**
 * Selects the second version of the pages together with the second scheme, the combination that
 * several tests below share.
 */
const PAGED = { version: "V2", scheme: "second" };

const toast = (page: Page, text: string) => page.getByRole("alert").filter({ hasText: text });

async function open(page: Page, name: string, choices: Record<string, string> = {}) {
  await openKit(page, choices);
  await openLink(page, `onboarding/${name}`);
}

/** In the second connect popup. */
async function pressFacebook(page: Page) {
  // The link needs a kit that is already open, so callers choose version and scheme beforehand.
  await openLink(page, "host/popups");
  await press(page, "Connexion, V2");
  await press(page, "Facebook");
}

/** The profile that the platform has for whoever is signed in. */
async function profile(page: Page) {
  // The home page is awaited first, because the token is read right after; asked earlier, the
  // storage might not have it yet.
  await expectRoute(page, "home/home");
  const headers = headersOf((await stored(page, "TOKEN")) ?? "");
  return (await (await page.request.get(`/platform/${E.GET_TX_USER}`, { headers })).json()).data;
}

/**
 * Reduces the consents to the ids of those that were given: with 1 checked and 4 not, the result
 * is [1].
 */
const ticked = ({ optins }: { optins: { id: number; isChecked: boolean }[] }) =>
  optins.filter(({ isChecked }) => isChecked).map(({ id }) => id);

test.describe("on a Spanish phone", () => {
  // The phone's language is not among those the tests expect on the screen: the page begins in
  // French and turns Dutch as soon as that is picked, before going on.
  test.use({ locale: "es-ES" });

  test("the first start asks for a language, then leads through the carousel", async ({ page }) => {
    await openKit(page);
    await press(page, "Premier démarrage");
    await expect(button(page, "Suivant")).toBeDisabled();
    await page.getByRole("radio", { name: "Nederlands" }).click();
    await expect(heading(page, "Taal")).toBeVisible();
    await press(page, "Volgende");
    await expectRoute(page, "onboarding/home");
    await press(page, "Volgende");
    await press(page, "Volgende");
    // On the last page there is nothing left to skip, so that button has to be gone.
    await expect(button(page, "Overslaan")).toBeHidden();
    await press(page, "Beginnen >");
    await expect(button(page, "Inschrijven met e-mail")).toBeVisible();
  });
});

test("one page starts at once and none is skipped; the second welcome page signs up", async ({ page }) => {
  await open(page, "home", { onboardingPages: "one" });
  await press(page, "C’est parti >");
  await expectRoute(page, "onboarding/main");

  await open(page, "home", { onboardingPages: "none", welcome: "second" });
  // The provider's answer is set before the button is pressed, since the page asks for it at once.
  await answer(page, stranger());
  await press(page, "S’inscrire avec Google");
  // The legal text is a detour in the middle of the sign-up. After it the consent must still be
  // open and the provider's user not forgotten.
  await follow(page, "Politique de vie privée");
  await press(page, "Retour");
  await tick(page, /J'accepte/);
  await press(page, "Oui");
  expect(await profile(page)).toMatchObject({ firstName: "Robin" });
});

test("the second carousel goes both ways, and lets a guest in", async ({ page }) => {
  await open(page, "home", { version: "V2" });
  await press(page, "Suivant");
  await expect(heading(page, "Trouvez votre chemin")).toBeInViewport();
  await press(page, "Précédent");
  await expect(button(page, "Précédent")).toBeHidden();
  await press(page, "Passer");
  await expectRoute(page, "home/home");
});

test("the tracking question lies over the carousel until it is answered", async ({ page }) => {
  await open(page, "home", { trackingPopup: "yes" });
  await press(page, "Tout accepter");
  await expect(page.getByRole("dialog")).toBeHidden();
  // The kit is loaded afresh, so the answer to the tracking question has to come from what was
  // kept and not from the page's memory.
  await page.goto("/kit");
  await press(page, "Premier démarrage");
  await press(page, "Passer");
  await expectRoute(page, "onboarding/main");
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a member is taken home, and reminded of a membership that ends soon", async ({ page, request }) => {
  await openKit(page, { membershipReminder: "yes" }, await tokenOf(request, account("expiring")));
  await press(page, "Premier démarrage");
  await expectRoute(page, "home/home");
  await press(page, "Renouveler");
  await expectRoute(page, "settings/membershipform");
});

test("the second login page tells each refusal in its own way", async ({ page }) => {
  await open(page, "login", { version: "V2", twoFactor: "yes", emailValidation: "yes" });
  // The page's timers are replaced before the first toast appears, so that its time can be run off
  // below without waiting.
  await page.clock.install();
  await signIn(page, { ...firstMember, password: "faux" });
  await expect(toast(page, "La connexion a échoué")).toBeVisible();

  // The page works under a toast, and the popup that takes its place outlives it.
  await page.route(
    "**/Connect/Token",
    (route) =>
      route.fulfill({ status: 400, json: { Errors: [{ key: "ForgotPasswordEmailSentForUsersMigration" }] } }),
    { times: 1 },
  );
  // The stubbed refusal serves one request. This sign-in receives it, and the later ones reach the
  // platform again.
  await signIn(page, firstMember);
  await expect(button(page, "J’ai compris")).toBeVisible();
  // Four seconds pass for the page, enough to end the toast of the failed sign-in; the popup must
  // still be there to be confirmed.
  await page.clock.runFor(4000);
  await press(page, "J’ai compris");

  await signIn(page, account("unconfirmed"));
  await expectRoute(page, "onboarding/emailverification");
  await openLink(page, "onboarding/login");
  await signIn(page, account("twofactor"));
  await expectRoute(page, "2fa/entercode");
});

test("the paged registration goes on only when a page is right, and ends on the consents", async ({
  page,
}) => {
  const sent = watchRequests(page, E.POST_TX_REGISTER);
  // The form is split by page: the names, the address, and whatever fields remain, which are the
  // passwords.
  const { Prénom, Nom, "E-mail": email, ...passwords } = registerForm();
  await open(page, "register", { ...PAGED, registerForm: "long" });
  for (const values of [{ Prénom, Nom }, { "E-mail": email }, passwords]) {
    await expect(button(page, "Suivant")).toBeDisabled();
    await fill(page, values);
    // The comparison is by identity, so the answer is given on the last of the three pages alone.
    // It announces a loyalty card, which is asked for later.
    if (values === passwords) await page.getByRole("radio", { name: "Oui" }).click();
    await press(page, "Suivant");
  }
  await expect(button(page, "Créer mon compte")).toBeDisabled();
  await tick(page, /conditions générales/);
  await press(page, "Créer mon compte");

  // The card that was announced is asked for on its own page.
  await expect(page.getByText("Indiquez le code")).toBeInViewport();
  await fill(page, { "Numéro de carte": "5550001" });
  await press(page, "Suivant");
  await press(page, "Créer mon compte");
  expect(await profile(page)).toMatchObject({ email, loyaltyCard: { code: "5550001" } });
  // One registration was sent, although the button was pressed on two pages, and it carries the
  // consent that was ticked and no other.
  expect(bodies(sent).map(ticked)).toEqual([[1]]);
});

test("under the second scheme the first register page has the consents on a second panel", async ({
  page,
}) => {
  const sent = watchRequests(page, E.POST_TX_REGISTER);
  await open(page, "register", { scheme: "second", registerForm: "long" });
  await fill(page, registerForm());
  await press(page, "S’inscrire");
  await follow(page, "conditions de vente");
  await expectRoute(page, "settings/sales");
  await pressBack(page);
  // Back on the first panel the form is not filled again. The registration that succeeds below
  // therefore proves that leaving for the legal text and returning kept its values.
  await press(page, "Retour");
  await tick(page, "J’ai le code d’un ami");
  await fill(page, { "Code de votre ami": "2900000001001" });
  await press(page, "S’inscrire");
  await tick(page, /conditions générales/);
  await tick(page, /fidélité/);
  await press(page, "Créer mon compte");
  expect(await profile(page)).toMatchObject({ firstName: "Camille" });
  expect(bodies(sent)).toMatchObject([{ friendLoyaltyCode: "2900000001001" }]);
  // The two boxes that were ticked arrive as consents 1 and 4 in one single request.
  expect(bodies(sent).map(ticked)).toEqual([[1, 4]]);
});

for (const version of ["V1", "V2"]) {
  test(`${version}: no account is made before the consents have come`, async ({ page, request }) => {
    const sent = watchRequests(page, E.POST_TX_REGISTER);
    const path = `/platform/${E.GET_TX_OPTIN_ANONYMOUS}`;
    // The list of consents cannot be read, so the page has nothing to ask the user and must not go
    // on as if all were agreed.
    await setFault(request, { path, mode: "refuse", status: 404 });
    if (version === "V1") {
      await open(page, "register", { scheme: "second" });
      await fill(page, registerForm());
      await press(page, "S’inscrire");
    } else {
      await openKit(page, PAGED);
      await answer(page, stranger());
      await pressFacebook(page);
      await press(page, "Créer mon compte");
    }
    await expect(toast(page, "Une erreur est survenue")).toBeVisible();
    await setFault(request, { path, mode: "none" });
    // Now that the list can be read, the same button brings the consents, unticked, instead of
    // creating the account.
    await press(page, "Créer mon compte");
    await expect(page.getByRole("checkbox", { name: /conditions générales/ })).not.toBeChecked();
    expect(sent).toEqual([]);
  });
}

test("the first connect popup leads to the module's pages", async ({ page }) => {
  await openKit(page);
  await press(page, "Les fenêtres");
  await press(page, "Connexion");
  await press(page, "Google");
  await expectRoute(page, "onboarding/main");
  // Going back ends on the page with the popups, from which the popup is opened anew for the next
  // way out.
  await pressBack(page);
  await press(page, "Connexion");
  await press(page, "S’inscrire par e-mail");
  await expect(heading(page, "Créer un compte")).toBeVisible();
  await press(page, "< Retour");
  await press(page, "Connexion");
  await follow(page, "Connectez-vous");
  await expectRoute(page, "onboarding/login");
  await pressBack(page);
  await expectRoute(page, "host/popups");
});

test("the second one has a stranger consent, also after a legal text, and signs a member in", async ({
  page,
}) => {
  const sent = watchRequests(page, E.POST_TX_REGISTER_FACEBOOK);
  await openKit(page, PAGED);
  await answer(page, stranger());
  await pressFacebook(page);
  await follow(page, "conditions générales");
  await press(page, "Retour");
  await tick(page, /conditions générales/);
  // The two quick taps must make one account: the sign-ups counted at the end are a single one.
  await doubleTap(page, "Créer mon compte");
  expect(await profile(page)).toMatchObject({ firstName: "Robin" });

  // The same Facebook user is known by now, so the popup leads straight home without asking for
  // consents, and no further registration is sent.
  await pressFacebook(page);
  await expectRoute(page, "home/home");
  expect(bodies(sent).map(ticked)).toEqual([[1]]);
});

test("a typed card is in the new account; a refused address is asked for again", async ({ page }) => {
  // Runs from the consent to the typed card number. It is called twice, because the refused
  // address brings the user back to the form, where consent and card are given again.
  const register = async () => {
    await tick(page, /J'accepte/);
    await press(page, "S’inscrire");
    await page.getByRole("radio", { name: "Oui" }).click();
    await fill(page, { "Numéro de carte": "5550002" });
    await press(page, "Continuer");
  };
  await open(page, "register", { transferCards: "yes" });
  await fill(page, registerForm(firstMember.email));
  await register();
  await expect(toast(page, "Cet email est déjà utilisé")).toBeVisible();
  await press(page, "Retour");
  // The refused address alone is cleared. The test fills in just a new one, so names and passwords
  // have to be still there.
  await expect(field(page, "E-mail")).toBeEmpty();
  await fill(page, { "E-mail": newAddress() });
  await register();
  expect(await profile(page)).toMatchObject({ firstName: "Camille", loyaltyCard: { code: "5550002" } });
});

test("a provider's user scans a card, again after a sign-up that was not answered", async ({
  page,
  request,
}) => {
  // Runs once against the refusal and once after it, with the same card, and relies on the button
  // being back on the page after the failure.
  const scanCard = async () => {
    await press(page, "Continuer");
    await expect(page.getByText("Scannez votre carte de fidélité")).toBeVisible();
    await scan(page, "5550003");
  };
  const path = `/platform/${E.POST_TX_REGISTER_APPLE}`;
  await open(page, "main", { ...PAGED, transferCards: "yes" });
  await answer(page, stranger());
  await press(page, "Sign in with Apple");
  // The fault is set after the provider has answered and before the card is scanned, so it meets
  // the sign-up itself. The second scan goes on without pressing the provider's button again,
  // which shows that its answer was kept.
  await setFault(request, { path, mode: "refuse", status: 404 });
  await scanCard();
  await expect(toast(page, "Une erreur est survenue")).toBeVisible();
  await setFault(request, { path, mode: "none" });
  await scanCard();
  expect(await profile(page)).toMatchObject({ firstName: "Robin", loyaltyCard: { code: "5550003" } });
});

for (const way of ["after another page", "on the same page"]) {
  test(`of two providers' accounts chosen ${way}, the second is signed up at once, and alone signs in`, async ({
    page,
  }) => {
    const agree = async () => {
      await tick(page, /J'accepte/);
      await press(page, "Oui");
    };
    await open(page, "main");
    // The two accounts carry different names, so the profile at the end tells which of them was
    // signed in.
    await answer(page, { google: stranger().google, apple: stranger("Sacha").apple });
    // Both sign-ups are held before either button is pressed, which lets the test decide the order
    // of their answers.
    const [first, second] = [
      await hold(page, E.POST_TX_REGISTER_GOOGLE),
      await hold(page, E.POST_TX_REGISTER_APPLE),
    ];
    await press(page, "Google");
    await agree();
    await first.reached();
    if (way === "after another page") {
      await follow(page, "Connectez-vous");
      await expectRoute(page, "onboarding/login");
      await pressBack(page);
    }
    const settled = watchTraffic(page);
    await press(page, "Sign in with Apple");
    await agree();
    // The second sign-up is sent while the first has no answer yet; it does not queue behind it.
    await second.reached();
    first.release();
    // The second request is still held at this point, hence the 1: the wait must not ask for
    // complete silence.
    await settled(1);
    // The first account's answer has come, but the user has chosen another since, so it must not
    // leave a token.
    expect(await stored(page, "TOKEN")).toBeNull();
    second.release();
    expect(await profile(page)).toMatchObject({ firstName: "Sacha" });
  });
}

/** Sends the form, and gives the button's name. */
const registrations: Record<string, (page: Page) => Promise<string>> = {
  "the first page": async (page) => {
    await open(page, "register");
    await fill(page, registerForm());
    await tick(page, /J'accepte/);
    await press(page, "S’inscrire");
    return "S’inscrire";
  },
  "the paged form": async (page) => {
    await openKit(page, { version: "V2" });
    // These pages are walked to their end, where the button named below has already been pressed
    // once.
    await registerInPages(page, newAddress());
    return "Créer mon compte";
  },
  "the card transfer": async (page) => {
    await open(page, "register", { transferCards: "yes" });
    await fill(page, registerForm());
    await tick(page, /J'accepte/);
    await press(page, "S’inscrire");
    await press(page, "Continuer");
    return "Continuer";
  },
};

for (const [name, register] of Object.entries(registrations)) {
  test(`${name}: a registration whose sign-in has failed goes on with the sign-in`, async ({ page }) => {
    // The account is created, but the answer to the sign-in that follows gets lost.
    await loseAnswer(page, "Connect/Token", 504);
    const control = await register(page);
    await expect(toast(page, "Une erreur est survenue")).toBeVisible();
    // The same button is pressed again with the same address. Registering once more would be
    // refused as already in use, so the page has to remember the account and repeat just the
    // sign-in.
    await press(page, control);
    expect(await profile(page)).toMatchObject({ firstName: "Camille" });
  });
}

test("a forgotten e-mail is looked up by name, and a former member registers anew", async ({
  page,
  request,
}) => {
  const sent = watchRequests(page, E.POST_TX_REGISTER);
  const search = async (Prénom: string, Nom: string) => {
    await fill(page, { Prénom, Nom, "Numéro de téléphone": "0470" });
    await press(page, "Retrouver mon compte");
  };
  // This member exists on the platform, so the second search finds an account and sends a link,
  // while the first, for a name nobody has, finds none.
  await newMember(request, { firstName: "Sacha", lastName: "Présent" });
  await open(page, "forgotpassword", { forgotEmail: "yes" });
  await follow(page, "Adresse e-mail oubliée ?");
  await search("Per", "Sonne");
  await expect(toast(page, "aucun compte à ce nom")).toBeVisible();
  await search("Sacha", "Présent");
  await expect(toast(page, "Nous vous avons envoyé un lien")).toBeVisible();

  // The former address is renamed, because the new one takes the name email below and both are
  // needed in the expected request.
  const [{ firstName, lastName, email: oldEmail }] = formerMembers;
  const email = newAddress();
  await search(firstName, lastName);
  await fill(page, { "E-mail": email, "Mot de passe": password, "Confirmer le mot de passe": password });
  await press(page, "Réutiliser mon compte");
  expect(await profile(page)).toMatchObject({ firstName, email });
  // The comparison is exact, so a single registration was sent. It holds the names that were
  // searched for without being typed again, and the old address that ties it to the former
  // account.
  expect(bodies(sent)).toEqual([
    {
      isMailConfirmed: true,
      firstName,
      lastName,
      email,
      password,
      confirmPassword: password,
      language: "fr-BE",
      acceptPushNotifications: true,
      oldEmail,
    },
  ]);
});
