import { Application, type ContentView, ContentViewModel } from "framework";
import {
  type BaseProduct,
  BaseProductHelper,
  ErrorManagementHelper,
  ManagersConstants,
  type MenuCoupon,
  type MenuItem,
  type MenuModifierGroup,
  type MenuReward,
  PopupProductTabs,
} from "platform-client";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { type CardItem, getMenuItem, type MenuEntry } from "../menu/entries";
import { productInfo } from "../menu/info/ProductInfoPopup";
import { isGroup, type Side } from "./benefitSides";
import { CouponSelectionStore } from "./CouponSelectionStore";
import { priceOfLine } from "./FlowBottomBar";
import { FlowScroller } from "./FlowScroller";
import {
  byHeading,
  type GroupPage,
  isValidSoFar,
  needsSeveralPages,
  stepsOf,
  validityKey,
} from "./flowPages";
import type { FlowParameters } from "./flowParameters";
import {
  type FlowSubject,
  firstSubject,
  itemSubject,
  masterEntityOf,
  noSubject,
  upSellsOf,
} from "./flowStart";
import { withGroupLine } from "./groups/selection";
import type { MasterEntity, MasterEntityMembers } from "./MasterEntity";
import type { QuantityChange } from "./tiles/QuantitySelector";

export interface FlowState extends FlowSubject {
  isCoupon: boolean;
  isReward: boolean;
  /** Groups are drawn once the master entity is this page's. */
  hasStarted: boolean;
  page: number;
  quantity: number;
  isNextButtonDisplayed: boolean;
  isLoading: boolean;
  headerParralaxHeigth: number;
}

/** The choosing half of the product page's view model: the product, its pages of groups, and their validity. */
export class FlowModel extends ContentViewModel<MasterEntityMembers, FlowState> {
  readonly scroller = new FlowScroller();
  protected readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  /** As they were at the opening. A link's list of pairs holds none of them. */
  protected readonly opened = this.parameters<FlowParameters>() ?? {};
  protected coupon?: MenuCoupon;
  protected reward?: MenuReward;
  /** What the groups have reported, by page and id. */
  private readonly areChildrenValid = new Map<string, boolean>();

  // biome-ignore lint/suspicious/noExplicitAny: the view binds the whole view model, of which this is the base
  constructor(view: ContentView<MasterEntityMembers, FlowState, any>) {
    super(view);
    this.initialState({
      ...this.findSubject(),
      isCoupon: this.coupon !== undefined,
      isReward: this.reward !== undefined,
      hasStarted: false,
      page: 0,
      quantity: 1,
      isNextButtonDisplayed: false,
      isLoading: false,
      headerParralaxHeigth: 0,
    });
  }

  private findSubject() {
    const { couponItemId, rewardItemId } = this.opened;
    // Going back in the history opens a coupon too, while the store may still hold the choices of another.
    CouponSelectionStore.reset();
    try {
      const subject = firstSubject(this.products, this.opened);
      if (rewardItemId) this.reward = this.products.getMenuRewardItem(rewardItemId);
      else if (couponItemId) this.coupon = this.products.getMenuCouponItem(couponItemId);
      return subject;
    } catch {
      return noSubject;
    }
  }

  componentDidMount() {
    if (!this.state().category) {
      const { menucategory, bp, couponItemId } = this.opened;
      // The way back leads to the page of a coupon that was spent since, and passes it by.
      if (!couponItemId && (menucategory || bp)) ErrorManagementHelper.getErrorWithKey("generic.error");
      this.navigateToPrevious();
      return;
    }
    this.props().setMasterEntity(masterEntityOf(this.opened));
    this.setField({ hasStarted: true });
    if (!this.opened.bp && !this.coupon) this.chooseBeforehand();
  }

  componentDidUpdate() {
    this.updateNext();
  }

  /** The up-sell that the host prefers, or the only item there is. */
  private chooseBeforehand() {
    const { SLIDER_TO_LAST_UPSELL_ITEM: preferred, FLOW_SLIDER_INVERTED } = SettingConstants;
    const upSells = this.getUpsellsItems();
    const last = upSells.length - 1;
    if (preferred >= 0 && preferred <= last) {
      const position = FLOW_SLIDER_INVERTED ? preferred : last - preferred;
      this.onClickMenu(upSells[position], last - position);
      return;
    }
    const choices = this.getChoices();
    if (choices.length === 1) this.onClickMenu(choices[0], 0);
  }

  getItems(): Side | MenuEntry[] {
    const { category, hasSubCategories, isSimple } = this.state();
    if (this.coupon || this.reward) return this.getSide();
    if (!category || isSimple) return [];
    if (hasSubCategories) return this.products.getAllCategoriesByCategoryId(category.id);
    return this.products.getItemsByCategoryIdSortedByPrice(category.id).reverse();
  }

  private getSide(): Side {
    const { products, coupon, reward } = this;
    if (reward) return products.getRequireItemFromReward(reward.id);
    if (!coupon) return [];
    return this.state().isRequiredFirst
      ? products.getRequireItemsFromCoupon(coupon.id)
      : products.getFreeItemsFromCoupon(coupon.id);
  }

  getUpsellsItems() {
    const { initialItem } = this.state();
    if (!initialItem || this.opened.isFromEdit) return [];
    return upSellsOf(this.products, initialItem, SettingConstants.FLOW_SLIDER_INVERTED);
  }

  /** The tiles above the groups: what a coupon or reward lets choose from, or a product's sizes. */
  getChoices(): MenuItem[] {
    if (this.coupon || this.reward)
      return this.getSide().flatMap((choice) => (isGroup(choice) ? [] : choice));
    const upSells = this.getUpsellsItems();
    return upSells.length > 1 ? upSells : [];
  }

  /** Whose picture and texts head the page. */
  getFirstItem(): CardItem | undefined {
    const { category } = this.state();
    return this.reward ?? this.coupon ?? (category && getMenuItem(this.products, category));
  }

  /** Items may have a price of their own under this id. */
  getModifierGroupParent() {
    if (this.reward) return { id: `REWARD_${this.reward.id}` };
    return this.coupon && { id: `COUPON_${this.coupon.id}` };
  }

  isChosen({ id }: MenuItem) {
    return id === this.getItem()?.id;
  }

  onClickMenu(product: MenuItem, index: number) {
    if (product.outOfOrder || this.isChosen(product)) return;
    const price = this.products.getPriceOverride(product, this.getModifierGroupParent());
    const productLink = BaseProductHelper.changeMenuItemToBaseProduct(product, price);
    this.startAnew({ selectedItem: product, productLink, index }, () => this.scroller.toChoices());
  }

  handleOnPressSubCategory(entry: MenuEntry) {
    const toTop = () => this.scroller.toTop();
    if (this.products.isACategory(entry.id)) {
      HapticFeedbackHelper.hapticFeedback("impactMedium");
      this.startAnew({ ...noSubject, category: entry, hasSubCategories: true }, toTop);
    } else if (this.products.isAItem(entry.id)) {
      this.startAnew(itemSubject(this.products.getItem(entry.id)), toTop);
    }
  }

  /** Nothing that was chosen or reported before holds for the new subject. */
  protected startAnew(subject: Partial<FlowSubject>, onShown: () => void) {
    this.areChildrenValid.clear();
    this.setField({ ...subject, page: 0, quantity: 1 }, onShown);
  }

  /** The item being put together; none while that is the coupon or reward itself. */
  protected getItem() {
    const { selectedItem } = this.state();
    return selectedItem === (this.reward ?? this.coupon) ? undefined : (selectedItem as MenuItem | undefined);
  }

  hasSeveralPages() {
    const item = this.getItem();
    return item ? needsSeveralPages(this.products, item) : this.state().selectedItem !== undefined;
  }

  getSeveralPages(): GroupPage[] {
    const item = this.getItem();
    if (!item) return [{ group: this.getSide().filter(isGroup) }];
    const groups = this.products.getModifiersGroupsOfItem(item);
    const visible = this.filterVisibilityOverride(groups, this.props().masterEntity);
    return this.coupon ? [{ group: visible }] : byHeading(visible);
  }

  filterVisibilityOverride(groups: MenuModifierGroup[], master: MasterEntity) {
    return groups.filter((group) => this.products.isVisible(group, master));
  }

  getSteps() {
    const startsWithChoices = RenderConstants.NO_MODIFIERS_FIRST_PAGE && this.getUpsellsItems().length > 1;
    return stepsOf(this.getSeveralPages(), this.hasSeveralPages(), startsWithChoices);
  }

  isLastPage() {
    return this.state().page >= this.getSteps().length - 1;
  }

  getHeading({ entityGroupId }: GroupPage) {
    try {
      return this.products.getEntityGroup(entityGroupId).title;
    } catch {
      return "";
    }
  }

  /** A group tells whether it is valid. */
  isNextButtonDisplayed(page: number, groupId: string, isValid: boolean) {
    this.areChildrenValid.set(validityKey(page, groupId), isValid);
    this.updateNext();
  }

  private updateNext() {
    const { page, productLink, isNextButtonDisplayed } = this.state();
    const item = this.getItem();
    const hasProduct = item ? !item.outOfOrder : productLink !== undefined && this.getChoices().length === 0;
    const mayGoOn = hasProduct && isValidSoFar(this.getSteps(), page, this.areChildrenValid);
    if (mayGoOn !== isNextButtonDisplayed) this.setField({ isNextButtonDisplayed: mayGoOn });
  }

  /** Groups that choose by themselves do so at the same moment: each builds on what the one before left. */
  onPressItemFromModifierGroup(groupLine: BaseProduct) {
    this._view.setState(({ productLink }) => ({
      productLink: productLink && withGroupLine(productLink, groupLine),
    }));
  }

  onPressItemFromModifierGroupInPages(groupLine: BaseProduct, groupIndex: number, page: GroupPage) {
    this.onPressItemFromModifierGroup(groupLine);
    const [first] = this.products.getItems(groupLine.productLink.map(({ posId }) => posId));
    const asksMore = first !== undefined && this.products.getModifiersGroupsOfItem(first).length > 0;
    const isFull = page.group[groupIndex].maxSelection === groupLine.quantity;
    this.handleModifierGroupValidation(groupIndex, isFull && !asksMore, page);
  }

  handleModifierGroupValidation(groupIndex: number, isFull: boolean, page: GroupPage) {
    const next = page.group[groupIndex + 1];
    if (isFull && next) this.scroller.toGroup(next.id);
  }

  /** `y` is measured from the top of the group. */
  scrollToNextChild(groupId: string, y: number) {
    if (!this.opened.bp && y > 0) this.scroller.toGroup(groupId, y);
  }

  handleScrollInParralax(y: number) {
    const headerParralaxHeigth = this.scroller.headerHeightAt(y);
    if (headerParralaxHeigth !== this.state().headerParralaxHeigth) this.setField({ headerParralaxHeigth });
  }

  handleGoBack() {
    const { page } = this.state();
    if (page === 0) this.openMenu();
    else this.turnTo(page - 1);
  }

  protected turnTo(page: number) {
    const passesChoices = page > 0 && this.getChoices().length > 0;
    this.setField({ page }, () => (passesChoices ? this.scroller.toGroups() : this.scroller.toChoices()));
  }

  openMenu() {
    this.leaveFor("menu");
  }

  /** The way back leads to no edit: its line may have changed, or be gone by then. */
  protected leaveFor(page: string, parameters?: object) {
    this.navigate(page, !this.opened.bp, parameters);
  }

  modifyQuantity(kind: QuantityChange) {
    const { productLink } = this.state();
    const quantity = Math.max(1, this.state().quantity + (kind === "plus" ? 1 : -1));
    this.setField({ quantity, productLink: productLink && { ...productLink, quantity } });
  }

  modifyChildrenQuantity(line: BaseProduct) {
    return priceOfLine(line);
  }

  getPercentUpsell(count: number, index: number): `${number}%` {
    return SettingConstants.BIGGER_UPSELL ? `${100 * (1 - (count - (index + 1)) / 6)}%` : "100%";
  }

  getPoints() {
    return this.reward?.points;
  }

  hasAllergens() {
    return Boolean(this.getFirstItem()?.allergens?.length);
  }

  showProductInfos(tab = PopupProductTabs.ALLERGENS) {
    const product = this.getFirstItem();
    if (product) this.showPopUp(productInfo(product, tab));
  }
}
