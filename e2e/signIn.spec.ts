/*
 * Drives the app in a browser to check how a visitor becomes a member and stops being one: by
 * password, by provider, by registration, by sign-out, or because the platform ended the account.
 * A check first prepares what the simulated providers or the platform will answer, then presses
 * through the page, and judges the result by route, greeting, messages and requests sent.
 * Watchers, holds and faults have to be in place before the press whose request they concern.
 * Expected texts are French, except in the Dutch block near the end.
 */
import { formerMembers } from "../demo/data/accounts";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { mailsTo, openKitAsNewMember } from "./steps/account";
import { doubleTap } from "./steps/shopping";
import { answer, fill, follow, registerForm, signIn, stranger, tick } from "./steps/signIn";
import {
  bodies,
  button,
  comeBack,
  expectAlert,
  expectRoute,
  field,
  firstMember,
  headersOf,
  heading,
  hold,
  type Member,
  newMember,
  openHome,
  openHomeOfMember,
  openLink,
  password,
  press,
  pressBack,
  setFault,
  store,
  stored,
  tab,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

/**
 * Used both to catch the request on the page and as the ending looked up in the demo's request
 * log, so it must stay the tail of the path.
 */
const GRANT = "app/Connect/Token";
const FAILED = "La connexion a échoué";
const BUTTONS = { facebook: "Facebook", apple: "Sign in with Apple", google: "Google" };

/**
 * Goes through the home first, so that a press on back from the member page has somewhere to land.
 */
async function open(page: Page, name: string) {
  await openHome(page);
  await openLink(page, `member/${name}`);
  await expectRoute(page, `member/${name}`);
}

/**
 * The name matches as a part of a longer text, so "Alex" also finds "Bienvenue Alex !". It may
 * stand in several places, and first() keeps Playwright from failing on more than one match.
 */
async function expectGreeted(page: Page, name: string) {
  await expectRoute(page, "home/main");
  await expect(page.getByText(name).first()).toBeVisible();
}

/** A busy phone hands over both taps in one step. */
async function agree(page: Page) {
  // The box has to be ticked first: "Oui" without it only brings up the request to tick it.
  // Callers that count sign-ups also prove that the doubled tap registers once.
  await tick(page, /J'accepte/);
  await doubleTap(page, "Oui");
}

test("the kit's pages and their drawings have the park's colours of the day", async ({ page, request }) => {
  // The platform sends hexadecimal colours without "#", while the browser reports decimals: 1B is
  // 27, 5E is 94 and 20 is 32, hence rgb(27, 94, 32) below.
  const ServiceResultData = [{ Color: "1B5E20", SecondaryColor: "A5D6A7" }];
  await page.route("**/park/api/themes*", (route) => route.fulfill({ json: { ServiceResultData } }));
  // A function, because each opening needs a fresh wait. It is called ahead of the opening in
  // Promise.all, since waitForResponse only notices responses that arrive after it was called.
  const dressed = () => page.waitForResponse("**/park/api/themes*");
  await Promise.all([dressed(), openHome(page)]);
  await openLink(page, "member/login");
  const ground = button(page, "Se connecter").locator("div").first();
  // The pattern also fixes the direction of the gradient: Color comes first, SecondaryColor after
  // it.
  await expect(ground).toHaveCSS("background-image", /rgb\(27, 94, 32\).*rgb\(165, 214, 167\)/);
  await expect(page.getByText("Créez-en un")).toHaveCSS("color", "rgb(27, 94, 32)");
  // What stands for money keeps the gold.
  await openLink(page, "benefits");
  await expect(button(page, "0 points").locator("svg [stroke='#8C6510']").first()).toBeVisible();
  await Promise.all([dressed(), openHomeOfMember(page, request)]);
  await openLink(page, "ordering");
  const restaurant = page.getByRole("button", { name: /Ouvert/ }).first();
  await expect(restaurant.locator("svg[stroke='#1B5E20']")).toBeVisible();
});

test("from the middle tab a member signs in by e-mail, with no way back to the form", async ({
  page,
  request,
}) => {
  await openHome(page);
  await tab(page, "Membres").click();
  await press(page.getByRole("dialog"), "Devenir membre");
  await follow(page, "Connectez-vous");
  await press(page, "Se connecter");
  // Given a list, toHaveText demands exactly these two alerts in this order, so an extra complaint
  // fails the check too.
  await expect(page.getByRole("alert")).toHaveText([
    "Indiquez votre adresse e-mail",
    "Indiquez votre mot de passe",
  ]);

  // A different password and a different address must both end in the same message.
  await signIn(page, { email: ` ${firstMember.email} `, password: "court" });
  await expectAlert(page, FAILED);
  await signIn(page, { ...firstMember, email: "unconfirmed@wildmere.example" });
  await expectAlert(page, FAILED);
  // Holding the token request keeps the sign-in under way while the button is pressed again. The
  // forced click skips Playwright's wait for a button that is ready, and the single entry in
  // grant.sent shows that the second press sent nothing.
  const grant = await hold(page, GRANT);
  await signIn(page, firstMember);
  await button(page, "Se connecter").click({ force: true });
  grant.release();
  await expectGreeted(page, "Lena");
  expect(grant.sent).toHaveLength(1);

  const seen: { path: string; body: unknown }[] = await (await request.get("/demo/requests")).json();
  // Takes the latest matching call, because the failed attempts above may have left grants in the
  // log as well.
  const last = (path: string) => seen.findLast((call) => call.path.endsWith(path));
  // URLSearchParams decodes the body once, and the username is expected to be still encoded after
  // that. An "@" therefore travels as "%2540" and reads "%40" here.
  expect(Object.fromEntries(new URLSearchParams(String(last(GRANT)?.body)))).toMatchObject({
    grant_type: "password",
    username: encodeURIComponent(firstMember.email),
    password: firstMember.password,
    language: "fr-BE",
  });
  expect(last(E.PUT_TX_USER_SENDDEVICEINFO)?.body).toMatchObject({ platform: "Android" });
  // The language is the last part of the path, not a body. Without such a call findLast gives
  // undefined and the check fails.
  expect(last(`${E.POST_TX_USER_CHANGELANGUAGE}/fr-BE`)).toBeDefined();
  // A press can end on the home's entry page, which leads on to this one again.
  for (const _press of [1, 2]) {
    await pressBack(page);
    await expectRoute(page, "home/main");
  }
});

// Every provider signs up on one of the two pages and comes back on the other, so an account must
// be recognised wherever it was made. Only mainLogin puts the consent popup before a sign-up; from
// login, Apple's newcomer goes straight to the greeting.
for (const [provider, first, second] of [
  ["facebook", "mainLogin", "login"],
  ["apple", "login", "mainLogin"],
  ["google", "mainLogin", "login"],
] as const) {
  test(`${provider}: new on ${first}, then known on ${second}`, async ({ page }) => {
    const signUps = watchRequests(page, E.POST_TX_REGISTER);
    await open(page, first);
    // Set once for both presses, so the second page meets the same person and must not register
    // them again.
    await answer(page, stranger());
    await press(page, BUTTONS[provider]);
    if (first === "mainLogin") {
      await press(page, "Oui");
      await expect(page.getByText("Cochez la case pour continuer")).toBeVisible();
      // The refused "Oui" must not have registered anybody before consent was given.
      expect(signUps).toEqual([]);
      await agree(page);
    }
    await expectGreeted(page, "Robin");

    await openLink(page, `member/${second}`);
    await press(page, BUTTONS[provider]);
    await expectGreeted(page, "Robin");
    expect(signUps).toHaveLength(1);
  });
}

test("a cancelled provider, a failed one and a refused one are told, and the refusal does not haunt the next sign-in", async ({
  page,
  request,
}) => {
  await open(page, "login");
  // No answer has been prepared at this point, and the simulated provider then reports a
  // cancellation.
  await press(page, "Facebook");
  await expect(page.getByRole("dialog")).toContainText("La connexion avec Facebook a été annulée.");
  await press(page, "Fermer");

  await answer(page, { facebook: "failed" });
  await press(page, "Facebook");
  await expectAlert(page, FAILED);

  await answer(page, stranger());
  // One fault aims at the Facebook registration, the other at the device info, a call that a
  // password sign-in makes as well. The member's sign-in that follows must still reach the home
  // without a message.
  for (const path of [E.POST_TX_REGISTER_FACEBOOK, E.PUT_TX_USER_SENDDEVICEINFO]) {
    await setFault(request, { path: `/platform/${path}`, mode: "refuse" });
  }
  await press(page, "Facebook");
  await expectAlert(page, FAILED);
  // After a failure the button must stop showing that it is busy, or a new attempt would look
  // impossible.
  await expect(button(page, "Facebook")).toHaveAttribute("aria-busy", "false");

  await signIn(page, firstMember);
  await expectGreeted(page, "Lena");
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("a Facebook account without e-mail is asked for one, again when it is taken", async ({ page }) => {
  const signUps = watchRequests(page, E.POST_TX_REGISTER_FACEBOOK);
  const { facebook } = stranger();
  await open(page, "mainLogin");
  // Overrides only the address and keeps the rest of the stranger, as for an account that shares
  // no e-mail.
  await answer(page, { facebook: { ...facebook, email: undefined } });
  await press(page, "Facebook");
  await agree(page);
  await press(page, "ok");
  await expect(page.getByText("Indiquez votre adresse e-mail")).toBeVisible();
  await fill(page, { "E-mail": firstMember.email });
  await press(page, "ok");
  await expect(page.getByText("Cette adresse e-mail a déjà un compte")).toBeVisible();
  await press(page, "Fermer");
  await fill(page, { "E-mail": facebook.email });
  await press(page, "ok");
  await expectGreeted(page, "Robin");
  // "Oui" and three presses of "ok" lead to just two registrations: the first without an address,
  // the last with the stranger's own. The empty field and the taken address are both turned down
  // without a registration request.
  expect(bodies(signUps).map(({ email }) => email)).toEqual([undefined, facebook.email]);
});

test("who reads the terms from the consent popup is asked again, once", async ({ page }) => {
  await open(page, "mainLogin");
  await answer(page, stranger());
  await press(page, "Sign in with Apple");
  await follow(page, "Termes & Conditions");
  await expect(page.frameLocator("iframe").getByText("Restez sur les chemins")).toBeInViewport();
  await press(page, "Retour");
  // Coming back from the terms opens the popup again, but consent starts afresh: a tick is never
  // carried over.
  await expect(page.getByRole("checkbox")).not.toBeChecked();

  // With the popup open, back closes only the popup. The link followed next still belongs to the
  // page underneath.
  await pressBack(page);
  await expect(page.getByRole("dialog")).toBeHidden();
  await follow(page, "Connectez-vous");
  await pressBack(page);
  await expect(heading(page, "Bienvenue à Wildmere")).toBeVisible();
  // This is the "once" of the title: a popup that was dismissed must not reappear when the page is
  // reached again by back.
  await expect(page.getByRole("dialog")).toBeHidden();

  await press(page, "Sign in with Apple");
  await follow(page, "Politique de vie privée");
  await expect(page.getByRole("dialog")).toBeHidden();
  await pressBack(page);
  await agree(page);
  await expectGreeted(page, "Robin");
});

test("a filled form outlives a legal text, left by the arrow or by the back button, but not its registration", async ({
  page,
}) => {
  await open(page, "register");
  const form = registerForm();
  // The rounds use different names on purpose. A form restored from the first round would still
  // say Leroy and fail the second.
  for (const [Nom, leave] of [
    ["Leroy", () => press(page, "Retour")],
    ["Lemaire", () => pressBack(page)],
  ] as const) {
    await fill(page, { ...form, Nom });
    await follow(page, "Politique de vie privée");
    // Changing tabs inside the legal page must not add a step to the way back, since a single
    // leave has to end at the form.
    await tab(page, "Fidélité").click();
    await expect(page.getByText("Nous retenons quand et où")).toBeInViewport();
    await leave();
    for (const [name, value] of Object.entries({ ...form, Nom }))
      await expect(field(page, name)).toHaveValue(value);
  }

  await tick(page, /J'accepte/);
  await press(page, "S’inscrire");
  await expectGreeted(page, "Camille");
  // Back still leads to the form after a registration, but what was kept for the detour to the
  // legal text, passwords included, must be gone.
  await pressBack(page);
  await expectRoute(page, "member/register");
  for (const name of Object.keys(form)) await expect(field(page, name)).toBeEmpty();
});

test("the text that was asked for opens, also when it comes last", async ({ page }) => {
  await openHome(page);
  // Holds back only the text that was asked for, so the other tabs are there first. The page must
  // still settle on "Vie privée" once it arrives.
  const general = await hold(page, `${E.GET_TX_LEGAL_TEXT}/privacy`);
  await openLink(page, "settings/privacy");
  await expect(tab(page, "Fidélité")).toBeVisible();
  general.release();
  await expect(tab(page, "Vie privée")).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("Nous gardons votre nom")).toBeInViewport();
  // The wheel acts where the mouse is, so the pointer has to lie on the text first. The sideways
  // scroll then shows that the late opening does not pin the reader to that tab.
  await page.getByText("Nous gardons votre nom").hover({ position: { x: 20, y: 20 } });
  await page.mouse.wheel(-390, 0);
  await expect(tab(page, "Vie privée")).toHaveAttribute("aria-selected", "false");
});

test.describe("in Dutch", () => {
  test.use({ locale: "nl-BE" });

  test("a registration meets a taken and a known address, and lasts over a new start", async ({ page }) => {
    const sent = watchRequests(page, E.POST_TX_REGISTER);
    // The app's own texts must do.
    await page.route(`**/${E.GET_TX_TRANSLATIONS}`, (route) => route.abort());
    // Answers with an error, so the failure message is checked without any mail being sent.
    await page.route(`**/${E.POST_TX_USER_FORGETPASSWORD}`, (route) => route.fulfill({ status: 400 }));
    await page.goto("/");
    await press(page, "Overslaan");
    await openLink(page, "member/forgotpassword");
    await fill(page, { "E-mail": firstMember.email });
    await press(page, "Link versturen");
    await expectAlert(page, "We konden de link niet versturen");

    await openLink(page, "member/register");
    await press(page, "Inschrijven");
    // Six complaints for the five fields and the one box that are filled in below.
    await expect(page.getByRole("alert")).toHaveCount(6);

    const passwords = { Wachtwoord: password, "Wachtwoord bevestigen": password };
    await fill(page, { Voornaam: "Fien", Naam: "Maes", "E-mail": firstMember.email, ...passwords });
    await tick(page, /Ik accepteer/);
    await press(page, "Inschrijven");
    await expectAlert(page, "Deze email is al in gebruik");

    const { email } = formerMembers[1];
    // The trailing space is deliberate: the requests compared below must carry the address without
    // it.
    await fill(page, { "E-mail": `${email} ` });
    await press(page, "Inschrijven");
    await press(page, "Dit gebruiken");
    await expectGreeted(page, "Fien");
    const request = {
      firstName: "Fien",
      lastName: "Maes",
      email,
      password,
      confirmPassword: password,
      language: "nl-BE",
      acceptPushNotifications: true,
      optins: [],
    };
    // The first request is the one with the taken address and is dropped. The known address is
    // sent twice: with isMailConfirmed false, then, after "Dit gebruiken", the same data with
    // true.
    expect(bodies(sent).slice(1)).toEqual(
      [false, true].map((isMailConfirmed) => ({ ...request, isMailConfirmed })),
    );

    await page.goto("/");
    await expectGreeted(page, "Fien");
  });
});

test("a forgotten password is replaced by the one in the e-mail", async ({ page, request }) => {
  const { email } = await newMember(request);
  await open(page, "login");
  // Left empty, the field complains. That must not push the link away from under the press.
  await field(page, "E-mail").click();
  await follow(page, "Mot de passe oublié ?");
  await fill(page, { "E-mail": "alex@" });
  await expect(button(page, "Envoyer le lien")).toBeDisabled();
  await fill(page, { "E-mail": email });
  await press(page, "Envoyer le lien");
  await expectAlert(page, "Nous vous avons envoyé un lien");

  // The mails come newest last and this takes the first, which works because the account is new
  // and has received no other. The whole text of the mail serves as the password.
  const [mailed] = await mailsTo(request, email);
  await press(page, "Retour");
  await signIn(page, { email, password: mailed });
  await expectGreeted(page, "Alex");
});

test("a guest looks round, and can go back to the choice", async ({ page }) => {
  await open(page, "mainLogin");
  await press(page, "Continuer sans compte");
  await expectRoute(page, "home/main");
  await pressBack(page);
  await expectRoute(page, "member/mainLogin");
});

test("a sign-in that was left signs nobody in, and follows nobody", async ({ page }) => {
  await open(page, "login");
  const settled = watchTraffic(page);
  const grant = await hold(page, GRANT);
  await signIn(page, firstMember);
  // Waits until the request is really under way. Going back earlier could leave the page before
  // there was a sign-in to abandon.
  await grant.reached();
  await pressBack(page);
  await tab(page, "Animaux").click();
  grant.release();
  // The route proves something only once the late answer has been dealt with; checked straight
  // after the release, it would pass too early.
  await settled();
  await expectRoute(page, "animals/main");

  // From here the page's timers run on a simulated clock, so the two seconds below pass at once
  // and a late message from the abandoned Facebook attempt would have shown itself.
  await page.clock.install();
  await openLink(page, "member/mainLogin");
  await press(page, "Facebook");
  await press(page, "Continuer sans compte");
  await expectRoute(page, "home/main");
  await page.clock.runFor(2000);
  await expect(page.getByRole("dialog")).toBeHidden();
  expect(await stored(page, "TOKEN")).toBeNull();
});

test("who has a token is a member until they sign out, though the sign-in was left before its end", async ({
  page,
  request,
}) => {
  await open(page, "mainLogin");
  await follow(page, "Connectez-vous");
  const settled = watchTraffic(page);
  // The language is sent once the token is there, so holding it stops the sign-in between getting
  // the token and its end.
  const language = await hold(page, E.POST_TX_USER_CHANGELANGUAGE);
  await signIn(page, await newMember(request));
  await language.reached();
  await pressBack(page);
  await press(page, "Continuer sans compte");
  await expectRoute(page, "home/main");
  await openLink(page, "settings");
  await press(page, "Se déconnecter");
  await expectRoute(page, "home/main");
  // Released only after the sign-out: the rest of the old sign-in must not bring the member back.
  language.release();
  await settled();
  await openLink(page, "settings");
  // The visible button proves that the page has been drawn. Without it, the next line would also
  // pass on an empty page, since toBeHidden accepts a missing element.
  await expect(button(page, "Conditions générales")).toBeVisible();
  await expect(button(page, "Se déconnecter")).toBeHidden();
});

test("a token that has run out is renewed once for the whole start", async ({ page, request }) => {
  const lastFor = (ms: number) => request.post("/demo/token-life", { data: { ms } });
  // The order matters: the token is fetched while tokens last 0 ms and is stale from birth, then
  // the life is raised to 3,600,000 ms, one hour, so that the renewed one holds.
  await lastFor(0);
  await store(page, { TOKEN: await tokenOf(request, await newMember(request)) });
  await lastFor(3_600_000);
  const grants = watchRequests(page, GRANT);
  const settled = watchTraffic(page);
  await page.goto("/");
  await expectGreeted(page, "Bienvenue Alex !");
  // Counting has to wait for the traffic to end, or a second renewal could come after the count.
  await settled();
  expect(grants).toHaveLength(1);
});

test("a session that the platform has ended leaves a guest on whatever page is open", async ({
  page,
  request,
}) => {
  // Deletes the account from outside the page, which keeps its own token and has to find out by
  // itself that it no longer counts.
  const end = async (member: Member) => {
    const headers = headersOf(await tokenOf(request, member));
    await expect(await request.delete(`/platform/${E.DELETE_TX_USER}`, { headers })).toBeOK();
  };
  const member = await newMember(request);
  await openHomeOfMember(page, request, member);
  await expectGreeted(page, "Bienvenue Alex !");
  await end(member);
  await page.goto("/");
  await expectGreeted(page, "Bienvenue !");
  await tab(page, "Membres").click();
  await expect(button(page, "Devenir membre")).toBeVisible();
  await pressBack(page);
  await openLink(page, "settings");
  await expect(button(page, "Conditions générales")).toBeVisible();
  await expect(button(page, "Se déconnecter")).toBeHidden();

  const reader = await newMember(request);
  await openHomeOfMember(page, request, reader);
  await openLink(page, "benefits");
  await press(page, "50 points");
  const history = page.getByRole("dialog", { name: "Mes points" });
  await expect(history.getByRole("listitem")).toHaveCount(1);
  // Watching starts after the list has loaded, so only requests made on the return would count.
  // The list must empty without asking for the history again.
  const asked = watchRequests(page, E.GET_L_HISTORY);
  await end(reader);
  await comeBack(page);
  await expect(history).toContainText("Aucun résultat");
  expect(asked).toEqual([]);

  const other = await openKitAsNewMember(page, request);
  await openLink(page, "home");
  await expect(page.getByText("Bonjour Alex")).toBeVisible();
  await end(other);
  await comeBack(page);
  await expect(button(page, "Créer un compte")).toBeVisible();
  await expect(page.getByText("Alex")).toHaveCount(0);
});

test("who signs in over another member inherits nothing", async ({ page, request }) => {
  // A missing entry becomes the text "null", so the function gives null instead of handing
  // JSON.parse something that is not a string.
  const pass = () => page.evaluate(() => JSON.parse(localStorage.getItem("PASS_TO_LINK") || "null"));
  await store(page, { PASS_TO_LINK: '{"id":7}' });
  await openHomeOfMember(page, request, await newMember(request, { firstName: "Sam" }));
  await expectGreeted(page, "Sam");
  await openLink(page, "member/login");
  // Shows that the entry survived the first member's visit, so its loss below can only come from
  // the second sign-in.
  expect(await pass()).toEqual({ id: 7 });
  await signIn(page, await newMember(request));
  await expectGreeted(page, "Alex");
  expect(await pass()).toBeNull();
});
