/** What every drawing of the demo park is made with: chance that repeats, soft outlines and mixed colours. */

export type Chance = () => number;

/** Numbers from 0 to 1, always the same row for the same seed. */
export function chance(seed: string): Chance {
  let state = 2166136261;
  for (const letter of seed) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

export const between = (random: Chance, low: number, high: number) => low + (high - low) * random();
export const pick = <T>(random: Chance, list: readonly T[]): T => list[Math.floor(random() * list.length)];

/** An entry by a name from outside, which may be anything ("constructor" too). */
export const entry = <T>(list: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(list, name) ? list[name] : undefined;

/** Drawings stay small and equal when their numbers are short. */
export const short = (value: number) => String(Math.round(value * 10) / 10);

export function mix(from: string, to: string, share: number): string {
  const channel = (colour: string, at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  const mixed = [1, 3, 5].map((at) => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share));
  return `#${mixed.map((value) => value.toString(16).padStart(2, "0")).join("")}`;
}
export const lighter = (colour: string, share: number) => mix(colour, "#fff8e0", share);
export const darker = (colour: string, share: number) => mix(colour, "#2b2a3a", share);

export type Spot = [number, number];

/** A soft curve through the points. */
export function curve(points: Spot[], closed = false): string {
  const last = points.length - 1;
  const at = (index: number) =>
    points[closed ? (index + points.length) % points.length : Math.min(Math.max(index, 0), last)];
  let path = `M${short(points[0][0])} ${short(points[0][1])}`;
  for (let index = 0; index < (closed ? points.length : last); index++) {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    const handles = [
      from[0] + (to[0] - before[0]) / 6,
      from[1] + (to[1] - before[1]) / 6,
      to[0] - (after[0] - from[0]) / 6,
      to[1] - (after[1] - from[1]) / 6,
      to[0],
      to[1],
    ];
    path += `C${handles.map(short).join(" ")}`;
  }
  return closed ? `${path}Z` : path;
}

/** The outline of an uneven round shape. */
function blobSpots(
  random: Chance,
  x: number,
  y: number,
  width: number,
  height: number,
  count = 8,
  uneven = 0.2,
) {
  const turn = random() * 6;
  return Array.from({ length: count }, (_, index): Spot => {
    const angle = turn + ((index + (random() - 0.5) * 0.4) * 2 * Math.PI) / count;
    const reach = 1 - random() * uneven;
    return [x + Math.cos(angle) * width * reach, y + Math.sin(angle) * height * reach];
  });
}
export const blob = (...shape: Parameters<typeof blobSpots>) => curve(blobSpots(...shape), true);
