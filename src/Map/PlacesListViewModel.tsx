/*
 * Feeds a list of restaurants, animations or shops, one tab at a time. Mounting or a press on a
 * tab runs `filterLists`, which empties the list, reads the records of that tab, shows them, then
 * asks for the position and redraws with distances. `allElements` keeps the full list that a
 * search filters. Its records are changed in place, so an empty `setField` follows to draw them
 * again.
 */
import { type Position, readPosition } from "device/position";
import { type ContentView, ContentViewModel } from "framework";
import { ItemDetailsPopUp } from "../Common/Components/ItemDetailsPopUp";
import { ParkDistanceHelper } from "../Common/ParkDistanceHelper";
import { readList, searchByName } from "../Common/parkLists";
import { StorageKeys } from "../Common/StorageKeys";
import { showSheet } from "../Common/showSheet";
import { contentLanguage, setTexts } from "../Services/contentLanguage";
import type { Place } from "../Services/records";

/** In the order of the tabs. */
export const placeTabs = {
  restaurant: StorageKeys.RESTOS,
  animation: StorageKeys.ANIMATIONS,
  shops: StorageKeys.SHOPS,
} as const;
export type PlaceTab = keyof typeof placeTabs;

export interface PlacesListState {
  elements: Place[];
  selectedFilter: PlaceTab;
  /** No list has arrived yet. */
  isLoading: boolean;
  displaySearchBar: boolean;
  searchValue: string;
}

export class PlacesListViewModel extends ContentViewModel<object, PlacesListState> {
  private allElements: Place[] = [];
  /** Each press on a tab asks anew. An answer for an earlier one comes to nothing. */
  private requests = 0;
  private position?: Position;
  private language = contentLanguage();

  constructor(view: ContentView<object, PlacesListState>) {
    super(view);
    // Any parameter but "animation" or "shops" opens the restaurants, a missing one too: String
    // turns it into a text that matches neither.
    const wanted = String(this.parameters());
    this.initialState({
      elements: [],
      selectedFilter: wanted === "animation" || wanted === "shops" ? wanted : "restaurant",
      isLoading: true,
      displaySearchBar: false,
      searchValue: "",
    });
  }

  componentDidMount() {
    this.filterLists(this.state().selectedFilter);
  }

  componentDidUpdate() {
    const language = contentLanguage();
    // Ends the update that the `setField` below brings about. The language is stored before that
    // call, or the two would set each other off without end.
    if (language === this.language) return;
    this.language = language;
    setTexts(this.allElements, this.state().selectedFilter === "restaurant");
    this.setField({});
  }

  async filterLists(tab: PlaceTab) {
    this.requests += 1;
    const request = this.requests;
    // A press on restaurants, then on shops, counts 1 and 2: the first closure still holds 1, so
    // it turns false.
    const isWanted = () => this.isMounted && request === this.requests;
    this.setField({ elements: [], selectedFilter: tab });
    const places = await readList<Place>(placeTabs[tab], isWanted);
    if (!places) return;
    this.handleGetData(places);
    // A refused position counts as none: the places stay listed, with whatever distances
    // `handleGetData` gave them from an earlier position.
    const position = await readPosition().catch(() => undefined);
    if (!position || !isWanted()) return;
    this.position = position;
    this.addDistances();
    this.setField({});
  }

  /** The places stand at once. How far they are follows with the visitor's position. */
  handleGetData(places: Place[]) {
    this.allElements = places;
    this.addDistances();
    this.setField({ elements: places, isLoading: false, searchValue: "" });
  }

  navigateToDetails(place: Place) {
    place.Type = this.state().selectedFilter;
    showSheet(<ItemDetailsPopUp element={place} />);
  }

  handleTextChanged(searchValue: string) {
    // Searches the full list rather than the shown one, so deleting a letter brings places back.
    this.setField({ searchValue, elements: searchByName(this.allElements, searchValue) });
  }

  displaySearchBar() {
    this.setField({ displaySearchBar: !this.state().displaySearchBar });
  }

  navigateToMapView() {
    this.navigate("main");
  }

  private addDistances() {
    const { position } = this;
    if (!position) return;
    for (const place of this.allElements) {
      place.distanceFromPosition = ParkDistanceHelper.kilometresFrom(position, place);
    }
  }
}
