/*
 * Makes ReorderView the single page of the reorder module, with a view model that registers the
 * page, names it as the entry point and supplies the module's id.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { ReorderView } from "./ReorderView";

/** The module of the member's past orders. */
export class ShellReorderView extends ContentShellView<
  object,
  object,
  ShellReorderViewModel,
  ShellViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ShellReorderViewModel(this), new ShellViewStyle(this));
  }
}

class ShellReorderViewModel extends ContentShellViewModel {
  constructor(view: ShellReorderView) {
    super(view);
    // The same name is used for the page registered next, which ties the entry point to
    // ReorderView.
    this.registerEntryPoint("main");
    this.register(<ReorderView />, "main");
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_REORDER;
  }
}
