/*
 * Sets up the browser tests in e2e for a phone-sized touch screen in Belgian French, with four
 * workers on CI and half the processor cores elsewhere.
 */
import { defineConfig } from "@playwright/test";

export default defineConfig({
  testDir: "e2e",
  fullyParallel: true,
  workers: process.env.CI ? 4 : "50%",
  timeout: 30_000,
  reporter: process.env.CI ? "dot" : "list",
  use: {
    viewport: { width: 390, height: 844 },
    locale: "fr-BE",
    hasTouch: true,
    screenshot: "only-on-failure",
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || "/usr/bin/chromium-headless-shell",
      args: ["--disable-background-networking", "--disable-quic"],
    },
  },
});
