/*
 * Checks the age limits read from a pass's name, on the exact days where they tip.
 */
import { isOfAge } from "./ageBounds";

// Seen from 29 February 2028, three years back is 28 February 2025, so a child born on 1 March is
// still too young.
test.each([
  ["Enfant (3-11 ans)", "2023-07-14", true],
  ["Enfant (3-11 ans)", "2023-07-15", false],
  ["Enfant (3-11 ans)", "2014-07-15", true],
  ["Enfant (3-11 ans)", "2014-07-14", false],
  ["Carte 365 (60 ans et plus)", "1926-01-01", true],
  ["Carte 365 (60 ans et plus)", "1966-07-15", false],
  ["Carte 365 (famille) (3-11 ans)", "1980-01-01", true],
  ["Carte 365", "2026-07-14", true],
  ["Enfant (3-11 ans)", "2025-03-01", false, "2028-02-29"],
  ["Enfant (3-10 ans)", "2017-03-01", true, "2028-02-29"],
])("%s for somebody born on %s: %s", (passName, birthDay, isAllowed, today = "2026-07-14") => {
  // Without a zone both dates are read as local time.
  const now = new Date(`${today}T09:00:00`);
  expect(isOfAge(new Date(`${birthDay}T00:00:00`), passName, now)).toBe(isAllowed);
});
