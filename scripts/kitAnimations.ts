/**
 * Makes the kit's animations with their pictures inside, and the park's own version of one. Run it by hand after a
 * change, and commit what it writes: npx tsx scripts/kitAnimations.ts
 */
import { coin, paw } from "../trevixkit-app/Common/Pictures/illustrations";
import { AMBER, LEAF, ORANGE, SAND, WHITE } from "../trevixkit-app/Common/Registries/palette";
import { bag, receipt, star } from "./kitShapes";
import { inParkGold, parkFolder } from "./parkGold";
import {
  closed,
  embed,
  type Frame,
  layer,
  type Point,
  shape,
  show,
  softly,
  steadily,
  still,
  write,
} from "./vectorAnimation";

/** The line that a tail follows, and how thick it is there. */
const TAIL: [x: number, y: number, thickness: number][] = [
  [290, 496, 24],
  [212, 496, 48],
  [152, 462, 74],
  [132, 396, 90],
  [146, 326, 94],
  [160, 262, 88],
  [134, 212, 72],
  [84, 206, 46],
];

/** Where on the tail its outline has a point, and how much of the thickness is left there: the tip is round. */
const STEPS: [share: number, thickness: number][] = [
  [0, 1],
  [0.2, 1],
  [0.4, 1],
  [0.6, 1],
  [0.78, 1],
  [0.9, 0.88],
  [0.97, 0.6],
  [1, 0.22],
];

/** The outline of the tail when `grown` of it (0 to 1) can be seen. */
function tail(grown: number) {
  // The number of stretches between the spots, 7 for the 8 of TAIL, and so also the index of the
  // last spot.
  const spots = TAIL.length - 1;
  // Turns a share of the tail's length into x, y and thickness, which are all three interpolated
  // alike. Half way, along(0.5) lies in the middle between the fourth and fifth spot and gives
  // about 136.9, 360.9 and 93.4.
  const along = (share: number) => {
    // Without the upper limit a share of 1 would start a stretch behind the last spot. With it the
    // index is 6 and t is 1, which gives exactly the last spot.
    const index = Math.min(Math.floor(share * spots), spots - 1);
    const t = share * spots - index;
    // The curve needs a neighbour on either side of its stretch. At the root and the tip there is
    // none, so the end spot is taken twice.
    const [a, b, c, d] = [-1, 0, 1, 2].map((step) => TAIL[Math.min(Math.max(index + step, 0), spots)]);
    // A curve through all the spots.
    return b.map(
      (value, axis) =>
        value +
        0.5 *
          t *
          (c[axis] -
            a[axis] +
            t *
              (2 * a[axis] -
                5 * value +
                4 * c[axis] -
                d[axis] +
                t * (3 * (value - c[axis]) + d[axis] - a[axis]))),
    );
  };
  // Yields the left and right edge for each of the STEPS. The shares are multiplied by grown, so a
  // short tail has its round tip too, and the number of points stays the same for each growth,
  // which the player needs to turn one outline into the next.
  const sides = STEPS.map(([share, left]): [Point, Point] => {
    const [x, y, thickness] = along(share * grown);
    // The direction is measured between a spot just before and one just after. The limits at 0 and
    // 1 keep both on the tail, and at the ends one of them is the spot itself.
    const before = along(Math.max(share * grown - 0.02, 0));
    const after = along(Math.min(share * grown + 0.02, 1));
    const [dx, dy] = [after[0] - before[0], after[1] - before[1]];
    // Half the thickness, already divided by the length of dx and dy, so that multiplying by them
    // below gives the right distance. A young tail is thinner: at 0.05 grown it has 35% of its
    // width, and from 0.7 on the full width.
    const half = (thickness * left * Math.min(1, 0.3 + grown)) / 2 / Math.hypot(dx, dy);
    return [
      [x + dy * half, y - dx * half],
      [x - dy * half, y + dx * half],
    ];
  });
  // Runs up the left side to the tip and back down the right one. Without the reversal the line
  // would jump from the tip to the root and cross the tail.
  const outline = [...sides.map(([left]) => left), ...sides.map(([, right]) => right).reverse()];
  // Each point's tangent is a sixth of the way from its predecessor to its successor, which rounds
  // the corners. The remainder closes the ring: the neighbour before the first point is the last
  // one.
  const tangents = outline.map((_, index): Point => {
    const before = outline[(index + outline.length - 1) % outline.length];
    const after = outline[(index + 1) % outline.length];
    return [(after[0] - before[0]) / 6, (after[1] - before[1]) / 6];
  });
  return closed(outline, tangents);
}

/** A squirrel behind a bag with nothing in it: a bill slides out, the tail rises. */
async function orderHistoryEmpty() {
  // The numbers are width and height in pixels, then the pixels in one unit of the drawing: the
  // ground's centre at 69.4 units of 4.5 is the middle of its 625 pixels.
  const assets = [
    await embed("ground", 625, 625, 4.5, `<circle cx="69.4" cy="69.4" r="68" fill="${SAND}" stroke="none"/>`),
    await embed(
      "bill",
      720,
      720,
      4.5,
      `<g transform="rotate(7 110 84)">${receipt(86, 62, 42, 40, '<path stroke="#C9C9C9" d="M26 10h8M26 19h8M26 28h8"/>')}</g>`,
    ),
    await embed("bag", 720, 720, 4.5, bag(78, 86, 76)),
    await embed(
      "squirrel",
      720,
      720,
      4.5,
      `<g fill="#B5713F"><path d="M58 42q-1-10 5-15 6 4 8 11M98 42q1-10-5-15-6 4-8 11"/><path d="M53 62V53a25 20 0 0 1 50 0v9z"/></g>
      <ellipse cx="78" cy="56" rx="12" ry="9" fill="${SAND}" stroke="none"/><path stroke-width="5" d="M78 51h.1"/>
      <path stroke-width="6" d="M65 48h.1M91 48h.1"/>`,
    ),
  ];
  const [ground, bill, fullBag, squirrel] = assets;
  // For the parts that stand still. Their pictures are as large as the scene, so its middle puts
  // each drawing where its own coordinates say.
  const stay = { at: still(360, 360, 0), to: 125 };
  // Paired by position with the frames below, so both lists need the same length. The tail is 0.78
  // grown at frame 15, then springs a little: 1, 0.98 and 1 again.
  const growth = [0.05, 0.2, 0.5, 0.78, 0.95, 1, 0.98, 1];
  const frames = [4, 6, 10, 15, 19, 22, 23, 24];
  // Made for the times and the steady pace alone; the next statement puts an outline into each
  // key. The third one, at frame 10, gets tail(0.5).
  const tailCourse = steadily(...frames.map((frame): Frame => [frame]));
  const grownTail = { a: 1, k: tailCourse.k.map((key, index) => ({ ...key, s: [tail(growth[index])] })) };
  // The first layer lies on top, so the tail comes last, behind the squirrel and the bag. The
  // rectangle is not drawn itself: td makes it a mask for the layer right after it, and tt 2 shows
  // the bill just where the rectangle is not. Nothing may be put between those two, or the bill
  // would show through the bag.
  const scene = [
    shape(
      "side of the bag",
      {
        a: 0,
        k: closed([
          [222, 240],
          [486, 240],
          [486, 530],
          [222, 530],
        ]),
      },
      [1, 1, 1],
      { td: 1 },
    ),
    show(
      bill,
      {
        at: softly([0, 325, 360, 0], [9, 360, 360, 0]),
        to: 125,
      },
      { tt: 2 },
    ),
    show(fullBag, stay),
    show(squirrel, stay),
    shape("tail", grownTail, [80 / 255, 35 / 255, 20 / 255]),
  ].map((one, index) => ({ ind: index + 1, ...one }));
  // The scene is stored as an asset of its own and shown as one layer, so a single position moves
  // bill, bag, squirrel and tail together over the ground.
  await write("OrderHistoryEmptyAnimation", {
    w: 720,
    h: 720,
    op: 25,
    assets: [...assets, { id: "scene", layers: scene }],
    layers: [
      layer({ ty: 0, nm: "scene", refId: "scene", w: 720, h: 720 }, [720, 720], {
        at: still(364, 423.5, 0),
        to: 125,
      }),
      show(ground, { at: still(360, 407.5, 0), to: 125 }),
    ],
  });
}

/** The order's lines are ticked off one by one while a dish waits under its cover. */
async function checkinWaiting() {
  const unit = 8.5;
  const assets = [
    await embed(
      "bill",
      674,
      770,
      unit,
      receipt(
        4,
        3,
        71,
        80,
        `${paw(35, 14, 15, ORANGE)}<path stroke="#D5D5D5" d="M12 31h34M12 44h34M12 57h34"/>`,
      ),
    ),
    await embed(
      "cover",
      564,
      465,
      unit,
      `<circle cx="33" cy="8" r="4" fill="${AMBER}"/><path fill="${ORANGE}" d="M7 42a26 26 0 0 1 52 0z"/><path stroke="${WHITE}" d="M15 36a18 18 0 0 1 9-14"/>`,
    ),
    await embed("tick", 63, 26, 3.5, `<path stroke="${ORANGE}" stroke-width="5" d="M4 3.7h10"/>`),
    await embed("plate", 564, 90, unit, `<rect x="2" y="2" width="62" height="6.5" rx="3" fill="${WHITE}"/>`),
    await embed("clock", 300, 300, unit, `<circle cx="17.6" cy="17.6" r="15" fill="${AMBER}"/>`),
    await embed("hand", 60, 240, unit, '<path d="M3.5 4v10"/>'),
  ];
  // The names follow the order of the assets, so a picture added there in the middle must be added
  // here at the same place.
  const [bill, cover, tick, plate, clock, hand] = assets;
  // Shows the pictures at 65%: the bill of 674 pixels becomes about 438 wide. The ticks are made
  // in their final size and go without it.
  const small = still(65, 65, 100);
  // Hand and cover end as they began, for a smooth repeat. The hand's line ends in the middle of
  // its picture, so it turns about that end, once in 24 frames. The ticks start at frames 0, 7 and
  // 14, each 72 lower than the last, and are fully there five frames later.
  await write("CheckinWaitingAnimation", {
    w: 720,
    h: 720,
    op: 24,
    assets,
    layers: [
      show(hand, {
        at: still(560, 170, 0),
        scale: small,
        turn: steadily([0, 0], [24, 360]),
        to: 24,
      }),
      show(clock, { at: still(560, 170, 0), scale: small, to: 24 }),
      show(cover, {
        at: softly([0, 500, 520, 0], [8, 500, 492, 0], [16, 500, 520, 0], [24, 500, 520, 0]),
        scale: small,
        turn: softly([0, 0], [8, -5], [16, 0], [24, 0]),
        to: 24,
      }),
      show(plate, { at: still(500, 622, 0), scale: small, to: 24 }),
      ...[0, 1, 2].map((line) =>
        show(tick, {
          at: still(424, 268 + line * 72, 0),
          opacity: softly([line * 7, 0], [line * 7 + 5, 100]),
          to: 24,
        }),
      ),
      show(bill, { at: still(290, 330, 0), scale: small, to: 24 }),
    ],
  });
}

/** The bill comes up, and the seal is stamped on it. */
async function paymentSuccess() {
  const unit = 10;
  const assets = [
    await embed(
      "seal",
      435,
      458,
      unit,
      `<path fill="${ORANGE}" d="m12 30-4 13 7-2 4 4 4-13zM31 30l4 13-7-2-4 4-4-13z"/><circle cx="21.7" cy="19" r="17" fill="${LEAF}"/><path stroke="${WHITE}" stroke-width="4" d="m14 19.5 5.5 5.5L30 13.5"/>`,
    ),
    await embed(
      "bill",
      666,
      765,
      unit,
      receipt(
        3,
        3,
        60,
        69,
        `${paw(30, 14, 14, ORANGE)}<path stroke="#D5D5D5" d="M11 29h38M11 40h24M11 51h16"/>`,
      ),
    ),
    await embed("star", 160, 160, unit / 2, star(16, 16, 28)),
  ];
  const [seal, bill, spark] = assets;
  // Where each star ends and its size in percent: 80 shows the picture of 160 pixels at 128.
  const sparks: [x: number, y: number, size: number][] = [
    [110, 150, 80],
    [620, 130, 100],
    [90, 470, 60],
  ];
  // The steps overlap: the bill has risen by frame 9, the seal appears at 8 and the stars leave
  // the middle at 12. The seal grows to 112%, falls back to 95% and settles at 100%, which makes
  // it look stamped. It is listed first to lie over the stars and the bill.
  await write("PaymentSuccessAnimation", {
    w: 720,
    h: 720,
    op: 25,
    assets,
    layers: [
      show(seal, {
        at: still(490, 456, 0),
        scale: softly([8, 0, 0, 100], [15, 112, 112, 100], [20, 95, 95, 100], [24, 100, 100, 100]),
        turn: softly([8, -40], [15, 0]),
        from: 8,
        to: 25,
      }),
      ...sparks.map(([x, y, size], index) =>
        show(spark, {
          at: softly([12, 360, 360, 0], [22, x, y, 0]),
          scale: softly([12 + index, 0, 0, 100], [22, size, size, 100]),
          turn: softly([12, -90], [22, index * 12]),
          from: 12,
          to: 25,
        }),
      ),
      show(bill, {
        at: softly([0, 340, 520, 0], [9, 340, 350, 0]),
        scale: still(80, 80, 100),
        opacity: softly([0, 0], [6, 100]),
        to: 25,
      }),
    ],
  });
}

/** Falling coins: where across and how far aside, from and to which height, when, how large, how turned. */
const FALLING: [
  x: number,
  aside: number,
  y: Point,
  frames: Point,
  scale: number,
  turn: number,
  start: number,
][] = [
  [187, -6, [-60, 868], [0, 36], 34, 12, 0],
  [62.5, 8, [-52, 862], [2, 40], 28, -15, 0],
  [301, 0, [-64, 880], [3, 38], 40, 0, 0],
  [118, 10, [-36, 850], [6, 44], 18, 19, 1],
  [246, -12, [-70, 884], [7, 42], 44, -8, 0],
  [17.5, 6, [-44, 856], [9, 46], 24, 0, 1],
  [338.5, -9, [-40, 854], [10, 45], 22, -19, 1],
  [154, 4, [-120, 933], [11, 33], 47, 6, 0],
  [274, 0, [-32, 848], [13, 48], 14, 10, 0],
  [88, -5, [-66, 876], [14, 47], 38, -11, 3],
  [214, 12, [-50, 860], [16, 49], 30, 0, 3],
  [322, -3, [-58, 870], [18, 50], 36, 16, 3],
  [40, 7, [-62, 872], [20, 51], 37, -4, 3],
  [176, -8, [-30, 848], [23, 52], 12, 0, 3],
  [132, 3, [-74, 890], [26, 53], 45, 9, 3],
];

/** Coins rain; the last one turns up in the middle and moves to its place over the number. */
async function coinRain(name: string, coloured = (drawing: string) => drawing, into?: string) {
  // Both drawings pass through coloured, which by default hands them back unchanged. The park's
  // version thus differs in colour, name and folder, while the movement is shared.
  const assets = [
    await embed("coin", 200, 200, 2, coloured(coin(50, 50, 47))),
    await embed("paw", 492, 440, 10, coloured(paw(24, 22, 42, ORANGE))),
  ];
  const [one, mark] = assets;
  // The coin in the middle comes first and so lies over the rain; it turns up from frame 47 and
  // shrinks from 55% to 37% on its way up. The others fall from above the screen to below its 812.
  // Each is shown for 50 frames from its start, so its two frames in FALLING must lie within them:
  // the last row falls from 26 to 53, and 53 is its end.
  const rain = {
    v: "5.5.7",
    w: 375,
    h: 812,
    op: 100,
    assets,
    layers: [
      show(one, {
        at: softly([67, 187.5, 406, 0], [87, 187.5, 344, 0]),
        scale: softly([67, 55, 55, 100], [87, 37, 37, 100]),
        turn: softly([47, -138], [62, 14], [67, 0]),
        opacity: softly([47, 0], [62, 100]),
        from: 47,
        to: 100,
        start: 47,
      }),
      ...FALLING.map(([x, aside, y, frames, scale, turn, start]) =>
        show(one, {
          at: steadily([frames[0], x, y[0], 0], [frames[1], x + aside, y[1], 0]),
          scale: still(scale, scale, 100),
          turn: still(turn),
          from: start,
          to: 50 + start,
          start,
        }),
      ),
      show(mark, { at: still(301.5, 438, 0), opacity: still(10), to: 100 }),
    ],
  };
  await write(name, rain, into);
}

/** A ticket that swings on its pin. */
async function orderNumber() {
  const assets = [
    await embed(
      "ticket",
      240,
      240,
      2,
      `<path fill="${AMBER}" d="M30 30a8 8 0 0 1 8-8h44a8 8 0 0 1 8 8v68a8 8 0 0 1-8 8H38a8 8 0 0 1-8-8z"/><circle cx="60" cy="34" r="5" fill="${WHITE}"/><path stroke-width="5" d="M53 52l-5 32M71 52l-5 32M45 62h30M43 75h30"/>`,
    ),
  ];
  // Frame 50 has the same angle as frame 0, so the swing goes on without a jerk when it repeats.
  await write("OrderNumberAnimation", {
    w: 240,
    h: 240,
    op: 50,
    assets,
    layers: [
      show(assets[0], {
        at: still(120, 120, 0),
        turn: softly([0, -6], [25, 6], [50, -6]),
        to: 50,
      }),
    ],
  });
}

/** The bag stands ready, its tick beats like a heart. */
async function orderPaid() {
  const assets = [
    await embed("bag", 240, 240, 2, bag(56, 64, 100)),
    await embed(
      "tick",
      100,
      100,
      2,
      `<circle cx="25" cy="25" r="21" fill="${LEAF}"/><path stroke="${WHITE}" stroke-width="5" d="m16 26 6 6 12-14"/>`,
    ),
    await embed("star", 60, 60, 2, star(15, 15, 26)),
  ];
  const [fullBag, tick, spark] = assets;
  const sparks: Point[] = [
    [34, 58],
    [204, 62],
    [22, 140],
  ];
  // The beat takes the first 18 frames, and the tick rests for the others. The stars follow each
  // other ten frames apart: the third grows from 20 and is gone at 46. A fourth would last until
  // 56, past the end at 50.
  await write("OrderPaidAnimation", {
    w: 240,
    h: 240,
    op: 50,
    assets,
    layers: [
      show(tick, {
        at: still(176, 176, 0),
        scale: softly([0, 100, 100, 100], [8, 118, 118, 100], [18, 100, 100, 100], [50, 100, 100, 100]),
        to: 50,
      }),
      show(fullBag, {
        at: softly([0, 124, 124, 0], [25, 124, 118, 0], [50, 124, 124, 0]),
        to: 50,
      }),
      ...sparks.map(([x, y], index) =>
        show(spark, {
          at: still(x, y, 0),
          scale: softly(
            [index * 10, 0, 0, 100],
            [index * 10 + 12, 70, 70, 100],
            [index * 10 + 26, 0, 0, 100],
          ),
          to: 50,
        }),
      ),
    ],
  });
}

/** A pot that simmers. */
async function orderPreparing() {
  // Lid and pot have the same width of 120 units and share their middle, so the edges of the
  // drawings can be compared directly.
  const assets = [
    await embed(
      "lid",
      240,
      80,
      2,
      `<path fill="${AMBER}" d="M54 14v-4a4 4 0 0 1 4-4h4a4 4 0 0 1 4 4v4"/><path fill="${ORANGE}" d="M24 32a36 18 0 0 1 72 0z"/>`,
    ),
    await embed(
      "pot",
      240,
      140,
      2,
      `<path d="M10 14h12M98 14h12" stroke-width="6"/><path fill="${ORANGE}" d="M22 6h76v44a12 12 0 0 1-12 12H34a12 12 0 0 1-12-12z"/>${paw(60, 33, 24, WHITE)}`,
    ),
    await embed("steam", 40, 80, 2, '<path stroke="#B5B5B5" d="M10 36q-6-8 0-16t0-16"/>'),
  ];
  const [lid, pot, steam] = assets;
  // The lid lies over the pot and lifts twice, by 8 pixels at frame 8 and by 6 at frame 33,
  // tilting to the other side the second time. The clouds of steam rise 32 pixels in 34 frames and
  // start six frames apart, so the third has faded at 46, before the end.
  await write("OrderPreparingAnimation", {
    w: 240,
    h: 240,
    op: 50,
    assets,
    layers: [
      show(lid, {
        at: softly(
          [0, 120, 92, 0],
          [8, 120, 84, 0],
          [16, 120, 92, 0],
          [25, 120, 92, 0],
          [33, 120, 86, 0],
          [41, 120, 92, 0],
          [50, 120, 92, 0],
        ),
        turn: softly([0, 0], [8, -4], [16, 0], [25, 0], [33, 4], [41, 0], [50, 0]),
        to: 50,
      }),
      show(pot, { at: still(120, 170, 0), to: 50 }),
      ...[80, 120, 160].map((x, index) =>
        show(steam, {
          at: steadily([index * 6, x, 58, 0], [index * 6 + 34, x, 26, 0]),
          opacity: softly([index * 6, 0], [index * 6 + 12, 100], [index * 6 + 34, 0]),
          to: 50,
        }),
      ),
    ],
  });
}

/** Stars, paws and paper fly up from the middle and fall out of the screen. */
async function scratchWinner() {
  // The flights take these in turn by index, so each of the four is used for 12 of the 48. Another
  // picture joins in by being added here.
  const assets = [
    await embed("star", 96, 96, 2, star(24, 24, 44)),
    await embed("paw", 80, 80, 2, paw(20, 20, 34, WHITE)),
    await embed("paper", 40, 72, 2, `<rect x="3" y="3" width="14" height="30" rx="3" fill="${ORANGE}"/>`),
    await embed("leaf", 40, 40, 2, `<circle cx="10" cy="10" r="7.5" fill="${LEAF}"/>`),
  ];
  const flights = Array.from({ length: 48 }, (_, index) => {
    // Looks like chance, and is the same each time.
    const spread = (seed: number) => Math.abs(Math.sin((index + 1) * seed) * 43758.5453) % 1;
    // Each property takes a seed of its own, else they would rise and fall together, and large
    // pieces would, say, all fly the same way.
    const angle = spread(1) * 2 * Math.PI;
    // Between 60 and 250 pixels from the middle, so no piece stays at the centre of the burst.
    const reach = 60 + spread(7) * 190;
    // The highest point of the flight. The height is stretched by 1.4 because the screen is much
    // taller than wide; the farthest pieces come up to about its upper edge.
    const [x, y] = [187.5 + Math.cos(angle) * reach, 340 + Math.sin(angle) * reach * 1.4].map(Math.round);
    const begin = Math.round(spread(3) * 10);
    const size = 40 + Math.round(spread(5) * 50);
    // Rises for 15 frames, then falls to 880, below the screen's 812, while drifting 40 pixels
    // further outwards. The latest landing is at 10 + 46 + 18 = 74, just before the end at 75, so
    // a longer fall needs a larger op and to as well.
    return show(assets[index % assets.length], {
      at: softly(
        [begin, 187.5, 470, 0],
        [begin + 15, x, y, 0],
        [begin + 46 + Math.round(spread(11) * 18), Math.round(x + Math.cos(angle) * 40), 880, 0],
      ),
      scale: softly([begin, 0, 0, 100], [begin + 10, size, size, 100]),
      turn: steadily([begin, 0], [75, Math.round((spread(13) - 0.5) * 1400)]),
      from: begin,
      to: 75,
    });
  });
  await write("ScratchWinnerAnimation", { w: 375, h: 812, op: 75, assets, layers: flights });
}

// The animations are made side by side, which works because each writes a file of its own name.
// The first failure is printed, and those already started still run on.
Promise.all([
  orderHistoryEmpty(),
  checkinWaiting(),
  paymentSuccess(),
  coinRain("CoinRainAnimation"),
  coinRain("coin-rain", inParkGold, parkFolder),
  orderNumber(),
  orderPaid(),
  orderPreparing(),
  scratchWinner(),
]).catch(console.error);
