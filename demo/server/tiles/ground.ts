/*
 * Geometry on lists of points, without any state: each function returns a new result and leaves
 * the outline it was given alone. Outlines are closed by joining the last point to the first,
 * which is not repeated. The layout chains them: nearest cuts a cell out of a zone, rounded and
 * evenly soften it, within draws it in for fences and rims, and scatter and along find places for
 * things. Chance enters only through the function passed to scatter.
 */
import { type Chance, curve, type Spot } from "../pictures/brush";

/** Shapes on the plan: outlines that don't overlap, and how far a point lies from a way. */

export const oval = (x: number, y: number, width: number, height: number, count = 40, corner = 1): Spot[] =>
  Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count;
    // A corner below 1 pushes the oval towards a rectangle: at 45 degrees 0.71 becomes 0.84 with a
    // corner of 0.5. The sign is set aside first, as a fractional power of a negative number is
    // NaN.
    const round = (value: number) => Math.sign(value) * Math.abs(value) ** corner;
    return [x + width * round(Math.cos(angle)), y + height * round(Math.sin(angle))];
  });

export function turned(outline: Spot[], [x, y]: Spot, turn: number): Spot[] {
  // The turn is in radians and, with y growing downwards, clockwise on the picture.
  const [sine, cosine] = [Math.sin(turn), Math.cos(turn)];
  return outline.map(([px, py]) => [
    x + (px - x) * cosine - (py - y) * sine,
    y + (px - x) * sine + (py - y) * cosine,
  ]);
}

/** The part of an outline nearer to one site than to any other, `gap` kept free on the border. */
export function nearest(outline: Spot[], site: Spot, others: Spot[], gap: number): Spot[] {
  // Each other site cuts the cell along a straight line, and the next one cuts what is left.
  // Nothing may remain, and then the result is empty.
  let cell = outline;
  for (const other of others) {
    const [dx, dy] = [other[0] - site[0], other[1] - site[1]];
    const distance = Math.hypot(dx, dy);
    // The list may contain the site itself; without this the division below would be by zero.
    if (distance === 0) continue;
    // Signed distance from the cutting line, negative on the site's own side. For sites 100 apart
    // and a gap of 10 the line lies 40 from the site, so two neighbouring cells leave 20 between
    // them.
    const side = ([x, y]: Spot) =>
      ((x - site[0]) * dx + (y - site[1]) * dy) / distance - (distance / 2 - gap);
    cell = cell.flatMap((to, index) => {
      const from = cell[(index + cell.length - 1) % cell.length];
      const [before, after] = [side(from), side(to)];
      // Where the side crosses the line: 10 before and -30 after give a quarter of the way. It is
      // used only when the two ends lie on different sides, so the divisor isn't zero then.
      const share = before / (before - after);
      const crossing: Spot = [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
      if (after <= 0) return before > 0 ? [crossing, to] : [to];
      return before <= 0 ? [crossing] : [];
    });
  }
  return cell;
}

/** Cuts the corners, as a path trodden round them does. */
export function rounded(outline: Spot[], times = 3): Spot[] {
  if (times === 0) return outline;
  // Every corner is replaced by two points on its sides, which doubles the count: 4 corners become
  // 32 points after three rounds.
  const cut = outline.flatMap(([x, y], index): Spot[] => {
    const [nextX, nextY] = outline[(index + 1) % outline.length];
    return [
      [x * 0.75 + nextX * 0.25, y * 0.75 + nextY * 0.25],
      [x * 0.25 + nextX * 0.75, y * 0.25 + nextY * 0.75],
    ];
  });
  return rounded(cut, times - 1);
}

/** The same outline with that many points, evenly spaced: enough for a soft curve. */
export function evenly(outline: Spot[], count: number): Spot[] {
  const sides = outline.map(([x, y], index) => {
    const next = outline[(index + 1) % outline.length];
    return Math.hypot(next[0] - x, next[1] - y);
  });
  const whole = sides.reduce((sum, side) => sum + side, 0);
  // These two carry over from one step to the next. As the goals only grow, the outline is walked
  // once, and the last goal stays short of the full length.
  let [index, passed] = [0, 0];
  return Array.from({ length: count }, (_, step): Spot => {
    const goal = (whole * step) / count;
    while (passed + sides[index] < goal) passed += sides[index++];
    const share = (goal - passed) / sides[index];
    const [from, to] = [outline[index], outline[(index + 1) % outline.length]];
    return [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
  });
}

/** The same outline, drawn in by a fixed width towards its middle. */
export function within(outline: Spot[], middle: Spot, width: number): Spot[] {
  return outline.map(([x, y]) => {
    const reach = Math.hypot(x - middle[0], y - middle[1]);
    // A point 100 from the middle drawn in by 15 keeps 0.85 of its distance. The floor of 0.1
    // stops points nearer than the width from passing through the middle to the other side.
    const share = Math.max(0.1, 1 - width / reach);
    return [middle[0] + (x - middle[0]) * share, middle[1] + (y - middle[1]) * share];
  });
}

export function inside(outline: Spot[], x: number, y: number): boolean {
  let found = false;
  outline.forEach(([toX, toY], index) => {
    const [fromX, fromY] = outline[(index + outline.length - 1) % outline.length];
    // Counts the sides crossed by a line going right from the point; an odd number means inside.
    // The first condition also rules out level sides, which would divide by zero.
    if (toY > y !== fromY > y && x < ((fromX - toX) * (y - toY)) / (fromY - toY) + toX) found = !found;
  });
  return found;
}

/** Points along the soft curve that `curve` draws. */
export function along(points: Spot[], closed: boolean, step = 24): Spot[] {
  const count = points.length;
  // A closed line wraps round at its ends, an open one repeats its end points, so each section has
  // the four points that the formula needs.
  const at = (index: number) =>
    points[closed ? (index + count) % count : Math.min(Math.max(index, 0), count - 1)];
  const found: Spot[] = [];
  for (let index = 0; index < (closed ? count : count - 1); index++) {
    const [a, b, c, d] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const steps = Math.max(1, Math.ceil(Math.hypot(c[0] - b[0], c[1] - b[1]) / step));
    // A section stops short of its end, because the next one begins there. That is why an open
    // line needs its last point added after the loop.
    for (let part = 0; part < steps; part++) {
      const t = part / steps;
      const soft = (axis: 0 | 1) =>
        0.5 *
        (2 * b[axis] +
          (c[axis] - a[axis]) * t +
          (2 * a[axis] - 5 * b[axis] + 4 * c[axis] - d[axis]) * t * t +
          (3 * b[axis] - a[axis] - 3 * c[axis] + d[axis]) * t * t * t);
      found.push([soft(0), soft(1)]);
    }
  }
  if (!closed) found.push(points[count - 1]);
  return found;
}

/** Random places inside an outline, apart from each other and from what is taken already. */
export function scatter(
  random: Chance,
  outline: Spot[],
  count: number,
  apart: number,
  taken: [number, number, number][] = [],
) {
  const [xs, ys] = [outline.map(([x]) => x), outline.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top];
  const found: Spot[] = [];
  // Gives up after twelve tries for each place wanted, so a crowded outline returns fewer places
  // instead of looping for ever.
  for (let attempt = 0; attempt < count * 12 && found.length < count; attempt++) {
    const [x, y] = [left + random() * width, top + random() * height];
    const free = found.every((spot) => Math.hypot(spot[0] - x, spot[1] - y) > apart);
    if (free && inside(outline, x, y) && taken.every(([tx, ty, reach]) => Math.hypot(tx - x, ty - y) > reach))
      found.push([x, y]);
  }
  return found;
}

/** Smooth hills between 0 and 1: where woods stand and where they open. */
export function hills(x: number, y: number): number {
  // A number from 0 up to 1 that depends on the grid point alone, so neighbouring squares agree on
  // the corners they share.
  const height = (column: number, row: number) => {
    const mixed = Math.sin(column * 127.1 + row * 311.7) * 43758.5453;
    return mixed - Math.floor(mixed);
  };
  const [column, row] = [Math.floor(x), Math.floor(y)];
  // Flat at both ends, so the slope doesn't break where two squares meet.
  const ease = (share: number) => share * share * (3 - 2 * share);
  const [across, down] = [ease(x - column), ease(y - row)];
  const upper = height(column, row) * (1 - across) + height(column + 1, row) * across;
  const lower = height(column, row + 1) * (1 - across) + height(column + 1, row + 1) * across;
  return upper * (1 - down) + lower * down;
}

export const closedCurve = (outline: Spot[]) => curve(outline, true);
