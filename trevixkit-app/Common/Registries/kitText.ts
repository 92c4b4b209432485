import type { TextStyle } from "react-native";
import { ColorConstants } from "./ColorConstants";
import { FontConstants } from "./FontConstants";

/** The style of a text in one of the kit's typefaces, as the host has set them by now. */
export const kitText = (
  weight: "REGULAR" | "MEDIUM" | "SEMIBOLD" | "BOLD",
  fontSize: number,
  color: string = ColorConstants.COLOR_TEXT,
): TextStyle => ({ color, fontFamily: FontConstants[`FONT_${weight}`], fontSize });

/** A font size that gives way on a narrow screen, and does not grow on a wide one. */
export const atMost = (fontSize: number) => Math.min(fontSize, FontConstants.scaleFont(fontSize));
