/** Shares the form's entries out over its pages, in their order. The page of the consents gets none. */
export function entriesByPage<Entry>(pages: { numberitem?: number }[], entries: Entry[]): Entry[][] {
  let taken = 0;
  return pages.map(({ numberitem = 0 }) => {
    taken += numberitem;
    return entries.slice(taken - numberitem, taken);
  });
}
