/*
 * Lists placed orders as cards, with pull to refresh and a header on request. The owner supplies
 * orders, stores and callbacks through the props, and this view keeps no copy of them. A card is
 * made by VersionHelper from the order, its store and the callback for ordering again. Waiting,
 * failure and an empty history all appear in the place of the empty list.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { Basket, Store } from "platform-client";
import { FlatList, type TextStyle, View, type ViewStyle } from "react-native";
import { TranslationView } from "velmora-ui";
import { PlainViewModel } from "../Common/Helpers/PlainViewModel";
import { Icon } from "../Common/Pictures/Icon";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { kitText } from "../Common/Registries/kitText";
import { VersionHelper } from "../Common/Registries/VersionHelper";
import { NoResultsView } from "../Common/Widgets/NoResultsView";
import { PageHeaderView } from "../Common/Widgets/PageHeaderView";
import { WaitingView } from "../Common/Widgets/WaitingView";
import { isListed } from "./pastOrders";

interface OrderHistoryProps {
  /** In the order in which they are shown; none until they have come. */
  baskets?: Basket[];
  /** They will not come. */
  hasFailed?: boolean;
  /**
   * Searched by id for the store of an order; their sequence does not matter.
   */
  stores: Store[];
  orderAgain: (basket: Basket) => void;
  withHeader?: boolean;
  onBackPress?: () => void;
  /**
   * Set by the owner, who has to turn it off again when the refresh has ended.
   */
  isRefreshing: boolean;
  onRefresh: () => void;
  /** Left free under the last card, for what floats there. */
  roomBelow?: number;
}

/** The cards of the orders that were placed. */
export class OrderHistoryView extends ContentView<
  OrderHistoryProps,
  object,
  OrderHistoryViewModel,
  OrderHistoryViewStyle
> {
  constructor(props: OrderHistoryProps) {
    super(props);
    this.bind(new OrderHistoryViewModel(this), new OrderHistoryViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { baskets, stores, orderAgain, withHeader, onBackPress, isRefreshing, roomBelow } = this.props;
    // Gives undefined when the order's store is not among those supplied, so the card has to do
    // without one.
    const storeOf = ({ storeId }: Basket) => stores.find(({ id }) => id === storeId);
    return (
      <View style={style.page}>
        {withHeader && <PageHeaderView back translation="order.history.header.title" onPress={onBackPress} />}
        <FlatList
          data={baskets?.filter(isListed)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => VersionHelper.getBasketItem(item, storeOf(item), orderAgain)}
          ListEmptyComponent={this.empty()}
          refreshing={isRefreshing}
          onRefresh={binding.refresh}
          contentContainerStyle={[style.list, { paddingBottom: roomBelow ?? 20 }]}
        />
      </View>
    );
  }

  /**
   * The order of the checks matters. After a failure the baskets may be missing as well, and
   * testing them first would show waiting forever. An array that is empty, or holds no listed
   * order, passes both checks and gets the picture with its text.
   */
  private empty() {
    const { style } = this;
    const { baskets, hasFailed } = this.props;
    if (hasFailed) return <NoResultsView translation="generic.error" />;
    if (!baskets) return <WaitingView />;
    return (
      <View style={style.empty}>
        <Icon of={ImageConstants.ORDER_HISTORY_NO_ELEMENT} size={160} />
        <TranslationView style={style.emptyText}>order.history.description</TranslationView>
      </View>
    );
  }
}

/**
 * The callback is looked up in the props at the moment of the pull, so a new onRefresh from the
 * owner takes effect while the function given to the list stays the same.
 */
class OrderHistoryViewModel extends PlainViewModel<OrderHistoryProps> {
  refresh = () => this.props().onRefresh();
}

class OrderHistoryViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1 };
  /**
   * Growing lets the content fill the list's height when there are no cards; without it the empty
   * message could not be centred on the page.
   */
  list: ViewStyle = { flexGrow: 1, paddingTop: 8 };
  empty: ViewStyle = { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 30 };
  emptyText: TextStyle = { ...kitText("REGULAR", 22), textAlign: "center" };
}
