// The phone's form. An iPhone is "inactive" under a call or the notification centre, which Android never tells.
test.each([
  [
    "ios",
    true,
    ["active", "inactive", "active", "inactive", "background", "active", "inactive", "active"],
    1,
  ],
  ["ios", false, ["active", "inactive", "active"], 1],
  ["android", true, ["active", "background", "active", "background", "active"], 3],
])(
  "on %s (online: %s) a return is told only after the app, or the line, was away",
  async (system, isOnline, states, returns) => {
    // The module subscribes to the phone and starts its state as it loads, so each case needs a
    // fresh copy, required after the listener spy is in place.
    jest.resetModules();
    jest.spyOn(navigator, "onLine", "get").mockReturnValue(isOnline);
    const { AppState, Platform } = require("react-native");
    jest.replaceProperty(Platform, "OS", system);
    const listen = jest.spyOn(AppState, "addEventListener");
    const { onAppState } = require("./appState.ts") as typeof import("./appState");
    const told: string[] = [];
    onAppState((state) => told.push(state));
    const tell = listen.mock.calls[0][1] as (state: string) => void;
    for (const state of states) tell(state);
    // An offline return is told through a promise, so a timer's turn must pass before counting.
    await new Promise((resolve) => setTimeout(resolve));
    // In the first case only the "active" straight after "background" is told. It clears the mark
    // of a rest, so the last "active" is swallowed again.
    expect(told.filter((state) => state === "active")).toHaveLength(returns);
  },
);
