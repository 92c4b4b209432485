import { Application, Manager, Managers } from "framework";
import { GDPRVersion } from "../enums";
import { GuestHelper } from "../helpers/GuestHelper";
import { ManagersConstants } from "../ManagersConstants";
import { SettingServiceConstants } from "../SettingServiceConstants";

/** What the app kit registers for the second consent scheme. */
interface ConsentManager {
  getFreshOptins(): Promise<void>;
  isOldUser(): boolean;
  showOldUserPopup(): void;
}

/** What follows a sign-in. */
export class ConnectManager extends Manager {
  private readonly _authManager = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly _appManager = Application.current.resolve(ManagersConstants.APP_MANAGER);
  private readonly _loyaltyManager = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
  private readonly _mobileOrderingManager = Application.current.resolve(ManagersConstants.MANAGERS_MO);
  private readonly _profileManager = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

  /**
   * Waits for the consents only, in apps that have them. `language` is the app's at the moment of the sign-in: one
   * that was chosen since stays.
   */
  async afterConnect(language = this.languages().language): Promise<void> {
    GuestHelper.setGuest(false);
    this._mobileOrderingManager.getFreshData([]);
    this._loyaltyManager.getFreshData();
    this._appManager.getFreshData([]);
    this.takeMembersLanguage(language);
    if (SettingServiceConstants.GDPR_VERSON !== GDPRVersion.TWO) return;
    const consents = Application.current.resolve(ManagersConstants.GDPR_MANAGER) as ConsentManager;
    await consents.getFreshOptins();
    if (consents.isOldUser()) consents.showOldUserPopup();
  }

  afterLogout() {
    return this._authManager.clearToken();
  }

  /** Members may have chosen a language elsewhere that this app does not speak. */
  private async takeMembersLanguage(before: string) {
    const user = await this._profileManager.getFreshProfile();
    const languages = this.languages();
    if (!user?.language || languages.language !== before) return;
    if (languages.acceptedLanguages.includes(user.language)) languages.setLanguage(user.language);
  }

  private languages() {
    return Application.current.resolve(Managers.LANGUAGE_MANAGER);
  }
}
