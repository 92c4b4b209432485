// Days as the visitor's calendar has them. At midnight in Belgium it is still the day before in UTC, so a day is
// never taken from a date's UTC fields.

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

/** The same time of day, also over a change of the clocks. */
export function dayAfter(date: Date) {
  const next = new Date(date);
  next.setDate(next.getDate() + 1);
  return next;
}

/** The local day at this hour of UTC, as the platform reads days: "2026-07-14T00:00:00.000Z". */
export const dayInUtc = (date: Date, hour: number) =>
  new Date(Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), hour)).toISOString();
