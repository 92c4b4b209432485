/*
 * Checks how the environment is read from an address, and how the stored sign-in method becomes a
 * kind of account. Both helpers keep their state in static members, so it outlives a single test
 * and the order of the steps matters.
 */
import { Managers } from "framework";
import { SocialNetworkType } from "../enums";
import { startPlatform } from "../testPlatform";
import { EnvHelper } from "./EnvHelper";
import { SocialNetworkHelper } from "./SocialNetworkHelper";

test("the environment is told by the platform's address", () => {
  // This has to come before the first init, which sets the environment for the rest of the run.
  expect([EnvHelper.isProd(), EnvHelper.getTranslations()]).toEqual([false, ""]);
  // The third address holds both suffixes: DEV is searched for first and wins.
  const addresses = [
    "https://api-dev.zoo.be",
    "https://api-staging.zoo.be",
    "https://a-staging-dev.be",
    "https://zoo.be",
  ];
  const answers = addresses.map((address) => {
    EnvHelper.init(address, true, false);
    return [EnvHelper.getTranslations(), EnvHelper.isProd()];
  });
  expect(answers).toEqual([
    ["DEV", false],
    ["STAGING", false],
    ["DEV", false],
    ["", true],
  ]);
});

test.each([
  [undefined, "normal", false],
  ["app", "normal", false],
  ["apple", "apple", true],
  ["facebook", "facebook", true],
  ["google", "google", true],
])("who signed in by %p, before the start, has an account of the kind %p", async (method, type, isSocial) => {
  const storage = startPlatform(() => undefined).application.resolve(Managers.STORAGE_MANAGER);
  // Stored before init, which the test expects to pick the method up.
  await storage.store(storage.PREFERENCES.CONNECTION_METHOD, method);
  await SocialNetworkHelper.init();
  expect(SocialNetworkHelper.getType(SocialNetworkHelper.loginType ?? SocialNetworkType.NORMAL)).toBe(type);
  expect(SocialNetworkHelper.isLoggedWithSocialNewtork()).toBe(isSocial);
});
