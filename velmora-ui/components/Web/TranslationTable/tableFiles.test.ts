/*
 * Checks the conversions between file contents and the table: reading JSON, writing it, and
 * reading the rows of a sheet.
 */
import { fromJson, fromSheet, toJson } from "./tableFiles";

test("texts lie under their own language, and one that is missing stays so", () => {
  const file = '{"otter":{"fr":"Loutre"},"fox":{"nl":"Vos","fr":"Renard"}}';
  // Columns follow the first appearance of each language: otter brings fr, then fox adds nl,
  // though fox itself names nl first.
  const table = fromJson(file);
  expect(table).toEqual({
    headers: ["Key", "fr", "nl"],
    rows: [
      ["otter", "Loutre", undefined],
      ["fox", "Renard", "Vos"],
    ],
  });
  expect(toJson(table!)).toBe('{"otter":{"fr":"Loutre"},"fox":{"fr":"Renard","nl":"Vos"}}');
});

test("an export keeps the order shown, doubled and numeric keys too", () => {
  // The number 7 is written without quotes, and a row with a key alone becomes an empty object.
  const rows = [["b", 'a "b"'], ["7", 7], ["b", ""], ["alone"]];
  expect(toJson({ headers: ["Key", "fr"], rows })).toBe(
    '{"b":{"fr":"a \\"b\\""},"7":{"fr":7},"b":{"fr":""},"alone":{}}',
  );
});

test.each(["{", "[]", "null", '{"a":"b"}', '{"a":[]}'])("%s is no table", (text) => {
  expect(fromJson(text)).toBeUndefined();
});

test("a sheet is read up to its first column without a name, and its empty cells are missing texts", () => {
  const lines = [
    ["fox", "Renard", "", "Vos"],
    ["", "", "", ""],
  ];
  // The gap at index 2 ends the columns, so "Vos" is dropped although its column has a name. An
  // empty key stays "", while an empty text becomes undefined.
  expect(fromSheet([["Key", "fr", "", "nl"], ...lines])).toEqual({
    headers: ["Key", "fr"],
    rows: [
      ["fox", "Renard"],
      ["", undefined],
    ],
  });
  expect(fromSheet([["", "fr"], ...lines])).toBeUndefined();
  expect(fromSheet([])).toBeUndefined();
});
