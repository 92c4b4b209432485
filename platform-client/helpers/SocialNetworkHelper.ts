import { Application, ConnectionMethod, Managers } from "framework";
import { SocialNetworkType } from "../enums";

const METHODS = [
  [SocialNetworkType.FACEBOOK, ConnectionMethod.FACEBOOK],
  [SocialNetworkType.APPLE, ConnectionMethod.APPLE],
  [SocialNetworkType.GOOGLE, ConnectionMethod.GOOGLE],
] as const;

/** How the user signed in. Accounts of a social network have no password with the platform. */
export class SocialNetworkHelper {
  static loginType?: SocialNetworkType;

  static async init() {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    const method = await storage.fetch<string>(storage.PREFERENCES.CONNECTION_METHOD);
    SocialNetworkHelper.loginType = SocialNetworkHelper.connectionMethodToSocialNetworkType(method);
  }

  /** True as well before the start has read the stored method. */
  static isLoggedWithSocialNewtork() {
    return SocialNetworkHelper.loginType !== SocialNetworkType.NORMAL;
  }

  static setLogged(type: SocialNetworkType) {
    SocialNetworkHelper.loginType = type;
  }

  static getType(type: SocialNetworkType) {
    return METHODS.find(([network]) => network === type)?.[1] ?? "normal";
  }

  static connectionMethodToSocialNetworkType(method?: string): SocialNetworkType {
    return METHODS.find(([, name]) => name === method)?.[0] ?? SocialNetworkType.NORMAL;
  }
}
