/*
 * Empty bodies let callers ask for haptics in a browser too.
 */
import type * as phone from "./haptics";

export const hapticPulse: typeof phone.hapticPulse = () => {};

export const vibrate: typeof phone.vibrate = () => {};
