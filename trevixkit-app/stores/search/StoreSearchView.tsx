/*
 * Draws the search field with its icon and, if asked, a drop-down of results. The search itself is
 * the owner's: each change of the text goes out through onChangeText, and the found stores come
 * back as filteredStores. The field keeps only the text, and its view model handles focus and
 * keyboard. That split lets the map and the list use the same field with different ways of showing
 * results.
 */
import { ContentView, type Position } from "framework";
import type { Store } from "platform-client";
import { Pressable, TextInput, View } from "react-native";
import { Icon } from "../../Common/Pictures/Icon";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { StoreRows } from "./StoreRows";
import { StoreSearchViewModel } from "./StoreSearchViewModel";
import { StoreSearchViewStyle } from "./StoreSearchViewStyle";

export interface StoreSearchProps {
  /** Without a text when the cross has cleared the field. */
  onChangeText: (text?: string) => void;
  /** Absent while no search is going on: the field then gives up the focus. */
  filteredStores?: Store[];
  /** Lists them in a drop-down. */
  shouldShowResult?: boolean;
  /**
   * Used by the drop-down alone, like the position and the width below.
   */
  onPressResult?: (store: Store) => void;
  userPosition?: Position;
  /** Of the drop-down. */
  widthResearch?: number;
}

export interface StoreSearchState {
  /**
   * Undefined means that no search is going on; the field then shows the search picture.
   */
  text?: string;
}

/** The field in which stores are searched. Its children stand at the end of its row. */
export class StoreSearchView extends ContentView<
  StoreSearchProps,
  StoreSearchState,
  StoreSearchViewModel,
  StoreSearchViewStyle
> {
  constructor(props: StoreSearchProps) {
    super(props);
    this.bind(new StoreSearchViewModel(this), new StoreSearchViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // The drop-down needs both the stores and shouldShowResult. An empty array still counts as
    // stores, so a search without a match opens a drop-down with no rows, while undefined closes
    // it.
    const { filteredStores, shouldShowResult, onPressResult, userPosition, widthResearch } = this.props;
    const { text } = this.state;
    // Serves as the label too, because a placeholder disappears once something is typed.
    const placeholder = binding.translate("research.placeholder");
    return (
      <View style={style.container}>
        <View style={style.row}>
          <View style={style.box}>
            <TextInput
              ref={binding.field}
              role="searchbox"
              aria-label={placeholder}
              placeholder={placeholder}
              placeholderTextColor="black"
              value={text ?? ""}
              onChangeText={binding.onChangeText}
              autoCorrect={false}
              returnKeyType="search"
              allowFontScaling={false}
              style={style.field}
            />
            <Pressable
              role="button"
              aria-label={binding.translate(text ? "research.clear" : "research.start")}
              onPress={binding.onPressIcon}
              style={style.icon}
            >
              <Icon
                of={text === undefined ? ImageConstants.SEARCH_IMAGE : ImageConstants.SEARCH_CLOSE_IMAGE}
                size={22}
              />
            </Pressable>
          </View>
          {this.props.children}
        </View>
        {filteredStores && shouldShowResult && (
          <StoreRows
            stores={filteredStores}
            userPosition={userPosition}
            onPress={onPressResult}
            style={[style.dropDown, { width: widthResearch }]}
          />
        )}
      </View>
    );
  }
}
