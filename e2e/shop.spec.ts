/*
 * Plays visits to the shop in a browser, from the choice of a category to the basket, the payment
 * and the ticket. The tests about days set the page's clock before the shop opens and move it
 * later to see what becomes of the basket. Their main evidence is the day that the basket carries
 * in its remark, read back from the bodies sent to the platform. Other tests hold, abort or count
 * requests to catch double taps, late answers and failures. A count on the basket button that is
 * the same before and after a step proves little, so such steps first wait for the traffic or for
 * a dialog to close.
 */
import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import {
  answerPayment,
  bodiesSentTo,
  category,
  doubleTap,
  fillBasket,
  group,
  openBasket,
  openPaymentPage,
  openProduct,
  openProducts,
  openShop,
  readCodes,
} from "./steps/shopping";
import {
  button,
  comeBack,
  expectAlert,
  expectRoute,
  field,
  headersOf,
  hold,
  openHome,
  openHomeOfMember,
  openLink,
  press,
  pressBack,
  setFault,
  tab,
  tokenOf,
  watchRequests,
  watchTraffic,
} from "./visit";

const { DELETE_TX_USER, GET_MO_BASKETS, GET_MO_PRODUCT_MENU, GET_MO_STORE_BY_ID, POST_MO_BASKET } =
  ApiEndpoints;
const ADULT = "Entrée adulte (12 ans et plus)";

/**
 * Gives undefined when no basket has been sent, which fails the match. It does not repeat itself,
 * so callers first wait until the page shows the result.
 */
const lastBasket = async (page: Page) => (await bodiesSentTo(page, POST_MO_BASKET)).at(-1);

// The clock times below are in UTC and Brussels is two hours ahead in July: 14:00Z is 16:00 for
// the visitor, the hour at which the sale for today ends for day tickets.
test.use({ timezoneId: "Europe/Brussels" });

test("two tickets and a parking place go from the first tab to a code that a gate reads", async ({
  page,
  request,
}) => {
  test.slow();
  await page.clock.setSystemTime("2031-07-14T08:00:00Z");
  await openShop(page, request);
  await openProducts(page, "Billets", "Entrées d’un jour");
  await expect(page.getByText("Aujourd'hui")).toBeVisible();

  // Watching starts after the list for today has been loaded, so the first entry belongs to the
  // new date.
  const menus = watchRequests(page, GET_MO_PRODUCT_MENU);
  await press(page, "Changer la date");
  // It is the 14th, so yesterday cannot be picked.
  await expect(button(page, "13")).toBeDisabled();
  await press(page, "19");
  await press(page, "Confirmer");
  await expect(page.getByText("samedi 19 juillet 2031")).toBeVisible();
  // The day goes out as month, day and year without leading zeros.
  expect(menus[0].url()).toContain("orderDate=7/19/2031");

  await openProduct(page, "Entrée adulte");
  await press(page, "Un de plus");
  await press(page, "Ajouter au panier");
  const offer = page.getByRole("dialog", { name: "Vous venez en voiture ?" });
  await expect(offer).toContainText("€10,00");
  // Pressed inside the offer, because the product's own button has the same label.
  await press(offer, "Ajouter au panier");
  // Two adults at 39,00 make 78,00, and the parking place at 10,00 brings it to 88,00. The count
  // is 3, since it adds up quantities and not lines.
  await page.getByRole("button", { name: /Mon panier\s*3\s*88,00 €/ }).click();
  await expect(page.getByText("Date de la visite : Samedi 19 juillet 2031")).toBeVisible();
  await expect(group(page, ADULT)).toContainText("39,00 €");

  // The payment runs in a page of its own while the shop stays open behind it. The answer is given
  // there, and the thanks appear here.
  const hosted = await openPaymentPage(page);
  await expect(hosted.getByRole("button", { name: /Payer 88,00/ })).toBeVisible();
  await answerPayment(hosted, "pay");
  await page.getByText("Merci pour votre achat !").waitFor();
  // The remark holds the calendar day at midnight with a Z, not the moment at which that day
  // begins in Brussels, which would be 22:00Z on the 18th.
  expect(await lastBasket(page)).toMatchObject({ remark: "2031-07-19T00:00:00.000Z" });
  // The exact list also fails on a second body: one purchase reports the address once.
  expect(await bodiesSentTo(page, "AdvancedProfile")).toEqual([
    { Country: "BE", ZipCode: "1000", Town: "Bruxelles" },
  ]);

  await press(page, "Voir mes tickets");
  // Two adult tickets were bought, so the name can fit more than one group.
  const ticket = group(page, ADULT).first();
  await expect(ticket).toContainText("19/07/2031");
  const code = await ticket.getByText(/^\d{16}$/).textContent();
  // Reading is repeated until the picture can be decoded. It must yield one code, equal to the
  // number printed on the ticket.
  await expect.poll(() => readCodes(page)).toEqual([code]);
  await pressBack(page);
  await expectRoute(page, "member/main");
});

test("from 16:00 a basket filled for today is sold for tomorrow, and says so", async ({ page, request }) => {
  // 15:30 in Brussels, half an hour before the end of the sale for today.
  await page.clock.setSystemTime("2031-07-14T13:30:00Z");
  await openShop(page, request);
  await fillBasket(page);
  await expect(page.getByText("Lundi 14 juillet 2031")).toBeVisible();

  // Exactly 16:00, so the limit itself already belongs to tomorrow.
  await page.clock.setSystemTime("2031-07-14T14:00:00Z");
  await press(page, "Retour");
  await expect(page.getByText("Demain")).toBeVisible();
  await openBasket(page);
  await expect(page.getByText("Mardi 15 juillet 2031")).toBeVisible();
  // The new day is not just shown: the basket has been sent again with it.
  expect(await lastBasket(page)).toMatchObject({ remark: "2031-07-15T00:00:00.000Z" });
});

/** The day of the visit, as the basket's page names it and as the platform was told last. */
async function expectDay(page: Page, label: string, day: string) {
  // Starts from a page with the basket button and goes back there at the end, so the caller can
  // carry on shopping. The label is awaited before the last body is read.
  await openBasket(page);
  await expect(page.getByText(`Date de la visite : ${label}`)).toBeVisible();
  expect(await lastBasket(page)).toMatchObject({ remark: `${day}T00:00:00.000Z` });
  await press(page, "Retour");
}

/**
 * Waiting for the route makes sure that the categories are there before the caller picks another.
 */
const backToShop = async (page: Page) => {
  await press(page, "Retour");
  await expectRoute(page, "shop/main");
};

test("a basket that is being paid keeps its day, and the next ticket goes into another", async ({
  page,
  request,
}) => {
  test.slow();
  // Payment starts at 15:55 for today, and the visitor returns at 16:05, when tomorrow is on sale.
  await page.clock.setSystemTime("2031-07-14T13:55:00Z");
  await openShop(page, request);
  await fillBasket(page);
  const hosted = await openPaymentPage(page);
  await page.clock.setSystemTime("2031-07-14T14:05:00Z");
  await press(page, "Retour");
  await expect(page.getByText("Demain")).toBeVisible();
  await expect(button(page, "Mon panier (1)")).toBeVisible();
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  // The button says 1 before and after the addition, so the closed dialog is the sign that the
  // ticket has been added.
  await expect(page.getByRole("dialog")).toBeHidden();
  // Still 1 and not 2: the ticket has started a basket of its own beside the one that is being
  // paid.
  await expect(button(page, "Mon panier (1)")).toBeVisible();

  // The match also checks the length: one basket for the 14th, one for the 15th, and the first not
  // sent again with another day.
  expect(await bodiesSentTo(page, POST_MO_BASKET)).toMatchObject([
    { remark: "2031-07-14T00:00:00.000Z" },
    { remark: "2031-07-15T00:00:00.000Z" },
  ]);
  await answerPayment(hosted, "pay");
  await page.getByText("Merci pour votre achat !").waitFor();
  await openLink(page, "shop");
  // Paying the first basket leaves the second one as it was.
  await expect(button(page, "Mon panier (1)")).toBeVisible();
});

test("a look round in the evening leaves the basket its day, and an addition the later one", async ({
  page,
  request,
}) => {
  test.slow();
  // At 17:30 parking is still sold for today, while day tickets are already sold for tomorrow, so
  // one basket meets two days.
  await page.clock.setSystemTime("2031-07-14T15:30:00Z");
  await openShop(page, request);
  await openProducts(page, "Parking", "Parking à la journée");
  await expect(page.getByText("Aujourd'hui")).toBeVisible();
  await openProduct(page, "voiture");
  await press(page, "Ajouter au panier");
  await backToShop(page);

  await openProducts(page, "Billets", "Entrées d’un jour");
  await expect(page.getByText("Demain")).toBeVisible();
  await openProduct(page, "mobilité réduite");
  // The addition fails on purpose. A basket that took over the later day before its save succeeded
  // would be caught by the check of the 14th below.
  await page.route("**/ordering/api/**", (route) => route.abort());
  await press(page, "Ajouter au panier");
  await expectAlert(page, "Une erreur est survenue");
  // Lifted before the basket is opened, so that the page can reach the platform again.
  await page.unroute("**/ordering/api/**");
  await expectDay(page, "Lundi 14 juillet 2031", "2031-07-14");
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  await expect(button(page, "Mon panier (2)")).toBeVisible();
  await backToShop(page);

  await openProducts(page, "Membres", "Cartes membre");
  // The successful addition has moved the whole basket to the later day, the parking place
  // included.
  await expectDay(page, "Mardi 15 juillet 2031", "2031-07-15");
});

test("the page that is taken out again sells for no day that is over, and keeps its list without a line", async ({
  page,
  request,
}) => {
  test.slow();
  // At 19:00 on the 14th the list is for the 15th. The next morning that same day is today, so the
  // word changes and the date does not.
  await page.clock.setSystemTime("2031-07-14T17:00:00Z");
  await openShop(page, request);
  await openProducts(page, "Billets", "Entrées d’un jour");
  await expect(page.getByText("Demain")).toBeVisible();
  await page.clock.setSystemTime("2031-07-15T08:00:00Z");
  await comeBack(page);
  await expect(page.getByText("Aujourd'hui")).toBeVisible();
  await expect(page.getByText("Mardi 15 juillet 2031")).toBeVisible();

  await page.clock.setSystemTime("2031-07-15T17:00:00Z");
  // One request for the list is aborted, at 19:00 on the 15th when that day is over as well. The
  // old list must stay usable, since a product is opened from it.
  await page.route(`**/${GET_MO_PRODUCT_MENU}**`, (route) => route.abort(), { times: 1 });
  await comeBack(page);
  await expectAlert(page, "Vérifiez votre connexion");
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  // The first press has added nothing but named the new day, and the second one buys. The single
  // body at the end, for the 16th, confirms it.
  await expect(page.getByText("Date de la visite : Mercredi 16 juillet 2031")).toBeVisible();
  await press(page, "Ajouter au panier");
  await expect(button(page, "Mon panier (1)")).toBeVisible();
  expect(await bodiesSentTo(page, POST_MO_BASKET)).toMatchObject([{ remark: "2031-07-16T00:00:00.000Z" }]);
});

test("a basket filled for today stays for today on a page that is open when the sale ends", async ({
  page,
  request,
}) => {
  // The list is loaded at 15:50 and used at 16:10, without having been left for the shop's other
  // pages in a way that would load it for tomorrow.
  await page.clock.setSystemTime("2031-07-14T13:50:00Z");
  await openShop(page, request);
  await fillBasket(page);
  await press(page, "Retour");
  await expect(page.getByText("Aujourd'hui")).toBeVisible();

  await page.clock.setSystemTime("2031-07-14T14:10:00Z");
  await openProduct(page, "mobilité réduite");
  await press(page, "Un de plus");
  await press(page, "Ajouter au panier");
  // The basket held one ticket, the counter was raised once, and there are now two, for today
  // although the sale has ended.
  await expect(button(page, "Mon panier (2)")).toBeVisible();
  const answered = watchTraffic(page);
  await comeBack(page);
  // The word for today is already on the page, so without this wait the check could pass before
  // the return has been answered.
  await answered();
  await expect(page.getByText("Aujourd'hui")).toBeVisible();
  await openBasket(page);
  await expect(page.getByText("Date de la visite : Lundi 14 juillet 2031")).toBeVisible();
  await openPaymentPage(page);
  const today = { remark: "2031-07-14T00:00:00.000Z" };
  // Two bodies, one from filling and one from the addition. Neither the return nor the payment has
  // sent the basket with another day.
  expect(await bodiesSentTo(page, POST_MO_BASKET)).toMatchObject([today, today]);
});

test("another day begins while the calendar is open, and again while the visitor picks one", async ({
  page,
  request,
}) => {
  test.slow();
  // At 19:00 the shop sells the next day, so each jump of the clock by a day also moves the day on
  // sale: first the 15th, then the 16th, then the 17th.
  await page.clock.setSystemTime("2031-07-14T17:00:00Z");
  await openShop(page, request);
  await fillBasket(page);
  await press(page, "Retour");
  const answered = watchTraffic(page);
  await press(page, "Changer la date");
  await page.clock.setSystemTime("2031-07-15T17:00:00Z");
  await comeBack(page);
  await answered();
  // Confirmed without a pick. The calendar was opened for the 15th, yet the 16th is taken, and the
  // basket moves along with its ticket.
  await press(page, "Confirmer");
  await expect(page.getByText("Mercredi 16 juillet 2031")).toBeVisible();
  await expect(button(page, "Mon panier (1)")).toBeVisible();

  // The list that the next return asks for is held back, so that the visitor can choose a day
  // before its answer comes.
  const menu = await hold(page, GET_MO_PRODUCT_MENU, "GET", 1);
  await page.clock.setSystemTime("2031-07-16T17:00:00Z");
  await comeBack(page);
  await menu.reached();
  await press(page, "Changer la date");
  await press(page, "22");
  await press(page, "Confirmer");
  await expect(page.getByText("Mardi 22 juillet 2031")).toBeVisible();
  menu.release();
  await answered();
  // Checked a second time after the late answer, which must not replace the 22nd that the visitor
  // picked.
  await expect(page.getByText("Mardi 22 juillet 2031")).toBeVisible();
});

test("a basket whose day is over is refused, and moves on when more is bought", async ({ page, request }) => {
  await page.clock.setSystemTime("2031-07-14T08:00:00Z");
  await openShop(page, request);
  await fillBasket(page);
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await field(page, "Code postal").fill("1000");
  // The day changes while the address step is open, between the opening of the payment and its
  // confirmation.
  await page.clock.setSystemTime("2031-07-15T08:00:00Z");
  // Pressed inside the dialog, because the page behind it has a button with the same label.
  await press(page.getByRole("dialog"), "Passer au paiement");
  await expectAlert(page, "Le panier n’est pas valable");
  // A second try from the page itself is refused too, so the refusal alone has not given the
  // basket another day.
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await expectAlert(page, "Le panier n’est pas valable");
  await press(page, "Retour");
  await expectDay(page, "Mardi 15 juillet 2031", "2031-07-15");
  await openBasket(page);
  await openPaymentPage(page);
});

test("each sub-category shows what is sold on the day that it names", async ({ page, request }) => {
  // The evening ticket costs 49,00 on Saturday the 19th. The price is checked first, so that its
  // absence on the 22nd means something.
  await page.clock.setSystemTime("2031-07-19T08:00:00Z");
  await openShop(page, request);
  await openProducts(page, "Billets", "Soirées au parc");
  const evening = page.getByRole("button", { name: /Entrée soirée des lanternes/ });
  await expect(evening).toContainText("49,00€");
  await press(page, "Changer la date");
  await press(page, "22");
  await press(page, "Confirmer");
  await expect(page.getByText("Mardi 22 juillet 2031")).toBeVisible();
  await backToShop(page);
  await openProducts(page, "Billets", "Soirées au parc");
  // The chosen day survives leaving the list. It is awaited before the price, which then belongs
  // to that day.
  await expect(page.getByText("Mardi 22 juillet 2031")).toBeVisible();
  await expect(evening).not.toContainText("49,00€");
});

test("a basket outlives the app", async ({ page, request }) => {
  await openShop(page, request);
  await fillBasket(page);
  await page.goto("/");
  await expectRoute(page, "home/main");
  // The search for open baskets is held, so the ticket is added while the restarted app does not
  // yet know of the old basket. The count of 2 shows that both ended up in one.
  const search = await hold(page, GET_MO_BASKETS, "GET");
  await tab(page, "Shop").click();
  await openProducts(page, "Billets", "Entrées d’un jour");
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  await search.reached();
  search.release();
  await expect(button(page, "Mon panier (2)")).toBeVisible();
});

test("two phones of a family fill and pay a basket each", async ({ page, request, browser }) => {
  test.slow();
  const member = await openShop(page, request);
  await fillBasket(page);
  // A new context has its own storage, like a second phone, although the same member signs in on
  // it.
  const other = await (await browser.newContext()).newPage();
  await openHomeOfMember(other, other.request, member);
  await tab(other, "Shop").click();
  await expect(tab(other, "Billets")).toBeVisible();
  await expect(button(other, "Mon panier (0)")).toBeVisible();
  await fillBasket(other);
  await press(other, "Un de plus");
  const hosted = await openPaymentPage(other);
  // Two tickets at 31,00 make 62,00. The ticket on the first phone would have made it 93,00.
  await expect(hosted.getByRole("button", { name: /Payer 62,00/ })).toBeVisible();
  await answerPayment(hosted, "pay");
  await other.getByText("Merci pour votre achat !").waitFor();

  // What the other phone has left open is not for this one, which has nothing left to pay.
  const answered = watchTraffic(other);
  await openLink(other, "shop");
  await expect(tab(other, "Billets")).toBeVisible();
  await answered();
  // An empty basket could also show before the answers are in, so the traffic has to settle first.
  await expect(button(other, "Mon panier (0)")).toBeVisible();
  await other.context().close();
  // The payment on the other phone has left this basket and its sum alone.
  await expect(page.getByRole("button", { name: /Passer au paiement\s*31,00 €/ })).toBeVisible();
  await expect(
    await openPaymentPage(page).then((own) => own.getByRole("button", { name: /Payer 31,00/ })),
  ).toBeVisible();
});

test.describe("an evening in New York", () => {
  test.use({ timezoneId: "America/New_York" });

  test("sells the next day of the visitor's calendar, though that has begun in UTC", async ({
    page,
    request,
  }) => {
    // 22:00 on the 14th in New York, four hours behind UTC. The next day is the 15th; counted from
    // the UTC date, it would wrongly be the 16th.
    await page.clock.setSystemTime("2031-07-15T02:00:00Z");
    await openShop(page, request);
    await fillBasket(page);
    await expect(page.getByText("Mardi 15 juillet 2031")).toBeVisible();
    expect(await lastBasket(page)).toMatchObject({ remark: "2031-07-15T00:00:00.000Z" });
  });
});

test("another day empties the basket, also of what is still on its way, and survives a refused addition", async ({
  page,
  request,
}) => {
  test.slow();
  await page.clock.setSystemTime("2031-07-14T08:00:00Z");
  await openShop(page, request);
  await fillBasket(page);
  await pressBack(page);
  await press(page, "Changer la date");
  // Confirming the day that is already chosen must keep the basket. Its count does not change, so
  // the test waits for the traffic instead.
  const answered = watchTraffic(page);
  await press(page, "Confirmer");
  await answered();
  await expect(button(page, "Mon panier (1)")).toBeVisible();

  // The addition is held on its way while the visitor picks another day, and let go after that.
  const addition = await hold(page, POST_MO_BASKET, "POST", 1);
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  await addition.reached();
  await pressBack(page);
  await press(page, "Changer la date");
  await press(page, "22");
  await press(page, "Confirmer");
  addition.release();
  await answered();
  // Neither the old ticket nor the one that arrived late is left. Had the late answer been taken
  // over, the count would not be 0.
  await expect(button(page, "Mon panier (0)")).toBeVisible();

  await openProduct(page, "mobilité réduite");
  // One save fails. The shop must stay on the 22nd and accept the next addition, which the last
  // lines check.
  await page.route(`**/${POST_MO_BASKET}`, (route) => route.abort(), { times: 1 });
  await press(page, "Ajouter au panier");
  await expectAlert(page, "Une erreur est survenue");
  await expect(page.getByRole("dialog")).toBeHidden();

  await openProduct(page, "mobilité réduite");
  const saves = await hold(page, POST_MO_BASKET, "POST");
  await doubleTap(page, "Ajouter au panier");
  await saves.reached();
  saves.release();
  await expect(button(page, "Mon panier (1)")).toBeVisible();
  // The double tap has led to a single save, and it carries the day picked before the failure.
  expect(saves.sent.map((sent) => sent.postDataJSON().remark)).toEqual(["2031-07-22T00:00:00.000Z"]);
});

test("the basket page saves one change at a time, and closes with its last line", async ({
  page,
  request,
}) => {
  await openShop(page, request);
  await fillBasket(page);
  await page.getByRole("link", { name: "Conditions générales Voir plus" }).click();
  await expect(
    page.frameLocator("iframe").getByRole("heading", { name: "Conditions générales" }),
  ).toBeVisible();
  await press(page, "Fermer");

  const saves = await hold(page, POST_MO_BASKET, "POST");
  // The save is held, so both taps fall before its answer. One request and a sum of 62,00, not
  // 93,00, show that the second tap did not count.
  await doubleTap(page, "Un de plus");
  await saves.reached();
  saves.release();
  await expect(page.getByText("62,00 €")).toBeVisible();
  expect(saves.sent).toHaveLength(1);
  await press(page, "Un de moins");
  // The lower sum has to appear before the next press, since a tap during a save is not taken.
  await expect(page.getByText("62,00 €")).toBeHidden();
  await press(page, "Un de moins");
  // Going from one to none removes the last line, and the page closes by itself.
  await expectRoute(page, "shop/products");
  await expect(button(page, "Mon panier (0)")).toBeVisible();
});

test("the address step refuses what it cannot find, and knows other countries by one town", async ({
  page,
  request,
}) => {
  await openShop(page, request);
  await fillBasket(page);
  const step = page.getByRole("dialog", { name: "Indiquez votre code postal" });
  const open = () => page.getByRole("button", { name: "Passer au paiement" }).click();
  await open();
  // Nothing typed, too few digits, and four digits that belong to no place. The step is not
  // reopened between the rounds, so it has to stay open after the first two refusals.
  for (const [typed, refusal] of [
    ["", "Veuillez compléter le formulaire"],
    ["100", "Ce code postal n’est pas valable"],
    ["0000", "Ce code postal n’est pas valable"],
  ]) {
    await field(page, "Code postal").fill(typed);
    await press(step, "Passer au paiement");
    await expectAlert(page, refusal);
  }
  // After the third refusal the step is gone, so it is opened again below.
  await expect(step).toBeHidden();

  await open();
  await expect(step).toBeVisible();
  // Going back closes the step and not the page under it.
  await pressBack(page);
  await expect(step).toBeHidden();
  await expectRoute(page, "shop/basket");

  await open();
  await press(page, "Pays Belgique");
  await press(page, "Reste du monde");
  await expect(field(page, "Code postal")).toBeHidden();
  await press(step, "Passer au paiement");
  // For the rest of the world no code is asked for, and a fixed town is sent. The exact list also
  // shows that the refused entries sent no address.
  await expect
    .poll(() => bodiesSentTo(page, "AdvancedProfile"))
    .toEqual([{ Country: "PL", ZipCode: "01-871", Town: "Warszawa" }]);
});

test("the shop comes back on the tab that was left, and opens the memberships on request", async ({
  page,
  request,
}) => {
  await openShop(page, request);
  await press(group(page, "Entrées en famille"), "Informations");
  await expect(page.getByRole("dialog")).toContainText("Venez à plusieurs");
  await pressBack(page);
  await openProducts(page, "Parking", "Parking camping");
  await press(page, "Retour");
  await expect(category(page, "Parking")).toHaveAttribute("aria-selected", "true");

  for (const before of ["shop/main", "home/main"]) {
    await openLink(page, before);
    // In the shop the name can belong both to a category and to the tab bar. The last one is right
    // there and also at home.
    await tab(page, "Membres").last().click();
    await press(page.getByRole("dialog"), "Devenir membre");
    await expect(category(page, "Membres")).toHaveAttribute("aria-selected", "true");
  }
  await openProducts(page, "Membres", "Cartes membre");
  await expect(page.getByText("109,00€")).toBeVisible();
  // A membership is not sold for a day. The price is awaited first, so that the missing button is
  // not just a page still loading.
  await expect(button(page, "Changer la date")).toBeHidden();
});

test("a shop that cannot sell says so", async ({ page, request }) => {
  await openShop(page, request);
  for (const fault of [
    { mode: "refuse", status: 500 },
    { mode: "refuse", status: 404 },
    { mode: "nonsense" },
  ]) {
    // An error, a missing shop and an unusable answer must all lead to the same notice. The fault
    // is set anew in each round.
    await setFault(request, { path: `/platform/${GET_MO_STORE_BY_ID}`, ...fault });
    // Another page comes first, so that the shop is opened afresh and the notice cannot be left
    // over from the round before.
    await openLink(page, "member/passSoonExpired");
    await expect(button(page, "Renouveler la carte de membre")).toBeVisible();
    await openLink(page, "shop");
    await expect(page.getByText("l'achat est temporairement désactivé")).toBeVisible();
  }
});

test("whose session ends with an addition is led to the sign-in", async ({ page, request }) => {
  const member = await openShop(page, request);
  await openProducts(page, "Billets", "Entrées d’un jour");
  await openProduct(page, "mobilité réduite");
  const headers = headersOf(await tokenOf(request, member));
  // The account is deleted while the product is open, so the page learns of it from the addition.
  await expect(await request.delete(`/platform/${DELETE_TX_USER}`, { headers })).toBeOK();
  await press(page, "Ajouter au panier");
  await expect(page.getByText("Veuillez vous connecter pour accéder au shop")).toBeVisible();
});

test("a visitor without an account is led to the sign-in, and asks the platform for no shop", async ({
  page,
}) => {
  // Watched from before the app opens until the end, so the empty list covers the start, the link
  // to a product and the member pages.
  const asked = watchRequests(page, GET_MO_STORE_BY_ID);
  await openHome(page);
  await openLink(page, "shop/products?id=1");
  await expect(page.getByText("Veuillez vous connecter pour accéder au shop")).toBeVisible();
  await press(page, "Se connecter");
  await expectRoute(page, "member/mainLogin");
  await pressBack(page);
  await tab(page, "Membres").click();
  await press(page, "Ajouter ma carte de membre");
  await expectRoute(page, "member/mainLogin");
  await openLink(page, "member");
  await expect(page.getByText("Veuillez lier une carte de membre à votre compte.")).toBeVisible();
  expect(asked).toEqual([]);
});
