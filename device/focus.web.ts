import type * as phone from "./focus";

export const takeFocus: typeof phone.takeFocus = (view) => {
  const element = view as unknown as HTMLElement | null;
  const before = document.activeElement as HTMLElement | null;
  // A field inside may have it already.
  if (!element || element.contains(before)) return () => {};
  element.focus({ preventScroll: true });
  return () => {
    const now = document.activeElement;
    const isElsewhere = now !== document.body && !element.contains(now);
    // A field may open the same view again as soon as it has the keyboard.
    if (!isElsewhere && !before?.matches("input, textarea")) before?.focus({ preventScroll: true });
  };
};
