/*
 * Draws a benefit as a narrow card inside the shared TileCell. Under the picture and its lock
 * stand either title and price or, for a coupon that can be activated from the list, title,
 * validity and what looks like a button. The decisions come from TileViewModel, and the look
 * shared with the wide card from TileCardStyle.
 */
import { ContentView } from "framework";
import { StyleSheet, Text, View, type ViewStyle } from "react-native";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { CoinsViewV2 } from "../coins/CoinsViewV2";
import { ActivationButton } from "./ActivationButton";
import { type BenefitListItemProps, TileCardStyle, TileCell, TileLock, TileViewModel } from "./tile";

/** A small card: picture, title and price. */
export class BenefitListItemV2 extends ContentView<
  BenefitListItemProps,
  object,
  TileViewModel,
  BenefitListItemV2Style
> {
  constructor(props: BenefitListItemProps) {
    super(props);
    this.bind(new TileViewModel(this), new BenefitListItemV2Style(this));
  }

  render() {
    const { binding, style } = this;
    const { image, coins, disable, reducePaddingVertical } = this.props;
    // Later styles win, so closeCell turns the vertical margin of 20 into 10. A filler keeps its
    // cell, 150 wide, but gets no card.
    return (
      <TileCell
        of={this.props}
        name={binding.name()}
        style={[style.cell, reducePaddingVertical && style.closeCell]}
      >
        {binding.isShown() && (
          <View style={[style.card, style.frame, disable && style.disabled]}>
            <View style={style.picture}>
              {ImageHelper.switchImage(image, "contain")}
              {binding.isLocked() && <TileLock coins={coins} />}
            </View>
            {binding.offersActivation() ? this.activation() : this.titleAndPrice()}
          </View>
        )}
      </TileCell>
    );
  }

  /**
   * notifyHeight hears the title's height after layout, at most three lines of it. The activation
   * form reports nothing, so an owner must not wait for a height from every tile.
   */
  private titleAndPrice() {
    const { binding, style } = this;
    const { coins, notifyHeight } = this.props;
    return (
      <View style={style.texts}>
        <Text
          style={style.title}
          numberOfLines={3}
          onLayout={({ nativeEvent }) => notifyHeight?.(nativeEvent.layout.height)}
        >
          {binding.translatedTitle()}
        </Text>
        {binding.hasPrice() && <CoinsViewV2 points={coins} type="little" isLoyalty disableOnPress />}
      </View>
    );
  }

  /**
   * The coupon's own title goes first and is shown as it is; only the fallback resolves a key that
   * begins with an at sign.
   */
  private activation() {
    const { binding, style } = this;
    return (
      <View style={style.texts}>
        <Text style={style.title} numberOfLines={3}>
          {this.props.item?.title ?? binding.translatedTitle()}
        </Text>
        <Text style={style.note} numberOfLines={2}>
          {binding.validity()}
        </Text>
        <ActivationButton title={binding.translate("button.activation")} />
      </View>
    );
  }
}

class BenefitListItemV2Style extends TileCardStyle {
  cell: ViewStyle = { width: 150, marginLeft: 10, marginVertical: 20 };
  closeCell: ViewStyle = { marginVertical: 10 };
  frame: ViewStyle = { flexGrow: 1, borderWidth: StyleSheet.hairlineWidth, borderColor: "#00000020" };
  picture: ViewStyle = { width: "100%", aspectRatio: 1 };
  texts: ViewStyle = { flexGrow: 1, justifyContent: "space-between", gap: 6, padding: 12 };
}
