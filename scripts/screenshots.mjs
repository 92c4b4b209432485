/*
 * Builds the demo with a browser at hand, then runs the script that photographs its screens.
 */
import { buildDemo, findBrowser, installPackages, run, tool } from "./setup.mjs";

installPackages();
const CHROMIUM_PATH = findBrowser();
buildDemo();
run(tool("tsx"), ["scripts/takeScreenshots.ts"], { CHROMIUM_PATH });
