import { Application, type ErrorCallback, Manager, type SuccessCallback } from "framework";
import { AdvancedProfileOperation, ManagersConstants } from "platform-client";

/** Changes single answers of the member's advanced profile. */
export class AdvanceProfileManager extends Manager {
  private readonly _operation = new AdvancedProfileOperation();

  /** Takes the ids of the stores, as texts. The profile on this phone follows before the platform answers. */
  updateFavoriteStores(stores: string[], onSuccess?: SuccessCallback<unknown>, onError?: ErrorCallback) {
    // `getProfile` would fetch the profile, and the old list with it, while the new one is on its way.
    const { _user: user } = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
    if (user?.advancedProfile) user.advancedProfile.FavoriteStores = stores;
    this._operation.UpdateSingleProperty({ FavoriteStores: stores }, onError, onSuccess);
  }
}
