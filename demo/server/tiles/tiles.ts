import sharp from "sharp";
import { toPoint } from "../../data/parkPlan";
import { kept } from "../pictures/kept";
import type { Routes } from "../world";
import { worldPicture } from "./baseMap";
import { meadow, parkGround, parkPicture } from "./parkPicture";

const tileSize = 256;
const lowestZoom = 14;
const highestZoom = 20;

/** Pixel of zoom 18 at which the plan has its origin; from there the plan runs west and north. */
const world = tileSize * 2 ** 18;
const atZero = toPoint({ Lat: 0, Long: 0 });
const origin = { x: world / 2 + atZero.x, y: world / 2 + atZero.y };

type Painter = (zoom: number, column: number, row: number) => Promise<Buffer>;

function toPicture(inside: string) {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${tileSize}" height="${tileSize}">${inside}</svg>`;
  return sharp(Buffer.from(drawing), { unlimited: true }).webp({ quality: 82, effort: 2 }).toBuffer();
}

/** The park's map turns the tiles round, so they are painted upside down: what stands there then stands upright. */
function ofPlan(draw: typeof parkGround, zoom: number, column: number, row: number) {
  const scale = 2 ** (zoom - 18);
  const size = tileSize / scale;
  const [right, bottom] = [origin.x - column * size, origin.y - row * size];
  const picture = draw({ left: right - size, top: bottom - size, right, bottom }, scale);
  const turned = `matrix(${-scale} 0 0 ${-scale} ${right * scale} ${bottom * scale})`;
  return `<rect width="100%" height="100%" fill="${meadow}"/><g transform="${turned}">${picture}</g>`;
}

const renderTile: Painter = (...tile) => toPicture(ofPlan(parkPicture, ...tile));

/** North on top: the world, and from nearby the ground of the park, where all stores lie. */
const renderBaseTile: Painter = (...tile) =>
  toPicture(tile[0] < lowestZoom ? worldPicture(...tile, tileSize) : ofPlan(parkGround, ...tile));

export const tileRoutes: Routes = (app) => {
  const serve = (folder: string, fromZoom: number, render: Painter) =>
    app.get<{ Params: { z: string; x: string; y: string } }>(
      `/cdn/map/${folder}/:z/:x/:y.webp`,
      async (request, reply) => {
        const { z, x, y } = request.params;
        const [zoom, column, row] = [z, x, y].map((text) =>
          /^\d{1,7}$/.test(text) ? Number(text) : Number.NaN,
        );
        const inWorld = column < 2 ** zoom && row < 2 ** zoom;
        if (!(zoom >= fromZoom && zoom <= highestZoom && inWorld)) return reply.status(404).send();
        const picture = await kept(`${folder}/${zoom}/${column}/${row}`, () => render(zoom, column, row));
        return reply.type("image/webp").header("Cache-Control", "public, max-age=86400").send(picture);
      },
    );
  serve("Tiles", lowestZoom, renderTile);
  serve("Base", 0, renderBaseTile);
};
