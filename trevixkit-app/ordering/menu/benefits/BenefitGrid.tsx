/*
 * Lays coupons or rewards out as a scrolling list of tiles in one or more columns. The caller
 * supplies a function that draws one tile and usually spreads the shared properties of tileOf into
 * it. Those include a delay that grows with the position, so the fourth tile, at position 3, gets
 * 300.
 */
import type { ReactElement } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { ListEntrance } from "../../../benefits/tiles/ListEntrance";
import type { BenefitListItemProps } from "../../../benefits/tiles/tile";
import { type CardItem, thumbnailOf } from "../entries";

/** What the tiles of the menu's coupons and rewards have in common. */
export const tileOf = (benefit: CardItem, position: number): BenefitListItemProps => ({
  image: thumbnailOf(benefit),
  title: benefit.title,
  description: benefit.description,
  delay: 100 * position,
  display: true,
  reducePaddingVertical: true,
  usingPaddingLeft: false,
});

interface BenefitGridProps<Benefit> {
  benefits: Benefit[];
  tile: (benefit: Benefit, position: number) => ReactElement;
  columns?: number;
  header?: ReactElement;
}

/**
 * A single column needs its own path: FlatList rejects columnWrapperStyle when numColumns is 1, so
 * the style is left undefined and a wrapping view centres each tile instead.
 */
export function BenefitGrid<Benefit extends CardItem>({
  benefits,
  tile,
  columns = 2,
  header,
}: BenefitGridProps<Benefit>) {
  return (
    <ListEntrance>
      <FlatList
        data={benefits}
        numColumns={columns}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) =>
          columns > 1 ? tile(item, index) : <View style={styles.single}>{tile(item, index)}</View>
        }
        ListHeaderComponent={header}
        columnWrapperStyle={columns > 1 ? styles.row : undefined}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      />
    </ListEntrance>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 80 },
  row: { justifyContent: "space-evenly" },
  single: { alignItems: "center" },
});
