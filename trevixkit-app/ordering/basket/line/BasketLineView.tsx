/*
 * Draws one basket line: name and price on top, the chosen options below, then the controls and
 * the quantity. The price and the option rows are worked out by BasketLineViewModel from the same
 * props. Delete and edit pass through that view model, whereas plus and minus go straight to the
 * callbacks of the parent. The component changes nothing itself: a new quantity arrives as a new
 * baseproduct.
 */
import { ContentView } from "framework";
import { type BaseProduct, PriceCalculatorHelper } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../../Common/Pictures/Icon";
import type { ImageValue } from "../../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../../Common/Registries/SettingConstants";
import { menuTitle } from "../../menu/menuTitle";
import { QuantitySelector } from "../../product/tiles/QuantitySelector";
import { BasketLineViewModel } from "./BasketLineViewModel";
import { BasketLineViewStyle } from "./BasketLineViewStyle";

/**
 * The callbacks take no arguments, since the parent has already tied them to this line.
 */
export interface BasketLineProps {
  baseproduct: BaseProduct;
  /** A reward or a coupon, which can only be removed. */
  isALoyaltyItem: boolean;
  /**
   * Matters only while the lines share one card: the last one then goes without a rule beneath it.
   */
  isLast: boolean;
  handleOnClickRemove: () => void;
  handleOnClickEdit: () => void;
  handleOnClickMinus: () => void;
  handleOnClickPlus: () => void;
}

/** One line of the basket, with what was chosen for it. */
export class BasketLineView extends ContentView<
  BasketLineProps,
  object,
  BasketLineViewModel,
  BasketLineViewStyle
> {
  constructor(props: BasketLineProps) {
    super(props);
    this.bind(new BasketLineViewModel(this), new BasketLineViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { baseproduct, isALoyaltyItem, isLast, handleOnClickMinus, handleOnClickPlus } = this.props;
    const name = menuTitle(baseproduct.title);
    // An amount of 0 hides the price. That covers a line that costs nothing as well as a setting
    // under which getPrice shows no prices.
    const price = binding.getPrice();
    return (
      <View
        role="listitem"
        style={[style.line, SettingConstants.BASKET_ITEM_SPLITTED ? style.card : !isLast && style.rule]}
      >
        <View style={style.top}>
          <Text style={style.name}>{name}</Text>
          {price !== 0 && (
            <Text style={style.price}>{`€${PriceCalculatorHelper.transformToLocalPrice(price)}`}</Text>
          )}
        </View>
        {this.recursiveShow(baseproduct, 0)}
        <View style={style.bottom}>
          <View style={style.controls}>
            {this.control(
              "summary.basketline.delete",
              ImageConstants.DELETE_BASKETLINE,
              binding.handleOnDelete,
            )}
            {!isALoyaltyItem &&
              this.control("summary.basketline.edit", ImageConstants.EDIT_BASKETLINE, binding.handleOnEdit)}
          </View>
          <QuantitySelector
            name={name}
            quantity={baseproduct.quantity}
            canUpdateQuantities={!isALoyaltyItem}
            minusDisable={baseproduct.quantity <= 1}
            onMinusClick={handleOnClickMinus}
            onPlusClick={handleOnClickPlus}
          />
        </View>
      </View>
    );
  }

  /**
   * The descent through the options happens in optionRows, which returns one flat list with the
   * indent already in the labels. This method therefore maps once and does not call itself. An
   * option without an amount gets no second text, so its label has the full width.
   */
  recursiveShow(line: BaseProduct, depth: number) {
    const { binding, style } = this;
    return binding.getOptions(line, depth).map(({ label, amount }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: one item may be chosen in several groups
      <View key={index} style={style.option}>
        <Text style={[style.optionText, style.optionLabel]}>{label}</Text>
        {amount !== undefined && <Text style={style.optionText}>{amount}</Text>}
      </View>
    ));
  }

  /**
   * The text serves twice, as the visible caption and as the start of the accessible label. The
   * label adds the product title, because otherwise the buttons of different lines would sound
   * alike to a screen reader.
   */
  private control(text: string, icon: ImageValue, onPress: () => void) {
    const { binding, style } = this;
    return (
      <Pressable
        role="button"
        aria-label={`${binding.translate(text)} ${menuTitle(this.props.baseproduct.title)}`}
        style={style.control}
        onPress={onPress}
      >
        <Icon of={icon} size={14} />
        <TranslationView style={style.controlText}>{text}</TranslationView>
      </Pressable>
    );
  }
}
