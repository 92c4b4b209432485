// How long a visitor waits for the home, beside an empty page of the same toolkit; how much script that
// takes; and whether the long lists keep up with a finger.
import { type Browser, chromium, type Page } from "@playwright/test";
import { openPark } from "../e2e/openPark";

/** Single starts differ by a tenth and more: it takes so many for a median that holds. */
const ROUNDS = 31;
const ANIMALS = 500;
const phone = { viewport: { width: 390, height: 844 }, locale: "fr-BE", hasTouch: true };

/** The script runner marks functions with this helper, which a page does not have. */
const helper = "globalThis.__name = (value) => value;";

interface Opening {
  milliseconds: number;
  /** Compressed script loaded until then, in KB. */
  kilobytes: number;
}

/** Opens an address as on a first visit, and waits until the page shows a text. */
async function open(browser: Browser, address: string, awaited: string): Promise<Opening> {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Network.enable");
  const scripts = new Set<string>();
  let bytes = 0;
  session.on(
    "Network.responseReceived",
    ({ requestId, type }) => type === "Script" && scripts.add(requestId),
  );
  session.on("Network.loadingFinished", ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  await page.addInitScript(helper);
  // In the page itself, so that the browser's remote control does not count.
  await page.addInitScript(watch, { awaited, skip: "Passer" });
  await page.goto(address, { waitUntil: "commit" });
  const shown = await page.waitForFunction(() => (window as unknown as { shownAfter?: number }).shownAfter);
  const opening = { milliseconds: Number(await shown.jsonValue()), kilobytes: bytes / 1024 };
  await context.close();
  return opening;
}

/** Presses "skip" as soon as it shows, and notes when the awaited text stands. */
function watch({ awaited, skip }: { awaited: string; skip: string }) {
  let hasSkipped = false;
  const look = () => {
    const texts = document.body?.textContent ?? "";
    if (texts.includes(awaited)) {
      Object.assign(window, { shownAfter: performance.now() });
      return;
    }
    if (!hasSkipped && texts.includes(skip)) {
      const label = [...document.querySelectorAll<HTMLElement>("div, span")].find(
        (element) => element.textContent === skip && element.childElementCount === 0,
      );
      label?.click();
      hasSkipped = Boolean(label);
    }
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}

const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** The longest time in which the page could not answer, while something is done to it. */
async function longestTask(page: Page, act: () => Promise<void>) {
  await page.evaluate(() => {
    const tasks: number[] = [];
    Object.assign(window, { tasks });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) tasks.push(duration);
    }).observe({ type: "longtask" });
  });
  await act();
  await page.waitForTimeout(500);
  return page.evaluate(() => Math.max(0, ...(window as unknown as { tasks: number[] }).tasks));
}

/** A browser tells only of tasks above 50 ms. */
const told = (milliseconds: number) => (milliseconds ? `${milliseconds.toFixed(0)} ms` : "below 50 ms");

/** Many times the park's animals, each with a name of its own. */
async function crowd(page: Page) {
  await page.route("**/park/api/animals", async (route) => {
    const response = await route.fetch();
    const { ServiceResultData: animals } = await response.json();
    const many = Array.from({ length: ANIMALS }, (_, index) => {
      const animal = animals[index % animals.length];
      return { ...animal, Slug: `${animal.Slug}-${index}` };
    });
    await route.fulfill({ json: { ServiceResultData: many } });
  });
}

async function main() {
  const park = await openPark();
  const empty = await openPark({ SITE: "scripts/empty/dist" });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: ["--disable-background-networking"],
  });
  const news = await (await fetch(`${park.origin}/park/api/news`)).json();
  const title: string = news.ServiceResultData[0].TitleFR.replace(", {0}", "");

  // One of each uncounted, so that the server has drawn its pictures; then by turns.
  await open(browser, park.origin, title);
  await open(browser, empty.origin, "Empty");
  const homes: Opening[] = [];
  const pages: Opening[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    pages.push(await open(browser, empty.origin, "Empty"));
    homes.push(await open(browser, park.origin, title));
  }
  const home = median(homes.map(({ milliseconds }) => milliseconds));
  const bare = median(pages.map(({ milliseconds }) => milliseconds));
  console.log(`The home's first card: ${home.toFixed(0)} ms`);
  console.log(
    `An empty page:         ${bare.toFixed(0)} ms (the home takes ${(home / bare).toFixed(1)} times that)`,
  );
  console.log(
    `Script until then:     ${median(homes.map(({ kilobytes }) => kilobytes)).toFixed(0)} KB compressed`,
  );

  const page = await (await browser.newContext(phone)).newPage();
  await page.addInitScript(helper);
  await crowd(page);
  await page.goto(park.origin);
  await page.getByText("Passer").click();
  await page.getByText(title).waitFor();
  await page.waitForLoadState("networkidle");
  await page.getByRole("tab", { name: "Animaux" }).click();
  await page.getByText("Nos animaux").waitFor();
  await page.waitForTimeout(1000);
  const scrolling = await longestTask(page, async () => {
    await page.mouse.move(195, 500);
    for (let step = 0; step < 60; step += 1) await page.mouse.wheel(0, 400);
  });
  const farthest = await page.evaluate(() =>
    Math.max(...[...document.querySelectorAll("div")].map(({ scrollTop }) => scrollTop)),
  );
  await page.getByRole("button", { name: "Rechercher" }).click();
  const typing = await longestTask(page, () =>
    page.getByRole("textbox").pressSequentially("girafe", { delay: 80 }),
  );
  await page.getByText("Girafe").last().waitFor();
  console.log(`Longest task while ${ANIMALS} animals are scrolled (${farthest} points): ${told(scrolling)}`);
  console.log(`Longest task while they are searched: ${told(typing)}`);

  await browser.close();
  park.close();
  empty.close();
}

main();
