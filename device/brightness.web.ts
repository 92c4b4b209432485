import type * as phone from "./brightness";

let current = 1;

export const getBrightness: typeof phone.getBrightness = async () => current;

/** A browser cannot change its screen. */
export const setBrightness: typeof phone.setBrightness = async (level) => {
  current = level;
};
