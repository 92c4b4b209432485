import { Application, type ContentViewModel, Managers } from "framework";
import type { MapPlace } from "../Services/records";
import { AppConstants } from "./AppConstants";
import { StorageKeys } from "./StorageKeys";

/** Leaves a details sheet for the map, which then shows this one place. */
export function showOnMap(
  sheet: Pick<ContentViewModel, "navigateToModulePage" | "closePopUp">,
  place: Partial<MapPlace> | undefined,
) {
  // The map looks for the place as soon as it is drawn: so the place is on its way before.
  Application.current.resolve(Managers.STORAGE_MANAGER).store(StorageKeys.ITEM_SEE_ON_MAP, place);
  sheet.navigateToModulePage(AppConstants.Map, "main");
  sheet.closePopUp();
}
