/*
 * Draws a tile with picture, title and price, and below it a quantity counter once the item has
 * been counted. The tile holds no choice of its own: selection, quantity and dimming come in as
 * props, and presses go out through callbacks. A press on the card passes through the view model,
 * which may put the age question first. The card's measured height goes to the parent, which can
 * hand back a common `height` to make neighbouring tiles equally tall.
 */
import { ContentView } from "framework";
import { type MenuItem, PriceCalculatorHelper } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { ImageHelper, type Length } from "../../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../../Common/Registries/ColorConstants";
import { RenderConstants } from "../../../Common/Registries/RenderConstants";
import { InfoButton, SoldOutBadge } from "../../menu/cards/badges";
import { thumbnailOf } from "../../menu/entries";
import { menuTitle } from "../../menu/menuTitle";
import { ModifierItemViewModel } from "./ModifierItemViewModel";
import { ModifierItemViewStyle } from "./ModifierItemViewStyle";
import { QuantitySelector } from "./QuantitySelector";

export interface ModifierItemProps {
  item: MenuItem;
  /** The group under which its price is taken. */
  modifierGroupParent?: { id: string };
  littleBig: "little" | "big";
  /** The card's least height. */
  height?: number;
  selected?: boolean;
  /** Dims the card, which can still be pressed. */
  disable?: boolean;
  /**
   * Not enough by itself: with a quantity of 0 or none the counter stays away.
   */
  showQuantity?: boolean;
  quantity?: number;
  /** No more can be added. */
  areDisable?: boolean;
  /** After the age question, where the item needs one. */
  onPressItem: () => void;
  /**
   * Both quantity callbacks are called straight from the counter, without the age question that a
   * press on the card may raise.
   */
  onMinusClick?: () => void;
  onPlusClick?: () => void;
  /**
   * Gets the height of the card alone; the counter below it is not measured.
   */
  notifyParent?: (height: number) => void;
  /** The price is the whole one, not a surcharge. */
  withoutPlus?: boolean;
  /** Of the picture in its box. */
  picturePercent?: Length;
}

/** The tile of one product that can be chosen. */
export class ModifierItemView extends ContentView<
  ModifierItemProps,
  object,
  ModifierItemViewModel,
  ModifierItemViewStyle
> {
  constructor(props: ModifierItemProps) {
    super(props);
    this.bind(new ModifierItemViewModel(this), new ModifierItemViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { item, littleBig, height = 0, selected = false, disable, showQuantity, quantity } = this.props;
    // The card takes the larger of its own minimum and the parent's height: a big tile with 155.3
    // handed in gets 155.3, without one 119. Both are only minimums, so a long title can still
    // make the card taller.
    const { width, minHeight } = binding.getContainerSize();
    const title = menuTitle(item.title);
    // A price of 0 is not written at all, neither as a surcharge nor as a whole price.
    const price = binding.getPrice();
    // Decides two things together: whether the counter shows, and whether card and frame take the
    // corners that fit above its strip. They have to agree, or the strip would not join the card.
    const isCounted = Boolean(showQuantity && quantity);
    return (
      <View style={{ width }}>
        <Pressable
          role="checkbox"
          aria-checked={selected}
          disabled={item.outOfOrder}
          onPress={() => binding.onPressItem()}
          onLayout={(event) => binding.onLayoutHeight(event)}
          style={[
            style.card,
            { minHeight: Math.max(minHeight, height) },
            isCounted && style.cardAboveStrip,
            disable && style.dimmed,
          ]}
        >
          {this.picture()}
          <View style={style.texts}>
            <Text numberOfLines={3} style={[style.title, binding.getTitleSize(title)]}>
              {title}
            </Text>
            {price !== 0 && (
              <Text style={[style.price, binding.getTitleSize()]}>
                {this.props.withoutPlus ? "€" : "+ €"}
                {PriceCalculatorHelper.transformToLocalPrice(price)}
              </Text>
            )}
          </View>
          {item.outOfOrder && <SoldOutBadge top={width / 3} />}
          {selected && <View style={[style.frame, isCounted && style.cardAboveStrip]} />}
        </Pressable>
        {binding.hasAllergens() && (
          <InfoButton
            title={title}
            size={littleBig === "big" ? 40 : 20}
            onPress={() => binding.showAllergen()}
          />
        )}
        {isCounted && this.counter(title)}
      </View>
    );
  }

  /** Without one, the title stands in the middle of the card. */
  private picture() {
    // The percentage sizes the picture within its box, while the box keeps its full size, so
    // titles stay level across tiles with different percentages.
    const { item, picturePercent = "100%" } = this.props;
    const picture = thumbnailOf(item);
    if (!picture) return null;
    return (
      <View style={[this.style.picture, this.binding.getImageSize(), item.outOfOrder && this.style.dimmed]}>
        {ImageHelper.switchImage(picture, "contain", picturePercent, picturePercent)}
      </View>
    );
  }

  private counter(title: string) {
    const { littleBig, quantity = 0, areDisable, onMinusClick, onPlusClick } = this.props;
    // Either the counter's look on the strip or a falsy value. Spreading the latter into the
    // selector adds nothing, so it keeps its default colours and the plain `counter` margin is
    // used.
    const onStrip = RenderConstants.USE_THICK_SELETED_PRODUCT && {
      colorBackGround: ColorConstants.FLOW_PRODUCT_BORDER_COLOR,
      colorQuantitytext: "white",
      style: this.style.stripButton,
    };
    return (
      <View style={onStrip ? this.style.strip : this.style.counter}>
        <QuantitySelector
          type={littleBig}
          name={title}
          quantity={quantity}
          canUpdateQuantities
          plusDisable={areDisable}
          onMinusClick={onMinusClick}
          onPlusClick={onPlusClick}
          {...onStrip}
        />
      </View>
    );
  }
}
