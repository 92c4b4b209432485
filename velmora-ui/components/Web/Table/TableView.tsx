/*
 * Draws a table with a search box above and a page selector below, all working on one
 * TableViewModel. The model searches, sorts and cuts out the page; this view draws what
 * `getElementsForPage` returns. That call also takes over a new `data` list, during the drawing
 * itself. Presses on headers and page buttons and input in the search box go back to the model,
 * which changes its fields and asks for another drawing.
 */
import { ContentView } from "framework";
import Pencil from "lucide-react-native/icons/pencil";
import Trash from "lucide-react-native/icons/trash";
import { Pressable, Text, View } from "react-native";
import { HeaderRow } from "./HeaderRow";
import type { Cell, RowsProps } from "./RowsViewModel";
import { TableLoading } from "./TableLoading";
import { TablePagerView } from "./TablePagerView";
import { searchBoxOf } from "./TableSearchView";
import { TableViewModel } from "./TableViewModel";
import { INK, TableViewStyle } from "./TableViewStyle";

export interface TableRow {
  /** In the order of the headers. */
  data: Cell[];
  /**
   * Brings the pencil, provided the table has `isLastColumnActions`; the callback alone shows
   * nothing.
   */
  isEditable?: boolean;
  isDeletable?: boolean;
  editCallback?: () => void;
  deleteCallback?: () => void;
}

export interface TableProps extends RowsProps {
  /** The table never changes it. Its owner hands over another list when the rows change. */
  data: TableRow[];
  headers: string[];
  /** Adds a column with each row's icons. */
  isLastColumnActions?: boolean;
}

/** Rows that can be searched, sorted and leafed through, for pages in a browser. */
export class TableView extends ContentView<TableProps, object, TableViewModel, TableViewStyle> {
  constructor(props: TableProps) {
    super(props);
    this.bind(new TableViewModel(this), new TableViewStyle(this));
  }

  render() {
    const { binding, props, style } = this;
    // The rows are not asked for while loading, so a new list is taken over at the first drawing
    // after it.
    if (props.isLoading) return <TableLoading />;
    // With 10 rows a page and `currentPage` 2, these are rows 20 to 29 of those the search has
    // left, counted from 0.
    const rows = binding.getElementsForPage();
    return (
      <View style={{ minWidth: props.minWidth ?? 300 }}>
        <View style={style.toTheRight}>{searchBoxOf(binding)}</View>
        <View role="table" style={style.table}>
          <HeaderRow
            table={binding}
            style={style}
            headers={props.headers}
            actions={props.isLastColumnActions ? "Actions" : undefined}
          />
          {rows.map((row, place) => this.row(row, place))}
          {rows.length === 0 && <Text style={style.nothing}>{props.nothingToDisplayText}</Text>}
        </View>
        <TablePagerView
          numberDisplays={binding.getPages()}
          minimumPage={2}
          currentPage={binding.currentPage}
          handleChangingPage={binding.changePage}
          styleOfChoosenButton={props.backgroundStepColor}
          style={style.toTheRight}
        />
      </View>
    );
  }

  /**
   * `place` is the position on the page and serves as the key, so another page or sort reuses the
   * same row views.
   */
  private row(row: TableRow, place: number) {
    const { style } = this;
    const cell = (value: Cell, column: number) => (
      <View key={column} role="cell" style={style.cell}>
        <Text style={style.text}>{value}</Text>
      </View>
    );
    return (
      <View key={place} role="row" style={style.row}>
        {row.data.map(cell)}
        {this.props.isLastColumnActions && (
          <View role="cell" style={style.cell}>
            {row.isEditable && this.icon("Edit", Pencil, row.editCallback)}
            {row.isDeletable && this.icon("Delete", Trash, row.deleteCallback)}
          </View>
        )}
      </View>
    );
  }

  /**
   * The press event is dropped, so a callback runs without arguments, and a missing one makes the
   * press do nothing.
   */
  private icon(name: string, Icon: typeof Pencil, onPress?: () => void) {
    return (
      <Pressable role="button" aria-label={name} onPress={() => onPress?.()}>
        <Icon size={24} color={INK} strokeWidth={1.5} />
      </Pressable>
    );
  }
}
