/*
 * Draws a pressable bar over the foot of a page and slides it up when the basket gets its first
 * product. The view renders nothing without products. After mounting and after each update the
 * view model compares whether there are products with what it saw last, and on a change it moves
 * `below`, the animated offset in the view's transform. With `showBasketSummary` the bar shows the
 * number of lines and the total, otherwise an arrow or a loading mark.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type Basket, PriceCalculatorHelper } from "platform-client";
import { Animated, Easing, Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { onNativeDriver, TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Common/Helpers/PlainViewModel";
import { Icon } from "../Common/Pictures/Icon";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { kitText } from "../Common/Registries/kitText";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { TabbarHelper } from "../Common/Tabbar/TabbarHelper";
import { OrderTypeHelper } from "./orderType/OrderTypeHelper";

interface BasketBarProps {
  basket?: Basket;
  /** The number of lines and the total, instead of a reminder of the open order. */
  showBasketSummary?: boolean;
  /**
   * Turns off the press in both forms of the bar, but the loading mark replaces only the arrow: a
   * total stays visible.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/**
 * Goes into the room that pages keep free: 55 + 2 * 15 + 24 = 109.
 */
const HEIGHT = 55;
const MARGIN = 15;
/** A raised tab reaches up into the page. */
const ABOVE_RAISED_TAB = 24;
/**
 * Has to exceed the bar's height plus its greatest distance from the foot, 55 + 15 + 24 = 94, or a
 * strip of it would show before it slides in.
 */
const OUT_OF_SIGHT = 100;

/** What a page leaves free at its foot, so that the bar hides nothing. */
export const BASKET_BAR_ROOM = HEIGHT + 2 * MARGIN + ABOVE_RAISED_TAB;

/** Floats over the foot of a page while the basket holds something. */
export class BasketSummaryBar extends ContentView<
  BasketBarProps,
  object,
  BasketSummaryBarViewModel,
  BasketSummaryBarStyle
> {
  constructor(props: BasketBarProps) {
    super(props);
    this.bind(new BasketSummaryBarViewModel(this), new BasketSummaryBarStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { basket, showBasketSummary, isLoading, onPress } = this.props;
    // A missing basket, missing products and an empty list all end here. An emptied bar therefore
    // vanishes at once, without sliding down.
    if (!basket?.products?.length) return null;
    const picture = SettingConstants.BUTTON_SUMMARY_IMAGE_REVERSED
      ? OrderTypeHelper.getImagesReverse(basket.orderType)
      : OrderTypeHelper.getImages(basket.orderType);
    return (
      <Animated.View style={[style.place, { transform: [{ translateY: binding.below }] }]}>
        <Pressable role="button" disabled={isLoading} onPress={() => onPress()} style={style.bar}>
          <View style={style.disc}>
            <Icon of={picture} size={15} />
          </View>
          <View style={style.centre}>
            <TranslationView style={style.title}>
              {showBasketSummary ? "basket.summary.title" : "basket.summary.no.basket.title"}
            </TranslationView>
            {showBasketSummary && (
              <View style={style.badge}>
                <Text style={style.count} allowFontScaling={false}>
                  {basket.products.length}
                </Text>
              </View>
            )}
          </View>
          {showBasketSummary ? this.total(basket) : this.wayOn()}
        </Pressable>
      </Animated.View>
    );
  }

  /**
   * A negative or missing total is shown as 0: for -2.5 the comparison fails and 0 is formatted.
   */
  private total({ totalAmount }: Basket) {
    return (
      <Text style={this.style.price} numberOfLines={1} adjustsFontSizeToFit allowFontScaling={false}>
        {`€ ${PriceCalculatorHelper.transformToLocalPrice(totalAmount > 0 ? totalAmount : 0)}`}
      </Text>
    );
  }

  private wayOn() {
    if (this.props.isLoading) return SettingConstants.LOADING;
    return (
      <View style={[this.style.disc, this.style.wayOn]}>
        <Icon of={ImageConstants.ARROW_NEXT_FLOW} size={20} />
      </View>
    );
  }
}

class BasketSummaryBarViewModel extends PlainViewModel<BasketBarProps> {
  readonly below = new Animated.Value(OUT_OF_SIGHT);
  /**
   * Starts as false, so a basket that is already filled on mounting counts as a change and the bar
   * slides in.
   */
  private isUp = false;

  componentDidMount() {
    this.follow();
  }

  /**
   * Runs after every update, whatever prop has changed; `follow` returns early unless the bar has
   * to appear or go.
   */
  componentDidUpdate() {
    this.follow();
  }

  /**
   * Acts only on the step between empty and filled. From two products to three both flags are true
   * and nothing moves; from none to one the bar starts at 100 and runs to 0; from one to none it
   * is just put back to 100.
   */
  private follow() {
    const isUp = Boolean(this.props().basket?.products?.length);
    if (isUp === this.isUp) return;
    this.isUp = isUp;
    // Setting the value also stops an animation still running on it, so a basket emptied halfway
    // through the slide does not go on moving, and each rise begins at the same place.
    this.below.setValue(OUT_OF_SIGHT);
    if (!isUp) return;
    // No duration is given, so React Native's default applies. The elastic easing carries the bar
    // slightly past 0 before it settles.
    Animated.timing(this.below, {
      toValue: 0,
      easing: Easing.elastic(1),
      useNativeDriver: onNativeDriver,
    }).start();
  }
}

class BasketSummaryBarStyle extends ContentViewStyle {
  /**
   * The distance is 15 + 24 = 39 with a raised tab in a tab bar that is set, otherwise 15. It is
   * worked out when the style object is built, so a later change of the tab bar does not move a
   * bar already on the page.
   */
  place: ViewStyle = {
    position: "absolute",
    left: MARGIN,
    right: MARGIN,
    bottom: MARGIN + (TabbarHelper.getSpecial() && TabbarHelper.isSet() ? ABOVE_RAISED_TAB : 0),
  };
  bar: ViewStyle = {
    height: HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    paddingHorizontal: 13,
    borderRadius: 10,
    backgroundColor: ColorConstants.BG_BASKET_ITEM_SUMMARY,
  };
  /** The kit's own pictures have the colour of its own bar. */
  disc: ViewStyle = {
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
    backgroundColor: ColorConstants.BG_BASKET_ITEM_SUMMARY_COUNT,
  };
  /** The arrow is made for the buttons that lead on. */
  wayOn: ViewStyle = { backgroundColor: ColorConstants.COLOR_BUTTON };
  /**
   * Takes the width that the picture and the price leave, which keeps these two at the edges.
   */
  centre: ViewStyle = {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
  };
  /**
   * Shrinks before the badge does, so a long title wraps instead of pushing the number out.
   */
  title: TextStyle = {
    ...kitText("BOLD", 14, ColorConstants.BASKET_ITEM_SUMMARY_TITLE),
    flexShrink: 1,
    textAlign: "center",
  };
  /**
   * The size is fixed, which is why the number inside has font scaling turned off.
   */
  badge: ViewStyle = {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 3,
    backgroundColor: ColorConstants.BG_BASKET_ITEM_SUMMARY_COUNT,
  };
  count: TextStyle = kitText("BOLD", 12, ColorConstants.BASKET_ITEM_SUMMARY_COUNT);
  /**
   * The cap works together with `adjustsFontSizeToFit` in `total`: a long amount gets smaller
   * letters rather than taking the title's room.
   */
  price: TextStyle = { ...kitText("BOLD", 15, ColorConstants.BASKET_ITEM_SUMMARY_PRICE), maxWidth: "35%" };
}
