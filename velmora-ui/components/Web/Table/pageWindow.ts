/** The pages that get a button each, of `count`: `2 * reach + 1` of them, most of which lie after `page`. */
export function pageWindow(count: number, page: number, reach: number) {
  const size = 2 * reach + 1;
  const first = Math.max(0, Math.min(page + 1 - reach, count - size));
  return Array.from({ length: Math.min(size, count) }, (_, index) => first + index);
}
