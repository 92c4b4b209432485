/*
 * Registers the shop's four pages under their route names, with "main" as the entry point, and
 * gives the shell its style. The pages' view models navigate by these names, "products" and
 * "basket" among them, so a renamed route needs its callers changed too.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { AppConstants } from "../Common/AppConstants";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";
import { BasketView } from "./basket/BasketView";
import { ShopView } from "./categories/ShopView";
import { SuccessfulPurchaseView } from "./payment/SuccessfulPurchaseView";
import { ProductsView } from "./products/ProductsView";

export class ShopShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new ShopShellViewModel(this), new ModuleShellStyle(this));
  }
}

class ShopShellViewModel extends ContentShellViewModel {
  constructor(view: ShopShell) {
    super(view);
    // The entry point must name a registered route, here the one on the next line.
    this.registerEntryPoint("main");
    this.register(<ShopView />, "main");
    this.register(<ProductsView />, "products");
    this.register(<BasketView />, "basket");
    this.register(<SuccessfulPurchaseView />, "successfulPurchase");
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Shop;
  }
}
