/*
 * Decides what a press on a tile does and works out its price and sizes. A press on an item with
 * alcohol goes through the age question unless the product manager already knows the answer; other
 * presses reach the parent at once.
 */
import { Application } from "framework";
import { ManagersConstants } from "platform-client";
import type { LayoutChangeEvent } from "react-native";
import { PlainViewModel } from "../../../Common/Helpers/PlainViewModel";
import { fittingSize, LETTER_WIDTH, longestWord } from "../../menu/fittingSize";
import { productInfo } from "../../menu/info/ProductInfoPopup";
import { ageQuestion } from "../ageQuestion";
import type { ModifierItemProps } from "./ModifierItemView";

const SIZES = {
  little: { width: 75, minHeight: 72, fontSize: 11 },
  big: { width: 108, minHeight: 119, fontSize: 13 },
};

export class ModifierItemViewModel extends PlainViewModel<ModifierItemProps> {
  private readonly products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);

  onPressItem() {
    const { item, onPressItem } = this.props();
    if (item.containsAlcohol && !this.products.isAbove18()) {
      this.showPopUp(ageQuestion(35, () => this.handleAccepetedAlcohol()));
    } else {
      onPressItem();
    }
  }

  handleAccepetedAlcohol() {
    // The answer is kept in the product manager, which `onPressItem` asks before it puts the
    // question. The tile may be gone by the time the guest answers, hence the test before the
    // props are used.
    this.products.setIsAbove(true);
    if (this.isMounted) this.props().onPressItem();
  }

  hasAllergens() {
    return Boolean(this.props().item.allergens?.length);
  }

  showAllergen() {
    this.showPopUp(productInfo(this.props().item));
  }

  getPrice() {
    const { item, modifierGroupParent } = this.props();
    return this.products.getPriceOverride(item, modifierGroupParent);
  }

  onLayoutHeight({ nativeEvent }: LayoutChangeEvent) {
    this.props().notifyParent?.(nativeEvent.layout.height);
  }

  getContainerSize() {
    const { width, minHeight } = SIZES[this.props().littleBig];
    return { width, minHeight };
  }

  getImageSize() {
    const { width } = this.getContainerSize();
    // The picture's box is square, as wide as the tile.
    return { width, height: width };
  }

  getTitleSize(title = "") {
    const { width, fontSize } = SIZES[this.props().littleBig];
    // The longest word is measured against the tile's width less 12: 96 for a big tile, 63 for a
    // little one. Without a title, as for the price, an empty text is measured.
    return { fontSize: fittingSize(longestWord(title), width - 12, fontSize, LETTER_WIDTH.bold) };
  }
}
