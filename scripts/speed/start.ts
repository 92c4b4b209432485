import type { Browser } from "@playwright/test";
import { median, ms, newPhone } from "./phone";

/** Single starts differ by a tenth and more: it takes so many for a median that holds. */
const ROUNDS = 31;

/** How long a visitor waits for the home, beside an empty page of the same toolkit, and how much script that takes. */
export async function measureStart(browser: Browser, park: string, empty: string) {
  const news = await (await fetch(`${park}/park/api/news`)).json();
  const title: string = news.ServiceResultData[0].TitleFR.replace(", {0}", "");

  // One of each uncounted, so that the server has drawn its pictures; then by turns.
  await open(browser, park, title);
  await open(browser, empty, "Empty");
  const homes: Opening[] = [];
  const pages: Opening[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    pages.push(await open(browser, empty, "Empty"));
    homes.push(await open(browser, park, title));
  }
  const home = median(homes.map(({ milliseconds }) => milliseconds));
  const bare = median(pages.map(({ milliseconds }) => milliseconds));
  console.log(`The home's first card: ${ms(home)}`);
  console.log(`An empty page:         ${ms(bare)} (the home takes ${(home / bare).toFixed(2)} times that)`);
  console.log(
    `Script until then:     ${median(homes.map(({ kilobytes }) => kilobytes)).toFixed(0)} KB compressed`,
  );
}

interface Opening {
  milliseconds: number;
  /** Compressed script loaded until then, in KB. */
  kilobytes: number;
}

/** Opens an address as on a first visit, and waits until the page shows a text. */
async function open(browser: Browser, address: string, awaited: string): Promise<Opening> {
  const page = await newPhone(browser, address);
  const session = await page.context().newCDPSession(page);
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
  // In the page itself, so that the browser's remote control does not count.
  await page.addInitScript(watch, { awaited, skip: "Passer" });
  await page.goto(address, { waitUntil: "commit" });
  const shown = await page.waitForFunction(() => (window as unknown as { shownAfter?: number }).shownAfter);
  const opening = { milliseconds: Number(await shown.jsonValue()), kilobytes: bytes / 1024 };
  await page.close();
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
