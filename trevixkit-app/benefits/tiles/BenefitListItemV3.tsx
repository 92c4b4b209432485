/*
 * Draws a benefit as a wide card inside the shared TileCell, with the picture and its lock above
 * and the texts below. offersActivation chooses between two lower halves: title, price and
 * description, or title and validity beside what looks like a button. A tile with display false
 * draws its cell without a card. TileViewModel gives the answers and TileCardStyle the common
 * look.
 */
import { ContentView } from "framework";
import { ResponsiveHelper } from "platform-client";
import { Text, View, type ViewStyle } from "react-native";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { FeaturesConstants } from "../../Common/Registries/FeaturesConstants";
import { CoinsViewV2 } from "../coins/CoinsViewV2";
import { ActivationButton } from "./ActivationButton";
import { type BenefitListItemProps, TileCardStyle, TileCell, TileLock, TileViewModel } from "./tile";

/** A wide card: the picture in its upper half; title, price and description in the lower. */
export class BenefitListItemV3 extends ContentView<
  BenefitListItemProps,
  object,
  TileViewModel,
  BenefitListItemV3Style
> {
  constructor(props: BenefitListItemProps) {
    super(props);
    this.bind(new TileViewModel(this), new BenefitListItemV3Style(this));
  }

  render() {
    const { binding, style } = this;
    const { image, coins, disable, extended } = this.props;
    return (
      <TileCell of={this.props} name={binding.name()} style={style.cell}>
        {binding.isShown() && (
          <View style={[style.card, style.frame, extended && style.extended, disable && style.disabled]}>
            <View style={style.picture}>
              {ImageHelper.switchImage(image)}
              {binding.isLocked() && <TileLock coins={coins} />}
            </View>
            {binding.offersActivation() ? this.activation() : this.texts()}
          </View>
        )}
      </TileCell>
    );
  }

  private texts() {
    const { binding, style } = this;
    const { coins, description } = this.props;
    return (
      <View style={style.texts}>
        <Text style={style.title} numberOfLines={1}>
          {binding.translatedTitle()}
        </Text>
        {binding.hasPrice() && <CoinsViewV2 points={coins} type="little" isLoyalty disableOnPress />}
        <Text style={style.note} numberOfLines={2}>
          {description}
        </Text>
      </View>
    );
  }

  /**
   * Both texts may shrink to stay within their lines, since the button takes part of the width.
   * The coupon's own title goes before the tile's.
   */
  private activation() {
    const { binding, style } = this;
    return (
      <View style={[style.texts, style.row]}>
        <View style={style.left}>
          <Text style={style.title} numberOfLines={2} adjustsFontSizeToFit>
            {this.props.item?.title ?? binding.translatedTitle()}
          </Text>
          <Text style={style.note} numberOfLines={1} adjustsFontSizeToFit>
            {binding.validity()}
          </Text>
        </View>
        <View style={style.right}>
          <ActivationButton title={binding.translate("button.activation")} />
        </View>
      </View>
    );
  }
}

class BenefitListItemV3Style extends TileCardStyle {
  cell: ViewStyle = { marginLeft: 10, marginVertical: 10 };
  frame: ViewStyle = {
    width: ResponsiveHelper.getWidth(FeaturesConstants.ACTIVATE_LOYALTY_FROM_LIST ? 85 : 70),
    maxWidth: "100%",
    height: 210,
    boxShadow: "0 2px 6px #00000010",
  };
  /**
   * Comes after frame in the list of styles and so replaces its width and height, while maxWidth
   * still holds. The picture takes half the height, so it grows from 105 to 120.
   */
  extended: ViewStyle = { width: ResponsiveHelper.getWidth(90), height: 240 };
  picture: ViewStyle = { height: "50%" };
  texts: ViewStyle = { flex: 1, justifyContent: "center", gap: 4, paddingHorizontal: 16 };
  row: ViewStyle = { flexDirection: "row", alignItems: "center" };
  /**
   * Shares the row with right at 1.5 to 1: of an inner width of 250, the texts get 150 and the
   * button 100.
   */
  left: ViewStyle = { flex: 1.5, gap: 4 };
  right: ViewStyle = { flex: 1 };
}
