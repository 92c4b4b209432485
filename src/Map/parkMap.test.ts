/*
 * Checks the limits of `isOffThePark` by moving one value of a good view at a time.
 */
import { isOffThePark } from "./parkMap";

const middle = { latitude: 50.5866, longitude: 3.8886, latitudeDelta: 0.003, longitudeDelta: 0.002 };

// A span of 0.0312 gives level 13.49, rounded to 13 and too wide; 0.00024 gives 20.52, rounded to
// 21 and too close.
test.each([
  ["the opening view", {}, false],
  ["north of the park", { latitude: 50.593 }, true],
  ["west of the park", { longitude: 3.874 }, true],
  ["the whole park, just within the limit", { longitudeDelta: 360 / 2 ** 13.5 }, false],
  ["wider than that", { longitudeDelta: 0.0312 }, true],
  ["higher than that", { latitudeDelta: 0.022 }, true],
  ["a few steps only", { longitudeDelta: 0.00024 }, true],
])("%s", (_, region, isOff) => {
  expect(isOffThePark({ ...middle, ...region })).toBe(isOff);
});
