// What of the benefits only other hosts switch on: tags, scanner, sending points, games, badges, the consent.
import type { APIRequestContext } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { withCameraOn } from "./steps/camera";
import {
  benefit,
  categoryTab,
  expectCategory,
  openTab,
  pressTile,
  qrCode,
  shopper,
  stroke,
  swipe,
} from "./steps/loyalty";
import { fill } from "./steps/signIn";
import {
  answerWith,
  atTheTill,
  button,
  deliverPush,
  expectAlert,
  expectRoute,
  heading,
  hold,
  loseAnswer,
  openKit,
  openLink,
  press,
  refuse,
  scan,
  setFault,
  watchRequests,
} from "./visit";

/**
 * Option names with their values for `openKit`, for example `{ version: "V2" }`. They are spread
 * after `allBenefits`, so a test could override that one too.
 */
type Choices = Record<string, string>;

/**
 * Makes a shopper, opens the kit with their token and follows the link to the benefits. Each
 * number is the amount of one purchase made beforehand; with none, the shopper keeps the starting
 * balance. The returned code is the shopper's own, which `atTheTill` needs for a later purchase.
 */
async function openBenefits(
  page: Page,
  request: APIRequestContext,
  choices: Choices,
  ...purchases: number[]
) {
  const { token, code } = await shopper(request, ...purchases);
  await openKit(page, { allBenefits: "yes", ...choices }, token);
  // The link is followed only once the member's name shows, so the benefits open for a known
  // member.
  await expect(page.getByText("Alex Martin")).toBeVisible();
  await openLink(page, "benefits");
  return code;
}

/**
 * Waits for the scanner's heading first, since a text shown before the scanner is open would have
 * no reader. It serves the coupon button of the page as well as the points popup.
 */
const showToScanner = async (page: Page, text: string) => {
  await expect(page.getByRole("heading", { name: /^Scannez/ })).toBeVisible();
  await scan(page, text);
};

test("a tag filters the rewards and their details, and holds at the next visit", async ({
  page,
  request,
}) => {
  // The answer is replaced before the kit opens, so that the first loading already gets this
  // single booster with its food tag.
  await answerWith(page, E.GET_L_BOOSTER, [{ id: 1, title: "Défi", tags: ["reward.tag.food"] }]);
  await openBenefits(page, request, {});
  await page.getByRole("radio", { name: "Cadeaux" }).click();
  await expect(benefit(page, "Une boisson chaude")).toHaveCount(0);
  await openTab(page, "boosters");
  await expectCategory(page, "boosters", "Défi");
  await page.getByRole("radio", { name: "Manger et boire" }).click();
  await pressTile(page, "Défi");
  await press(page, "Fermer");

  // The choice made among the boosters must not replace the one made among the rewards: "Cadeaux"
  // is still checked after the details are closed.
  await expect(page.getByRole("radio", { name: "Cadeaux" })).toBeChecked();
  await pressTile(page, "Peluche panda roux");
  await expect(heading(page, "Peluche panda roux")).toBeVisible();
  // The details follow the filter too, so the swipe leads to the next reward that the tag has left
  // in the list.
  await swipe(page, "next");
  await expect(heading(page, "Petit-déjeuner avec les lémuriens")).toBeVisible();
});

test("when none of the lists comes, the empty page takes the veil's place", async ({ page, request }) => {
  // All four lists answer null rather than an empty array, and do so before the page opens. One
  // list left out could fill the page and hide the empty text.
  for (const list of [E.GET_L_REWARD, E.GET_L_COUPONS, E.GET_L_BOOSTER, E.GET_L_VOUCHER]) {
    await answerWith(page, list, null);
  }
  await openBenefits(page, request, {});
  await expect(page.getByText("Pas de récompense pour le moment")).toBeInViewport();
});

test("the scanner refuses what is no coupon, and leads to the ordering", async ({ page, request }) => {
  await openBenefits(page, request, { ordering: "yes" });
  // One text is no link at all, the other has the form of a coupon's link but an id that is
  // refused. Both must end in the same alert, and the scanner is opened anew for each.
  for (const text of ["hello", "https://wildmere.example/coupon?id=999"]) {
    await press(page, "Ajouter un coupon");
    await showToScanner(page, text);
    await expectAlert(page, "Ce code n’est pas celui d’un coupon valable.");
  }
  await press(page, "Ajouter un coupon");
  await showToScanner(page, "https://wildmere.example/ClickAndCollect");
  await expectRoute(page, "ordering/chooserestaurant");
});

// Takes no `page` fixture: the page comes from `withCameraOn`, which is given the launch options
// and the link to show. No text is handed to the scanner here, so the coupon with id 123 can open
// only through the picture.
test("the camera reads a coupon's link from a picture", ({ request, launchOptions, baseURL }) =>
  withCameraOn("https://wildmere.example/coupon?id=123", { baseURL, launchOptions }, async (page) => {
    await openBenefits(page, request, {});
    await press(page, "Ajouter un coupon");
    await heading(page, "Une gaufre offerte").waitFor();
    await expect(qrCode(page)).toBeVisible();
  }));

test("points are refused under their fields, then sent once to a scanned card", async ({ page, request }) => {
  const friend = await shopper(request);
  await openBenefits(page, request, {}, 50);
  await press(page, "Offrir des points");
  const popup = page.getByRole("dialog");
  const points = popup.getByRole("textbox", { name: "Nombre de points" });
  const receiver = popup.getByRole("textbox", { name: "Carte du destinataire" });
  // Given an array, `toHaveText` wants exactly these alerts in this order. An error that stays
  // under a corrected field therefore fails the check, as does a missing one.
  const send = async (...errors: string[]) => {
    await press(popup, "Envoyer");
    await expect(popup.getByRole("alert")).toHaveText(errors);
  };
  await send("Indiquez combien de points vous offrez", "Indiquez un numéro de carte");

  await points.fill("500");
  await press(popup, "Scannez la carte du destinataire");
  await press(popup, "Saisir le code à la main");
  // Seven characters are typed one at a time, and the receiver's field must end up with the first
  // six, "abc123".
  await popup.getByRole("textbox").pressSequentially("abc1234");
  await press(popup, "Confirmer");
  await expect(receiver).toHaveValue("abc123");
  await send("Nous ne connaissons pas cette carte");

  await press(popup, "Scannez la carte du destinataire");
  // The scanned code replaces the unknown card, so the error moves on to the amount: 500 points
  // against a balance of 100.
  await showToScanner(page, friend.code);
  await send("Vous n’avez pas assez de points");

  const path = `/platform/${E.POST_L_MANUAL_EARNED_POINTS}`;
  // The refusal must leave the popup open with its fields filled, because the double click further
  // down sends the same amount and card without typing them again.
  await setFault(request, { path, mode: "refuse", status: 404 });
  // The fraction is dropped, not rounded: 12.7 leaves as 12, as the body compared at the end
  // shows.
  await points.fill("12.7");
  await press(popup, "Envoyer");
  await expectAlert(page, "Error");
  await setFault(request, { path, mode: "none" });

  // Holding the first transfer keeps it under way while the second click of the double click
  // lands. The request is released only after it has arrived, and `sent` must then hold a single
  // body.
  const transfers = await hold(page, path);
  await button(popup, "Envoyer").dblclick();
  await transfers.reached();
  transfers.release();
  await expect(heading(popup, "Merci !")).toBeVisible();
  // The balance was 100, and 100 less the 12 points sent is 88.
  await expect(popup.getByText("88 points")).toBeVisible();
  expect(transfers.sent.map((sent) => sent.postDataJSON())).toEqual([
    { code: friend.code, message: "", points: 12 },
  ]);
});

test("points that have gone are not sent again, though the balance has grown since and the popup is a new one", async ({
  page,
  request,
}) => {
  const friend = await shopper(request);
  const code = await openBenefits(page, request, {}, 50);
  // A locator looks its element up at each use, so this one finds the first popup and, after that
  // has closed, the new one as well.
  const popup = page.getByRole("dialog");
  // Sends the same amount to the same card at each call. The second call thus repeats the first
  // gift exactly, which is the case the page has to recognise.
  const give = async () => {
    await press(page, "Offrir des points");
    await fill(page, { "Nombre de points": "40", "Carte du destinataire": friend.code });
    await press(popup, "Envoyer");
  };
  const gifts = watchRequests(page, E.POST_L_MANUAL_EARNED_POINTS);
  await loseAnswer(page, E.POST_L_MANUAL_EARNED_POINTS, 504);
  // The gift is held as well as robbed of its answer, which gives time to make the history fail
  // before the page learns that anything went wrong.
  const slow = await hold(page, E.POST_L_MANUAL_EARNED_POINTS);
  await give();
  await slow.reached();
  // Set only once the gift is under way, and left in place for the second press. While the history
  // cannot be read, that press must end in an alert and send nothing.
  await refuse(request, E.GET_L_HISTORY, { status: 500 });
  slow.release();
  await expectAlert(page, "Une erreur est survenue");
  await press(popup, "Envoyer");
  await expectAlert(page, "rien n’a été envoyé");
  await press(popup, "Fermer");
  await expect(popup).toHaveCount(0);

  // The purchase lifts the balance by 50, so the balance alone no longer tells whether the 40
  // points have left. Only then are the faults lifted, the one on the history included.
  await atTheTill(request, { code, amount: 50 });
  await setFault(request, { path: "*", mode: "none" });
  await give();
  await expect(heading(popup, "Merci !")).toBeVisible();
  // 100 less 40 plus 50 makes 110. A second transfer would have left 70, and `gifts` would count
  // two.
  await expect(popup.getByText("110 points")).toBeVisible();
  expect(gifts).toHaveLength(1);
});

test.describe("scratch games", () => {
  test.beforeEach(async ({ page, request }) => {
    await openBenefits(page, request, { version: "V2", firstBenefitsPage: "yes" });
    // Until all have come, each new tab moves this one away under the press.
    await expect(categoryTab(page, "")).toHaveCount(4);
    await openTab(page, "gratter");
  });

  // Opens the tile, starts the game and uncovers it, then returns the dialog with the result.
  // `place` picks among tiles of the same title, counted from 0.
  async function scratch(page: Page, title: string, place = 0) {
    await pressTile(page, title, place);
    await press(page, "Gratter");
    return scratchOff(page);
  }

  async function scratchOff(page: Page) {
    const cover = page.getByRole("img", { name: "Grattez la carte du bout du doigt" });
    // Hovering scrolls the cover into view and waits until it stands still, so the box measured
    // next is still right when the strokes are drawn.
    await cover.hover();
    // `boundingBox` gives null for an element that is not shown; the zeros only satisfy the type.
    const { x, y } = (await cover.boundingBox()) ?? { x: 0, y: 0 };
    // One line of 240 pixels must not be enough: the invitation to play still shows after it. The
    // second stroke goes across lower down and then back at a slant, which uncovers the result.
    await stroke(page, [x + 5, y + 45], [x + 245, y + 45]);
    await expect(heading(page, "Tentez votre chance")).toBeVisible();
    await stroke(page, [x + 5, y + 105], [x + 245, y + 105], [x + 5, y + 200]);
    return page.getByRole("dialog");
  }

  test("a won game turns into its coupon, a lost one leaves the list", async ({ page }) => {
    const activations = watchRequests(page, E.GET_L_COUPONCONSUMPTION);
    const popup = await scratch(page, "Grattez et dégustez");
    await expect(heading(popup, "Gagné !")).toBeVisible();
    await press(popup, "Voir mon coupon");
    await expect(popup).toHaveCount(0);
    await expect(heading(page, "Gagné : une crêpe au sucre")).toBeVisible();
    await expect(qrCode(page)).toBeVisible();
    // Turning the game into its coupon activates that coupon once, although the page passes from
    // the popup to the details on the way.
    expect(activations).toHaveLength(1);
    await press(page, "Fermer");
    await expectCategory(page, "coupons", "Gagné : une crêpe au sucre");

    await openTab(page, "gratter");
    // The result of the call is not needed, since `popup` finds whichever dialog is open now.
    await scratch(page, "Grattez et dégustez");
    await expect(heading(popup, "Perdu…")).toBeVisible();
    await button(popup, "Fermer").first().click();
    await expectCategory(page, "gratter", "Un lion pour votre écran");
    await expect(button(page, "Grattez et dégustez")).toHaveCount(1);
  });

  test("a refused game is offered again, and a played one is not sent twice", async ({ page, request }) => {
    const path = `/platform/${E.GET_L_VOUCHERCONSUMPTION}`;
    // The refused game must offer "Gratter" again, and the details are closed before the fault is
    // lifted and the same game tried anew.
    await setFault(request, { path, mode: "refuse", status: 404 });
    const popup = await scratch(page, "Un lion pour votre écran");
    await press(popup, "Voir mon prix");
    await expectAlert(page, "Error");
    await expect(popup).toHaveCount(0);
    await expect(button(page, "Gratter")).toBeVisible();
    await press(page, "Fermer");
    await setFault(request, { path, mode: "none" });

    // The watch starts after the refused attempt, so only the second attempt is counted.
    const played = watchRequests(page, path);
    // Reads how many openings the bench has recorded. The prize is asked for twice in the popup
    // and once from the card behind it, so the count goes 1, 2, 3 while the platform gets a single
    // request.
    const opened = () => page.evaluate(() => window.bench?.opened.length);
    await scratch(page, "Un lion pour votre écran");
    await press(popup, "Voir mon prix");
    await expect.poll(opened).toBe(1);
    await press(popup, "Voir mon prix");
    await expect.poll(opened).toBe(2);
    await press(popup, "Fermer");
    await expect(popup).toHaveCount(0);
    await press(page, "Voir mon prix");
    await expect.poll(opened).toBe(3);
    expect(played).toHaveLength(1);
  });

  test("whichever card of a voucher is opened, it shows the game that is played next", async ({ page }) => {
    const popup = await scratch(page, "Grattez et dégustez", 1);
    await expect(heading(popup, "Gagné !")).toBeVisible();
    // The win is left uncollected: the popup is closed without asking for the coupon, so the first
    // card has to show this same win afterwards.
    await page.keyboard.press("Escape");
    await expect(popup).toHaveCount(0);

    await swipe(page, "previous");
    // `includeHidden` counts the buttons of cards hidden from the accessibility tree too, so that
    // `first` means the first card and not the first exposed one. The full ratio below waits until
    // the swipe has brought it wholly into view.
    const first = page.getByRole("button", { name: "Gratter", exact: true, includeHidden: true }).first();
    await expect(first).toBeInViewport({ ratio: 1 });
    await first.click();
    await scratchOff(page);
    await expect(heading(popup, "Gagné !")).toBeVisible();
    await press(popup, "Voir mon coupon");
    await expect(heading(page, "Gagné : une crêpe au sucre")).toBeVisible();
  });

  test("a game whose answer was lost shows as played, and gives its prize", async ({ page }) => {
    const played = watchRequests(page, E.GET_L_VOUCHERCONSUMPTION);
    // Only the answer is lost, so the game counts as played on the platform. The page must find
    // that out by itself, offer the coupons on the card and send no second request.
    await loseAnswer(page, E.GET_L_VOUCHERCONSUMPTION);
    const popup = await scratch(page, "Grattez et dégustez");
    await press(popup, "Voir mon coupon");
    await expectAlert(page, "Une erreur est survenue");
    await expect(popup).toHaveCount(0);
    await pressTile(page, "Grattez et dégustez", 1);
    await press(page, "Voir mes coupons");
    await expect(heading(page, "Gagné : une crêpe au sucre")).toBeVisible();
    expect(played).toHaveLength(1);
  });

  test("a prize that the platform does not list is told, over the vouchers", async ({ page }) => {
    // The game is still won, but the coupon it promises is in no list. The popup must close all
    // the same, leaving the alert over the vouchers.
    await answerWith(page, E.GET_L_COUPONS, []);
    const popup = await scratch(page, "Grattez et dégustez");
    await press(popup, "Voir mon coupon");
    await expectAlert(page, "Votre coupon n’est pas encore disponible");
    await expect(popup).toHaveCount(0);
    await expectCategory(page, "gratter", "Un lion pour votre écran");
  });
});

test("the second details start on the chosen benefit, return to its tab, and lead to an order", async ({
  page,
  request,
}) => {
  await openBenefits(page, request, { version: "V2", ordering: "yes" }, 100);
  await expect(page.locator("img[src*='/img/']").first()).toBeVisible();
  // Watches for a word in the address instead of one endpoint, so an activation of another kind
  // would show up in the comparison below.
  const activations = watchRequests(page, "consumption");
  await deliverPush(page, { actionType: ActionTypes.OPENCOUPON, actionId: "122" });
  await expect(qrCode(page)).toBeVisible();
  // It counts at the till only.
  await expect(button(page, "Commander maintenant")).toHaveCount(0);
  // The last part of the address is the benefit's id: opening coupon 122 from a notification
  // activates that coupon and no neighbour of it.
  expect(activations.map((sent) => sent.url().split("/").at(-1))).toEqual(["122"]);
  await press(page, "Fermer");
  await expectCategory(page, "coupons", "Rien que pour vous : 5 €");

  await deliverPush(page, { actionType: ActionTypes.OPENBOOSTER, actionId: "202" });
  await expect(heading(page, "Invitez un ami")).toBeVisible();
  await press(page, "Fermer");
  await expectCategory(page, "badges", "Invitez un ami");

  await deliverPush(page, { actionType: ActionTypes.OPENREWARD, actionId: "102" });
  await press(page, "Commander maintenant");
  await expectRoute(page, "ordering/chooserestaurant");
});

test("full badges are claimed, for coins and for a coupon", async ({ page, request }) => {
  await answerWith(page, E.GET_L_BOOSTER, []);
  // Five purchases of 1 fill the cards and bring the balance to 55, from the 50 a shopper starts
  // with.
  await openBenefits(page, request, { version: "V2" }, 1, 1, 1, 1, 1);
  await openTab(page, "badges");
  const explorer = page.getByRole("group", { name: "Carte de l’explorateur" });
  const path = `/platform/${E.GET_L_SAVINGCARDCONSUMPTION}`;
  await setFault(request, { path, mode: "refuse", status: 404 });
  await press(explorer, "claim");
  // After the refusal the button has to be enabled again, or the claim could not be repeated once
  // the fault is gone.
  await expect(button(explorer, "claim")).toBeEnabled();
  await setFault(request, { path, mode: "none" });

  await press(explorer, "claim");
  await expect(page.getByRole("dialog")).toContainText("75");
  await page.keyboard.press("Escape");
  await expect(explorer.getByRole("progressbar", { name: "2/3" })).toBeVisible();
  // The 75 points of the claim come on top of the 55: 130.
  await expect(button(page, "130 points")).toBeVisible();

  await press(page.getByRole("group", { name: "Carte du gourmand" }), "claim");
  await expectCategory(page, "récompenses", "Une boisson chaude");
  await openTab(page, "coupons");
  await expectCategory(page, "coupons", "Un repas enfant offert");
});

test("who has refused the loyalty programme is invited, and gets the code after consenting", async ({
  page,
}) => {
  // Lets other methods through, so that the consent given later is really sent. For a GET it takes
  // the platform's own answer and changes it: consents count as given except number 4. The route
  // stays in place, so a list read again after the consent would still call it refused.
  await page.route(`**/${E.GET_TX_OPTIN}`, async (route) => {
    if (route.request().method() !== "GET") return route.fallback();
    const json = await (await route.fetch()).json();
    for (const optin of json.data.optins)
      Object.assign(optin, { isChecked: optin.id !== 4, hasChanged: false });
    return route.fulfill({ json: { data: { ...json.data, isOldUser: false } } });
  });
  await openKit(page, { scheme: "second" });
  await press(page, "Se connecter");
  await expect(page.getByText("Lena Peeters")).toBeVisible();
  const activations = watchRequests(page, E.GET_L_COUPONCONSUMPTION);
  await deliverPush(page, { actionType: ActionTypes.OPENCOUPON, actionId: "121" });
  // Three cards on, the first one has left the carousel.
  for (const title of ["10 % à la boutique", "Une gaufre offerte", "Rien que pour vous : 5 €"]) {
    await button(page, "Utiliser les coupons").hover();
    await swipe(page, "next");
    await expect(heading(page, title)).toBeVisible();
  }
  await press(page, "Utiliser les coupons");
  // Neither opening the coupon nor asking to use it may activate it while the consent is missing.
  // The single activation comes after "Confirmer".
  expect(activations).toEqual([]);
  // Ten pixels in from the corner lands on the box itself and not on the sentence next to it.
  await page
    .getByRole("dialog")
    .getByRole("checkbox")
    .click({ position: { x: 10, y: 10 } });
  await press(page, "Confirmer");
  await expect(qrCode(page)).toBeVisible();
  expect(activations).toHaveLength(1);
});
