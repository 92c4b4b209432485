/*
 * Shows the shared consent list with its own texts, filled with every consent that the manager's
 * getOptins returns. The popup supplies the texts and the source; layout and handling come from
 * the two base classes.
 */
import { type PopupMembers, withPopupContext } from "../Popups/PopupContext";
import { ConsentPopup } from "./ConsentPopup";
import { ConsentPopupStyle } from "./ConsentPopupStyle";
import { ConsentPopupViewModel } from "./ConsentPopupViewModel";

const TEXTS = {
  title: "popup.gdpr.oldusers.title",
  description: "popup.gdpr.oldusers.description",
  confirm: "popup.gdpr.oldusers.confirm",
};

class OldUsersPopup extends ConsentPopup {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new PopupGDPROldUsersViewModel(this), new ConsentPopupStyle(this));
  }

  render() {
    // The flag is fixed here, whatever the number of consents.
    return this.list(TEXTS, true);
  }
}

class PopupGDPROldUsersViewModel extends ConsentPopupViewModel {
  constructor(view: OldUsersPopup) {
    super(view, (manager) => manager.getOptins());
  }
}

/** Asks a member whose account is older than the consents for all of them. */
export const PopupGDPROldUsersView = withPopupContext(OldUsersPopup);
