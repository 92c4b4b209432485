/*
 * Decides which of the host's tabs a product can fill, and supplies their titles, contents and the
 * numbers that move the slider. The tabs are chosen once, in the constructor; after that only the
 * index and the measured layout change. Layout events from the view update `sizeTab` and
 * `startTabX`, and the next render builds new slider ranges from them.
 */
import { Application, type ContentView, ContentViewModel } from "framework";
import { idsOfType, ManagersConstants, MenuTypeEnum, PopupProductTabs } from "platform-client";
import { createRef } from "react";
import { Animated, Dimensions } from "react-native";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import type { Pager } from "../../../Common/Widgets/Pager";
import type { ProductInfoProps, ProductInfoState } from "./ProductInfoPopup";

const TITLES: Partial<Record<PopupProductTabs, string>> = {
  [PopupProductTabs.INGREDIENTS]: "ingredient.product.popup.title",
  [PopupProductTabs.ALLERGENS]: "allergen.product.popup.title",
  [PopupProductTabs.NUTRI]: "nutritional.product.popup.title",
  [PopupProductTabs.DESCRIPTION]: "description.product.popup.title",
};

export class ProductInfoPopupViewModel extends ContentViewModel<ProductInfoProps, ProductInfoState> {
  readonly pager = createRef<Pager>();
  readonly sliderTranslationX = new Animated.Value(0);
  /** The host's tabs for which the product has something to tell. */
  readonly tabs: PopupProductTabs[];
  /**
   * Set before the constructor's own body runs, which matters because filtering the tabs already
   * looks up ingredients and allergens.
   */
  private readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  private readonly width = Dimensions.get("window").width;

  constructor(view: ContentView<ProductInfoProps, ProductInfoState, ProductInfoPopupViewModel>) {
    super(view);
    const { defaultTab } = this.props();
    // The filter comes before the state, since `index` counts only the tabs that remain. If
    // ingredients, allergens and nutrition are configured and the product has no ingredients, a
    // default of nutrition gives index 1, not 2. A default that was filtered out gives -1, which
    // is raised to 0.
    this.tabs = SettingConstants.POPUPPRODUCT_TABS.filter((tab) => !this.isEmpty(tab));
    this.initialState({
      index: defaultTab === undefined ? 0 : Math.max(0, this.tabs.indexOf(defaultTab)),
      sizeTab: Array(this.getNumberTab()).fill(this.width / this.getNumberTab()),
      startTabX: 0,
    });
  }

  /**
   * Goes from the product's modifier groups to the one list that holds ingredients, and from that
   * list's entities to the items themselves. Without any modifier group the search is skipped.
   */
  getIngredients() {
    const ids = idsOfType(this.props().product.entities, MenuTypeEnum.MODIFIER_GROUP);
    const group = ids.length > 0 ? this.products.findIngredientsInModifierList(ids) : undefined;
    return this.products.getItems(idsOfType(group?.entities, MenuTypeEnum.ITEM));
  }

  getAllergens() {
    return this.products.getAllergensByIds(this.props().product.allergens ?? []);
  }

  getNutriValue() {
    return this.props().product.nutritionalInfo ?? [];
  }

  isEmpty(tab: PopupProductTabs) {
    switch (tab) {
      case PopupProductTabs.INGREDIENTS:
        return this.getIngredients().length === 0;
      case PopupProductTabs.ALLERGENS:
        return this.getAllergens().length === 0;
      case PopupProductTabs.NUTRI:
        return this.getNutriValue().length === 0;
      case PopupProductTabs.DESCRIPTION:
        return !this.props().product.description;
      default:
        return false;
    }
  }

  getTitles() {
    return this.tabs.map((tab) => TITLES[tab]).map((key) => (key && this.translate(key)) ?? "");
  }

  changeTitle(position: number) {
    // The index is set at once, without waiting for the pager to report its new page, so the
    // tapped title is highlighted immediately.
    this.pager.current?.goTo(position);
    this.setField({ index: position });
  }

  handleChangePage(position: number) {
    // The pager is already on this page, so it is not told to move again.
    this.setField({ index: position });
  }

  /** All titles are measured at once: each builds on the state that the one before left. */
  fillSizeTab(width: number, position: number) {
    this._view.setState(({ sizeTab }) => ({
      sizeTab: sizeTab.map((size, place) => (place === position ? width : size)),
    }));
  }

  setFirstPositionX(startTabX: number) {
    this.setField({ startTabX });
  }

  /**
   * Counts the configured tabs, including those filtered out. `sizeTab` and both slider ranges
   * take this length: interpolation needs ranges of equal length, and `sizeTab[index]` exists for
   * every tab shown.
   */
  getNumberTab() {
    return SettingConstants.POPUPPRODUCT_TABS.length;
  }

  getInputRanges() {
    return this.sliderPoints((page) => page * this.width);
  }

  /** On each page the slider begins under that page's title. */
  getTranslationOutputRanges() {
    // With `startTabX` 20 and widths 100, 80 and 120 the points are 20, 120 and 200: each sums the
    // widths before its page.
    const { sizeTab, startTabX } = this.state();
    return this.sliderPoints((page) => sizeTab.slice(0, page).reduce((x, size) => x + size, startTabX));
  }

  /** A mapping needs two points at least. */
  private sliderPoints(pointOf: (page: number) => number) {
    // A single tab in a window of 390 gives the input 0, 390; the added point is there only to
    // complete the pair.
    const points = Array.from({ length: this.getNumberTab() }, (_, page) => pointOf(page));
    return points.length === 1 ? [...points, this.width] : points;
  }
}
