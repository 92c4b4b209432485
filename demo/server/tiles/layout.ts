/*
 * Lays out the whole park by filling the lists of the canvas: ground pieces, standing things and
 * places closed to wild trees. Each part reads the centre and spots of its zone from the plan,
 * paints the ground from the widest shape to the narrowest, and then scatters things around what
 * is already there. Most parts draw from a random source of their own, named after the part or
 * zone, so one more draw in the middle shifts everything that the same part places afterwards.
 * layOut sets the order of the parts and should run once, because the lists only grow.
 */
import { type Zone, zones } from "../../data/parkPlan";
import {
  between,
  blob,
  type Chance,
  chance,
  curve,
  darker,
  lighter,
  pick,
  type Spot,
  short,
} from "../pictures/brush";
import {
  bridge,
  fence,
  fill,
  kerb,
  lawn,
  paint,
  ripples,
  sand,
  stand,
  stroke,
  taken,
  water,
  ways,
} from "./canvas";
import {
  along,
  closedCurve,
  evenly,
  hills,
  inside,
  nearest,
  oval,
  rounded,
  scatter,
  turned,
  within,
} from "./ground";
import { type Habitat, habitats, oaks, pines } from "./habitats";

/**
 * The cell reaches from way to way. The soil begins 15 further in, where the fence will run, and
 * the strip between them is the verge with its hedge.
 */
function paddock(random: Chance, habitat: Habitat, middle: Spot, cell: Spot[]) {
  const soil = within(cell, middle, 15);
  // Each surface is painted twice, dark and then 3 narrower, which leaves a dark rim.
  fill(cell, darker(habitat.verge, 0.14));
  fill(within(cell, middle, 3), habitat.verge, 0.1);
  fill(soil, darker(habitat.soil, 0.12), 0.1);
  fill(within(soil, middle, 3), habitat.soil);
  const patches = scatter(random, within(soil, middle, 16), 6, 26).map(
    ([x, y]) =>
      `<path d="${blob(random, x, y, between(random, 9, 19), between(random, 5, 9), 7)}" fill="${random() < 0.5 ? lighter(habitat.soil, 0.35) : darker(habitat.soil, 0.07)}" fill-opacity=".55"/>`,
  );
  paint(soil, patches.join(""), 0, 0.2);
  // Circles that must stay free, as x, y and reach. The first keeps 30 clear around the middle of
  // the paddock and is changed further down.
  const busy: [number, number, number][] = [[middle[0], middle[1], 30]];
  if (random() < habitat.pool) {
    // Between 24 and 34, or about 31 to 44 where the habitat always has a pool.
    const size = between(random, 24, 34) * (habitat.pool === 1 ? 1.3 : 1);
    const side = random() < 0.5 ? -1 : 1;
    const [x, y] = [middle[0] + side * between(random, 24, 36), middle[1] + between(random, 14, 26)];
    // Points of the ring too close to the fence are dropped, so the pool is cut flat there and
    // doesn't run under the fence.
    const pool = rounded(
      scatterRing(random, x, y, size, size * 0.55).filter(([px, py]) =>
        inside(within(soil, middle, 12), px, py),
      ),
      2,
    );
    // Two rounds of rounding turn each remaining point into four, so a ring with no point or a
    // single one left gives no pool.
    if (pool.length > 6) {
      water(pool);
      ripples(random, pool, 4);
      busy.push([x, y, size + 4]);
    }
  }
  for (const [x, y] of scatter(random, within(soil, middle, 9), 4, 24, busy))
    stand(pick(random, habitat.things), x, y, between(random, 0.9, 1.3));
  // Rocks and logs may come as near as 30 to the middle, trees only as near as 46, so this has to
  // stay between the two loops.
  busy[0][2] = 46;
  for (const [x, y] of scatter(random, within(soil, middle, 12), 4, 26, busy))
    stand(pick(random, habitat.plants), x, y, between(random, 1, 1.3));
  fence(soil, habitat.fence);
  // Places 25 apart, halfway between the edge of the cell and the fence, of which about 42 in 100
  // are planted.
  for (const [x, y] of along(within(cell, middle, 7), true, 25))
    if (random() < 0.42) stand(pick(random, habitat.hedge), x, y, between(random, 0.7, 1));
}
/**
 * An oval of eleven points, each moved a little, so that ponds, islands and flower beds look
 * irregular.
 */
const scatterRing = (random: Chance, x: number, y: number, width: number, height: number): Spot[] =>
  oval(x, y, width, height, 11).map(([px, py]) => [px + between(random, -3, 3), py + between(random, -2, 2)]);

/** A house of the zone on a paved court, with what belongs around it. */
function court(random: Chance, habitat: Habitat, name: string, middle: Spot, cell: Spot[]) {
  fill(cell, darker(habitat.verge, 0.14));
  fill(within(cell, middle, 3), habitat.verge, 0.1);
  // The kerb begins 20 inside the cell and the paving 22, which leaves an edge 2 wide.
  fill(within(cell, middle, 20), kerb, 0.1);
  fill(within(cell, middle, 22), "#f1e4c3");
  stand(name, middle[0], middle[1] + 12, 1.25);
  // Keeps 50 clear around the house, measured from slightly above the middle of the court.
  const busy: [number, number, number][] = [[middle[0], middle[1] - 4, 50]];
  for (const [x, y] of scatter(random, within(cell, middle, 26), 6, 22, busy))
    stand(
      pick(random, ["parasol0", "parasol1", "parasol2", "parasol3", "bench", "visitor2", "visitor4"]),
      x,
      y,
    );
  for (const [x, y] of along(within(cell, middle, 9), true, 22))
    if (random() < 0.5) stand(pick(random, habitat.hedge), x, y, between(random, 0.7, 1));
}

/**
 * Object.entries gives plain strings as keys, and the cast brings the zone names back.
 */
const allZones = Object.entries(zones) as [Zone, (typeof zones)[Zone]][];
/**
 * Runs from far left to far right of the park. In the middle it passes through the lake, which
 * covers it because the lagoon is laid out later.
 */
const river: Spot[] = [
  [-16000, -2600],
  [-9000, -900],
  [-5600, -2100],
  [-3400, -1250],
  [-2700, -900],
  [-2100, -420],
  [-1650, -560],
  [-1250, -490],
  [-820, -512],
  [-480, -470],
  [-300, -400],
  [0, -330],
  [300, -400],
  [480, -470],
  [820, -505],
  [1250, -480],
  [1650, -330],
  [2200, -520],
  [2900, -180],
  [3700, -420],
  [5400, 700],
  [8200, -300],
  [12000, 1500],
  [16000, 600],
];
/**
 * The measures count from the middle, so the lake is 768 wide and 408 high.
 */
const lake = oval(0, -284, 384, 204, 44, 0.8);
/**
 * The closed way around it in mainWays reaches 468 and 196, which leaves 38 at the sides and 31 at
 * top and bottom between shore and path.
 */
const lodgeLake = oval(0, -1820, 430, 165, 40, 0.9);
/**
 * The hills stretch or shrink the oval by a factor between 0.93 and 1.05, measured from its middle
 * at y -330, so the edge looks grown. The middle has to be taken off before scaling and put back
 * afterwards, or the whole park would move.
 */
export const parkEdge = oval(0, -330, 1560, 2060, 60, 0.62).map(([x, y]): Spot => {
  const share = 0.93 + hills(x / 500 + 3, y / 500) * 0.12;
  return [x * share, (y + 330) * share - 330];
});

function countryside() {
  const random = chance("countryside");
  lawn(parkEdge, "#9db869");
  // The same outline 14 further in, so the darker lawn shows as a rim.
  lawn(within(parkEdge, [0, -330], 14), "#b9cf86");
  const fields: [number, number, number, string][] = [
    [-2060, -1180, 0.3, "#e3cf85"],
    [-2330, -1040, 0.3, "#c3b0d6"],
    [-1990, 120, -0.2, "#d8c377"],
    [-2260, 260, -0.2, "#b4cf74"],
    [2130, -1260, -0.3, "#c3b0d6"],
    [2400, -1130, -0.3, "#e3cf85"],
    [2240, 330, 0.25, "#b4cf74"],
    [2080, 590, 0.25, "#e3cf85"],
    [-1500, 1440, 0.1, "#d8c377"],
    [1560, 1460, -0.1, "#b4cf74"],
  ];
  // Every field is 250 by 170 before it is turned around its own middle.
  for (const [x, y, turn, colour] of fields) {
    const corners: Spot[] = [
      [x - 125, y - 85],
      [x + 125, y - 85],
      [x + 125, y + 85],
      [x - 125, y + 85],
    ];
    // Thirteen furrows 13 apart, from 78 above the middle to 78 below. Each is a line of two
    // points, turned together with the field.
    const rows = Array.from({ length: 13 }, (_, index) =>
      turned(
        [
          [x - 118, y - 78 + index * 13],
          [x + 118, y - 78 + index * 13],
        ],
        [x, y],
        turn,
      ),
    );
    fill(turned(rounded(corners, 2), [x, y], turn), darker(colour, 0.12));
    fill(turned(rounded(within(corners, [x, y], 5), 2), [x, y], turn), colour);
    paint(
      turned(corners, [x, y], turn),
      stroke(
        rows.map(([from, to]) => `M${from.map(short).join(" ")}L${to.map(short).join(" ")}`).join(""),
        darker(colour, 0.14),
        3,
        ' stroke-dasharray="7 3"',
      ),
      4,
      0.1,
    );
    // Closed places are circles, so a long field gets two side by side, reaching 148 to the left
    // and right of its middle.
    taken.push([x - 60, y, 88], [x + 60, y, 88]);
  }
  stand("farmhouse", -2180, 420, 1.2);
  stand("barn", -2080, 400, 1.2);
  stand("windmill", 2270, -960, 1.5);
  stand("farmhouse", 2200, -950, 1.2);
  const road: Spot[] = [
    [-16000, 2900],
    [-9000, 900],
    [-5800, 2300],
    [-3600, 1500],
    [-2400, 1780],
    [-1200, 1700],
    [0, 1720],
    [1200, 1700],
    [2300, 1790],
    [3800, 1560],
    [6200, 2500],
    [9500, 1300],
    [16000, 3000],
  ];
  const path = curve(road);
  // Edge, surface and centre line on top of each other. The large margin leaves room for the curve
  // to swing out beyond its points.
  paint(
    road,
    stroke(path, "#b9ac92", 44) +
      stroke(path, "#d6ccb6", 38) +
      stroke(path, "#fffaf0", 2, ' stroke-dasharray="16 14"'),
    60,
  );
  // The road is 44 wide and the reach is 46 from its centre, so wild trees keep 24 away from its
  // edge.
  for (const [x, y] of along(road, false, 30)) taken.push([x, y, 46]);
  for (const [x, y] of along(river, false, 30)) taken.push([x, y, 52]);
  const bed = curve(river);
  // From the widest to the narrowest: a sandy bank 5 wide on each side, then green 2 wide, a pale
  // band of 4, and water 52 across.
  paint(
    river,
    stroke(bed, "#d9cf9c", 74) +
      stroke(bed, "#8fbf9f", 64) +
      stroke(bed, "#a5d6d6", 60) +
      stroke(bed, "#7fbfc8", 52),
    50,
  );
  // One wave about every 46 units, moved up to 14 up or down, which the water with 26 on either
  // side of its centre has room for.
  const waves = along(river, false, 46).map(
    ([x, y]) =>
      `M${short(x - 7 + between(random, -8, 8))} ${short(y + between(random, -14, 14))}q3.5-3 7 0t7 0`,
  );
  paint(river, stroke(waves.join(""), "#e3f4f0", 1.3, ' stroke-opacity=".75"'), 0, 0.2);
  stand("boat0", -640, -494);
  stand("boat1", 640, -478);
  stand("lighthouse", -590, -545, 1.2);
  stand("torii", -502, -14, 1.5);
  stand("boat0", 1450, -400);
}

function mainWays() {
  // Written for the right-hand side; multiplying x by -1 mirrors it to the left.
  const boulevard = (side: 1 | -1): Spot[] =>
    [
      [424, -1440],
      [444, -1180],
      [410, -880],
      [436, -600],
      [424, -486],
      [416, -300],
      [440, -40],
      [424, 240],
      [452, 470],
      [404, 760],
      [398, 880],
      [320, 960],
    ].map(([x, y]) => [x * side, y]);
  // All ways go into a single call, because only within one call do the edges come before the
  // surfaces. With two calls the kerb of the second would cut across the ways of the first.
  ways([
    { points: boulevard(-1), width: 32 },
    { points: boulevard(1), width: 32 },
    {
      points: [
        [-1190, -1470],
        [-800, -1432],
        [-424, -1440],
        [0, -1456],
        [424, -1440],
        [800, -1428],
        [1190, -1480],
      ],
      width: 28,
    },
    {
      points: [
        [-1230, 430],
        [-1000, 372],
        [-700, 392],
        [-434, 350],
        [-200, 360],
      ],
      width: 28,
    },
    {
      points: [
        [1230, 420],
        [980, 350],
        [700, 384],
        [434, 350],
        [200, 360],
      ],
      width: 28,
    },
    {
      points: [
        [0, -1456],
        [26, -1540],
        [0, -1624],
      ],
      width: 28,
    },
    { points: oval(0, -1820, 468, 196, 24), width: 20, closed: true },
    {
      points: [
        [0, 480],
        [-16, 620],
        [0, 800],
      ],
      width: 44,
    },
    {
      points: [
        [0, -650],
        [8, -570],
        [0, -497],
      ],
      width: 22,
    },
    {
      points: [
        [0, 1080],
        [0, 1220],
      ],
      width: 60,
    },
    ...[-1000, -990, -975, -40, -70, 830, 805].map((y, index) => {
      // Places 0, 3 and 6 of the list go left and the others right, so the short ways at y -1000,
      // -40 and 805 leave the left boulevard.
      const side = index % 3 === 0 ? -1 : 1;
      return {
        points: [
          [side * 438, y],
          [side * 530, y + 12],
        ] as Spot[],
        width: 24,
      };
    }),
    {
      points: [
        [-430, -990],
        [-340, -980],
      ],
      width: 24,
    },
    {
      points: [
        [430, -990],
        [340, -980],
      ],
      width: 24,
    },
    {
      points: [
        [0, 1600],
        [0, 1700],
      ],
      width: 40,
    },
  ]);
  // The bridges follow the ways, so the planks lie over the sand. A length of 78 spans the river
  // with its banks, which are 74 across.
  for (const x of [-424, 424]) bridge(x, -486, 40, 78);
  for (const side of [-1, 1] as const)
    along(boulevard(side), false, 62).forEach(([x, y], index) => {
      // Nothing stands within 70 of the bridge or below y 860. Lamps fall on even numbers and so
      // on the left of the way, benches and flowers on the right; skipped points still count.
      if (Math.abs(y + 486) > 70 && y < 860)
        stand(["lamp", "bench", "lamp", "flowers0"][index % 4], x + (index % 2 ? 26 : -26), y);
    });
}

function enclosures() {
  for (const [zone, { centre, turn, spots }] of allZones) {
    const habitat = habitats[zone];
    // Lagoon, village, entrance and lodges have no habitat and are left to their own parts.
    if (!habitat) continue;
    const random = chance(zone);
    const middle: Spot = [centre.x, centre.y];
    // A corner of 0.55 gives a rounded rectangle, turned with its zone.
    const shape = (width: number, height: number) =>
      turned(oval(...middle, width, height, 48, 0.55), middle, turn);
    const outline = shape(356, 316);
    const sites = spots.map(({ x, y }): Spot => [x, y]);
    // Larger by 22 on every side than the outline shared out among the cells, which leaves a way
    // around them all.
    const base = shape(378, 338);
    fill(base, kerb);
    fill(within(base, middle, 3), sand);
    // One large circle covers the middle of the zone, and four smaller ones fill its corners.
    taken.push([...middle, 360]);
    for (const x of [-1, 1])
      for (const y of [-1, 1]) taken.push([centre.x + x * 190, centre.y + y * 160, 215]);
    sites.forEach((site, index) => {
      // Cut out, softened and brought to 22 even points. All sites are passed, and nearest skips
      // the one it works for. The gap of 10 on both sides of a border makes a way 20 wide.
      const cell = evenly(rounded(nearest(outline, site, sites, 10)), 22);
      // The first ten spots are paddocks. From the eleventh on they are courts, where spot 10
      // takes the first house of the habitat.
      if (index < 10) paddock(random, habitat, site, cell);
      else court(random, habitat, habitat.houses[index - 10], site, cell);
    });
    const people = scatter(random, base, 60, 12).filter(([x, y]) =>
      sites.every((site) => {
        // For the nearest site the first condition can't hold, so a place stays only if its two
        // nearest sites are less than 13 apart in distance. That is the case on the ways between
        // cells: 100 and 108 stays, 100 and 120 goes. The compare function is needed, since sort
        // would otherwise order the distances as text.
        const others = sites.map(([sx, sy]) => Math.hypot(sx - x, sy - y)).sort((a, b) => a - b);
        return Math.hypot(site[0] - x, site[1] - y) > others[0] + 13 || others[1] - others[0] < 13;
      }),
    );
    for (const [x, y] of people) stand(`visitor${Math.floor(random() * 6)}`, x, y);
  }
}

function lagoon() {
  const random = chance("lagoon");
  // Three overlapping circles cover the wide lake.
  taken.push([-200, -284, 230], [200, -284, 230], [0, -284, 230]);
  water(lake);
  ripples(random, within(lake, [0, -284], 20), 90);
  const deck: Spot[] = [
    [0, -496],
    [34, -430],
    [-4, -364],
    [0, -300],
    [30, -240],
    [0, -180],
    [0, -70],
  ];
  const path = curve(deck);
  // A shadow shifted to the lower right, a dark rim, the wood, and dashes 1 long with gaps of 4
  // that look like the joints between boards.
  paint(
    deck,
    stroke(path, "#2d6672", 15, ' stroke-opacity=".3" transform="translate(4 3)"') +
      stroke(path, "#8b6642", 16) +
      stroke(path, "#cda673", 12.5) +
      stroke(path, "#a47c4e", 12.5, ' stroke-dasharray="1 4"'),
    20,
  );
  // Keyed by the number of the spot. Other islands find undefined here, which is why the name is
  // tested before it is used.
  const houses: Record<number, string> = {
    7: "waterhouse",
    8: "stage",
    9: "stage",
    10: "shop3",
    11: "tower",
  };
  for (const [index, { x, y }] of zones.lagoon.spots.entries()) {
    const island = scatterRing(random, x, y + 4, 43, 31);
    // The island's outline moved by 2 and 4 and painted first, as its shadow in the water.
    fill(
      island.map(([px, py]) => [px + 2, py + 4]),
      "#5fa0ac",
    );
    fill(island, "#e0d29a");
    fill(within(island, [x, y + 4], 5), "#a9c675");
    // Drawn in towards a point left of and above the middle, which moves the lighter grass that
    // way.
    fill(within(island, [x - 3, y + 2], 17), "#bcd387");
    if (houses[index]) stand(houses[index], x, y + 12, 0.85);
    // Up to five plants, at least 26 from the spot if a house stands there and 20 otherwise.
    for (const [px, py] of scatter(random, within(island, [x, y + 4], 5), 5, 13, [
      [x, y, houses[index] ? 26 : 20],
    ]))
      stand(
        pick(random, ["reeds0", "reeds1", "bush0", "flowers4", "palm0", "palm2", "rock1", "oak4"]),
        px,
        py,
        between(random, 0.75, 1),
      );
  }
  for (const [x, y] of [
    [-96, -330],
    [104, -236],
    [-262, -232],
  ])
    stand("boat1", x, y);
  stand("boat0", 232, -370);
}

function village() {
  const random = chance("village");
  const { centre, spots } = zones.village;
  const square = oval(centre.x, centre.y, 236, 292, 44, 0.85);
  taken.push([0, 150, 240], [0, 340, 240], [0, 240, 240]);
  // Kerb, paving and plaza go from large to small, each covering the middle of the one before.
  fill(square, kerb);
  fill(within(square, [0, 240], 4), "#efe0ba");
  const plaza = oval(0, 240, 118, 172, 36, 0.85);
  fill(plaza, "#d9c291");
  fill(within(plaza, [0, 240], 4), "#f7ecd0");
  // Rings of paving stones.
  for (const share of [0.86, 0.66, 0.46])
    paint(
      plaza,
      stroke(
        closedCurve(oval(0, 240, 118 * share, 172 * share, 36, 0.9)),
        "#e0cb9c",
        3,
        ' stroke-dasharray="9 4"',
      ),
    );
  spots.forEach(({ x, y }, index) => {
    // Spots 0 and 14 are fixed. Steps of 3 through eight shops keep neighbours different: spots 1,
    // 2 and 3 get shop3, shop6 and shop1.
    const name = { 0: "windmill", 14: "toilets" }[index] ?? `shop${(index * 3) % 8}`;
    stand(name, x, y + 12, 1.08);
  });
  stand("fountain", 0, 170, 1.25);
  stand("carousel", 0, 318, 1.2);
  // The two circles keep the fountain and the carousel clear.
  for (const [x, y] of scatter(random, within(plaza, [0, 240], 14), 22, 24, [
    [0, 165, 44],
    [0, 305, 52],
  ]))
    stand(
      pick(random, [
        "parasol0",
        "parasol1",
        "parasol2",
        "parasol3",
        "oak2",
        "flowers0",
        "flowers1",
        "visitor0",
        "visitor1",
        "visitor3",
        "lamp",
      ]),
      x,
      y,
    );
  for (const [x, y] of scatter(
    random,
    square,
    46,
    14,
    spots.map((spot) => [spot.x, spot.y, 34]),
  ))
    stand(`visitor${Math.floor(random() * 6)}`, x, y);
  for (const [x, y] of oval(0, 240, 250, 306, 52, 0.85))
    if (Math.abs(x) > 40)
      stand(pick(random, [...oaks, "cherry0", "bush2", "flowers2"]), x, y, between(random, 0.9, 1.15));
}

function entrance() {
  const random = chance("entrance");
  const { centre, spots } = zones.entrance;
  const court = oval(centre.x, centre.y, 336, 186, 44, 0.7);
  taken.push([-180, 940, 190], [180, 940, 190], [0, 940, 190]);
  fill(court, kerb);
  fill(within(court, [0, 940], 4), "#f1e4c3");
  const beds: [number, number, number][] = [
    [0, 945, 30],
    [-118, 968, 18],
    [118, 968, 18],
    [-120, 872, 18],
    [120, 872, 18],
    [-232, 960, 18],
    [232, 930, 18],
  ];
  for (const [x, y, size] of beds) {
    const bed = scatterRing(random, x, y, size, size * 0.6);
    fill(bed, "#7fa053");
    // A quarter of the size is the number of flowers, and a fraction allows one more: 18 gives 4.5
    // and so up to five.
    for (const [px, py] of scatter(random, bed, size / 4, 8))
      stand(`flowers${Math.floor(random() * 5)}`, px, py);
    // The large bed in the middle keeps its flowers only.
    if (size < 20) stand("oak2", x, y, 1.1);
  }
  for (const [x, y] of oval(0, 940, 348, 198, 58, 0.7))
    if (Math.abs(x) > 90 && Math.abs(y - 950) > 40)
      stand(pick(random, [...oaks, "cherry1", "bush0", "flowers3"]), x, y, between(random, 0.9, 1.15));
  spots.forEach(({ x, y }, index) => {
    // Spot 2 holds the little train, with its wagons 35 apart, and spot 6 the toilets. The rest
    // step through the eight shops by fives.
    if (index === 2) {
      stand("engine", x - 34, y + 10);
      for (const wagon of [0, 1]) stand(`wagon${wagon}`, x + 5 + wagon * 35, y + 10);
    } else stand(index === 6 ? "toilets" : `shop${(index * 5 + 1) % 8}`, x, y + 12, 0.95);
  });
  // People and benches keep 36 away from the spots and 6 from the beds.
  for (const [x, y] of scatter(random, within(court, [0, 940], 12), 50, 17, [
    ...spots.map((spot): [number, number, number] => [spot.x, spot.y, 36]),
    ...beds.map(([x, y, size]): [number, number, number] => [x, y, size + 6]),
  ]))
    stand(
      pick(random, [
        "visitor0",
        "visitor1",
        "visitor2",
        "visitor3",
        "visitor4",
        "visitor5",
        "flowers1",
        "bench",
        "oak0",
        "lamp",
      ]),
      x,
      y,
    );
  stand("gate", 0, 1136, 1.15);

  const [left, top, right, bottom] = [-540, 1200, 540, 1630];
  taken.push([-400, 1400, 260], [-130, 1400, 260], [130, 1400, 260], [400, 1400, 260]);
  const corners: Spot[] = [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ];
  const lines: string[] = [];
  // Four rows of parking at y 1262, 1354, 1446 and 1538; the next would be too near the lower
  // edge.
  for (let y = top + 62; y < bottom - 20; y += 92) {
    for (let x = left + 26; x < right - 20; x += 16) {
      // Leaves the lane in the middle free of bays.
      if (Math.abs(x) < 40) continue;
      lines.push(`M${x - 8} ${y - 24}v48`);
      // Two cars can share a line of the grid, one above and one below, each place being filled
      // about 72 times in 100.
      for (const row of [-13, 13])
        if (random() < 0.72) stand(`car${Math.floor(random() * 8)}`, x, y + row, 1.05);
    }
    for (const x of [left + 8, -34, 34, right - 8]) stand(pick(random, oaks), x, y + 8);
  }
  // Painted after the loops, as only then are all the bay lines known. The cars aren't covered by
  // it, since they are kept in the list of standing things.
  paint(
    corners,
    `<rect x="${left}" y="${top}" width="${right - left}" height="${bottom - top}" rx="40" fill="#d3c9b3" stroke="#b3a78c" stroke-width="4"/>` +
      stroke(lines.join(""), "#fffaf0", 1.2),
  );
}

function lodges() {
  const random = chance("lodges");
  taken.push([-360, -1820, 190], [-180, -1820, 190], [0, -1820, 190], [180, -1820, 190], [360, -1820, 190]);
  water(lodgeLake);
  ripples(random, within(lodgeLake, [0, -1820], 18), 60);
  zones.lodges.spots.forEach(({ x, y }, index) => {
    taken.push([x, y, 52]);
    // The four kinds of lodge take turns along the spots.
    stand(`lodge${index % 4}`, x, y + 14, 1.25);
    // Seven trees around each lodge, shifted sideways by up to 8 so that the ring doesn't look
    // regular.
    for (const [px, py] of oval(x, y + 6, 54, 36, 7))
      stand(
        pick(random, [...pines, ...oaks, "bush1"]),
        px + between(random, -8, 8),
        py,
        between(random, 0.9, 1.2),
      );
  });
  for (const [x, y] of [
    [-180, -1860],
    [90, -1780],
    [240, -1850],
  ])
    stand("boat1", x, y);
  stand("boat0", -40, -1840, 1.3);
  // A small island in the lake for the oak and the hut that follow.
  fill(scatterRing(random, -20, -1760, 46, 20), "#e0d29a");
  stand("oak3", -34, -1758);
  stand("hut1", -8, -1754);
}

function railway() {
  // The low corner value makes it almost a rectangle, with long sides near y -1400 and -600. The
  // two trains below stand on these.
  const track = oval(0, -1000, 1310, 400, 72, 0.3);
  const path = closedCurve(track);
  for (const [x, y] of along(track, true)) taken.push([x, y, 26]);
  // The dashes are the sleepers, one every 8 units. The light stroke of 4.6 covers the middle of
  // the dark one of 7, so two rails 1.2 wide remain.
  paint(
    track,
    stroke(path, "#c9b891", 17) +
      stroke(path, "#8b6a4a", 12, ' stroke-dasharray="2.6 5.4"') +
      stroke(path, "#6f6a66", 7) +
      stroke(path, "#b9a580", 4.6),
    20,
  );
  for (const [x, y] of [
    [-190, -602],
    [250, -1398],
  ] as Spot[]) {
    stand("engine", x, y + 4, 1.1);
    // The first wagon stands 42 to the right of the engine, the others 38 further each.
    for (const index of [0, 1, 2]) stand(`wagon${index}`, x + 42 + index * 38, y + 4, 1.1);
  }
}

/** Later parts lie on top of earlier ones. */
export function layOut() {
  // The river has to come before the lake and the bridges that cover it, and the main ways before
  // the railway that crosses them and the zones that cover their ends.
  for (const part of [countryside, lagoon, mainWays, railway, enclosures, village, entrance, lodges]) part();
}
