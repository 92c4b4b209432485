/** What loops on the page that thanks a buyer: tickets, or a member's card, afloat among twinkling stars. */
import sharp from "sharp";
import { memberCard } from "../demo/server/pictures/bodies";
import { icon } from "../demo/server/pictures/icons";
import { show, softly, still, write } from "./vectorAnimation";

/**
 * Width and height of the square canvas; the positions below are points on it.
 */
const SIDE = 628;
/**
 * Frames in one loop. `write` sets 25 frames a second, so 100 frames last four seconds.
 */
const LENGTH = 100;

/**
 * Draws an SVG fragment to a PNG and returns it as an embedded asset. The height follows from the
 * viewBox: a 48 by 32 card at width 440 becomes 293 high.
 */
async function pictureOf(id: string, drawing: string, [across, down]: [number, number], w: number) {
  const h = Math.round((w * down) / across);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${across} ${down}">${drawing}</svg>`;
  const png = await sharp(Buffer.from(svg)).png({ palette: true, effort: 10 }).toBuffer();
  return { id, w, h, u: "", p: `data:image/png;base64,${png.toString("base64")}`, e: 1 };
}

type Picture = Awaited<ReturnType<typeof pictureOf>>;

/** It rises and rocks, and ends where it began. */
const afloat = (picture: Picture, x: number, y: number, turn: number, swing: number) =>
  show(picture, {
    at: softly([0, x, y + 12, 0], [LENGTH / 2, x, y - 12, 0], [LENGTH, x, y + 12, 0]),
    turn: softly([0, turn], [LENGTH / 2, turn + swing], [LENGTH, turn]),
    to: LENGTH,
  });

const starPlaces = [
  [96, 150],
  [520, 500],
  [330, 70],
  [84, 470],
  [544, 136],
  [290, 566],
];

/**
 * Each star starts ten frames after the one before and lives for 48. The sixth starts at 50 and is
 * gone at 98, so no star is cut off when the loop ends at 100. A seventh place would run to 108.
 */
const twinkling = (star: Picture) =>
  starPlaces.map(([x, y], index) => {
    const from = index * 10;
    // Full sizes go round through 70, 85 and 100 percent.
    const size = 70 + (index % 3) * 15;
    return show(star, {
      at: still(x, y, 0),
      scale: softly([from, 0, 0, 100], [from + 24, size, size, 100], [from + 48, 0, 0, 100]),
      turn: softly([from, -40], [from + 48, 40]),
      to: LENGTH,
    });
  });

export async function purchaseAnimations(folder: string) {
  // One picture serves all the star layers, which refer to it by its id.
  const star = await pictureOf("star", icon("star") ?? "", [32, 32], 84);
  const ticket = await pictureOf("ticket", icon("admission-tickets") ?? "", [32, 32], 400);
  const card = await pictureOf("card", memberCard(icon("lion") ?? ""), [48, 32], 440);
  // The stars come first in the list, and this format draws earlier layers on top, so they twinkle
  // in front of the tickets or card.
  const save = (name: string, picture: Picture, layers: object[]) =>
    write(
      name,
      { w: SIDE, h: SIDE, op: LENGTH, assets: [star, picture], layers: [...twinkling(star), ...layers] },
      folder,
    );
  await save("tickets-bought", ticket, [afloat(ticket, 334, 350, 4, 7), afloat(ticket, 294, 280, -16, -7)]);
  await save("passes-bought", card, [afloat(card, 314, 318, -8, 12)]);
}
