import { showAlert } from "device/alert";
import type { AppState } from "device/appState";
import { isOnline } from "device/network";
import { Application, type ContentView, ContentViewModel } from "framework";
import {
  type BaseProduct,
  CategoryTypes,
  GuestHelper,
  ManagersConstants,
  type Menu,
  type MenuCoupon,
  type MenuResponse,
  type MenuReward,
  PointsHelpers,
} from "platform-client";
import { createRef } from "react";
import { Animated, Dimensions } from "react-native";
import { AppStateHelper } from "../../Common/Helpers/AppStateHelper";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { oneAtATime } from "../../Common/Helpers/hearOut";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import type { Pager } from "../../Common/Widgets/Pager";
import { MenuPageHelper } from "../MenuPageHelper";
import { couponLine, rewardLine, tellRewardAdded } from "../product/benefitSides";
import { CouponSelectionStore } from "../product/CouponSelectionStore";
import type { FlowParameters } from "../product/flowParameters";
import { type CategoryEntry, categoryList } from "./categoryList";
import type { MenuEntry } from "./entries";

export interface MenuState {
  /** Placeholders stand until it has come. */
  menu?: Menu;
  /** The place of the current category. */
  page: number;
  /** The pages that have been near the screen. The others stay empty until they are. */
  drawn: Set<number>;
  isLoading: boolean;
}

/** The coupon or reward of the loyalty programme with which the order began. */
interface MenuParameters {
  category?: string;
  couponId?: number;
}

/** For which order each menu was shown: its store, and the way to be served. */
const orders = new WeakMap<MenuResponse, string>();

const around = (page: number) => [page - 1, page, page + 1];

export class MenuViewModel extends ContentViewModel<object, MenuState> {
  readonly basket = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  readonly pager = createRef<Pager>();
  readonly offset = new Animated.Value(0);
  private categories: CategoryEntry[] = [];
  private readonly entries = new WeakMap<CategoryEntry, MenuEntry[]>();
  /** A tab was pressed, and the pages are on their way to it. */
  private isJumping = false;

  constructor(view: ContentView<object, MenuState, MenuViewModel>) {
    super(view);
    // The back button leads here from an order that was placed.
    this.basket.leavePlacedOrder();
    this.initialState({ page: 0, drawn: new Set(), isLoading: false });
  }

  componentDidMount() {
    // Also whose session the platform has ended on this very page. The restaurants offer the sign-in.
    if (GuestHelper.getGuest()) return this.navigate("chooserestaurant", false);
    AppStateHelper.setEvent("producttree", this.handleAppStateChange);
    this.refresh();
    // What the visitor has added just before may still be on its way into the basket that the bar tells of.
    this.basket.atRest().then(() => this.isMounted && this.setField({}));
  }

  componentWillUnmount() {
    AppStateHelper.deleteEvent("producttree", this.handleAppStateChange);
  }

  handleAppStateChange = (state: AppState) => {
    if (state !== "active") return;
    // The shell marks the menu too, but it hears of the return after this page.
    this.products._shouldGetFreshMenu = true;
    this.refresh();
  };

  /** What is shown stays until a newer menu has come. */
  async refresh() {
    const { products } = this;
    const { storeId, orderSourceId, orderType } = this.basket.getBasket();
    const order = `${storeId} ${orderType}`;
    const held = products.getMenuResponse();
    // For when no newer one can be had. Another order may have other dishes and prices.
    const spare = held && orders.get(held) === order ? held : null;
    const isInVain = spare && products._shouldGetFreshMenu && !(await isOnline());
    // The manager has shown a failure by the time it throws it.
    const answer = isInVain
      ? null
      : await products.getProductsV2(storeId, orderSourceId, orderType, false).catch(() => null);
    if (!this.isMounted) {
      if (spare && answer && this.state().menu) this.keepForDish(spare);
      return;
    }
    const menu = answer === null ? spare : answer;
    if (menu === null) return;
    if (!menu?.menus?.length) {
      this.tellUnavailable();
      return;
    }
    orders.set(menu, order);
    this.showMenu();
    if (answer) this.handleRedirectionToCoupon();
  }

  /** A dish that was opened while a newer menu was on its way is put together from the one that it is in. */
  private keepForDish(menu: MenuResponse) {
    this.products.setMenuResponse(menu);
    this.products._shouldGetFreshMenu = true;
  }

  /** Whoever is reading a category stays on it, wherever a newer menu has it. */
  private showMenu() {
    const { menu, page: before, drawn } = this.state();
    const read = this.categories[before]?.id;
    this.categories = categoryList(this.products);
    const wanted = menu
      ? this.categories.findIndex(({ id }) => id === read)
      : MenuPageHelper.getCurrentPage();
    const page = this.categories[wanted] ? wanted : 0;
    this.setField({ menu: this.products.getFirstMenu(), page, drawn: new Set([...drawn, ...around(page)]) });
    if (menu && page === before) return;
    MenuPageHelper.setCurrentPage(page);
    this.offset.setValue(page * Dimensions.get("window").width);
    this.pager.current?.goTo(page, false);
  }

  /** The module has no page "home": its entry page opens, the choice of a restaurant. */
  private tellUnavailable() {
    showAlert(this.translate("store.unavailable.title"), this.translate("store.unavailable.desc"), [
      {
        text: this.translate("store.unavailable.back"),
        style: "cancel",
        onPress: () => this.navigate("home"),
      },
    ]);
  }

  getCategories(isLoading = false) {
    return isLoading ? [] : this.categories;
  }

  /** Looked up once: a list that is handed the same entries draws no card again. */
  getEntries(category: CategoryEntry) {
    const { products } = this;
    const entries =
      this.entries.get(category) ??
      (products.isACategory(category.id) ? products.getItemsByCategoryId(category.id) : []);
    this.entries.set(category, entries);
    return entries;
  }

  handleRedirectionToCoupon() {
    const { category, couponId, ...others } = this.parameters<MenuParameters>() ?? {};
    if (!couponId || couponId < 0) return;
    // Whoever comes back to this entry of the history must not get the coupon a second time.
    this.navigate("menu", false, others);
    const { coupon, reward } = this.products.getMenuResponse() ?? {};
    if (category === "coupons") {
      const wanted = `${SettingConstants.COUPON_ID_2000000_BEFORE ? "2000000" : ""}${couponId}`;
      const found = coupon?.coupons?.find(({ id }) => String(id) === wanted);
      if (found) this.handleOnPressCouponItem(CategoryTypes.COUPONS, found);
      else this.tellNotFound("coupon");
    } else if (category === "rewards") {
      const found = reward?.rewards?.find(({ id }) => String(id) === String(couponId));
      if (found) this.handleOnPressRewardItem(CategoryTypes.REWARDS, found);
      else this.tellNotFound("reward");
    }
  }

  private tellNotFound(kind: "coupon" | "reward") {
    const text = (part: string) => this.translate(`redirect.toCC.menu.${kind}notfound.${part}`);
    showAlert(text("title"), text("desc"), [{ text: text("ok"), style: "cancel" }]);
  }

  changeCategory(category: CategoryEntry) {
    const page = this.categories.indexOf(category);
    if (page === this.state().page) return;
    this.pager.current?.goTo(page);
    this.onScrollEnd(page);
    this.isJumping = true;
  }

  /** Several quick swipes pass pages before any of them ends. Those that a tab's jump passes are not worth drawing. */
  onScroll(x: number) {
    const { page, drawn } = this.state();
    const nearest = Math.round(x / Dimensions.get("window").width);
    if (nearest === page) this.isJumping = false;
    const missing = this.isJumping ? [] : around(nearest).filter((index) => !drawn.has(index));
    if (missing.length > 0) this.setField({ drawn: new Set([...drawn, ...missing]) });
  }

  onScrollEnd(page: number) {
    this.isJumping = false;
    MenuPageHelper.setCurrentPage(page);
    this.setField({ page, drawn: new Set([...this.state().drawn, ...around(page)]) });
  }

  handleOnPressItem = (entry: MenuEntry) => {
    const isCategory = this.products.isACategory(entry.id);
    if (!isCategory && !this.products.isAItem(entry.id)) return;
    HapticFeedbackHelper.hapticFeedback("impactMedium");
    this.openFlow(isCategory ? { menucategory: entry } : { menucategory: entry, simpleItem: true });
  };

  handleOnPressCouponItem = (_category: CategoryTypes, coupon: MenuCoupon) =>
    oneAtATime(this, "take benefit", () => this.takeCoupon(coupon));

  handleOnPressRewardItem = (_category: CategoryTypes, reward: MenuReward) =>
    oneAtATime(this, "take benefit", () => this.takeReward(reward));

  private async takeCoupon(coupon: MenuCoupon) {
    CouponSelectionStore.reset();
    HapticFeedbackHelper.hapticFeedback("impactMedium");
    if (coupon.requiredEntities?.length || coupon.freeEntities?.length) {
      this.openFlow({ menucategory: coupon, couponItemId: coupon.id });
    } else {
      await this.add(couponLine(coupon));
    }
  }

  private async takeReward(reward: MenuReward) {
    HapticFeedbackHelper.hapticFeedback("impactMedium");
    if (reward.requiredEntities?.length) {
      this.openFlow({ menucategory: reward, rewardItemId: reward.id });
      return;
    }
    // Until the save has brought the profile's own points.
    const before = PointsHelpers.getPoints() ?? "0";
    const provisional = String(Number.parseInt(before, 10) - (reward.points ?? 0));
    PointsHelpers.setPoints(provisional);
    const restore = () => PointsHelpers.getPoints() === provisional && PointsHelpers.setPoints(before);
    if (await this.add(rewardLine(reward), restore)) tellRewardAdded();
  }

  private async add(line: BaseProduct, onFailure?: () => void) {
    this.setField({ isLoading: true });
    const isSaved = await this.basket.addProduct(line, 1, "save");
    if (!isSaved) onFailure?.();
    if (this.isMounted) this.setField({ isLoading: false });
    return isSaved;
  }

  private openFlow(parameters: FlowParameters) {
    this.navigate("flow", true, parameters);
  }

  handleOrderType() {
    this.navigate("chooseordertype");
  }

  navigateToSummary() {
    this.navigate("summary");
  }
}
