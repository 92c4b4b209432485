/*
 * Claims the prize of a full stamp card and shows what came of it. A success refreshes the shared
 * lists, ends the spinning and then leads to a popup or back to the start of the module. A failure
 * is first checked against freshly fetched cards, and if the claim turns out to have counted it
 * joins the success path without a prize.
 */
import { Application, ContentViewModel, type HttpFailure } from "framework";
import {
  ErrorManagementHelper,
  hasNoAnswer,
  ManagersConstants,
  type SavingCard,
  type SavingCardClaim,
  SavingCardConsumptionOperation,
} from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { BadgeItem, BadgeProps } from "./BadgeItem";

export class BadgeItemViewModel extends ContentViewModel<BadgeProps, { isLoading: boolean }> {
  private readonly lists = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);

  constructor(view: BadgeItem) {
    super(view);
    this.initialState({ isLoading: false });
  }

  claims(id: number) {
    this.setField({ isLoading: true });
    hearOut<SavingCardClaim | null>(
      this,
      "claim",
      (onError, onSuccess) => new SavingCardConsumptionOperation().Claim(id, onError, onSuccess),
      (failure) => this.handleError(failure),
      (prize) => this.handleSuccessClaim(prize),
    );
  }

  handleSuccessClaim(prize: SavingCardClaim | null) {
    // Runs even if the card has left the screen, because the lists belong to the shared manager.
    // Only the state change and the navigation need a mounted view.
    this.lists.getFreshData();
    if (this.isMounted) this.setField({ isLoading: false });
    // Points go first: a prize with 50 points and a coupon shows just the popup. A null prize
    // leads to neither.
    const points = prize?.points ?? 0;
    if (points > 0) this.showPopUp(SettingConstants.getPopupCoins(points));
    // The module has no page of this name, and so begins anew on its first.
    else if ((prize?.couponId ?? 0) > 0 && this.isMounted) {
      this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "main");
    }
  }

  /** The claim may have counted, this one or one before it, though no answer has said so. */
  async handleError(failure?: HttpFailure) {
    if (await this.wasClaimed()) {
      Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
      this.handleSuccessClaim(null);
      return;
    }
    if (this.isMounted) this.setField({ isLoading: false });
    if (hasNoAnswer(failure)) ErrorManagementHelper.getTrevixError(failure);
  }

  /** A claim takes stamps away, and may take the whole card. */
  private wasClaimed() {
    // Read before the fetch, to hold the count the card had until then. If it had 10 stamps, a
    // fresh card with the same id and 10 or more means no claim; one with fewer, or no such card,
    // means it was claimed. If the fetch fails, the claim counts as not made.
    const { id, stamps } = this.props().badge;
    const isUnchanged = (badge: SavingCard) => badge.id === id && badge.stamps?.length >= stamps.length;
    return new Promise<boolean>((resolve) =>
      this.lists.getFreshSavingCards(
        (badges) => resolve(!badges.some(isUnchanged)),
        () => resolve(false),
      ),
    );
  }
}
