/** A font file of the app, as `require` gives it. */
export type FontFile = number | string;

/** Makes the app's typefaces usable under their names. A phone has them built in: `app.config.ts` lists them. */
export function loadFonts(): void {}
