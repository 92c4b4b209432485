/*
 * Feeds the app lists with nulls, odd values or missing texts and checks that the harm stays where
 * it belongs: one entry, one page or one popup. The server's real answer is fetched and altered on
 * its way to the page, so the rest of the data is what the app normally gets. Each alteration must
 * be in place before the home is opened, because the lists may be loaded from then on. The last
 * test cuts the network instead.
 */
import { expect, type Page, test } from "./park";
import { button, expectRoute, heading, openHome, openLink, press, setLanguage, tab } from "./visit";

type Item = Record<string, unknown>;

/** Changes the list in every answer from this address, until the check takes the route away. */
const damage = (page: Page, address: string, change: (list: Item[]) => unknown[]) =>
  page.route(address, async (route) => {
    const json = await (await route.fetch()).json();
    // Answers wrap their list under one of two names. The same name is used to send it back, and
    // anything else in the envelope is dropped.
    const member = "ServiceResultData" in json ? "ServiceResultData" : "data";
    await route.fulfill({ json: { [member]: change(json[member]) } });
  });

/** No text can be drawn of it. */
const record = { odd: true };

/**
 * The text in shows proves that a list is drawn. An entry without broken gets the test with nulls
 * but not the one with a list that cannot be drawn.
 */
const lists = [
  { address: "**/park/api/news", path: "home", shows: "Bienvenue à Zuri", broken: { ContentFR: record } },
  {
    address: "**/park/api/animals",
    path: "animals",
    shows: "Ara rouge",
  },
  {
    address: "**/l/news-anonymous/*",
    path: "news",
    shows: "Deux loutres sont nées",
    broken: { title: record },
  },
];

for (const { address, path, shows, broken } of lists) {
  test(`null entries in the list of "${path}" are left out`, async ({ page }) => {
    // One null before and one after the real entries, so that code which looks at the first or the
    // last of them meets one too.
    await damage(page, address, (list) => [null, ...list, null]);
    await openHome(page);
    await openLink(page, path);
    await expect(page.getByText(shows).first()).toBeVisible();
  });

  if (!broken) continue;
  test(`a list of "${path}" that cannot be drawn costs its page alone, and not for good`, async ({
    page,
  }) => {
    // The broken field is spread last and so replaces the good one in every item.
    await damage(page, address, (list) => list.map((item) => ({ ...item, ...broken })));
    await openHome(page);
    await openLink(page, path);
    await expect(page.getByRole("alert")).toBeVisible();
    await expect(button(page, "Retour")).toBeVisible();
    // The way out is tried through the tab bar: the map must open, and the message must not follow
    // it there.
    await tab(page, "Carte").click();
    await expectRoute(page, "map/main");
    await expect(page.getByRole("alert")).toBeHidden();

    // A request may still be in the handler's hands at this moment; its errors are ignored so that
    // they do not fail the test.
    await page.unrouteAll({ behavior: "ignoreErrors" });
    // Opened afresh with whole lists, the page has to recover.
    await openHome(page);
    await openLink(page, path);
    await expect(page.getByText(shows).first()).toBeVisible();
  });
}

test("a name that is missing in one language costs its place nothing else", async ({ page }) => {
  const Name = { TextFR: null, TextNL: null, TextEN: null };
  // Only the first entry of each list loses its name, so the places looked for below are later
  // ones that kept theirs.
  for (const list of ["restaurants", "resorts", "animals"])
    await damage(page, `**/park/api/${list}`, ([first, ...others]) => [{ ...first, Name }, ...others]);
  await openHome(page);
  await expect(button(page, "Le Comptoir des Lodges")).toBeVisible();
  await openLink(page, "animals");
  await expect(page.getByText("Ara rouge").first()).toBeVisible();
});

test("a long greeting pushes the shortcuts down, and they stay off its last line", async ({ page }) => {
  const ContentFR = "Le parc est ouvert jusqu’à 18 h. ".repeat(12);
  await damage(page, "**/park/api/news", ([greeting, ...list]) => [{ ...greeting, ContentFR }, ...list]);
  await openHome(page);
  const text = await page.getByText(ContentFR.trim()).boundingBox();
  // Measures the highest edge among the parts of the shortcut and not the button's own box, since
  // a part can stick out above it.
  const top = await button(page, "Animations").evaluate((shortcut) =>
    Math.min(...[...shortcut.children].map((part) => part.getBoundingClientRect().top)),
  );
  expect(top).toBeGreaterThan((text?.y ?? 0) + (text?.height ?? 0));
});

test("a popup that cannot be drawn closes with a message, and its page stays", async ({ page }) => {
  // Hours as numbers, where the next test has them as text like "10:00:00".
  const OpeningHours = [{ StartHour: 10, EndHour: 17 }];
  await damage(page, "**/park/api/restaurants", (list) => list.map((place) => ({ ...place, OpeningHours })));
  await openHome(page);
  await press(page, "Le Baobab");
  // The message has to be dismissed first. The popup must be gone with it, while the heading of
  // the home is still there.
  await press(page.getByRole("alertdialog"), "OK");
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(heading(page, "Bienvenue !")).toBeAttached();
});

test("a popup stands hours without an end, follows the language and keeps the keyboard", async ({ page }) => {
  // One entry lacks its end and the other has nothing at all. The sheet still has to show the
  // start, without its seconds.
  const OpeningHours = [{ StartHour: "10:00:00", EndHour: null }, {}];
  await damage(page, "**/park/api/restaurants", (list) => list.map((place) => ({ ...place, OpeningHours })));
  await openHome(page);
  await press(page, "Le Baobab");
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByText("10:00")).toBeVisible();
  await setLanguage(page, "nl-BE");
  await expect(sheet.getByText("Uren")).toBeVisible();
  // One step backwards and five forwards, to run over both ends of the sheet. A count of zero
  // would mean that the focus had slipped out to the page behind.
  for (const key of ["Shift+Tab", "Tab", "Tab", "Tab", "Tab", "Tab"]) {
    await page.keyboard.press(key);
    await expect(sheet.locator(":focus")).toHaveCount(1);
  }
});

test("once the home stands, the other pages open without a network", async ({ page, context }) => {
  // The waiting begins before the home opens, so that none of the three scripts can finish unseen.
  const fetched = ["parkViews", "kitViews", "mapCanvas"].map((name) =>
    page.waitForEvent("requestfinished", (sent) => sent.url().includes(name)),
  );
  await openHome(page);
  await Promise.all(fetched);
  // Cut off only when all three have come; a page whose code was still on its way could not open.
  await context.setOffline(true);
  await tab(page, "Carte").click();
  await expect(button(page, "Ara rouge")).toBeVisible();
  await openLink(page, "settings");
  await expect(button(page, "Retour")).toBeVisible();
});
