/*
 * Walks a visitor from a pin, a row of the list or a card of the home to the sheet of one store,
 * and on to favourites, calls, orders and directions. The helpers tell apart a pin, a row and a
 * sheet, which all bear the store's name. Where the moment or the failure of a request matters, it
 * is held back or refused before the step that sends it. What has been saved is read from the
 * platform itself, not from the screen.
 */
import { place } from "../demo/data/parkPlan";
import { ApiEndpoints as E } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import { line, newCustomer, openOrderBar } from "./steps/orders";
import {
  button,
  expectAlert,
  expectRoute,
  hold,
  opened,
  openHome,
  openHomeOfMember,
  openKit,
  openLink,
  press,
  pressBack,
  refuse,
  setFault,
} from "./visit";

/**
 * Both names begin with an article of two letters and a space, which search cuts off. They go into
 * a regular expression as they are, so they may hold no special characters.
 */
const LODGES = "Le Comptoir des Lodges";
const CABIN = "La Cabane du Gardien";

const sheet = (page: Page, name: string) => page.getByRole("region", { name });
/** A pin has the bare name. */
const row = (page: Page, name: string) => page.getByRole("button", { name: new RegExp(`^${name} .`) });
const lastOpened = async (page: Page) => (await opened(page)).at(-1);

/**
 * Looks for "La Cabane du Gardien" as "CABANE DU GARDIEN", so the search must ignore case and find
 * a name without its beginning. It ends only when the sheet is at rest and can be pressed.
 */
async function search(page: Page, name: string) {
  await page.getByRole("searchbox").fill(name.slice(3).toUpperCase());
  await row(page, name).click();
  await expectRaised(page, name);
}

/** A press on a sheet that is still coming makes the runner scroll what a finger cannot. */
const expectRaised = (page: Page, name: string) =>
  expect(sheet(page, name)).toHaveAttribute("aria-busy", "false");

// A flight asks for hundreds of tiles, and the back end would paint them before it answers anything else.
test.beforeEach(({ page }) => page.route("**/map/Base/**", (route) => route.abort()));

test.describe("beside the lodges", () => {
  const { Lat, Long } = place("lodges", 0);
  // A ten-thousandth of a degree of latitude is about 11.12 metres, the distance that the sheet
  // has to show.
  test.use({ geolocation: { latitude: Lat + 0.0001, longitude: Long }, permissions: ["geolocation"] });

  test("a store is found by its pin, and its heart pressed on and off", async ({ page, request }) => {
    const { member, ask } = await newCustomer(request);
    const favorites = async () => (await ask(E.GET_TX_USER)).advancedProfile.FavoriteStores;
    await openHomeOfMember(page, request, member);
    await openLink(page, "stores");
    // The map comes down on the visitor.
    await expect(button(page, LODGES)).toBeVisible();
    // This comes after the first pin is seen, as on a map still empty it would hold at once.
    await expect(button(page, CABIN)).toBeHidden();
    await press(page, LODGES);
    await expectRaised(page, LODGES);
    const details = sheet(page, LODGES);
    await expect(details).toContainText("11.12M");
    await expect(details).toContainText("Ferme à 24:00");
    await expect(button(page, "Liste")).toBeHidden();

    const heart = details.getByRole("checkbox", { name: "Favori" });
    // Set before the double click, so that the second click falls while the request of the first
    // is still on its way.
    const saving = await hold(page, E.PUT_L_ADVANCED_PROFILE_SINGLE_PROPERTY);
    await heart.dblclick();
    await saving.reached();
    saving.release();
    await expectAlert(page, "Vos restaurants favoris sont à jour");
    // Two clicks make one request, and the second does not take the heart back. The "4" is the
    // store at which the customer's orders are placed too.
    expect([saving.sent.length, await favorites()]).toEqual([1, ["4"]]);

    await page.mouse.click(40, 300);
    await expect(details).toBeHidden();
    await expect(button(page, "Liste")).toBeVisible();
    await press(page, LODGES);
    await expectRaised(page, LODGES);
    await expect(heart).toBeChecked();

    // The heart is on, and this click would take it off. As the platform refuses, it must still be
    // on after the alert.
    await refuse(request, E.PUT_L_ADVANCED_PROFILE_SINGLE_PROPERTY);
    await heart.click();
    await expectAlert(page, "Error");
    await expect(heart).toBeChecked();
    // Lifts the refusal, or the next click would fail like the last.
    await setFault(request, { path: "*", mode: "none" });
    await heart.click();
    await expectAlert(page, "Vos restaurants favoris sont à jour");
    await expect(heart).not.toBeChecked();
    expect(await favorites()).toEqual([]);
  });

  test("a card of the home opens the map on its store, and a button leads back to the visitor", async ({
    page,
    request,
  }) => {
    await openKit(page, { ordering: "yes", version: "V2" }, (await newCustomer(request)).token);
    await openLink(page, "home");
    await page.getByRole("group", { name: CABIN }).getByRole("button", { name: CABIN }).click();
    await expectRaised(page, CABIN);
    // The map is so close to the cabin that the other pin is out of sight, though the visitor
    // stands beside the lodges.
    await expect(button(page, LODGES)).toBeHidden();
    await press(page, "Ma position");
    await expect(button(page, LODGES)).toBeInViewport();
    await expect(button(page, "Ma position")).toHaveCount(0);
  });
});

test.describe("a walk away from the restaurants", () => {
  const { Lat, Long } = place("lodges", 0);
  // Two hundredths of a degree to the south are about 2.2 kilometres.
  test.use({ geolocation: { latitude: Lat - 0.02, longitude: Long }, permissions: ["geolocation"] });

  test("the map opens on the visitor and the nearest restaurant", async ({ page }) => {
    await openHome(page);
    await openLink(page, "stores");
    // The map begins with the whole country, where one pin covers the other.
    const topOf = async (name: string) => (await button(page, name).boundingBox())?.y ?? 0;
    // Here y grows downwards, so the pin of the lodges must come to lie more than 20 pixels below
    // the cabin's. The poll goes on while the map moves in and the two draw apart.
    await expect.poll(async () => (await topOf(LODGES)) - (await topOf(CABIN))).toBeGreaterThan(20);
    await expect(button(page, LODGES)).toBeInViewport({ ratio: 1 });
  });
});

test("a guest without a position searches, reads the hours, calls, and takes the list", async ({ page }) => {
  await openHome(page);
  // Set before the page opens, so that the text is typed while the stores are still on their way.
  // The search must hold for them when they arrive.
  const stores = await hold(page, E.GET_MO_STORE_BY_ID);
  await openLink(page, "stores");
  await stores.reached();
  await page.getByRole("searchbox").fill("comptoir");
  stores.release();
  await row(page, LODGES).click();
  await expectRaised(page, LODGES);
  const details = sheet(page, LODGES);
  await expect(details.getByRole("checkbox")).toHaveCount(0);
  await expect(details.getByRole("button", { name: /^Heures de livraison/ })).toContainText("18:00 - 22:00");
  // Gives null, as a browser does when it blocks a new window. The telephone address has to be
  // opened all the same.
  await page.evaluate(() => {
    window.open = () => null;
  });
  await press(details, "Appeler");
  await expect.poll(() => lastOpened(page)).toBe("tel:+3268550104");

  const { y = 0 } = (await details.boundingBox()) ?? {};
  // The drag takes hold 12 pixels above the sheet's own box and goes up in 20 small moves, not in
  // one leap.
  await page.mouse.move(195, y - 12);
  await page.mouse.down();
  await page.mouse.move(195, 10, { steps: 20 });
  await page.mouse.up();
  await expect(details.getByText("Dimanche").first()).toBeInViewport();
  await expect(details.getByText("Plats végétariens")).toBeInViewport();

  await openLink(page, "home");
  await openLink(page, "stores");
  await press(page, "Liste");
  await expect(button(page, "Carte")).toBeVisible();
  await page.getByRole("searchbox").pressSequentially("cabane");
  await expect(row(page, LODGES)).toBeHidden();
  await row(page, CABIN).click();
  await expect(sheet(page, CABIN)).toBeVisible();
  // One step back from a store in the list leads to the home, not to the list or the map.
  await press(page, "Retour");
  await expectRoute(page, "home/main");
});

test("on the kit's host a cluster opens into its stores", async ({ page }) => {
  await openKit(page, { clusters: "yes" });
  await openLink(page, "stores");
  await expect(button(page, "9 Restaurants")).toBeVisible();
  await expect(button(page, LODGES)).toHaveCount(0);
  await press(page, "9 Restaurants");
  await press(page, LODGES);
  await expect(sheet(page, LODGES)).toBeVisible();
  // This kit was opened without ordering, so its sheet has no order button.
  await expect(button(page, "Commander")).toHaveCount(0);
});

test("the order button of the sheet asks before another store's basket goes", async ({ page, request }) => {
  const { token, order, ask } = await newCustomer(request);
  // The coffee is ordered at the lodges, so an order at the cabin puts this basket at stake.
  await order(line("coffee"));
  await openKit(page, { ordering: "yes" }, token);
  await openLink(page, "ordering");
  await expect(openOrderBar(page)).toBeVisible();
  await press(page, "Carte");
  // The stores must have arrived before the search begins. It is enough that the pin is in the
  // document, as the press goes to the row.
  await expect(button(page, CABIN)).toBeAttached();
  await search(page, CABIN);
  await press(sheet(page, CABIN), "Commander");
  await press(page, "Changer de restaurant");
  await expectRoute(page, "ordering/chooseordertype");
  await expect(row(page, CABIN)).toBeVisible();
  // Read once, without a poll: the old basket must already be empty on the platform when the next
  // page shows.
  expect((await ask(E.GET_MO_BASKETS))[0].products).toEqual([]);

  // The way back hands this store over once more, when the basket is another one's again.
  await order(line("coffee"));
  await openLink(page, "news");
  await openLink(page, "ordering");
  await expect(openOrderBar(page)).toBeVisible();
  // The first step back leads to the news, the second to the choice of the order type. That page
  // was left with the cabin and must now show the lodges.
  await pressBack(page);
  await pressBack(page);
  await expectRoute(page, "ordering/chooseordertype");
  await expect(row(page, LODGES)).toBeVisible();
});

test("the popup of the route apps opens the way to its place, and stays", async ({ page }) => {
  await openKit(page);
  await openLink(page, "host/popups");
  await press(page, "Itinéraire");
  await page.evaluate(() => {
    window.open = () => null;
  });
  const app = page.getByRole("link", { name: "Google Maps" });
  await app.click();
  // The latitude stands before the longitude, and the host in front of the path is not compared.
  await expect
    .poll(() => lastOpened(page))
    .toContain("/maps/dir/?api=1&destination=50.58,3.89&travelmode=driving");
  await expect(app).toBeVisible();
});
