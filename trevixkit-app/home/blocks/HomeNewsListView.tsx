/*
 * Shows news tiles under a heading. A version setting decides between a scrolling row of all items
 * and a single, fixed tile; the tiles themselves come from the version helper.
 */
import type { NewsItem } from "platform-client";
import { FlatList, StyleSheet, View } from "react-native";
import { isShown } from "../../benefits/lists";
import { ListEntrance } from "../../benefits/tiles/ListEntrance";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { BlockHeader, type BlockProps } from "./BlockHeader";

/** The block of the news: the latest alone, or all in a row. */
export function HomeNewsListView({ news, ...header }: BlockProps & { news: NewsItem[] }) {
  const isRow = VersionHelper.isNewsScrollable();
  // Filtering comes before the cut to one item: with a hidden item first and two shown ones after
  // it, the first shown one is drawn, not an empty list.
  const shown = news.filter(isShown);
  return (
    <View>
      <BlockHeader {...header} />
      <ListEntrance>
        <FlatList
          horizontal
          scrollEnabled={isRow}
          data={isRow ? shown : shown.slice(0, 1)}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => VersionHelper.getNewsForList(item, false, index)}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      </ListEntrance>
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 10 } });
