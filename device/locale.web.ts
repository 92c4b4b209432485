/*
 * Takes the browser's preferred language as the device's.
 */
import type * as phone from "./locale";

export const deviceLocale: typeof phone.deviceLocale = () => navigator.language;
