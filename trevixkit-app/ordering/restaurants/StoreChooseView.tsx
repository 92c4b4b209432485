/*
 * Shows a search bar above either two short lists, the closest and the favourite stores, or one
 * scrolling list of all stores. `showAllStore` in the state picks the form, and the search field,
 * its icon and the page parameters can all set it. Typed text and the chosen filter live in the
 * state too, and the view model works out each list afresh from them and from the props at every
 * render. A press on a row in any of the lists ends in the same handler.
 */
import { ContentView, type Position } from "framework";
import type { OrderTypes, Store } from "platform-client";
import { Pressable, StyleSheet, TextInput, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { StoreChooseListView } from "./StoreChooseListView";
import { StoreChooseViewModel } from "./StoreChooseViewModel";
import { StoreChooseViewStyle } from "./StoreChooseViewStyle";

export interface StoreChooseProps {
  /** Those that take orders, sorted. */
  stores: Store[];
  /** They are still to come. */
  isWaiting: boolean;
  /**
   * Undefined as long as the position is not known; it is just handed on to the rows.
   */
  userPosition?: Position;
  /** A coupon's, for the order-type page. */
  orderTypesIds?: OrderTypes[];
  /**
   * Goes to the order-type page with `category` and `orderTypesIds`, and so only when no filter
   * has settled the order type.
   */
  couponId?: number;
  category?: string;
  notifyLoading: (isLoading: boolean) => void;
  /**
   * Called before this view's own state changes, and only when the value differs from the current
   * one.
   */
  handleShowAllStore: (showsAll: boolean) => void;
  /** Left free under the last store, for what floats there. */
  roomBelow: number;
}

export interface StoreChooseState {
  /**
   * Starts as true when the page was opened with an order type.
   */
  showAllStore: boolean;
  searchTxt: string;
  /**
   * Leaving the list of all stores clears this and `searchTxt`.
   */
  filterType?: OrderTypes;
}

/** The nearest stores and the favourites; or, from a press in the search field on, all of them. */
export class StoreChooseView extends ContentView<
  StoreChooseProps,
  StoreChooseState,
  StoreChooseViewModel,
  StoreChooseViewStyle
> {
  constructor(props: StoreChooseProps & { module?: string }) {
    super(props);
    this.bind(new StoreChooseViewModel(this), new StoreChooseViewStyle(this));
  }

  /**
   * The search bar keeps its place among the children in both forms, because the hidden heading
   * still leaves a `false` in its slot. React therefore keeps the same `TextInput`, and focus and
   * keyboard survive the switch. Filling the parent gives the scrolling list its bounded height;
   * the short lists grow with the page and get `roomBelow` as padding instead.
   */
  render() {
    const { binding, style } = this;
    const { showAllStore, filterType } = this.state;
    const { isWaiting, userPosition, roomBelow } = this.props;
    const rows = { userPosition, onPressItem: binding.handleClickOnStore };
    return (
      <View style={[style.container, showAllStore && StyleSheet.absoluteFill]}>
        {!showAllStore && (
          <View role="heading">
            <TranslationView style={style.title}>storechoose.title</TranslationView>
          </View>
        )}
        {this.searchBar()}
        {showAllStore ? (
          <StoreChooseListView
            {...rows}
            title="storechoose.all.restaurant.title"
            stores={binding.getAllStore()}
            scrollEnable
            showImage
            showFilter
            filterType={filterType}
            onChangeFilter={binding.onPressChangeFilter}
            roomBelow={roomBelow}
          />
        ) : (
          <View style={{ paddingBottom: roomBelow }}>
            <StoreChooseListView
              {...rows}
              title="storechoose.closest.restaurant.title"
              stores={binding.getClosestOpenStores()}
              isWaiting={isWaiting}
            />
            <StoreChooseListView
              {...rows}
              title="storechoose.favourite.restaurant.title"
              stores={binding.getFavoriteStores()}
            />
          </View>
        )}
      </View>
    );
  }

  /**
   * The icon opens the list of all stores or, as an arrow, leaves it. Focusing the field opens it
   * too. When the icon opens the list, the view model focuses the field, which calls the handler
   * once more; that second call ends at once as nothing changes. `submitBehavior` keeps the focus
   * on the enter key, since the list already follows each letter.
   */
  private searchBar() {
    const { binding, style } = this;
    const { showAllStore, searchTxt } = this.state;
    const placeholder = binding.translate("ordering.search.placeholder");
    return (
      <View style={style.search}>
        <Pressable
          role="button"
          aria-label={binding.translate(showAllStore ? "back" : "research.start")}
          onPress={() => binding.handleShowAllStore(!showAllStore)}
          style={style.icon}
        >
          <Icon of={showAllStore ? ImageConstants.ARROW_BACK_IMAGE : ImageConstants.SEARCH_IMAGE} size={20} />
        </Pressable>
        <TextInput
          ref={binding.field}
          role="searchbox"
          aria-label={placeholder}
          placeholder={placeholder}
          placeholderTextColor="#6B6B6B"
          value={searchTxt}
          onChangeText={(text) => binding.setField({ searchTxt: text })}
          onFocus={() => binding.handleShowAllStore(true)}
          submitBehavior="submit"
          autoCorrect={false}
          allowFontScaling={false}
          style={style.field}
        />
      </View>
    );
  }
}
