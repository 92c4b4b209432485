/*
 * Follows a restaurant order from payment through check-in to its order number, including
 * refusals, lost answers and visitors who leave halfway. Where the earlier screens do not matter,
 * an order is placed and paid through the API, and the page takes over from there. What the page
 * shows is then compared with what the platform has stored. Four scenarios run for each entry of
 * versions, which holds the wording, routes and check-in steps in which V1 and V2 differ; the
 * other tests stand alone.
 */
import type { APIRequestContext } from "@playwright/test";
import { waitingOrders } from "../demo/data/pastOrders";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { basketBar, expectOrdered, openCard } from "./steps/menu";
import { line, newCustomer, openSummary, payButton } from "./steps/orders";
import {
  button,
  expectAlert,
  expectRoute,
  firstMember,
  headersOf,
  heading,
  hold,
  loseAnswer,
  openKit,
  openLink,
  press,
  pressBack,
  refuse,
  setFault,
  tab,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

// Each run of the check-in's bar takes up to ten seconds, by chance.
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // The built-in function is kept first, because the replacement calls it and would otherwise
    // call itself. Results shrink to a fiftieth: 0.5 becomes 0.01, and none reaches 0.02.
    const { random } = Math;
    Math.random = () => random() / 50;
  }),
);

async function onHostedPage(page: Page, name: RegExp) {
  // The hosted page opens as a page of its own. The wait begins before the press, so that the
  // event cannot slip by.
  const opened = page.context().waitForEvent("page");
  await press(page, "Payer par carte");
  const hosted = await opened;
  await hosted.getByRole("button", { name }).click();
  // Closing waits for a link to appear after the choice, so the page is not shut while the choice
  // is still being sent.
  await hosted.getByRole("link").waitFor();
  await hosted.close();
}

/** A member whose order is paid comes back to the restaurants, and is led to its result. */
async function openPaidOrder(page: Page, request: APIRequestContext, version: string) {
  // Everything up to the payment happens without the page; the app starts only afterwards, with
  // the customer's token. The caller gets the customer's functions together with the paid order's
  // id.
  const customer = await newCustomer(request);
  const { id } = await customer.order(line("water", 2));
  const { paymentUrl } = await customer.ask(E.POST_MO_PAYMENT, { basketId: id, method: "APP" });
  await request.post(paymentUrl, { form: { press: "pay" } });
  await openKit(page, { ordering: "yes", version }, customer.token);
  return { ...customer, id };
}

/**
 * The link asks for the restaurants, but a paid order that is not checked in brings up its result.
 * Callers set their faults after this, so the faults meet the check-in and not the way to it.
 */
async function openResult(page: Page) {
  await openLink(page, "ordering");
  await expectRoute(page, "payment/result");
}

/**
 * The check-in is sent from the before page, which is also where a failure or the back button
 * returns; a success ends on the after page. Since payment/result is the start in V1 and the end
 * in V2, that route alone does not tell how far an order has come. The name is what the request
 * must carry, so in V2 it has to equal the text typed in checkIn.
 */
const versions = {
  V1: {
    paid: "Merci, votre commande est payée",
    name: "",
    checkIn: (page: Page) => press(page, "Oui, préparez ma commande"),
    before: "payment/result",
    after: "payment/ordernumber",
    expectNotFound: (page: Page) => expectAlert(page, "Une erreur est survenue"),
  },
  V2: {
    paid: "Merci pour votre commande",
    name: "Zuri",
    // The first press leads from the result to payment/manualenter, where the name is typed. A
    // caller must therefore stand on the result page.
    async checkIn(page: Page) {
      await press(page, "Je suis au restaurant");
      await page.getByRole("textbox").fill("Zuri");
      await press(page, "Lancer la commande");
    },
    before: "payment/manualenter",
    after: "payment/result",
    expectNotFound: (page: Page) => expect(page.getByRole("dialog")).toContainText("Commande non envoyée"),
  },
};

// Registers the four tests below for both versions. The version opens each title because the
// runner does not accept the same title twice in a file.
for (const [version, { paid, name, checkIn, before, after, expectNotFound }] of Object.entries(versions)) {
  test(`${version}: refused, paid, checked in, and on to the order number`, async ({ page, request }) => {
    const { order, token, ask } = await newCustomer(request);
    const { id } = await order(line("water", 2));
    await openKit(page, { ordering: "yes", version }, token);
    await openSummary(page);
    await payButton(page).click();
    await expect(page.getByText("€ 5.00")).toBeVisible();
    await onHostedPage(page, /Refuser/);
    await expectAlert(page, "Le paiement a été refusé.");
    // The line is lost while the app asks what has come of it, and again when it reads the order.
    for (const path of [E.GET_MO_PAYMENT_STATUS, E.GET_MO_BASKETS])
      await page.route(`**/${path}**`, (route) => route.abort(), { times: 1 });
    // Each abort above is spent after one request, so the paid heading appears only if the app
    // asks again by itself.
    await onHostedPage(page, /Payer/);
    await expect(heading(page, paid)).toBeVisible();

    // Holding the request keeps the progress bar on the screen until it has been seen; a quick
    // answer could remove it first.
    const checkIns = await hold(page, E.POST_MO_CHECKIN);
    await checkIn(page);
    await expect(page.getByRole("progressbar")).toBeVisible();
    checkIns.release();
    await expectRoute(page, after);
    // The number comes from the platform and is then looked for as an exact text, since a short
    // number could also be part of a price.
    const { orderNumber } = await ask(`${E.GET_MO_BASKETS}/${id}`);
    await expect(page.getByText(orderNumber, { exact: true }).last()).toBeVisible();
    await pressBack(page);
    await expectRoute(page, before);
    // A list of one entry also proves that neither the wait nor the way back has sent a second
    // check-in.
    expect(checkIns.sent.map((sent) => sent.postDataJSON())).toEqual([{ basketId: id, name }]);
  });

  test(`${version}: an order of the history is checked in, not the one begun since`, async ({
    page,
    request,
  }) => {
    const { id, order, ask } = await openPaidOrder(page, request, version);
    // This newer order is unpaid. The check-in must still carry the id of the paid one chosen in
    // the history.
    await order(line("lemonade"));
    await openLink(page, "reorder");
    await press(page, "Je suis là");
    await expect(
      page.getByText(version === "V1" ? "À emporter" : "Le Comptoir des Lodges").first(),
    ).toBeVisible();
    await checkIn(page);
    // Asks for the paid order by its id until it has a number. Had the newer order been checked in
    // instead, this would run out of time.
    await expect.poll(async () => (await ask(`${E.GET_MO_BASKETS}/${id}`)).orderNumber).toBeTruthy();
    const { orderNumber } = await ask(`${E.GET_MO_BASKETS}/${id}`);
    await expect(page.getByText(orderNumber, { exact: true }).last()).toBeVisible();
  });

  test(`${version}: a check-in that has counted goes on, though no answer has said so`, async ({
    page,
    request,
  }) => {
    await openPaidOrder(page, request, version);
    await openResult(page);
    // The platform carries out the check-in and only its answer is lost, so the app has to find
    // out for itself that the order has moved on.
    await loseAnswer(page, E.POST_MO_CHECKIN);
    await checkIn(page);
    await expectRoute(page, after);
    await expect(page.getByRole("alertdialog")).toHaveCount(0);
  });

  test(`${version}: a failed check-in is told, and the page before comes back`, async ({ page, request }) => {
    await openPaidOrder(page, request, version);
    await openResult(page);
    // The fault stays in the shared back end after this test; the baseURL fixture clears it before
    // the next one.
    await refuse(request, E.POST_MO_CHECKIN, { status: 404 });
    await checkIn(page);
    await expectNotFound(page);
    await expectRoute(page, before);
  });
}

test("V2: an order that names no type is collected at the counter", async ({ page, request }) => {
  // The real answer is fetched and only the order type is changed, so "orderType":2 becomes
  // "orderType":null and the rest stays. The pattern covers types of one digit. The route is set
  // before the app starts, so its first answers are changed too.
  await page.route("**/platform/**", async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/"orderType":\d/g, '"orderType":null');
    await route.fulfill({ response, body });
  });
  await openKit(
    page,
    { ordering: "yes", version: "V2" },
    await tokenOf(request, { ...firstMember, email: waitingOrders.email }),
  );
  await openLink(page, "reorder");
  await button(page, "Je suis là").first().click();
  await expect(page.getByText("Dites-nous quand vous êtes au restaurant.")).toBeVisible();
  await press(page, "Je suis au restaurant");
  await expectRoute(page, "payment/manualenter");
});

test("V2: a dish that ran out since the payment is named", async ({ page, request }) => {
  await openPaidOrder(page, request, "V2");
  await openResult(page);
  await page.getByRole("button", { name: /Voir ma commande/ }).click();
  await expect(page.getByText(/Eau plate/)).toBeVisible();
  // Until the order has unfolded, it pushes the buttons down.
  await expect(page.getByRole("article")).toBeInViewport({ ratio: 1 });
  // Set only once the order is on the screen. The dialog must then show the app's own sentence
  // followed by the text that came with the refusal.
  await refuse(request, E.POST_MO_CHECKIN, { key: "OutOfStockWithProductsOnCheckin" });
  await versions.V2.checkIn(page);
  await expect(page.getByRole("dialog")).toContainText(/viennent d’être épuisés.*Refused on purpose/);
  await expectRoute(page, "payment/manualenter");
  await expect(page.getByRole("alertdialog")).toHaveCount(0);
});

test("a refused change of order type is undone, and one that is taken stays", async ({ page, request }) => {
  const { id, ask } = await openPaidOrder(page, request, "V1");
  // No restaurant was chosen since the start.
  await openLink(page, "reorder");
  await press(page, "Je suis là");
  await expect(heading(page, "Votre commande est déjà payée")).toBeVisible();
  // Waits for the dialog to close, which it does whether the change is refused or taken. The
  // outcome is for the caller to check.
  const dineIn = async () => {
    await press(page, "Change");
    await page
      .getByRole("dialog")
      .getByRole("button", { name: /Sur place/ })
      .click();
    await expect(page.getByRole("dialog")).toBeHidden();
  };
  await refuse(request, E.POST_MO_CHANGEORDERTYPE, { key: "OrderClosed" });
  await dineIn();
  await expectAlert(page, "déjà passée");
  await expect(page.getByText("À emporter")).toBeVisible();

  // Without this the refusal would still be in force and the second attempt could not succeed.
  await setFault(request, { path: "*", mode: "none" });
  await loseAnswer(page, E.POST_MO_CHANGEORDERTYPE);
  await dineIn();
  // The answer was lost, so the platform itself is asked whether the change was stored.
  await expect.poll(async () => (await ask(`${E.GET_MO_BASKETS}/${id}`)).orderType).toBe(1);
  await openLink(page, "host");
  await pressBack(page);
  await expect(page.getByText("Sur place")).toBeVisible();
});

test("a placed order makes way for the next one, and going back to it changes nothing", async ({
  page,
  request,
}) => {
  const customer = await openPaidOrder(page, request, "V1");
  await openResult(page);
  await openLink(page, "ordering/menu");
  await expect(tab(page, "Boissons")).toBeVisible();
  // The paid order no longer counts as a basket, although it still waits for its check-in.
  await expect(basketBar(page)).toHaveCount(0);
  await openCard(page, "Boissons", "Limonade");
  await press(page, "Ajouter");
  // One lemonade. If the two waters of the paid order were still in the basket, it would show 3
  // and € 8.50.
  await expect(basketBar(page)).toHaveText(/1\s*€ 3\.50/);
  await expectOrdered(customer, "lemonade");
  // The new order comes first and the paid one second. The array must match in length, so there
  // are exactly two.
  expect(await customer.ask(E.GET_MO_BASKETS)).toMatchObject([{ storeId: 4, orderType: 2 }, { status: 2 }]);

  // The product page and the menu lie between the new order and the paid one's result, and each
  // step back is confirmed before the next.
  for (const route of ["ordering/flow", "ordering/menu", "payment/result"]) {
    await pressBack(page);
    await expectRoute(page, route);
  }
  await versions.V1.checkIn(page);
  await expectRoute(page, "payment/ordernumber");
  // The check-in belonged to the paid order, so the lemonade must still be there to pay.
  await openLink(page, "ordering/summary");
  await expect(payButton(page)).toHaveText("Payer€ 3.50");
});

test("whose session the platform has ended is led from the order to the sign-in", async ({
  page,
  request,
}) => {
  const { order, token } = await newCustomer(request);
  await order(line("water"));
  await openKit(page, { ordering: "yes" }, token);
  await openSummary(page);
  // The session ends on the platform while the page still holds its token, so it takes the next
  // press to bring this to light.
  await request.delete(`/platform/${E.DELETE_TX_USER}`, { headers: headersOf(token) });
  await press(page, "Supprimer Ma commande");
  await expectRoute(page, "ordering/chooserestaurant");
  await expect(page.getByRole("dialog")).toContainText("Connectez-vous pour continuer");
});

test("a past order tells what was left out, also when the app has started anew", async ({
  page,
  request,
}) => {
  const { order, token, ask } = await newCustomer(request);
  const { id } = await order(line("veggie-burger", 1, line("without", 1, line("pickles"))));
  await openKit(page, { ordering: "yes" }, token);
  await openSummary(page);
  await ask(E.POST_MO_CASH, { basketId: id });
  // The reload empties the app's memory, so the omitted pickles cannot come from what the page
  // knew before.
  await page.reload();
  await openLink(page, "reorder");
  await expect(page.getByRole("article")).toContainText("sans Cornichons");
});

test("who leaves during the check-in stays where they went", async ({ page, request }) => {
  await openPaidOrder(page, request, "V1");
  await openResult(page);
  const quiet = watchTraffic(page);
  const checkIn = await hold(page, E.POST_MO_CHECKIN);
  await versions.V1.checkIn(page);
  // Leaving before the request is under way would test a check-in that was perhaps never sent.
  await checkIn.reached();
  await pressBack(page);
  await expectRoute(page, "payment/result");
  // Counting begins after the return to the result, so any request for baskets from here on is put
  // down to the late answer.
  const reloads = watchRequests(page, E.GET_MO_BASKETS);
  checkIn.release();
  // An empty list means something only once the traffic has ended.
  await quiet();
  await expectRoute(page, "payment/result");
  expect(reloads).toEqual([]);
});
