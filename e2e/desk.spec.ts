/*
 * Checks the wide layout, in which the app runs in an iframe beside a bench of controls. The test
 * presses on the bench and looks for the effect inside the frame, and at the end swaps the framed
 * app for another host.
 */
import { expect, test } from "./park";
import { button, expectRoute, press } from "./visit";

test.use({ viewport: { width: 1440, height: 800 }, hasTouch: false });

test("on a laptop the app lies in a phone's frame, and the bench beside it works it", async ({ page }) => {
  await page.goto("/");
  // The body of the frame serves the helpers as the place to search, so that a press lands in the
  // app and not on the bench.
  const phone = page.frameLocator("iframe[title=Wildmere]").locator("body");
  const bench = page.getByRole("complementary");
  await press(phone, "Passer");
  await expectRoute(page, "home/main");
  expect(await phone.boundingBox()).toMatchObject({ width: 390, height: 760 });

  await press(bench, "news");
  await expect(phone.getByText("Deux loutres sont nées")).toBeVisible();
  await press(bench, "Back button");
  await expectRoute(page, "home/main");
  await press(bench, "Message");
  await press(phone.getByRole("alertdialog"), "OK");
  await press(bench, "Nederlands");
  await expect(button(phone, "Instellingen")).toBeVisible();
  await press(bench, "Scan");
  await expect(bench.getByRole("status")).toHaveText("No scanner is open");
  await bench.getByLabel("google").selectOption("failed");
  // The choice is kept on the outer window, as the only answer set.
  expect(await page.evaluate(() => window.bench?.answers)).toEqual({ google: "failed" });

  await bench.getByRole("link", { name: "The kit in another app" }).click();
  await expect(phone.getByText("L’hôte du kit")).toBeVisible();
});

test.describe("in a Dutch browser", () => {
  test.use({ locale: "nl-BE" });

  test("the kit begins in Dutch", async ({ page }) => {
    await page.goto("/kit");
    const phone = page.frameLocator("iframe[title=Wildmere]");
    await expect(phone.getByText("De gastheer van de kit")).toBeVisible();
  });
});
