/*
 * Draws a search box with a button to clear it and tells its owner of each change, while the
 * searching itself is done elsewhere. The text lies in the box's own state, which feeds the field
 * its value. Typing goes through `handleSearchValueChanged` to `handlerResearching`, and the
 * button through `handleResetPressed` to `handlingClose`. `searchBoxOf` joins these two callbacks
 * to a table's view model.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import {
  Pressable,
  type StyleProp,
  Text,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import type { RowsProps } from "./RowsViewModel";
import { INK, LINE } from "./TableViewStyle";

interface SearchProps {
  textInFront?: string;
  placeholder?: string;
  inputStyle?: StyleProp<ViewStyle>;
  crossStyle?: StyleProp<ViewStyle>;
  /**
   * Called at each change, with the whole text and not just what was added.
   */
  handlerResearching: (text: string) => void;
  /**
   * Takes the place of a call with an empty text when the button clears the field.
   */
  handlingClose: () => void;
}

interface SearchState {
  mySearchValue: string;
}

export class TableSearchView extends ContentView<
  SearchProps,
  SearchState,
  TableSearchViewModel,
  TableSearchViewStyle
> {
  constructor(props: SearchProps) {
    super(props);
    this.bind(new TableSearchViewModel(this), new TableSearchViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { textInFront, placeholder, inputStyle, crossStyle } = this.props;
    return (
      <View style={style.row}>
        <Text style={style.text}>{textInFront}</Text>
        <View style={[style.frame, inputStyle]}>
          <TextInput
            role="searchbox"
            aria-label={textInFront ?? placeholder ?? "Search"}
            placeholder={placeholder}
            placeholderTextColor="#767676"
            value={this.state.mySearchValue}
            onChangeText={(text) => binding.handleSearchValueChanged(text)}
            style={style.field}
          />
          <Pressable
            role="button"
            aria-label="Clear the search"
            onPress={() => binding.handleResetPressed()}
            style={[style.cross, crossStyle]}
          >
            <Text style={style.text}>X</Text>
          </Pressable>
        </View>
      </View>
    );
  }
}

/**
 * The part of a view model that the box needs. The two callbacks are handed on without their
 * object, so they have to be bound to it, as arrow functions in fields are.
 */
interface Searched {
  props(): RowsProps;
  Researching: (text: string) => void;
  ClosingResearch: () => void;
}

/** The search box of a table, as its owner has asked for it. */
export function searchBoxOf(table: Searched) {
  const { textInFrontForResearch, placeholderInput, inputStyle, crossStyle } = table.props();
  return (
    <TableSearchView
      textInFront={textInFrontForResearch}
      placeholder={placeholderInput}
      inputStyle={inputStyle}
      crossStyle={crossStyle}
      handlerResearching={table.Researching}
      handlingClose={table.ClosingResearch}
    />
  );
}

class TableSearchViewModel extends ContentViewModel<SearchProps, SearchState> {
  constructor(view: TableSearchView) {
    super(view);
    this.initialState({ mySearchValue: "" });
  }

  handleSearchValueChanged(mySearchValue: string) {
    // The field shows what the state holds, so without this the typed text would not stay.
    this.setField({ mySearchValue });
    this.props().handlerResearching(mySearchValue);
  }

  handleResetPressed() {
    this.setField({ mySearchValue: "" });
    this.props().handlingClose();
  }
}

class TableSearchViewStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", alignItems: "center", gap: 8 };
  text: TextStyle = { color: INK };
  frame: ViewStyle = {
    flexDirection: "row",
    flexGrow: 1,
    flexShrink: 1,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: 4,
    backgroundColor: "white",
  };
  /**
   * `minWidth: 0` lets the field become narrower than a browser's input would by itself.
   */
  field: TextStyle = { flexGrow: 1, minWidth: 0, padding: 8, color: INK };
  cross: ViewStyle = { justifyContent: "center", paddingHorizontal: 10 };
}
