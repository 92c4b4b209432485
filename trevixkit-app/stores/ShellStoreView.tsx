/*
 * Hosts the map of the stores as a module with one page. The view binds a model that registers
 * `StoresView` under the key "stores", names the same key as entry point, and then starts the
 * shell. Once mounted, the model colours the safe area through `changeSafeAreaColor`, which it
 * takes from the props.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { type StyleMembers, withStyleContext } from "../Common/Contexts/StyleContext";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { StoresView } from "./map/StoresView";

class ShellStore extends ContentShellView<StyleMembers, object, ShellStoreViewModel, ShellViewStyle> {
  constructor(props: StyleMembers) {
    super(props);
    this.bind(new ShellStoreViewModel(this), new ShellViewStyle(this));
  }
}

class ShellStoreViewModel extends ContentShellViewModel<StyleMembers> {
  constructor(view: ShellStore) {
    super(view);
    // This key must match the one given to `register` below, or the entry point would name a page
    // that was not registered here.
    this.registerEntryPoint("stores");
    this.register(<StoresView />, "stores");
    this.initialisation();
  }

  componentDidMount() {
    this.props().changeSafeAreaColor(ColorConstants.COLOR_APP);
  }

  getModuleId() {
    return ModulesConstants.MODULE_STORES;
  }
}

/** The module that finds a store. */
export const ShellStoreView = withStyleContext(ShellStore);
