/*
 * Checks both distance texts: the bare number of kilometres and the translated phrase. The phrase
 * needs the managers, the number does not.
 */
import { Application, Managers, TranslationManager } from "framework";
import { ParkDistanceHelper } from "./ParkDistanceHelper";

const visitor = { latitude: 50.5858, longitude: 3.8895 };
/**
 * The coordinates may be numbers or texts, as in the records; the other fields play no part in the
 * distance.
 */
const at = (Lat: number | string, Long: number | string) => ({ Lat, Long, Slug: "", PinImageUrl: "" });

test.each([
  ["here", at(50.5858, 3.8895), "0.0"],
  ["a degree to the north", at(51.5858, 3.8895), "111.2"],
  ["a position sent as text", at("50.5968", "3.8895"), "1.2"],
  ["a place without a position", at("", ""), undefined],
])("%s", (_, place, kilometres) => {
  expect(ParkDistanceHelper.kilometresFrom(visitor, place)).toBe(kilometres);
});

// 2040 metres round to "2.0" and lose the zero, while 2500 keep their "2.5".
test.each([
  [undefined, "null"],
  [-1, "null"],
  [999, "tout près"],
  [2040, "à 2 km"],
  [2500, "à 2.5 km"],
  [10_000, "à 10 km"],
])("%s metres are told as “%s”", (metres, text) => {
  const translations = new TranslationManager({
    "distance.less.one": { "fr-BE": "tout près" },
    "prefix.distance": { "fr-BE": "à {1} km" },
  });
  const managers = new Map<string, unknown>([
    [Managers.TRANSLATION_MANAGER, translations],
    [Managers.LANGUAGE_MANAGER, { language: "fr-BE" }],
  ]);
  // Must come before `init`, which fetches both managers from the current application and keeps
  // them for the calls that follow.
  Application.current = { resolve: (key: string) => managers.get(key) } as unknown as Application;
  ParkDistanceHelper.init();
  expect(ParkDistanceHelper.MetersToTextsConverters(metres)).toBe(text);
});
