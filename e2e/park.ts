import { type ChildProcess, spawn } from "node:child_process";
import { test as base } from "@playwright/test";

/** Starts a back end with a state of its own and tells its address. */
function openPark(): Promise<{ server: ChildProcess; origin: string }> {
  const server = spawn("node_modules/.bin/tsx", ["demo/server/index.ts"], {
    env: { ...process.env, PORT: "0" },
    stdio: ["ignore", "pipe", "inherit"],
    // A group of its own, so that all of it ends with the checks.
    detached: true,
  });
  return new Promise((resolve, reject) => {
    server.once("exit", (code) => reject(new Error(`The back end ended with ${code}.`)));
    server.stdout?.on("data", (text: Buffer) => {
      const [origin] = text.toString().match(/http:\/\/\S+/) ?? [];
      if (origin) resolve({ server, origin });
    });
  });
}

/** The checks of one worker share a park, which no other worker touches. */
export const test = base.extend<object, { origin: string }>({
  origin: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads the names from the pattern
    async ({}, use) => {
      const { server, origin } = await openPark();
      await use(origin);
      server.removeAllListeners("exit");
      if (server.pid) process.kill(-server.pid);
    },
    { scope: "worker" },
  ],
  baseURL: async ({ origin }, use) => use(origin),
});

export { expect, type Page } from "@playwright/test";
