/*
 * Fills one table with SVG fragments while the module loads; afterwards parkPicture copies the
 * fragments it needs into its defs, under the table's keys as ids, and places them with use. Small
 * helpers turn numbers into single elements, larger ones such as crown, house, storey and cone
 * join those into parts, and each entry is their concatenation. Later elements cover earlier ones,
 * so the order of joining is the depth of the picture. The drawing functions run at once, so
 * helpers and colour lists declared with const must stand above their first use.
 */
import { between, blob, type Chance, chance, darker, lighter, mix, short } from "../pictures/brush";

/**
 * What stands on the map, each drawn once with its foot at 0, 0 and placed many times. One unit is a pixel of
 * zoom 18; the light comes from the upper left.
 */
export const sketches: Record<string, string> = {};

/**
 * The text in more is pasted in as it stands, so it must bring its own leading space. Many paths
 * here use a minus sign as the separator between two numbers, as in "M5-12"; a value that may turn
 * positive needs a real space before it.
 */
const shape = (path: string, fill: string, more = "") => `<path d="${path}" fill="${fill}"${more}/>`;
/**
 * The corner given is the upper left one and y grows downwards, so a box that stands on the ground
 * has y equal to minus its height, as in a door at -12 that is 12 high.
 */
const box = (x: number, y: number, width: number, height: number, fill: string, more = "") =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}"${more}/>`;
/**
 * Width and height are radii here, unlike in box: an oval of width 8 covers 16 units.
 */
const oval = (x: number, y: number, width: number, height: number, fill: string, more = "") =>
  `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(width)}" ry="${short(height)}" fill="${fill}"${more}/>`;
/**
 * Without fill="none" SVG would fill even an open path with black. One path may hold several
 * strokes, each begun by its own M, which keeps posts or bars of one colour in a single element.
 */
const line = (path: string, stroke: string, width: number, more = "") =>
  `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round"${more}/>`;
/**
 * Callers put this first so that the thing itself covers it, and mostly move it to the right, away
 * from the light. Being translucent, it lets the ground show through.
 */
const shade = (x: number, y: number, width: number, height: number) =>
  oval(x, y, width, height, "#2f3b24", ' fill-opacity=".24"');

/** Several of one kind, none like the other: "oak0", "oak1" … */
function family(name: string, count: number, draw: (random: Chance, index: number) => string) {
  // Each sketch gets a chance made from its own key, such as "oak3", so the draws of one do not
  // shift those of another. The count must not exceed the length of a colour list that draw reads
  // by index, or the colour becomes undefined.
  for (let index = 0; index < count; index++) sketches[name + index] = draw(chance(name + index), index);
}

/**
 * Lift is how far the middle of the crown lies above the foot. The caller passes its own random
 * on, so a draw added before this call changes the outline of the crown as well.
 */
function crown(random: Chance, width: number, height: number, lift: number, colour: string) {
  // The dabs are painted last but take their random numbers first; moving this below the other
  // blobs would change every tree that uses it. The ranges lean to the negative side, which
  // gathers the dabs at the upper left, where the light falls.
  const dabs = Array.from({ length: 5 }, () => {
    const x = between(random, -0.6, 0.3) * width;
    const y = -lift + between(random, -0.65, 0.15) * height;
    return shape(
      blob(random, x, y, width * 0.2, height * 0.14, 5),
      lighter(colour, 0.34),
      ' fill-opacity=".75"',
    );
  });
  // Three blobs go from dark to light, each smaller and further to the upper left than the one
  // before, so a dark rim stays visible at the lower right.
  return (
    shape(blob(random, 0.6, -lift + 1, width, height, 9, 0.18), darker(colour, 0.26)) +
    shape(blob(random, -width * 0.08, -lift - height * 0.1, width * 0.88, height * 0.84, 9, 0.16), colour) +
    shape(
      blob(random, -width * 0.24, -lift - height * 0.3, width * 0.52, height * 0.46, 7),
      lighter(colour, 0.17),
    ) +
    dabs.join("")
  );
}

/**
 * One colour for each of the eight oaks, read by index.
 */
const leaves = ["#7d9f4c", "#6b9147", "#8fac55", "#5f8a4c", "#9ab35a", "#769a55", "#87a348", "#6d9a5a"];
// The lift grows with the width, so a wider crown does not sink to the ground: a width of 12 gives
// 15.4 and a width of 16 gives 19.2.
family("oak", 8, (random, index) => {
  const width = between(random, 12, 16);
  return (
    shade(width * 0.5, 0, width * 1.05, width * 0.42) +
    shape("M-1.6 0L-1.1-9H1.3L1.8 0Z", "#7a5a3c") +
    crown(random, width, width * 0.92, width * 0.95 + 4, leaves[index])
  );
});
family("autumn", 3, (random, index) => {
  const colour = ["#d9a441", "#c9793c", "#e0b95a"][index];
  return shade(7, 0, 13, 5) + shape("M-1.4 0L-1-8H1.2L1.6 0Z", "#7a5a3c") + crown(random, 12, 12, 16, colour);
});
family("cherry", 3, (random, index) => {
  const colour = ["#eab0b8", "#f0c3c6", "#e59aa9"][index];
  return (
    shade(7, 0, 13, 5) +
    line("M0 0C1-4-1-8 0-12M0-7L5-12", "#6d4c41", 2.2) +
    crown(random, 13, 10, 16, colour)
  );
});
// The index picks one fruit colour for the whole tree, red for apple0 and yellow for apple1.
family("apple", 2, (random, index) => {
  // Drawn from random before the crown but joined after it, so the fruit lies on the leaves. The
  // heights run from -21 to -8, around the crown's middle at -14.
  const fruit = Array.from({ length: 7 }, () =>
    oval(between(random, -8, 8), -14 + between(random, -7, 6), 1.3, 1.3, ["#d2483c", "#f0c24b"][index]),
  );
  return (
    shade(6, 0, 11, 4.4) +
    shape("M-1.3 0L-1-8H1L1.4 0Z", "#7a5a3c") +
    crown(random, 10.5, 10, 14, "#86ab50") +
    fruit.join("")
  );
});
family("bush", 4, (random, index) => {
  const colour = ["#86a853", "#6f9650", "#9db562", "#789c5e"][index];
  return shade(3, 0, 8, 3) + crown(random, between(random, 6, 8), 5, 4, colour);
});

/**
 * Colour and snow are fixed first and the function returned is what family expects; it ignores the
 * index, so trees from one call differ only by chance.
 */
const pine = (colour: string, snow: boolean) => (random: Chance) => {
  const height = between(random, 32, 40);
  const width = between(random, 9, 11);
  // Tiers run from the ground up, so each covers the top of the one below. With height 36 and
  // width 10 the feet lie at -4, -11.8, -19.7 and -27.5 and the half widths are 10, 8, 6 and 4.
  // The topmost tip is then at -40.4, a little above the nominal height.
  const tiers = [0, 1, 2, 3].map((tier) => {
    const foot = -4 - (tier * height) / 4.6;
    const half = width * (1 - tier * 0.2);
    const top = foot - height * 0.36;
    // T mirrors the control point of the preceding Q about the middle of the hem, so the right
    // half sags and the left half arches. It works only directly after that Q.
    const skirt = `Q${short(half * 0.5)} ${short(foot + 3)} 0 ${short(foot + 1)}T${short(-half)} ${short(foot)}`;
    const whole = `M0 ${short(top)}L${short(half)} ${short(foot)}${skirt}Z`;
    // Covers the left side and a tenth of the right, leaving the darker whole visible as the
    // shaded side.
    const lit = `M0 ${short(top)}L${short(half * 0.1)} ${short(foot + 1)}Q${short(-half * 0.5)} ${short(foot + 3)} ${short(-half)} ${short(foot)}Z`;
    const cap = `M0 ${short(top)}L${short(half * 0.62)} ${short(foot - height * 0.13)}Q0 ${short(foot - height * 0.06)} ${short(-half * 0.7)} ${short(foot - height * 0.11)}Z`;
    return (
      shape(whole, darker(colour, 0.2 - tier * 0.03)) +
      shape(lit, lighter(colour, 0.05 + tier * 0.04)) +
      (snow ? shape(cap, "#fbfdfd") : "")
    );
  });
  return shade(width * 0.6, 0, width * 1.1, 4) + shape("M-1.5 0V-6H1.5V0Z", "#6f5138") + tiers.join("");
};
// Here the colour changes with the index, which pine cannot see, so the loop makes one drawing
// function per colour and calls it with the same kind of key that family would use.
for (const [index, colour] of ["#4f7d55", "#5d8a58", "#47735a", "#6b9160"].entries())
  sketches[`pine${index}`] = pine(colour, false)(chance(`pine${index}`));
family("snowpine", 3, pine("#5c8a86", true));

family("palm", 4, (random) => {
  const height = between(random, 22, 30);
  const lean = between(random, -5, 5);
  // Angles are in degrees with y downwards, so -90 points straight up, while 12 and 168 hang
  // slightly below the level. Later fronds cover earlier ones.
  const fronds = [-165, -140, -112, -90, -66, -40, -12, 12, 168].map((degrees, index) => {
    const angle = (degrees * Math.PI) / 180;
    const reach = between(random, 13, 16);
    // The vertical reach is flattened to 0.7 and then lowered by 5, which makes the tips droop.
    // For -90 degrees, a reach of 15 and a height of 26 the tip lies at -26 - 10.5 + 5 = -31.5.
    const [x, y] = [lean + Math.cos(angle) * reach, -height + Math.sin(angle) * reach * 0.7 + 5];
    const bend = `${short(lean + Math.cos(angle) * reach * 0.5)} ${short(-height + Math.sin(angle) * reach * 0.8 - 4)}`;
    const back = `${short(lean + Math.cos(angle) * reach * 0.45)} ${short(-height + Math.sin(angle) * reach * 0.4 + 1)}`;
    const colour = ["#5f9a4b", "#79ad55", "#4c8748"][index % 3];
    // The outline goes out over bend and returns over back; the gap between these two control
    // points gives the frond its breadth, and both ends stay pointed.
    return shape(
      `M${short(lean)} ${short(-height)}Q${bend} ${short(x)} ${short(y)}Q${back} ${short(lean)} ${short(-height)}Z`,
      colour,
    );
  });
  // The control point lies on the side opposite to the lean, which bows the trunk. The second
  // stroke is the same curve, thinner and moved 0.6 to the left, as the lit edge.
  return (
    shade(7, 0, 13, 4.5) +
    line(
      `M0 0Q${short(-lean * 0.3)} ${short(-height * 0.5)} ${short(lean)} ${short(-height)}`,
      "#9a7450",
      2.6,
    ) +
    line(
      `M-.6 0Q${short(-lean * 0.3 - 0.6)} ${short(-height * 0.5)} ${short(lean - 0.6)} ${short(-height)}`,
      "#b8926a",
      1,
    ) +
    fronds.join("")
  );
});

family("acacia", 4, (random, index) => {
  const colour = ["#8c9f4b", "#a2ab55", "#7d9547", "#96a44f"][index];
  const width = between(random, 19, 24);
  return (
    shade(10, 0, width * 0.95, 6) +
    line("M0 0C0-8 1-12-8-21M0-8C2-14 6-16 9-22M0-10L1-23", "#7b5b3e", 2.2) +
    shape(blob(random, 1, -23, width, 5.6, 9, 0.18), darker(colour, 0.28)) +
    shape(blob(random, -1, -25, width * 0.92, 5, 9, 0.18), colour) +
    shape(blob(random, -5, -27, width * 0.55, 2.6, 7, 0.18), lighter(colour, 0.26))
  );
});
family("bamboo", 3, (random) => {
  // Canes start 2.5 apart from -9 to 8.5 and are moved by at most 0.8, so neighbours keep their
  // order from left to right.
  const canes = Array.from({ length: 8 }, (_, index) => {
    const x = -9 + index * 2.5 + between(random, -0.8, 0.8);
    const [top, lean] = [between(random, -31, -22), between(random, -3, 3)];
    // The shares lead down from the tip along the leaning cane. With a top of -28 and a lean of 2
    // the leaves sit at heights -28, -21 and -15.4, and 2, 1.5 and 1.1 to the side of the foot.
    const tuft = [0, 0.25, 0.45].map((down) => {
      const [tx, ty] = [x + lean * (1 - down), top * (1 - down)];
      return `M${short(tx)} ${short(ty)}l${short(between(random, 4, 6))} 2.5l-5-.8ZM${short(tx)} ${short(ty)}l${short(between(random, -6, -4))} 3l5-1.2Z`;
    });
    return (
      line(`M${short(x)} 0L${short(x + lean)} ${short(top)}`, index % 2 ? "#a3b957" : "#86a34a", 1.3) +
      shape(tuft.join(""), index % 2 ? "#7fa84c" : "#93b95a")
    );
  });
  return shade(5, 0, 13, 4) + canes.join("");
});
family("reeds", 2, (random) => {
  const blades = Array.from(
    { length: 9 },
    () =>
      `M${short(between(random, -5, 5))} 0l${short(between(random, -2.5, 2.5))} ${short(between(random, -11, -6))}`,
  );
  return line(blades.join(""), "#7f9b4e", 1) + line("M-2 0l-.8-9M3 0l.6-10", "#96784a", 1.7);
});
family("rock", 4, (random, index) => {
  const colour = ["#a9a498", "#b8ae9c", "#9c9a94", "#c0b49e"][index];
  const width = between(random, 7, 11);
  return (
    shade(4, 0, width * 1.1, 3.6) +
    shape(blob(random, 0, -3, width, 5.4, 7, 0.25), darker(colour, 0.22)) +
    shape(blob(random, -1.2, -4.2, width * 0.8, 4, 7, 0.25), colour) +
    shape(blob(random, -2.6, -5.6, width * 0.4, 1.7, 5), lighter(colour, 0.4))
  );
});
family("ice", 3, (random) => {
  const width = between(random, 9, 14);
  // Drawn once and shared by the three shapes below, so that their faces meet in one point;
  // drawing it anew for each would tear the block apart.
  const peak = `${short(between(random, -3, 3))} ${short(-between(random, 10, 15))}`;
  return (
    shade(4, 1, width, 3) +
    shape(
      `M${short(-width)} 0L${short(-width * 0.6)}-7L${peak}L${short(width * 0.6)}-8L${short(width)} 0Q0 4 ${short(-width)} 0Z`,
      "#c9e3ea",
    ) +
    shape(
      `M${short(-width)} 0L${short(-width * 0.6)}-7L${peak}L${short(width * 0.1)} 1Q${short(-width * 0.6)} 2 ${short(-width)} 0Z`,
      "#f6fbfb",
    ) +
    shape(`M${peak}L${short(width * 0.6)}-8L${short(width * 0.25)}-3Z`, "#a9d0dd")
  );
});
/**
 * Read by both the flowers and the vegetables, so a change of order recolours the two families.
 */
const petals = ["#d9644f", "#f2c14e", "#ffffff", "#c58ac7", "#e88fa0", "#7fa3d1"];
family("flowers", 5, (random, index) => {
  // Every third dot, 0, 3, 6 and so on, takes the next colour in the list: 6 of the 16. For
  // flowers4 that is entry 5, the last one.
  const dots = Array.from({ length: 16 }, (_, at) => {
    const colour = at % 3 ? petals[index] : petals[(index + 1) % petals.length];
    return oval(between(random, -7, 7), between(random, -3.4, 2.4), 1.1, 0.9, colour);
  });
  return oval(0, 0, 9, 4.2, "#7fa053") + oval(0, -0.6, 8, 3.4, "#8fb05c") + dots.join("");
});
family(
  "log",
  2,
  () =>
    shade(3, 1, 10, 2.6) +
    line("M-8-2L7-3", "#8b6642", 4.4) +
    line("M-8-3L7-4", "#a9825a", 1.2) +
    oval(7.6, -3, 1.6, 2.2, "#d6b98c"),
);
// Written straight into the table because there is one kind only; its key carries no number.
sketches.hay =
  shade(3, 0, 8, 3) +
  shape("M-7 0V-6Q0-10 7-6V0Q0 2-7 0Z", "#d9b65a") +
  shape("M-7-6Q0-10 7-6Q0-3-7-6Z", "#ecd184") +
  line("M-4-5V0M3-5V0", "#b98f3d", 0.7);
// Four beds lie at -8, -3, 2 and 7, so the plot reaches below its foot as well as above. In each
// row the plants whose place modulo 4 equals the index are coloured: places 0 and 4 for
// vegetables0, 2 and 6 for vegetables2.
family("vegetables", 3, (_, index) => {
  const colour = ["#7fae54", "#a7c65c", "#5f9460"][index];
  return [0, 1, 2, 3]
    .map(
      (row) =>
        oval(0, row * 5 - 8, 17, 1.9, "#a07a50") +
        [0, 1, 2, 3, 4, 5, 6]
          .map((at) =>
            oval(-14 + at * 4.7, row * 5 - 9.6, 1.8, 1.7, at % 4 === index ? petals[index] : colour),
          )
          .join(""),
    )
    .join("");
});

/**
 * Wall, roof, awning and trim are colours, the measures are units of the sketch. What is left out
 * takes the defaults in house; without an awning colour no awning is drawn.
 */
interface House {
  wall: string;
  roof: string;
  /**
   * Width of the front wall; the eaves stand out 3 units further on each side.
   */
  width?: number;
  /** Depth, as it shows above the front wall. */
  depth?: number;
  /**
   * Height of the front wall alone. The ridge lies at height plus depth, which is 37 with the
   * defaults.
   */
  height?: number;
  awning?: string;
  trim?: string;
  snow?: boolean;
}

/** A house with its gable to the right and the long roof towards the visitor. */
function house({ wall, roof, width = 46, depth = 20, height = 17, awning, trim = "#fbf3e1", snow }: House) {
  // The foot is the middle of the front wall's lower edge. These values enter the paths unrounded,
  // so even widths keep the numbers whole.
  const [left, right] = [-width / 2, width / 2];
  const ridge = -height - depth;
  // Rows run from the ridge down, and their ends follow the slanting roof edges, which go from 3
  // outside the wall at the eaves to 4 inside it at the ridge. With the defaults the first row
  // lies at -32.6 and the last at -19.4.
  const tiles = Array.from({ length: 4 }, (_, row) => {
    const share = (row + 1) / 5;
    return `M${short(left - 3 + 7 * (1 - share))} ${short(-height + 2 - (depth + 2) * (1 - share))}H${short(right + 3 - 7 * (1 - share))}`;
  });
  // The centres move with the width while the door keeps its size. At width 34 a window ends 7.56
  // from the middle and the door frame 4.4; below a width of about 25 they would overlap.
  const windows = [-0.34, 0.34].map(
    (at) =>
      box(at * width - 4, -height + 5, 8, 7, trim) +
      box(at * width - 3, -height + 6, 6, 5, "#6d94a3") +
      line(`M${short(at * width)} ${-height + 6}v5`, trim, 0.8),
  );
  const stripes = awning
    ? Array.from({ length: 7 }, (_, index) => {
        // Seven stripes share the wall width plus one unit on each side: 48 / 7, about 6.86 each
        // at width 46. The odd number gives both ends the awning's colour.
        const step = (width + 2) / 7;
        const x = left - 1 + index * step;
        // The first three stripes lean to the left and the others to the right, so the awning
        // spreads towards its lower edge.
        return shape(
          `M${short(x + 0.8)} ${-height + 1}h${short(step)}l${index < 3 ? -1 : 1} 7q${short(-step / 2)} 2.6 ${short(-step)} 0Z`,
          index % 2 ? "#fff8ea" : awning,
        );
      }).join("")
    : "";
  // Wall, windows and door come before the roof, whose eaves hang 2 units over the wall. Snow must
  // follow the tiles and the ridge to hide them, the chimney follows the snow so as to stick out
  // of it, and the awning comes last, over the tops of the windows.
  return (
    shape(`M${left} 0H${right}L${right + 13} 5L${left + 12} 6Z`, "#2f3b24", ' fill-opacity=".22"') +
    box(left, -height, width, height, wall) +
    box(left, -3, width, 3, darker(wall, 0.18)) +
    box(right - 5, -height, 5, height, darker(wall, 0.1)) +
    windows.join("") +
    box(-4.4, -12, 8.8, 12, trim) +
    box(-3.4, -11, 6.8, 11, darker(roof, 0.25)) +
    shape(
      `M${left - 3} ${-height + 2}L${left + 4} ${ridge}H${right - 4}L${right + 3} ${-height + 2}Z`,
      roof,
    ) +
    shape(`M${left - 3} ${-height + 2}L${left + 4} ${ridge}H0L-5 ${-height + 2}Z`, lighter(roof, 0.12)) +
    line(tiles.join(""), darker(roof, 0.2), 0.7, ' stroke-opacity=".6"') +
    box(left + 3.4, ridge - 1, width - 6.8, 2.2, snow ? "#ffffff" : lighter(roof, 0.35)) +
    (snow
      ? shape(
          `M${left + 3} ${ridge}H${right - 3}L${right} ${-height - 6}Q${right - 9} ${-height - 10} ${right - 14} ${-height - 6}T2 ${-height - 7}T${left} ${-height - 6}Z`,
          "#f8fbfb",
        )
      : "") +
    box(right - 15, ridge - 5, 5, 9, "#b07a5c") +
    box(right - 15.8, ridge - 6, 6.6, 2, "#d9c3a5") +
    stripes
  );
}
/**
 * Walls, roofs and awnings are read with the same index, so a shop is one column through the three
 * lists, and each list needs as many entries as there are shops.
 */
const walls = ["#f3dfb8", "#e9c4a0", "#f6ead0", "#cfdcc4", "#f0d0c0", "#dfe3d8", "#f4d98f", "#d9cfe0"];
const roofs = ["#c0583f", "#b88c3c", "#a8553d", "#6f8f86", "#c46a4a", "#7d7f96", "#b4533e", "#8a6a8c"];
const awnings = ["#c94f3d", "#3f8f8c", "#c9a845", "#7a9b4c", "#3f6f9c", "#c94f3d", "#8a6a9c", "#d08a3f"];
family("shop", 8, (_, index) => house({ wall: walls[index], roof: roofs[index], awning: awnings[index] }));
// The posts come first so that the house hides their upper ends; deck and railing come after it
// and cross the front wall. The deck is 60 wide and reaches 3 units past the wall on each side.
family(
  "lodge",
  4,
  (_, index) =>
    [-20, -8, 8, 20].map((x) => line(`M${x}-2V5`, "#6b4e35", 2)).join("") +
    house({
      wall: ["#b98a5c", "#a97b52", "#c4986a", "#9c7a5a"][index],
      roof: ["#6f7f5c", "#8a5a42", "#5f7a7a", "#a0763f"][index],
      width: 54,
      depth: 24,
      trim: "#efdcb4",
    }) +
    box(-30, -4, 60, 3, "#8b6642") +
    line("M-29-9H29M-29-9V-3M-15-9V-3M15-9V-3M29-9V-3", "#7a5a3c", 1.1),
);
sketches.barn = house({
  wall: "#b5473a",
  roof: "#7b5a4a",
  width: 64,
  depth: 28,
  height: 22,
  trim: "#fff5e6",
});
sketches.farmhouse = house({ wall: "#f5e8cc", roof: "#b4533e", width: 52, depth: 22 });
sketches.snowhouse = house({ wall: "#b8573f", roof: "#8a6a5a", snow: true });
sketches.forester = house({ wall: "#a97b52", roof: "#5f7a55", width: 50, depth: 24 });
sketches.waterhouse = house({ wall: "#9cb8b4", roof: "#4f7f86", width: 50 });
sketches.toilets = house({ wall: "#f2e6cf", roof: "#4d7ea0", width: 34, depth: 14, height: 14 });

/** A round hut under thatch. */
const hut = (size: number, wall = "#d9a86c") =>
  shade(size * 0.5, 0, size * 1.2, size * 0.35) +
  shape(`M${-size * 0.72}-13V-1Q0 ${size * 0.22} ${size * 0.72}-1V-13Z`, wall) +
  shape(`M${size * 0.3}-13V2Q${size * 0.6} 1 ${size * 0.72}-1V-13Z`, darker(wall, 0.15)) +
  shape("M-3.6 1.4V-8Q0-12 3.6-8V1.4Z", "#6b4a30") +
  shape(
    `M${-size}-11Q${-size * 0.4}-22 0 ${-size * 1.5}Q${size * 0.4}-22 ${size}-11Q0-3 ${-size}-11Z`,
    "#c79a4f",
  ) +
  shape(
    `M${-size}-11Q${-size * 0.4}-22 0 ${-size * 1.5}Q${-size * 0.1}-20 ${-size * 0.1}-7Q${-size * 0.6}-8 ${-size}-11Z`,
    "#dcb56c",
  ) +
  line(
    `M${-size * 0.6}-9L0 ${-size * 1.45}M${size * 0.5}-8L0 ${-size * 1.45}M${size * 0.1}-7L0 ${-size * 1.45}`,
    "#a47a3a",
    0.8,
  ) +
  oval(0, -size * 1.5, 2.6, 1.6, "#8b6435");
// Size is the half width of the thatch and also sets its peak, at -33 here and -25.5 for the
// smaller hut. The wall top stays at -13 for both.
sketches.hut0 = hut(22);
sketches.hut1 = hut(17, "#c98f5c");

/**
 * Y is the floor level and half is half the roof's width. The roof is drawn around its own zero
 * and then moved to y - 12, so it ends 22 above the floor; its eaves hang over the wall's upper
 * part.
 */
const storey = (y: number, half: number) =>
  box(-half * 0.66, y - 13, half * 1.32, 13, "#c4513f") +
  box(-half * 0.5, y - 10, half * 0.24, 7, "#f4dfae") +
  box(-half * 0.1, y - 10, half * 0.24, 7, "#f4dfae") +
  box(half * 0.28, y - 10, half * 0.24, 7, "#f4dfae") +
  shape(
    `M${-half}-0Q${-half * 0.6} ${-3} ${-half * 0.5}-10H${half * 0.5}Q${half * 0.6}-3 ${half} 0Q0 4 ${-half} 0Z`,
    "#4f6f6a",
    ` transform="translate(0 ${y - 12})"`,
  ) +
  shape(
    `M${-half} 0Q${-half * 0.6}-3 ${-half * 0.5}-10H0Q-4-3-4 2.4Q${-half * 0.6} 2 ${-half} 0Z`,
    "#6a8f86",
    ` transform="translate(0 ${y - 12})"`,
  );
// Storeys are joined from the ground up so that each wall covers the roof beneath it. The first
// floor at -5 has its roof top at -27 and the next floor starts at -26, one unit inside it; keep
// this overlap when a level is moved.
sketches.pagoda =
  shade(15, 0, 34, 9) +
  box(-26, -5, 52, 6, "#d8cdb6") +
  box(-26, -1, 52, 2, "#b5a88e") +
  storey(-5, 31) +
  storey(-26, 24) +
  storey(-46, 17) +
  line("M0-66V-78", "#c9a845", 2) +
  oval(0, -72, 2.6, 2.6, "#e3c463");
sketches.teahouse =
  shade(12, 0, 28, 7) + box(-22, -4, 44, 5, "#d8cdb6") + storey(-4, 28) + oval(0, -27, 2.6, 2.6, "#e3c463");
sketches.torii =
  line("M-14 0V-27M14 0V-27", "#c4513f", 4) +
  shape("M-23-32Q0-28 23-32L21-26Q0-23-21-26Z", "#b5473a") +
  line("M-18-20H18", "#c4513f", 3);

/**
 * Path data only, not yet an element. The feet follow the rounded base, at -6 in the middle and
 * -7.44 at the sides, and all ribs meet at 0, -58.
 */
const ribs = [-0.72, -0.38, 0, 0.38, 0.72]
  .map((at) => `M${short(at * 62)} ${short(-6 + Math.abs(at) * -2)}Q${short(at * 58)}-44 0-58`)
  .join("");
// The translucent plants follow the glass and the ribs follow the plants, which makes them seem to
// stand inside. The shadow reaches 20 below the foot; parkPicture allows for 24 below when it
// decides what shows, so a deeper sketch could be cut off at the edge of a frame.
sketches.dome =
  shade(24, 2, 72, 18) +
  shape("M-64 0V-12H64V0Q0 14-64 0Z", "#e8dec6") +
  shape("M20-12H64V0Q46 5 20 7Z", "#cfc3a8") +
  shape("M-62-8C-60-44-30-60 0-60S60-44 62-8Q0 8-62-8Z", "#a9d3cf") +
  shape("M-62-8C-60-44-30-60 0-60C-24-48-34-24-32-1Q-52-3-62-8Z", "#cfe9e2") +
  [-34, -14, 8, 30]
    .map((x, index) => oval(x, -12 - (index % 2) * 6, 11, 10, "#6fa35a", ' fill-opacity=".55"'))
    .join("") +
  line(`${ribs}M-58-24Q0-12 58-24M-44-43Q0-34 44-43`, "#f7fbf5", 1.6) +
  oval(0, -60, 5, 2.4, "#f7fbf5") +
  shape("M-8 6V-8Q0-15 8-8V6Z", "#4f7f76");
sketches.glasshouse =
  shade(12, 0, 36, 8) +
  box(-30, -16, 60, 16, "#bfe0d6") +
  shape("M-33-15L-24-32H24L33-15Z", "#d9efe6") +
  line(
    "M-30 0V-16M-18 0V-16L-15-32M-6 0V-16L-5-32M6 0V-16L5-32M18 0V-16L15-32M30 0V-16M-33-15H33M-24-32H24",
    "#ffffff",
    1.3,
  ) +
  shape("M-5 0V-12H5V0Z", "#5f8f7c");
// The two arms cross at 0, -38, just above the top of the tower, and come after the tower and its
// cap so that the sails turn in front.
sketches.windmill =
  shade(12, 0, 18, 6) +
  shape("M-11 0L-7-36H7L11 0Q0 4-11 0Z", "#f5ead2") +
  shape("M3-36H7L11 0Q7 2 4 2Z", "#d9c9a8") +
  shape("M-8-35Q0-48 8-35Z", "#a8553d") +
  shape("M-3.4 1V-8Q0-11 3.4-8V1Z", "#7a5a3c") +
  line("M-19-56L19-20M-19-20L19-56", "#8b6642", 1.8) +
  shape(
    "M-18-57L-13-60L-1-43ZM18-19L13-16L1-33ZM-20-21L-23-26L-5-36ZM20-55L23-50L5-40Z",
    "#fffaf0",
    ' stroke="#c9b48c" stroke-width=".6"',
  );
// The shaded side is a translucent overlay added at the end, so one shape darkens both the white
// wall and the red bands.
sketches.lighthouse =
  shade(10, 0, 15, 5) +
  shape("M-10 0L-6-46H6L10 0Q0 4-10 0Z", "#fffaf2") +
  shape("M-9.2-10L-8.2-21H8.2L9.2-10ZM-7.3-31L-6.5-41H6.5L7.3-31Z", "#c4513f") +
  box(-5, -55, 10, 9, "#f6dc8c") +
  shape("M-7-54Q0-66 7-54Z", "#8a3f34") +
  box(-8, -47, 16, 2, "#5a4a44") +
  shape("M3-46H6L10 0Q7 2 5 2Z", "#2b2a3a", ' fill-opacity=".14"');
// The ladder's rungs move left as they rise, from 15 to 10.5, to stay between the leaning rails.
// The rails end at -31, the underside of the platform.
sketches.tower =
  shade(10, 0, 17, 5) +
  line("M-11 0L-8-32M11 0L8-32M-10-8L9-20M10-8L-9-20", "#8b6642", 2.2) +
  box(-12, -34, 24, 3, "#a97b52") +
  line("M-11-41H11M-11-41V-34M0-41V-34M11-41V-34", "#8b6642", 1.4) +
  line("M-8-34V-52M8-34V-52", "#7a5a3c", 1.8) +
  shape("M-15-50L0-63L15-50Q0-46-15-50Z", "#6f8f5c") +
  shape("M-15-50L0-63L-2-47.500Z", "#8dab72") +
  line("M16 0L9-31M20 0L13-31M15-6h4M13.500-12h4M12-18h4M10.500-24h4", "#b08a5c", 1.2);
// The entrance comes after the joints between the blocks and hides those that would run across it;
// the dark opening then lies inside its pale rim.
sketches.igloo =
  shade(9, 0, 24, 6) +
  shape("M-20 0C-21-24 21-24 20 0Q0 6-20 0Z", "#f3f9fa") +
  shape("M6 2C16-6 14-14 8-17C20-13 21-5 20 0Q14 2 6 2Z", "#c5dde4") +
  line("M-19-7Q0-2 19-7M-15-13Q0-9 15-13M-8-17V-11M6-17V-11M-13-11V-5M12-11V-5M0-9V-3", "#b6d3dc", 0.8) +
  shape("M-7 4V-6Q0-13 7-6V4Q0 6-7 4Z", "#dcebef") +
  shape("M-4.5 4.4V-5Q0-9 4.5-5V4.4Z", "#4f7f92");

const spokes = (count: number, radius: number, height: number, colours: string[]) =>
  Array.from({ length: count }, (_, index) => {
    // Turns a step into a point on a flattened ring. As y grows downwards, the first half of a
    // turn lies towards the viewer and the second half behind the tip. A step equal to count comes
    // back to the starting point and closes the ring.
    const at = (turn: number) => {
      const angle = (turn * 2 * Math.PI) / count;
      return `${short(Math.cos(angle) * radius)} ${short(Math.sin(angle) * radius * 0.46)}`;
    };
    return shape(`M0 ${-height}L${at(index)}L${at(index + 1)}Z`, colours[index % colours.length]);
  });
/** Nearest last, so that the cone looks solid. */
const cone = (count: number, radius: number, height: number, colours: string[]) => {
  // The splice that follows takes the second half out of this list, leaving the near sides in it.
  // With count 8, sides 4 to 7 are joined first and 0 to 3 over them, so count must be even. It
  // should also be a multiple of the number of colours, or two equal stripes meet at the seam.
  const sides = spokes(count, radius, height, colours);
  const far = sides.splice(count / 2);
  return [...far, ...sides].join("");
};
// The pole ends at -12 while the front rim of the cone hangs to about -5.6, so its upper end is
// hidden. It must come before the cone.
for (const [index, colour] of ["#c94f3d", "#c9a845", "#3f8f8c", "#7a9b4c"].entries())
  sketches[`parasol${index}`] =
    shade(4, 0, 9, 3) +
    oval(-8, -1, 2, 1.3, "#8b6642") +
    oval(8, 0, 2, 1.3, "#8b6642") +
    oval(0, -2, 5, 2.2, "#e8d6b0") +
    line("M0 0V-12", "#7a5a3c", 1) +
    `<g transform="translate(0-10)">${cone(8, 9.5, 6.5, [colour, "#fff8ea"])}</g>`;
// The roof has its rim at -24 and is 17 high, so the flagpole starts at -41; change them together.
// Number and String are needed because the rows mix both kinds, which gives every element the
// joint type.
sketches.carousel =
  shade(10, 2, 30, 10) +
  oval(0, 0, 27, 11, "#d8b46a") +
  oval(0, -2, 27, 11, "#f2dfae") +
  line("M-20-2V-24M-10 5V-19M10 5V-19M20-2V-24M0-8V-30", "#c9a845", 1.6) +
  [
    [-15, 0, "#fffaf0"],
    [0, 4, "#d99a7a"],
    [15, 0, "#b7c9d6"],
  ]
    .map(([x, y, colour]) =>
      shape(
        `M${Number(x) - 5} ${Number(y) - 4}q1-6 6-5l3-4l2 4l-1 2l-2 0l0 5l-1 3h-1l-.6-3h-3l-1 3h-1Z`,
        String(colour),
        ' stroke="#8b6642" stroke-width=".5"',
      ),
    )
    .join("") +
  `<g transform="translate(0-24)">${cone(16, 30, 17, ["#c94f3d", "#fff8ea"])}</g>` +
  line("M0-41V-50", "#8b6642", 1) +
  shape("M0-50L9-47L0-44Z", "#c9a845");
// The outer two stripes end at 4 and the inner two at 7, following the bulge of the wall. The
// cone's tip lies at -17 - 28 = -45, where the flagpole begins.
sketches.tent =
  shade(16, 2, 40, 12) +
  shape("M-34-2V-18H34V-2Q0 14-34-2Z", "#f4e2b8") +
  [-27, -13, 2, 17].map((x) => shape(`M${x}-18h8V${x < -20 || x > 14 ? 4 : 7}h-8Z`, "#c94f3d")).join("") +
  `<g transform="translate(0-17)">${cone(16, 38, 28, ["#c94f3d", "#f9ecc9"])}</g>` +
  shape("M-6 6V-8Q0-14 6-8V6Z", "#5a3a34") +
  line("M0-45V-55", "#8b6642", 1.2) +
  shape("M0-55L11-52L0-48Z", "#c9a845");
// The four rows of seats widen towards the viewer, from 16 to 40 on each side, and swing below the
// foot. The platform and shell follow them and stay in front where they meet.
sketches.stage =
  shade(12, 4, 44, 14) +
  [0, 1, 2, 3]
    .map((row) =>
      line(
        `M${-16 - row * 8} ${-2 - row * 2}Q0 ${14 + row * 8} ${16 + row * 8} ${-2 - row * 2}`,
        row % 2 ? "#d8c7a2" : "#c2ab80",
        5.4,
      ),
    )
    .join("") +
  oval(0, -6, 15, 7, "#e9d6ac") +
  shape("M-17-8V-26Q0-42 17-26V-8Q0-14-17-8Z", "#3f8f8c") +
  shape("M-13-10V-24Q0-35 13-24V-10Q0-14-13-10Z", "#2f6f72") +
  shape("M-17-26Q0-42 17-26Q0-33-17-26Z", "#f4e2b8") +
  shape("M-13-24Q-8-20-12-10L-13-10ZM13-24Q8-20 12-10L13-10Z", "#c94f3d");
// Each basin is an oval for its rim with a smaller one of water upon it. The large rim is drawn
// twice, 2.4 apart, which gives it its thickness.
sketches.fountain =
  shade(6, 1, 22, 9) +
  oval(0, 0, 21, 9.5, "#cbbd9c") +
  oval(0, -2.4, 21, 9.5, "#e9dfc6") +
  oval(0, -2.4, 17.6, 7.4, "#7fbcc4") +
  oval(-3, -3.6, 11, 4, "#a6d6d8") +
  line("M0-3V-13", "#d9ccae", 3.4) +
  oval(0, -13, 8, 3, "#e9dfc6") +
  oval(0, -13.6, 6.4, 2, "#a6d6d8") +
  line(
    "M0-14Q-1-24-7-14M0-14Q1-24 7-14M0-14V-22M-7-13L-10-4M7-13L10-4",
    "#ffffff",
    1.1,
    ' stroke-opacity=".9"',
  );
// The towers stand at -52 and 52 and their inner walls end 40 from the middle. The arch spans 42
// to each side and is joined after them, so its ends lie on the towers without a gap.
sketches.gate =
  shape("M-66 0H66L84 8L-48 9Z", "#2f3b24", ' fill-opacity=".22"') +
  [-52, 52]
    .map(
      (x) =>
        box(x - 12, -48, 24, 48, "#efdcb4") +
        box(x + 5, -48, 7, 48, "#d6bf92") +
        shape(`M${x - 17}-47L${x}-76L${x + 17}-47Q${x}-42 ${x - 17}-47Z`, "#b88c3c") +
        shape(`M${x - 17}-47L${x}-76L${x - 3}-45Q${x - 12}-45 ${x - 17}-47Z`, "#d3aa58") +
        box(x - 4, -37, 8, 11, "#6d94a3") +
        line(`M${x}-76V-86`, "#7a5a3c", 1.2) +
        shape(`M${x}-86l11 3l-11 4Z`, x < 0 ? "#c94f3d" : "#3f8f8c"),
    )
    .join("") +
  shape("M-42-40Q0-66 42-40V-27Q0-52-42-27Z", "#8b6642") +
  shape("M-42-40Q0-66 42-40V-37Q0-63-42-37Z", "#b08a5c") +
  // A lion's head greets the visitors from the arch.
  oval(0, -46, 12, 11, "#b8742f") +
  oval(0, -45, 8, 8, "#eebb58") +
  oval(-3, -46, 1, 1.2, "#4a3423") +
  oval(3, -46, 1, 1.2, "#4a3423") +
  shape("M-2-43H2L0-41Z", "#4a3423") +
  [-25, -9, 9, 25].map((x) => line(`M${x} 0V-9`, "#7a5a3c", 1.6)).join("") +
  line("M-40-7H40", "#c9a845", 1.6);
/**
 * One body colour for each of the eight cars, read by index.
 */
const cars = ["#c94f3d", "#f1efe8", "#3f6f9c", "#5a5f66", "#c9a845", "#6f9a86", "#8fb3c9", "#2f3f4f"];
// Seen straight from above and centred on 0, 0 rather than standing on it, so the body runs from
// -9 to 9.
family(
  "car",
  8,
  (_, index) =>
    oval(1.5, 1, 6.2, 10, "#2f3b24", ' fill-opacity=".25"') +
    box(-5, -9, 10, 18, cars[index], ' rx="3.4"') +
    box(-4, -5, 8, 4, "#37474f", ' rx="1.4"') +
    box(-3.8, -1, 7.6, 6, lighter(cars[index], 0.25), ' rx="1"') +
    box(-3.8, 5.2, 7.6, 2, "#37474f", ' rx="1"'),
);
// The shadow has a bluish tone of its own instead of the one from shade, as it falls on water. The
// mast comes after the hull and before the sails.
sketches.boat0 =
  oval(3, 2, 14, 4, "#2d6672", ' fill-opacity=".3"') +
  shape("M-14-3Q0 0 14-4Q11 4 6 4H-7Q-12 3-14-3Z", "#b5473a") +
  shape("M-14-3Q0 0 14-4L12-1Q0 2-13-1Z", "#fff5e6") +
  line("M0-2V-26", "#7a5a3c", 1.2) +
  shape("M1-25Q11-14 10-5H1Z", "#fffaf0") +
  shape("M-1-22Q-8-13-8-6H-1Z", "#f2c96a");
sketches.boat1 =
  oval(2, 2, 10, 3, "#2d6672", ' fill-opacity=".3"') +
  shape("M-10-3H10Q8 3 4 3H-5Q-9 2-10-3Z", "#c9a845") +
  oval(0, -3, 9, 1.8, "#7a5a3c") +
  line("M-7-6L-13 2M7-6L13 2", "#8b6642", 1);
sketches.bench =
  box(-6, -4, 12, 2, "#a97b52") + box(-6, -7, 12, 1.6, "#b98a5c") + line("M-5-2V0M5-2V0", "#5a4a44", 1);
sketches.lamp =
  line("M0 0V-15", "#4a4a4a", 1.1) +
  oval(0, -16.4, 2.2, 2.4, "#f9e2a0") +
  shape("M-3-17.6Q0-21 3-17.6Z", "#4a4a4a");
const clothes = ["#c94f3d", "#3f6f9c", "#f2c14e", "#7a9b4c", "#e88fa0", "#fffaf0"];
// The skin tone follows the index modulo 3, with shares 0, 1/3 and 2/3, and the hair follows it
// modulo 2. As 2 and 3 share no factor, the six visitors get six different pairs.
family(
  "visitor",
  6,
  (_, index) =>
    shade(1.2, 0, 2.4, 1) +
    line("M-.9 0V-3M.9 0V-3", "#4a5568", 1.1) +
    shape("M-1.9-2.6Q-2-7 0-7T1.9-2.6Z", clothes[index]) +
    oval(0, -8.3, 1.5, 1.6, mix("#f0c9a0", "#8a5a3c", (index % 3) / 3)) +
    shape("M-1.6-8.4Q0-11.4 1.6-8.4Z", index % 2 ? "#5a3f2c" : "#e3c463"),
);
// The wheels are centred on 0, so they reach 3.6 below the foot; the wagons' wheels share that
// axle height. The puffs of smoke drift to the right of the chimney and fade as they grow.
sketches.engine =
  shade(4, 3, 20, 4) +
  box(-18, -9, 25, 9, "#3f7f5c", ' rx="3"') +
  box(5, -17, 12, 17, "#b5473a") +
  box(7, -14, 8, 6, "#cfe6ea") +
  box(3, -19, 16, 2.6, "#5a3a34") +
  box(-14, -15, 4, 7, "#37474f") +
  oval(-12, -15.5, 3.4, 1.4, "#c9a845") +
  [-13, -4, 10].map((x) => oval(x, 0, 3.6, 3.6, "#4a3f3a") + oval(x, 0, 1.6, 1.6, "#c9a845")).join("") +
  oval(-9, -22, 5, 3.4, "#ffffff", ' fill-opacity=".8"') +
  oval(-1, -27, 7, 4.4, "#ffffff", ' fill-opacity=".6"');
// The index chooses the colour of the body only. The riders are joined after the body and the
// posts, and the roof at -20 stays clear of their heads.
family(
  "wagon",
  3,
  (_, index) =>
    shade(4, 3, 17, 4) +
    box(-15, -8, 30, 8, ["#c9a845", "#c4513f", "#3f6f9c"][index], ' rx="1.6"') +
    line("M-13-8V-18M13-8V-18M0-8V-18", "#7a5a3c", 1.2) +
    box(-17, -20, 34, 3, "#fff5e6", ' rx="1.4"') +
    [-7, 1, 8].map((x, at) => oval(x, -10, 1.8, 1.9, at % 2 ? "#8a5a3c" : "#f0c9a0")).join("") +
    [-9, 9].map((x) => oval(x, 0, 3, 3, "#4a3f3a")).join(""),
);
