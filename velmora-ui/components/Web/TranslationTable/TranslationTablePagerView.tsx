/*
 * Draws a row of numbered page buttons between two arrows. It keeps no page itself: the current
 * page and the page count come in as props, and a change goes out through handleChangingPage, so
 * the row moves on only when the parent passes a new currentPage. Arrows and numbers all end in
 * the model's onPress, which drops a press on the page already shown. Pages count from 0 in the
 * code and from 1 in the titles.
 */
import { ContentView, ContentViewModel, ContentViewStyle } from "framework";
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { Pressable, View, type ViewStyle } from "react-native";
import { PageButton, type PagerProps } from "../Table/PageButton";
import { INK } from "../Table/TableViewStyle";

/** A button for every page, between two arrows. */
export class TranslationTablePagerView extends ContentView<
  PagerProps,
  object,
  TranslationTablePagerViewModel,
  TranslationTablePagerViewStyle
> {
  constructor(props: PagerProps) {
    super(props);
    this.bind(new TranslationTablePagerViewModel(this), new TranslationTablePagerViewStyle(this));
  }

  render() {
    const { binding } = this;
    const { numberDisplays, styleOfChoosenButton, style } = this.props;
    const current = binding.getCurrentPage();
    // A count of 3 gives pages 0, 1 and 2, titled 1, 2 and 3. A count of 0 gives no buttons, and
    // with current page 0 both arrows are disabled.
    const pages = Array.from({ length: numberDisplays }, (_, page) => page);
    return (
      <View role="navigation" style={[this.style.row, style]}>
        {this.arrow("Previous page", ChevronLeft, current > 0, () => binding.goLeft())}
        {pages.map((page) => (
          <PageButton
            key={page}
            title={` ${page + 1}`}
            isChosen={page === current}
            chosenStyle={styleOfChoosenButton}
            onPress={() => binding.onPress(page)}
          />
        ))}
        {this.arrow("Next page", ChevronRight, current < numberDisplays - 1, () => binding.goRight())}
      </View>
    );
  }

  /**
   * At either end the arrow loses its icon and its press but stays in the row at its fixed size,
   * so the page buttons don't shift.
   */
  private arrow(name: string, Arrow: typeof ChevronLeft, leadsOn: boolean, onPress: () => void) {
    return (
      <Pressable
        role="button"
        aria-label={name}
        disabled={!leadsOn}
        onPress={onPress}
        style={this.style.arrow}
      >
        {leadsOn && <Arrow size={20} color={INK} />}
      </Pressable>
    );
  }
}

class TranslationTablePagerViewModel extends ContentViewModel<PagerProps> {
  getCurrentPage() {
    return this.props().currentPage;
  }

  onPress(page: number) {
    if (page !== this.getCurrentPage()) this.props().handleChangingPage(page);
  }

  goLeft() {
    if (this.getCurrentPage() > 0) this.onPress(this.getCurrentPage() - 1);
  }

  /**
   * The last page is the count less one: of 3 pages, page 1 leads to 2, and 2 leads nowhere.
   */
  goRight() {
    if (this.getCurrentPage() < this.props().numberDisplays - 1) this.onPress(this.getCurrentPage() + 1);
  }
}

class TranslationTablePagerViewStyle extends ContentViewStyle {
  row: ViewStyle = {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
  };
  arrow: ViewStyle = { width: 20, height: 20 };
}
