/*
 * Loads the stores and past baskets once the page is mounted, and runs a repeat order from a press
 * to its end. Both reads and the order write to the state through `show`, which drops whatever
 * arrives after the page has gone.
 */
import { Application, ContentViewModel } from "framework";
import { type Basket, GuestHelper, ManagersConstants, newestFirst } from "platform-client";
import { loadMenuOf, orderAgain } from "./pastOrders";
import type { ReorderState, ReorderView } from "./ReorderView";

export class ReorderViewModel extends ContentViewModel<object, ReorderState> {
  private readonly _orderingManager = Application.current.resolve(ManagersConstants.MANAGERS_MO);

  constructor(view: ReorderView) {
    super(view);
    this.initialState({
      stores: [],
      // Nobody is asked for a guest's.
      baskets: GuestHelper.getGuest() ? [] : undefined,
      hasFailed: false,
      isLoading: false,
    });
  }

  componentDidMount() {
    this.readBaskets();
    this._orderingManager.getStores((stores) => this.show({ stores }));
  }

  /**
   * A failure counts only while `baskets` is undefined: an empty array is truthy, so a guest's
   * `[]` gives false. These are arrow fields because the view passes them on as bare callbacks.
   */
  readBaskets = () =>
    this._orderingManager.getBaskets(
      (baskets) => this.show({ baskets: newestFirst(baskets), hasFailed: false }),
      () => this.show({ hasFailed: !this.state().baskets }),
    );

  orderAgain = async (past: Basket) => {
    // Drops a second press while the first order is still under way.
    if (this.state().isLoading) return;
    this.show({ isLoading: true });
    await orderAgain(this, past, async () => {
      // `stores` is empty until getStores answers, so the store may not be found. The false
      // returned then keeps copyOrder from opening the summary.
      const store = this.state().stores.find(({ id }) => id === past.storeId);
      if (store) await loadMenuOf(store, past);
      return store !== undefined;
    });
    this.show({ isLoading: false });
  };

  private show(fields: Partial<ReorderState>) {
    if (this.isMounted) this.setField(fields);
  }
}
