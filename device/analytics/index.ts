import AsyncStorage from "@react-native-async-storage/async-storage";
import type PostHog from "posthog-react-native";
import { type Analytics, withoutRepeats } from "./analyticsService";

export type { Analytics } from "./analyticsService";

/** Without its key a service stays silent. Events are sent in batches. */
function createService(name: string, key: string | undefined, host: string | undefined): Analytics {
  let client: Promise<PostHog> | undefined;

  async function connect(projectKey: string): Promise<PostHog> {
    const library = await import("posthog-react-native");
    return new library.PostHog(projectKey, {
      host,
      captureAppLifecycleEvents: false,
      disableRemoteFeatureFlags: true,
      preloadFeatureFlags: false,
      disableSurveys: true,
      // The library keeps every client's waiting events in one place: the services would send each other's.
      customStorage: {
        getItem: (item) => AsyncStorage.getItem(name + item),
        setItem: (item, value) => AsyncStorage.setItem(name + item, value),
      },
    });
  }

  async function send(task: (service: PostHog) => unknown): Promise<void> {
    if (!key) return;
    client ??= connect(key);
    try {
      await task(await client);
    } catch (error) {
      console.warn(`${name} analytics:`, error);
    }
  }

  return {
    logScreen: withoutRepeats((route) => void send((service) => service.screen(route))),
    logEvent: (event, parameters) =>
      void send((service) => service.capture(event, parameters as Parameters<PostHog["capture"]>[1])),
    setCollection: (on) => send((service) => (on ? service.optIn() : service.optOut())),
  };
}

export const { logScreen, logEvent, setCollection } = createService(
  "app",
  process.env.EXPO_PUBLIC_ANALYTICS_KEY,
  process.env.EXPO_PUBLIC_ANALYTICS_HOST,
);

/** The second service, to which the tab bar also sends its events. */
export const tabAnalytics = createService(
  "tabs",
  process.env.EXPO_PUBLIC_TAB_ANALYTICS_KEY,
  process.env.EXPO_PUBLIC_TAB_ANALYTICS_HOST,
);
