import sharp, { type Sharp } from "sharp";
import { chance, entry } from "./brush";
import { drawingOf } from "./drawings";
import { type LandName, land, near } from "./scenery";

/** Headers with a view of their own. */
const views: Record<string, LandName> = { shop: "gate", members: "savanna" };

/** Heads over which the app lays a dark veil: only strong colours come through it. */
const veiledViews = { acacias: "savanna", towers: "gate", riverbank: "river" } as const;
export type VeiledView = keyof typeof veiledViews;

/** Calm pictures to write on: "paper", as high as a phone's screen, for lists; any other name gives a dark header. */
export const paintBackdrop = (name: string): Promise<Buffer> => draw(name).webp({ quality: 80 }).toBuffer();

function draw(name: string): Sharp {
  const svg = (wide: number, tall: number, field: string, inside: string) =>
    sharp(
      Buffer.from(
        `<svg xmlns="http://www.w3.org/2000/svg" width="${wide}" height="${tall}" viewBox="${field}">${inside}</svg>`,
      ),
    );
  if (name === "paper") {
    const leaves = drawingOf("leaves")
      .replace(/<\/?svg[^>]*>/g, "")
      .replace(/#[0-9a-f]{6}/g, "#d9d0b6");
    const sprig = (place: string) => `<g transform="${place}scale(1.114)">${leaves}</g>`;
    const sprigs = sprig("translate(0 520)") + sprig("translate(390 330)rotate(180)");
    return svg(780, 1688, "0 0 390 844", `<rect width="390" height="844" fill="#e7e3d9"/>${sprigs}`);
  }
  const head = (inside: string) => svg(1170, 600, "0 86 640 328", inside);
  const veiled = entry<LandName>(veiledViews, name);
  if (veiled) {
    return head(land(veiled, chance(name)).back)
      .modulate({ saturation: 2.2 })
      .linear(1.4, -90);
  }
  // Gone at the foot, where no title stands.
  const shade =
    '<defs><linearGradient id="shade" x2="0" y2="1"><stop offset=".2" stop-color="#0f2a1a" stop-opacity=".62"/><stop offset=".62" stop-color="#0f2a1a" stop-opacity=".5"/><stop offset=".85" stop-color="#0f2a1a" stop-opacity="0"/></linearGradient></defs><rect width="640" height="480" fill="url(#shade)"/>';
  const view = entry(views, name);
  const { back } = view ? land(view, chance(name)) : near("leaves", chance(name));
  return head(back + shade);
}
