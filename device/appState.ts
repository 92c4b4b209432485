import { AppState as PhoneState, Platform } from "react-native";
import { createEvent, type Subscription } from "./listeners";

export type AppState = "active" | "background" | "inactive";

const changed = createEvent<AppState>();

let hasRested = false;

// Every mounted view listens, hundreds at a time: one subscription to the phone serves them all.
PhoneState.addEventListener("change", (state) => {
  if (state !== "active" && state !== "background" && state !== "inactive") return;
  // An iPhone says "active" also after a call, a question of its own or the notification centre: nobody was away.
  if (state === "active" && Platform.OS === "ios" && !hasRested) return;
  if (state !== "inactive") hasRested = state === "background";
  changed.tell(state);
});

export function onAppState(handler: (state: AppState) => void): Subscription {
  return changed.add(handler);
}
