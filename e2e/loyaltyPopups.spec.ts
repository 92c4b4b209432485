/*
 * Pushes notifications to the app in a browser and checks what opens over its pages: alerts,
 * coins, news, the short-lived loyalty code and the vote. Where a test replaces, refuses or holds
 * an answer of the platform, it does so before the step that asks for it. The result is judged by
 * the dialog, the route, the stored values and the bodies sent. The vote tests start from the same
 * signed-in kit and count how often the coins were closed, so the order of their steps matters.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { newCustomer } from "./steps/orders";
import {
  answerWith,
  atTheTill,
  button,
  comeBack,
  deliverPush,
  dialog,
  expectAlert,
  expectRoute,
  firstMember,
  heading,
  hold,
  newMember,
  opened,
  openHome,
  openHomeOfMember,
  openKit,
  openLink,
  press,
  pressBack,
  refuse,
  stored,
  tokenOf,
  watchRequests,
} from "./visit";

test("in the park, a notification of each kind does what it asks for", async ({ page, request }) => {
  test.slow();
  const url = "https://park.example/birth?card=[cardCode]";
  await answerWith(page, E.GET_L_NEWS, [
    { id: 1, title: "Une naissance", description: "[Note] Voir {url}.", url },
  ]);
  await openHomeOfMember(page, request, await newMember(request));
  await deliverPush(page, { actionType: ActionTypes.SIMPLEMESSAGE, title: "Bonjour", message: "Il pleut." });
  await expectAlert(page, "Il pleut.");

  // Each row holds the push, the id it carries, the title that must come into view and the scan
  // message that ends the visit. The booster is ended by the coupons' message.
  for (const [actionType, actionId, title, scanned] of [
    [ActionTypes.OPENREWARD, "102", "Une glace deux boules", ActionTypes.REWARDSCANNED],
    [ActionTypes.OPENCOUPON, "122", "10 % à la boutique", ActionTypes.COUPONSCANNED],
    [ActionTypes.OPENBOOSTER, "202", "Invitez un ami", ActionTypes.COUPONSCANNED],
  ]) {
    await deliverPush(page, { actionType, actionId });
    await expect(heading(page, title)).toBeInViewport();
    // A scan of the member's identity must leave the details open; only the scan that fits the
    // item leads home. For coupon 122, IDSCANNED stays on benefits/details and COUPONSCANNED goes
    // to home/main.
    await deliverPush(page, { actionType: ActionTypes.IDSCANNED });
    await expectRoute(page, "benefits/details");
    await deliverPush(page, { actionType: scanned });
    await expectRoute(page, "home/main");
  }

  // Without points the dialog shows +0 and its standard words, not the message. The second push
  // has points and an extra, and there the message replaces the standard words: 25 and "Merci !"
  // give "+25Merci !".
  await deliverPush(page, { actionType: ActionTypes.RECIEVEDPOINTS, message: "Pas pour l’écran" });
  await expect(dialog(page)).toContainText("+0points gagnés");
  const thanks = { points: 25, message: "Merci !", extra: "ManualEarnedPoints" };
  await deliverPush(page, { actionType: ActionTypes.RECIEVEDPOINTS, ...thanks });
  await expect(dialog(page)).toContainText("+25Merci !");

  await deliverPush(page, { actionType: ActionTypes.OPENNEWS, actionId: "1" });
  await expect(dialog(page)).toHaveAccessibleName("Une naissance");
  await expect(dialog(page)).not.toContainText("Note");
  await dialog(page).getByRole("link").click();
  // The pattern wants word characters up to the end, and a square bracket is none. An address that
  // still ends in [cardCode] would therefore fail here.
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/birth\?card=\w+$/)]);

  // The voucher first opens a dialog to scratch. Pressing its button must close that dialog and
  // lead to the details of the prize.
  await deliverPush(page, { actionType: ActionTypes.OPENVOUCHER, actionId: "302" });
  await press(page, "Gratter maintenant");
  await expect(dialog(page)).toBeHidden();
  await expectRoute(page, "benefits/details");
  await expect(heading(page, "Un lion pour votre écran").first()).toBeInViewport();
});

test("a news item without an address, or with one that is none, has no link", async ({ page }) => {
  const news = [
    { id: 1, title: "Sans adresse", description: "[Note] Voir {url} demain.", url: null },
    { id: 2, title: "Sans traduction", description: "[Note] Voir {url}.", url: "[NoTranslation]" },
  ];
  // No member is signed in here, so the news comes from the anonymous endpoint. The route has to
  // stand before the home opens, or the first load would miss these two items.
  await page.route(`**/${E.GET_L_NEWS_ANONYMOUS}**`, (route) => route.fulfill({ json: { data: news } }));
  await openHome(page);
  // With a null address both [Note] and {url} go; with [NoTranslation] the description stays as it
  // was written. The title and the text are joined without a space, and toHaveText folds double
  // blanks, so the gap left by {url} does not count.
  for (const [actionId, text] of [
    ["1", "Sans adresseVoir demain."],
    ["2", "Sans traduction[Note] Voir {url}."],
  ]) {
    await deliverPush(page, { actionType: ActionTypes.OPENNEWS, actionId });
    await expect(dialog(page)).toHaveText(text);
    await expect(dialog(page).getByRole("link")).toHaveCount(0);
  }
  await press(page, "Fermer");
  await expect(dialog(page)).toBeHidden();
});

for (const version of ["V1", "V2"]) {
  test(`${version}: a short-lived code serves at the till, and is renewed at its end and at a return`, async ({
    page,
    request,
  }) => {
    const { token } = await newCustomer(request);
    await openKit(page, { version, temporaryCode: "yes" }, token);
    await openLink(page, "home");
    await press(page, "Mon code");
    const picture = dialog(page).getByRole("img", { name: /^QR / });
    // Reads the code from the picture's label: "QR ENDING" gives "ENDING".
    const shown = async () => (await picture.getAttribute("aria-label"))?.slice("QR ".length);
    const first = await shown();
    await atTheTill(request, { code: String(first), amount: 5 });

    const renewal = await hold(page, E.GET_L_TEMPORARYLOYALTYCARD);
    // Both dates lie about five minutes in the past for this phone, but they are two seconds apart
    // (300 - 298). That difference is the life of the code, whatever the phone's clock says.
    const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
    // The phone's clock is five minutes fast.
    const data = { code: "ENDING", creationDate: inSeconds(-300), expiryDate: inSeconds(-298) };
    // Playwright asks the route added last first, and this one serves a single request. The return
    // therefore gets ENDING, and the request made at its end is the one that is held.
    await page.route(`**/${E.GET_L_TEMPORARYLOYALTYCARD}**`, (route) => route.fulfill({ json: { data } }), {
      times: 1,
    });
    await comeBack(page);
    await expect.poll(shown).toBe("ENDING");

    await renewal.reached();
    await expect(dialog(page).getByRole("progressbar")).toBeVisible();
    renewal.release();
    await expect.poll(shown).not.toBe("ENDING");
    // However long the answer was held, one ended code asks for one renewal.
    expect(renewal.sent).toHaveLength(1);

    await press(page, "Saisir le code");
    await expectRoute(page, "home/manually");
    await expect(dialog(page)).toBeHidden();
  });
}

test.describe("the vote", () => {
  // Picks the coins by the +5 in their name, so that "Fermer" is not pressed in another dialog.
  async function closeCoins(page: Page) {
    await deliverPush(page, { actionType: ActionTypes.RECIEVEDPOINTS, points: 5 });
    await press(page.getByRole("dialog", { name: /\+5/ }), "Fermer");
  }

  test.beforeEach(async ({ page, request }) => {
    await openKit(page, { vote: "yes", coinsSound: "yes" }, await tokenOf(request, firstMember));
  });

  test("is offered at every second closing of the coins, until it is cast", async ({ page }) => {
    const votes = watchRequests(page, E.POST_TX_FEEDBACK);
    // The wait must begin before the coins appear, or the sound could be loaded before anybody
    // listens.
    const sound = page.waitForResponse(/default_coins_earned/);
    await closeCoins(page);
    expect((await sound).ok()).toBe(true);
    await expect(dialog(page)).toContainText("Aimez-vous notre app ?");
    await pressBack(page);
    await expect(dialog(page)).toBeHidden();

    await closeCoins(page);
    // The counter shows that this closing has been dealt with. Without that wait, the check for a
    // hidden dialog could pass before the vote had a chance to open. Closings 1 and 3 offer the
    // vote, closing 2 only counts.
    await expect.poll(() => stored(page, "VOTED_FOR_APP_RETRY")).toBe("2");
    await expect(dialog(page)).toBeHidden();

    await closeCoins(page);
    // Two quick clicks must cast one vote, which the single body at the end of the test proves.
    await button(page, "Oui, beaucoup").dblclick();
    await expect.poll(() => opened(page)).toEqual(["https://store.example/android/wildmere"]);
    await closeCoins(page);
    await expect(dialog(page)).toBeHidden();
    // The fourth closing is no longer counted once the vote is cast, so the counter stays at 3.
    expect(await stored(page, "VOTED_FOR_APP_RETRY")).toBe("3");
    expect(votes.map((sent) => sent.postDataJSON())).toEqual([{ orderSourceId: 1, rating: 1 }]);
  });

  test("in words is sent once, and counts though the platform refuses it", async ({ page, request }) => {
    await refuse(request, E.POST_TX_FEEDBACK);
    // While the answer is held, both clicks on "Envoyer" fall before it. The list of sent bodies
    // must still have one entry.
    const feedback = await hold(page, E.POST_TX_FEEDBACK);
    await closeCoins(page);
    await press(page, "Pas vraiment");
    await page.getByRole("textbox", { name: "Votre avis" }).fill("Plus de loutres");
    await button(page, "Envoyer").dblclick();
    await feedback.reached();
    feedback.release();
    await expect(dialog(page)).toBeHidden();
    // The refusal raises no alert, and the vote is stored as cast all the same, so the member is
    // not bothered about it again.
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    expect(await stored(page, "VOTED_FOR_APP")).toBe("true");
    expect(feedback.sent.map((sent) => sent.postDataJSON())).toEqual([
      { message: "Plus de loutres", orderSourceId: 1, rating: 0 },
    ]);
  });
});
