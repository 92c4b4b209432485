/*
 * Covers the home page for visitors and members: what it shows, in which order it loads, and how
 * it copes with slow, failing or absent networks. Stored values, altered answers and held requests
 * are prepared before the home opens, since it reads them while starting. Several tests lose
 * something on purpose and then bring the app back to the front, which is expected to fetch it
 * again. Waits for a lost request are set up before the step that loses it and awaited before the
 * next one.
 */
import type { Request, Route } from "@playwright/test";
import { ActionTypes } from "../platform-client/enums";
import { expect, test } from "./park";
import { answerPayment, fillBasket, openPaymentPage, openShop } from "./steps/shopping";
import { signIn } from "./steps/signIn";
import {
  answerWith,
  button,
  comeBack,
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
  store,
  stored,
  watchTraffic,
} from "./visit";

/**
 * Serves both as a whole path to compare with and, behind two stars, as a pattern for routes.
 */
const NEWS = "/park/api/news";

test("a visitor finds news, a restaurant and the park's pages", async ({ page }) => {
  await openHome(page);
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await expect(page.getByText("Carte de membre")).toBeHidden();
  // A plain start must not greet the visitor with an error message.
  await expect(page.getByRole("alertdialog")).toBeHidden();

  await press(page, "Le Baobab");
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByRole("heading", { name: "Le Baobab" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();

  await press(page, "Faire connaissance");
  const website = page.getByRole("dialog", { name: "Page web" });
  await expect(website.frameLocator("iframe").getByText("Zuri").first()).toBeVisible();
});

test("a member is greeted by name, with their card and tickets, in any language", async ({
  page,
  request,
}) => {
  await openHomeOfMember(page, request);
  await expect(heading(page, "Bienvenue Lena !")).toBeVisible();
  // The invitation comes up by itself and lies over the home, so it is closed before the rest is
  // checked.
  const invitation = page.getByRole("dialog", { name: /cartes de membre à attribuer/ });
  await expect(invitation.getByRole("button", { name: "Lier la carte à un compte" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(invitation).toBeHidden();
  await expect(page.getByRole("button", { name: "Lier une carte" })).toContainText("1");
  await expect(page.getByText("Ticket d’un jour")).toHaveCount(1);

  await setLanguage(page, "nl-BE");
  await expect(heading(page, "Welkom Lena!")).toBeVisible();
  await expect(page.getByRole("button", { name: "Toon de QR-code" })).toHaveCount(1);
  // The ticket changes its name with the language and must not be listed a second time beside the
  // French one.
  await expect(page.getByText("Dagticket")).toHaveCount(1);
  await press(page, "Bamboepaviljoen");
  await expect(page.getByRole("dialog").getByText("Uren")).toBeVisible();
});

test("after a sign-out the home greets nobody by name", async ({ page, request }) => {
  await openHomeOfMember(page, request);
  await expect(heading(page, "Bienvenue Lena !")).toBeVisible();
  await openLink(page, "settings");
  await press(page, "Se déconnecter");
  await expect(heading(page, "Bienvenue !")).toBeVisible();
});

test("a pass that was linked on this phone is no more to link", async ({ page, request }) => {
  const pass = { isMine: true, code: "APP", firstName: "Lena" };
  await answerWith(page, "FindSubscriptions", [
    { ...pass, id: 7 },
    { ...pass, id: 8 },
  ]);
  // Pass 7 is noted as linked on this phone. Of the two that the server reports, only 8 is left,
  // so the row shows 1.
  await store(page, { PASS_LINK_TO_ME: "[7]" });
  await openHomeOfMember(page, request);
  await expect(page.getByRole("button", { name: "Lier une carte" })).toContainText("1");
});

test("who signs in again while paying finds the tickets on coming back from the browser", async ({
  page,
  request,
}) => {
  test.slow();
  const buyer = await openShop(page, request);
  await fillBasket(page);
  const hosted = await openPaymentPage(page);
  // The status of the payment is refused and the one attempt to get a new token fails as well,
  // which leaves the app no way on but to ask for a sign-in.
  await page.route("**/Webhook/Status/*", (route) => route.fulfill({ status: 401 }));
  await page.route("**/Connect/Token", (route) => route.fulfill({ status: 400 }), { times: 1 });
  await press(page, "Se connecter");
  // Lifted before the sign-in, so that the status can be read again from here on.
  await page.unroute("**/Webhook/Status/*");
  const answered = watchTraffic(page);
  await openLink(page, "member/login");
  await signIn(page, buyer);
  await expect(page.getByText("Bienvenue Alex")).toBeVisible();
  // Everything the sign-in sets off has been answered while the payment is still open. The thanks
  // can therefore only come from the return to the app.
  await answered();

  await answerPayment(hosted, "pay");
  await comeBack(page);
  await expect(page.getByText("Merci pour votre achat !")).toBeVisible();
});

test("a page that has no Dutch address opens in French", async ({ page }) => {
  await page.route("**/park/api/news", async (route) => {
    const response = await route.fetch();
    const { ServiceResultData: news } = await response.json();
    // Every card loses its Dutch address but keeps the others, so the press opens the French page.
    await route.fulfill({
      json: { ServiceResultData: news.map((card: object) => ({ ...card, UrlNL: null })) },
    });
  });
  await openHome(page);
  await setLanguage(page, "nl-BE");
  await press(page, "Maak kennis");
  const website = page.getByRole("dialog").frameLocator("iframe");
  await expect(website.getByRole("heading", { level: 1 })).toHaveText("Bienvenue à Zuri");
});

test("back from all the restaurants the home stands where it was left", async ({ page }) => {
  await openHome(page);
  const all = button(page, "Tous les restaurants");
  // The button has to start out of sight. Otherwise finding it in view after the return would
  // prove nothing about the place being kept.
  await expect(all).not.toBeInViewport();
  // Before the press, which else comes in the same frame: the home has not heard of the scrolling by then.
  await all.scrollIntoViewIfNeeded();
  await all.click();
  await expectRoute(page, "map/list");
  await pressBack(page);
  await expect(all).toBeInViewport();
});

test("a member's home does what the notification that started the app asks for, once", async ({
  page,
  request,
}) => {
  const launchNotification = { actionType: ActionTypes.OPENVOUCHER, actionId: "1" };
  // Stored before the home opens, as the notification belongs to the start of the app.
  await store(page, { bench: JSON.stringify({ launchNotification }) });
  await openHomeOfMember(page, request);
  const sheet = page.getByRole("dialog");
  await expect(sheet).toContainText("Une carte à gratter pour vous");
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();
  await press(page, "Paramètres");
  await pressBack(page);
  // On the second visit the invitation takes the place of the voucher, which shows that the
  // notification was used up the first time.
  await expect(sheet).toContainText("cartes de membre à attribuer");
});

test("the news are asked for first, nothing twice, and the rest of the home follows them", async ({
  page,
  request,
}) => {
  const asked: Request[] = [];
  // Only data requests are kept; scripts, pictures and the page itself would blur the order.
  page.on("request", (sent) => sent.resourceType() === "xhr" && asked.push(sent));
  await openHomeOfMember(page, request);
  await expect(page.getByRole("button", { name: "Le Baobab" })).toBeAttached();
  const paths = () => asked.map((sent) => new URL(sent.url()).pathname);
  // Waits until these three have been asked for, so that the check for doubles below covers the
  // later requests as well.
  for (const last of [/translations$/, /GantnerProfile$/, /interestPoints$/]) {
    await expect.poll(paths).toContainEqual(expect.stringMatching(last));
  }
  expect(paths()[0]).toBe(NEWS);
  // A set drops repeated paths, so the two lists are equal only if no path occurs twice. Query
  // strings are left out of the comparison.
  expect(paths()).toEqual([...new Set(paths())]);
  // The very first request already carries a token, so the news do not go out ahead of the
  // member's sign-in.
  expect(asked[0].headers().authorization).toMatch(/^Bearer ./);
});

test("slow news leave placeholders until they come", async ({ page }) => {
  const placeholders = page.getByRole("progressbar");
  // Held before the start, so that the home is sure to be seen in its waiting state.
  const news = await hold(page, NEWS);
  await openHome(page);
  await expect(placeholders).toBeVisible();
  news.release();
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await expect(placeholders).toBeHidden();
});

for (const [network, text] of [
  ["with a sign-in page", "Une erreur est survenue."],
  ["that goes down", "Vérifiez votre connexion internet."],
]) {
  test(`a first start on a network ${network} ends in one word, and the return to the app in the news`, async ({
    page,
    context,
    request,
  }) => {
    // The two networks fail in different ways: one leaves the news unanswered and then goes
    // offline, the other answers every path with nonsense.
    const goesDown = network === "that goes down";
    // The request that is under way is never answered.
    if (goesDown) await page.route(`**${NEWS}`, () => {}, { times: 1 });
    else await setFault(request, { path: "*", mode: "nonsense" });
    await page.goto("/");
    // Goes offline after the page has loaded, which itself needs the network. In the other case
    // this changes nothing.
    await context.setOffline(goesDown);
    await press(page, "Passer");
    await expectAlert(page, text);
    await expect(page.getByRole("progressbar")).toBeHidden();

    await context.setOffline(false);
    // Both remedies are applied whichever case ran; the one that is not needed does no harm.
    await setFault(request, { path: "*", mode: "none" });
    // The return to the app is all that happens here: no reload and no press, yet the news and the
    // places must come.
    await comeBack(page);
    await expect(heading(page, "Bienvenue !")).toBeVisible();
    await expect(button(page, "Le Baobab")).toBeAttached();
    await expect(page.getByRole("alertdialog")).toBeHidden();
  });
}

test("a list that was lost at the first start comes with the return to the app", async ({ page }) => {
  // Listens from before the start, as the failure may be over by the time the home is drawn.
  const lost = page.waitForEvent("requestfailed", (sent) => sent.url().endsWith("/animals"));
  await page.route("**/park/api/animals", (route) => route.abort(), { times: 1 });
  await openHome(page);
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  // The return must come after the loss. Earlier, it would meet a request still under way.
  await lost;
  await comeBack(page);
  await expect.poll(() => stored(page, "ANIMALS")).toBeTruthy();
});

test("news that never come are waited for no longer than one request may take", async ({ page }) => {
  const start = Date.now();
  // Freezes what the page reads as the time, while its timers keep running.
  await page.clock.setFixedTime(start);
  const unanswered: Route[] = [];
  await page.route(`**${NEWS}`, (route) => void unanswered.push(route));
  await openHome(page);
  await expect(page.getByRole("progressbar")).toBeVisible();
  // Moves the page's time on by 32 seconds without waiting for them. When the first request is
  // then broken off, the home must give up with a message and not begin another long wait.
  await page.clock.setFixedTime(start + 32_000);
  await unanswered[0].abort("timedout");
  await expectAlert(page, "Une erreur est survenue.");
});

test("a picture that cannot be fetched leaves no broken sign", async ({ page }) => {
  await page.route("**/img/**", (route) => route.abort());
  await openHome(page);
  const picture = page.getByRole("button", { name: "Le Baobab" }).locator("img");
  // An element that is missing also counts as hidden, so its presence is checked first.
  await expect(picture).toBeAttached();
  await expect(picture).toBeHidden();
});

test("without a network the home says so, and shows what it had", async ({ page, context }) => {
  await openHome(page);
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await press(page, "Paramètres");
  // The home must have been left before the network goes, or there would be no return to test.
  await expect(heading(page, "Bienvenue !")).toBeHidden();
  await context.setOffline(true);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("alertdialog")).toContainText("Vérifiez votre connexion internet.");
  await page.getByRole("alertdialog").getByRole("button").click();
  // Once the message is dismissed, the news loaded earlier are still there.
  await expect(heading(page, "Bienvenue !")).toBeVisible();
});

test("without a network a member hears of it once, and finds the home as they left it", async ({
  page,
  request,
  context,
}) => {
  await openHomeOfMember(page, request);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Ticket d’un jour")).toHaveCount(1);
  // The place of one button stands for the layout and scroll position of the whole home.
  const place = () => button(page, "Le Baobab").boundingBox();
  const before = await place();
  await press(page, "Paramètres");
  await expect(heading(page, "Bienvenue Lena !")).toBeHidden();

  await context.setOffline(true);
  // Set up before the return, because the request goes out and fails right after it.
  const lost = page.waitForEvent("requestfailed", (sent) => sent.url().includes("GantnerProfile"));
  await page.keyboard.press("Escape");
  // Compared at once, without polling: the home has to stand in its old place from the start and
  // not settle into it later.
  expect(await place()).toEqual(before);
  await lost;
  await press(page.getByRole("alertdialog"), "OK");
  // Checked after the lost request and the first message, so that a second one would be noticed.
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("a row of places holds its room until they come", async ({ page }) => {
  const restaurants = await hold(page, "/park/api/restaurants");
  await openHome(page);
  const lastTitle = page.getByRole("heading").last();
  // Waits for a fourth heading. Measured earlier, the last title could still be that of a row
  // higher up.
  await expect(page.getByRole("heading").nth(3)).toBeAttached();
  const before = await lastTitle.boundingBox();
  restaurants.release();
  await expect(button(page, "Le Baobab")).toBeAttached();
  // A precision of -0.5 allows a difference of about 1.6 pixels, half of 10 to the power 0.5,
  // which leaves room for rounding but not for a row that moves.
  expect((await lastTitle.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, -0.5);
});
