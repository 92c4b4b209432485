/*
 * Starts the platform against a fake server, a function from path to answer, then signs members in
 * and out and checks what the managers keep. Tests go through `start`, which registers the
 * managers, forgets the requests of the start itself and hands out what the test acts on. Several
 * answers depend on a variable that the test reassigns to change the member or the profile. Reads
 * may go on after a sign-in has returned, hence the `settle` before the checks.
 */
import { LanguageManager, Managers } from "framework";
import { GDPRVersion, OrderSources, OrderTypes } from "./enums";
import { EnvHelper } from "./helpers/EnvHelper";
import { GuestHelper } from "./helpers/GuestHelper";
import { PointsHelpers } from "./helpers/PointsHelpers";
import { ManagersConstants } from "./ManagersConstants";
import { BasketManager } from "./managers/BasketManager";
import { ProductManager } from "./managers/ProductManager";
import type { User } from "./records/account";
import { SettingServiceConstants } from "./SettingServiceConstants";
import { StartupServices } from "./StartupServices";
import { startPlatform } from "./testPlatform";

const USER = "app/api/tx/user";
/**
 * The timer fires after the promise steps already queued, so answers that are not held back have
 * reached the managers by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/** An app that has started, and nobody is signed in. */
async function start(answer: (path: string) => unknown) {
  // The answer is awaited, so a test can hold it back with a promise of its own.
  const { application, requests } = startPlatform(async ({ path }) => ({
    status: 200,
    body: { data: await answer(path) },
  }));
  application.register(Managers.LANGUAGE_MANAGER, new LanguageManager("fr-BE", ["fr-BE", "nl-BE"]));
  application.register(ManagersConstants.PRODUCT_MANAGER, new ProductManager());
  application.register(ManagersConstants.BASKET_MANAGER, new BasketManager());
  StartupServices.init("https://platform.test", "park");
  await settle();
  // Emptied in place, since the fake platform goes on writing to this same array. Tests count only
  // what comes after the start.
  requests.length = 0;
  return {
    requests,
    auth: application.resolve(Managers.AUTH_MANAGER),
    languages: application.resolve(Managers.LANGUAGE_MANAGER),
    connect: application.resolve(ManagersConstants.CONNECT_MANAGER),
    profile: application.resolve(ManagersConstants.PROFILE_MANAGER),
    loyalty: application.resolve(ManagersConstants.MANAGERS_LOYALTY),
    basket: application.resolve(ManagersConstants.BASKET_MANAGER),
    application,
  };
}

// These settings live outside the application that `start` builds. Without the reset, the consent
// test would leave scheme TWO on for the next test, and the menu test would leave the guest flag
// off.
beforeEach(() => {
  localStorage.clear();
  GuestHelper.setGuest(true);
  SettingServiceConstants.PROJECT_TYPE = "c&c";
  SettingServiceConstants.GDPR_VERSON = GDPRVersion.ONE;
  EnvHelper.init("", true, false);
});

test("a sign-in reads the member's lists and profile, each once", async () => {
  const { connect, requests } = await start(() => []);
  await connect.afterConnect();
  await settle();
  expect(requests).toHaveLength(22);
  // 22 requests over 22 distinct paths mean that nothing is read twice. A list added to the
  // sign-in raises both numbers.
  expect(new Set(requests.map(({ path }) => path)).size).toBe(22);
  expect(requests.filter(({ path }) => path.includes("anonymous"))).toEqual([]);
});

// The app starts in fr-BE and also has nl-BE. Only the first row changes the language: fr-FR,
// which is not in the app's list, an empty language and a missing one all end at fr-BE.
test.each([
  ["nl-BE", "nl-BE"],
  ["fr-FR", "fr-BE"],
  ["", "fr-BE"],
  [undefined, "fr-BE"],
])("a member whose language is %p gets the app in %s", async (language, expected) => {
  const { connect, languages } = await start((path) => (path === USER ? { language } : []));
  await connect.afterConnect();
  await settle();
  expect(languages.language).toBe(expected);
});

test("a language chosen since the sign-in stays", async () => {
  const { connect, languages } = await start((path) => (path === USER ? { language: "fr-BE" } : []));
  // Not awaited, so that the choice below comes before the profile's answer, whose fr-BE must then
  // lose.
  connect.afterConnect();
  languages.setLanguage("nl-BE");
  await settle();
  expect(languages.language).toBe("nl-BE");

  // A sign-in on a slow line comes this far only after the choice.
  await connect.afterConnect("fr-BE");
  await settle();
  expect(languages.language).toBe("nl-BE");
});

test("the second consent scheme asks members of old for their consents", async () => {
  const { application, connect } = await start(() => []);
  let isOldUser = false;
  const consents = {
    getFreshOptins: jest.fn(async () => {
      // The flag turns true only here, so the popup proves that the consents were read before
      // `isOldUser` was asked.
      isOldUser = true;
    }),
    isOldUser: () => isOldUser,
    showOldUserPopup: jest.fn(),
  };
  application.register(ManagersConstants.GDPR_MANAGER, consents);
  await connect.afterConnect();
  expect(consents.getFreshOptins).not.toHaveBeenCalled();

  // The same connect manager skipped the consents a moment ago: the scheme is looked up at each
  // sign-in, not once at the start.
  SettingServiceConstants.GDPR_VERSON = GDPRVersion.TWO;
  await connect.afterConnect();
  expect(consents.showOldUserPopup).toHaveBeenCalledTimes(1);
});

test("the profile is known once it was read, and its points too", async () => {
  let user: Partial<User> | undefined = { firstName: "Ann", loyaltyCard: { code: "1", points: 120 } };
  const { profile } = await start((path) => (path === USER ? user : []));
  expect(profile.getProfile()).toBeUndefined();
  await settle();
  expect(profile._user).toEqual(user);
  expect(PointsHelpers.getPoints()).toBe("120");

  user = { firstName: "Anna" };
  await profile.getFreshProfile((fresh) => {
    expect(fresh.firstName).toBe("Anna");
    // The callback runs before the new profile is stored, so it can still compare the two.
    expect(profile._user?.firstName).toBe("Ann");
  });
  expect(profile._user).toEqual(user);
  // A profile without a loyalty card brings the points to 0 instead of keeping the 120.
  expect(PointsHelpers.getPoints()).toBe("0");

  user = undefined;
  const onUser = jest.fn();
  // An answer without data calls nobody and leaves the stored profile as it was.
  expect(await profile.getFreshProfile(onUser)).toBeUndefined();
  expect(onUser).not.toHaveBeenCalled();
  expect(profile._user?.firstName).toBe("Anna");
});

test("the next member gets a menu with coupons of their own", async () => {
  let member = "Ann";
  const { application, profile } = await start((path) => (path.includes("menu") ? { member } : []));
  GuestHelper.setGuest(false);
  const products = application.resolve(ManagersConstants.PRODUCT_MANAGER);
  // The arguments are the same both times, so a menu kept across `cleanProfile` would still name
  // Ann.
  const readMenu = () => products.getProductsV2(7, OrderSources.APP, OrderTypes.ONSITE);
  expect(await readMenu()).toEqual({ member: "Ann" });
  profile.cleanProfile();
  member = "Robert";
  expect(await readMenu()).toEqual({ member: "Robert" });
});

test("nothing of a member who signs out reaches the next one", async () => {
  let member = "Ann";
  let answerAnn = () => {};
  const annsAnswers = new Promise<void>((resolve) => {
    answerAnn = resolve;
  });
  const { auth, basket, connect, loyalty, profile } = await start(async (path) => {
    if (/faqs|legal-text/.test(path)) return [];
    // Taken before the wait: an answer to Ann's request still carries her name when it arrives
    // after `member` has become Robert.
    const name = member;
    if (name === "Ann") await annsAnswers;
    // The points are the length of the name, 3 for Ann and 6 for Robert, so the number tells whose
    // card was kept.
    return path === USER ? { firstName: name, loyaltyCard: { code: name, points: name.length } } : [name];
  });
  const onUser = jest.fn();
  connect.afterConnect();
  profile.getFreshProfile(onUser);
  basket.getBasket().id = 42;
  await settle();

  auth.clearToken();
  profile.cleanProfile();
  member = "Robert";
  await auth.setToken({ access_token: "r" });
  await connect.afterConnect();
  await settle();
  // Robert's answers are in by now. Ann's come last, and would overwrite his if they were still
  // accepted.
  answerAnn();
  await settle();

  expect(onUser).not.toHaveBeenCalled();
  expect(profile._user?.firstName).toBe("Robert");
  expect(PointsHelpers.getPoints()).toBe("6");
  expect(basket.getBasket().id).toBe(0);
  expect(loyalty.isLoadingReward).toBe(false);
  const onRewards = jest.fn();
  loyalty.getRewards(onRewards);
  // One call with one argument, the list, made before `getRewards` returns.
  expect(onRewards.mock.calls).toEqual([[["Robert"]]]);
  expect(JSON.stringify(localStorage)).not.toContain("Ann");
});
