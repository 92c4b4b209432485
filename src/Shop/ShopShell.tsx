import { ContentShellView, ContentShellViewModel } from "framework";
import { PlaceholderView } from "trevixkit-app";
import { AppConstants } from "../Common/AppConstants";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";

export class ShopShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new ShopShellViewModel(this), new ModuleShellStyle(this));
  }
}

class ShopShellViewModel extends ContentShellViewModel {
  constructor(view: ShopShell) {
    super(view);
    this.registerEntryPoint("main");
    for (const page of ["main", "products", "basket", "successfulPurchase"])
      this.register(<PlaceholderView title={`shop/${page}`} />, page);
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Shop;
  }
}
