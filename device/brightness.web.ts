import type * as phone from "./brightness";

let current = 1;

export const readBrightness: typeof phone.readBrightness = async () => current;

/** A browser cannot change its screen. */
export const setBrightness: typeof phone.setBrightness = async (level) => {
  current = level;
};
