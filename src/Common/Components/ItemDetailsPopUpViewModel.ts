import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import type { OpeningHour } from "../../Services/records";
import { AppConstants } from "../AppConstants";
import { hoursText } from "../openingHours";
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

  hours(slot: OpeningHour) {
    return hoursText(slot, (key) => this.translate(key));
  }
}
