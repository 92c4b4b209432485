import { format } from "node:util";
import { Application, ContentShellViewModel, Managers } from "framework";
import { JSDOM } from "jsdom";
import type { ReactElement } from "react";
import { DeviceEventEmitter } from "react-native";
import {
  act,
  create,
  type ReactTestInstance,
  type ReactTestRenderer,
  type ReactTestRendererJSON,
  type ReactTestRendererNode,
} from "react-test-renderer";
import demoSettings from "../demo/settings.json";
import { openPark, type Park } from "../e2e/openPark";
import { httpClient } from "../framework/httpClient";

// The first run translates the whole app.
jest.setTimeout(180_000);

/** How long a step waits for what it needs. */
const PATIENCE = 10_000;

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
const requests = jest.spyOn(httpClient, "exchange");
const shells = jest.spyOn(ContentShellViewModel.prototype, "initialisation");

const pause = () => new Promise<void>((resolve) => setTimeout(resolve, 5));

const textOf = (part: ReactTestInstance | ReactTestRendererNode): string =>
  typeof part === "string" ? part : (part.children ?? []).map(textOf).join("");

/** What the phone itself draws. */
const elementsOf = (part: ReactTestRendererNode): ReactTestRendererJSON[] =>
  typeof part === "string" ? [] : [part, ...(part.children ?? []).flatMap(elementsOf)];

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
  const getItem = (key: string) => (key === "kit-host" ? JSON.stringify({ ordering: "yes" }) : null);
  Object.assign(globalThis, { location: { origin: park.origin }, localStorage: { getItem } });
});
afterAll(() => park.close());

let phone: Phone | undefined;

/** Opens an app on a phone that nobody holds, with a park of its own. */
export async function openOnPhone(app: ReactElement): Promise<Phone> {
  shells.mockClear();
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
    phone = undefined;
  }
});

/** Each step fails on whatever a phone would not stand. */
class Phone {
  constructor(readonly screen: ReactTestRenderer) {}

  async do(step: () => unknown): Promise<void> {
    await act(async () => {
      await step();
    });
    for (const { type, children } of this.elements()) {
      const strays = type === "Text" ? [] : (children ?? []).filter((child) => typeof child === "string");
      faults.push(...strays.map((text) => `Text outside a text element: "${text}" in ${type}`));
    }
    if (faults.length) throw new Error(faults.splice(0).join("\n"));
  }

  /** Waits until exactly this text is shown. */
  async see(text: string): Promise<void> {
    await this.waitFor(`"${text}"`, () => this.texts().includes(text));
  }

  /** Waits until this text has gone. */
  async miss(text: string): Promise<void> {
    await this.waitFor(`end of "${text}"`, () => !this.texts().includes(text));
  }

  /** Presses what goes by this name, as soon as it can be pressed. */
  async press(name: string): Promise<void> {
    const { props } = await this.waitFor(`"${name}" to press`, () =>
      this.screen.root
        .findAll(({ props }) => typeof props.onPress === "function" && !props.disabled)
        // The last one lies on top.
        .findLast((node) => (node.props["aria-label"] ?? textOf(node)) === name),
    );
    for (const part of ["onPressIn", "onPressOut", "onPress"]) await this.do(() => props[part]?.({}));
  }

  /** The hardware button, which only Android has. */
  pressBack(): Promise<void> {
    return this.do(() => DeviceEventEmitter.emit("hardwareBackPress"));
  }

  /** Opens every page of every module. */
  async tour(): Promise<void> {
    const { current } = Application;
    const open = async (path: string) => {
      await this.do(() => current.resolve(Managers.NAVIGATION_MANAGER).navigate(path));
      await this.rest();
    };
    for (const module of current.resolve(Managers.MODULE_MANAGER).dictionaryString.keys()) {
      await open(`/${module}`);
    }
    const pages = shells.mock.contexts.flatMap(({ moduleName, dictionnaryJSX }) =>
      [...dictionnaryJSX.keys()].map((page) => `/${moduleName}/${page}`),
    );
    for (const page of new Set(pages)) await open(page);
  }

  /** Waits until nothing is being fetched any more. */
  async rest(): Promise<void> {
    let count: number;
    do {
      count = requests.mock.calls.length;
      await this.do(() => Promise.allSettled(requests.mock.results.map(({ value }) => value)).then(pause));
    } while (requests.mock.calls.length > count);
  }

  private async waitFor<Found>(what: string, find: () => Found): Promise<NonNullable<Found>> {
    for (const end = Date.now() + PATIENCE; Date.now() < end; await this.do(pause)) {
      const found = find();
      if (found) return found;
    }
    throw new Error(`No ${what}, only ${JSON.stringify(this.texts())}`);
  }

  private texts() {
    return this.elements()
      .filter(({ type }) => type === "Text")
      .map(textOf);
  }

  private elements() {
    return [this.screen.toJSON() ?? []].flat().flatMap(elementsOf);
  }
}
