import type { APIRequestContext, Request } from "@playwright/test";
import { expect, type Page, test } from "./park";

const heading = (page: Page, name: string) => page.getByRole("heading", { name, exact: true });
const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

/** Opens the home of a visitor who has no account. */
async function openHome(page: Page) {
  await page.goto("/");
  await press(page, "Passer");
}

/** Opens the home of the demo's first member. */
async function openHomeOfMember(page: Page, request: APIRequestContext) {
  const form = {
    grant_type: "password",
    client_id: "app",
    username: "lena@wildmere.example",
    password: "Savanne-2024",
  };
  const answer = await (await request.post("/platform/app/Connect/Token", { form })).text();
  await page.addInitScript((token) => {
    // The frames of cards and web pages have no storage.
    if (window === window.top) localStorage.setItem("TOKEN", token);
  }, answer);
  await page.goto("/");
}

const setFault = (request: APIRequestContext, fault: object) => request.post("/demo/faults", { data: fault });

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
  await expect(sheet.frameLocator("iframe").getByText("Zuri").first()).toBeVisible();
});

test("a member is greeted by name, with their card and tickets, in any language", async ({
  page,
  request,
}) => {
  await openHomeOfMember(page, request);
  await expect(heading(page, "Bienvenue Lena !")).toBeVisible();
  const invitation = page.getByRole("dialog");
  await expect(invitation.getByRole("button", { name: "Lier la carte à un compte" })).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(invitation).toBeHidden();
  await expect(page.getByRole("button", { name: "Lier une carte" })).toContainText("1");
  await expect(page.getByText("Ticket d’un jour")).toHaveCount(1);

  await page.evaluate(() => window.bench?.setLanguage("nl-BE"));
  await expect(heading(page, "Welkom Lena!")).toBeVisible();
  await expect(page.getByRole("button", { name: "Toon de QR-code" })).toHaveCount(1);
  await expect(page.getByText("Dagticket")).toHaveCount(1);
  await press(page, "Bamboepaviljoen");
  await expect(page.getByRole("dialog").getByText("Uren")).toBeVisible();
});

test("the news are asked for first and once, and the rest of the home follows them", async ({
  page,
  request,
}) => {
  const asked: Request[] = [];
  page.on("request", (sent) => sent.resourceType() === "xhr" && asked.push(sent));
  await openHomeOfMember(page, request);
  await expect(page.getByRole("button", { name: "Le Baobab" })).toBeAttached();
  const paths = () => asked.map((sent) => new URL(sent.url()).pathname);
  await expect.poll(paths).toContainEqual(expect.stringMatching(/translations$/));
  expect(paths().lastIndexOf("/park/api/news")).toBe(0);
  expect(asked[0].headers().authorization).toMatch(/^Bearer ./);
});

test("slow news leave placeholders until they come, lost ones for good", async ({ page, request }) => {
  const placeholders = page.getByRole("progressbar");
  await setFault(request, { path: "/park/api/news", mode: "slow", ms: 1500 });
  await openHome(page);
  await expect(placeholders).toBeVisible();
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
