/*
 * Draws the header row of a table from its titles, with sorting and presses left to the `table` it
 * is given. Each title's index serves as the column number: it asks `arrowOf` for the arrow, goes
 * to `OnPress` and is handed to `after`. The column for `actions` stands apart from that
 * numbering, so it gets neither an arrow nor a button.
 */
import ArrowDown from "lucide-react-native/icons/arrow-down";
import ArrowUp from "lucide-react-native/icons/arrow-up";
import ArrowUpDown from "lucide-react-native/icons/arrow-up-down";
import type { ReactNode } from "react";
import { Pressable, Text, View } from "react-native";
import type { RowsProps, SortDirection } from "./RowsViewModel";
import { INK, type TableViewStyle } from "./TableViewStyle";

/**
 * For each direction, the icon and the matching value of `aria-sort`.
 */
const sorts = {
  asc: { Arrow: ArrowUp, name: "ascending" },
  desc: { Arrow: ArrowDown, name: "descending" },
  default: { Arrow: ArrowUpDown, name: "none" },
} as const;

interface HeaderRowProps {
  /**
   * Just these three are needed, so the header depends on no particular view model.
   */
  table: { props(): RowsProps; arrowOf(column: number): SortDirection; OnPress(column: number): void };
  style: TableViewStyle;
  headers: string[];
  /** The title of a last column, which cannot be sorted. */
  actions?: string;
  /** What follows the title of a column. */
  after?: (column: number) => ReactNode;
}

/** The titles of the columns. Where the table can be sorted, each is a button with an arrow. */
export function HeaderRow({ table, style, headers, actions, after }: HeaderRowProps) {
  const { isSortable, headerStyle, headerTextStyle } = table.props();
  const text = (title: string) => <Text style={[style.headerText, headerTextStyle]}>{title}</Text>;
  // Fits `headers.map`, which passes title and index.
  const cell = (title: string, column: number) => {
    const { Arrow, name } = sorts[table.arrowOf(column)];
    return (
      <View key={column} role="columnheader" aria-sort={name} style={style.cell}>
        {isSortable ? (
          <Pressable role="button" onPress={() => table.OnPress(column)} style={style.sortable}>
            {text(title)}
            <Arrow size={12} color={INK} />
          </Pressable>
        ) : (
          text(title)
        )}
        {after?.(column)}
      </View>
    );
  };
  return (
    <View role="row" style={[style.header, headerStyle]}>
      {headers.map(cell)}
      {actions !== undefined && (
        <View role="columnheader" style={style.cell}>
          {text(actions)}
        </View>
      )}
    </View>
  );
}
