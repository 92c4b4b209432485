/*
 * Fills the shared closing popup with thanks for the completed questionnaire.
 */
import { FinishedPopup } from "../Common/PlatformForms/FinishedPopup";
import { withPopupContext } from "../Common/Popups/PopupContext";

class ThanksPopup extends FinishedPopup {
  render() {
    // The title is translated here, while the text is passed on as a key.
    return this.message(
      this.binding.translate("advanced.profile.finished.title"),
      "advanced.profile.finished.txt",
    );
  }
}

/** Thanks the member for the answers. */
export const PopupAdvancedProfileFinishedView = withPopupContext(ThanksPopup);
