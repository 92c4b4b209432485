/*
 * Registers the pages of ordering by name, with the restaurant choice as the entry point. Each
 * page but that one is wrapped in `OfRestaurant`, which redirects to the choice while
 * `isLeftByShop()` holds. Building the view model also takes over a restaurant and an order type
 * from the parameters, unless they clash with a basket already begun.
 */
import type { AppState } from "device/appState";
import { Application, ContentShellView, ContentShellViewModel, Redirect, type ScreenProps } from "framework";
import { ManagersConstants, OrderTypes, type Store } from "platform-client";
import { cloneElement, type ReactElement } from "react";
import { ShellViewStyle } from "../Common/Helpers/ShellViewStyle";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import { SummaryBeforePaymentView } from "./basket/SummaryBeforePaymentView";
import { SummaryView } from "./basket/SummaryView";
import { CrossSellView } from "./crossSell/CrossSellView";
import { MenuView } from "./menu/MenuView";
import { ChooseOrderTypeView } from "./orderType/ChooseOrderTypeView";
import { FlowView } from "./product/FlowView";
import { MasterEntityProvider } from "./product/MasterEntity";
import { isLeftByShop } from "./restaurantBasket";
import { ChooseRestaurantView } from "./restaurants/ChooseRestaurantView";

/** The module in which a member orders a meal: from the choice of a restaurant up to the payment. */
export class ShellOrderingView extends ContentShellView<
  object,
  object,
  ShellOrderingViewModel,
  ShellViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ShellOrderingViewModel(this), new ShellViewStyle(this));
  }

  /**
   * The provider sits outside the routes, so a change of page within the module does not remount
   * it.
   */
  render() {
    return <MasterEntityProvider>{super.render()}</MasterEntityProvider>;
  }
}

class ShellOrderingViewModel extends ContentShellViewModel {
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly _productManager = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);

  constructor(view: ShellOrderingView) {
    super(view);
    this.registerEntryPoint("chooserestaurant");
    this.register(<ChooseRestaurantView />, "chooserestaurant");
    this.register(<ChooseOrderTypeView />, "chooseordertype");
    this.register(<MenuView />, "menu");
    this.register(<FlowView />, "flow");
    this.register(<SummaryView />, "summary");
    this.register(<SummaryBeforePaymentView />, "summaryBeforePayment");
    this.register(<CrossSellView />, "crosssell");
    this.initialisation();
    // Runs during construction, so the basket has its store before the first page renders.
    this.presetBasket();
  }

  getModuleId() {
    return ModulesConstants.MODULE_ORDERS;
  }

  /**
   * The entry page stays unwrapped because the redirect leads to it; wrapped, it would redirect to
   * itself.
   */
  constructRoute(page: string, element: ReactElement<ScreenProps>) {
    return super.constructRoute(page, page === this.entryPoint ? element : <OfRestaurant page={element} />);
  }

  /**
   * Only marks the menu as out of date on return to the foreground; nothing is fetched here.
   */
  onBackground(state: AppState) {
    if (state === "active") this._productManager._shouldGetFreshMenu = true;
  }

  /** Going back in the history hands an old choice over once more: the products since then keep theirs. */
  private presetBasket() {
    // Without parameters `store` is undefined, and the check below ends the method with the basket
    // untouched.
    const { store, order } = this.parameters<{ store?: Store; order?: OrderTypes }>() ?? {};
    const baskets = this._basketManager;
    const { storeId, products } = baskets.getBasket();
    // A basket with products from one restaurant is kept when the parameters name another. An
    // empty basket, or one of the same restaurant, goes on.
    if (!store || (storeId !== store.id && products?.length)) return;
    if (isLeftByShop()) baskets.resetCurrentTransaction();
    baskets.setStore(store);
    // Products already chosen keep their order type, and delivery is not preset here at all.
    if (order && order !== OrderTypes.DELIVERY && !products?.length) baskets.setOrderType(order);
  }
}

/** Who comes back from the shop, by the history or a link, chooses a restaurant first: these pages count in cents. */
function OfRestaurant({ page, module }: ScreenProps & { page: ReactElement<ScreenProps> }) {
  if (isLeftByShop()) return <Redirect to={(language) => `/${language}/${module}/chooserestaurant`} />;
  // The pages were registered as elements without props, so the `module` that the route hands to
  // this wrapper has to be passed on.
  return cloneElement(page, { module });
}
