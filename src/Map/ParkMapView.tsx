/*
 * Draws the park's map and the controls over it. The view model owns the state and all that
 * changes it; this view turns that state into layers and sends presses and typed text back. Two
 * flags, showFilters and isOverlayShown, decide which controls exist, while animated values move
 * the list, the search and the switch without a new drawing for each step. The pins are built from
 * the state's markers whenever the page is drawn.
 */
import { MapView } from "device/map";
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { Animated, FlatList, Pressable, Text, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { DistanceDrawing, FilterDrawing, SearchDrawing } from "../assets/drawings";
import { AppStyleManager } from "../Common/AppStyleManager";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { CloseButton, RoundButton } from "../Common/Components/RoundButton";
import { SearchOverlay } from "../Common/Components/SearchOverlay";
import { SlidingLayer } from "../Common/Components/SlidingLayer";
import { KindButton } from "./KindButton";
import { filterKinds, flags, type MapRecord } from "./markers";
import { type ParkMapState, ParkMapViewModel } from "./ParkMapViewModel";
import { ParkMapViewStyle, ROW_PITCH } from "./ParkMapViewStyle";
import { PlacesListView } from "./PlacesListView";
import { parkMap } from "./parkMap";
import { placeKinds } from "./placeKinds";

/** The park's map, with filters and a search over it, and the list of its places that slides over both. */
export class ParkMapView extends ContentView<object, ParkMapState, ParkMapViewModel, ParkMapViewStyle> {
  /**
   * The view model's constructor sets the initial state, with the animated values that render
   * reads, so it must be bound before the first drawing.
   */
  constructor(props: object) {
    super(props);
    this.bind(new ParkMapViewModel(this), new ParkMapViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { isOverlayShown, showFilters, animation } = this.state;
    // Later siblings lie on top: the list covers the map, the closed filters and the search, and
    // the switch stays above the list. The switch gives way to the open filters, which take the
    // whole row it stands in, and to the search.
    return (
      <View style={style.page}>
        <MapView
          {...parkMap}
          ref={binding.map}
          pins={binding.pins()}
          onRegionChange={(region) => binding.onRegionChange(region)}
        />
        {!isOverlayShown && this.filters()}
        {this.search()}
        <SlidingLayer position={animation} style={style.list}>
          <PlacesListView module={this.props.module} />
        </SlidingLayer>
        {!showFilters && !isOverlayShown && this.mapOrList()}
      </View>
    );
  }

  private filters() {
    const { binding, style } = this;
    // The same showFilters() opens and closes the panel. It also loads all places again if the map
    // shows one place alone or nothing has been loaded.
    if (!this.state.showFilters) {
      return (
        <View style={[style.filters, style.closedFilters]}>
          <View style={style.cell}>
            <RoundButton Icon={FilterDrawing} name="spoken.filter" onPress={() => binding.showFilters()} />
          </View>
          <View style={style.cell}>
            <RoundButton
              Icon={SearchDrawing}
              name="spoken.search"
              onPress={() => binding.showSearchOverlay(1)}
            />
          </View>
        </View>
      );
    }
    // flags gives the name of the state field for a kind. filterPins flips that same field, so a
    // button and its pins cannot disagree.
    return (
      <>
        <View style={style.closeFilters}>
          <CloseButton onPress={() => binding.showFilters()} />
        </View>
        <View style={style.filters}>
          {filterKinds.map((kind) => (
            <KindButton
              key={kind}
              kind={placeKinds[kind]}
              role="checkbox"
              isOn={this.state[flags[kind]]}
              style={style.cell}
              titleStyle={style.filterTitle}
              onPress={() => binding.filterPins(kind)}
            />
          ))}
        </View>
      </>
    );
  }

  private search() {
    const { binding, style } = this;
    const { searchHeight, searchValue, searchedElements } = this.state;
    // The overlay is drawn while closed too; searchHeight places it, and closing leaves the text
    // and the results in the state. getItemLayout spares the list measuring its rows: with a pitch
    // of 63 the row of index 2 starts at 126. Without "handled" the first tap on a result would
    // only close the keyboard.
    return (
      <SearchOverlay
        position={searchHeight}
        spare={170}
        value={searchValue}
        handleTextChanged={(text) => binding.handleTextChanged(text)}
        close={() => binding.showSearchOverlay(0)}
      >
        {searchedElements.length === 0 && (
          <TranslationView style={style.nothingFound}>noElements</TranslationView>
        )}
        <FlatList
          data={searchedElements}
          keyExtractor={({ Slug }) => Slug}
          renderItem={({ item }) => this.result(item)}
          getItemLayout={(_, index) => ({ length: ROW_PITCH, offset: ROW_PITCH * index, index })}
          windowSize={5}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={style.results}
        />
      </SearchOverlay>
    );
  }

  private result(record: MapRecord) {
    const { binding, style } = this;
    const { Name, PinImageUrl, distanceFromPosition } = record;
    // The full name is spoken, though the row shows the cropped one. The filter drops a distance
    // that is not known yet, so that no comma trails: "Owls, 2km" becomes "Owls".
    return (
      <Pressable
        role="button"
        aria-label={[Name?.Text, distanceFromPosition].filter(Boolean).join(", ")}
        onPress={() => binding.navigateToDetailsFromSearch(record)}
        style={({ pressed }) => [style.result, pressed && style.pressedResult]}
      >
        <Picture source={PinImageUrl} style={style.resultPin} contentFit="contain" />
        <Text style={style.resultName} numberOfLines={1}>
          {Name?.TextCrop}
        </Text>
        {distanceFromPosition && (
          <View style={style.distance}>
            <DistanceDrawing width={18} height={18} fill="white" />
            <Text style={style.distanceText}>{distanceFromPosition}</Text>
          </View>
        )}
      </Pressable>
    );
  }

  /** Over the list too: it is the way back to the map. */
  private mapOrList() {
    const { binding, style } = this;
    // The colours have a value of their own because the others may run on the native driver, and a
    // value handed to that driver can no longer be animated from JavaScript.
    const { animation, switchHeight, colorAnim } = this.state;
    const { BASIC_FONT_COLOR } = AppStyleManager.current;
    // The knob is 70 wide and starts 5 from the left of a pill of 150. Moved by 70 it ends at 145,
    // which leaves the same 5 on the right.
    const knob = animation.interpolate({ inputRange: [0, 1], outputRange: [0, 70] });
    const lift = switchHeight.interpolate({ inputRange: [0, 1], outputRange: [0, -62] });
    const label = (text: string, mode: 0 | 1) => {
      // The label under the knob is white. With the map shown, at 0, that is mode 0; on the way to
      // 1 the two labels exchange their colours.
      const outputRange = mode ? [BASIC_FONT_COLOR, "white"] : ["white", BASIC_FONT_COLOR];
      return (
        <Pressable role="button" hitSlop={12} style={style.label} onPress={() => binding.animate(mode)}>
          <Animated.Text
            style={[style.labelText, { color: colorAnim.interpolate({ inputRange: [0, 1], outputRange }) }]}
            allowFontScaling={false}
          >
            {binding.translate(text)}
          </Animated.Text>
        </Pressable>
      );
    };
    return (
      <Animated.View style={[style.switch, { transform: [{ translateY: lift }] }]}>
        <View style={style.pill}>
          <Animated.View style={[style.knob, { transform: [{ translateX: knob }] }]}>
            <ParkGradient style={style.knobColour} />
          </Animated.View>
          {label("map.filter.map", 0)}
          {label("map.filter.list", 1)}
        </View>
      </Animated.View>
    );
  }
}
