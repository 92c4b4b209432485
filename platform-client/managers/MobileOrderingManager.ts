import type { ErrorCallback, SuccessCallback } from "framework";
import { ignore } from "../Call";
import { EnvHelper } from "../helpers/EnvHelper";
import { GuestHelper } from "../helpers/GuestHelper";
import { ManagersConstants } from "../ManagersConstants";
import type { Basket, MemberAddress, Store } from "../records/ordering";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { BasketOperation } from "../services/basket";
import { AddressOperation, StoreOperation, StoreOperationApp } from "../services/stores";
import { ListsManager } from "./ListsManager";

/** The stores, and the baskets and addresses of the member. */
export class MobileOrderingManager extends ListsManager {
  private readonly _storeOperation =
    SettingServiceConstants.PROJECT_TYPE === "loyalty" ? new StoreOperationApp() : new StoreOperation();

  /** Where `renewStores` reports to. Any other reading reports to the callback that the last call has left. */
  private onStoresError?: ErrorCallback;
  private readonly stores = this.list<Store[]>("stores", 300, {
    member: {
      key: ManagersConstants.DATA_STORES,
      read: (onSuccess) => this._storeOperation.Gets({}, this.onStoresError, onSuccess),
    },
    guest: {
      key: ManagersConstants.DATA_STORES_ANONYMOUS,
      read: (onSuccess) => {
        const { language } = this._languageManager;
        return this._storeOperation.GetsAnonymous({ language }, this.onStoresError, onSuccess);
      },
    },
  });
  private readonly baskets = this.list<Basket[]>("baskets", 5, {
    member: {
      key: ManagersConstants.DATA_BASKETS,
      read: (onSuccess) => new BasketOperation().Gets({}, undefined, onSuccess),
    },
  });
  private readonly address = this.list<MemberAddress[]>("address", 5, {
    member: {
      key: ManagersConstants.DATA_ADDRESS,
      read: (onSuccess) => new AddressOperation().Gets({}, undefined, onSuccess),
    },
  });

  getStores = this.stores.get;
  getFreshStores = this.stores.getFresh;
  getBaskets = this.baskets.get;
  getAddress = this.address.get;

  /** As `getFreshStores`, for a look that nobody has asked for: without an answer nobody is told. */
  renewStores(onStores: SuccessCallback<Store[]>) {
    this.onStoresError = ignore;
    // The request takes its callback at once, before anything is waited for.
    this.getFreshStores(onStores);
    this.onStoresError = undefined;
  }

  /** Guests get the stores, whatever is left out. */
  getFreshData(leftOut: ("stores" | "baskets" | "address")[]) {
    if (GuestHelper.getGuest() || !leftOut.includes("stores")) this.stores.refresh();
    if (EnvHelper.isClickCollect() && !leftOut.includes("baskets")) this.baskets.refresh();
    if (!leftOut.includes("address")) this.address.refresh();
  }

  get isLoadingStores() {
    return this.stores.isLoading;
  }

  get isLoadingBaskets() {
    return this.baskets.isLoading;
  }

  get isLoadingAddress() {
    return this.address.isLoading;
  }
}
