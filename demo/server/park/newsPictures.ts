import sharp from "sharp";
import { kept } from "../pictures/kept";
import { paintScene } from "../pictures/scene";
import type { Routes } from "../world";

/** The home writes in white on the picture of a card, so these are the scenes in the light of a late evening. */
export const newsPictureRoutes: Routes = (app) => {
  app.get("/img/news/:name.webp", async (request, reply) => {
    const { name } = request.params as { name: string };
    const picture = await kept(`news/${name}`, async () => {
      const scene = await paintScene(name, { variety: "news" });
      return sharp(scene).modulate({ brightness: 0.55 }).webp().toBuffer();
    });
    return reply.type("image/webp").header("cache-control", "public, max-age=86400").send(picture);
  });
};
