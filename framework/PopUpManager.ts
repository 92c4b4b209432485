import type { ReactNode } from "react";
import { root } from "./current";
import { Manager } from "./Manager";

/** Writes the one popup slot of the root. */
export class PopUpManager extends Manager {
  interval?: ReturnType<typeof setTimeout>;
  private shown = 0;

  showPopUp(popUp: ReactNode, onShown?: () => void, closeAfter?: number, onClosed?: () => void) {
    // A number of its own for each popup shown: one that follows another begins anew instead of
    // taking over the state of the one before.
    this.shown += 1;
    root.current.setState({ popUpVisible: true, popUp, popUpNumber: this.shown });
    if (!closeAfter) return;
    onShown?.();
    clearTimeout(this.interval);
    this.interval = setTimeout(() => this.closePopUp(onClosed), closeAfter);
  }

  closePopUp(onClosed?: () => void) {
    clearTimeout(this.interval);
    root.current.setState({ popUpVisible: false, popUp: undefined }, onClosed);
  }
}
