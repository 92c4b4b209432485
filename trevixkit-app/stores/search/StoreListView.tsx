/*
 * Shows the stores as a searchable list that covers the map. The typed text is this view's only
 * state, and the rows are worked out from it and the owner's stores at each render, so stores that
 * arrive late are filtered at once. Choosing a store and going back to the map are both left to
 * the owner. The search here is separate from the one over the map.
 */
import { ContentView, ContentViewModel, ContentViewStyle, type Position } from "framework";
import type { Store } from "platform-client";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { AnimatedView } from "../../Common/Widgets/AnimatedView";
import { matchingStores } from "../storeFacts";
import { StoreRows } from "./StoreRows";
import { StoreSearchView } from "./StoreSearchView";
import { SwitchFace, switchPlace } from "./SwitchFace";

interface StoreListProps {
  stores: Store[];
  userPosition?: Position;
  onPressItem: (store: Store) => void;
  closeList: () => void;
}

interface StoreListState {
  /**
   * Undefined while nobody searches, and again once the cross has cleared the field.
   */
  text?: string;
}

/** The stores as a list, in the map's place. */
export class StoreListView extends ContentView<
  StoreListProps,
  StoreListState,
  StoreListViewModel,
  StoreListViewStyle
> {
  constructor(props: StoreListProps) {
    super(props);
    this.bind(new StoreListViewModel(this), new StoreListViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { userPosition, onPressItem, closeList } = this.props;
    // Goes to both the field and the rows. The field draws no drop-down of its own here, since it
    // is not asked to show results; the rows below take that part. The growing delays bring in the
    // field first, then the rows, then the button.
    const filtredStores = binding.getFiltredStores();
    return (
      <View style={style.overlay}>
        <AnimatedView side="left" delay={100} style={style.search}>
          <StoreSearchView
            filteredStores={filtredStores}
            onChangeText={(text) => binding.setField({ text })}
          />
        </AnimatedView>
        <AnimatedView side="left" delay={200} style={style.list}>
          <StoreRows
            stores={filtredStores}
            userPosition={userPosition}
            onPress={onPressItem}
            contentContainerStyle={style.rows}
          />
        </AnimatedView>
        <AnimatedView delay={400} style={switchPlace}>
          <Pressable role="button" onPress={() => closeList()}>
            <SwitchFace image={ImageConstants.MAP_IMAGE} text="stores.map" />
          </Pressable>
        </AnimatedView>
      </View>
    );
  }
}

class StoreListViewModel extends ContentViewModel<StoreListProps, StoreListState> {
  constructor(view: StoreListView) {
    super(view);
    this.initialState({});
  }

  /**
   * Only an undefined text gives the whole list. An empty string, left when the user deletes the
   * letters by hand, still goes through the matching.
   */
  getFiltredStores() {
    const { text } = this.state();
    return text === undefined ? this.props().stores : matchingStores(this.props().stores, text);
  }
}

/**
 * The overlay fills the layer it shares with the map and is opaque, so the map does not shine
 * through.
 */
class StoreListViewStyle extends ContentViewStyle {
  overlay: ViewStyle = {
    ...StyleSheet.absoluteFill,
    zIndex: 11,
    backgroundColor: ColorConstants.BACKGROUND_APP_COLOR,
  };
  search: ViewStyle = { padding: 20, paddingBottom: 10 };
  list: ViewStyle = { flex: 1 };
  /** The last row scrolls clear of the button. */
  rows: ViewStyle = { paddingHorizontal: 6, paddingBottom: 90 };
}
