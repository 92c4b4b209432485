/*
 * Decides where a newly registered member goes after the questionnaire. Answering and skipping
 * meet in handleSkip, which opens the home page or first offers a membership.
 */
import { PopupGenericView } from "../Common/Popups/PopupGenericView";
import { TwoButtonPopup } from "../Common/Popups/TwoButtonPopup";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { openHome } from "../login/endSignIn";
import { isOfferedMembership } from "../settings/membership/offer";
import { QuestionnaireViewModel } from "./QuestionnaireViewModel";

export class OnboardingAdvancedProfileViewModel extends QuestionnaireViewModel {
  /**
   * Fixed, whatever the profile says; the question pages receive it through the questionnaire.
   */
  getIsAdvanced() {
    return false;
  }

  async handleSkip() {
    // The offer depends on the user, so the profile is fetched first. If the page was left
    // meanwhile, neither the offer nor the home page is opened.
    const user = await this.profiles.getFreshProfile();
    if (!this.isMounted) return;
    if (SettingConstants.DISPLAY_MEMBERSHIP_AFTER_REGISTER && isOfferedMembership(user))
      this.offerMembership();
    else openHome(this);
  }

  protected async handleSent() {
    // Started without waiting, and the empty callback ignores the result.
    this.ordering.getFreshStores(() => {});
    await this.handleSkip();
    // The offer can be closed without an answer, and leaves the member here.
    this.endSending();
  }

  /**
   * Accepting opens the membership page of the onboarding module; declining opens the home page.
   */
  private offerMembership() {
    const openForm = () =>
      this.navigateToModulePage(ModulesConstants.MODULE_ONBOARDING, "membership", true, {}, true);
    this.showPopUp(
      <PopupGenericView height={40}>
        <TwoButtonPopup
          title="onboarding.advancedprofile.membership.title"
          description="onboarding.advancedprofile.membership.description"
          titleButtonLeft="onboarding.advancedprofile.membership.yes"
          onPressLeftButton={openForm}
          titleButtonRight="onboarding.advancedprofile.membership.no"
          onPressRightButton={() => openHome(this)}
        />
      </PopupGenericView>,
    );
  }
}
