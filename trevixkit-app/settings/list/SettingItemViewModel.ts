/*
 * Decides what follows a press on a settings row: a two-factor pop-up, the phone's own settings, a
 * page, or several of these. The checks in onPress stand one after the other and do not exclude
 * each other; only a missing page ends the method early.
 */
import { openPhoneSettings } from "device/links";
import { Application } from "framework";
import { ManagersConstants, SettingTypes } from "platform-client";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OWN_MODULE } from "./SettingHelper";

export interface SettingItemProps {
  setting: SettingTypes;
  value?: boolean;
  onChangeValue?: () => void;
  isLoading?: boolean;
}

export class SettingItemViewModel extends PlainViewModel<SettingItemProps> {
  private readonly profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);

  /** A page of the settings takes the list's place in the history. */
  onPress(moduleId: number, page?: string, action?: "settings", data?: unknown) {
    if (this.props().setting === SettingTypes.DOUBLEAUTH) this.offerTwoFactor();
    if (action === "settings") openPhoneSettings().catch(console.warn);
    if (!page) return;
    // The data goes along only to a page of another module; a page of this module is opened by its
    // name alone.
    if (moduleId === OWN_MODULE) this.navigate(page, false);
    else this.navigateToModulePage(moduleId, page, true, data);
  }

  private offerTwoFactor() {
    const isOn = this.profiles.getProfile()?.isTwoFactorEnabled;
    // Without a loaded profile the state is unknown, and neither pop-up would be right, so none is
    // shown.
    if (typeof isOn !== "boolean") return;
    const popup = isOn ? SettingConstants.getPopup2FADesactivate : SettingConstants.getPopup2FA;
    const parameters = { isComingFromDesactivate: isOn, register: false };
    const accept = () =>
      this.navigateToModulePage(ModulesConstants.MODULE_2FA, "entercode", false, parameters);
    this.showPopUp(popup(accept, () => this.closePopUp()));
  }
}
