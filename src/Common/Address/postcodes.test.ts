/*
 * Checks the look-up of towns by typed code, and then the two postcode files themselves. The
 * look-up goes through the real lists, so a row missing from a file can fail the first group too.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { BelgianPostcodes, FrenchPostcodes, findLocality } from "./postcodes";

const lists = { belgian: BelgianPostcodes, french: FrenchPostcodes };

// "1e03" and "0x3E8" both equal 1000 as numbers, so without the digits check they would find
// Bruxelles. "01190" and "1190" must meet at the same key, 1190.
test.each([
  ["belgian", "1000", "Bruxelles"],
  ["belgian", " 9000 ", "Gent"],
  ["belgian", "0000", undefined],
  ["belgian", "1e03", undefined],
  ["belgian", "0x3E8", undefined],
  ["belgian", "", undefined],
  ["french", "10130", "MAROLLES SOUS LIGNIERES"],
  ["french", "01190", "ST BENIGNE"],
  ["french", "1190", "ST BENIGNE"],
  ["french", "75001", "PARIS"],
] as const)("in the %s list, %j is %s", async (list, typed, town) => {
  expect(await findLocality(lists[list], typed)).toBe(town);
});

test.each([
  ["belgian", /^"[1-9]\d{3}":"[\p{L}' -]+",?$/u, 1100],
  ["french", /^"[1-9]\d{3,4}":"[A-Z\d ]+",?$/, 6000],
])("the %s list has one well-formed row for each code", (name, form, atLeast) => {
  // As text: parsing would swallow a code that stands twice.
  const text = readFileSync(join(__dirname, `../../assets/postcodes/${name}.json`), "utf8");
  // Drops the lines with the outer braces, which leaves one line for each code.
  const rows = text.trim().split("\n").slice(1, -1);
  expect(rows.filter((row) => !form.test(row))).toEqual([]);
  // Parsing keeps one entry of a repeated code, so a duplicate makes the keys fewer than the rows.
  expect(Object.keys(JSON.parse(text))).toHaveLength(rows.length);
  // Catches a file that was cut short yet is still well formed.
  expect(rows.length).toBeGreaterThan(atLeast);
});
