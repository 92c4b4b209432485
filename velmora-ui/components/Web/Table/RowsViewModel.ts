import { ContentViewModel } from "framework";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";

export type Cell = string | number;
export type SortDirection = "asc" | "desc" | "default";

/** What the table and the editor of translations are both given. */
export interface RowsProps {
  numberItemsPerPage: number;
  isSortable?: boolean;
  /** A newly chosen column sorts descending first. */
  defaultSortDesc?: boolean;
  isLoading?: boolean;
  minWidth?: number;
  /** In place of the rows, when the page has none. */
  nothingToDisplayText?: string;
  placeholderInput?: string;
  textInFrontForResearch?: string;
  inputStyle?: StyleProp<ViewStyle>;
  crossStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  /** Of the button of the page now shown. */
  backgroundStepColor?: StyleProp<ViewStyle>;
}

/**
 * Search, sort and pages over rows of cells. All of it lies in plain fields: the table takes over new rows while
 * it draws, and in the state each drawing would start the next.
 */
export class RowsViewModel<
  Props extends RowsProps,
  Row extends { data: (Cell | undefined)[] },
> extends ContentViewModel<Props> {
  /** The source. A deleted row leaves its place empty. */
  initialArrayState: (Row | undefined)[] = [];
  /** What the search has left of the source, in the order of the sort. */
  currentArray: Row[] = [];
  currentPage = 0;
  /** The column that was last pressed. */
  sortIndice = -1;
  currentSort: SortDirection = this.props().defaultSortDesc ? "desc" : "asc";
  /** The arrow of that column. */
  imageSort: SortDirection = "default";

  getCurrentArray() {
    return this.currentArray;
  }

  getElementsForPage() {
    const { numberItemsPerPage } = this.props();
    const first = this.currentPage * numberItemsPerPage;
    return this.getCurrentArray().slice(first, first + numberItemsPerPage);
  }

  getPages() {
    return Math.max(1, Math.ceil(this.getCurrentArray().length / this.props().numberItemsPerPage));
  }

  changePage = (page: number) => {
    this.currentPage = page;
    this.redraw();
  };

  Researching = (text: string) => {
    if (text && this.initialArrayState.length > 0) this.currentPage = 0;
    const wanted = text.toLowerCase();
    this.currentArray = this.sourceRows().filter(({ data }) => data.join().toLowerCase().includes(wanted));
    this.redraw();
  };

  ClosingResearch = () => this.Researching("");

  OnPress(column: number) {
    const cycle: SortDirection[] = this.props().defaultSortDesc
      ? ["desc", "asc", "default"]
      : ["asc", "desc", "default"];
    const step = column === this.sortIndice ? cycle.indexOf(this.currentSort) + 1 : 0;
    this.sortIndice = column;
    this.currentSort = cycle[step % cycle.length];
    this.imageSort = this.currentSort;
    this.sort();
  }

  /** Rows with equal cells keep their order. */
  sort() {
    const sign = this.currentSort === "asc" ? 1 : -1;
    const cellOf = ({ data }: Row) => data[this.sortIndice] ?? "";
    if (this.currentSort === "default") this.currentArray = this.sourceRows();
    else this.currentArray.sort((one, other) => sign * compare(cellOf(one), cellOf(other)));
    this.redraw();
  }

  arrowOf(column: number) {
    return column === this.sortIndice ? this.imageSort : "default";
  }

  protected sourceRows() {
    return this.initialArrayState.filter((row) => row !== undefined);
  }

  protected redraw() {
    if (this.isMounted) this.setField({});
  }
}

const compare = (one: Cell, other: Cell) => (one < other ? -1 : Number(one > other));
