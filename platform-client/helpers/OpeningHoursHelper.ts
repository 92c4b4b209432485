import { translate } from "framework";
import type { StoreOpeningHour } from "../records/ordering";
import { timeOn, weekday } from "./weekTime";

type Hours = StoreOpeningHour[] | null;
type Period = { opening: string; closing: string };

const LAST_HALF_HOUR = 30 * 60_000;
const BETWEEN_PERIODS = "   ";
const DAYS = [
  "generic.monday",
  "generic.tuesday",
  "generic.wednesday",
  "generic.thursday",
  "generic.friday",
  "generic.saturday",
  "generic.sunday",
];

const slotsOf = (hours: Hours = [], day: number) => hours?.filter((slot) => slot.day === day) ?? [];

/** A slot without its times marks a closed day. */
function periodsOf(hours: Hours | undefined, day: number) {
  const isPeriod = (slot: StoreOpeningHour): slot is StoreOpeningHour & Period =>
    !!slot.opening && !!slot.closing;
  return slotsOf(hours, day).filter(isPeriod);
}

const isReadable = (time?: string | null): time is string => time?.length === 4;

/** The periods that begin on this date. One that closes before it opens runs past midnight. */
function periodsFrom(hours: Hours | undefined, date: Date) {
  return periodsOf(hours, weekday(date))
    .filter(({ opening, closing }) => isReadable(opening) && isReadable(closing))
    .map(({ opening, closing }) => {
      const lastDay = new Date(date);
      // Before the hour is set, which the clocks may pass over on the first of the two days.
      if (closing < opening) lastDay.setDate(date.getDate() + 1);
      return { opens: timeOn(date, opening), closes: timeOn(lastDay, closing), closing };
    });
}

/** Today's, after what is left of the night that began yesterday. */
function periodsAt(hours: Hours | undefined, now: Date) {
  const yesterday = new Date(now);
  yesterday.setDate(now.getDate() - 1);
  const night = periodsFrom(hours, yesterday).filter(({ closes }) => now < closes);
  return [...night, ...periodsFrom(hours, now)];
}

const write = (time: string) => `${time.slice(0, 2)}:${time.slice(2)}`;

function writeDay(hours: Hours | undefined, day: number) {
  const periods = periodsOf(hours, day).map(
    ({ opening, closing }) => `${write(opening)} - ${write(closing)}`,
  );
  return periods.length ? periods.join(BETWEEN_PERIODS) : translate("generic.closed");
}

/** What a store's hours say at this time. The texts of a day hold what begins on it. */
export class OpeningHoursHelper {
  /** Not in the last half hour before closing: see `isAlmostClosed`. */
  static isStoreOpen(hours?: Hours, now = new Date()) {
    return periodsAt(hours, now).some(
      ({ opens, closes }) => now >= opens && now.getTime() < closes.getTime() - LAST_HALF_HOUR,
    );
  }

  static isAlmostClosed(hours?: Hours, now = new Date()) {
    return periodsAt(hours, now).some(({ closes }) => {
      const remaining = closes.getTime() - now.getTime();
      return remaining > 0 && remaining <= LAST_HALF_HOUR;
    });
  }

  /** The first closing that has not passed yet, else the day's last one. */
  static whatTimeItClose(hours?: Hours, now = new Date()) {
    const periods = periodsAt(hours, now);
    const next = periods.find(({ closes }) => now < closes) ?? periods.at(-1);
    return next && write(next.closing);
  }

  /** The first of the day's openings that has not passed yet, else its last one. */
  static whatTimeItOpens(hours?: Hours, now = new Date()) {
    const openings = slotsOf(hours, weekday(now))
      .map(({ opening }) => opening)
      .filter(isReadable);
    const next = openings.find((time) => now < timeOn(now, time)) ?? openings.at(-1);
    return next && write(next);
  }

  static getTodayOpeningHoursToText(hours?: Hours, now = new Date()) {
    return writeDay(hours, weekday(now));
  }

  /** Seven texts, Monday first: "Monday : 10:00 - 14:00   18:00 - 22:00". */
  static openinghoursToText(hours?: Hours) {
    return DAYS.map((name, position) => `${translate(name)} : ${writeDay(hours, position + 1)}`);
  }

  /** The name of a day. Sunday may be 0 too. */
  static getTranslations(day: number) {
    const name = DAYS[(day || 7) - 1];
    return (name && translate(name)) || "";
  }

  /** Positions are those of the week's texts. */
  static isToday(position: number, now = new Date()) {
    return position + 1 === weekday(now);
  }
}
