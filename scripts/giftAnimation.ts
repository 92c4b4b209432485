/** A wrapped present that hops, opens its lid and lets stars out, as data for the vector animation player. */

type Numbers = number[];
/**
 * A property that does not change: a is 0 where moving sets 1, and k holds the bare value instead
 * of keyframes.
 */
const still = (value: number | Numbers) => ({ a: 0, k: value });

/** Values at their frames, easing in and out between them. */
const moving = (steps: [frame: number, value: Numbers][]) => ({
  a: 1,
  k: steps.map(([t, s]) => ({
    t,
    s,
    i: { x: s.map(() => 0.5), y: s.map(() => 1) },
    o: { x: s.map(() => 0.5), y: s.map(() => 0) },
  })),
});

/**
 * Cuts out the three pairs after the # and scales them to the range 0 to 1: "#F2C14E" becomes
 * about 0.95, 0.76 and 0.31.
 */
const colour = (hex: string) => [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
/**
 * The fill wants a fourth value after the three colours, its opacity of 1. The transform changes
 * nothing, but closes the group as the format expects.
 */
const painted = (shape: object, hex: string) => ({
  ty: "gr",
  it: [
    shape,
    { ty: "fl", c: still([...colour(hex), 1]), o: still(100), r: 1 },
    { ty: "tr", p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
  ],
});
/**
 * x and y are the middle of the rectangle, so a box at 0, -50 that is 100 high reaches from -100
 * to 0 and stands on the zero point of its layer.
 */
const box = (x: number, y: number, width: number, height: number, round: number, hex: string) =>
  painted({ ty: "rc", d: 1, p: still([x, y]), s: still([width, height]), r: still(round) }, hex);
const oval = (x: number, y: number, width: number, height: number, hex: string) =>
  painted({ ty: "el", d: 1, p: still([x, y]), s: still([width, height]) }, hex);
/**
 * size is the outer radius, and the notches lie at 45% of it: at 9 for a star of 20.
 */
const star = (size: number, hex: string) =>
  painted(
    {
      ty: "sr",
      sy: 1,
      d: 1,
      pt: still(5),
      p: still([0, 0]),
      r: still(0),
      ir: still(size * 0.45),
      is: still(20),
      or: still(size),
      os: still(20),
    },
    hex,
  );

const length = 90;
interface Motion {
  p: object;
  a?: object;
  s?: object;
  r?: object;
  o?: object;
}
/**
 * What a motion leaves out stays neutral: full opacity and size, no turn, the anchor at zero. The
 * position p has to be given.
 */
const layer = (index: number, nm: string, { p, a, s, r, o }: Motion, shapes: object[]) => ({
  ddd: 0,
  ind: index,
  ty: 4,
  nm,
  sr: 1,
  ks: { o: o ?? still(100), r: r ?? still(0), p, a: a ?? still([0, 0, 0]), s: s ?? still([100, 100, 100]) },
  ao: 0,
  shapes,
  ip: 0,
  op: length,
  st: 0,
  bm: 0,
});

export function giftAnimation() {
  // Shared by the box and its shadow, which therefore widen together. The box is anchored at its
  // foot, so at frame 8 it sinks to 92% of its height without leaving the ground.
  const squash = moving([
    [0, [100, 100, 100]],
    [8, [106, 92, 100]],
    [16, [96, 106, 100]],
    [24, [100, 100, 100]],
    [length, [100, 100, 100]],
  ]);
  // The goals are counted from 165, 200: the first star reaches 47, 136 at frame 36. Stars take
  // the layer numbers 1 to 5; a seventh one would clash with the 7 of the lid.
  const stars = [
    [-118, -64, "#F2C14E"],
    [-72, -132, "#E3C463"],
    [0, -160, "#FFF8E4"],
    [74, -134, "#F2C14E"],
    [118, -70, "#E58A6A"],
  ] as const;
  // Lid, box and shadow end as they began, and the stars are back at size zero from frame 72, so
  // these three seconds can repeat without a jump.
  return {
    v: "5.7.4",
    fr: 30,
    ip: 0,
    op: length,
    w: 330,
    h: 330,
    nm: "gift",
    ddd: 0,
    assets: [],
    // The first layer lies on top.
    layers: [
      ...stars.map(([x, y, hex], index) =>
        layer(
          1 + index,
          `star ${index + 1}`,
          {
            p: moving([
              [14, [165, 200, 0]],
              [36 + index * 2, [165 + x, 200 + y, 0]],
              [60, [165 + x * 1.1, 194 + y, 0]],
              [74, [165, 200, 0]],
            ]),
            s: moving([
              [14, [0, 0, 100]],
              [34 + index * 2, [100, 100, 100]],
              [60, [88, 88, 100]],
              [72, [0, 0, 100]],
            ]),
            r: moving([
              [14, [0]],
              [74, [index % 2 ? 150 : -150]],
            ]),
          },
          [star(15 + (index % 3) * 4, hex)],
        ),
      ),
      layer(
        7,
        "lid",
        {
          p: moving([
            [0, [165, 168, 0]],
            [8, [165, 176, 0]],
            [22, [165, 118, 0]],
            [58, [165, 112, 0]],
            [72, [165, 168, 0]],
            [length, [165, 168, 0]],
          ]),
          r: moving([
            [8, [0]],
            [22, [-13]],
            [40, [-8]],
            [58, [-12]],
            [72, [0]],
          ]),
        },
        [
          oval(-24, -32, 46, 30, "#D9503F"),
          oval(24, -32, 46, 30, "#D9503F"),
          oval(-24, -31, 22, 12, "#8F2F28"),
          oval(24, -31, 22, 12, "#8F2F28"),
          oval(0, -26, 22, 20, "#B93D31"),
          box(0, 0, 30, 38, 0, "#D9503F"),
          box(0, 0, 172, 38, 8, "#F2C860"),
        ],
      ),
      layer(8, "box", { p: still([165, 284, 0]), s: squash }, [
        box(0, -50, 30, 100, 0, "#D9503F"),
        box(48, -50, 56, 100, 0, "#DDA93C"),
        box(0, -50, 152, 100, 8, "#EBBB4E"),
      ]),
      layer(9, "shadow", { p: still([165, 290, 0]), s: squash, o: still(22) }, [
        oval(0, 0, 190, 26, "#2B2A1C"),
      ]),
    ],
  };
}
