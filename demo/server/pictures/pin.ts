/*
 * Draws a map pin as one SVG text and has sharp turn it into a PNG of 156 × 177 pixels, three to
 * each unit of the 52 × 59 field. The subject comes from `subjectOf`, its ring from the table of
 * filter colours.
 */
import sharp from "sharp";
import { lighter } from "./brush";
import { type Kind, subjectOf } from "./subjects";

/** The colours of the map's filters. */
const rings: Record<Kind, string> = {
  animal: "#BA6618",
  restaurant: "#F8AD5D",
  animation: "#25A19E",
  shop: "#9883BC",
  NOACCES: "#E4575C",
  WC: "#0C4E83",
  other: "#B88C09",
};
export const isKind = (text: string | undefined): text is Kind => text !== undefined && text in rings;

/** A round pin whose tip stands on the place, for the map and the lists beside it. */
export function paintPin(name: string, kind?: Kind): Promise<Buffer> {
  const subject = subjectOf(name);
  // A kind that is asked for goes before the subject's own.
  const ring = rings[kind ?? subject.kind];
  const [across, down] = subject.face ? [32, 32] : subject.size;
  const scale = 31 / Math.max(across, down);
  // The longer side becomes 31 units, centred on the disc at 26, 25. A face of 32 × 32 is scaled
  // by 0.97 and starts at 10.5, 9.5.
  const [x, y] = [26 - (across * scale) / 2, 25 - (down * scale) / 2];
  const svg =
    '<svg xmlns="http://www.w3.org/2000/svg" width="156" height="177" viewBox="0 0 52 59">' +
    '<ellipse cx="26" cy="55.500" rx="8" ry="2.500" fill="#2b2a1c" fill-opacity=".3"/>' +
    `<path d="M26 56L17.500 45A22.500 22.500 0 1 1 34.500 45Z" fill="${ring}"/><circle cx="26" cy="25" r="19.600" fill="#fffdf7"/><circle cx="26" cy="25" r="19.600" fill="${lighter(ring, 0.4)}" fill-opacity=".22"/>` +
    `<svg x="${x}" y="${y}" width="${across * scale}" height="${down * scale}" viewBox="0 0 ${across} ${down}">${subject.face ?? subject.drawing}</svg></svg>`;
  return sharp(Buffer.from(svg)).png({ palette: true, quality: 90, effort: 3 }).toBuffer();
}
