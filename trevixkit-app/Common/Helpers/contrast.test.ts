/*
 * Checks that a text colour too faint for its ground is moved past the limit of 4.5, and that one
 * already readable comes back as the very same string.
 */
import { contrast, readable } from "./contrast";

test.each([
  ["a pale green on white", "#54B015", "white"],
  ["white on a pale gold", "white", "#C9A845"],
  ["a dark text on a deep green", "#333", "#1B5E20"],
  ["a grey on a middle grey", "grey", "#777777"],
])("%s becomes readable", (_name, color, ground) => {
  expect(contrast(color, ground)).toBeLessThan(4.5);
  expect(contrast(readable(color, ground), ground)).toBeGreaterThanOrEqual(4.5);
});

test("a colour that can be read stays as the host wrote it", () => {
  expect(readable("#2F6B3C", "white")).toBe("#2F6B3C");
});
