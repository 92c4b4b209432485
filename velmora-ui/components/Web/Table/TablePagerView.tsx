/*
 * Draws a row of page buttons: a window near the current page, the first and last page where the
 * window leaves them out, and dots where more pages lie between. Pressing a number reports the
 * page to the owner, which holds the current one. Pressing dots only moves the window, by way of
 * `browsed` in the state, until a number is pressed. Pages count from 0, and just the titles add
 * 1.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import { View, type ViewStyle } from "react-native";
import { PageButton, type PagerProps } from "./PageButton";
import { pageWindow } from "./pageWindow";

interface TablePagerProps extends PagerProps {
  /** Twice as many buttons and one more stand in a row. */
  minimumPage: number;
}

interface TablePagerState {
  /** Where the dots have led, while the table stays on its page. */
  browsed?: number;
}

/** A window of page buttons, with the first and the last page beside it. */
export class TablePagerView extends ContentView<
  TablePagerProps,
  TablePagerState,
  TablePagerViewModel,
  TablePagerViewStyle
> {
  constructor(props: TablePagerProps) {
    super(props);
    this.bind(new TablePagerViewModel(this), new TablePagerViewStyle(this));
  }

  render() {
    const { binding } = this;
    const { numberDisplays, minimumPage, style } = this.props;
    const pages = pageWindow(numberDisplays, binding.getCurrentPage(), minimumPage);
    // The window's first page is also the number of pages ahead of it. Of 40 pages, at page 20
    // with a `minimumPage` of 2, the window is 19 to 23, so 19 lie before and 40 - 19 - 5 = 16
    // after.
    const before = pages[0];
    const after = numberDisplays - before - pages.length;
    return (
      <View role="navigation" style={[this.style.row, style]}>
        {before > 0 && this.button(0, "1")}
        {before > 1 && (
          <PageButton title="..." name="Earlier pages" onPress={() => binding.onPressPoint("back")} />
        )}
        {pages.map((page) => this.button(page, ` ${page + 1}`))}
        {after > 1 && (
          <PageButton title="..." name="Later pages" onPress={() => binding.onPressPoint("front")} />
        )}
        {after > 0 && this.button(numberDisplays - 1, String(numberDisplays))}
      </View>
    );
  }

  private button(page: number, title: string) {
    return (
      <PageButton
        key={page}
        title={title}
        isChosen={this.binding.isChosen(page)}
        chosenStyle={this.props.styleOfChoosenButton}
        onPress={() => this.binding.onPress(page)}
      />
    );
  }
}

class TablePagerViewModel extends ContentViewModel<TablePagerProps, TablePagerState> {
  constructor(view: TablePagerView) {
    super(view);
    this.initialState({});
  }

  getCurrentPage() {
    return this.state().browsed ?? this.props().currentPage;
  }

  isChosen(page: number) {
    // While browsing no button is chosen, so even the table's current page can be pressed to
    // return to it.
    return this.state().browsed === undefined && page === this.props().currentPage;
  }

  onPress(page: number) {
    if (this.isChosen(page)) return;
    this.setField({ browsed: undefined });
    this.props().handleChangingPage(page);
  }

  onPressPoint(direction: "back" | "front") {
    // A whole window: from page 20 the dots lead to 25, whose window 24 to 28 follows 19 to 23
    // without a gap.
    const step = (2 * this.props().minimumPage + 1) * (direction === "back" ? -1 : 1);
    this.setField({ browsed: Math.max(0, this.getCurrentPage() + step) });
  }
}

class TablePagerViewStyle extends ContentViewStyle {
  row: ViewStyle = { flexDirection: "row", gap: 6 };
}
