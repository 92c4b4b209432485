import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import type { OpeningHour } from "../../Services/records";
import { AppConstants } from "../AppConstants";
import { StorageKeys } from "../StorageKeys";
import type { DetailedPlace, ItemDetailsPopUpProps, ItemDetailsPopUpState } from "./ItemDetailsPopUp";

export class ItemDetailsPopUpViewModel extends ContentViewModel<
  ItemDetailsPopUpProps,
  ItemDetailsPopUpState
> {
  constructor(view: ContentView<ItemDetailsPopUpProps, ItemDetailsPopUpState>) {
    super(view);
    this.initialState({ item: this.props().element ?? this.parameters<DetailedPlace>() });
  }

  navigateToMap() {
    // The map reads the place as soon as it is drawn: so the place is on its way before.
    Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .store(StorageKeys.ITEM_SEE_ON_MAP, this.state().item);
    this.navigateToModulePage(AppConstants.Map, "main");
    this.closePopUp();
  }

  navigateToList() {
    this.props().closePopup();
  }

  /** "De 10:00 à 17:00 : note", or "A 14:00" for a slot without an end. */
  hours({ StartHour, EndHour, Info }: OpeningHour) {
    const withoutSeconds = (hour: string) => hour.slice(0, -3);
    const start = withoutSeconds(StartHour);
    const end = withoutSeconds(EndHour);
    if (end === "00:00") return `${this.translate("list.hour.at")} ${start} `;
    const note = Info?.Text ? ` : ${Info.Text} ` : "";
    return `${this.translate("list.hour.from")} ${start} ${this.translate("list.hour.to")} ${end}${note}`;
  }
}
