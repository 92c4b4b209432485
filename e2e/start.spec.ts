/*
 * Checks what a visitor meets when the app starts: the welcome, the park's colours, a mandatory
 * update, then the tabs and what lies behind the home. Checks of the start itself go to "/" and
 * see the welcome, while the others let a helper bring them to the home. Theme answers are routed
 * before the page is opened, because the app asks for them as it starts. Where the page alone
 * cannot tell, window.bench serves to read the recorded events or to prepare an answer.
 */
import type { Locator } from "@playwright/test";
import { expect, type Page, test } from "./park";
import { button, heading, hold, openHome, openHomeOfMember, tab } from "./visit";

/**
 * Gives back a pending assertion, not a boolean: it has to be awaited, and it fails the check by
 * itself.
 */
const isSelected = (page: Page, name: string) =>
  expect(tab(page, name)).toHaveAttribute("aria-selected", "true");

test("a visitor pages through the welcome, and never comes back to it", async ({ page }) => {
  await page.goto("/");
  await expect(button(page, "Passer")).toBeVisible();
  await expect(button(page, "Précédent")).toBeHidden();
  // The wheel needs the pointer over the pages. One scroll to the side stands for a swipe, and
  // "Précédent" appearing proves that it turned the page.
  await page.mouse.move(200, 400);
  await page.mouse.wheel(390, 0);
  await button(page, "Précédent").click();
  await expect(button(page, "Précédent")).toBeHidden();
  for (const title of ["Trouvez votre chemin", "Tout dans votre poche"]) {
    await button(page, "Suivant").click();
    // A ratio of 1 asks for the whole title in view, so the next press waits until the page has
    // finished sliding in.
    await expect(page.getByText(title)).toBeInViewport({ ratio: 1 });
  }
  await button(page, "Suivant").click();
  await isSelected(page, "Inspirations");
  await page.keyboard.press("Escape");
  await expect(button(page, "Passer")).toBeHidden();
  await isSelected(page, "Inspirations");
});

test("a theme that comes late colours the welcome that stands", async ({ page }) => {
  const ServiceResultData = [{ Color: "A5D6A7", SecondaryColor: "2E7D32" }];
  await page.route("**/themes", (route) => route.fulfill({ json: { ServiceResultData } }));
  // Keeps the theme back until the welcome is on screen, so the colour must reach a page that is
  // already drawn.
  const themes = await hold(page, "/themes");
  await page.goto("/");
  const next = page.getByText("Suivant");
  await expect(next).toBeVisible();
  themes.release();
  await expect(next).toHaveCSS("color", "rgb(165, 214, 167)");
});

test("a park without a theme is gold, and a member's name dark on it", async ({ page, request }) => {
  // An empty list is a successful answer without a theme, and the app must fall back on its own
  // gold.
  await page.route("**/themes", (route) => route.fulfill({ json: { ServiceResultData: [] } }));
  await openHomeOfMember(page, request);
  await expect(heading(page, "Lena")).toHaveCSS("color", "rgb(49, 49, 49)");
  await expect(page.getByText("Inspirations")).toHaveCSS("color", "rgb(184, 140, 9)");
  // The gradient lies on the parent of the text, hence the step up with "..".
  const pill = page.getByText("Faire connaissance").locator("..");
  await expect(pill).toHaveCSS("background-image", /rgb\(184, 140, 9\).*rgb\(201, 168, 69\)/);
});

test("on the smallest phone the welcome's animals keep their heads, and the texts their room", async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto("/");
  // NaN makes both comparisons fail when an element has no box. With 0, a missing text would pass
  // as lying above the button.
  const box = async (of: Locator) => (await of.boundingBox()) ?? { x: 0, y: Number.NaN, width: 0, height: 0 };
  // A picture 300 high may start at -49, since -49 + 50 is above 0, but not at -50.
  const picture = await box(page.locator("img").first());
  // The uppermost sixth is sky.
  expect(picture.y + picture.height / 6).toBeGreaterThan(0);
  const text = await box(page.getByText("Des animaux du monde entier"));
  expect(text.y + text.height).toBeLessThan((await box(button(page, "Suivant"))).y);
});

test("each tab opens its page, and a double tap opens it once", async ({ page }) => {
  await openHome(page);
  await isSelected(page, "Inspirations");
  await tab(page, "Shop").dblclick();
  await isSelected(page, "Shop");
  for (const name of ["Carte", "Animaux", "Inspirations"]) {
    await tab(page, name).click();
    await isSelected(page, name);
  }
  // Joins service and name, so "tabs" and "TabbarMapClicked" read as one word. The double tap on
  // Shop must leave a single event in the list.
  const events = await page.evaluate(() => window.bench?.events.map(({ service, name }) => service + name));
  expect(events?.filter((event) => event.startsWith("tabs"))).toEqual([
    "tabsTabbarWhereToEatClicked",
    "tabsTabbarMapClicked",
    "tabsTabbarAnimalsClicked",
    "tabsTabbarInspirationsClicked",
  ]);
  const closings = [() => button(page, "Fermer").click(), () => page.keyboard.press("Escape")];
  for (const close of closings) {
    await tab(page, "Membres").click();
    await expect(page.getByRole("dialog")).toBeVisible();
    await close();
    await expect(page.getByRole("dialog")).toBeHidden();
    // "Membres" opens a dialog over the page and is no page itself, so the tab selected before
    // must still be selected.
    await isSelected(page, "Inspirations");
  }
});

for (const outcome of ["installed", "failed"] as const) {
  test(`an update that the app cannot do without is ${outcome}, and the app opens`, async ({ page }) => {
    await page.goto("/");
    // The function runs in the browser and cannot see the test's variables, so the outcome is
    // handed over as an argument. The prepared answer takes effect with the reload.
    await page.evaluate((outcome) => {
      const update = { mandatory: true, received: 60, total: 100, outcome };
      if (window.bench) window.bench.answers = { update };
    }, outcome);
    await page.reload();
    await expect(page.getByText("Mise à jour en cours…")).toBeVisible();
    // The welcome has to wait behind the update and then appear, whether the update succeeded or
    // not.
    await expect(button(page, "Passer")).toBeHidden();
    await expect(button(page, "Passer")).toBeVisible();
  });
}

test("what has no tab is found behind the home's settings button", async ({ page }) => {
  await openHome(page);
  await button(page, "Paramètres").click();
  await button(page, "Préparer votre visite").click();
  const sheet = page.getByRole("dialog");
  const title = sheet.frameLocator("iframe").getByRole("heading", { level: 1 });
  await expect(title).toHaveText("Préparer votre visite");
  await button(page, "Fermer").last().click();
  await expect(sheet).toBeHidden();

  await button(page, "Horaires du jour").click();
  const text = page.frameLocator("iframe").getByRole("heading", { level: 2 }).first();
  await expect(text).toHaveText("En soirée");
  await button(page, "Retour").click();
  // The home's tab is selected here too, and still leads to the home.
  await tab(page, "Inspirations").click();
  await expect(button(page, "Horaires du jour")).toBeHidden();
});

test("a place tells its hours, and shows itself on the map", async ({ page }) => {
  await openHome(page);
  await button(page, "Le Baobab").click();
  await expect(page.getByText("De 11:00 à 17:30 : en semaine")).toBeVisible();
  await button(page, "Voir sur le plan").click();
  // The dialog must make way by itself, or it would cover the map it leads to.
  await expect(page.getByRole("dialog")).toBeHidden();
  await isSelected(page, "Carte");
});
