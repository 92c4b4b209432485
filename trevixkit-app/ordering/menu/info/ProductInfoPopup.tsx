/*
 * Shows a product's picture with a panel of tabs below it, and wraps that view for use as a popup.
 * The view model decides which tabs have content and holds the selected index, the measured title
 * widths and the animated offset; the view draws from these and reports taps, swipes and layouts
 * back. Tapping a title moves the pager, while swiping the pager selects a title, so both routes
 * end in the same `index`. The slider under the titles follows the pager's offset rather than the
 * index, except for its width.
 */
import { isDarkColor, StatusBarOver } from "device/statusBar";
import { ContentView } from "framework";
import { PopupProductTabs } from "platform-client";
import { Animated, Pressable, ScrollView, Text, View } from "react-native";
import { CloseButtonView } from "../../../Common/Buttons/CloseButtonView";
import { ImageHelper } from "../../../Common/Pictures/ImageHelper";
import { POPUP_TITLE, type PopupMembers, withPopupContext } from "../../../Common/Popups/PopupContext";
import { PopupGenericView } from "../../../Common/Popups/PopupGenericView";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import { Pager } from "../../../Common/Widgets/Pager";
import { type CardItem, imageOf } from "../entries";
import { menuTitle } from "../menuTitle";
import { ProductInfoPopupStyle, titleSize } from "./ProductInfoPopupStyle";
import { ProductInfoPopupViewModel } from "./ProductInfoPopupViewModel";
import { ProductAllergensTab, ProductDescriptionTab, ProductIngredientsTab, ProductNutriTab } from "./tabs";

export interface ProductInfoProps extends PopupMembers {
  product: CardItem;
  /**
   * The tab to open first. When it is left out, or the product has nothing for it, the first tab
   * shown is opened.
   */
  defaultTab?: PopupProductTabs;
}

export interface ProductInfoState {
  /** Among the tabs shown. */
  index: number;
  /** The width of each title, and where the first begins. */
  sizeTab: number[];
  startTabX: number;
}

class ProductInfoView extends ContentView<
  ProductInfoProps,
  ProductInfoState,
  ProductInfoPopupViewModel,
  ProductInfoPopupStyle
> {
  constructor(props: ProductInfoProps) {
    super(props);
    // The view model's constructor sets the initial state, so it has to be bound before the first
    // render reads `index` and `sizeTab`.
    this.bind(new ProductInfoPopupViewModel(this), new ProductInfoPopupStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { product, closePopup } = this.props;
    // At the top the button is part of the scrolled content and moves away with the picture. At
    // the bottom it lies outside the ScrollView and stays in place, which is why the panel then
    // needs extra padding.
    const closesAtBottom = SettingConstants.QUIT_BUTTON_IN_NEW_AT_BOTTOM;
    return (
      <View style={style.container}>
        <StatusBarOver isDark={isDarkColor(ColorConstants.FLOW_IMAGE_BG)} />
        <ScrollView bounces={false} contentContainerStyle={style.content}>
          <View id={POPUP_TITLE} role="img" aria-label={menuTitle(product.title)} style={style.picture}>
            {ImageHelper.switchImage(imageOf(product))}
          </View>
          {!closesAtBottom && <CloseButtonView reverse onPress={closePopup} style={style.closeAtTop} />}
          <View style={[style.panel, closesAtBottom && style.panelAboveButton]}>
            {binding.tabs.length > 0 ? this.tabs() : <ProductNutriTab values={[]} />}
          </View>
        </ScrollView>
        {closesAtBottom && <CloseButtonView onPress={closePopup} style={style.closeAtBottom} />}
      </View>
    );
  }

  /**
   * Called only when at least one tab is shown, so `index` points at a real tab and the slider's
   * ranges are never empty. With no tab left, `render` shows the empty nutrition table instead.
   */
  private tabs() {
    const { binding, style } = this;
    const { index, sizeTab } = this.state;
    const titles = binding.getTitles();
    // Translates the pager's offset into the slider's x. With a window 390 wide, a first title at
    // 20 and titles 100 and 80 wide, offset 0 gives 20 and offset 390 gives 120; halfway through
    // the swipe, at 195, the slider is at 70.
    const translateX = binding.sliderTranslationX.interpolate({
      inputRange: binding.getInputRanges(),
      outputRange: binding.getTranslationOutputRanges(),
    });
    return (
      <>
        <View role="tablist" style={style.titles}>
          {binding.tabs.map((tab, position) => (
            <Pressable
              key={tab}
              role="tab"
              aria-selected={position === index}
              style={style.tab}
              onPress={() => binding.changeTitle(position)}
              onLayout={({ nativeEvent: { layout } }) => {
                // The real width replaces the even share assumed at the start. This runs again
                // whenever the layout changes, so the slider keeps fitting its title.
                binding.fillSizeTab(layout.width, position);
                // The titles are centred in their row, so the first one seldom begins at 0. The
                // other starts follow by adding up widths.
                if (position === 0) binding.setFirstPositionX(layout.x);
              }}
            >
              <Text style={[style.title, titleSize(titles), position === index && style.selectedTitle]}>
                {titles[position]}
              </Text>
            </Pressable>
          ))}
        </View>
        <View style={style.line}>
          <Animated.View style={[style.slider, { width: sizeTab[index], transform: [{ translateX }] }]} />
        </View>
        <Pager
          ref={binding.pager}
          initialPage={index}
          offset={binding.sliderTranslationX}
          onSwipe={(position) => binding.handleChangePage(position)}
        >
          {binding.tabs.map((tab) => (
            <View key={tab} style={style.page}>
              {this.page(tab)}
            </View>
          ))}
        </Pager>
      </>
    );
  }

  /**
   * Reads through the same view model getters that `isEmpty` uses, so a tab is shown exactly when
   * its page has something to list. A new kind of tab needs a case here, in `isEmpty` and in
   * `TITLES`.
   */
  private page(tab: PopupProductTabs) {
    const { binding } = this;
    switch (tab) {
      case PopupProductTabs.INGREDIENTS:
        return <ProductIngredientsTab ingredients={binding.getIngredients()} />;
      case PopupProductTabs.ALLERGENS:
        return <ProductAllergensTab allergens={binding.getAllergens()} />;
      case PopupProductTabs.NUTRI:
        return <ProductNutriTab values={binding.getNutriValue()} />;
      case PopupProductTabs.DESCRIPTION:
        return <ProductDescriptionTab description={this.props.product.description} />;
      default:
        return null;
    }
  }
}

/** A product's picture, with what it is made of in tabs. */
export const ProductInfoPopup = withPopupContext(ProductInfoView);

/** The popup in its frame. */
export const productInfo = (product: CardItem, defaultTab?: PopupProductTabs) => (
  <PopupGenericView height="100%">
    <ProductInfoPopup product={product} defaultTab={defaultTab} />
  </PopupGenericView>
);
