/*
 * Loads the memberships for the cards page and holds them in its state. The page's start, the
 * pop-up and the empty notice all load through refresh, and both outcomes pass through end, which
 * stops the waiting.
 */
import { ContentViewModel } from "framework";
import { type MembershipConsumptionEntry, MembershipConsumptionOperation } from "platform-client";
import { hearEach, rereading } from "../../../Common/Helpers/hearOut";
import { addCardPopup } from "./AddMembershipCardPopup";
import type { MembershipCardsView } from "./MembershipCardsView";

export interface MembershipCardsState {
  isLoading: boolean;
  /** The platform has not told them. */
  hasFailed: boolean;
  membershipList: MembershipConsumptionEntry[];
}

export class MembershipCardsViewModel extends ContentViewModel<object, MembershipCardsState> {
  constructor(view: MembershipCardsView) {
    super(view);
    this.initialState({ isLoading: true, hasFailed: false, membershipList: [] });
  }

  componentDidMount() {
    // Only the presence of a code opens the pop-up; its value is not passed on.
    if (this.parameters<{ code?: string }>()?.code) this.showPopUp(addCardPopup(this.refresh));
    this.refresh();
  }

  /**
   * An arrow function in a field keeps its this, so refresh can be handed over bare as a callback.
   */
  refresh = rereading(async () => {
    if (!this.isMounted) return;
    this.setField({ isLoading: true });
    await hearEach<MembershipConsumptionEntry[]>(
      (onError, onSuccess) => new MembershipConsumptionOperation().GetAllWithMetaData(onSuccess, onError),
      () => this.end({ hasFailed: true }),
      (list) => this.end({ membershipList: list ?? [], hasFailed: false }),
    );
  });

  /**
   * After a failure the former list stays in the state, hidden by hasFailed until a later read
   * succeeds.
   */
  private end(fields: Partial<MembershipCardsState>) {
    if (this.isMounted) this.setField({ ...fields, isLoading: false });
  }
}
