/*
 * Draws a linear gradient from the top left corner towards the side or corner named by `to`.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/**
 * End points as fractions of the box: "right" ends at x 1, y 0, so the colours change only across
 * the width.
 */
const ends = { bottom: { x: 0, y: 1 }, right: { x: 1, y: 0 }, "bottom right": { x: 1, y: 1 } };

interface GradientProps {
  colors: readonly [string, string, ...string[]];
  /** The side or corner at which the last colour stands. */
  to?: keyof typeof ends;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Gradient = ({ to = "bottom", ...props }: GradientProps) => (
  <LinearGradient start={{ x: 0, y: 0 }} end={ends[to]} {...props} />
);
