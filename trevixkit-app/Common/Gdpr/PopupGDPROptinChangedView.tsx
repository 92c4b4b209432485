/*
 * Shows the shared consent list with its own texts, filled from the manager's getNewOptins instead
 * of the full list. The base classes do the rest.
 */
import { type PopupMembers, withPopupContext } from "../Popups/PopupContext";
import { ConsentPopup } from "./ConsentPopup";
import { ConsentPopupStyle } from "./ConsentPopupStyle";
import { ConsentPopupViewModel } from "./ConsentPopupViewModel";

const TEXTS = {
  title: "popup.gdpr.optinchanged.title",
  description: "popup.gdpr.optinchanged.description",
  confirm: "popup.gdpr.optinchanged.confirm",
};

class OptinChangedPopup extends ConsentPopup {
  constructor(props: PopupMembers) {
    super(props);
    this.bind(new PopupGDPROptinChangedViewModel(this), new ConsentPopupStyle(this));
  }

  render() {
    // Read from the state at each drawing, so the flag follows the list: two consents give true,
    // one or none gives false.
    return this.list(TEXTS, this.state.optins.length > 1);
  }
}

class PopupGDPROptinChangedViewModel extends ConsentPopupViewModel {
  constructor(view: OptinChangedPopup) {
    super(view, (manager) => manager.getNewOptins());
  }
}

/** Asks again for the consents whose terms have changed. */
export const PopupGDPROptinChangedView = withPopupContext(OptinChangedPopup);
