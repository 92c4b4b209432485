/*
 * Collects the painted park in four shared lists: lawns, other ground, standing things and places
 * closed to wild trees. The drawing functions turn outlines into pieces of SVG with a frame around
 * them and push them, while stroke only returns markup that has to be handed to paint. Within the
 * ground list the order of calls matters, as later pieces are meant to cover earlier ones. Nothing
 * here empties the lists, so laying out the park twice would double everything.
 */
import { type Chance, curve, darker, lighter, type Spot, short } from "../pictures/brush";
import { along, closedCurve, scatter } from "./ground";

/** What the park is painted on: shapes on the ground, things that stand, and where no wild tree may grow. */

export interface Frame {
  /**
   * The unit depends on the owner: the base map measures in shares of the world, the park in units
   * of its plan. In both, y grows downwards, so top is the smaller number.
   */
  left: number;
  top: number;
  right: number;
  bottom: number;
}
export interface Ground extends Frame {
  drawing: string;
  /** The smallest scale at which it can be seen. */
  from: number;
}
export interface Standing {
  name: string;
  x: number;
  y: number;
  size: number;
}

/** Grass and flowers grow on the lawns; everything else on the ground covers them. */
export const lawns: Ground[] = [];
export const ground: Ground[] = [];
export const standing: Standing[] = [];
/** Where no wild tree may grow: x, y and reach. */
export const taken: [number, number, number][] = [];

/**
 * The frame comes from the points of the outline and not from the drawing, so the margin has to
 * cover the width of strokes and any swing of the curve beyond its points.
 */
function piece(outline: Spot[], drawing: string, margin: number, from: number): Ground {
  const [xs, ys] = [outline.map(([x]) => x), outline.map(([, y]) => y)];
  return {
    left: Math.min(...xs) - margin,
    top: Math.min(...ys) - margin,
    right: Math.max(...xs) + margin,
    bottom: Math.max(...ys) + margin,
    drawing,
    from,
  };
}
export const paint = (outline: Spot[], drawing: string, margin = 12, from = 0) =>
  ground.push(piece(outline, drawing, margin, from));
export const fill = (outline: Spot[], colour: string, from = 0) =>
  paint(outline, `<path d="${closedCurve(outline)}" fill="${colour}"/>`, 2, from);
export const lawn = (outline: Spot[], colour: string) =>
  lawns.push(piece(outline, `<path d="${closedCurve(outline)}" fill="${colour}"/>`, 2, 0));
/**
 * Extra attributes are appended as they are and must begin with a space. Dashed lines get flat
 * ends, since round ones would lengthen every dash by the line's width and close the gaps.
 */
export const stroke = (path: string, colour: string, width: number, more = "") =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="${more.includes("dasharray") ? "butt" : "round"}" stroke-linejoin="round"${more}/>`;
export const stand = (name: string, x: number, y: number, size = 1) => standing.push({ name, x, y, size });

export const sand = "#ead9b0";
export const kerb = "#c8b07c";

/** Ways are painted in two goes, all the edges first, so that crossings stay open. */
export function ways(list: { points: Spot[]; width: number; closed?: boolean }[]) {
  // A way 32 wide gets an edge of 37, which leaves 2.5 showing on either side, and then a light
  // strip of 14.4.
  for (const edge of [true, false])
    for (const { points, width, closed = false } of list) {
      const path = curve(points, closed);
      paint(points, stroke(path, edge ? kerb : sand, edge ? width + 5 : width), width);
      if (!edge && width > 20)
        paint(points, stroke(path, "#f3e7c6", width * 0.45, ' stroke-opacity=".7"'), width);
      // Registered in the first go only, so a way isn't entered twice. For a width of 32 the reach
      // is 30.
      if (edge) for (const [x, y] of along(points, closed)) taken.push([x, y, width / 2 + 14]);
    }
}

export function water(outline: Spot[]) {
  const path = closedCurve(outline);
  // The shore strokes are centred on the outline, and the fill that follows hides their inner
  // half.
  paint(outline, stroke(path, "#d9cf9c", 14) + stroke(path, "#8fbf9f", 5), 16, 0.1);
  fill(outline, "#7fbfc8");
  paint(outline, stroke(path, "#a5d6d6", 5, ' stroke-opacity=".8"'), 4, 0.1);
}
export function ripples(random: Chance, outline: Spot[], count: number) {
  const waves = scatter(random, outline, count, 26).map(
    ([x, y]) => `M${short(x - 7)} ${short(y)}q3.5-3 7 0t7 0`,
  );
  // A narrow outline may yield no place at all, which would leave a piece with an empty path.
  if (waves.length > 0)
    paint(outline, stroke(waves.join(""), "#e3f4f0", 1.3, ' stroke-opacity=".75"'), 0, 0.2);
}

/** Posts and two rails along an outline. */
export function fence(outline: Spot[], colour: string, height = 6) {
  // One post about every 13 units, drawn upwards from the outline. The rails below are the same
  // outline raised by 45 and 90 percent of the height.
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

/** Planks across the water, in the walking direction. */
export function bridge(x: number, y: number, width: number, length: number) {
  const [left, top] = [x - width / 2, y - length / 2];
  // A plank every 5 units: a length of 78 gives 15 of them.
  const planks = Array.from(
    { length: Math.floor(length / 5) },
    (_, index) => `M${short(left)} ${short(top + index * 5)}h${width}`,
  );
  // Two opposite corners are enough here, because the outline only serves for the frame.
  paint(
    [
      [left, top],
      [left + width, top + length],
    ],
    `<path d="M${left + 5} ${top}h${width}v${length}h${-width}Z" fill="#2d6672" fill-opacity=".3"/><path d="M${left} ${top}h${width}v${length}h${-width}Z" fill="#c79e6b"/>` +
      stroke(planks.join(""), "#a47c4e", 1) +
      stroke(`M${left} ${top}v${length}M${left + width} ${top}v${length}`, "#7a5a3c", 3),
  );
}
