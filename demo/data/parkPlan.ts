/**
 * The plan of the invented park. Everything on the map stands where this file says, the painted tiles included.
 *
 * Points of the plan are given as a visitor sees them when the map opens: in pixels of zoom 18 from the
 * opening view's centre, `x` to the right (west) and `y` down (north), since south is on top.
 */
export interface Point {
  x: number;
  y: number;
}

export type Zone =
  | "savanna"
  | "asia"
  | "forest"
  | "river"
  | "tropics"
  | "polar"
  | "farm"
  | "lagoon"
  | "village"
  | "entrance"
  | "lodges";

export interface ZonePlan {
  centre: Point;
  /** How far the whole zone is turned, in radians: a park grown over the years knows no straight rows. */
  turn: number;
  /** Where its places lie, in the order of their index. */
  spots: Point[];
}

/** The opening view's centre. */
export const centre = { Lat: 50.5865999, Long: 3.8885955 };

const worldSize = 256 * 2 ** 18;
const mercator = (latitude: number) => Math.asinh(Math.tan((latitude * Math.PI) / 180));

/** Position of a point of the plan, in degrees. */
export function toPosition({ x, y }: Point) {
  const northing = mercator(centre.Lat) + (y * 2 * Math.PI) / worldSize;
  return {
    Lat: Number(((Math.atan(Math.sinh(northing)) * 180) / Math.PI).toFixed(7)),
    Long: Number((centre.Long - (x * 360) / worldSize).toFixed(7)),
  };
}

/** Point of the plan at a position, the way back from `toPosition`. */
export function toPoint(position: { Lat: number; Long: number }): Point {
  return {
    x: ((centre.Long - position.Long) * worldSize) / 360,
    y: ((mercator(position.Lat) - mercator(centre.Lat)) * worldSize) / (2 * Math.PI),
  };
}

/** Ten paddocks, then four plots for houses, restaurants, stages and the like on the side of the main path. */
const enclosures: [number, number][] = [
  [-84, -228],
  [86, -222],
  [4, -82],
  [-172, -70],
  [176, -78],
  [-88, 66],
  [80, 72],
  [-252, -216],
  [250, -232],
  [-254, 82],
  [248, 70],
  [-168, 222],
  [0, 214],
  [172, 226],
];

function enclosureZone(x: number, y: number, turn: number, mirrored: 1 | -1, upsideDown: 1 | -1): ZonePlan {
  const [sine, cosine] = [Math.sin(turn), Math.cos(turn)];
  const spots = enclosures.map(([dx, dy]) => {
    const [across, down] = [dx * mirrored, dy * upsideDown];
    return {
      x: Math.round(x + across * cosine - down * sine),
      y: Math.round(y + across * sine + down * cosine),
    };
  });
  return { centre: { x, y }, turn, spots };
}

function ring(x: number, y: number, width: number, height: number, count: number): ZonePlan {
  const spots = Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * (index + 0.5)) / count;
    return { x: x + Math.round(width * Math.sin(angle)), y: y - Math.round(height * Math.cos(angle)) };
  });
  return { centre: { x, y }, turn: 0, spots };
}

const list = (x: number, y: number, offsets: [number, number][]): ZonePlan => ({
  centre: { x, y },
  turn: 0,
  spots: offsets.map(([dx, dy]) => ({ x: x + dx, y: y + dy })),
});

export const zones: Record<Zone, ZonePlan> = {
  polar: enclosureZone(-870, -1000, 0.14, 1, 1),
  river: enclosureZone(0, -990, -0.05, -1, 1),
  tropics: enclosureZone(868, -975, -0.15, -1, 1),
  asia: enclosureZone(-880, -40, -0.1, -1, 1),
  savanna: enclosureZone(880, -70, 0.12, 1, 1),
  forest: enclosureZone(-835, 830, 0.16, 1, -1),
  farm: enclosureZone(845, 805, -0.13, -1, -1),
  // The birds' water in the opening view: its animals first where the visitor looks.
  lagoon: list(0, -280, [
    [-62, 92],
    [70, 100],
    [2, -18],
    [-132, -24],
    [136, -16],
    [-66, -132],
    [64, -140],
    [-196, 96],
    [202, 90],
    [-198, -138],
    [-268, -22],
    [270, -26],
    [196, -142],
    [-322, 98],
  ]),
  village: ring(0, 240, 172, 232, 16),
  entrance: list(0, 940, [
    [-60, -60],
    [60, -60],
    [-170, -20],
    [170, -20],
    [-60, 70],
    [60, 70],
    [-250, 60],
    [250, 60],
    [-170, 110],
    [170, 110],
    [-60, -170],
    [60, -170],
    [-280, -80],
    [280, -80],
  ]),
  lodges: ring(0, -1820, 520, 230, 14),
};

/** Where the place of that index in a zone stands. Past the last spot the row begins anew, a few steps aside. */
export function place(zone: Zone, index: number): { Lat: number; Long: number } {
  const { spots } = zones[zone];
  const round = Math.floor(index / spots.length);
  const spot = spots[index % spots.length];
  return toPosition({ x: spot.x + 46 * round, y: spot.y + 30 * round });
}
