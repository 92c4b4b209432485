import { RowsViewModel } from "./RowsViewModel";
import type { TableProps, TableRow } from "./TableView";

export class TableViewModel extends RowsViewModel<TableProps, TableRow> {
  /** Another list replaces the rows, with their search and sort. One that was changed in place goes unnoticed. */
  getCurrentArray() {
    const { data } = this.props();
    if (data !== this.initialArrayState) {
      this.initialArrayState = data;
      this.currentArray = [...data];
    }
    return this.currentArray;
  }
}
