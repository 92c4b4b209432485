import { type ContentView, ContentViewModel } from "framework";
import { MembershipConsumptionOperation } from "platform-client";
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
  isError: boolean;
}

export class AddMembershipCardPopupViewModel extends ContentViewModel<AddCardProps, AddCardState> {
  constructor(view: ContentView<AddCardProps, AddCardState>) {
    super(view);
    this.initialState({ code: "", isLoading: false, isError: false });
  }

  componentDidMount() {
    this.props().changeBackgroundColor(ColorConstants.COLOR_APP);
  }

  handleTxtChange(code: string) {
    this.setField({ code });
  }

  handleButtonConfirmPressed() {
    const request = { membershipConsumption: { uuid: this.state().code.toLocaleUpperCase() } };
    this.setField({ isLoading: true, isError: false });
    hearOut(
      (onError, onSuccess) =>
        new MembershipConsumptionOperation().ConfirmMembership(request, onSuccess, onError),
      () => this.onErrorMembershipAdd(),
      () => this.onSuccessMembershipAdd(),
    );
  }

  onSuccessMembershipAdd() {
    if (this.isMounted) this.setField({ isLoading: false });
    this.props().closePopup();
    this.props().onCloseSucces();
  }

  onErrorMembershipAdd() {
    if (this.isMounted) this.setField({ isLoading: false, isError: true });
  }
}
