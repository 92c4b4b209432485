/*
 * Lays out the home from the configured order: for each category, the priority news due before its
 * place, if switched on, and then the block from blockOf. While isLoading holds, the loading
 * element alone is drawn.
 */
import type { CategoryTypes, User } from "platform-client";
import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import { SettingConstants } from "../Common/Registries/SettingConstants";
import { PriorityNewsView } from "../news/PriorityNewsView";
import { priorityNewsBefore } from "../news/priorityNews";

interface HomeBodyProps {
  isLoading: boolean;
  user?: User;
  blockOf: (category: CategoryTypes) => ReactNode;
}

/** The blocks of a home in the order that the host has set, and the priority news between them. */
export function HomeBody({ isLoading, user, blockOf }: HomeBodyProps) {
  const { DISPLAY_HOME_ORDER: order, NEWS_IS_PRIORITY, LOADING } = SettingConstants;
  if (isLoading) return <View style={{ flexGrow: 1, justifyContent: "center" }}>{LOADING}</View>;
  // The category serves as the key, so it must occur only once in the order. An empty order draws
  // neither blocks nor news.
  return order.map((category, place) => (
    <Fragment key={category}>
      {NEWS_IS_PRIORITY &&
        priorityNewsBefore(place, order.length).map((news) => (
          <PriorityNewsView key={news.id} news={news} title={news.title} user={user} />
        ))}
      {blockOf(category)}
    </Fragment>
  ));
}
