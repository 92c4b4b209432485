/*
 * A table of colours and picture names that gives every animal zone its own look. The layout reads
 * it by zone, and a zone without an entry gets no enclosures there. The lists are drawn from at
 * random, so a name entered twice comes up twice as often. The houses are the exception: their
 * order decides which plot each one stands on, the first going to the eleventh spot of the zone.
 */
import type { Zone } from "../../data/parkPlan";

export interface Habitat {
  /**
   * Ground inside the fence, while the verge is the strip between fence and way.
   */
  soil: string;
  verge: string;
  fence: string;
  /** Planted inside the fence, and outside it along the ways. */
  plants: string[];
  /**
   * Drawn for the strip outside the fence, around the courts as well.
   */
  hedge: string[];
  /** Things that make the place: rocks, logs, ice. */
  things: string[];
  /**
   * The chance that a paddock gets a pool. A value of 1 means a pool is tried every time and also
   * makes it 1.3 times larger.
   */
  pool: number;
  /** What stands on the four plots: as a rule a restaurant, a stage, a shop and the toilets. */
  houses: string[];
}
/**
 * The numbers start at 0: three of "palm" are palm0, palm1 and palm2.
 */
export const trees = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => name + index);
export const oaks = trees("oak", 8);
export const pines = trees("pine", 4);
const rocks = trees("rock", 4);
const bushes = trees("bush", 4);

/**
 * Partial, because the lagoon, the village, the entrance and the lodges are drawn by functions of
 * their own.
 */
export const habitats: Partial<Record<Zone, Habitat>> = {
  savanna: {
    soil: "#e3c684",
    verge: "#c3c27a",
    fence: "#a97b52",
    plants: trees("acacia", 4),
    hedge: [...bushes, "acacia1"],
    things: [...rocks, "log0"],
    pool: 0.5,
    houses: ["hut0", "stage", "hut1", "toilets"],
  },
  asia: {
    soil: "#b9cf84",
    verge: "#98b968",
    fence: "#b5473a",
    plants: [...trees("bamboo", 3), ...trees("cherry", 3)],
    hedge: [...trees("cherry", 3), ...trees("bamboo", 3), "bush0"],
    things: [...rocks, "flowers4"],
    pool: 0.6,
    houses: ["pagoda", "stage", "teahouse", "toilets"],
  },
  forest: {
    soil: "#a9b673",
    verge: "#86a45c",
    fence: "#8b6642",
    plants: [...pines, ...pines, "oak1", "autumn0", "autumn1"],
    hedge: [...pines, ...oaks, "autumn2"],
    things: [...rocks, "log0", "log1"],
    pool: 0.3,
    houses: ["forester", "stage", "toilets", "tower"],
  },
  river: {
    soil: "#bdd088",
    verge: "#97b96a",
    fence: "#b08a5c",
    plants: [...oaks, ...trees("reeds", 2), ...trees("reeds", 2)],
    hedge: [...oaks, ...bushes],
    things: [...rocks, "log1", "reeds0"],
    pool: 1,
    houses: ["waterhouse", "tower", "toilets", "shop4"],
  },
  tropics: {
    soil: "#a8cb78",
    verge: "#7fb161",
    fence: "#a97b52",
    plants: [...trees("palm", 4), ...trees("palm", 4), "bush1"],
    hedge: [...trees("palm", 4), ...bushes, "flowers0", "flowers3"],
    things: [...rocks, "flowers0", "log0"],
    pool: 0.6,
    houses: ["glasshouse", "toilets", "tower", "dome"],
  },
  polar: {
    soil: "#eef4f2",
    verge: "#c9dcd4",
    fence: "#8fa9b3",
    plants: trees("snowpine", 3),
    hedge: [...trees("snowpine", 3), "pine2"],
    things: [...trees("ice", 3), ...trees("ice", 3), "rock2"],
    pool: 1,
    houses: ["stage", "snowhouse", "igloo", "toilets"],
  },
  farm: {
    soil: "#c9dc8c",
    verge: "#a9c66c",
    fence: "#f1e7d2",
    plants: [...trees("apple", 2), "oak2", "oak4"],
    hedge: [...trees("apple", 2), ...trees("flowers", 5), ...bushes],
    things: ["hay", "hay", ...trees("vegetables", 3)],
    pool: 0.25,
    houses: ["farmhouse", "barn", "shop3", "toilets"],
  },
};
