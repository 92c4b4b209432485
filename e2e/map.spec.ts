/*
 * Opens the park's map in a browser and checks which pins stand on it after the filters, the list,
 * the search or a change of language. Places are found by their accessible names; pins are counted
 * where a place may be absent, out of sight or drawn twice. The tests of late answers hold back a
 * position or a list, let the visitor go on, then release it and check that the latest choice
 * still stands.
 */
import { expect, type Page, test } from "./park";
import { box, button, hold, openHome, press, setLanguage, stored, tab } from "./visit";

/**
 * Waits for a place on the home before changing tabs, and for a pin afterwards. A later count of
 * zero then means a pin that is hidden, not a map that is still empty.
 */
async function openMap(page: Page) {
  await openHome(page);
  await expect(button(page, "Le Baobab")).toBeVisible();
  await tab(page, "Carte").click();
  await expect(button(page, "Ara rouge")).toBeVisible();
}

/** Also those out of sight, which nobody can press. Only pins are buttons without saying so. */
const pins = (page: Page, name: string) => page.locator(`button[aria-label="${name}"]:not([role])`);

test("filters show and hide the kinds of places", async ({ page }) => {
  await openMap(page);
  await expect(pins(page, "Librairie du Naturaliste")).toHaveCount(1);
  await expect(pins(page, "Trattoria del Lago")).toHaveCount(0);

  await press(page, "Filtrer");
  await box(page, "Restaurants").click();
  await box(page, "Toilettes").click();
  await expect(pins(page, "Trattoria del Lago")).toHaveCount(1);
  // Several pins may share this name, so the check is only that there are some.
  await expect(pins(page, "Toilettes")).not.toHaveCount(0);
  // Animals are shown from the start, so the same click that added the restaurants takes these
  // away. The shop, whose box nobody touched, must stay.
  await box(page, "Animaux").click();
  await expect(pins(page, "Ara rouge")).toHaveCount(0);
  await expect(pins(page, "Librairie du Naturaliste")).toHaveCount(1);
});

test("a place found in the list stands alone on the map, and the others come back once", async ({
  page,
  context,
}) => {
  // The position is granted and fixed before the map opens, because the distance at the end of the
  // test is computed from it.
  await context.grantPermissions(["geolocation"]);
  await context.setGeolocation({ latitude: 50.5858, longitude: 3.8895 });
  await openMap(page);
  await press(page, "Liste");
  await tab(page, "Boutiques").click();
  await page.getByRole("button", { name: "Boutique de la Savane" }).last().click();
  await press(page, "Voir sur le plan");
  await expect(button(page, "Boutique de la Savane")).toBeInViewport();
  await expect(pins(page, "Ara rouge")).toHaveCount(0);

  await press(page, "Filtrer");
  // Opening the filters ends the view of the single place. The count of exactly 1 matters here and
  // for the shop below: a place added again beside its old pin would give 2.
  await expect(pins(page, "Ara rouge")).toHaveCount(1);
  await box(page, "Restaurants").click();
  await expect(pins(page, "Boutique de la Savane")).toHaveCount(1);
  await button(page, "Boutique de la Savane").click();
  await expect(page.getByRole("dialog").getByText("De 10:00 à 18:30")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();

  // The visitor has not moved since the map opened.
  await press(page, "Fermer");
  await press(page, "Rechercher");
  // The distance is part of the button's name, so this finds nothing unless the search knows the
  // position.
  await expect(button(page, "Girafe réticulée, 0.4km")).toBeVisible();
});

test("each place that stands alone on the map has its name", async ({ page }) => {
  await openHome(page);
  await press(page, "Le Baobab");
  await press(page, "Voir sur le plan");
  await expect(pins(page, "Le Baobab")).toHaveCount(1);
  // The second place is chosen after the map has already shown one alone. Its pin must carry its
  // own name and not keep that of the first.
  await press(page, "Liste");
  await tab(page, "Boutiques").click();
  await page.getByRole("button", { name: "Boutique de la Savane" }).last().click();
  await press(page, "Voir sur le plan");
  await expect(pins(page, "Boutique de la Savane")).toHaveCount(1);
});

test("a position that comes late adds the distances to the search under way", async ({ page }) => {
  // Keeps the callbacks of getCurrentPosition and calls them only when the test sends "found". An
  // init script runs before the page's own code, so it has to be added before the map is opened.
  await page.addInitScript(() => {
    const waiting: PositionCallback[] = [];
    navigator.geolocation.getCurrentPosition = (tell) => void waiting.push(tell);
    addEventListener("found", () => {
      const coords = { latitude: 50.5858, longitude: 3.8895 } as GeolocationCoordinates;
      for (const tell of waiting) tell({ coords } as GeolocationPosition);
    });
  });
  await openMap(page);
  await press(page, "Rechercher");
  await expect(button(page, "Girafe réticulée")).toBeVisible();
  // Capitals must find "Lion d'Afrique" as well.
  await page.getByRole("textbox").fill("LION");
  await expect(button(page, "Girafe réticulée")).toBeHidden();
  // The position arrives while the list is already narrowed. It must add 0.4km to the lion without
  // bringing back the giraffe.
  await page.evaluate(() => dispatchEvent(new Event("found")));
  await expect(button(page, "Lion d'Afrique, 0.4km")).toBeVisible();
  await expect(button(page, "Girafe réticulée, 0.4km")).toBeHidden();
  await press(page, "Lion d'Afrique, 0.4km");
  await expect(page.getByRole("dialog").getByText("Mammifère")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();

  await page.getByRole("textbox").fill("licorne");
  await expect(page.getByText("Aucun résultat")).toBeVisible();
  // The earlier Escape closed only the place's dialog and left the search open for the next word.
  // With no dialog in the way, this one closes the search and the pins are back.
  await page.keyboard.press("Escape");
  await expect(page.getByRole("textbox")).toBeHidden();
  await expect(button(page, "Ara rouge")).toBeVisible();
});

test("the home's shortcut opens the list of its kind, which follows the language", async ({ page }) => {
  await page.goto("/");
  await press(page, "Passer");
  await press(page, "Animations");
  await expect(tab(page, "Animations")).toHaveAttribute("aria-selected", "true");
  await expect(page.getByRole("button", { name: /Maîtres du ciel.*A 11:30/ })).toBeVisible();

  await setLanguage(page, "nl-BE");
  // The open list is translated in place, "A 11:30" becoming "Om 11:30". The other tabs and the
  // pins must follow too.
  await expect(page.getByRole("button", { name: /Om 11:30/ }).first()).toBeVisible();
  await tab(page, "Restaurants").click();
  await expect(page.getByRole("button", { name: /Bamboepaviljoen/ })).toBeVisible();
  await press(page, "Kaart");
  await expect(button(page, "Geelvleugelara")).toBeVisible();
});

test("a list that comes late does not take the place of the one chosen since", async ({ page }) => {
  const restaurants = await hold(page, "/park/api/restaurants");
  // The clock is installed before the app loads, so that the test can run the app's timers by
  // hand.
  await page.clock.install();
  await openHome(page);
  await press(page, "Où manger ?");
  await tab(page, "Boutiques").click();
  const shop = page.getByRole("button", { name: "Boutique de la Savane" });
  await expect(shop).toBeVisible();
  restaurants.release();
  // Once the restaurants are stored, the late answer has arrived. Checking for their absence any
  // earlier would prove nothing.
  await expect.poll(() => stored(page, "RESTOS")).toBeTruthy();
  // The list looks for its places every second.
  for (const _look of [1, 2]) await page.clock.runFor(1000);
  await expect(page.getByRole("button", { name: "Le Baobab" })).toHaveCount(0);
  await expect(shop).toBeVisible();
});
