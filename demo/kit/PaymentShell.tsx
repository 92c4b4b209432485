import { ContentShellView, ContentShellViewModel, ContentShellViewStyle } from "framework";
import { ModulesConstants } from "trevixkit-app";
import { VersionHelper } from "../../trevixkit-app/Common/Registries/VersionHelper";

/** The kit has pages for the payment, and leaves their module to the host. */
export class PaymentShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new PaymentShellViewModel(this), new ContentShellViewStyle(this));
  }
}

class PaymentShellViewModel extends ContentShellViewModel {
  constructor(view: PaymentShell) {
    super(view);
    this.registerEntryPoint("result");
    for (const [page, name] of VersionHelper.getPayments()) this.register(page, name);
    this.initialisation();
  }

  getModuleId() {
    return ModulesConstants.MODULE_PAYMENT;
  }
}
