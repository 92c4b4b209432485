import type { AppState } from "device/appState";
import { Application, ContentViewModel, Managers } from "framework";
import {
  BaseProductHelper,
  ManagersConstants,
  type MenuCategory,
  type MenuItem,
  type MenuSellGroup,
} from "platform-client";
import { HapticFeedbackHelper } from "trevixkit-app";
import { AppConstants } from "../../Common/AppConstants";
import { DateFormatHelper } from "../../Common/DateFormatHelper";
import { isBeingPaid } from "../payment/keptCheckouts";
import { fetchPickedDay, keepPickedDay } from "../pickedDay";
import { amount, amountAfterPopUp, priceOf } from "../prices";
import { isDatedProduct, takesVisitDate } from "../productKinds";
import {
  countArticles,
  giveBasketUp,
  isMenuOf,
  loadMenu,
  prepareBasket,
  reopenBasket,
  sellFrom,
} from "../ticketStore";
import { dayOfBasket, firstDayOnSale, remarkOf, resumeVisit, type Visit, visitOn } from "../visitDate";
import { crossSellGroupOf } from "./offer";
import type { ProductsView } from "./ProductsView";

export interface ProductsState extends Visit {
  /** Absent when a link has opened the page. */
  category?: MenuCategory;
  productsByOne: MenuItem[];
  selectedProduct?: MenuItem;
  quantity: number;
  numberOfArticlesInBasket: number;
  total: string;
  /** False while the calendar is open. */
  showChooseDate: boolean;
  /** The sub-category takes a visit date. */
  showDateSelection: boolean;
  isLoading: boolean;
  /** An addition is on its way to the platform. */
  isAdding: boolean;
  crossSellGroup?: MenuSellGroup;
  crossSellItem?: MenuItem;
  showCrossSellPopUp: boolean;
}

/** The manager's basket is another object after every save: it is asked for anew after each wait. */
export class ProductsViewModel extends ContentViewModel<object, ProductsState> {
  private readonly _ticketSalesLimitHour = 16;
  private readonly auth = Application.current.resolve(Managers.AUTH_MANAGER);
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly _productManager = Application.current.resolve(AppConstants.PRODUCT_MANAGER);
  /** The state tells it only after the next drawing. */
  private isAdding = false;
  /** How many of the popup's product the basket held when it opened. */
  private heldAtOpening = 0;

  constructor(view: ProductsView) {
    super(view);
    const now = new Date();
    const given = this.parameters<MenuCategory>();
    const category = given?.id === undefined ? undefined : given;
    this.initialState({
      ...visitOn(now, now),
      minimumDate: now,
      category,
      productsByOne: [],
      quantity: 1,
      numberOfArticlesInBasket: 0,
      total: "",
      showChooseDate: true,
      showDateSelection: takesVisitDate(category?.title),
      isLoading: false,
      isAdding: false,
      showCrossSellPopUp: false,
    });
  }

  async componentDidMount() {
    // The shop's first page offers the sign-in, also when the platform has ended the session on this one.
    if (!this.state().category || this.auth.isSignedOut) return this.navigate("main", false);
    sellFrom();
    const basket = this._basketManager.getBasket();
    const reopening = reopenBasket();
    await this.displayProducts();
    await reopening;
    if (this._basketManager.getBasket() !== basket && this.isMounted) this.displayProducts();
  }

  onBackground(state: AppState) {
    if (state === "active") this.lookAtClock();
  }

  language() {
    return Application.current.resolve(Managers.LANGUAGE_MANAGER).language;
  }

  /** `keepsOld` leaves the page as it is until what is new has come. */
  async displayProducts(keepsOld = false) {
    const { visitDate, showDateSelection } = this.state();
    const now = new Date();
    await this.postponeBasket(now);
    const chosen = dayOfBasket(this._basketManager.getBasket()) ?? (await fetchPickedDay());
    const visit = this.visitAt(now, chosen);
    if (showDateSelection && !isMenuOf(visit.visitDate)) {
      if (!keepsOld) this.setField({ isLoading: true });
      try {
        await loadMenu(this._basketManager.getStore()?.id, visit.visitDate);
      } catch {
        // The visitor has been told. The list of another day must not come in its place.
        if (!keepsOld) this.setField({ ...visit, productsByOne: [], isLoading: false });
        return;
      }
    }
    const isAnotherPicked = keepsOld && this.state().visitDate !== visitDate;
    if (!this.isMounted || isAnotherPicked) return;
    const productsByOne = this.rows();
    // Another day may have another price for it, or none left.
    const selectedProduct = productsByOne.find(({ id }) => id === this.state().selectedProduct?.id);
    this.setField({ ...visit, productsByOne, selectedProduct, isLoading: false });
    this.updateQuantityInBasket();
  }

  changeDate() {
    this.setField({ showChooseDate: false });
  }

  closeDatePicker() {
    this.setField({ showChooseDate: true });
  }

  /** A basket is for one day: another day empties it. */
  async handleDateChanged(date: Date) {
    const now = new Date();
    // The sale for a day may end while the calendar is open: the next one then stands for it.
    const [day, before] = [date, this.state().visitDate].map((one) => this.visitAt(now, one).visitDate);
    const isSame = DateFormatHelper.areSameDates(day, before);
    this.setField({ ...visitOn(day, now), isLoading: true, showChooseDate: true });
    await keepPickedDay(day);
    if (!isSame) await giveBasketUp();
    if (!this.isMounted) return;
    this.updateQuantityInBasket();
    await this.displayProducts();
  }

  showInfoPopUp(item: MenuItem) {
    this.heldAtOpening = this.quantityInBasket(item);
    this.setField({ selectedProduct: item, quantity: this.heldAtOpening || 1 });
  }

  closePopUpInfos() {
    const total = amountAfterPopUp(this._basketManager.getBasket().totalAmount);
    this.setField({ selectedProduct: undefined, total });
  }

  addProductsQuantity() {
    this.setField({ quantity: this.state().quantity + 1 });
  }

  removeProductsQuantity() {
    this.setField({ quantity: Math.max(1, this.state().quantity - 1) });
  }

  async addProductToBasketFromPopUp(item: MenuItem) {
    const { quantity } = this.state();
    const { heldAtOpening } = this;
    // On a slow line the popup may have opened before the basket was there: what that holds is not taken away.
    const total = (held: number) => quantity + Math.max(0, held - heldAtOpening);
    if (!(await this.putInBasket(item, total))) return;
    const { selectedProduct } = this.state();
    // The visitor has gone on to another one.
    if (selectedProduct && selectedProduct.id !== item.id) return;
    this.closePopUpInfos();
    const group = crossSellGroupOf(item, this._productManager);
    if (group) this.crossSellFlow(group);
  }

  crossSellFlow(crossSellGroup: MenuSellGroup) {
    const [crossSellItem] = this._productManager.getItemsByCrossSellGroupId(crossSellGroup.id);
    this.setField({ crossSellGroup, crossSellItem, showCrossSellPopUp: true });
  }

  async addCrossSellToBasket(item: MenuItem) {
    if (await this.putInBasket(item, () => 1)) this.closePopUpCrossSell();
  }

  closePopUpCrossSell() {
    this.setField({ showCrossSellPopUp: false });
  }

  updateQuantityInBasket() {
    const basket = this._basketManager.getBasket();
    this.setField({ numberOfArticlesInBasket: countArticles(basket), total: amount(basket.totalAmount) });
  }

  navigateToBasket() {
    if (this.state().numberOfArticlesInBasket !== 0) this.navigate("basket");
  }

  back() {
    this.navigateToPrevious();
  }

  private visitAt(now: Date, chosen?: Date) {
    const { category, showDateSelection } = this.state();
    const titles = showDateSelection && category ? [category.title] : [];
    return resumeVisit(chosen, titles, now, this._ticketSalesLimitHour);
  }

  /** The phone may have been put away since yesterday. An addition under way comes first. */
  private async lookAtClock() {
    const shown = this.state();
    const visit = this.visitAt(new Date(), shown.visitDate);
    const isNamedRight = visit.isToday === shown.isToday && visit.isTomorrow === shown.isTomorrow;
    if (isNamedRight && DateFormatHelper.areSameDates(visit.minimumDate, shown.minimumDate)) return;
    await this._basketManager.atRest();
    if (!(await this.keepsToday()) && this.isMounted) await this.displayProducts(true);
  }

  /** None when the menu has no such sub-category: the card was an item, or the picked day lacks it. */
  private rows() {
    try {
      const rows = this._productManager.getItemsByCategoryId(this.state().category?.id ?? "") as MenuItem[];
      return rows.sort((one, other) => (one.orderIndex ?? 0) - (other.orderIndex ?? 0));
    } catch {
      return [];
    }
  }

  /** Moves a basket on whose day is not sold any more. The platform hears of it now: it may be paid as it is. */
  private async postponeBasket(now: Date) {
    const day = await this.nextDayOfBasket(now);
    if (day) await this._basketManager.addRemark(remarkOf(day));
  }

  /** The sale for today may end while the page is open. Tickets that the basket holds by then can still be paid. */
  private async keepsToday() {
    const now = new Date();
    const { isToday, visitDate } = this.state();
    const showsToday = isToday && DateFormatHelper.areSameDates(visitDate, now);
    return showsToday && (await this.nextDayOfBasket(now)) !== undefined;
  }

  /** The day to which the basket moves on; none while its own is sold. One that is being paid is bought for its own. */
  private async nextDayOfBasket(now: Date) {
    const basket = this._basketManager.getBasket();
    const day = dayOfBasket(basket);
    const titles = basket.products.filter(isDatedProduct).map(({ title }) => title);
    const first = firstDayOnSale(titles, now, this._ticketSalesLimitHour);
    return !day || day >= first || (await isBeingPaid(basket.id)) ? undefined : first;
  }

  private quantityInBasket({ id }: MenuItem) {
    return BaseProductHelper.findRecursive(this._basketManager.getBasket().products, id)?.quantity ?? 0;
  }

  /** The basket gets exactly the quantity that is told for what it holds. False when nothing was sent. */
  private async putInBasket(item: MenuItem, quantity: (held: number) => number) {
    if (this.isAdding) return false;
    this.isAdding = true;
    this.setField({ isAdding: true });
    HapticFeedbackHelper.hapticFeedback("soft");
    const { visitDate, showDateSelection, showCrossSellPopUp } = this.state();
    // An offer goes with the ticket before it, and shows no day.
    const showsDay = showDateSelection && !showCrossSellPopUp;
    try {
      // The visitor sees the new day first, before anything is bought for it.
      const isOver = showsDay && this.visitAt(new Date(), visitDate).visitDate > visitDate;
      if (isOver && !(await this.keepsToday())) {
        await this.displayProducts(true);
        return false;
      }
      await this.add(item, quantity, visitDate);
    } finally {
      this.isAdding = false;
      this.setField({ isAdding: false });
    }
    this.updateQuantityInBasket();
    return true;
  }

  /** `day` is the one that the page showed at the press. */
  private async add(item: MenuItem, quantity: (held: number) => number, day: Date) {
    const line = BaseProductHelper.changeMenuItemToBaseProduct(item, priceOf(item));
    const put = () => {
      this._basketManager.getBasket().remark = remarkOf(day);
      this._basketManager.manageProduct(line, quantity(this.quantityInBasket(item)), true);
    };
    await this._basketManager.add("post", put, (isGivenUp) => prepareBasket(day, isGivenUp));
  }
}
