// Live reload: `node scripts/dev.mjs web`, `android` or `ios`, each against a demo back end of its own.
import { spawn } from "node:child_process";
import { networkInterfaces } from "node:os";
import { demoSettings, installPackages, project, run, tool } from "./setup.mjs";

const [, , target = "web"] = process.argv;
const port = process.env.PORT || "8090";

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
  web: ["start", "--web"],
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
  env: { ...process.env, PORT: port, HOST: target === "web" ? "127.0.0.1" : "0.0.0.0", ORIGIN: origin },
});
process.on("exit", () => server.kill());
run(tool("expo"), commands[target], settings);
