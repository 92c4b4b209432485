import { format } from "node:util";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { Application, ContentShellViewModel, Managers, StorageManager } from "framework";
import { JSDOM } from "jsdom";
import type { ReactElement } from "react";
import { DeviceEventEmitter, Dimensions, Linking } from "react-native";
import { act, create, type ReactTestInstance, type ReactTestRenderer } from "react-test-renderer";
import demoSettings from "../demo/settings.json";
import { openPark, type Park } from "../e2e/openPark";
import { httpClient } from "../framework/httpClient";
import { hiddenWithoutPopUp, leftUnderPopUp, refusalsOf } from "./refusals";

// The first run translates the whole app.
jest.setTimeout(180_000);

/** How often a step looks for what it needs. Not a time: on a busy machine the app is slow, and so are these. */
const LOOKS = 2000;

/** What a phone would complain of, or end the app for, since the last step. */
const faults: string[] = [];
jest.spyOn(console, "error").mockImplementation((...parts) => {
  faults.push(format(...parts));
});
const { warn } = console;
jest.spyOn(console, "warn").mockImplementation((...parts) => {
  // A failure that the app outlives, such as a page that cannot be loaded.
  if (parts.some((part) => part instanceof Error)) faults.push(format(...parts));
  else warn(...parts);
});

const timers = jest.spyOn(globalThis, "setTimeout");
const intervals = jest.spyOn(globalThis, "setInterval");
const links = jest.spyOn(Linking, "openURL");
const requests = jest.spyOn(httpClient, "exchange");
const shells = jest.spyOn(ContentShellViewModel.prototype, "initialisation");

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 5));

const textOf = (part: ReactTestInstance | string): string =>
  typeof part === "string" ? part : part.children.map(textOf).join("");

/** The whole name, or a pattern in it. */
type Name = string | RegExp;

const fits = (name: Name, text: string) => (typeof name === "string" ? text === name : name.test(text));

let park: Park;
beforeAll(async () => {
  park = await openPark();
  // The runner's own reaches no network.
  globalThis.XMLHttpRequest = new JSDOM("", { url: park.origin }).window.XMLHttpRequest;
  // An app reads these as soon as it is loaded, so a check imports it only then.
  const { EXPO_PUBLIC_CLIENT_ID, EXPO_PUBLIC_CLIENT_SECRET, EXPO_PUBLIC_TENANT_ID } = demoSettings;
  Object.assign(process.env, { EXPO_PUBLIC_CLIENT_ID, EXPO_PUBLIC_CLIENT_SECRET, EXPO_PUBLIC_TENANT_ID });
  process.env.EXPO_PUBLIC_PLATFORM_URL = `${park.origin}/platform`;
  process.env.EXPO_PUBLIC_PARK_SERVICES_URL = `${park.origin}/park/api/`;
  // The demo's own apps otherwise run in a browser only.
  Object.assign(globalThis, { location: { origin: park.origin }, localStorage: { getItem: () => null } });
});
afterAll(() => park.close());

let phone: Phone | undefined;

/** Opens an app on a phone that nobody holds, with a park of its own. */
export async function openOnPhone(app: ReactElement): Promise<Phone> {
  await act(async () => {
    phone = new Phone(create(app));
  });
  return phone as Phone;
}

// Nothing of an app may go on after its check.
afterEach(async () => {
  try {
    await phone?.rest();
  } finally {
    await act(async () => phone?.screen.unmount());
    for (const { value } of timers.mock.results) clearTimeout(value);
    for (const { value } of intervals.mock.results) clearInterval(value);
    phone = undefined;
    // The spies would hold on to the whole app.
    jest.clearAllMocks();
    await new StorageManager().remove("TOKEN");
    await AsyncStorage.clear();
  }
});

/** Each step fails on whatever a phone would not stand. */
export class Phone {
  private readonly measured = new WeakSet<ReactTestInstance>();

  constructor(readonly screen: ReactTestRenderer) {}

  async do(step: () => unknown): Promise<void> {
    await act(async () => {
      await step();
    });
    const elements = this.elements();
    const unmeasured = elements.filter((element) => element.props.onLayout && !this.measured.has(element));
    faults.push(...elements.flatMap(refusalsOf), ...leftUnderPopUp(elements));
    // Some popups are not drawn before.
    if (unmeasured.length === 0) faults.push(...hiddenWithoutPopUp(elements));
    if (faults.length) {
      const { route } = Application.current.resolve(Managers.NAVIGATION_MANAGER);
      throw new Error([`At ${route}:`, ...new Set(faults.splice(0))].join("\n"));
    }
    if (unmeasured.length > 0) await this.layOut(unmeasured);
  }

  /** Waits until this text is shown. */
  async see(text: Name): Promise<void> {
    await this.waitFor(`"${text}"`, () => this.shows(text));
  }

  /** Waits until this text has gone. */
  async miss(text: Name): Promise<void> {
    await this.waitFor(`end of "${text}"`, () => !this.shows(text));
  }

  /** Presses what goes by each of these names, as soon as it can be pressed. */
  async press(...names: Name[]): Promise<void> {
    for (const name of names) {
      const { props } = await this.control("onPress", name);
      for (const part of ["onPressIn", "onPressOut", "onPress"]) await this.do(() => props[part]?.({}));
      await this.rest();
    }
  }

  async type(field: Name, text: string): Promise<void> {
    const { props } = await this.control("onChangeText", field);
    await this.do(() => props.onFocus?.({}));
    await this.do(() => props.onChangeText(text));
  }

  /** Brings the row of cards to rest on the one at this place. */
  async swipeTo(place: number): Promise<void> {
    const { props } = await this.waitFor("row of cards", () =>
      this.elements().find((element) => element.props.disableIntervalMomentum),
    );
    const contentOffset = { x: props.snapToOffsets?.[place] ?? place * props.snapToInterval, y: 0 };
    await this.do(() => props.onScroll({ nativeEvent: { contentOffset } }));
  }

  /** The hardware button, which only Android has. */
  pressBack(): Promise<void> {
    return this.do(() => DeviceEventEmitter.emit("hardwareBackPress"));
  }

  /** As by a link. A popup that is open makes way. */
  async open(path: string, parameters?: object): Promise<void> {
    await this.do(() => {
      Application.current.resolve(Managers.POPUP_MANAGER).closePopUp();
      Application.current.resolve(Managers.NAVIGATION_MANAGER).navigate(path, true, parameters);
    });
    await this.rest();
  }

  async show(popUp: ReactElement): Promise<void> {
    await this.do(() => Application.current.resolve(Managers.POPUP_MANAGER).showPopUp(popUp));
    await this.rest();
  }

  setLanguage(code: string): Promise<void> {
    return this.do(() => Application.current.resolve(Managers.LANGUAGE_MANAGER).setLanguage(code));
  }

  /** Pays on the page that the app has handed to the phone's browser. */
  async payInBrowser(): Promise<void> {
    const [page] = await this.waitFor("payment page", () => links.mock.lastCall);
    links.mockClear();
    await this.do(() => fetch(page, { method: "POST", body: new URLSearchParams({ press: "pay" }) }));
  }

  /** Opens every page of every module. */
  async tour(): Promise<void> {
    await this.rest();
    for (const module of Application.current.resolve(Managers.MODULE_MANAGER).dictionaryString.keys()) {
      await this.open(`/${module}`);
    }
    const pages = shells.mock.contexts.flatMap(({ moduleName, dictionnaryJSX, entryPoint }) =>
      [...dictionnaryJSX.keys()]
        .filter((page) => page !== entryPoint)
        .map((page) => `/${moduleName}/${page}`),
    );
    for (const page of new Set(pages)) await this.open(page);
  }

  /** Waits until nothing is being fetched any more. */
  async rest(): Promise<void> {
    let count: number;
    do {
      count = requests.mock.calls.length;
      await this.do(() => Promise.allSettled(requests.mock.results.map(({ value }) => value)).then(pause));
    } while (requests.mock.calls.length > count);
  }

  /** Sheets and some popups draw nothing until they have been told a size. Any will do. */
  private async layOut(elements: ReactTestInstance[]) {
    const layout = { x: 0, y: 0, width: Dimensions.get("window").width, height: 300 };
    await this.do(() => {
      for (const element of elements) {
        this.measured.add(element);
        element.props.onLayout({ nativeEvent: { layout }, persist() {} });
      }
    });
  }

  private control(handler: string, name: Name) {
    const nameOf = (node: ReactTestInstance) =>
      node.props["aria-label"] ?? node.props.accessibilityLabel ?? textOf(node);
    return this.waitFor(`"${name}" with ${handler}`, () =>
      this.screen.root
        .findAll(({ props }) => typeof props[handler] === "function" && !props.disabled)
        // The last one lies on top.
        .findLast((node) => fits(name, nameOf(node))),
    );
  }

  private async waitFor<Found>(what: string, find: () => Found): Promise<NonNullable<Found>> {
    for (let look = 0; look < LOOKS; look++) {
      const found = find();
      if (found) return found;
      await this.rest();
    }
    throw new Error(`No ${what}, only ${JSON.stringify(this.texts())}`);
  }

  private shows(name: Name) {
    return this.texts().some((text) => fits(name, text));
  }

  private texts() {
    return this.elements()
      .filter(({ type }) => String(type) === "Text")
      .map(textOf);
  }

  /** What the phone itself draws. */
  private elements() {
    return this.screen.root.findAll(({ type }) => typeof type === "string");
  }
}
