/*
 * Gives a screen's logic its access to the view and to the app's managers. The view passes the
 * finished view model to `bind`, and from then on forwards its React lifecycle calls to the hooks
 * here, which a page overrides. State, props and style are not copied: they are read from the view
 * at each call, and state changes go back through `setField`. Managers are looked up in
 * `root.current` when needed, and pages opened by name or module id pass through the private
 * helpers at the end.
 */
import type { AppState } from "device/appState";
import type { ReactNode } from "react";
import type { ContentView, ScreenProps } from "./ContentView";
import type { ContentViewStyle } from "./ContentViewStyle";
import { root } from "./current";
import { Managers } from "./Managers";

/** The logic of a screen: it reads and writes the view's state and reaches the managers. */
export class ContentViewModel<
  Props = object,
  State = object,
  Style extends ContentViewStyle = ContentViewStyle,
> {
  /**
   * The view turns this on just before it calls `componentDidMount` here and off just before
   * `componentWillUnmount`, so `setField` works in the first hook and is refused in the second.
   */
  isMounted = false;

  // biome-ignore lint/suspicious/noExplicitAny: any view with these properties, state and style will do
  constructor(readonly _view: ContentView<Props, State, any, Style>) {}

  componentDidUpdate(_previousProps: Props & ScreenProps, _previousState: State) {}

  onBackground(_state: AppState) {}

  componentDidMount() {}

  componentWillUnmount() {}

  /**
   * The view forwards neither the next props nor the next state, so an override can judge only by
   * what it holds itself.
   */
  shouldComponentUpdate() {
    return true;
  }

  OnBackAndroidPressed(): boolean {
    return root.current.resolve(Managers.NAVIGATION_MANAGER).navigateToPrevious({}, 1);
  }

  /**
   * Replaces the view's own listener. Unmounting takes off only that one, so a page has to pass
   * this same function to `removeBackHandler` when it is done.
   */
  setOnBackAndroidPressed(handler: () => boolean) {
    this._view.setBackHandler(handler);
  }

  removeBackHandler(handler: () => boolean) {
    this._view.removeBackHandler(handler);
  }

  /**
   * When the view is not mounted the fields are dropped and `onMerged` does not run.
   */
  setField<Field extends keyof State>(fields: Pick<State, Field> | Partial<State>, onMerged?: () => void) {
    if (this.isMounted) this._view.setState(fields as Pick<State, Field>, onMerged);
    else console.warn("Tried to update an unmounted component.");
  }

  /** The state before the first drawing; for the constructor. */
  initialState(state: State) {
    // Assigned directly, because `setState` has no effect on a component that is not mounted yet.
    this._view.state = state;
  }

  /** The live state record: a page may change it in place before `setField`. */
  state(): State {
    return this._view.state as State;
  }

  props(): Readonly<Props & ScreenProps> {
    return this._view.props;
  }

  /**
   * Set by `bind`, which takes the finished view model, so a constructor cannot count on it.
   */
  style(): Style {
    return this._view.style;
  }

  getState() {
    return this.state();
  }

  getProps() {
    return this.props();
  }

  getStyle() {
    return this.style();
  }

  translate(key: string, upperCase = false) {
    const { language } = root.current.resolve(Managers.LANGUAGE_MANAGER);
    const translator = root.current.resolve(Managers.TRANSLATION_MANAGER);
    return upperCase ? translator.translateUpperCase(key, language) : translator.translate(key, language);
  }

  route() {
    return root.current.resolve(Managers.NAVIGATION_MANAGER).route;
  }

  /** What the page was opened with. Its type is the page's to know. */
  parameters<T = unknown>(): T | undefined {
    return root.current.resolve(Managers.NAVIGATION_MANAGER).parameters() as T | undefined;
  }

  /** For what a visitor has typed, such as a password: whoever comes back to the page finds it empty. */
  takeParameters<T = unknown>(): T | undefined {
    return root.current.resolve(Managers.NAVIGATION_MANAGER).history.takeState() as T | undefined;
  }

  /**
   * The shell hands `module` to its pages: in module "zoo" both "map" and "/map" open "/zoo/map",
   * and without a module "/map".
   */
  navigate(page: string, push = true, state?: unknown, clear?: boolean) {
    const path = page.startsWith("/") ? page : `/${page}`;
    const { module } = this.props();
    this.open(module ? `/${module}${path}` : path, push, state, clear);
  }

  /**
   * The empty path leads to the bare module path, which the shell redirects to its entry page.
   */
  navigateToModule(id: number, push = true, state?: unknown, clear?: boolean) {
    this.openModule(id, "", push, state, clear);
  }

  navigateToModulePage(id: number, page: string, push = true, state?: unknown, clear?: boolean) {
    this.openModule(id, `/${page}`, push, state, clear);
  }

  /**
   * The count comes first here, while the navigation manager takes the state first.
   */
  navigateToPrevious(count?: number, state?: object) {
    return root.current.resolve(Managers.NAVIGATION_MANAGER).navigateToPrevious(state, count);
  }

  navigateToRoot(path = "", state?: unknown, clear?: boolean) {
    root.current.resolve(Managers.NAVIGATION_MANAGER).navigateToRoot(path, state, clear);
  }

  showPopUp(popUp: ReactNode, onShown?: () => void, closeAfter?: number, onClosed?: () => void) {
    root.current.resolve(Managers.POPUP_MANAGER).showPopUp(popUp, onShown, closeAfter, onClosed);
  }

  closePopUp() {
    root.current.resolve(Managers.POPUP_MANAGER).closePopUp();
  }

  showToast(toast: ReactNode, onShown?: () => void, showFor?: number, onClosed?: () => void) {
    root.current.resolve(Managers.TOAST_MANAGER).showToast(toast, onShown, showFor, onClosed);
  }

  closeToast(onClosed?: () => void) {
    root.current.resolve(Managers.TOAST_MANAGER).closeToast(onClosed);
  }

  private openModule(id: number, path: string, push: boolean, state?: unknown, clear?: boolean) {
    const name = root.current.resolve(Managers.MODULE_MANAGER).resolveModuleById(id);
    if (name) this.open(`/${name}${path}`, push, state, clear);
    else console.warn("This module is not defined : ", id);
  }

  private open(path: string, push: boolean, state?: unknown, clear?: boolean) {
    root.current.resolve(Managers.NAVIGATION_MANAGER).navigate(path, push, state, clear);
  }
}
