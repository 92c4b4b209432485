import { type AppState, onAppState } from "device/appState";

type Subscription = ReturnType<typeof onAppState>;

/** Who wants to know that the app came back or went away, by name: a name has one listener at a time. */
export class AppStateHelper {
  private static subscriptions = new Map<string, Subscription>();

  /** Forgets the names. Those who listen go on listening. */
  static init() {
    AppStateHelper.subscriptions = new Map();
  }

  static setEvent(name: string, handler: (state: AppState) => void) {
    AppStateHelper.deleteEvent(name);
    AppStateHelper.subscriptions.set(name, onAppState(handler));
  }

  static deleteEvent(name: string, _handler?: (state: AppState) => void) {
    AppStateHelper.getEvent(name)?.remove();
    AppStateHelper.subscriptions.delete(name);
  }

  static getEvent(name: string) {
    return AppStateHelper.subscriptions.get(name);
  }
}
