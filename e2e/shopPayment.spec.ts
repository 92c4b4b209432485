/*
 * Follows a basket through its payment and the check-in that turns it into tickets, and breaks off
 * that path at many points. Before each test a new buyer opens the shop. The payment is answered
 * in a separate page, and the shop's own page has to find out the result, also after a restart or
 * another sign-in. Failures are made by aborting, holding or refusing single requests. Counting
 * the payments and check-ins that were sent then shows whether anything was asked for twice.
 */
import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import type { Basket } from "../platform-client/records/ordering";
import { expect, type Page, test } from "./park";
import {
  answerPayment,
  bodiesSentTo,
  confirmAddress,
  doubleTap,
  fillBasket,
  openBasket,
  openPaymentPage,
  openProduct,
  openProducts,
  openShop,
} from "./steps/shopping";
import { signIn } from "./steps/signIn";
import {
  button,
  expectAlert,
  expectRoute,
  field,
  headersOf,
  hold,
  loseAnswer,
  type Member,
  newMember,
  opened,
  openLink,
  press,
  setFault,
  stored,
  watchRequests,
  watchTraffic,
} from "./visit";

const { GET_MO_VALIDATEBASKET, POST_MO_BASKET, POST_MO_CHECKIN, POST_MO_PAYMENT } = ApiEndpoints;
const STATUS = "Webhook/Status";

const thanks = (page: Page) => page.getByText("Merci pour votre achat !").waitFor();
const payments = (page: Page) => bodiesSentTo(page, POST_MO_PAYMENT);

/**
 * Set anew before each test, and kept here for the test that signs the same buyer in again.
 */
let buyer: Member;
test.beforeEach(async ({ page, request }) => {
  buyer = await openShop(page, request);
});

test("a refused payment leads back to the shop, with an empty basket", async ({ page }) => {
  await fillBasket(page);
  await answerPayment(await openPaymentPage(page), "refuse");
  await button(page, "Mon panier (0)").waitFor();
  await expectRoute(page, "shop/main");
  // An order that was not paid must not be checked in.
  expect(await bodiesSentTo(page, POST_MO_CHECKIN)).toEqual([]);
});

test("a closed payment page opens again, and a new one once the sum has changed", async ({ page }) => {
  test.slow();
  await fillBasket(page);
  const first = await openPaymentPage(page);
  const address = first.url();
  await first.close();
  const again = await openPaymentPage(page);
  expect(again.url()).toBe(address);
  await again.close();
  // The page was opened twice, with the same address, for one request: the second opening reuses
  // the payment that is already there.
  expect(await payments(page)).toEqual([{ basketId: expect.any(Number), method: "APP" }]);

  await press(page, "Un de plus");
  const dearer = await openPaymentPage(page);
  // The basket went from 31,00 to 62,00, so the old payment no longer fits and a new one is made.
  expect(dearer.url()).not.toBe(address);
  await openLink(page, "payment");
  await expect(page.getByText("62,00 €")).toBeVisible();
  await answerPayment(dearer, "pay");
  await thanks(page);
  // Two payments were started for this basket, but it is checked in once.
  expect(await bodiesSentTo(page, POST_MO_CHECKIN)).toHaveLength(1);
});

test("another sum on the platform stops before the payment, and is shown", async ({ page }) => {
  await fillBasket(page);
  // Without a stored basket the empty text cannot be parsed, and the test stops here.
  const { id } = JSON.parse((await stored(page, "OPEN_TICKET_BASKET")) ?? "");
  const [basket] = (await bodiesSentTo(page, POST_MO_BASKET)) as Basket[];
  basket.products[0].quantity = 2;
  const headers = headersOf((await stored(page, "TOKEN")) ?? "");
  // The body that the page sent is posted again with two tickets and the id of the open basket, so
  // the platform changes that basket. The page is not told and still shows 31,00.
  const change = { data: { ...basket, id }, headers };
  await expect(await page.request.post(`/platform/${POST_MO_BASKET}`, change)).toBeOK();

  const label = page.getByRole("button", { name: /Passer au paiement/ });
  await expect(label).toContainText("31,00 €");
  await label.click();
  // The first press shows the new sum and opens no address step. The buyer has to press again to
  // pay 62,00.
  await expect(label).toContainText("62,00 €");
  await expect(page.getByRole("dialog")).toBeHidden();
  const hosted = await openPaymentPage(page);
  await expect(hosted.getByRole("button", { name: /Payer 62,00/ })).toBeVisible();
});

test("a buyer who pays while the app is closed gets the tickets on opening it", async ({ page }) => {
  await fillBasket(page);
  const hosted = await openPaymentPage(page);
  // Leaves the app while the payment page stays open, so nothing of the app is running when the
  // payment is answered.
  await page.goto("/demo/mails");
  await answerPayment(hosted, "pay");
  await page.goto("/");
  await thanks(page);
  await press(page, "Voir mes tickets");
  await expect(page.getByRole("group", { name: /mobilité réduite/ })).toBeVisible();
});

test("a payment that is pending at a restart shows its basket again, and is waited for", async ({ page }) => {
  await fillBasket(page);
  const hosted = await openPaymentPage(page);
  await page.goto("/");
  await expectRoute(page, "home/main");
  // The restart leads to the home page, so the basket that is being paid is opened by its link.
  await openLink(page, "payment");
  await expect(page.getByRole("group", { name: /mobilité réduite/ })).toBeVisible();
  await answerPayment(hosted, "pay");
  await thanks(page);
});

test("a buyer who is signed out while paying gets the tickets at the next sign-in, and nobody else does", async ({
  page,
  request,
}) => {
  test.slow();
  const signOut = async () => {
    await openLink(page, "settings");
    await press(page, "Se déconnecter");
    await expectRoute(page, "home/main");
  };
  await fillBasket(page);
  const hosted = await openPaymentPage(page);
  // The question about the payment is answered with 401, and the attempt to get a new token fails
  // once. Together they end the session in the middle of the payment.
  await page.route(`**/${STATUS}/*`, (route) => route.fulfill({ status: 401 }));
  await page.route("**/Connect/Token", (route) => route.fulfill({ status: 400 }), { times: 1 });
  await press(page, "Se connecter");
  await expectRoute(page, "member/mainLogin");
  // Lifted before the payment is answered, so that later questions about its state reach the
  // platform.
  await page.unroute(`**/${STATUS}/*`);
  await answerPayment(hosted, "pay");

  // Watched from before the other member signs in. The list must stay empty until that member has
  // signed out again.
  const asked = watchRequests(page, STATUS);
  const answered = watchTraffic(page);
  await openLink(page, "member/login");
  await signIn(page, await newMember(request, { firstName: "Tom" }));
  await expect(page.getByText("Bienvenue Tom")).toBeVisible();
  await openLink(page, "payment");
  // The other member finds an empty basket, not the one that the first buyer has just paid.
  await expect(page.getByRole("button", { name: /Passer au paiement\s*0,00 €/ })).toBeVisible();
  await answered();
  expect(asked).toEqual([]);

  await signOut();
  await openLink(page, "member/login");
  await signIn(page, buyer);
  // The buyer opens no payment page here: signing in is enough to pick up the paid order.
  await thanks(page);
  await press(page, "Voir mes tickets");
  await expect(page.getByRole("group", { name: /mobilité réduite/ })).toBeVisible();
});

test("a paid order whose check-in is refused is in nobody's way, and arrives when the home opens", async ({
  page,
}) => {
  test.slow();
  const refusal = { path: `/platform/${POST_MO_CHECKIN}`, mode: "refuse" };
  await openProducts(page, "Membres", "Cartes parking");
  await openProduct(page, "Carte membre parking");
  await press(page, "Ajouter au panier");
  await openBasket(page);
  // Set after the basket is filled, so that the purchase itself goes through and just the check-in
  // is refused.
  await setFault(page.request, refusal);
  await answerPayment(await openPaymentPage(page), "pay");
  await expectAlert(page, "l’enregistrement de la commande");
  await press(page, "Retour");
  await expect(button(page, "Mon panier (0)")).toBeVisible();
  await press(page, "Retour");
  await openProducts(page, "Billets", "Entrées d’un jour");
  await openProduct(page, "Entrée senior");
  await press(page, "Ajouter au panier");
  await press(page, "Continuer sans");
  await openBasket(page);
  const second = await openPaymentPage(page);
  // The sum is that of the senior ticket alone. The paid order is not in the new basket, although
  // its check-in is still open.
  await expect(second.getByRole("button", { name: /Payer 36,00/ })).toBeVisible();

  await setFault(page.request, { ...refusal, mode: "none" });
  await openLink(page, "home");
  // With the fault lifted, opening the home repeats the check-in. The second basket, not yet paid,
  // must still be there afterwards.
  await page.getByText("La dernière étape !").waitFor();
  await openLink(page, "shop");
  await expect(button(page, "Mon panier (1)")).toBeVisible();
});

for (const lost of ["request", "answer"]) {
  test(`a check-in whose ${lost} is lost is repeated, and nothing is paid twice`, async ({ page }) => {
    await fillBasket(page);
    await page.route(
      `**/${POST_MO_CHECKIN}`,
      async (route) => {
        // With a lost answer the platform does get the check-in and just the reply is dropped.
        // With a lost request it hears nothing. To the page both look the same.
        if (lost === "answer") await route.fetch();
        await route.abort();
      },
      { times: 1 },
    );
    await answerPayment(await openPaymentPage(page), "pay");
    await page.getByRole("alertdialog").waitFor();
    await expectAlert(page, "l’enregistrement de la commande");
    await expect(page.getByRole("button", { name: /Passer au paiement\s*31,00 €/ })).toBeVisible();
    // After a lost request the address is asked for again. After a lost answer the order is
    // already known to the platform, and the press leads straight to the thanks.
    if (lost === "request") await confirmAddress(page);
    else await page.getByRole("button", { name: "Passer au paiement" }).click();
    await thanks(page);
    expect(await payments(page)).toHaveLength(1);
  });
}

test("double taps and a second press of the button ask a slow platform for one payment", async ({ page }) => {
  await fillBasket(page);
  // The payment is held, so the double tap and the later press all fall while it is under way.
  const slow = await hold(page, POST_MO_PAYMENT);
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await field(page, "Code postal").fill("1000");
  await doubleTap(page, "Passer au paiement");
  await slow.reached();
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  // The basket stays as it is until its payment page is there.
  await expect(page.getByRole("progressbar").last()).toBeVisible();
  // The press during the wait opens no address step yet. It shows after the release, and still
  // there is one payment request and one payment page.
  await expect(page.getByRole("dialog")).toBeHidden();
  slow.release();
  await expect(field(page, "Code postal")).toBeVisible();
  expect(slow.sent).toHaveLength(1);
  expect(await opened(page)).toHaveLength(1);
});

test("a payment that cannot be started gives the button back", async ({ page }) => {
  await fillBasket(page);
  // The check of the basket fails once, before the address step is reached.
  await page.route(`**/${GET_MO_VALIDATEBASKET}/*`, (route) => route.abort(), { times: 1 });
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await expectAlert(page, "Vérifiez votre connexion");
  // Holding the refusal gives time to see that the button has lost its label while the payment is
  // being started. Without it the change could pass unnoticed.
  const slow = await hold(page, POST_MO_PAYMENT);
  await setFault(page.request, { path: `/platform/${POST_MO_PAYMENT}`, mode: "refuse", status: 404 });
  await confirmAddress(page);
  const label = page.getByRole("button", { name: /Passer au paiement\s*31,00 €/ });
  await expect(label).toBeHidden();
  slow.release();
  await expect(label).toBeVisible();
});

test("a free ticket needs no payment, and comes also when the answer about it was lost", async ({ page }) => {
  await openProducts(page, "Billets", "Entrées d’un jour");
  await openProduct(page, "tout-petit");
  await press(page, "Ajouter au panier");
  await openBasket(page);
  // With nothing to pay, the check-in follows the address directly. The platform receives it, but
  // its answer is lost, and a second press has to find the order.
  await loseAnswer(page, POST_MO_CHECKIN);
  await confirmAddress(page);
  await expectAlert(page, "l’enregistrement de la commande");
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await thanks(page);
  expect(await payments(page)).toEqual([]);
});
