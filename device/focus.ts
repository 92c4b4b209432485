import { AccessibilityInfo, type GestureResponderEvent, type HostInstance, type View } from "react-native";

/** A sheet slides for half a second, and a screen reader goes to nothing that lies beside the screen. */
const ARRIVAL = 600;
const RETURN = 100;

/** What the page's last press was on. */
let pressed: HostInstance | undefined;

const keepPressed = ({ target }: GestureResponderEvent) => {
  pressed = target as unknown as HostInstance;
};

let move: ReturnType<typeof setTimeout>;

function readSoon(find: () => HostInstance | null | undefined, delay: number) {
  clearTimeout(move);
  move = setTimeout(() => {
    const part = find();
    if (part && part.isConnected !== false) AccessibilityInfo.sendAccessibilityEvent(part, "focus");
  }, delay);
}

/** Android's reader stops at a text, not at the view around it. */
const textIn = (part: HostInstance): HostInstance =>
  part.childElementCount === 1 ? textIn(part.firstElementChild as HostInstance) : part;

/**
 * Hands the keyboard and the screen reader to a view that has come to lie over the app, until what this returns
 * hands them back. The Tab key stays inside. The reader begins with the title, where one is named.
 */
export function takeFocus(view: View | null, titleId?: string): () => void {
  const before = pressed;
  readSoon(() => {
    const title = titleId && view?.ownerDocument?.getElementById(titleId);
    return title ? textIn(title as HostInstance) : view;
  }, ARRIVAL);
  return () => readSoon(() => before, RETURN);
}

/** No key presses the control that has the keyboard any more. */
export function dropFocus(): void {}

/** For the view that holds the page: a screen reader passes over it while something covers it. */
export const pageUnder = (isCovered: boolean) => ({
  "aria-hidden": isCovered,
  // Else a phone has no such view until it hides something, and would then take the page apart.
  collapsable: false,
  onTouchStartCapture: keepPressed,
  // With Android's reader a press is no touch.
  onClickCapture: keepPressed,
});
