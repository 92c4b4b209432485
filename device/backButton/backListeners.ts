/** Answers true when it took the press, anything else or nothing when it did not. */
export type BackPressHandler = () => unknown;

const handlers: BackPressHandler[] = [];

/** The newest handler is asked first. One that already listens keeps its place. */
export function onBackPress(handler: BackPressHandler): void {
  if (!handlers.includes(handler)) handlers.push(handler);
}

export function offBackPress(handler: BackPressHandler): void {
  const place = handlers.indexOf(handler);
  if (place >= 0) handlers.splice(place, 1);
}

/** Answers whether one of them took the press. A handler may add and remove others meanwhile. */
export function askBackListeners(): boolean {
  return [...handlers].reverse().some((handler) => handlers.includes(handler) && handler() === true);
}
