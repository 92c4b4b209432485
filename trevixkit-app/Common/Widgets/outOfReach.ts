/**
 * For a view that no finger, key or screen reader may find. A phone knows no `inert`: there the second tap of a
 * double tap would still meet a page that is leaving.
 */
export const OUT_OF_REACH = { "aria-hidden": true, inert: true, pointerEvents: "none" } as const;
