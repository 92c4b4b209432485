import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import { AppConstants } from "../Common/AppConstants";
import { StorageKeys } from "../Common/StorageKeys";
import { contentLanguage } from "../Services/contentLanguage";
import type { Animal, LocalizedText } from "../Services/records";
import type { AnimalDetailsPopUpProps, AnimalDetailsPopUpState } from "./AnimalDetailsPopUp";

export class AnimalDetailsPopUpViewModel extends ContentViewModel<
  AnimalDetailsPopUpProps,
  AnimalDetailsPopUpState
> {
  constructor(view: ContentView<AnimalDetailsPopUpProps, AnimalDetailsPopUpState>) {
    super(view);
    this.initialState({ animal: this.props().animal ?? this.parameters<Animal>() ?? {} });
  }

  textOf(text?: LocalizedText) {
    return text?.[`Text${contentLanguage()}`];
  }

  navigateToMap() {
    // The map reads the animal as soon as it is drawn: so the animal is on its way before.
    Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .store(StorageKeys.ITEM_SEE_ON_MAP, this.state().animal);
    this.navigateToModulePage(AppConstants.Map, "main");
    this.closePopUp();
  }

  navigateToList() {
    this.props().closePopup();
  }
}
