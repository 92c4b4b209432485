import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { join } from "node:path";
import { merge, mesh } from "topojson-client";
import { short } from "../pictures/brush";
import type { Frame } from "./canvas";

/** Coasts and borders, for the browser: a phone has a map of its own. */

const sea = "#b5d7e4";
const land = "#e4ebd2";
const border = "#a8a596";

/** A line on a map of the world that is 1 wide and high. */
interface Line extends Frame {
  points: [number, number][];
}

function toLine(degrees: number[][]): Line {
  let before = degrees[0][0];
  const points = degrees.map(([longitude, latitude]): [number, number] => {
    // A coast that crosses the date line goes on beyond the edge.
    before = longitude + 360 * Math.round((before - longitude) / 360);
    const northing = Math.asinh(Math.tan((Math.max(-85, latitude) * Math.PI) / 180));
    return [before / 360 + 0.5, 0.5 - northing / (2 * Math.PI)];
  });
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return {
    points,
    left: Math.min(...xs),
    top: Math.min(...ys),
    right: Math.max(...xs),
    bottom: Math.max(...ys),
  };
}

function readAtlas() {
  const file = createRequire(join(process.cwd(), "package.json")).resolve("world-atlas/countries-50m.json");
  const atlas = JSON.parse(readFileSync(file, "utf8"));
  const coasts = merge(atlas, atlas.objects.land.geometries).coordinates.flat();
  const borders = mesh(atlas, atlas.objects.countries, (one, other) => one !== other).coordinates;
  return { coasts: coasts.map(toLine), borders: borders.map(toLine) };
}

let atlas: ReturnType<typeof readAtlas> | undefined;

/** One tile, as the inside of a vector picture of that size. */
export function worldPicture(zoom: number, column: number, row: number, size: number) {
  atlas ??= readAtlas();
  const tiles = 2 ** zoom;
  const inTile = ({ left, top, right, bottom }: Frame) =>
    left * tiles < column + 1 && right * tiles > column && top * tiles < row + 1 && bottom * tiles > row;
  // Far outside the tile only the side matters, and the painter fails on large numbers.
  const pixel = (share: number, start: number) =>
    short(Math.max(-40, Math.min(40, share * tiles - start)) * size);
  const path = (lines: Line[]) =>
    lines
      .filter(inTile)
      .map(({ points }) => `M${points.map(([x, y]) => `${pixel(x, column)} ${pixel(y, row)}`).join("L")}`)
      .join("");
  return [
    `<rect width="100%" height="100%" fill="${sea}"/>`,
    `<path d="${path(atlas.coasts)}" fill="${land}" fill-rule="evenodd"/>`,
    `<path d="${path(atlas.borders)}" fill="none" stroke="${border}" stroke-linejoin="round"/>`,
  ].join("");
}
