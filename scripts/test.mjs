import { buildDemo, findBrowser, installPackages, run, tool } from "./setup.mjs";

installPackages();
const CHROMIUM_PATH = findBrowser();

run(tool("tsc"), ["--noEmit"]);
run(tool("biome"), ["check", "--error-on-warnings"]);
run(tool("jest"), ["--silent"]);
buildDemo();
run(tool("playwright"), ["test"], { CHROMIUM_PATH });
