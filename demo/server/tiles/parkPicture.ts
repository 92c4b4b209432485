import { short } from "../pictures/brush";
import { type Frame, type Ground, ground, lawns, type Standing } from "./canvas";
import { sketches } from "./sketches";
import { block, blockSize, crowns, farWoods, grass, prepare } from "./woods";

/**
 * One vector picture of the whole park, drawn upright for a visitor who has south on top. Any part of it can be
 * asked for; only what lies there is drawn.
 */

export const meadow = "#aec67c";

/** Too small to be seen from above. */
const tiny = /^(visitor|bench|lamp|flowers|reeds|parasol|bush|log|rock)/;
/** The others are up to 110 high and wide. */
const low = /^(oak|pine|bush|car|visitor|flowers)/;

/** What `find` gives for each block that lies in a frame or reaches into it. */
function inBlocks<T>(
  { left, top, right, bottom }: Frame,
  reach: number,
  find: (column: number, row: number) => T,
) {
  const at = (value: number) => Math.floor(value / blockSize);
  const found: T[] = [];
  for (let row = at(top - reach); row <= at(bottom + reach); row++)
    for (let column = at(left - reach); column <= at(right + reach); column++) found.push(find(column, row));
  return found;
}

function painted(pieces: Ground[], frame: Frame, scale: number) {
  return pieces
    .flatMap((piece) => (scale >= piece.from && overlap(piece, frame) ? piece.drawing : []))
    .join("");
}

const overlap = (one: Frame, other: Frame) =>
  one.left < other.right && one.right > other.left && one.top < other.bottom && one.bottom > other.top;

/** Without what stands on it, which is painted for south on top. */
export function parkGround(frame: Frame, scale: number) {
  prepare();
  return painted([...lawns, ...ground], frame, scale);
}

/** Everything that shows in a part of the park at that scale, as the inside of a vector picture. */
export function parkPicture(frame: Frame, scale = 1): string {
  const shows = (part: Frame) => overlap(part, frame);
  const drawn = (pieces: Ground[]) => painted(pieces, frame, scale);
  const things = inBlocks(frame, 190, block)
    .flat()
    .filter(({ name, x, y }) => {
      const reach = low.test(name) ? 36 : 110;
      const isNear = shows({ left: x - reach, top: y - reach * 1.7, right: x + reach, bottom: y + 24 });
      return isNear && !(scale < 0.5 && tiny.test(name));
    })
    .sort((a, b) => a.y - b.y);
  const isDot = ({ name }: Standing) => scale < 0.3 && name in crowns;
  const single = things.filter((thing) => !isDot(thing));
  const sketched = [...new Set(single.map(({ name }) => name))];
  return [
    "<defs>",
    ...sketched.map((name) => `<g id="${name}">${sketches[name]}</g>`),
    "</defs>",
    drawn(lawns),
    ...(scale > 0.2 ? inBlocks(frame, 100, grass) : []),
    drawn(ground),
    farWoods(things.filter(isDot), scale),
    ...single.map(({ name, x, y, size }) => {
      const grown = size.toFixed(2);
      return `<use href="#${name}" transform="matrix(${grown} 0 0 ${grown} ${short(x)} ${short(y)})"/>`;
    }),
  ].join("");
}
