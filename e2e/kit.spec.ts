import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";

type Payload = Parameters<NonNullable<Window["bench"]>["deliverPush"]>[0];

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();
const push = (page: Page, payload: Payload) =>
  page.evaluate((sent) => window.bench?.deliverPush(sent), payload);
const expectRoute = (page: Page, route: string) =>
  expect.poll(() => page.evaluate(() => window.bench?.route)).toBe(`/fr-BE/${route}`);

const signIn = async (page: Page) => {
  await press(page, "Se connecter");
  await expect(page.getByText("Lena Peeters")).toBeVisible();
};

test.beforeEach(async ({ page }) => {
  await page.goto("/kit");
  await expect(page.getByText("L’hôte du kit")).toBeVisible();
});

test("the tabs lead to the modules, and leave a page that wants the whole screen", async ({ page }) => {
  const news = page.getByRole("tab", { name: "Actualités" });
  await news.click();
  await expectRoute(page, "news/news");
  await expect(news).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("Deux loutres sont nées")).toBeVisible();
  await page.getByRole("button", { name: "Deux loutres sont nées" }).click();
  await expect(page.getByRole("dialog")).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(page.getByRole("dialog")).toBeHidden();
  await page.keyboard.press("Escape");
  await press(page, "Saisir un ticket de caisse");
  await expectRoute(page, "home/manually");
  await expect(page.getByRole("tablist")).toBeHidden();
});

test("a page opened without a network comes with the network", async ({ page, context }) => {
  await context.setOffline(true);
  await page.getByRole("tab", { name: "Actualités" }).click();
  await expect(page.getByRole("progressbar")).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText("Deux loutres sont nées")).toBeVisible();
});

test("a receipt gives its points once, and every refusal says so", async ({ page, request }) => {
  const alert = page.getByRole("alertdialog");
  const send = async (answer: string) => {
    await press(page, "Recevoir mes points");
    await expect(alert).toContainText(answer);
    await alert.getByRole("button").click();
  };
  const typeCode = async (code: string) => {
    await press(page, "Saisir un ticket de caisse");
    await page.getByRole("textbox").first().click();
    await page.keyboard.type(code);
  };
  await typeCode("WILDMERELION202");
  await press(page, "Recevoir mes points");
  await expect(page.getByRole("alert")).toHaveText("Ce code est incomplet");
  await page.getByRole("textbox").last().fill("2025");
  await send("Une erreur est survenue");

  await press(page, "Fermer");
  await signIn(page);
  await typeCode("WILDMERELION2025");
  const path = `/platform/${ApiEndpoints.POST_L_TICKET}`;
  await request.post("/demo/faults", { data: { path, mode: "refuse", status: 404 } });
  await send("Une erreur est survenue");
  await request.post("/demo/faults", { data: { path, mode: "none" } });
  await send("Vos points ont été ajoutés");
  await send("déjà été enregistré");
});

test("a notification does what it asks for", async ({ page }) => {
  await signIn(page);
  await push(page, { actionType: "0", title: "Bonjour", message: "Le parc ouvre à 10 h." });
  await expect(page.getByRole("alertdialog")).toContainText("Le parc ouvre à 10 h.");
  await page.getByRole("alertdialog").getByRole("button").click();

  const scanned = { "1": "8", "2": "8", "3": "9" };
  const benefits = { "1": "205", "2": "121", "3": "101" };
  for (const [actionType, actionId] of Object.entries(benefits)) {
    await push(page, { actionType, actionId });
    await expectRoute(page, "benefits/details");
    await push(page, { actionType: scanned[actionType as keyof typeof scanned] });
    await expectRoute(page, "host/main");
  }
  const popups: Payload[] = [
    { actionType: "4", actionId: "301" },
    { actionType: "5", actionId: "501" },
    { actionType: "6", points: 50 },
  ];
  for (const payload of popups) {
    await push(page, payload);
    await expect(page.getByRole("dialog")).toBeVisible();
    await page.keyboard.press("Escape");
    await expect(page.getByRole("dialog")).toBeHidden();
  }
});

test("every popup of the kit opens and closes", async ({ page }) => {
  await page.clock.install();
  await press(page, "Les fenêtres");
  await expect(page.getByRole("button", { name: "Code QR" })).toBeVisible();
  for (const name of await page.getByRole("button").allInnerTexts()) {
    await press(page, name);
    await expect(page.getByRole("dialog")).toBeVisible();
    await page.keyboard.press("Escape");
    await page.clock.runFor(1000);
    await expect(page.getByRole("dialog")).toBeHidden();
  }
  await press(page, "Activer la double authentification");
  await expect(page.getByRole("dialog", { name: "Protégez mieux votre compte" })).toBeFocused();
  await press(page, "Activer");
  await expect(page.getByText("Choix reçus : 1")).toBeVisible();
});

test("the second consent scheme holds from the next start", async ({ page, request }) => {
  await page.getByRole("radio", { name: "Second" }).click();
  await press(page, "Redémarrer");
  await signIn(page);
  await press(page, "Les consentements");
  const validate = page.getByRole("button", { name: "Créer mon compte" });
  await expect(page.getByRole("checkbox")).toHaveCount(6);
  await expect(validate).toBeDisabled();

  await page.getByText("conditions générales").click();
  await expect(page.frameLocator("iframe").getByRole("heading").first()).toBeVisible();
  await press(page, "Retour");
  await page.getByRole("checkbox").first().click();
  await validate.click();
  await expect(validate).toBeEnabled();
  const requests: { method: string; path: string }[] = await (await request.get("/demo/requests")).json();
  const saved = requests.filter(
    ({ method, path }) => method === "PUT" && path.includes(ApiEndpoints.PUT_TX_OPTIN),
  );
  expect(saved).toHaveLength(5);
});
