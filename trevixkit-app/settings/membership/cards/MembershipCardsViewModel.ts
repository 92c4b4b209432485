import { ContentViewModel } from "framework";
import { type MembershipConsumptionEntry, MembershipConsumptionOperation } from "platform-client";
import { addCardPopup } from "./AddMembershipCardPopup";
import type { MembershipCardsView } from "./MembershipCardsView";

export interface MembershipCardsState {
  isLoading: boolean;
  membershipList: MembershipConsumptionEntry[];
}

export class MembershipCardsViewModel extends ContentViewModel<object, MembershipCardsState> {
  constructor(view: MembershipCardsView) {
    super(view);
    this.initialState({ isLoading: true, membershipList: [] });
  }

  componentDidMount() {
    if (this.parameters<{ code?: string }>()?.code) this.showPopUp(addCardPopup(this.refresh));
    this.refresh();
  }

  refresh = () => {
    if (!this.isMounted) return;
    this.setField({ isLoading: true });
    new MembershipConsumptionOperation().GetAllWithMetaData(
      (list) => this.isMounted && this.setField({ membershipList: list ?? [], isLoading: false }),
      () => console.log("Error"),
    );
  };
}
