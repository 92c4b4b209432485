import { join } from "node:path";
import fastify, { type FastifyError, type FastifyInstance } from "fastify";
import { addCompression } from "./compression";
import { addFaults } from "./faults";
import { parkRoutes } from "./park/content";
import { pictureRoutes } from "./pictures/pictures";
import { addDemoAccounts } from "./platform/accounts";
import { Refusal } from "./platform/calls";
import { checkClients } from "./platform/client";
import { consentRoutes } from "./platform/consents";
import { contentRoutes } from "./platform/content";
import { loyaltyRoutes } from "./platform/loyalty";
import { orderingRoutes } from "./platform/ordering";
import { paymentRoutes } from "./platform/payment";
import { questionnaireRoutes } from "./platform/questionnaires";
import { tillRoutes } from "./platform/till";
import { tokenRoutes } from "./platform/tokens";
import { userRoutes } from "./platform/user";
import { addSite } from "./site";
import { tileRoutes } from "./tiles/tiles";
import { type Routes, refuse, type World } from "./world";

export interface ServerOptions {
  /** 0, the default, takes any free port. */
  port?: number;
  /** "0.0.0.0" lets a phone on the same network in. */
  host?: string;
  /** Address the app reaches the server at, when it is not the one it listens on. */
  origin?: string;
  /** The built app. */
  site?: string;
  /** Life of an access token in milliseconds. */
  tokenLife?: number;
}

const parts: Routes[] = [
  tokenRoutes,
  userRoutes,
  consentRoutes,
  contentRoutes,
  loyaltyRoutes,
  tillRoutes,
  questionnaireRoutes,
  orderingRoutes,
  paymentRoutes,
  parkRoutes,
  pictureRoutes,
  tileRoutes,
];

/** Starts a back end with a state of its own. */
export async function createServer(options: ServerOptions = {}) {
  const app = fastify({
    bodyLimit: 30 * 1024 * 1024,
    forceCloseConnections: true,
    routerOptions: { ignoreTrailingSlash: true, maxParamLength: 2000 },
  });
  const world: World = {
    accounts: [],
    tokens: new Map(),
    refreshTokens: new Map(),
    tokenLife: options.tokenLife ?? 60 * 60 * 1000,
    mails: [],
    origin: "",
  };

  readBodies(app);
  addManners(app);
  checkClients(app, world);
  addCompression(app);
  addFaults(app);
  addDemoAccounts(world);
  for (const part of parts) part(app, world);
  app.post("/demo/token-life", async (request) => {
    world.tokenLife = Number((request.body as { ms: number }).ms);
    return { ms: world.tokenLife };
  });
  app.get("/demo/mails", async () => world.mails);

  const site = addSite(app, options.site ?? join(__dirname, "../../dist"));
  app.setNotFoundHandler((request, reply) => {
    // The app drops a 404 without a word, so an unknown address must be a loud failure.
    if (isApi(request.url)) {
      return refuse(reply, "UnknownAddress", `Nobody serves ${request.method} ${request.url}`, 500);
    }
    return site(request, reply);
  });

  await app.listen({ port: options.port ?? 0, host: options.host ?? "localhost" });
  const address = app.server.address();
  const port = typeof address === "object" ? address?.port : options.port;
  world.origin = options.origin ?? `http://localhost:${port}`;
  return { app, world, origin: world.origin, close: () => app.close() };
}

const isApi = (url: string) => /^\/(platform|park\/api)(\/|$)/.test(url);

/** Bodies may be absent, a bare `false`, or a form, which stays the text that was sent. */
function readBodies(app: FastifyInstance) {
  app.removeAllContentTypeParsers();
  app.addContentTypeParser("application/json", { parseAs: "string" }, (_request, body, done) => {
    try {
      done(null, body ? JSON.parse(String(body)) : undefined);
    } catch (error) {
      done(Object.assign(error as Error, { statusCode: 400 }));
    }
  });
  app.addContentTypeParser("*", { parseAs: "string" }, (_request, body, done) =>
    done(null, body || undefined),
  );
}

/** What every answer of the two APIs has in common. */
function addManners(app: FastifyInstance) {
  app.addHook("onRequest", async (request, reply) => {
    reply.header("access-control-allow-origin", "*");
    if (isApi(request.url) || request.url.startsWith("/demo/")) reply.header("cache-control", "no-store");
    if (request.method !== "OPTIONS") return;
    return reply
      .headers({
        "access-control-allow-headers": "authorization, content-type, tenant-id",
        "access-control-allow-methods": "GET, POST, PUT, DELETE",
        "access-control-max-age": "600",
      })
      .status(204)
      .send();
  });
  app.setErrorHandler<FastifyError | Refusal>((error, _request, reply) => {
    if (error instanceof Refusal) return refuse(reply, error.key, error.message, error.status);
    if (error.statusCode && error.statusCode < 500) return refuse(reply, "BadRequest", error.message);
    console.error(error);
    return refuse(reply, "ServerError", error.message, 500);
  });
}
