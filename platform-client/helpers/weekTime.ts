/** How the platform writes a time of the week: Monday is 1 and Sunday 7, and a time of day is HHMM. */

export const weekday = (date: Date) => date.getDay() || 7;

/** 2400 is the midnight that ends the date. */
export function timeOn(date: Date, time: string) {
  const result = new Date(date);
  result.setHours(Number.parseInt(time.slice(0, 2), 10), Number.parseInt(time.slice(2), 10), 0, 0);
  return result;
}
