// Where the ticket shop and the restaurants, which share the app's one basket, get in each other's way.
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { basketBar, card, expectOrdered, openCard, tile } from "./steps/menu";
import { line, newCustomer } from "./steps/orders";
import { answerPayment, fillBasket, openPaymentPage, openProduct, openProducts } from "./steps/shopping";
import {
  button,
  dialog,
  expectRoute,
  hold,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  setLanguage,
  watchTraffic,
} from "./visit";

/**
 * Expects a restaurant's menu to be open. It ends by waiting for the menu to return, so a caller
 * may go on with the next step at once.
 */
async function addWaffle(page: Page) {
  await openCard(page, "Desserts", "Gaufre");
  await tile(page, "Sucre").click();
  await press(page, "Ajouter");
  await expectRoute(page, "ordering/menu");
}

test("a meal goes on after the tickets' payment has ended in the middle of it", async ({ page, request }) => {
  // Triples the time limit, as this test goes through both a purchase and a meal.
  test.slow();
  const customer = await newCustomer(request);
  await openHomeOfMember(page, request, customer.member);
  await openLink(page, "shop");
  await fillBasket(page);
  // The payment page stays open and unanswered while the meal is begun.
  const hosted = await openPaymentPage(page);
  await openLink(page, "ordering");
  await page.getByRole("searchbox").fill("Lodges");
  await card(page, "Le Comptoir des Lodges").click();
  await card(page, "À emporter").click();
  await addWaffle(page);

  // Paid only now, with the waffle already chosen, so that the end of the purchase falls into the
  // middle of the meal.
  await answerPayment(hosted, "pay");
  await page.getByText("Merci pour votre achat !").waitFor();
  await pressBack(page);
  await expect(basketBar(page)).toBeVisible();
  // The order must hold the waffle with its sugar, untouched by the finished purchase.
  await expectOrdered(customer, "waffle(topping(sugar))");
});

test("tickets are still in the basket after a look at a restaurant", async ({ page, request }) => {
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "shop");
  await fillBasket(page);
  await pressBack(page);
  await openLink(page, "ordering");
  await page.getByRole("searchbox").fill("Lodges");
  await card(page, "Le Comptoir des Lodges").click();
  await card(page, "À emporter").click();
  await expectRoute(page, "ordering/menu");
  // Two steps back lead from the menu, past the search for a restaurant, to the products of the
  // shop.
  await pressBack(page);
  await pressBack(page);
  await expectRoute(page, "shop/products");
  await expect(button(page, "Mon panier (1)")).toBeVisible();
});

test("an open meal that is found late stays out of the shop", async ({ page, request }) => {
  const { member, order } = await newCustomer(request);
  // Ordered ahead of the app's start, so that there is an open meal for the lookup to find.
  await order(line("water"));
  const answered = watchTraffic(page);
  await openHomeOfMember(page, request, member);
  // Holds back the reading of baskets alone; the saving further down uses another address and is
  // not delayed.
  const slow = await hold(page, E.GET_MO_BASKETS, "GET");
  await openLink(page, "ordering");
  // The lookup must be under way before the page changes, or its answer would not come late.
  await slow.reached();
  await openLink(page, "shop");
  await openProducts(page, "Billets", "Entrées d’un jour");
  // Let go once the shop's products are open. The wait for all answers then makes sure that the
  // meal has arrived before a ticket is added.
  slow.release();
  await answered();

  // Listening starts before the press, since the request could otherwise leave unnoticed.
  const saving = page.waitForRequest(`**/${E.POST_MO_BASKET}`);
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  // An id of 0 and a single product: the ticket begins a basket of its own and does not join the
  // water in the meal's. An array has to match in length here, so a second product would fail the
  // check.
  expect((await saving).postDataJSON()).toMatchObject({
    id: 0,
    products: [{ posId: "day-reduced-mobility" }],
  });
});

test("the address form follows the language, and leaves with its page", async ({ page, request }) => {
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await openLink(page, "shop");
  await fillBasket(page);
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await expect(button(page, "Pays Belgique")).toBeVisible();
  // The language changes while the form is open, so the country has to be redrawn in place.
  await setLanguage(page, "nl-BE");
  await expect(dialog(page)).toContainText("Belgie");
  await openLink(page, "ordering");
  await expect(page.getByRole("searchbox")).toBeVisible();
  // The searchbox shows that the new page stands, and by then the form of the page before must be
  // gone.
  await expect(dialog(page)).toBeHidden();
});
