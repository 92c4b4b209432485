/*
 * Checks, with a reach of 2, that windows stay within the existing pages, even for a page past the
 * end.
 */
import { pageWindow } from "./pageWindow";

test.each([
  [1, 0, [0]],
  [3, 2, [0, 1, 2]],
  [7, 2, [1, 2, 3, 4, 5]],
  [40, 0, [0, 1, 2, 3, 4]],
  [40, 20, [19, 20, 21, 22, 23]],
  [40, 37, [35, 36, 37, 38, 39]],
  [2, 9, [0, 1]],
])("of %i pages, at page %i, these have a button: %j", (count, page, pages) => {
  expect(pageWindow(count, page, 2)).toEqual(pages);
});
