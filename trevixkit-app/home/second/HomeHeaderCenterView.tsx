/*
 * Fills the lower part of the member's banner. While the basket or the position is loading it
 * shows the loading content; after that the basket's status decides between a card for the order
 * under way and the cards of the stores. Stores arrive already ordered, and the choice of a single
 * card is made by the parent too.
 */
import { ContentView } from "framework";
import { BasketStatus } from "platform-client";
import { FlatList, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../../Common/Helpers/PlainViewModel";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { OrderStatusItemView } from "../stores/OrderStatusItemView";
import { StoreHeaderGenericView } from "../stores/StoreHeaderGenericView";
import { StoreHeaderItemView } from "../stores/StoreHeaderItemView";
import { BannerHeaderStyle } from "./BannerHeaderStyle";
import type { HeaderOrderProps } from "./HomeBannerHeaderViewModel";
import { UNDER_WAY } from "./homeOrders";

interface CenterProps extends HeaderOrderProps {
  /** One card for all stores. */
  showOnlyOneItem: boolean;
}

/**
 * Statuses in which a basket does not stand in the way of choosing a store; a picked-up order
 * counts like no order at all.
 */
const FREE_TO_ORDER = [BasketStatus.NEW, BasketStatus.INBASKET, BasketStatus.PICKEDUP];

/** Where the member's order stands; without one, the stores to order from. */
export class HomeHeaderCenterView extends ContentView<
  CenterProps,
  object,
  PlainViewModel<CenterProps>,
  BannerHeaderStyle
> {
  constructor(props: CenterProps) {
    super(props);
    this.bind(new PlainViewModel(this), new BannerHeaderStyle(this));
  }

  render() {
    const { style } = this;
    const { basket, stores, isLoadingBasket, isLoadingGeolocation } = this.props;
    // One flag still set is enough to hold everything back, the description included. The box has
    // a fixed height of 120, whatever the loading content measures.
    if (isLoadingBasket || isLoadingGeolocation) {
      return (
        <View style={style.centre}>
          <View style={style.waiting}>{SettingConstants.LOADING_HEADER}</View>
        </View>
      );
    }
    // The order card and the store cards each go by a list of statuses; a basket whose status is
    // in neither list shows neither.
    return (
      <View style={style.centre}>
        {SettingConstants.SHOW_HOME_HEADER_DESC && (
          <TranslationView style={style.description}>home.header.description.connected</TranslationView>
        )}
        {basket && UNDER_WAY.includes(basket.status) && (
          <OrderStatusItemView basket={basket} stores={stores} />
        )}
        {(!basket || FREE_TO_ORDER.includes(basket.status)) && this.storeCards()}
      </View>
    );
  }

  private storeCards() {
    const { basket, stores, userPosition, showOnlyOneItem } = this.props;
    if (showOnlyOneItem) {
      return (
        <View style={this.style.alone}>
          <StoreHeaderGenericView />
        </View>
      );
    }
    // The cards keep the order in which the parent sorted them. Two are rendered in the first pass
    // and the others follow; ids become strings because the list's keys must be strings.
    return (
      <FlatList
        horizontal
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <StoreHeaderItemView store={item} index={index} basket={basket} userPosition={userPosition} />
        )}
        initialNumToRender={2}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={this.style.cards}
      />
    );
  }
}
