import { Inter_400Regular } from "@expo-google-fonts/inter/400Regular";
import { Montserrat_400Regular } from "@expo-google-fonts/montserrat/400Regular";
import { Rufina_400Regular } from "@expo-google-fonts/rufina/400Regular";
import { type FontFile, loadFonts } from "device/fonts";

/** The park's typefaces, beside those of the kit. */
export const loadParkFonts = () =>
  loadFonts({
    "Rufina-Regular": Rufina_400Regular,
    Inter: Inter_400Regular,
    "Inter.ttf": Inter_400Regular,
    Montserrat: Montserrat_400Regular,
  });

/** For texts drawn in a frame of their own, which carry their font along: the Latin letters alone. */
export const htmlFont = {
  name: "Inter",
  file: require("@fontsource/inter/files/inter-latin-400-normal.woff2") as FontFile,
};
