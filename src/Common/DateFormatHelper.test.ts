/*
 * Checks how days are read, written out and counted into years. The expected dates are built from
 * local fields, so the cases hold in whatever time zone they run.
 */
import { Application, Managers } from "framework";
import { DateFormatHelper } from "./DateFormatHelper";

test("a day without an offset is that day on the phone's clock", () => {
  for (const text of ["2026-12-31", "2026-12-31T00:00:00"]) {
    expect(DateFormatHelper.toDate(text)).toEqual(new Date(2026, 11, 31));
    expect(DateFormatHelper.dateToString(text)).toBe("31/12/2026");
  }
});

// Half past eleven at night would slip into another day in some zones if the text were made from
// UTC fields.
test("a visit date is written in the language of the app", () => {
  const languages = new Application({}).resolve(Managers.LANGUAGE_MANAGER);
  const dates = ["fr-BE", "nl-BE", "en-GB"].map((language) => {
    languages.language = language;
    return DateFormatHelper.dateToStringWithDay(new Date(2024, 8, 1, 23, 30));
  });
  expect(dates).toEqual([
    "dimanche 01 septembre 2024",
    "zondag 01 september 2024",
    "Sunday 01 September 2024",
  ]);
});

// Someone born on 29 February turns a year older on 1 March in a common year: on 28 February 28 <
// 29 still holds, so 11 becomes 10.
test.each([
  ["2014-03-05", "2024-03-04", 9],
  ["2014-03-05", "2024-03-05", 10],
  ["2014-04-01", "2024-03-31", 9],
  ["2012-02-29", "2023-02-28", 10],
  ["2012-02-29", "2023-03-01", 11],
])("born on %s, on %s one is %i", (birth, day, age) => {
  expect(DateFormatHelper.calculateAge(birth, DateFormatHelper.toDate(day))).toBe(age);
});
