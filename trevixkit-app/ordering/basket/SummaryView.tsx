/*
 * Draws the basket page from top to bottom: order type, product lines, rows for rewards, coupons
 * and promo codes, points, and the pay button. What it shows comes from the state that
 * SummaryViewModel sets up, and presses go back to that view model through binding. The view keeps
 * no copy of lines or amounts. The link to the menu, the pay button and the veil are inherited.
 */
import { KeyboardScrollView } from "device/keyboard";
import { ProductTypes } from "platform-client";
import { Pressable, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { OrderTypeSummary } from "../orderType/OrderTypeSummary";
import { CheckoutView } from "./CheckoutView";
import type { CheckoutState } from "./CheckoutViewModel";
import { BasketLineView } from "./line/BasketLineView";
import { LoyaltySummaryRow } from "./loyalty/LoyaltySummaryRow";
import { SummaryPointsView, SummaryPointsViewV2 } from "./loyalty/SummaryPointsView";
import { SummaryViewModel } from "./SummaryViewModel";
import { SummaryViewStyle } from "./SummaryViewStyle";

export interface SummaryState extends CheckoutState {
  /** Whether the member has given the loyalty consent. */
  isLoyalty: boolean;
}

/** What the order holds and costs, and the way to pay for it. */
export class SummaryView extends CheckoutView<SummaryState, SummaryViewModel, SummaryViewStyle> {
  constructor(props: object) {
    super(props);
    // Bound after super, since both helpers are handed this view. The view model's constructor
    // sets the initial state, so basket and isLoyalty are there for the first render.
    this.bind(new SummaryViewModel(this), new SummaryViewStyle(this));
  }

  /**
   * Siblings drawn later lie over earlier ones, so the background comes first and the veil last.
   * Both stay outside the scroll view, as does the header, and so do not move with the content.
   */
  render() {
    const { binding, style } = this;
    return (
      <View style={style.page}>
        <View style={style.background}>{ImageHelper.switchImage(ImageConstants.BG_CHOOSE_RESTO)}</View>
        <PageHeaderView back translation="summary.header.title" onPress={() => binding.back()} />
        <KeyboardScrollView contentContainerStyle={style.content} bottomOffset={40}>
          {this.linkToMenu()}
          <OrderTypeSummary
            basket={this.state.basket}
            buttonReverse
            onPressItem={() => binding.handleStore()}
          />
          {this.titleRow()}
          {this.lines()}
          {SettingConstants.DISPLAY_LOYALTY_SUMMARY.map((type) => this.loyaltyRow(type))}
          {this.points()}
          <View style={[style.foot, style.atTheBottom]}>{this.payButton()}</View>
        </KeyboardScrollView>
        {this.veil()}
      </View>
    );
  }

  /**
   * The bin calls removeBasket, which concerns the whole basket and not one line. Its label joins
   * two texts, because the picture has no words and the delete text alone is also used on the
   * lines.
   */
  private titleRow() {
    const { binding, style } = this;
    return (
      <View style={style.titleRow}>
        <View role="heading">
          <TranslationView style={style.title}>summary.title</TranslationView>
        </View>
        <Pressable
          role="button"
          aria-label={`${binding.translate("summary.basketline.delete")} ${binding.translate("summary.title")}`}
          style={style.bin}
          onPress={() => binding.removeBasket()}
        >
          {ImageHelper.switchImage(ImageConstants.DELETE, "contain")}
        </Pressable>
      </View>
    );
  }

  /**
   * An empty basket gives null, so no empty card is drawn. Unsplit, the lines share one card here;
   * with BASKET_ITEM_SPLITTED this style is false and BasketLineView gives each line its own card.
   * Lines are keyed by position: after the first of three is removed, the component at index 0
   * receives what was the second line, so a row has to draw from its props and not from remembered
   * values.
   */
  private lines() {
    const { binding, style } = this;
    const { products } = this.state.basket;
    if (products.length === 0) return null;
    return (
      <View role="list" style={!SettingConstants.BASKET_ITEM_SPLITTED && style.card}>
        {products.map((line, index) => (
          <BasketLineView
            // biome-ignore lint/suspicious/noArrayIndexKey: a line that is not saved yet has no id
            key={index}
            baseproduct={line}
            isALoyaltyItem={binding.isALoyaltyItem(line)}
            isLast={index === products.length - 1}
            handleOnClickEdit={() => binding.editItem(line)}
            handleOnClickMinus={() => binding.minusQuantity(line)}
            handleOnClickPlus={() => binding.plusQuantity(line)}
            handleOnClickRemove={() => binding.removeItem(line)}
          />
        ))}
      </View>
    );
  }

  private loyaltyRow(type: ProductTypes) {
    const { binding } = this;
    if (!binding.offersRow(type)) return null;
    // False for a reward or a coupon, and an empty string while no promo code is set, so both go
    // on to the row that can be pressed.
    const code = type === ProductTypes.PROMOCODE && binding.getPromoCodeCode();
    // Under a key of its own, so that the field closes once its code has been taken.
    if (code) return <LoyaltySummaryRow key={code} loyaltyType={type} text={code} disableAdd />;
    return (
      <LoyaltySummaryRow
        key={type}
        loyaltyType={type}
        text={binding.getTranslations(type)}
        onPress={(typed) => {
          if (type === ProductTypes.REWARD) binding.handleClickReward();
          else if (type === ProductTypes.COUPON) binding.handleClickCoupon();
          else binding.addPromoCode(typed);
        }}
      />
    );
  }

  /**
   * Without consent the whole block is a button that asks for it; with consent there is nothing to
   * press. A basket without points counts as 0.
   */
  private points() {
    const { basket, isLoyalty } = this.state;
    const isFirstVersion = SettingConstants.SUMMARY_POINTS_VERSION === TrevixKitVersionType.VERSION_ONE;
    const Points = isFirstVersion ? SummaryPointsView : SummaryPointsViewV2;
    const block = <Points points={basket.points ?? 0} isLoyalty={isLoyalty} />;
    if (isLoyalty) return block;
    return (
      <Pressable role="button" onPress={() => this.binding.handleClickLoyalty()}>
        {block}
      </Pressable>
    );
  }
}
