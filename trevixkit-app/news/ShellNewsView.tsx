/*
 * Sets up the news module: a shell with the news list as the page registered here. The shell's
 * behaviour comes from the framework; the view model tells it the page, the entry point and the
 * module's id.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { NewsListView } from "./NewsListView";

class NewsShell extends ContentShellView<StyleMembers, object, ShellNewsViewModel, ShellViewStyle> {
  constructor(props: StyleMembers) {
    super(props);
    this.bind(new ShellNewsViewModel(this), new ShellViewStyle(this));
  }
}

export const ShellNewsView = withStyleContext(NewsShell);

class ShellNewsViewModel extends ContentShellViewModel<StyleMembers> {
  constructor(view: NewsShell) {
    super(view);
    // The entry point carries the name under which the page is registered, so the two must change
    // together. `initialisation` follows once both are known.
    this.registerEntryPoint("news");
    this.register(<NewsListView />, "news");
    this.initialisation();
  }

  componentDidMount() {
    // The setter comes in through the props, from the style context wrapped around the shell.
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_NEWS;
  }
}
