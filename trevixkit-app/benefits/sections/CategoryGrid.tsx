/*
 * Turns one category's items into the rows of a TileList: an optional header, then tiles, or a
 * notice when there are none. categoryRows asks VersionHelper for the host's variant, which
 * decides both the look of a tile and the number of columns. CouponsSection builds its own page
 * from the same categoryRows and emptyRow.
 */
import { CategoryTypes, type Reward, type Voucher } from "platform-client";
import type { ReactElement } from "react";
import { View } from "react-native";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { TrevixKitVersionType } from "../../Common/Registries/TrevixKitVersionType";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { NoResultsView } from "../../Common/Widgets/NoResultsView";
import { isPlayed } from "../lists";
import { getTranslationsEmpty } from "../page/tabs";
import { plainRow, type SectionProps, TileList, tileRows } from "./TileList";

interface CategoryGridProps extends SectionProps {
  category: CategoryTypes;
  data: Reward[];
  header?: ReactElement;
}

/** The page of a category that has no section of its own. */
export function CategoryGrid({ category, data, header, ...section }: CategoryGridProps) {
  const rows = [
    ...plainRow("header", header),
    ...(data.length ? categoryRows("tiles", category, data, section) : emptyRow(category)),
  ];
  return <TileList rows={rows} isEmpty={!data.length} />;
}

/** Tiles in the variant that the host has chosen for this category. */
export function categoryRows(name: string, category: CategoryTypes, data: Reward[], section: SectionProps) {
  const version = VersionHelper.getItemListVersionBenefits(category);
  const isWide = version === TrevixKitVersionType.VERSION_THREE;
  // Games of one voucher share an id, so a press on one passes its place in data as well.
  const isGame = category === CategoryTypes.VOUCHERS;
  const renderItem = (item: Reward, place: number) =>
    VersionHelper.getItemForList(
      version,
      item,
      place,
      () => section.onPressItem(category, item, isGame ? place : undefined),
      category,
      section.notifyHeight,
      section.heightDesc ?? 0,
      isWide,
      isGame && !isPlayed(item as Voucher) ? ImageConstants.SCRATCH_COVER : undefined,
      false,
    );
  // Five items in two columns give rows that start at places 0, 2 and 4, if shown. The name starts
  // their keys, so it must differ between calls for the same list.
  return tileRows(name, data, isWide ? 1 : 2, renderItem);
}

export const emptyRow = (category: CategoryTypes) =>
  plainRow(
    "empty",
    <View style={{ height: 100 }}>
      <NoResultsView translation={getTranslationsEmpty(category)} />
    </View>,
  );
