/*
 * Loads the park's animals, sorts them and keeps the state of wall and search in step. The full
 * list stays in allAnimals; handleTextChanged derives from it what is shown, so a new list, a new
 * language and typed text all end in that one method. Opening and closing the search runs an
 * animation beside the state and never reloads the list.
 */
import { type ContentView, ContentViewModel } from "framework";
import { Animated, Easing, Keyboard } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { readList, searchByName } from "../Common/parkLists";
import { StorageKeys } from "../Common/StorageKeys";
import { showSheet } from "../Common/showSheet";
import { contentLanguage, setTexts } from "../Services/contentLanguage";
import type { Animal } from "../Services/records";
import { AnimalDetailsPopUp } from "./AnimalDetailsPopUp";
import { dealAnimals, markLetters, sortAnimals } from "./catalogue";

export interface AnimalsState {
  animals: Animal[];
  /**
   * The three columns hold the same record objects as animals, dealt out in turn.
   */
  animals1: Animal[];
  animals2: Animal[];
  animals3: Animal[];
  isOverlayShown: boolean;
  isLoading: boolean;
  /** Takes the search button away. */
  isSearchShown: boolean;
  searchValue: string;
  /** From 0, the search below the screen, to 1, in its place. */
  searchHeight: Animated.Value;
}

export class AnimalsViewModel extends ContentViewModel<object, AnimalsState> {
  private allAnimals: Animal[] = [];
  private language = contentLanguage();

  constructor(view: ContentView<object, AnimalsState>) {
    super(view);
    this.initialState({
      animals: [],
      animals1: [],
      animals2: [],
      animals3: [],
      isOverlayShown: false,
      isLoading: true,
      isSearchShown: false,
      searchValue: "",
      searchHeight: new Animated.Value(0),
    });
  }

  async componentDidMount() {
    const animals = await readList<Animal>(StorageKeys.ANIMALS, () => this.isMounted);
    if (animals) this.handleGetAnimals(animals);
  }

  componentDidUpdate() {
    const language = contentLanguage();
    // Handling the list sets state, which brings another update. This check, and storing the
    // language before the work starts, keep that from going round without end.
    if (language === this.language) return;
    this.language = language;
    this.handleGetAnimals(setTexts(this.allAnimals));
  }

  OnBackAndroidPressed() {
    this.ShowOverlay(0);
    return true;
  }

  /**
   * Sorting happens in place, so the array passed in is reordered as well. The current search text
   * is applied again, so a change of language does not undo a search.
   */
  handleGetAnimals(animals: Animal[]) {
    this.allAnimals = sortAnimals(animals, contentLanguage());
    this.setField({ isLoading: false });
    this.handleTextChanged(this.state().searchValue);
  }

  /**
   * Letters and heights are worked out anew for each result, since the first animal of a letter
   * may have been filtered out. With four animals, the first column gets numbers 0 and 3, with
   * heights 260 and 130.
   */
  handleTextChanged(searchValue: string) {
    const animals = searchValue ? searchByName(this.allAnimals, searchValue) : this.allAnimals;
    markLetters(animals);
    const [animals1, animals2, animals3] = dealAnimals(animals);
    this.setField({ searchValue, animals, animals1, animals2, animals3 });
  }

  navigateToDetails(animal: Animal) {
    showSheet(<AnimalDetailsPopUp animal={animal} />);
  }

  /** 1 opens the search, 0 closes it. */
  ShowOverlay(value: 0 | 1) {
    Keyboard.dismiss();
    // The same Animated.Value stays in the state for good; the animation changes it from within,
    // without setField.
    Animated.timing(this.state().searchHeight, {
      toValue: value,
      duration: 400,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: onNativeDriver,
    }).start();
    this.setField({ isOverlayShown: value === 1 });
    // Else the wall would be blank, and nothing would say why.
    if (value === 0 && !this.state().animals.length) this.handleTextChanged("");
  }

  showSearchBar() {
    this.setField({ isSearchShown: !this.state().isSearchShown, isOverlayShown: false });
  }
}
