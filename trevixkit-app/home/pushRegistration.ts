import { Application, Managers } from "framework";
import { ignore, NotificationOperation, StorageConstants, Turns, type User } from "platform-client";
import { cardCodeOf } from "../benefits/card/cardCode";
import { KitManagers } from "../Common/Registries/KitManagers";
import { Startup } from "../Common/Startup";

const { HAS_REGISTERED_FOR_NOTIF } = StorageConstants;

const storage = () => Application.current.resolve(Managers.STORAGE_MANAGER);

export const canRegisterForPush = (user: User) => Startup.isNotifActivated && Boolean(user.loyaltyCard);

/** The hub keeps what reaches it last: so each registration waits for the one before. */
const registrations = new Turns();

/**
 * Registers the phone under the digits of the member's card. Then the platform hears `onceRegistered`, if given;
 * or that the member takes no notifications, if the phone has refused them.
 */
export async function registerForPush(user: User, onceRegistered?: boolean) {
  const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
  const hub = Application.current.resolve(KitManagers.NOTIFICATION_MANAGER);
  const registration = registrations.take(async () => {
    // First, since the hub may have done what it does not answer.
    await storage().store(HAS_REGISTERED_FOR_NOTIF, true);
    await hub.initManager([cardCodeOf(user).replace(/\D/g, "")]);
  });
  const isAccepted = await registration.then(
    () => onceRegistered,
    () => (user.acceptPushNotifications ? false : undefined),
  );
  // The phone waits for the member's permission, which may take longer than the session.
  if (typeof isAccepted !== "boolean" || !isSameSession()) return;
  await new NotificationOperation().Put(isAccepted, ignore);
}

/** A guest's phone gets nothing more that is sent to the member before. The next home tries again if this fails. */
export async function registerWithoutCard() {
  if (!Startup.isNotifActivated) return;
  const hub = Application.current.resolve(KitManagers.NOTIFICATION_MANAGER);
  const registration = registrations.take(async () => {
    if (!(await storage().fetch(HAS_REGISTERED_FOR_NOTIF))) return;
    await hub.initManager([""]);
    await storage().store(HAS_REGISTERED_FOR_NOTIF, null);
  });
  await registration.catch(ignore);
}
