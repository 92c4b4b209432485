/*
 * Answers from the browser's flag, which can be true without internet access.
 */
import type * as phone from "./network";

export const isOnline: typeof phone.isOnline = async () => navigator.onLine;
