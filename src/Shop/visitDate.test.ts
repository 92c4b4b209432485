import { Application } from "framework";
import { remarkOf, resumeVisit, summaryLabel } from "./visitDate";

beforeAll(() => void new Application({}));

/** In Brussels, on a summer's day: two hours ahead of UTC. */
const july = (day: number, time = "00:00") => new Date(`2026-07-${day}T${time}:00`);
const storedOn = (date: Date) => ({ date: date.toISOString(), label: "as stored" });

test.each([
  [
    "a minute before the limit",
    july(14, "15:59"),
    july(14, "09:00"),
    "Billets",
    [14, "as stored", "today", 14],
  ],
  [
    "at the limit",
    july(14, "16:00"),
    july(14, "09:00"),
    "Billets",
    [15, "Mercredi 15 juillet 2026", "tomorrow", 15],
  ],
  [
    "a day gone by, at the limit",
    july(14, "16:00"),
    july(11),
    "Billets",
    [15, "Mercredi 15 juillet 2026", "tomorrow", 15],
  ],
  [
    "parking after the limit",
    july(14, "20:00"),
    july(14),
    "Parking à la journée",
    [14, "as stored", "today", 14],
  ],
  ["next week, after the limit", july(14, "20:00"), july(21), "Billets", [21, "as stored", "", 14]],
  [
    "tomorrow, picked in the morning",
    july(14, "10:00"),
    july(15),
    "Billets",
    [15, "as stored", "tomorrow", 14],
  ],
  [
    "today's midnight, half an hour later",
    july(14, "00:30"),
    july(14),
    "Billets",
    [14, "as stored", "today", 14],
  ],
] as const)("%s", (_case, now, stored, title, [day, label, name, earliest]) => {
  const visit = resumeVisit(storedOn(stored), title, now, 16)!;
  expect(remarkOf(visit.visitDate)).toBe(`2026-07-${day}T00:00:00.000Z`);
  expect(visit).toMatchObject({
    visitDateAsString: label,
    isToday: name === "today",
    isTomorrow: name === "tomorrow",
  });
  expect(visit.minimumDate.getDate()).toBe(earliest);
});

test("there is nothing to resume without a day, or with last night's, which in UTC is still today", () => {
  expect(resumeVisit({}, "Billets", july(14, "17:00"), 16)).toBeUndefined();
  expect(resumeVisit(storedOn(july(13, "22:00")), "Billets", july(14, "00:30"), 16)).toBeUndefined();
});

test.each([
  ["2026-07-14T00:00:00.000Z", storedOn(july(14)), "As stored"],
  ["2026-07-15T00:00:00.000Z", storedOn(july(14, "17:00")), "Mercredi 15 juillet 2026"],
  ["2026-07-15T00:00:00.000Z", {}, "Mercredi 15 juillet 2026"],
  [null, storedOn(july(14)), "As stored"],
  ["no onions", {}, ""],
])("the summary of a basket with the remark %s", (remark, stored, label) => {
  expect(summaryLabel(remark, stored)).toBe(label);
});
