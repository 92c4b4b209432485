/**
 * Makes the pictures that ship with the app, in the manner of those that the demo park serves. Run it by hand
 * after a change, and commit what it writes: npx tsx scripts/pictures.ts
 */
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import sharp, { type Sharp } from "sharp";
import { zones } from "../demo/data/parkPlan";
import { bodies, memberCard, sitting } from "../demo/server/pictures/bodies";
import { chance } from "../demo/server/pictures/brush";
import { drawingOf } from "../demo/server/pictures/drawings";
import { icon } from "../demo/server/pictures/icons";
import { paintPin } from "../demo/server/pictures/pin";
import { place, shadow, sprite } from "../demo/server/pictures/scene";
import { grown, type LandName, land } from "../demo/server/pictures/scenery";
import { subjectOf } from "../demo/server/pictures/subjects";
import { meadow, parkPicture } from "../demo/server/tiles/parkPicture";
import { emblem, wordmark } from "../src/assets/emblem";
import { giftAnimation } from "./giftAnimation";
import { purchaseAnimations } from "./purchaseAnimations";

const folder = join(__dirname, "../src/assets");
const dark = "#313131";

/**
 * Pixels and drawing units are separate: the field is fitted into the picture whole and centred,
 * so other proportions leave clear strips. The unlimited option lifts the parser's size limits,
 * which long inlined pictures could otherwise exceed. Nothing is drawn until an output is asked
 * for.
 */
const svg = (wide: number, tall: number, field: string, inside: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${tall}" viewBox="${field}">${inside}</svg>`,
    ),
    { unlimited: true },
  );
const webp = (picture: Sharp, name: string, quality = 78) =>
  picture.webp({ quality, effort: 6 }).toFile(join(folder, `${name}.webp`));
const png = (picture: Sharp, name: string) =>
  picture.png({ palette: true, effort: 10 }).toFile(join(folder, `${name}.png`));

const sign = emblem.map(({ path, colour }) => `<path d="${path}" fill="${colour}"/>`).join("");
const name = (x: number, y: number, scale: number, colour = "#F7E3AE") =>
  `<path d="${wordmark}" fill="${colour}" transform="translate(${x} ${y})scale(${scale})"/>`;

/** Faint leaves that fill the foot of a dark page, 350 wide. */
const leaves = (x: number, y: number, scale: number, strength: number) =>
  `<g transform="translate(${x} ${y})scale(${scale})" opacity="${strength}">${drawingOf("leaves")
    .replace(/<\/?svg[^>]*>/g, "")
    .replace(/#[0-9a-f]{6}/g, "#F7E3AE")}</g>`;

/**
 * The sign fills a field of 64 units, so a scaled one is centred by half of what remains: at .8 it
 * is 51.2 wide and starts at 6.4; at 2.25 it is 144 wide and starts at 44 in a field of 232, or at
 * 123 in one of 390. Change scale and offset together.
 */
async function signs() {
  const ground =
    '<defs><radialGradient id="ground" cy=".4" r=".75"><stop stop-color="#4A463C"/><stop offset="1" stop-color="#2B2A27"/></radialGradient></defs><rect width="64" height="64" fill="url(#ground)"/>';
  // The ground covers the whole square, so nothing is lost with the alpha channel.
  await png(
    svg(
      1024,
      1024,
      "0 0 64 64",
      `${ground}<g transform="translate(6.400 6.400)scale(.8)">${sign}</g>`,
    ).removeAlpha(),
    "icon",
  );
  // Android cuts its icon to a shape of its own: only the middle two thirds are sure to be seen.
  await png(
    svg(1024, 1024, "0 0 64 64", `<g transform="translate(13.500 13.500)scale(.578)">${sign}</g>`),
    "adaptive-icon",
  );
  // Newer Androids show the splash within a circle as well. Shown 232 wide, its lion is as large as the launch picture's.
  await png(
    svg(1024, 1024, "0 0 232 232", `<g transform="translate(44 44)scale(2.250)">${sign}</g>`),
    "splash",
  );
  await png(svg(96, 96, "0 0 64 64", sign), "favicon");
  // A notification's sign is a stencil: the system fills it with one colour.
  const mane = `<path d="${emblem[0]?.path}" fill="#fff"/><circle cx="32" cy="32" r="15" fill="#000"/><path d="${emblem.at(-1)?.path}" fill="#fff"/>`;
  // White parts of the mask show and black ones hide: the disc cuts a hole into the emblem's first
  // part, and its last part is put back on top. This rests on the order of the emblem's list.
  await png(
    svg(
      96,
      96,
      "0 0 64 64",
      `<defs><mask id="cut">${mane}</mask></defs><path d="M0 0H64V64H0Z" fill="#fff" mask="url(#cut)"/>`,
    ),
    "notification",
  );
  // It takes over from the system's splash: same ground, lion at the same place.
  await webp(
    svg(
      1080,
      2338,
      "0 0 390 844",
      `<rect width="390" height="844" fill="${dark}"/>${leaves(-2, 510, 1.13, 0.06)}<g transform="translate(123 350)scale(2.250)">${sign}</g>${name(83, 552, 1)}`,
    ),
    "launch",
  );
}

/**
 * Measured in the units of the scene: x is the middle of the figure, foot the height of the ground
 * it stands on. Figures are painted in list order, so those nearer to the viewer come later.
 */
interface Actor {
  name: string;
  x: number;
  foot: number;
  tall: number;
  mirrored?: boolean;
}

/** A screen-high picture whose lower half grows dark, for the words that stand there. */
async function page(file: string, back: string, front: string, shade = dark) {
  // Three pixels to a unit at 1080 wide. What lies left of x = 140 or right of x = 500 is cut off.
  const field = "140 10 360 779";
  const veil =
    `<defs><linearGradient id="veil" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#1d1c18" stop-opacity=".42"/><stop offset=".1" stop-color="#1d1c18" stop-opacity="0"/><stop offset=".46" stop-color="${shade}" stop-opacity="0"/><stop offset=".58" stop-color="${shade}" stop-opacity=".93"/><stop offset=".66" stop-color="${shade}"/></linearGradient></defs>` +
    '<rect x="140" y="10" width="360" height="780" fill="url(#veil)"/>' +
    leaves(138, 474, 1.04, 0.07);
  // Drawn at half size and then doubled, which blurs the background against the sharp front. The
  // band of shade beneath it fills the foot where the scenery leaves gaps.
  const soft = await svg(
    540,
    1169,
    field,
    `<rect x="0" y="470" width="640" height="330" fill="${shade}"/>${back}`,
  )
    .resize(1080, 2338)
    .toBuffer();
  // The veil comes last, so that it darkens the figures too. PNG keeps the clear parts through
  // which the soft layer shows.
  const sharpPart = await svg(1080, 2338, field, front + veil)
    .png()
    .toBuffer();
  await webp(sharp(soft).composite([{ input: sharpPart }]), file, 74);
}

async function cast(actors: Actor[]) {
  const parts = actors.map(async ({ name, x, foot, tall, mirrored }) => {
    const { drawing, size } = subjectOf(name);
    // Half the figure's width: a drawing of 32 by 42 shown 84 tall is 64 wide, so 32 here and a
    // shadow of 28.8.
    const reach = (tall * size[0]) / size[1] / 2;
    return (
      shadow(x, foot - 3, reach * 0.9) +
      place(await sprite(drawing, size, tall * 3), size, tall, x, foot, mirrored)
    );
  });
  // The sprites are made side by side, but Promise.all keeps the list's order, and with it who
  // stands in front.
  return (await Promise.all(parts)).join("");
}

async function welcome() {
  const scene = (name: LandName, seed: string) => land(name, chance(seed));
  const savanna = scene("savanna", "welcome-2");
  const actors = await cast([
    { name: "giraffe", x: 268, foot: 400, tall: 272, mirrored: true },
    { name: "elephant", x: 412, foot: 404, tall: 160 },
    { name: "lion", x: 318, foot: 434, tall: 150 },
    { name: "meerkat", x: 452, foot: 438, tall: 84 },
    { name: "penguin", x: 196, foot: 438, tall: 80 },
  ]);
  await page("onboarding-animals", savanna.back, actors + savanna.front);

  // The window on the plan is 424 by 920 and shrinks to the page's 360 wide. Its height becomes
  // about 781, just enough for the 779 of the field.
  const [left, top, scale] = [-212, -150, 360 / 424];
  // Spots are picked by their index in the park plan, so reordering them there moves these pins. A
  // spot that does not exist leaves its pin out without an error.
  const pins: [string, { x: number; y: number } | undefined][] = [
    ["flamingo", zones.lagoon.spots[0]],
    ["swan", zones.lagoon.spots[1]],
    ["pizza", zones.village.spots[1]],
    ["icecream", zones.village.spots[3]],
    ["theatre", { x: 0, y: 300 }],
    ["gift", zones.village.spots[13]],
    ["coffee", zones.village.spots[12]],
  ];
  const park = parkPicture({ left, top, right: left + 424, bottom: top + 920 }, 2);
  const marked = await Promise.all(
    pins.map(async ([name, spot]) => {
      const pin = (await paintPin(name)).toString("base64");
      return spot
        ? `<image x="${spot.x - 26}" y="${spot.y - 50}" width="52" height="59" href="data:image/png;base64,${pin}"/>`
        : "";
    }),
  );
  // Transforms work from right to left: the window's corner at -212, -150 goes to 0, 0, is scaled,
  // and lands on the page's corner at 140, 10. The meadow comes first, as the ground for the plan
  // and its pins.
  const plan = `<g transform="translate(140 10)scale(${scale})translate(${-left} ${-top})"><rect x="${left}" y="${top}" width="424" height="920" fill="${meadow}"/>${park}${marked.join("")}</g>`;
  await page("onboarding-map", "", plan);

  const gate = scene("gate", "pocket-3");
  const koala = await sprite(sitting("koala", bodies.koala!, icon("koala") ?? ""), [32, 42], 900);
  const card = await sprite(memberCard(icon("lion") ?? ""), [48, 32], 500);
  const ticket = await sprite(icon("admission-tickets") ?? "", [32, 32], 400);
  const paw = (x: number, y: number) =>
    `<ellipse cx="${x}" cy="${y}" rx="15" ry="11" fill="#8f8c9c"/><ellipse cx="${x - 2}" cy="${y - 3}" rx="12" ry="8" fill="#b9b6c4"/>`;
  // The paws come after the ticket and the card, so that they lie over them and seem to hold them.
  const holder =
    shadow(320, 428, 120) +
    place(koala, [32, 42], 310, 320, 432) +
    `<g transform="rotate(12 400 330)">${place(ticket, [32, 32], 130, 416, 392)}</g><g transform="rotate(-5 320 350)">${place(card, [48, 32], 124, 306, 414)}</g>` +
    paw(218, 366) +
    paw(396, 352);
  await page("onboarding-pocket", gate.back, holder + gate.front);
}

/** While an update comes, a train full of animals rolls through the golden hour. */
async function download() {
  const meadows = land("savanna", chance("train-5"));
  const wagons = [
    ["lion", "panda"],
    ["fox", "koala"],
    ["bear", "frog"],
  ].map(async (riders, index) => {
    // Wagons are 94 wide and start 106 apart, at 252, 358 and 464. The last one ends at 558, so
    // the page's edge at 500 cuts it and the train seems to go on.
    const x = 252 + index * 106;
    const faces = await Promise.all(
      riders.map(async (name, seat) =>
        place(await sprite(icon(name) ?? "", [32, 32], 160), [32, 32], 46, x + 24 + seat * 45, 356),
      ),
    );
    const colour = ["#C9A845", "#C4513F", "#3F7F9C"][index];
    const wheel = (at: number) =>
      `<circle cx="${at}" cy="370" r="9" fill="#4a3f3a"/><circle cx="${at}" cy="370" r="4" fill="#C9A845"/>`;
    // The box starts at 340 and is painted over the faces, whose feet are at 356, so the riders
    // sit inside. The wheels reach down to 379, the upper edge of the rail.
    return `<path d="M${x - 8} 362h14" stroke="#4a3f3a" stroke-width="4"/>${faces.join("")}<rect x="${x}" y="340" width="94" height="28" rx="5" fill="${colour}"/><rect x="${x}" y="340" width="94" height="7" rx="3.500" fill="#fff8e4" fill-opacity=".6"/>${wheel(x + 20)}${wheel(x + 74)}`;
  });
  const train =
    '<path d="M120 381H520" stroke="#6b5a48" stroke-width="4"/><path d="M120 387H520" stroke="#8b6a4a" stroke-width="7" stroke-dasharray="8 12"/>' +
    grown("engine", 200, 369, 2.6) +
    (await Promise.all(wagons)).join("");
  await page("download", meadows.back, train + meadows.front, "#7E6108");
}

async function small() {
  const lone = async (file: string, name: string, pixels: number) =>
    webp(svg(pixels, pixels, "0 0 32 32", icon(name) ?? ""), file, 82);
  await lone("lion", "lion", 420);
  await lone("warning", "warning", 300);
  await lone("gift", "wrapped-gift", 420);
  const faces = ["bear", "lion", "koala", "tiger-face", "panda", "fox"];
  // Six faces spread evenly over 350 units: the first is centred at 32, the last at 32 + 5 * 57.2
  // = 318, which leaves 32 on either side. Heights alternate between 56 and 60.
  const row = await Promise.all(
    faces.map(async (face, index) =>
      place(
        await sprite(icon(face) ?? "", [32, 32], 174),
        [32, 32],
        56 + (index % 2) * 4,
        32 + index * 57.2,
        64,
      ),
    ),
  );
  await webp(svg(1050, 192, "0 0 350 64", row.join("")), "peeking", 84);
}

/** What the shop and the member pages show beside the platform's own pictures. */
async function members() {
  for (const [file, name] of [
    ["hippo", "hippopotamus"],
    ["elephant", "elephant"],
  ]) {
    const { drawing, size } = subjectOf(name);
    await webp(svg(540, 540, `0 0 ${size.join(" ")}`, drawing), file, 60);
  }
  const savanna = land("savanna", chance("members-1"));
  const family = await cast([
    { name: "giraffe", x: 220, foot: 420, tall: 330, mirrored: true },
    { name: "elephant", x: 420, foot: 430, tall: 210 },
  ]);
  await webp(svg(900, 960, "95 0 450 480", savanna.back + family + savanna.front), "member-popup", 60);
}

/**
 * The folder has to exist first, since sharp does not create it. The steps run one after another:
 * if one fails, the later ones do not run, and the files already written stay.
 */
async function main() {
  mkdirSync(folder, { recursive: true });
  await signs();
  await welcome();
  await download();
  await small();
  await members();
  await purchaseAnimations(folder);
  writeFileSync(join(folder, "gift.json"), JSON.stringify(giftAnimation()));
}

main();
