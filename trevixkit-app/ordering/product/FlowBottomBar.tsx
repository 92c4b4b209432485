/*
 * Draws the bar at the foot of the product page and prices the product being put together. The
 * view model gets the price from priceOfLine, and render shows it between Back and Next, beside
 * the points if there are some. After mounting and after updates the view model compares the price
 * with the last one it saw and springs the scale of the text when they differ. Render and view
 * model share that animated scale, so the movement needs no further render. FlowModel prices lines
 * with priceOfLine too.
 */
import { Application, ContentView, ContentViewStyle } from "framework";
import { type BaseProduct, ManagersConstants, PriceCalculatorHelper } from "platform-client";
import { Animated, Platform, Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { onNativeDriver, TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";

interface FlowBottomBarProps {
  onPressBack: () => void;
  onPressNext: () => void;
  /**
   * Left out, it leaves Next enabled.
   */
  isNextDisable?: boolean;
  /**
   * Zero points are shown too, since render tests for a number and not for a truthy value.
   */
  points?: number;
  product?: BaseProduct;
  /** The next press adds the product. */
  lastItem?: boolean;
}

/** In cents. What is chosen inside the line counts once, whatever the line's quantity. */
export function priceOfLine({ price, quantity, productLink }: BaseProduct) {
  // Looked up on each call and not on import, so this module can load before a basket manager is
  // registered.
  const basket = Application.current.resolve(ManagersConstants.BASKET_MANAGER);
  // If the links come to 150, a line with price 800 and quantity 2 costs 150 + 800 * 2 = 1750.
  return basket.getPriceOfProductLinks(productLink) + price * quantity;
}

/** The foot of the product page: back, what the product costs as it is now, and on. */
export class FlowBottomBar extends ContentView<
  FlowBottomBarProps,
  object,
  FlowBottomBarViewModel,
  FlowBottomBarStyle
> {
  constructor(props: FlowBottomBarProps) {
    super(props);
    this.bind(new FlowBottomBarViewModel(this), new FlowBottomBarStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { onPressBack, onPressNext, isNextDisable, points, product, lastItem } = this.props;
    const price = binding.getPrice(product);
    return (
      <View style={style.bar}>
        <Pressable role="button" onPress={() => onPressBack()} style={style.side}>
          <Icon of={ImageConstants.ARROW_BACK_FLOW} size={18} />
          <TranslationView style={style.text}>generic.back</TranslationView>
        </Pressable>
        <View style={style.centre}>
          {typeof points === "number" && (
            <View style={style.points}>
              <Icon of={ImageConstants.COINS_IMAGE} size={20} />
              <Text style={style.text}>
                {points}
                {price > 0 && " + "}
              </Text>
            </View>
          )}
          {price > 0 && (
            <Animated.Text style={[style.text, style.price, { transform: [{ scale: binding.scale }] }]}>
              € {PriceCalculatorHelper.transformToLocalPrice(price)}
            </Animated.Text>
          )}
        </View>
        <Pressable
          role="button"
          disabled={isNextDisable}
          onPress={() => onPressNext()}
          style={[style.side, isNextDisable && style.disabled]}
        >
          <TranslationView style={style.text}>
            {lastItem ? "flow.addtobasket" : "generic.next"}
          </TranslationView>
          <Icon of={ImageConstants.ARROW_NEXT_FLOW} size={18} />
        </Pressable>
      </View>
    );
  }
}

class FlowBottomBarViewModel extends PlainViewModel<FlowBottomBarProps> {
  readonly scale = new Animated.Value(1);
  /**
   * Starts at 0, so a product that already has a price when the bar mounts makes it swell once.
   */
  private lastPrice = 0;

  componentDidMount() {
    this.bounce();
  }

  componentDidUpdate() {
    this.bounce();
  }

  componentWillUnmount() {
    this.scale.stopAnimation();
  }

  getPrice(product?: BaseProduct) {
    // No product counts as 0, and render draws no price for 0.
    return product ? priceOfLine(product) : 0;
  }

  /** The price swells when it rises, and shrinks when it falls. */
  private bounce() {
    const price = this.getPrice(this.props().product);
    // Updates come for other reasons too, such as a changed disabled state, and must not start the
    // spring again.
    if (price === this.lastPrice) return;
    const spring = (toValue: number) =>
      Animated.spring(this.scale, { toValue, speed: 40, useNativeDriver: onNativeDriver });
    // From 800 to 950 the text grows to 1.2 and settles at 1; from 950 to 800 it dips to 0.8
    // first.
    Animated.sequence([spring(price > this.lastPrice ? 1.2 : 0.8), spring(1)]).start();
    // A plain field and not state: setting state here, after an update, would cause another
    // update.
    this.lastPrice = price;
  }
}

class FlowBottomBarStyle extends ContentViewStyle {
  bar: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    paddingBottom: Platform.OS === "ios" ? 20 : 0,
    backgroundColor: ColorConstants.COLOR_BUTTON,
  };
  side: ViewStyle = { height: 64, flexDirection: "row", alignItems: "center", gap: 6, paddingHorizontal: 12 };
  disabled: ViewStyle = { opacity: 0.5 };
  centre: ViewStyle = {
    flex: 1,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
  };
  points: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 4 };
  text: TextStyle = kitText("BOLD", 15, ColorConstants.BUTTON_FLOW_TEXT);
  /**
   * Render applies it after the text style, so this font size wins.
   */
  price: TextStyle = { fontSize: 18 };
}
