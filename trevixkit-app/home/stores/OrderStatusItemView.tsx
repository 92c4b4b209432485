/*
 * Draws an order as one pressable row: a square with its number or a picture, two texts and an
 * arrow. The view model derives the texts and the picture from the order's status, and the texts
 * are translation keys that TranslationView resolves. A press goes straight to the view model,
 * which picks the store and the page.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { kitText } from "../../Common/Registries/kitText";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { type OrderStatusItemProps, OrderStatusItemViewModel } from "./OrderStatusItemViewModel";

/** Where the member's order stands. It leads to the page that follows it. */
export class OrderStatusItemView extends ContentView<
  OrderStatusItemProps,
  object,
  OrderStatusItemViewModel,
  OrderStatusItemViewStyle
> {
  constructor(props: OrderStatusItemProps) {
    super(props);
    this.bind(new OrderStatusItemViewModel(this), new OrderStatusItemViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    return (
      <Pressable role="button" style={style.card} onPress={binding.onPressOrderItem}>
        <View style={style.block}>{this.numberOrPicture()}</View>
        <View style={style.texts}>
          <TranslationView style={style.title}>{binding.getTitle()}</TranslationView>
          <TranslationView style={style.description}>{binding.getDesc()}</TranslationView>
        </View>
        <View style={style.arrow}>{ImageHelper.switchImage(ImageConstants.ARROW_MORE_IMAGE, "contain")}</View>
      </Pressable>
    );
  }

  private numberOrPicture() {
    // With the setting off, the picture follows the status and the order number is not shown at
    // all.
    if (!SettingConstants.DISPLAY_ORDER_NUMBER_BY_DEFAULT_IN_ORDER_STATUS) {
      return ImageHelper.switchImage(this.binding.getImage(), "contain", "100%", "100%", undefined, true);
    }
    // A missing number becomes an empty text, for which the logo is drawn instead of an empty
    // tile.
    const number = String(this.props.basket.orderNumber ?? "");
    if (!number) return ImageHelper.switchImage(ImageConstants.LOGO_APP, "contain");
    // A browser shrinks no text by itself. A bold character is about three quarters as wide as it is high.
    const fontSize = Math.min(30, 58 / (0.75 * number.length));
    // The size keeps the number within 58 of the block's 64. Two characters would allow 38.7 and
    // are held at 30, three get about 25.8, and six about 12.9.
    return (
      <View style={this.style.tile}>
        <Text
          style={[this.style.number, { fontSize }]}
          numberOfLines={1}
          adjustsFontSizeToFit
          allowFontScaling={false}
        >
          {number}
        </Text>
      </View>
    );
  }
}

class OrderStatusItemViewStyle extends ContentViewStyle {
  card: ViewStyle = {
    width: ResponsiveHelper.getWidth(90),
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    gap: 12,
    padding: 15,
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.BG_ORER_ITEM_STATUS,
  };
  /**
   * A fixed square, so the texts begin at the same place whether it holds a number, a picture or
   * the logo.
   */
  block: ViewStyle = { width: 64, height: 64 };
  tile: ViewStyle = { flex: 1, justifyContent: "center", borderRadius: 10, backgroundColor: "white" };
  /**
   * The size of 30 is the upper limit. The fontSize worked out in numberOrPicture comes later in
   * the style array and replaces it.
   */
  number: TextStyle = { ...kitText("BOLD", 30, ColorConstants.ORDER_ITEM_ORDER_NUMBER), textAlign: "center" };
  /**
   * Takes the width left by the block and the arrow, so a long text wraps instead of pushing the
   * arrow out.
   */
  texts: ViewStyle = { flex: 1, gap: 4 };
  title: TextStyle = kitText("BOLD", 16, ColorConstants.ORDER_ITEM_STATUS_TITLE);
  description: TextStyle = kitText("MEDIUM", 13, ColorConstants.ORDER_ITEM_STATUS_DESC);
  arrow: ViewStyle = { width: 8, height: 13 };
}
