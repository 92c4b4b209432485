/*
 * Builds the demo and an empty app, then has the measuring script compare them in a browser.
 */
import { join } from "node:path";
import { buildDemo, findBrowser, installPackages, project, run, tool } from "./setup.mjs";

installPackages();
const CHROMIUM_PATH = findBrowser();
buildDemo();
// Exported from its own folder, the empty app lands in scripts/empty/dist, where measure.ts looks
// for it.
run(
  tool("expo"),
  ["export", "--platform", "web", "--output-dir", "dist"],
  {},
  join(project, "scripts/empty"),
);
run(tool("tsx"), ["scripts/speed/measure.ts"], { CHROMIUM_PATH });
