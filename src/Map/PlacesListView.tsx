/*
 * Shows the places of one tab as a scrolling list, with a search bar when the state asks for it
 * and the tabs at the bottom. The view model supplies the elements, the loading flag and the
 * chosen tab; presses on a place or a tab and typed text go back to it, and the view draws what
 * the state then holds. The map page embeds this view as a layer and can open it as a sheet as
 * well.
 */
import { Picture } from "device/picture";
import { ContentView } from "framework";
import { FlatList, Keyboard, Pressable, Text, View } from "react-native";
import { Shimmer } from "trevixkit-app";
import { DayDrawing, EveningDrawing, PositionDrawing } from "../assets/drawings";
import { ParkSettings } from "../Common/AppConfig";
import { AppStyleManager } from "../Common/AppStyleManager";
import { FloatingLabelInput } from "../Common/Components/FloatingLabelInput";
import { ParkGradient } from "../Common/Components/ParkGradient";
import { hoursText } from "../Common/openingHours";
import type { OpeningHour, Place } from "../Services/records";
import { KindButton } from "./KindButton";
import { type PlacesListState, PlacesListViewModel, type PlaceTab, placeTabs } from "./PlacesListViewModel";
import { PlacesListViewStyle } from "./PlacesListViewStyle";
import { placeKinds } from "./placeKinds";

/**
 * The hour from which an opening time gets the evening drawing.
 */
const EVENING = 17;

/**
 * Object.keys returns plain strings, hence the cast. The order of the keys in placeTabs is the
 * order of the tabs on the page.
 */
const tabs = Object.keys(placeTabs) as PlaceTab[];

/** The restaurants, shows or shops: a page of its own, and the layer that slides over the map. */
export class PlacesListView extends ContentView<
  object,
  PlacesListState,
  PlacesListViewModel,
  PlacesListViewStyle
> {
  /**
   * The view model and the styles must be bound before the first drawing, since render reads both
   * the state and the styles.
   */
  constructor(props: object) {
    super(props);
    this.bind(new PlacesListViewModel(this), new PlacesListViewStyle(this));
  }

  render() {
    const { style } = this;
    const { elements, isLoading, displaySearchBar } = this.state;
    // Only the list gives way to the three placeholders. The search bar and the tabs are outside
    // that choice, so another tab can be pressed while places are still loading. Both come after
    // the list and therefore lie over it where they overlap.
    return (
      <View style={style.page}>
        <Picture source={`${ParkSettings.pictureHost}/backdrop/paper.webp`} style={style.background} />
        {isLoading ? (
          <View style={style.placeholders}>
            {[1, 2, 3].map((bar) => (
              <Shimmer key={bar} style={style.placeholder} />
            ))}
          </View>
        ) : (
          <FlatList
            data={elements}
            keyExtractor={({ Slug }) => Slug}
            renderItem={({ item }) => this.place(item)}
            windowSize={7}
            contentContainerStyle={style.list}
          />
        )}
        {displaySearchBar && this.searchBar()}
        {this.footer()}
      </View>
    );
  }

  private place(place: Place) {
    const { binding, style } = this;
    // Name, hours and distance may each be missing: without hours the slots stay empty, and
    // without a distance its whole block is left out.
    const { Name, ListImageUrl, OpeningHours, distanceFromPosition } = place;
    return (
      <Pressable
        role="button"
        onPress={() => binding.navigateToDetails(place)}
        style={({ pressed }) => [style.place, pressed && style.pressedPlace]}
      >
        <Picture source={ListImageUrl} style={style.picture} contentFit="cover" />
        <View style={style.about}>
          <Text style={style.name}>{Name?.Text}</Text>
          <View style={style.details}>
            <View style={style.slots}>{OpeningHours?.map((slot) => this.hours(slot))}</View>
            {distanceFromPosition && (
              <View style={style.distance}>
                <PositionDrawing width={20} height={20} fill={AppStyleManager.current.PRIMARY_COLOR} />
                <Text style={style.distanceText}>{distanceFromPosition} km</Text>
              </View>
            )}
          </View>
        </View>
      </Pressable>
    );
  }

  private hours(slot: OpeningHour) {
    const { binding, style } = this;
    // parseInt reads the leading digits alone: "16:45" gives 16 and the day drawing, "17:00" gives
    // 17 and the evening one. A text that begins with no number gives NaN, which is not below 17,
    // so it gets the evening drawing too.
    const Icon = Number.parseInt(slot.StartHour, 10) < EVENING ? DayDrawing : EveningDrawing;
    // Start and end together make the key, so the slots of one place must differ in at least one
    // of them.
    return (
      <View key={`${slot.StartHour} ${slot.EndHour}`} style={style.slot}>
        <Icon width={16} height={16} fill={AppStyleManager.current.PRIMARY_COLOR} />
        <Text style={style.hours}>{hoursText(slot, (key) => binding.translate(key))}</Text>
      </View>
    );
  }

  private searchBar() {
    const { binding, style } = this;
    // The text lives in the state: each change goes through handleTextChanged and comes back as
    // value. Submitting only closes the keyboard, as the view model has had the text by then.
    return (
      <View style={style.searchBar}>
        <FloatingLabelInput
          width={300}
          value={this.state.searchValue}
          placeholder={binding.translate("spoken.search")}
          returnKeyType="next"
          handleTextChanged={(text) => binding.handleTextChanged(text)}
          handleOnSubmit={() => Keyboard.dismiss()}
        />
      </View>
    );
  }

  private footer() {
    const { binding, style } = this;
    return (
      <View style={style.footer} role="tablist">
        {tabs.map((tab) => {
          // Exactly the tab that equals selectedFilter is lit and gets the bar. The drawing and
          // title come from placeKinds, which has "shop" where the tab is called "shops"; the
          // other tabs use their own name as the key.
          const isSelected = tab === this.state.selectedFilter;
          return (
            <View key={tab} style={style.tab}>
              <KindButton
                kind={placeKinds[tab === "shops" ? "shop" : tab]}
                role="tab"
                isOn={isSelected}
                titleStyle={style.tabTitle}
                onPress={() => binding.filterLists(tab)}
              />
              {isSelected && <ParkGradient style={style.bar} />}
            </View>
          );
        })}
      </View>
    );
  }
}
