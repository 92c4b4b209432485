import { Application, type HttpFailure, Manager, type SuccessCallback } from "framework";
import { AdvancedProfileOperation, ErrorManagementHelper, ManagersConstants } from "platform-client";
import { hearEach } from "../Common/Helpers/hearOut";

const profiles = () => Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

/** Changes single answers of the member's advanced profile. */
export class AdvanceProfileManager extends Manager {
  private readonly _operation = new AdvancedProfileOperation();
  /** By store id, in the order of the presses. */
  private readonly toggles = new Map<number, Promise<boolean | undefined>>();

  /**
   * Takes the ids of the stores, as texts. The profile on this phone follows before the platform answers, and
   * gets its old list back when that fails.
   */
  updateFavoriteStores(
    stores: string[],
    onSuccess?: SuccessCallback<unknown>,
    onError?: (failure?: HttpFailure) => void,
  ) {
    // `getProfile` would fetch the profile, and the old list with it, while the new one is on its way.
    const answers = profiles()._user?.advancedProfile;
    const before = answers?.FavoriteStores;
    if (answers) answers.FavoriteStores = stores;
    return hearEach(
      (refuse, accept) => this._operation.UpdateSingleProperty({ FavoriteStores: stores }, refuse, accept),
      (failure) => {
        if (answers) answers.FavoriteStores = before;
        onError?.(failure);
      },
      (answer) => onSuccess?.(answer),
    );
  }

  /**
   * A press on a heart. Gives whether the store is a favourite now, or nothing after a failure, which is shown.
   * Each list is made from the one before, so presses wait for one another; the second of a double tap gives nothing.
   */
  async toggleFavoriteStore(storeId: number) {
    if (this.toggles.has(storeId)) return undefined;
    const toggle = Promise.allSettled([...this.toggles.values()])
      .then(() => this.toggle(String(storeId)))
      .finally(() => this.toggles.delete(storeId));
    this.toggles.set(storeId, toggle);
    return toggle;
  }

  private async toggle(id: string) {
    const user = profiles()._user ?? (await profiles().getFreshProfile());
    if (!user) return undefined;
    const favorites = user.advancedProfile?.FavoriteStores ?? [];
    const isAdded = !favorites.includes(id);
    let isSaved = false;
    await this.updateFavoriteStores(
      isAdded ? [...favorites, id] : favorites.filter((other) => other !== id),
      () => {
        isSaved = true;
      },
      ErrorManagementHelper.getTrevixError,
    );
    if (!isSaved) return undefined;
    // The profile held has missed the new list: it had no answers yet, or an older one was fetched meanwhile.
    if (!user.advancedProfile || profiles()._user !== user) await profiles().getFreshProfile();
    return isAdded;
  }
}
