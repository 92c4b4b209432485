import { ContentShellView, ContentShellViewModel } from "framework";
import { ColorConstants } from "../Common/ColorConstants";
import { ModulesConstants } from "../Common/ModulesConstants";
import { ShellViewStyle } from "../Common/ShellViewStyle";
import { type StyleMembers, withStyleContext } from "../Common/StyleContext";
import { VersionHelper } from "../Common/VersionHelper";
import { ManualEntryView } from "./ManualEntryView";

class HomeShell extends ContentShellView<StyleMembers, object, ShellHomeViewModel, ShellViewStyle> {
  constructor(props: StyleMembers) {
    super(props);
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
