/*
 * Draws an entry as a row: the picture, then the title with its price, and an information button
 * on top if the product lists allergens. It shares its view model and styles with the card for two
 * columns. Title and price come from the entry, while picture, stock and allergens come from the
 * product. The height and showPrice properties play no part here.
 */
import { ContentView } from "framework";
import { PriceCalculatorHelper } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { ImageHelper } from "../../../Common/Pictures/ImageHelper";
import { thumbnailOf } from "../entries";
import { menuTitle } from "../menuTitle";
import { InfoButton, SoldOutBadge } from "./badges";
import { type ProductCardProps, type ProductCardState, ProductCardViewModel } from "./ProductCardViewModel";
import { ProductCardViewStyle } from "./ProductCardViewStyle";

/** An entry of the menu in the layout of one column. */
export class ProductCardVerticalView extends ContentView<
  ProductCardProps,
  ProductCardState,
  ProductCardViewModel,
  ProductCardViewStyle
> {
  constructor(props: ProductCardProps) {
    super(props);
    this.bind(new ProductCardViewModel(this), new ProductCardViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { menuCategories, menuItem, onPressItem } = this.props;
    // Nothing is drawn without a product, so the code below can read it unchecked.
    if (!menuItem) return null;
    const title = menuTitle(menuCategories.title);
    // Missing price information, a missing price and a price of 0 all become 0, which leaves the
    // price out. The comparison further down yields false, never a bare 0, which React Native
    // would try to draw outside a Text.
    const price = menuCategories.priceInfo?.price ?? 0;
    // Only an explicit true counts as sold out. It dims the row and blocks the press, but the
    // information button lies outside the Pressable and keeps working.
    const isSoldOut = menuItem.outOfOrder === true;
    return (
      <View style={style.row}>
        <Pressable role="button" disabled={isSoldOut} onPress={() => onPressItem()} style={style.block}>
          <View>
            <View style={[style.rowPicture, isSoldOut && style.soldOut]}>
              {ImageHelper.switchImage(thumbnailOf(menuItem))}
            </View>
            {isSoldOut && <SoldOutBadge />}
          </View>
          <View style={[style.rowTexts, isSoldOut && style.soldOut]}>
            <Text numberOfLines={3} adjustsFontSizeToFit style={style.title}>
              {title}
            </Text>
            {price !== 0 && (
              <Text style={style.rowPrice}>{PriceCalculatorHelper.transformToLocalPrice(price)}€</Text>
            )}
          </View>
        </Pressable>
        {binding.hasAllergens() && (
          <InfoButton title={title} style={style.rowInfo} onPress={() => binding.showAllergen()} />
        )}
      </View>
    );
  }
}
