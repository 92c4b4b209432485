import { dayAfter, dayInUtc, startOfDay } from "../Common/calendarDay";
import { DateFormatHelper } from "../Common/DateFormatHelper";

const { areSameDates, toDate } = DateFormatHelper;

/** The day of the visit as the storage keeps it. */
export interface StoredVisit {
  date?: string;
  label?: string;
}

export interface Visit {
  visitDate: Date;
  visitDateAsString: string;
  isToday: boolean;
  isTomorrow: boolean;
  /** The earliest day that the calendar offers. */
  minimumDate: Date;
}

const capitalised = (label: string) => label.charAt(0).toUpperCase() + label.slice(1);

/** A visit on this day, as the page shows it. */
export const visitOn = (
  visitDate: Date,
  now: Date,
  label = DateFormatHelper.dateToStringWithDay(visitDate),
) => ({
  visitDate,
  visitDateAsString: label,
  isToday: areSameDates(now, visitDate),
  isTomorrow: areSameDates(dayAfter(now), visitDate),
});

/**
 * What becomes of the stored day in a sub-category of this title. From `limitHour` on, today is sold for parking
 * only. Gives nothing when no day is stored, or one that has passed.
 */
export function resumeVisit(
  stored: StoredVisit,
  title: string,
  now: Date,
  limitHour: number,
): Visit | undefined {
  if (!stored.date) return undefined;
  const date = toDate(stored.date);
  const tomorrow = dayAfter(now);
  if (date < tomorrow && now.getHours() >= limitHour && !title.toLowerCase().includes("parking")) {
    const label = capitalised(DateFormatHelper.dateToStringWithDay(tomorrow));
    return { ...visitOn(tomorrow, now, label), minimumDate: tomorrow };
  }
  return date >= startOfDay(now) ? { ...visitOn(date, now, stored.label), minimumDate: now } : undefined;
}

/** The platform reads the day of the visit from the basket's remark. */
export const remarkOf = (visitDate: Date) => dayInUtc(visitDate, 0);

/** The day that the basket is sold for, as its summary names it. The remark holds over the storage. */
export function summaryLabel(remark: string | null | undefined, { date, label }: StoredVisit) {
  const day = remark?.match(/^\d{4}-\d\d-\d\d(?=T)/)?.[0];
  const isStoredDay = date && label && day && areSameDates(day, date);
  return capitalised(day && !isStoredDay ? DateFormatHelper.dateToStringWithDay(day) : (label ?? ""));
}
