/** Measures for the dots of a page indicator, from the number of pages and the window's width. */

const perPage = (count: number, measure: (page: number) => number) =>
  Array.from({ length: count }, (_, page) => measure(page));

/** Puts a value between each two of the list. */
const withBetween = (values: number[], between: (before: number) => number) =>
  values.flatMap((value, page) => (page < values.length - 1 ? [value, between(value)] : [value]));

export const getPagesWidth = (count: number, width: number) => perPage(count, (page) => page * width);

export function getPagesBetweenWidth(count: number, width: number, pagesOnly = false) {
  const starts = getPagesWidth(count, width);
  return pagesOnly ? starts : withBetween(starts, (start) => start + width / 2);
}

export function getWidthBetweenPages(count: number, pagesOnly = false) {
  const dots = perPage(count, () => 9);
  return pagesOnly ? dots : withBetween(dots, () => 19);
}

export const getLeftPosition = (count: number, width: number) =>
  perPage(count, (page) => width / 2 + 19 * page - 24);
