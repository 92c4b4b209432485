/*
 * Two recorders append to one shared list, where the service name tells them apart, while each
 * keeps its own collection switch and its own last route.
 */
import { type BenchEvent, hasBench, offer } from "../bench";
import { type Analytics, withoutRepeats } from "./analyticsService";
import type * as phone from "./index";

const events: BenchEvent[] = [];

/** A browser sends nothing: the bench keeps the events. */
function createService(service: string): Analytics {
  let isCollecting = true;

  function keep(name: string, parameters?: Record<string, unknown>): void {
    // A route told while collection is off still counts as the last one, so repeating it right
    // after switching on records nothing.
    if (hasBench && isCollecting) events.push({ service, name, parameters });
  }

  return {
    logScreen: withoutRepeats((route) => keep("screen", { route })),
    logEvent: keep,
    setCollection: async (on) => {
      isCollecting = on;
    },
  };
}

export const { logScreen, logEvent, setCollection }: Analytics = createService("app");

export const tabAnalytics: typeof phone.tabAnalytics = createService("tabs");

offer({ events });
