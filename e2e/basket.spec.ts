/*
 * Browser tests of the order summary: changing its lines, paying, promo codes, consents and the
 * extra page before payment. A test usually orders through the API as a new customer and then
 * opens the summary in the browser; the same API access later plays a second phone or reads back
 * what the server holds. Without a payment module a payment ends as a console line, which is
 * collected and counted, while in the kit page a free order is really placed. Faults, replaced
 * answers and held requests have to be set before the press they are meant for.
 */
import type { APIRequestContext } from "@playwright/test";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { BasketStatus, ClosingTypes } from "../platform-client/enums";
import { expect, type Page, test } from "./park";
import { basketBar, card, pressCard, tile } from "./steps/menu";
import { line, newCustomer, openSummary, payButton } from "./steps/orders";
import {
  answerWith,
  button,
  expectAlert,
  expectRoute,
  hold,
  loseAnswer,
  openHomeOfMember,
  openKit,
  openLink,
  press,
  pressAtRest,
  pressBack,
  refuse,
  setFault,
  watchRequests,
  watchTraffic,
} from "./visit";

const WATER = "Eau plate 50 cl";
const PIZZA_AND_BEER = "2000000121";
const water = line("water");
/**
 * A line of its own kind around a coffee; it adds nothing to the total, so an order of it alone
 * comes to € 0.00.
 */
const freeCoffee = line("101", 1, line("coffee"));

/**
 * Orders before any page is opened. The basket that the order returns is kept with the customer,
 * so that a test can send it back changed or name it by its id.
 */
async function customerOf(request: APIRequestContext, ...products: object[]) {
  const customer = await newCustomer(request);
  await customer.spend(100);
  return { ...customer, basket: await customer.order(...products) };
}

/**
 * The order exists before the member's home page loads. The customer is returned for its ask,
 * which reaches the server without going through the page.
 */
async function summaryOf(page: Page, request: APIRequestContext, ...products: object[]) {
  const customer = await customerOf(request, ...products);
  await openHomeOfMember(page, request, customer.member);
  await openSummary(page);
  return customer;
}

/** In a host with a payment module. */
async function kitSummaryOf(page: Page, request: APIRequestContext, ...products: object[]) {
  const customer = await customerOf(request, ...products);
  await openKit(page, { ordering: "yes" }, customer.token);
  await openSummary(page);
  return customer;
}

/** The park has no payment module: each hand-off to it leaves a line in the console. */
function watchHandOffs(page: Page) {
  // The caller gets this same array and it fills up later. Call this before the press, and poll
  // the length, since a message may come after the press has returned.
  const lines: string[] = [];
  page.on("console", (message) => /not defined : +111/.test(message.text()) && lines.push(message.text()));
  return lines;
}

test("an order is changed, edited and emptied", async ({ page, request }) => {
  // The € 12.90 of the burger already include the € 3.00 of bacon: 12.90 + 2 × 2.50 for the water
  // + 0 for the coffee gives the 17.90 below.
  const burger = line("veggie-burger", 1, line("extras", 2, line("bacon", 2)));
  const { ask } = await summaryOf(page, request, burger, line("water", 2), freeCoffee);
  const lines = page.getByRole("listitem");
  await expect(lines.first()).toContainText(/Burger végétal\s*€12\.90\s*2x Lard croustillant\s*€ 3\.00/);
  // The free coffee can be removed but not edited or counted up, so its line has a single button.
  await expect(lines.last().getByRole("button")).toHaveText(["Supprimer"]);
  await expect(payButton(page)).toHaveText("Payer€ 17.90");

  await press(page, `− ${WATER}`);
  await expect(payButton(page)).toHaveText("Payer€ 15.40");
  // At one bottle the minus stops; the last one goes by the line's own delete button.
  await expect(button(page, `− ${WATER}`)).toBeDisabled();
  // The save has replaced the basket, and with it every line.
  await press(page, `Supprimer ${WATER}`);
  await expect(lines).toHaveCount(2);
  // Burger and coffee remain, € 12.90 in all, which earns 12 points: the cents do not count.
  await expect(page.getByText("Cette commande vous rapporte 12 points !")).toBeVisible();

  // The refusal stays until the faults are cleared below, so it meets both the plus and the bin.
  // After each the old total has to be back, as nothing was saved.
  await refuse(request, E.POST_MO_BASKET, { key: "OrderClosed" });
  await press(page, "+ Burger végétal");
  await expectAlert(page, "déjà passée");
  await expect(payButton(page)).toHaveText("Payer€ 12.90");
  await press(page, "Supprimer Ma commande");
  await expectAlert(page, "déjà passée");
  await expect(payButton(page)).toHaveText("Payer€ 12.90");
  await setFault(request, { path: "*", mode: "none" });

  await press(page, "Modifier Burger végétal");
  await expectRoute(page, "ordering/flow");
  // The edit page starts from the choices already made; without the bacon the price would be
  // lower.
  await expect(page.getByText("€ 12.90")).toBeVisible();
  await pressBack(page);

  await press(page, "Supprimer Ma commande");
  await expectRoute(page, "ordering/menu");
  // Emptying keeps the basket on the server and takes out its products, so one basket without
  // products is expected and not an empty list.
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([{ products: [] }]);
});

test("the lines add up to the total, and tell what is left out", async ({ page, request }) => {
  const burger = line(
    "savanna-burger-alone",
    2,
    line("without", 1, line("pickles")),
    line("extras", 2, line("bacon", 2)),
  );
  const dish = line("lunch-main", 1, line("soup-of-the-day"));
  const lunch = line("2000000901", 1, dish, line("menu-drink", 1, line("apple-juice")));
  await summaryOf(page, request, burger, lunch, line("2000000124"));
  // The array also fixes the number and order of the rows: 25.00 + 8.00 − 5.00 gives the 28.00 on
  // the pay button.
  await expect(page.getByRole("listitem")).toContainText([
    /Burger seul\s*€25\.00\s*sans Cornichons\s*2x Lard/,
    /Formule du midi\s*€8\.00/,
    /€-5\.00/,
  ]);
  await expect(payButton(page)).toHaveText("Payer€ 28.00");
});

test("an order that another phone has changed is paid at the price that was seen", async ({
  page,
  request,
}) => {
  const handOffs = watchHandOffs(page);
  const { ask, basket } = await summaryOf(page, request, water);
  // Plays the other phone: the same basket is saved with four bottles while the page still shows
  // one, at € 2.50.
  await ask(E.POST_MO_BASKET, { ...basket, products: [line("water", 4)] });
  await payButton(page).click();
  await expect(payButton(page)).toHaveText("Payer€ 10.00");
  // The first press may only refresh the total to 4 × 2.50. The wait for the new price comes
  // before this check, which does not wait itself; the second press then pays what is on the
  // screen.
  expect(handOffs).toEqual([]);
  await payButton(page).click();
  await expect.poll(() => handOffs.length).toBe(1);
});

test("an order that another phone has emptied is shown empty", async ({ page, request }) => {
  const { ask, basket } = await summaryOf(page, request, water);
  // The page learns of this only when pay is pressed, so the press has to end in an empty list and
  // not in a payment.
  await ask(E.POST_MO_BASKET, { ...basket, products: [] });
  await payButton(page).click();
  await expect(page.getByRole("listitem")).toHaveCount(0);
  await expect(payButton(page)).toBeDisabled();
});

test("an order that another phone has placed and checked in leads to its number", async ({
  page,
  request,
}) => {
  const { ask, basket } = await kitSummaryOf(page, request, freeCoffee);
  // The coffee costs nothing, so the order can be placed from outside without a payment. The
  // check-in that follows gives the number which the page must find by itself.
  await ask(E.POST_MO_FREEBASKET, { basketId: basket.id });
  const { orderNumber } = await ask(E.POST_MO_CHECKIN, { basketId: basket.id, name: "" });
  await payButton(page).click();
  await expect(page.getByText(orderNumber, { exact: true })).toBeVisible();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("the reward row and the coupon row open the menu on their pages", async ({ page, request }) => {
  await summaryOf(page, request, water);
  for (const [row, tab] of [
    ["Ajouter une récompense", "Cadeaux"],
    ["Ajouter un coupon", "Coupons"],
  ]) {
    await press(page, row);
    await expect(page.getByRole("tab", { name: tab, selected: true })).toBeVisible();
    // Back to the summary, where the next row of the loop is pressed.
    await pressBack(page);
  }
});

test("the alcohol notice shows once, also for a beer inside a coupon", async ({ page, request }) => {
  const handOffs = watchHandOffs(page);
  await summaryOf(page, request, line(PIZZA_AND_BEER, 1, line("pizza-forest"), line("abbey-beer")));
  await payButton(page).click();
  await press(page, "J’ai compris");
  await expect.poll(() => handOffs.length).toBe(1);

  // The console listener belongs to the page object and outlives the reload, so the count goes on
  // from 1. The second payment must reach 2 without a press on the notice; if the notice came
  // again, the poll would time out.
  await page.reload();
  await expectRoute(page, "home/main");
  await openSummary(page);
  await payButton(page).click();
  await expect.poll(() => handOffs.length).toBe(2);
});

const popup = (page: Page, text: string | RegExp) => expect(page.getByRole("dialog")).toContainText(text);

/**
 * One entry for each reason to stop a payment. Products default to one bottle of water, arrange
 * sets the server up, and told checks the message; an entry without told must stop without one.
 */
const obstacles: Record<
  string,
  {
    products?: object[];
    arrange?: (page: Page, request: APIRequestContext) => Promise<unknown>;
    told?: (page: Page) => Promise<void>;
  }
> = {
  "a store that is about to close": {
    arrange: (page) => answerWith(page, E.GET_MO_STORES_CANORDERFROMSTORE, ClosingTypes.ALMOSTCLOSED),
    told: (page) => popup(page, "Le restaurant ferme bientôt"),
  },
  "a store that does not answer": {
    arrange: (_, request) => refuse(request, E.GET_MO_STORES_CANORDERFROMSTORE, { status: 500 }),
    told: (page) => popup(page, "Le restaurant est fermé"),
  },
  "a dish that ran out": {
    products: [line("chocolate-cake", 9)],
    // There is nothing to arrange here: ordering nine cakes is enough to meet the obstacle.
    told: (page) => popup(page, /Certains produits sont épuisés.*Fondant au chocolat/),
  },
  "a refused validation": {
    products: [line("waffle")],
    told: (page) => expectAlert(page, "Il manque un choix obligatoire"),
  },
  "a basket that is not valid, in silence": {
    arrange: (page) => answerWith(page, E.GET_MO_VALIDATEBASKET, 0),
  },
};

for (const [obstacle, { products = [water], arrange, told }] of Object.entries(obstacles)) {
  test(`paying stops at ${obstacle}`, async ({ page, request }) => {
    const handOffs = watchHandOffs(page);
    await summaryOf(page, request, ...products);
    // Runs once the summary is open, so that the fault meets the payment and not the loading of
    // the page.
    await arrange?.(page, request);
    // With the store check held, the spinner stays long enough to be seen; a fast answer could
    // remove it before the test looks.
    const storeCheck = await hold(page, E.GET_MO_STORES_CANORDERFROMSTORE);
    await payButton(page).click();
    await expect(page.getByRole("progressbar")).toBeVisible();
    storeCheck.release();
    await told?.(page);
    await expect(page.getByRole("progressbar")).toBeHidden();
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
    // This check does not wait. It means something because the spinner has gone by now, so the
    // payment attempt is over.
    expect(handOffs).toEqual([]);
  });
}

test("without a payment module no order is placed, not even a free one", async ({ page, request }) => {
  const handOffs = watchHandOffs(page);
  const { ask } = await summaryOf(page, request, freeCoffee);
  await payButton(page).click();
  await expect.poll(() => handOffs.length).toBe(1);
  await expect(payButton(page)).toBeEnabled();
  // The hand-off was tried, yet the basket is still open on the server, although a total of zero
  // would need no payment.
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([{ status: BasketStatus.INBASKET }]);
});

test("a free order is placed once, however often it is confirmed", async ({ page, request }) => {
  const { ask } = await kitSummaryOf(page, request, freeCoffee);
  // First a plain refusal, to show that the page tells of it and lets the customer confirm again
  // once the fault is cleared.
  await refuse(request, E.POST_MO_FREEBASKET, { key: "OutOfStockWithProducts" });
  await payButton(page).click();
  await expectAlert(page, "Votre commande gratuite n’a pas pu être confirmée");
  await setFault(request, { path: "*", mode: "none" });

  await loseAnswer(page, E.POST_MO_FREEBASKET);
  // The first confirmation waits here, so that the Enter and the press on the back button both
  // fall into the time when it is still under way.
  const storeCheck = await hold(page, E.GET_MO_STORES_CANORDERFROMSTORE);
  await expect(payButton(page)).toHaveText("Confirmer€ 0.00");
  await payButton(page).click();
  await storeCheck.reached();
  await payButton(page).press("Enter");
  // force skips Playwright's check that the button can be reached, so the click is sent even if
  // something lies over it.
  await button(page, "Retour").click({ force: true });
  storeCheck.release();
  await expectRoute(page, "payment/result");
  // A second confirmation would have sent a second store check.
  expect(storeCheck.sent).toHaveLength(1);
  await pressBack(page);
  // Watched only from here on: the order exists already, so paying again has to lead to the result
  // without another request to place it.
  const orders = watchRequests(page, E.POST_MO_FREEBASKET);
  await payButton(page).click();
  await expectRoute(page, "payment/result");
  expect(orders).toEqual([]);

  // The bin leaves an order alone that is placed already.
  await pressBack(page);
  const saves = watchRequests(page, E.POST_MO_BASKET);
  await press(page, "Supprimer Ma commande");
  await expectRoute(page, "ordering/menu");
  // Only a POST would change the basket; other requests to the same path are allowed.
  expect(saves.filter((sent) => sent.method() === "POST")).toEqual([]);
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([{ status: BasketStatus.PAID }]);
});

test("the way back from an order finds neither the coupon that was spent nor its page", async ({
  page,
  request,
}) => {
  const { ask, basket } = await kitSummaryOf(page, request, water);
  await press(page, "Ajouter un coupon");
  await pressCard(page, "−20 % sur une pizza");
  await tile(page, "Pizza margherita").click();
  await press(page, "Ajouter");
  await pressAtRest(basketBar(page));
  // Places the order from outside. The id from the start still fits, since adding the coupon
  // changed the basket and did not make a new one.
  await ask(E.POST_MO_CASH, { basketId: basket.id });
  await payButton(page).click();
  await expectRoute(page, "payment/waitingOrder");

  // Two steps back must reach the coupon cards. A product page left in the history for the spent
  // coupon would take up one of them.
  await pressBack(page);
  await pressBack(page);
  await expect(card(page, "Une gaufre offerte")).toBeVisible();
  await expect(card(page, "−20 % sur une pizza")).toBeHidden();
  await pressBack(page);
  await expectRoute(page, "ordering/menu");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

const pay = (page: Page) => payButton(page).click();

// Each row names a wait, the request to hold, the press that sends it and the product to order.
// The const assertion keeps the rows as tuples, so that every column has its own type.
for (const [wait, path, begin, product] of [
  ["the store check", E.GET_MO_STORES_CANORDERFROMSTORE, pay, water],
  ["the validation", E.GET_MO_VALIDATEBASKET, pay, water],
  ["a free order", E.POST_MO_FREEBASKET, pay, freeCoffee],
  ["the bin", E.POST_MO_BASKET, (page: Page) => press(page, "Supprimer Ma commande"), water],
] as const) {
  test(`who goes back during ${wait} is led nowhere`, async ({ page, request }) => {
    await kitSummaryOf(page, request, product);
    const quiet = watchTraffic(page);
    const held = await hold(page, path, undefined, 1);
    await begin(page);
    await held.reached();
    await pressBack(page);
    await expectRoute(page, "ordering/chooserestaurant");
    // That page would itself lead on to an order that it finds placed.
    await pressBack(page);
    await expectRoute(page, "host/main");
    held.release();
    // Lets the late answer have its effect before the last look. Checked at once, the route would
    // still be right even if the answer led away a moment later.
    await quiet();
    await expectRoute(page, "host/main");
  });
}

test("opened by its link, the summary has nothing to pay", async ({ page, request }) => {
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "ordering/summaryBeforePayment");
  await expect(page.getByText("Restaurant inconnu")).toBeVisible();
  await openLink(page, "ordering/summary");
  await expect(button(page, "Ajouter un coupon")).toBeVisible();
  await expect(payButton(page)).toBeDisabled();
});

test("a promo code is refused, then taken", async ({ page, request }) => {
  const { order, token } = await newCustomer(request);
  await order(line("water", 2));
  await openKit(page, { ordering: "yes", promoCode: "yes", splitLines: "yes" }, token);
  await openSummary(page);
  await press(page, "Ajouter un code promo");
  const field = page.getByRole("textbox");
  await expect(field).toBeFocused();
  // The field is still empty, so it is marked invalid; the alert further down belongs to a code
  // that the server refused.
  await press(page, "Appliquer");
  await expect(field).toHaveAttribute("aria-invalid", "true");
  await field.fill("TOUNDRA");
  await press(page, "Appliquer");
  await expectAlert(page, "Ce code promo n’existe pas.");

  // A coupon with choices is filled in on the product page.
  await page.route(
    `**/${E.POST_MO_PROMOCODE}`,
    (route) => route.fulfill({ json: { data: PIZZA_AND_BEER } }),
    { times: 1 },
  );
  // The replaced answer serves this one request. Set up earlier, it would have been used for the
  // refused code; without the limit it would also answer the code below.
  await press(page, "Appliquer");
  await expectRoute(page, "ordering/flow");
  await pressBack(page);

  await press(page, "Ajouter un code promo");
  await field.fill("SAVANE");
  await press(page, "Appliquer");
  // Two bottles cost € 5.00 and the code takes off € 3.00.
  await expect(payButton(page)).toHaveText("Payer€ 2.00");
  await expect(button(page, "SAVANE")).toBeVisible();
});

test("without the loyalty consent, the reward row and the points ask for it", async ({ page, request }) => {
  const { order, token } = await newCustomer(request, { optins: [{ id: 1, isChecked: true }] });
  await order(water);
  await openKit(page, { ordering: "yes", scheme: "second" }, token);
  await press(page, "Les consentements");
  await expect(page.getByText(/J’accepte/).first()).toBeVisible();
  await openSummary(page);
  for (const name of [/Ajouter une récompense/, /Rejoignez le programme/]) {
    await page.getByRole("button", { name }).click();
    await expect(page.getByRole("dialog")).toBeVisible();
    await pressBack(page);
    // The next turn must not take the old dialog for its own. That the summary is still there at
    // the end shows that going back closed the dialogs and did not leave the page.
    await expect(page.getByRole("dialog")).toBeHidden();
  }
  await expectRoute(page, "ordering/summary");
});

test("the summary before payment changes order type and store, and tells of a basket that is not valid", async ({
  page,
  request,
}) => {
  const { order, token, ask } = await newCustomer(request);
  await order(water);
  await openKit(page, { ordering: "yes", lastSummary: "yes" }, token);
  await openSummary(page);
  await payButton(page).click();
  await expectRoute(page, "ordering/summaryBeforePayment");

  // Finds the button by the order type it shows now, so it also tells which type is in force.
  const served = (name: string) => page.getByRole("button", { name: new RegExp(`${name}.*Changer`) });
  const dineIn = async () => {
    await served("À emporter").click();
    await page
      .getByRole("dialog")
      .getByRole("button", { name: /Sur place/ })
      .click();
  };
  // The refused change must leave takeaway on the button: the second dineIn looks for that name
  // again and would find nothing otherwise.
  await refuse(request, E.POST_MO_BASKET, { status: 404 });
  await dineIn();
  await expectAlert(page, "Une erreur est survenue");
  await setFault(request, { path: "*", mode: "none" });
  await dineIn();
  await expect(served("Sur place")).toBeVisible();

  await payButton(page).click();
  await expectRoute(page, "payment/select");
  await pressBack(page);
  // Set after the first payment went through, so that only the second meets it. The same answer
  // that stops the normal summary in silence is told here.
  await answerWith(page, E.GET_MO_VALIDATEBASKET, 0);
  await payButton(page).click();
  await expectAlert(page, "Votre panier n’est plus valable");

  await page
    .getByRole("button", { name: /Le Comptoir des Lodges/ })
    .first()
    .click();
  await press(page, "Changer de restaurant");
  await expectRoute(page, "ordering/chooserestaurant");
  // Changing the store empties the basket on the server as well, but keeps the basket and its
  // order type.
  expect(await ask(E.GET_MO_BASKETS)).toMatchObject([{ orderType: 1, products: [] }]);
});
