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
import { amount, amountAfterPopUp, priceOf } from "../prices";
import { takesVisitDate } from "../productKinds";
import { fetchVisit, storeVisit } from "../storedVisit";
import { countArticles, enterStore, loadMenu } from "../ticketStore";
import { remarkOf, resumeVisit, type Visit, visitOn } from "../visitDate";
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
  private readonly _basketManager = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  private readonly _productManager = Application.current.resolve(AppConstants.PRODUCT_MANAGER);
  private isAdding = false;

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

  componentDidMount() {
    if (!this.state().category) return this.navigate("main", false);
    enterStore();
    this.displayProducts();
  }

  language() {
    return Application.current.resolve(Managers.LANGUAGE_MANAGER).language;
  }

  async displayProducts() {
    const productsByOne = this.rows();
    if (!productsByOne) return this.setField({ productsByOne: [], isLoading: false });
    const { category, visitDate, visitDateAsString } = this.state();
    const visit = resumeVisit(
      await fetchVisit(),
      category?.title ?? "",
      new Date(),
      this._ticketSalesLimitHour,
    );
    if (!visit) await storeVisit({ visitDate, visitDateAsString });
    await this.dateBasket(visit?.visitDate ?? visitDate);
    this.setField({ ...visit, productsByOne, isLoading: false });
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
    const visit = visitOn(date, new Date());
    this.setField({ ...visit, isLoading: true, showChooseDate: true });
    await storeVisit(visit);
    await this._basketManager.resetBasket(true);
    this.updateQuantityInBasket();
    await this.dateBasket(date);
    try {
      await loadMenu(this._basketManager.getStore()?.id, date);
    } catch {
      // The visitor has been told. The list of another day must not come back.
      return;
    }
    if (this.isMounted) await this.displayProducts();
  }

  showInfoPopUp(item: MenuItem) {
    const inBasket = BaseProductHelper.findRecursive(this._basketManager.getBasket().products, item.id);
    this.setField({ selectedProduct: item, quantity: inBasket?.quantity || 1 });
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
    if (!(await this.putInBasket(item, this.state().quantity))) return;
    this.closePopUpInfos();
    const group = crossSellGroupOf(item, this._productManager);
    if (group) this.crossSellFlow(group);
  }

  crossSellFlow(crossSellGroup: MenuSellGroup) {
    const [crossSellItem] = this._productManager.getItemsByCrossSellGroupId(crossSellGroup.id);
    this.setField({ crossSellGroup, crossSellItem, showCrossSellPopUp: true });
  }

  async addCrossSellToBasket(item: MenuItem) {
    if (await this.putInBasket(item, 1)) this.closePopUpCrossSell();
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

  /** Nothing when the menu has no such sub-category: the card was an item, or the picked day lacks it. */
  private rows() {
    try {
      const rows = this._productManager.getItemsByCategoryId(this.state().category?.id ?? "") as MenuItem[];
      return rows.sort((one, other) => (one.orderIndex ?? 0) - (other.orderIndex ?? 0));
    } catch {
      return undefined;
    }
  }

  /** A basket that is filled already may be paid without another save: the platform hears of its new day now. */
  private async dateBasket(day: Date) {
    const basket = this._basketManager.getBasket();
    const remark = remarkOf(day);
    if (basket.products.length > 0 && basket.remark !== remark) await this._basketManager.addRemark(remark);
    else basket.remark = remark;
  }

  /** The basket gets exactly this quantity. False for a second press, which does nothing. */
  private async putInBasket(item: MenuItem, quantity: number) {
    if (this.isAdding) return false;
    this.isAdding = true;
    this.setField({ isAdding: true });
    HapticFeedbackHelper.hapticFeedback("soft");
    // After a refused save the basket is the platform's copy again, with the day that it had there.
    this._basketManager.getBasket().remark = remarkOf(this.state().visitDate);
    const line = BaseProductHelper.changeMenuItemToBaseProduct(item, priceOf(item));
    try {
      await this._basketManager.addProduct(line, quantity, "post", true);
    } finally {
      this.isAdding = false;
      this.setField({ isAdding: false });
    }
    this.updateQuantityInBasket();
    return true;
  }
}
