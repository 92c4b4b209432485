import { PlainViewModel } from "../Helpers/PlainViewModel";
import type { TwoButtonPopupProps } from "./TwoButtonPopup";

/** The owner acts while the popup is still on its way out. */
export class TwoButtonPopupViewModel extends PlainViewModel<TwoButtonPopupProps> {
  handleLeftButton = () => {
    this.props().closePopup?.();
    this.props().onPressLeftButton?.();
  };

  handleRightButton = () => {
    this.props().closePopup?.();
    this.props().onPressRightButton?.();
  };
}
