import { type ContentView, ContentViewModel } from "framework";
import type { NewsItem } from "platform-client";
import type { NewsMembers } from "../Common/Contexts/NewsContext";
import { NewsHelper } from "../Common/Helpers/NewsHelper";
import { SettingConstants } from "../Common/Registries/SettingConstants";

export interface NewsItemProps extends NewsMembers {
  news: NewsItem;
  /** The large form. */
  extended?: boolean;
  /** Milliseconds before the item enters. */
  delay?: number;
  isReaded?: boolean;
}

export class NewsItemViewModel extends ContentViewModel<NewsItemProps> {
  constructor(view: ContentView<NewsItemProps>) {
    super(view);
    this.initialState({});
  }

  /** The popup does not wait for the mark to be stored. */
  onPressMore = () => {
    const { news, refreshUnreadedNews } = this.props();
    NewsHelper.readNews(news.id).then(refreshUnreadedNews);
    this.showPopUp(SettingConstants.getPopupNews(news));
  };
}
