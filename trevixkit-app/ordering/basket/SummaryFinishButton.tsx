/*
 * Draws the pay button from a basket: the picture of the order type, a translated title and the
 * total. It keeps no state; the caller decides on the title, on whether it can be pressed and on
 * what a press does. One setting chooses both the picture and the colour of the disc behind it.
 */
import { ContentView, ContentViewStyle } from "framework";
import { type Basket, PriceCalculatorHelper } from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OrderTypeHelper } from "../orderType/OrderTypeHelper";

interface SummaryFinishProps {
  /** The key of a text. */
  title: string;
  /**
   * A missing total is shown as 0.
   */
  basket: Basket;
  /**
   * Left out, it counts as false and the button can be pressed.
   */
  disable?: boolean;
  onPress: () => void;
}

/** The pay button: how the order is served, and what it costs. */
export class SummaryFinishButton extends ContentView<
  SummaryFinishProps,
  object,
  PlainViewModel<SummaryFinishProps>,
  SummaryFinishButtonStyle
> {
  constructor(props: SummaryFinishProps) {
    super(props);
    this.bind(new PlainViewModel(this), new SummaryFinishButtonStyle(this));
  }

  render() {
    const { style } = this;
    const { title, basket, disable, onPress } = this.props;
    // Has to follow the same setting as the disc's colour, or the picture could fade into its
    // ground.
    const icon = SettingConstants.BUTTON_SUMMARY_IMAGE_REVERSED
      ? OrderTypeHelper.getImagesReverse(basket.orderType)
      : OrderTypeHelper.getImages(basket.orderType);
    // `Pressable` calls the style function again when a press begins or ends. Disabled comes first
    // in it, so a disabled button stays at 0.5 and never takes the 0.7 of a press.
    return (
      <Pressable
        role="button"
        disabled={disable}
        onPress={() => onPress()}
        style={({ pressed }) => [style.bar, { opacity: disable ? 0.5 : pressed ? 0.7 : 1 }]}
      >
        <View style={style.disc}>
          <Icon of={icon} size={22} />
        </View>
        <TranslationView style={[style.text, style.title]}>{title}</TranslationView>
        <Text style={style.text} allowFontScaling={false}>
          {`€ ${PriceCalculatorHelper.transformToLocalPrice(basket.totalAmount ?? 0)}`}
        </Text>
      </Pressable>
    );
  }
}

/**
 * The disc has no size of its own: an icon of 22 with a padding of 7 on each side makes 36, and
 * the radius of 18 is half of that, which gives a circle.
 */
class SummaryFinishButtonStyle extends ContentViewStyle {
  /**
   * A minimum instead of a fixed height lets the bar grow when the title wraps or the user has
   * enlarged the text.
   */
  bar: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 18,
    borderRadius: 16,
    backgroundColor: ColorConstants.BG_BASKET_ITEM_SUMMARY,
  };
  /** The kit's own icons have the colour of the bar; a reversed one is made for a dark ground. */
  disc: ViewStyle = {
    padding: 7,
    borderRadius: 18,
    backgroundColor: SettingConstants.BUTTON_SUMMARY_IMAGE_REVERSED
      ? ColorConstants.BG_BASKET_ITEM_SUMMARY_COUNT
      : "white",
  };
  text: TextStyle = kitText("BOLD", 17, ColorConstants.BUTTON_SUMMARY_TEXT);
  /**
   * Takes the spare width, which pushes the amount to the right edge.
   */
  title: TextStyle = { flex: 1 };
}
