/*
 * Puts a heading over a row of benefit tiles. Props not picked out by name go to the heading; the
 * tile version is the one set for this category on the home, and the tiles' texts start from a
 * common height of 40.
 */
import type { CategoryTypes } from "platform-client";
import { View } from "react-native";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { BenefitRow, type BenefitsProps } from "./BenefitRow";
import { BlockHeader, type BlockProps } from "./BlockHeader";

interface HomeCategoryListProps extends BlockProps, BenefitsProps {
  categoryItem: CategoryTypes;
}

/** The block of one kind of benefits. */
export const HomeCategoryListView = ({
  categoryItem,
  data,
  onPressItem,
  ...header
}: HomeCategoryListProps) => (
  <View>
    <BlockHeader {...header} />
    <BenefitRow
      categoryItem={categoryItem}
      version={VersionHelper.getItemListVersionHome(categoryItem)}
      data={data}
      leastHeight={40}
      onPressItem={onPressItem}
    />
  </View>
);
