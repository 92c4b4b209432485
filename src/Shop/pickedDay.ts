// The day that the visitor has picked. It counts until the basket holds something for a day, and has one of its own.
import { Application, Managers } from "framework";
import { startOfDay } from "../Common/calendarDay";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { StorageKeys } from "../Common/StorageKeys";
import { remarkOf } from "./visitDate";

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export async function fetchPickedDay() {
  const stored = await storage().fetch<string>(StorageKeys.SELECTED_DATE);
  return stored ? startOfDay(DateFormatHelper.toDate(stored)) : undefined;
}

/** "2026-07-14": it stays the same day when the phone changes its time zone. */
export const storePickedDay = (day: Date) =>
  storage().store(StorageKeys.SELECTED_DATE, remarkOf(day).slice(0, 10));
