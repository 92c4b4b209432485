import { Application, keepsServerCopy, Managers } from "framework";
import type { OrderSources, OrderTypes } from "../enums";
import { ErrorManagementHelper } from "../helpers/ErrorManagementHelper";
import { GuestHelper } from "../helpers/GuestHelper";
import { ManagersConstants } from "../ManagersConstants";
import { type MenuRequest, type MenuResponse, ModifierActionType } from "../records/menu";
import { rejecting } from "../rejecting";
import { MenuOperation } from "../services/menu";
import { StoreOperation } from "../services/stores";
import { MenuReader } from "./MenuReader";

const ALCOHOL_NOTICE = "ALCOHOL_INFO";
const REMOVAL_GROUPS = "REMOVAL_GROUPS";

/** Holds the menu of one store. The ordering pages share one such manager, the park's shop has its own. */
export class ProductManager extends MenuReader {
  private static readonly all = new Set<ProductManager>();
  /** The groups of ingredients to leave out, of every menu that this phone has had. */
  private static readonly removals = new Set<string>();

  /** A menu holds the member's own coupons and rewards. */
  static forgetMenus() {
    for (const manager of ProductManager.all) manager._menu = undefined;
  }

  /** What was chosen in such a group is not in the dish. Past orders name it too, long after their menu. */
  static isRemoval(groupId: string) {
    return ProductManager.removals.has(String(groupId));
  }

  /** Pages set it when the menu may have changed: the next load then goes to the platform. */
  _shouldGetFreshMenu = false;

  private _lastStoreId = -1;
  /** The language of the menu that is held. */
  private _language?: string;
  private _isGuest = isGuest();
  private _isAbove18 = false;
  private _hasAcceptedPopup = false;
  private readonly _menuOperation = new MenuOperation();
  private readonly _storeOperation = new StoreOperation();
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);
  private readonly _languageManager = Application.current.resolve(Managers.LANGUAGE_MANAGER);

  constructor() {
    super();
    ProductManager.all.add(this);
    keepsServerCopy(ProductManager.forgetMenus);
    this.readAlcoholNotice();
    this.readRemovals();
  }

  /** Gives nothing to guests, and where the platform has no menu. A failure is shown and thrown. */
  async getProductsV2(
    storeId: number | undefined,
    orderSourceId: OrderSources,
    orderTypeId: OrderTypes,
    isKiosk = false,
    brandId = -1,
    orderDate?: Date,
  ): Promise<MenuResponse | undefined> {
    if (!storeId || storeId <= 0) return undefined;
    const { language } = this._languageManager;
    const request: MenuRequest = { storeId, orderSourceId, orderTypeId, language, orderDate };
    if (isKiosk) {
      if (!this._shouldGetFreshMenu) return this._menu;
      this.takeStore(storeId);
      return this.load({ ...request, brandId });
    }

    const hasGuestChanged = this._isGuest !== isGuest();
    this._isGuest = isGuest();
    const isHeld = this._menu && storeId === this._lastStoreId && language === this._language;
    if (isHeld && !hasGuestChanged && !this._shouldGetFreshMenu) return this._menu;
    this._lastStoreId = storeId;
    if (this._isGuest) return undefined;
    // The shop's manager is built before there is a basket.
    const basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
    const menu = await this.load({ ...request, deliveryProviderId: basketManager.getDeliveryProviderId() });
    if (menu) this._lastStoreId = storeId;
    return menu;
  }

  setMenuResponse(menu: MenuResponse) {
    this._menu = menu;
  }

  getMenuResponse() {
    return this._menu;
  }

  private async load(request: MenuRequest) {
    const isSameSession = Application.current.resolve(Managers.AUTH_MANAGER).noteSession();
    const menu = await rejecting(
      (onError) => this._menuOperation.Get(request, onError),
      ErrorManagementHelper.getTrevixError,
    );
    // It holds the member's own coupons: one that arrives after a sign-out is nobody's.
    if (!menu || !isSameSession()) return undefined;
    this._menu = menu;
    this._language = request.language;
    this._shouldGetFreshMenu = false;
    this.keepRemovals(menu);
    return menu;
  }

  private keepRemovals({ modifierGroups }: MenuResponse) {
    const { removals } = ProductManager;
    const before = removals.size;
    for (const { id, action } of modifierGroups ?? []) {
      if (action === ModifierActionType.REMOVE) removals.add(String(id));
    }
    if (removals.size > before) this._storageManager.store(REMOVAL_GROUPS, [...removals]);
  }

  private async readRemovals() {
    const ids = (await this._storageManager.fetch<string[]>(REMOVAL_GROUPS)) ?? [];
    for (const id of ids) ProductManager.removals.add(id);
  }

  private async takeStore(storeId: number) {
    const { language } = this._languageManager;
    const store = await this._storeOperation.Get({ storeId, language }, ErrorManagementHelper.getTrevixError);
    if (store) Application.current.resolve(ManagersConstants.BASKET_MANAGER).setStore(store);
  }

  /** The customer says so when an item with alcohol is chosen. It holds until the app is closed. */
  isAbove18() {
    return this._isAbove18;
  }

  setIsAbove(isAbove18: boolean) {
    this._isAbove18 = isAbove18;
  }

  /** The notice before the payment. Who has accepted it once is of age at the next start, too. */
  hasAccepetedPopup() {
    return this._hasAcceptedPopup;
  }

  setAcceptedPopup(hasAccepted: boolean) {
    this._hasAcceptedPopup = hasAccepted;
    if (hasAccepted) this._storageManager.store(ALCOHOL_NOTICE, true);
  }

  private async readAlcoholNotice() {
    if (!(await this._storageManager.fetch<boolean>(ALCOHOL_NOTICE))) return;
    this._isAbove18 = true;
    this._hasAcceptedPopup = true;
  }
}

const isGuest = () => GuestHelper.getGuest() === true;
