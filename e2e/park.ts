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
  baseURL: async ({ origin }, use) => use(origin),
});

export { expect, type Page } from "@playwright/test";
