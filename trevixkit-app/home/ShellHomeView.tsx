/*
 * Registers the pages of the kit's home in a shell: the manual entry of receipts and whatever the
 * version helper lists, with "home" named as the entry point. The view only binds its view model
 * and style; the registering happens in the view model's constructor.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { VersionHelper } from "../Common/Registries/VersionHelper";
import { ManualEntryView } from "./receipt/ManualEntryView";

class HomeShell extends ContentShellView<StyleMembers, object, ShellHomeViewModel, ShellViewStyle> {
  constructor(props: StyleMembers) {
    super(props);
    // `ShellHomeViewModel` is declared further down. That works because this line runs only when a
    // shell is constructed, after the whole module has been evaluated.
    this.bind(new ShellHomeViewModel(this), new ShellViewStyle(this));
  }
}

/** The kit's own home, for hosts that bring none. */
export const ShellHomeView = withStyleContext(HomeShell);

class ShellHomeViewModel extends ContentShellViewModel<StyleMembers> {
  constructor(view: HomeShell) {
    super(view);
    this.registerEntryPoint("home");
    this.register(<ManualEntryView />, "manually");
    for (const [page, name] of VersionHelper.getHomeList()) this.register(page, name);
    this.initialisation();
  }

  componentDidMount() {
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_HOME;
  }
}
