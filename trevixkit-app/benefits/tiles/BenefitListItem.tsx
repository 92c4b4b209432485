/*
 * Draws a benefit as a square picture with an optional caption and price, inside the shared
 * TileCell that handles presses and the entrance. TileViewModel decides on price, lock and filler,
 * and its subclass here on the caption. Two switches in RenderConstants place the price in the
 * picture, under it, in both places or in neither.
 */
import { ContentView, ContentViewStyle } from "framework";
import { CategoryTypes, ResponsiveHelper } from "platform-client";
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { type BenefitListItemProps, TileCell, TileLock, TileViewModel } from "./tile";

/** A square picture for a grid of two columns, with the title and the price under it. */
export class BenefitListItem extends ContentView<
  BenefitListItemProps,
  object,
  BenefitListItemViewModel,
  BenefitListItemStyle
> {
  constructor(props: BenefitListItemProps) {
    super(props);
    this.bind(new BenefitListItemViewModel(this), new BenefitListItemStyle(this));
  }

  render() {
    // A filler with display false still gets a square of the same size, without picture or shadow,
    // so that it takes up its place in the row.
    return (
      <TileCell of={this.props} name={this.binding.name()} style={this.style.cell}>
        {this.binding.isShown() ? this.tile() : <View style={this.style.square} />}
      </TileCell>
    );
  }

  private tile() {
    const { binding, style } = this;
    const { image, coins } = this.props;
    // With the price in the picture the lock is centred, since both would otherwise sit 20% above
    // the lower edge.
    const { SHOW_COINS_REWARD, SHOW_COINS_REWARD_IN_PIC } = RenderConstants;
    const caption = binding.getDesc();
    return (
      <>
        <View style={[style.square, style.raised]}>
          <View style={style.picture}>{ImageHelper.switchImage(image)}</View>
          {binding.isLocked() && <TileLock coins={coins} isCentred={SHOW_COINS_REWARD_IN_PIC} />}
          {binding.hasPrice() && SHOW_COINS_REWARD_IN_PIC && (
            <View style={[style.price, style.priceInPicture]}>
              <Icon of={ImageConstants.COINS_IMAGE} size={22} />
              <Text style={[style.coins, style.coinsInPicture]}>{coins}</Text>
            </View>
          )}
        </View>
        {Boolean(caption) && <Text style={style.caption}>{caption}</Text>}
        {binding.hasPrice() && SHOW_COINS_REWARD && (
          <View style={style.price}>
            <Icon of={ImageConstants.COINS_IMAGE} size={15} />
            <Text style={style.coins}>{coins}</Text>
          </View>
        )}
      </>
    );
  }
}

class BenefitListItemViewModel extends TileViewModel {
  getDesc() {
    const { categoryItem, title } = this.props();
    const { BOOSTERS, COUPONS, REWARDS, VOUCHERS } = CategoryTypes;
    // Coupons have a switch of their own and are handled before the list below, which leaves them
    // out. Boosters, rewards and vouchers show their title; another category, or none, gives no
    // caption.
    if (categoryItem === COUPONS) return RenderConstants.SHOW_DESC_COUPON ? title : undefined;
    return [BOOSTERS, REWARDS, VOUCHERS].some((category) => category === categoryItem) ? title : undefined;
  }
}

class BenefitListItemStyle extends ContentViewStyle {
  /**
   * Must stay above cell and square, which read it. If getWidth(50) gives 200, side is 160 and the
   * cell with its margins takes 20 + 160 + 5 = 185, so two fit into 400.
   */
  private side = ResponsiveHelper.getWidth(50) - 40;
  cell: ViewStyle = { width: this.side, marginLeft: 20, marginRight: 5, marginVertical: 20 };
  square: ViewStyle = { width: this.side, height: this.side };
  raised: ViewStyle = { borderRadius: 12, backgroundColor: "white", boxShadow: "0 2px 8px #0000000D" };
  /**
   * Clips only the image to the round corners: the lock and the price are its siblings, not its
   * children, so it does not cut them.
   */
  picture: ViewStyle = { ...StyleSheet.absoluteFill, borderRadius: 12, overflow: "hidden" };
  caption: TextStyle = {
    marginTop: 8,
    color: ColorConstants.COLOR_LIST_ITEM_DESCRIPTION_TEXT,
    fontFamily: FontConstants.FONT_BOLD,
    fontSize: 14,
  };
  price: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 6, marginTop: 4 };
  priceInPicture: ViewStyle = {
    position: "absolute",
    bottom: "20%",
    alignSelf: "center",
    paddingHorizontal: 8,
    borderRadius: 15,
    backgroundColor: "#FFFFFFD9",
  };
  coins: TextStyle = {
    color: ColorConstants.COLOR_LIST_ITEM_COINS_TEXT,
    fontFamily: FontConstants.FONT_REGULAR,
    fontSize: 14,
  };
  coinsInPicture: TextStyle = { fontFamily: FontConstants.FONT_BOLD, fontSize: 20 };
}
