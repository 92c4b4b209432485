/*
 * Drives a small application through its real managers and reads the result from the screen and
 * the route. ZooApplication registers one module, whose shell offers two pages, both a PageView
 * that prints its own number. Numbers are given out when a page is constructed, so an unchanged
 * number means that the page was kept and a higher one that it was built anew. Each test starts on
 * /zoo/main with page #1, and the helpers wrap navigation in act so that the drawing is done
 * before anything is checked.
 */
import { act, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { Application } from "./Application";
import { ContentShellView, ContentShellViewModel, ContentShellViewStyle } from "./ContentShellView";
import { ContentView } from "./ContentView";
import { ContentViewModel } from "./ContentViewModel";
import { ContentViewStyle } from "./ContentViewStyle";
import { LanguageManager } from "./LanguageManager";
import { Managers } from "./Managers";
import { Redirect } from "./Router";
import { ToastManager } from "./ToastManager";

/** Tells its name, the parameters it was opened with, and which of its making it is. */
class PageView extends ContentView<{ name: string }> {
  /**
   * Shared by pages, popups and toasts alike, and set back before each test; the expected numbers
   * depend on that.
   */
  static made = 0;
  private number = ++PageView.made;

  constructor(props: { name: string }) {
    super(props);
    this.bind(new ContentViewModel(this), new ContentViewStyle(this));
  }

  render() {
    const { name, module } = this.props;
    return <Text>{`${module} ${name} #${this.number} ${JSON.stringify(this.binding.parameters())}`}</Text>;
  }
}

class ZooShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new ZooShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class ZooShellViewModel extends ContentShellViewModel {
  constructor(view: ZooShell) {
    super(view);
    // The page that unmatched paths fall back to, as /zoo and /zoo/mai do below.
    this.registerEntryPoint("main");
    this.register(<PageView name="main" />, "main");
    this.register(<PageView name="mainLogin" />, "mainLogin");
    this.initialisation();
  }

  /**
   * The same number under which ZooApplication registers "zoo"; the two must agree for paths under
   * /zoo to reach this shell.
   */
  getModuleId() {
    return 7;
  }
}

class ZooApplication extends Application {
  initialisation() {
    super.initialisation();
    this.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE", "nl-BE"]));
    this.registerModule(7, "zoo");
  }

  renderApplication() {
    return <ZooShell />;
  }
}

/**
 * Resolved at each call and not once, since every test renders an application of its own.
 */
const navigation = () => Application.current.resolve(Managers.NAVIGATION_MANAGER);
const language = () => Application.current.resolve(Managers.LANGUAGE_MANAGER);
const popups = () => Application.current.resolve(Managers.POPUP_MANAGER);
const go = (path: string, push = true, state?: unknown, clear = false) =>
  act(() => navigation().navigate(path, push, state, clear));
/**
 * Fails when more than one text holds a "#", so it also checks that a single page is drawn.
 */
const shown = () => screen.getByText(/#/).textContent;

beforeEach(() => {
  PageView.made = 0;
  render(<ZooApplication />);
  go("/zoo/main");
});

test.each([
  ["/zoo/main/3", /^zoo main /, "/fr-BE/zoo/main/3"],
  ["/zoo/mainLogin", /^zoo mainLogin /, "/fr-BE/zoo/mainLogin"],
  ["/zoo", /^zoo main .*"from":"map"/, "/fr-BE/zoo/main"],
  ["/zoo/mai", /^zoo main .*"from":"map"/, "/fr-BE/zoo/main"],
])("%s is answered by whole segments, else by the entry page", (path, text, route) => {
  // The state must survive the fallback: /zoo/mai ends on /fr-BE/zoo/main, and the entry page
  // still prints "from":"map". The space after the name in the patterns tells main from mainLogin.
  go(path, true, { from: "map" });
  expect(shown()).toMatch(text);
  expect(navigation().route).toBe(route);
});

// New parameters on the same route leave #1 in place. mainLogin then takes #2, so the way back to
// main gives #3, without the otter.
test("a page is kept on its own route, also with new parameters, and built anew on another", () => {
  go("/zoo/main", true, { animal: "otter" });
  expect(shown()).toBe('zoo main #1 {"animal":"otter"}');
  go("/zoo/mainLogin");
  go("/zoo/main");
  expect(shown()).toBe("zoo main #3 undefined");
});

test("a page is built anew, for a guest, once the platform has ended the session", () => {
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  // Marks the running session as ended. The route does not change, so only this can account for
  // page #2.
  auth.endedSession = auth.session;
  go("/zoo/main");
  expect(shown()).toMatch(/^zoo main #2 /);
});

test("a redirect to the path it stands on ends there", () => {
  // No shell takes over here, so the redirect is still drawn after it has navigated and meets its
  // own target. It must stop there instead of navigating again.
  class LostApplication extends ZooApplication {
    renderApplication() {
      return <Redirect to={(language) => `/${language}/zoo`} />;
    }
  }
  render(<LostApplication />);
  expect(navigation().route).toBe("/fr-BE/zoo");
});

test("going back keeps the page's parameters, unless it brings some", () => {
  go("/zoo/main", true, { animal: "otter" });
  go("/zoo/mainLogin");
  // Without push the entry is replaced, not added: a single step back therefore reaches main. The
  // empty object passed there counts as bringing no parameters, and the otter stays.
  go("/zoo/mainLogin", false, "Member");
  act(() => void navigation().navigateToPrevious({}));
  expect(shown()).toMatch(/^zoo main #\d+ {"animal":"otter"}$/);
  go("/zoo/mainLogin");
  go("/zoo/mainLogin");
  // The same path pushed twice makes two entries, hence two steps back to main; this time the fox
  // replaces the otter.
  act(() => void navigation().navigateToPrevious({ animal: "fox" }, 2));
  expect(shown()).toMatch(/^zoo main #\d+ {"animal":"fox"}$/);
  // Fifty steps are more than the test has pushed; one more step back must still answer true.
  act(() => void navigation().navigateToPrevious(undefined, 50));
  act(() => expect(navigation().navigateToPrevious()).toBe(true));
});

test("a page opened as the only one keeps the new language and leaves nothing to go back to", () => {
  act(() => language().setLanguage("nl-BE"));
  expect(navigation().route).toBe("/nl-BE/zoo/main");
  // The change of language was a step of its own, so going back shows the French route. The page
  // opened next with clear has nl-BE all the same, and a further step back stays on it.
  act(() => void navigation().navigateToPrevious());
  expect(navigation().route).toBe("/fr-BE/zoo/main");
  go("/zoo/mainLogin", true, undefined, true);
  expect(language().language).toBe("nl-BE");
  act(() => void navigation().navigateToPrevious());
  expect(navigation().route).toBe("/nl-BE/zoo/mainLogin");
});

test.each([
  ["wildmere://zoo/mainLogin?id=4&day=2026-06-01&now", [["id", "4"], ["day", "2026-06-01"], ["now"]]],
  ["wildmere://zoo/mainLogin?to=https://x/mainLogin", undefined],
  ["wildmere:///zoo/mainLogin", undefined],
])("the link %s opens its page", (url, parameters) => {
  act(() => navigation().handleOpenURL({ url }));
  expect(navigation().route).toMatch(/mainLogin$/);
  // A key without "=" has no value: "now" becomes a key with an undefined value, which toEqual
  // treats like a missing one.
  const expected = parameters?.map(([key, value]) => ({ key, value }));
  expect(navigation().parameters()).toEqual(expected);
});

test("a popup that follows another begins anew, and a timer left by the first closes it", () => {
  jest.useFakeTimers();
  const onClosed = jest.fn();
  // Page #1 is under the popups, so this one is #2 and its follower #3. The timer set here closes
  // whatever popup shows after 2000 ms, and still calls the first popup's onClosed.
  act(() => popups().showPopUp(<PageView name="first" />, undefined, 2000, onClosed));
  act(() => popups().showPopUp(<PageView name="second" />));
  expect(screen.queryByText(/first/)).toBeNull();
  expect(screen.getByText(/second #3/)).toBeTruthy();
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.queryByText(/second/)).toBeNull();
  expect(onClosed).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

test("every timer takes the newest toast, and one that follows another begins anew", () => {
  jest.useFakeTimers();
  const toasts = new ToastManager();
  act(() => toasts.showToast(<PageView name="first" />, undefined, 1000));
  act(() => toasts.showToast(<PageView name="second" />, undefined, 3000));
  // The first toast's timer runs out, but closeToast pops the end of the list: the second goes and
  // the first stays.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText(/second/)).toBeNull();
  expect(screen.getByText(/first/)).toBeTruthy();
  // Both calls share one act, so the third toast takes the first one's place in a single drawing.
  // Only its new key makes it #4; otherwise it would go on as #2.
  act(() => {
    toasts.closeToast();
    toasts.showToast(<PageView name="third" />, undefined, 5000);
  });
  expect(screen.getByText(/third #4/)).toBeTruthy();
  jest.useRealTimers();
});
