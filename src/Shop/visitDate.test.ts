/*
 * Checks how the day of a visit is chosen, stored, and read back from a basket's remark. The
 * moment and the limit hour are passed in, so the results do not hang on when the tests run,
 * though the dates are built in the local time zone.
 */
import { Application, LanguageManager, Managers, TranslationManager } from "framework";
import type { BaseProduct } from "platform-client";
import { Translations } from "../Common/translations";
import { fetchPickedDay, keepPickedDay } from "./pickedDay";
import { dayOfBasket, remarkOf, resumeVisit } from "./visitDate";

beforeAll(() => {
  const application = new Application({});
  application.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE", "nl-BE"]));
  application.register(Managers.TRANSLATION_MANAGER, new TranslationManager(Translations));
});

/** In Brussels, on a summer's day: two hours ahead of UTC. */
const july = (day: number, time = "00:00") => new Date(`2026-07-${day}T${time}:00`);

// The last column holds the day of the visit, its name and the earliest day on offer. At 16:00
// tickets start on the 15th, so a chosen 14th becomes the 15th; parking still starts on the 14th
// and keeps it.
test.each([
  ["a minute before the limit", july(14, "15:59"), july(14), "Billets", [14, "today", 14]],
  ["at the limit", july(14, "16:00"), july(14), "Billets", [15, "tomorrow", 15]],
  ["at the limit, nothing picked", july(14, "16:00"), undefined, "Billets", [15, "tomorrow", 15]],
  ["a day gone by, at the limit", july(14, "16:00"), july(11), "Billets", [15, "tomorrow", 15]],
  ["a day gone by, in the morning", july(14, "09:00"), july(13), "Billets", [14, "today", 14]],
  ["parking after the limit", july(14, "20:00"), july(14), "Parking à la journée", [14, "today", 14]],
  ["next week, after the limit", july(14, "20:00"), july(21), "Billets", [21, "", 15]],
  ["parking next week, after the limit", july(14, "20:00"), july(21), "Parking à la journée", [21, "", 14]],
  ["tomorrow, picked in the morning", july(14, "10:00"), july(15), "Billets", [15, "tomorrow", 14]],
] as const)("%s", (_case, now, picked, title, [day, name, earliest]) => {
  const visit = resumeVisit(picked, [title], now, 16);
  // Local midnight of the 14th is 22:00 UTC on the 13th, yet the remark must carry the 14th.
  expect(remarkOf(visit.visitDate)).toBe(`2026-07-${day}T00:00:00.000Z`);
  expect(visit).toMatchObject({ isToday: name === "today", isTomorrow: name === "tomorrow" });
  expect(visit.minimumDate.getDate()).toBe(earliest);
});

test("a picked day is stored without a time, and a moment stored by an earlier version is understood", async () => {
  await keepPickedDay(july(14));
  expect(localStorage.SELECTED_DATE).toBe('"2026-07-14"');
  expect(await fetchPickedDay()).toEqual(july(14));
  // Half past midnight is written as 22:30 UTC on the 14th, so cutting the date out of the text
  // would give a day too early.
  localStorage.SELECTED_DATE = JSON.stringify(july(15, "00:30"));
  expect(await fetchPickedDay()).toEqual(july(15));
});

test.each([
  ["2026-07-14T00:00:00.000Z", "Entrée adulte", july(14)],
  ["2026-07-14T00:00:00.000Z", "Parking 1 jour (voiture)", july(14)],
  // Filled before the app spoke French.
  ["2026-07-14T00:00:00.000Z", "Dagticket volwassene", july(14)],
  ["2026-07-14T00:00:00.000Z", "Carte membre adulte", undefined],
  ["2026-07-14T00:00:00.000Z", "Carte membre parking (1 an)", undefined],
  ["no onions", "Entrée adulte", undefined],
  [null, "Entrée adulte", undefined],
])("the day of a basket with the remark %s and %s", (remark, title, day) => {
  // A date in the remark is not enough: the basket must also hold a product that has a day.
  expect(dayOfBasket({ remark, products: [{ title } as BaseProduct] })).toEqual(day);
});
