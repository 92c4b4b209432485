/*
 * Turns a word for something in the park into a subject: a drawing, its size and feet, the scene
 * behind it and the traits that go with it. A name is first tidied and passed through the aliases,
 * then tried as an animal, then as a thing, a served plate, a person and lastly any icon. The
 * tables hold only names; drawings are looked up when a subject is asked for. Scenes stay
 * functions of a chance source, so nothing of the background is drawn until the caller runs
 * `setting`.
 */
import { sketches } from "../tiles/sketches";
import { batteredFish, bodies, meerkat, memberCard, sitting, standing } from "./bodies";
import { type Chance, entry } from "./brush";
import { icon } from "./icons";
import {
  air,
  counter,
  type LandName,
  lake,
  land,
  near,
  type Scene,
  sea,
  studio,
  table,
  theatre,
} from "./scenery";

/** Kinds of pins, in the colours of the map's filters. */
export type Kind = "animal" | "restaurant" | "animation" | "shop" | "WC" | "NOACCES" | "other";

export interface Subject {
  /**
   * SVG markup without an outer svg element, in the units of `size`. It is scaled by `tall`: a
   * drawing of 48 × 26 at 124 tall comes out about 229 wide if its proportions are kept.
   */
  drawing: string;
  /** Head alone, on a field of 32 × 32, where there is little room. */
  face?: string;
  /** Field of the drawing. */
  size: [number, number];
  setting: (random: Chance) => Scene;
  /** Height in the picture, and where its feet stand. */
  tall: number;
  foot: number;
  kind: Kind;
  /** Others of its kind keep it company. */
  herd?: boolean;
  /** It lies, flies or swims: no shadow under its feet. */
  floats?: boolean;
  /** It sits on a branch or hangs from one: the share of its height at which that runs. */
  perch?: number;
  /** Shown with it, to its left and right. */
  beside?: [string, string];
  plate?: boolean;
  steam?: boolean;
}

/**
 * Outdoor places only. The four rooms are kept apart in `Thing` and `rooms`, as they are looked up
 * differently.
 */
type Place = LandName | "lake" | "sea" | "air" | "nightair" | "leaves" | "sand" | "pond" | "blossom";
/**
 * The record type demands an entry for each place that is not a land, so a new one added to
 * `Place` fails type checking until it has a scene here.
 */
const settings: Record<Exclude<Place, LandName>, (random: Chance) => Scene> = {
  lake,
  sea,
  air: (random) => air(random),
  nightair: (random) => air(random, true),
  leaves: (random) => near("leaves", random),
  sand: (random) => near("sand", random),
  pond: (random) => near("pond", random),
  blossom: (random) => near("blossom", random),
};
/**
 * Takes the place now and the chance later, which gives the shape `Subject.setting` needs. A place
 * without an entry in `settings` is taken for a land.
 */
const settingOf = (place: Place) => (random: Chance) =>
  place in settings ? settings[place as keyof typeof settings](random) : land(place as LandName, random);

/** Where each animal lives; a star marks those that come with company. */
const homes: Partial<Record<Place, string>> = {
  savanna: "giraffe* lion elephant* zebra* rhinoceros hippopotamus leopard meerkat*",
  outback: "kangaroo* koala",
  desert: "camel*",
  steppe: "two-hump-camel* horse*",
  bamboo: "panda",
  taiga: "tiger wolf moose",
  jungle: "gorilla orangutan monkey sloth snake parrot mammoth t-rex sauropod",
  garden: "peacock rabbit* cat dog poodle",
  forest: "bear deer* hedgehog chipmunk bird",
  autumn: "fox boar bison",
  moonlight: "badger raccoon owl skunk black-cat",
  ice: "polar-bear penguin* seal",
  coast: "blackbird dove",
  beach: "crab lobster",
  river: "beaver flamingo* water-buffalo goose* turtle dodo",
  lake: "swan* duck* otter",
  mountains: "llama* goat* ram",
  farm: "donkey pig* ewe* cow* ox rooster turkey guide-dog rat mouse",
  pond: "frog",
  sea: "shark octopus jellyfish* tropical-fish* blowfish dolphin whale spouting-whale squid shrimp oyster",
  air: "eagle",
  nightair: "bat",
  leaves: "lizard ant bug beetle cricket spider snail worm",
  sand: "scorpion crocodile",
  blossom: "butterfly honeybee lady-beetle",
};
/**
 * Holds the same eight places as the keys of `settings`. The compiler does not compare the two, so
 * a new place where animals need no shadow must be added here by hand.
 */
const floating = new Set<Place>(["lake", "sea", "air", "nightair", "leaves", "sand", "pond", "blossom"]);
/**
 * Being listed here also moves an animal's feet to 384 and takes its shadow away, whatever its
 * home. The koala lives on land, where its feet would otherwise stand at 412.
 */
const perches: Record<string, number> = { parrot: 0.02, owl: 0.03, bird: 0.02, koala: 0.06, sloth: 0.84 };
/**
 * Each entry is spread into the arguments of `standing` after the face, so the colour must come
 * before the pair.
 */
const flanks: Record<string, [string, [number, number]]> = {
  moose: ["#7d5549", [16, 12]],
  boar: ["#7d5549", [16, 6]],
};

/** Wide animals stay narrow enough to keep their heads where a tall tile shows the middle of the picture alone. */
function animal(name: string): Subject | undefined {
  // The first home that lists the name wins; a second listing further down would have no effect.
  for (const [place, list] of Object.entries(homes) as [Place, string][]) {
    // Whole words are compared, so "bear" does not match "polar-bear". The star is dropped for the
    // comparison only: `found` keeps it, and `herd` is read from it below.
    const found = list.split(" ").find((entry) => entry.replace("*", "") === name);
    if (!found) continue;
    const face = icon(name) ?? "";
    const floats = floating.has(place);
    // The lake is tested before `floats` because it is in `floating` too, and would otherwise get
    // 368 instead of 376.
    const shared = {
      setting: settingOf(place),
      kind: "animal" as const,
      herd: found.endsWith("*"),
      floats,
      foot: place === "lake" ? 376 : floats ? 368 : 412,
    };
    // Compared with undefined, so that a share of 0 would still count as a perch. The assignment
    // overwrites the `floats` and `foot` set just above and must come after them.
    const perch = perches[name];
    if (perch !== undefined) Object.assign(shared, { perch, floats: true, foot: 384 });
    // Its drawing is complete in itself, so no face is passed on.
    if (name === "meerkat") return { ...shared, drawing: meerkat, size: [32, 42], tall: 262 };
    if (bodies[name])
      return { ...shared, face, drawing: sitting(name, bodies[name], face), size: [32, 42], tall: 276 };
    // At 52 × 41 and 214 tall the animal is about 271 wide, against 216 for a bare face.
    if (flanks[name])
      return { ...shared, face, drawing: standing(face, ...flanks[name]), size: [52, 41], tall: 214 };
    return { ...shared, drawing: face, size: [32, 32], tall: 216 };
  }
}

interface Thing {
  icon: string;
  at: Place | "table" | "counter" | "theatre" | "studio";
  kind: Kind;
  beside?: [string, string];
  tall?: number;
}
const dish = (name: string, beside: [string, string]): Thing => ({
  icon: name,
  at: "table",
  kind: "restaurant",
  beside,
});
const ware = (name: string, beside: [string, string]): Thing => ({
  icon: name,
  at: "counter",
  kind: "shop",
  beside,
});
const fun = (name: string, at: Thing["at"], beside?: [string, string]): Thing => ({
  icon: name,
  at,
  kind: "animation",
  beside,
});
const stay = (name: string, at: Place): Thing => ({ icon: name, at, kind: "other", tall: 240 });

/**
 * Keys are names as `plainName` returns them, and `icon` is what `drawing` looks up. The two often
 * differ: "fish" leads to "battered-fish".
 */
const things: Record<string, Thing> = {
  restaurant: dish("fork-and-knife-with-plate", ["bread", "wine-glass"]),
  pizza: dish("pizza", ["tomato", "herb"]),
  fries: dish("french-fries", ["canned-food", "cup-with-straw"]),
  burger: dish("hamburger", ["french-fries", "cup-with-straw"]),
  icecream: dish("soft-ice-cream", ["cherries", "strawberry"]),
  coffee: dish("hot-beverage", ["croissant", "cookie"]),
  cake: dish("shortcake", ["strawberry", "hot-beverage"]),
  salad: dish("green-salad", ["tomato", "olive"]),
  soup: dish("pot-of-food", ["carrot", "bread"]),
  waffle: dish("waffle", ["strawberry", "hot-beverage"]),
  drink: dish("tropical-drink", ["lemon", "tangerine"]),
  pasta: dish("spaghetti", ["tomato", "cheese-wedge"]),
  sandwich: dish("sandwich", ["leafy-green", "cup-with-straw"]),
  chicken: dish("poultry-leg", ["french-fries", "green-salad"]),
  fish: { ...dish("battered-fish", ["lemon", "french-fries"]), tall: 124 },
  shop: ware("shopping-bags", ["teddy-bear", "wrapped-gift"]),
  gift: ware("wrapped-gift", ["balloon", "teddy-bear"]),
  toy: ware("teddy-bear", ["yo-yo", "kite"]),
  book: ware("books", ["crayon", "globe-showing-europe-africa"]),
  hat: ware("billed-cap", ["sunglasses", "t-shirt"]),
  scarf: ware("scarf", ["gloves", "socks"]),
  camera: ware("camera", ["framed-picture", "sunglasses"]),
  candy: ware("lollipop", ["candy", "chocolate-bar"]),
  "honey-pot": ware("honey-pot", ["candle", "soap"]),
  hotel: stay("hotel", "park"),
  lodge: stay("lodge", "forest"),
  hut: stay("hut", "savanna"),
  "house-with-garden": stay("house-with-garden", "garden"),
  houses: stay("houses", "mountains"),
  camping: stay("tent", "camp"),
  show: fun("circus-tent", "park", ["balloon", "popcorn"]),
  theatre: fun("performing-arts", "theatre"),
  train: fun("locomotive", "park"),
  playground: fun("playground-slide", "park", ["kite", "soccer-ball"]),
  ticket: { icon: "admission-tickets", at: "gate", kind: "other", tall: 210 },
  membership: { icon: "membership", at: "gate", kind: "other", tall: 190 },
  parking: { icon: "automobile", at: "carpark", kind: "other", beside: ["sport-utility-vehicle", "minibus"] },
  christmas: fun("christmas-tree", "christmas", ["wrapped-gift", "snowman"]),
  spring: fun("hatching-chick", "spring", ["tulip", "nest-with-eggs"]),
  halloween: fun("jack-o-lantern", "halloween", ["ghost", "candy"]),
  toilets: { icon: "restroom", at: "park", kind: "WC", tall: 200 },
  stairs: { icon: "stairs", at: "park", kind: "NOACCES", tall: 230 },
  village: fun("carousel-horse", "village", ["balloon", "soft-ice-cream"]),
};

/** "plate-" and the name of any icon: that ingredient or drink, alone on the table. */
const served = (name: string): Thing | undefined =>
  name.startsWith("plate-")
    ? { icon: name.slice("plate-".length), at: "table", kind: "restaurant" }
    : undefined;

/** Steps with a wheelchair that cannot take them: places to go round. */
const stairs = () =>
  `<path d="M2 30V24H9V18H16V12H23V6H30V30Z" fill="#d9c8a4"/><path d="M2 24H9M9 18H16M16 12H23M23 6H30" stroke="#fff6e0" stroke-width="1.800"/><path d="M9 24V30M16 18V30M23 12V30" stroke="#b5a07a" stroke-width="1"/><svg x="1" y="3" width="14" height="14" viewBox="0 0 32 32">${icon("wheelchair-symbol")}</svg>`;

/**
 * Names composed here come before the icon set, each with its own field. The lodge sketch is moved
 * by 32, half its field of 64, which puts its origin on the middle line. Undefined means that
 * nothing can be drawn.
 */
function drawing(name: string): [string, [number, number]] | undefined {
  if (name === "membership") return [memberCard(icon("lion") ?? ""), [48, 32]];
  if (name === "battered-fish") return [batteredFish, [48, 26]];
  if (name === "stairs") return [stairs(), [32, 32]];
  if (name === "lodge") return [`<g transform="translate(32 50)">${sketches.lodge0}</g>`, [64, 56]];
  const found = icon(name);
  return found ? [found, [32, 32]] : undefined;
}

/**
 * The keys must match the room names in `Thing.at`. A room left out would be passed to `settingOf`
 * and treated as a land.
 */
const rooms = { table, counter, theatre, studio };
/**
 * Names after aliasing, so "spaghetti" steams as "pasta".
 */
const hot = new Set(["coffee", "soup", "pasta", "pizza", "waffle"]);
/**
 * The word must end the name and start it or follow a hyphen: "woman-farmer" matches, "snowman"
 * does not.
 */
const people =
  /(^|-)(man|woman|boy|girl|child|baby|person|prince|princess|farmer|cook|artist|student|teacher)$/;

/** Other words for the same picture. */
const aliases: Record<string, string> = {
  tortoise: "turtle",
  squirrel: "chipmunk",
  bee: "honeybee",
  sheep: "ewe",
  lamb: "ewe",
  pony: "horse",
  macaw: "parrot",
  ape: "gorilla",
  chimpanzee: "monkey",
  lemur: "monkey",
  cheetah: "leopard",
  jaguar: "leopard",
  hippo: "hippopotamus",
  rhino: "rhinoceros",
  buffalo: "water-buffalo",
  alligator: "crocodile",
  iguana: "lizard",
  raven: "blackbird",
  toad: "frog",
  stork: "flamingo",
  pelican: "goose",
  clownfish: "tropical-fish",
  stage: "theatre",
  theater: "theatre",
  circus: "show",
  "ice-cream": "icecream",
  hamburger: "burger",
  "french-fries": "fries",
  spaghetti: "pasta",
  souvenir: "gift",
  "teddy-bear": "toy",
  books: "book",
  toilet: "toilets",
  wc: "toilets",
  tent: "camping",
  tickets: "ticket",
  easter: "spring",
  carousel: "village",
  hostel: "hotel",
  cap: "hat",
};

/** "Polar bear", "polar_bear" and "polar-bear" are one name. */
export function plainName(asked: string): string {
  // Trimming comes before the replacement, or outer spaces would turn into hyphens. " Ice  Cream "
  // becomes "ice-cream", which the aliases then turn into "icecream".
  const written = asked
    .toLowerCase()
    .trim()
    .replace(/[\s_]+/g, "-");
  // Aliases are followed once, so each must point straight at a final name and not at another
  // alias.
  return entry(aliases, written) ?? written;
}

/** What a name stands for. A name nobody knows shows the park itself. */
export function subjectOf(asked: string): Subject {
  const name = plainName(asked);
  const living = animal(name);
  if (living) return living;
  // Fixed entries come first, then the "plate-" form. A person needs an icon as well as a matching
  // name, and is shown in the studio.
  const thing: Thing | undefined =
    entry(things, name) ??
    served(name) ??
    (people.test(name) && icon(name) ? { icon: name, at: "studio", kind: "other", tall: 330 } : undefined);
  // Without a thing the name itself is tried as an icon, so any icon can be shown, in the park by
  // default.
  const found = drawing(thing?.icon ?? name);
  // Calls itself once with a known name and replaces that entry's kind "animation" by "other". The
  // "village" entry and its icon must exist, or this would recurse without end.
  if (!found) return { ...subjectOf("village"), kind: "other" };
  const { at = "park", kind = "other", tall = 236, beside } = thing ?? {};
  const indoors = at in rooms;
  // `plate` and `steam` go by the name asked for, not by the icon. "plate-carrot" is therefore on
  // a plate, being at the table and absent from the list of seven, and does not steam.
  return {
    drawing: found[0],
    size: found[1],
    setting: indoors ? rooms[at as keyof typeof rooms] : settingOf(at as Place),
    kind,
    tall,
    beside,
    foot: at === "studio" ? 430 : indoors ? 416 : 414,
    floats: at === "studio",
    plate:
      at === "table" &&
      !["restaurant", "icecream", "coffee", "soup", "drink", "salad", "pasta"].includes(name),
    steam: hot.has(name),
  };
}
