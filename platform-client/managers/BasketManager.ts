import { showAlert } from "device/alert";
import {
  Application,
  type ErrorCallback,
  type HttpFailure,
  isWebBranch,
  Manager,
  Managers,
  type Parameter,
} from "framework";
import {
  changeQuantity,
  emptyBasket,
  findCurrentBasket,
  findLastBasket,
  findLine,
  idsOfLines,
  isCopy,
  isSameOrder,
  isSameProduct,
  putLine,
  removeLine,
  wholeBasket,
} from "../basketLines";
import { amountOfLine, countItems, priceInMenu, priceOfLines } from "../basketPrices";
import {
  BasketStatus,
  type OrderSources,
  type OrderTypes,
  type PaymentSources,
  ProductTypes,
} from "../enums";
import { BaseProductHelper } from "../helpers/BaseProductHelper";
import { ErrorManagementHelper, firstError, hasNoAnswer } from "../helpers/ErrorManagementHelper";
import { UtilHelper } from "../helpers/UtilHelper";
import { ManagersConstants } from "../ManagersConstants";
import { Notifier } from "../Notifier";
import type { BaseProduct, Basket, PaymentTransaction, Store } from "../records/ordering";
import { rejecting } from "../rejecting";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { StorageConstants } from "../StorageConstants";
import { BasketOperation } from "../services/basket";
import { PaymentOperation, PromoCodeOperation } from "../services/payment";

/** Both send the same request. */
type SaveMode = "post" | "save";

const { CURRENT_TRANSACTION_KEY, CURRENT_BASKET_ID_KEY } = StorageConstants;
const SECOND = 1000;
const nothing = () => {};

/** The link by which the hosted payment page comes back to the app. */
const RETURN_LINK = "wildmere://paid";

/**
 * The basket that the member is filling, up to its payment and check-in. Every edit is saved on the platform,
 * whose answer becomes the basket: it alone knows the right totals.
 */
export class BasketManager extends Manager {
  /** Whether an order still takes products. */
  static isBeingFilled({ status }: Basket) {
    return status === BasketStatus.NEW || status === BasketStatus.INBASKET;
  }

  /** While `retrieveCurrentBasket` waits for the platform. */
  isLoading = false;

  private basket = emptyBasket(new Date(), isWebBranch);
  private store?: Store;
  private transaction?: PaymentTransaction;
  private hasAskedCrossSell = false;
  /** Grows when the basket is given up. Answers to what was asked before belong to it, or to another member. */
  private resets = 0;
  /** Grows when a seller takes the basket for its own stores. An open order that is found after that is not for it. */
  private claims = 0;
  private readonly notifier = new Notifier();
  private readonly _basketOperation = new BasketOperation();
  private readonly _paymentOperation = new PaymentOperation();
  private readonly _promoCodeOperation = new PromoCodeOperation();
  private readonly _storageManager = Application.current.resolve(Managers.STORAGE_MANAGER);
  private readonly _productManager = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);

  /** The basket itself: pages write into it. */
  getBasket() {
    return this.basket;
  }

  /** Goes on with an order that the platform has. A copy is taken: the list that holds it must not change. */
  setCurrentBasket(basket: Basket) {
    if (basket.id !== this.basket.id) this.resets++;
    if (basket.storeId !== this.store?.id) this.store = undefined;
    this.basket = wholeBasket(basket);
  }

  getStore() {
    return this.store;
  }

  setStore(store: Store) {
    this.store = store;
    this.basket.storeId = store.id;
  }

  /**
   * Tickets, priced in whole euros, and meals, priced in cents, never share a basket. Whoever is about to sell
   * names the stores of their kind: a basket of another store is given up, at once, for a fresh one.
   */
  async keepOnlyBasketOf(storeIds: number[]) {
    this.claims++;
    const { storeId } = this.basket;
    if (storeId !== -1 && !storeIds.includes(storeId)) await this.resetCurrentTransaction();
  }

  getOrderType() {
    return this.basket.orderType;
  }

  setOrderType(orderType: OrderTypes) {
    this.basket.orderType = orderType;
  }

  getOrderSource() {
    return this.basket.orderSourceId;
  }

  setOrderSource(orderSource: OrderSources) {
    this.basket.orderSourceId = orderSource;
  }

  getDeliveryProviderId() {
    return this.basket.deliveryProviderId;
  }

  setDeliveryProviderId(deliveryProviderId: number | null) {
    this.basket.deliveryProviderId = deliveryProviderId;
  }

  setDeliveryAddressId(deliveryAddressId: number | null) {
    this.basket.deliveryAddressId = deliveryAddressId;
  }

  getPaymentSource() {
    return this.basket.paymentSourceId;
  }

  /** Saved in the background, like the desk number. */
  setPaymentSource(paymentSource: PaymentSources) {
    this.basket.paymentSourceId = paymentSource;
    this.saveBasket();
  }

  setDeskNumber(deskNumber: string) {
    this.basket.desckNumber = deskNumber;
    this.saveBasket();
  }

  hasCrossSellAlreadyBeingAsked() {
    return this.hasAskedCrossSell;
  }

  setCrossSellStatus(hasBeenAsked: boolean) {
    this.hasAskedCrossSell = hasBeenAsked;
  }

  addLoadingListener(listener: () => void) {
    this.notifier.add("change", listener);
  }

  /** Removes the listeners of every page. */
  removeLoadingListener() {
    this.notifier.removeAll("change");
  }

  getCurrentPromoCode() {
    const line = this.lineOfType(ProductTypes.PROMOCODE);
    return line && { code: line.description ?? "", name: line.title };
  }

  hasAPromoCode() {
    return this.lineOfType(ProductTypes.PROMOCODE) !== undefined;
  }

  isCouponInBasket(posId: string) {
    return this.basket.products.some((line) => line.type === ProductTypes.COUPON && line.posId === posId);
  }

  /** Where several are allowed, none is in the way. */
  isThereACoupon(areSeveralAllowed: boolean) {
    return !areSeveralAllowed && this.lineOfType(ProductTypes.COUPON) !== undefined;
  }

  isThereAReward(areSeveralAllowed: boolean) {
    return !areSeveralAllowed && this.lineOfType(ProductTypes.REWARD) !== undefined;
  }

  private lineOfType(type: ProductTypes) {
    return this.basket.products.find((line) => line.type === type);
  }

  getProductById(id: string | number, lines = this.basket.products) {
    return BaseProductHelper.findRecursive(lines, id);
  }

  compareProducts(one: BaseProduct, other: BaseProduct) {
    return isSameProduct(one, other);
  }

  getIds(lines: BaseProduct[], ids: string[]) {
    ids.push(...idsOfLines(lines));
    return ids;
  }

  getPriceOfProductLinks(lines: BaseProduct[], group?: { id: string }, countsOnce = false) {
    return priceInMenu(this._productManager, lines, group, countsOnce);
  }

  getPriceOfProductLinksWithoutMenu(lines: BaseProduct[], depth: number) {
    return priceOfLines(lines, depth);
  }

  getAmountOfLine(line: BaseProduct) {
    return amountOfLine(this._productManager, line);
  }

  getQuantityOfItems(lines: BaseProduct[]) {
    return countItems(this._productManager, lines);
  }

  modifyquantity(line: BaseProduct, quantity: number) {
    changeQuantity(this.basket, line, quantity);
  }

  manageProduct(line: BaseProduct, quantity: number, replaces = false, lineId?: number) {
    const joins = SettingServiceConstants.GROUP_PRODUCT_ITEMS;
    putLine(this.basket, line, quantity, { joins, replaces, lineId });
  }

  /** An order that was placed takes no more products: what is chosen after it goes into a new one. */
  leavePlacedOrder() {
    if (!BasketManager.isBeingFilled(this.basket)) this.beginOrderLike(this.basket);
  }

  /** A new basket, of the same store as this order and served the same way. */
  beginOrderLike({ storeId, orderType, orderSourceId, deliveryProviderId, deliveryAddressId }: Basket) {
    this.resetCurrentTransaction();
    Object.assign(this.basket, { storeId, orderType, orderSourceId, deliveryProviderId, deliveryAddressId });
    // The one that is held still offers what the order has spent.
    this._productManager._shouldGetFreshMenu = true;
  }

  /** Adds a line, or puts it in place of the line with this id, of itself, or of one like it. */
  addProduct(line: BaseProduct, quantity: number, mode: SaveMode, replaces = false, lineId?: number) {
    this.leavePlacedOrder();
    return this.edit(mode, () => this.manageProduct(line, quantity, replaces, lineId));
  }

  addProducts(lines: BaseProduct[], mode: SaveMode, replaces = false) {
    this.leavePlacedOrder();
    return this.edit(mode, () => {
      for (const line of lines) this.manageProduct(line, line.quantity, replaces);
    });
  }

  async updateQuantity(quantity: number, product: BaseProduct, mode: SaveMode) {
    const line = findLine(this.basket.products, product);
    return line !== undefined && this.edit(mode, () => this.modifyquantity(line, quantity));
  }

  async removeProduct(line: BaseProduct, mode: SaveMode) {
    return this.basket.products.includes(line) && this.edit(mode, () => removeLine(this.basket, line));
  }

  addRemark(remark: string) {
    const before = UtilHelper.clone(this.basket);
    this.basket.remark = remark;
    return this.saveOrGoBack("save", before);
  }

  /** True when the platform has taken the edit. If not, the basket is again what the platform knows of it. */
  private async edit(mode: SaveMode, change: () => void) {
    const before = UtilHelper.clone(this.basket);
    change();
    const isSaved = await this.saveOrGoBack(mode, before);
    await this.refreshPoints();
    return isSaved;
  }

  private async saveOrGoBack(mode: SaveMode, before: Basket) {
    const { basket: edited, resets } = this;
    let failure: HttpFailure | undefined;
    const isSaved = await this.save(mode, (refusal) => {
      failure = refusal;
    });
    if (isSaved || resets !== this.resets) return isSaved;
    // No answer is no refusal: the platform's own copy tells whether it has the edit.
    const isLost = hasNoAnswer(failure);
    const isReadBack = await this.take(this.readBack(edited, isLost));
    if (resets !== this.resets) return false;
    if (isLost && isReadBack && isSameOrder(this.basket, edited)) return true;
    // An edit that stayed in memory would be ordered with the next save.
    if (!isReadBack) this.basket = before;
    ErrorManagementHelper.getTrevixError(failure);
    return false;
  }

  /** A basket that the platform has thrown away goes there once more, as a new one. */
  private async save(mode: SaveMode, onError: ErrorCallback): Promise<boolean> {
    const { basket } = this;
    let isUnknown = false;
    const answer = this._basketOperation[mode === "post" ? "Post" : "Save"]({}, basket, (failure) => {
      isUnknown = basket.id > 0 && firstError(failure)?.key === "BasketUnknown";
      if (!isUnknown) onError(failure);
    });
    if (await this.take(answer)) return true;
    if (!isUnknown || basket !== this.basket) return false;
    basket.id = 0;
    return this.save(mode, onError);
  }

  /** The first save gives a basket its id. Where that answer was lost, only the content tells which it is. */
  private async readBack(edited: Basket, isLost: boolean) {
    if (edited.id > 0) return this._basketOperation.Get(edited.id, nothing);
    const baskets = isLost ? await this._basketOperation.Gets({}, nothing) : undefined;
    return baskets?.find((basket) => isSameOrder(basket, edited));
  }

  /** The platform's answer becomes the basket, unless the one that it was asked for has been given up. */
  private async take(answer: Promise<Basket | undefined>) {
    const { resets } = this;
    const basket = await answer;
    if (!basket || resets !== this.resets) return false;
    this.basket = wholeBasket(basket);
    return true;
  }

  saveBasket() {
    return this.take(this._basketOperation.Save({}, this.basket));
  }

  /** Looks for the order that the member has left open. The "change" event tells the end, whatever came of it. */
  async retrieveCurrentBasket() {
    const { resets, claims } = this;
    this.isLoading = true;
    const baskets = await this._basketOperation.Gets({}, () => {});
    this.isLoading = false;
    if (baskets && resets === this.resets && claims === this.claims) {
      const current = findCurrentBasket(baskets);
      if (current) this.basket = wholeBasket(current);
      else this.startOver();
    }
    this.notifier.emit("change");
  }

  /** The order is finished: what comes now is a new one, with nothing of it but the store and how it is served. */
  private startOver() {
    Object.assign(this.basket, {
      id: 0,
      remark: undefined,
      orderNumber: undefined,
      itemsOutOfStock: undefined,
      deliveryInformation: undefined,
    });
    this.resetBasket(false);
  }

  /** The newest order that is still running, or the one with this id where the member has several. */
  async retrieveLastBasket(basketId?: number) {
    const baskets = (await this._basketOperation.Gets()) ?? [];
    return baskets.find(({ id }) => id === basketId) ?? findLastBasket(baskets);
  }

  /** A copy of an earlier order becomes the basket. */
  async reorderBasket(basketId: number) {
    let failure: HttpFailure | undefined;
    const copy = this._basketOperation.Duplicate(basketId, (refusal) => {
      failure = refusal;
    });
    if (await this.take(copy)) return true;
    // A copy that was made all the same would wait among the open orders, beside that of the next press.
    if (hasNoAnswer(failure) && (await this.take(this.findCopy(basketId)))) return true;
    if (failure) ErrorManagementHelper.getTrevixError(failure);
    return false;
  }

  private async findCopy(basketId: number) {
    const baskets = (await this._basketOperation.Gets({}, nothing)) ?? [];
    const past = baskets.find(({ id }) => id === basketId);
    return past && baskets.find((basket) => BasketManager.isBeingFilled(basket) && isCopy(basket, past));
  }

  GetWithParams(parameters: Parameter[]) {
    const { id } = this.basket;
    return this.take(
      this._basketOperation.GetWithParams(id, parameters, ErrorManagementHelper.getTrevixError),
    );
  }

  /** The answer is not taken over. */
  setOrderTypeAfterSummary(orderType: OrderTypes) {
    return this.changeOrderType(orderType, (onError) => this._basketOperation.Save({}, this.basket, onError));
  }

  setOrderTypeAfterPayment(orderType: OrderTypes, basket = this.basket) {
    const change = { basketId: basket.id, orderTypeId: orderType };
    const send = (onError: ErrorCallback) => this._basketOperation.ChangeOrderType(change, onError);
    return this.changeOrderType(orderType, send, basket);
  }

  /** True when the platform has taken the new type. If not, the old one is back and an alert has said so. */
  private async changeOrderType(
    orderType: OrderTypes,
    send: (onError: ErrorCallback) => Promise<unknown>,
    basket = this.basket,
  ) {
    const before = basket.orderType;
    basket.orderType = orderType;
    let failure: HttpFailure | undefined;
    const answer = await send((refusal) => {
      failure = refusal;
    });
    if (answer !== undefined) return true;
    const held = hasNoAnswer(failure) ? await this._basketOperation.Get(basket.id, nothing) : undefined;
    if (held?.orderType === orderType) return true;
    basket.orderType = before;
    ErrorManagementHelper.getTrevixError(failure);
    return false;
  }

  /** Gives the id of the menu's coupon that the code unlocks. */
  addPromoCode(code: string) {
    return this._promoCodeOperation.Post({}, { code }, ErrorManagementHelper.getTrevixError);
  }

  async removePromoCode() {
    const { resets } = this;
    const before = UtilHelper.clone(this.basket);
    this.basket.promoCode = "";
    const isSaved = await this.take(this._basketOperation.Save({}, this.basket, () => showAlert("Failed")));
    if (!isSaved && resets === this.resets) this.basket = before;
    return isSaved;
  }

  GetCrossSellOfBasket() {
    return this._basketOperation.GetCrossSellOfBasket(this.basket.id, ErrorManagementHelper.getTrevixError);
  }

  /** Whether the basket can be ordered as it is. What the platform refuses goes to the callback and is thrown. */
  async validate(onError?: ErrorCallback) {
    const { id } = this.basket;
    const answer = await rejecting((refuse) => this._basketOperation.isValideBasket(id, refuse), onError);
    return Number(answer) === 1;
  }

  async checkIn(name = "", onError?: ErrorCallback, basketId = this.basket.id) {
    return (await this._basketOperation.checkIn(basketId, name, onError)) !== undefined;
  }

  /** Settles an order that costs nothing. The platform may have done so though no answer has said it. */
  async freeBasket() {
    const { basket } = this;
    const isAccepted =
      (await this._basketOperation.freeBasket(basket.id)) !== undefined ||
      (await this._basketOperation.Get(basket.id, nothing))?.status === BasketStatus.PAID;
    if (isAccepted) basket.status = BasketStatus.PAID;
    return isAccepted;
  }

  /**
   * Empties the basket, here and on the platform. What comes next is a new one, of the same store. False when the
   * platform has not done so: the lines are then back, and an alert has said it.
   */
  async resetBasket(saves = true) {
    const before = UtilHelper.clone(this.basket);
    Object.assign(this.basket, {
      totalAmount: 0,
      totalPayment: 0,
      status: BasketStatus.INBASKET,
      products: [],
      promoCode: undefined,
      desckNumber: undefined,
    });
    const isKnown = saves && this.basket.storeId !== -1;
    if (isKnown) {
      if (!(await this.saveOrGoBack("save", before))) return false;
      this.basket.id = 0;
    }
    this.hasAskedCrossSell = false;
    await this.forgetStoredTransaction();
    if (isKnown) await this.refreshPoints();
    return true;
  }

  /** Answers whether the transaction will be known after a restart. */
  async setCurrentTransaction(transaction: PaymentTransaction) {
    const { resets } = this;
    const stored = await Promise.all([
      this._storageManager.store(CURRENT_TRANSACTION_KEY, transaction),
      this._storageManager.store(CURRENT_BASKET_ID_KEY, this.basket.id),
    ]);
    if (stored.includes(false) || resets !== this.resets) return false;
    this.transaction = transaction;
    return true;
  }

  /** After a restart the basket gets back the id under which it is being paid. */
  async getCurrentTransaction() {
    const { resets } = this;
    const [transaction, basketId] = await Promise.all([
      this._storageManager.fetch<PaymentTransaction>(CURRENT_TRANSACTION_KEY),
      this._storageManager.fetch<number>(CURRENT_BASKET_ID_KEY),
    ]);
    if (resets === this.resets) {
      this.transaction ??= transaction;
      this.basket.id ||= basketId ?? 0;
    }
    return this.transaction;
  }

  /** Gives the basket up for a new one, at once: after a purchase, and at every sign-out. */
  async resetCurrentTransaction() {
    this.resets++;
    this.transaction = undefined;
    this.basket = emptyBasket(new Date(), isWebBranch);
    this.hasAskedCrossSell = false;
    await this.forgetStoredTransaction();
  }

  /** The storage itself tells of a value that it could not remove. */
  private async forgetStoredTransaction() {
    const keys = [CURRENT_TRANSACTION_KEY, CURRENT_BASKET_ID_KEY];
    await Promise.allSettled(keys.map((key) => this._storageManager.remove(key)));
  }

  pay({ method }: { method: string }, saveCard: boolean) {
    const { id } = this.basket;
    return this._paymentOperation.Post(
      {},
      { basketId: id, method, redirectUrl: RETURN_LINK, saveCard, language: "fr-FR" },
    );
  }

  /** Gives the final status, or no text when the platform tells none. Abort the signal to stop asking. */
  async waitForPayment(signal?: AbortSignal): Promise<string> {
    while (this.transaction && !signal?.aborted) {
      const status = (await this._paymentOperation.GetStatus(this.transaction.transactionId)) ?? "";
      if (status !== "init") return status;
      await new Promise((resolve) => setTimeout(resolve, SECOND));
    }
    return "";
  }

  /** The profile manager passes the new balance on. */
  async refreshPoints() {
    await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile();
  }
}
