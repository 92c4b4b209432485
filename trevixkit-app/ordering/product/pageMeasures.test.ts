/*
 * Checks the indicator's measures for three pages in a window 400 wide, with and without the
 * points between pages.
 */
import { getLeftPosition, getPagesBetweenWidth, getWidthBetweenPages } from "./pageMeasures";

test("an indicator has a point for each page, and one between each two", () => {
  expect(getPagesBetweenWidth(3, 400)).toEqual([0, 200, 400, 600, 800]);
  expect(getWidthBetweenPages(3)).toEqual([9, 19, 9, 19, 9]);
  expect(getPagesBetweenWidth(3, 400, true)).toEqual([0, 400, 800]);
  // The first dot: 400 / 2 + 19 * 0 - 24 = 176.
  expect(getLeftPosition(3, 400)).toEqual([176, 195, 214]);
});
