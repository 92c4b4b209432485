/*
 * Gives vector drawings as SVG text by name: outlined icons, sprigs of leaves and a skyline made
 * of the map's sketches in brown tones. Each icon is a string joined from small helpers when the
 * module loads, while leaves and skyline are worked out on each call. Their chance starts from a
 * fixed seed, so the same name gives the same drawing every time. The backdrop takes the leaves
 * from here too and recolours them.
 */
import { sketches } from "../tiles/sketches";
import { between, chance, entry, mix, pick, short } from "./brush";

/**
 * Drawings that the app shows as vectors: plain shapes alone, since a phone's vector view knows no filters and
 * no references.
 */
const ink = "#4a3c22";
const gold = "#dcbb5e";
const pale = "#f3e3b4";

/**
 * Sets the colour of the outline only. Its width and round joins come from the group that
 * drawingOf puts around an icon.
 */
const filled = (path: string, colour = gold) => `<path d="${path}" fill="${colour}" stroke="${ink}"/>`;
/**
 * A stub such as "h.1" in a path shows as a dot, because the surrounding group gives lines round
 * ends.
 */
const lines = (path: string) => `<path d="${path}" fill="none" stroke="${ink}"/>`;
/**
 * The turn is in degrees about the oval's own centre, clockwise when positive; at 0 the attribute
 * is left out.
 */
const oval = (x: number, y: number, width: number, height: number, colour = gold, turn = 0) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${height}" fill="${colour}" stroke="${ink}"${turn ? ` transform="rotate(${turn} ${x} ${y})"` : ""}/>`;
/**
 * Has no outline, so the radius is its full size, whereas an oval grows by half the line's width.
 */
const dot = (x: number, y: number, radius = 2) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${ink}"/>`;

/**
 * Looks to the left. It serves twice: as an icon, and scaled to .84 above the waves of
 * "fish-food", where its lines shrink along with it.
 */
const fish = (more = "") =>
  filled("M8 31C15 19 31 16 43 26L56 18Q52 31 56 44L43 36C31 46 15 43 8 31Z") +
  filled("M26 20.500Q30 11 38 12.500Q38 18 36 21.500Z", pale) +
  lines("M26 23Q31 31 26 39M35 28q2 3 0 6") +
  dot(17.5, 28.5) +
  more;

/** What kind of animal it is and what it eats, on a field of 64 × 64. */
const icons: Record<string, string> = {
  mammal:
    oval(14.5, 30, 5, 7, pale, -24) +
    oval(25, 18, 5.5, 8, pale, -8) +
    oval(39, 18, 5.5, 8, pale, 8) +
    oval(49.5, 30, 5, 7, pale, 24) +
    filled(
      "M32 31C41 31 48 40 48 47C48 52 44 54 39.500 53C36.500 52.300 34.500 51.500 32 51.500S27.500 52.300 24.500 53C20 54 16 52 16 47C16 40 23 31 32 31Z",
    ),
  bird:
    lines("M27 48L25 56M21 56H29M36 48L36 56M32 56H40") +
    filled("M17 25L7.500 28.500L17.500 31Z", pale) +
    filled("M17 27C17 17 23 11 31 11C39 11 44 17 46 25L58 42L45 39C42 46 36 49 30 49C21 49 17 39 17 27Z") +
    filled("M27 31C35 27 44 31 47 38C40 43 29 42 27 31Z", pale) +
    dot(25, 22),
  reptile:
    filled("M51 37C54 29 62 30 61 37C60 42 55 43 50 42Z", pale) +
    filled("M16 40L15 48Q18 52 22 48L24 41ZM40 41L41 48Q45 52 48 48L48 40Z", pale) +
    lines("M12 41L5 45") +
    filled("M11 41C11 27 20 18 31.500 18S52 27 52 41Q31 46 11 41Z") +
    lines("M25 42L21 32L27 24H37L42 32L38 42M21 32L12.500 33M42 32L51 33M27 24L24 20M37 24L40 20") +
    dot(57, 36, 1.6),
  amphibian:
    filled("M17 44L6 53H20ZM47 44L58 53H44Z", pale) +
    filled("M32 20C45 20 53 27 53 36S44 51 32 51S11 45 11 36S19 20 32 20Z") +
    oval(20, 19, 7, 7) +
    oval(44, 19, 7, 7) +
    dot(20, 18.5, 2.8) +
    dot(44, 18.5, 2.8) +
    lines("M19 36Q32 47 45 36M29 29h.1M35 29h.1"),
  fish: fish(),
  insect:
    lines(
      "M19 31L9 26M17 39H7M19 47L10 53M45 31L55 26M47 39H57M45 47L54 53M27 14Q24 8 19 8M37 14Q40 8 45 8",
    ) +
    filled("M22 24C22 10 42 10 42 24Z", ink) +
    filled("M32 21C43 21 48 30 48 39S42 56 32 56S16 48 16 39S21 21 32 21Z") +
    lines("M32 21V56") +
    dot(24.5, 33, 3) +
    dot(39.5, 33, 3) +
    dot(25.5, 45, 3) +
    dot(38.5, 45, 3),
  invertebrate:
    filled(
      "M20 33C20 43 10 42 9 51Q12 56 16 52C18 47 24 47 26 40ZM44 33C44 43 54 42 55 51Q52 56 48 52C46 47 40 47 38 40ZM26 38C27 46 21 50 23 56Q28 58 29.500 53Q30 46 32 42Q34 46 34.500 53Q36 58 41 56C43 50 37 46 38 38Z",
      pale,
    ) +
    filled(
      "M32 9C43 9 48 17 47 26C46.500 31 46 34 45 38Q32 44 19 38C18 34 17.500 31 17 26C16 17 21 9 32 9Z",
    ) +
    dot(26, 28, 2.6) +
    dot(38, 28, 2.6) +
    lines("M28 34Q32 37 36 34"),
  meat:
    filled("M26 36L16 46C10 43 6 49 11 52C10 58 18 59 18 54C21 55 20 50 19 49L29 39Z", pale) +
    filled("M24 41C16 31 20 15 34 11C48 8 58 19 54 32C50 45 34 50 24 41Z") +
    lines("M41 18Q48 21 47.500 29M32 17.500h.1"),
  plant:
    lines("M32 56V30M19 56H45") +
    filled("M32 38C30 25 19 19 8 22C9 35 19 42 32 38Z") +
    filled("M32 30C31 16 42 8 56 10C56 25 46 33 32 30Z", pale) +
    lines("M32 38Q24 30 16 27M32 30Q40 20 48 16"),
  fruit:
    lines("M32 22Q31 14 35 9") +
    filled("M36 15C39 8 47 7 51 9C49 16 42 19 36 15Z", pale) +
    filled(
      "M32 22C26 16 11 18 11 33C11 45 20 56 26 56C29 56 30 54.500 32 54.500S35 56 38 56C44 56 53 45 53 33C53 18 38 16 32 22Z",
    ) +
    lines("M19 29Q17 35 20 41"),
  insects:
    oval(25, 20, 7.5, 12, pale, -24) +
    oval(39, 20, 7.5, 12, pale, 14) +
    filled("M11 40C11 31 20 28 31 28S53 33 54 40S42 52 31 52S11 48 11 40Z") +
    lines(
      "M24 29Q28 40 24 51M33 28Q37 40 33 52M42 30Q46 40 42 50M54 40L60 40M14 32Q9 27 11 23M19 30Q17 24 20 21",
    ) +
    dot(17, 38),
  "fish-food":
    `<g transform="translate(5 -4)scale(.84)">${fish()}</g>` +
    lines("M7 46q5-5 10 0t10 0t10 0t10 0t10 0M13 55q5-5 10 0t10 0t10 0t10 0"),
  omnivore:
    oval(32, 32, 16, 16, pale) +
    oval(32, 32, 10, 10) +
    lines("M9 12V52M5 12V21Q5 26 9 26T13 21V12") +
    filled("M54 52V12Q60 17 60 30H54Z", pale) +
    lines("M28 34Q30 28 36 28Q36 35 28 36"),
};

/** Sprigs behind an animal's description. */
function leaves(): string {
  const random = chance("leaves");
  // Draws a sprig along the x axis from its root and then turns it into place. As y runs
  // downwards, -90 points straight up, -104 leans to the left and -80 to the right.
  const sprig = (x: number, y: number, turn: number, length: number) => {
    // One pair of leaves for every 24 units: a length of 250 gives 10. The last pair sits at 24
    // times the steps less 4, here 236, so it never passes the end of the stem.
    const steps = Math.floor(length / 24);
    const pairs = Array.from({ length: steps }, (_, index) => {
      const at = 20 + index * 24;
      // Leaves swell towards the middle and shrink again at the tip. With 10 steps the first is
      // about 32 long, the sixth about 72 and the last about 43; the added 10 keeps the small ones
      // visible.
      const size = 62 * Math.sin(((index + 1.5) / (steps + 1.5)) * Math.PI * 0.9) + 10;
      // The two sides mirror each other at 48 degrees in two browns. Keep the colours as six small
      // hex digits, since the backdrop finds them by that pattern to recolour them.
      const leaf = (side: 1 | -1) =>
        `<path d="M0 0C${short(size * 0.25)} ${short(-size * 0.2)} ${short(size * 0.75)} ${short(-size * 0.16)} ${short(size)} 0C${short(size * 0.75)} ${short(size * 0.14)} ${short(size * 0.25)} ${short(size * 0.12)} 0 0Z" fill="${side === 1 ? "#7a5f1c" : "#a5822a"}" transform="translate(${at} 0)rotate(${side * 48})"/>`;
      return leaf(1) + leaf(-1);
    });
    return `<g transform="translate(${x} ${y})rotate(${turn})"><path d="M0 0H${length}" stroke="#7a5f1c" stroke-width="4" stroke-linecap="round"/>${pairs.join("")}</g>`;
  };
  // Root x, root y, turn and length. The roots lie at 302, just below the field's foot at 300, so
  // the stems seem to grow in from outside.
  const sprigs = [
    [46, 302, -104, 250],
    [128, 302, -80, 176],
    [222, 302, -98, 236],
    [306, 302, -74, 190],
  ] as const;
  // Each sprig draws one number, in the order of the list, so a new one placed earlier shifts the
  // angles of those after it.
  return sprigs.map(([x, y, turn, length]) => sprig(x, y, turn + between(random, -3, 3), length)).join("");
}

/** The park from afar, in the one tone of an old print. */
function skyline(): string {
  // One row of numbers serves all the woods in turn. Changing the count of an early wood therefore
  // rearranges the later ones as well.
  const random = chance("skyline");
  // Only colours written as six small hex digits are found; any other form would keep its own
  // tone.
  const tone = (drawing: string) =>
    drawing.replace(/#[0-9a-f]{6}/g, (colour) => {
      const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
      // The weights add up to 1, so the share runs from 0 for black to 1 for white. A middle grey
      // "#808080" gives about .5 and becomes "#94845f".
      return mix("#3f2f10", "#e9d9ae", (red * 0.35 + green * 0.5 + blue * 0.15) / 255);
    });
  // The sketch is scaled first and then moved, so its own origin lands on x and y. The size is
  // rounded to one decimal: 1.08 becomes 1.1.
  const put = (name: string, x: number, y: number, size: number) =>
    `<g transform="translate(${short(x)} ${short(y)})scale(${short(size)})">${tone(sketches[name])}</g>`;
  // Shares the width of 390 evenly and shifts each tree a little. With 15 trees a place is 26
  // wide, so the first stands at 13, give or take 8.
  const wood = (y: number, count: number, size: number) =>
    Array.from({ length: count }, (_, index) =>
      put(
        pick(random, ["oak0", "oak3", "pine0", "pine2", "oak6", "acacia1", "palm1"]),
        (index + 0.5) * (390 / count) + between(random, -8, 8),
        y + between(random, -6, 6),
        size * between(random, 0.85, 1.2),
      ),
    );
  // Painted from far to near: each wood stands lower and larger than the one before and covers the
  // feet of what lies behind it. Moving a line changes what hides what.
  return [
    ...wood(150, 15, 1.2),
    put("windmill", 46, 168, 1.7),
    put("pagoda", 330, 176, 1.5),
    put("dome", 196, 178, 1.4),
    ...wood(206, 10, 1.7),
    put("tent", 84, 244, 1.5),
    put("carousel", 306, 246, 1.6),
    ...wood(262, 7, 2.1),
    put("gate", 195, 306, 1.9),
    put("oak2", 28, 312, 2.6),
    put("oak5", 362, 314, 2.6),
  ].join("");
}

/**
 * Gives only the field and no width or height, which leaves the size to whoever shows the drawing.
 */
const svg = (field: string, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${field}">${inside}</svg>`;

/** An unknown name gives the leaves, which suit every page. */
export function drawingOf(name: string): string {
  if (name === "skyline") return svg("0 0 390 325", skyline());
  const inside = entry(icons, name);
  // The name "leaves" has no icon and arrives here like an unknown one. The backdrop relies on
  // that, so an icon of that name would change its paper.
  if (!inside) return svg("0 0 350 300", leaves());
  // The shapes inherit their line width and round ends from this group, and would fall back to
  // thin lines without it.
  return svg(
    "0 0 64 64",
    `<g stroke-width="2.400" stroke-linecap="round" stroke-linejoin="round">${inside}</g>`,
  );
}
