/*
 * Follows member passes through the app: bought in the shop and given to a person by a wizard, or
 * scanned from a plastic card, and then shown as codes in the wallet. buyPass and openScanner
 * bring a test to the list of passes or to the scanner, and the test goes on from there. The
 * screen is checked together with the bodies sent to the platform, since a wizard can look right
 * and still send the wrong person. Some calls are aborted once, refused or held before the step
 * that needs them, to check the errors, the second try and late answers.
 */
import type { APIRequestContext } from "@playwright/test";
import sharp from "sharp";
import { plasticCards } from "../demo/data/park/memberCards";
import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { withCameraOn } from "./steps/camera";
import { stroke } from "./steps/loyalty";
import {
  addPhoto,
  answerPayment,
  bodiesSentTo,
  choose,
  doubleTap,
  fillNames,
  group,
  openBasket,
  openPaymentPage,
  openProduct,
  openProducts,
  openShop,
  pickBirthDate,
  readCodes,
} from "./steps/shopping";
import {
  button,
  expectAlert,
  expectRoute,
  field,
  hold,
  newMember,
  opened,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  scan,
  setFault,
  store,
  tab,
  watchTraffic,
} from "./visit";

/**
 * The cards are taken by their place in the demo's data, so that order must stay: one that can be
 * linked, a child's that is about to expire, and one already linked to an account.
 */
const [lenasCard, childsCard, takenCard] = plasticCards;

// Birth dates are picked as days and sent as instants, so the zone is fixed to get the same result
// on every machine.
test.use({ timezoneId: "Europe/Brussels" });

const next = (page: Page) => press(page, "Suivant");

/** A new member buys a pass and the parking card that is offered with it, and opens the list of passes. */
async function buyPass(page: Page, request: APIRequestContext, product: string) {
  const member = await openShop(page, request);
  await openProducts(page, "Membres", "Cartes membre");
  await openProduct(page, product);
  await press(page, "Ajouter au panier");
  // This button has the same words as the one just pressed, so it is looked up inside the dialog.
  // It adds the parking card, not the pass again.
  await press(page.getByRole("dialog", { name: "Vous venez souvent ?" }), "Ajouter au panier");
  await openBasket(page);
  await answerPayment(await openPaymentPage(page), "pay");
  await press(page, "Gérer mes cartes de membre");
  // The unassigned pass shows that the payment has gone through, and the callers press its link
  // button next.
  await expect(page.getByText("Carte de membre pas encore attribuée")).toBeVisible();
  return member;
}

/**
 * Expects to start on the home of a member called Alex. The greeting is awaited so that the tab is
 * pressed only once the member is known.
 */
async function openScanner(page: Page) {
  await expect(page.getByText("Bienvenue Alex")).toBeVisible();
  await tab(page, "Membres").click();
  await press(page, "Ajouter ma carte de membre");
}

test("a child's pass goes from the shop through every check of the wizard into the wallet", async ({
  page,
  request,
}) => {
  test.slow();
  await buyPass(page, request, "Carte membre enfant");
  // The gates do not answer: the pass is a child's all the same.
  await page.route("**/GantnerProfile", (route) => route.abort(), { times: 1 });
  // The listener is set before the press, or the aborted request could be over before anyone waits
  // for it.
  const asked = page.waitForEvent("requestfailed");
  await press(page, "Lier la carte à un compte");
  await asked;
  await expect(page.getByRole("progressbar")).toBeHidden();
  await next(page);
  // The first press left the opening choice; this one meets the empty names and must not get past
  // them.
  await next(page);
  await expectAlert(page, "Indiquez le nom et le prénom.");
  await fillNames(page, { firstName: "Zoé", lastName: "Martin" });
  await next(page);
  await choose(page, "Femme");
  await pressBack(page);
  await expect(field(page, "Prénom")).toHaveValue("Zoé");
  // Three steps in a row: the names, the gender chosen before going back, and the birth date. The
  // first two were kept and let the wizard pass; the date as it stands does not fit a child's pass
  // and is refused.
  await next(page);
  await next(page);
  await next(page);
  await expectAlert(page, "ne correspond pas à la catégorie d’âge");
  // Seven lies within the 3 to 11 years of this pass. The year is taken from the helper because it
  // depends on the day the test runs.
  const year = await pickBirthDate(page, 7);
  await next(page);
  await press(page, "Pays Belgique");
  await press(page, "France");
  await field(page, "Code postal").fill("99999");
  await next(page);
  await expectAlert(page, "Ce code postal n’est pas valable");
  // The leading zero must survive up to the body sent below. The town is not typed anywhere in the
  // test, so ST BENIGNE has to follow from the postal code.
  await field(page, "Code postal").fill("01190");
  await next(page);
  await expect(button(page, "Ajouter une photo")).toBeVisible();
  await next(page);
  await expectAlert(page, "Ajoutez une photo pour continuer.");
  await addPhoto(page);
  await next(page);
  await expect(page.getByText(`Date de naissance : 15/01/${year}`)).toBeVisible();

  const slow = await hold(page, "RegisterGantner");
  await page.route("**/LinkSubscription", (route) => route.abort(), { times: 1 });
  // With the registration held, the second tap falls while the first is still under way and must
  // not register the child twice.
  await doubleTap(page, "Enregistrer le bénéficiaire");
  await slow.reached();
  slow.release();
  // The first linking was aborted, so the same button is pressed again. The child is registered by
  // now, and the single body expected below shows that only the linking is repeated.
  await page.getByText("Enregistrer le bénéficiaire").click();
  await expect(page.getByText("Tout est en ordre !")).toBeVisible();
  const registered = await bodiesSentTo(page, "RegisterGantner");
  // The birth date is sent as noon UTC, which is still 15 January in Brussels; local midnight
  // would have been 23:00 on the 14th in UTC. The Id is empty because the child has no account,
  // and the user name is made from the names and 13 digits.
  expect(registered).toEqual([
    {
      Name: { First: "Zoé", Last: "Martin" },
      Credential: { Username: expect.stringMatching(/^Zoé-Martin-\d{13}$/) },
      BirthDate: `${year}-01-15T12:00:00.000Z`,
      Language: "fr",
      Id: "",
      Gender: 2,
      Address: { Country: "FR", ZipCode: "01190", Town: "ST BENIGNE" },
      Picture: { Base64: expect.any(String) },
    },
  ]);
  // Decodes the picture that was sent, to check the real format and size rather than the preview:
  // an upright JPEG of 900 by 1200.
  const [{ Picture }] = registered as { Picture: { Base64: string } }[];
  const photo = await sharp(Buffer.from(Picture.Base64, "base64")).metadata();
  expect(photo).toMatchObject({ format: "jpeg", width: 900, height: 1200 });
  // The wizard keeps the chosen pass in the browser's storage. Comparing with its Id makes sure
  // that the child gets this pass and not the parking card bought with it.
  const { Id } = await page.evaluate(() => JSON.parse(localStorage.PASS_TO_LINK));
  expect(await bodiesSentTo(page, "LinkSubscription")).toEqual([
    { personId: expect.any(String), subscriptionId: Id },
  ]);

  await press(page, "Voir mon QR code");
  const parking = group(page, "Carte membre 365 parking");
  const openList = () => page.getByRole("link", { name: "Gérer mes cartes de membre" }).click();
  await expect(parking).toBeInViewport({ ratio: 0.9 });
  await openList();
  await page.getByRole("button", { name: /Bénéficiaire déjà enregistré.*Zoé Martin/ }).click();
  const card = group(page, "Carte membre 365 enfant (3-11 ans)");
  await expect(card).toContainText("Zoé Martin");
  // The code read from the screen must be the 16 digits printed on Zoé's card, and the only one in
  // sight, or a reader could take its neighbour's. It is polled because the picture may come after
  // the card.
  await expect.poll(() => readCodes(page)).toEqual([await card.getByText(/^\d{16}$/).textContent()]);
  // Leaving the list without choosing a pass shows the parking card again, not the card looked at
  // last.
  await openList();
  await press(page, "Retour");
  await expect(parking).toBeInViewport({ ratio: 0.9 });
});

test("the account's holder is registered with the account, and not without it", async ({ page, request }) => {
  test.slow();
  // Another member of this phone uses a pass.
  await store(page, { PASS_LINK_TO_ME: '["1"]' });
  const { email } = await buyPass(page, request, "Carte membre adulte");
  // The gates do not answer: the choice stands all the same.
  await page.route("**/GantnerProfile", (route) => route.abort(), { times: 1 });
  await press(page, "Lier la carte à un compte");
  // The stored pass belongs to somebody else on this phone, so it must not take away Alex's own
  // choice, which is even selected beforehand.
  await expect(page.getByRole("radio", { name: "je complète mon profil" })).toBeChecked();
  await next(page);
  // The names come from the account, and the next two presses pass the names and the gender
  // without anything being filled in.
  await expect(field(page, "Prénom")).toHaveValue("Alex");
  await next(page);
  await next(page);
  await pickBirthDate(page, 30);
  await next(page);
  await field(page, "Code postal").fill("7940");
  await next(page);
  await addPhoto(page);
  await next(page);

  // "Valider" is pressed three times. First the account cannot be read, and nothing may be
  // registered without it; then the registration itself is cut off; the third press goes through.
  await page.route(`**/${ApiEndpoints.GET_TX_USER}`, (route) => route.abort(), { times: 1 });
  await press(page, "Valider");
  await expectAlert(page, "Une erreur est survenue");
  await page.route("**/RegisterGantner", (route) => route.abort(), { times: 1 });
  await page.getByText("Valider").click();
  await expectAlert(page, "Le bénéficiaire n’a pas pu être enregistré");
  await page.getByText("Valider").click();
  await press(page, "Vers la page des membres");
  await expectRoute(page, "member/memberPass");
  // From the finished wizard the way back leads home, not into its last step again.
  await press(page, "Retour");
  await expectRoute(page, "home/main");
  await openLink(page, "member/memberPass");
  // One body is expected although the registration was tried twice, since the aborted one did not
  // arrive. Unlike the child's, it carries the account's address as user name and the account's
  // Id.
  expect(await bodiesSentTo(page, "RegisterGantner")).toMatchObject([
    { Credential: { Username: email }, Id: expect.stringMatching(/\d/), Address: { Town: "Brugelette" } },
  ]);
  // For the account's holder no separate linking is sent, yet the list must show the pass as
  // assigned.
  expect(await bodiesSentTo(page, "LinkSubscription")).toEqual([]);
  await page.getByRole("button", { name: /Bénéficiaire déjà enregistré.*Alex Martin/ }).click();
  await expect(page.getByRole("group", { name: /adulte/ })).toContainText("Alex Martin");

  // Whoever uses a pass gives the next one away.
  await openLink(page, "member/linkMyPass");
  // Given as an array, the text also fixes the number of choices: the one for oneself must be
  // gone.
  await expect(page.getByRole("radio")).toHaveText(["Pour un autre membre de la famille"]);
  await press(page, "Retour");

  // On another phone the gates know the face already: the short way.
  await page.evaluate(() => localStorage.removeItem("PASS_LINK_TO_ME"));
  await page.getByRole("link", { name: "Gérer mes cartes de membre" }).click();
  await press(page, "Lier la carte à un compte");
  await expect(page.getByRole("radio", { name: "je lie la carte à mon profil" })).toBeChecked();
  await next(page);
  await expect(page.getByRole("heading", { name: "Alex Martin" })).toBeVisible();
  // Still the single registration from before: a person whom the gates know is not registered
  // again.
  expect(await bodiesSentTo(page, "RegisterGantner")).toHaveLength(1);
});

test("a plastic card before the camera is in the wallet once its names are typed", async ({
  baseURL,
  request,
  launchOptions,
}) => {
  // The helper gets the launch options and hands over a page of its own, so this test does not
  // take the usual page fixture.
  await withCameraOn(lenasCard.code, { baseURL, launchOptions }, async (page) => {
    await openHomeOfMember(page, request, await newMember(request));
    await openScanner(page);
    await fillNames(page, lenasCard);
    await choose(page, "C’est ma carte");
    // Two taps must link the card once, as the single body below shows.
    await doubleTap(page, "Valider");
    await expect(page.getByRole("dialog")).toContainText("Valable jusqu’au");
    expect(await bodiesSentTo(page, "ProfileFromScan/")).toEqual([
      { lastName: "Peeters", firstName: "Lena", code: lenasCard.code, linkCardToMe: true },
    ]);
    // Linking one's own card is remembered under the same key that the wizard goes by when it
    // decides whether to offer a pass to its holder. The poll allows for it being stored after the
    // dialog shows the result.
    await expect.poll(() => page.evaluate(() => localStorage.PASS_LINK_TO_ME)).toContain(lenasCard.code);
    await press(page, "Découvrir ma page membre");
    await expect(page.getByRole("img", { name: `QR ${lenasCard.code}` })).toBeVisible();
  });
});

test("the scanner leaves the tabs in use, and the form says why a card is refused", async ({
  page,
  request,
}) => {
  await openHomeOfMember(page, request, await newMember(request));
  await openScanner(page);
  await scan(page, "6703 1000 0000 9919");
  await expectAlert(page, "Ce code n’est pas celui d’une carte de membre.");
  // The scanner has stayed open after the wrong code, so the next one can follow at once. The WM:
  // prefix must be accepted; another test scans a card without it.
  await scan(page, `WM:${takenCard.code}`);
  // The form complains about one thing at a time: first the names, then whose card it is, and only
  // then the platform's refusal.
  await press(page, "Valider");
  await expectAlert(page, "Indiquez le nom et le prénom");
  await fillNames(page, takenCard);
  await press(page, "Valider");
  await expectAlert(page, "Indiquez si cette carte est la vôtre");
  await choose(page, "C’est ma carte");
  await press(page, "Valider");
  await expectAlert(page, "La carte scannée a déjà été liée à un compte.");
  // A refusal must keep what was typed, so that it can be corrected.
  await expect(field(page, "Nom")).toHaveValue(takenCard.lastName);
  await pressBack(page);
  await expect(page.getByRole("dialog")).toBeHidden();

  await openScanner(page);
  // The scanner lies over the page but leaves the tabs free. Pressing one must change the page and
  // close the scanner as well.
  await tab(page, "Shop").click();
  await expectRoute(page, "shop/main");
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a relative's card in its last days leads to the web shop", async ({ page, request }) => {
  await openHomeOfMember(page, request, await newMember(request));
  await openScanner(page);
  await scan(page, childsCard.code);
  await fillNames(page, childsCard);
  await choose(page, "la carte de quelqu’un d’autre");
  await press(page, "Valider");
  await press(page, "Découvrir ma page membre");
  // The position counts from the card's top left corner, so the card has to be more than 450
  // pixels high for this click to land on it.
  await page.getByRole("button", { name: /expire/ }).click({ position: { x: 150, y: 450 } });
  await press(page, "Renouveler la carte de membre");
  // Only the end of the address is compared, which leaves the web shop's host open.
  expect(await opened(page)).toEqual([expect.stringMatching(/\/pages\/tickets\/Home$/)]);
});

test("the wallet tells a failure from having no card, and pages opened by a link find their way", async ({
  page,
  request,
}) => {
  await openHomeOfMember(page, request, await newMember(request));
  await openLink(page, "member/main?Id=1");
  await expect(page.getByText("Veuillez lier une carte de membre à votre compte.")).toBeVisible();
  // Opened without a pass to link, the wizard gives way to the list of passes. The fault is set
  // only then, so it is the wallet behind "Retour" that meets it. Even a 404 must read as an error
  // and not as having no card.
  for (const status of [404, 500]) {
    await openLink(page, "member/linkMyPass");
    await expectRoute(page, "member/memberPass");
    await setFault(request, { path: "/platform/app/api/User/Barcodes", mode: "refuse", status });
    await press(page, "Retour");
    await expect(page.getByText("Une erreur est survenue")).toBeVisible();
  }
  await setFault(request, { path: "/platform/app/api/User/FindSubscriptions", mode: "refuse" });
  await openLink(page, "member/memberPass");
  await expect(page.getByText("Une erreur est survenue")).toBeVisible();
  await openLink(page, "member/successfullLinking");
  await expect(page.getByText("Tout est en ordre !")).toBeVisible();
  // Nothing was linked before this page was opened by its link, so it confirms in general words
  // and names no card.
  await expect(page.getByText("Membre de la famille Wildmere")).toBeHidden();
});

test("the home's call to link the passes stays behind when a link leads elsewhere", async ({
  page,
  request,
}) => {
  // The member opened by default still has passes to give away, which is what makes the call
  // appear.
  await openHomeOfMember(page, request);
  const call = page.getByText("Il vous reste des cartes de membre à attribuer");
  await expect(call).toBeVisible();
  await openLink(page, "shop");
  await expect(tab(page, "Billets")).toBeVisible();
  await expect(call).toBeHidden();
});

test("the home's call to link the passes does not replace a sheet that was opened meanwhile", async ({
  page,
  request,
}) => {
  const slow = await hold(page, "FindSubscriptions");
  const answered = watchTraffic(page);
  await openHomeOfMember(page, request);
  await slow.reached();
  await tab(page, "Membres").click();
  const sheet = page.getByRole("dialog").filter({ hasText: "Ajouter ma carte de membre" });
  await expect(sheet).toBeVisible();
  slow.release();
  // The sheet was open before the answer and must be there after it. Without waiting for the
  // traffic to end, the last check could pass before the answer came.
  await answered();
  await expect(sheet).toBeVisible();
});

test("the codes stand at the gate before the holder's profile has come", async ({ page, request }) => {
  await openHomeOfMember(page, request);
  // Held only after the home has opened, so that the wallet's own request is the one that waits.
  const slow = await hold(page, "GantnerProfile");
  await openLink(page, "member");
  await slow.reached();
  const code = page.getByRole("img", { name: /^QR / }).first();
  await expect(code).toBeInViewport({ ratio: 1 });
  const answered = watchTraffic(page);
  slow.release();
  await answered();
  // The whole code must still be in view: the late profile may not push it aside while somebody
  // holds the phone to the gate.
  await expect(code).toBeInViewport({ ratio: 1 });
});

test("a swipe brings the next code before the gate, and a key the one before", async ({ page, request }) => {
  await openHomeOfMember(page, request);
  await openLink(page, "member");
  // Reads the number printed on the named card, to compare it with the code that can be read from
  // the screen.
  const codeOf = (name: RegExp) =>
    page
      .getByRole("group", { name })
      .getByText(/^\d{16}$/)
      .textContent();
  await expect(page.getByRole("img", { name: /^QR / }).first()).toBeInViewport({ ratio: 1 });
  await expect.poll(() => readCodes(page)).toEqual([await codeOf(/Entrée adulte/)]);
  // The finger stands still before it lifts.
  const along = [340, 325, 310, 280, 230, 180, 130, 80, ...Array<number>(12).fill(50)];
  // The finger goes 290 pixels to the left, from 340 to 50, and then rests there for twelve
  // points. Its speed is nil when it lifts, so the distance alone has to turn the card. The height
  // changes between 520 and 521, so that no two points in a row are the same.
  await stroke(page, ...along.map((x, step): [number, number] => [x, 520 + (step % 2)]));
  await expect.poll(() => readCodes(page)).toEqual([await codeOf(/Parking/)]);

  // Sends Enter to the focused button, so the cards can be turned without a touch screen too.
  await button(page, "Carte précédente").press("Enter");
  await expect.poll(() => readCodes(page)).toEqual([await codeOf(/Entrée adulte/)]);
});
