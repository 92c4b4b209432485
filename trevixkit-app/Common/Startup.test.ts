/*
 * Runs the whole start of the kit against a test platform and checks what is registered, in which
 * order, and which texts show. The helper `start` builds the application, records each key
 * registered after it and counts redraws. The answer of the platform is a function, so a test can
 * change it between two requests. Local storage carries the state from one launch to the next and
 * is emptied before each test.
 */
import { waitFor } from "@testing-library/react";
import { PushHub } from "device/push";
import { Application, type Key, Managers } from "framework";
import {
  EnvHelper,
  ManagersConstants as Keys,
  SettingServiceConstants,
  StorageConstants,
  TranslationManagerTrevix,
} from "platform-client";
import { type Answer, startPlatform } from "../../platform-client/testPlatform";
import { KitManagers } from "./Registries/KitManagers";
import { Startup } from "./Startup";
import { TabbarHelper } from "./Tabbar/TabbarHelper";

jest.mock("device/push");
// Idle work runs at once, so the request for the texts has gone out before init ends.
jest.mock("device/idle", () => ({ whenIdle: (work: () => void) => work() }));

const KEY = "shop.title";
const text = (value: string) => [{ key: KEY, translationValues: [{ languageKey: "fr-BE", value }] }];

/** An app that is about to start the kit, and the keys registered from then on. */
function start(answer: () => Answer | undefined) {
  const { application } = startPlatform(answer);
  // The app's own text is the last resort: "own" shows as long as neither stored nor fresh texts
  // have come. It is registered before the recording begins, so its key is not in the list.
  const texts = new TranslationManagerTrevix({ [KEY]: { "fr-BE": "own" } });
  application.register(Managers.TRANSLATION_MANAGER, texts);
  const redraw = jest.spyOn(application, "forceUpdate").mockImplementation();
  const registered: string[] = [];
  // Bound before it is replaced, so that the wrapper can note the key and still register for real.
  const register = application.register.bind(application);
  application.register = <T>(key: Key<T>, instance: NoInfer<T>) => {
    registered.push(key);
    register(key, instance);
  };
  const registerLazily = application.registerLazily.bind(application);
  application.registerLazily = <T>(key: Key<T>, make: () => NoInfer<T>) => {
    registered.push(key);
    registerLazily(key, make);
  };
  return { registered, redraw, translate: () => texts.translate(KEY, "fr-BE") };
}

beforeEach(() => localStorage.clear());

test("the host goes on with the first phase done, and the second one follows", async () => {
  const { registered } = start(() => undefined);
  const url = "https://staging.test";
  // Not awaited on purpose: the checks up to `await end` see what a host sees that goes straight
  // on.
  const end = Startup.init({
    url,
    isMobileOrderingActive: true,
    connectionstring: "secret",
    hubname: "prod",
    senderId: "",
  });
  // Order counts, and lazy and direct registrations are recorded alike. The first five come from
  // the kit, the other five from StartupServices.init.
  const first = [
    Keys.GDPR_MANAGER,
    Keys.REGISTER_MANAGER,
    Keys.ADVANCEPROFILE_MANAGER,
    Keys.PRODUCT_MANAGER,
    Keys.BASKET_MANAGER,
    Keys.PROFILE_MANAGER,
    Keys.MANAGERS_LOYALTY,
    Keys.MANAGERS_MO,
    Keys.APP_MANAGER,
    Keys.CONNECT_MANAGER,
  ];
  expect(registered).toEqual(first);
  expect([SettingServiceConstants.PROJECT_TYPE, TabbarHelper.getSpecial()]).toEqual(["c&c", true]);
  // The address is set as the last step of the second phase, so here it is still empty and just
  // the suffix comes back.
  expect([Startup.isNotifActivated, Startup.getAppUrlConstants()]).toEqual([false, "/app"]);
  // Plays a host that changes the setting between the phases; the last check of this test proves
  // that the second phase leaves it alone.
  EnvHelper.init(url, true, false);

  await end;
  expect(registered.slice(first.length)).toEqual([
    Keys.PUSH_MANAGER,
    Keys.NOTIFICATION_MANAGER,
    Keys.DATA_TRANSLATION_TREVIX_MANAGER,
    Keys.EVENT_TRACKING_MANAGER,
  ]);
  const { whatToDo } = Application.current.resolve(KitManagers.PUSH_MANAGER);
  // The empty sender id gets through, because just null and undefined switch notifications off.
  expect(PushHub).toHaveBeenCalledWith("secret", "prod", "", whatToDo);
  expect([Startup.isNotifActivated, Startup.getUrlConstants()]).toEqual([true, url]);
  expect(EnvHelper.isClickCollect()).toBe(false);
});

test("an app without orders and notifications starts too, with the texts of the start before", async () => {
  const warn = jest.spyOn(console, "warn").mockImplementation();
  localStorage.setItem(StorageConstants.CURRENT_TRANSLATIONS_KEY, JSON.stringify(text("stored")));
  let answer: Answer | undefined;
  const { registered, redraw, translate } = start(() => answer);
  // The missing senderId alone is enough to leave notifications off.
  await Startup.init({ url: "https://platform.test", connectionstring: "secret", hubname: "prod" });
  expect(registered).not.toContain(Keys.BASKET_MANAGER);
  expect(registered).not.toContain(Keys.PUSH_MANAGER);
  expect(registered.at(-1)).toBe(Keys.EVENT_TRACKING_MANAGER);
  expect([Startup.isNotifActivated, SettingServiceConstants.PROJECT_TYPE]).toEqual([false, "loyalty"]);
  expect(warn.mock.calls).toEqual([["Startup is not configure for Notifications."]]);
  expect(translate()).toBe("stored");

  answer = { status: 200, body: { data: text("fresh") } };
  await Startup.init({ url: "https://platform.test" });
  await waitFor(() => expect(translate()).toBe("fresh"));
  // Stored texts are set without a redraw; the one counted here belongs to the fresh answer.
  expect(redraw).toHaveBeenCalledTimes(1);
});

test.each([
  ["the app returns to the front", () => document.dispatchEvent(new Event("visibilitychange"))],
  ["a page opens", () => Application.current.resolve(Managers.NAVIGATION_MANAGER).navigate("/shop")],
])("texts that have not come are asked for again when %s, until they are there", async (_when, happens) => {
  let answer: Answer | undefined;
  const { redraw, translate } = start(() => answer);
  await Startup.init({ url: "https://platform.test" });
  // A timer fires after the promises that are already pending, so a request and its handling are
  // over by then.
  const settled = () => new Promise((resolve) => setTimeout(resolve));
  await settled();
  happens();
  await settled();
  // The second request failed too, which must leave the way open for a third.
  expect(translate()).toBe("own");
  answer = { status: 200, body: { data: text("fresh") } };
  happens();
  await settled();
  expect(translate()).toBe("fresh");
  // Once the texts are there, the same event asks for nothing, so the redraws stay at one.
  happens();
  await settled();
  expect(redraw).toHaveBeenCalledTimes(1);
});

// Nothing stored counts as 0 and becomes 1. From 9 the next would be 10, which is not stored, so
// the counter rests at 9.
test.each([
  [undefined, "1"],
  ["0", "1"],
  ["8", "9"],
  ["9", "9"],
])("of launches, %p becomes %p", async (before, after) => {
  const counter = StorageConstants.ADVANCED_PROFILE_REMEMBER_NUMBER_DISPLAY_VALUE;
  if (before) localStorage.setItem(counter, before);
  start(() => undefined);
  await Startup.init({ url: "" });
  // The storage takes no time of its own.
  await new Promise((resolve) => setTimeout(resolve));
  expect(localStorage.getItem(counter)).toBe(after);
});
