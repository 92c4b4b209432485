// What the other scripts need before they can run: packages, and for the checks a browser.
// It uses nothing but Node itself, since on a fresh machine there is nothing else.
import { spawnSync } from "node:child_process";
import { accessSync, constants, existsSync, readFileSync } from "node:fs";
import { connect } from "node:net";
import { delimiter, join } from "node:path";
import { fileURLToPath } from "node:url";

export const project = fileURLToPath(new URL("..", import.meta.url));

const { engines } = JSON.parse(readFileSync(join(project, "package.json"), "utf8"));
const { node } = process.versions;
const isNewEnough = engines.node.split(" || ").some((range) => {
  const [, sign, oldest] = range.match(/(\D+)(.+)/);
  const isOfLine = sign === ">=" || Number.parseInt(node, 10) === Number.parseInt(oldest, 10);
  return isOfLine && node.localeCompare(oldest, "en", { numeric: true }) >= 0;
});
if (!isNewEnough) {
  console.error(`Wildmere needs Node ${engines.node}, and this is ${node}.`);
  process.exit(1);
}

/** Runs a command to its end and stops everything when it fails. */
export function run(command, args, env = {}, folder = project) {
  const { status, error } = spawnSync(command, args, {
    cwd: folder,
    stdio: "inherit",
    // The toolkit's command would otherwise ask its maker's host at every start.
    env: { ...process.env, EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1", ...env },
  });
  if (status === 0) return;
  console.error(`\nFailed: ${[command, ...args].join(" ")}${error ? ` (${error.message})` : ""}`);
  process.exit(status || 1);
}

/** A command that the project's packages bring. */
export const tool = (name) => join(project, "node_modules", ".bin", name);

export function installPackages() {
  if (isInstalled()) return;
  console.log("Installing the packages …");
  run("npm", ["ci", "--no-audit", "--no-fund"]);
}

/** Whether what lies in node_modules is what the lock file asks for. */
function isInstalled() {
  const installed = join(project, "node_modules", ".package-lock.json");
  if (!existsSync(installed)) return false;
  const packagesOf = (file) => JSON.parse(readFileSync(file, "utf8")).packages;
  const present = packagesOf(installed);
  return Object.entries(packagesOf(join(project, "package-lock.json"))).every(
    ([path, { version, optional }]) => path === "" || optional || present[path]?.version === version,
  );
}

/** Chromium without its windows and menus: the checks take half the time in it. */
const SHELL = "chromium-headless-shell";
const BROWSERS = [SHELL, "chromium", "chromium-browser", "google-chrome", "google-chrome-stable"];

/** The browser for the checks: that of CHROMIUM_PATH, else one on the path, else Debian's package. */
export function findBrowser() {
  const found = process.env.CHROMIUM_PATH || BROWSERS.map(onPath).find(Boolean);
  if (found) return found;
  if (process.getuid?.() === 0 && onPath("apt-get")) {
    console.log("Installing Chromium …");
    run("apt-get", ["update"]);
    run("apt-get", ["install", "--yes", "--no-install-recommends", SHELL], {
      DEBIAN_FRONTEND: "noninteractive",
    });
    return onPath(SHELL);
  }
  console.error("The checks need Chromium: install it, or name it in CHROMIUM_PATH.");
  process.exit(1);
}

function onPath(name) {
  return process.env.PATH.split(delimiter)
    .map((folder) => join(folder, name))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

export function isTaken(port) {
  return new Promise((resolve) => {
    const call = connect(port, "localhost");
    call.on("error", () => resolve(false));
    call.on("connect", () => {
      call.destroy();
      resolve(true);
    });
  });
}

/** The port of the demo back end. Asked before the long build, which would be in vain while another has it. */
export async function findPort() {
  const port = Number(process.env.PORT || 8090);
  if (!(await isTaken(port))) return port;
  console.error(`Port ${port} is taken. To choose another, write PORT=${port + 1} before the command.`);
  process.exit(1);
}

/** Made-up settings: an address that begins with "/" lies on the server that the app came from. */
export const demoSettings = JSON.parse(readFileSync(join(project, "demo", "settings.json"), "utf8"));

/** The app for the browser, with the bench and the gallery, where the demo back end serves it from. */
export function buildDemo() {
  run(tool("expo"), ["export", "--platform", "web", "--output-dir", "dist"], demoSettings);
}
