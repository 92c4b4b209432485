/*
 * Keeps the choices on the cross-sell pages and puts them into the basket. The groups are looked
 * up once, from the product that was just added, and the page in the state is an index into them.
 * Quantities are kept by item id across the pages and become basket lines in addProducts, either
 * after the last page or before an item with modifiers opens its own flow. While a save runs,
 * isLoading holds back further presses on items and on the button.
 */
import { Application, type ContentView, ContentViewModel } from "framework";
import {
  BaseProductHelper,
  idsOfType,
  ManagersConstants,
  type MenuItem,
  MenuTypeEnum,
  type ProductManager,
} from "platform-client";
import { HapticFeedbackHelper } from "../../Common/Helpers/HapticFeedbackHelper";
import { oneAtATime } from "../../Common/Helpers/hearOut";
import { ModulesConstants } from "../../Common/Registries/ModulesConstants";
import type { FlowParameters } from "../product/flowParameters";
import type { QuantityChange } from "../product/tiles/QuantitySelector";
import { BIG_TILE_HEIGHT, tallest } from "../product/tiles/tileHeight";

export interface CrossSellState {
  /** The product that has just been added. */
  menuItem?: MenuItem;
  page: number;
  /** Of all pages. A product of two groups is chosen on both. */
  quantityByItemId: Map<string, number>;
  /**
   * Given to each tile, so that they share one height, which the tiles' own reports adjust.
   */
  itemHeight: number;
  isLoading: boolean;
}

/** One page each. A group that the menu lacks is left out. */
function offersBeside(products: ProductManager, menuItem?: MenuItem) {
  return idsOfType(menuItem?.entities, MenuTypeEnum.CROSS_SELL).flatMap((id) => {
    try {
      return {
        title: products.getCrossSellGroupId(id).title,
        items: products.getItemsByCrossSellGroupId(id),
      };
    } catch {
      // flatMap drops the empty list: of three ids with one unknown to the menu, two pages remain.
      return [];
    }
  });
}

export class CrossSellViewModel extends ContentViewModel<object, CrossSellState> {
  readonly groups: ReturnType<typeof offersBeside>;
  private readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  private readonly basket = Application.current.resolve(ManagersConstants.BASKET_MANAGER);

  constructor(view: ContentView<object, CrossSellState, CrossSellViewModel>) {
    super(view);
    const menuItem = this.parameters<{ menuItem?: MenuItem }>()?.menuItem;
    // Fields are set before the constructor's body runs, so the product manager is already there.
    this.groups = offersBeside(this.products, menuItem);
    this.initialState({
      menuItem,
      page: 0,
      quantityByItemId: new Map(),
      itemHeight: BIG_TILE_HEIGHT,
      isLoading: false,
    });
  }

  componentDidMount() {
    // In this entry's place, or the back button would lead from the menu to the menu for ever.
    if (this.groups.length === 0) this.navigate("menu", false);
  }

  getQuantity({ id }: MenuItem) {
    return this.state().quantityByItemId.get(id) ?? 0;
  }

  /** In the order of the pages, each once. */
  get selectedItems() {
    const offered = new Set(this.groups.flatMap(({ items }) => items));
    return [...offered].filter((item) => this.getQuantity(item) > 0);
  }

  /**
   * In cents: two of an item at 150 and one at 200 make 500. An item offered on two pages counts
   * in the price of both, though it goes into the basket once. An unknown page costs 0.
   */
  getPriceCurrentPage(page: number) {
    const priceOf = (item: MenuItem) => this.products.getPriceOverride(item) * this.getQuantity(item);
    return this.groups[page]?.items.reduce((sum, item) => sum + priceOf(item), 0) ?? 0;
  }

  setHighestInTheRoom(height: number) {
    // Several tiles can report in one go. The function form lets each report build on the one
    // before.
    if (this.isMounted) this._view.setState((state) => tallest(state, height));
  }

  async onProductPress(item: MenuItem) {
    if (this.state().isLoading) return;
    if (this.products.isACategory(item.id)) {
      HapticFeedbackHelper.hapticFeedback("impactMedium");
      this.openFlow({ menucategory: item });
    } else if (this.products.getModifiersGroupsOfItem(item).length > 0) {
      // The flow leaves this page, so what was chosen so far is saved first. With false the save
      // does not lead to the menu.
      await this.addProducts(false);
      if (this.isMounted) this.openFlow({ menucategory: item, simpleItem: true, isFromCrossSell: true });
    } else if (this.getQuantity(item) === 0) {
      // A further press on a chosen item changes nothing. From there the plus and minus buttons
      // count.
      this.onQuantityModified("plus", item);
    }
  }

  private openFlow(parameters: FlowParameters) {
    const linkedTo = `L_${this.state().menuItem?.plu}`;
    this.navigateToModulePage(ModulesConstants.MODULE_ORDERS, "flow", true, { ...parameters, linkedTo });
  }

  onQuantityModified(kind: QuantityChange, item: MenuItem) {
    // Never below zero: a minus at 0 stays at 0. The map is copied, so the one in the old state is
    // left as it was.
    const quantity = Math.max(0, this.getQuantity(item) + (kind === "plus" ? 1 : -1));
    this.setField({ quantityByItemId: new Map(this.state().quantityByItemId).set(item.id, quantity) });
  }

  async onPressNext() {
    const { page, isLoading } = this.state();
    if (isLoading) return;
    // With three groups, pages 0 and 1 lead to the next, and page 2 adds the choices of them all.
    if (page < this.groups.length - 1) this.setField({ page: page + 1 });
    else await oneAtATime(this, "add", () => this.addProducts(true));
  }

  /** The basket itself tells of a refusal. */
  async addProducts(leaves: boolean) {
    // Taken before the wait, so the lines hold the quantities of the moment of the press.
    const lines = this.selectedItems.map((item) => ({
      ...BaseProductHelper.changeMenuItemToBaseProduct(item, item.priceInfo?.price ?? 0),
      quantity: this.getQuantity(item),
    }));
    this.setField({ isLoading: true });
    if (lines.length > 0) await this.basket.addProducts(lines, "save");
    // Whoever has left during the save must not be taken to the menu from another page.
    if (!this.isMounted) return;
    this.setField({ isLoading: false });
    if (leaves) this.navigate("menu");
  }
}
