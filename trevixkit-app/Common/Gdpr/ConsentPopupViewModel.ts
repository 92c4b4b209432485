/*
 * Keeps the rows of a consent popup and carries ticks, link presses and the confirmation to the
 * consent manager. The rows are chosen once, at construction, by the function that the subclass or
 * view passes in. Ticks change the records in place, and handleConfirm then saves them and closes
 * the popup.
 */
import { Application, type ContentView, ContentViewModel } from "framework";
import type { Optin } from "platform-client";
import type { PopupMembers } from "../Popups/PopupContext";
import { KitManagers } from "../Registries/KitManagers";
import { SettingConstants } from "../Registries/SettingConstants";
import type { GDPRManagerV2 } from "./GDPRManagerV2";
import { openLegalText } from "./legalPage";

export interface ConsentPopupState {
  /** The manager's own records: a tick holds at once, the platform learns it at the confirmation. */
  optins: Optin[];
  isLoading: boolean;
}

/** What the three popups that ask for consents share. They differ in the rows that they show. */
export class ConsentPopupViewModel<Props extends PopupMembers = PopupMembers> extends ContentViewModel<
  Props,
  ConsentPopupState
> {
  /**
   * Set right after super returns, so it is ready when the constructor hands it to rowsOf.
   */
  private readonly manager = Application.current.resolve(KitManagers.GDPR_MANAGER) as GDPRManagerV2;

  constructor(view: ContentView<Props, ConsentPopupState>, rowsOf: (manager: GDPRManagerV2) => Optin[]) {
    super(view);
    this.initialState({ optins: rowsOf(this.manager), isLoading: false });
  }

  getJSXOptin(optin: Optin) {
    return this.manager.getJSXOptin(optin, (link) => this.handlePressText(optin, link));
  }

  errorOf({ isMandatory, isChecked }: Optin) {
    return isMandatory && !isChecked ? this.translate(this.manager.getErrorMessagesByType()) : undefined;
  }

  areAllChecked() {
    return this.state().optins.every(({ isChecked }) => isChecked);
  }

  handlePressCheck({ id }: Optin, isChecked: boolean) {
    for (const optin of this.state().optins) if (optin.id === id) optin.isChecked = isChecked;
    // No field of the state changes, as the tick was written into the record itself; the call is
    // there to have the view drawn again.
    this.setField({});
  }

  handleSelectAllPressed() {
    // One open row among three means that all get ticked; a further press, with all ticked, clears
    // them.
    const isChecked = !this.areAllChecked();
    for (const optin of this.state().optins) optin.isChecked = isChecked;
    this.setField({});
  }

  isMandatoryChecked(optins: Optin[]) {
    if (optins.some(({ isMandatory, isChecked }) => isMandatory && !isChecked)) return false;
    const minimal = SettingConstants.MINIMAL_OPTIN_MANDATORY_LIST;
    // Beyond the mandatory rows, one ticked type from the minimal list is enough. With LOYALTY and
    // CC in that list, a tick for CC alone passes; an empty list asks for nothing.
    const given = optins.filter(({ isChecked }) => isChecked).map((optin) => this.manager.getGDPRType(optin));
    return minimal.length === 0 || minimal.some((type) => given.includes(type));
  }

  handlePressText(optin: Optin, link: number) {
    this.closePopUp();
    openLegalText(this.manager.getLegalType(optin, link));
  }

  async handleConfirm() {
    this.setField({ isLoading: true });
    // After a sign-out saveOptins gives false and the listeners are not told, but the popup closes
    // all the same.
    if (await this.manager.saveOptins(this.state().optins, true)) this.manager.notifyOptins();
    this.props().closePopup();
  }
}
