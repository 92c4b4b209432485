// The row of screens at the top of the README.
import { mkdirSync } from "node:fs";
import { chromium, type Page } from "@playwright/test";
import sharp from "sharp";
import { openPark } from "../e2e/openPark";
import { openHomeOfMember, openLink, pressBack } from "../e2e/visit";

const folder = "docs";

/** Time for pictures and entrances. */
const SETTLED = 3500;

/**
 * File names beside link paths: the wallet is opened by "member" and saved as docs/wallet.webp.
 */
const screens = { home: "home", map: "map", shop: "shop", wallet: "member", benefits: "benefits" };

/**
 * Opens one screen by its link and saves it as WebP. The dialog must be gone before the picture is
 * taken, or it would cover the screen.
 */
async function take(page: Page, name: string, path: string) {
  await openLink(page, path);
  await page.waitForTimeout(SETTLED);
  // A member's home invites them to link their pass.
  if (await page.getByRole("dialog").isVisible()) await pressBack(page);
  await page.getByRole("dialog").waitFor({ state: "hidden" });
  await sharp(await page.screenshot())
    .webp({ quality: 80 })
    .toFile(`${folder}/${name}.webp`);
}

async function main() {
  const park = await openPark();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  try {
    const page = await browser.newPage({
      baseURL: park.origin,
      viewport: { width: 390, height: 844 },
      locale: "fr-BE",
    });
    // Makes the page a member's before any link is opened; all screens are then taken in this same
    // page, one after another.
    await openHomeOfMember(page, page.request);
    // Sharp does not create missing folders. The path is relative, so it depends on the working
    // directory, which `run` sets to the project.
    mkdirSync(folder, { recursive: true });
    for (const [name, path] of Object.entries(screens)) await take(page, name, path);
  } finally {
    await browser.close();
    park.close();
  }
}

main();
