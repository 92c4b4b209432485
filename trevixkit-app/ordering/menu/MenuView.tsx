/*
 * Puts the menu page together: header, tabs, one page for each category, and the basket's bar at
 * the bottom. Until the state has a menu, placeholders take the place of tabs and pages. Tabs and
 * pager share one animated offset and one list of categories, both from the view model, so a swipe
 * moves the slider and a press on a tab moves the pages. The view model also decides which pages
 * are worth drawing.
 */
import { ContentView } from "framework";
import { StyleSheet, View } from "react-native";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { Pager } from "../../Common/Widgets/Pager";
import { BasketSummaryBar } from "../BasketSummaryBar";
import { MenuCouponListView } from "./benefits/MenuCouponListView";
import { MenuRewardListView } from "./benefits/MenuRewardListView";
import { CategoryBar } from "./CategoryBar";
import { type CategoryEntry, isCouponPage, isRewardPage } from "./categoryList";
import { MenuHeaderView } from "./MenuHeaderView";
import { type MenuState, MenuViewModel } from "./MenuViewModel";
import { MenuViewStyle } from "./MenuViewStyle";
import { ProductList } from "./ProductList";
import { CardPlaceholders, MenuShimmer } from "./placeholders";

/** What the basket's restaurant offers, a page for each category. */
export class MenuView extends ContentView<object, MenuState, MenuViewModel, MenuViewStyle> {
  /**
   * The binding creates the first state, which render reads, so it has to be in place before the
   * first drawing.
   */
  constructor(props: object) {
    super(props);
    this.bind(new MenuViewModel(this), new MenuViewStyle(this));
  }

  /**
   * Each category gets its place in the pager even while its page is not drawn. Places and indexes
   * have to agree: the category at index 3 is page 3 for the tabs, the pager and the set of drawn
   * pages alike. The loading cover comes last, so that it lies over the rest.
   */
  render() {
    const { binding, style } = this;
    const { menu, page, isLoading } = this.state;
    const { basket } = binding;
    // Empty as long as there is no menu, which keeps the tabs and the pages from using a list
    // without its products.
    const categories = binding.getCategories(!menu);
    return (
      <View style={style.page}>
        <View style={StyleSheet.absoluteFill}>{ImageHelper.switchImage(ImageConstants.BG_CHOOSE_RESTO)}</View>
        <MenuHeaderView
          store={basket.getStore()}
          orderType={basket.getOrderType()}
          isLoading={!menu}
          onPressOrderType={() => binding.handleOrderType()}
        />
        {menu ? (
          <>
            <CategoryBar
              categories={categories}
              page={page}
              offset={binding.offset}
              onPress={(category) => binding.changeCategory(category)}
            />
            <Pager
              ref={binding.pager}
              initialPage={page}
              offset={binding.offset}
              onScroll={(x) => binding.onScroll(x)}
              onSwipe={(shown) => binding.onScrollEnd(shown)}
              style={style.pages}
            >
              {categories.map((category, index) => (
                <View key={category.id} style={style.category}>
                  {this.state.drawn.has(index) && this.categoryPage(category)}
                </View>
              ))}
            </Pager>
          </>
        ) : (
          <>
            <View style={style.barPlace}>
              <MenuShimmer share={1} height={65} />
            </View>
            <CardPlaceholders />
          </>
        )}
        <BasketSummaryBar
          basket={basket.getBasket()}
          showBasketSummary
          isLoading={false}
          onPress={() => binding.navigateToSummary()}
        />
        {isLoading && <LoadingOverlay />}
      </View>
    );
  }

  /**
   * Chooses the list by the kind of category. The press handlers are fields of the view model, not
   * functions made here, so the lists are handed the same ones at each drawing.
   */
  private categoryPage(category: CategoryEntry) {
    const { binding } = this;
    const { coupon, reward } = binding.products.getMenuResponse() ?? {};
    // Coupons and rewards come from the menu's response itself, not from getEntries. When the
    // response lacks them, the page gets an empty list.
    if (isCouponPage(category)) {
      return (
        <MenuCouponListView data={coupon?.coupons ?? []} onPressItem={binding.handleOnPressCouponItem} />
      );
    }
    if (isRewardPage(category)) {
      return (
        <MenuRewardListView data={reward?.rewards ?? []} onPressItem={binding.handleOnPressRewardItem} />
      );
    }
    // The list leaves 100 of room with products in the basket and 50 with none or with no list of
    // products.
    return (
      <ProductList
        entries={binding.getEntries(category)}
        onPressItem={binding.handleOnPressItem}
        room={binding.basket.getBasket().products?.length ? 100 : 50}
      />
    );
  }
}
