import { test as base } from "@playwright/test";
import { openPark } from "./openPark";

/**
 * On a busy machine a sheet that slides in stands still between two frames, and then moves away under the click.
 * While it takes no pointer, the runner waits with its click.
 */
function waitForSheets() {
  const sliding = '[role=dialog][style*="translateY"]:not([style*="translateY(0px)"])';
  const rule = new CSSStyleSheet();
  rule.replaceSync(`${sliding}, ${sliding} * { pointer-events: none !important }`);
  document.adoptedStyleSheets.push(rule);
}

/** The checks of one worker share a park, which no other worker touches. */
export const test = base.extend<object, { origin: string }>({
  origin: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names from the pattern
    async ({}, use) => {
      const { origin, close } = await openPark();
      await use(origin);
      close();
    },
    { scope: "worker" },
  ],
  // Whatever the check before has broken works again.
  baseURL: async ({ origin, playwright }, use) => {
    const request = await playwright.request.newContext({ baseURL: origin });
    await request.post("/demo/faults", { data: { path: "*", mode: "none" } });
    await request.post("/demo/token-life", { data: { ms: 3_600_000 } });
    await request.dispose();
    await use(origin);
  },
  page: async ({ page }, use) => {
    await page.addInitScript(waitForSheets);
    await use(page);
    // A check may end while one of its routes still fetches an answer.
    await page.unrouteAll({ behavior: "ignoreErrors" });
  },
});

export { expect, type Page } from "@playwright/test";
