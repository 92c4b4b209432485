import { Application, type ContentViewModel, Managers } from "framework";
import { GuestHelper, StorageConstants } from "platform-client";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { forgetFormerMember } from "../login/endSignIn";

/** Forgets the member with their lists and basket, and opens a module with no way back. */
export function signOut(
  page: Pick<ContentViewModel, "navigateToModule">,
  moduleId = ModulesConstants.MODULE_HOME,
) {
  Application.current.resolve(Managers.AUTH_MANAGER).clearToken();
  becomeGuest();
  page.navigateToModule(moduleId, true, {}, true);
}

/** The platform has ended the session. The page now shown is drawn anew, and offers the sign-in as to any guest. */
export function followEndedSession() {
  becomeGuest();
  Application.current.forceUpdate();
}

/** Nothing is awaited: the storage does one thing after the other. */
function becomeGuest() {
  const { current } = Application;
  forgetFormerMember();
  // An app without the kit's ordering may keep a shop of its own under these keys.
  const storage = current.resolve(Managers.STORAGE_MANAGER);
  for (const key of [StorageConstants.CURRENT_BASKET_ID_KEY, StorageConstants.CURRENT_TRANSACTION_KEY]) {
    storage.remove(key).catch(() => {});
  }
  GuestHelper.setGuest(true);
}
