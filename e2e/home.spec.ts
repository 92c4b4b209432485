import type { Request } from "@playwright/test";
import { ActionTypes } from "../platform-client/enums";
import { expect, test } from "./park";
import {
  button,
  expectRoute,
  heading,
  hold,
  openHome,
  openHomeOfMember,
  press,
  pressBack,
  setFault,
  setLanguage,
  store,
} from "./visit";

test("a visitor finds news, a restaurant and the park's pages", async ({ page }) => {
  await openHome(page);
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await expect(page.getByText("Carte de membre")).toBeHidden();
  await expect(page.getByRole("alertdialog")).toBeHidden();

  await press(page, "Le Baobab");
  const sheet = page.getByRole("dialog");
  await expect(sheet.getByRole("heading", { name: "Le Baobab" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();

  await press(page, "Faire connaissance");
  const website = page.getByRole("dialog", { name: "Page web" });
  await expect(website.frameLocator("iframe").getByText("Zuri").first()).toBeVisible();
});

test("a member is greeted by name, with their card and tickets, in any language", async ({
  page,
  request,
}) => {
  await openHomeOfMember(page, request);
  await expect(heading(page, "Bienvenue Lena !")).toBeVisible();
  const invitation = page.getByRole("dialog", { name: /cartes de membre à attribuer/ });
  await expect(invitation.getByRole("button", { name: "Lier la carte à un compte" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(invitation).toBeHidden();
  await expect(page.getByRole("button", { name: "Lier une carte" })).toContainText("1");
  await expect(page.getByText("Ticket d’un jour")).toHaveCount(1);

  await setLanguage(page, "nl-BE");
  await expect(heading(page, "Welkom Lena!")).toBeVisible();
  await expect(page.getByRole("button", { name: "Toon de QR-code" })).toHaveCount(1);
  await expect(page.getByText("Dagticket")).toHaveCount(1);
  await press(page, "Bamboepaviljoen");
  await expect(page.getByRole("dialog").getByText("Uren")).toBeVisible();
});

test("a page that has no Dutch address opens in French", async ({ page }) => {
  await page.route("**/park/api/news", async (route) => {
    const response = await route.fetch();
    const { ServiceResultData: news } = await response.json();
    await route.fulfill({
      json: { ServiceResultData: news.map((card: object) => ({ ...card, UrlNL: null })) },
    });
  });
  await openHome(page);
  await setLanguage(page, "nl-BE");
  await press(page, "Maak kennis");
  const website = page.getByRole("dialog").frameLocator("iframe");
  await expect(website.getByRole("heading", { level: 1 })).toHaveText("Bienvenue à Zuri");
});

test("back from all the restaurants the home stands where it was left", async ({ page }) => {
  await openHome(page);
  const all = button(page, "Tous les restaurants");
  await expect(all).not.toBeInViewport();
  await all.click();
  await expectRoute(page, "map/list");
  await pressBack(page);
  await expect(all).toBeInViewport();
});

test("a member's home does what the notification that started the app asks for, once", async ({
  page,
  request,
}) => {
  const launchNotification = { actionType: ActionTypes.OPENVOUCHER, actionId: "1" };
  await store(page, { bench: JSON.stringify({ launchNotification }) });
  await openHomeOfMember(page, request);
  const sheet = page.getByRole("dialog");
  await expect(sheet).toContainText("Une carte à gratter pour vous");
  await page.keyboard.press("Escape");
  await expect(sheet).toBeHidden();
  await press(page, "Paramètres");
  await pressBack(page);
  await expect(sheet).toContainText("cartes de membre à attribuer");
});

test("the news are asked for first, nothing twice, and the rest of the home follows them", async ({
  page,
  request,
}) => {
  const asked: Request[] = [];
  page.on("request", (sent) => sent.resourceType() === "xhr" && asked.push(sent));
  await openHomeOfMember(page, request);
  await expect(page.getByRole("button", { name: "Le Baobab" })).toBeAttached();
  const paths = () => asked.map((sent) => new URL(sent.url()).pathname);
  for (const last of [/translations$/, /GantnerProfile$/, /interestPoints$/]) {
    await expect.poll(paths).toContainEqual(expect.stringMatching(last));
  }
  expect(paths()[0]).toBe("/park/api/news");
  expect(paths()).toEqual([...new Set(paths())]);
  expect(asked[0].headers().authorization).toMatch(/^Bearer ./);
});

test("slow news leave placeholders until they come, lost ones for good", async ({ page, request }) => {
  const placeholders = page.getByRole("progressbar");
  const news = await hold(page, "/park/api/news");
  await openHome(page);
  await expect(placeholders).toBeVisible();
  news.release();
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await expect(placeholders).toBeHidden();

  await setFault(request, { path: "/park/api/news", mode: "refuse", status: 500 });
  await page.evaluate(() => localStorage.clear());
  await openHome(page);
  await page.waitForLoadState("networkidle");
  await expect(placeholders).toBeVisible();
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("a picture that cannot be fetched leaves no broken sign", async ({ page }) => {
  await page.route("**/img/**", (route) => route.abort());
  await openHome(page);
  const picture = page.getByRole("button", { name: "Le Baobab" }).locator("img");
  await expect(picture).toBeAttached();
  await expect(picture).toBeHidden();
});

test("without a network the home says so, and shows what it had", async ({ page, context }) => {
  await openHome(page);
  await expect(heading(page, "Bienvenue !")).toBeVisible();
  await press(page, "Paramètres");
  await expect(heading(page, "Bienvenue !")).toBeHidden();
  await context.setOffline(true);
  await page.keyboard.press("Escape");
  await expect(page.getByRole("alertdialog")).toContainText("Vérifiez votre connexion internet.");
  await page.getByRole("alertdialog").getByRole("button").click();
  await expect(heading(page, "Bienvenue !")).toBeVisible();
});

test("without a network a member hears of it once, and finds the home as they left it", async ({
  page,
  request,
  context,
}) => {
  await openHomeOfMember(page, request);
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByText("Ticket d’un jour")).toHaveCount(1);
  const place = () => button(page, "Le Baobab").boundingBox();
  const before = await place();
  await press(page, "Paramètres");
  await expect(heading(page, "Bienvenue Lena !")).toBeHidden();

  await context.setOffline(true);
  const lost = page.waitForEvent("requestfailed", (sent) => sent.url().includes("GantnerProfile"));
  await page.keyboard.press("Escape");
  expect(await place()).toEqual(before);
  await lost;
  await press(page.getByRole("alertdialog"), "OK");
  await expect(page.getByRole("alertdialog")).toBeHidden();
});

test("a row of places holds its room until they come", async ({ page }) => {
  const restaurants = await hold(page, "/park/api/restaurants");
  await openHome(page);
  const lastTitle = page.getByRole("heading").last();
  await expect(page.getByRole("heading").nth(3)).toBeAttached();
  const before = await lastTitle.boundingBox();
  restaurants.release();
  await expect(button(page, "Le Baobab")).toBeAttached();
  expect((await lastTitle.boundingBox())?.y).toBeCloseTo(before?.y ?? 0, -0.5);
});
