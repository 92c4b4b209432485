import type { HubConnection } from "@microsoft/signalr";
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from "react";
import type { DeliveryUpdate } from "./records/ordering";

/** Where the platform tells changes of baskets and deliveries. Without an address nothing connects. */
export const BasketHubSettings = { ADDRESS: "" };

const MINUTE = 60_000;
const UNUSED_AFTER = 100 * MINUTE;
const RETRY_AFTER = MINUTE / 6;

interface Subscription {
  event: string;
  date: Date;
  lastUpdate?: Date;
}

type Handler = (message: string) => void;

/** What the screens under one provider share. */
interface SharedHub {
  hub?: HubConnection;
  subscribeEvent(event: string, handler: Handler): void;
  /** Leaves the event in the list of subscriptions. */
  unsubscribe(event: string): void;
  unsubscribeEvent(event: string): void;
  updateLastUpdateByEvent(event: string): void;
  unsubAllUnusedEvent(): void;
}

const nothing = () => {};
const NO_HUB: SharedHub = {
  subscribeEvent: nothing,
  unsubscribe: nothing,
  unsubscribeEvent: nothing,
  updateLastUpdateByEvent: nothing,
  unsubAllUnusedEvent: nothing,
};

export function share(hub: HubConnection): SharedHub {
  let subscriptions: Subscription[] = [];

  function unsubscribeEvent(event: string) {
    console.log("unsub ==>", event);
    subscriptions = subscriptions.filter((subscription) => subscription.event !== event);
    console.log("subscriptions ==>", subscriptions);
    hub.off(event);
  }

  return {
    hub,
    unsubscribeEvent,
    subscribeEvent(event, handler) {
      subscriptions.push({ event, date: new Date() });
      console.log("subscribeEvent ==>", subscriptions);
      hub.on(event, handler);
    },
    unsubscribe: (event) => hub.off(event),
    updateLastUpdateByEvent(event) {
      for (const subscription of subscriptions) {
        if (subscription.event === event) subscription.lastUpdate = new Date();
      }
    },
    unsubAllUnusedEvent() {
      console.log("unsub ===>", subscriptions);
      const unused = subscriptions.filter(({ date }) => Date.now() - date.getTime() > UNUSED_AFTER);
      for (const { event } of unused) unsubscribeEvent(event);
    },
  };
}

/** Keeps trying until it is told to stop. What is subscribed before the connection is open counts as well. */
async function connect(address: string, stopped: AbortSignal, onHub: (hub: HubConnection) => void) {
  const { HubConnectionBuilder } = await import("@microsoft/signalr");
  if (stopped.aborted) return;
  const hub = new HubConnectionBuilder()
    .withUrl(address)
    .configureLogging("error")
    .withAutomaticReconnect({ nextRetryDelayInMilliseconds: () => RETRY_AFTER })
    .build();
  const start = () => {
    if (!stopped.aborted) hub.start().catch(() => setTimeout(start, RETRY_AFTER));
  };
  stopped.addEventListener("abort", () => hub.stop());
  onHub(hub);
  start();
}

const SignalRContext = createContext(NO_HUB);

function SignalRContextProvider({ children }: PropsWithChildren) {
  const [shared, setShared] = useState(NO_HUB);
  useEffect(() => {
    const { ADDRESS } = BasketHubSettings;
    if (!ADDRESS) return;
    const stop = new AbortController();
    connect(ADDRESS, stop.signal, (hub) => setShared(share(hub))).catch((failure) =>
      console.warn("The basket hub is out of reach:", failure),
    );
    return () => stop.abort();
  }, []);
  return <SignalRContext value={shared}>{children}</SignalRContext>;
}

/** Puts a screen under a hub connection of its own, which lives as long as the screen. */
export function withSignalR<Props extends object>(Screen: ComponentType<Props>) {
  return (props: Props) => (
    <SignalRContextProvider>
      <Screen {...props} />
    </SignalRContextProvider>
  );
}

export function useSignalRContext() {
  const { unsubscribe, unsubAllUnusedEvent } = useContext(SignalRContext);
  return { unsubscribe, unsubAllUnusedEvent };
}

/** Tells the screen what happens to its basket. A screen that goes on to another basket stays with the first. */
export function useSignalRDeliveryContext(onUpdate: (update: DeliveryUpdate) => void, basketId: number) {
  const { hub, subscribeEvent, unsubscribe, updateLastUpdateByEvent } = useContext(SignalRContext);
  const tellScreen = useEffectEvent(onUpdate);
  const subscribe = useEffectEvent(() => {
    const event = `basketId_${basketId}`;
    subscribeEvent(event, (message) => {
      // The hub's client writes down the failure of a text that is no JSON.
      const update = JSON.parse(message);
      updateLastUpdateByEvent(event);
      tellScreen(update);
    });
    return () => unsubscribe(event);
  });
  useEffect(() => (hub ? subscribe() : undefined), [hub]);
  return { hub, subscribeEvent, unsubscribe, updateLastUpdateByEvent };
}
