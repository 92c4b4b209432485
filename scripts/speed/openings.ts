import type { Browser, Page } from "@playwright/test";
import { expectRoute, openHomeOfMember, openLink, pressBack } from "../../e2e/visit";
import { median, ms, newPhone } from "./phone";

const ROUNDS = 5;

/** Each page by its link, with something that its markup holds once it is drawn. The wallet waits for its cards. */
const pages = [
  ["map", "map", "Liste"],
  ["animals", "animals", "Nos animaux"],
  ["news", "news", "Quoi de neuf"],
  ["wallet", "member", 'aria-label="QR '],
];

/** A page's first opening beside a later one, once the home has fetched the code of all. */
export async function measureOpenings(browser: Browser, park: string) {
  for (const [name, path, text] of pages) {
    const firsts: number[] = [];
    const laters: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const page = await newPhone(browser, park);
      await openSettledHome(page);
      firsts.push(await open(page, path, text));
      laters.push(await open(page, path, text));
      await page.close();
    }
    console.log(`First opening of the ${name}: ${ms(median(firsts))} (a later one: ${ms(median(laters))})`);
  }
}

async function openSettledHome(page: Page) {
  const lastCode = page.waitForEvent("requestfinished", (sent) => sent.url().includes("mapCanvas"));
  await openHomeOfMember(page, page.request);
  // The invitation to link a pass.
  await page.getByRole("dialog").waitFor();
  await pressBack(page);
  await lastCode;
  await page.waitForTimeout(1000);
}

/** Until the frame that shows the text. In the page itself, so that the browser's remote control does not count. */
async function open(page: Page, path: string, text: string) {
  const milliseconds = await page.evaluate(
    async ({ path, text }) => {
      const shows = () => document.body.innerHTML.includes(text);
      if (shows()) throw new Error(`The home has "${text}" too.`);
      await new Promise(requestAnimationFrame);
      const start = performance.now();
      window.bench?.openLink(`wildmere://${path}`);
      while (!shows()) {
        if (performance.now() - start > 10_000)
          throw new Error(`No "${text}" in: ${document.body.textContent}`);
        await new Promise(requestAnimationFrame);
      }
      return performance.now() - start;
    },
    { path, text },
  );
  await page.waitForTimeout(500);
  await openLink(page, "home");
  await expectRoute(page, "home/main");
  await page.waitForTimeout(500);
  // A member's home invites again at each visit.
  if (await page.getByRole("dialog").isVisible()) await pressBack(page);
  await page.getByRole("dialog").waitFor({ state: "hidden" });
  return milliseconds;
}
