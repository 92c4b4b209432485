/*
 * Puts the platform's managers into the current application's container and records the tenant and
 * the base address, which the static fields of `PlatformAddress` hold for the whole app.
 */
import { Application } from "framework";
import { ResponsiveHelper } from "./helpers/ResponsiveHelper";
import { ManagersConstants } from "./ManagersConstants";
import { AppManager } from "./managers/AppManager";
import { ConnectManager } from "./managers/ConnectManager";
import { LoyaltyManager } from "./managers/LoyaltyManager";
import { MobileOrderingManager } from "./managers/MobileOrderingManager";
import { ProfileManager } from "./managers/ProfileManager";
import { PlatformAddress } from "./PlatformAddress";

export class StartupServices extends PlatformAddress {
  /** Waits for nothing: the managers are there when the call returns. */
  static async init(url: string, tenantId: string): Promise<void> {
    const { current } = Application;
    ResponsiveHelper.init();
    // Built at once, before the address below is set, so its constructor cannot count on the
    // tenant or the URL. The other managers are handed over as functions, to be built later.
    current.register(ManagersConstants.PROFILE_MANAGER, new ProfileManager());
    current.registerLazily(ManagersConstants.MANAGERS_LOYALTY, () => new LoyaltyManager());
    current.registerLazily(ManagersConstants.MANAGERS_MO, () => new MobileOrderingManager());
    current.registerLazily(ManagersConstants.APP_MANAGER, () => new AppManager());
    current.registerLazily(ManagersConstants.CONNECT_MANAGER, () => new ConnectManager());
    PlatformAddress.setTenantId(tenantId);
    PlatformAddress.setUrlConstants(url);
  }
}
