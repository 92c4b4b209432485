/*
 * Lays out the page of the stores: the header, the map with its search row and buttons, the list
 * that can cover the map, and the sheet of the chosen store. Everything shown follows from the one
 * state declared here, which the view model changes. Map, search results and list all lead to the
 * same chooseStore, which closes list and results, raises the pin and the sheet, and flies the
 * camera there. The map stays mounted under the list, because that flight needs its handle.
 */
import { WithInsets } from "device/safeArea";
import { ContentView, type Position } from "framework";
import { ResponsiveHelper, type Store } from "platform-client";
import { Animated, Pressable, StyleSheet, View } from "react-native";
import { BackConstants } from "../../Common/Registries/BackConstants";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { TabbarHelper } from "../../Common/Tabbar/TabbarHelper";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { Sheet } from "../../Common/Widgets/lazySheet";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { StoreDetailsView } from "../details/StoreDetailsView";
import { StoreDistanceHelper } from "../StoreDistanceHelper";
import { StoreListView } from "../search/StoreListView";
import { StoreSearchView } from "../search/StoreSearchView";
import { SwitchFace, switchPlace } from "../search/SwitchFace";
import { ExpandingButtonView } from "./ExpandingButtonView";
import { LocateMeButton } from "./LocateMeButton";
import { StoreMap } from "./StoreMap";
import { StoresViewModel } from "./StoresViewModel";
import { StoresViewStyle } from "./StoresViewStyle";

export interface StoresState {
  /**
   * Empty until the stores have been read.
   */
  stores: Store[];
  /** The results of the search, while they are open. */
  filtredStores?: Store[];
  /**
   * Absent until a position could be read. The distances in the results, the list and the sheet
   * depend on it.
   */
  userPosition?: Position;
  showUserPosition: boolean;
  /**
   * Set once the user has been located, and dropped as soon as a store is chosen or the view is
   * moved, so that the map does not pull back to the user.
   */
  followUserPosition: boolean;
  /**
   * A change of this starts the slide of the button: in when it turns true, out when it turns
   * false.
   */
  isLocateMeShown: boolean;
  /** The store of the sheet, and the id of the raised pin: -1 for none. */
  selectedMarker?: Store;
  /**
   * Kept apart from the store of the sheet: a new search lowers the pin by setting -1 but leaves
   * that store in place.
   */
  selectedPin: number;
  /**
   * Choosing a store raises the sheet; a press on the map, a search, or the sheet's own way down
   * lowers it.
   */
  isSheetUp: boolean;
  /** The button to the list. */
  indicatorMapDisplayed: boolean;
  showList: boolean;
}

/**
 * The heights at which the sheet can rest, from the lowest to the full one.
 */
const SNAP_POINTS = ["40%", "80%", "100%"];

/** The stores on a map, with a search, a list, and a sheet for the chosen one. */
export class StoresView extends ContentView<object, StoresState, StoresViewModel, StoresViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new StoresViewModel(this), new StoresViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { stores, userPosition, showList } = this.state;
    // While the list covers the map, the map is hidden from screen readers and takes no focus.
    // When the list is closed this is false, and spreading false adds no props.
    const covered = showList && { "aria-hidden": true, inert: true };
    return (
      <View style={style.page}>
        <View style={style.layer}>
          <PageHeaderView
            translation="stores.title"
            // Without the tabs, nothing else leads out of the map on a phone that has no back button.
            back={BackConstants.STORES || !TabbarHelper.isSet()}
            onPress={() => binding.navigateToPrevious()}
          />
          <View style={style.layer}>
            <View style={style.layer} {...covered}>
              {this.map()}
            </View>
            {showList && (
              <StoreListView
                stores={stores}
                userPosition={userPosition}
                onPressItem={binding.chooseStore}
                closeList={() => binding.setField({ showList: false })}
              />
            )}
          </View>
        </View>
        {this.sheet()}
      </View>
    );
  }

  /**
   * The order of the children decides who gets a press. The invisible surface that closes the
   * results lies over the map but under the search row, so a press beside the results closes them
   * while the field and the rows still work. The list button grows inside a layer that clips,
   * which leaves the page header uncovered.
   */
  private map() {
    const { binding, style } = this;
    const { stores, filtredStores, selectedPin, showUserPosition, followUserPosition } = this.state;
    return (
      <>
        <View style={style.layer}>
          <StoreMap
            map={binding.map}
            stores={stores}
            selectedPin={selectedPin}
            showsUser={showUserPosition}
            followsUser={followUserPosition}
            nameOfCluster={(count) => `${count} ${binding.translate("stores.title")}`}
            onPressStore={binding.chooseStore}
            onPress={binding.onPressMap}
            onMove={binding.onMoveMap}
          />
        </View>
        <View style={style.border}>
          <HeaderBorder />
        </View>
        {filtredStores && (
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={binding.closeResults}
            style={StyleSheet.absoluteFill}
          />
        )}
        {this.searchRow()}
        {this.state.indicatorMapDisplayed && (
          <ExpandingButtonView
            backgroundColor={ColorConstants.BACKGROUND_APP_COLOR}
            onPress={binding.openList}
            style={switchPlace}
          >
            <SwitchFace image={ImageConstants.LIST_IMAGE} text="stores.list" />
          </ExpandingButtonView>
        )}
      </>
    );
  }

  private searchRow() {
    const { binding, style } = this;
    const { filtredStores, userPosition, isLocateMeShown } = this.state;
    // Turns the offset into a shift to the right: 0 leaves the button in place, 0.5 moves it by
    // 50, and 1 by 100. That is more than its width of 46 and the margin of 20 together, so it
    // ends up beyond the edge.
    const translateX = binding.locateMeOffset.interpolate({ inputRange: [0, 1], outputRange: [0, 100] });
    // The shifted button is still mounted, so it has to be taken from screen readers and the focus
    // as well.
    const away = !isLocateMeShown && { "aria-hidden": true, inert: true };
    return (
      <View style={style.search}>
        <StoreSearchView
          shouldShowResult
          filteredStores={filtredStores}
          userPosition={userPosition}
          widthResearch={ResponsiveHelper.widthScreen - 40}
          onChangeText={binding.search}
          onPressResult={binding.chooseStore}
        >
          <Animated.View style={{ transform: [{ translateX }] }} {...away}>
            <LocateMeButton onPress={() => binding.locate()} />
          </Animated.View>
        </StoreSearchView>
      </View>
    );
  }

  /**
   * Drawn after the layer that holds header and map, so the sheet can rise over both. It stays
   * mounted while it is down and is moved by isUp alone.
   */
  private sheet() {
    // The store remains in the state when the sheet goes down, so its details do not vanish during
    // the slide. The key on the details makes them start afresh for another store instead of
    // carrying over what belonged to the last one.
    const { selectedMarker: store, userPosition, isSheetUp } = this.state;
    return (
      <WithInsets>
        {(insets) => (
          <Sheet
            isUp={isSheetUp}
            onDown={this.binding.onSheetDown}
            snapPoints={SNAP_POINTS}
            topInset={insets?.top}
            backgroundColor={ColorConstants.BG_STORE}
            name={store?.title}
          >
            {store && (
              <StoreDetailsView
                key={store.id}
                store={store}
                distance={StoreDistanceHelper.distanceText(store, userPosition)}
              />
            )}
          </Sheet>
        )}
      </WithInsets>
    );
  }
}
