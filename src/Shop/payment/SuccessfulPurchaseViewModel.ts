/*
 * Decides what the page after a purchase shows and where its buttons lead. The state starts as
 * loading, and one read of the storage after mounting settles whether passes were bought. The
 * button to the purchase goes by that same flag.
 */
import { Application, ContentViewModel, Managers } from "framework";
import { ModulesConstants } from "trevixkit-app";
import { AppConstants } from "../../Common/AppConstants";
import { StorageKeys } from "../../Common/StorageKeys";
import type { SuccessfulPurchaseView } from "./SuccessfulPurchaseView";

export interface SuccessfulPurchaseState {
  hasBoughtPasses: boolean;
  isLoading: boolean;
}

export class SuccessfulPurchaseViewModel extends ContentViewModel<object, SuccessfulPurchaseState> {
  constructor(view: SuccessfulPurchaseView) {
    super(view);
    this.initialState({ hasBoughtPasses: false, isLoading: true });
  }

  async componentDidMount() {
    const hasPasses = await Application.current
      .resolve(Managers.STORAGE_MANAGER)
      .fetch(StorageKeys.HAS_PASSES);
    // Both fields change in one call, so the button cannot appear before the flag is known.
    // Nothing stored counts as no passes.
    this.setField({ hasBoughtPasses: Boolean(hasPasses), isLoading: false });
  }

  /** No way leads back to the payment. */
  navigateToPurchase() {
    const page = this.state().hasBoughtPasses ? "memberPass" : "main";
    this.navigateToModulePage(AppConstants.Member, page, true, true, true);
  }

  navigateToHome() {
    this.navigateToModule(ModulesConstants.MODULE_HOME);
  }
}
