/*
 * Tells the member that the membership has been joined, under a title that the caller gives.
 */
import { FinishedPopup } from "../../Common/PlatformForms/FinishedPopup";
import { type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";

interface JoinedProps extends PopupMembers {
  /** Shown as it is: already translated. */
  title: string;
}

class JoinedPopup extends FinishedPopup<JoinedProps> {
  render() {
    return this.message(this.props.title, "membership.finished.txt");
  }
}

/**
 * Callers pass only the title; the wrapper supplies the pop-up members of the props.
 */
export const MembershipFinishedPopup = withPopupContext(JoinedPopup);
