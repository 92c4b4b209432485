import { Application } from "framework";
import { ManagersConstants, type User } from "platform-client";

/**
 * The member as last seen; after a start, when nobody has been seen yet, as the platform tells. Nobody for a
 * guest, and when the platform cannot be reached.
 */
export async function currentUser(): Promise<User | undefined> {
  const profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
  return profiles._user ? profiles.getProfile() : profiles.getFreshProfile();
}
