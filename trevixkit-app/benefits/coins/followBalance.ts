import { onAppState } from "device/appState";
import { Application } from "framework";
import { GuestHelper, ManagersConstants, PointsHelpers } from "platform-client";

/**
 * For a page that shows the balance, which a till changes without a word to the phone: the page asks for the member
 * when it opens, and when the app returns to the front.
 */
export function followBalance(redraw: () => void) {
  const profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  const read = () => {
    if (!GuestHelper.getGuest()) profiles.getFreshProfile();
  };
  read();
  const subscriptions = [PointsHelpers.onChange(redraw), onAppState((state) => state === "active" && read())];
  return {
    remove() {
      for (const subscription of subscriptions) subscription.remove();
    },
  };
}
