// What the checks of the benefits share: a member with coins, tabs, tiles, and a finger.
import { type APIRequestContext, expect, type Locator, type Page } from "@playwright/test";
import { ApiEndpoints } from "../../platform-client/ApiEndpoints";
import { pressAtRest } from "../visit";
import { newCustomer } from "./orders";

/** A new member, welcomed with 50 points, who has made these purchases: a point for each euro, and a stamp for each purchase. */
export async function shopper(request: APIRequestContext, ...purchases: number[]) {
  const { member, token, ask, spend } = await newCustomer(request);
  for (const amount of purchases) await spend(amount);
  const code: string = (await ask(ApiEndpoints.GET_TX_USER)).loyaltyCard.code;
  return { member, token, code };
}

export const categoryTab = (page: Page, name: string) =>
  page.getByRole("tab", { name: new RegExp(`^(mes|boosters) .*${name}`, "i") });

/** The tab is bold, and the pages have come so far that the bar lies under it. */
async function expectTab(page: Page, name: string) {
  await expect(categoryTab(page, name)).toHaveAttribute("aria-selected", "true");
  const left = async (of: Locator) => (await of.boundingBox())?.x ?? Number.NaN;
  await expect
    .poll(async () => (await left(page.getByTestId("tab-bar"))) - (await left(categoryTab(page, name))))
    .toBeCloseTo(0, 0);
}

/** Waits for the glide to end: a press on a page that still moves would stop it. */
export async function openTab(page: Page, name: string) {
  await categoryTab(page, name).click();
  await expectTab(page, name);
}

/** Tab and bar name the category, and the page in the window has this tile. */
export async function expectCategory(page: Page, name: string, tile: string) {
  await expectTab(page, name);
  await expect(page.getByRole("button", { name: tile }).first()).toBeInViewport({ ratio: 0.5 });
}

/** Its tile, whose name goes on with the price and the lock. */
export const benefit = (page: Page, title: string) =>
  page.getByRole("button", { name: new RegExp(`^${title}(,|$)`) });

export const pressTile = (page: Page, name: string, place = 0) => pressAtRest(benefit(page, name).nth(place));

export const qrCode = (page: Page) => page.getByRole("img", { name: /^QR / });

export async function shownCode(page: Page) {
  return (await qrCode(page).getAttribute("aria-label"))?.slice("QR ".length) ?? "";
}

type Point = [x: number, y: number];

/** One finger, from point to point. It rests on the way for whatever else is to happen meanwhile. */
export async function stroke(page: Page, ...steps: (Point | (() => Promise<void>))[]) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove", [x, y]: number[]) =>
    session.send("Input.dispatchTouchEvent", { type, touchPoints: [{ x, y }] });
  for (const [index, step] of steps.entries()) {
    await (typeof step === "function" ? step() : touch(index ? "touchMove" : "touchStart", step));
  }
  await session.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await session.detach();
}

/** The finger rests before it leaves: on a busy machine the pages would glide on past the next one. */
export function swipe(page: Page, to: "next" | "previous") {
  const along = Array.from({ length: 11 }, (_, step): Point => [345 - step * 30, 230]);
  return stroke(page, ...(to === "next" ? along : along.reverse()), () => page.waitForTimeout(60));
}
