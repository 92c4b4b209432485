import { existsSync } from "node:fs";
import { join, normalize } from "node:path";
import fastifyStatic from "@fastify/static";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";

/** The bundler writes a hash of the content into these names. */
const hashed = /[.-][0-9a-f]{32}\./;

/** Serves the built app. Gives the handler for every address that nothing else answers. */
export function addSite(app: FastifyInstance, folder: string) {
  app.register(fastifyStatic, {
    root: folder,
    serve: false,
    cacheControl: false,
    setHeaders: (reply, path) => {
      reply.setHeader(
        "cache-control",
        hashed.test(path) ? "public, max-age=31536000, immutable" : "no-cache",
      );
    },
  });

  return (request: FastifyRequest, reply: FastifyReply) => {
    const path = normalize(decodeURIComponent(request.url.split("?")[0] ?? "/"));
    if (path !== "/" && existsSync(join(folder, path))) return reply.sendFile(path);
    if (/\.\w+$/.test(path)) return reply.status(404).send("No such file");
    if (existsSync(join(folder, "index.html"))) return reply.sendFile("index.html");
    return reply.status(503).type("text/plain").send("The app is not built yet: npm start does it.");
  };
}
