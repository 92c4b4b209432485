/*
 * Gathers the animal lists under their zones. The shorthand keys make each imported name the
 * zone's key, so renaming an import changes the lookup.
 */
import type { Zone } from "../parkPlan";
import type { Animal } from "./animals/animal";
import { asia } from "./animals/asia";
import { farm } from "./animals/farm";
import { forest } from "./animals/forest";
import { lagoon } from "./animals/lagoon";
import { polar } from "./animals/polar";
import { river } from "./animals/river";
import { savanna } from "./animals/savanna";
import { tropics } from "./animals/tropics";

/**
 * Partial allows a zone without animals to be left out, so a lookup can give undefined.
 */
export const animals: Partial<Record<Zone, Animal[]>> = {
  savanna,
  asia,
  tropics,
  river,
  polar,
  forest,
  farm,
  lagoon,
};
