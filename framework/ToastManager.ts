import type { ReactNode } from "react";
import { anew } from "./anew";
import { root } from "./current";
import { Manager } from "./Manager";

/** Writes the toasts of the root: a stack, from which every timer takes the newest. */
export class ToastManager extends Manager {
  list: ReactNode[] = [];

  showToast(toast: ReactNode, onShown?: () => void, showFor?: number, onClosed?: () => void) {
    this.list.push(anew(toast));
    root.current.setState({ toastVisible: true, toast: this.list });
    onShown?.();
    setTimeout(() => this.closeToast(onClosed), showFor);
  }

  closeToast(onClosed?: () => void) {
    this.list.pop();
    root.current.setState({ toastVisible: this.list.length > 0, toast: this.list }, onClosed);
  }
}
