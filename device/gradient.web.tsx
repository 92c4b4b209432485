import { View, type ViewStyle } from "react-native";
import type * as phone from "./gradient";

/** The browser's own gradient, which needs no measuring before it is right. */
export const Gradient: typeof phone.Gradient = ({ colors, to = "bottom", style, children }) => {
  const backgroundImage = `linear-gradient(to ${to}, ${colors.join(", ")})`;
  return <View style={[style, { backgroundImage } as ViewStyle]}>{children}</View>;
};
