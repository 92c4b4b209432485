import { View } from "react-native";
import { ImageHelper, type ImageValue } from "./ImageHelper";

/** A picture of a registry, whole, in a box of its own: a square unless a height is given. */
export function Icon({ of, size, height = size }: { of: ImageValue; size: number; height?: number }) {
  return <View style={{ width: size, height }}>{ImageHelper.switchImage(of, "contain")}</View>;
}
