import { Application } from "framework";
import { GuestHelper, ManagersConstants, PointsHelpers } from "platform-client";

/**
 * For a page that shows the balance: a link or a notification may open it before anybody has asked for the member,
 * and a till changes the balance while it shows.
 */
export function followBalance(redraw: () => void) {
  const profile = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  if (!GuestHelper.getGuest() && !profile._user) profile.getFreshProfile();
  return PointsHelpers.onChange(redraw);
}
