/*
 * Builds the blocks that do not differ between the homes, from a home's state and its handlers.
 * `commonBlock` picks by category and leaves the heading to `headerOf` and the tiles to
 * `benefitsBlock`, both of which are exported for use on their own.
 */
import { CategoryTypeHelper, CategoryTypes, type NewsItem, type Reward } from "platform-client";
import type { ReactNode } from "react";
import { openBoosters } from "../../benefits/lists";
import type { HomeState } from "../HomeViewModel";
import type { BlockProps } from "./BlockHeader";
import { HomeCategoryListView } from "./HomeCategoryListView";
import { HomeNewsListView } from "./HomeNewsListView";

/** The view model of either home. */
interface Home {
  state(): HomeState;
  translate(key: string): string;
  onPressItem(category: CategoryTypes, item: Reward): void;
  onPressSeeAll(category: CategoryTypes): void;
}

/**
 * `title` is a translation key, not a text. Left out, it is derived from the category.
 */
export const headerOf = (
  home: Home,
  category: CategoryTypes,
  title = CategoryTypeHelper.changeCategoryTypeToTranslation(category),
): BlockProps => ({
  title: home.translate(title),
  buttonText: home.translate("generic.see.all"),
  onPressSeeAll: () => home.onPressSeeAll(category),
});

export const benefitsBlock = (home: Home, category: CategoryTypes, data: Reward[]) => (
  <HomeCategoryListView
    {...headerOf(home, category)}
    categoryItem={category}
    data={data}
    onPressItem={(item) => home.onPressItem(category, item)}
  />
);

/**
 * News with a priority is kept out of this block; a missing priority or one of 0 counts as
 * ordinary.
 */
const isOrdinary = ({ priority }: NewsItem) => !priority;

/** The blocks that both homes draw alike. One without anything to show is left out. */
export function commonBlock(home: Home, category: CategoryTypes): ReactNode {
  const { coupons, boosters, news } = home.state();
  switch (category) {
    case CategoryTypes.COUPONS:
      return coupons.length > 0 && benefitsBlock(home, category, coupons);
    case CategoryTypes.BOOSTERS:
      // The open boosters decide only whether the block appears. The whole list is passed on, and
      // the row drops the completed ones itself.
      return openBoosters(boosters).length > 0 && benefitsBlock(home, category, boosters);
    case CategoryTypes.NEWS:
      return (
        news.some(isOrdinary) && (
          <HomeNewsListView {...headerOf(home, category)} news={news.filter(isOrdinary)} />
        )
      );
    // Null also for rewards and vouchers, so a home that shows them has to draw them itself.
    default:
      return null;
  }
}
