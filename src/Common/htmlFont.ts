import type { FontFile } from "device/fonts";

/** For texts drawn in a frame of their own, which carry their font along: the Latin letters alone. */
export const htmlFont = {
  name: "Inter",
  file: require("@fontsource/inter/files/inter-latin-400-normal.woff2") as FontFile,
};
