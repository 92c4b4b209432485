/*
 * Paints a subject in its setting and returns it as webp. The name and variety seed one source of
 * chance, which the setting, the subject's place and its companions draw from in turn. The subject
 * is first turned into pixels, then everything near it is gathered in `parts`, where later pieces
 * cover earlier ones. The landscape and those parts are rendered apart and laid together at the
 * end, so that only the landscape is blurred.
 */
import sharp from "sharp";
import { between, type Chance, chance, short } from "./brush";
import { icon } from "./icons";
import { branch, height, width } from "./scenery";
import { plainName, type Subject, subjectOf } from "./subjects";

export const place = (
  drawing: string,
  [across, down]: [number, number],
  tall: number,
  x: number,
  foot: number,
  mirrored = false,
) => {
  // The drawing is centred on x with its lower edge at `foot`. A mirrored one runs leftwards from
  // its origin, so it starts at the right edge: 32 units wide, 64 tall and at x 100, a 32 × 32
  // drawing starts at 68, or at 132 when mirrored.
  const scale = tall / down;
  return `<g transform="matrix(${(mirrored ? -scale : scale).toFixed(3)} 0 0 ${scale.toFixed(3)} ${short(x + ((mirrored ? 1 : -1) * (across * scale)) / 2)} ${short(foot - tall)})">${drawing}</g>`;
};

/** A drawing turned into pixels of just the size needed: its soft shades are dear to work out on a large field. */
export async function sprite(
  drawing: string,
  [across, down]: [number, number],
  pixels: number,
): Promise<string> {
  // `pixels` is the height wanted. The image keeps the drawing's own units as its size, so `place`
  // can treat it like the drawing.
  const [wide, tall] = [Math.round((pixels * across) / down), Math.round(pixels)];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${tall}" viewBox="0 0 ${across} ${down}">${drawing}</svg>`;
  const image = await sharp(Buffer.from(svg)).png({ compressionLevel: 1 }).toBuffer();
  return `<image width="${across}" height="${down}" href="data:image/png;base64,${image.toString("base64")}"/>`;
}

export const shadow = (x: number, y: number, reach: number, flat = 0.15) =>
  [1, 0.8, 0.6]
    .map(
      (share) =>
        `<ellipse cx="${short(x + reach * 0.08)}" cy="${short(y)}" rx="${short(reach * share)}" ry="${short(reach * flat * share)}" fill="#2b2a1c" fill-opacity=".17"/>`,
    )
    .join("");

/** Smaller ones of the same kind, further back. */
function company(random: Chance, drawing: string, { size, tall, foot, floats }: Subject): string {
  // One to three companions: a draw of 0.9 gives 1 + floor(2.16) = 3.
  const count = 1 + Math.floor(random() * 2.4);
  const first = random() < 0.5 ? 1 : -1;
  return Array.from({ length: count }, (_, index) => {
    const side = index % 2 ? -first : first;
    const share = between(random, 0.34, 0.5);
    const x = width / 2 + side * between(random, 165, 235);
    // The smaller one stands higher and so seems further off: a share of 0.34 puts its feet about
    // 65 above `foot`, 0.5 puts them 51 above.
    const y = floats ? between(random, 170, 380) : foot - 96 + share * 90;
    return (
      (floats ? "" : shadow(x, y - 2, tall * share * 0.42)) +
      place(drawing, size, tall * share, x, y, random() < 0.5)
    );
  }).join("");
}

function platter(x: number, y: number) {
  return `${shadow(x, y + 12, 180, 0.2)}<ellipse cx="${x}" cy="${y}" rx="168" ry="40" fill="#dcd6cc"/><ellipse cx="${x}" cy="${y - 6}" rx="168" ry="40" fill="#fffdf8"/><ellipse cx="${x}" cy="${y - 5}" rx="124" ry="27" fill="#ece6da"/><ellipse cx="${x}" cy="${y - 3}" rx="122" ry="26" fill="#f9f5ec"/>`;
}
const vapour = (x: number, y: number) =>
  [-34, 0, 34]
    .map(
      (at, index) =>
        `<path d="M${x + at} ${y}c-16-20 14-32 0-54s10-28 4-42" fill="none" stroke="#ffffff" stroke-opacity="${index === 1 ? 0.6 : 0.42}" stroke-width="9" stroke-linecap="round"/>`,
    )
    .join("");

export interface SceneOptions {
  /** The large picture is a little closer to its subject. */
  large?: boolean;
  /** Another view of the same subject. */
  variety?: string;
}

/** A whole picture as webp. What lies behind is drawn small and grown, which blurs it as a lens would. */
export async function paintScene(
  name: string,
  { large = false, variety = "" }: SceneOptions = {},
): Promise<Buffer> {
  // The size is left out of the seed, so both sizes show the same scene. A draw added or moved
  // below changes all that are made after it.
  const random = chance(`${plainName(name)}/${variety}`);
  const subject = subjectOf(name);
  const { back, front, wash } = subject.setting(random);
  const size = large ? { width: 1080, height: 810 } : { width, height };
  // 500 × 375 has the same 4 to 3 as the whole field and is centred on x 320, so nothing is
  // stretched.
  const field = large ? "70 98 500 375" : `0 0 ${width} ${height}`;
  const svg = (inside: string, share: number) =>
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width * share}" height="${size.height * share}" viewBox="${field}">${inside}</svg>`,
    );

  const tall = subject.tall * between(random, 0.94, 1.05);
  const x = width / 2 + between(random, -12, 12);
  const reach = (tall * subject.size[0]) / subject.size[1] / 2;
  // Subjects other than animals stop before the draw and use up no chance here.
  const mirrored = subject.kind === "animal" && random() < 0.45;
  // The plate is painted around `foot` - 12, so the lifted subject stands within its rim.
  const foot = subject.foot - (subject.plate ? 14 : 0);
  const glow = `<defs><radialGradient id="glow"><stop stop-color="#fffdf0" stop-opacity=".42"/><stop offset="1" stop-color="#fffdf0" stop-opacity="0"/></radialGradient></defs><ellipse cx="${short(x)}" cy="${short(foot - tall * 0.5)}" rx="${short(reach * 1.9)}" ry="${short(tall * 0.85)}" fill="url(#glow)"/>`;
  // Pixels per unit: 1 for the small form, 1080 / 500 = 2.16 for the large one. The subject is
  // capped at 1.5, so one 300 tall is worked out at 450 pixels instead of 648.
  const pixels = size.width / Number(field.split(" ")[2]);
  const [drawing, ...others] = await Promise.all([
    sprite(subject.drawing, subject.size, tall * Math.min(pixels, 1.5)),
    ...(subject.beside ?? []).map((other) => sprite(icon(other) ?? "", [32, 32], 110 * pixels)),
  ]);
  // The companions reuse the subject's finished pixels, so its shades are worked out once.
  const parts = [subject.herd ? company(random, drawing, subject) : "", glow];
  others.forEach((drawing, index) => {
    // The first neighbour goes left and a later one right. Their greatest height, 230 × 0.48, is
    // about the 110 units their pixels were made for.
    const [at, y, share] = [
      width / 2 + (index ? 1 : -1) * between(random, 196, 214),
      foot - between(random, 4, 26),
      between(random, 0.4, 0.48),
    ];
    parts.push(shadow(at, y - 5, 210 * share * 0.5), place(drawing, [32, 32], 230 * share, at, y));
  });
  if (subject.plate) parts.push(platter(x, foot - 12));
  else if (!subject.floats) parts.push(shadow(x, foot - tall * 0.03, reach * 0.95));
  // The perch is a share of the height up from the feet, and 0 counts too. Painted before the
  // subject, the branch passes behind it.
  if (subject.perch !== undefined) parts.push(branch(random, foot - tall * subject.perch));
  parts.push(place(drawing, subject.size, tall, x, foot, mirrored));
  if (subject.steam) parts.push(vapour(x, foot - tall + 10));
  parts.push(front);
  if (wash[1] > 0)
    parts.push(
      `<rect width="${width}" height="${height}" fill="${wash[0]}" fill-opacity="${wash[1].toFixed(2)}"/>`,
    );

  // Raw pixels carry no size or channel count, so the info has to travel with them into the last
  // step.
  const raw = { resolveWithObject: true } as const;
  const [behind, ahead] = await Promise.all([
    sharp(svg(back, 0.5)).removeAlpha().raw().toBuffer(raw),
    sharp(svg(parts.join(""), 1), { unlimited: true })
      .raw()
      .toBuffer(raw),
  ]);
  // The landscape arrives at half size and grows to the full one, which the layer in front already
  // has.
  return sharp(behind.data, { raw: behind.info })
    .resize(size.width, size.height, { kernel: "linear" })
    .composite([{ input: ahead.data, raw: ahead.info }])
    .webp({ quality: 80, effort: 1 })
    .toBuffer();
}
