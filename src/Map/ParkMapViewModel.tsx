import type { MapHandle, MapPin, MapRegion } from "device/map";
import { canBePlaced } from "device/map/pins";
import { type Position, readPosition } from "device/position";
import { Application, type ContentView, ContentViewModel, Managers } from "framework";
import { createRef } from "react";
import { Animated, Easing, type EasingFunction, Keyboard, Platform } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { AnimalDetailsPopUp } from "../Animals/AnimalDetailsPopUp";
import { type DetailedPlace, ItemDetailsPopUp } from "../Common/Components/ItemDetailsPopUp";
import { ParkDistanceHelper } from "../Common/ParkDistanceHelper";
import { readList, searchByName } from "../Common/parkLists";
import { StorageKeys } from "../Common/StorageKeys";
import { showSheet } from "../Common/showSheet";
import { contentLanguage, setTexts } from "../Services/contentLanguage";
import type { Animal } from "../Services/records";
import {
  type FilterKind,
  filterMarkers,
  flags,
  type MapFilters,
  type MapMarker,
  type MapRecord,
  storedLists,
  toMarker,
} from "./markers";
import { PlacesListView } from "./PlacesListView";
import { isOffThePark } from "./parkMap";
import { placeKinds } from "./placeKinds";

export interface ParkMapState extends MapFilters {
  markers: MapMarker[];
  selectedFilter: FilterKind;
  /** The filter panel is open. */
  showFilters: boolean;
  isOverlayShown: boolean;
  searchValue: string;
  searchedElements: MapRecord[];
  /** These four run from 0 to 1: the map or its list, the labels' colours, the switch's lift, the search. */
  animation: Animated.Value;
  colorAnim: Animated.Value;
  switchHeight: Animated.Value;
  searchHeight: Animated.Value;
}

const PIN = { width: 46, height: 52 };
/** The place shown alone stands a little below the middle, so that its pin has room. */
const BELOW_THE_MIDDLE = 0.00028;

const resolve: Application["resolve"] = (key) => Application.current.resolve(key);

export class ParkMapViewModel extends ContentViewModel<object, ParkMapState> {
  readonly map = createRef<MapHandle>();
  /** A kind of places: the page then opens with its list. */
  readonly showList = this.parameters() ?? "";

  /** All that was loaded: each marker beside its record. The state may lag behind when lists follow quickly. */
  private allMarkers: MapMarker[] = [];
  private allElements: MapRecord[] = [];
  /** What a details sheet has handed over last. */
  private alone: MapRecord[] = [];
  private markers: MapMarker[] = [];
  private loads = 0;
  private position?: Promise<Position | undefined>;
  private language = contentLanguage();

  constructor(view: ContentView<object, ParkMapState>) {
    super(view);
    this.initialState({
      markers: [],
      selectedFilter: "animal",
      showFilters: false,
      isOverlayShown: false,
      searchValue: "",
      searchedElements: [],
      showAnimals: true,
      showRestaurants: false,
      showAnimations: false,
      showPMR: false,
      showToilets: false,
      animation: new Animated.Value(0),
      colorAnim: new Animated.Value(0),
      switchHeight: new Animated.Value(0),
      searchHeight: new Animated.Value(0),
    });
  }

  async componentDidMount() {
    // Asked once. Later, while the map follows a visitor who stands still, a browser may not answer.
    this.position = readPosition().catch(() => undefined);
    if (this.showList) this.animate(1);
    const item = await this.takeItemToSee();
    if (item) {
      this.allElements.push(item);
      this.handleGetPins([item], "param");
    } else this.loadAllPins();
  }

  /** Each drawing may follow a press on "see on the map" in a sheet over this very page. */
  async componentDidUpdate() {
    this.followLanguage();
    const item = await this.takeItemToSee();
    if (!item) return;
    this.animate(0);
    this.showSearchOverlay(0);
    this.handleGetPins([item], "param");
  }

  OnBackAndroidPressed() {
    this.showSearchOverlay(0);
    return true;
  }

  /** On Android and in a browser the map keeps to the park by itself. */
  onRegionChange(region: MapRegion) {
    if (Platform.OS === "ios" && isOffThePark(region)) this.map.current?.animateCamera({ altitude: 1000 });
  }

  /** 0 shows the map, 1 the list. */
  animate(mode: 0 | 1) {
    const { animation, switchHeight, colorAnim } = this.state();
    const easing = Easing.out(Easing.cubic);
    Animated.parallel([
      move(animation, mode, easing),
      move(switchHeight, mode, easing),
      Animated.timing(colorAnim, {
        toValue: mode,
        duration: 800,
        easing: Easing.out(Easing.circle),
        useNativeDriver: false,
      }),
    ]).start();
  }

  /** 1 opens the search, 0 closes it. */
  showSearchOverlay(value: 0 | 1) {
    Keyboard.dismiss();
    move(this.state().searchHeight, value, Easing.out(Easing.cubic)).start();
    this.setField({ isOverlayShown: value !== 0 });
  }

  navigateToListView() {
    showSheet(<PlacesListView module={this.props().module} />);
  }

  /** Begins anew. A load that still waits for its lists ends there. */
  loadAllPins() {
    this.loads += 1;
    const load = this.loads;
    const isWanted = () => this.isMounted && load === this.loads;
    this.allMarkers = [];
    this.allElements = [];
    for (const [key, kind] of storedLists) {
      readList<MapRecord>(key, isWanted).then((records) => records && this.handleGetPins(records, kind));
    }
  }

  /** "point" takes each record's own kind; "param" shows the one record alone. */
  handleGetPins(records: MapRecord[], kind: (typeof storedLists)[number][1] | "param") {
    if (kind === "param") {
      this.loads += 1;
      this.alone = records;
      this.markers = records.map((record) => toMarker(record, kind));
      this.setField({ markers: this.markers });
      this.lookAt(this.markers[0]);
      return;
    }
    for (const record of records) record.category = kind === "point" ? record.Category : kind;
    const markers = records.map((record) => toMarker(record, record.category ?? ""));
    this.allMarkers = [...this.allMarkers, ...markers];
    this.allElements = [...this.allElements, ...records];
    this.markers = [...this.markers, ...filterMarkers(markers, this.state())];
    this.setField({ markers: this.markers });
    this.search(this.state().searchValue);
    this.addDistances(records);
  }

  showFilters() {
    const [marker, ...others] = this.markers;
    const isAlone = marker?.category === "param" && others.length === 0;
    if (isAlone || this.allMarkers.length === 0) this.loadAllPins();
    this.setField({ showFilters: !this.state().showFilters });
  }

  filterPins(kind: FilterKind) {
    const flag = flags[kind];
    const isOn = !this.state()[flag];
    this.markers = filterMarkers(this.allMarkers, { ...this.state(), [flag]: isOn });
    this.setField({ [flag]: isOn, selectedFilter: kind, markers: this.markers });
  }

  navigateToDetails({ slug }: MapMarker) {
    this.showDetails(this.allElements.find(({ Slug }) => Slug === slug));
  }

  navigateToDetailsFromSearch(record: MapRecord) {
    Keyboard.dismiss();
    this.showDetails(record);
  }

  handleTextChanged(searchValue: string) {
    this.setField({ searchValue });
    this.search(searchValue);
  }

  /** The markers as the map takes them. */
  pins(): MapPin[] {
    const records = [...this.alone, ...this.allElements];
    const names = new Map(records.map(({ Slug, Name }) => [Slug, Name?.Text]));
    return this.state().markers.map((marker) => ({
      id: `${marker.category}/${marker.slug}`,
      coordinate: marker.latlng,
      name: names.get(marker.slug) ?? this.nameOfKind(marker.category) ?? "",
      image: marker.image,
      ...PIN,
      isRaised: marker.category === "param",
      onPress: () => this.navigateToDetails(marker),
    }));
  }

  private nameOfKind(category: string) {
    if (category === "WC" || category === "NOACCES") return this.translate(placeKinds[category].title);
  }

  /** What a details sheet handed over. Nobody else may find it afterwards. */
  private async takeItemToSee() {
    const storage = resolve(Managers.STORAGE_MANAGER);
    const item = await storage.fetch<MapRecord>(StorageKeys.ITEM_SEE_ON_MAP);
    if (!item || !this.isMounted) return undefined;
    storage.store(StorageKeys.ITEM_SEE_ON_MAP, null);
    setTexts([item]);
    return item;
  }

  private lookAt({ latlng }: MapMarker) {
    const { latitude, longitude } = latlng;
    if (!canBePlaced(latlng)) return;
    this.map.current?.animateCamera({ center: { latitude: latitude - BELOW_THE_MIDDLE, longitude } });
  }

  private showDetails(record?: MapRecord) {
    const category = record?.category;
    if (!category || category === "NOACCES" || category === "WC") return;
    if (category === "animal") showSheet(<AnimalDetailsPopUp animal={record as Animal} />);
    else showSheet(<ItemDetailsPopUp element={record as DetailedPlace} />);
  }

  private search(text: string) {
    this.setField({ searchedElements: searchByName(this.allElements, text) });
  }

  /** The position may come late, in the middle of a search. */
  private async addDistances(records: MapRecord[]) {
    const position = await this.position;
    if (!position || !this.isMounted) return;
    for (const record of records) {
      const kilometres = ParkDistanceHelper.kilometresFrom(position, record);
      record.distanceFromPosition = kilometres && `${kilometres}km`;
    }
    this.search(this.state().searchValue);
  }

  private followLanguage() {
    const language = contentLanguage();
    if (language === this.language) return;
    this.language = language;
    for (const record of [...this.alone, ...this.allElements])
      setTexts([record], record.category === "restaurant");
    this.search(this.state().searchValue);
  }
}

const move = (value: Animated.Value, toValue: 0 | 1, easing: EasingFunction) =>
  Animated.timing(value, { toValue, duration: 400, easing, useNativeDriver: onNativeDriver });
