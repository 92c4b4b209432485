/*
 * Builds an app around a container that gives out shared managers by key. The constructor makes
 * the instance the current one, fills the container through `initialisation` and then checks the
 * language; once mounted, the component listens for window resizes on the web branch, for links
 * and the back press on phones. Rendering resolves the navigation manager for the router's history
 * and takes popup, toasts and window size from the state, so a change of state redraws them.
 */
import { offBackPress, onBackPress } from "device/backButton";
import { pageUnder } from "device/focus";
import { GestureRoot } from "device/gestures";
import { KeyboardRoot } from "device/keyboard";
import { onLinkOpened } from "device/links";
import { SafeAreaRoot } from "device/safeArea";
import { Component, type ReactNode } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { Switch } from "wouter";
import { AuthManager } from "./AuthManager";
import { Boundary, PageBoundary } from "./Boundary";
import { isWebBranch } from "./branch";
import { root } from "./current";
import { HttpManager } from "./HttpManager";
import { LanguageManager } from "./LanguageManager";
import { type Key, Managers } from "./Managers";
import { ModuleManager } from "./ModuleManager";
import { NavigationManager } from "./NavigationManager";
import { PopUpContent } from "./PopUpContent";
import { PopUpManager } from "./PopUpManager";
import { ContentViewRoute, Redirect, Router } from "./Router";
import { StorageManager } from "./StorageManager";
import { TranslationManager } from "./TranslationManager";

interface ApplicationState {
  popUpVisible: boolean;
  popUp?: ReactNode;
  toastVisible: boolean;
  toast?: ReactNode[];
  /** The browser window's inner size on the web branch, 0 on phones. */
  width: number;
  height: number;
}

/**
 * The root of every app: it owns the container of managers, draws the router, and above it the popup
 * and the toasts. An app derives from it and replaces `initialisation` and `renderApplication`.
 *
 * `initialisation` runs inside the constructor, before the fields of the derived class exist: what it
 * needs must be methods.
 */
export class Application<Props = object> extends Component<Props, ApplicationState> {
  /**
   * What `resolve` gives out. It is looked in before `makers`, so an instance here hides a maker
   * under the same key.
   */
  private container = new Map<string, unknown>();
  private makers = new Map<string, () => unknown>();
  private listeners: (() => void)[] = [];

  static get current(): Application {
    return root.current;
  }

  static set current(application: Application) {
    root.current = application;
  }

  constructor(props: Props) {
    super(props);
    this.state = {
      popUpVisible: false,
      toastVisible: false,
      width: isWebBranch ? window.innerWidth : 0,
      height: isWebBranch ? window.innerHeight : 0,
    };
    // Comes before `initialisation`, so that managers made there already find this application as
    // the current one.
    root.current = this as unknown as Application;
    // `removeEventListener` finds a listener by identity: adding and removing must use this one
    // bound function.
    this.handleResize = this.handleResize.bind(this);
    this.initialisation();
    // Throws if an app's own `initialisation` has registered no language manager.
    this.resolve(Managers.LANGUAGE_MANAGER).checkLanguage();
  }

  componentDidMount() {
    if (isWebBranch) {
      window.addEventListener("resize", this.handleResize);
      this.listeners = [() => window.removeEventListener("resize", this.handleResize)];
      return;
    }
    const { handleOpenURL, navigateToPrevious } = this.resolve(Managers.NAVIGATION_MANAGER);
    const link = onLinkOpened(handleOpenURL);
    const goBack = () => navigateToPrevious();
    onBackPress(goBack);
    this.listeners = [() => link.remove(), () => offBackPress(goBack)];
  }

  componentWillUnmount() {
    for (const remove of this.listeners) remove();
  }

  handleResize() {
    this.setState({ width: window.innerWidth, height: window.innerHeight });
  }

  /** Registers the app's managers; every app brings its own. */
  initialisation() {
    this.register(Managers.POPUP_MANAGER, new PopUpManager());
    this.register(Managers.NAVIGATION_MANAGER, new NavigationManager());
    // Order counts: the token manager takes this same storage, and the HTTP manager takes that
    // same token manager.
    const storage = new StorageManager();
    this.register(Managers.STORAGE_MANAGER, storage);
    const auth = new AuthManager("", "", "", storage);
    this.register(Managers.AUTH_MANAGER, auth);
    this.register(Managers.HTTP_MANAGER, new HttpManager("", async () => undefined, auth));
    this.register(Managers.TRANSLATION_MANAGER, new TranslationManager({}));
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE"]));
    this.register(Managers.MODULE_MANAGER, new ModuleManager());
  }

  /**
   * Makes a lazily registered manager on first use and keeps it for later calls. The maker may
   * resolve other keys, but not its own: nothing is kept until it returns, so it would call itself
   * without end. If it throws, the next `resolve` tries again.
   */
  resolve<T>(key: Key<T>): T {
    if (!this.container.has(key)) {
      const make = this.makers.get(key);
      if (!make) throw new Error(`Nothing is registered under "${key}".`);
      this.container.set(key, make());
    }
    return this.container.get(key) as T;
  }

  register<T>(key: Key<T>, instance: NoInfer<T>) {
    this.container.set(key, instance);
  }

  /** For a manager that does nothing until it is asked: it is made at the first `resolve`, not at the start. */
  registerLazily<T>(key: Key<T>, make: () => NoInfer<T>) {
    // An instance registered or made earlier would otherwise hide the new maker. Code that already
    // holds that instance keeps it.
    this.container.delete(key);
    this.makers.set(key, make);
  }

  /**
   * Also drops what `initialisation` registered: until that is registered again, `resolve` throws,
   * and so does `render`, which needs the navigation manager.
   */
  reset() {
    this.container.clear();
    this.makers.clear();
  }

  registerModule(id: number, name: string) {
    this.resolve(Managers.MODULE_MANAGER).registerModule(id, name);
  }

  /**
   * The address "/" is redirected to the language's own: "fr-BE" leads to "/fr-BE/", which the
   * first route then draws.
   */
  render() {
    const { popUpVisible, width, height } = this.state;
    // Clips the page to the window while a popup is open. Otherwise this is `false`, which a style
    // list ignores.
    const behindPopUp = isWebBranch && popUpVisible && { width, height, overflow: "hidden" as const };
    return (
      <GestureRoot style={styles.full}>
        <SafeAreaRoot>
          <KeyboardRoot>
            {this.renderRouter(
              <View {...pageUnder(popUpVisible)} style={[styles.full, behindPopUp]}>
                <Switch>
                  <ContentViewRoute path="/:language/*?">
                    {() => <PageBoundary>{this.renderApplication()}</PageBoundary>}
                  </ContentViewRoute>
                  <ContentViewRoute path="/">
                    {() => <Redirect to={(language) => `/${language}/`} />}
                  </ContentViewRoute>
                </Switch>
              </View>,
            )}
            {this.renderToasts()}
            {this.renderPopUp()}
          </KeyboardRoot>
        </SafeAreaRoot>
      </GestureRoot>
    );
  }

  /** The app's root shell; every app brings its own. */
  renderApplication(): ReactNode {
    return <View />;
  }

  renderRouter(content: ReactNode) {
    return <Router history={this.resolve(Managers.NAVIGATION_MANAGER).history}>{content}</Router>;
  }

  /**
   * The layer itself takes no presses (`box-none`), so that what lies beside a toast can still be
   * pressed.
   */
  private renderToasts() {
    const { toastVisible, toast } = this.state;
    if (!toastVisible) return null;
    return (
      <View style={[styles.toasts, isWebBranch && styles.toastsAtTheEdge]} pointerEvents="box-none">
        <Boundary>{toast}</Boundary>
      </View>
    );
  }

  /**
   * On the web branch a press beside the panel closes the popup, and the panel scrolls when its
   * content is too tall: in a window of 1000 by 800 it gets at most 950 by 720.
   */
  private renderPopUp() {
    const { popUpVisible, popUp, width, height } = this.state;
    if (!popUpVisible) return null;
    if (!isWebBranch) {
      return (
        <View style={styles.popUp} pointerEvents="box-none">
          <PopUpContent popUp={popUp} />
        </View>
      );
    }
    return (
      <View style={[styles.popUp, styles.centred, { height }]}>
        <Pressable
          accessibilityRole="button"
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={() => this.resolve(Managers.POPUP_MANAGER).closePopUp()}
        />
        <ScrollView style={[styles.panel, { maxHeight: height * 0.9, maxWidth: width * 0.95 }]}>
          <PopUpContent popUp={popUp} />
        </ScrollView>
      </View>
    );
  }
}

/**
 * Toasts (300) lie above the popup (200); `elevation` gives Android the same order. At the edge,
 * `auto` undoes the `top` and `left` of `toasts`. `flexGrow: 0` keeps the panel from growing past
 * its content.
 */
const styles = StyleSheet.create({
  full: { width: "100%", height: "100%" },
  toasts: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 300, elevation: 300 },
  toastsAtTheEdge: { top: "auto", left: "auto", bottom: 100, right: 0 },
  popUp: { ...StyleSheet.absoluteFill, zIndex: 200, elevation: 200 },
  centred: { alignItems: "center", justifyContent: "center" },
  backdrop: { backgroundColor: "black", opacity: 0.7 },
  panel: {
    flexGrow: 0,
    minHeight: 150,
    borderRadius: 8,
    backgroundColor: "white",
    boxShadow: "0 4px 16px rgba(0, 0, 0, 0.3)",
  },
});
