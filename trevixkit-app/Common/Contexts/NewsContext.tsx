import { createContext, type ReactNode, useMemo, useState } from "react";
import { NewsHelper } from "../Helpers/NewsHelper";
import { withContext } from "./withContext";

export interface NewsMembers {
  hasUnreadedNews: boolean;
  /** To be called whenever the news or their read marks changed: nothing else updates the flag. */
  refreshUnreadedNews: () => void;
}

export const NewsContext = createContext<NewsMembers>({
  hasUnreadedNews: false,
  refreshUnreadedNews: () => {},
});

/** A host that wants the dot on the news tab puts it around its pages and its tab bar. */
export function NewsContextProvider({ children }: { children?: ReactNode }) {
  const [hasUnreadedNews, setUnreadedNews] = useState(false);
  const members = useMemo(
    () => ({
      hasUnreadedNews,
      refreshUnreadedNews: () => setUnreadedNews(NewsHelper.hasUnreadedNews()),
    }),
    [hasUnreadedNews],
  );
  return <NewsContext value={members}>{children}</NewsContext>;
}

export const withNewsContext = withContext(NewsContext, (members, own) => ({ ...own, ...members }));
