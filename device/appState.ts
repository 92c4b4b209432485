import { AppState as PhoneState } from "react-native";
import { createEvent, type Subscription } from "./listeners";

export type AppState = "active" | "background" | "inactive";

const changed = createEvent<AppState>();

// Every mounted view listens, hundreds at a time: one subscription to the phone serves them all.
PhoneState.addEventListener("change", (state) => {
  if (state === "active" || state === "background" || state === "inactive") changed.tell(state);
});

export function onAppState(handler: (state: AppState) => void): Subscription {
  return changed.add(handler);
}
