/*
 * Keeps the side of a card's square picture and answers questions about price, picture and
 * allergens from the current props. The side begins as the width estimated from the window and is
 * replaced once the layout reports a real one. Both layouts use the allergen methods, but only the
 * card for two columns uses the measured side, getPrice and getPicture.
 */
import { type ContentView, ContentViewModel } from "framework";
import { PriceCalculatorHelper } from "platform-client";
import type { LayoutChangeEvent } from "react-native";
import { type CardItem, thumbnailOf } from "../entries";
import { productInfo } from "../info/ProductInfoPopup";
import { cardWidth } from "./ProductCardViewStyle";

export interface ProductCardProps {
  /** The entry: a sub-category or an item. */
  menuCategories: CardItem;
  /** A sub-category's first item, or the item itself. */
  menuItem?: CardItem;
  /** The card's least height. */
  height?: number;
  showPrice?: boolean;
  onPressItem: () => void;
}

export interface ProductCardState {
  /** Of the picture, which is square. */
  height: number;
}

export class ProductCardViewModel extends ContentViewModel<ProductCardProps, ProductCardState> {
  constructor(view: ContentView<ProductCardProps, ProductCardState, ProductCardViewModel>) {
    super(view);
    this.initialState({ height: cardWidth() });
  }

  changeWidth({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // Widths of zero and differences under 1 are dropped, since each change costs another render:
    // at a side of 150, a width of 150.4 is ignored and 160 is stored.
    if (!layout.width || Math.abs(layout.width - this.state().height) < 1) return;
    this.setField({ height: layout.width });
  }

  getPrice() {
    const price = this.props().menuItem?.priceInfo?.price;
    // Testing the type, not the truth, lets a price of 0 through as an amount; only a missing
    // price gives empty text.
    return typeof price === "number" ? PriceCalculatorHelper.transformToLocalPrice(price) : "";
  }

  getPicture() {
    const { menuCategories, menuItem } = this.props();
    // The entry's own picture wins, so a sub-category falls back to its first item only when it
    // has none.
    return thumbnailOf(menuCategories) ?? thumbnailOf(menuItem);
  }

  hasAllergens() {
    // A missing list and an empty one both give false, and the conversion keeps a length of 0 from
    // reaching the rendered output.
    return Boolean(this.props().menuItem?.allergens?.length);
  }

  showAllergen() {
    const { menuItem } = this.props();
    if (menuItem) this.showPopUp(productInfo(menuItem));
  }
}
