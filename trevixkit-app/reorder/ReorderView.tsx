/*
 * Lists the orders placed before and lets one of them be ordered again. The view keeps no logic of
 * its own: OrderHistoryView draws the stores, baskets and failure flag that ReorderViewModel puts
 * into the state, and its callbacks lead straight back to functions of that view model. While a
 * repeat order is being prepared, an overlay is drawn after the list and so lies on top of it.
 */
import { ContentView, ContentViewStyle } from "framework";
import type { Basket, Store } from "platform-client";
import { View, type ViewStyle } from "react-native";
import { ColorConstants } from "../Common/Registries/ColorConstants";
import { LoadingOverlay } from "../Common/Widgets/LoadingOverlay";
import { PageHeaderView } from "../Common/Widgets/PageHeaderView";
import { OrderHistoryView } from "./OrderHistoryView";
import { ReorderViewModel } from "./ReorderViewModel";

export interface ReorderState {
  stores: Store[];
  /** None until they have come. */
  baskets?: Basket[];
  /**
   * True only when a read of the baskets failed with no list held; a failed refresh keeps the old
   * list and leaves this false.
   */
  hasFailed: boolean;
  isLoading: boolean;
}

/** What the member has ordered before. */
export class ReorderView extends ContentView<object, ReorderState, ReorderViewModel, ReorderViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new ReorderViewModel(this), new ReorderViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { stores, baskets, hasFailed, isLoading } = this.state;
    return (
      <View style={style.page}>
        <View style={style.underVeil}>
          <PageHeaderView translation="reorder.title" />
          <OrderHistoryView
            baskets={baskets}
            hasFailed={hasFailed}
            stores={stores}
            orderAgain={binding.orderAgain}
            isRefreshing={false}
            onRefresh={binding.readBaskets}
          />
        </View>
        {isLoading && <LoadingOverlay />}
      </View>
    );
  }
}

class ReorderViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, overflow: "hidden", backgroundColor: ColorConstants.BACKGROUND_APP_COLOR };
  /** Keeps the header's own height among the layers in here. */
  underVeil: ViewStyle = { flex: 1, zIndex: 0 };
}
