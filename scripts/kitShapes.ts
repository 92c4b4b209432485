/*
 * Returns pieces of SVG markup as strings, to be set inside a larger drawing. Some lean on the
 * kit's icon helper for place and size; the others carry a transform of their own and take further
 * markup, which is drawn in their local coordinates. Nothing is kept between calls, so the order
 * in which a caller joins the pieces decides what lies on top.
 */
import { icon, paw } from "../trevixkit-app/Common/Pictures/illustrations";
import { AMBER, INK, ORANGE, SAND, WHITE } from "../trevixkit-app/Common/Registries/palette";

export const bag = (x: number, y: number, size: number, colour = ORANGE) =>
  icon(
    x,
    y,
    size,
    `<path fill="${colour}" d="M3.4 5.467a2 2 0 0 0-.4 1.2V20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6.667a2 2 0 0 0-.4-1.2l-2-2.667A2 2 0 0 0 17 2H7a2 2 0 0 0-1.6.8z"/><path d="M3.103 6.034h17.794"/><path d="M16 10a4 4 0 0 1-8 0"/>`,
  ) + paw(x, y + size * 0.2, size * 0.26, WHITE);

export const star = (x: number, y: number, size: number, colour = AMBER) =>
  icon(
    x,
    y,
    size,
    `<path fill="${colour}" d="M11.525 2.295a.53.53 0 0 1 .95 0l2.31 4.679a2.12 2.12 0 0 0 1.595 1.16l5.166.756a.53.53 0 0 1 .294.904l-3.736 3.638a2.12 2.12 0 0 0-.611 1.878l.882 5.14a.53.53 0 0 1-.771.56l-4.618-2.428a2.12 2.12 0 0 0-1.973 0L6.396 21.01a.53.53 0 0 1-.77-.56l.881-5.139a2.12 2.12 0 0 0-.611-1.879L2.16 9.795a.53.53 0 0 1 .294-.906l5.165-.755a2.12 2.12 0 0 0 1.597-1.16z"/>`,
  );

/** A receipt with a torn foot, its top left corner at a point. */
export const receipt = (x: number, y: number, width: number, height: number, lines = "") => {
  const teeth = Math.round(width / 12);
  // Half a tooth, fitted so that the teeth fill the foot exactly: 66 wide gives 6 teeth of 11, so
  // 5.5 here.
  const tooth = width / teeth / 2;
  return `<g transform="translate(${x} ${y})"><path fill="${WHITE}" d="M0 ${height}V6a6 6 0 0 1 6-6h${width - 12}a6 6 0 0 1 6 6v${height - 6}${`l${-tooth}-5 ${-tooth} 5`.repeat(teeth)}z"/>${lines}</g>`;
};

/**
 * The point is the card's middle, about which it turns, and the mark counts from there too. The
 * stripe's butt ends keep it from jutting out at the sides.
 */
export const card = (x: number, y: number, width: number, turn: number, colour: string, mark: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect x="${-width / 2}" y="${-width * 0.31}" width="${width}" height="${width * 0.62}" rx="${width * 0.07}" fill="${colour}"/><path stroke-width="${width * 0.08}" stroke="${INK}" stroke-linecap="butt" d="M${-width / 2} ${-width * 0.13}h${width}"/><path stroke="${SAND}" d="M${-width * 0.38} ${width * 0.16}h${width * 0.3}"/>${mark}</g>`;
