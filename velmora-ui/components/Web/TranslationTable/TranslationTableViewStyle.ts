/*
 * Styles for the translation table, added to those it shares through TableViewStyle: the table and
 * its tools side by side, the text fields, and the small pressable words.
 */
import type { TextStyle, ViewStyle } from "react-native";
import { INK, LINE, TableViewStyle } from "../Table/TableViewStyle";

export class TranslationTableViewStyle extends TableViewStyle {
  areas: ViewStyle = { flexDirection: "row", alignItems: "flex-start", gap: 24 };
  /**
   * Takes the width that the 360 of the tools and the gap leave over.
   */
  rows: ViewStyle = { flex: 1 };
  tools: ViewStyle = { width: 360, marginTop: 12, gap: 12 };
  buttons: ViewStyle = { flexDirection: "row", gap: 8 };
  button: ViewStyle = { flex: 1, minHeight: 36, alignItems: "center", justifyContent: "center" };
  /**
   * Must stay above cellField, which spreads it: class fields are set in the order they are
   * written.
   */
  field: TextStyle = {
    flex: 1,
    minWidth: 0,
    padding: 6,
    borderWidth: 1,
    borderColor: LINE,
    color: INK,
    backgroundColor: "white",
  };
  /** No line is wrapped: what lies outside is reached with the cursor. */
  cellField = { ...this.field, marginVertical: 7, overflow: "hidden", whiteSpace: "pre" } as TextStyle;
  columnBar: ViewStyle = { flex: 1, flexDirection: "row", alignItems: "center" };
  word: ViewStyle = { flexDirection: "row", alignItems: "center", padding: 6 };
  warning: TextStyle = { color: "#C62828" };
}
