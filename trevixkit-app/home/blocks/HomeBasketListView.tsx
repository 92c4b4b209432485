/*
 * Shows past orders as a row of cards under a heading and lets one be ordered again. Each card
 * gets its store, looked up by id, and the shared loading flag. A press on a card's button comes
 * back to `orderAgain` in the view model, which raises the flag, has the order copied and lowers
 * the flag again.
 */
import { ContentView, ContentViewModel } from "framework";
import type { Basket, Store } from "platform-client";
import { FlatList, StyleSheet, View } from "react-native";
import { isShown } from "../../benefits/lists";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import { copyOrder, loadMenuOf } from "../../reorder/pastOrders";
import { BasketItemHomeView } from "./BasketItemHomeView";
import { BlockHeader, type BlockProps } from "./BlockHeader";

interface HomeBasketListProps extends BlockProps {
  data: (Basket & { display?: boolean })[];
  /**
   * Searched twice: for the title on each card, and for the store whose menu an order needs.
   */
  stores: Store[];
}

interface HomeBasketListState {
  /** For all cards: one order at a time becomes the basket. */
  isLoadingOrderAgain: boolean;
}

/** The block of the member's past orders. */
export class HomeBasketListView extends ContentView<
  HomeBasketListProps,
  HomeBasketListState,
  HomeBasketListViewModel,
  EmptyViewStyle
> {
  constructor(props: HomeBasketListProps) {
    super(props);
    this.bind(new HomeBasketListViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { title, buttonText, data, stores, onPressSeeAll } = this.props;
    return (
      <View>
        <BlockHeader isBold={false} title={title} buttonText={buttonText} onPressSeeAll={onPressSeeAll} />
        <FlatList
          horizontal
          data={data.filter(isShown)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <BasketItemHomeView
              basket={item}
              store={stores.find(({ id }) => id === item.storeId)}
              orderAgain={this.binding.orderAgain}
              isLoadingOrderAgain={this.state.isLoadingOrderAgain}
            />
          )}
          initialNumToRender={3}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </View>
    );
  }
}

class HomeBasketListViewModel extends ContentViewModel<HomeBasketListProps, HomeBasketListState> {
  constructor(view: HomeBasketListView) {
    super(view);
    this.initialState({ isLoadingOrderAgain: false });
  }

  /**
   * An arrow function, since it is handed to the cards detached from the view model and still
   * needs its `this`.
   */
  orderAgain = async (basket: Basket) => {
    this.setField({ isLoadingOrderAgain: true });
    await copyOrder(this, basket, async () => {
      // The stores are read when `copyOrder` calls back, not at the press, so a list that has
      // arrived in between counts.
      const store = this.props().stores.find(({ id }) => id === basket.storeId);
      if (store) await loadMenuOf(store, basket);
      // False tells `copyOrder` that the order's store is not in the list; no menu has been loaded
      // then.
      return store !== undefined;
    });
    // The copy takes time, and the page may have been left before it ends.
    if (this.isMounted) this.setField({ isLoadingOrderAgain: false });
  };
}

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 20, paddingVertical: 8 } });
