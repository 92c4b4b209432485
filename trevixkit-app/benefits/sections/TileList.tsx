import type { CategoryTypes, Reward } from "platform-client";
import { memo, type ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { TranslationView } from "velmora-ui";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { FontConstants } from "../../Common/Registries/FontConstants";
import { isShown } from "../lists";
import { ListEntrance } from "../tiles/ListEntrance";

/** What a page hands each of its sections. */
export interface SectionProps {
  onPressItem: (category: CategoryTypes, item: Reward, place?: number) => void;
  notifyHeight: (height: number) => void;
  heightDesc?: number;
}

export interface Row {
  key: string;
  draw: () => ReactElement;
}

/** In a browser a list draws all its rows anew whenever it builds one more. */
const DrawnRow = memo(({ row }: { row: Row }) => row.draw());

/** One list for a whole page, headings included: of lists inside a scroll view every tile would be built. */
export function TileList({ rows, isEmpty }: { rows: Row[]; isEmpty: boolean }) {
  return (
    <ListEntrance isEmpty={isEmpty}>
      <FlatList
        // A list draws at once only what it has when it is built.
        key={String(isEmpty)}
        data={rows}
        renderItem={({ item }) => <DrawnRow row={item} />}
        initialNumToRender={5}
        maxToRenderPerBatch={2}
        windowSize={5}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </ListEntrance>
  );
}

/** The tiles of a list, so many beside each other. A last row that is not full keeps its columns. */
export function tileRows<Item extends Reward>(
  name: string,
  items: Item[],
  columns: number,
  tile: (item: Item, place: number) => ReactElement,
): Row[] {
  const rows: Row[] = [];
  for (let first = 0; first < items.length; first += columns) {
    if (!isShown(items[first])) continue;
    const places = Array.from({ length: columns }, (_, column) => first + column);
    const draw = () => (
      <View style={styles.row}>
        {places.map((place) => (
          // The filler, and the games of one voucher, share an id.
          <View key={`${place} ${items[place]?.id}`} style={styles.cell}>
            {items[place] && tile(items[place], place)}
          </View>
        ))}
      </View>
    );
    rows.push({ key: `${name} ${first}`, draw });
  }
  return rows;
}

export const plainRow = (key: string, content?: ReactElement): Row[] =>
  content ? [{ key, draw: () => content }] : [];

export const titleRow = (key: string) =>
  plainRow(
    key,
    <View accessible role="heading" style={styles.title}>
      <TranslationView
        style={{
          color: ColorConstants.COLOR_LIST_HEADER_TEXT,
          fontFamily: FontConstants.FONT_BOLD,
          fontSize: 26,
        }}
      >
        {key}
      </TranslationView>
    </View>,
  );

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 100 },
  row: { flexDirection: "row", gap: 10 },
  cell: { flex: 1, flexDirection: "row", justifyContent: "center" },
  title: { paddingTop: 20 },
});
