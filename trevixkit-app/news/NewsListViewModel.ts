/*
 * Feeds the news page: asks the loyalty manager for the items, keeps them in the view's state, and
 * serves the header with the inbox count and the way to the inbox.
 */
import { Application, ContentViewModel } from "framework";
import { ManagersConstants, type NewsItem } from "platform-client";
import { UnreadItemsHelper } from "../Common/Helpers/UnreadItemsHelper";
import { ModulesConstants } from "../Common/Registries/ModulesConstants";
import type { NewsListState, NewsListView } from "./NewsListView";

export class NewsListViewModel extends ContentViewModel<object, NewsListState> {
  constructor(view: NewsListView) {
    super(view);
    // The page reads `news.length` in its first render, before anything is loaded, so the list
    // must exist from the start.
    this.initialState({ news: [] });
  }

  componentDidMount() {
    const loyalty = Application.current.resolve(ManagersConstants.MANAGERS_LOYALTY);
    // `getNews` is called only from within the `whenLoaded` callback, and hands the items over
    // through a callback of its own.
    loyalty.whenLoaded("news", () => loyalty.getNews((news) => this.handleSuccessNews(news)));
  }

  /** The list may come twice, first as it was stored; and the page may be gone by then. */
  handleSuccessNews(news: NewsItem[]) {
    if (this.isMounted) this.setField({ news });
  }

  countUnread() {
    return UnreadItemsHelper.countUnreadedItems(UnreadItemsHelper.INBOX_KEY);
  }

  navigateToInbox() {
    this.navigateToModule(ModulesConstants.MODULE_INBOX);
  }
}
