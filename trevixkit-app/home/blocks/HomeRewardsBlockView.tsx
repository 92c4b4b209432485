/*
 * Draws the reward tiles on a coloured, patterned panel with the points balance above them. The
 * tiles use the version set for the benefits pages, not the one for the home, and their common
 * text height starts at 0, so the tiles alone decide it. The balance is read from `PointsHelpers`
 * while drawing, so it changes only when the block is drawn again.
 */
import { CategoryTypes, PointsHelpers } from "platform-client";
import { StyleSheet, View } from "react-native";
import { CoinsViewV2 } from "../../benefits/coins/CoinsViewV2";
import { ImageHelper } from "../../Common/Pictures/ImageHelper";
import { ColorConstants } from "../../Common/Registries/ColorConstants";
import { ImageConstants } from "../../Common/Registries/ImageConstants";
import { RoundedConstants } from "../../Common/Registries/RoundedConstants";
import { SettingConstants } from "../../Common/Registries/SettingConstants";
import { VersionHelper } from "../../Common/Registries/VersionHelper";
import { BenefitRow, type BenefitsProps } from "./BenefitRow";
import { BlockHeader, type BlockProps } from "./BlockHeader";

/** The rewards under the balance, on a patterned panel. */
export function HomeRewardsBlockView({ data, onPressItem, ...header }: BlockProps & BenefitsProps) {
  // Read at each render, whereas the sheet below is made once, when the module loads.
  const ground = {
    borderRadius: RoundedConstants.BORDER_RADIUS,
    backgroundColor: ColorConstants.PATTERN_REWARD_BG,
  };
  // The pattern comes first in the panel, so the balance and the tiles are painted over it.
  return (
    <View>
      <BlockHeader {...header} />
      <View style={[styles.panel, ground]}>
        <View style={StyleSheet.absoluteFill}>
          {ImageHelper.switchImage(ImageConstants.PATTERN_REWARD_BG)}
        </View>
        <View style={styles.balance}>
          <CoinsViewV2
            isLoyalty
            disableOnPress
            type="big"
            points={PointsHelpers.getPoints()}
            background={SettingConstants.HEADER_HOME_COINS_HAS_BG}
          />
        </View>
        <BenefitRow
          categoryItem={CategoryTypes.REWARDS}
          version={VersionHelper.getItemListVersionBenefits(CategoryTypes.REWARDS)}
          data={data}
          leastHeight={0}
          onPressItem={onPressItem}
        />
      </View>
    </View>
  );
}

/**
 * `overflow` cuts the pattern to the panel's rounded corners.
 */
const styles = StyleSheet.create({
  panel: { margin: 20, paddingVertical: 15, overflow: "hidden" },
  balance: { flexDirection: "row", paddingHorizontal: 20, paddingBottom: 5 },
});
