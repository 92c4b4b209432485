import { Application, Managers } from "framework";
import { NotificationOperation, type User } from "platform-client";
import { cardCodeOf } from "../benefits/card/cardCode";
import { KitManagers } from "../Common/Registries/KitManagers";
import { Startup } from "../Common/Startup";

export const canRegisterForPush = (user: User) => Startup.isNotifActivated && Boolean(user.loyaltyCard);

/**
 * Registers the phone under the digits of the member's card. Then the platform hears `onceRegistered`, if given;
 * or that the member takes no notifications, if the phone has refused them.
 */
export async function registerForPush(user: User, onceRegistered?: boolean) {
  const auth = Application.current.resolve(Managers.AUTH_MANAGER);
  const { session } = auth;
  const hub = Application.current.resolve(KitManagers.NOTIFICATION_MANAGER);
  const isAccepted = await hub.initManager([cardCodeOf(user).replace(/\D/g, "")]).then(
    () => onceRegistered,
    () => (user.acceptPushNotifications ? false : undefined),
  );
  // The phone waits for the member's permission, which may take longer than the session.
  if (typeof isAccepted !== "boolean" || session !== auth.session) return;
  await new NotificationOperation().Put(isAccepted, () => {});
}
