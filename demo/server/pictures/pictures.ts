/*
 * Answers the addresses under /img. Scenes, backdrops and pins pass through `kept`, which calls
 * the painter only when it has no picture for the key, while drawings are sent as they come from
 * `drawingOf`. Replies carry the same header, which lets browsers and shared caches hold them for
 * a day.
 */
import type { Routes } from "../world";
import { paintBackdrop } from "./backdrop";
import { drawingOf } from "./drawings";
import { kept } from "./kept";
import { isKind, paintPin } from "./pin";
import { paintScene } from "./scene";

const day = "public, max-age=86400";

/**
 * `of` gives another view of the same subject, so that two dishes or two shows needn't share one picture;
 * `kind` puts a pin in the colour of that filter.
 */
export const pictureRoutes: Routes = (app) => {
  app.get<{ Params: { name: string }; Querystring: { size?: string; of?: string } }>(
    "/img/scene/:name.webp",
    async (request, reply) => {
      const { name } = request.params;
      const { size, of: variety = "" } = request.query;
      const large = size === "large";
      // The key holds whatever changes the picture, as an option missing here would serve one view
      // for another. A plain lion has the key "scene/lion//false".
      const picture = await kept(`scene/${name}/${variety}/${large}`, () =>
        paintScene(name, { large, variety }),
      );
      return reply.type("image/webp").header("Cache-Control", day).send(picture);
    },
  );

  app.get<{ Params: { name: string } }>("/img/backdrop/:name.webp", async (request, reply) => {
    const { name } = request.params;
    const backdrop = await kept(`backdrop/${name}`, () => paintBackdrop(name));
    return reply.type("image/webp").header("Cache-Control", day).send(backdrop);
  });

  app.get<{ Params: { name: string }; Querystring: { kind?: string } }>(
    "/img/pin/:name.png",
    async (request, reply) => {
      const { name } = request.params;
      // Without a kind the key ends in "undefined" and the pin takes its subject's own colour.
      const kind = isKind(request.query.kind) ? request.query.kind : undefined;
      const pin = await kept(`pin/${name}/${kind}`, () => paintPin(name, kind));
      return reply.type("image/png").header("Cache-Control", day).send(pin);
    },
  );

  app.get<{ Params: { name: string } }>("/img/drawing/:name.svg", (request, reply) =>
    reply.type("image/svg+xml").header("Cache-Control", day).send(drawingOf(request.params.name)),
  );
};
