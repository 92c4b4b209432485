/*
 * Tries the framework on its gallery, without the park's pages: navigation, links, popups,
 * messages and widgets. Every test starts from the open gallery; where the page alone does not
 * tell, the current route is read from window.bench, and the last test reloads with a switch that
 * puts it in the address bar.
 */
import { expect, type Page, test } from "./park";
import { openLink, press, setLanguage } from "./visit";

const route = (page: Page) => page.evaluate(() => window.bench?.route);

test.beforeEach(async ({ page }) => {
  await page.goto("/gallery");
  await expect(page.getByText("Galerie")).toBeVisible();
});

test("a visitor walks between pages with their parameters, and back", async ({ page }) => {
  await press(page, "Voir la loutre");
  await expect(page.getByText('{"animal":"otter"}')).toBeVisible();
  await press(page, "Retour avec le renard");
  await expect(page.getByText('{"animal":"fox"}')).toBeVisible();
  await press(page, "Les composants");
  // Polled, because the route is a plain value read once per call and may change a moment after
  // the press.
  await expect.poll(() => route(page)).toBe("/fr-BE/widgets/main");
  // Escape does the work of the back button and leads to the page from which the widgets were
  // opened.
  await page.keyboard.press("Escape");
  await expect.poll(() => route(page)).toBe("/fr-BE/walk/main");
});

test("a link opens its page, and the language changes on the spot", async ({ page }) => {
  await openLink(page, "walk/details?animal=lion");
  // Parameters from a link arrive as a list of keys and values, whereas the walk above hands over
  // an object.
  await expect(page.getByText('[{"key":"animal","value":"lion"}]')).toBeVisible();
  await setLanguage(page, "nl-BE");
  await expect(page.getByRole("button", { name: "Terug", exact: true })).toBeVisible();
  // Only the language in the route changes; the page stays the same.
  await expect.poll(() => route(page)).toBe("/nl-BE/walk/details");
});

test("a popup's choice opens the next one, which stays", async ({ page }) => {
  await press(page, "Ouvrir une fenêtre");
  await press(page, "La suivante");
  // The closing of the first popup must not take the second with it.
  await expect(page.getByRole("dialog")).toContainText("La suivante");
  await press(page, "Fermer");
  await expect(page.getByRole("dialog")).toBeHidden();
});

test("a sheet is no higher than the keyboard leaves room, but for what lies above the window", async ({
  page,
}) => {
  await press(page, "Fenêtres du kit");
  await press(page, "Plus haut que l’écran");
  const sheet = page.getByRole("dialog");
  const edges = () =>
    sheet.evaluate((element) => {
      const { top, bottom } = element.getBoundingClientRect();
      return [Math.round(top), Math.round(bottom)];
    });
  // Polled until the sheet has finished moving. It is 928 high, from -84 to 844, so 84 of it lie
  // above the window.
  await expect.poll(edges).toEqual([-84, 844]);
  // As the frame does on an iPhone. A browser's keyboard is none of its business.
  await sheet.locator("..").evaluate((frame: HTMLElement) => {
    frame.style.paddingBottom = "300px";
  });
  // The padding of 300 lifts the lower edge from 844 to 544 while the upper one stays, so the
  // sheet shrinks to 628 and is not pushed further up.
  expect(await edges()).toEqual([-84, 544]);
});

test("a message slides in and is gone after its time", async ({ page }) => {
  await press(page, "Montrer un message");
  // Being visible would not be enough here, as a message outside the window counts as visible too.
  await expect(page.getByRole("status")).toBeInViewport();
  await expect(page.getByRole("status")).toBeHidden();
});

test("the widgets answer to a finger", async ({ page }) => {
  await press(page, "Les composants");
  await press(page, "Bounce");
  await press(page, "Button");
  await expect(page.getByText("Pressé : 2")).toBeVisible();
  // Fox on, lion on, fox off: what remains is the lion, shown by its index 0.
  await page.getByRole("checkbox", { name: "Renard" }).click();
  await page.getByRole("checkbox", { name: "Lion" }).click();
  await page.getByRole("checkbox", { name: "Renard" }).click();
  await expect(page.getByText("Choisi : [0]")).toBeVisible();
  await page.getByRole("radio", { name: "Loutre" }).click();
  await expect(page.getByRole("radio", { name: "Loutre" })).toBeChecked();
  await press(page, "Encore des composants");
  await expect(page.getByText("40 €")).toBeVisible();
  const slider = page.getByRole("slider");
  const { width = 0, height = 0 } = (await slider.boundingBox()) ?? {};
  // One pixel inside the right end, which must give the highest value; exactly on the width the
  // click would miss the slider.
  await slider.click({ position: { x: width - 1, y: height / 2 } });
  await expect(page.getByText("100 €")).toBeVisible();
  await expect(page.getByText("Choisi : 100")).toBeVisible();
  await press(page, "Remettre à zéro");
  await expect(page.getByText("40 €")).toBeVisible();
});

test("on the web branch the address follows, and the browser's own button goes back", async ({ page }) => {
  // Loads the gallery again with the switch, as the start before each test leaves it out.
  await page.goto("/gallery?web-branch");
  await press(page, "Voir la loutre");
  await expect(page).toHaveURL(/\/fr-BE\/walk\/details$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/fr-BE\/walk\/main$/);
  await press(page, "Ouvrir une fenêtre");
  await expect(page.getByRole("dialog")).toBeVisible();
  // A click in the corner, outside the popup, closes it.
  await page.mouse.click(5, 5);
  await expect(page.getByRole("dialog")).toBeHidden();
});
