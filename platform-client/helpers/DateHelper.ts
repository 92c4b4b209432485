import { translate } from "framework";

/** Phones differ in reading more than three decimals of a second, and the platform writes up to seven. */
const DECIMALS = /(\.\d{3})\d+/;
const TIME_WITHOUT_ZONE = /T[\d:.]+$/;

/** The platform writes UTC without saying so. */
export function readDate(text: string) {
  const shortened = text.replace(DECIMALS, "$1");
  return new Date(TIME_WITHOUT_ZONE.test(shortened) ? `${shortened}Z` : shortened);
}

export class DateHelper {
  /** Day, month and year on the phone's clock, then the time: "01/03/2026 at 00:30". */
  static changeDate(date: Date | string, withHour = true) {
    const { addAZero } = DateHelper;
    const local = typeof date === "string" ? readDate(date) : date;
    const day = [addAZero(local.getDate()), addAZero(local.getMonth() + 1), local.getFullYear()].join("/");
    if (!withHour) return day;
    const at = translate("generic.at.hour");
    return `${day} ${at} ${addAZero(local.getHours())}:${addAZero(local.getMinutes())}`;
  }

  static addAZero(value: number) {
    return value < 10 ? `0${value}` : value;
  }
}
