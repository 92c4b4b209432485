/*
 * Puts the advanced profile page into a module of its own, with "main" as its entry point. The
 * shell takes its props through the style context and builds its view model in its constructor;
 * the view model registers the page before it initialises. On mounting it uses changeSafeAreaColor
 * from those props to give the safe area the app's colour.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { AdvancedProfileView } from "./AdvancedProfileView";

class AdvancedProfileShell extends ContentShellView<
  StyleMembers,
  object,
  ShellAdvancedProfileViewModel,
  ShellViewStyle
> {
  constructor(props: StyleMembers) {
    super(props);
    this.bind(new ShellAdvancedProfileViewModel(this), new ShellViewStyle(this));
  }
}

export const ShellAdvancedProfileView = withStyleContext(AdvancedProfileShell);

/**
 * The shell above names this class only inside its constructor, which runs after the module has
 * loaded, so the later declaration does no harm.
 */
class ShellAdvancedProfileViewModel extends ContentShellViewModel<StyleMembers> {
  constructor(view: AdvancedProfileShell) {
    super(view);
    this.registerEntryPoint("main");
    this.register(<AdvancedProfileView />, "main");
    this.initialisation();
  }

  componentDidMount() {
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_ADVANCED_PROFILE;
  }
}
