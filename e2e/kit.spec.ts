/*
 * Drives the kit through its pages in a real browser: tabs and routes, a start without a network,
 * receipt codes, popups and the second consent scheme. The hook before the tests opens the kit
 * without a token, so a test that needs a member signs in by the button or opens the kit again
 * with a token. Pages are worked through their visible French texts and roles, while faults are
 * set on the platform's paths through `request`.
 */
import { ApiEndpoints } from "../platform-client/ApiEndpoints";
import { expect, type Page, test } from "./park";
import {
  button,
  dialog,
  expectAlert,
  expectRoute,
  newMember,
  openKit,
  press,
  refuse,
  setFault,
  tab,
  tokenOf,
  watchRequests,
} from "./visit";

const signIn = async (page: Page) => {
  await press(page, "Se connecter");
  await expect(page.getByText("Lena Peeters")).toBeVisible();
};

test.beforeEach(({ page }) => openKit(page));

test("the tabs lead to the modules, and leave a page that wants the whole screen", async ({ page }) => {
  const news = tab(page, "Actualités");
  await news.click();
  await expectRoute(page, "news/news");
  await expect(news).toHaveAttribute("aria-selected", "true");
  await expect(page.getByText("Deux loutres sont nées")).toBeVisible();
  await page.getByRole("button", { name: "Deux loutres sont nées" }).click();
  await expect(dialog(page)).toBeVisible();
  await page.keyboard.press("Escape");
  await expect(dialog(page)).toBeHidden();
  await page.keyboard.press("Escape");
  await press(page, "Saisir un ticket de caisse");
  await expectRoute(page, "home/manually");
  await expect(page.getByRole("tablist")).toBeHidden();
});

test("a page opened without a network comes with the network", async ({ page, context }) => {
  await context.setOffline(true);
  await tab(page, "Actualités").click();
  // Nothing is pressed or reloaded after the network returns, so the waiting page has to fetch its
  // list by itself.
  await expect(page.getByRole("progressbar")).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByText("Deux loutres sont nées")).toBeVisible();
});

test("a receipt gives its points once, and every refusal says so", async ({ page, request }) => {
  const send = async (answer: string) => {
    await press(page, "Recevoir mes points");
    await expectAlert(page, answer);
  };
  const typeCode = async (code: string) => {
    await press(page, "Saisir un ticket de caisse");
    await page.getByRole("textbox").first().click();
    await page.keyboard.type(code);
  };
  // Fifteen characters, one short of the sixteen of WILDMERELION2025. Filling the last field with
  // "2025" completes the code, and as nobody has signed in yet, sending it still ends in an error.
  await typeCode("WILDMERELION202");
  await press(page, "Recevoir mes points");
  await expect(page.getByRole("alert")).toHaveText("Ce code est incomplet");
  await page.getByRole("textbox").last().fill("2025");
  await send("Une erreur est survenue");

  await press(page, "Fermer");
  await signIn(page);
  await typeCode("WILDMERELION2025");
  // The 404 must leave the typed code in place: the next two sends type nothing. The first of
  // them, with the fault lifted, earns the points, and the second meets the refusal of a code
  // already used.
  await refuse(request, ApiEndpoints.POST_L_TICKET, { status: 404 });
  await send("Une erreur est survenue");
  await setFault(request, { path: `/platform/${ApiEndpoints.POST_L_TICKET}`, mode: "none" });
  await send("Vos points ont été ajoutés");
  await send("déjà été enregistré");
});

test("every popup of the kit opens and closes", async ({ page }) => {
  // Installed before a popup opens, so that `runFor` below can fire the timers of its closing
  // without a second of real waiting.
  await page.clock.install();
  await press(page, "Les fenêtres");
  // `allInnerTexts` does not wait, so the list has to be on screen before its names are read. They
  // are read once, which keeps the buttons inside the popups out of the loop.
  await expect(page.getByRole("button", { name: "Code QR" })).toBeVisible();
  for (const name of await page.getByRole("button").allInnerTexts()) {
    await press(page, name);
    await expect(dialog(page)).toBeVisible();
    await page.keyboard.press("Escape");
    await page.clock.runFor(1000);
    await expect(dialog(page)).toBeHidden();
  }
  await press(page, "Activer la double authentification");
  await expect(page.getByRole("dialog", { name: "Protégez mieux votre compte" })).toBeFocused();
  await press(page, "Activer");
  await expect(page.getByText("Choix reçus : 1")).toBeVisible();
});

test("the second consent scheme holds from the next start", async ({ page, request }) => {
  await openKit(page, {}, await tokenOf(request, await newMember(request)));
  await press(page, "Général");
  await page
    .getByRole("group", { name: "Modèle de consentement" })
    .getByRole("radio", { name: "Second" })
    .click();
  // The wait begins before the press; begun after it, it could miss a load that is already over.
  const restarted = page.waitForEvent("load");
  await press(page, "Redémarrer");
  await restarted;
  await expect(page.getByText("Modèle de consentement (Second)")).toBeVisible();
  await expect(button(page, "Se déconnecter")).toBeVisible();
  await press(page, "Les consentements");
  const validate = button(page, "Créer mon compte");
  await expect(page.getByRole("checkbox")).toHaveCount(7);
  await expect(validate).toBeDisabled();

  await page.getByText("conditions générales").click();
  await expect(page.frameLocator("iframe").getByRole("heading").first()).toBeVisible();
  await press(page, "Retour");
  await page.getByRole("checkbox").first().click();
  const sent = watchRequests(page, ApiEndpoints.PUT_TX_OPTIN);
  await validate.click();
  // The count below is taken once, without retrying, so it has to wait for the button to be
  // enabled again.
  await expect(validate).toBeEnabled();
  expect(sent.filter((one) => one.method() === "PUT")).toHaveLength(6);
});
