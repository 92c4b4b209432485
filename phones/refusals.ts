import { processColor, StyleSheet } from "react-native";
import type { ReactTestInstance } from "react-test-renderer";

const LENGTH =
  /^((min|max)?(width|height)|top|bottom|left|right|flexBasis|(margin|padding)\w*|\w*(gap|radius))$/i;
const NUMBER = /^(fontSize|lineHeight|letterSpacing|opacity|zIndex|flex|flexGrow|flexShrink|border\w*Width)$/;

const words: Record<string, string[]> = {
  position: ["absolute", "relative", "static"],
  display: ["flex", "none", "contents"],
  overflow: ["visible", "hidden", "scroll"],
};

function isKnown(name: string, value: unknown): boolean {
  if (value === undefined || value === null) return true;
  if (typeof value === "number") return Number.isFinite(value) && (name !== "fontSize" || value > 0);
  if (NUMBER.test(name)) return false;
  if (LENGTH.test(name)) return /^(auto|-?[\d.]+%)$/.test(String(value));
  if (/color$/i.test(name)) return processColor(value as string) !== undefined;
  return words[name]?.includes(String(value)) ?? true;
}

/** Also those that stand in it by way of a component. */
const straysIn = ({ children }: ReactTestInstance): string[] =>
  children.flatMap((child) => {
    if (typeof child === "string") return child;
    return typeof child.type === "string" ? [] : straysIn(child);
  });

const isScroller = ({ type }: ReactTestInstance) => String(type) === "RCTScrollView";

/** Such a list is given all the room that it asks for, and builds every row. */
function isListInScroller(element: ReactTestInstance): boolean {
  const { getItem, horizontal, scrollEnabled } = element.props;
  if (!isScroller(element) || !getItem || scrollEnabled === false) return false;
  let outer = element.parent;
  while (outer && !isScroller(outer)) outer = outer.parent;
  return outer !== null && !outer.props.horizontal === !horizontal;
}

const seen = new WeakSet<object>();

/** What a browser forgives in an element, while a phone drops it or ends the app. The runner minds neither. */
export function refusalsOf(element: ReactTestInstance): string[] {
  const type = String(element.type);
  const { props } = element;
  const style = seen.has(props) ? [] : Object.entries(StyleSheet.flatten(props.style) ?? {});
  seen.add(props);
  return [
    ...(type === "Text" ? [] : straysIn(element)).map(
      (text) => `Text outside a text element: "${text}" in ${type}`,
    ),
    ...(isListInScroller(element) ? ["A list inside a scroll view of the same direction"] : []),
    ...style
      .filter(([name, value]) => !isKnown(name, value))
      .map(([name, value]) => `No style of a phone: ${name} "${value}" in ${type}`),
  ];
}

/** A screen reader passes over a page that is hidden. It stays so only under a popup, or for a passing message. */
export function hiddenWithoutPopUp(elements: ReactTestInstance[]): string[] {
  const isHiddenPage = ({ props }: ReactTestInstance) => props["aria-hidden"] && props.onClickCapture;
  const isPopUp = ({ props }: ReactTestInstance) => props.role === "dialog" || props.role === "alert";
  const isSilent = elements.some(isHiddenPage) && !elements.some(isPopUp);
  return isSilent ? ["The page is hidden from a screen reader, and no popup shows"] : [];
}

/** What a screen reader could press under the popup on top. Beside a popup of a page, the tabs stay in use. */
export function leftUnderPopUp(elements: ReactTestInstance[]): string[] {
  const popUp = elements.findLast(({ props }) => props["aria-modal"]);
  const isOutOfReach = (element: ReactTestInstance | null): boolean =>
    element !== null &&
    (element === popUp || Boolean(element.props["aria-hidden"]) || isOutOfReach(element.parent));
  return elements
    .filter(({ props }) => popUp && props.accessible && props.role !== "tab")
    .filter((element) => !isOutOfReach(element))
    .map(
      ({ props }) => `Under a popup a screen reader still finds "${props.accessibilityLabel ?? props.role}"`,
    );
}
