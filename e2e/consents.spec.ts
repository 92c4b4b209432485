/*
 * Plays through the two ways in which the app asks for permission: the member's consents, each
 * saved by a request whose address ends in an id and a choice, and the tracking choices, sent
 * together in one body. The tests start watching requests before they open the kit, act through
 * the French labels on the screen, and at the end compare what was sent with what was ticked. The
 * consents are tried mostly under the second scheme, with one check that the first shows none. The
 * tracking choices lead to a guid in the app's storage, which a later change must carry.
 */
import type { Request } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, test } from "./park";
import { addressAt, openAsNewMember, openKitAsNewMember } from "./steps/account";
import { follow, signIn, tick } from "./steps/signIn";
import {
  bodiesBy,
  box,
  button,
  expectAlert,
  expectRoute,
  firstMember,
  heading,
  newMember,
  openKit,
  openLink,
  press,
  pressBack,
  setFault,
  stored,
  tokenOf,
  watchRequests,
} from "./visit";

const SECOND = { scheme: "second" };

/** "4/true": the consent's id and the choice. */
const saved = (sent: Request[]) => sent.map((request) => request.url().split("/optin/")[1]);

// The watch begins before the kit opens, so that a save sent too early would show up in the list
// at the end.
test("an old user must confirm the consents over the home", async ({ page, request }) => {
  const sent = watchRequests(page, `${E.PUT_TX_OPTIN}/`);
  await openKit(page, SECOND);
  await openLink(page, "onboarding/login");
  await signIn(page, await newMember(request, { email: addressAt("olduser") }));
  const popup = page.getByRole("dialog", { name: "Heureux de vous revoir" });
  await expect(popup.getByRole("alert")).toHaveText("Ce consentement est nécessaire pour continuer");
  // The button is locked while a needed consent is unticked, so the popup cannot be confirmed as
  // it comes.
  await expect(button(popup, "Confirmer")).toBeDisabled();

  // Only a link gets past it, and the home asks again.
  await follow(page, "conditions de vente");
  await expectRoute(page, "settings/sales");
  // The linked page has to be readable, so the popup gives way to it. After the step back the
  // ticks below find their boxes again.
  await expect(popup).toBeHidden();
  await pressBack(page);
  // This ticks all six. The tick on the monthly letter that follows takes that one off again,
  // which is why the list below ends in "6/false" and not "6/true".
  await tick(page, "Tout sélectionner");
  await tick(page, "lettre mensuelle");
  await press(popup, "Confirmer");
  await expect(popup).toBeHidden();
  // A consent that is not given is sent as well, as false. The order counts too, since the arrays
  // are compared place by place.
  expect(saved(sent)).toEqual(["1/true", "2/true", "3/true", "4/true", "5/true", "6/false"]);
});

test("a consent that has changed is asked again, alone", async ({ page, request }) => {
  const sent = watchRequests(page, `${E.PUT_TX_OPTIN}/`);
  const token = await tokenOf(request, { ...firstMember, email: "changed@wildmere.example" });
  await openKit(page, { ...SECOND, version: "V2" }, token);
  await openLink(page, "home/home");
  const popup = page.getByRole("dialog", { name: "Vos consentements" });
  // A list with one pattern demands exactly one box, so this also proves that the unchanged
  // consents are not asked again.
  await expect(popup.getByRole("checkbox")).toHaveText([/nouvelles du parc/]);
  await press(popup, "Confirmer");
  await expect(popup).toBeHidden();
  // Nothing was ticked before the press, so the one consent asked for goes out as a refusal.
  // Unlike the needed ones above, it does not lock the button.
  expect(saved(sent)).toEqual(["2/false"]);
});

test.describe("with the member's consents loaded", () => {
  test.beforeEach(async ({ page, request }) => {
    await openKitAsNewMember(page, request, { ...SECOND, allSettings: "yes" });
    await press(page, "Les consentements");
    // Waits until the consents have come. Without it a test could move on to another page before
    // they are loaded.
    await expect(box(page, "lettre mensuelle")).toBeVisible();
  });

  test("a loyalty row asks for its consent first", async ({ page }) => {
    await openLink(page, "settings");
    // The first press brings up the popup in place of the page. Only after the consent is
    // confirmed does the same row, pressed again below, lead to its page.
    await press(page, "Mes préférences");
    const popup = page.getByRole("dialog", { name: "Il nous faut votre accord" });
    await expect(popup).toBeVisible();
    await tick(page, "programme de fidélité");
    await press(popup, "Confirmer");
    await expect(popup).toBeHidden();
    await press(page, "Mes préférences");
    await expectRoute(page, "advanced/main");
  });

  test("a tick is saved at once, its removal after a question; a refusal is told", async ({
    page,
    request,
  }) => {
    const sent = watchRequests(page, `${E.PUT_TX_OPTIN}/`);
    await openLink(page, "settings/more");
    await page.getByRole("button", { name: "Mes consentements" }).click();
    await expect(box(page, "conditions générales")).toBeDisabled();
    await tick(page, "lettre mensuelle");
    // There is no button to confirm here, so the request follows from the tick itself and has to
    // be polled for.
    await expect.poll(() => saved(sent)).toEqual(["6/true"]);

    // The box is ticked by now, so this second tick asks to take the consent away and brings up
    // the question.
    await tick(page, "lettre mensuelle");
    const question = page.getByRole("dialog", { name: "Êtes-vous sûr ?" });
    await expect(question).toContainText("notre lettre d’information");
    // Going back answers the question with no: the box keeps its tick, and nothing is sent, as the
    // last line of the test confirms.
    await pressBack(page);
    await expect(question).toBeHidden();
    await expect(box(page, "lettre mensuelle")).toBeChecked();

    // The fault is set after the first save, which had to succeed for there to be a consent to
    // withdraw.
    await setFault(request, { path: `/platform/${E.PUT_TX_OPTIN}/`, mode: "refuse", status: 404 });
    await tick(page, "lettre mensuelle");
    await press(question, "Retirer mon accord");
    await expectAlert(page, "Une erreur est survenue");
    await expect(box(page, "lettre mensuelle")).not.toBeChecked();
    // Two requests in all. The withdrawal counts although it was refused, because the watch
    // collects what is sent and not what is answered.
    expect(saved(sent)).toEqual(["6/true", "6/false"]);
  });

  test("the next member sees none of them, also when their own do not come", async ({ page, request }) => {
    await openLink(page, "settings");
    await press(page, "Se déconnecter");
    // Set between the two members, so that the second one's own list fails to load. A box on the
    // page could then only be left over from the first.
    await setFault(request, { path: `/platform/${E.GET_TX_OPTIN}`, mode: "refuse", status: 404 });
    await openLink(page, "onboarding/login");
    await signIn(page, await newMember(request));
    await expectRoute(page, "home/home");
    await openLink(page, "settings/more");
    await page.getByRole("button", { name: "Mes consentements" }).click();
    // The heading is waited for first, since a count of zero would also hold on a page that is not
    // drawn yet.
    await expect(heading(page, "Mes consentements")).toBeVisible();
    await expect(page.getByRole("checkbox")).toHaveCount(0);
  });
});

test("under the first scheme the page of the consents is empty", async ({ page, request }) => {
  // No scheme is passed here, unlike in the tests above.
  await openAsNewMember(page, request, "settings/optin");
  await expect(heading(page, "Mes consentements")).toBeVisible();
  await expect(page.getByRole("checkbox")).toHaveCount(0);
});

/**
 * Builds the body expected for a save. Whatever is in more lands on both entries: choices(true,
 * false, { guid }) gives type 1 accepted and type 2 refused, each with that guid.
 */
const choices = (statistics: boolean, profiling: boolean, more = {}) => ({
  trackingCookieValues: [
    { ...more, trackingCookieTypeId: 1, accepted: statistics },
    { ...more, trackingCookieTypeId: 2, accepted: profiling },
  ],
});

test("tracking choices are posted once, also after a failure, and updated under their guid", async ({
  page,
}) => {
  const sent = watchRequests(page, E.POST_TX_TRACKING_COOKIE_VALUE);
  await openKit(page);
  await openLink(page, "settings/trackingCookie");
  await expect(box(page, "Offres sur mesure")).toBeChecked();
  // The tailored offers come ticked and the statistics do not, so this one click makes both true.
  await box(page, "Statistiques").click();
  // Breaks the first attempt only; the route is used up after one request and the second press
  // gets through.
  await page.route(`**/${E.POST_TX_TRACKING_COOKIE_VALUE}`, (route) => route.abort(), { times: 1 });
  await press(page, "Enregistrer mes choix");
  await expectAlert(page, "Une erreur est survenue");
  await press(page, "Enregistrer mes choix");
  await expectAlert(page, "Vos choix sont enregistrés");
  await expectRoute(page, "onboarding/home");

  await openLink(page, "settings/trackingCookie");
  await expect(box(page, "Statistiques")).toBeChecked();
  await box(page, "Offres sur mesure").click();
  await press(page, "Enregistrer mes choix");
  await expectRoute(page, "home/home");
  // The guid is stored as JSON, so it is parsed before it is compared with the one in the sent
  // body.
  const guid = JSON.parse((await stored(page, "guid")) ?? "");
  // Both attempts carry the same body: the choices survive the failure and need not be made again.
  expect(bodiesBy(sent, "POST")).toEqual([choices(true, true), choices(true, true)]);
  // With a guid in store the save goes out as a PUT. The offers were clicked off in between, hence
  // true and false.
  expect(bodiesBy(sent, "PUT")).toEqual([choices(true, false, { guid })]);
});

// Closing the popup counts as an answer too: it posts the boxes as they came, statistics off and
// offers on.
for (const [control, posted] of [
  ["Tout accepter", choices(true, true)],
  ["Fermer", choices(false, true)],
] as const) {
  test(`"${control}" answers the tracking popup over the carousel`, async ({ page }) => {
    const sent = watchRequests(page, E.POST_TX_TRACKING_COOKIE_VALUE);
    await openKit(page, { trackingPopup: "yes" });
    await openLink(page, "onboarding/home");
    const popup = page.getByRole("dialog", { name: "Votre vie privée" });
    await expect(box(page, "Offres sur mesure")).toBeChecked();
    await press(popup, control);
    await expect(popup).toBeHidden();
    // The popup may be gone before the answer has arrived, so the stored guid is the sign that the
    // post is complete.
    await expect.poll(() => stored(page, "guid")).toBeTruthy();
    expect(bodiesBy(sent, "POST")).toEqual([posted]);
    await expectRoute(page, "onboarding/home");
  });
}
