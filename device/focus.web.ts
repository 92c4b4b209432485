import type * as phone from "./focus";

/** Views that lie over the app, the uppermost last. */
const layers: HTMLElement[] = [];

export const takeFocus: typeof phone.takeFocus = (view) => {
  const element = view as unknown as HTMLElement | null;
  if (!element) return () => {};
  const before = document.activeElement as HTMLElement | null;
  layers.push(element);
  // A field inside may have it already.
  if (!element.contains(before)) element.focus({ preventScroll: true });
  return () => {
    layers.splice(layers.indexOf(element), 1);
    const now = document.activeElement;
    const isElsewhere = now !== document.body && !element.contains(now);
    // A field may open the same view again as soon as it has the keyboard.
    if (!isElsewhere && !before?.matches("input, textarea")) before?.focus({ preventScroll: true });
  };
};

/** A dialog that is modal says so itself. */
export const pageUnder = () => ({});

export const dropFocus: typeof phone.dropFocus = () => (document.activeElement as HTMLElement | null)?.blur();

function keepTabInside(event: KeyboardEvent) {
  const layer = layers.at(-1);
  // An alert keeps the keyboard by itself.
  if (event.key !== "Tab" || !layer || document.querySelector("dialog[open]")) return;
  const stops = [...layer.querySelectorAll<HTMLElement>("*")].filter(
    (part) => part.tabIndex >= 0 && !part.matches(":disabled") && !part.closest("[inert]"),
  );
  if (event.shiftKey) stops.reverse();
  const now = document.activeElement;
  if (now !== layer && layer.contains(now) && now !== stops.at(-1)) return;
  event.preventDefault();
  stops[0]?.focus();
}

/** The toolkit leaves the Enter key on a link to the browser, which follows none but an `<a>`. */
function followLink(event: KeyboardEvent) {
  const link = event.target as HTMLElement;
  if (event.key === "Enter" && !event.repeat && link.matches("[role=link]:not([href])")) link.click();
}

// On the way down, since text fields keep their keys to themselves.
window.addEventListener("keydown", keepTabInside, { capture: true });
window.addEventListener("keydown", followLink, { capture: true });
