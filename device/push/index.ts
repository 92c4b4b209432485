import AsyncStorage from "@react-native-async-storage/async-storage";
import { File, Paths } from "expo-file-system";
import * as Notifications from "expo-notifications";
import { Platform } from "react-native";
import { type Installation, registerAtHub } from "./hubRegistration";

/** What the sender put into a notification. */
export interface PushPayload {
  actionType?: string;
  title?: string;
  message?: string;
  actionId?: string;
  points?: number;
  extra?: string;
}

/** On iOS the sender's fields may lie in the system's own part, "aps". On Android every value is a text. */
function payloadOf({ request }: Notifications.Notification): PushPayload {
  const trigger = request.trigger as Partial<Notifications.PushNotificationTrigger> | null;
  const sent = trigger?.payload ?? trigger?.remoteMessage?.data ?? {};
  const payload = { ...request.content.data, ...sent, ...(sent.aps as object | undefined) } as PushPayload;
  return payload.points === undefined ? payload : { ...payload, points: Number(payload.points) };
}

// Taken once and for all: a restart into a new version would find it again.
const launch = Notifications.getLastNotificationResponse()?.notification;
if (launch) Notifications.clearLastNotificationResponse();

/**
 * Android ends an app that rests, and hands it the same notification again when the visitor opens it by its icon.
 * Remembered in a file, since the storage would answer too late.
 */
function isPressedNow({ date, request }: Notifications.Notification): boolean {
  // Those with a tag of the sender share their identifier.
  const name = `${request.identifier} ${date}`;
  try {
    const last = new File(Paths.document, "LastLaunchNotification");
    if (last.exists && last.textSync() === name) return false;
    last.write(name);
  } catch (error) {
    console.warn(error);
  }
  return true;
}

const pressed = launch && isPressedNow(launch) ? launch : undefined;

/** The notification whose press started the app. */
export function launchNotification(): PushPayload | undefined {
  return pressed && payloadOf(pressed);
}

const INSTALLATION = "PUSH_INSTALLATION";

/** By its id the hub replaces this phone's earlier registration. */
async function installationId(): Promise<string> {
  const known = await AsyncStorage.getItem(INSTALLATION);
  if (known) return known;
  const fresh = Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join("");
  await AsyncStorage.setItem(INSTALLATION, fresh);
  return fresh;
}

let answer: ReturnType<typeof Notifications.requestPermissionsAsync> | undefined;

/** Asks once a run. To Android each request is a way out of the app and back, also one that shows no question. */
async function areAllowed() {
  if ((await Notifications.getPermissionsAsync()).granted) return true;
  answer ??= Notifications.requestPermissionsAsync();
  return (await answer).granted;
}

/** The client of the hub that sends the park's notifications. */
export class PushHub {
  /**
   * The connection string holds the hub's key, a secret. The sender id is the hub's own business: phones
   * learn their sender from the configuration of the app.
   */
  constructor(
    private readonly connectionString: string,
    private readonly hubName: string,
    _senderId: string,
    onNotification?: (payload: PushPayload) => void,
  ) {
    if (!onNotification) return;
    // While the app runs, the phone shows nothing by itself; later the visitor presses what it showed.
    Notifications.addNotificationReceivedListener((received) => onNotification(payloadOf(received)));
    Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      if (notification.request.identifier !== launch?.request.identifier)
        onNotification(payloadOf(notification));
    });
  }

  /** Registers the phone under these tags. Fails when the visitor allows no notifications. */
  async initManager(tags: string[]): Promise<void> {
    // Android asks the visitor only once there is a channel.
    if (Platform.OS === "android") {
      await Notifications.setNotificationChannelAsync("default", {
        name: "Wildmere",
        importance: Notifications.AndroidImportance.HIGH,
      });
    }
    if (!(await areAllowed())) throw new Error("The visitor allows no notifications");
    const token = await Notifications.getDevicePushTokenAsync();
    const installation: Installation = {
      installationId: await installationId(),
      platform: token.type === "ios" ? "apns" : "fcmv1",
      pushChannel: token.data,
      // The hub refuses an empty tag; without any tag a phone gets what is sent to all.
      tags: tags.filter(Boolean),
    };
    await registerAtHub(this.connectionString, this.hubName, installation);
  }

  initialNotification(): PushPayload | undefined {
    return launchNotification();
  }
}
