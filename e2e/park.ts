import { test as base } from "@playwright/test";
import { openPark } from "./openPark";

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
  // A check may end while one of its routes still fetches an answer.
  page: async ({ page }, use) => {
    await use(page);
    await page.unrouteAll({ behavior: "ignoreErrors" });
  },
});

export { expect, type Page } from "@playwright/test";
