/*
 * Tests the home page in its two versions: a loop runs the shared behaviour for V1 and for V2, and
 * the tests after it cover what is particular to one of them or to registering a phone. Faults,
 * held answers and stored values that concern the start are set first; then the kit opens on the
 * host's page, and the test goes on to the home. `newCustomer` also gives calls such as `spend`,
 * `ask` and `order`, with which a test changes or reads the platform's state beside the page.
 * Where something must happen once, a request is held back, pressed for again and then counted.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { ActionTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { line, newCustomer, openOrderBar, regularCustomer } from "./steps/orders";
import {
  account,
  answerWith,
  button,
  comeBack,
  deliverPush,
  dialog,
  expectAlert,
  expectRoute,
  firstMember,
  heading,
  hold,
  openKit,
  openLink,
  press,
  pressBack,
  refuse,
  setFault,
  store,
  stored,
  tab,
  tokenOf,
  watchRequests,
} from "./visit";

/**
 * The name matches as a part and regardless of case, and the first match wins. "Nouvelle 20" finds
 * one tile among thirty, but "Nouvelle 2" would match 20 to 29 too and rely on the order.
 */
const tile = (page: Page, title: string) => page.getByRole("button", { name: title }).first();

/** The first card of the store: under the second version, the one in the header. */
const card = (page: Page, name: string) => page.getByRole("group", { name }).first();
const LODGES = "Le Comptoir des Lodges";
const CABIN = "La Cabane du Gardien";

/**
 * Has to start on the host's page, where opening the kit or reloading it leads; from another route
 * the first check fails.
 */
async function goHome(page: Page) {
  await expectRoute(page, "host/main");
  // The host's page finds out whether somebody is signed in.
  await expect(button(page, "Se déconnecter").or(button(page, "Se connecter"))).toBeVisible();
  await tab(page, "Accueil").click();
  await expectRoute(page, "home/home");
}

/**
 * Without a token the home opens for a guest.
 */
async function openKitHome(page: Page, choices: Record<string, string>, token?: string) {
  await openKit(page, choices, token);
  await goHome(page);
}

/**
 * The headings both versions share, in the order they must stand on the page. A guest sees these
 * after the greeting, and a member has the version's own blocks below them.
 */
const BLOCKS = ["Mes récompenses", "Mes coupons", "Mes boosters", "Actualités", "Restaurants"];

// `as const` keeps the versions as the literals "V1" and "V2" and the lists as fixed tuples, so
// the comparisons with `version` further down are checked by the compiler.
for (const [version, ownBlocks] of [
  ["V1", ["Nocturnes de Noël", "Dormir près des loups"]],
  ["V2", ["Nocturnes de Noël", "Mes commandes", "Mes jeux à gratter", "Dormir près des loups"]],
] as const) {
  // The version names the group, since Playwright does not accept two tests with the same full
  // title in one file.
  test.describe(version, () => {
    test("a member's blocks stand in the order set, and each leads on", async ({ page, request }) => {
      // Triples the time allowed, as this test visits one page after another.
      test.slow();
      const choices = { version, ordering: "yes", allHomeBlocks: "yes", priorityNews: "yes" };
      await openKitHome(page, choices, await tokenOf(request, firstMember));
      // Compares number and order as well as texts: the greeting, five shared blocks and the
      // version's own make 8 headings for V1 and 10 for V2.
      await expect(page.getByRole("heading")).toHaveText(["Bonjour Lena", ...BLOCKS, ...ownBlocks]);
      await expect(page.getByText("Installez l’application")).toHaveCount(0);

      for (const title of ["10 % à la boutique", "Invitez un ami"]) {
        await tile(page, title).click();
        await expectRoute(page, "benefits/details");
        // Being in the document is not enough here: the title of the chosen benefit has to be
        // within the screen.
        await expect(heading(page, title)).toBeInViewport();
        await pressBack(page);
      }
      await press(page, "Tout voir, Mes coupons");
      await expect(page.getByRole("tab", { name: /coupons/i })).toHaveAttribute("aria-selected", "true");
      await pressBack(page);
      await page.getByRole("link", { name: "Nocturnes de Noël" }).click();
      await expect(page.locator("iframe")).toHaveAttribute("src", /news\/502/);
      await pressBack(page);
      await press(page, "Carte, Restaurants");
      await expect.poll(() => page.evaluate(() => window.bench?.route)).toContain("/stores/");
    });

    test("a guest sees the public lists, and is asked to sign in for the rest", async ({ page }) => {
      // Watched from before the kit opens, so the empty list at the end covers the whole visit: a
      // guest's press on a store's button leads to the sign-in and asks the platform nothing.
      const checks = watchRequests(page, "canorderfromstore");
      await openKitHome(page, { version, ordering: "yes", scheme: "second" });
      await expect(page.getByRole("heading")).toHaveText(["Bienvenue", ...BLOCKS]);
      // The second home leaves a store's buttons to the host.
      const ways = [
        button(page, "Créer un compte"),
        version === "V1" ? button(card(page, "Le Baobab"), "Sur place") : button(page, "Mon code"),
      ];
      for (const way of ways) {
        await way.click();
        await expect(dialog(page)).toContainText("Facebook");
        await pressBack(page);
        await expect(dialog(page)).toBeHidden();
      }
      expect(checks).toEqual([]);
      // Nor is a guest asked for a consent, which the platform keeps for members alone.
      await tile(page, "Une boisson chaude").click();
      await expect(heading(page, "Une boisson chaude")).toBeInViewport();
      await expect(page.getByText(/^Acceptez les conditions/)).toHaveCount(0);
    });

    test("the balance follows a return to the app, and the coins of a notification", async ({
      page,
      request,
    }) => {
      const { token, spend } = await newCustomer(request);
      await openKitHome(page, { version }, token);
      // The word boundary stops 50 from matching a balance of 500, and the backslash is doubled
      // because the pattern is built from a string. A new customer has 50 points, 30 spent make
      // 80, and 12 more make 92.
      const balance = (points: number) => page.getByRole("button", { name: new RegExp(`^${points}\\b`) });
      await expect(balance(50)).toBeVisible();
      await spend(30);
      await comeBack(page);
      await expect(balance(80)).toBeVisible();

      await spend(12);
      // The profile is held so that the notification's popup is closed before the new balance
      // arrives. The balance must still reach the page after that.
      const profile = await hold(page, E.GET_TX_USER);
      await deliverPush(page, { actionType: ActionTypes.RECIEVEDPOINTS, points: 12 });
      await press(page, "Fermer");
      await expect(dialog(page)).toBeHidden();
      profile.release();
      await expect(balance(92)).toBeVisible();
    });

    test("without its profile the page waits, and comes with the next return", async ({ page, request }) => {
      await refuse(request, E.GET_TX_USER, { status: 404 });
      // This fault is never lifted. When the profile comes back, the page has to appear with its
      // boosters and leave out only the coupons.
      await refuse(request, E.GET_L_COUPON, { status: 500 });
      await openKit(page, { version }, await tokenOf(request, firstMember));
      await openLink(page, "home");
      await expect(page.getByRole("progressbar")).toHaveCount(2);
      await setFault(request, { path: `/platform/${E.GET_TX_USER}`, mode: "none" });
      await comeBack(page);
      await expect(page.getByText("Bonjour Lena")).toBeVisible();
      await expect(page.getByText("Mes boosters")).toBeVisible();
      await expect(page.getByText("Mes coupons")).toHaveCount(0);
    });

    test("the questionnaire is called to mind at the third start", async ({ page, request }) => {
      test.slow();
      await openKitHome(page, { version }, (await newCustomer(request)).token);
      // Opening the kit above was the first start, so the three reloads are the second, third and
      // fourth, and only the middle one may show the questionnaire.
      for (const isDue of [false, true, false]) {
        await expect(heading(page, "Mes coupons")).toBeVisible();
        await page.reload();
        await goHome(page);
        // A count of 0 would pass at once on a page that is still loading, so the blocks have to
        // be there before the dialog is looked for.
        await expect(page.getByText("Mes coupons")).toBeVisible();
        await expect(page.getByRole("dialog", { name: "Gagnez des points" })).toHaveCount(isDue ? 1 : 0);
        if (isDue) await pressBack(page);
      }
    });

    test("the loyalty card opens once its terms are accepted", async ({ page, request }) => {
      // Consent 1 is given and 4 is not; the missing one is what keeps the loyalty card from
      // opening.
      const optins = [
        { id: 1, isChecked: true },
        { id: 4, isChecked: false },
      ];
      await openKitHome(page, { version, scheme: "second" }, (await newCustomer(request, { optins })).token);
      // V1 invites the customer to join until the terms are accepted, while V2 shows "Mon code"
      // from the start. After the acceptance both have "Mon code", so the later press needs no
      // such choice.
      await page.getByRole("button", { name: version === "V1" ? /^Rejoignez/ : "Mon code" }).click();
      // On the box: the sentence beside it holds links.
      await dialog(page)
        .getByRole("checkbox")
        .click({ position: { x: 10, y: 10 } });
      await press(page, "Confirmer");
      await expect(dialog(page)).toBeHidden();
      await press(page, "Mon code");
      await expect(dialog(page).getByRole("img", { name: /^QR / })).toBeVisible();
    });

    test("no reminder pushes the consents away", async ({ page, request }) => {
      // Has to be stored before the kit opens, because the app reads its counter at the start. The
      // start is still counted, from 5 to 6, though the dialog shown is the one with the consents.
      await store(page, { ADVANCED_PROFILE_REMEMBER_NUMBER_DISPLAY_VALUE: "5" });
      await openKitHome(page, { version, scheme: "second" }, await tokenOf(request, account("olduser")));
      await expect(page.getByText("Mes coupons")).toBeVisible();
      await expect(dialog(page).getByRole("checkbox").first()).toBeVisible();
      expect(await page.evaluate(() => localStorage.ADVANCED_PROFILE_REMEMBER_NUMBER_DISPLAY_VALUE)).toBe(
        "6",
      );
    });
  });
}

test("a phone is registered for a member's notifications until they sign out", async ({ page, request }) => {
  const registered = () => stored(page, "HAS_REGISTERED_FOR_NOTIF");
  await openKitHome(page, {}, await tokenOf(request, firstMember));
  // Polled because a stored value, unlike a locator, is not retried by `expect`. Signing out
  // leaves an empty string, not a missing entry.
  await expect.poll(registered).toBe("true");
  await openLink(page, "settings");
  await press(page, "Se déconnecter");
  await expect.poll(registered).toBe("");
});

test("the first home asks for a reward tag once a visit, and narrows its rewards", async ({
  page,
  request,
}) => {
  await openKitHome(page, { rewardTagPopup: "yes" }, await tokenOf(request, firstMember));
  // Confirmed without a choice, the popup narrows nothing, and the drink stays in the list.
  await press(page, "Confirmer");
  await expect(dialog(page)).toBeHidden();
  await expect(tile(page, "Une boisson chaude")).toBeVisible();

  // Leaving for the host's page and returning counts as a new visit, so the popup asks again. This
  // time a tag is chosen, and the drink disappears.
  await pressBack(page);
  await goHome(page);
  await page.getByRole("radio", { name: "Cadeaux" }).click();
  await press(page, "Confirmer");
  await expect(tile(page, "Peluche panda roux")).toBeVisible();
  await expect(tile(page, "Une boisson chaude")).toBeHidden();
});

test("the first home asks before the basket of another store is lost, for delivery too", async ({
  page,
  request,
}) => {
  const { token, ask } = await newCustomer(request);
  // The basket is made directly on the platform, for a store other than the one pressed below;
  // without it there would be nothing to lose and no question.
  await ask(E.POST_MO_BASKET, { id: 0, storeId: 9, orderType: 2, products: [line("lemonade")] });
  await openKit(page, { ordering: "yes" }, token);
  // The ordering is visited first, and its bar awaited, so that the app knows of the basket before
  // the home offers its stores.
  await openLink(page, "ordering");
  await expect(openOrderBar(page)).toBeVisible();
  await openLink(page, "home");

  await press(card(page, LODGES), "Livraison");
  await press(page, "Garder ce restaurant");
  await expect(dialog(page)).toBeHidden();
  await expectRoute(page, "home/home");
  // Read from the platform, not from the page: keeping the store must leave the lemonade in the
  // basket, and changing it must empty the basket.
  expect((await ask(E.GET_MO_BASKETS))[0].products).toHaveLength(1);

  await press(card(page, LODGES), "À emporter");
  await press(page, "Changer de restaurant");
  await expectRoute(page, "ordering/menu");
  expect((await ask(E.GET_MO_BASKETS))[0].products).toEqual([]);
});

test("a news item far down a long list shows as soon as it is reached, also without a date", async ({
  page,
}) => {
  // Thirty items with the ids 0 to 29, none of them dated, so the list has to cope with the
  // missing date as well as with its length.
  const news = Array.from({ length: 30 }, (_, id) => ({ id, title: `Nouvelle ${id}`, startDate: null }));
  await page.route(`**/${E.GET_L_NEWS_ANONYMOUS}**`, (route) => route.fulfill({ json: { data: news } }));
  await openKit(page, { version: "V2" });
  await openLink(page, "news");
  // Item 20 is looked at right after this scroll, once and without retrying. With
  // `opacityProperty`, an element still fully transparent counts as invisible, so an entrance that
  // has not begun gives false.
  await tile(page, "Nouvelle 9").scrollIntoViewIfNeeded();
  // Every place in the list delays an entrance: this one's would begin after four seconds.
  expect(
    await tile(page, "Nouvelle 20").evaluate((card) => card.checkVisibility({ opacityProperty: true })),
  ).toBe(true);
});

test.describe("the second home", () => {
  // The choices shared by the tests of the second home that need ordering; some spread them and
  // add their own.
  const ordering = { version: "V2", ordering: "yes" };

  test("opens a store's menu once, unless the store is closed, and keeps its heart", async ({
    page,
    request,
  }) => {
    await openKitHome(page, ordering, (await newCustomer(request)).token);
    await card(page, CABIN).getByRole("checkbox").click();
    await expectAlert(page, "Vos restaurants favoris sont à jour");
    await expect(card(page, CABIN).getByRole("checkbox")).toBeChecked();

    // An answer of 0 stands for a closed store: the press must bring the dialog and not the menu.
    await answerWith(page, E.GET_MO_STORES_CANORDERFROMSTORE, 0);
    await press(card(page, CABIN), "Sur place");
    await expect(dialog(page)).toContainText("fermé");
    await pressBack(page);
    await expect(dialog(page)).toBeHidden();
    // Takes the closed answer away again. It has to come before `hold`, whose own interception
    // would otherwise be removed with it.
    await page.unrouteAll();

    const check = await hold(page, "canorderfromstore");
    // The second click lands while the check is still held. The card shows its progress, and one
    // check in all may be sent.
    await button(card(page, CABIN), "Sur place").dblclick();
    await expect(card(page, CABIN).getByRole("progressbar")).toBeVisible();
    check.release();
    await expectRoute(page, "ordering/menu");
    expect(check.sent).toHaveLength(1);

    await tab(page, "Accueil").click();
    // The store marked with a heart at the beginning now stands first, so the mark has outlived
    // the trip to the menu.
    await expect(page.getByRole("group").first()).toHaveAccessibleName(CABIN);
  });

  test("leads back to an open basket, also after a menu that failed", async ({ page, request }) => {
    const { token, order } = await newCustomer(request);
    await order(line("lemonade", 2));
    await openKitHome(page, ordering, token);
    await expect(page.getByRole("group").first()).toHaveAccessibleName(LODGES);
    // Fails a single request and then steps aside, so the first press ends in the alert and the
    // second one gets its menu.
    await page.route(/menu/i, (route) => route.fulfill({ status: 500 }), { times: 1 });
    await press(page, "Vous avez une commande en cours ici");
    await expectAlert(page, "erreur");
    await press(page, "Vous avez une commande en cours ici");
    // The basket already holds lines, so the way back leads to the summary and not to the menu.
    await expectRoute(page, "ordering/summary");
    await expect(page.getByText(/limonade/i)).toBeVisible();
  });

  test("tells where a paid order stands, in place of the stores", async ({ page, request }) => {
    await openKitHome(page, ordering, await tokenOf(request, account("hungry")));
    // The store cards carry a checkbox as their heart, so no checkbox means no such card on the
    // page.
    await expect(page.getByRole("checkbox")).toHaveCount(0);
    await tile(page, "Votre commande est payée").click();
    await expectRoute(page, "payment/result");
  });

  test("orders a past order again, once, also for who presses again on another page", async ({
    page,
    request,
  }) => {
    await openKitHome(page, ordering, (await regularCustomer(request)).token);
    // Without its first letter the word fits whether the address writes it with a capital or not.
    // The copy is held until the order has been asked for on both pages.
    const copy = await hold(page, "uplicate");
    await button(page, "Commander à nouveau").first().waitFor();
    // The texts above grow with their own font, which moves the button from under the pointer.
    await page.evaluate(() => document.fonts.ready.then(() => {}));
    await button(page, "Commander à nouveau").first().dblclick();
    // While one order is being copied, the button of the next one is out of use too, so two copies
    // cannot run side by side.
    await expect(button(page, "Commander à nouveau").nth(1)).toBeDisabled();
    await openLink(page, "reorder");
    await button(page, "Commander à nouveau").first().click();
    await expect(page.getByRole("progressbar")).toBeVisible();
    // The copy is made, and the line lost before the menu has come.
    await page.route(`**/${E.GET_MO_PRODUCT_MENU}*`, (route) => route.abort(), { times: 1 });
    copy.release();
    await expectAlert(page, "Vérifiez votre connexion");
    // The copy exists although its menu was lost, so this press has to go on with it. After a
    // double click and two more presses, one copy has been sent.
    await button(page, "Commander à nouveau").first().click();
    await expectRoute(page, "ordering/summary");
    expect(copy.sent).toHaveLength(1);
  });

  test("keeps five ways to order within a small phone's card", async ({ page, request }) => {
    await page.setViewportSize({ width: 320, height: 844 });
    await openKitHome(page, { ...ordering, homeDetails: "second" }, (await newCustomer(request)).token);
    // The cards at the foot of the page have no heart.
    const cards = page.getByRole("group").filter({ has: page.getByRole("checkbox") });
    const nearest = cards.filter({ hasText: "Livraison" }).first();
    // By day a shop comes first, which delivers nothing.
    await nearest.scrollIntoViewIfNeeded();
    for (const way of ["À emporter", "Livraison"]) {
      // A ratio of 1 wants the whole text on screen, so a label cut off at the edge of the
      // 320-pixel page fails.
      await expect(nearest.getByText(way)).toBeInViewport({ ratio: 1 });
    }
  });

  test("fills the loyalty card that was opened before the member was known", async ({ page, request }) => {
    // Holds the reading of the profile alone; other methods on the same path go through.
    const profile = await hold(page, E.GET_TX_USER, "GET");
    await openKit(page, { version: "V2" }, (await newCustomer(request)).token);
    await openLink(page, "home");
    await press(page, "Mon code");
    await expect(dialog(page)).toBeVisible();
    profile.release();
    // Asks for a digit after "QR", so an image that has no number in its name yet does not pass.
    // The dialog stays open meanwhile and must fill in by itself.
    await expect(dialog(page).getByRole("img", { name: /^QR \d/ })).toBeVisible();
  });

  test("has one card for all stores while nothing says which is meant", async ({ page, request }) => {
    await openKitHome(page, { ...ordering, singleHeaderTab: "yes" }, (await newCustomer(request)).token);
    await press(page, "Choisissez un restaurant");
    await expectRoute(page, "ordering/chooserestaurant");
  });

  test("counts the unread messages, and calls two-factor sign-in to mind", async ({ page, request }) => {
    // Both values have to be in the storage before the app starts and reads them.
    await store(page, { INBOX_KEY: "[601]", DOUBLE_AUTHENTIFICATION_NUMBER_DISPLAY_VALUE: "1" });
    // The wait for the messages begins before the kit opens, as their answer could otherwise
    // arrive unnoticed. It is awaited before the two-factor reminder is pressed.
    const messages = page.waitForResponse((answer) => answer.url().includes(E.GET_TX_MESSAGE_CAMPAIGNS));
    await openKitHome(
      page,
      { version: "V2", inbox: "yes", twoFactor: "yes" },
      (await newCustomer(request)).token,
    );
    await messages;
    await press(page, "Activer");
    await expectRoute(page, "2fa/entercode");
    await openLink(page, "news");
    await expect(button(page, "Mes messages, 1")).toBeVisible();
  });
});
