/*
 * Builds animals and a few other things as pieces of SVG text. The two functions that draw bodies
 * take the head as ready markup and set it on a body coloured from one coat, with lighter and
 * darker shades mixed from it. What they return has no svg element around it, so the caller must
 * supply one with the field named at each drawing. SVG paints in the order of the text, so the
 * order of the pieces decides what covers what.
 */
import { darker, lighter } from "./brush";

/** The icon set draws some animals by their head alone. Here they get the rest, on a field of 32 × 42. */
export interface Body {
  /**
   * Needs "#" and six hex digits, because lighter and darker read the channels by their position
   * in the text.
   */
  coat: string;
  /**
   * Goes into the fill as it stands, without any mixing.
   */
  belly: string;
  /**
   * Takes the coat's colour when absent. It is mixed like the coat and needs the same six digits.
   */
  legs?: string;
  tail: "bushy" | "tuft" | "ringed" | "short" | "none";
  /**
   * Colours the end of a bushy tail, the tuft or the rings; the other kinds don't read it. When
   * absent, the coat's colour stands in.
   */
  tip?: string;
  /** Width of the head on the body, 22 when not told. */
  head?: number;
}

/**
 * A new animal needs a coat, a belly and a tail; the rest has defaults in the functions below.
 */
export const bodies: Record<string, Body> = {
  lion: { coat: "#f2a93b", belly: "#fbd28a", tail: "tuft", tip: "#6d4534", head: 25 },
  "polar-bear": { coat: "#f1eff6", belly: "#ffffff", tail: "short" },
  panda: { coat: "#f1eff6", belly: "#ffffff", legs: "#4a4868", tail: "short" },
  bear: { coat: "#8a5346", belly: "#b57a62", tail: "short" },
  koala: { coat: "#a9a6b4", belly: "#e2e0ea", tail: "none", head: 24 },
  wolf: { coat: "#98989c", belly: "#e8e8ec", tail: "bushy", tip: "#77777c" },
  fox: { coat: "#f5822f", belly: "#fff1e0", legs: "#5a3a34", tail: "bushy", tip: "#fff6ea" },
  raccoon: { coat: "#8f8f98", belly: "#d3d3da", legs: "#5a5a64", tail: "ringed", tip: "#4a4a54" },
  "cat-face": { coat: "#f5b04a", belly: "#fff1d6", tail: "tuft", tip: "#d98a2f" },
  "dog-face": { coat: "#c98f5c", belly: "#fff1e0", tail: "short" },
};

/**
 * The colour may also be a reference such as "url(#coat-fox)", which is how the torso gets its
 * gradient.
 */
const shape = (path: string, colour: string) => `<path d="${path}" fill="${colour}"/>`;

/**
 * Gives the tail by its kind, to be painted before the torso so that its root lies hidden. The
 * default for tip reads coat, so coat must be unpacked first.
 */
function tail({ coat, tail: kind, tip = coat }: Body): string {
  const line = (path: string, colour: string, width: number) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`;
  switch (kind) {
    case "bushy":
      // The tip is a second shape that starts at 30 23, the upper point of the tail, and so lies
      // exactly over its end.
      return (
        shape("M21 39C31 41 35 32 30 23C28 28 25 31 20 33Z", darker(coat, 0.08)) +
        shape("M30 23C33.400 28.500 33 33 30.500 36C28.500 33.500 28 30 28.200 27.500Z", tip)
      );
    case "tuft":
      // The tuft is centred one unit above the end of the line and covers its round cap.
      return (
        line("M22 38C30 40 32 34 29.500 28", darker(coat, 0.1), 1.7) +
        `<ellipse cx="29.300" cy="27" rx="2" ry="3" fill="${tip}"/>`
      );
    case "ringed":
      // The same path is drawn twice, first solid and then dashed, so path and width must stay
      // equal in both. The dashes keep flat ends: round ones would add 2.7 on each side and close
      // the gaps of 2.6.
      return (
        line("M21 38C29 41 33 34 29 26", coat, 5.4) +
        `<path d="M21 38C29 41 33 34 29 26" fill="none" stroke="${tip}" stroke-width="5.400" stroke-dasharray="2.400 2.600"/>`
      );
    case "short":
      return `<circle cx="25.500" cy="37" r="2.600" fill="${darker(coat, 0.06)}"/>`;
    default:
      return "";
  }
}

/** Sitting, with the head of the icon on its shoulders. */
export function sitting(name: string, body: Body, head: string): string {
  // The legs fall back on the coat, which must therefore be unpacked before them.
  const { coat, belly, legs = coat, head: width = 22 } = body;
  // Ids count for the whole SVG document. The name keeps two different animals in one picture from
  // taking each other's gradients.
  const id = `coat-${name}`;
  // The x is the leg's left edge, and the foot is centred under it, half of 5.2 further on. Legs
  // at 9 and 17.8 have their feet at 11.6 and 20.4, evenly about the middle at 16.
  const leg = (x: number) =>
    `<rect x="${x}" y="24" width="5.200" height="15.500" rx="2.600" fill="url(#${id}-legs)"/><ellipse cx="${x + 2.6}" cy="39" rx="3.300" ry="2" fill="${lighter(legs, 0.12)}"/>`;
  // From back to front: tail, hind feet, torso, belly, front legs, the head's shadow and the head.
  // The head is centred on 16 and its shadow follows its width: 22 puts the left edge at 5 and the
  // shadow at 20.24, while the lion's 25 gives 3.5 and 23.
  return (
    `<defs><radialGradient id="${id}" cx=".35" cy=".25" r=".85"><stop stop-color="${lighter(coat, 0.25)}"/><stop offset=".6" stop-color="${coat}"/><stop offset="1" stop-color="${darker(coat, 0.26)}"/></radialGradient>` +
    `<linearGradient id="${id}-legs"><stop stop-color="${lighter(legs, 0.18)}"/><stop offset="1" stop-color="${darker(legs, 0.18)}"/></linearGradient></defs>` +
    tail(body) +
    `<ellipse cx="7.600" cy="37.400" rx="5" ry="3.400" fill="${darker(legs, 0.14)}"/><ellipse cx="24.400" cy="37.400" rx="5" ry="3.400" fill="${darker(legs, 0.2)}"/>` +
    shape(
      "M16 14C24 14 27 27 26.500 34C26.200 39 22 40 16 40S5.800 39 5.500 34C5 27 8 14 16 14Z",
      `url(#${id})`,
    ) +
    `<ellipse cx="16" cy="30" rx="6" ry="8.600" fill="${belly}" fill-opacity=".85"/>` +
    leg(9) +
    leg(17.8) +
    `<ellipse cx="16" cy="${width * 0.92}" rx="${width * 0.36}" ry="2.400" fill="${darker(coat, 0.4)}" fill-opacity=".3"/>` +
    `<svg x="${16 - width / 2}" y="0" width="${width}" height="${width}" viewBox="0 0 32 32">${head}</svg>`
  );
}

/** A standing body behind a head that looks to the left, on a field of 52 × 40. */
export function standing(head: string, coat: string, neck: [number, number]): string {
  // The x is the upper left corner. The leg runs from 26 down to 40, the foot of the field, and
  // legs on the far side are darker to set them back.
  const leg = (x: number, far: boolean) =>
    `<path d="M${x} 26h5l-.6 12.500q-.2 1.500-2 1.500t-2-1.500Z" fill="${darker(coat, far ? 0.38 : 0.16)}"/>`;
  // The far legs come before the hide and the near ones after it, which puts the body between
  // them. The outline starts and closes at the neck point, so that point should lie within the
  // head's square of 27 for the head to cover the corner.
  return (
    `<defs><linearGradient id="hide" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${lighter(coat, 0.12)}"/><stop offset="1" stop-color="${darker(coat, 0.28)}"/></linearGradient></defs>` +
    leg(24, true) +
    leg(42, true) +
    `<path d="M${neck[0]} ${neck[1]}C24 6 30 9 36 11C44 12 49 15 49 22C49.500 30 45 32 38 31.500C31 31 22 34 18 29Z" fill="url(#hide)"/>` +
    leg(19, false) +
    leg(38, false) +
    `<path d="M48.500 17q3 2 1.500 6" stroke="${darker(coat, 0.3)}" stroke-width="1.600" fill="none" stroke-linecap="round"/>` +
    `<svg x="0" y="0" width="27" height="27" viewBox="0 0 32 32">${head}</svg>`
  );
}

/** The meerkat on guard, on a field of 32 × 42: the set knows none. */
export const meerkat =
  '<defs><linearGradient id="meerkat"><stop stop-color="#e9c493"/><stop offset="1" stop-color="#b98a5a"/></linearGradient></defs>' +
  '<path d="M20 37C27 40 29 35 28 29" fill="none" stroke="#b98a5a" stroke-width="2.200" stroke-linecap="round"/><circle cx="28" cy="28.500" r="1.500" fill="#4a3a34"/>' +
  '<path d="M16 12C22 12 23 22 22.500 32Q22 40 16 40T9.500 32C9 22 10 12 16 12Z" fill="url(#meerkat)"/><ellipse cx="15.600" cy="27" rx="4" ry="10" fill="#f9e6c8"/>' +
  '<path d="M11 19Q9 26 13.500 28M21 19Q23 26 18 28" fill="none" stroke="#c99a68" stroke-width="2.500" stroke-linecap="round"/><ellipse cx="12" cy="39.500" rx="3.400" ry="1.700" fill="#a97b50"/><ellipse cx="20" cy="39.500" rx="3.400" ry="1.700" fill="#a97b50"/>' +
  '<circle cx="8.700" cy="7" r="2" fill="#5a4238"/><circle cx="23.300" cy="7" r="2" fill="#5a4238"/><path d="M16 1C22 1 24 5 23.500 9C23 13 19.500 16.500 16 16.500S9 13 8.500 9C8 5 10 1 16 1Z" fill="#e3bb88"/>' +
  '<ellipse cx="12.300" cy="8" rx="2.600" ry="2.300" fill="#5a4238"/><ellipse cx="19.700" cy="8" rx="2.600" ry="2.300" fill="#5a4238"/><circle cx="12.600" cy="7.800" r="1.200" fill="#1f1a1a"/><circle cx="19.400" cy="7.800" r="1.200" fill="#1f1a1a"/><circle cx="13" cy="7.300" r=".45" fill="#fff"/><circle cx="19.800" cy="7.300" r=".45" fill="#fff"/>' +
  '<ellipse cx="16" cy="12.500" rx="3.300" ry="2.700" fill="#f9e6c8"/><ellipse cx="16" cy="11.300" rx="1.500" ry="1.100" fill="#3a2c2a"/><path d="M14.300 13.500Q16 15 17.700 13.500" fill="none" stroke="#3a2c2a" stroke-width=".7" stroke-linecap="round"/>';

/** The park's member card, on a field of 48 × 32. */
export const memberCard = (lion: string) =>
  '<defs><linearGradient id="card" x2="1" y2="1"><stop stop-color="#b88c09"/><stop offset="1" stop-color="#e3c463"/></linearGradient></defs><rect x="1" y="1" width="46" height="30" rx="3.500" fill="url(#card)"/><path d="M1 23Q14 15 26 22T47 17V27.500Q47 31 43.500 31H4.500Q1 31 1 27.500Z" fill="#fff" fill-opacity=".2"/>' +
  `<circle cx="12.500" cy="12.500" r="8.500" fill="#fff8e4"/><svg x="5.500" y="5.500" width="14" height="14" viewBox="0 0 32 32">${lion}</svg>` +
  '<rect x="25" y="8" width="17" height="2.600" rx="1.300" fill="#fff8e4"/><rect x="25" y="13" width="12" height="2" rx="1" fill="#fff8e4" fill-opacity=".8"/><path d="M29 20h1v7h-1zM31 20h2v7h-2zM34 20h1v7h-1zM36 20h.6v7h-.6zM38 20h2v7h-2zM41 20h1v7h-1z" fill="#4a3a14"/>';

/** A fillet in golden batter, on a field of 48 × 26. */
export const batteredFish =
  '<defs><radialGradient id="batter" cx=".4" cy=".25" r=".8"><stop stop-color="#ffdf94"/><stop offset=".6" stop-color="#eeaa45"/><stop offset="1" stop-color="#bd7026"/></radialGradient></defs>' +
  '<path d="M2 14C3 5 12 2 20 3.500C28 4 33 8 38 9.500C41 7 44.500 4 46.500 5.500C47.800 8 45 12 45 14.500C45.500 18 48 21 46 23C43 24 40 20 37 18.500C31 22 25 24.500 17 24C8 24 2 21 2 14Z" fill="url(#batter)"/>' +
  '<path d="M8 9q5-4 11-3M10 18q8 4 16 0M24 8q5 1 8 4" fill="none" stroke="#fff0c4" stroke-width="1.400" stroke-linecap="round" stroke-opacity=".8"/><path d="M14 12.500q2-1.500 4 0M22 14q2-1.500 4 0M30 15q2-1 3.500.500M16 17q1.500-1 3 0" fill="none" stroke="#b5682a" stroke-width="1" stroke-linecap="round"/>' +
  '<path d="M20 1.500q3-2.500 6 0q-3 2.500-6 0M25 3q3-1.500 5 1q-3 1.500-5-1" fill="#6fa84c"/>';
