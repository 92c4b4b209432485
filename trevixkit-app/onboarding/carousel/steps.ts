import type { Animated } from "react-native";

export const DOT = 12;
/** From one dot to the next. */
export const STEP = 22;
/** Before the first dot. */
export const MARGIN = 5;

/** The pager's offsets at which each page rests; without `full` also those halfway between two. */
export function getNumberPage(pages: number, width: number, full = false) {
  const stops = full ? pages : 2 * pages - 1;
  return Array.from({ length: stops }, (_, stop) => (full ? stop : stop / 2) * width);
}

/** The active dot first stretches to the next one, then its tail follows. */
const getStepPosition = (pages: number) =>
  Array.from({ length: 2 * pages - 1 }, (_, stop) => MARGIN + STEP * Math.floor(stop / 2));

const getStepWidth = (pages: number) =>
  Array.from({ length: 2 * pages - 1 }, (_, stop) => (stop % 2 ? DOT + STEP : DOT));

/** Goes through `values` as the pager passes `stops`. With one page nothing moves. */
export function along<Value extends number | string>(
  offset: Animated.Value,
  stops: number[],
  values: Value[],
) {
  if (stops.length < 2) return values[0];
  const outputRange = values as number[] | string[];
  return offset.interpolate<Value>({ inputRange: stops, outputRange, extrapolate: "clamp" });
}

export function activeDot(offset: Animated.Value, pages: number, width: number) {
  const stops = getNumberPage(pages, width);
  return {
    left: along(offset, stops, getStepPosition(pages)),
    width: along(offset, stops, getStepWidth(pages)),
  };
}
