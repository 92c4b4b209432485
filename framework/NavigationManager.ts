import { isWebBranch } from "./branch";
import { root } from "./current";
import { BrowserHistory, type History, MemoryHistory } from "./History";
import { Manager } from "./Manager";
import { Managers } from "./Managers";

/** The visited pages. Every path it is given gets the current language in front. */
export class NavigationManager extends Manager {
  history!: History;
  /** The path now shown. */
  route = "/";

  constructor() {
    super();
    this.init();
    this.route = this.history.entry.path;
    this.navigate = this.navigate.bind(this);
    this.handleOpenURL = this.handleOpenURL.bind(this);
    this.navigateToRoot = this.navigateToRoot.bind(this);
    this.navigateToPrevious = this.navigateToPrevious.bind(this);
  }

  init() {
    this.history = isWebBranch ? new BrowserHistory() : new MemoryHistory();
  }

  /** Makes the page now shown the only one to go back to. */
  clear() {
    this.history.clear();
    root.current.resolve(Managers.LANGUAGE_MANAGER).checkLanguage();
  }

  navigate(path: string, push = true, state?: unknown, clear = false) {
    const full = `/${root.current.resolve(Managers.LANGUAGE_MANAGER).language}${path}`;
    if (push) this.history.push(full, state);
    else this.history.replace(full, state);
    // Before `clear`, which reads the language from the route.
    this.route = full;
    if (clear) this.clear();
  }

  /**
   * Goes back, and says that a press of the back button was handled. A record without fields leaves
   * the page reached its own parameters.
   */
  navigateToPrevious(state?: object, count = 1) {
    if (this.history.length === 0) return false;
    const hasFields = state !== undefined && state !== null && Object.keys(state).length > 0;
    this.history.go(-count, hasFields ? { value: state } : undefined);
    this.route = this.history.entry.path;
    return true;
  }

  navigateToRoot(path = "", state?: unknown, clear = false) {
    if (path) {
      this.navigate(path, true, state, clear);
      return;
    }
    this.history.go(this.history.length - 1);
    this.route = this.history.entry.path;
    root.current.resolve(Managers.LANGUAGE_MANAGER).checkLanguage();
  }

  parameters(): unknown {
    return this.history.entry.state;
  }

  /** A link opened while the app runs: its path becomes the page, its query the page's parameters. */
  handleOpenURL(event: { url: string }) {
    try {
      // Each stretch up to "://" goes, also one inside an address that the query carries.
      const [path, query] = event.url.replace(/[\s\S]*?:\/\//g, "").split("?");
      this.navigate(
        path.startsWith("/") ? path : `/${path}`,
        true,
        query === undefined ? undefined : this.parseParams(query),
      );
    } catch {
      console.warn("Problem with DeepLinking");
    }
  }

  parseParams(query: string): { key: string; value?: string }[] {
    return query.split("&").map((piece) => {
      const [key, value] = piece.split("=");
      return { key, value };
    });
  }
}
