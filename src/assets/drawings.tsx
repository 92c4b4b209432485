/*
 * Turns SVG path strings into components for icons, a logo and leafy backgrounds. `drawing` makes
 * most of the icons: it runs once for each on import and returns a component that lays a tinted
 * surface under an outline. The decorations instead use `sprigs`, which places and turns the
 * shapes that `sprig` computes. The remaining props are spread after the defaults, so a caller can
 * replace the size or the view box.
 */
import type { ReactNode } from "react";
import type { ColorValue } from "react-native";
import Svg, { Circle, G, Path, type SvgProps } from "react-native-svg";
import { emblem, wordmark } from "./emblem";

/**
 * The park's drawings. Each fills the box it is placed in, unless told its width and height. With `fill` it is
 * drawn in that one colour, its surfaces as a light tint of it; without, in colours of its own.
 */
type Drawing = (props: SvgProps) => ReactNode;

/**
 * Used only where no `fill` is given. A `fill` replaces both, and the surface then takes it at an
 * opacity of 0.28.
 */
interface Colours {
  line: string;
  surface: string;
}

/**
 * The default of `drawing`, so an icon has these unless it passes others.
 */
const quiet: Colours = { line: "#7D7666", surface: "#EFEBE0" };
/**
 * Passed by the four drawings of an animal's facts, together with a field of 64.
 */
const rich: Colours = { line: "#4A3C22", surface: "#DCBB5E" };

/** `surfaces` are closed shapes, tinted and outlined; `lines` are drawn over them. */
function drawing(surfaces: string, lines = "", field = 24, colours = quiet): Drawing {
  // In units of the view box, so it scales with the icon. 1.7 of 24 is about 7% of the width and
  // 2.4 of 64 about 4%, which makes the lines of the larger field finer.
  const stroke = field === 24 ? 1.7 : 2.4;
  // `fill` is taken out of the props so that the Svg keeps "none". The outline path has no fill of
  // its own and inherits that; with a colour there, it would be filled solid. The outline joins
  // `surfaces` and `lines` into one string, so `lines` has to begin with an absolute move.
  return ({ fill, ...props }) => (
    <Svg width="100%" height="100%" viewBox={`0 0 ${field} ${field}`} fill="none" {...props}>
      {surfaces !== "" && <Path d={surfaces} fill={fill ?? colours.surface} fillOpacity={fill ? 0.28 : 1} />}
      <Path
        d={surfaces + lines}
        stroke={fill ?? colours.line}
        strokeWidth={stroke}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

// Tabs

export const HomeDrawing = drawing(
  "M3.500 11.200L12 4L20.500 11.200V19Q20.500 20.500 19 20.500H5Q3.500 20.500 3.500 19Z",
  "M9.300 20.500V15.800A2.700 2.700 0 0 1 14.700 15.800V20.500",
);
export const ShopDrawing = drawing(
  "M5.500 8H18.500Q19.400 8 19.500 9L20.300 19Q20.400 20.600 18.800 20.600H5.200Q3.600 20.600 3.700 19L4.500 9Q4.600 8 5.500 8Z",
  "M8.500 11V7A3.500 3.500 0 0 1 15.500 7V11",
);
/**
 * An arc that ends where it starts is not drawn. The head therefore ends at x 8.490 instead of
 * 8.500, with the large-arc flag set, and looks like a full circle. The other circles written as
 * arcs use the same step of 0.01.
 */
export const MemberDrawing = drawing(
  "M4.500 5H19.500Q21.500 5 21.500 7V17Q21.500 19 19.500 19H4.500Q2.500 19 2.500 17V7Q2.500 5 4.500 5Z",
  "M8.500 8.300A1.900 1.900 0 1 1 8.490 8.300M5.500 15.800Q5.800 13.700 8.500 13.700T11.500 15.800M14.500 10H18.500M14.500 14H17.500",
);
export const MapDrawing = drawing(
  "M3 6L9 3.500L15 6L21 3.500V18L15 20.500L9 18L3 20.500Z",
  "M9 3.500V18M15 6V20.500",
);
/**
 * All five shapes are surfaces, each closed by its own Z, so they are tinted and outlined without
 * separate lines.
 */
export const AnimalsDrawing = drawing(
  "M5.200 9.300A1.800 2.500 0 1 1 5.190 9.300ZM9.400 4A1.900 2.700 0 1 1 9.390 4ZM14.600 4A1.900 2.700 0 1 1 14.590 4ZM18.800 9.300A1.800 2.500 0 1 1 18.790 9.300ZM12 11.500C15.300 11.500 18 15 18 17.600C18 19.700 16.300 20.400 14.600 20C13.400 19.700 12.800 19.600 12 19.600S10.600 19.700 9.400 20C7.700 20.400 6 19.700 6 17.600C6 15 8.700 11.500 12 11.500Z",
);

// Ways and controls

export const BackArrowDrawing = drawing("", "M20 12H4.500M11 5.500L4.500 12L11 18.500");
/**
 * With no surfaces the tinted path is left out and only the stroke is drawn. It mirrors the back
 * arrow about x = 12: the tip at 4.5 becomes 19.5.
 */
export const ArrowDrawing = drawing("", "M4 12H19.500M13 5.500L19.500 12L13 18.500");
/**
 * The bars stop at the edges of the knobs. The upper knob has its centre at x 15.5 and a radius of
 * 2.5, so it spans 13 to 18, where the two pieces of its bar end and begin. Moving a knob means
 * moving these ends too.
 */
export const SettingsDrawing = drawing(
  "M15.500 4.500A2.500 2.500 0 1 1 15.490 4.500ZM8.500 14.500A2.500 2.500 0 1 1 8.490 14.500Z",
  "M3.500 7H13M18 7H20.500M3.500 17H6M11 17H20.500",
);
/**
 * The ring has its centre at 10.8 and a radius of 6.8. The handle starts about 7.07 from that
 * centre, and the width of the stroke closes the small gap.
 */
export const SearchDrawing = drawing("M10.800 4A6.800 6.800 0 1 1 10.790 4Z", "M15.800 15.800L20.500 20.500");
export const FilterDrawing = drawing("M3.500 5H20.500L14 12.700V18.500L10 20.500V12.700Z");
export const LinkDrawing = drawing(
  "",
  "M10 14A4 4 0 0 0 15.700 14L18.900 10.800A4 4 0 0 0 13.200 5.100L12 6.300M14 10A4 4 0 0 0 8.300 10L5.100 13.200A4 4 0 0 0 10.800 18.900L12 17.700",
);
/**
 * A line of 0.01, such as `M7 7H7.010`, shows as a dot as wide as the stroke, because the caps are
 * round.
 */
export const QrCodeDrawing = drawing(
  "M4 4H10V10H4ZM14 4H20V10H14ZM4 14H10V20H4Z",
  "M7 7H7.010M17 7H17.010M7 17H7.010M14 14H16.500V16.500M20 14V16.500M14 20H16.500M20 20H20.010",
);

// What stands in the park

export const RestaurantDrawing = drawing(
  "M17.500 3Q13.500 6 13.500 13H17.500Z",
  "M17.500 13V21M4 3V7.500A3 3 0 0 0 10 7.500V3M7 3V21",
);
export const ShowDrawing = drawing(
  "M4 4.500Q12 7.800 20 4.500V12C20 17 16 20.500 12 20.500S4 17 4 12Z",
  "M7.500 10.500Q9 9 10.500 10.500M13.500 10.500Q15 9 16.500 10.500M8.500 14.300Q12 18 15.500 14.300",
);
/**
 * The awning's lower edge is three half circles of radius 3, from x 21 back to 3. The walls begin
 * at y 12, the depth of these arcs.
 */
export const StoreDrawing = drawing(
  "M4.500 4H19.500L21 9A3 3 0 0 1 15 9A3 3 0 0 1 9 9A3 3 0 0 1 3 9Z",
  "M4.500 12V20H19.500V12M10 20V15.500H14V20",
);
/**
 * The circle is among the lines, so it is outlined but not tinted.
 */
export const ResortDrawing = drawing(
  "M11 10H17Q21 10 21 14V15H11Z",
  "M3 5.500V19M3 15H21V19M7 9A1.700 1.700 0 1 1 6.990 9",
);
export const AccessDrawing = drawing(
  "",
  "M10 3.300A1.200 1.200 0 1 1 9.990 3.300M10 8V13.500H15.500L18 19M10 10.300H14.500M7.800 11.700A5 5 0 1 0 14 17.700",
);
export const ToiletsDrawing = drawing(
  "M17 8L20.500 15.500H13.500ZM4.800 8.500H9.200V14.500H4.800Z",
  "M7 3.500A1.400 1.400 0 1 1 6.990 3.500M17 3.500A1.400 1.400 0 1 1 16.990 3.500M6 14.500V20.500M8 14.500V20.500M16 15.500V20.500M18 15.500V20.500",
);
/**
 * The plan's upper edge is left open between x 7 and 17.5, so that no line runs through the pin
 * standing there.
 */
export const SeeOnPlanDrawing = drawing(
  "M12 15.500C8.800 12 7.200 9.800 7.200 7.300A4.800 4.800 0 0 1 16.800 7.300C16.800 9.800 15.200 12 12 15.500Z",
  "M12 7.200H12.010M7 12.500L3 14V21L9 19L15 21L21 19V12L17.500 13",
);

// Hours and distances

export const ClockDrawing = drawing("M12 3.500A8.500 8.500 0 1 1 11.990 3.500Z", "M12 7.500V12L15 14");
export const DayDrawing = drawing(
  "M12 8A4 4 0 1 1 11.990 8Z",
  "M12 2.500V4.500M12 19.500V21.500M2.500 12H4.500M19.500 12H21.500M5.300 5.300L6.700 6.700M17.300 17.300L18.700 18.700M5.300 18.700L6.700 17.300M17.300 6.700L18.700 5.300",
);
/**
 * Two arcs share their end points. The outer one takes the long way round with radius 8.3, and the
 * inner one returns with the opposite sweep, which cuts the hollow of the crescent.
 */
export const EveningDrawing = drawing(
  "M20 14.500A8.300 8.300 0 1 1 9.700 4.200A6.600 6.600 0 0 0 20 14.500Z",
  "M17 4V7M15.500 5.500H18.500",
);
export const PositionDrawing = drawing(
  "M12 21.500C7.200 16.200 5 13.300 5 10A7 7 0 0 1 19 10C19 13.300 16.800 16.200 12 21.500Z",
  "M12 7.700A2.300 2.300 0 1 1 11.990 7.700",
);
/**
 * The route starts at x 8, the right edge of the lower circle, and ends at x 16, the left edge of
 * the upper one, so it enters neither.
 */
export const DistanceDrawing = drawing(
  "M5.500 16A2.500 2.500 0 1 1 5.490 16ZM18.500 3A2.500 2.500 0 1 1 18.490 3Z",
  "M8 18.500H15.500A3.300 3.300 0 0 0 15.500 12H8.500A3.200 3.200 0 0 1 8.500 5.500H16",
);

// An animal's facts, beside the drawings of its class and food that come with its record

export const WeightDrawing = drawing(
  "M15 25H49L57 55H7ZM32 9A8 8 0 1 1 31.990 9Z",
  "M23 44A9.500 9.500 0 0 1 41 44M32 45L36 38",
  64,
  rich,
);
export const LongevityDrawing = drawing(
  "M20 9H44C44 23 35 26 35 32S44 41 44 55H20C20 41 29 38 29 32S20 23 20 9Z",
  "M15 9H49M15 55H49M25 20H39M32 33V42M25 50Q32 41 39 50",
  64,
  rich,
);
/**
 * The ruler's marks stand 8.5 apart, from 15 to 49, short and long in turn. The arrow above has
 * heads at both ends.
 */
export const LengthDrawing = drawing(
  "M6 36H58V53H6Z",
  "M15 36V43M23.500 36V46M32 36V43M40.500 36V46M49 36V43M7 21H57M14 14L7 21L14 28M50 14L57 21L50 28",
  64,
  rich,
);
/**
 * The ruler of `LengthDrawing` set upright: the same 52 by 17, with the same spacing of marks. A
 * change to one needs the like in the other to keep them a pair.
 */
export const HeightDrawing = drawing(
  "M34 6H51V58H34Z",
  "M34 15H41M34 23.500H44M34 32H41M34 40.500H44M34 49H41M19 7V57M12 14L19 7L26 14M12 50L19 57L26 50",
  64,
  rich,
);

// The others page

export const FoundationDrawing = drawing(
  "M12 20.500C5.500 15.800 3 12.300 3 8.800C3 5.900 5.200 4 7.700 4C9.500 4 11 5 12 6.700C13 5 14.500 4 16.300 4C18.800 4 21 5.900 21 8.800C21 12.300 18.500 15.800 12 20.500Z",
  "M9 10H9.010M12 8.700H12.010M15 10H15.010M10 14Q12 10.800 14 14Q12 15 10 14",
);
export const ScheduleDrawing = drawing(
  "M5.500 5.500H18.500Q20.500 5.500 20.500 7.500V18.500Q20.500 20.500 18.500 20.500H5.500Q3.500 20.500 3.500 18.500V7.500Q3.500 5.500 5.500 5.500Z",
  "M3.500 10H20.500M8 3.500V7M16 3.500V7M9 15L11.200 17.200L15.200 13",
);
export const InformationDrawing = drawing(
  "M12 3.500A8.500 8.500 0 1 1 11.990 3.500Z",
  "M12 11.500V16.500M12 7.700H12.010",
);
export const FacebookDrawing = drawing(
  "M13.800 21V13.500H16.800L17.300 10H13.800V7.900Q13.800 6 15.700 6H17.500V3.100Q16.500 3 15 3C12 3 10.300 4.800 10.300 7.600V10H7.300V13.500H10.300V21Z",
);
export const InstagramDrawing = drawing(
  "M8 3.500H16Q20.500 3.500 20.500 8V16Q20.500 20.500 16 20.500H8Q3.500 20.500 3.500 16V8Q3.500 3.500 8 3.500Z",
  "M12 8A4 4 0 1 1 11.990 8M16.800 7.200H16.810",
);
export const TikTokDrawing = drawing(
  "M13 3H16C16.300 5.500 17.700 7 20 7.300V10.500Q17.700 10.500 16 9.300V15.500A5.700 5.700 0 1 1 10.300 9.800V13A2.600 2.600 0 1 0 13 15.500Z",
);

// Shop and passes

const RING = "M12 2.500A9.500 9.500 0 1 1 11.990 2.500Z";

export const PlusDrawing = drawing("", "M12 5V19M5 12H19");
/**
 * The same bar as in `PlusDrawing`, so the two line up side by side.
 */
export const MinusDrawing = drawing("", "M5 12H19");
export const BinDrawing = drawing("M6 7H18L17 20.500H7Z", "M4 7H20M9.500 7V4H14.500V7M10 11V17M14 11V17");
export const BankCardDrawing = drawing("M3 5.500H21V18.500H3Z", "M3 10H21M6.500 14.500H10.500");
/**
 * The ring is passed as a line here and as a surface in `TickedDrawing`. The outline draws both
 * kinds, so ticking adds the tint and the tick while the ring stays put.
 */
export const UntickedDrawing = drawing("", RING);
export const TickedDrawing = drawing(RING, "M7.500 12.300L10.700 15.500L16.500 9");
export const AlertDrawing = drawing(RING, "M12 7V13M12 16.500V16.600");
export const PortraitDrawing = drawing(
  "M12 4A4 4 0 1 1 11.990 4ZM4.500 20.500C4.500 16.500 7.500 14.500 12 14.500S19.500 16.500 19.500 20.500Z",
);

// Shapes without a colour of their own: they show only with `fill`

export const CloseIcon: Drawing = (props) => (
  <Svg width={19} height={19} viewBox="0 0 19 19" fill="none" {...props}>
    <Path d="M.3 1.700A1 1 0 0 1 1.700 .3L9.500 8.100L17.300 .3A1 1 0 0 1 18.700 1.700L10.900 9.500L18.700 17.300A1 1 0 0 1 17.300 18.700L9.500 10.900L1.700 18.700A1 1 0 0 1 .3 17.300L8.100 9.500Z" />
  </Svg>
);
/**
 * The path has no fill and inherits that of the Svg, which is "none" until the props replace it.
 * Its size is fixed at 11 by 20 unless width and height are given.
 */
export const ChevronIcon: Drawing = (props) => (
  <Svg width={11} height={20} viewBox="0 0 11 20" fill="none" {...props}>
    <Path d="M.4 2.400A1.400 1.400 0 0 1 2.400 .4L10.500 9Q11 10 10.500 11L2.400 19.600A1.400 1.400 0 0 1 .4 17.600L7.600 10Z" />
  </Svg>
);

// Sign and decorations

/** The lion and the park's name, the name in `fill`. */
export const LogoDrawing: Drawing = ({ fill = "#F7E3AE", ...props }) => (
  <Svg width="100%" height="100%" viewBox="0 0 300 64" {...props}>
    {emblem.map(({ path, colour }) => (
      <Path key={colour} d={path} fill={colour} />
    ))}
    <Path d={wordmark} fill={fill} transform="translate(74 47)" />
  </Svg>
);

/** A sprig along the x axis, its leaves largest in the middle. */
function sprig(length: number): string {
  // One pair of leaves for each full 24 units: a length of 190 gives 7 pairs, at x 20 to 164.
  // Below 24 only the stem remains.
  const steps = Math.floor(length / 24);
  // Outlines one leaf whose foot is at `at` on the stem. `side` 1 puts it below the axis and -1
  // above, as y grows downward.
  const leaf = (at: number, size: number, side: 1 | -1) => {
    // Takes a position within the leaf, where `along` runs from 0 at the foot to 1 at the tip and
    // `out` is the distance from its middle line, both in shares of `size`.
    const point = (along: number, out: number) => {
      const [x, y] = [along * size, out * size];
      // 0.67 and 0.74 are about the cosine and sine of 48 degrees, the angle of the leaf to the
      // stem. With `at` 20 and `size` 50, the tip (1, 0) becomes "53.5 37.0", and "53.5 -37.0" on
      // the other side.
      return `${(at + x * 0.67 + y * 0.74).toFixed(1)} ${(side * (x * 0.74 - y * 0.67)).toFixed(1)}`;
    };
    // Two curves, from the foot to the tip and back. The control points reach further out on one
    // side (0.2) than on the other (0.14), so the leaf is slightly lopsided.
    return `M${point(0, 0)}C${point(0.25, -0.2)} ${point(0.75, -0.16)} ${point(1, 0)}C${point(0.75, 0.14)} ${point(0.25, 0.12)} ${point(0, 0)}Z`;
  };
  const leaves = Array.from({ length: steps }, (_, index) => {
    // The sine stays positive because its angle remains below 0.9 of a half turn, so a leaf is
    // larger than 10. With 7 steps the first measures about 40, the fourth 72 and the last 47.
    const size = 62 * Math.sin(((index + 1.5) / (steps + 1.5)) * Math.PI * 0.9) + 10;
    return leaf(20 + index * 24, size, 1) + leaf(20 + index * 24, size, -1);
  });
  // The stem is a bar 3 units high, centred on the axis. It shares one path with the leaves, so a
  // sprig takes a single colour and a single transform.
  return `M0-1.500H${length}V1.500H0Z${leaves.join("")}`;
}

interface Sprig {
  /**
   * With `y`, the foot of the stem in units of the view box. It may lie outside, so that the sprig
   * grows in from the edge.
   */
  x: number;
  y: number;
  /**
   * In degrees, clockwise: 0 points right, and -74 almost straight up, leaning right.
   */
  turn: number;
  /**
   * Also decides how many leaves there are and how their sizes are spread.
   */
  length: number;
  /**
   * Goes before the colour given for the whole list.
   */
  colour?: string;
}
/**
 * The transform turns a sprig about its foot first and then moves it to (x, y); in the other order
 * the position would be turned as well. The key is made of position and turn, so two sprigs of a
 * list must differ in one of these.
 */
const sprigs = (list: Sprig[], colour: ColorValue) =>
  list.map(({ x, y, turn, length, colour: own }) => (
    <Path
      key={`${x}/${y}/${turn}`}
      d={sprig(length)}
      fill={own ?? colour}
      transform={`translate(${x} ${y}) rotate(${turn})`}
    />
  ));

/** Leaves for the dark bar over the home page, where they are drawn faint. */
export const HeaderDecoration: Drawing = ({ fill = "#FFF8E4", ...props }) => (
  <Svg width="100%" height="100%" viewBox="0 0 390 120" preserveAspectRatio="xMidYMid slice" {...props}>
    {sprigs(
      [
        { x: -20, y: 128, turn: -38, length: 190 },
        { x: 92, y: 140, turn: -74, length: 150 },
        { x: 410, y: 128, turn: -142, length: 190 },
        { x: 300, y: 140, turn: -106, length: 150 },
      ],
      fill,
    )}
  </Svg>
);

/** Large leaves that grow in from both sides behind the home's cards. */
export const BackgroundDecoration: Drawing = ({ fill = "#CDBE96", ...props }) => (
  <Svg width="100%" height="100%" viewBox="0 0 390 420" {...props}>
    <G opacity={0.55}>
      {sprigs(
        [
          { x: -30, y: 60, turn: 24, length: 180 },
          { x: -40, y: 330, turn: -30, length: 230 },
          { x: 425, y: 170, turn: 200, length: 210 },
          { x: 430, y: 400, turn: 222, length: 190 },
        ],
        fill,
      )}
    </G>
  </Svg>
);

/** The whole page behind the registration. */
export const RegisterBackground: Drawing = (props) => (
  <Svg width="100%" height="100%" viewBox="0 0 390 844" preserveAspectRatio="xMidYMid slice" {...props}>
    <Path d="M0 0H390V844H0Z" fill="#E7E3D9" />
    <Path d="M0 0H390V150Q195 235 0 150Z" fill="#DDD5BF" />
    <Circle cx={195} cy={850} r={150} fill="#DDD5BF" />
    {sprigs(
      [
        { x: -16, y: 30, turn: 30, length: 170 },
        { x: 20, y: -20, turn: 62, length: 150, colour: "#BFAF7F" },
        { x: 408, y: 34, turn: 152, length: 170 },
        { x: 370, y: -20, turn: 118, length: 150, colour: "#BFAF7F" },
        { x: -20, y: 830, turn: -44, length: 130 },
        { x: 60, y: 864, turn: -80, length: 120, colour: "#BFAF7F" },
        { x: 410, y: 830, turn: -136, length: 130 },
        { x: 330, y: 864, turn: -100, length: 120, colour: "#BFAF7F" },
      ],
      "#CDBE96",
    )}
  </Svg>
);
