import { showAlert } from "device/alert";
import { Application, type ErrorCallback, isWebBranch, Manager, Managers, type Parameter } from "framework";
import {
  changeQuantity,
  emptyBasket,
  findCurrentBasket,
  findLastBasket,
  findLine,
  idsOfLines,
  isBeingFilled,
  isSameProduct,
  putLine,
  removeLine,
  wholeBasket,
} from "../basketLines";
import { findCopy, type SaveMode, saveEdited } from "../basketOnPlatform";
import { amountOfLine, countItems, priceInMenu, priceOfLines } from "../basketPrices";
import { ignore } from "../Call";
import {
  BasketStatus,
  type OrderSources,
  type OrderTypes,
  type PaymentSources,
  ProductTypes,
} from "../enums";
import { BaseProductHelper } from "../helpers/BaseProductHelper";
import { ErrorManagementHelper, hasNoAnswer } from "../helpers/ErrorManagementHelper";
import { UtilHelper } from "../helpers/UtilHelper";
import { ManagersConstants } from "../ManagersConstants";
import { Notifier } from "../Notifier";
import type { BaseProduct, Basket, PaymentTransaction, Store } from "../records/ordering";
import { rejecting } from "../rejecting";
import { SettingServiceConstants } from "../SettingServiceConstants";
import { StorageConstants } from "../StorageConstants";
import { BasketOperation } from "../services/basket";
import { PaymentOperation, PromoCodeOperation } from "../services/payment";
import { Turns } from "../Turns";
import { withFailure } from "../withFailure";

const { CURRENT_TRANSACTION_KEY, CURRENT_BASKET_ID_KEY } = StorageConstants;
const SECOND = 1000;

/** The link by which the hosted payment page comes back to the app. */
const RETURN_LINK = "wildmere://paid";

/**
 * The basket that the member is filling, up to its payment and check-in. Every edit is saved on the platform,
 * whose answer becomes the basket: it alone knows the right totals. Each save carries the whole basket, so an edit is
 * made only on what the answer before it has brought, and looks up its line by then.
 */
export class BasketManager extends Manager {
  /** While `retrieveCurrentBasket` waits for the platform. */
  isLoading = false;
  /** Hears what the platform has made of an edit before anything else is asked of the basket. */
  onSaved?: (basket: Basket) => Promise<unknown>;

  private basket = emptyBasket(new Date(), isWebBranch);
  private store?: Store;
  private transaction?: PaymentTransaction;
  private hasAskedCrossSell = false;
  // An answer may come too late. Who waits for one notes what would make it so, and compares afterwards:
  /** Grows when another basket is held. An answer to what was asked before is not put in its place. */
  private resets = 0;
  /** Grows when a seller takes the basket for its own stores. An open order that is found after that is not for it. */
  private claims = 0;
  /** Others after a sign-out. The next member neither gets nor hears anything of what was asked before. */
  private turns = new Turns();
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

  /** Written at once and saved in the background, like the desk number. */
  setPaymentSource(paymentSourceId: PaymentSources) {
    this.saveBasket({ paymentSourceId });
  }

  setDeskNumber(desckNumber: string) {
    this.saveBasket({ desckNumber });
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

  /**
   * Does this once all that was asked of the basket before is through. Gives nothing when the basket was given up
   * by then. The errand itself must ask for no turn.
   */
  inTurn<Result>(errand: (isGivenUp: () => boolean) => Promise<Result>) {
    return this.turns.take(errand);
  }

  /** Waits for the changes that were begun until now. False when the basket was given up meanwhile. */
  async atRest() {
    return (await this.inTurn(async () => true)) === true;
  }

  /** An order that was placed takes no more products: what is chosen after it goes into a new one. */
  leavePlacedOrder() {
    if (!isBeingFilled(this.basket)) this.beginOrderLike(this.basket);
  }

  /** A new basket, of the same store as this order and served the same way. What waits for its turn goes into it. */
  beginOrderLike({ storeId, orderType, orderSourceId, deliveryProviderId, deliveryAddressId }: Basket) {
    this.beginAnew();
    Object.assign(this.basket, { storeId, orderType, orderSourceId, deliveryProviderId, deliveryAddressId });
    // The one that is held still offers what the order has spent.
    this._productManager._shouldGetFreshMenu = true;
  }

  /** Adds a line, or puts it in place of the line with this id, of itself, or of one like it. */
  addProduct(line: BaseProduct, quantity: number, mode: SaveMode, replaces = false, lineId?: number) {
    return this.add(mode, () => this.manageProduct(line, quantity, replaces, lineId));
  }

  addProducts(lines: BaseProduct[], mode: SaveMode, replaces = false) {
    return this.add(mode, () => {
      for (const line of lines) this.manageProduct(line, line.quantity, replaces);
    });
  }

  /** `product` is a line as its page shows it: the basket may hold more of it by now. */
  updateQuantity(quantity: number, product: BaseProduct, mode: SaveMode) {
    const difference = quantity - product.quantity;
    return this.editLine(mode, product, (line) => this.modifyquantity(line, line.quantity + difference));
  }

  removeProduct(product: BaseProduct, mode: SaveMode) {
    return this.editLine(mode, product, (line) => removeLine(this.basket, line));
  }

  private editLine(mode: SaveMode, product: BaseProduct, change: (line: BaseProduct) => void) {
    return this.edit(() =>
      this.saveChanged(mode, () => {
        const line = findLine(this.basket.products, product);
        return line !== undefined && change(line);
      }),
    );
  }

  async addRemark(remark: string) {
    const change = () => {
      this.basket.remark = remark;
    };
    return (await this.inTurn(() => this.saveChanged("save", change))) === true;
  }

  /** `put` writes into the basket, which by then is one that still takes products, and made ready by `prepare`. */
  add(mode: SaveMode, put: () => void, prepare?: (isGivenUp: () => boolean) => Promise<unknown>) {
    return this.edit(async (isGivenUp) => {
      await prepare?.(isGivenUp);
      if (isGivenUp()) return undefined;
      this.leavePlacedOrder();
      return this.saveChanged(mode, put);
    });
  }

  /** True when the platform has taken the edit. If not, an alert has said so. */
  private async edit(save: (isGivenUp: () => boolean) => Promise<boolean | undefined>) {
    const { turns } = this;
    const isSaved = await this.inTurn(save);
    // Whoever is signed in by now has not asked for it.
    if (turns !== this.turns) return false;
    if (isSaved === undefined) ErrorManagementHelper.getTrevixError();
    const refreshing = this.refreshPoints();
    // On a line that has just failed this may take long, and nothing is to follow.
    if (isSaved) await refreshing;
    return isSaved === true;
  }

  /** A change that gives false has found nothing to change. */
  private async saveChanged(mode: SaveMode, change: () => unknown) {
    const before = UtilHelper.clone(this.basket);
    return change() !== false && this.saveOrGoBack(mode, before);
  }

  /**
   * Whether the platform has taken the basket as it is now. If not, the basket is again what the platform knows of it.
   * That it has been given up meanwhile, for one of another store, changes nothing of the answer.
   */
  private async saveOrGoBack(mode: SaveMode, before: Basket) {
    const { basket: edited, resets, turns } = this;
    const isMemberHere = () => turns === this.turns;
    const { isSaved, known, failure } = await saveEdited(this._basketOperation, mode, edited, isMemberHere);
    if (!isMemberHere()) return false;
    // An edit that stayed in memory would be ordered with the next save.
    if (resets === this.resets) this.basket = known ? wholeBasket(known) : before;
    if (known) await this.onSaved?.(wholeBasket(known));
    if (!isSaved) ErrorManagementHelper.getTrevixError(failure);
    return isSaved;
  }

  /** The platform's answer becomes the basket, unless the one that it was asked for has been given up. */
  private async take(answer: Promise<Basket | undefined>, isWanted = () => true) {
    const { resets } = this;
    const basket = await answer;
    if (!basket || resets !== this.resets || !isWanted()) return false;
    this.basket = wholeBasket(basket);
    return true;
  }

  saveBasket(changes: Partial<Basket> = {}) {
    // Once more in its turn: the answer to an earlier save knows nothing of them.
    const write = () => Object.assign(this.basket, changes);
    write();
    return this.inTurn(() => this.take(this._basketOperation.Save({}, write())));
  }

  /**
   * Looks for the order that the member has left open. The "change" event tells the end, whatever came of it. Gives the
   * basket that was held until then.
   */
  async retrieveCurrentBasket() {
    const { resets, claims } = this;
    // While an earlier change is on its way, the phone knows the basket better than the platform: nobody need wait.
    this.isLoading ||= this.turns.areFree;
    const before = await this.inTurn(async () => {
      const { basket } = this;
      const baskets = await this._basketOperation.Gets({}, ignore);
      if (baskets && resets === this.resets && claims === this.claims) {
        const current = findCurrentBasket(baskets);
        if (current) this.basket = wholeBasket(current);
        else this.startOver();
      }
      return basket;
    });
    this.isLoading = false;
    this.notifier.emit("change");
    return before;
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
    this.removeLines();
    this.forgetOrder();
  }

  /** The newest order that is still running, or the one with this id where the member has several. */
  async retrieveLastBasket(basketId?: number) {
    const baskets = (await this._basketOperation.Gets({}, ignore)) ?? [];
    return baskets.find(({ id }) => id === basketId) ?? findLastBasket(baskets);
  }

  /** A copy of an earlier order becomes the basket. */
  async reorderBasket(basketId: number) {
    const { turns, claims } = this;
    const isWanted = () => claims === this.claims;
    const isTaken = await this.inTurn(async () => {
      if (!isWanted()) return false;
      const { answer: isCopied, failure } = await withFailure((onError) =>
        this.take(this._basketOperation.Duplicate(basketId, onError), isWanted),
      );
      if (isCopied) return true;
      // A copy that was made all the same would wait among the open orders, beside that of the next press.
      const copy = hasNoAnswer(failure) && findCopy(this._basketOperation, basketId);
      if (copy && (await this.take(copy, isWanted))) return true;
      if (failure && turns === this.turns) ErrorManagementHelper.getTrevixError(failure);
      return false;
    });
    return isTaken === true;
  }

  GetWithParams(parameters: Parameter[]) {
    const { getTrevixError } = ErrorManagementHelper;
    return this.inTurn(() =>
      this.take(this._basketOperation.GetWithParams(this.basket.id, parameters, getTrevixError)),
    );
  }

  /** The answer is not taken over. */
  setOrderTypeAfterSummary(orderType: OrderTypes) {
    return this.inTurn(() =>
      this.changeOrderType(orderType, (onError) => this._basketOperation.Save({}, this.basket, onError)),
    );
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
    const { answer, failure } = await withFailure(send);
    if (answer !== undefined) return true;
    const held = hasNoAnswer(failure) ? await this._basketOperation.Get(basket.id, ignore) : undefined;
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
    const isRemoved = await this.inTurn(async () => {
      const { resets } = this;
      const before = UtilHelper.clone(this.basket);
      this.basket.promoCode = "";
      const isSaved = await this.take(this._basketOperation.Save({}, this.basket, () => showAlert("Failed")));
      if (!isSaved && resets === this.resets) this.basket = before;
      return isSaved;
    });
    return isRemoved === true;
  }

  GetCrossSellOfBasket() {
    return this._basketOperation.GetCrossSellOfBasket(this.basket.id, ErrorManagementHelper.getTrevixError);
  }

  /** Whether the basket can be ordered as it is. What the platform refuses goes to the callback and is thrown. */
  async validate(onError?: ErrorCallback) {
    const answer = await this.inTurn(() =>
      rejecting((refuse) => this._basketOperation.isValideBasket(this.basket.id, refuse), onError),
    );
    return Number(answer) === 1;
  }

  async checkIn(name = "", onError?: ErrorCallback, basketId = this.basket.id) {
    return (await this._basketOperation.checkIn(basketId, name, onError)) !== undefined;
  }

  /** Settles an order that costs nothing. The platform may have done so though no answer has said it. */
  async freeBasket() {
    const isAccepted = await this.inTurn(async () => {
      const { basket } = this;
      const isFree =
        (await this._basketOperation.freeBasket(basket.id)) !== undefined ||
        (await this._basketOperation.Get(basket.id, ignore))?.status === BasketStatus.PAID;
      if (isFree) basket.status = BasketStatus.PAID;
      return isFree;
    });
    return isAccepted === true;
  }

  /**
   * Empties the basket, here and on the platform. What comes next is a new one, of the same store. False when the
   * platform has not done so: the lines are then back, and an alert has said it.
   */
  async resetBasket(saves = true) {
    const isEmptied = await this.inTurn(async () => {
      const { resets } = this;
      const before = UtilHelper.clone(this.basket);
      this.removeLines();
      if (saves && this.basket.storeId !== -1) {
        if (!(await this.saveOrGoBack("save", before))) return false;
        if (resets !== this.resets) return true;
        this.basket.id = 0;
      }
      await this.forgetOrder();
      return true;
    });
    if (isEmptied && saves) await this.refreshPoints();
    return isEmptied === true;
  }

  private removeLines() {
    Object.assign(this.basket, {
      totalAmount: 0,
      totalPayment: 0,
      status: BasketStatus.INBASKET,
      products: [],
      promoCode: undefined,
      desckNumber: undefined,
    });
  }

  private async forgetOrder() {
    this.hasAskedCrossSell = false;
    await this.forgetStoredTransaction();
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

  /** Gives the basket up for a new one, at once, and with it the edits that still wait for their turn. */
  async resetCurrentTransaction() {
    this.turns.callOff();
    await this.beginAnew();
  }

  /** Belongs to every sign-out. The next member does not wait for what this one has left under way. */
  forgetMember() {
    this.resetCurrentTransaction();
    this.turns = new Turns();
  }

  private async beginAnew() {
    this.resets++;
    this.transaction = undefined;
    this.basket = emptyBasket(new Date(), isWebBranch);
    await this.forgetOrder();
  }

  /** The storage itself tells of a value that it could not remove. */
  private async forgetStoredTransaction() {
    const keys = [CURRENT_TRANSACTION_KEY, CURRENT_BASKET_ID_KEY];
    await Promise.allSettled(keys.map((key) => this._storageManager.remove(key)));
  }

  pay({ method }: { method: string }, saveCard: boolean) {
    const request = { method, redirectUrl: RETURN_LINK, saveCard, language: "fr-FR" };
    return this.inTurn(() => this._paymentOperation.Post({}, { basketId: this.basket.id, ...request }));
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

  /** The profile manager passes the new balance on. That it cannot be read is no failure of the edit before it. */
  async refreshPoints() {
    await Application.current.resolve(ManagersConstants.PROFILE_MANAGER).getFreshProfile(undefined, ignore);
  }
}
