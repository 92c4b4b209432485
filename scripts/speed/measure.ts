/*
 * Serves the demo park and the empty app, then runs the measurements one after another in a single
 * browser, so that they do not slow each other. The `finally` closes browser and servers even when
 * a measurement throws.
 */
import { chromium } from "@playwright/test";
import { openPark } from "../../e2e/openPark";
import { measureLists } from "./lists";
import { measureOpenings } from "./openings";
import { measureStart } from "./start";

async function main() {
  const park = await openPark();
  const empty = await openPark({ SITE: "scripts/empty/dist" });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH,
    args: ["--disable-background-networking"],
  });
  try {
    await measureStart(browser, park.origin, empty.origin);
    await measureOpenings(browser, park.origin);
    await measureLists(browser, park.origin);
  } finally {
    await browser.close();
    park.close();
    empty.close();
  }
}

main();
