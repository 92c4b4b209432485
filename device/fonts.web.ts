import type * as phone from "./fonts";

/** The browser fetches a font when the first text needs it, and shows that text in another one until then. */
export const loadFonts: typeof phone.loadFonts = async (fonts) => {
  for (const [name, file] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: "swap" }));
  }
};
