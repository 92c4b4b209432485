/*
 * Registers the two pages of the animals module under their names, with the wall as the entry
 * point.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { AppConstants } from "../Common/AppConstants";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";
import { AnimalDetailsPopUp } from "./AnimalDetailsPopUp";
import { AnimalsView } from "./AnimalsView";

export class AnimalsShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    // The view model's class stands further down; that works since this line runs on construction,
    // after the whole module has been evaluated.
    this.bind(new AnimalsShellViewModel(this), new ModuleShellStyle(this));
  }
}

class AnimalsShellViewModel extends ContentShellViewModel {
  constructor(view: AnimalsShell) {
    super(view);
    this.registerEntryPoint("main");
    this.register(<AnimalsView backhandler />, "main");
    // Given no animal here, so its view model falls back to the parameters.
    this.register(<AnimalDetailsPopUp />, "details");
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Animals;
  }
}
