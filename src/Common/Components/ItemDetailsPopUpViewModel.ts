/*
 * Holds the place a details popup shows and answers its buttons: one closes the popup, the other
 * hands the place to the map.
 */
import { type ContentView, ContentViewModel } from "framework";
import type { OpeningHour } from "../../Services/records";
import { hoursText } from "../openingHours";
import { showOnMap } from "../showOnMap";
import type { DetailedPlace, ItemDetailsPopUpProps, ItemDetailsPopUpState } from "./ItemDetailsPopUp";

export class ItemDetailsPopUpViewModel extends ContentViewModel<
  ItemDetailsPopUpProps,
  ItemDetailsPopUpState
> {
  constructor(view: ContentView<ItemDetailsPopUpProps, ItemDetailsPopUpState>) {
    super(view);
    // Settled once at construction: an element wins, and the page's parameters count only where it
    // is null or undefined.
    this.initialState({ item: this.props().element ?? this.parameters<DetailedPlace>() });
  }

  navigateToMap() {
    showOnMap(this, this.state().item);
  }

  navigateToList() {
    this.props().closePopup();
  }

  hours(slot: OpeningHour) {
    return hoursText(slot, (key) => this.translate(key));
  }
}
