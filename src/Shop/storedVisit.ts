/*
 * Keeps the chosen day and its label in the app's storage under two separate keys, read and
 * written one after the other, the date first.
 */
import { Application, Managers } from "framework";
import { StorageKeys } from "../Common/StorageKeys";
import type { StoredVisit, Visit } from "./visitDate";

/**
 * Resolved at each call, so importing this needs no application yet.
 */
const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export const fetchVisit = async (): Promise<StoredVisit> => ({
  date: await storage().fetch<string>(StorageKeys.SELECTED_DATE),
  label: await storage().fetch<string>(StorageKeys.SELECTED_DATE_STRING),
});

export async function storeVisit(visit: Pick<Visit, "visitDate" | "visitDateAsString">) {
  await storage().store(StorageKeys.SELECTED_DATE, visit.visitDate);
  await storage().store(StorageKeys.SELECTED_DATE_STRING, visit.visitDateAsString);
}
