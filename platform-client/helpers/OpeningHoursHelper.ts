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

const readablePeriods = (hours: Hours | undefined, now: Date) =>
  periodsOf(hours, weekday(now)).filter(({ opening, closing }) => isReadable(opening) && isReadable(closing));

const write = (time: string) => `${time.slice(0, 2)}:${time.slice(2)}`;

function writeDay(hours: Hours | undefined, day: number) {
  const periods = periodsOf(hours, day).map(
    ({ opening, closing }) => `${write(opening)} - ${write(closing)}`,
  );
  return periods.length ? periods.join(BETWEEN_PERIODS) : (translate("generic.closed") ?? "");
}

/** The first of the day's times that has not passed yet, else its last one. */
function writeNext(now: Date, hours: Hours | undefined, edge: keyof Period) {
  const times = slotsOf(hours, weekday(now))
    .map((slot) => slot[edge])
    .filter(isReadable);
  const next = times.find((time) => now < timeOn(now, time)) ?? times.at(-1);
  return next && write(next);
}

/**
 * What a store's hours say at this time. A period that runs past midnight counts on the day it begins, and
 * not after midnight.
 */
export class OpeningHoursHelper {
  /** Not in the last half hour before closing: see `isAlmostClosed`. */
  static isStoreOpen(hours?: Hours, now = new Date()) {
    return readablePeriods(hours, now).some(({ opening, closing }) => {
      const opens = timeOn(now, opening);
      const closes = timeOn(now, closing);
      if (closes < opens) closes.setDate(closes.getDate() + 1);
      return now >= opens && now.getTime() < closes.getTime() - LAST_HALF_HOUR;
    });
  }

  static isAlmostClosed(hours?: Hours, now = new Date()) {
    return readablePeriods(hours, now).some(({ closing }) => {
      const remaining = timeOn(now, closing).getTime() - now.getTime();
      return remaining > 0 && remaining <= LAST_HALF_HOUR;
    });
  }

  static whatTimeItClose(hours?: Hours, now = new Date()) {
    return writeNext(now, hours, "closing");
  }

  static whatTimeItOpens(hours?: Hours, now = new Date()) {
    return writeNext(now, hours, "opening");
  }

  static getTodayOpeningHoursToText(hours?: Hours, now = new Date()) {
    return writeDay(hours, weekday(now));
  }

  /** Seven texts, Monday first: "Monday : 10:00 - 14:00   18:00 - 22:00". */
  static openinghoursToText(hours?: Hours) {
    return DAYS.map((name, position) => `${translate(name) ?? ""} : ${writeDay(hours, position + 1)}`);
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
