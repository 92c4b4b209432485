/*
 * Orders meals through the browser and checks the choice of restaurant and order type around an
 * open order: keeping it, replacing it, closed or failing stores, tickets being paid beside it,
 * and old orders placed again. The usual path runs from the restaurant list through the order type
 * to the menu, and a dialog steps in when a choice would empty the basket. `openWithOrder` sets up
 * that situation and `pick` makes the choice; results are read on screen and from the baskets the
 * platform holds. Holds, routes and watchers must be in place before the step that sends the
 * request.
 */
import type { APIRequestContext } from "@playwright/test";
import { waitingOrders } from "../demo/data/pastOrders";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { basketBar, card, expectOrdered, openCard, openMenu, tile } from "./steps/menu";
import { line, newCustomer, openOrderBar, regularCustomer } from "./steps/orders";
import { answerPayment, fillBasket, openPaymentPage } from "./steps/shopping";
import {
  answerWith,
  button,
  comeBack,
  dialog,
  expectAlert,
  expectRoute,
  firstMember,
  heading,
  hold,
  openHome,
  openHomeOfMember,
  openKit,
  openLink,
  press,
  pressAtRest,
  pressBack,
  refuse,
  setFault,
  tab,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

const LODGES = "Le Comptoir des Lodges";
const CABIN = "La Cabane du Gardien";
const CAN_ORDER = E.GET_MO_STORES_CANORDERFROMSTORE;

/**
 * Filters by name first, so the card is found wherever the restaurant stands in the list. It does
 * not wait for a route: depending on the open order, a dialog or the next step follows.
 */
async function pick(page: Page, store: string) {
  await page.getByRole("searchbox").fill(store);
  await card(page, store).click();
}

/** A member with a coffee to take away from the lodges, on the restaurant choice. */
async function openWithOrder(page: Page, request: APIRequestContext) {
  const customer = await newCustomer(request);
  await customer.order(line("coffee"));
  await openHomeOfMember(page, request, customer.member);
  await openLink(page, "ordering");
  // The bar shows that the open order has been fetched. Without this wait a test could pick a
  // restaurant before the app knows that there is an order to ask about.
  await openOrderBar(page).waitFor();
  return customer;
}

test("the restaurant of an open order is kept, and then changed", async ({ page, request }) => {
  const customer = await openWithOrder(page, request);
  await pick(page, CABIN);
  // Only one of the two is filled: the other empties the basket.
  const filled = button(dialog(page), "Garder ce restaurant");
  const colour = await filled.getByText("Garder").evaluate((text) => getComputedStyle(text).color);
  await expect(dialog(page).getByText("Changer de restaurant").last()).not.toHaveCSS("color", colour);
  await filled.click();
  await expect(dialog(page)).toBeHidden();
  await pick(page, LODGES);
  await expectRoute(page, "ordering/chooseordertype");
  await expect(openOrderBar(page)).toBeVisible();
  await expectOrdered(customer, "coffee");

  await press(page, "Changer");
  await press(dialog(page), "Changer de restaurant");
  await expectRoute(page, "ordering/chooserestaurant");
  // Called without products, this expects an empty order: the change takes effect on the platform
  // before a new restaurant is picked.
  await expectOrdered(customer);
  await pick(page, CABIN);
  await expect(card(page, "Au parking")).toBeDisabled();
  await expect(openOrderBar(page)).toBeHidden();
});

test("a second look at the restaurants brings the emptied basket back, but not its store", async ({
  page,
  request,
}) => {
  const customer = await openWithOrder(page, request);
  await pick(page, CABIN);
  await press(dialog(page), "Changer de restaurant");
  await card(page, "Sur place").click();
  await expectRoute(page, "ordering/menu");
  await openLink(page, "ordering");
  // The veil takes the press until the basket is there.
  await page.getByRole("searchbox").click();
  await pressBack(page);
  await openCard(page, "Desserts", "Gaufre");
  await tile(page, "Sucre").click();
  await press(page, "Ajouter");
  await expect(basketBar(page)).toBeVisible();
  // Matching an array also compares its length, so exactly one basket may be left. It carries the
  // new store, 9, although the basket brought back on the second look came from the lodges.
  expect(await customer.ask(E.GET_MO_BASKETS)).toMatchObject([{ storeId: 9, orderType: 1 }]);
});

test("tickets that are being paid and a meal never meet", async ({ page, request }) => {
  test.slow();
  const { member, ask } = await newCustomer(request);
  await openHomeOfMember(page, request, member);
  await tab(page, "Shop").click();
  await fillBasket(page);
  // The payment page stays open while the meal is ordered, so the tickets are neither paid nor
  // given up. Their basket is noted now to be compared later.
  const hosted = await openPaymentPage(page);
  const [tickets] = await ask(E.GET_MO_BASKETS);

  await openLink(page, "ordering/menu");
  await expectRoute(page, "ordering/chooserestaurant");
  await pick(page, CABIN);
  await card(page, "Sur place").click();
  await expectRoute(page, "ordering/menu");
  // The platform still calls the tickets the open order.
  await openLink(page, "ordering");
  await page.getByRole("searchbox").click();
  await pressBack(page);
  await openCard(page, "Desserts", "Gaufre");
  await tile(page, "Sucre").click();
  await press(page, "Ajouter");
  await expect(basketBar(page)).toBeVisible();
  const meal = { storeId: 9, products: [{ posId: "waffle" }] };
  // The meal must have become a basket of its own, listed before the tickets, and the tickets must
  // still be as they were noted.
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([meal, tickets]);

  await openLink(page, "payment");
  await expect(page.getByRole("group", { name: /mobilité réduite/ })).toBeVisible();
  await answerPayment(hosted, "pay");
  await expect(page.getByText("Merci pour votre achat !")).toBeVisible();
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([meal]);
});

test("an open order whose restaurant has no menu is told so", async ({ page, request }) => {
  await openWithOrder(page, request);
  await page.route(`**/${E.GET_MO_PRODUCT_MENU}**`, (route) => route.fulfill({ json: { data: null } }));
  await pressAtRest(openOrderBar(page));
  await expectAlert(page, "Commande impossible");
  await expectRoute(page, "ordering/chooserestaurant");
  await expect(openOrderBar(page)).toBeVisible();
});

test("the order type is kept, refused by the store, and then changed", async ({ page, request }) => {
  const customer = await openWithOrder(page, request);
  await pick(page, LODGES);
  await card(page, "Sur place").click();
  await press(dialog(page), "Garder mon choix");
  await expect(dialog(page)).toBeHidden();
  await card(page, "À emporter").click();
  await expect(basketBar(page)).toBeVisible();
  await pressBack(page);

  // An answer of 2 shows the store as temporarily closed; the answer of 1 further down lets the
  // change through. The coffee must survive the refusal, so the store has to be asked before the
  // basket is emptied.
  await answerWith(page, CAN_ORDER, 2);
  await card(page, "Sur place").click();
  await press(dialog(page), "Changer");
  await expect(heading(page, "Le restaurant est temporairement fermé")).toBeVisible();
  await pressBack(page);
  await expectOrdered(customer, "coffee");

  await answerWith(page, CAN_ORDER, 1);
  const menus = watchRequests(page, E.GET_MO_PRODUCT_MENU);
  await card(page, "Sur place").click();
  await press(dialog(page), "Changer");
  await expectRoute(page, "ordering/menu");
  await expectOrdered(customer);
  await expect.poll(() => menus.length).toBe(1);
  await expect(basketBar(page)).toBeHidden();
});

test("a closed store tells why, and the filter leads straight to the menu", async ({ page, request }) => {
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "ordering/chooseordertype");
  await expectRoute(page, "ordering/chooserestaurant");
  await pick(page, "Le Chariot de Glaces");
  await expect(heading(page, "Le restaurant est temporairement fermé")).toBeVisible();
  await pressBack(page);
  await page.getByRole("searchbox").fill("nulle part");
  await expect(page.getByText("Aucun restaurant trouvé")).toBeVisible();
  await press(page, "Retour");
  await expect(heading(page, "Restaurants favoris")).toBeVisible();

  await page.getByRole("searchbox").click();
  await press(page, "Filtrer");
  await expect(card(page, "Livraison")).toBeDisabled();
  // With the order type already given by the filter, the restaurant's card skips that step. The
  // cabin disappears because it does not offer the car park, as its disabled card in the first
  // test shows.
  await card(page, "Au parking").click();
  await expect(card(page, CABIN)).toBeHidden();
  await card(page, LODGES).click();
  await expectRoute(page, "ordering/menu");
});

test("delivery leads to its provider's own page", async ({ page, request }) => {
  await openWithOrder(page, request);
  await pick(page, LODGES);
  await card(page, "Livraison").click();
  // The wait begins before the click, or the popup could open unnoticed. Inside this test `tab` is
  // the promise of the new page and hides the imported helper of that name.
  const tab = page.waitForEvent("popup");
  await page.getByRole("link", { name: "Lodge Express" }).click();
  await expect(await tab).toHaveURL(/pages\/stores\/4/);
  await press(page, "Retour");
  await expect(card(page, "Sur place")).toBeInViewport();
  await press(page, "Retour");
  await expectRoute(page, "home/main");
});

test("a slow check is sent once and moves nobody who has left; a failing one reads as closed", async ({
  page,
  request,
}) => {
  await openWithOrder(page, request);
  await pick(page, LODGES);
  const settled = watchTraffic(page);
  const check = await hold(page, CAN_ORDER);
  await card(page, "À emporter").dblclick();
  await check.reached();
  // The member leaves while the check is still held. Once it is released and the traffic has died
  // down, the late answer must not pull the page on to the menu, and the two clicks must have made
  // one request.
  await pressBack(page);
  check.release();
  await settled();
  await expectRoute(page, "home/main");
  expect(check.sent).toHaveLength(1);

  // From here the check fails outright. The restaurant picked before is still known, so the link
  // opens the order types directly; the failure is told as a closed restaurant, without an alert.
  await page.route(`**/${CAN_ORDER}/**`, (route) => route.fulfill({ status: 500 }));
  await openLink(page, "ordering/chooseordertype");
  await card(page, "À emporter").click();
  await expect(heading(page, "Le restaurant est fermé")).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("restaurants that could not be fetched are told of, and not veiled", async ({ page, request }) => {
  await refuse(request, E.GET_MO_STORES);
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  const settled = watchTraffic(page);
  await openLink(page, "ordering");
  await expect(page.getByText("Une erreur est survenue")).toBeVisible();
  await settled();
  await expect(page.getByRole("progressbar")).toHaveCount(0);
});

test("the favourites stand where they are when the nearest restaurants arrive", async ({ page, request }) => {
  // By night fewer than three restaurants are open.
  await page.clock.setSystemTime("2031-07-14T12:00");
  // The list is held so that the favourites can be measured before it arrives. Equal boxes
  // afterwards mean that neither position nor size shifted when the list was drawn.
  const stores = await hold(page, E.GET_MO_STORES);
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "ordering");
  await stores.reached();
  const favourites = page.getByRole("region", { name: "Restaurants favoris" });
  const before = await favourites.boundingBox();
  stores.release();
  await expect(card(page, CABIN)).toBeVisible();
  expect(await favourites.boundingBox()).toEqual(before);
});

test("a restaurant that was closed is open for who comes back to the app later", async ({
  page,
  request,
}) => {
  await page.route(
    `**/${E.GET_MO_STORES}`,
    async (route) => {
      // Empties the closing times in the real answer, for one request. The lodges read as closed
      // until the app comes back and fetches again, when the untouched answer gets through. The
      // lazy pattern stops at the first closing brace, so it suits a flat object.
      const text = await (await route.fetch()).text();
      await route.fulfill({ body: text.replace(/"closingByOrderType":\{.*?\}/g, '"closingByOrderType":{}') });
    },
    { times: 1 },
  );
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "ordering");
  await page.getByRole("searchbox").fill(LODGES);
  await expect(card(page, LODGES)).toContainText("Fermé");
  await comeBack(page);
  await expect(card(page, LODGES)).toContainText("Ouvert");
});

test("restaurants that cannot be renewed for who comes back to the app stay, without a word", async ({
  page,
  request,
}) => {
  await openMenu(page, request);
  await expect(card(page, "Burger végétal")).toBeVisible();
  await pressBack(page);
  const settled = watchTraffic(page);
  await press(page, "Changer");
  await expect(card(page, CABIN)).toBeVisible();
  await settled();
  // The refusal starts after the first list has arrived and the traffic is over, so it hits the
  // renewal alone. Waiting for the request and then for its end keeps the check for alerts from
  // passing too early.
  await refuse(request, E.GET_MO_STORES, { status: 500 });
  const asked = watchRequests(page, E.GET_MO_STORES);
  await comeBack(page);
  await expect.poll(() => asked.length).toBe(1);
  await settled();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
  await expect(card(page, CABIN)).toBeVisible();
});

test("a guest is asked to sign in, sends nothing, and can leave by the tabs", async ({ page }) => {
  await openHome(page);
  const settled = watchTraffic(page);
  // Lets the home finish its own requests, so that what is watched next belongs to the ordering
  // link.
  await settled();
  const sent = watchRequests(page, "/platform/ordering/");
  await openLink(page, "ordering");
  await expect(dialog(page)).toBeVisible();
  await expect(page.getByText("Mes commandes")).toBeInViewport();
  await settled();
  expect(sent.map((request) => request.url())).toEqual([]);
  await tab(page, "Animaux").click();
  await expect(dialog(page)).toBeHidden();
});

// Three ways to the past orders: the reorder link shows them at once, the other two need one more
// press. Link and choices make up the test's title, so the pair must stay unique.
for (const [link, choices, way] of [
  ["reorder", { version: "V2" }, () => {}],
  ["ordering", {}, (page: Page) => tab(page, "Mes commandes").click()],
  ["ordering", { restaurantPages: "yes" }, (page: Page) => press(page, "Mes commandes précédentes")],
] as const) {
  test(`an old order is placed again from ${link} with ${JSON.stringify(choices)}`, async ({
    page,
    request,
  }) => {
    await openKit(page, { ordering: "yes", ...choices }, (await regularCustomer(request)).token);
    await openLink(page, link);
    await way(page);
    // The one restaurant of her past orders that is open at any hour.
    const again = button(page.getByRole("article").filter({ hasText: LODGES }), "Commander à nouveau");
    await refuse(request, E.GET_MO_DUPLICATE);
    await again.click();
    await expectAlert(page, "Error");
    await setFault(request, { path: "*", mode: "none" });

    const copy = await hold(page, E.GET_MO_DUPLICATE);
    await again.dblclick();
    await copy.reached();
    copy.release();
    await expectRoute(page, "ordering/summary");
    await expect(page.getByText(/Gaufre/)).toBeVisible();
    expect(copy.sent).toHaveLength(1);
  });
}

test("an order that waits for its check-in comes first, and is no open order", async ({ page, request }) => {
  const member = { ...firstMember, email: waitingOrders.email };
  await openKit(page, { ordering: "yes" }, await tokenOf(request, member));
  await openLink(page, "ordering");
  await expectRoute(page, "payment/result");
  await openLink(page, "reorder");
  await press(page.getByRole("article").filter({ hasText: CABIN }), "Je suis là");
  await expectRoute(page, "payment/waitingOrder");

  // The park has no payment module.
  await openHomeOfMember(page, request, member);
  const saves = watchRequests(page, E.POST_MO_BASKET);
  await openLink(page, "ordering");
  await pick(page, CABIN);
  await expectRoute(page, "ordering/chooseordertype");
  await expect(openOrderBar(page)).toBeHidden();
  // A POST here would mean that the waiting order had been taken for an open one and saved again;
  // other methods on the same path are let pass.
  expect(saves.filter((sent) => sent.method() === "POST")).toEqual([]);
});

test("an order type is explained until the member has seen enough, also after a restart", async ({
  page,
  request,
}) => {
  const takeAway = async () => {
    await openLink(page, "ordering");
    await pick(page, LODGES);
    await card(page, "À emporter").click();
    await expectRoute(page, "ordering/menu");
  };
  await openKit(page, { ordering: "yes", orderingSteps: "yes" }, (await newCustomer(request)).token);
  await takeAway();
  // Number and text of a step follow each other without a space, hence 3Retirez. The plain start
  // closes the explanation for this time, so it must come up again on the next visit; the other
  // button ends it for good.
  await expect(dialog(page)).toContainText("3Retirez votre commande");
  await press(page, "C’est parti");
  await takeAway();
  await press(page, "Commencer et ne plus afficher");
  await expect(dialog(page)).toBeHidden();
  // A full page load drops what the app kept in memory, so the member's choice has to come from
  // storage.
  await page.goto("/kit");
  await expectRoute(page, "host/main");
  await takeAway();
  await expect(dialog(page)).toBeHidden();
});

test("a coupon's stores come first, and the others take no press", async ({ page, request }) => {
  await openKit(page, { ordering: "yes", version: "V2" }, (await newCustomer(request)).token);
  await openLink(page, "benefits");
  await openCard(page, "Mes coupons", "−20 % sur une pizza");
  await press(page, "Commander avec ce coupon");
  await expectRoute(page, "ordering/chooserestaurant");
  await page.getByRole("searchbox").click();
  const rows = page
    .getByRole("region", { name: "Tous les restaurants" })
    .getByRole("button", { name: /Ouvert|Ferm|fermé/ });
  // Rows are the buttons whose name carries an opening state. Two of them take a press, and the
  // third row, counted from zero as 2, is already disabled.
  await expect(rows.and(page.getByRole("button", { disabled: false }))).toHaveText([
    /^Le Comptoir/,
    /^Trattoria/,
  ]);
  await expect(rows.nth(2)).toBeDisabled();
});
