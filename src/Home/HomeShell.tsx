/*
 * Sets up the home module: the shell binds a view model that registers the feed as the entry
 * point, the settings and one more page under their names.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { ModulesConstants } from "trevixkit-app";
import { OtherPageView, OthersView } from "../App/parkModules";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";
import { HomeView } from "./HomeView";

export class HomeShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new HomeShellViewModel(this), new ModuleShellStyle(this));
  }
}

class HomeShellViewModel extends ContentShellViewModel {
  constructor(view: HomeShell) {
    super(view);
    this.registerEntryPoint("main");
    this.register(<HomeView />, "main");
    // Navigation goes by these names: HomeViewModel opens this page with navigate("settings").
    this.register(<OthersView />, "settings");
    this.register(<OtherPageView />, "other");
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_HOME;
  }
}
