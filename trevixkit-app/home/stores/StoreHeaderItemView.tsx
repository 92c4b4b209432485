/*
 * Draws a store's card in the header: its name, facts and heart above, and the ways to order
 * below. The lower half depends on the store, on the member's basket and on whether the store is a
 * favourite. Presses go to the view model, and its state comes back as the filled heart and as a
 * veil over the card while an order is being prepared.
 */
import { ContentView } from "framework";
import { OpeningHoursHelper, type OrderTypes } from "platform-client";
import { Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RenderConstants } from "../../Common/Registries/RenderConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { bestClosingType, closingTypeKey } from "../../ordering/restaurants/closingState";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { isOpenNow, offers } from "../../stores/storeFacts";
import { storeIdOfOpen } from "../second/homeOrders";
import {
  type StoreHeaderItemProps,
  type StoreHeaderItemState,
  StoreHeaderItemViewModel,
} from "./StoreHeaderItemViewModel";
import { StoreHeaderStyle } from "./StoreHeaderStyle";
import { OrderTypeItems, TopRow } from "./storeHeaderRows";
import { getTitleStore } from "./storeTexts";

/** A store in the header of the second home. */
export class StoreHeaderItemView extends ContentView<
  StoreHeaderItemProps,
  StoreHeaderItemState,
  StoreHeaderItemViewModel,
  StoreHeaderStyle
> {
  constructor(props: StoreHeaderItemProps) {
    super(props);
    this.bind(new StoreHeaderItemViewModel(this), new StoreHeaderStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { store, index } = this.props;
    const { isFavorite, isLoading } = this.state;
    // The heart follows the state, not the store in the props: the state changes once the toggle
    // is answered, before the stores are fetched again.
    const heart = isFavorite ? ImageConstants.HEARTH_SELECTED : ImageConstants.HEARTH_NOT_SELECTED;
    return (
      <View role="group" aria-label={store.title} style={[style.card, index > 0 && style.following]}>
        <TopRow style={style}>
          <Pressable role="button" style={style.name} onPress={binding.handleOnClick}>
            {this.title()}
            {this.facts()}
          </Pressable>
          <Pressable
            role="checkbox"
            aria-checked={isFavorite}
            aria-label={binding.translate("stores.favorite")}
            style={style.heart}
            onPress={binding.onPressHeart}
          >
            <View style={RenderConstants.HOME_HEART_STYLE}>{ImageHelper.switchImage(heart, "contain")}</View>
          </Pressable>
        </TopRow>
        <View style={style.bottom}>{this.waysToOrder()}</View>
        {isLoading && <View style={style.veil}>{SettingConstants.LOADING}</View>}
      </View>
    );
  }

  private title() {
    const { title } = this.props.store;
    // A store without a title gets a general text. The array then has one entry, so small is
    // undefined and no second line is drawn.
    const [main, small] = title
      ? getTitleStore(title, RenderConstants.USE_MAX_WIDTH_STORE_HEADER)
      : [this.binding.translate("generic.my.stores")];
    return (
      <>
        <Text style={this.style.title} numberOfLines={1} allowFontScaling={false}>
          {main}
        </Text>
        {this.fact(small)}
      </>
    );
  }

  /** The dot and the time go by the hours, the word by the platform's states. */
  private facts() {
    const { binding, style } = this;
    const { store, userPosition } = this.props;
    const isOpen = isOpenNow(store.storeOpeningHours);
    // False while the store is closed, so the closing time is looked up and shown for an open
    // store alone.
    const closes = isOpen && OpeningHoursHelper.whatTimeItClose(store.storeOpeningHours);
    return (
      <View style={style.facts}>
        {this.fact(StoreDistanceHelper.distanceText(store, userPosition))}
        <View
          style={[
            style.dot,
            { backgroundColor: isOpen ? ColorConstants.COLOR_OPEN : ColorConstants.COLOR_CLOSE },
          ]}
        />
        {this.fact(binding.translate(closingTypeKey(bestClosingType(store))))}
        {this.fact(closes && `· ${binding.translate("generic.closeat")} ${closes}`)}
      </View>
    );
  }

  /**
   * Accepts false and undefined so that callers can pass "condition && text" directly. An empty
   * text draws nothing either, which avoids a gap in the row.
   */
  private fact(text?: string | false) {
    if (!text) return null;
    return (
      <Text style={this.style.fact} numberOfLines={1} allowFontScaling={false}>
        {text}
      </Text>
    );
  }

  /**
   * The order of the checks decides. A favourite without click and collect shows "coming soon"
   * even if it holds the open basket. Next comes the way back to that basket, then "coming soon"
   * for a store without order types, and last the order types themselves.
   */
  private waysToOrder() {
    const { binding, style } = this;
    const { store, basket } = this.props;
    // A missing list counts as an empty one.
    const offered = store.orderTypes?.length ?? 0;
    const isOffered = (orderType: OrderTypes) => offers(store, orderType);
    if (this.state.isFavorite && !store.isClickAndCollectEnabled) return this.comingSoon();
    // storeIdOfOpen gives undefined for a missing, empty or already ordered basket, so such a
    // basket does not match the store.
    if (storeIdOfOpen(basket) === store.id) {
      return (
        <Pressable role="button" style={style.note} onPress={binding.onPressExistingOrder}>
          <Text style={style.label} numberOfLines={2} allowFontScaling={false}>
            {binding.translate("store.item.inbasket")}
          </Text>
        </Pressable>
      );
    }
    // This stands after the basket's check, so products already chosen can still be reached when
    // the store lists no order types.
    if (!offered) return this.comingSoon();
    const all = SettingConstants.DISPLAY_ORDERTYPE_ORDER;
    // If two of four types are offered, the setting decides between all four, two of them dimmed,
    // and just those two.
    const shown = RenderConstants.SHOW_DISABLED_ORDER_TYPE_IN_HEADER ? all : all.filter(isOffered);
    // Two offered and four shown give 4, so the row is compact. Four offered of which the setting
    // lists three also give 4.
    return (
      <OrderTypeItems
        style={style}
        orderTypes={shown}
        // The dimmed ones take room too.
        isCompact={Math.max(offered, shown.length) > 3}
        isOffered={isOffered}
        onPress={binding.onPressOrderType}
      />
    );
  }

  private comingSoon() {
    return (
      <View style={this.style.note}>
        <TranslationView style={this.style.label}>store.item.comingsoon</TranslationView>
      </View>
    );
  }
}
