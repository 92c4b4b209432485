/**
 * Makes the raster pictures that the kit brings, in the manner of its drawings, and the park's own version of one.
 * Run it by hand after a change, and commit what it writes: npx tsx scripts/kitPictures.ts
 */
import { join } from "node:path";
import sharp from "sharp";
import {
  bird,
  coin,
  icon,
  paw,
  picture,
  pine,
  rabbit,
  tile,
  tree,
} from "../trevixkit-app/Common/Pictures/illustrations";
import { AMBER, INK, LEAF, ORANGE, SAND, WHITE } from "../trevixkit-app/Common/Registries/palette";
import { bag, card, receipt, star } from "./kitShapes";
import { inParkGold, parkFolder } from "./parkGold";

const folder = join(__dirname, "../trevixkit-app/Common/Assets");

/**
 * The colours go in as text, and inParkGold later looks for that text: a shade it does not know
 * would keep its colour in the park's cover. The ribbon names neither fill nor stroke and takes
 * both from the element around it.
 */
const gift = `<path fill="${ORANGE}" d="M5 11h14v9a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2z"/><rect fill="${AMBER}" x="3" y="7" width="18" height="5" rx="1"/><path d="M12 7v15"/><path fill="${WHITE}" d="M7.5 7a2.5 2.5 0 0 1 0-5C11 2 12 7 12 7s1-5 4.5-5a2.5 2.5 0 0 1 0 5"/>`;
const store = `<path fill="${WHITE}" d="M4 10.95V19a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8.05z"/><path fill="${LEAF}" d="M15 21v-5a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v5"/><path fill="${ORANGE}" d="M17.774 10.31a1.12 1.12 0 0 0-1.549 0 2.5 2.5 0 0 1-3.451 0 1.12 1.12 0 0 0-1.548 0 2.5 2.5 0 0 1-3.452 0 1.12 1.12 0 0 0-1.549 0 2.5 2.5 0 0 1-3.77-3.248l2.889-4.184A2 2 0 0 1 7 2h10a2 2 0 0 1 1.653.873l2.895 4.192a2.5 2.5 0 0 1-3.774 3.244"/>`;
const arrow = `<path fill="${WHITE}" d="M10.03 15.76a3 3 0 0 0-1.8-1.8l-5.71-2.08a1 1 0 0 1 .1-1.8l17-7a1 1 0 0 1 1.3 1.3l-7 17a1 1 0 0 1-1.86-.04z"/>`;
const map = `<path fill="${WHITE}" d="M14.106 5.553a2 2 0 0 0 1.788 0l3.659-1.83A1 1 0 0 1 21 4.619v12.764a1 1 0 0 1-.553.894l-4.553 2.277a2 2 0 0 1-1.788 0l-4.212-2.106a2 2 0 0 0-1.788 0l-3.659 1.83A1 1 0 0 1 3 19.381V6.618a1 1 0 0 1 .553-.894l4.553-2.277a2 2 0 0 1 1.788 0z"/><path d="M9 3.236v15M15 5.764v15"/>`;
const pin = `<path fill="#E21324" d="M20 10c0 4.993-5.539 10.193-7.399 11.799a1 1 0 0 1-1.202 0C9.539 20.193 4 14.993 4 10a8 8 0 0 1 16 0"/><circle fill="${WHITE}" cx="12" cy="10" r="3"/>`;

/** Paws all over, every second row shifted by half a step. */
const paws = (width: number, height: number, step: number, colour: string) => {
  // One more than fits, so that the pattern also reaches the lower edge: 160 high at step 40 gives
  // 4 + 1 rows, from 0 to 160. Columns are counted alike: 300 wide gives 8 + 1, the last at 320.
  const rows = Array.from({ length: Math.ceil(height / step) + 1 }, (_, row) => row);
  const columns = Array.from({ length: Math.ceil(width / step) + 1 }, (_, column) => column);
  // An odd row adds a half to its column number: at step 40, row 1 and column 2 give x = 2.5 * 40
  // = 100 and y = 40, with a size of 16.8.
  return rows
    .flatMap((row) =>
      columns.map((column) => paw((column + (row % 2) / 2) * step, row * step, step * 0.42, colour)),
    )
    .join("");
};

/**
 * SVG paints in the order of the text, so this has to come first in a drawing, or it would cover
 * what stands before it. The stroke is off because an inherited one would line the edge.
 */
const ground = (width: number, height: number, colour: string) =>
  `<path fill="${colour}" stroke="none" d="M0 0h${width}v${height}H0z"/>`;

/** Each with its size in pixels. */
const pictures: Record<string, [width: number, height: number, svg: string]> = {
  default_banner_benefits: [
    750,
    500,
    picture(
      375,
      250,
      `${ground(375, 250, SAND)}<circle cx="296" cy="56" r="24" fill="${AMBER}"/>
      <path fill="${LEAF}" fill-opacity=".45" stroke="none" d="M0 170q90-50 190-20t185-12v112H0z"/>
      ${pine(46, 196, 130)}${tree(112, 190, 96)}${pine(332, 190, 112)}
      <path fill="#E3EBD6" d="M-4 200q120-20 200-8t183 2v60H-4z"/>
      ${icon(190, 166, 84, gift)}${icon(256, 180, 56, rabbit)}${icon(132, 186, 42, bird)}`,
    ),
  ],
  default_waze: [128, 128, picture(48, 48, tile("#8CCBE8", arrow))],
  default_googlemaps: [128, 128, picture(48, 48, tile(AMBER, `${map}${icon(16, 9, 14, pin, 2.6)}`))],
  default_transfercards: [
    600,
    400,
    picture(
      300,
      200,
      `${card(98, 76, 150, -10, "#D5D5D5", "")}${card(196, 126, 160, 6, ORANGE, paw(52, 24, 30, WHITE))}
      <path stroke-width="4" d="M66 138c4 26 22 38 44 36m-12-10 12 10-10 11"/>`,
    ),
  ],
  default_pattern: [600, 320, picture(300, 160, `${ground(300, 160, SAND)}${paws(300, 160, 40, "#F1DCB6")}`)],
  default_clickandcollect_onboarding: [
    750,
    570,
    picture(
      375,
      285,
      `${ground(375, 285, SAND)}<circle cx="64" cy="62" r="22" fill="${AMBER}"/>
      <path fill="#E3EBD6" d="M-4 206q120-16 200-6t183 0v90H-4z"/>${pine(326, 206, 110)}${tree(42, 206, 88)}
      ${icon(150, 138, 160, store)}
      <rect x="226" y="92" width="66" height="126" rx="12" fill="${WHITE}"/><path d="M252 102h14"/>
      <circle cx="259" cy="138" r="18" fill="${LEAF}"/><path stroke="${WHITE}" stroke-width="4" d="m251 139 6 6 11-12"/>
      <path stroke="#C9C9C9" d="M240 172h38M240 184h24"/><path stroke="${ORANGE}" stroke-width="8" d="M243 202h32"/>
      ${bag(200, 196, 62)}`,
    ),
  ],
  scrachLogoTop: [
    300,
    300,
    picture(
      150,
      150,
      `<circle cx="75" cy="75" r="66" fill="${ORANGE}" stroke="${AMBER}" stroke-width="6"/>
      <g transform="rotate(-10 75 75)">${receipt(42, 34, 66, 76, `<rect x="10" y="30" width="46" height="30" rx="5" fill="${SAND}"/><path stroke="#C9C9C9" d="M12 14h42"/>`)}
      ${star(75, 79, 26)}</g>${coin(108, 102, 20)}
      <path stroke="${WHITE}" d="M24 44v12M18 50h12M118 30v12M112 36h12M34 110v8M30 114h8"/>`,
    ),
  ],
  scratchgame_cover: [
    500,
    500,
    picture(
      250,
      250,
      `${ground(250, 250, AMBER)}${paws(250, 250, 50, "#FFD27A")}
      <circle cx="125" cy="125" r="56" fill="${WHITE}"/>${icon(125, 122, 72, gift)}
      <path stroke="${INK}" d="M20 34V20h14M216 20h14v14M230 216v14h-14M34 230H20v-14"/>`,
    ),
  ],
};

/**
 * Starts one picture and returns before its file is written. A failure in drawing or writing is
 * logged, and the other pictures go on.
 */
function save(into: string, name: string, [width, height, svg]: (typeof pictures)[string]) {
  // The drawing's own width, from the first viewBox in the text, which must start at 0 0. Without
  // a match the density is no number, which sharp refuses.
  const [, drawn] = svg.match(/viewBox="0 0 (\d+)/) ?? [];
  // At a density of 72 one unit becomes one pixel, so 128 pixels from 48 units ask for 192, and
  // lines are drawn at their final size instead of being enlarged. Resize crops where proportions
  // differ, so both sizes must share theirs, as 750 by 500 and 375 by 250 do.
  sharp(Buffer.from(svg), { density: (72 * width) / Number(drawn) })
    .resize(width, height)
    .png({ palette: true, colours: 48, effort: 10 })
    .toFile(join(into, `${name}.png`))
    .catch(console.error);
}

// The key becomes the file's name: renaming an entry writes a new file and leaves the old one.
for (const [name, drawing] of Object.entries(pictures)) save(folder, name, drawing);

const [width, height, svg] = pictures.scratchgame_cover;
// Colours are exchanged by their text: the #FFD27A of the cover's paws is written out in
// inParkGold too, so the two have to change together.
save(parkFolder, "scratch-cover", [width, height, inParkGold(svg)]);
