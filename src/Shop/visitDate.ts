import type { Basket } from "platform-client";
import { dayAfter, dayInUtc, startOfDay } from "../Common/calendarDay";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { isDatedProduct } from "./productKinds";

const { areSameDates, dateToStringWithDay, toDate } = DateFormatHelper;

export interface Visit {
  visitDate: Date;
  visitDateAsString: string;
  isToday: boolean;
  isTomorrow: boolean;
  /** The earliest day that the calendar offers. */
  minimumDate: Date;
}

/** "Mardi 14 juillet 2026" */
export function dayLabel(day: Date) {
  const label = dateToStringWithDay(day);
  return label.charAt(0).toUpperCase() + label.slice(1);
}

/** A visit on this day, as the page shows it. */
export const visitOn = (visitDate: Date, now: Date) => ({
  visitDate,
  visitDateAsString: dayLabel(visitDate),
  isToday: areSameDates(now, visitDate),
  isTomorrow: areSameDates(dayAfter(now), visitDate),
});

const isParking = (title: string) => title.toLowerCase().includes("parking");

/** Of what has these titles. From `limitHour` on, today is sold for parking only. */
export function firstDayOnSale(titles: string[], now: Date, limitHour: number) {
  const today = startOfDay(now);
  return now.getHours() < limitHour || titles.every(isParking) ? today : dayAfter(today);
}

/** The visit for which a page of these titles sells: on the day chosen before, unless that is not sold any more. */
export function resumeVisit(chosen: Date | undefined, titles: string[], now: Date, limitHour: number): Visit {
  const first = firstDayOnSale(titles, now, limitHour);
  return { ...visitOn(chosen && chosen > first ? chosen : first, now), minimumDate: first };
}

/** The platform reads the day of the visit from the basket's remark. */
export const remarkOf = (visitDate: Date) => dayInUtc(visitDate, 0);

/** "2026-07-14": it stays the same day when the phone changes its time zone. */
export const dayText = (day: Date) => remarkOf(day).slice(0, 10);

/** The day for which the basket is bought. Nothing while it holds only what has no day, such as passes. */
export function dayOfBasket({ products, remark }: Pick<Basket, "products" | "remark">) {
  const day = remark?.match(/^\d{4}-\d\d-\d\d(?=T)/)?.[0];
  return day && products.some(isDatedProduct) ? toDate(day) : undefined;
}

/** Nobody can use it any more. */
export function isForPastDay(basket: Pick<Basket, "products" | "remark">, now = new Date()) {
  const day = dayOfBasket(basket);
  return day !== undefined && day < startOfDay(now);
}
