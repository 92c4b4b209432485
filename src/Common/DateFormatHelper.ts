/*
 * Turns dates into the texts and comparisons the pages need. The public methods first pass what
 * they get through `toDate`, so a text and a `Date` for the same local day give the same result.
 * The names of days and months follow the app's language, looked up anew for each text.
 */
import { Application, Managers } from "framework";

/**
 * Sunday comes first in all three lists because `getDay()` counts from 0 on Sunday. The month
 * lists likewise start at January for `getMonth()`.
 */
const weekday = ["dimanche", "lundi", "mardi", "mercredi", "jeudi", "vendredi", "samedi"];
const weekdayNL = ["zondag", "maandag", "dinsdag", "woensdag", "donderdag", "vrijdag", "zaterdag"];
const weekdayEN = ["Sunday", "Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"];
const monthNames =
  "janvier février mars avril mai juin juillet aout septembre octobre novembre décembre".split(" ");
const monthNamesNL =
  "januari februari maart april mei juni juli augustus september oktober november december".split(" ");
const monthNamesEN =
  "January February March April May June July August September October November December".split(" ");

/** A day without a time, which the phone would otherwise read as midnight in Greenwich. */
const BARE_DAY = /^\d{4}-\d{2}-\d{2}$/;

const withZero = (value: number) => String(value).padStart(2, "0");

/** Dates as the park shows them, on the phone's clock. Texts without an offset are local times. */
export class DateFormatHelper {
  static weekday = weekday;
  static weekdayNL = weekdayNL;
  static weekdayEN = weekdayEN;
  static monthNames = monthNames;
  static monthNamesNL = monthNamesNL;
  static monthNamesEN = monthNamesEN;

  /**
   * Adding a time without an offset makes a bare day local; otherwise "2024-03-05" would be 4
   * March on a phone west of Greenwich. Other texts are parsed as they stand, and a `Date` is
   * copied, so the caller's own is never changed.
   */
  static toDate(date: Date | string) {
    return new Date(typeof date === "string" && BARE_DAY.test(date) ? `${date}T00:00:00` : date);
  }

  /** "05/03/2024" */
  static dateToString(date: Date | string) {
    const local = DateFormatHelper.toDate(date);
    return [withZero(local.getDate()), withZero(local.getMonth() + 1), local.getFullYear()].join("/");
  }

  /** "mardi 05 mars 2024" */
  static dateToStringWithDay(date: Date | string) {
    const local = DateFormatHelper.toDate(date);
    const [weekdays, months] = DateFormatHelper.namesOfNow();
    const day = withZero(local.getDate());
    return `${weekdays[local.getDay()]} ${day} ${months[local.getMonth()]} ${local.getFullYear()}`;
  }

  static areSameDates(one: Date | string, other: Date | string) {
    return DateFormatHelper.toDate(one).toDateString() === DateFormatHelper.toDate(other).toDateString();
  }

  /** In whole years. */
  static calculateAge(birthDate: Date | string, now = new Date()) {
    const birth = DateFormatHelper.toDate(birthDate);
    const months = now.getMonth() - birth.getMonth();
    // The difference in years is one too many until the birthday has come. Born on 5 March 2014,
    // on 4 March 2024: the months are equal and 4 < 5, so 10 becomes 9.
    const isBeforeBirthday = months < 0 || (months === 0 && now.getDate() < birth.getDate());
    return now.getFullYear() - birth.getFullYear() - (isBeforeBirthday ? 1 : 0);
  }

  /**
   * French serves every language code that holds neither "nl" nor "en".
   */
  private static namesOfNow() {
    const code = Application.current.resolve(Managers.LANGUAGE_MANAGER).language.toLowerCase();
    if (code.includes("nl")) return [weekdayNL, monthNamesNL];
    return code.includes("en") ? [weekdayEN, monthNamesEN] : [weekday, monthNames];
  }
}
