import { type Zone, zones } from "../../data/parkPlan";
import { between, blob, type Chance, chance, curve, darker, lighter, pick, type Spot, short } from "../pictures/brush";
import { along, closedCurve, evenly, hills, inside, nearest, oval, rounded, scatter, turned, within } from "./ground";
import { sketches } from "./sketches";

/**
 * One vector picture of the whole park, drawn upright for a visitor who has south on top. Any part of it can be
 * asked for; only what lies there is drawn.
 */

export interface Frame {
  left: number;
  top: number;
  right: number;
  bottom: number;
}
interface Ground extends Frame {
  drawing: string;
  /** The smallest scale at which it can be seen. */
  from: number;
}
interface Standing {
  name: string;
  x: number;
  y: number;
  size: number;
}

const ground: Ground[] = [];
/** The first of them are the lawns on which grass and flowers grow. */
let lawns = 0;
const standing: Standing[] = [];
/** Where no wild tree may grow: x, y and reach. */
const taken: [number, number, number][] = [];

function paint(outline: Spot[], drawing: string, margin = 12, from = 0) {
  const [xs, ys] = [outline.map(([x]) => x), outline.map(([, y]) => y)];
  ground.push({
    left: Math.min(...xs) - margin,
    top: Math.min(...ys) - margin,
    right: Math.max(...xs) + margin,
    bottom: Math.max(...ys) + margin,
    drawing,
    from,
  });
}
const fill = (outline: Spot[], colour: string, from = 0) =>
  paint(outline, `<path d="${closedCurve(outline)}" fill="${colour}"/>`, 2, from);
const stroke = (path: string, colour: string, width: number, more = "") =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="${more.includes("dasharray") ? "butt" : "round"}" stroke-linejoin="round"${more}/>`;
const stand = (name: string, x: number, y: number, size = 1) => standing.push({ name, x, y, size });

const sand = "#ead9b0";
const kerb = "#c8b07c";

/** Ways are painted in two goes, all the edges first, so that crossings stay open. */
function ways(list: { points: Spot[]; width: number; closed?: boolean }[]) {
  for (const edge of [true, false])
    for (const { points, width, closed = false } of list) {
      const path = curve(points, closed);
      paint(points, stroke(path, edge ? kerb : sand, edge ? width + 5 : width), width);
      if (!edge && width > 20) paint(points, stroke(path, "#f3e7c6", width * 0.45, ' stroke-opacity=".7"'), width);
      if (edge) for (const [x, y] of along(points, closed)) taken.push([x, y, width / 2 + 14]);
    }
}

function water(outline: Spot[]) {
  const path = closedCurve(outline);
  paint(outline, stroke(path, "#d9cf9c", 14) + stroke(path, "#8fbf9f", 5), 16, 0.1);
  fill(outline, "#7fbfc8");
  paint(outline, stroke(path, "#a5d6d6", 5, ' stroke-opacity=".8"'), 4, 0.1);
}
function ripples(random: Chance, outline: Spot[], count: number) {
  const waves = scatter(random, outline, count, 26).map(([x, y]) => `M${short(x - 7)} ${short(y)}q3.5-3 7 0t7 0`);
  if (waves.length > 0) paint(outline, stroke(waves.join(""), "#e3f4f0", 1.3, ' stroke-opacity=".75"'), 0, 0.2);
}

/** Posts and two rails along an outline. */
function fence(outline: Spot[], colour: string, height = 6) {
  const posts = along(outline, true, 13).map(([x, y]) => `M${short(x)} ${short(y)}v${-height}`);
  const path = closedCurve(outline);
  paint(
    outline,
    stroke(path, "#2f3b24", 1.6, ' stroke-opacity=".25" transform="translate(2 1)"') +
      stroke(posts.join(""), darker(colour, 0.25), 1.7) +
      stroke(path, colour, 1.1, ` transform="translate(0 ${-height * 0.45})"`) +
      stroke(path, lighter(colour, 0.2), 1.2, ` transform="translate(0 ${-height * 0.9})"`),
    14,
    0.2,
  );
}

interface Habitat {
  soil: string;
  verge: string;
  fence: string;
  /** Planted inside the fence, and outside it along the ways. */
  plants: string[];
  hedge: string[];
  /** Things that make the place: rocks, logs, ice. */
  things: string[];
  pool: number;
  /** What stands on the four plots. */
  houses: string[];
}
const trees = (name: string, count: number) => Array.from({ length: count }, (_, index) => name + index);
const oaks = trees("oak", 8);
const pines = trees("pine", 4);
const rocks = trees("rock", 4);
const bushes = trees("bush", 4);

const habitats: Partial<Record<Zone, Habitat>> = {
  savanna: {
    soil: "#e3c684",
    verge: "#c3c27a",
    fence: "#a97b52",
    plants: trees("acacia", 4),
    hedge: [...bushes, "acacia1"],
    things: [...rocks, "log0"],
    pool: 0.5,
    houses: ["hut0", "stage", "hut0", "hut1"],
  },
  asia: {
    soil: "#b9cf84",
    verge: "#98b968",
    fence: "#b5473a",
    plants: [...trees("bamboo", 3), ...trees("cherry", 3)],
    hedge: [...trees("cherry", 3), ...trees("bamboo", 3), "bush0"],
    things: [...rocks, "flowers4"],
    pool: 0.6,
    houses: ["teahouse", "pagoda", "teahouse", "torii"],
  },
  forest: {
    soil: "#a9b673",
    verge: "#86a45c",
    fence: "#8b6642",
    plants: [...pines, ...pines, "oak1", "autumn0", "autumn1"],
    hedge: [...pines, ...oaks, "autumn2"],
    things: [...rocks, "log0", "log1"],
    pool: 0.3,
    houses: ["forester", "stage", "forester", "toilets"],
  },
  river: {
    soil: "#bdd088",
    verge: "#97b96a",
    fence: "#b08a5c",
    plants: [...oaks, ...trees("reeds", 2), ...trees("reeds", 2)],
    hedge: [...oaks, ...bushes],
    things: [...rocks, "log1", "reeds0"],
    pool: 1,
    houses: ["waterhouse", "stage", "waterhouse", "toilets"],
  },
  tropics: {
    soil: "#a8cb78",
    verge: "#7fb161",
    fence: "#a97b52",
    plants: [...trees("palm", 4), ...trees("palm", 4), "bush1"],
    hedge: [...trees("palm", 4), ...bushes, "flowers0", "flowers3"],
    things: [...rocks, "flowers0", "log0"],
    pool: 0.6,
    houses: ["glasshouse", "dome", "glasshouse", "hut1"],
  },
  polar: {
    soil: "#eef4f2",
    verge: "#c9dcd4",
    fence: "#8fa9b3",
    plants: trees("snowpine", 3),
    hedge: [...trees("snowpine", 3), "pine2"],
    things: [...trees("ice", 3), ...trees("ice", 3), "rock2"],
    pool: 1,
    houses: ["igloo", "lighthouse", "snowhouse", "snowhouse"],
  },
  farm: {
    soil: "#c9dc8c",
    verge: "#a9c66c",
    fence: "#f1e7d2",
    plants: [...trees("apple", 2), "oak2", "oak4"],
    hedge: [...trees("apple", 2), ...trees("flowers", 5), ...bushes],
    things: ["hay", "hay", ...trees("vegetables", 3)],
    pool: 0.25,
    houses: ["farmhouse", "barn", "windmill", "farmhouse"],
  },
};

function paddock(random: Chance, habitat: Habitat, middle: Spot, cell: Spot[]) {
  const soil = within(cell, middle, 15);
  fill(cell, darker(habitat.verge, 0.14));
  fill(within(cell, middle, 3), habitat.verge, 0.1);
  fill(soil, darker(habitat.soil, 0.12), 0.1);
  fill(within(soil, middle, 3), habitat.soil);
  const patches = scatter(random, within(soil, middle, 16), 6, 26).map(([x, y]) =>
    `<path d="${blob(random, x, y, between(random, 9, 19), between(random, 5, 9), 7)}" fill="${random() < 0.5 ? lighter(habitat.soil, 0.35) : darker(habitat.soil, 0.07)}" fill-opacity=".55"/>`,
  );
  paint(soil, patches.join(""), 0, 0.2);
  const busy: [number, number, number][] = [[middle[0], middle[1], 30]];
  if (random() < habitat.pool) {
    const size = between(random, 24, 34) * (habitat.pool === 1 ? 1.3 : 1);
    const side = random() < 0.5 ? -1 : 1;
    const [x, y] = [middle[0] + side * between(random, 24, 36), middle[1] + between(random, 14, 26)];
    const pool = rounded(
      scatterRing(random, x, y, size, size * 0.55).filter(([px, py]) => inside(within(soil, middle, 12), px, py)),
      2,
    );
    if (pool.length > 6) {
      water(pool);
      ripples(random, pool, 4);
      busy.push([x, y, size + 4]);
    }
  }
  for (const [x, y] of scatter(random, within(soil, middle, 9), 4, 24, busy)) stand(pick(random, habitat.things), x, y, between(random, 0.9, 1.3));
  busy[0][2] = 46;
  for (const [x, y] of scatter(random, within(soil, middle, 12), 4, 26, busy)) stand(pick(random, habitat.plants), x, y, between(random, 1, 1.3));
  fence(soil, habitat.fence);
  for (const [x, y] of along(within(cell, middle, 7), true, 25)) if (random() < 0.42) stand(pick(random, habitat.hedge), x, y, between(random, 0.7, 1));
}
const scatterRing = (random: Chance, x: number, y: number, width: number, height: number): Spot[] =>
  oval(x, y, width, height, 11).map(([px, py]) => [px + between(random, -3, 3), py + between(random, -2, 2)]);

/** A house of the zone on a paved court, with what belongs around it. */
function court(random: Chance, habitat: Habitat, name: string, middle: Spot, cell: Spot[]) {
  fill(cell, darker(habitat.verge, 0.14));
  fill(within(cell, middle, 3), habitat.verge, 0.1);
  fill(within(cell, middle, 20), kerb, 0.1);
  fill(within(cell, middle, 22), "#f1e4c3");
  stand(name, middle[0], middle[1] + 12, 1.25);
  const busy: [number, number, number][] = [[middle[0], middle[1] - 4, 50]];
  for (const [x, y] of scatter(random, within(cell, middle, 26), 6, 22, busy)) stand(pick(random, ["parasol0", "parasol1", "parasol2", "parasol3", "bench", "visitor2", "visitor4"]), x, y);
  for (const [x, y] of along(within(cell, middle, 9), true, 22)) if (random() < 0.5) stand(pick(random, habitat.hedge), x, y, between(random, 0.7, 1));
}

const allZones = Object.entries(zones) as [Zone, (typeof zones)[Zone]][];
const river: Spot[] = [[-16000, -2600], [-9000, -900], [-5600, -2100], [-3400, -1250], [-2700, -900], [-2100, -420], [-1650, -560], [-1250, -490], [-820, -512], [-480, -470], [-300, -400], [0, -330], [300, -400], [480, -470], [820, -505], [1250, -480], [1650, -330], [2200, -520], [2900, -180], [3700, -420], [5400, 700], [8200, -300], [12000, 1500], [16000, 600]];
const lake = oval(0, -284, 384, 204, 44, 0.8);
const lodgeLake = oval(0, -1820, 430, 165, 40, 0.9);
const parkEdge = oval(0, -330, 1560, 2060, 60, 0.62).map(([x, y]): Spot => {
  const share = 0.93 + hills(x / 500 + 3, y / 500) * 0.12;
  return [x * share, (y + 330) * share - 330];
});

function countryside() {
  const random = chance("countryside");
  fill(parkEdge, "#9db869");
  fill(within(parkEdge, [0, -330], 14), "#b9cf86");
  lawns = ground.length;
  const fields: [number, number, number, string][] = [
    [-2060, -1180, 0.3, "#e3cf85"], [-2330, -1040, 0.3, "#c3b0d6"], [-1990, 120, -0.2, "#d8c377"], [-2260, 260, -0.2, "#b4cf74"],
    [2130, -1260, -0.3, "#c3b0d6"], [2400, -1130, -0.3, "#e3cf85"], [2240, 330, 0.25, "#b4cf74"], [2080, 590, 0.25, "#e3cf85"], [-1500, 1440, 0.1, "#d8c377"], [1560, 1460, -0.1, "#b4cf74"],
  ];
  for (const [x, y, turn, colour] of fields) {
    const corners: Spot[] = [[x - 125, y - 85], [x + 125, y - 85], [x + 125, y + 85], [x - 125, y + 85]];
    const rows = Array.from({ length: 13 }, (_, index) => turned([[x - 118, y - 78 + index * 13], [x + 118, y - 78 + index * 13]], [x, y], turn));
    fill(turned(rounded(corners, 2), [x, y], turn), darker(colour, 0.12));
    fill(turned(rounded(within(corners, [x, y], 5), 2), [x, y], turn), colour);
    paint(turned(corners, [x, y], turn), stroke(rows.map(([from, to]) => `M${from.map(short).join(" ")}L${to.map(short).join(" ")}`).join(""), darker(colour, 0.14), 3, ' stroke-dasharray="7 3"'), 4, 0.1);
    taken.push([x - 60, y, 88], [x + 60, y, 88]);
  }
  stand("farmhouse", -2180, 420, 1.2);
  stand("barn", -2080, 400, 1.2);
  stand("windmill", 2270, -960, 1.5);
  stand("farmhouse", 2200, -950, 1.2);
  const road: Spot[] = [[-16000, 2900], [-9000, 900], [-5800, 2300], [-3600, 1500], [-2400, 1780], [-1200, 1700], [0, 1720], [1200, 1700], [2300, 1790], [3800, 1560], [6200, 2500], [9500, 1300], [16000, 3000]];
  const path = curve(road);
  paint(road, stroke(path, "#b9ac92", 44) + stroke(path, "#d6ccb6", 38) + stroke(path, "#fffaf0", 2, ' stroke-dasharray="16 14"'), 60);
  for (const [x, y] of along(road, false, 30)) taken.push([x, y, 46]);
  for (const [x, y] of along(river, false, 30)) taken.push([x, y, 52]);
  const bed = curve(river);
  paint(river, stroke(bed, "#d9cf9c", 74) + stroke(bed, "#8fbf9f", 64) + stroke(bed, "#a5d6d6", 60) + stroke(bed, "#7fbfc8", 52), 50);
  const waves = along(river, false, 46).map(([x, y]) => `M${short(x - 7 + between(random, -8, 8))} ${short(y + between(random, -14, 14))}q3.5-3 7 0t7 0`);
  paint(river, stroke(waves.join(""), "#e3f4f0", 1.3, ' stroke-opacity=".75"'), 0, 0.2);
  stand("boat0", -640, -494);
  stand("boat1", 640, -478);
  stand("boat0", 1450, -400);
}

function mainWays() {
  const boulevard = (side: 1 | -1): Spot[] =>
    [[424, -1440], [444, -1180], [410, -880], [436, -600], [424, -486], [416, -300], [440, -40], [424, 240], [452, 470], [404, 760], [392, 1020], [250, 1140]].map(
      ([x, y]) => [x * side, y],
    );
  ways([
    { points: boulevard(-1), width: 32 },
    { points: boulevard(1), width: 32 },
    { points: [[-1190, -1470], [-800, -1432], [-424, -1440], [0, -1456], [424, -1440], [800, -1428], [1190, -1480]], width: 28 },
    { points: [[-1230, 430], [-1000, 372], [-700, 392], [-434, 350], [-200, 360]], width: 28 },
    { points: [[1230, 420], [980, 350], [700, 384], [434, 350], [200, 360]], width: 28 },
    { points: [[0, -1456], [26, -1540], [0, -1624]], width: 28 },
    { points: oval(0, -1820, 468, 196, 24), width: 20, closed: true },
    { points: [[0, 480], [-16, 620], [0, 800]], width: 44 },
    { points: [[0, -650], [8, -570], [0, -497]], width: 22 },
    { points: [[0, 1080], [0, 1220]], width: 60 },
    ...[-1000, -990, -975, -40, -70, 830, 805].map((y, index) => {
      const side = index % 3 === 0 ? -1 : 1;
      return { points: [[side * 438, y], [side * 530, y + 12]] as Spot[], width: 24 };
    }),
    { points: [[-430, -990], [-340, -980]], width: 24 },
    { points: [[430, -990], [340, -980]], width: 24 },
    { points: [[0, 1600], [0, 1700]], width: 40 },
  ]);
  for (const x of [-424, 424]) bridge(x, -486, 40, 78);
  for (const side of [-1, 1] as const)
    along(boulevard(side), false, 62).forEach(([x, y], index) => {
      if (Math.abs(y + 486) > 70 && y < 1060) stand(["lamp", "bench", "lamp", "flowers0"][index % 4], x + (index % 2 ? 26 : -26), y);
    });
}

/** Planks across the water, in the walking direction. */
function bridge(x: number, y: number, width: number, length: number) {
  const [left, top] = [x - width / 2, y - length / 2];
  const planks = Array.from({ length: Math.floor(length / 5) }, (_, index) => `M${short(left)} ${short(top + index * 5)}h${width}`);
  paint(
    [[left, top], [left + width, top + length]],
    `<path d="M${left + 5} ${top}h${width}v${length}h${-width}Z" fill="#2d6672" fill-opacity=".3"/><path d="M${left} ${top}h${width}v${length}h${-width}Z" fill="#c79e6b"/>` +
      stroke(planks.join(""), "#a47c4e", 1) +
      stroke(`M${left} ${top}v${length}M${left + width} ${top}v${length}`, "#7a5a3c", 3),
  );
}

function enclosures() {
  for (const [zone, { centre, turn, spots }] of allZones) {
    const habitat = habitats[zone];
    if (!habitat) continue;
    const random = chance(zone);
    const middle: Spot = [centre.x, centre.y];
    const shape = (width: number, height: number) => turned(oval(...middle, width, height, 48, 0.55), middle, turn);
    const outline = shape(356, 316);
    const sites = spots.map(({ x, y }): Spot => [x, y]);
    const base = shape(378, 338);
    fill(base, kerb);
    fill(within(base, middle, 3), sand);
    taken.push([...middle, 360]);
    for (const x of [-1, 1]) for (const y of [-1, 1]) taken.push([centre.x + x * 190, centre.y + y * 160, 215]);
    sites.forEach((site, index) => {
      const cell = evenly(rounded(nearest(outline, site, sites, 10)), 22);
      if (index < 10) paddock(random, habitat, site, cell);
      else court(random, habitat, habitat.houses[index - 10], site, cell);
    });
    const people = scatter(random, base, 60, 12).filter(([x, y]) =>
      sites.every((site) => {
        const others = sites.map(([sx, sy]) => Math.hypot(sx - x, sy - y)).sort((a, b) => a - b);
        return Math.hypot(site[0] - x, site[1] - y) > others[0] + 13 || others[1] - others[0] < 13;
      }),
    );
    for (const [x, y] of people) stand(`visitor${Math.floor(random() * 6)}`, x, y);
  }
}

function lagoon() {
  const random = chance("lagoon");
  taken.push([-200, -284, 230], [200, -284, 230], [0, -284, 230]);
  water(lake);
  ripples(random, within(lake, [0, -284], 20), 90);
  const deck: Spot[] = [[0, -496], [34, -430], [-4, -364], [0, -300], [30, -240], [0, -180], [0, -70]];
  const path = curve(deck);
  paint(deck, stroke(path, "#2d6672", 15, ' stroke-opacity=".3" transform="translate(4 3)"') + stroke(path, "#8b6642", 16) + stroke(path, "#cda673", 12.5) + stroke(path, "#a47c4e", 12.5, ' stroke-dasharray="1 4"'), 20);
  for (const { x, y } of zones.lagoon.spots) {
    const island = scatterRing(random, x, y + 4, 43, 31);
    fill(island.map(([px, py]) => [px + 2, py + 4]), "#5fa0ac");
    fill(island, "#e0d29a");
    fill(within(island, [x, y + 4], 5), "#a9c675");
    fill(within(island, [x - 3, y + 2], 17), "#bcd387");
    for (const [px, py] of scatter(random, within(island, [x, y + 4], 5), 5, 13, [[x, y, 20]]))
      stand(pick(random, ["reeds0", "reeds1", "bush0", "flowers4", "palm0", "palm2", "rock1", "oak4"]), px, py, between(random, 0.75, 1));
  }
  for (const [x, y] of [[-96, -330], [104, -236], [-262, -232]]) stand("boat1", x, y);
  stand("boat0", 232, -370);
}

function village() {
  const random = chance("village");
  const { centre, spots } = zones.village;
  const square = oval(centre.x, centre.y, 236, 292, 44, 0.85);
  taken.push([0, 150, 240], [0, 340, 240], [0, 240, 240]);
  fill(square, kerb);
  fill(within(square, [0, 240], 4), "#efe0ba");
  const plaza = oval(0, 240, 118, 172, 36, 0.85);
  fill(plaza, "#d9c291");
  fill(within(plaza, [0, 240], 4), "#f7ecd0");
  // Rings of paving stones.
  for (const share of [0.86, 0.66, 0.46]) paint(plaza, stroke(closedCurve(oval(0, 240, 118 * share, 172 * share, 36, 0.9)), "#e0cb9c", 3, ' stroke-dasharray="9 4"'));
  spots.forEach(({ x, y }, index) => stand(`shop${(index * 3) % 8}`, x, y + 12, 1.08));
  stand("fountain", 0, 170, 1.25);
  stand("carousel", 0, 318, 1.2);
  for (const [x, y] of scatter(random, within(plaza, [0, 240], 14), 22, 24, [[0, 165, 44], [0, 305, 52]]))
    stand(pick(random, ["parasol0", "parasol1", "parasol2", "parasol3", "oak2", "flowers0", "flowers1", "visitor0", "visitor1", "visitor3", "lamp"]), x, y);
  for (const [x, y] of scatter(random, square, 46, 14, spots.map((spot) => [spot.x, spot.y, 34]))) stand(`visitor${Math.floor(random() * 6)}`, x, y);
  for (const [x, y] of oval(0, 240, 250, 306, 52, 0.85)) if (Math.abs(x) > 40) stand(pick(random, [...oaks, "cherry0", "bush2", "flowers2"]), x, y, between(random, 0.9, 1.15));
}

function entrance() {
  const random = chance("entrance");
  const { centre, spots } = zones.entrance;
  const court = oval(centre.x, centre.y, 336, 186, 44, 0.7);
  taken.push([-180, 940, 190], [180, 940, 190], [0, 940, 190]);
  fill(court, kerb);
  fill(within(court, [0, 940], 4), "#f1e4c3");
  const bed = scatterRing(random, 0, 945, 26, 17);
  fill(bed, "#7fa053");
  for (const [x, y] of scatter(random, bed, 7, 9)) stand(`flowers${Math.floor(random() * 5)}`, x, y);
  spots.forEach(({ x, y }, index) => stand(["shop1", "shop4", "shop2", "shop5", "toilets", "shop6", "toilets"][index % 7], x, y + 12, 0.95));
  for (const [x, y] of scatter(random, within(court, [0, 940], 12), 50, 17, [...spots.map((spot): [number, number, number] => [spot.x, spot.y, 36]), [0, 945, 40]]))
    stand(pick(random, ["visitor0", "visitor1", "visitor2", "visitor3", "visitor4", "visitor5", "flowers1", "bench", "oak0", "lamp"]), x, y);
  stand("gate", 0, 1136, 1.15);

  const [left, top, right, bottom] = [-540, 1200, 540, 1630];
  taken.push([-400, 1400, 260], [-130, 1400, 260], [130, 1400, 260], [400, 1400, 260]);
  const corners: Spot[] = [[left, top], [right, top], [right, bottom], [left, bottom]];
  const lines: string[] = [];
  for (let y = top + 62; y < bottom - 20; y += 92) {
    for (let x = left + 26; x < right - 20; x += 16) {
      if (Math.abs(x) < 40) continue;
      lines.push(`M${x - 8} ${y - 24}v48`);
      for (const row of [-13, 13]) if (random() < 0.72) stand(`car${Math.floor(random() * 8)}`, x, y + row, 1.05);
    }
    for (const x of [left + 8, -34, 34, right - 8]) stand(pick(random, oaks), x, y + 8);
  }
  paint(corners, `<rect x="${left}" y="${top}" width="${right - left}" height="${bottom - top}" rx="40" fill="#d3c9b3" stroke="#b3a78c" stroke-width="4"/>` + stroke(lines.join(""), "#fffaf0", 1.2));
}

function lodges() {
  const random = chance("lodges");
  taken.push([-360, -1820, 190], [-180, -1820, 190], [0, -1820, 190], [180, -1820, 190], [360, -1820, 190]);
  water(lodgeLake);
  ripples(random, within(lodgeLake, [0, -1820], 18), 60);
  zones.lodges.spots.forEach(({ x, y }, index) => {
    taken.push([x, y, 52]);
    stand(`lodge${index % 4}`, x, y + 14, 1.25);
    for (const [px, py] of oval(x, y + 6, 54, 36, 7)) stand(pick(random, [...pines, ...oaks, "bush1"]), px + between(random, -8, 8), py, between(random, 0.9, 1.2));
  });
  for (const [x, y] of [[-180, -1860], [90, -1780], [240, -1850]]) stand("boat1", x, y);
  stand("boat0", -40, -1840, 1.3);
  fill(scatterRing(random, -20, -1760, 46, 20), "#e0d29a");
  stand("oak3", -34, -1758);
  stand("hut1", -8, -1754);
}

function railway() {
  const track = oval(0, -1000, 1310, 400, 72, 0.3);
  const path = closedCurve(track);
  for (const [x, y] of along(track, true)) taken.push([x, y, 26]);
  paint(track, stroke(path, "#c9b891", 17) + stroke(path, "#8b6a4a", 12, ' stroke-dasharray="2.6 5.4"') + stroke(path, "#6f6a66", 7) + stroke(path, "#b9a580", 4.6), 20);
  for (const [x, y] of [[-190, -602], [250, -1398]] as Spot[]) {
    stand("engine", x, y + 4, 1.1);
    for (const index of [0, 1, 2]) stand(`wagon${index}`, x + 42 + index * 38, y + 4, 1.1);
  }
}

/** Wild trees are worked out where somebody looks, block by block. */
const blockSize = 512;
const blocks = new Map<string, Standing[]>();
const near = new Map<string, [number, number, number][]>();
const planted = new Map<string, Standing[]>();
function file<T>(list: Map<string, T[]>, key: string, entry: T) {
  const known = list.get(key);
  if (known) known.push(entry);
  else list.set(key, [entry]);
}

/** The park is laid out when somebody first looks at it, not while the server starts. */
function layOut() {
  for (const part of [countryside, lagoon, mainWays, railway, enclosures, village, entrance, lodges]) part();
  for (const thing of standing) file(planted, `${Math.floor(thing.x / blockSize)}/${Math.floor(thing.y / blockSize)}`, thing);
for (const entry of taken) {
  const [x, y, reach] = entry;
  for (let column = Math.floor((x - reach) / blockSize); column <= Math.floor((x + reach) / blockSize); column++)
    for (let row = Math.floor((y - reach) / blockSize); row <= Math.floor((y + reach) / blockSize); row++)
      file(near, `${column}/${row}`, entry);
  }
}

/** Soft patches, tufts and wild flowers, so that no meadow is one flat colour. */
const meadows = new Map<string, string>();
function grass(column: number, row: number): string {
  const key = `${column}/${row}`;
  const known = meadows.get(key);
  if (known !== undefined) return known;
  const random = chance(`grass${key}`);
  const closed = near.get(key) ?? [];
  const spot = (margin: number): Spot => [(column + random()) * blockSize, (row + random()) * blockSize].map((value) => Math.round(value / margin) * margin) as Spot;
  const free = ([x, y]: Spot, margin: number) => closed.every(([tx, ty, reach]) => Math.hypot(tx - x, ty - y) > reach - 8 + margin);
  const patches = Array.from({ length: 12 }, () => {
    const [x, y] = spot(1);
    return free([x, y], 60)
      ? `<path d="${blob(random, x, y, between(random, 40, 90), between(random, 18, 40), 8)}" fill="${random() < 0.5 ? "#cfe09a" : "#8fb061"}" fill-opacity=".28"/>`
      : "";
  });
  const tufts: string[][] = [[], []];
  for (let count = 0; count < 150; count++) {
    const [x, y] = spot(1);
    if (free([x, y], 0)) tufts[count % 2].push(`M${x} ${y}l-2-5m2 5l1-6m-1 6l4-4`);
  }
  const flowers = ["#fffaf0", "#f2c14e", "#d9644f", "#b9a0d0"].map((colour) => {
    const [x, y] = spot(1);
    if (!free([x, y], 30) || random() < 0.4) return "";
    const dots = Array.from({ length: 26 }, () => `M${Math.round(x + between(random, -44, 44) * random())} ${Math.round(y + between(random, -24, 24) * random())}h.1`);
    return stroke(dots.join(""), colour, 2.6);
  });
  const drawing = patches.join("") + stroke(tufts[0].join("") || "M0 0", "#86a855", 1.1) + stroke(tufts[1].join("") || "M0 0", "#d3e3a2", 1.1) + flowers.join("");
  meadows.set(key, drawing);
  return drawing;
}

function block(column: number, row: number): Standing[] {
  const key = `${column}/${row}`;
  const known = blocks.get(key);
  if (known) return known;
  const random = chance(key);
  const found = [...(planted.get(key) ?? [])];
  const closed = near.get(key) ?? [];
  const step = 32;
  for (let y = row * blockSize; y < (row + 1) * blockSize; y += step)
    for (let x = column * blockSize; x < (column + 1) * blockSize; x += step) {
      const [px, py] = [x + random() * step, y + random() * step];
      const [kind, size] = [random(), between(random, 1.05, 1.5)];
      const parkland = Math.abs(px) < 1700 && Math.abs(py + 330) < 2300 && inside(parkEdge, px, py);
      const wood = hills(px / 420 + 40, py / 420 + 40) * 0.7 + hills(px / 130, py / 130) * 0.3;
      const dense = parkland ? wood > 0.56 && kind > 0.35 : wood > 0.36;
      if (!dense && random() > (parkland ? 0.12 : 0.03)) continue;
      if (closed.some(([tx, ty, reach]) => Math.abs(tx - px) < reach + 6 && Math.hypot(tx - px, ty - py) < reach + 6)) continue;
      const conifers = hills(px / 300 + 9, py / 300) > 0.55;
      const name = conifers && kind < 0.8 ? pick(random, pines) : kind > 0.985 ? `autumn${Math.floor(random() * 3)}` : pick(random, oaks);
      found.push({ name, x: px, y: py, size });
    }
  found.sort((a, b) => a.y - b.y);
  blocks.set(key, found);
  return found;
}

export const meadow = "#aec67c";

/** Seen from far above, a wood is a crowd of dots: all of one colour in a single outline. */
const crowns: Record<string, string> = {};
for (const [name, drawing] of Object.entries(sketches))
  if (/^(oak|pine|autumn|cherry|apple|palm|acacia|bamboo|snowpine|car\d)/.test(name))
    crowns[name] = (drawing.match(/#[0-9a-f]{6}/g) ?? [])[name.startsWith("acacia") ? 4 : name.startsWith("car") ? 1 : 3];

function farWoods(wild: Standing[], scale: number): string {
  const dots = new Map<string, string[]>();
  const dab = (colour: string, path: string) => {
    const known = dots.get(colour);
    if (known) known.push(path);
    else dots.set(colour, [path]);
  };
  for (const { name, x, y, size } of wild) {
    const reach = Math.round(size * 13);
    const [left, middle] = [Math.round(x - reach), Math.round(y - 14 * size)];
    if (name.startsWith("car")) {
      dab(crowns[name], `M${Math.round(x) - 5} ${Math.round(y) - 9}h10v18h-10Z`);
      continue;
    }
    if (name.includes("pine")) {
      dab(darker(crowns[name], 0.2), `M${left + 3} ${middle + 14}h${2 * reach - 6}l${3 - reach}-${Math.round(36 * size)}Z`);
      continue;
    }
    const round = (x0: number, y0: number, r: number) => `M${x0} ${y0}l${Math.round(r * 0.4)}-${Math.round(r * 0.8)}h${Math.round(r * 1.2)}l${Math.round(r * 0.4)} ${Math.round(r * 0.8)}l-${Math.round(r * 0.4)} ${Math.round(r * 0.8)}h-${Math.round(r * 1.2)}Z`;
    if (scale < 0.07) {
      dab(crowns[name], `M${left} ${middle}l${reach}-${reach}l${reach} ${reach}l-${reach} ${reach}Z`);
      continue;
    }
    dab(darker(crowns[name], 0.3), round(left, middle + 3, reach));
    dab(crowns[name], round(left, middle - 2, reach - 2));
  }
  return [...dots].map(([colour, paths]) => `<path d="${paths.join("")}" fill="${colour}"/>`).join("");
}
/** Too small to be seen from above. */
const tiny = /^(visitor|bench|lamp|flowers|reeds|parasol|bush|log|rock)/;

/** Everything that shows in a part of the park at that scale, as the inside of a vector picture. */
export function parkPicture(frame: Frame, scale = 1): string {
  const shows = ({ left, top, right, bottom }: Frame) => left < frame.right && right > frame.left && top < frame.bottom && bottom > frame.top;
  if (planted.size === 0) layOut();
  const things: Standing[] = [];
  const crowds: Standing[] = [];
  for (let row = Math.floor((frame.top - 20) / blockSize); row <= Math.floor((frame.bottom + 110) / blockSize); row++)
    for (let column = Math.floor((frame.left - 110) / blockSize); column <= Math.floor((frame.right + 90) / blockSize); column++)
      for (const thing of block(column, row)) {
        if (scale < 0.5 && tiny.test(thing.name)) continue;
        const reach = /^(oak|pine|bush|car|visitor|flowers)/.test(thing.name) ? 36 : 110;
        if (thing.x < frame.left - reach || thing.x > frame.right + reach || thing.y < frame.top - 24 || thing.y > frame.bottom + reach * 1.7) continue;
        (scale < 0.3 && crowns[thing.name] ? crowds : things).push(thing);
      }
  const lawn: string[] = [];
  if (scale > 0.2)
    for (let row = Math.floor((frame.top - 50) / blockSize); row <= Math.floor((frame.bottom + 50) / blockSize); row++)
      for (let column = Math.floor((frame.left - 100) / blockSize); column <= Math.floor((frame.right + 100) / blockSize); column++) lawn.push(grass(column, row));
  things.sort((a, b) => a.y - b.y);
  const used = [...new Set(things.map(({ name }) => name))];
  return (
    `<defs>${used.map((name) => `<g id="${name}">${sketches[name]}</g>`).join("")}</defs>` +
    ground.slice(0, lawns).filter(shows).map(({ drawing }) => drawing).join("") +
    lawn.join("") +
    ground.slice(lawns).filter((part) => scale >= part.from && shows(part)).map(({ drawing }) => drawing).join("") +
    farWoods(crowds, scale) +
    things.map(({ name, x, y, size }) => `<use href="#${name}" transform="matrix(${size.toFixed(2)} 0 0 ${size.toFixed(2)} ${short(x)} ${short(y)})"/>`).join("")
  );
}
