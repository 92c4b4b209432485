/*
 * Picks the animal that a details popup shows and handles the ways out of it, to the map or back
 * to the list.
 */
import { type ContentView, ContentViewModel } from "framework";
import { showOnMap } from "../Common/showOnMap";
import { contentLanguage } from "../Services/contentLanguage";
import type { Animal, LocalizedText } from "../Services/records";
import type { AnimalDetailsPopUpProps, AnimalDetailsPopUpState } from "./AnimalDetailsPopUp";

export class AnimalDetailsPopUpViewModel extends ContentViewModel<
  AnimalDetailsPopUpProps,
  AnimalDetailsPopUpState
> {
  constructor(view: ContentView<AnimalDetailsPopUpProps, AnimalDetailsPopUpState>) {
    super(view);
    // Settled once, on construction: the prop wins, then the parameters, and the empty record
    // keeps state().animal defined for navigateToMap.
    this.initialState({ animal: this.props().animal ?? this.parameters<Animal>() ?? {} });
  }

  textOf(text?: LocalizedText) {
    return text?.[`Text${contentLanguage()}`];
  }

  navigateToMap() {
    showOnMap(this, this.state().animal);
  }

  navigateToList() {
    this.props().closePopup();
  }
}
