import { spawn } from "node:child_process";

export interface Park {
  origin: string;
  /** Done when its process has gone. */
  close(): Promise<void>;
}

/** Starts a back end with a state of its own, in a process of its own. */
export function openPark(settings: Record<string, string> = {}): Promise<Park> {
  const server = spawn("node_modules/.bin/tsx", ["demo/server/index.ts"], {
    env: { ...process.env, ...settings, PORT: "0" },
    stdio: ["ignore", "pipe", "inherit"],
    // A group of its own, so that all of it ends together.
    detached: true,
  });
  const gone = new Promise<void>((resolve) => server.once("close", () => resolve()));
  const close = () => {
    if (server.pid && server.exitCode === null) process.kill(-server.pid);
    return gone;
  };
  return new Promise((resolve, reject) => {
    server.once("exit", (code) => reject(new Error(`The back end ended with ${code}.`)));
    server.stdout?.on("data", (text: Buffer) => {
      const [origin] = text.toString().match(/http:\/\/\S+/) ?? [];
      if (origin) resolve({ origin, close });
    });
  });
}
