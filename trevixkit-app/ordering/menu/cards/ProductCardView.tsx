/*
 * Draws an entry as a card with a square picture, a title of up to three lines and, if wanted, a
 * price. The picture's side starts as an estimate in the state; once the frame is laid out,
 * onLayout reports the real width and the view model corrects it, which brings a second render.
 * The title's font size follows the same figure, so picture and text adapt together.
 */
import { ContentView } from "framework";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { ImageHelper } from "../../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";
import { fittingSize, LETTER_WIDTH, longestWord } from "../fittingSize";
import { menuTitle } from "../menuTitle";
import { InfoButton, SoldOutBadge } from "./badges";
import { type ProductCardProps, type ProductCardState, ProductCardViewModel } from "./ProductCardViewModel";
import { ProductCardViewStyle } from "./ProductCardViewStyle";

/** An entry of the menu in the layout of two columns. */
export class ProductCardView extends ContentView<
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
    // A price needs both showPrice and the host's SHOW_CATEGORY_PRICE. Leaving it out does not
    // shorten a row of the list, because cardHeight counts the price line either way.
    const { menuCategories, menuItem, height, showPrice, onPressItem } = this.props;
    // An empty title also becomes "Unknown", which the information button then uses for its label
    // too.
    const title = menuTitle(menuCategories.title) || "Unknown";
    // Sized by the longest word, the part of a title that cannot wrap at a space. The 12 is the
    // title box's padding of 6 on both sides, so a card 150 wide leaves 138 for the word.
    const fontSize = fittingSize(longestWord(title), this.state.height - 12, 14, LETTER_WIDTH.bold);
    // The product may be missing here; the card is then drawn as available.
    const isSoldOut = menuItem?.outOfOrder === true;
    return (
      <View style={style.frame} onLayout={(event) => binding.changeWidth(event)}>
        <Pressable
          role="button"
          disabled={isSoldOut}
          onPress={() => onPressItem()}
          style={[style.card, { minHeight: height }]}
        >
          <View style={[style.picture, { height: this.state.height }, isSoldOut && style.soldOut]}>
            {ImageConstants.PRODUCT_ITEM_BG !== undefined && (
              <View style={StyleSheet.absoluteFill}>
                {ImageHelper.switchImage(ImageConstants.PRODUCT_ITEM_BG)}
              </View>
            )}
            {ImageHelper.switchImage(binding.getPicture())}
            {isSoldOut && <SoldOutBadge />}
          </View>
          <View style={style.titleBox}>
            <Text numberOfLines={3} adjustsFontSizeToFit style={[style.title, style.cardTitle, { fontSize }]}>
              {title}
            </Text>
          </View>
          {showPrice && RenderConstants.SHOW_CATEGORY_PRICE && (
            <Text numberOfLines={1} adjustsFontSizeToFit style={style.cardPrice}>
              €{binding.getPrice()}
            </Text>
          )}
        </Pressable>
        {binding.hasAllergens() && <InfoButton title={title} onPress={() => binding.showAllergen()} />}
      </View>
    );
  }
}
