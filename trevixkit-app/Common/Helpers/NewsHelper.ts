import { Application, Managers } from "framework";
import type { NewsItem } from "platform-client";

/** The same id may come as a number or as its digits. */
type NewsId = number | string;

const isSame = (id: NewsId) => (other: NewsId) => String(other) === String(id);

/** Which news the user has not opened yet, and the priority news. */
export class NewsHelper {
  /** Key under which the ids of the opened news are stored. */
  static READED_NEWS = "READED_NEWS";
  static unReadedNews = new Set<NewsId>();
  private static priorityNews?: NewsItem[];

  /** Takes the ids of all news received. */
  static async init(ids: NewsId[]) {
    const read = await NewsHelper.fetchRead();
    for (const id of ids) {
      if (!read.some(isSame(id))) NewsHelper.unReadedNews.add(id);
    }
  }

  static async readNews(id: NewsId) {
    const read = await NewsHelper.fetchRead();
    if (read.some(isSame(id))) return;
    NewsHelper.unReadedNews.delete(id);
    await Application.current.resolve(Managers.STORAGE_MANAGER).store(NewsHelper.READED_NEWS, [...read, id]);
  }

  static hasUnreadedNews() {
    return NewsHelper.unReadedNews.size > 0;
  }

  static isUnreaded(id: NewsId) {
    return NewsHelper.unReadedNews.has(id);
  }

  static setNewsPriority(news: NewsItem[]) {
    NewsHelper.priorityNews = news;
  }

  static getNewsPriority() {
    return NewsHelper.priorityNews;
  }

  /** Those from the lowest rank on, below the limit. */
  static getNewsByPriority(lowest: number, limit: number) {
    return NewsHelper.priorityNews?.filter(({ isPriority }) => isPriority >= lowest && isPriority < limit);
  }

  private static async fetchRead(): Promise<NewsId[]> {
    const storage = Application.current.resolve(Managers.STORAGE_MANAGER);
    return (await storage.fetch(NewsHelper.READED_NEWS)) ?? [];
  }
}
