/*
 * Settles the two points that MembershipPageViewModel leaves open: when a membership counts as
 * about to end, and what follows once the form has been sent.
 */
import { type MembershipConsumptionEntry, readDate } from "platform-client";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { MembershipFinishedPopup } from "./MembershipFinishedPopup";
import { MembershipPageViewModel } from "./MembershipPageViewModel";

export class MembershipDetailsViewModel extends MembershipPageViewModel {
  /** The platform's date decides, whatever the reminder that has led here said. */
  protected endsSoon({ membershipConsumption }: MembershipConsumptionEntry) {
    // A warning date of yesterday gives true, one of tomorrow gives false.
    return readDate(membershipConsumption?.warningDate ?? "") < new Date();
  }

  protected handleJoined() {
    this.showPopUp(
      <PopupGenericView height={35}>
        <MembershipFinishedPopup title="" />
      </PopupGenericView>,
    );
    // The pop-up appears even if the member has left the page meanwhile; only the step back needs
    // the page.
    if (this.isMounted) this.navigateToPrevious();
  }
}
