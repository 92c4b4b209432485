/*
 * Works out what grows and stands in the park's map, one square block at a time, and draws distant
 * woods as simple shapes. The first request for a block lays out the park and files its things and
 * closed circles by block. Grass and trees are then drawn at random around those circles, from a
 * generator made from the block's own key, and remembered. Far-off trees take their colours from a
 * table filled out of the sketches when the module loads.
 */
import { between, blob, chance, darker, pick, type Spot } from "../pictures/brush";
import { type Standing, standing, stroke, taken } from "./canvas";
import { hills, inside } from "./ground";
import { oaks, pines } from "./habitats";
import { layOut, parkEdge } from "./layout";
import { sketches } from "./sketches";

/** Wild trees are worked out where somebody looks, block by block. */
export const blockSize = 512;
/**
 * Closed circles as x, y and reach, listed under each block that their bounding square touches. A
 * planted thing is listed once, under the block that holds its own point.
 */
const near = new Map<string, [number, number, number][]>();
const planted = new Map<string, Standing[]>();
function file<T>(list: Map<string, T[]>, key: string, entry: T) {
  const known = list.get(key);
  if (known) known.push(entry);
  else list.set(key, [entry]);
}

/** The park is laid out when somebody first looks at it, not while the server starts. */
export function prepare() {
  // A filled map marks the work as done; filing twice would double every planted thing.
  if (planted.size > 0) return;
  layOut();
  // Rounds down below zero too: 700 lies in block 1 and -1 in block -1.
  const at = (value: number) => Math.floor(value / blockSize);
  for (const thing of standing) file(planted, `${at(thing.x)}/${at(thing.y)}`, thing);
  for (const entry of taken) {
    const [x, y, reach] = entry;
    // A circle at x 500 with reach 40 spans 460 to 540, so it is filed in columns 0 and 1, and
    // growth in either keeps clear of it.
    for (let column = at(x - reach); column <= at(x + reach); column++)
      for (let row = at(y - reach); row <= at(y + reach); row++) file(near, `${column}/${row}`, entry);
  }
}

/** Keeps what was worked out for a block; the memory is emptied after a long way through the woods. */
function remembered<T>(workOut: (column: number, row: number, key: string) => T) {
  const known = new Map<string, T>();
  return (column: number, row: number): T => {
    // Must come before the work, which reads both maps.
    prepare();
    const key = `${column}/${row}`;
    const found = known.get(key) ?? workOut(column, row, key);
    // Clearing comes before storing, so the block just asked for stays remembered. Arrays already
    // handed out are not touched.
    if (known.size > 3000) known.clear();
    known.set(key, found);
    return found;
  };
}

/** Soft patches, tufts and wild flowers, so that no meadow is one flat colour. */
export const grass = remembered((column, row, key) => {
  const random = chance(`grass${key}`);
  const closed = near.get(key) ?? [];
  const spot = (): Spot => [
    Math.round((column + random()) * blockSize),
    Math.round((row + random()) * blockSize),
  ];
  // True if the spot lies outside all closed circles. With reach 50 and margin 60 it must be more
  // than 102 away; with margin 0 a tuft may stand 8 inside the edge.
  const free = ([x, y]: Spot, margin: number) =>
    closed.every(([tx, ty, reach]) => Math.hypot(tx - x, ty - y) > reach - 8 + margin);
  const patches = Array.from({ length: 12 }, () => {
    const [x, y] = spot();
    return free([x, y], 60)
      ? `<path d="${blob(random, x, y, between(random, 40, 90), between(random, 18, 40), 8)}" fill="${random() < 0.5 ? "#cfe09a" : "#8fb061"}" fill-opacity=".28"/>`
      : "";
  });
  // Tufts alternate between a dark and a light list, so that each shade needs one path only.
  const tufts: string[][] = [[], []];
  for (let count = 0; count < 150; count++) {
    const [x, y] = spot();
    if (free([x, y], 0)) tufts[count % 2].push(`M${x} ${y}l-2-5m2 5l1-6m-1 6l4-4`);
  }
  // At most one clump for each colour, and none near a closed circle.
  const flowers = ["#fffaf0", "#f2c14e", "#d9644f", "#b9a0d0"].map((colour) => {
    const [x, y] = spot();
    if (!free([x, y], 30) || random() < 0.4) return "";
    // The second random factor draws the dots towards the middle of the clump.
    const dots = Array.from(
      { length: 26 },
      () =>
        `M${Math.round(x + between(random, -44, 44) * random())} ${Math.round(y + between(random, -24, 24) * random())}h.1`,
    );
    return stroke(dots.join(""), colour, 2.6);
  });
  // The bare move stands in when no tuft found room, so the path data is not empty.
  return (
    patches.join("") +
    stroke(tufts[0].join("") || "M0 0", "#86a855", 1.1) +
    stroke(tufts[1].join("") || "M0 0", "#d3e3a2", 1.1) +
    flowers.join("")
  );
});

/** Everything that stands in a block. */
export const block = remembered((column, row, key): Standing[] => {
  const random = chance(key);
  // A copy, because wild trees are pushed onto it. Pushed onto the filed list, they would still be
  // there when a forgotten block is worked out again, and the wood would double.
  const found = [...(planted.get(key) ?? [])];
  const closed = near.get(key) ?? [];
  const step = 32;
  // Cells of 32 give 16 by 16 candidates in a block, each moved at random within its cell.
  for (let y = row * blockSize; y < (row + 1) * blockSize; y += step)
    for (let x = column * blockSize; x < (column + 1) * blockSize; x += step) {
      const [px, py] = [x + random() * step, y + random() * step];
      const [kind, size] = [random(), between(random, 1.05, 1.5)];
      // The cheap box test spares most distant points the outline test.
      const parkland = Math.abs(px) < 1700 && Math.abs(py + 330) < 2300 && inside(parkEdge, px, py);
      // Broad woods with a finer pattern mixed in, 70 to 30.
      const wood = hills(px / 420 + 40, py / 420 + 40) * 0.7 + hills(px / 130, py / 130) * 0.3;
      const dense = parkland ? wood > 0.56 && kind > 0.35 : wood > 0.36;
      // Outside dense wood a few single trees remain. This draw is skipped in dense wood, so
      // changing a threshold also shifts the draws of later cells.
      if (!dense && random() > (parkland ? 0.12 : 0.03)) continue;
      if (
        closed.some(
          ([tx, ty, reach]) => Math.abs(tx - px) < reach + 6 && Math.hypot(tx - px, ty - py) < reach + 6,
        )
      )
        continue;
      const conifers = hills(px / 300 + 9, py / 300) > 0.55;
      const name =
        conifers && kind < 0.8
          ? pick(random, pines)
          : kind > 0.985
            ? `autumn${Math.floor(random() * 3)}`
            : pick(random, oaks);
      // Planted things come first and wild trees follow row by row, so the list is not sorted by
      // y.
      found.push({ name, x: px, y: py, size });
    }
  return found;
});

/**
 * Colours of what shrinks to a dot when seen from far above. In a sketch the crown's own colour comes after those
 * of shade, trunk and dark side.
 */
export const crowns: Record<string, string> = {};
for (const [name, drawing] of Object.entries(sketches))
  if (/^(oak|pine|autumn|cherry|apple|palm|acacia|bamboo|snowpine|car\d)/.test(name))
    crowns[name] = (drawing.match(/#[0-9a-f]{6}/g) ?? [])[
      name.startsWith("acacia") ? 4 : name.startsWith("car") ? 1 : 3
    ];

/** A wood as a crowd of dots, all of one colour in a single outline. */
export function farWoods(wild: Standing[], scale: number): string {
  // Colours are painted in the order in which they first appear, not tree by tree.
  const dots = new Map<string, string[]>();
  const dab = (colour: string, path: string) => {
    const known = dots.get(colour);
    if (known) known.push(path);
    else dots.set(colour, [path]);
  };
  for (const { name, x, y, size } of wild) {
    // Size 1.2 at x 100, y 200 gives reach 16, left 84 and middle 183.
    const reach = Math.round(size * 13);
    const [left, middle] = [Math.round(x - reach), Math.round(y - 14 * size)];
    if (name.startsWith("car")) {
      dab(crowns[name], `M${Math.round(x) - 5} ${Math.round(y) - 9}h10v18h-10Z`);
      continue;
    }
    // A triangle: the same example has a base from 87 to 113 at y 197 and its tip at 100, 154.
    if (name.includes("pine")) {
      dab(
        darker(crowns[name], 0.2),
        `M${left + 3} ${middle + 14}h${2 * reach - 6}l${3 - reach}-${Math.round(36 * size)}Z`,
      );
      continue;
    }
    const round = (x0: number, y0: number, r: number) =>
      `M${x0} ${y0}l${Math.round(r * 0.4)}-${Math.round(r * 0.8)}h${Math.round(r * 1.2)}l${Math.round(r * 0.4)} ${Math.round(r * 0.8)}l-${Math.round(r * 0.4)} ${Math.round(r * 0.8)}h-${Math.round(r * 1.2)}Z`;
    // At this scale a crown is a plain diamond. With a scale of 2 to the power of zoom minus 18,
    // zoom 14 gives 0.0625 and zoom 15 already 0.125.
    if (scale < 0.07) {
      dab(crowns[name], `M${left} ${middle}l${reach}-${reach}l${reach} ${reach}l-${reach} ${reach}Z`);
      continue;
    }
    // The dark shape goes in first and lower, so a rim of shade shows below the crown.
    dab(darker(crowns[name], 0.3), round(left, middle + 3, reach));
    dab(crowns[name], round(left, middle - 2, reach - 2));
  }
  return [...dots].map(([colour, paths]) => `<path d="${paths.join("")}" fill="${colour}"/>`).join("");
}
