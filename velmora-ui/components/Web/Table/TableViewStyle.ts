/*
 * Holds the looks that the table, its header and its surroundings share, so that header cells and
 * row cells line up and the colours agree.
 */
import { ContentViewStyle } from "framework";
import type { TextStyle, ViewStyle } from "react-native";

export const INK = "#333333";
export const LINE = "#DDDDDD";

export class TableViewStyle extends ContentViewStyle {
  table: ViewStyle = { marginVertical: 12 };
  header: ViewStyle = {
    flexDirection: "row",
    borderBottomWidth: 2,
    borderColor: LINE,
    backgroundColor: "#F1F3F5",
  };
  headerText: TextStyle = { color: INK, fontWeight: "bold" };
  /**
   * Stretched to the height of the cell, so the press area is more than the text.
   */
  sortable: ViewStyle = {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    flexShrink: 1,
    gap: 6,
  };
  row: ViewStyle = {
    flexDirection: "row",
    borderBottomWidth: 1,
    borderColor: LINE,
    backgroundColor: "white",
  };
  /**
   * `flex: 1` gives the cells of a row equal widths, which keeps columns aligned without
   * measuring.
   */
  cell: ViewStyle = {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 10,
  };
  text: TextStyle = { flexShrink: 1, minWidth: 0, color: INK };
  nothing: TextStyle = { padding: 20, color: INK, textAlign: "center" };
  toTheRight: ViewStyle = { alignSelf: "flex-end" };
}
