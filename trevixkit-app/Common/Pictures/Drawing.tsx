import { StyleSheet, View } from "react-native";
import { INK, inHostColors } from "../Registries/palette";
import { icons } from "./icons";

export interface DrawingProps {
  of: keyof typeof icons;
  /** Colour of the lines. */
  fill?: string;
  /** Colour of the areas between them; none when absent. */
  tint?: string;
  /** Thickness of the lines on the icon's grid of 24. */
  weight?: number;
  /** The piece of that grid which fills the box: left, top, width and height. */
  crop?: string;
  /** Colour of a disc behind the icon; no disc when absent. */
  disc?: string;
}

/** A drawing of the app's one family. It fills its box, which therefore sets the size. */
export function Drawing({
  of,
  fill = INK,
  tint = "none",
  weight = 2,
  crop = "1 1 22 22",
  disc,
}: DrawingProps) {
  const Icon = icons[of];
  const icon = (
    <Icon
      size="100%"
      color={inHostColors(fill)}
      fill={inHostColors(tint)}
      strokeWidth={weight}
      viewBox={crop}
    />
  );
  return disc ? <View style={[styles.disc, { backgroundColor: inHostColors(disc) }]}>{icon}</View> : icon;
}

const styles = StyleSheet.create({
  disc: { width: "100%", height: "100%", padding: "23%", borderRadius: 1000 },
});
