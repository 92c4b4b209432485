// The steps of a purchase, which several checks walk.
import { readFileSync } from "node:fs";
import { type APIRequestContext, expect, type Page } from "@playwright/test";
import sharp from "sharp";
import { prepareZXingModule, readBarcodes } from "zxing-wasm/reader";
import { button, expectRoute, field, newMember, openHomeOfMember, press, radio, tab } from "../visit";

/** The shop's own tabs: the bar at the foot has one called "Membres" too. */
export const category = (page: Page, name: string) =>
  page.getByRole("tablist").filter({ hasText: "Billets" }).getByRole("tab", { name, exact: true });
export const group = (page: Page, name: string) => page.getByRole("group", { name, exact: true });
export const choose = (page: Page, name: string) => radio(page, name).click();

/** Two taps of which the second comes before anything could react to the first. */
export const doubleTap = (page: Page, name: string) =>
  button(page, name)
    .last()
    .evaluate((element: HTMLElement) => {
      element.click();
      element.click();
    });

/** A member of this check's own, on the shop's first page. */
export async function openShop(page: Page, request: APIRequestContext) {
  const member = await newMember(request);
  await openHomeOfMember(page, request, member);
  await tab(page, "Shop").click();
  await expect(tab(page, "Billets")).toBeVisible();
  return member;
}

export async function openProducts(page: Page, department: string, card: string) {
  await category(page, department).click();
  await press(group(page, card), "Voir les options");
  await expectRoute(page, "shop/products");
}

export const openProduct = (page: Page, name: string) => page.getByRole("button", { name }).click();

export async function openBasket(page: Page) {
  await page.getByRole("button", { name: /^Mon panier \([1-9]/ }).click();
  await expectRoute(page, "shop/basket");
}

/** A basket with one ticket of 31 €, to which the shop makes no offer. */
export async function fillBasket(page: Page) {
  await openProducts(page, "Billets", "Entrées d’un jour");
  await openProduct(page, "mobilité réduite");
  await press(page, "Ajouter au panier");
  await openBasket(page);
}

/** The payment button, and the address step after it. */
export async function confirmAddress(page: Page) {
  await page.getByRole("button", { name: "Passer au paiement" }).click();
  await field(page, "Code postal").fill("1000");
  await press(page.getByRole("dialog"), "Passer au paiement");
}

/** Gives the browser's tab with the hosted payment page. */
export async function openPaymentPage(page: Page) {
  const opening = page.context().waitForEvent("page");
  await confirmAddress(page);
  const hosted = await opening;
  await hosted.waitForURL(/\/pay\//);
  return hosted;
}

export async function answerPayment(hosted: Page, answer: "pay" | "refuse") {
  const choice = hosted.locator(`button[value=${answer}]`);
  await choice.click();
  await expect(choice).toBeHidden();
  await hosted.close();
}

/** The bodies of what the back end has been sent at an address by this page's member, oldest first. */
export async function bodiesSentTo(page: Page, path: string) {
  const { access_token } = await page.evaluate(() => JSON.parse(localStorage.TOKEN));
  const seen: { path: string; method: string; headers: Record<string, string>; body: unknown }[] = await (
    await page.request.get("/demo/requests")
  ).json();
  return seen
    .filter((one) => one.path.endsWith(path) && one.method !== "GET")
    .filter(({ headers }) => headers.authorization === `Bearer ${access_token}`)
    .map(({ body }) => body);
}

// Once: the reader is built anew for every other copy of its program.
const wasmBinary = readFileSync(require.resolve("zxing-wasm/reader/zxing_reader.wasm")).buffer as ArrayBuffer;
prepareZXingModule({ overrides: { wasmBinary } });

/** What a gate reads from the screen. */
export async function readCodes(page: Page) {
  const codes = await readBarcodes(await page.screenshot(), { formats: ["QRCode"] });
  return codes.map(({ text }) => text);
}

/** The 15th of January so many years back. Gives the year. */
export async function pickBirthDate(page: Page, yearsAgo: number) {
  const year = new Date().getFullYear() - yearsAgo;
  await page.getByRole("button", { name: /^\d{4}$/ }).click();
  await expect(button(page, "15")).toBeHidden();
  while (!(await button(page, String(year)).isVisible())) await press(page, "Dates précédentes");
  await press(page, String(year));
  await press(page, "15");
  await expect(page.getByText(`15/01/${year}`)).toBeVisible();
  return year;
}

/** As large as a phone takes it. */
export async function addPhoto(page: Page) {
  const create = { width: 3000, height: 4000, channels: 3, background: "orange" } as const;
  const buffer = await sharp({ create }).jpeg().toBuffer();
  const choosing = page.waitForEvent("filechooser");
  await press(page, "Ajouter une photo");
  await (await choosing).setFiles({ name: "photo.jpg", mimeType: "image/jpeg", buffer });
  await expect(button(page, "Changer la photo")).toBeVisible();
}

export async function fillNames(
  page: Page,
  { firstName, lastName }: { firstName: string; lastName: string },
) {
  await field(page, "Nom").fill(lastName);
  await field(page, "Prénom").fill(firstName);
}
