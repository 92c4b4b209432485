/*
 * Completes the shared questionnaire logic for a member who comes to it outside registration: it
 * refreshes what the answers may have changed, gives thanks and leaves the page.
 */
import { Application } from "framework";
import { ManagersConstants } from "platform-client";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { QuestionnaireViewModel } from "./QuestionnaireViewModel";

export class AdvancedProfileViewModel extends QuestionnaireViewModel {
  /** The booster that has led here is gone once the answers are sent. */
  private readonly navigateHome = this.parameters<{ isFromBooster?: boolean }>()?.isFromBooster === true;

  getIsAdvanced() {
    return this.user?.isAdvanced === true;
  }

  protected async handleSent() {
    const { current } = Application;
    current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
    // The loyalty data and baskets are refreshed without waiting; the profile is awaited, so the
    // popup and the navigation come after it.
    await this.profiles.getFreshProfile();
    this.ordering.getFreshData(["baskets"]);
    this.showPopUp(SettingConstants.getPopupAdvancedProfileFinished());
    this.endSending();
    current.resolve(ManagersConstants.EVENT_TRACKING_MANAGER).AdvanceProfileCompleted();
    // The member may have left during the wait. The thanks and the tracking still happen, but the
    // page no longer navigates.
    if (!this.isMounted) return;
    if (this.navigateHome) this.navigateToModule(ModulesConstants.MODULE_HOME);
    else this.navigateToPrevious();
  }
}
