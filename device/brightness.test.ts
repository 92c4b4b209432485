// The phone's form, over an Android window that answers a reading later than it takes a new level.
const SYSTEM = 0.4;
/**
 * The window's own level, undefined while it follows the system.
 */
let own: number | undefined;
let isTold = true;

jest.doMock("expo-brightness", () => ({
  // The level is looked up when the timer fires, not at the call: one set too early would be read
  // instead of the old one.
  getBrightnessAsync: () =>
    new Promise((resolve, reject) =>
      setTimeout(() => (own || isTold ? resolve(own ?? SYSTEM) : reject(new Error("SettingNotFound")))),
    ),
  isUsingSystemBrightnessAsync: async () => own === undefined,
  setBrightnessAsync: async (level: number) => {
    own = level;
  },
  restoreSystemBrightnessAsync: async () => {
    own = undefined;
  },
}));

const { getBrightness, setBrightness } = require("./brightness.ts") as typeof import("./brightness");

test("the level is read before it changes, and going back to it lets the window follow the phone again", async () => {
  const before = getBrightness();
  // The reading is still pending here, so only the module's queue keeps it ahead of the new level.
  await setBrightness(1);
  expect([await before, own]).toEqual([SYSTEM, 1]);
  await setBrightness(await before);
  expect(own).toBeUndefined();
});

test("a level that the phone does not tell is its own again afterwards", async () => {
  isTold = false;
  const before = await getBrightness();
  await setBrightness(1);
  // The failed reading became 0.5 and was kept as the system's level, so asking for 0.5 while the
  // window has 1 restores instead of sets.
  await setBrightness(before);
  expect(own).toBeUndefined();
});
