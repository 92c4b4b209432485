/*
 * Builds the payment module from the host's own pages and those the kit supplies. The entry page
 * is "select", and the others are reached by the names given to them here. Names are the contract
 * between pages: a navigate call must use one that is registered.
 */
import { ContentShellView, ContentShellViewModel, ContentShellViewStyle } from "framework";
import { ModulesConstants } from "trevixkit-app";
import { VersionHelper } from "../../trevixkit-app/Common/Registries/VersionHelper";
import { PaymentArrivalPage } from "./PaymentArrivalPage";
import { PaymentNumberPage } from "./PaymentNumberPage";
import { PaymentSelectPage } from "./PaymentSelectPage";

/** The kit has pages for the payment, and leaves their module and the other pages to the host. */
export class PaymentShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new PaymentShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class PaymentShellViewModel extends ContentShellViewModel {
  constructor(view: PaymentShell) {
    super(view);
    this.registerEntryPoint("select");
    this.register(<PaymentSelectPage />, "select");
    // The kit hands over pairs of page and name, so its own payment pages join the module without
    // being listed by hand.
    for (const [page, name] of VersionHelper.getPayments()) this.register(page, name);
    // Two names lead to the same kind of page, which tells a numbered order from a waiting one by
    // its basket.
    for (const name of ["ordernumber", "waitingOrder"]) this.register(<PaymentNumberPage />, name);
    for (const name of ["manualenter", "scancard"]) this.register(<PaymentArrivalPage />, name);
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_PAYMENT;
  }
}
