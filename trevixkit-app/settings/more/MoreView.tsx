/*
 * Lays out the settings' first page: a header, the menu rows in the host's order, and the app's
 * version below them. The view model supplies the order and decides which rows appear. The loyalty
 * flag is held in this page's state and handed down, so when a consent changes, the rows are
 * dimmed or restored together.
 */
import { ContentView, ContentViewStyle } from "framework";
import { ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { readable } from "../../Common/Helpers/contrast";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { kitText } from "../../Common/Registries/kitText";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { MoreItemView } from "./MoreItemView";
import { type MoreState, MoreViewModel } from "./MoreViewModel";

/** Milliseconds from the entry of one row to that of the next. */
const ROW_DELAY = 100;

/** The first page of the settings: a row for each way on. */
export class MoreView extends ContentView<object, MoreState, MoreViewModel, MoreViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new MoreViewModel(this), new MoreViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    // `place` counts hidden rows too: if the second of three rows is hidden, the third still
    // enters at 200 ms, leaving a gap of one step. The type serves as key, so the host's order
    // must not list one twice.
    return (
      <View style={style.page}>
        <PageHeaderView back translation="more.title" onPress={() => binding.navigateToPrevious()} />
        <HeaderBorder />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={style.rows}>
          {binding
            .getRows()
            .map(
              (more, place) =>
                binding.shouldDisplay(more) && (
                  <MoreItemView
                    key={more}
                    more={more}
                    delay={ROW_DELAY * place}
                    isLoyalty={this.state.isLoyalty}
                    module={this.props.module}
                  />
                ),
            )}
          <Text allowFontScaling={false} style={style.version}>
            {binding.getAppVersion()}
          </Text>
        </ScrollView>
      </View>
    );
  }
}

class MoreViewStyle extends ContentViewStyle {
  page: ViewStyle = { flex: 1, backgroundColor: ColorConstants.BG_MORE };
  rows: ViewStyle = { paddingTop: 10 };
  /**
   * The grey passes through `readable` together with the page's background, as the host may change
   * that colour. The override comes from the spread standing first: margins and alignment are
   * added to the kit's text style.
   */
  version: TextStyle = {
    ...kitText("REGULAR", 14, readable("grey", ColorConstants.BG_MORE)),
    marginTop: 15,
    marginBottom: 50,
    textAlign: "center",
  };
}
