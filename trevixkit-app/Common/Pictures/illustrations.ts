/*
 * Builds SVG pictures as plain text, out of small functions that return markup. `picture` gives
 * the root and a group whose line colour, thickness, round ends and missing fill pass down to
 * whatever sets none of its own; `icon` places shapes from the grid of 24 inside it. Later shapes
 * cover earlier ones, so each text runs from back to front. Values go into the markup as they are,
 * without escaping. The pictures are put together while the module loads, so the helpers they call
 * must be defined above them.
 */
import { AMBER, COIN, INK, LEAF, ORANGE, SAND, WHITE } from "../Registries/palette";

/** A picture of lines 3 thick, like the icons beside it, unless a shape says otherwise. */
export const picture = (width: number, height: number, shapes: string, attributes = "") =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" ${attributes}><g fill="none" stroke="${INK}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round">${shapes}</g></svg>`;

/** Shapes drawn on an icon's grid of 24, made `size` wide around a point, with lines as thick as elsewhere. */
export const icon = (x: number, y: number, size: number, shapes: string, weight?: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})" stroke-width="${weight ?? 72 / size}">${shapes}</g>`;

/**
 * Fill and line share one colour, which makes a solid mark without an outline. The inner group
 * sets its own line width of 2 on the grid, so the one from `icon` has no effect here: at size 40
 * the lines come out 2 × 40 / 24, about 3.3 thick.
 */
export const paw = (x: number, y: number, size: number, colour: string) =>
  icon(
    x,
    y,
    size,
    `<g fill="${colour}" stroke="${colour}" stroke-width="2"><circle cx="11" cy="4" r="2"/><circle cx="18" cy="8" r="2"/><circle cx="20" cy="16" r="2"/><path d="M9 10a5 5 0 0 1 5 5v3.5a3.5 3.5 0 0 1-6.84 1.045q-.64-2.065-2.7-2.705A3.5 3.5 0 0 1 5.5 10Z"/></g>`,
  );

/**
 * The disc comes first, or it would hide the ring and the star. It takes its outline from the
 * group around it. The emblem is 1.7 radii wide so that its ring stays inside that outline: for a
 * radius of 28 it is 47.6 wide, and the ring of 10.5 reaches about 20.8 from the centre, or 22.8
 * with half its line.
 */
export const coin = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${AMBER}"/>${icon(
    x,
    y,
    radius * 1.7,
    `<circle cx="12" cy="12" r="10.5" stroke="${COIN}"/><path fill="${COIN}" stroke="none" d="M11.051 7.616a1 1 0 0 1 1.909.024l.737 1.452a1 1 0 0 0 .737.535l1.634.256a1 1 0 0 1 .588 1.806l-1.172 1.168a1 1 0 0 0-.282.866l.259 1.613a1 1 0 0 1-1.541 1.134l-1.465-.75a1 1 0 0 0-.912 0l-1.465.75a1 1 0 0 1-1.539-1.133l.258-1.613a1 1 0 0 0-.282-.867l-1.156-1.152a1 1 0 0 1 .572-1.822l1.633-.256a1 1 0 0 0 .737-.535z"/>`,
    2,
  )}`;

/**
 * `ground` is the height at which the trunk ends. On the grid the trunk ends at 22, which is 10 /
 * 24 or about 0.42 of the size below the middle, hence the factor. For `pine(34, 300, 92)` the
 * middle lies at 261.36 and the foot at about 299.7, on the line drawn at 300. `height` is the
 * size of the whole grid: the tree fills it from 3 to 22, so 92 gives a tree about 73 high.
 */
export const pine = (x: number, ground: number, height: number, colour = LEAF) =>
  icon(
    x,
    ground - height * 0.42,
    height,
    `<path d="M12 22v-3"/><path fill="${colour}" d="m17 14 3 3.3a1 1 0 0 1-.7 1.7H4.7a1 1 0 0 1-.7-1.7L7 14h-.3a1 1 0 0 1-.7-1.7L9 9h-.2A1 1 0 0 1 8 7.3L12 3l4 4.3a1 1 0 0 1-.8 1.7H15l3 3.3a1 1 0 0 1-.7 1.7z"/>`,
  );

/**
 * Its trunk ends at 22 on the grid like that of `pine`, so the same factor sets both on one
 * ground. For `tree(218, 300, 84)` the middle lies at 264.72 and the foot at 299.72.
 */
export const tree = (x: number, ground: number, height: number, colour = LEAF) =>
  icon(
    x,
    ground - height * 0.42,
    height,
    `<path d="M12 19v3"/><path fill="${colour}" d="M8 19a4 4 0 0 1-2.24-7.32A3.5 3.5 0 0 1 9 6.03V6a3 3 0 1 1 6 0v.04a3.5 3.5 0 0 1 3.24 5.65A4 4 0 0 1 16 19Z"/>`,
  );

/** The mark of an app that shows the way. */
export const tile = (colour: string, shapes: string) =>
  `<rect x="2" y="2" width="44" height="44" rx="12" fill="${colour}"/>${icon(24, 24, 30, shapes, 2)}`;

/**
 * Shapes for the grid of 24, which mean nothing without `icon` around them. The needle is
 * symmetric about the middle at 12, and the dial must come before it. In a `tile` the scale is 30
 * / 24, so the dial's radius of 10 becomes 12.5.
 */
const compass = `<circle cx="12" cy="12" r="10" fill="${WHITE}"/><path fill="${ORANGE}" d="m16.24 7.76-1.804 5.411a2 2 0 0 1-1.265 1.265L7.76 16.24l1.804-5.411a2 2 0 0 1 1.265-1.265z"/>`;
/**
 * The tick sets no fill and inherits none from the picture, so it stays a line on the filled
 * shield. At size 40 `icon` gives lines of 1.8 on the grid, which its scale turns back into 3.
 */
const shield = `<path fill="${AMBER}" d="M20 13c0 5-3.5 7.5-7.66 8.95a1 1 0 0 1-.67-.01C7.5 20.5 4 18 4 13V6a1 1 0 0 1 1-1c2 0 4.5-1.2 6.24-2.72a1.17 1.17 0 0 1 1.52 0C14.51 3.81 17 5 19 5a1 1 0 0 1 1 1z"/><path d="m9 12 2 2 4-4"/>`;
/**
 * The body follows the shackle, so that its fill covers the shackle's round ends at 11. The whole
 * reaches from 2 to 22 and is thus centred on the grid.
 */
const lock = `<path d="M7 11V7a5 5 0 0 1 10 0v4"/><rect fill="${AMBER}" width="18" height="11" x="3" y="11" rx="2"/>`;
/**
 * The eye is a line of only 0.01, visible as a dot because the picture's line ends are round. The
 * body's path is left open: its fill closes it, but no line is drawn across the gap. The wing
 * comes last, to lie on the body.
 */
export const bird = `<path fill="${WHITE}" d="M3.4 18H12a8 8 0 0 0 8-8V7a4 4 0 0 0-7.28-2.3L2 20"/><path d="M16 7h.01"/><path d="m20 7 2 .5-2 .5"/><path d="M10 18v3"/><path d="M14 17.75V21"/><path fill="${ORANGE}" d="M7 18a6 6 0 0 0 3.84-10.61"/>`;
/**
 * The white fills keep the scenery behind from showing through. The order counts: the rear ear
 * first, then the body, then the tail over its edge. The eye is a dot made by round line ends, as
 * with the bird.
 */
export const rabbit = `<path fill="${WHITE}" d="M20 8.54V4a2 2 0 1 0-4 0v3"/><path fill="${WHITE}" d="M18 21h-8a4 4 0 0 1-4-4 7 7 0 0 1 7-7h.2L9.6 6.4a1 1 0 1 1 2.8-2.8L15.8 7h.2c3.3 0 6 2.7 6 6v1a2 2 0 0 1-2 2h-1a3 3 0 0 0-3 3"/><path d="M13 16a3 3 0 0 1 2.24 5"/><path d="M18 12h.01"/><path fill="${WHITE}" d="M7.612 12.524a3 3 0 1 0-1.6 4.3"/>`;

/**
 * One corner mark of the locked code, placed by its top left corner. The block of 8 sits in the
 * middle, since 10 + 8 + 10 is 28. Line colour and width come from the group around it, whose grey
 * the fill repeats. Placed at 8 and at 84, the marks keep a margin of 8 on both sides of the 120
 * wide picture, since 84 + 28 is 112.
 */
const square = (x: number, y: number) =>
  `<rect x="${x}" y="${y}" width="28" height="28" rx="4"/><rect x="${x + 10}" y="${y + 10}" width="8" height="8" rx="1" fill="#B5B5B5"/>`;

/** The pictures that no icon stands for, as SVG text. They are loaded when the first of them is drawn. */
export const illustrations = {
  /** A receipt; the code to type stands at its foot. */
  receipt: picture(
    200,
    200,
    `<circle cx="100" cy="100" r="96" fill="${WHITE}" fill-opacity=".1" stroke="none"/>
    <path fill="${WHITE}" d="M52 168V34a8 8 0 0 1 8-8h80a8 8 0 0 1 8 8v134l-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7-8 7-8-7z"/>
    ${paw(100, 45, 22, ORANGE)}
    <path stroke="#C9C9C9" d="M66 68h36M122 68h12M66 80h28M122 80h12M66 92h40M122 92h12"/>
    <path stroke-width="2" stroke-dasharray="1 6" d="M64 106h72"/>
    ${[58, 80, 102, 124].map((x) => `<rect x="${x}" y="118" width="18" height="18" rx="4" fill="${AMBER}" stroke-width="2"/><path stroke-width="2.4" d="M${x + 4} 127h.1m3.2 0h.1m3.2 0h.1m3.2 0h.1"/>`).join("")}`,
  ),
  membership: picture(
    250,
    350,
    `<circle cx="125" cy="200" r="118" fill="${SAND}" stroke="none"/>
    ${pine(34, 300, 92)}${tree(218, 300, 84)}<path d="M10 300h230"/>
    <path fill="${ORANGE}" d="M88 2 119 92h12L162 2h-18l-19 56L106 2z"/>
    <rect x="54" y="96" width="142" height="188" rx="16" fill="${WHITE}"/>
    <path fill="${ORANGE}" d="M54 172v-60a16 16 0 0 1 16-16h110a16 16 0 0 1 16 16v60z"/>
    <path fill="${WHITE}" d="M111 110h28"/>${paw(125, 143, 40, WHITE)}
    <circle cx="86" cy="206" r="9" fill="${AMBER}"/><path fill="${AMBER}" d="M70 238a16 16 0 0 1 32 0z"/>
    <path stroke="#C9C9C9" d="M118 202h56M118 216h40M118 230h50"/>
    <path d="M72 262h4M84 262h10M102 262h4M114 262h14M136 262h4M148 262h10M166 262h10"/>`,
  ),
  emblem: picture(
    220,
    120,
    `<g stroke="${WHITE}"><circle cx="110" cy="60" r="38" fill="${ORANGE}"/></g>${paw(110, 59, 42, WHITE)}
    <g fill="${AMBER}" stroke="none">${[1, -1]
      .map(
        (side) =>
          `<g transform="translate(110 60) scale(${side} 1)">${[-48, -24, 0, 24, 48]
            .map(
              (turn) =>
                `<path transform="rotate(${turn}) translate(50 0)" d="M0 8C-1 0 4-7 12-9c2 8-3 16-12 17z"/>`,
            )
            .join("")}</g>`,
      )
      .join("")}</g>`,
  ),
  lockedCode: picture(
    120,
    120,
    `<g stroke="#B5B5B5" stroke-width="4">${square(8, 8)}${square(84, 8)}${square(8, 84)}
    <path d="M50 10v8M64 10v16M50 30h8M10 50h10M32 50h8M10 66h16M84 50h10M106 50h4M90 66h20M50 94v14M64 102v6M82 88h8M104 86v10M84 108h10M110 108h.1"/></g>
    <circle cx="60" cy="60" r="29" fill="${WHITE}" stroke="none"/>${icon(60, 59, 40, lock)}`,
  ),
  twoFactor: picture(
    120,
    120,
    `<circle cx="60" cy="60" r="58" fill="${SAND}" stroke="none"/>
    <rect x="33" y="8" width="54" height="104" rx="10" fill="${WHITE}"/><path d="M55 17h10"/>
    ${icon(60, 50, 40, shield)}
    <path stroke-width="6" d="M45 86h.1M55 86h.1M65 86h.1M75 86h.1"/><path stroke="${ORANGE}" d="M43 97h34"/>
    <path d="M20 46a22 22 0 0 0 0 28M100 46a22 22 0 0 1 0 28"/>`,
  ),
  emailValidation: picture(
    200,
    200,
    `<circle cx="100" cy="100" r="94" fill="${SAND}" stroke="none"/>
    <path fill="${ORANGE}" d="M36 92 94 46a10 10 0 0 1 12 0l58 46z"/>
    <rect x="52" y="36" width="96" height="110" rx="8" fill="${WHITE}"/>
    <circle cx="100" cy="72" r="21" fill="${LEAF}"/><path stroke="${WHITE}" stroke-width="5" d="m90 73 7 7 13-14"/>
    <path stroke="#C9C9C9" d="M72 108h56"/>
    <path fill="${AMBER}" d="M36 92l58 38a11 11 0 0 0 12 0l58-38v62a10 10 0 0 1-10 10H46a10 10 0 0 1-10-10z"/>
    <path d="M39 161l41-39M161 161l-41-39"/>`,
  ),
  emailVerification: picture(
    200,
    200,
    `<circle cx="100" cy="100" r="94" fill="${SAND}" stroke="none"/>
    <rect x="30" y="56" width="132" height="92" rx="10" fill="${AMBER}"/>
    <path fill="${WHITE}" d="M32 62l58 44a10 10 0 0 0 12 0l58-44a10 10 0 0 0-8-6H40a10 10 0 0 0-8 6z"/><path d="M34 144l36-40"/>
    <path stroke-width="11" d="m158 160 14 14"/><path stroke="${ORANGE}" stroke-width="5" d="m158 160 14 14"/>
    <circle cx="138" cy="140" r="28" fill="${WHITE}"/>${icon(138, 139, 34, `<circle cx="12" cy="8" r="4.5" fill="${ORANGE}"/><path fill="${ORANGE}" d="M4 21a8 8 0 0 1 16 0z"/>`)}`,
  ),
  sentPoints: picture(
    100,
    100,
    `<circle cx="50" cy="50" r="49" fill="${WHITE}" fill-opacity=".16" stroke="none"/>
    <path stroke="${WHITE}" d="M10 40h14M4 52h18M12 64h12"/>${coin(55, 51, 28)}
    <circle cx="78" cy="28" r="13" fill="${WHITE}"/><path stroke="${ORANGE}" d="m72 28 4 4 8-8"/>`,
  ),
  park: picture(
    260,
    220,
    `<circle cx="130" cy="108" r="104" fill="${SAND}" stroke="none"/><circle cx="182" cy="58" r="18" fill="${AMBER}"/>
    ${pine(60, 166, 104)}${tree(104, 160, 84)}${pine(206, 164, 82)}
    <path fill="#E3EBD6" d="M14 186q50-34 116-22t116 22a6 6 0 0 1-6 8H20a6 6 0 0 1-6-8z"/>
    ${icon(158, 146, 56, rabbit)}${icon(84, 162, 36, bird)}<path d="M6 206h30M52 206h156M224 206h30"/>`,
  ),
  skyline: picture(
    375,
    150,
    `<circle cx="270" cy="46" r="24" fill="${AMBER}"/><path stroke="${WHITE}" d="M60 40q8-8 16 0 8-8 16 0M112 24q6-6 12 0 6-6 12 0"/>
    ${pine(40, 130, 96)}${tree(92, 130, 78)}${pine(322, 130, 104)}${tree(284, 130, 64)}
    ${icon(158, 96, 72, bird)}${icon(222, 102, 60, rabbit)}<path stroke="${WHITE}" d="M4 130h367M40 142h90M170 142h150"/>`,
  ),
  hills: picture(
    560,
    730,
    `<g stroke="none"><circle cx="420" cy="470" r="52" fill="${AMBER}" fill-opacity=".45"/>
    <path fill="${SAND}" d="M0 590q130-90 290-34t270-30v204H0z"/><path fill="${LEAF}" fill-opacity=".35" d="M0 660q170-70 330-20t230-24v114H0z"/></g>
    <g opacity=".55">${pine(80, 600, 130)}${pine(136, 612, 92)}${tree(470, 590, 120)}${pine(300, 640, 84)}</g>`,
    'preserveAspectRatio="xMidYMax slice"',
  ),
  streets: picture(
    375,
    160,
    `<path fill="${SAND}" stroke="none" d="M0 0h375v160H0z"/><path fill="${LEAF}" fill-opacity=".6" stroke="none" d="M214 0h84l-14 62-82 8zM0 104l70-8 12 64H0z"/>
    <g stroke="${WHITE}" stroke-width="9"><path d="M0 96 375 54M70-4l30 170M208-4l-12 170M300-4l-34 170M-4 36l380-20M90 130l290-20"/></g>
    <path stroke="#9CC6DD" stroke-width="12" d="M340-6q-30 60 6 90t10 84"/>`,
    'preserveAspectRatio="xMidYMid slice"',
  ),
  plans: picture(48, 48, tile(LEAF, compass)),
  facebook: picture(
    24,
    24,
    `<path fill="${WHITE}" stroke="none" d="M10 23V13.6H6.6V9.8H10V7.2C10 3.6 12 1 15.7 1h2.7v3.8h-2C14.7 4.8 14 5.6 14 7.2v2.6h4.2l-.6 3.8H14V23z"/>`,
  ),
  google: picture(
    24,
    24,
    `<g stroke-width="4" stroke-linecap="butt"><path stroke="#EA4335" d="M18.7 6.3A9 9 0 0 0 4.2 7.5"/><path stroke="#FBBC05" d="M4.2 7.5a9 9 0 0 0 0 9"/><path stroke="#34A853" d="M4.2 16.5a9 9 0 0 0 13.6 2.4"/><path stroke="#4285F4" d="M17.8 18.9A9 9 0 0 0 21 12h-9"/></g>`,
  ),
  apple: picture(
    24,
    24,
    `<g fill="#000" stroke="none"><path d="M15.9 1c.2 2.5-1.9 4.9-4.3 4.9C11.3 3.5 13.5 1.2 15.9 1z"/><path d="M20.4 8.2a5 5 0 0 0 .7 8.2c-1 2.9-2.9 6.1-5 6.1-1.4 0-2-.8-3.6-.8s-2.3.8-3.6.8C5.9 22.5 3 17.4 3 13c0-4.2 2.5-6.6 5.3-6.6 1.7 0 3 1 4.1 1 1 0 2.5-1.1 4.5-1.1 1.3 0 2.7.7 3.5 1.9z"/></g>`,
  ),
};
