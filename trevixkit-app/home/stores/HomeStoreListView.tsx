/*
 * Shows the stores as a horizontal row of cards under a header whose button opens the map. Once
 * mounted, the view model asks the device for a position and keeps it in the state. From then on
 * render gets a sorted list from getStores and a distance for a card from distanceTo. The stores
 * themselves stay in the props, so a newer list from the parent is sorted by the position already
 * held.
 */
import { readPosition } from "device/position";
import { ContentView, ContentViewModel, type Position } from "framework";
import type { OrderTypes, Store } from "platform-client";
import { FlatList, StyleSheet, View } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { FunctionConstants } from "../../Common/Registries/FunctionConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { EmptyViewStyle } from "../../Common/Widgets/EmptyViewStyle";
import { StoreDistanceHelper } from "../../stores/StoreDistanceHelper";
import { BlockHeader } from "../blocks/BlockHeader";
import { StoreCardView } from "./StoreCardView";

interface HomeStoreListProps {
  /** Translated already. */
  title?: string;
  data: Store[];
  onPressItem: (orderType: OrderTypes, store: Store) => void;
}

interface HomeStoreListState {
  userposition?: { coords: Position };
}

/** The block of the stores, the nearest first. */
export class HomeStoreListView extends ContentView<
  HomeStoreListProps,
  HomeStoreListState,
  HomeStoreListViewModel,
  EmptyViewStyle
> {
  constructor(props: HomeStoreListProps) {
    super(props);
    this.bind(new HomeStoreListViewModel(this), new EmptyViewStyle(this));
  }

  render() {
    const { binding } = this;
    const { title, onPressItem } = this.props;
    return (
      <View>
        <BlockHeader
          title={title}
          buttonText={binding.translate("stores.map")}
          picture={<Icon of={ImageConstants.MAP_IMAGE} size={22} />}
          onPressSeeAll={FunctionConstants.NAVIGATE_TO_MAP}
        />
        <FlatList
          horizontal
          data={binding.getStores()}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <StoreCardView
              store={item}
              distance={binding.distanceTo(item)}
              onPressItem={(orderType) => onPressItem(orderType, item)}
            />
          )}
          initialNumToRender={3}
          maxToRenderPerBatch={5}
          windowSize={5}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </View>
    );
  }
}

class HomeStoreListViewModel extends ContentViewModel<HomeStoreListProps, HomeStoreListState> {
  constructor(view: HomeStoreListView) {
    super(view);
    this.initialState({});
  }

  /** Without a position the stores keep their order. */
  async componentDidMount() {
    // A failed read becomes undefined instead of a rejection: the state stays empty, and the cards
    // get no distance.
    const coords = await readPosition().catch(() => undefined);
    // The answer may come after the view has gone, so the state is set only while it is mounted.
    if (coords && this.isMounted) this.setField({ userposition: { coords } });
  }

  /** From the latest list: the first one may be the stored copy, with yesterday's "open". */
  getStores() {
    const { userposition } = this.state();
    const { data } = this.props();
    // The copy keeps the parent's array as it was, even if the sorting works in place.
    return userposition ? StoreDistanceHelper.sortStores(userposition, [...data]) : data;
  }

  distanceTo(store: Store) {
    const { userposition } = this.state();
    const metres = userposition && StoreDistanceHelper.metresTo(store, userposition.coords);
    // A result of Number.MAX_VALUE is no distance to print. As undefined it makes StoreCardView
    // leave the text out, while a distance of 0 metres is still shown.
    return metres === Number.MAX_VALUE ? undefined : metres;
  }
}

const styles = StyleSheet.create({ row: { gap: 12, paddingHorizontal: 20, paddingVertical: 10 } });
