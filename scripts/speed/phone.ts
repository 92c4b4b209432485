import type { Browser } from "@playwright/test";

/** A page with nothing stored, in the window of a phone. */
export async function newPhone(browser: Browser, baseURL: string) {
  const page = await browser.newPage({
    baseURL,
    viewport: { width: 390, height: 844 },
    locale: "fr-BE",
    hasTouch: true,
  });
  // The script runner marks functions with this helper, which a page does not have.
  await page.addInitScript("globalThis.__name = (value) => value;");
  return page;
}

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];

export const ms = (milliseconds: number) => `${milliseconds.toFixed(0)} ms`;
