import { type ComponentType, lazy } from "react";

const RETRY_AFTER = 2000;

/** A view that is fetched when it is first drawn. Without a network it is fetched as soon as there is one. */
export const lazyView = <Props>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => {
    for (;;) {
      try {
        return { default: await load() };
      } catch (failure) {
        // Handed on, it would take the whole app off the screen.
        console.warn(failure);
        await new Promise((resolve) => setTimeout(resolve, RETRY_AFTER));
      }
    }
  });
