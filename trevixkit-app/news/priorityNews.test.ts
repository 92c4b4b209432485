/*
 * Checks which news items stand before which block of the home, and which heading their notes
 * give.
 */
import type { NewsItem } from "platform-client";
import { NewsHelper } from "../Common/Helpers/NewsHelper";
import { notesOf } from "./newsText";
import { priorityNewsBefore } from "./priorityNews";

test("a rank gives its place among four blocks; from 99 on, and below 1, none", () => {
  const places = () => [0, 1, 2, 3].map((place) => priorityNewsBefore(place, 4).map(({ id }) => id));
  expect(places()).toEqual([[], [], [], []]);
  // The first expectation has to come before this call, as it covers the state in which no
  // priorities are set.
  NewsHelper.setNewsPriority(
    [98, 3, 99, 1, 4, 0.5].map((rank) => ({ id: rank, isPriority: rank }) as NewsItem),
  );
  // Before the first of four blocks stand the ranks from 4 to below 99; the places after it start
  // at 3, 2 and 1. No item here has rank 2, so the third place stays empty.
  expect(places()).toEqual([[98, 4], [3], [], [1]]);
});

// A note runs from the first opening bracket of a line to its last closing one, so words between
// two notes join the heading. Notes from separate lines are joined by a comma.
test.each([
  ["[Birth] Twins.\nCome and see.", "Birth"],
  ["[Birth] Twins.\n[Today] Come.", "Birth,Today"],
  ["[Birth] of [twins] today", "Birth of twins"],
  ["No [end\nof it]", ""],
])("the heading of %j is %j", (description, heading) => {
  expect(notesOf(description)).toBe(heading);
});
