/*
 * Binds a shell to a view model that names the kit's pages and the one to start on. The walk page
 * opens these pages by the same names, so a renamed page has to be renamed there too.
 */
import { ContentShellView, ContentShellViewModel, ContentShellViewStyle } from "framework";
import { DevicePage } from "./device/DevicePage";
import { FormsPage } from "./forms/FormsPage";
import { Modules } from "./modules";
import { PopupsPage } from "./popups/PopupsPage";
import { KitWidgetsPage } from "./widgets/KitWidgetsPage";

/** Parts of the app kit in all their variants, and facilities of the phone. */
export class KitShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new KitShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class KitShellViewModel extends ContentShellViewModel {
  constructor(view: KitShell) {
    super(view);
    this.registerEntryPoint("popups");
    this.register(<PopupsPage />, "popups");
    this.register(<FormsPage />, "forms");
    this.register(<KitWidgetsPage />, "widgets");
    this.register(<DevicePage />, "device");
    // Called once the entry point and the pages are registered, the order the gallery's other
    // shells keep as well.
    this.initialisation();
  }

  getModuleId() {
    return Modules.KIT;
  }
}
