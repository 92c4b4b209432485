const configOf = (androidMap: boolean) => ({ extra: { nativeKeys: { androidMap } } });

// The update that runs was published with the key, the app was installed without, or the other way round.
test.each([
  ["Android", JSON.stringify(configOf(false)), configOf(true), false],
  ["iOS", configOf(true), configOf(false), true],
])("an update over the air changes no keys on %s", (_, manifest, expoConfig, hasKey) => {
  jest.resetModules();
  jest.doMock("expo", () => ({ requireOptionalNativeModule: () => ({ manifest }) }));
  jest.doMock("expo-constants", () => ({ __esModule: true, default: { expoConfig } }));
  const { nativeKeys } = require("./nativeKeys") as typeof import("./nativeKeys");
  expect(nativeKeys.androidMap).toBe(hasKey);
});
