// The day that the visitor has picked. It counts until the basket holds something for a day, and has one of its own.
import { Application, Managers } from "framework";
import { startOfDay } from "../Common/calendarDay";
import { DateFormatHelper } from "../Common/DateFormatHelper";
import { StorageKeys } from "../Common/StorageKeys";
import { fetchOpenBasket } from "./openBasket";
import { dayText } from "./visitDate";

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

/** The open basket may still be on its way from the platform: its day is known before. */
export async function fetchPickedDay() {
  const day = (await fetchOpenBasket())?.day ?? (await storage().fetch<string>(StorageKeys.SELECTED_DATE));
  return day ? startOfDay(DateFormatHelper.toDate(day)) : undefined;
}

export const keepPickedDay = (day: Date) => storage().store(StorageKeys.SELECTED_DATE, dayText(day));
