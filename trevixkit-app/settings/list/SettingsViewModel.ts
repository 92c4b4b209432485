/*
 * Keeps the state behind the settings list: which rows are allowed and how the notification switch
 * stands. On mount the member's preference and profile are asked for side by side, and the state
 * is set once both are done. A later change of the switch goes into the state first and to the
 * platform second.
 */
import { Application, ContentViewModel } from "framework";
import { GuestHelper, ignore, ManagersConstants, NotificationOperation, SettingTypes } from "platform-client";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { SettingsView } from "./SettingsView";

export interface SettingsState {
  enableNotidication?: boolean;
}

const FOR_MEMBERS = [SettingTypes.NOTIFICATION, SettingTypes.OPTIN, SettingTypes.DOUBLEAUTH];

export class SettingsViewModel extends ContentViewModel<object, SettingsState> {
  private readonly operation = new NotificationOperation();

  constructor(view: SettingsView) {
    super(view);
    this.initialState({ enableNotidication: false });
  }

  async componentDidMount() {
    // A guest sees none of the rows that need these two answers.
    if (GuestHelper.getGuest()) return;
    // No row shows the answer: its failure is nothing to tell.
    const [enableNotidication] = await Promise.all([this.operation.Get(undefined, ignore), this.loadUser()]);
    if (this.isMounted) this.setField({ enableNotidication });
  }

  shouldDisplay(setting: SettingTypes) {
    // Language is for everybody, the three in FOR_MEMBERS are for members, and a setting outside
    // both has no row.
    return setting === SettingTypes.LANGUAGE || (FOR_MEMBERS.includes(setting) && !GuestHelper.getGuest());
  }

  getValue(setting: SettingTypes) {
    return setting === SettingTypes.NOTIFICATION ? this.state().enableNotidication : undefined;
  }

  shouldLaunch(setting: SettingTypes) {
    if (setting !== SettingTypes.NOTIFICATION) return;
    // A missing value counts as off, so the first change then sends true.
    const enableNotidication = !this.state().enableNotidication;
    this.setField({ enableNotidication });
    this.operation.Put(enableNotidication);
  }

  /** After a start no member is cached yet, and the two-factor row would offer to switch on what is on. */
  private async loadUser() {
    const profiles = Application.current.resolve(ManagersConstants.PROFILE_MANAGER);
    const hasRow = SettingConstants.DISPLAY_SETTINGS_ORDER.includes(SettingTypes.DOUBLEAUTH);
    // No request goes out if the app has no two-factor row or a user is already cached.
    if (hasRow && !profiles._user) await profiles.getFreshProfile();
  }
}
