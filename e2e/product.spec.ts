/*
 * Puts products, coupons and rewards in the basket through the product and cross-sell pages and
 * compares the platform's order with the choices made. A test typically opens the menu for a new
 * customer, chooses on the page and ends in expectOrdered, which takes one text per order line: a
 * code, its choices nested in brackets, and a count such as 2x in front. Other tests hold, refuse
 * or lose a save, to show that it counts once and does not move a visitor who has left.
 */
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { basketBar, expectOrdered, openCard, openMenu, pressCard, tile } from "./steps/menu";
import { newCustomer } from "./steps/orders";
import { doubleTap } from "./steps/shopping";
import {
  button,
  dialog,
  expectAlert,
  expectRoute,
  heading,
  hold,
  loseAnswer,
  openHomeOfMember,
  openLink,
  press,
  pressAtRest,
  pressBack,
  refuse,
  setFault,
  tab,
  watchRequests,
  watchTraffic,
} from "./visit";

const NO_EXTRAS = "Continuer sans supplément";

async function choose(page: Page, ...titles: string[]) {
  for (const title of titles) await tile(page, title).click();
}

test("a burger without pickles and a bigger size with its choices lie in the basket as chosen", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  await pressCard(page, "Burger de la savane");
  await pressCard(page, "Burger seul");
  await choose(page, "Cornichons", "Lard");
  await press(page, "+ Lard croustillant");
  await press(page, "+ Lard croustillant");
  // The tile gives one bacon and the two presses make three, which is the limit. The press on −
  // then leaves the two that the order lists.
  await expect(button(page, "+ Lard croustillant")).toBeDisabled();
  await press(page, "− Lard croustillant");
  // Pickles belong to the burger, so pressing their tile takes them out; the order lists them
  // under without.
  await expect(tile(page, "Cornichons")).not.toBeChecked();
  await expect(page.getByText("€ 12.50")).toBeVisible();
  await press(page, "Ajouter");
  await press(page, NO_EXTRAS);
  // Both cross-sell groups have a button of the same name. Waiting for the second heading keeps
  // the next press from landing on the first group again.
  await expect(heading(page, "Une douceur pour finir ?")).toBeVisible();
  await press(page, NO_EXTRAS);

  await pressCard(page, "Burger de la savane");
  await pressCard(page, "Burger seul");
  // The pickles are taken out before the size changes. The expected feast has no without, so that
  // choice does not carry over to the new size.
  await choose(page, "Cornichons", "Festin du lion", "Frites", "Ketchup");
  await expect(button(page, "Suivant")).toBeDisabled();
  await choose(page, "Jus de pomme");
  await press(page, "Suivant");
  await choose(page, "Petite glace");
  // The ice cream needs a flavour before it can be added, just as the step before it needed a
  // drink.
  await expect(button(page, "Ajouter")).toBeDisabled();
  await choose(page, "Pistache");
  await press(page, "Retour");
  await expect(tile(page, "Ketchup")).toBeChecked();
  await press(page, "Suivant");
  await expect(page.getByText("€ 19.20")).toBeVisible();
  await doubleTap(page, "Ajouter");

  // 12.50 + 19.20 = 31.70 for two products. A double tap that counted twice would show 3 and €
  // 50.90.
  await expect(basketBar(page)).toHaveText(/2\s*€ 31\.70/);
  await expectOrdered(
    customer,
    "savanna-burger-alone(without(pickles) extras(2xbacon))",
    "savanna-burger-feast(menu-side(fries(sauce(ketchup))) menu-drink(apple-juice) menu-dessert(small-ice-cream(flavour(pistachio))))",
  );
});

test("on a small phone a page that is turned shows its question, not the sizes above it", async ({
  page,
  request,
}) => {
  // On so low a screen the sizes can fill the view, so the whole tile is visible only if the page
  // has moved to the new question.
  await page.setViewportSize({ width: 320, height: 568 });
  await openMenu(page, request);
  await pressCard(page, "Burger de la savane");
  await pressCard(page, "Menu burger");
  await choose(page, "Salade verte");
  await press(page, "Suivant");
  await expect(tile(page, "Eau plate")).toBeInViewport({ ratio: 1 });
});

test("an edit replaces its line, and one that is given up leaves no trace", async ({ page, request }) => {
  const customer = await openMenu(page, request);
  await openCard(page, "Desserts", "Gaufre");
  await choose(page, "Sucre");
  await press(page, "Ajouter");
  await pressAtRest(basketBar(page));
  await press(page, "Modifier Gaufre de Bruxelles");
  await choose(page, "Chocolat chaud");
  // The chocolate is chosen but not added, so the order below must list sugar and cream without
  // it.
  await pressBack(page);
  await press(page, "+ Gaufre de Bruxelles");
  // The new total shows that the + has been taken before the next edit opens.
  await expect(page.getByRole("button", { name: /^Payer € 11\.00/ })).toBeVisible();
  await press(page, "Modifier Gaufre de Bruxelles");
  await choose(page, "Crème");
  await press(page, "Ajouter");
  await expectOrdered(customer, "waffle(topping(sugar whipped-cream))");
  // The way back leads past the edit, which is done.
  await pressBack(page);
  await expect(button(page, "Modifier Gaufre de Bruxelles")).toBeVisible();
});

test("a coupon with a paid and a free side is completed after a refused save", async ({ page, request }) => {
  const customer = await openMenu(page, request);
  await openCard(page, "Coupons", "Une gaufre offerte");
  await expect(button(page, "Ajouter")).toBeDisabled();
  await choose(page, "Menu burger", "Salade verte");
  await press(page, "Suivant");
  await choose(page, "Eau plate");
  await press(page, "Ajouter");
  await expect(heading(page, "Choisissez vos produits gratuits (1)")).toBeVisible();
  await choose(page, "Gaufre", "Sucre");

  await refuse(request, E.POST_MO_BASKET);
  await press(page, "Ajouter");
  // Two messages follow each other, and the first has to be closed before the one about the basket
  // can be read.
  await press(page.getByRole("alertdialog"), "OK");
  await expectAlert(page, "Could not add the product to the basket.");
  await setFault(request, { path: "*", mode: "none" });
  // This time the platform saves the coupon and only the answer is lost. The choices made before
  // the refusal must still be there, as nothing is chosen again.
  await loseAnswer(page, E.POST_MO_BASKET, 504);
  await press(page, "Ajouter");
  // One coupon: the refused save left nothing behind, and the save without an answer was not
  // counted twice.
  await expect(basketBar(page)).toHaveText(/1\s*€ 13\.90/);
  await expectOrdered(
    customer,
    "2000000123(savanna-burger-menu(menu-side(green-salad) menu-drink(water)) waffle(topping(sugar)))",
  );
});

test("coupons and rewards made of groups, of items, or of nothing cost what they say", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  await openCard(page, "Coupons", "Formule du midi");
  await choose(page, "Soupe");
  await press(page, "Suivant");
  await choose(page, "Limonade");
  await press(page, "Ajouter");
  await pressCard(page, "Rien que pour vous");
  await expect(basketBar(page)).toHaveText(/2\s*€ 2\.50/);

  await openCard(page, "Cadeaux", "Une boisson chaude");
  await expect(button(page, "Ajouter")).toBeDisabled();
  await choose(page, "Café");
  await press(page, "Ajouter");
  await expectAlert(page, "Votre récompense est dans le panier");
  await pressCard(page, "Une petite glace");
  await choose(page, "Fraise");
  await press(page, "Ajouter");
  await expectAlert(page, "Votre récompense est dans le panier");
  // Two rewards raise the count from 2 to 4 while the total stays at € 2.50, so neither costs
  // anything.
  await expect(basketBar(page)).toHaveText(/4\s*€ 2\.50/);
  await expectOrdered(
    customer,
    "2000000901(lunch-main(soup-of-the-day) menu-drink(lemonade))",
    "2000000124",
    "101(coffee)",
    "901(flavour(strawberry))",
  );
});

test("the age question is declined, then accepted for good", async ({ page, request }) => {
  const customer = await openMenu(page, request);
  await openCard(page, "Boissons", "Bière");
  await press(page, "Ajouter");
  await press(page, "Non");
  await expect(dialog(page)).toBeHidden();
  // Without any texts an empty order is expected: declining must not add the beer.
  await expectOrdered(customer);
  await press(page, "Ajouter");
  await press(page, "Oui, j’ai 18 ans ou plus");
  // The second beer goes in without the question, as no answer is given between its two presses.
  await pressCard(page, "Bière");
  await press(page, "Ajouter");
  await expectOrdered(customer, "2xabbey-beer");
});

test("a save is sent once for two presses, and its answer moves nobody who has left", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  await pressCard(page, "Burger végétal");
  const save = await hold(page, E.POST_MO_BASKET, "POST");
  await button(page, "Ajouter").dblclick();
  await save.reached();
  await pressBack(page);
  await expect(tab(page, "Burgers")).toBeVisible();
  // The app asks for the profile after a save, so this answer marks the point where the late one
  // has been dealt with. The wait starts before the release, or the answer could be missed.
  const profile = page.waitForResponse(`**/${E.GET_TX_USER}`);
  save.release();
  await profile;
  await expect(basketBar(page)).toHaveText(/1\s*€ 9\.90/);
  await expectRoute(page, "ordering/menu");
  // The double click must have led to a single request, not merely to a single line in the basket.
  expect(save.sent).toHaveLength(1);
  await expectOrdered(customer, "veggie-burger");
});

test("a cross-sell keeps its choices over two groups, and links a product with options", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  await pressCard(page, "Burger de la savane");
  await pressCard(page, "Burger seul");
  await press(page, "Ajouter");
  await expectRoute(page, "ordering/crosssell");
  // Starts on the cross-sell, so the burger's own save is not counted.
  const saves = watchRequests(page, E.POST_MO_BASKET);
  await choose(page, "Limonade", "Limonade", "Eau plate", "Bière");
  await press(page, "Non");
  await press(page, "+ Limonade au gingembre");
  await press(page, "− Eau plate 50 cl");
  // Two lemonades at € 3.50 each. The water was taken out again and the beer was declined at the
  // age question, so neither is in the price.
  await press(page, "Ajouter à ma commande € 7.00");
  await expect(button(page, NO_EXTRAS)).toBeVisible();
  await choose(page, "Fondant", "Gaufre");
  // The waffle has toppings to choose, so it leads to the product page, while the cake needs
  // nothing more.
  await expectRoute(page, "ordering/flow");
  expect(saves).toHaveLength(1);

  await choose(page, "Sucre");
  await press(page, "Ajouter");
  await expectRoute(page, "ordering/menu");
  await expectOrdered(
    customer,
    "savanna-burger-alone",
    "2xlemonade",
    "chocolate-cake",
    "waffle(topping(sugar))",
  );
  const [{ products }] = await customer.ask(E.GET_MO_BASKETS);
  // The waffle is the last line. Although it was added on a page of its own, it must still point
  // to the burger that brought up the cross-sell.
  expect(products.at(-1).linkedTo).toBe("L_savanna-burger-alone");
});

test("who leaves the cross-sell during its save stays where the back button led", async ({
  page,
  request,
}) => {
  const customer = await openMenu(page, request);
  await pressCard(page, "Burger végétal");
  await press(page, "Ajouter");
  await choose(page, "Limonade");
  // Set after the burger has been added, so that it catches the cross-sell's save.
  const save = await hold(page, E.POST_MO_BASKET, "POST");
  await press(page, "Ajouter à ma commande € 3.50");
  await save.reached();
  await pressBack(page);
  await expect(button(page, "Ajouter")).toBeVisible();
  const settled = watchTraffic(page);
  const profile = page.waitForResponse(`**/${E.GET_TX_USER}`);
  save.release();
  await profile;
  // The route is read once the remaining requests have ended, so that a late move to another page
  // would be noticed.
  await settled();
  await expectRoute(page, "ordering/flow");
  await expectOrdered(customer, "veggie-burger", "lemonade");
});

test("opened by their links, the product page steps back and the cross-sell leads to the menu", async ({
  page,
  request,
}) => {
  // The platform's texts come after the home.
  const settled = watchTraffic(page);
  await openHomeOfMember(page, request, (await newCustomer(request)).member);
  await settled();
  // No restaurant has been chosen in this visit, so the product page has nothing to show and
  // returns to the home.
  await openLink(page, "ordering/flow?menucategory=waffle");
  await expectRoute(page, "home/main");
  await openLink(page, "ordering/crosssell");
  // The menu is only a stop on the way: it raises the message and then leads on to the choice of a
  // restaurant.
  await expectRoute(page, "ordering/menu");
  await expectAlert(page, "Commande impossible");
  await expectRoute(page, "ordering/chooserestaurant");
});
