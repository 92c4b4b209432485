/** The Bodymovin format of vector animations, as far as the kit's own need it. */
import { writeFile } from "node:fs/promises";
import { join } from "node:path";
import sharp from "sharp";
import { picture } from "../trevixkit-app/Common/Pictures/illustrations";

/**
 * Where `write` puts its files unless the caller names another folder.
 */
const folder = join(__dirname, "../trevixkit-app/Common/Assets");

export type Point = readonly [x: number, y: number];
/**
 * The first number is the frame and the rest are the value there: [50, 7] means 7 at frame 50.
 */
export type Frame = [frame: number, ...values: number[]];

/**
 * A single number stays bare and several become an array: still(100) holds 100, still(0, 0) holds
 * [0, 0].
 */
export const still = (...value: number[]) => ({ a: 0, k: value.length === 1 ? value[0] : value });

/** A value at some frames, and how it moves from one to the next. */
const course = (frames: Frame[], leave: number, arrive: number) => ({
  a: 1,
  k: frames.map(([t, ...s], index) => ({
    t,
    s,
    ...(index < frames.length - 1 && { o: { x: [0.333], y: [leave] }, i: { x: [0.667], y: [arrive] } }),
  })),
});
/**
 * Handles of 0 and 1 level the curve at both ends, so a value starts and stops gently. The last
 * frame gets no handles, as nothing follows it.
 */
export const softly = (...frames: Frame[]) => course(frames, 0, 1);
/**
 * These handles lie on the diagonal, which gives an even speed.
 */
export const steadily = (...frames: Frame[]) => course(frames, 0.333, 0.667);
type Value = ReturnType<typeof still> | ReturnType<typeof course>;

interface Picture {
  id: string;
  w: number;
  h: number;
}

interface Motion {
  /**
   * Where the middle of the layer lies, because `layer` anchors it at half its width and height.
   */
  at: Value;
  /** In percent. */
  scale?: Value;
  turn?: Value;
  opacity?: Value;
  /** Frames: when the layer begins, its own zero, and when it ends. */
  from?: number;
  to: number;
  start?: number;
}

/**
 * With the anchor in the middle, turning and scaling leave the centre where it is. `kind` is
 * spread before the motion's fields, so it cannot replace them.
 */
export const layer = (kind: object, [width, height]: Point, motion: Motion) => ({
  ddd: 0,
  sr: 1,
  ...kind,
  ks: {
    o: motion.opacity ?? still(100),
    r: motion.turn ?? still(0),
    p: motion.at,
    a: still(width / 2, height / 2, 0),
    s: motion.scale ?? still(100, 100, 100),
  },
  ao: 0,
  ip: motion.from ?? 0,
  op: motion.to,
  st: motion.start ?? 0,
  bm: 0,
});

export const show = (of: Picture, motion: Motion, more: object = {}) =>
  layer({ ty: 2, nm: of.id, refId: of.id, ...more }, [of.w, of.h], motion);

/** A picture to embed; its shapes are drawn on a ground of `width` / `unit` by `height` / `unit`. */
export async function embed(id: string, w: number, h: number, unit: number, shapes: string) {
  // The drawing is small and is enlarged by density: at w 400 and unit 4 it is 100 wide, and 288
  // dpi instead of 72 gives 400 pixels. The shapes are thus drawn sharp at full size, and the
  // resize only settles rounding.
  const svg = picture(w / unit, h / unit, shapes);
  const png = await sharp(Buffer.from(svg), { density: 72 * unit })
    .resize(w, h, { fit: "fill" })
    .png({ palette: true, colours: 32, effort: 10 })
    .toBuffer();
  return { id, w, h, u: "", p: `data:image/png;base64,${png.toString("base64")}`, e: 1 };
}

export async function write(
  name: string,
  {
    v = "5.7.4",
    w,
    h,
    op,
    assets,
    layers,
  }: { v?: string; w: number; h: number; op: number; assets: object[]; layers: object[] },
  into = folder,
) {
  // Numbers start at 1. The layer is spread last, so an `ind` of its own wins.
  const numbered = layers.map((one, index) => ({ ind: index + 1, ...one }));
  const data = { v, fr: 25, ip: 0, op, w, h, nm: name, ddd: 0, assets, layers: numbered, markers: [] };
  await writeFile(join(into, `${name}.json`), JSON.stringify(data));
}

/**
 * Tangents are offsets from their point. The incoming one mirrors the outgoing, [10, 0] against
 * [-10, 0], which keeps the curve smooth there; without tangents the sides are straight.
 */
export const closed = (points: Point[], tangents = points.map((): Point => [0, 0])) => ({
  c: true,
  v: points,
  o: tangents,
  i: tangents.map(([x, y]) => [-x, -y]),
});

const transform = {
  ty: "tr",
  p: still(0, 0),
  a: still(0, 0),
  s: still(100, 100),
  r: still(0),
  o: still(100),
  sk: still(0),
  sa: still(0),
};

/**
 * A filled path as a still layer of 125 frames, five seconds at 25 a second. The size [0, 0] keeps
 * the anchor at the origin, so path points are canvas points. `colour` holds red, green and blue
 * from 0 to 1, and full alpha is added.
 */
export const shape = (name: string, path: object, colour: number[], more: object = {}) =>
  layer(
    {
      ty: 4,
      nm: name,
      shapes: [
        {
          ty: "gr",
          it: [{ ty: "sh", ks: path }, { ty: "fl", c: still(...colour, 1), o: still(100), r: 1 }, transform],
        },
      ],
      ...more,
    },
    [0, 0],
    { at: still(0, 0, 0), to: 125 },
  );
