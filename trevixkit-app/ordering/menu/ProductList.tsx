/*
 * Draws menu entries as rows of cards, either in a virtualised list for a whole category or in a
 * plain grid for a few entries. Both cut their entries into rows with the same helper and pass
 * each row to a memoised component, which looks up the product behind every entry. The list works
 * out row positions by arithmetic instead of measuring, so the height given to a drawn row and the
 * one given to getItemLayout must stay the same.
 */
import { Application } from "framework";
import { ManagersConstants } from "platform-client";
import { memo, useMemo } from "react";
import { FlatList, View } from "react-native";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { ProductCardVerticalView } from "./cards/ProductCardVerticalView";
import { ProductCardView } from "./cards/ProductCardView";
import { cardGrid, cardHeight, ROW_GAP, VERTICAL_ROW_HEIGHT } from "./cards/ProductCardViewStyle";
import { getMenuItem, type MenuEntry } from "./entries";

const CARD_HEIGHT = 183;
const MARGIN = 20;

interface CardsProps {
  entries: MenuEntry[];
  onPressItem: (entry: MenuEntry) => void;
}

/**
 * The last row may be short: five entries in two columns make ceil(5 / 2) = 3 rows, holding two,
 * two and one. No entries make no rows, so a row has at least one entry, which CardGrid needs for
 * its key.
 */
const inRowsOf = <Entry,>(columns: number, entries: Entry[]) =>
  Array.from({ length: Math.ceil(entries.length / columns) }, (_, row) =>
    entries.slice(row * columns, (row + 1) * columns),
  );

interface RowProps extends CardsProps {
  isVertical?: boolean;
  pricesCategories?: boolean;
}

/** The cell of an entry that leads nowhere stays empty. */
const CardRow = memo(({ entries, onPressItem, isVertical, pricesCategories }: RowProps) => {
  const products = Application.current.resolve(ManagersConstants.PRODUCT_MANAGER);
  const Card = isVertical ? ProductCardVerticalView : ProductCardView;
  return (
    <View style={!isVertical && cardGrid.row}>
      {entries.map((entry) => {
        const menuItem = getMenuItem(products, entry);
        // A sub-category shows a price only where the caller asks for it, and then only if its
        // product carries price information.
        const showPrice = pricesCategories ? Boolean(menuItem?.priceInfo) : !products.isACategory(entry.id);
        return (
          <View key={entry.id} style={!isVertical && cardGrid.cell}>
            {menuItem && (
              <Card
                menuCategories={entry}
                menuItem={menuItem}
                height={CARD_HEIGHT}
                showPrice={showPrice}
                onPressItem={() => onPressItem(entry)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
});

interface ProductListProps extends CardsProps {
  /** Free space under the last card. */
  room: number;
}

/** A category's page of the menu. Only the rows near the screen are drawn: give it the same entries and handler. */
export function ProductList({ entries, onPressItem, room }: ProductListProps) {
  // Slicing makes new arrays, so without the memo each render would hand CardRow fresh entries and
  // its own memo would never spare a redraw.
  const rows = useMemo(() => inRowsOf(SettingConstants.VERTICAL_LAYOUT_MENU ? 1 : 2, entries), [entries]);
  const isVertical = SettingConstants.VERTICAL_LAYOUT_MENU;
  // The gap is a bottom margin on every row, the last included, which is why the list's bottom
  // padding takes one gap off again.
  const gap = isVertical ? 0 : ROW_GAP;
  // In one column, 117 is the picture's 100, twice the padding of 8 and the line of 1. In two
  // columns the taller of the minimum and the computed height wins, so larger phone texts still
  // fit. With a height of 183 and a gap of 25, row 2 starts at 20 + 2 × 208 = 436.
  const height = isVertical ? VERTICAL_ROW_HEIGHT : Math.max(CARD_HEIGHT, cardHeight());
  return (
    <FlatList
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => (
        <View style={{ height, marginBottom: gap }}>
          <CardRow entries={item} onPressItem={onPressItem} isVertical={isVertical} />
        </View>
      )}
      getItemLayout={(_, index) => ({ index, length: height + gap, offset: MARGIN + index * (height + gap) })}
      initialNumToRender={isVertical ? 7 : 3}
      maxToRenderPerBatch={2}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: MARGIN, paddingBottom: MARGIN + room - gap }}
    />
  );
}

/** The few entries of a sub-category, inside a page that scrolls. Each card tells a price. */
export function CardGrid({ entries, onPressItem }: CardsProps) {
  // Keeps two columns even when the menu itself is set to one, since isVertical is not passed on.
  return (
    <View style={cardGrid.list}>
      {inRowsOf(2, entries).map((row) => (
        <CardRow key={row[0].id} entries={row} onPressItem={onPressItem} pricesCategories />
      ))}
    </View>
  );
}
