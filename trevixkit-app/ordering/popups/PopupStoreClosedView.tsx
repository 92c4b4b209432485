/*
 * Tells the user why a store takes no order, choosing the texts by closing type. The view model
 * yields translation keys, the view translates them, and PopupInfoView does the drawing.
 * storeClosedPopup is the entry for callers and adds the frame.
 */
import { ContentView } from "framework";
import { ClosingTypes } from "platform-client";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { type PopupMembers, withPopupContext } from "../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../Common/Popups/PopupGenericView";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import { PopupInfoView } from "./PopupInfoView";

interface StoreClosedProps extends PopupMembers {
  /** Absent when the platform did not answer. */
  closingType?: ClosingTypes;
}

class PopupStoreClosed extends ContentView<StoreClosedProps, object, PopupStoreClosedViewModel> {
  constructor(props: StoreClosedProps) {
    super(props);
    // The empty style suffices because the layout belongs to PopupInfoView.
    this.bind(new PopupStoreClosedViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    // The close action is passed down explicitly, so the inner view's button closes this popup.
    const { binding } = this;
    return (
      <PopupInfoView
        title={binding.translate(binding.getTranslation())}
        message={binding.translate(binding.getDescription())}
        closePopup={this.props.closePopup}
      />
    );
  }
}

class PopupStoreClosedViewModel extends PlainViewModel<StoreClosedProps> {
  getTranslation() {
    return this.texts()[0];
  }

  getDescription() {
    return this.texts()[1];
  }

  /**
   * Title and description come as a pair from one switch, so they cannot end up describing
   * different reasons. ALMOSTCLOSED gives the two "generic.almostclosed" keys; undefined and the
   * types not named here share the general "generic.close" pair.
   */
  private texts() {
    switch (this.props().closingType) {
      case ClosingTypes.ALMOSTCLOSED:
        return ["generic.almostclosed.title", "generic.almostclosed.description"];
      case ClosingTypes.TEMPORARYCLOSED:
        return ["generic.temporaryclosed.title", "generic.temporaryclosed.description"];
      default:
        return ["generic.close.title", "generic.close.description"];
    }
  }
}

/** Why a store takes no order now. */
export const PopupStoreClosedView = withPopupContext(PopupStoreClosed);

/** In its frame, ready to be shown. */
export const storeClosedPopup = (closingType?: ClosingTypes) => (
  <PopupGenericView height="30%">
    <PopupStoreClosedView closingType={closingType} />
  </PopupGenericView>
);
