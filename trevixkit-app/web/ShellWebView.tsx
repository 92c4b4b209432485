/*
 * Hosts the web page view as a module of its own. The view binds a view model and the shared shell
 * style; the view model registers the page and names the module.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { WebPageView } from "./WebPageView";

/** The module of web pages inside the app. */
export class ShellWebView extends ContentShellView<object, object, ShellWebViewModel, ShellViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ShellWebViewModel(this), new ShellViewStyle(this));
  }
}

class ShellWebViewModel extends ContentShellViewModel {
  constructor(view: ShellWebView) {
    super(view);
    // The entry point and the page share the name "web"; both are registered before
    // initialisation() runs.
    this.registerEntryPoint("web");
    this.register(<WebPageView />, "web");
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_WEB;
  }
}
