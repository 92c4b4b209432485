import type { Application } from "./Application";

/** The one root of the app. Managers and screens reach it here, without importing the root itself. */
export const root = {} as { current: Application };
