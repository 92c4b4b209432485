import { ContentShellView, ContentShellViewModel, ContentShellViewStyle } from "framework";
import { ConsentsPage } from "./ConsentsPage";
import { HostPage } from "./HostPage";
import { PopupsPage } from "./PopupsPage";

export const HOST_MODULE = 900;

/** The host's own pages: what can be set, and what no page of the kit opens yet. */
export class HostShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new HostShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class HostShellViewModel extends ContentShellViewModel {
  constructor(view: HostShell) {
    super(view);
    this.registerEntryPoint("main");
    this.register(<HostPage />, "main");
    this.register(<PopupsPage />, "popups");
    this.register(<ConsentsPage />, "consents");
    this.initialisation();
  }

  getModuleId() {
    return HOST_MODULE;
  }
}
