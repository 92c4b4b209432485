/*
 * Serves the picture of a news card as WebP: a scene painted for the requested name, with the
 * shade laid over it at the scene's own size.
 */
import sharp from "sharp";
import { kept } from "../pictures/kept";
import { paintScene } from "../pictures/scene";
import type { Routes } from "../world";

/** The home writes in white on the upper part of a card's picture: there it lies in a deep green shade. */
const shade = (width: number, height: number) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="shade" x2="0" y2="1"><stop stop-color="#0F2A1A" stop-opacity=".74"/><stop offset=".44" stop-color="#0F2A1A" stop-opacity=".63"/><stop offset=".7" stop-color="#0F2A1A" stop-opacity="0"/></linearGradient></defs><rect width="100%" height="100%" fill="url(#shade)"/></svg>`,
  );

export const newsPictureRoutes: Routes = (app) => {
  app.get("/img/news/:name.webp", async (request, reply) => {
    const { name } = request.params as { name: string };
    const { of: variety = "" } = request.query as { of?: string };
    // Name and variety both shape the scene, so both stand in the key; anything further that
    // changes the painting would have to join them.
    const picture = await kept(`news/${name}/${variety}`, async () => {
      const scene = sharp(await paintScene(name, { variety }));
      const { width, height } = await scene.metadata();
      return scene
        .composite([{ input: shade(width, height) }])
        .webp()
        .toBuffer();
    });
    // 86400 seconds are one day, in which a client may show its copy without asking again.
    return reply.type("image/webp").header("cache-control", "public, max-age=86400").send(picture);
  });
};
