/*
 * Checks what a store's hours say at a given moment, from slots written in a short notation. The
 * moment is passed in wherever the answer depends on it, so the real clock plays no part in those
 * cases. Covered are the borders of a period, nights that run into the next day, closed days and
 * the written texts.
 */
import type { StoreOpeningHour } from "../records/ordering";
import { startPlatform } from "../testPlatform";
import { OpeningHoursHelper } from "./OpeningHoursHelper";

/** "1 1100-1400" is Monday from 11:00 to 14:00, and "1 -" a slot of Monday without its times. */
function read(text: string): StoreOpeningHour[] {
  return text.split(", ").map((slot) => {
    const [day, times] = slot.split(" ");
    // "-" splits into two empty strings, and both become null.
    const [opening, closing] = times.split("-").map((time) => time || null);
    return { day: Number(day), opening, closing };
  });
}

/** The first of June 2026 is a Monday. */
const clock = (day: number, time: string) => new Date(`2026-06-0${day}T${time}`);

// A period includes its opening and excludes its closing, and its last 30 minutes count as almost
// closed. A night belongs to the day it began: with "1 1800-0200", Monday at 01:45 is shut, as
// that would be Sunday's night. The time "900" lacks a digit, so its slot is ignored.
test.each([
  ["1 1100-1400", 1, "10:59:59", ""],
  ["1 1100-1400", 1, "11:00:00", "open"],
  ["1 1100-1400", 1, "13:29:59", "open"],
  ["1 1100-1400", 1, "13:30:00", "almost closed"],
  ["1 1100-1400", 1, "13:59:59", "almost closed"],
  ["1 1100-1400", 1, "14:00:00", ""],
  ["1 1100-1400", 2, "12:00:00", ""],
  ["1 -, 1 1800-2200", 1, "19:00:00", "open"],
  ["7 0000-2400", 7, "23:29:59", "open"],
  ["7 0000-2400", 7, "23:30:00", "almost closed"],
  ["1 1800-0200", 1, "23:45:00", "open"],
  ["1 1800-0200", 1, "01:45:00", ""],
  ["1 1800-0200", 2, "01:29:59", "open"],
  ["1 1800-0200", 2, "01:30:00", "almost closed"],
  ["1 1800-0200", 2, "02:00:00", ""],
  ["7 1800-0200", 1, "01:00:00", "open"],
  ["1 900-1400", 1, "12:00:00", ""],
])("a store with the hours %s is, on day %i at %s: %p", (text, day, time, expected) => {
  const hours = read(text);
  const now = clock(day, time);
  const isOpen = OpeningHoursHelper.isStoreOpen(hours, now) && "open";
  expect(isOpen || (OpeningHoursHelper.isAlmostClosed(hours, now) && "almost closed") || "").toBe(expected);
});

// Openings come from today's slots alone, closings also from last night. So at 01:45 the answer is
// 11:00 and 02:00; at 02:00 sharp the night is over and the closing is 14:00. Once everything has
// passed, the last slot of the day answers.
test.each([
  ["1 1100-1400, 1 1800-2200", "10:00", "11:00", "14:00"],
  ["1 1100-1400, 1 1800-2200", "15:00", "18:00", "22:00"],
  ["1 1100-1400, 1 1800-2200", "23:00", "18:00", "22:00"],
  ["1 0800-1000, 1 1200-1800, 1 1900-2200", "20:00", "19:00", "22:00"],
  ["2 0900-1000, 1 1100-1400", "15:00", "11:00", "14:00"],
  ["7 1800-0200, 1 1100-1400", "01:45", "11:00", "02:00"],
  ["7 1800-0200, 1 1100-1400", "02:00", "11:00", "14:00"],
  ["1 -", "15:00", undefined, undefined],
  ["2 1100-1400", "12:00", undefined, undefined],
])(
  "with the hours %s, a store at %s on a Monday opens at %s and closes at %s",
  (text, time, opens, closes) => {
    const hours = read(text);
    expect(OpeningHoursHelper.whatTimeItOpens(hours, clock(1, time))).toBe(opens);
    expect(OpeningHoursHelper.whatTimeItClose(hours, clock(1, time))).toBe(closes);
  },
);

// In Belgium the clocks skip from 02:00 to 03:00 on Sunday 29 March 2026. Setting the hour on that
// day and only then moving to Monday would give 03:00, and 01:45 would no longer lie in the last
// half hour.
test("a bar closes on time in the night after the clocks have passed over that hour", () => {
  const hours = read("7 1800-0200");
  const [before, after] = ["01:45", "02:15"].map((time) =>
    OpeningHoursHelper.isAlmostClosed(hours, new Date(`2026-03-30T${time}`)),
  );
  expect([before, after]).toEqual([true, false]);
});

test("the hours of the week and of today, as text", () => {
  startPlatform(() => undefined);
  // Monday has only a slot without times and reads as closed; on Sunday such a slot adds nothing
  // to the real period beside it.
  const hours = read("1 -, 2 0800-1000, 2 1100-1400, 2 1800-2200, 7 1000-2400, 7 -");
  const days = [
    "[generic.closed]",
    "08:00 - 10:00   11:00 - 14:00   18:00 - 22:00",
    "[generic.closed]",
    "[generic.closed]",
    "[generic.closed]",
    "[generic.closed]",
    "10:00 - 24:00",
  ];
  const names = ["monday", "tuesday", "wednesday", "thursday", "friday", "saturday", "sunday"];
  expect(OpeningHoursHelper.openinghoursToText(hours)).toEqual(
    names.map((name, position) => `[generic.${name}] : ${days[position]}`),
  );
  for (const [position, text] of days.entries()) {
    const now = clock(position + 1, "12:00");
    expect(OpeningHoursHelper.getTodayOpeningHoursToText(hours, now)).toBe(text);
    expect(names.findIndex((_name, index) => OpeningHoursHelper.isToday(index, now))).toBe(position);
  }
  expect(OpeningHoursHelper.getTodayOpeningHoursToText(undefined)).toBe("[generic.closed]");
  // Both 0 and 7 are Sunday, and 8 lies past the list, which gives an empty text.
  expect([0, 7, 8].map(OpeningHoursHelper.getTranslations)).toEqual([
    "[generic.sunday]",
    "[generic.sunday]",
    "",
  ]);
});
