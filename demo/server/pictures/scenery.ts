/*
 * Composes what surrounds a subject as SVG text on one field of 640 × 480. The functions that
 * return a `Scene` split it into what is painted behind the subject, what covers its feet and the
 * tint that joins both. `land` takes its colours, plants and buildings from a table, while the
 * other settings carry their own and borrow `sky`, `ridge` or `rows` where they need them. Chance
 * comes from the source passed in, so the order of the draws decides the picture. Within a text,
 * later pieces are painted over earlier ones.
 */
import { sketches } from "../tiles/sketches";
import { between, blob, type Chance, curve, darker, lighter, mix, pick, type Spot, short } from "./brush";

/** Landscapes behind the animals. All are painted on a field of 640 × 480; the subject stands in the middle. */

export const width = 640;
/**
 * Many paths below hold 320, 480 or 660 as plain numbers, so these two can't be changed on their
 * own.
 */
export const height = 480;

interface Light {
  /**
   * From the top down. The second colour also serves as the haze that distant things fade into.
   */
  sky: [string, string];
  sun: string;
  /** Laid over everything, so that near and far share one light. */
  wash: string;
  /**
   * The opacity of the wash over the landscape. A scene passes on a smaller share for the subject:
   * night's 0.2 becomes 0.09 in `land`.
   */
  strength: number;
}
/**
 * `satisfies` checks the entries and still keeps their names, which `Hour` is made from.
 */
const lights = {
  morning: { sky: ["#a9d6e8", "#fdf0d4"], sun: "#fffbe6", wash: "#fff2cf", strength: 0.1 },
  noon: { sky: ["#79bfe2", "#d9f0ee"], sun: "#fffdf0", wash: "#ffffff", strength: 0.04 },
  golden: { sky: ["#a5d3dc", "#ffe2a8"], sun: "#fff1bf", wash: "#ffb04c", strength: 0.1 },
  dusk: { sky: ["#6a689c", "#f7b193"], sun: "#ffe0b0", wash: "#c0668a", strength: 0.16 },
  night: { sky: ["#2f4478", "#8fa3c9"], sun: "#f8f4dc", wash: "#2a3f78", strength: 0.2 },
  storm: { sky: ["#9fb6c4", "#eef2ee"], sun: "#ffffff", wash: "#d5e6ee", strength: 0.1 },
} satisfies Record<string, Light>;
type Hour = keyof typeof lights;

const fill = (path: string, colour: string, more = "") => `<path d="${path}" fill="${colour}"${more}/>`;
const circle = (x: number, y: number, radius: number, colour: string, opacity = 1) =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${colour}" fill-opacity="${opacity}"/>`;
const plain = `x="0" y="0" width="${width}" height="${height}"`;
/**
 * The id has to be unique within one SVG, since fills refer to it by name. The colours span the
 * box of the shape that is filled, even where that reaches out of the picture.
 */
const fade = (id: string, colours: [string, string], more = "") =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1"${more}><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient>`;

function sky(random: Chance, hour: Hour, horizon: number) {
  const light = lights[hour];
  // The sun stays in the upper part of the sky: with a horizon at 250 its centre lies between 50
  // and 137.5.
  const [x, y] = [between(random, 70, 570), between(random, 50, horizon * 0.55)];
  const size = between(random, 24, 36) * (hour === "golden" || hour === "dusk" ? 1.3 : 1);
  // The three discs overlap, so the glow grows in steps towards the sun. Where all of them lie, 1
  // - 0.87³ makes about 0.34.
  const halo = [4.2, 2.8, 1.8].map((share) => circle(x, y, size * share, light.sun, 0.13));
  const stars =
    hour === "night"
      ? Array.from({ length: 46 }, () =>
          circle(
            random() * width,
            random() * horizon,
            between(random, 0.7, 2),
            "#fff8dc",
            between(random, 0.4, 1),
          ),
        )
      : [];
  const clouds = Array.from({ length: hour === "night" ? 1 : 3 }, () => {
    const [cx, cy, size] = [random() * width, between(random, 30, horizon * 0.7), between(random, 26, 52)];
    // Each puff is an ellipse made of two half arcs. They are joined into one path, so overlapping
    // puffs share a single layer of opacity; as separate shapes they would show denser patches.
    const puffs = [-1.5, -0.7, 0.1, 0.9, 1.6].map(
      (at, index) =>
        `M${short(cx + at * size * 0.8)} ${short(cy - (index % 2) * size * 0.2)}m${short(-size * 0.5)} 0a${short(size * 0.5)} ${short(size * 0.34)} 0 1 0 ${short(size)} 0a${short(size * 0.5)} ${short(size * 0.34)} 0 1 0 ${short(-size)} 0`,
    );
    return fill(
      puffs.join(""),
      hour === "night" ? "#7384b0" : lighter(light.sky[1], 0.6),
      ' fill-opacity=".62"',
    );
  });
  // Clouds come last so that they can drift across the sun.
  return `<defs>${fade("sky", light.sky)}</defs><rect ${plain} fill="url(#sky)"/>${stars.join("")}${halo.join("")}${circle(x, y, size, light.sun, 0.95)}${clouds.join("")}`;
}

/** A range of hills from edge to edge; peaks when sharp. */
function ridge(random: Chance, y: number, rise: number, colour: string, sharp = false) {
  // Both forms run from -40 to 680, so that neither end shows. In a sharp range the odd points are
  // summits, raised by at least half of `rise`, and the even ones are valleys, raised by at most
  // 0.35 of it. With a rise of 130 on a base of 400, summits lie between 270 and 335 and valleys
  // between 354.5 and 400.
  const steps = sharp ? 9 : 6;
  const points = Array.from(
    { length: steps + 1 },
    (_, index): Spot => [
      (index / steps) * (width + 80) - 40,
      y - between(random, sharp ? (index % 2 ? 0.5 : 0) : 0, sharp && index % 2 === 0 ? 0.35 : 1) * rise,
    ],
  );
  const top = sharp ? `M${points.map((point) => point.map(short).join(" ")).join("L")}` : curve(points);
  // Snow goes on the odd points, which are the summits. Its depth follows the rise, so 130 gives a
  // cap about 31 deep, with a jagged lower edge.
  const snow = sharp
    ? points
        .filter((_, index) => index % 2)
        .map(([px, py]) => {
          const down = rise * 0.24;
          return fill(
            `M${short(px)} ${short(py)}l${short(down * 0.75)} ${short(down)}l${short(-down * 0.5)} ${short(-down * 0.2)}l${short(-down * 0.3)} ${short(down * 0.4)}l${short(-down * 0.7)} ${short(-down * 0.2)}Z`,
            "#ffffff",
            ' fill-opacity=".85"',
          );
        })
    : [];
  // The shape is closed along the bottom of the field, so each range is a solid mass that hides
  // what was painted before it.
  return fill(`${top}L${width + 40} ${height}H-40Z`, colour) + snow.join("");
}

/** A thing of the park's map, grown to the size it has in the picture. */
export const grown = (name: string, x: number, y: number, size: number) =>
  `<g transform="matrix(${short(size)} 0 0 ${short(size)} ${short(x)} ${short(y)})">${sketches[name]}</g>`;

/** Plants and things to both sides, small ones behind and tall ones in front; the middle stays open. */
function rows(random: Chance, names: string[], horizon: number, dense = 1) {
  // The height of each plant is kept beside its drawing, because the three rows are put in from
  // separate calls and have to be sorted together before they are painted.
  const parts: { y: number; drawing: string }[] = [];
  const put = (count: number, low: number, high: number, free: number, size: number) => {
    // A broken product still counts its last part: 5 × 0.7 = 3.5 makes four plants, 5 × 0.4 makes
    // two.
    for (let index = 0; index < count * dense; index++) {
      const side = index % 2 ? 1 : -1;
      // `free` is half the width of the gap around the middle. Plants may stand up to 30 beyond
      // the edges, so the rows don't end inside the picture.
      const x = width / 2 + side * between(random, free, 350);
      const y = between(random, low, high);
      parts.push({ y, drawing: grown(pick(random, names), x, y, size * between(random, 0.85, 1.2)) });
    }
  };
  // The small plants at the horizon may stand in the middle too. The next row leaves 180 units
  // open there, and the tallest, at four times their own size, leave 400, which keeps them out of
  // the subject's way.
  put(12, horizon, horizon + 14, 0, 1.15);
  put(8, horizon + 22, horizon + 44, 90, 2.1);
  put(5, horizon + 70, horizon + 110, 200, 4);
  // What stands lower in the picture is nearer and has to cover what is behind it, so it is
  // painted later.
  return parts
    .sort((a, b) => a.y - b.y)
    .map(({ drawing }) => drawing)
    .join("");
}

function meadowTexture(random: Chance, horizon: number, colour: string) {
  const patches = Array.from({ length: 16 }, (_, index) => {
    const y = between(random, horizon + 14, height);
    // Runs from just above 0 at the horizon to 1 at the lower edge, and patches grow with it to
    // lie flat on the ground. With the horizon at 250, a patch at 365 has 0.5 and gets the
    // measures 75 and 11.
    const near = (y - horizon) / (height - horizon);
    return fill(
      blob(random, random() * width, y, 30 + near * 90, 4 + near * 14, 8),
      index % 2 ? lighter(colour, 0.28) : darker(colour, 0.12),
      ' fill-opacity=".5"',
    );
  });
  return patches.join("");
}

/** Blades, flowers or snow before the subject's feet: what anchors it in its ground. */
function tufts(random: Chance, colour: string, flowers: string[] = []) {
  // Each clump has a strip of its own, about 19 units wide, and moves only within it. Chance alone
  // would leave bare gaps and heaps.
  const clumps = Array.from({ length: 34 }, (_, index) => {
    const x = ((index + random()) / 34) * width;
    // 0 in the middle and 1 at the edges. Blades get 0.7 of their drawn height in the middle and
    // 1.5 at the sides, so the subject's feet are veiled while the corners fill up.
    const side = Math.abs(x - width / 2) / (width / 2);
    // Neighbouring clumps take turns on three lines, 424, 442 and 460. Towards the sides they may
    // sink by up to 20 more.
    const y = 424 + (index % 3) * 18 + side * 20 * random();
    const blades = Array.from({ length: 6 }, (_, blade) => {
      // Six blades fan out from the clump: the outer ones stand 10 from its centre and lean away
      // from it.
      const [at, lean, tall] = [
        x + (blade - 2.5) * 4,
        (blade - 2.5) * between(random, 2, 5),
        between(random, 14, 26) * (0.7 + side * 0.8),
      ];
      return fill(
        `M${short(at - 2.4)} ${short(y)}Q${short(at + lean * 0.2)} ${short(y - tall * 0.6)} ${short(at + lean)} ${short(y - tall)}Q${short(at + lean * 0.6 + 2.4)} ${short(y - tall * 0.5)} ${short(at + 2.4)} ${short(y)}Z`,
        mix(lighter(colour, 0.28), darker(colour, 0.2), random()),
      );
    });
    return blades.join("");
  });
  const blooms =
    flowers.length > 0
      ? Array.from({ length: 15 }, () => {
          const [x, y, size] = [random() * width, between(random, 416, 470), between(random, 3, 6)];
          const colour = pick(random, flowers);
          // The five petals are a fifth of a turn apart, 1.257 radians, around a head 14 above the
          // flower's place. The stem ends at 13, just below the centre, and is covered by it.
          const leaves = [0, 1, 2, 3, 4].map((leaf) =>
            circle(
              x + Math.cos(leaf * 1.257) * size * 0.9,
              y - 14 + Math.sin(leaf * 1.257) * size * 0.8,
              size * 0.62,
              colour,
            ),
          );
          return `<path d="M${short(x)} ${short(y + 6)}V${short(y - 13)}" stroke="#6f8f4a" stroke-width="2"/>${leaves.join("")}${circle(x, y - 14, size * 0.5, "#f6cf5a")}`;
        })
      : [];
  return clumps.join("") + blooms.join("");
}

interface Land {
  /**
   * An hour that is listed twice has two places among those `pick` chooses from.
   */
  hours: Hour[];
  /** From the far ridge to the near one. */
  ridges: string[];
  /**
   * Makes only the first ridge, the furthest one, tall, jagged and snowy.
   */
  peaks?: boolean;
  soil: string;
  plants: string[];
  /**
   * Multiplies the number of plants in each row; 1 when left out.
   */
  dense?: number;
  /**
   * Null leaves the ground in front of the subject bare, and `flowers` then has no effect either,
   * since both are painted by `tufts`.
   */
  grass: string | null;
  flowers?: string[];
  /** A stretch of water in front of the hills; "wide" leaves only the near shore. */
  water?: "band" | "wide";
  /**
   * Name, x, y and size of buildings with a fixed place. They are painted before the plants, which
   * may cover them.
   */
  sketches?: [string, number, number, number][];
}
/**
 * Numbers run from 0: `family("pine", 4)` gives pine0 to pine3. The names have to be keys of the
 * map's sketches, as `grown` looks them up there.
 */
const family = (name: string, count: number) => Array.from({ length: count }, (_, index) => name + index);
const oaks = family("oak", 8);
const pines = family("pine", 4);
const palms = family("palm", 4);
const wild = ["#f4f0e4", "#f2c14e", "#e58a8a", "#a9a4dc"];

/**
 * Repeated names are weights. The savanna names its four acacias twice beside one bush, so eight
 * of its nine places are trees. `satisfies` checks each entry against `Land` and keeps the keys
 * for `LandName`.
 */
const lands = {
  savanna: {
    hours: ["golden", "golden", "morning", "noon"],
    ridges: ["#c9a877", "#c5a55f"],
    soil: "#e0bd6c",
    plants: [...family("acacia", 4), ...family("acacia", 4), "bush2"],
    grass: "#c79f45",
  },
  outback: {
    hours: ["golden", "noon", "dusk"],
    ridges: ["#c98a64", "#b8704c"],
    soil: "#d98f5c",
    plants: ["oak2", "bush2", "rock3", "acacia0", "rock1"],
    grass: "#c4a052",
  },
  desert: {
    hours: ["golden", "noon"],
    ridges: ["#e3b97c", "#dca862"],
    soil: "#edc983",
    plants: ["palm1", "rock1", "rock3"],
    dense: 0.4,
    grass: null,
  },
  steppe: {
    hours: ["morning", "noon"],
    ridges: ["#a9b4c4", "#c2b280"],
    peaks: true,
    soil: "#d6c07c",
    plants: ["bush2", "rock0", "rock3"],
    dense: 0.7,
    grass: "#c2ab62",
  },
  bamboo: {
    hours: ["morning", "noon"],
    ridges: ["#a9c7a4", "#8fb97a"],
    soil: "#a8c76c",
    plants: [...family("bamboo", 3), ...family("bamboo", 3), "cherry0"],
    dense: 1.5,
    grass: "#7fa84c",
  },
  birches: {
    hours: ["morning", "storm", "golden"],
    ridges: ["#b5b48c", "#a8a468"],
    soil: "#c2b06c",
    plants: [...family("autumn", 3), ...pines],
    dense: 1.2,
    grass: "#b59a4c",
  },
  jungle: {
    hours: ["morning", "noon"],
    ridges: ["#9cc3a0", "#6fa572"],
    soil: "#85b35c",
    plants: [...palms, ...palms, "oak3", "bush1", "bush3"],
    dense: 1.6,
    grass: "#4f8f4a",
    flowers: ["#e0607a", "#f2a24e"],
  },
  garden: {
    hours: ["morning", "noon"],
    ridges: ["#b9cfa8", "#9cc07c"],
    soil: "#b2d07c",
    plants: [...family("cherry", 3), "oak2", "bush0", "flowers0", "flowers4"],
    grass: "#86ad55",
    flowers: wild,
  },
  forest: {
    hours: ["morning", "golden", "noon"],
    ridges: ["#93b3a0", "#6f9a72"],
    soil: "#9cb565",
    plants: [...pines, ...oaks, "bush1"],
    dense: 1.5,
    grass: "#6f9648",
    flowers: ["#f4f0e4", "#a9a4dc"],
  },
  autumn: {
    hours: ["golden", "morning"],
    ridges: ["#c2a888", "#b58a5c"],
    soil: "#c2a25c",
    plants: [...family("autumn", 3), ...family("autumn", 3), "pine1"],
    dense: 1.4,
    grass: "#b08a3f",
  },
  moonlight: {
    hours: ["night"],
    ridges: ["#5c7696", "#46687a"],
    soil: "#5f8a70",
    plants: [...pines, "oak3", "oak5"],
    dense: 1.3,
    grass: "#4a7a60",
  },
  taiga: {
    hours: ["storm", "morning"],
    ridges: ["#b4c8d2", "#c6d9dc"],
    peaks: true,
    soil: "#eff5f4",
    plants: family("snowpine", 3),
    dense: 1.2,
    grass: null,
  },
  ice: {
    hours: ["morning", "noon", "dusk"],
    ridges: ["#cfe3ea", "#dfeef0"],
    peaks: true,
    soil: "#f0f7f8",
    plants: family("ice", 3),
    grass: null,
    water: "band",
  },
  coast: {
    hours: ["morning", "storm"],
    ridges: ["#a8bfc4", "#9fb5a8"],
    soil: "#d6c9a4",
    plants: ["rock0", "rock2", "rock3"],
    grass: null,
    water: "wide",
  },
  beach: {
    hours: ["noon", "golden"],
    ridges: ["#9cc8c0"],
    soil: "#f0d9a0",
    plants: [...palms, "rock3"],
    dense: 0.4,
    grass: null,
    water: "wide",
  },
  river: {
    hours: ["morning", "noon", "golden"],
    ridges: ["#a3c1a0", "#83ad72"],
    soil: "#b0c474",
    plants: [...oaks, "reeds0", "reeds1", "bush0"],
    grass: "#7fa04c",
    water: "band",
  },
  mountains: {
    hours: ["morning", "noon"],
    ridges: ["#9fb4cc", "#8fa78c"],
    peaks: true,
    soil: "#b0c278",
    plants: [...pines, "rock0"],
    grass: "#86a04f",
    flowers: wild,
  },
  farm: {
    hours: ["morning", "noon", "golden"],
    ridges: ["#b7cb9c", "#a3c070"],
    soil: "#bcd67c",
    plants: ["apple0", "apple1", "oak2", "oak4", "hay", "bush0"],
    dense: 0.7,
    grass: "#8db150",
    flowers: wild,
    sketches: [
      ["barn", 500, 268, 1.7],
      ["farmhouse", 120, 262, 1.5],
    ],
  },
  park: {
    hours: ["noon", "morning", "golden"],
    ridges: ["#b3cda8", "#9dc082"],
    soil: "#b9d384",
    plants: [...oaks, "cherry1", "flowers0", "flowers1"],
    grass: "#86ad55",
    flowers: wild,
  },
  spring: {
    hours: ["morning"],
    ridges: ["#bcd6a8", "#a5cb80"],
    soil: "#bfdc84",
    plants: [...family("cherry", 3), ...family("flowers", 5)],
    grass: "#8cbc55",
    flowers: ["#f2c14e", "#e5749a", "#ffffff", "#d65a4a"],
  },
  christmas: {
    hours: ["night"],
    ridges: ["#8ba0c2", "#a8bcd4"],
    soil: "#dfe9f3",
    plants: [...family("snowpine", 3), "snowhouse"],
    grass: null,
    sketches: [
      ["snowhouse", 130, 292, 2],
      ["snowhouse", 505, 288, 1.9],
    ],
  },
  halloween: {
    hours: ["dusk"],
    ridges: ["#6f5a78", "#5a4a60"],
    soil: "#8a6a4c",
    plants: ["autumn0", "autumn1", "pine2"],
    dense: 1.2,
    grass: "#8a6a35",
    sketches: [["farmhouse", 500, 268, 1.8]],
  },
  camp: {
    hours: ["dusk", "night"],
    ridges: ["#7a8aa0", "#5a7a74"],
    peaks: true,
    soil: "#7f9c62",
    plants: pines,
    dense: 1.5,
    grass: "#5f8048",
  },
  village: {
    hours: ["noon", "golden"],
    ridges: ["#b3cda8"],
    soil: "#ecd9ac",
    plants: ["oak2", "oak4", "flowers0", "parasol0", "parasol1"],
    dense: 0.6,
    grass: null,
    sketches: [
      ["shop0", 110, 282, 2.4],
      ["shop3", 240, 270, 1.7],
      ["shop6", 405, 270, 1.7],
      ["shop2", 535, 284, 2.5],
    ],
  },
  gate: {
    hours: ["noon", "morning"],
    ridges: ["#b3cda8"],
    soil: "#ecd9ac",
    plants: [...oaks, "flowers0"],
    dense: 0.8,
    grass: null,
    sketches: [["gate", 320, 300, 2.6]],
  },
  carpark: {
    hours: ["noon"],
    ridges: ["#b3cda8", "#9dc082"],
    soil: "#cfc8b8",
    plants: oaks,
    dense: 0.7,
    grass: null,
  },
} satisfies Record<string, Land>;
export type LandName = keyof typeof lands;

export interface Scene {
  /** Painted soft, like what lies behind the point a camera looks at. */
  back: string;
  /** In front of the subject's feet. */
  front: string;
  /** Colour and strength of the light that also falls on the subject. */
  wash: [string, number];
}

/**
 * Layers go from far to near: sky, ridges, soil, water, buildings, plants and then the wash over
 * them all. Only the tufts are kept apart, as they belong in front of the subject.
 */
export function land(name: LandName, random: Chance): Scene {
  // The table keeps the narrow type of each entry, in which a field that was left out doesn't
  // exist. Reading the entry as `Land` makes the optional ones available.
  const {
    hours,
    ridges,
    peaks,
    soil,
    plants,
    dense,
    grass,
    flowers = [],
    water,
    sketches: buildings = [],
  }: Land = lands[name];
  const hour = pick(random, hours);
  const light = lights[hour];
  const horizon = between(random, 238, 268);
  // Mixes a colour towards the lower sky; a larger share means further away.
  const hazy = (colour: string, share: number) => mix(colour, light.sky[1], share);
  const back = [sky(random, hour, horizon)];
  // The furthest ridge comes first and is the palest and highest. With two ridges and a horizon at
  // 250, the first has its base at 246, a haze of 0.44 and a rise of 67.6, or 156 with peaks. The
  // second has its base at 252, a haze of 0.22 and a rise of 46.8.
  ridges.forEach((colour, index) => {
    const far = ridges.length - index;
    back.push(
      ridge(
        random,
        horizon + 8 - far * 6,
        (peaks && index === 0 ? 120 : 52) * (0.5 + far * 0.4),
        hazy(colour, far * 0.22),
        peaks && index === 0,
      ),
    );
  });
  // The rectangle is as tall as the whole field but starts at the horizon, so it reaches out
  // below. With a horizon at 250 only the upper 48 percent of the gradient is seen, and the soil
  // never gets to its darkest shade.
  back.push(
    `<defs>${fade("soil", [hazy(soil, 0.25), darker(soil, 0.1)])}</defs><rect x="0" y="${short(horizon)}" width="${width}" height="${height}" fill="url(#soil)"/>`,
  );
  back.push(meadowTexture(random, horizon, soil));
  if (water) {
    // With a horizon at 250, a band of water lies between 276 and 324, with land on both sides. A
    // wide one runs from the horizon itself down to 360.
    const [top, bottom] = [horizon + (water === "wide" ? 0 : 26), horizon + (water === "wide" ? 110 : 74)];
    // The lower edge of the water, nearest to the viewer. The same curve closes the water's shape
    // and is then stroked as a pale line of foam, so the two always meet.
    const shore = curve([
      [-20, bottom],
      [140, bottom + between(random, -8, 12)],
      [330, bottom + between(random, -10, 6)],
      [500, bottom + between(random, -6, 14)],
      [660, bottom],
    ]);
    // Water takes on some of the upper sky, so it suits the hour. Its far side is mixed with the
    // lower sky, which it meets.
    const colour = mix("#6fb6c6", light.sky[0], 0.3);
    const waves = Array.from({ length: 22 }, () => {
      // The 8 units at either side keep the glints off the far edge and mostly clear of the uneven
      // shore.
      const y = between(random, top + 8, bottom - 8);
      return `M${short(random() * width)} ${short(y)}h${short(between(random, 20, 70))}`;
    });
    back.push(
      `<defs>${fade("water", [mix(colour, light.sky[1], 0.5), colour])}</defs>${fill(`${shore}L660 ${short(top)}H-20Z`, "url(#water)")}<path d="${waves.join("")}" stroke="#ffffff" stroke-opacity=".5" stroke-width="2.4" stroke-linecap="round"/><path d="${shore}" fill="none" stroke="#fff8e4" stroke-opacity=".7" stroke-width="5"/>`,
    );
  }
  for (const [sketch, x, y, size] of buildings) back.push(grown(sketch, x, y, size));
  // Beside wide water the rows begin 100 below the horizon, near the shore at 110, as there is
  // hardly any land further back. Otherwise they begin just under the horizon.
  back.push(rows(random, plants, water === "wide" ? horizon + 100 : horizon + 6, dense));
  back.push(`<rect ${plain} fill="${light.wash}" fill-opacity="${light.strength}"/>`);
  // The tufts are painted outside the landscape and miss its wash, so the same share of it is
  // mixed into their colour beforehand.
  const front = grass ? tufts(random, mix(grass, light.wash, light.strength), flowers) : "";
  // The subject gets less than half of the tint, so it keeps its own colours: dusk's 0.16 becomes
  // 0.072.
  return { back: back.join(""), front, wash: [light.wash, light.strength * 0.45] };
}

/**
 * A faint disc, a thin rim and a small glint at the upper left make a bubble. They may lie
 * anywhere, over the subject as well, since `sea` puts them in front.
 */
const bubbles = (random: Chance, count: number) =>
  Array.from({ length: count }, () => {
    const [x, y, size] = [random() * width, random() * height, between(random, 3, 11)];
    return `${circle(x, y, size, "#ffffff", 0.22)}<circle cx="${short(x)}" cy="${short(y)}" r="${short(size)}" fill="none" stroke="#ffffff" stroke-opacity=".6" stroke-width="1.5"/>${circle(x - size * 0.3, y - size * 0.35, size * 0.24, "#ffffff", 0.9)}`;
  }).join("");

/** The reef: light from above, sand below, corals and weed to the sides. */
export function sea(random: Chance): Scene {
  // Each pair is the water's colour at the surface and in the depth.
  const [top, bottom] = pick(random, [
    ["#8fe0dc", "#1f7fa8"],
    ["#7fcdea", "#24599c"],
    ["#a0e4d0", "#1f7c8c"],
  ]);
  // The rays start above the picture and lean to the left, widening to 90 at the bottom. Steps of
  // 110 spread the six over the whole width.
  const rays = Array.from({ length: 6 }, (_, index) => {
    const x = index * 110 + between(random, -30, 40);
    return fill(
      `M${short(x)} -10h${short(between(random, 24, 60))}L${short(x - 60)} 480h-90Z`,
      "#ffffff",
      ' fill-opacity=".1"',
    );
  });
  const coral = (x: number, y: number, size: number) => {
    const colour = pick(random, ["#ee7f74", "#f2a65a", "#d9689a", "#9b7fd0", "#f0c65a"]);
    const arms = Array.from({ length: 7 }, (_, index) => {
      // Seven arms fan from about 25 to 155 degrees, each off by up to 0.1 radians. The angle is
      // negative because y grows downwards, so the arms point up.
      const angle = -Math.PI * (0.14 + index * 0.12) + between(random, -0.1, 0.1);
      const reach = size * between(random, 0.7, 1.1);
      return `M${short(x)} ${short(y)}Q${short(x + Math.cos(angle) * reach * 0.3)} ${short(y - reach * 0.6)} ${short(x + Math.cos(angle) * reach)} ${short(y + Math.sin(angle) * reach)}`;
    });
    // The same arms are stroked twice, the darker and wider stroke below, which leaves an outline.
    // At a size of 60 the widths are 12 and 7.2, so 2.4 of the dark shows on either side.
    return `<path d="${arms.join("")}" fill="none" stroke="${darker(colour, 0.12)}" stroke-width="${short(size * 0.2)}" stroke-linecap="round"/><path d="${arms.join("")}" fill="none" stroke="${colour}" stroke-width="${short(size * 0.12)}" stroke-linecap="round"/>`;
  };
  const weed = (x: number, y: number, tall: number) => {
    const sway = between(random, -22, 22);
    // The two control points sway to opposite sides, which bends the weed into an S.
    return `<path d="M${short(x)} ${short(y)}C${short(x + sway)} ${short(y - tall * 0.3)} ${short(x - sway)} ${short(y - tall * 0.6)} ${short(x + sway * 0.7)} ${short(y - tall)}" fill="none" stroke="${pick(random, ["#3f9a78", "#5fb07a", "#2f8070"])}" stroke-width="${short(between(random, 7, 12))}" stroke-linecap="round"/>`;
  };
  // Two banks of sand, the paler and nearer one over the other. Both begin and end 20 outside the
  // field, so the ends of the curves aren't seen.
  const floor =
    fill(
      `${curve([
        [-20, 410],
        [120, 392],
        [300, 416],
        [480, 396],
        [660, 408],
      ])}V480H-20Z`,
      "#e6d6a2",
    ) +
    fill(
      `${curve([
        [-20, 440],
        [160, 424],
        [360, 446],
        [660, 428],
      ])}V480H-20Z`,
      "#f2e4b8",
    );
  // Odd ones go right and even ones left, which keeps the roots out of the 270 units between 185
  // and 455. They stand between 405 and 450, on the sand.
  const sides = Array.from({ length: 14 }, (_, index) => {
    const x = index % 2 ? between(random, 455, 640) : between(random, 0, 185);
    return random() < 0.5
      ? coral(x, between(random, 405, 450), between(random, 40, 80))
      : weed(x, between(random, 405, 450), between(random, 90, 210));
  });
  // A dim rise behind the reef, mixed from the depth's colour so that it seems far off in the
  // water.
  const far = fill(
    `${curve([
      [-20, 350],
      [100, 300],
      [240, 372],
      [400, 350],
      [540, 290],
      [660, 340],
    ])}V480H-20Z`,
    mix(bottom, "#0f3f6c", 0.35),
    ' fill-opacity=".6"',
  );
  // Five fish to a row, each a little lower than the one before. Number 7 swims near 142 across
  // and 148 down: 90 + 2 × 26 and 96 + 24 + 28.
  const shoal = Array.from({ length: 9 }, (_, index) => {
    const [x, y] = [
      90 + (index % 5) * 26 + between(random, -6, 6),
      96 + Math.floor(index / 5) * 24 + index * 4,
    ];
    return fill(
      `M${short(x)} ${short(y)}q9-8 19 0l7-5v10l-7-5q-10 8-19 0Z`,
      "#f6e3a0",
      ' fill-opacity=".85"',
    );
  });
  // The sand covers the ends of the rays, and the plants come after it, so their roots lie on top.
  // The surface colour tints the subject slightly.
  return {
    back: `<defs>${fade("sea", [top, bottom])}</defs><rect ${plain} fill="url(#sea)"/>${far}${rays.join("")}${shoal.join("")}${floor}${sides.join("")}`,
    front: bubbles(random, 14),
    wash: [top, 0.06],
  };
}

/** On the water: only the far bank is land. */
export function lake(random: Chance): Scene {
  // `as const` keeps the names exact, so that the result can be used as a key of `lights`.
  const hour = pick(random, ["morning", "noon", "golden", "dusk"] as const);
  const light = lights[hour];
  const bank = between(random, 214, 236);
  const colour = mix("#5fa9bc", light.sky[0], 0.25);
  const waves = Array.from({ length: 44 }, () => {
    const y = between(random, bank + 16, height);
    // 0 at the bank and 1 at the lower edge, which makes ripples longer and higher as they come
    // nearer. Halfway, one is 28 wide and its control point lies 5.5 up.
    const near = (y - bank) / (height - bank);
    return `M${short(random() * width)} ${short(y)}q${short(6 + near * 16)}${short(-3 - near * 5)} ${short(12 + near * 32)} 0`;
  });
  // Rings around the middle, where the subject floats. Being in front, they cross its lower part
  // and set it into the water. They fade as they widen, from 0.7 to 0.4.
  const rings = [1, 1.35, 1.75].map(
    (share) =>
      `<ellipse cx="320" cy="366" rx="${short(125 * share)}" ry="${short(22 * share)}" fill="none" stroke="#ffffff" stroke-opacity="${short(0.7 / share)}" stroke-width="3"/>`,
  );
  const lilies = Array.from({ length: 9 }, (_, index) => {
    // Pads keep to the outer 170 units on either side, so they frame the subject and don't cover
    // it.
    const [x, y, size] = [
      index % 2 ? between(random, 470, 640) : between(random, 0, 170),
      between(random, 300, 460),
      between(random, 16, 32),
    ];
    // One pad in three bears a flower. The upright petal is listed last to lie over the two
    // leaning ones, and its lean of 0 also picks the paler colour.
    const flower =
      index % 3
        ? ""
        : [-0.6, 0.6, 0]
            .map(
              (lean) =>
                `<ellipse cx="${short(x + lean * 14)}" cy="${short(y - 9)}" rx="6" ry="10" fill="${lean ? "#f6b4c8" : "#fde4ea"}" transform="rotate(${lean * 50} ${short(x)} ${short(y)})"/>`,
            )
            .join("");
    return `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(size)}" ry="${short(size * 0.3)}" fill="#6fa857"/><ellipse cx="${short(x - 3)}" cy="${short(y - 2)}" rx="${short(size * 0.8)}" ry="${short(size * 0.2)}" fill="#8fc06c"/>${flower}`;
  });
  // Reeds are rooted at 490, below the edge of the picture, so their lower ends are never seen.
  // One in three carries a brown head, placed where the stalk ends.
  const reeds = Array.from({ length: 26 }, (_, index) => {
    const x = index % 2 ? between(random, 520, 640) : between(random, 0, 120);
    const [tall, lean] = [between(random, 70, 150), between(random, -12, 12)];
    const [top, left] = [short(484 - tall), short(x + lean)];
    const head =
      index % 3
        ? ""
        : `<rect x="${short(x + lean - 5)}" y="${top}" width="10" height="32" rx="5" fill="#8b5f3c"/>`;
    return `<path d="M${short(x)} 490Q${short(x)} ${short(484 - tall * 0.6)} ${left} ${top}" fill="none" stroke="${pick(random, ["#6f9a4c", "#86ad5a", "#5a8a4c"])}" stroke-width="5" stroke-linecap="round"/>${head}`;
  });
  // The water is painted after the bank's plants and covers whatever of them reaches below its
  // edge. `sky`, `ridge` and `rows` draw their chances here, after the waves, lilies and reeds, so
  // moving these calls up would change the picture.
  return {
    back: `${sky(random, hour, bank)}${ridge(random, bank, 60, mix("#93b3a0", light.sky[1], 0.35))}<rect x="0" y="${short(bank - 8)}" width="${width}" height="16" fill="#a9c278"/>${rows(random, [...oaks, "bush0", "pine2"], bank - 6, 0.8)}<defs>${fade("lake", [mix(colour, light.sky[1], 0.6), colour])}</defs><rect x="0" y="${short(bank + 6)}" width="${width}" height="${height}" fill="url(#lake)"/><path d="${waves.join("")}" fill="none" stroke="#ffffff" stroke-opacity=".45" stroke-width="2.6" stroke-linecap="round"/><rect ${plain} fill="${light.wash}" fill-opacity="${light.strength}"/>`,
    front: rings.join("") + lilies.join("") + reeds.join(""),
    wash: [light.wash, light.strength * 0.3],
  };
}

/** A branch across the picture, to sit on or to hang from. */
export function branch(random: Chance, y: number): string {
  // The branch rises to the right, from 18 below the given height to 34 above it. At 330, near the
  // subject, it lies 9 below.
  const path = curve([
    [-20, y + 18],
    [140, y + 4],
    [330, y + 9],
    [500, y - 2],
    [700, y - 34],
  ]);
  // `up` mirrors the turns, so -1 makes the leaves hang below the branch where 1 makes them stand
  // above it.
  const sprig = (x: number, up: 1 | -1) => {
    const colour = pick(random, ["#6f9f4c", "#86b35a", "#5a8f4c"]);
    // The leaf starts at the origin, so turning it swings it about its stem. Of the four turns
    // only -35 is odd, so one leaf in each sprig is lighter.
    const leaf = (turn: number, size: number) =>
      `<path d="M0 0C${size * 0.3}${-size * 0.35} ${size * 0.8}${-size * 0.3} ${size} 0C${size * 0.8} ${size * 0.3} ${size * 0.3} ${size * 0.35} 0 0Z" fill="${turn % 2 ? lighter(colour, 0.2) : colour}" transform="rotate(${turn * up})"/>`;
    return `<g transform="translate(${short(x)} ${short(y + 6)})">${[-35, -78, -110, -150].map((turn) => leaf(turn, 44)).join("")}</g>`;
  };
  // Three strokes of one path give bark, wood and a narrow light, which is moved up by 5 because
  // the light comes from above. The sprigs leave the stretch from 120 to 500 free for the subject.
  return `<path d="${path}" fill="none" stroke="#6b4c35" stroke-width="25" stroke-linecap="round"/><path d="${path}" fill="none" stroke="#8f6a4a" stroke-width="17" stroke-linecap="round"/><path d="${path}" fill="none" stroke="#b08a62" stroke-width="5" stroke-linecap="round" transform="translate(0-5)"/>${[40, 120, 500, 570, 620].map((x, index) => sprig(x, index % 2 ? -1 : 1)).join("")}`;
}

/** High among the clouds. */
export function air(random: Chance, night = false): Scene {
  // At night the hour is fixed and `pick` isn't called, so the draws after it differ from those of
  // a day with the same seed.
  const hour: Hour = night ? "night" : pick(random, ["morning", "noon", "golden"]);
  const light = lights[hour];
  // Every other point is raised by half to all of `size`, which makes the billows: at 436 and 40,
  // the crests lie between 396 and 416. The low points use up a draw as well, though it is
  // multiplied by 0.
  const cloud = (y: number, size: number) =>
    fill(
      `${curve(Array.from({ length: 12 }, (_, index): Spot => [-40 + index * 66, y - (index % 2) * size * between(random, 0.5, 1)]))}V480H-40Z`,
      night ? "#6478a8" : "#ffffff",
      ' fill-opacity=".55"',
    );
  // The far range is sharp and the near one soft. The clouds lie over the feet of both, so the
  // ground is never seen.
  return {
    back: `${sky(random, hour, 300)}${ridge(random, 400, 130, mix("#8fa9c0", light.sky[1], 0.4), true)}${ridge(random, 430, 60, mix("#86a586", light.sky[1], 0.3))}${cloud(436, 40)}${cloud(464, 34)}`,
    front: "",
    wash: [light.wash, light.strength * 0.3],
  };
}

/** Seen from above or from very near: big leaves, sand or a pond's surface fill the picture. */
export function near(ground: "leaves" | "sand" | "pond" | "blossom", random: Chance): Scene {
  // The middle of the ground is lighter and its corners darker, which leads the eye to the
  // subject.
  const colour = { leaves: "#4f8f52", sand: "#e6c488", pond: "#5fa9ac", blossom: "#a9cc74" }[ground];
  const parts = [
    `<defs><radialGradient id="near"><stop stop-color="${lighter(colour, 0.35)}"/><stop offset="1" stop-color="${darker(colour, 0.22)}"/></radialGradient></defs><rect ${plain} fill="url(#near)"/>`,
  ];
  // Places on a spiral around the middle. Steps of 2.4 radians keep neighbours apart, and the root
  // spreads them evenly over the area instead of crowding them inwards. The first lies 120 out and
  // number 13 of 26 about 297, so the centre stays clear. Heights are squeezed to 0.8 to suit the
  // wide field.
  const spots = (count: number) =>
    Array.from({ length: count }, (_, index): Spot => {
      const angle = index * 2.4 + between(random, -0.2, 0.2);
      const reach = 120 + 250 * Math.sqrt(index / count);
      return [320 + Math.cos(angle) * reach, 240 + Math.sin(angle) * reach * 0.8];
    });
  if (ground === "leaves" || ground === "blossom")
    for (const [x, y] of spots(26)) {
      const tint = mix(lighter(colour, 0.25), darker(colour, 0.2), random());
      // Each leaf points away from the middle, give or take 30 degrees, so together they frame the
      // subject.
      const turn = (Math.atan2(y - 240, x - 320) * 180) / Math.PI + between(random, -30, 30);
      const veins = [20, 40, 60, 80].map((at) => `M${at} 0l16-14M${at} 0l16 14`).join("");
      parts.push(
        `<g transform="translate(${short(x)} ${short(y)})rotate(${short(turn)})scale(${short(between(random, 0.9, 1.5))})"><path d="M-10 4C30-44 96-36 132 0C96 36 30 44-10 4Z" fill="#1f4a30" fill-opacity=".25" transform="translate(4 8)"/><path d="M-10 0C30-44 96-36 132 0C96 36 30 44-10 0Z" fill="${tint}"/><path d="M-10 0H126${veins}" stroke="${lighter(tint, 0.35)}" stroke-width="2.4" stroke-opacity=".7" fill="none"/></g>`,
      );
    }
  // The flowers use the same spiral as the leaves but only nine places of it, and come later, so
  // they lie on top.
  if (ground === "blossom")
    for (const [x, y] of spots(9)) {
      const tint = pick(random, ["#f2a0b4", "#fff5e0", "#f6cc5a", "#c7a5dc"]);
      const size = between(random, 26, 44);
      // Six petals, 60 degrees apart, in two alternating shades that keep them distinct where they
      // overlap.
      const petals = [0, 1, 2, 3, 4, 5].map(
        (petal) =>
          `<ellipse cx="${short(size)}" cy="0" rx="${short(size * 0.8)}" ry="${short(size * 0.45)}" fill="${petal % 2 ? tint : lighter(tint, 0.25)}" transform="rotate(${petal * 60})"/>`,
      );
      parts.push(
        `<g transform="translate(${short(x)} ${short(y)})">${petals.join("")}${circle(0, 0, size * 0.42, "#e8a23c")}${circle(-3, -3, size * 0.24, "#f6c65a")}</g>`,
      );
    }
  // Ripples 36 apart, running past both edges. Fifteen of them reach down to 504, so the whole
  // height is covered. The stones come afterwards and lie on them.
  if (ground === "sand") {
    const lines = Array.from({ length: 15 }, (_, index) =>
      curve([
        [-20, index * 36],
        [150, index * 36 + between(random, -14, 14)],
        [330, index * 36 + between(random, -14, 14)],
        [660, index * 36 + 10],
      ]),
    );
    parts.push(
      `<path d="${lines.join("")}" fill="none" stroke="#cfa868" stroke-width="4" stroke-opacity=".5"/>`,
    );
    for (const [x, y] of spots(18))
      parts.push(
        grown(pick(random, ["rock0", "rock1", "rock3", "rock3", "log0"]), x, y, between(random, 2, 5)),
      );
  }
  if (ground === "pond") {
    // Rings grow wider and thinner: the last is 398 by 288 in radius, with a line of 1.8, so its
    // sides fall outside the picture.
    for (let ring = 0; ring < 5; ring++)
      parts.push(
        `<ellipse cx="320" cy="250" rx="${150 + ring * 62}" ry="${104 + ring * 46}" fill="none" stroke="#d9f2ea" stroke-width="${5 - ring * 0.8}" stroke-opacity=".45"/>`,
      );
    // A pad is an arc taken the long way round, from 7 above its axis to 7 below, with both ends
    // joined to the centre. That leaves the narrow notch, which a random turn points in any
    // direction. The dark copy beneath is its shadow.
    for (const [x, y] of spots(20)) {
      const size = between(random, 26, 54);
      const tint = mix("#7fb55c", "#4f8f4f", random());
      parts.push(
        `<g transform="translate(${short(x)} ${short(y)})rotate(${short(random() * 360)})"><path d="M0 0L${short(size)}-7A${short(size)} ${short(size)} 0 1 0 ${short(size)} 7Z" fill="#1f5a5c" fill-opacity=".3" transform="translate(5 6)"/><path d="M0 0L${short(size)}-7A${short(size)} ${short(size)} 0 1 0 ${short(size)} 7Z" fill="${tint}"/><path d="M0 0L${short(-size * 0.8)} 0M0 0L0 ${short(size * 0.8)}M0 0L0 ${short(-size * 0.8)}" stroke="${lighter(tint, 0.3)}" stroke-width="2"/></g>`,
      );
      // About three pads in ten bear a flower. Seven petals, 51 degrees apart, close the circle to
      // within 3 degrees.
      if (random() < 0.3)
        parts.push(
          `<g transform="translate(${short(x)} ${short(y)})">${[0, 1, 2, 3, 4, 5, 6].map((petal) => `<ellipse cx="12" cy="0" rx="13" ry="6" fill="${petal % 2 ? "#f6b4c8" : "#fbdde6"}" transform="rotate(${petal * 51})"/>`).join("")}${circle(0, 0, 6, "#f6cc5a")}</g>`,
        );
    }
  }
  // A strength of 0 makes `paintScene` leave out the wash altogether.
  return { back: parts.join(""), front: "", wash: ["#ffffff", 0] };
}

/** Round spots of light, as a lens makes of a garden far behind. */
function lightSpots(random: Chance, colours: string[], count: number, bottom: number) {
  // `bottom` limits the centres only, so a spot may reach up to 38 below it unless something
  // painted later covers it.
  return Array.from({ length: count }, () =>
    circle(
      random() * width,
      random() * bottom,
      between(random, 10, 38),
      pick(random, colours),
      between(random, 0.12, 0.32),
    ),
  ).join("");
}

/** A laid table on the terrace. */
export function table(random: Chance): Scene {
  const [cloth, stripe] = pick(random, [
    ["#f7ecd6", "#d9644f"],
    ["#f7ecd6", "#7a9b5c"],
    ["#fbf3e2", "#5a93a8"],
    ["#f7ecd6", "#c9a845"],
    ["#f2dcc0", "#b5674a"],
  ]);
  // Stripes are 52 apart and 22 wide at the far edge, 92 apart and 38 wide at the near one, so
  // they spread towards the viewer. Number 8 is the middle one and starts at 320.
  const stripes = Array.from({ length: 17 }, (_, index) => {
    const [near, far] = [(index - 8) * 92, (index - 8) * 52];
    return fill(`M${320 + far} 300h22L${320 + near + 38} 480h-38Z`, stripe, ' fill-opacity=".55"');
  });
  // The cross stripes follow the same perspective: the steps between them grow from 22 to 50 and
  // their thickness from 6 to 18.
  const across = [312, 334, 364, 404, 454].map(
    (y, index) =>
      `<rect x="0" y="${y}" width="${width}" height="${6 + index * 3}" fill="${stripe}" fill-opacity=".4"/>`,
  );
  // The cloth is painted after the garden and its lights and hides all of them below 300, which
  // makes the table's far edge. The pale line at 296 covers the seam.
  return {
    back: `<defs>${fade("garden", ["#cfe6c4", "#8db56c"])}</defs><rect ${plain} fill="url(#garden)"/>${rows(random, [...oaks, "parasol0", "parasol1", "parasol2", "cherry0"], 236, 0.9)}${lightSpots(random, ["#fffbe0", "#f6d98a", "#ffffff", "#f2a88a"], 34, 300)}<rect x="0" y="300" width="${width}" height="180" fill="${cloth}"/>${stripes.join("")}${across.join("")}<rect x="0" y="296" width="${width}" height="7" fill="#ffffff" fill-opacity=".7"/>`,
    front: "",
    wash: ["#fff2cf", 0],
  };
}

/** The counter of a shop under its awning. */
export function counter(random: Chance): Scene {
  // Wall and awning are chosen as a pair, so the two colours go together.
  const [wall, awning] = pick(random, [
    ["#f3dfb8", "#c94f3d"],
    ["#dfe8d4", "#3f8f8c"],
    ["#f0d8c8", "#8a6a9c"],
    ["#f6ead0", "#c9a845"],
    ["#d9e6ea", "#3f6f9c"],
  ]);
  // Boards 70 wide stand 72 apart, and the darker wall behind shows through as joints of 2 units.
  const planks = Array.from(
    { length: 9 },
    (_, index) =>
      `<rect x="${index * 72 - 4}" y="60" width="70" height="330" fill="${index % 2 ? lighter(wall, 0.3) : wall}"/>`,
  );
  // Each scallop is as wide as the step of 60, so the row has no gaps, and it starts above the
  // picture. Eleven are needed because the first begins at -10.
  const scallops = Array.from({ length: 11 }, (_, index) =>
    fill(`M${index * 60 - 10}-4h60v72q-30 28-60 0Z`, index % 2 ? "#fff8ea" : awning),
  );
  const lamps = [70, 195, 320, 445, 570].map(
    (x, index) =>
      `${circle(x, 128 + (index % 2) * 10, 26, "#fff3c0", 0.4)}${circle(x, 128 + (index % 2) * 10, 8, "#ffe79a")}`,
  );
  const shelf = (y: number, wide: number) =>
    `<rect x="${320 - wide / 2}" y="${y}" width="${wide}" height="12" fill="#a97b52"/><rect x="${320 - wide / 2}" y="${y + 12}" width="${wide}" height="8" fill="#6b4e35" fill-opacity=".3"/>`;
  // Goods stand on the shelf because their tops lie at 238 - `tall`. The shelf is drawn at the
  // same 238, so the two have to be moved together.
  const stock = Array.from({ length: 15 }, (_, index) => {
    const [x, wide, tall, colour] = [
      12 + index * 42,
      between(random, 16, 30),
      between(random, 24, 52),
      pick(random, ["#c94f3d", "#3f8f8c", "#c9a845", "#7a9b4c", "#3f6f9c", "#e8b0a0", "#8a6a9c"]),
    ];
    const box = `<rect x="${short(x)}" y="${short(238 - tall)}" width="${short(wide)}" height="${short(tall)}" rx="${index % 3 ? 2 : 8}" fill="${colour}"/>`;
    const band = `<rect x="${short(x)}" y="${short(238 - tall * 0.62)}" width="${short(wide)}" height="${short(tall * 0.26)}" fill="#fff8ea" fill-opacity=".75"/>`;
    // One in three has a lid that overlaps its top, and the same ones have rounder corners, so
    // they look like jars among boxes.
    return (
      box +
      band +
      (index % 3
        ? ""
        : `<rect x="${short(x + wide * 0.2)}" y="${short(233 - tall)}" width="${short(wide * 0.6)}" height="7" rx="2" fill="#8b6642"/>`)
    );
  });
  // The goods come before the shelf and the awning after the lamps, so each is covered where it
  // should be. The last strip is the shade the awning throws on the wall.
  return {
    back: `<rect ${plain} fill="${darker(wall, 0.18)}"/>${planks.join("")}${stock.join("")}<path d="M0 100Q160 136 320 118T640 110" fill="none" stroke="#8b6642" stroke-width="2"/>${lamps.join("")}${shelf(238, 640)}<defs>${fade("wood", ["#c99c68", "#9c7148"])}</defs><rect x="0" y="386" width="${width}" height="94" fill="url(#wood)"/><rect x="0" y="380" width="${width}" height="16" fill="#e0bc88"/>${scallops.join("")}<rect x="0" y="62" width="${width}" height="26" fill="#2b2a3a" fill-opacity=".08"/>`,
    front: "",
    wash: ["#fff2cf", 0],
  };
}

/** Curtain, boards and spotlights. */
export function theatre(random: Chance): Scene {
  const colour = pick(random, ["#b5473a", "#2f7f80", "#7a4a78"]);
  // The folds alternate between lighter and darker. Between them 18 units of plain curtain remain,
  // as they are 20 wide and 38 apart.
  const folds = Array.from(
    { length: 17 },
    (_, index) =>
      `<rect x="${index * 38}" y="0" width="20" height="350" fill="${index % 2 ? lighter(colour, 0.14) : darker(colour, 0.18)}" fill-opacity=".6"/>`,
  );
  // The beams lean inwards and meet on the stage. The one from 110 ends around 320 - 210 × 0.3 =
  // 257, so it lights the boards from 127 to 387.
  const beams = [110, 320, 530].map((x) =>
    fill(
      `M${x - 12}-10h24L${320 + (x - 320) * 0.3 + 130} 420H${320 + (x - 320) * 0.3 - 130}Z`,
      "#fff3c4",
      ' fill-opacity=".16"',
    ),
  );
  // The right drape is the left one mirrored: moved to the right edge and scaled by -1. The darker
  // layer goes below and reaches further in, and the gold tie lies over both.
  const drape = (side: 1 | -1) =>
    `<g transform="translate(${side === 1 ? 0 : width} 0)scale(${side} 1)">${fill("M-10-10H150Q150 150 40 250Q70 340 60 400H-10Z", darker(colour, 0.28))}${fill("M-10-10H110Q112 140 20 240Q44 340 36 400H-10Z", colour)}${fill("M28 236l30 8-10 16-26-8Z", "#e3c463")}</g>`;
  // The boards hide the curtain's foot, and their joints spread from steps of 50 at the back to 96
  // at the front. The drapes and the scalloped top come after the beams, so the lamps stay hidden.
  // Eight scallops of 82 span 656 units, more than the whole width.
  return {
    back: `<rect ${plain} fill="${colour}"/>${folds.join("")}<defs>${fade("boards", ["#d9ac74", "#a8794c"])}</defs><rect x="0" y="340" width="${width}" height="140" fill="url(#boards)"/>${Array.from({ length: 12 }, (_, index) => `<path d="M${320 + (index - 5.5) * 50} 340L${320 + (index - 5.5) * 96} 480" stroke="#8b6039" stroke-opacity=".4" stroke-width="2.5"/>`).join("")}${beams.join("")}<ellipse cx="320" cy="408" rx="190" ry="36" fill="#fff6d2" fill-opacity=".45"/>${drape(1)}${drape(-1)}${fill(`M-10-10H650V40${Array.from({ length: 8 }, () => "q-41 50-82 0").join("")}Z`, darker(colour, 0.1))}${lightSpots(random, ["#fff3c4", "#f6cc5a"], 12, 330)}`,
    front: "",
    wash: ["#fff2cf", 0],
  };
}

/** A quiet wall for a person's photograph. */
export function studio(random: Chance): Scene {
  // The light's centre sits a little above the middle, at 0.4 of the height, and the wall darkens
  // from there.
  const colour = pick(random, ["#a9c9c4", "#d9c08a", "#c4b0d0", "#9fb9d4"]);
  return {
    back: `<defs><radialGradient id="wall" cy=".4" r=".8"><stop stop-color="${lighter(colour, 0.55)}"/><stop offset="1" stop-color="${darker(colour, 0.12)}"/></radialGradient></defs><rect ${plain} fill="url(#wall)"/>`,
    front: "",
    wash: ["#ffffff", 0],
  };
}
