/*
 * Draws one group of offers at a time: its title, its tiles, and a bar with the price of what is
 * chosen on it. The view keeps no logic of its own. Presses go to the view model, which changes
 * the state, and the next render reads page, quantities and tile height from there.
 */
import { ContentView } from "framework";
import type { MenuItem } from "platform-client";
import { ScrollView, Text, View } from "react-native";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { ModifierItemView } from "../product/tiles/ModifierItemView";
import { CrossSellBottomButton } from "./CrossSellBottomButton";
import { type CrossSellState, CrossSellViewModel } from "./CrossSellViewModel";
import { CrossSellViewStyle } from "./CrossSellViewStyle";

/** Offers what goes well with the product that has just been added, a page for each group. */
export class CrossSellView extends ContentView<
  object,
  CrossSellState,
  CrossSellViewModel,
  CrossSellViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new CrossSellViewModel(this), new CrossSellViewStyle(this));
  }

  /**
   * The list is keyed by the page, so the next group gets a new list that starts at the top
   * instead of where the last one was scrolled to.
   */
  render() {
    const { binding, style } = this;
    const { page, isLoading } = this.state;
    const group = binding.groups[page];
    // With no groups at all nothing is drawn, and the view model moves on to the menu as soon as
    // the view has mounted.
    if (!group) return null;
    return (
      <View style={style.page}>
        <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={style.title}>
          {group.title}
        </Text>
        <ScrollView key={page} contentContainerStyle={style.tiles}>
          {group.items.map((item) => this.tile(item))}
        </ScrollView>
        <CrossSellBottomButton
          price={binding.getPriceCurrentPage(page)}
          onPress={() => binding.onPressNext()}
        />
        {isLoading && <LoadingOverlay />}
      </View>
    );
  }

  private tile(item: MenuItem) {
    const { binding } = this;
    // Read once for the tile, so its selected look and its number cannot disagree.
    const quantity = binding.getQuantity(item);
    return (
      <ModifierItemView
        key={item.id}
        item={item}
        littleBig="big"
        height={this.state.itemHeight}
        selected={quantity > 0}
        showQuantity
        quantity={quantity}
        onPressItem={() => binding.onProductPress(item)}
        onMinusClick={() => binding.onQuantityModified("minus", item)}
        onPlusClick={() => binding.onQuantityModified("plus", item)}
        notifyParent={(height) => binding.setHighestInTheRoom(height)}
      />
    );
  }
}
