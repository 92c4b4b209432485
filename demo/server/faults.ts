import { setTimeout as wait } from "node:timers/promises";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { answer, refuse } from "./world";

const modes = ["slow", "refuse", "nonsense", "silent", "none"] as const;

interface Fault {
  /** The beginning of the paths it strikes, or "*" for every one that is not a file of the app. */
  path: string;
  mode: (typeof modes)[number];
  ms?: number;
  status?: number;
  key?: string;
}

interface SeenRequest {
  method: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
  /** 0 for a request left without an answer. */
  status: number;
}

/** A long run must not fill the memory with what nobody reads any more. */
const seenLimit = 5000;

const backEnd = /^\/(platform|park|pay|pages|cdn|img)\//;
const pathOf = (request: FastifyRequest) => request.url.split("?")[0] ?? "";

/** Lets a person or a check make the back end fail on purpose, and look at what it was asked. */
export function addFaults(app: FastifyInstance) {
  const faults = new Map<string, Fault>();
  const seen: SeenRequest[] = [];

  const note = (request: FastifyRequest, status: number) => {
    const path = pathOf(request);
    if (!backEnd.test(path)) return;
    const { method, query, headers, body } = request;
    seen.push({ method, path, query, headers, body, status });
    if (seen.length > seenLimit) seen.shift();
  };

  app.post("/demo/faults", async (request, reply) => {
    const fault = (request.body ?? {}) as Partial<Fault>;
    if (!fault.path || !modes.some((mode) => mode === fault.mode)) {
      return refuse(reply, "UnknownFault", `Give a path and one of these modes: ${modes.join(", ")}`);
    }
    if (fault.mode !== "none") faults.set(fault.path, fault as Fault);
    else if (fault.path === "*") faults.clear();
    else faults.delete(fault.path);
    return answer([...faults.values()]);
  });
  app.get("/demo/requests", async () => seen);

  app.addHook("preHandler", async (request, reply) => {
    const fault = faultFor(faults, pathOf(request));
    if (fault?.mode === "silent") note(request, 0);
    if (fault) await strike(fault, reply);
  });

  app.addHook("onResponse", async (request, reply) => note(request, reply.statusCode));
}

/** The closest description of the path wins. */
function faultFor(faults: Map<string, Fault>, path: string) {
  if (path.startsWith("/demo/")) return undefined;
  const matching = [...faults.values()].filter((fault) =>
    fault.path === "*" ? backEnd.test(path) : path.startsWith(fault.path),
  );
  return matching.sort((one, other) => other.path.length - one.path.length)[0];
}

async function strike(fault: Fault, reply: FastifyReply) {
  switch (fault.mode) {
    case "slow":
      return void (await wait(fault.ms ?? 3000));
    case "refuse":
      return refuse(reply, fault.key ?? "generic.error", "Refused on purpose", fault.status ?? 400);
    case "nonsense":
      return reply.type("text/html").send("<html><body>Bad gateway</body>");
    case "silent":
      // With `ms` the line drops after that time; without it the app waits until it gives up.
      reply.hijack();
      if (fault.ms !== undefined) wait(fault.ms).then(() => reply.raw.destroy());
  }
}
