import { Application, ContentViewModel } from "framework";
import { ManagersConstants, type SavingCardClaim, SavingCardConsumptionOperation } from "platform-client";
import { hearOut } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { BadgeItem, BadgeProps } from "./BadgeItem";

export class BadgeItemViewModel extends ContentViewModel<BadgeProps, { isLoading: boolean }> {
  constructor(view: BadgeItem) {
    super(view);
    this.initialState({ isLoading: false });
  }

  claims(id: number) {
    this.setField({ isLoading: true });
    hearOut<SavingCardClaim | null>(
      this,
      (onError, onSuccess) => new SavingCardConsumptionOperation().Claim(id, onError, onSuccess),
      () => this.handleError(),
      (prize) => this.handleSuccessClaim(prize),
    );
  }

  handleSuccessClaim(prize: SavingCardClaim | null) {
    Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY).getFreshData();
    if (this.isMounted) this.setField({ isLoading: false });
    const points = prize?.points ?? 0;
    if (points > 0) this.showPopUp(SettingConstants.getPopupCoins(points));
    // The module has no page of this name, and so begins anew on its first.
    else if ((prize?.couponId ?? 0) > 0 && this.isMounted) {
      this.navigateToModulePage(ModulesConstants.MODULE_BENEFITS, "main");
    }
  }

  handleError() {
    if (this.isMounted) this.setField({ isLoading: false });
  }
}
