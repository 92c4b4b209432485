import type { ReactNode } from "react";
import { anew } from "./anew";
import { root } from "./current";
import { Manager } from "./Manager";

/** Writes the one popup slot of the root. */
export class PopUpManager extends Manager {
  interval?: ReturnType<typeof setTimeout>;
  /** Known at once, while the root's state waits for its next drawing. */
  isShowing = false;

  showPopUp(popUp: ReactNode, onShown?: () => void, closeAfter?: number, onClosed?: () => void) {
    this.isShowing = true;
    root.current.setState({ popUpVisible: true, popUp: anew(popUp) });
    if (!closeAfter) return;
    onShown?.();
    clearTimeout(this.interval);
    this.interval = setTimeout(() => this.closePopUp(onClosed), closeAfter);
  }

  closePopUp(onClosed?: () => void) {
    clearTimeout(this.interval);
    this.isShowing = false;
    root.current.setState({ popUpVisible: false, popUp: undefined }, onClosed);
  }
}
