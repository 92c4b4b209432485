import { Application, ContentViewModel } from "framework";
import { ManagersConstants, type Optin } from "platform-client";
import type { GDPRManagerV2 } from "../Gdpr/GDPRManagerV2";
import type { GdprOptinsProps, GdprOptinsView } from "./GdprOptinsView";

export class GdprOptinsViewModel extends ContentViewModel<GdprOptinsProps> {
  /** The manager of the first consent scheme has no list: the page then shows none. */
  private readonly consents = Application.current.resolve(ManagersConstants.GDPR_MANAGER) as Partial<
    Pick<GDPRManagerV2, "getOptins" | "getJSXOptin">
  >;

  constructor(view: GdprOptinsView) {
    super(view);
    this.initialState({});
  }

  getOptins() {
    return this.consents.getOptins?.() ?? [];
  }

  /** The text of a consent, with its links. */
  getJSXOptin(optin: Optin) {
    return this.consents.getJSXOptin?.(optin, this.props().clickOnText);
  }

  areAllChecked() {
    return this.getOptins().every((optin) => optin.isChecked);
  }

  handleSelectAllPressed() {
    this.props().onPressCheckAll(!this.areAllChecked());
  }

  handleDisable() {
    return this.getOptins().some((optin) => optin.isMandatory && !optin.isChecked);
  }
}
