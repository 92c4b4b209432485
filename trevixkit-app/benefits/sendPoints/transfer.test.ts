/*
 * Checks typed texts against the last part of pointsError's key, or undefined where they pass.
 */
import { pointsError } from "./transfer";

test.each([
  [["", "0"], "emptyOrZero"],
  [["abc", "00", "0.5", "-50", " "], "NotANumber"],
  [["1", " +12", "12.7", "5 points"], undefined],
])("the points %j: %s", (typed, error) => {
  for (const points of typed) expect(pointsError(points)?.split(".").at(-1)).toBe(error);
});
