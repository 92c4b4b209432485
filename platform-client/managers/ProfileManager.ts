import { Application, type ErrorCallback, Manager, Managers, type SuccessCallback } from "framework";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { PointsHelpers } from "../helpers/PointsHelpers";
import { ManagersConstants } from "../ManagersConstants";
import type { User } from "../records/account";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { UserOperation } from "../services/user";
import { ProductManager } from "./ProductManager";

/** The signed-in member. Nobody is known until a page has asked, also when somebody is signed in. */
export class ProfileManager extends Manager {
  _user?: User;
  private readonly _userOperation = new UserOperation();

  /** The member as last seen. A fresh look at the platform starts with every call. */
  getProfile() {
    const user = this._user;
    this.getFreshProfile();
    return user;
  }

  /** The callback runs before the fresh member is kept. */
  async getFreshProfile(
    onUser?: SuccessCallback<User>,
    onError: ErrorCallback = ErrorManagementHelper.getTrevixError,
  ): Promise<User | undefined> {
    const isStillSignedIn = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
    const user = await this._userOperation.Get(undefined, onError, (fresh) => {
      if (fresh && isStillSignedIn()) onUser?.(fresh);
    });
    if (!user || !isStillSignedIn()) return undefined;
    PointsHelpers.setPoints(String(user.loyaltyCard?.points ?? 0));
    this._user = user;
    return user;
  }

  /** Belongs to every sign-out: nothing of this member may reach the next one on this phone. */
  cleanProfile() {
    const { current } = Application;
    this._user = undefined;
    PointsHelpers.setPoints("0");
    current.resolve(ManagersConstants.MANAGERS_LOYALTY).forgetMember();
    current.resolve(ManagersConstants.MANAGERS_MO).forgetMember();
    current.resolve(ManagersConstants.APP_MANAGER).forgetMember();
    const takesOrders = SettingServiceConstants.PROJECT_TYPE === "c&c";
    if (!takesOrders) return;
    current.resolve(ManagersConstants.BASKET_MANAGER).forgetMember();
    ProductManager.forgetMenus();
  }
}
