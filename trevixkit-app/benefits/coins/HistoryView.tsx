/*
 * Shows the balance in the header and the history below it, either as a page or inside a popup.
 * The view model fills the state, and the list replaces the waiting view once loading ends. The
 * balance is not part of that state: it is read on each render, so a change of balance needs a
 * redraw to appear.
 */
import { ClearOfBars } from "device/safeArea";
import { ContentView } from "framework";
import { PointsHelpers, type PointsHistoryEntry } from "platform-client";
import { FlatList, View } from "react-native";
import { POPUP_TITLE, withPopupContext } from "../../Common/Popups/PopupContext";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { HeaderBorder } from "../../Common/Widgets/HeaderBorder";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { PageHeaderView } from "../../Common/Widgets/PageHeaderView";
import { WaitingView } from "../../Common/Widgets/WaitingView";
import { HistoryItemView } from "./HistoryItemView";
import { HistoryViewModel } from "./HistoryViewModel";
import { HistoryViewStyle } from "./HistoryViewStyle";

export interface HistoryProps {
  /**
   * Decides both the frame around the page and where the back button leads.
   */
  isPopup?: boolean;
  /**
   * Called by the back button in a popup; the page navigates back instead.
   */
  closePopup: () => void;
}

export interface HistoryState {
  historic: PointsHistoryEntry[];
  /**
   * While true it hides the list, so an empty history isn't announced before the answer is in.
   */
  isLoading: boolean;
}

export class History extends ContentView<HistoryProps, HistoryState, HistoryViewModel, HistoryViewStyle> {
  constructor(props: HistoryProps) {
    super(props);
    this.bind(new HistoryViewModel(this), new HistoryViewStyle(this));
  }

  /**
   * The popup adds room for the system bars and an empty element that carries the popup's title
   * for screen readers. The content itself is the same in both cases.
   */
  render() {
    if (!this.props.isPopup) return this.page();
    return (
      <ClearOfBars top={ColorConstants.SETTINGS_HEADER_COLOR}>
        <View id={POPUP_TITLE} aria-label={this.binding.translate("historic.header")} />
        {this.page()}
      </ClearOfBars>
    );
  }

  private page() {
    const { binding, style } = this;
    const { historic, isLoading } = this.state;
    return (
      <View style={style.page}>
        <PageHeaderView translation="historic.header" back onPress={() => binding.onPressBack()}>
          {/* It takes no press: that would open this very screen. */}
          <View style={style.balance}>
            {VersionHelper.getCoins(true, "big", PointsHelpers.getPoints() ?? 0, true)}
          </View>
        </PageHeaderView>
        <HeaderBorder />
        {isLoading ? (
          <WaitingView />
        ) : (
          <FlatList
            role="list"
            data={historic}
            renderItem={({ item }) => <HistoryItemView history={item} />}
            ListEmptyComponent={<NoResultsView translation="generic.no.results" />}
            windowSize={5}
            contentContainerStyle={style.list}
          />
        )}
      </View>
    );
  }
}

/** Where the member's coins came from and went: a page of the settings, and a popup. */
export const HistoryView = withPopupContext(History);
