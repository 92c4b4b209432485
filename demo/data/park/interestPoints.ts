import { place, type Zone } from "../parkPlan";

type Category = "WC" | "NOACCES";

const point = (category: Category, zone: Zone, spot: number) => ({
  slug: `${category === "WC" ? "toilets" : "steps"}-${zone}-${spot}`,
  category,
  picture: category === "WC" ? "toilets" : "stairs",
  position: place(zone, spot),
});

export const interestPoints = [
  point("WC", "entrance", 6),
  point("WC", "village", 14),
  point("WC", "savanna", 13),
  point("WC", "asia", 13),
  point("WC", "tropics", 11),
  point("WC", "river", 12),
  point("WC", "polar", 13),
  point("WC", "forest", 12),
  point("WC", "farm", 13),
  // The rope bridge, the otters' cave, the watchtower and the bird hide can only be reached by steps.
  point("NOACCES", "tropics", 12),
  point("NOACCES", "river", 11),
  point("NOACCES", "forest", 13),
  point("NOACCES", "lagoon", 11),
];
