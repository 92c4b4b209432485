/*
 * These browser tests cover the cards that a member adds by code and the membership form. Each
 * sets up its stubs or its account, opens the kit, walks through the pages by their French labels,
 * and then checks the screen, the requests that were sent or what the platform holds. The order of
 * the steps matters where answers are lost or held back: stubs stand before the press that they
 * concern, and watchers start before the traffic that they are to see. The form is followed from
 * typed values to the posted body, and back to the fields when it is opened again.
 */
import sharp from "sharp";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, test } from "./park";
import { answerBriefly, fillMembership, heldFor, openKitAsNewMember, registerInPages } from "./steps/account";
import { fill, follow } from "./steps/signIn";
import {
  answerWith,
  bodiesBy,
  button,
  expectRoute,
  field,
  firstMember,
  hold,
  loseAnswer,
  newAddress,
  openKit,
  openLink,
  press,
  pressBack,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

const UNTIL = "Jusqu’à quand vaut votre carte d’élève ?";

test("a card is added by its code, also when no answer has said so", async ({ page, request }) => {
  await openKitAsNewMember(page, request);
  await openLink(page, "settings/membershipcards");
  await press(page, "Ajouter une carte");
  await fill(page, { "Code de la carte": "faux" });
  await press(page, "Confirmer");
  await expect(page.getByRole("alert")).toHaveText("Nous ne connaissons pas ce code");

  // The confirmation is lost on its way back, so the page cannot tell whether the card was booked.
  // The first press books it and the second is refused as a repeat, yet both show the same general
  // error; closing the popup must still bring the card into the list.
  await loseAnswer(page, E.GET_TX_MEMBERSHIP_CONSUMPTION, 504);
  await fill(page, { "Code de la carte": "panda3" });
  for (const _press of ["counts", "is refused"]) {
    await press(page, "Confirmer");
    await expect(page.getByRole("alert")).toContainText("Une erreur est survenue");
  }
  await press(page.getByRole("dialog"), "Fermer");
  await expect(page.getByText(/^Valable jusqu’au \d\d\/\d\d\/\d{4}$/)).toBeVisible();
});

test("a card that is confirmed after its popup was closed is in the list, though that was being read", async ({
  page,
  request,
}) => {
  const path = E.GET_TX_MEMBERSHIP_CONSUMPTION;
  const none = "Vous n’avez pas encore de carte";
  // An empty list from the start gives the page a known text, whose absence later proves that the
  // list was read anew.
  await answerWith(page, path, []);
  await openKitAsNewMember(page, request);
  await openLink(page, "settings/membershipcards");
  await expect(page.getByText(none)).toBeVisible();
  await press(page, "Ajouter une carte");
  await fill(page, { "Code de la carte": "abc" });
  const confirmation = await hold(page, path, "POST");
  await press(page, "Confirmer");
  await confirmation.reached();

  // The platform has read the old list, and its answer is on the way while the card is booked.
  const lists = [[], [{ membershipConsumption: { membership: { id: 1, endDate: "2099-05-01" } } }]];
  // Each read of the list is parked here as a function that answers it. The count of parked
  // answers picks the data on arrival: the first read finds 0 and gets the empty list, the second
  // finds 1 and gets the card.
  const answers: (() => Promise<void>)[] = [];
  await page.route(`**/${path}**`, (route) => {
    // Playwright asks the handler that was added last first. Without this fallback the
    // confirmation would be parked among the reads and never get to the hold that was set before.
    if (route.request().method() === "POST") return route.fallback();
    const data = lists[answers.length];
    answers.push(() => route.fulfill({ json: { data } }));
  });
  const popup = page.getByRole("dialog");
  await press(popup, "Fermer");
  await expect(popup).toHaveCount(0);
  await expect.poll(() => answers.length).toBe(1);
  // The watch starts before the release, so that the traffic which the release sets off is not
  // missed.
  const settled = watchTraffic(page);
  confirmation.release();
  await settled();
  // The outdated empty list arrives after the card was booked. The page has to read once more and
  // must not claim meanwhile that there is no card, which is why the text is checked before the
  // second answer is given.
  await answers[0]();
  await expect.poll(() => answers.length).toBe(2);
  await expect(page.getByText(none)).toBeHidden();
  await answers[1]();
  await expect(page.getByText("Valable jusqu’au 01/05/2099")).toBeVisible();
});

test("the form sends every kind of field, a small photo among them, and shows them again", async ({
  page,
  request,
}) => {
  await openKitAsNewMember(page, request);
  const sent = watchRequests(page, E.GET_TX_MEMBERSHIP_CONSUMPTION);
  await openLink(page, "settings/membershipform");
  await fillMembership(page);
  // A date in the past keeps the form from being sent, even with the other fields filled.
  await fill(page, { [UNTIL]: "01012020" });
  await expect(button(page, "Confirmer")).toBeDisabled();
  await fill(page, { [UNTIL]: "31122099", Âge: "11" });
  await page.getByRole("checkbox", { name: "Loutres" }).click();
  await expect(button(page, "Confirmer")).toBeEnabled();
  // This choice makes the bus stop a required field, so a form that was ready is incomplete again
  // until the stop is filled in.
  await page.getByRole("radio", { name: "En bus" }).click();
  await expect(button(page, "Confirmer")).toBeDisabled();
  await fill(page, { "Arrêt de bus": "Gare" });

  // The picture must come out at 270 by 360, which is 0.225 times both sides: 1200 becomes 270 and
  // 1600 becomes 360, so the proportions are kept.
  const create = { width: 1200, height: 1600, channels: 3, background: "orange" } as const;
  const buffer = await sharp({ create }).png().toBuffer();
  // The wait starts before the press and is awaited after it; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "Ajouter une photo");
  await (await chooser).setFiles({ name: "card.png", mimeType: "image/png", buffer });
  await expect(button(page, "Changer la photo")).toBeVisible();
  await press(page, "Confirmer");
  await press(page.getByRole("dialog", { name: "Votre demande est enregistrée." }), "Fermer");
  await expectRoute(page, "host/main");

  const [body] = bodiesBy(sent, "POST");
  expect(body).toEqual({
    membershipConsumption: { membershipId: 1 },
    json: {
      School: "Athénée",
      CardUntil: "12/31/2099",
      Picture: expect.any(String),
      Age: "11",
      Workshops: ["otter"],
      Journey: "bus",
      BusStop: "Gare",
      optin: "true",
    },
  });
  // The body check accepts any string as the picture, so its content is decoded here: a PNG went
  // in, and a smaller JPEG was sent.
  const photo = await sharp(Buffer.from(body.json.Picture, "base64")).metadata();
  expect(photo).toMatchObject({ format: "jpeg", width: 270, height: 360 });

  await openLink(page, "settings/membershipform");
  await expect(field(page, UNTIL)).toHaveValue("31/12/2099");
  // A list of texts must match in number and order, so this also proves that no other box is
  // ticked.
  await expect(page.getByRole("checkbox", { checked: true })).toHaveText(["Loutres", /J’accepte/]);
  await follow(page, "politique de vie privée");
  await expectRoute(page, "settings/privacy");
});

test("a membership that ends soon has its banner", async ({ page, request }) => {
  const token = await tokenOf(request, { ...firstMember, email: "expiring@wildmere.example" });
  await openKit(page, {}, token);
  await openLink(page, "settings/membershipform");
  await expect(page.getByText("Votre carte expire bientôt")).toBeVisible();
  await expect(button(page, "Confirmer")).toBeEnabled();
});

test("several memberships show their titles, and no form", async ({ page, request }) => {
  // The index serves as the id, giving Club 0 and Parrainage 1, each with one page that has no
  // fields.
  const definitions = ["Club", "Parrainage"].map((title, id) => ({ membership: { id, title }, pages: [[]] }));
  await answerWith(page, E.GET_TX_MEMBERSHIP, definitions);
  await openKitAsNewMember(page, request);
  await openLink(page, "settings/membershipform");
  await expect(page.getByText(/^(Club|Parrainage)$/)).toHaveCount(2);
  await expect(button(page, "Confirmer")).toBeHidden();
});

test("a registration leads through the questions and the membership to the home", async ({
  page,
  request,
}) => {
  await openKit(page, { version: "V2", questionsAfterRegister: "yes", membershipAfterRegister: "yes" });
  const member = await registerInPages(page, newAddress());
  await answerBriefly(page);
  await press(page, "Envoyer");
  await press(page, "Oui, volontiers");
  await fillMembership(page);
  await press(page, "Confirmer");
  await expectRoute(page, "home/home");
  // Going back from the home must not reopen the form that has just been sent.
  await pressBack(page);
  await expectRoute(page, "home/home");
  expect(await heldFor(request, member)).toMatchObject({ advancedProfile: { HasChildren: "no" } });
  expect(await heldFor(request, member, E.GET_TX_MEMBERSHIP_CONSUMPTION)).toMatchObject([
    { json: { School: "Athénée" } },
  ]);
});
