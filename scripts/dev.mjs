// Live reload: `node scripts/dev.mjs web`, `android` or `ios`, each against a demo back end of its own.
import { spawn } from "node:child_process";
import { networkInterfaces } from "node:os";
import { demoSettings, findPort, installPackages, isTaken, project, run, tool } from "./setup.mjs";

const [, , target = "web"] = process.argv;
const port = await findPort();

/** Of the bundler, which would ask for another one while somebody has its own. */
let reloadPort = 8081;
while (target === "web" && (await isTaken(reloadPort))) reloadPort++;

/** A phone reaches this machine by its address in the local network. */
const host =
  target === "web"
    ? "localhost"
    : (Object.values(networkInterfaces())
        .flat()
        .find((address) => address?.family === "IPv4" && !address.internal)?.address ?? "localhost");
const origin = `http://${host}:${port}`;

/** The app comes from the bundler here, so the back end must be named in full. */
const settings = Object.fromEntries(
  Object.entries(demoSettings).map(([name, value]) => [name, value.startsWith("/") ? origin + value : value]),
);

const commands = {
  // Asked for a browser, it would end where none can be opened.
  web: ["start", "--localhost", "--port", String(reloadPort)],
  android: ["run:android"],
  ios: ["run:ios"],
};

installPackages();
// A native project that exists is built as it is, without the settings that have changed since.
if (target !== "web")
  run(tool("expo"), ["prebuild", "--clean", "--no-install", "--platform", target], settings);
const server = spawn(tool("tsx"), ["demo/server/index.ts"], {
  cwd: project,
  stdio: "inherit",
  env: {
    ...process.env,
    PORT: port,
    HOST: target === "web" ? "127.0.0.1" : "0.0.0.0",
    ORIGIN: origin,
    LIVE_APP: target === "web" ? `http://localhost:${reloadPort}` : "",
  },
});
process.on("exit", () => server.kill());
run(tool("expo"), commands[target], settings);
// Else the back end would go on alone.
process.exit();
