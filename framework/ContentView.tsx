import { logScreen } from "device/analytics";
import { type AppState, onAppState } from "device/appState";
import { offBackPress, onBackPress } from "device/backButton";
import { Component, type ReactNode } from "react";
import { isWebBranch } from "./branch";
import type { ContentViewModel } from "./ContentViewModel";
import type { ContentViewStyle } from "./ContentViewStyle";

/** Properties that any screen may be given. */
export interface ScreenProps {
  /** The hardware back button asks this screen's view model while it is mounted. */
  backhandler?: boolean;
  /** Name of the module whose shell draws the screen. */
  module?: string;
  children?: ReactNode;
}

/**
 * What is drawn of a screen, page, popup or widget. Its constructor binds a view model (the logic)
 * and a style, each made with the view itself.
 */
export class ContentView<
  Props = object,
  State = object,
  // biome-ignore lint/suspicious/noExplicitAny: a view model may ask for less than its view has
  ViewModel extends ContentViewModel<any, any, any> = ContentViewModel<Props, State>,
  Style extends ContentViewStyle = ContentViewStyle,
> extends Component<Props & ScreenProps, State> {
  _binding?: ViewModel;
  binding!: ViewModel;
  style!: Style;
  private appState?: { remove(): void };

  /** Handed to the back button, which knows its listeners by their function. */
  private askViewModel = () => this._binding?.OnBackAndroidPressed();

  componentDidMount() {
    const viewModel = this._binding;
    if (!viewModel) return;
    if (this.props.backhandler) onBackPress(this.askViewModel);
    this.appState = onAppState((state: AppState) => viewModel.onBackground(state));
    viewModel.isMounted = true;
    if (!isWebBranch) logScreen(viewModel.route());
    viewModel.componentDidMount();
  }

  componentWillUnmount() {
    const viewModel = this._binding;
    if (!viewModel) return;
    if (this.props.backhandler) offBackPress(this.askViewModel);
    this.appState?.remove();
    viewModel.isMounted = false;
    viewModel.componentWillUnmount();
  }

  componentDidUpdate(previousProps: Props & ScreenProps, previousState: State) {
    this._binding?.componentDidUpdate(previousProps, previousState);
  }

  setBackHandler(handler: () => boolean) {
    offBackPress(this.askViewModel);
    onBackPress(handler);
  }

  removeBackHandler(handler: () => boolean) {
    offBackPress(handler);
  }

  shouldComponentUpdate() {
    return this._binding?.shouldComponentUpdate() ?? false;
  }

  bind(viewModel: ViewModel, style: Style) {
    this._binding = viewModel;
    this.binding = viewModel;
    this.style = style;
  }
}
