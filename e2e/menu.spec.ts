/*
 * These tests walk through the ordering menu: leafing, details, rewards, coupons, baskets, and
 * what happens when a newer menu arrives or none can be had. Most open the menu directly, while
 * the last group enters through the kit's host with its options and often brings a benefit along.
 * The platform's answers are held, refused or rewritten on the way to the page, and the customer
 * object then tells what was really ordered. Holds and routes have to be in place before the step
 * that asks for the data, and a customer's changes count on the page once it has been come back
 * to.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import {
  basketBar,
  card,
  chooseRestaurant,
  expectOrdered,
  openCard,
  openMenu,
  pressCard,
  tile,
} from "./steps/menu";
import { newCustomer } from "./steps/orders";
import {
  comeBack,
  dialog,
  expectAlert,
  expectRoute,
  heading,
  hold,
  openKit,
  openLink,
  press,
  pressAtRest,
  pressBack,
  refuse,
  setFault,
  tab,
  watchTraffic,
} from "./visit";

async function swipe(page: Page, by: number) {
  // A wheel event goes to whatever lies under the pointer, so the pointer is first put on the
  // menu. A positive distance moves on to the next category.
  await page.mouse.move(195, 500);
  await page.mouse.wheel(by, 0);
}

test("the menu is leafed through, and opens again where it was left", async ({ page, request }) => {
  await openMenu(page, request);
  await expect(card(page, "Burger végétal")).toHaveText(/€9\.90/);
  // This dish opens further choices instead of being one product, and its card shows no price.
  await expect(card(page, "Burger de la savane")).not.toHaveText(/€/);
  await swipe(page, 390);
  await expect(tab(page, "Pizzas et pâtes")).toHaveAttribute("aria-selected", "true");
  await expect(card(page, "Pizza margherita")).toBeInViewport();

  await tab(page, "Sur le pouce").click();
  await expect(card(page, "Poisson pané")).toBeDisabled();
  await press(page, "Plus de détails, Poisson pané et frites");
  const popup = dialog(page);
  await expect(popup.getByRole("tab")).toHaveText(["Allergènes", "Valeurs nutritionnelles"]);
  await expect(popup.getByText("Œufs")).toBeInViewport();
  await popup.getByRole("tab").last().click();
  await expect(popup.getByText("830 kcal")).toBeInViewport();
  await press(popup, "Fermer");

  await openCard(page, "Boissons", "Eau plate");
  await press(page, "Retour");
  await expect(card(page, "Eau plate")).toBeInViewport();
  // The ratio of 1 asks for the whole tab, so a row of tabs that has scrolled back to its start,
  // or cuts this one off, fails.
  await expect(tab(page, "Boissons")).toBeInViewport({ ratio: 1 });
});

test("placeholders stand for a slow menu, and a failing one is told", async ({ page, request }) => {
  // The hold is set before the menu is opened, or the first request would slip through and the
  // placeholders could be gone before they are looked for.
  const menu = await hold(page, E.GET_MO_PRODUCT_MENU);
  await openMenu(page, request);
  await menu.reached();
  await expect(page.getByRole("progressbar")).toBeVisible();
  // The fault is set while the request is still held, so that the refusal meets this very request
  // after the release.
  await refuse(request, E.GET_MO_PRODUCT_MENU, { status: 500 });
  menu.release();
  await expectAlert(page, "Error");
  await setFault(request, { path: "*", mode: "none" });
  await comeBack(page);
  await expect(card(page, "Burger végétal")).toBeVisible();
  // This time a menu is already on the screen. The failure is told again, but the dishes that were
  // read before have to stay.
  await refuse(request, E.GET_MO_PRODUCT_MENU, { status: 500 });
  await comeBack(page);
  await expectAlert(page, "Error");
  await expect(card(page, "Burger végétal")).toBeVisible();
});

/** From now on the platform's menu lacks this category, and those who hold an older one still have it. */
const withdraw = (page: Page, title: string) =>
  page.route(`**/${E.GET_MO_PRODUCT_MENU}*`, async (route) => {
    // The real answer is fetched and changed, so the rest of the menu stays as the platform gives
    // it.
    const { data } = await (await route.fetch()).json();
    data.categories = data.categories.filter((category: { title: string }) => category.title !== title);
    await route.fulfill({ json: { data } });
  });

test("who comes back to the app reads on, without reception and when a newer menu has come", async ({
  page,
  request,
  context,
}) => {
  await openMenu(page, request);
  await tab(page, "Sur le pouce").click();
  // The menu that was already read has to carry the customer into a dish and back, and the failed
  // refresh must not raise an alert.
  await context.setOffline(true);
  await comeBack(page);
  await pressCard(page, "Soupe du jour");
  await expectRoute(page, "ordering/flow");
  await pressBack(page);
  await expect(card(page, "Soupe du jour")).toBeInViewport();
  await expect(page.getByRole("alertdialog")).toHaveCount(0);

  await context.setOffline(false);
  await withdraw(page, "Burgers");
  await comeBack(page);
  await expect(tab(page, "Burgers")).toHaveCount(0);
  // With the Burgers gone the tabs move up by one. The choice has to follow its category and not
  // its position, or another tab would be selected.
  await expect(tab(page, "Sur le pouce")).toHaveAttribute("aria-selected", "true");
  await expect(card(page, "Soupe du jour")).toBeInViewport();
});

test("a dish that was opened before a newer menu has come stays whole, though that lacks it", async ({
  page,
  request,
}) => {
  await openMenu(page, request);
  await expect(card(page, "Burger de la savane")).toBeVisible();
  await withdraw(page, "Burger de la savane");
  const settled = watchTraffic(page);
  // The newer menu is kept back until the dish has been opened from the older one. It then arrives
  // while the dish is on the screen, which is the case under test.
  const menu = await hold(page, E.GET_MO_PRODUCT_MENU);
  await comeBack(page);
  await menu.reached();
  await pressCard(page, "Burger de la savane");
  await expect(card(page, "Festin du lion")).toBeVisible();
  menu.release();
  await settled();
  // Opening the details after the refresh shows that the dish can still be read in full, though
  // the menu behind it no longer has it.
  await press(page, "Plus de détails, Festin du lion");
  await press(dialog(page), "Fermer");
  await expect(card(page, "Festin du lion")).toBeVisible();
  await pressBack(page);
  await expect(card(page, "Burger végétal")).toBeVisible();
  await expect(card(page, "Burger de la savane")).toHaveCount(0);
});

test("a reward without choices is added by one tap, and one that is too dear by none", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  // The tap on the dear reward must lead nowhere: the balance of 250 points is still shown
  // afterwards, and the order at the end holds just 103.
  await openCard(page, "Cadeaux", "Peluche");
  await expect(heading(page, "Vous avez 250 points")).toBeVisible();
  await pressCard(page, "Un tour en petit train");
  await expectAlert(page, "Votre récompense est dans le panier");
  await expectOrdered(customer, "103");
});

test("who comes back from the till finds the new balance, and the rewards that it unlocks", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  const settled = watchTraffic(page);
  await tab(page, "Cadeaux").click();
  await expect(heading(page, "Vous avez 250 points")).toBeVisible();
  // The first balance has to be read completely before the customer spends, or a late answer could
  // mix the old and the new one.
  await settled();
  // The purchase of 500 adds as many points to the 250, which makes 750 and puts the reward within
  // reach.
  await customer.spend(500);
  await comeBack(page);
  await expect(heading(page, "Vous avez 750 points")).toBeVisible();
  await pressCard(page, "Peluche");
  await expectAlert(page, "Votre récompense est dans le panier");
});

test("drinks added on a slow line, going back each time, are one order of them all", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  const save = await hold(page, E.POST_MO_BASKET, "POST");
  for (const drink of ["Limonade", "Eau plate", "Limonade"]) {
    await openCard(page, "Boissons", drink);
    await press(page, "Ajouter");
    await expect(page.getByRole("progressbar")).toBeVisible();
    await pressBack(page);
  }
  // Three drinks were added, yet a single save is under way; the others wait for its answer
  // instead of racing it. Saves sent side by side could each start a basket of their own.
  expect(save.sent).toHaveLength(1);
  save.release();
  // The two lemonades share one entry and the water is another, which fits the 2 before the price
  // although three drinks were added.
  await expect(basketBar(page)).toHaveText(/2\s*€ 9\.50/);
  await expectOrdered(customer, "2xlemonade", "water");
  expect(await customer.ask(E.GET_MO_BASKETS)).toHaveLength(1);
});

test("a menu of 500 dishes draws only those near the screen, down to the last", async ({ page, request }) => {
  await page.route(`**/${E.GET_MO_PRODUCT_MENU}*`, async (route) => {
    const { data } = await (await route.fetch()).json();
    // The copies take everything but id and title from a real dish, so they are drawn like one.
    // The dot closes the number: "Plat 1." is not a part of "Plat 10.".
    const dishes = Array.from({ length: 500 }, (_, n) => ({
      ...data.items[0],
      id: `d${n}`,
      title: `Plat ${n}.`,
    }));
    data.items.push(...dishes);
    // The first category now lists these 500 alone, and each entry refers by id to an item that
    // was pushed above.
    data.categories[0].entities = dishes.map(({ id }) => ({ id, type: 2 }));
    await route.fulfill({ json: { data } });
  });
  await openMenu(page, request);
  // Hovering puts the pointer over the list, so that the wheel below scrolls it.
  await card(page, "Plat 0.").first().hover();
  await page.mouse.wheel(0, 100_000);
  await expect(card(page, "Plat 499")).toBeInViewport();
  // The last dish is in view and fewer than 80 of the 500 cards exist, so those that were scrolled
  // past have been taken away again. The count is polled because the page may still be drawing.
  await expect.poll(() => card(page, "Plat").count()).toBeLessThan(80);
});

test.describe("in the kit's host", () => {
  // Orders a benefit from the benefits page, which leads to the choice of a restaurant and on to
  // the menu with the benefit in hand. The kit must already be open with ordering switched on.
  async function bring(page: Page, category: string, benefit: string) {
    await openLink(page, "benefits");
    await openCard(page, category, benefit);
    await press(page, "Commander maintenant");
    await chooseRestaurant(page);
  }

  test("a coupon that was brought along is added once, also for who comes back", async ({
    page,
    request,
  }) => {
    const customer = await newCustomer(request);
    await openKit(page, { ordering: "yes", version: "V2" }, customer.token);
    await bring(page, "Mes coupons", "Rien que pour vous");
    await pressAtRest(basketBar(page));
    await pressBack(page);
    await expect(card(page, "Burger végétal")).toBeVisible();
    // Returning to the app on the menu is the moment at which the coupon could be added a second
    // time; the order at the end has it once, next to the burger.
    await comeBack(page);
    await pressCard(page, "Burger végétal");
    await press(page, "Ajouter");
    await expectOrdered(customer, "2000000124", "veggie-burger");
  });

  test("the back button leads out of a coupon that was brought along", async ({ page, request }) => {
    await openKit(page, { ordering: "yes", version: "V2" }, (await newCustomer(request)).token);
    await bring(page, "Mes coupons", "Une gaufre offerte");
    await expect(tile(page, "Festin du lion")).toBeVisible();
    // The coupon was reached from the benefits, but going back leads to the restaurant's menu,
    // where the order can go on.
    await pressBack(page);
    await expect(card(page, "Burger végétal")).toBeVisible();
    await expectRoute(page, "ordering/menu");
  });

  test("a reward that the restaurant lacks is told of", async ({ page, request }) => {
    await openKit(page, { ordering: "yes", version: "V2" }, (await newCustomer(request)).token);
    await bring(page, "Mes récompenses", "Parking offert");
    await expectAlert(page, "Récompense indisponible");
    await expect(card(page, "Burger végétal")).toBeVisible();
  });

  test("without the loyalty consent a reward asks for it", async ({ page, request }) => {
    // Consent 1 is the only one given, so the customer may order but has not agreed to the loyalty
    // programme.
    const { token } = await newCustomer(request, { optins: [{ id: 1, isChecked: true }] });
    await openKit(page, { ordering: "yes", scheme: "second" }, token);
    await press(page, "Les consentements");
    await expect(page.getByText(/J’accepte/).first()).toBeVisible();
    await openLink(page, "ordering");
    await chooseRestaurant(page);
    await openCard(page, "Cadeaux", "Une boisson chaude");
    await expect(dialog(page)).toBeVisible();
    // The question lies over the menu, and the reward has not been opened behind it.
    await expectRoute(page, "ordering/menu");
  });

  test("a menu of one column, and a product page that asks for the size first", async ({ page, request }) => {
    const customer = await newCustomer(request);
    await openKit(page, { ordering: "yes", oneColumnMenu: "yes", productPage: "second" }, customer.token);
    await openLink(page, "ordering");
    await chooseRestaurant(page);
    // In this layout the currency follows the amount, unlike the menu in the first test, where it
    // comes before.
    await expect(card(page, "Burger végétal")).toHaveText(/9\.90€/);
    await pressCard(page, "Burger de la savane");
    await pressCard(page, "Festin du lion");
    await press(page, "Lire la suite");
    await expect(dialog(page).getByText(/^Double burger/)).toBeInViewport();
    await press(dialog(page), "Fermer");
    await press(page, "Retour");
    await pressCard(page, "Burger de la savane");
    await pressCard(page, "Burger seul");
    await expect(page.getByRole("checkbox")).toHaveCount(3);
    // The size comes first on this product page, and choosing the menu is what brings the step for
    // the side dish.
    await tile(page, "Menu burger").click();
    await press(page, "Suivant");
    await expect(heading(page, "Votre accompagnement")).toBeVisible();
  });
});
