import { Animated } from "react-native";
import { activeDot } from "./steps";

const now = (value: unknown) =>
  typeof value === "number" ? value : (value as { __getValue(): number }).__getValue();

test.each([
  [3, 0, 5, 12],
  [3, 200, 5, 34],
  [3, 300, 16, 23],
  [3, 400, 27, 12],
  [3, 900, 49, 12],
  [1, 0, 5, 12],
])("of %i pages 400 wide, at offset %i the dot begins at %i and is %i wide", (pages, offset, left, width) => {
  const dot = activeDot(new Animated.Value(offset), pages, 400);
  expect([now(dot.left), now(dot.width)]).toEqual([left, width]);
});
