/*
 * Browser tests of the animals tab: the sheet of one animal and its place on the map, the search
 * by letter and name in French and Dutch, and a list so long that only part of it is built. A
 * shared helper opens the tab and returns on its title alone, so it also works while the list is
 * still held back. A hold or a replaced answer has to be in place before that helper runs.
 */
import { expect, type Page, test } from "./park";
import { button, hold, openHome, press, setLanguage, tab } from "./visit";

async function openAnimals(page: Page) {
  await openHome(page);
  await tab(page, "Animaux").click();
  await expect(page.getByText("Nos animaux")).toBeVisible();
}

test("an animal tells of itself, and where it lives", async ({ page }) => {
  // The visitor is faster than the park's answers.
  const animals = await hold(page, "/park/api/animals");
  await openAnimals(page);
  await expect(button(page, "Ara rouge")).toBeHidden();
  animals.release();
  await press(page, "Ara rouge");
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByRole("heading", { name: "Ara rouge" })).toBeVisible();
  await expect(sheet.getByText("Oiseau")).toBeVisible();
  await press(page, "Voir sur le plan");
  await expect(tab(page, "Carte")).toHaveAttribute("aria-selected", "true");
  await expect(button(page, "Ara rouge")).toBeInViewport();
  await expect(button(page, "Canard colvert")).toHaveCount(0);

  await tab(page, "Animaux").click();
  await expect(button(page, "Canard colvert")).toBeVisible();
});

test("the animals are found by letter and by name, in the visitor's language", async ({ page }) => {
  await openAnimals(page);
  await press(page, "Rechercher");
  const letters = page.getByRole("heading");
  await expect(letters.first()).toHaveText("A");
  // Without exact, the name would match any heading that contains an "a", in either case.
  await expect(page.getByRole("heading", { name: "A", exact: true })).toHaveCount(1);

  await page.getByRole("textbox").fill("PANDA");
  // An array asks for exactly these headings, so any other letter still on the page fails the
  // test.
  await expect(letters).toHaveText(["P"]);
  await page.getByRole("textbox").fill("");
  await expect(page.getByRole("heading", { name: "A", exact: true })).toHaveCount(1);
  await page.getByRole("textbox").fill("licorne");
  await expect(letters).toHaveCount(0);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("textbox")).toBeHidden();
  await expect(button(page, "Ara rouge")).toBeInViewport();

  await setLanguage(page, "nl-BE");
  await expect(page.getByText("Onze dieren")).toBeVisible();
  await expect(button(page, "Afrikaanse leeuw")).toBeInViewport();

  await press(page, "Zoeken");
  await page.getByRole("textbox").fill("Koraalteenboomkikker");
  await button(page, "Koraalteenboomkikker").last().click();
  const name = page.getByRole("dialog").getByRole("heading", { name: "Koraalteenboomkikker" });
  const { height = 0 } = (await name.boundingBox()) ?? {};
  expect(height, "one word on one line").toBeLessThan(30);
});

test("a wall of five hundred animals holds only those near the screen", async ({ page }) => {
  await page.route("**/park/api/animals", async (route) => {
    const response = await route.fetch();
    const { ServiceResultData: known } = await response.json();
    const many = Array.from({ length: 500 }, (_, number) => {
      // The padding makes 7 into "007", so that sorting the names as text keeps the order of the
      // numbers.
      const name = `Animal ${String(number).padStart(3, "0")}`;
      const letter = { TextFR: "A", TextNL: "A", TextEN: "A" };
      // The few known animals are repeated by the modulo to fill in the other fields; name and
      // slug are replaced to keep the entries distinct.
      return {
        ...known[number % known.length],
        Slug: name,
        Name: { TextFR: name, TextNL: name, TextEN: name },
        ReferredLetter: letter,
      };
    });
    await route.fulfill({ response, json: { ServiceResultData: many } });
  });
  await openAnimals(page);
  const tiles = page.getByRole("button", { name: /^Animal/ });
  await expect(button(page, "Animal 000")).toBeVisible();
  // count() does not wait, so the first tile has to be visible before this line.
  expect(await tiles.count()).toBeLessThan(60);
  // The wheel scrolls whatever lies under the pointer, so the pointer goes over the list first.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 100_000);
  await expect(button(page, "Animal 498")).toBeInViewport();
  await expect(button(page, "Animal 000")).toHaveCount(0);
});
