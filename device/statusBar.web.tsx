import type * as phone from "./statusBar";

/** A browser has no bar whose colour would depend on it. */
export const isDarkColor: typeof phone.isDarkColor = () => false;

export const StatusBarOver: typeof phone.StatusBarOver = () => null;
