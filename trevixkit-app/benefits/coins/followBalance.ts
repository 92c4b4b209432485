import { onAppState } from "device/appState";
import { Application } from "framework";
import { GuestHelper, ignore, ManagersConstants, PointsHelpers } from "platform-client";

/**
 * For a page that shows the balance, which a till changes without a word to the phone: the page asks for the member
 * when it opens, and when the app returns to the front.
 */
export function followBalance(redraw: () => void) {
  const profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  const read = async () => {
    if (GuestHelper.getGuest()) return;
    const held = profiles._user;
    // Nobody has asked for this look: without it the page stays as it is.
    const fresh = await profiles.getFreshProfile(undefined, held && ignore);
    if (!held || !fresh || held.loyaltyCard?.points === fresh.loyaltyCard?.points) return;
    // The lists tell what the old balance had unlocked.
    Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
  };
  read();
  const subscriptions = [PointsHelpers.onChange(redraw), onAppState((state) => state === "active" && read())];
  return {
    remove() {
      for (const subscription of subscriptions) subscription.remove();
    },
  };
}
