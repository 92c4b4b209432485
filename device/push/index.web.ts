/*
 * Lets the bench play the sender of notifications in a browser. What it hands to `deliverPush`
 * goes through one event shared by the whole module to the listeners that hubs were built with,
 * while the notification at launch is whatever the bench answers.
 */
import { benchAnswer, offer } from "../bench";
import { createEvent } from "../listeners";
import type * as phone from "./index";
import type { PushPayload } from "./index";

const received = createEvent<PushPayload>();

export const launchNotification: typeof phone.launchNotification = () => benchAnswer("launchNotification");

/** A browser needs no registration: the bench delivers. */
export class PushHub implements Pick<phone.PushHub, "initManager" | "initialNotification"> {
  constructor(
    _connectionString: string,
    _hubName: string,
    _senderId: string,
    onNotification?: (payload: PushPayload) => void,
  ) {
    if (onNotification) received.add(onNotification);
  }

  async initManager(_tags: string[]): Promise<void> {}

  initialNotification(): PushPayload | undefined {
    return launchNotification();
  }
}

offer({ deliverPush: received.tell });
