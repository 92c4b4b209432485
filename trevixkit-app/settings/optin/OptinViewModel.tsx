/*
 * Applies the rules for changing consents on the settings page. Giving one is saved at once, while
 * withdrawing one first asks in a popup, and both end in `saveOptin`. That method changes the
 * records in memory, updates the page, then has the manager store the consent. Without the second
 * scheme there is no manager and the list is empty.
 */
import { ContentViewModel } from "framework";
import { GDPRModules, GDPRType, type Optin } from "platform-client";
import { openLegalText } from "../../Common/Gdpr/legalPage";
import { secondScheme } from "../../Common/Gdpr/secondScheme";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { OptinView } from "./OptinView";
import { PopupGDPROptOutView } from "./PopupGDPROptOutView";

export interface OptinState {
  /** By the place of the consent in the list. */
  shouldShowErrorCheck: boolean[];
}

export class OptinViewModel extends ContentViewModel<object, OptinState> {
  private readonly manager = secondScheme();

  constructor(view: OptinView) {
    super(view);
    this.initialState({ shouldShowErrorCheck: [] });
  }

  getOptins() {
    return this.manager?.getOptins() ?? [];
  }

  getJSXOptin(optin: Optin) {
    return this.manager?.getJSXOptin(optin, (link) => this.handlePressText(optin, link));
  }

  /** The last consent that the host's minimal list needs cannot be withdrawn either. */
  isOptinDisabled(optin: Optin) {
    // Counts ticked consents, not types: two ticked ones of a needed type give a length of 2 and
    // lock neither. With one left, the rows of its type are locked. Consents without a type are
    // filtered out, so they never match by an undefined type.
    const needed = this.getOptins()
      .filter(({ isChecked }) => isChecked)
      .map((given) => this.manager?.getGDPRType(given))
      .filter((type) => type !== undefined && SettingConstants.MINIMAL_OPTIN_MANDATORY_LIST.includes(type));
    return (needed.length === 1 && needed[0] === this.typeOf(optin)) || optin.isMandatory;
  }

  handlePressCheck(optin: Optin, isChecked: boolean) {
    const type = this.typeOf(optin);
    // Nothing happens if the value is unchanged, so no needless save or popup follows.
    if (type === undefined || isChecked === optin.isChecked) return;
    if (isChecked) {
      this.saveOptin(optin, true);
      return;
    }
    this.showPopUp(
      <PopupGenericView height={40}>
        <PopupGDPROptOutView gdprType={type} handleConfirm={() => this.saveOptin(optin, false)} />
      </PopupGenericView>,
    );
  }

  handlePressText(optin: Optin, link: number) {
    openLegalText(this.manager?.getLegalType(optin, link));
  }

  async saveOptin(optin: Optin, isChecked: boolean) {
    const held = this.getOptins();
    // The record passed in and the held one with the same id may be different objects. Both are
    // set, so that the page's next drawing and the saved record agree.
    for (const record of [optin, ...held]) if (record.id === optin.id) record.isChecked = isChecked;
    // Only the changed consent's place is worked out anew: it shows an error if the consent is
    // mandatory and was withdrawn. The other places keep what they had.
    const shouldShowErrorCheck = held.map(({ id, isMandatory }, index) =>
      id === optin.id ? isMandatory && !isChecked : this.state().shouldShowErrorCheck[index],
    );
    if (this.isMounted) this.setField({ shouldShowErrorCheck });
    // The page is updated before this wait, so the tick does not depend on the answer's speed. The
    // save runs even if the page has been left.
    await this.manager?.saveOptin(optin, true);
  }

  /** The newsletter is a type of its own on this page alone. A consent without a type cannot be changed here. */
  private typeOf(optin: Optin) {
    const isNewsletter =
      optin.moduleId === GDPRModules.CORE && /newsletter/i.test(optin.translationKey ?? "");
    // The manager's type comes first; the newsletter is tried only when it knows none.
    return this.manager?.getGDPRType(optin) ?? (isNewsletter ? GDPRType.NEWSLETTER : undefined);
  }
}
