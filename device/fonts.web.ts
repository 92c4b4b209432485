/*
 * Registers typefaces with the browser's font set, from a table that pairs family names with the
 * addresses of imported font files.
 */
import { Inter_400Regular } from "@expo-google-fonts/inter/400Regular";
import { Montserrat_400Regular } from "@expo-google-fonts/montserrat/400Regular";
import { Montserrat_500Medium } from "@expo-google-fonts/montserrat/500Medium";
import { Montserrat_600SemiBold } from "@expo-google-fonts/montserrat/600SemiBold";
import { Montserrat_700Bold } from "@expo-google-fonts/montserrat/700Bold";
import { Rufina_400Regular } from "@expo-google-fonts/rufina/400Regular";
import type * as phone from "./fonts";

/**
 * The keys are the family names that styles have to use. "Montserrat" and "Montserrat-Regular"
 * stand for the same file.
 */
const fonts = {
  Inter: Inter_400Regular,
  Montserrat: Montserrat_400Regular,
  "Montserrat-Regular": Montserrat_400Regular,
  "Montserrat-Medium": Montserrat_500Medium,
  "Montserrat-SemiBold": Montserrat_600SemiBold,
  "Montserrat-Bold": Montserrat_700Bold,
  "Rufina-Regular": Rufina_400Regular,
};

/** The browser fetches a font when the first text needs it, and shows that text in another one until then. */
export const loadFonts: typeof phone.loadFonts = () => {
  // Each call makes new faces, which the set does not recognise as ones it holds, so a second call
  // would add them all again.
  for (const [name, file] of Object.entries(fonts)) {
    document.fonts.add(new FontFace(name, `url("${file}")`, { display: "swap" }));
  }
};
