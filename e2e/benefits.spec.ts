// The benefits as the park shows them: by a link, or by a notification.
import type { APIRequestContext } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import {
  benefit,
  categoryTab,
  expectCategory,
  pressTile,
  qrCode,
  shopper,
  shownCode,
  stroke,
  swipe,
} from "./steps/loyalty";
import {
  answerWith,
  atTheTill,
  button,
  comeBack,
  deliverPush,
  expectAlert,
  expectRoute,
  heading,
  hold,
  openHome,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  setFault,
  setLanguage,
  watchRequests,
} from "./visit";

/**
 * Makes the member, with any purchases, before the page opens. The code it returns is the one
 * found in the text that invites a friend.
 */
async function signIn(page: Page, request: APIRequestContext, ...purchases: number[]) {
  const { member, code } = await shopper(request, ...purchases);
  await openHomeOfMember(page, request, member);
  return code;
}

const push = (page: Page, actionType: ActionTypes, id?: number) =>
  deliverPush(page, { actionType, actionId: String(id) });

/**
 * Takes the last part of the address as the id: one that ends in "/122" gives 122. The id has to
 * stand at the very end, since a query behind it would give NaN.
 */
const idsOf = (requests: { url(): string }[]) => requests.map((sent) => Number(sent.url().split("/").at(-1)));

test("the link opens the rewards under the balance; swipes and presses lead through the tabs", async ({
  page,
  request,
}) => {
  await signIn(page, request, 100);
  await openLink(page, "benefits");
  await expectCategory(page, "récompenses", "Une boisson chaude");
  await expect(button(page, "150 points")).toBeVisible();
  await expect(button(page, "Une glace deux boules, 120 points")).toBeVisible();
  const locked = button(page, "Parking offert, 300 points, verrouillé");
  // The purchase of 100 brings the balance to 150, which is half of the 300 points that this
  // reward costs.
  await expect(locked.getByRole("progressbar")).toHaveAttribute("aria-valuenow", "50");

  await swipe(page, "next");
  await expectCategory(page, "coupons", "Rien que pour vous : 5 €");
  // Headings of the other tabs may be in the page without being seen, so they are filtered out
  // before the two groups are compared.
  await expect(page.getByRole("heading").filter({ visible: true })).toContainText([
    "Rien que pour vous",
    "Pour tout le monde",
  ]);
  await expect(button(page, "150 points")).toHaveCount(0);

  await categoryTab(page, "boosters").click();
  await expectCategory(page, "boosters", "Parlez-nous de vous");
  await expect(page.getByText("Installez l’application")).toHaveCount(0);
  await swipe(page, "previous");
  await expectCategory(page, "coupons", "Rien que pour vous : 5 €");
});

test("tab, bar and page stay together while the lists arrive, and an empty category has no tab", async ({
  page,
  request,
}) => {
  await answerWith(page, E.GET_L_REWARD, []);
  // The empty answer and the hold are on the same path. Holding both lists lets the test choose a
  // tab before either has arrived.
  const rewards = await hold(page, E.GET_L_REWARD);
  const coupons = await hold(page, E.GET_L_COUPONS);
  await signIn(page, request);
  await openLink(page, "benefits");
  await categoryTab(page, "boosters").click();
  coupons.release();
  await expect(categoryTab(page, "coupons")).toBeVisible();
  rewards.release();
  // One tab has come and another has gone since boosters was chosen, and neither may move the
  // choice. A tab kept by its position would now point elsewhere.
  await expectCategory(page, "boosters", "Invitez un ami");
  await expect(categoryTab(page, "récompenses")).toHaveCount(0);

  await openLink(page, "home");
  await expectRoute(page, "home/main");
  // On a new visit nothing has been chosen yet; with no rewards, the page starts on the coupons.
  await openLink(page, "benefits");
  await expectCategory(page, "coupons", "Rien que pour vous : 5 €");
});

test("only the coupon in the centre is activated, and only once", async ({ page, request }) => {
  await signIn(page, request);
  const activations = watchRequests(page, E.GET_L_COUPONCONSUMPTION);
  await push(page, ActionTypes.OPENCOUPON, 122);
  const first = await shownCode(page);
  await expect(page.getByText(first)).toBeVisible();
  // The neighbour is within one swipe, yet only the coupon in the centre has asked for its code.
  expect(idsOf(activations)).toEqual([122]);

  await swipe(page, "next");
  await expect(heading(page, "Une gaufre offerte")).toBeVisible();
  await expect(qrCode(page)).toBeVisible();
  await swipe(page, "previous");
  // Back on the first card the same code is shown. The list below still holds one request for each
  // coupon, so the code was kept and not asked for again.
  await expect(qrCode(page)).toHaveAttribute("aria-label", `QR ${first}`);
  expect(idsOf(activations)).toEqual([122, 123]);

  await atTheTill(request, { code: first });
  await push(page, ActionTypes.COUPONSCANNED);
  await expectRoute(page, "home/main");
  await openLink(page, "benefits");
  await categoryTab(page, "coupons").click();
  await expectCategory(page, "coupons", "Une gaufre offerte");
  // The coupon read at the till is 122, so it is gone from the list while its neighbour 123 stays.
  await expect(button(page, "10 % à la boutique")).toHaveCount(0);
});

test("a swipe goes on when a code takes the place of the spinner under the finger", async ({
  page,
  request,
}) => {
  await signIn(page, request);
  const code = await hold(page, E.GET_L_COUPONCONSUMPTION);
  await push(page, ActionTypes.OPENCOUPON, 122);
  await code.reached();
  const { x, y } = (await page.getByRole("progressbar").boundingBox()) ?? { x: 0, y: 0 };
  // A point inside the spinner, moved left by the given distance: 40 gives x + 18 − 40, which is x
  // − 22.
  const at = (way: number): [number, number] => [x + 18 - way, y + 18];
  const codeComes = async () => {
    code.release();
    await expect(qrCode(page)).toBeVisible();
  };
  // The code arrives after 40 pixels, while the finger is down, and the element that the stroke
  // began on disappears. The stroke has to go on to 120 all the same.
  await stroke(page, at(0), at(20), at(40), codeComes, at(80), at(120));
  await expect.poll(() => idsOf(code.sent)).toEqual([122, 123]);
});

test("a coupon for orders shows a text in place of a code, and leads to its stores", async ({
  page,
  request,
}) => {
  await signIn(page, request);
  await push(page, ActionTypes.OPENCOUPON, 121);
  await expect(page.getByText("Commander avec ce coupon")).toBeVisible();
  // The text above is awaited first; before the card is drawn, a count of zero would prove
  // nothing.
  await expect(qrCode(page)).toHaveCount(0);
  await page.getByRole("link", { name: "Voir les restaurants participants" }).click();
  await expectAlert(page, "CLICK STORECOUPONS");
});

test("after the till has read a reward, balance, locks and history agree", async ({ page, request }) => {
  await signIn(page, request, 100);
  await openLink(page, "benefits");
  await pressTile(page, "Une glace deux boules");
  await atTheTill(request, { code: await shownCode(page) });
  // The lists are back before the member is.
  const member = await hold(page, E.GET_TX_USER);
  await push(page, ActionTypes.REWARDSCANNED);
  await expect(button(page, "Une boisson chaude, 80 points, verrouillé")).toBeVisible();
  member.release();

  const asked = watchRequests(page, E.GET_L_HISTORY);
  await press(page, "30 points");
  const history = page.getByRole("dialog", { name: "Mes points" });
  // The newest entry comes first, and the three add up to the balance: 50 + 100 − 120 = 30.
  await expect(history.getByRole("listitem")).toHaveText([/Une glace deux boules.*-120$/, /\+100$/, /\+50$/]);
  await history.getByText("30 points").click();
  await press(history, "Retour");
  await expect(history).toHaveCount(0);
  // Neither the press inside the open history nor closing it may load the history a second time.
  expect(asked).toHaveLength(1);
});

test("without a notification, a return to the app brings balance, history and locks", async ({
  page,
  request,
}) => {
  await signIn(page, request, 100);
  await openLink(page, "benefits");
  await pressTile(page, "Une glace deux boules");
  const code = await shownCode(page);
  await press(page, "Fermer");
  await press(page, "150 points");
  const history = page.getByRole("dialog", { name: "Mes points" });
  await expect(history.getByRole("listitem")).toHaveText([/\+100$/, /\+50$/]);
  await atTheTill(request, { code });
  // The history stays open while the app returns, and no notification is sent, so the return alone
  // has to renew the list and the balance.
  await comeBack(page);
  await expect(history.getByText("30 points")).toBeVisible();
  await expect(history.getByRole("listitem").first()).toHaveText(/Une glace deux boules.*-120$/);
  await press(history, "Retour");
  await expect(button(page, "Une boisson chaude, 80 points, verrouillé")).toBeVisible();
});

test("a locked reward tells what is missing, and never asks for a code", async ({ page, request }) => {
  const activations = watchRequests(page, E.GET_L_REWARDCONSUMPTION);
  await openHome(page);
  await push(page, ActionTypes.OPENREWARD, 102);
  // Nobody is signed in, so the whole price is missing. The member below has 50 points from the
  // start, which leaves 120 − 50 = 70.
  await expect(page.getByText("Il vous manque 120 points")).toBeVisible();

  await signIn(page, request);
  await push(page, ActionTypes.OPENREWARD, 102);
  await expect(page.getByText("Il vous manque 70 points")).toBeVisible();
  // 50 of 120 points are 41.66… percent; the pattern leaves the further digits open.
  await expect(page.getByRole("progressbar")).toHaveAttribute("aria-valuenow", /^41\.6/);
  await expect(qrCode(page)).toHaveCount(0);
  await pressBack(page);
  await setLanguage(page, "nl-BE");
  await push(page, ActionTypes.OPENREWARD, 102);
  await expect(page.getByText("U hebt nog 70 punten nodig")).toBeVisible();
  // Watched from the first line on, so it covers the visitor, the member and both languages.
  expect(activations).toEqual([]);
});

test("a lock older than the balance asks for no negative number of points", async ({ page, request }) => {
  // The member has 50 points, but the list still calls a reward of 10 locked. Plain sums would
  // give 10 − 50 = −40 missing points and a bar at 500 percent.
  await answerWith(page, E.GET_L_REWARD, [{ id: 7, title: "Un ballon", points: 10, isUnlocked: false }]);
  await signIn(page, request);
  await push(page, ActionTypes.OPENREWARD, 7);
  await expect(page.getByRole("progressbar")).toHaveAttribute("aria-valuenow", "100");
  await expect(page.getByText("Il vous manque")).toHaveCount(0);
});

test("each kind of booster has its own button", async ({ page, request, context }) => {
  await context.grantPermissions(["clipboard-read", "clipboard-write"]);
  const code = await signIn(page, request);
  await push(page, ActionTypes.OPENBOOSTER, 202);
  await press(page, "Inviter un ami");
  // Writing to the clipboard takes its time, so it is read again until the text is there.
  await expect
    .poll(() => page.evaluate(() => navigator.clipboard.readText()))
    .toContain(`mon code (${code})`);

  await push(page, ActionTypes.OPENBOOSTER, 203);
  await expect(heading(page, "Joyeux anniversaire !")).toBeVisible();
  // Beside those that turn the cards, only the cross.
  await expect(page.getByRole("button", { name: /^(?!Carte )/ })).toHaveCount(1);

  await push(page, ActionTypes.OPENBOOSTER, 204);
  await press(page, "Lire les règles");
  await expect.poll(() => page.evaluate(() => window.bench?.opened.join())).toContain("loyalty_terms");

  await push(page, ActionTypes.OPENBOOSTER, 205);
  await press(page, "Ouvrir la carte");
  await expectRoute(page, "map/main");

  // One that is completed has no card: the first stands in for it.
  await push(page, ActionTypes.OPENBOOSTER, 206);
  await press(page, "Indiquer mes préférences");
  await expectRoute(page, "advanced/main");
});

test("details with nothing to show give way to the benefits page", async ({ page, request }) => {
  await answerWith(page, E.GET_L_COUPONS, [
    { id: 1, title: "Visible" },
    { id: 2, title: "Caché", display: false },
  ]);
  await signIn(page, request);
  const activations = watchRequests(page, "consumption");
  // The link names a category but no reward, so there is no card to open.
  await openLink(page, "benefits/details?category=rewards");
  await expectCategory(page, "récompenses", "Une boisson chaude");
  // The details must not stay behind in the history, or going back would end on them and not at
  // home.
  await pressBack(page);
  await expectRoute(page, "home/main");

  await push(page, ActionTypes.OPENCOUPON, 2);
  await expectCategory(page, "coupons", "Visible");
  expect(activations).toEqual([]);
});

test("a failing or silent server is told, and leaves a way out", async ({ page, request }) => {
  await signIn(page, request, 100);
  await openLink(page, "benefits");
  await setFault(request, { path: `/platform/${E.GET_L_HISTORY}`, mode: "refuse", status: 404 });
  await press(page, "150 points");
  await expectAlert(page, "Error");
  // After the alert the history shows that it is empty, and does not go on waiting.
  await expect(page.getByText("Aucun résultat")).toBeVisible();
  await pressBack(page);

  await setFault(request, { path: `/platform/${E.GET_L_REWARDCONSUMPTION}`, mode: "refuse", status: 500 });
  await pressTile(page, "Une boisson chaude");
  await expectAlert(page, "Error");
  await press(page, "Fermer");

  // Never released: closing has to work while the answer is still outstanding.
  const silent = await hold(page, E.GET_L_REWARDCONSUMPTION);
  await pressTile(page, "Une glace deux boules");
  await silent.reached();
  await expect(qrCode(page)).toHaveCount(0);
  await press(page, "Fermer");
  await expectRoute(page, "benefits/benefits");
});

test("of 500 rewards only those in sight are built, and a late one enters at once", async ({
  page,
  request,
}) => {
  const rewards = Array.from({ length: 500 }, (_, id) => ({
    id,
    title: `Cadeau ${id}`,
    points: 1,
    isUnlocked: true,
  }));
  await answerWith(page, E.GET_L_REWARD, rewards);
  // Answers for this one id, so a code asked for by any other card would not read R450.
  await answerWith(page, "ActivateById/450", "R450");
  await signIn(page, request);
  const built = page.getByText(/^Cadeau \d+$/);
  await push(page, ActionTypes.OPENREWARD, 450);
  await expect(heading(page, "Cadeau 450")).toBeInViewport();
  expect(await shownCode(page)).toBe("R450");
  // The heading in view shows that the cards are drawn; count() itself does not wait.
  expect(await built.count()).toBeLessThan(8);

  await openLink(page, "benefits");
  // Goes down in steps of ten, because a tile far away is not in the page yet and cannot be
  // scrolled to. Each step brings the next one near enough to be built.
  for (let place = 0; place <= 60; place += 10) {
    await benefit(page, `Cadeau ${place}`).evaluate((tile) => tile.scrollIntoView());
  }
  // Its turn would come after twelve seconds.
  await expect(benefit(page, "Cadeau 60").locator("..")).toHaveCSS("opacity", "1");
  // After the way from 0 to 60 the tiles passed must have been taken out again: if all were kept,
  // there would be at least 61.
  expect(await built.count()).toBeLessThan(55);
});
