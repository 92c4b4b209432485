/*
 * Shows the news page: a header with a way back and perhaps an item on its right, above a
 * scrolling list. `NewsListViewModel` loads the items into the `news` state, and the list is drawn
 * from there. `VersionHelper` turns each item into its element, so the look of an entry is not
 * decided here. The inbox count is read from the view model during rendering and is not part of
 * the state.
 */
import { ContentView } from "framework";
import type { NewsItem } from "platform-client";
import { FlatList, Text, View } from "react-native";
import { ListEntrance } from "../benefits/tiles/ListEntrance";
import { ImageHelper } from "../Common/Pictures/ImageHelper";
import { BackConstants } from "../Common/Registries/BackConstants";
import { ImageConstants } from "../Common/Registries/ImageConstants";
import { RenderConstants } from "../Common/Registries/RenderConstants";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { VersionHelper } from "../Common/Registries/VersionHelper";
import { HeaderBorder } from "../Common/Widgets/HeaderBorder";
import { PageHeaderView } from "../Common/Widgets/PageHeaderView";
import { NewsListViewModel } from "./NewsListViewModel";
import { NewsListViewStyle } from "./NewsListViewStyle";

export interface NewsListState {
  /**
   * Empty until the first answer arrives, so an empty list can mean either no news or none yet.
   */
  news: NewsItem[];
}

/** What is new at the park, for the members of the loyalty programme and for guests. */
export class NewsListView extends ContentView<object, NewsListState, NewsListViewModel, NewsListViewStyle> {
  constructor(props: object) {
    super(props);
    this.bind(new NewsListViewModel(this), new NewsListViewStyle(this));
  }

  render() {
    const { binding, style } = this;
    const { RIGTH_ITEM_BANNER_NEWS: hostItem, USE_EXTENDED_NEWS } = RenderConstants;
    // An item from the host takes the place of the inbox, whatever `SHOW_INBOX` says. Icon, label
    // and press handler all follow this one flag and so stay in step.
    const hasInbox = !hostItem && SettingConstants.SHOW_INBOX;
    // In the list, an item without an id gets a key from its place, such as `at 3`; rows that
    // shared one key could be mixed up by React.
    return (
      <View style={style.page}>
        <PageHeaderView
          back={BackConstants.NEWS}
          translation="whatsnew.header"
          onPress={() => binding.navigateToPrevious()}
          rightItem={hasInbox ? this.inbox() : hostItem}
          rightItemLabel={hasInbox ? this.inboxLabel() : undefined}
          onPressRightItem={hasInbox ? () => binding.navigateToInbox() : undefined}
        />
        <HeaderBorder />
        <ListEntrance isEmpty={!this.state.news.length}>
          <FlatList
            data={this.state.news}
            keyExtractor={({ id }, index) => String(id ?? `at ${index}`)}
            renderItem={({ item, index }) => VersionHelper.getNewsForList(item, USE_EXTENDED_NEWS, index)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={style.list}
          />
        </ListEntrance>
      </View>
    );
  }

  /**
   * Puts into text what the badge shows: with the name `Inbox`, 3 unread items give `Inbox, 3`,
   * and none give `Inbox`.
   */
  private inboxLabel() {
    const name = this.binding.translate("whatsnew.inbox");
    const unread = this.binding.countUnread();
    return unread > 0 ? `${name}, ${unread}` : name;
  }

  private inbox() {
    const { style } = this;
    const unread = this.binding.countUnread();
    return (
      <View style={style.inbox}>
        <View style={style.inboxIcon}>{ImageHelper.switchImage(ImageConstants.INBOX_ICON, "contain")}</View>
        {unread > 0 && (
          <View style={style.badge}>
            <Text style={style.unread} allowFontScaling={false}>
              {unread}
            </Text>
          </View>
        )}
      </View>
    );
  }
}
