const forgetters = new Set<() => void>();

/**
 * For whoever keeps a copy of something that a server sends again. Such copies are kept before anybody knows
 * whether they can be drawn: after a page has failed they are all forgotten, or it would fail at every start.
 */
export function keepsServerCopy(forget: () => void) {
  forgetters.add(forget);
}

export function forgetServerCopies() {
  for (const forget of forgetters) forget();
}
