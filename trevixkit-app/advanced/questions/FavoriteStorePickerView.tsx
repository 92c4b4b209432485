/*
 * Lets the member search the stores and tap those to choose. Typing goes to the view model's
 * state, and each render filters and sorts the stores from the props by it. The picker doesn't
 * store the choice: it asks isChosen for each heart and hands a tapped store to the callback, and
 * the owner has to redraw it.
 */
import { ContentView, ContentViewModel } from "framework";
import type { Store } from "platform-client";
import { FlatList, StyleSheet, View } from "react-native";
import { FlexPageStyle } from "../../Common/Widgets/FlexPageStyle";
import { StoreListItemView } from "../../stores/search/StoreListItemView";
import { StoreSearchView } from "../../stores/search/StoreSearchView";
import { matchingStores } from "../../stores/storeFacts";

interface PickerProps {
  stores: Store[];
  /** The records are the whole app's: the choice is not written into them. */
  isChosen: (store: Store) => boolean;
  /**
   * The text is always empty here. The store carries the answer, and the question page toggles its
   * id, so a second tap takes the choice back.
   */
  callback: (text: string, store: Store) => void;
}

interface PickerState {
  search?: string;
}

/** All stores with a heart each, and a field to search them. */
export class FavoriteStorePickerView extends ContentView<
  PickerProps,
  PickerState,
  FavoriteStorePickerViewModel,
  FlexPageStyle
> {
  constructor(props: PickerProps) {
    super(props);
    this.bind(new FavoriteStorePickerViewModel(this), new FlexPageStyle(this));
  }

  render() {
    const { binding } = this;
    const { isChosen, callback } = this.props;
    const stores = binding.filteredStores();
    return (
      <View style={this.style.page}>
        <StoreSearchView
          filteredStores={stores}
          shouldShowResult={false}
          onChangeText={(text) => binding.handleFilterStore(text)}
        />
        <FlatList
          data={stores}
          keyExtractor={({ id }) => String(id)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <StoreListItemView
              extended
              shouldShowFavorite
              store={item}
              isFavorite={isChosen(item)}
              onPress={() => callback("", item)}
            />
          )}
        />
      </View>
    );
  }
}

/**
 * Gives 1, -1 or 0: "B" against "A" is 1 - 0, so "B" comes later. Capitals sort before small
 * letters, so "Zoo" precedes "abc". A missing or empty title compares as equal to anything.
 */
const byTitle = ({ title: one }: Store, { title: other }: Store) =>
  one && other ? Number(one > other) - Number(one < other) : 0;

class FavoriteStorePickerViewModel extends ContentViewModel<PickerProps, PickerState> {
  constructor(view: FavoriteStorePickerView) {
    super(view);
    this.initialState({});
  }

  /** Follows the page's list: the stored copy comes first, then the fresh one. */
  filteredStores() {
    const { search } = this.state();
    const { stores } = this.props();
    // sort() works in place, so the unfiltered list is copied first; otherwise drawing would
    // reorder the array in the owner's props. An empty search counts as none.
    return (search ? matchingStores(stores, search) : [...stores]).sort(byTitle);
  }

  handleFilterStore(search?: string) {
    this.setField({ search });
  }
}

const styles = StyleSheet.create({ list: { paddingBottom: 100 } });
