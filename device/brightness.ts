import * as Brightness from "expo-brightness";

let last: Promise<unknown> = Promise.resolve();

/** A level asked for first is read before a later call changes it, also when nobody waits for the answer. */
function inOrder<Result>(call: () => Promise<Result>): Promise<Result> {
  const result = last.then(call);
  last = result.catch(() => {});
  return result;
}

/** Android's own level, as last read while the window followed it. iOS has one level only. */
let systemLevel: number | undefined;

/** Stands for the level of an Android phone that sets it by itself and does not tell it. */
const UNTOLD = 0.5;

/** From 0 to 1. */
export function getBrightness(): Promise<number> {
  return inOrder(async () => {
    if (!(await Brightness.isUsingSystemBrightnessAsync())) return Brightness.getBrightnessAsync();
    systemLevel = await Brightness.getBrightnessAsync().catch(() => UNTOLD);
    return systemLevel;
  });
}

/** On Android only the app's own window changes, on iOS the whole screen. */
export function setBrightness(level: number): Promise<void> {
  return inOrder(async () => {
    // A window with a level of its own follows neither the daylight nor the phone's slider any more.
    const goesBack = level === systemLevel && !(await Brightness.isUsingSystemBrightnessAsync());
    await (goesBack ? Brightness.restoreSystemBrightnessAsync() : Brightness.setBrightnessAsync(level));
  });
}
