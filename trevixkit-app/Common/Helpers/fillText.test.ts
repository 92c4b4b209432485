/*
 * Pins that only the first mark is filled, that 0 counts, and that missing parts vanish.
 */
import { fillText } from "./fillText";

test.each([
  ["{1} and {1}", 0, "0 and {1}"],
  ["Hi {1}", undefined, "Hi "],
  ["Hi {1}", "$& Co", "Hi $& Co"],
  [undefined, "Lena", ""],
])("%j filled with %j", (text, value, filled) => {
  expect(fillText(text, value)).toBe(filled);
});
