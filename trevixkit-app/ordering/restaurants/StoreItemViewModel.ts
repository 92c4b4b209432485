/*
 * Turns the store and the user's position from the row's props into a title, a distance and an
 * opening state, and handles the press. The props are read afresh on each call. Text, colour and
 * press take the closing type from the caller.
 */
import { ClosingTypes } from "platform-client";
import { Keyboard } from "react-native";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { storeClosedPopup } from "../popups/PopupStoreClosedView";
import { bestClosingType, closingTypeKey, isServing } from "./closingState";
import type { StoreItemProps } from "./StoreItem";

const LONGEST_TITLE = 25;

export class StoreItemViewModel extends PlainViewModel<StoreItemProps> {
  getTitle() {
    const { title } = this.props().store;
    if (!title) return "Unknown";
    // A title of 25 characters stays as it is; of 26 the first 24 are kept and three dots follow.
    return title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE - 1)}...` : title;
  }

  whatCloseTypeToDisplay() {
    return bestClosingType(this.props().store);
  }

  isStoreOpen() {
    return isServing(this.props().store);
  }

  getTransaltion(closingType: ClosingTypes) {
    return closingTypeKey(closingType);
  }

  getColor(closingType: ClosingTypes) {
    if (closingType === ClosingTypes.TEMPORARYCLOSED) return ColorConstants.COLOR_TEMPORARY_CLOSE;
    const isOpen = closingType === ClosingTypes.OPEN || closingType === ClosingTypes.ALMOSTCLOSED;
    return isOpen ? ColorConstants.COLOR_OPEN : ColorConstants.COLOR_CLOSE;
  }

  getDistance() {
    return StoreDistanceHelper.distanceText(this.props().store, this.props().userPosition);
  }

  /**
   * Goes by the given state alone, not by the hours that isStoreOpen adds: anything but OPEN, also
   * ALMOSTCLOSED, leads to the popup.
   */
  onClick(closingType: ClosingTypes) {
    Keyboard.dismiss();
    if (closingType === ClosingTypes.OPEN) this.props().onPressItem?.();
    else this.showPopUp(storeClosedPopup(closingType));
  }
}
