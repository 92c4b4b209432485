import { View } from "react-native";

/** A browser needs no root for its gestures: a plain view keeps their library out of the start. */
export const GestureRoot = View;
