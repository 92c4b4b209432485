import { ContentShellView, ContentShellViewModel } from "framework";
import { ColorConstants } from "../Common/ColorConstants";
import { ModulesConstants } from "../Common/ModulesConstants";
import { ShellViewStyle } from "../Common/ShellViewStyle";
import { type StyleMembers, withStyleContext } from "../Common/StyleContext";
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
    this.registerEntryPoint("news");
    this.register(<NewsListView />, "news");
    this.initialisation();
  }

  componentDidMount() {
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_NEWS;
  }
}
