/*
 * Lays out two pages side by side in a pager, the stores to order from and the past orders, with a
 * bar for an order still open. The state is filled through the view model, and the store page
 * reports back into it when it loads or shows its whole list. Depending on a setting, the pages
 * are reached by two tabs, or by a row on the first page and a back button on the second. The room
 * taken by the bar is worked out once in `render` and passed down to whatever must stay clear of
 * it.
 */
import { ContentView, type Position } from "framework";
import type { Basket, OrderTypes, Store } from "platform-client";
import { KeyboardAvoidingView, Pressable, ScrollView, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { LoadingOverlay } from "../../Common/Widgets/LoadingOverlay";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { Pager } from "../../Common/Widgets/Pager";
import { OrderHistoryView } from "../../reorder/OrderHistoryView";
import { SwitchFace } from "../../stores/search/SwitchFace";
import { BASKET_BAR_ROOM, BasketSummaryBar } from "../BasketSummaryBar";
import { PageGround } from "../PageGround";
import { SignInForGuests } from "../popups/SignInForGuests";
import { ChooseRestaurantTabs } from "./ChooseRestaurantTabs";
import { ChooseRestaurantViewModel } from "./ChooseRestaurantViewModel";
import { ChooseRestaurantViewStyle } from "./ChooseRestaurantViewStyle";
import { StoreChooseView } from "./StoreChooseView";

export interface ChooseRestaurantState {
  /** 0 the stores, 1 the past orders. */
  page: number;
  /**
   * Holds stores without click and collect too; they are filtered out only for the store page.
   */
  stores: Store[];
  /** They will not come. */
  hasNoStores?: boolean;
  userPosition?: Position;
  /** The one being filled, as the platform has told it. */
  basket?: Basket;
  /** The past orders; none until they have come. */
  baskets?: Basket[];
  /** They will not come. */
  hasNoHistory?: boolean;
  /** A coupon's, for the pages that follow. */
  orderTypesIds?: OrderTypes[];
  couponId?: number;
  category?: string;
  /**
   * Set by the store page. While it is true the outer scroll view stands still and the list
   * scrolls in its place.
   */
  showAllStores: boolean;
  /**
   * Reported by the store page through `notifyLoading`.
   */
  isLoading: boolean;
  /**
   * Belongs to the refresh of the past orders alone.
   */
  isRefreshingOrder: boolean;
}

/**
 * Added below the store list, so that its last entries can be scrolled clear of the map button.
 */
const MAP_BUTTON_ROOM = 100;

/** Where an order begins: with a restaurant, or with an earlier order. */
export class ChooseRestaurantView extends ContentView<
  object,
  ChooseRestaurantState,
  ChooseRestaurantViewModel,
  ChooseRestaurantViewStyle
> {
  constructor(props: object) {
    super(props);
    this.bind(new ChooseRestaurantViewModel(this), new ChooseRestaurantViewStyle(this));
  }

  render() {
    // `navigateToSummary`, `orderAgain` and `refreshBaskets` are handed on without a wrapper, so
    // in the view model they must not depend on being called as methods.
    const { binding, style } = this;
    const { page, showAllStores } = this.state;
    const openOrder = binding.getOpenOrder();
    // Without an open order nothing is kept free, and the map button stays where its style puts
    // it.
    const barRoom = openOrder ? BASKET_BAR_ROOM : 0;
    // Otherwise a list scrolls by itself, under a header that stays.
    const scrolls = page === 0 && !showAllStores;
    // The bar, the loading overlay and the sign-in stand outside the keyboard view, so its padding
    // does not push them up.
    return (
      <View style={style.full}>
        <PageGround picture={ImageConstants.BG_CHOOSE_RESTAURANT} color={ColorConstants.BG_CHOOSE_RESTAURANT}>
          <KeyboardAvoidingView behavior="padding" style={style.full}>
            <View style={style.full}>
              <ScrollView
                scrollEnabled={scrolls}
                keyboardShouldPersistTaps="handled"
                contentContainerStyle={scrolls ? style.growing : style.full}
              >
                {this.header()}
                {this.pages(barRoom)}
              </ScrollView>
              {page === 0 && this.mapButton(barRoom)}
            </View>
          </KeyboardAvoidingView>
        </PageGround>
        <BasketSummaryBar basket={openOrder} onPress={binding.navigateToSummary} />
        {binding.isWaiting() && <LoadingOverlay />}
        <SignInForGuests />
      </View>
    );
  }

  private header() {
    const { binding, style } = this;
    const { page } = this.state;
    // The setting is read in two places that belong together: here it replaces the tabs by a row,
    // and in `pages` it gives the history a header of its own.
    if (!SettingConstants.CHOOSE_RESTAURANT_SWITCH_BETWEEN_TWO_PAGES) {
      return <ChooseRestaurantTabs page={page} onPress={(index) => binding.changePage(index)} />;
    }
    // On the history page that header leads back, so nothing stands above it.
    if (page !== 0) return null;
    return (
      <Pressable role="button" onPress={() => binding.changePage(1, false)} style={style.historyRow}>
        <Icon of={ImageConstants.ORDER_HISTORY_ITEM} size={24} />
        <TranslationView style={style.historyText}>orderhistory.title</TranslationView>
        <Icon of={ImageConstants.ARROW_NEXT_FLOW} size={20} />
      </Pressable>
    );
  }

  private pages(barRoom: number) {
    const { binding, style } = this;
    // `stores` goes to both pages, but the history gets the whole list, so a past order can still
    // be matched with a store that no longer takes click and collect.
    const {
      stores,
      hasNoStores,
      userPosition,
      orderTypesIds,
      couponId,
      category,
      baskets,
      isRefreshingOrder,
    } = this.state;
    // Swiping is off, so the pages turn through the view model, which holds the pager's ref. When
    // the stores fail to come, only the first page gives way to the error and the history stays
    // usable. Waiting is shown in the store page only while the list is empty. The room below is
    // the bar's plus 100 for the stores, and the bar's plus 20 for the history, which has no map
    // button: 100 and 20 without an open order.
    return (
      <Pager ref={binding.pager} scrollEnabled={false}>
        {hasNoStores ? (
          <NoResultsView translation="generic.error" />
        ) : (
          <StoreChooseView
            module={this.props.module}
            stores={stores.filter(({ isClickAndCollectEnabled }) => isClickAndCollectEnabled)}
            isWaiting={stores.length === 0 && binding.isWaiting()}
            userPosition={userPosition}
            orderTypesIds={orderTypesIds}
            couponId={couponId}
            category={category}
            notifyLoading={(isLoading) => binding.setField({ isLoading })}
            handleShowAllStore={(showAllStores) => binding.setField({ showAllStores })}
            roomBelow={barRoom + MAP_BUTTON_ROOM}
          />
        )}
        <View style={style.history}>
          <OrderHistoryView
            baskets={baskets}
            hasFailed={this.state.hasNoHistory}
            stores={stores}
            orderAgain={binding.orderAgain}
            onRefresh={binding.refreshBaskets}
            isRefreshing={isRefreshingOrder}
            withHeader={SettingConstants.CHOOSE_RESTAURANT_SWITCH_BETWEEN_TWO_PAGES}
            onBackPress={() => binding.changePage(0, false)}
            roomBelow={barRoom + 20}
          />
        </View>
      </Pager>
    );
  }

  /**
   * Lifted above the bar only when there is one; a bottom of 0 would override the place from the
   * style. The function that opens the map is looked up at the press, so one set after rendering
   * is found as well.
   */
  private mapButton(barRoom: number) {
    const { style } = this;
    return (
      <Pressable
        role="button"
        onPress={() => FunctionConstants.NAVIGATE_TO_MAP()}
        style={[style.mapButton, barRoom > 0 && { bottom: barRoom }]}
      >
        <SwitchFace image={ImageConstants.MAP_IMAGE} text="stores.map" />
      </Pressable>
    );
  }
}
