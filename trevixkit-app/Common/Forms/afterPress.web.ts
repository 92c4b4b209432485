import type * as phone from "./afterPress";

let isPressing = false;
const note = (isDown: boolean) => () => {
  isPressing = isDown;
};
globalThis.addEventListener?.("mousedown", note(true), true);
globalThis.addEventListener?.("mouseup", note(false), true);

/**
 * A press on a button first takes the focus from the field. An error line that came at once would push the
 * button away from under the press, which would be lost.
 */
export const afterPress: typeof phone.afterPress = (act) => {
  if (isPressing) globalThis.addEventListener("mouseup", () => setTimeout(act), { once: true });
  else act();
};
