/*
 * Turns the tab's visibility into app states: hidden is "background", anything else "active", and
 * "inactive" comes only through the bench.
 */
import type * as phone from "./appState";
import type { AppState } from "./appState";
import { offer } from "./bench";
import { createEvent } from "./listeners";

const changed = createEvent<AppState>();

document.addEventListener("visibilitychange", () => {
  changed.tell(document.visibilityState === "hidden" ? "background" : "active");
});

export const onAppState: typeof phone.onAppState = changed.add;

offer({ setAppState: changed.tell });
