/*
 * Hosts the page where a two-factor code is entered, as a module of its own. The view binds a view
 * model and the shared shell style; the view model registers the page and its entry point and
 * tells which module this is.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { TwoFactorEnterCodeView } from "./TwoFactorEnterCodeView";

/** The module of the code that the platform sends by e-mail. */
export class ShellTwoFactorAuthView extends ContentShellView<
  object,
  object,
  ShellTwoFactorAuthViewModel,
  ShellViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ShellTwoFactorAuthViewModel(this), new ShellViewStyle(this));
  }
}

class ShellTwoFactorAuthViewModel extends ContentShellViewModel {
  constructor(view: ShellTwoFactorAuthView) {
    super(view);
    // Page and entry point carry the same name, and both are registered before initialisation()
    // runs.
    this.registerEntryPoint("entercode");
    this.register(<TwoFactorEnterCodeView />, "entercode");
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_2FA;
  }
}
