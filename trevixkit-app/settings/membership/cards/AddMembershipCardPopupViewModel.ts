/*
 * Sends the typed code to the platform and turns the outcome into the state of the pop-up. Each
 * confirmation starts by showing the loading and clearing the old error. Success closes the pop-up
 * and tells its owner, while a failure leaves it open with a text under the field.
 */
import { type ContentView, ContentViewModel, type HttpFailure } from "framework";
import { hasNoAnswer, MembershipConsumptionOperation } from "platform-client";
import { hearOut } from "../../../Common/Helpers/hearOut";
import type { PopupMembers } from "../../../Common/Popups/PopupContext";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";

export interface AddCardProps extends PopupMembers {
  /** The card has been added. */
  onCloseSucces: () => void;
}

export interface AddCardState {
  code: string;
  isLoading: boolean;
  /** Key of the text under the field; none while there is nothing to say. */
  error?: string;
}

export class AddMembershipCardPopupViewModel extends ContentViewModel<AddCardProps, AddCardState> {
  /** An answer was lost: the code in the field may have counted, and is refused from then on. */
  private isUnsure = false;

  constructor(view: ContentView<AddCardProps, AddCardState>) {
    super(view);
    this.initialState({ code: "", isLoading: false });
  }

  componentDidMount() {
    this.props().changeBackgroundColor(ColorConstants.COLOR_APP);
  }

  handleTxtChange(code: string) {
    // The doubt belongs to the code that was sent; another text has no earlier try behind it.
    this.isUnsure = false;
    this.setField({ code });
  }

  handleButtonConfirmPressed() {
    // A code typed as ab12 goes out as AB12, while the field keeps what was typed.
    const request = { membershipConsumption: { uuid: this.state().code.toUpperCase() } };
    this.setField({ isLoading: true, error: undefined });
    hearOut(
      this,
      "confirm membership",
      (onError, onSuccess) =>
        new MembershipConsumptionOperation().ConfirmMembership(request, onSuccess, onError),
      (failure) => this.onErrorMembershipAdd(failure),
      () => this.onSuccessMembershipAdd(),
    );
  }

  onSuccessMembershipAdd() {
    if (this.isMounted) this.setField({ isLoading: false });
    this.props().closePopup();
    this.props().onCloseSucces();
  }

  onErrorMembershipAdd(failure?: HttpFailure) {
    // Once set, the doubt outlasts later refusals of the same text. If the first try gets no
    // answer and the second is refused, the member still reads generic.error, since the first may
    // have added the card.
    this.isUnsure ||= !failure || hasNoAnswer(failure);
    const error = this.isUnsure ? "generic.error" : "membership.code.invalid";
    if (this.isMounted) this.setField({ isLoading: false, error });
  }
}
