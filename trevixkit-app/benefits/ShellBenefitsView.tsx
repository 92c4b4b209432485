/*
 * Gathers the benefits pages into one module that is entered at "benefits". The view model takes
 * the pages and their names from VersionHelper, so the choice of pages is made there, and it
 * initialises once they are registered.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { VersionHelper } from "../Common/Registries/VersionHelper";

/** The module of rewards, coupons and whatever else members get. */
export class ShellBenefitsView extends ContentShellView<
  object,
  object,
  ShellBenefitsViewModel,
  ShellViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ShellBenefitsViewModel(this), new ShellViewStyle(this));
  }
}

class ShellBenefitsViewModel extends ContentShellViewModel {
  constructor(view: ShellBenefitsView) {
    super(view);
    this.registerEntryPoint("benefits");
    // Each entry is a pair with the page first and its name second, the order register() takes.
    for (const [page, name] of VersionHelper.getBenefitsList()) this.register(page, name);
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_BENEFITS;
  }
}
