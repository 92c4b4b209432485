import { AppState as PhoneState, Platform } from "react-native";
import { createEvent, type Subscription } from "./listeners";
import { isOnline } from "./network";

export type AppState = "active" | "background" | "inactive";

const changed = createEvent<AppState>();

let hasRested = false;
/** When something was last laid over the app. */
let wasOnline = Promise.resolve(true);

// Every mounted view listens, hundreds at a time: one subscription to the phone serves them all.
PhoneState.addEventListener("change", (state) => {
  if (state !== "active" && state !== "background" && state !== "inactive") return;
  // An iPhone says "active" also after a call, a question of its own or the notification centre: nobody was away.
  if (state === "active" && Platform.OS === "ios" && !hasRested) {
    // Where the line was missing, the visitor may have switched it on: what has not come is asked for again.
    wasOnline.then((wasSo) => wasSo || changed.tell(state));
    return;
  }
  if (state === "inactive") wasOnline = isOnline().catch(() => true);
  else hasRested = state === "background";
  changed.tell(state);
});

export function onAppState(handler: (state: AppState) => void): Subscription {
  return changed.add(handler);
}
