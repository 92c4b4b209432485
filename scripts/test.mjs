/*
 * Runs the type check, the linter, the unit tests and the browser tests in turn. `run` ends the
 * process at the first failure, so the long build starts only once the quicker checks have passed.
 */
import { buildDemo, findBrowser, installPackages, run, tool } from "./setup.mjs";

// Files named behind the command are run alone: "npm test e2e/map.spec.ts".
const wanted = process.argv.slice(2);
const checks = wanted.filter((file) => file.startsWith("e2e/"));
const unitTests = wanted.filter((file) => !checks.includes(file));

installPackages();

run(tool("tsc"), ["--noEmit"]);
run(tool("biome"), ["check", "--error-on-warnings"]);
// With only e2e files named, `unitTests` is empty but `wanted` is not, so Jest is skipped; with
// nothing named, both kinds run in full.
if (unitTests.length || !wanted.length) run(tool("jest"), ["--silent", ...unitTests]);
if (checks.length || !wanted.length) {
  const CHROMIUM_PATH = findBrowser();
  buildDemo();
  run(tool("playwright"), ["test", ...checks], { CHROMIUM_PATH });
}
